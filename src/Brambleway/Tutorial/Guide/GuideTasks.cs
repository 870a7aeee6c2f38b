/*
 * Holds the rows from which the welcome list and the repeat list are built, and the arithmetic on
 * repeat ids. BuildWelcome turns each welcome row into one feature, while BuildRepeat goes through
 * Families once per cycle and adds the cycle number to the first id of each family. Stages maps
 * ranges of those ids to a name prefix and a task amount; GetTaskAmount, NameOf and KindOf all
 * look there through StageOf. Static fields are initialised in the order they are written, so
 * Families has to stay above Stages, which reads it.
 */
using static Vesk.Tutorial.FeatureGuide.Feature.RewardType;
using Feature = Vesk.Tutorial.FeatureGuide.Feature;
using Id = Vesk.Tutorial.FeatureGuide.Feature.Id;
using Word = Vesk.Localize.Language.Id;

namespace Vesk.Tutorial;

/// <summary>The two lists of the guide, and the names and amounts of the repeat families.</summary>
public static class GuideTasks
{
    /// <summary>
    /// With 11 families this makes 27 * 11 = 297 repeat features. It must not exceed FamilySize: an
    /// id past its family has no stage, and its task amount would be -1.
    /// </summary>
    private const int Cycles = 27;
    /// <summary>
    /// Ids reserved per family, more than the cycles use; AllIds lists them all. The ranges written
    /// out in Stages end at 1037 and 1137 to match this number, so they have to change with it.
    /// </summary>
    private const int FamilySize = 37;

    /// <summary>
    /// The order of the rows is the order of play and gives the title numbers. AllIds sorts the
    /// same rows by id instead, except that SellIceCream1AfterBuyDeco is put right behind
    /// BuyCafeDeco.
    /// </summary>
    private static readonly Row[] Welcome =
    [
        new(Id.GetCoinFromTipJar,           Word.GetCoinFromTipJar,           Coin,        50),
        new(Id.SellIceCreamToCheez,         Word.SellIceCreamToCheez,         Coin,        50),
        new(Id.NamingCafe,                  Word.NamingCafe,                  Clover,      5),
        new(Id.GetNewFurniture1,            Word.GetNewFurniture1,            Coin,        100),
        new(Id.LevelUp2,                    Word.LevelUp2,                    Coin,        100),
        new(Id.BuyChocolateCherryTopping,   Word.BuyChocolateCherryTopping,   Coin,        100, Times: 2),
        new(Id.OpenNewMyArea1,              Word.OpenNewMyArea1,              PicnicBench, 1),
        new(Id.LookAroundAlbum,             Word.LookAroundAlbum,             Coin,        50),
        new(Id.SellIceCream3,               Word.SellIceCream,                Coin,        200, Times: 3),
        new(Id.UseCatnipOrDogSnack,         Word.UseCatnipOrDogSnack,         Coin,        100),
        new(Id.OpenGiftBox,                 Word.OpenGiftBox,                 Clover,      10),
        new(Id.BuyFence,                    Word.BuyFence,                    Coin,        60),
        new(Id.PlaceFence,                  Word.PlaceFence,                  Coin,        60),
        new(Id.BuyTile,                     Word.BuyTile,                     Coin,        60),
        new(Id.PlaceTile,                   Word.PlaceTile,                   Flyer,       3),
        new(Id.UseFlyer,                    Word.UseFlyer,                    Flyer,       3),
        new(Id.BeFriendsWithDodo,           Word.BeFriendsWithDodo,           Coin,        150),
        new(Id.BeFriendsWithNugget,         Word.BeFriendsWithNugget,         NuggetBed,   1),
        new(Id.PlaceNuggetBed,              Word.PlaceNuggetBed,              Coin,        100),
        new(Id.NamingAnimalFriend,          Word.NamingAnimalFriend,          Clover,      5),
        new(Id.OpenCloverBoxAtShop,         Word.OpenCloverBoxAtShop,         Coin,        150),
        new(Id.BuyCafeDeco,                 Word.BuyCafeDeco,                 Coin,        100),
        new(Id.SellIceCream1AfterBuyDeco,   Word.SellIceCream,                Coin,        100),
        new(Id.GetNewFurniture3,            Word.GetNewFurniture3,            Coin,        200, Times: 3),
        new(Id.TryRecycle1,                 Word.TryRecycle1,                 RecycleCoin, 50),
        new(Id.BuyFurnitureWithRecycleCoin, Word.BuyFurnitureWithRecycleCoin, Coin,        100),
        new(Id.LookAroundCatalog,           Word.LookAroundCatalog,           Clover,      5),
        new(Id.SellIceCream7,               Word.SellIceCream,                Coin,        200, Times: 7),
        new(Id.LevelUpFriend,               Word.LevelUpFriend,               Clover,      10),
        new(Id.UpgradeAnything,             Word.UpgradeAnything,             Coin,        150),
        new(Id.CaptureScreen,               Word.CaptureScreen,               Clover,      20),
    ];

