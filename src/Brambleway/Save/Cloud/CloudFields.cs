/*
 * Maps the game's stored preferences to the named members of the cloud record and back. Each entry
 * of All pairs a Build, which reads the preferences into JSON, with a Read, which turns JSON into
 * pending changes and throws on an invalid value. The arrays above All hold the ids and keys that
 * its entries expand into lists. Static initializers run from top to bottom, so an array that All
 * uses must stay above it, and WildAreas above WildAnimals.
 */
using System.Text.Json.Nodes;
using Vesk.Privacy;
using Vesk.Serializable;
using Vesk.Tutorial;
using static Brambleway.CloudField;
using static Vesk.Util.Util;

namespace Brambleway;

/// <summary>The members of the cloud record in their order. Names, sizes and ids are a stored format.</summary>
public static class CloudFields
{
    /// <summary>
    /// Sizes the reward flags of both calendars, with keys ending in 1 to 25, and caps their reward
    /// indexes. An index of 25 is still valid, so it can take 26 values from 0; 26 makes the read
    /// throw.
    /// </summary>
    private const int CalendarDays = 25;

    /// <summary>
    /// Enum.GetValues sorts by value, so the last entry is the highest level. A record with a
    /// userLevel above it, or below 1, is refused with a FormatException; a missing userLevel
    /// becomes 1.
    /// </summary>
    private static readonly int TopLevel = (int)Enum.GetValues<User.Level>()[^1];

    /// <summary>In the order in which the record lists their animals.</summary>
    private static readonly WildlifeArea.Id[] WildAreas =
    [
        WildlifeArea.Id.WindBlowBench, WildlifeArea.Id.Fountain, WildlifeArea.Id.Gazebo, WildlifeArea.Id.Busking,
        WildlifeArea.Id.DogStatue, WildlifeArea.Id.Pond, WildlifeArea.Id.Lake,
    ];

    /// <summary>
    /// Key stems that get the endings FriendShip, IsTookFirstOrder and Hunger in three lists of
    /// pairs. The entries carry their keys, so the order here shapes only the written record and
    /// not what a restore does. An animal that the record lacks goes back to 0 or false.
    /// </summary>
    private static readonly string[] WildAnimals = [.. WildAreas.SelectMany(area => WildlifeAreaCatalog.Get(area).SaveKeys)];

    /// <summary>
    /// Each id yields two preference keys, such as lastStampMyAreaHungerTimer and
    /// isCompleteMyAreaHungerTimer. Keep the uneven capitals and spellings, because a changed id
    /// would no longer find its stored keys, and old records' entries for it would be ignored as
    /// unknown. A stamp that a record lacks leaves the device's own stamp alone, whereas a flag
    /// that it lacks becomes false.
    /// </summary>
    private static readonly string[] Timers =
    [
        "wildlifeAreaBuskingGenTimer", "wildlifeAreaDogStatueGenTimer", "wildlifeAreaFountainGenTimer",
        "wildlifeAreaGazeboGenTimer", "wildlifeAreaLakeGenTimer", "wildlifeAreaPondGenTimer", "wildlifeAreaBenchGenTimer",
        "MyAreaHungerTimer", "randomShopFurniture", "shopBuyFenceButton", "ShopBuyTileButton", "shopCatnipChargeButton",
        "shopCloverChargeButton", "shopDogSnackChargeButton", "shopFlyerChargeButton", "shopRecycleCoinChargeButton",
        "slotRewardDialogButton", "worldRandomBoxSpawner1", "worldRandomBoxSpawner2", "worldRandomBoxSpawner3",
        "worldRandomBoxSpawner4", "worldRandomBoxSpawner5", "costumeShopMakeYarnButton",
        "costumeShopMakeYarnCompleteNowButton", "MyAreaFurballTimer", "BuffHotWheather", "BuffDogCatBook",
    ];

    /// <summary>
    /// Full preference keys, such as DRUILastUpdateDaycloverBox. An id added here gets a day entry
    /// and, through MonthsOf, a month entry as well. A day without a key travels as -1, and a day
    /// that the record lacks keeps its value on the device.
    /// </summary>
    private static readonly string[] RefillDays =
    [
        .. ((string[])[
            "cloverBox", "NoAdsDailyView", "randomBox", "toppingCharge", "coinCloverCharge", "flyerCharge", "specialDeal",
            "costumeSpecialDeal", "costumeRandomBox",
        ]).Select(id => "DRUILastUpdateDay" + id),
    ];

    /// <summary>
    /// The count is the value for a key that is absent, both when building and when restoring. If a
    /// record has no entry for mug_shop, prefmug_shop is set to 2, not to 0.
    /// </summary>
    private static readonly (string Id, int Count)[] DecoAds =
        [("cactus2_shop", 1), ("sunsticker_shop", 2), ("icecreamsticker_shop", 2), ("mug_shop", 2), ("candle_shop", 2)];

