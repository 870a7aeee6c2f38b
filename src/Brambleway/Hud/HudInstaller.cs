using Engine;

namespace Brambleway;

/// <summary>The level and the purses in the status bar.</summary>
public sealed class HudInstaller : PlayInstaller
{
    public override IEnumerable<Element> Status => [ExpProgress.Build(), MainCoinStatusBarView.Build(), MainCloverStatusBarView.Build()];

    public override void Bind(PlayBindings play) => play.Single<Payout>();
}