    /// <summary>One cycle of the repeat list.</summary>
    private static readonly Row[] Families =
    [
        new(Id.GetNewFurniture3Repeat1,     Word.GetNewFurniture3,            Coin,        250),
        new(Id.CaptureScreen1Repeat1,       Word.CaptureScreen,               RecycleCoin, 20),
        new(Id.PlaceNewFence1Repeat1,       Word.BuyNewFenceAndPlace,         Coin,        100),
        new(Id.SellIceCream5Repeat1,        Word.SellIceCream,                Coin,        150),
        new(Id.OpenGiftBox1Repeat1,         Word.OpenGiftBoxRepeat,           Coin,        100),
        new(Id.PlaceNewTile1Repeat1,        Word.BuyNewTileAndPlace,          RecycleCoin, 20),
        new(Id.BeFriends1Repeat1,           Word.BeFriend,                    Coin,        200),

        // Its words and its count are those of a gift box. Only the stored name speaks of clovers.
        new(Id.OpenCloverBox1Repeat1,       Word.OpenGiftBoxRepeat,           Coin,        150),
        new(Id.TryRecycle1Repeat1,          Word.TryRecycleRepeat,            RecycleCoin, 20),
        new(Id.LevelUpFriend1Repeat1,       Word.LevelUpFriendRepeat,         Coin,        250),
        new(Id.OpenNewMyArea1Repeat1,       Word.OpenNewMyAreaRepeat,         Clover,      10),
    ];

    /// <summary>Where the amount of a family rises, its names begin again at 1.</summary>
    private static readonly (int First, int Last, string Prefix, int Times)[] Stages =
    [
        (1001, 1003, "GetNewFurniture3Repeat", 3),
        (1004, 1009, "GetNewFurniture4Repeat", 4),
        (1010, 1037, "GetNewFurniture5Repeat", 5),
        (1101, 1103, "SellIceCream5Repeat", 5),
        (1104, 1108, "SellIceCream6Repeat", 6),
        (1109, 1137, "SellIceCream7Repeat", 7),
        .. Families.Where(static family => family.Id is not (Id.GetNewFurniture3Repeat1 or Id.SellIceCream5Repeat1))
            .Select(static family => ((int)family.Id, (int)family.Id + FamilySize - 1, $"{family.Id}"[..^1], 1)),
    ];

    /// <summary>Every id that can have a stored count, also those that no list holds: the single ones, then family by family.</summary>
    public static IEnumerable<Id> AllIds =>
    [
        .. Welcome.Select(static row => row.Id).OrderBy(static id => id == Id.SellIceCream1AfterBuyDeco ? (int)Id.BuyCafeDeco + .5f : (int)id),
        .. Families.SelectMany(static family => Enumerable.Range(0, FamilySize).Select(cycle => family.Id + cycle)),
    ];

    /// <summary>
    /// Titles count from 1, so the 31 rows get the titles 1 to 31.
    /// </summary>
    public static Feature[] BuildWelcome() => [.. Welcome.Select(static (row, index) => row.ToFeature(row.Id, index + 1, row.Times))];

    /// <summary>
    /// The cycle is the outer loop, so the families take turns instead of running one after
    /// another. With a start index of 32, cycle 1 and slot 3 give id 1102 (SellIceCream) with title
    /// 32 + 11 + 3 = 46 and an amount of 5. The amount comes from Stages; the Times of a family row
    /// isn't read.
    /// </summary>
    public static Feature[] BuildRepeat(int startTitleIndex) =>
    [
        .. from cycle in Enumerable.Range(0, Cycles)
           from slot in Enumerable.Range(0, Families.Length)
           let id = Families[slot].Id + cycle
           select Families[slot].ToFeature(id, startTitleIndex + cycle * Families.Length + slot, GetTaskAmount(id)),
    ];

    /// <summary>-1 for an id outside the repeat families.</summary>
    public static int GetTaskAmount(Id id) => StageOf(id) is { Prefix: not null } stage ? stage.Times : -1;

    /// <summary>
    /// Counts from the start of the stage, not of the family: 1003 is GetNewFurniture3Repeat3, and
    /// 1004 is GetNewFurniture4Repeat1. Ids outside the stages use their enum name. For the
    /// families without rising amounts, the prefix is the first id's name without its final 1.
    /// </summary>
    public static string NameOf(Id id) => StageOf(id) is { Prefix: not null } stage ? $"{stage.Prefix}{(int)id - stage.First + 1}" : $"{id}";

    /// <summary>
    /// Integer division drops the last two digits, so 1104 becomes 1100 and then 1101, the first id
    /// of its family. This works only while a family starts at a hundred plus 1 and stays within
    /// that hundred.
    /// </summary>
    public static Id KindOf(Id id) => StageOf(id).Prefix == null ? id : (Id)((int)id / 100 * 100 + 1);

    /// <summary>
    /// Array.Find gives a default tuple when no range fits. Its Prefix is null, and that is how the
    /// callers recognise a single task. Both ends of a range belong to it.
    /// </summary>
    private static (int First, int Last, string? Prefix, int Times) StageOf(Id id) =>
        Array.Find(Stages, stage => stage.First <= (int)id && (int)id <= stage.Last);

    /// <summary>
    /// Times defaults to 1, so only welcome tasks that need more units spell it out.
    /// </summary>
    private readonly record struct Row(Id Id, Word Description, Feature.RewardType Reward, int Amount, int Times = 1)
    {
        /// <summary>
        /// The id, title and task amount come from the caller because one family row yields a
        /// feature in every cycle. Description and reward stay the same throughout.
        /// </summary>
        public Feature ToFeature(Id id, int titleIndex, int taskAmount) => new(id, titleIndex, Description, taskAmount, Reward, Amount);
    }
}