    /// <summary>
    /// The point totals that form the keys of the decor reward flags: 100, 300 and 700, then the
    /// same steps from each thousand, so k = 1 gives 1000, 1300 and 1700, and k = 16 ends at 16700
    /// before the final 17000. A total left out here would neither be saved nor restored, since
    /// Pairs ignores unknown keys.
    /// </summary>
    private static readonly int[] DecorRungs =
        [100, 300, 700, .. Enumerable.Range(1, 16).SelectMany(k => (int[])[1000 * k, 1000 * k + 300, 1000 * k + 700]), 17_000];

    /// <summary>Saving begins after the first tutorial. If a record without this list undid it, the next start would reset the game.</summary>
    private static readonly (string Key, bool Initial)[] SequencesDone =
        Array.ConvertAll(Enum.GetValues<TutorialManager.Sequence>(), id => (TutorialManager.KeyOf(id), id == TutorialManager.Sequence.Welcome));

    /// <summary>
    /// The initial value stands for an absent preference, not for an absent member: without its key
    /// coinBalance is built as 1700, but a record without coinBalance restores 0. Likewise a flag
    /// that starts as true restores as false. Values, Owned and Records go by position, so removing
    /// or inserting an id in the middle shifts later entries of older records onto the wrong keys;
    /// add ids at the end. Pairs carry their keys and survive reordering. The five boxes of four
    /// slots use the keys WorldRandomBoxSlotRewardSaves10 to 53, box number first, which begin with
    /// the key that WorldRandomBox passes on.
    /// </summary>
    public static IReadOnlyList<CloudField> All { get; } =
    [
        Blank("userId", ""),
        Blank("playTime", 0),
        Blank("retentionStamp", ""),
        Blank("date", 0),
        Blank("versionCode", 0),
        Blank("furnitureNextIndex", 0),
        Blank("furnitureData", new JsonArray()),
        Blank("fenceNextIndex", 0),
        Blank("fenceData", new JsonArray()),
        Blank("tileNextIndex", 0),
        Blank("tileData", new JsonArray()),
        Blank("petNextIndex", 0),
        Blank("petData", new JsonArray()),
        Number("cloverBalance"),
        Number("coinBalance", 1700),
        Number("decorPoints"),
        Number("topRecordDecorPoints"),
        Number("recycleCoinBalance"),
        Number("christmasCandyBalance"),
        Number("bestFriendCouponBalance"),
        Flag("didPresentCoupon"),
        Flag("didPresentCandy"),
        Flag("isWildlifeAreaUnlockFirstTime", true),
        Flag("isPlaceFenceFirstTime", true),
        Flag("isPlaceTileFirstTime", true),
        Flag("isMyAreaContractCompleteFirstTime", true),
        Flag("isPurchaseCafeDecoFirstTime", true),
        Flag("isCellPhoneUseFirstTime", true),
        Flag("isFlyerUseFirstTime", true),
        Flag("isPurchaseIceCreamFlavorFirstTime", true),
        Flag("isChangeIceCreamStandFirstTime", true),
        Flag("isFastDeliveryFirstTime", true),
        Flag("isBuffFirstTime", true),
        Flag("isRandomBoxFirstTime", true),
        Flag("isSpecialFriendFirstTime", true),
        Flag("isNamingCafeFirstTime", true),
        Flag("isTakeAPhotoFirstTime", true),
        Values("breedOwnableCount", Named<BreedScriptableDictionary.Key>("BreedOwnableCount"), 0),
        Number("dRDialogLastUpdateDay", -1, least: -1),
        Number("dRDialogRewardIndex", most: CalendarDays),
        Values("isRewardedDailyReward", Keys("IsRewardedDailyReward", 1, CalendarDays), false),
        Pairs("isRewardedDecorPoint", DecorRungs.Select(points => $"IsRewarded{points}"), false),
        Flag("isGiftBoxFirstOpen"),
        Flag("isCloverBoxFirstOpen"),
        Values("isFenceCreateFirst", Named<Fence.Id>("", "IsFenceCreateFirst"), true),
        Values("isFurnitureCreateFirst", Named<Furniture.Id>("", "IsFurnitureCreateFirst"), true),
        Values("isTileCreateFirst", Named<Tile.Id>("", "IsTileCreateFirst"), true),
        Number("shopFurnitureBoxRestPurchasable", 10),
        Flag("isRareFirstTimeBoost", true),
        Flag("isUniqueFirstTimeBoost", true),
        Number("furnitureBoxTouchGuideShowCount"),
        Flag("isPennyInvited"),
        Flag("isLeonardInvited"),
        Serialized("iceCreamStandWorldCellIndex", new Vector2Int(-5, 3)),
        Serialized("iceCreamStandCurrentSkin", IceCreamStand.Skin.Green),
        Number("installMoreFurnitureTutorialDoneCount"),
        Stamp("lastHungerTimeStamp", "lastHungerTimeStamp", "", missing: static changes => $"{changes.Now.ToBinary()}"),
        Records("randomBoxSpawnerPos", 1, 5),
        Flag("isRandomFurnitureFirstAwake", true),
        Flag("repeatedFeatureIsBuyNewFence"),
        Flag("repeatedFeatureIsBuyNewTile"),
        Records("shopBonusHeartToppingCharge", 0, 3),
        Records("shopCloverBoxSlotRewardSaves", 0, 3),
        Records("shopCoinCloverCharge", 0, 1),
        Records("shopFlyerCharge", 0, 2),
        Records("shopFurnitureSpecialDeal", 0, 8),
        Records("shopRandomBoxSlotRewardSaves", 0, 3),
        Records("costumeShopRandomBoxSlotRewardSaves", 0, 3),
        Flag("isRewardedFirstTimeBoost"),
        Number("trashCanRest"),
        Pairs("wildlifeFriendShip", WildAnimals.Select(animal => animal + "FriendShip"), 0),
        Pairs("wildlifeIsTookFirstOrder", WildAnimals.Select(animal => animal + "IsTookFirstOrder"), false),
        Pairs("wildlifeHunger", WildAnimals.Select(animal => animal + "Hunger"), 0),
        Present(WildlifeArea.Id.WindBlowBench),
        Stamp("windBlowBenchLastGenTimeStamp", "WindBlowBenchlastGenTimeStamp", NoStamp, missing: static _ => null),
        Present(WildlifeArea.Id.DogStatue),
        Stamp("dogStatueLastGenTimeStamp", "DogStatuelastGenTimeStamp", NoStamp, missing: static _ => null),
        Present(WildlifeArea.Id.Fountain),
        Stamp("fountainLastGenTimeStamp", "FountainlastGenTimeStamp", NoStamp, missing: static _ => null),
        Present(WildlifeArea.Id.Gazebo),
        Stamp("gazeboLastGenTimeStamp", "GazebolastGenTimeStamp", NoStamp, missing: static _ => null),
        Present(WildlifeArea.Id.Pond),
        Stamp("pondLastGenTimeStamp", "PondlastGenTimeStamp", NoStamp, missing: static _ => null),
        Present(WildlifeArea.Id.Busking),
        Stamp("buskingLastGenTimeStamp", "BuskinglastGenTimeStamp", NoStamp, missing: static _ => null),
        Present(WildlifeArea.Id.Lake),
        Stamp("lakeLastGenTimeStamp", "LakelastGenTimeStamp", NoStamp, missing: static _ => null),
        BoxRecords("worldRandomBoxSlotRewardSaves", boxes: 5, slots: 4),
        Number("launchCounter", key: "launchCounter"),
        Flag("wasRateClick"),
        Flag("ownCombo"),
        Flag("ownIAPOfflinePartTimer"),
        Flag("localPushAllow", true),
        Owned<Deco.Id>("isOwnDeco"),
        Owned<Costume.Id>("isOwnCostume"),
        Owned<IceCreamScriptableDictionary.Key>("isOwnIceCream", ownsFirst: true),
        Owned<IceCreamStand.Skin>("iceCreamStandSkin", ownsFirst: true),
        Owned("isOwnMembership", -1, 3),
        Owned("isOwnCostumeMembership", -1, 3),
        Owned<MyArea.Id>("isOwnMyArea", ownsFirst: true),
        Owned<ToppingScriptableDictionary.Key>("isOwnTopping", ownsFirst: true),
        Owned<WildlifeArea.Id>("isOwnWildlifeArea", ownsFirst: true),
        Number("catnipLevel", 1, least: 1),
        Number("catnipAmount", 9),
        Number("dogSnackLevel", 1, least: 1),
        Number("dogSnackAmount", 9),
        Number("availableFlyer"),
        Number("tipCoinBalance"),
        Number("trashCanLevel", 1, least: 1),
        Number("userLevel", 1, least: 1, most: TopLevel),
        Number("userExperience"),
        Number("shopOfflinePartTimerLevel", 1, least: 1),
        Text("cafeName", "-"),
        Serialized("gDPRStatus", AdmobGDPRCMP.StatusType.NotDetermined),
        Flag("isEAAUser"),
        Pairs("wildlifeMemorableTimerLastStamp", Timers.Select(id => "lastStamp" + id), "", resets: false),
        TimerFlags("wildlifeMemorableTimerIsComplete"),
        Stamp("offlineTimerStartStamp", "OfflineTimerStartStamp", NoStamp, missing: static _ => NoStamp),
        Stamp("offlineTimerStartDeviceLocalStamp", "OfflineTimerStartDeviceLocalStamp", NoStamp, missing: static _ => NoStamp),
        Number("vesk_current_bgm", key: "vesk_current_bgm"),
        Number("vesk_effect", key: "vesk_effect"),
        Number("vesk_loop_effect", key: "vesk_loop_effect"),
        Number("vesk_bgm", key: "vesk_bgm"),
        Number("vesk_haptic", key: "vesk_haptic"),
        Flag("noAds"),
        Number("noAdsDaily", 16),
        Number("noAdsDailyRechargeStoredDay", -1, least: -1),
        Pairs("decoAdPurchaser", [.. DecoAds.Select(deco => ("pref" + deco.Id, deco.Count))]),
        Number("featureGuideSavedCurrentFeatureId", -1, least: -1),
        Pairs("featureGuideSequenceDone", Enum.GetValues<FeatureGuide.Sequence>().Select(FeatureGuide.KeyOf), false),
        Pairs("featureGuideFeatureDoneTaskAmount", GuideTasks.AllIds.Union([FeatureGuide.Feature.Id.None]).Select(FeatureGuide.KeyOf), 0),
        Pairs("tutorialManagerSequenceDone", SequencesDone),
        Pairs("tutorialManagerTutorialDone", Enum.GetNames<TutorialManager.Tutorial>().Select(id => "TutorialManagerTutorial" + id), false),
        Pairs("dRUILastUpdateDay", RefillDays, -1, resets: false),
        Flag("hiddenGiftDoDoRewardable", true),
        Flag("instagramTravelLinkTagIsRewarded", key: "instagramTravelLinkTagIsRewarded"),
        Flag("inviteFriendsLinkTagIsRewarded", false, InviteFriendRewardableShare.RewardKeys),
        Blank("isChristmasEventBGMApplied2022", false),
        Blank("christmasDRDialogLastUpdateDay2022", 0),
        Blank("christmasDRDialogRewardIndex2022", 0),
        Blank("christmasIsRewardedDailyReward2022", new JsonArray()),
        Flag("isChristmasEventBGMApplied2023"),
        Number("christmasDRDialogLastUpdateDay2023", -1, least: -1),
        Number("christmasDRDialogRewardIndex2023", most: CalendarDays),
        Values("christmasIsRewardedDailyReward2023", Keys("2023ChristmasIsRewardedDailyReward", 1, CalendarDays), false),
        Number("furBallBalance"),
        Number("goldYarnBalance"),
        Number("silverYarnBalance"),
        Number("bronzeYarnBalance"),
        Flag("isMakeYarnComplete", key: CostumeShop.IsMakeYarnCompleteKey),
        Records("costumeShopSpecialDeal", 0, 5),
        Pairs(
            "lastUpdateMonth",
            MonthsOf(["DRDialogLastUpdateDay", "ChristmasDRDialogLastUpdateDay2023", "NoAdsDailyRechargeStoredDay", .. RefillDays]),
            ""),
    ];

