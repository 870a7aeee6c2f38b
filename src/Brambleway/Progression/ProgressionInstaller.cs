/*
 * Wires the decor, reward, buff and level features into a play session. The properties supply
 * world objects, HUD, tray buttons, corner and dialogs, and their lists are built anew on each
 * read. Only the two calendar dialogs outlive a read, as fields, because Tray and Dialogs must
 * hand out the same instances. Install registers application-wide services on a container, while
 * Bind adds those of one play session.
 */
using Art;
using Engine;
using Vesk.Localize;

namespace Brambleway;

/// <summary>Levels, rewards and buffs.</summary>
public sealed class ProgressionInstaller(SpriteCache spriteCache) : PlayInstaller
{
    /// <summary>
    /// Given to its tray button and placed in Dialogs. A second instance in either spot would leave
    /// the button holding a dialog that was not placed.
    /// </summary>
    private readonly DailyRewardDialog daily = new();
    private readonly ChristmasDailyRewardDialog christmas = new();

    public override IEnumerable<SceneObject> World =>
    [
        Stand(new BalanceDataInjector()),
        Stand(new LevelContentsUnlocker()),
        Stand(new Buffer()),
        Stand(new DecorPointsManager()),
        .. RandomBoxSpawner.BuildAll(spriteCache),
        HiddenGiftDoDo.Build(spriteCache),
    ];

    public override IEnumerable<Element> Hud => [DecorPointsView.Build()];

    public override IEnumerable<IconButton> Tray =>
    [
        new DecorPointsDialogButton().Build(),
        new DailyRewardButton(daily, Icons.Calendar, Language.Id.DailyReward).Build(),
        new ChristmasDailyRewardButton(christmas).Build(),
        CoinSupporter.Build(),
    ];

    public override IEnumerable<Element> Corner =>
    [
        new Row("Buffs")
        {
            Align = 1,
            Gap = Gaps.S,
            Children =
            [
                BuffProgressCircle.Build(Buffer.Id.DogCatBook, ShopSigns.DogCatBook, Language.Id.DogCatBook),
                BuffProgressCircle.Build(Buffer.Id.HotWheather, ShopSigns.HotWeather, Language.Id.HotWeather),
            ],
        },
    ];

    /// <summary>
    /// WelcomeBackDialog is put together by hand because AbsenceReport has to sit on the same
    /// layers.
    /// </summary>
    public override IEnumerable<Element> Dialogs =>
    [
        Place(daily),
        Place(christmas),
        Place(new DecorPointsDialog()),
        new Layers(nameof(WelcomeBackDialog)) { Components = [new WelcomeBackDialog(), new AbsenceReport()] },
        Place(new LevelContentsUnlockPopUp()),
    ];

    /// <summary>Binds the application-wide services.</summary>
    public static void Install(Container container) => container
        .Instance(User.Settings.Default)
        .Single<User.LevelPersistence>()
        .Single<User.ExperiencePersistence>()
        .Single<LevelContentsScriptableDictionary>()
        .Single<User>()
        .Single<AwayPay.Owed>()
        .Instance(new CoinSupporter.Settings())
        .Instance(new DecorPoints.Settings())
        .Single<DecorPoints.Persistence>()
        .Single<DecorPoints.TopRecordPersistence>()
        .Single<DecorPoints>()
        .Single<DecorLadder>();

    /// <summary>
    /// AwayPay is bound here but AwayPay.Owed in Install, so the amount owed does not belong to a
    /// single play session.
    /// </summary>
    public override void Bind(PlayBindings play) => play
        .Single<ExperienceGain>()
        .Single<AwayPay>()
        .Single<LevelUpCards>()
        .Single<ParkDecor>()
        .Single<MedalFlight>()
        .Single<GiftLooks>()
        .Single<GiftGiver>();
}
