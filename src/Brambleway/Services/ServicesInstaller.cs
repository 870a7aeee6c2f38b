using Engine;
using Vesk.Analysis;
using Vesk.Android;
using Vesk.Privacy;
using Vesk.Third;
using Vesk.UI;

namespace Brambleway;

/// <summary>What stands in the play scene for the services of a phone, and the dialogs that offer them.</summary>
public sealed class ServicesInstaller : PlayInstaller
{
    public override IEnumerable<Element> Dialogs => [Place(new DiscountRewardAdsDialog())];

    /// <summary>Over everything, as an advertisement wants to be.</summary>
    public override IEnumerable<Element> Messages => [Place(new AdvertisementScreen())];

    /// <summary>Binds what lives as long as the application.</summary>
    public static void Install(Container container) => container
        .Single<Analytics>()
        .Single<Ads.RewardAdsAvailableChangeSubject>()
        .Single<Ads>()
        .Single<AppOpenAds.ChangeStatueSubject>()
        .Single<AppOpenAds>()
        .Single<Phone>()
        .Single<ATTConsent>()
        .Single<ConsentFlow>();

    public override void Bind(PlayBindings play) => play
        .Single<RewardedVideo>()
        .Single<DoubleRewardAdsOptionDialog>();
}