    /// <summary>An absent month travels as "".</summary>
    private static IEnumerable<string> MonthsOf(string[] dayKeys) => dayKeys.Select(MonthKeyOf);

    /// <summary>
    /// Builds one key per enum name, ordered by the enum's numeric values rather than by name.
    /// Renaming a member therefore changes its preference key, and renumbering it changes its
    /// position in the lists that Values writes. A new member with the highest number is harmless:
    /// older, shorter lists give it the initial value.
    /// </summary>
    private static string[] Named<T>(string prefix, string suffix = "")
        where T : struct, Enum => [.. Enum.GetNames<T>().Select(name => prefix + name + suffix)];

    /// <summary>Which animals of an area are there.</summary>
    private static CloudField Present(WildlifeArea.Id area) => Owned($"isGen{area}Index", 0, WildlifeAreaCatalog.Get(area).Slots.Count - 1);

    /// <summary>A timer without its flag has never run. It travels as complete, or it would be running after a restore.</summary>
    private static CloudField TimerFlags(string name)
    {
        // Both Pairs calls below need the same keys, so that what Build writes is what Read
        // recognizes.
        var keys = Timers.Select(id => "isComplete" + id).ToArray();
        // Read comes from the first call and Build from the second, so the two directions have
        // different defaults. If isCompleteBuffDogCatBook is absent, Build writes true and a
        // restore stores true. If the record itself has no entry for that timer, Read resets the
        // flag to false. With a single default of false, a timer that never ran would be restored
        // as incomplete.
        return Pairs(name, keys, false) with { Build = Pairs(name, keys, true).Build };
    }
}
