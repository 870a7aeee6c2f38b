using Engine;
using Vesk.UI;

namespace Brambleway;

/// <summary>What stands in the play scene for the services of a phone, and the dialogs that offer them.</summary>
public sealed class PlatformInstaller : PlayInstaller
{
    public override IEnumerable<Element> Dialogs => [Place(new DiscountRewardAdsDialog())];

    /// <summary>Over everything, as an advertisement wants to be.</summary>
    public override IEnumerable<Element> Messages => [Place(new AdvertisementScreen())];

    public override void Bind(PlayBindings play) => play
        .Single<RewardedVideo>()
        .Single<DoubleRewardAdsOptionDialog>()
        .Found<DiscountRewardAdsDialog>();
}
