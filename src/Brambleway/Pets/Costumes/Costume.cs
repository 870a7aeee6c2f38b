using Vesk.Persistence;
using Vesk.Util;

namespace Brambleway;

/// <summary>Which costumes the player owns. What a pet wears is in its record.</summary>
public sealed class Costume(Costume.Persistence persistence)
{
    /// <summary>The numbers are stored.</summary>
    [Stored("Costume+Id")]
    public enum Id
    {
        LionMane = 1, GreenStripeTop, CheeseHeadBand, NeswboyCap, HeartSunglasses, FinshingNod, RedScarf, Ketchup, Crocodile,
        BananaHat, PinkBabyHat, TreeBranch, StrawberryIcecreamHat, RoundGlasses, YellowBackpack, BonnetHat, PeanutHat,
        MultiColorCap, WitchHat, DemonWings, MeltingIcecream, Sprout, MelonHat, WatermelonHat, GoldTiara, GoldEarrings,
        GoldNecklace, RedRibbon, BlueStripeTee, BlueBackpack, PinkSwimsuit, PinkSunglasses, SheepHat, SheepCostume, CollarBell,
        FlowerHeadWreath, RedBeret, Apron, Leaf, SquareGlasses, PinkBunnyHat, Bread, IamSorryNote, PSweater, Dango, MilkCowHat,
        PrinceCrown, PrinceCloak, PinkWinterHat, TeddyBear, BalletSkirt, YellowScarf, BearEarsHeadband, LittleCrochetHat,
        LittleCrochetShawl, PolkaDotBandana, WhiteFlowerPin, PinkFlowerPin, LeafPin, Unicorn, BlueRibbon, AFlower,
        CoupleItemWithYogy, PinkMuffler, LittleStrawHat, PinkBlush, LittlePearlNecklace, SantaCloth, SantaShoes, AcornHat,
        ChristmasBowTie1, IceCreamShopHat, ChristmasBowTie2, InCaseOfHardToFind,
    }

    /// <summary>A pet wears at most one costume of each category other than <see cref="Uncategorized"/>.</summary>
    public enum Category { Uncategorized, Hat, Top, Bottom, Glass }

    public bool IsOwn(Id id) => persistence.IsOwn(id);

    public void SetOwn(Id id) => persistence.SetOwn(id);

    public int GetOwnNum() => Enum.GetValues<Id>().Count(IsOwn);

    public sealed class Persistence() : EnumOwnPersistence<Id>("IsOwnCostume");
}
