using Engine;
using Vesk.Animation;
using Vesk.Effect;

namespace Brambleway;

/// <summary>Flying rewards, praise, balloons and fireworks: effects that every subsystem may call.</summary>
public sealed class EffectsInstaller : PlayInstaller
{
    public override IEnumerable<SceneObject> World =>
    [
        Stand(new RewardEffects()),
        Stand(new GetBalloons()),
    ];

    public override IEnumerable<Element> Hud => [PraiseScene.Build(), new NumberEffect().Build()];

    /// <summary>Rewards fly over everything that is open.</summary>
    public override IEnumerable<Element> Messages =>
    [
        new Fireworks().Build(),
        Place(new UIRewardEffects()),
    ];
}
