using Vesk.Localize;

namespace Vesk.Tutorial;

public sealed partial class FeatureGuide
{
    public enum Sequence { None = -1, Welcome, Repeat }

    public readonly record struct FeatureSequence(Sequence Id, Feature[] Features);

    /// <summary>One task of a list, with its reward.</summary>
    public sealed class Feature(Feature.Id key, int titleIndex, Language.Id description, int taskAmount, Feature.RewardType reward, int rewardAmount)
    {
        public enum RewardType { Coin, Clover, RecycleCoin, NuggetBed, Flyer, PicnicBench }

        /// <summary>The numbers are stored, and the names are part of preference keys; see <see cref="GuideTasks.NameOf"/>.</summary>
        public enum Id
        {
            None = -1,
            GetCoinFromTipJar = 1, SellIceCreamToCheez, NamingCafe, GetNewFurniture1, LevelUp2, BuyChocolateCherryTopping,
            LookAroundAlbum, SellIceCream3, UseCatnipOrDogSnack, BeFriendsWithDodo, BeFriendsWithNugget, PlaceNuggetBed,
            OpenGiftBox, OpenCloverBoxAtShop, BuyCafeDeco,
            SellIceCream1AfterBuyDeco = 28,
            GetNewFurniture3 = 16, OpenNewMyArea1, TryRecycle1, BuyFurnitureWithRecycleCoin, BuyFence, BuyTile, SellIceCream7,
            UseFlyer, LevelUpFriend, UpgradeAnything, CaptureScreen, LookAroundCatalog,
            PlaceFence = 29, PlaceTile, NamingAnimalFriend,

            // The first member of each repeat family. The 36 numbers after it belong to the family too.
            GetNewFurniture3Repeat1 = 1001,
            CaptureScreen1Repeat1 = 1701,
            PlaceNewFence1Repeat1 = 1801,
            SellIceCream5Repeat1 = 1101,
            OpenGiftBox1Repeat1 = 1201,
            PlaceNewTile1Repeat1 = 1901,
            BeFriends1Repeat1 = 1501,
            OpenCloverBox1Repeat1 = 2001,
            TryRecycle1Repeat1 = 1401,
            LevelUpFriend1Repeat1 = 1601,
            OpenNewMyArea1Repeat1 = 1301,
        }

        public Id Key => key;

        /// <summary>The first id of its repeat family; a single feature's own id.</summary>
        public Id Kind { get; } = GuideTasks.KindOf(key);

        public int TitleIndex => titleIndex;

        public Language.Id Description => description;

        public int TaskAmount => taskAmount;

        public RewardType Reward => reward;

        public int RewardAmount => rewardAmount;
    }
}
