/*
 * Wires the services for two lifetimes. Install registers the application-wide ones in the
 * container, and Build takes them out again and sets them as components on objects that last as
 * long as the application, so Install has to come first. World, Menu, Dialogs and Bind supply what
 * belongs to the play scene.
 */
using Engine;
using Vesk.Analysis;
using Vesk.Application;
using Vesk.Privacy;
using Vesk.Third;
using Vesk.UI;

namespace Brambleway;

/// <summary>Ads, the store, tuning, analytics, consent, notifications and achievements.</summary>
public sealed class ServicesInstaller : PlayInstaller
{
    /// <summary>
    /// The menu button and the play bindings get this same instance, so a change made through the
    /// binding shows on the button.
    /// </summary>
    private readonly BramblewayNotificationDot achievementDot = new();

    public override IEnumerable<SceneObject> World =>
    [
        Stand(new PlatformLink()),
        Stand(new NoAdsDailyRechargeConsumeToaster()),
        Stand(new AchievementReporter()),
        Stand(new RestorePreBinder()),
        Stand(new ScreenLogger()),
        Stand(new FacebookRetentionEventReporter()),
    ];

    public override IEnumerable<RoundButton> Menu => [AchievementButton.Build(achievementDot)];

    public override IEnumerable<Element> Dialogs => [Place(new DiscountRewardAdsDialog()), Place(new PrivacyPolicyDialog())];

    /// <summary>Binds the application-wide services.</summary>
    public static void Install(Container container) => container
        .Instance(new Ads.Settings())
        .Single<Ads>()
        .Single<AppOpenAds>()
        .Single<SaveDataDispatcher>()
        .Single<UnityServiceInitializer>()
        .Single<IAP>()
        .Single<Analytics>()
        .Single(() => new BramblewayUserAchievement(container))
        .Single<FacebookManager>()
        .Single<AdmobGDPRCMP>()
        .Single<ConsentFlow>()
        .Single<LocalPush.AllowPersistence>()
        .Single<LocalPush>()
        .Single<Socials>();

    /// <summary>The objects that run as long as the application, for its scene.</summary>
    public static SceneObject[] Build(Container container)
    {
        // Subscribed before the initializer's object is handed to the scene, because the subject
        // keeps no past value. The result is ignored, so the fetch also follows a failed start;
        // until values arrive, the dispatcher's defaults hold.
        container.Get<UnityServiceInitializer.InitializedSubject>().Stream
            .Subscribe(_ => container.Get<SaveDataDispatcher>().Fetch(container.Get<IRemoteValues>()));
        // ConsentFlow waits for the result that AdmobGDPRCMP publishes after its first frame.
        // Without that component here, IsDone would stay false and ConsentHaveToDo would hold back
        // the start.
        return
        [
            new("Ads") { Components = [container.Get<Ads>(), container.Get<AppOpenAds>()] },
            new("IAP") { Components = [container.Get<IAP>()] },
            new("UnityServiceInitializer") { Components = [container.Get<UnityServiceInitializer>()] },
            new("Analytics") { Components = [new LaunchApp()] },
            new("Consent") { Components = [container.Get<AdmobGDPRCMP>(), container.Get<ConsentFlow>()] },
            new("LocalPush") { Components = [container.Get<LocalPush>()] },
            new("Socials") { Components = [container.Get<Socials>()] },
            container.Get<PlatformScreens>().Build(),
        ];
    }

    public override void Bind(PlayBindings play) => play
        .Single<RewardedVideo>()
        .Single<DoubleRewardAdsOptionDialog>()
        .Instance(achievementDot, "AchievementButtonDot");
}
