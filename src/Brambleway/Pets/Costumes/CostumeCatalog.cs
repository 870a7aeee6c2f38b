using static Brambleway.Costume;
using static Brambleway.Costume.Category;
using static Brambleway.Grade;
using Breed = Brambleway.BreedScriptableDictionary.Key;

namespace Brambleway;

/// <summary>All costumes. Those of a breed stand in the order of its shelf in the closet.</summary>
internal static class CostumeCatalog
{
    public static readonly CostumeScriptableDictionary.Value[] Rows =
    [
        new(Id.LionMane,              Breed.Goldie,      Normal, Hat,           level: 1),
        new(Id.IceCreamShopHat,       Breed.Goldie,      Rare,   Hat,           level: 1),
        new(Id.CheeseHeadBand,        Breed.Cheese,      Rare,   Hat,           level: 1),
        new(Id.GreenStripeTop,        Breed.Cheese,      Normal, Top,           level: 1),

        new(Id.Crocodile,             Breed.Tabby,       Unique, Top,           level: 2),
        new(Id.NeswboyCap,            Breed.Milo,        Normal, Hat,           level: 2),
        new(Id.FinshingNod,           Breed.Tom,         Rare,   Uncategorized, level: 2),
        new(Id.ChristmasBowTie1,      Breed.Tom,         Normal, Uncategorized, level: 2),
        new(Id.RedScarf,              Breed.Skipy,       Normal, Uncategorized, level: 2),
        new(Id.TreeBranch,            Breed.Skipy,       Normal, Uncategorized, level: 2),

        new(Id.BananaHat,             Breed.Curry,       Rare,   Hat,           level: 3),
        new(Id.Ketchup,               Breed.DoDo,        Normal, Uncategorized, level: 3),
        new(Id.HeartSunglasses,       Breed.DoDo,        Rare,   Glass,         level: 3),
        new(Id.YellowBackpack,        Breed.Buddy,       Normal, Uncategorized, level: 3),
        new(Id.StrawberryIcecreamHat, Breed.Nugget,      Rare,   Hat,           level: 3),
        new(Id.PinkBabyHat,           Breed.Nugget,      Normal, Hat,           level: 3),

        new(Id.RedBeret,              Breed.CoCo,        Normal, Hat,           level: 5),
        new(Id.LittlePearlNecklace,   Breed.CoCo,        Rare,   Uncategorized, level: 5),
        new(Id.FlowerHeadWreath,      Breed.PiBi,        Rare,   Hat,           level: 5),
        new(Id.RoundGlasses,          Breed.Brandy,      Normal, Glass,         level: 5),
        new(Id.GoldTiara,             Breed.BonBon,      Unique, Hat,           level: 5),
        new(Id.GoldEarrings,          Breed.BonBon,      Rare,   Uncategorized, level: 5),
        new(Id.GoldNecklace,          Breed.BonBon,      Rare,   Uncategorized, level: 5),

        new(Id.Sprout,                Breed.JinDo,       Normal, Hat,           level: 7),
        new(Id.WitchHat,              Breed.Leo,         Unique, Hat,           level: 7),
        new(Id.Dango,                 Breed.Chou,        Rare,   Uncategorized, level: 7),
        new(Id.BonnetHat,             Breed.Molly,       Rare,   Hat,           level: 7),
        new(Id.RedRibbon,             Breed.Molly,       Normal, Uncategorized, level: 7),

        new(Id.BlueStripeTee,         Breed.Dinky,       Normal, Top,           level: 9),
        new(Id.BlueBackpack,          Breed.Dinky,       Normal, Uncategorized, level: 9),
        new(Id.PeanutHat,             Breed.Peanut,      Rare,   Hat,           level: 9),
        new(Id.PinkSwimsuit,          Breed.ShaSha,      Rare,   Top,           level: 9),
        new(Id.PinkSunglasses,        Breed.ShaSha,      Normal, Glass,         level: 9),
        new(Id.SquareGlasses,         Breed.Pepper,      Normal, Glass,         level: 9),
        new(Id.Apron,                 Breed.Pepper,      Rare,   Top,           level: 9),

        new(Id.SheepHat,              Breed.Oreo,        Rare,   Hat,           level: 11),
        new(Id.SheepCostume,          Breed.Oreo,        Unique, Top,           level: 11),
        new(Id.CollarBell,            Breed.Toffee,      Normal, Uncategorized, level: 11),
        new(Id.Bread,                 Breed.Corgi,       Unique, Uncategorized, level: 11),
        new(Id.MeltingIcecream,       Breed.Marshmallow, Rare,   Hat,           level: 11),
        new(Id.TeddyBear,             Breed.Dexter,      Rare,   Uncategorized, level: 11),

        new(Id.BalletSkirt,           Breed.BeBe,        Rare,   Bottom,        level: 6),
        new(Id.MilkCowHat,            Breed.Milky,       Rare,   Hat,           level: 6),
        new(Id.IamSorryNote,          Breed.Puggy,       Normal, Uncategorized, level: 6),
        new(Id.PSweater,              Breed.Puggy,       Normal, Top,           level: 6),

        new(Id.InCaseOfHardToFind,    Breed.MungChi,     Normal, Uncategorized, level: 6),
        new(Id.PinkBunnyHat,          Breed.Loutie,      Rare,   Hat,           level: 6),
        new(Id.MultiColorCap,         Breed.TicTacToe,   Normal, Hat,           level: 6),
        new(Id.BlueRibbon,            Breed.Yogy,        Normal, Uncategorized, level: 6),
        new(Id.PrinceCrown,           Breed.Prince,      Unique, Hat,           level: 6),
        new(Id.PrinceCloak,           Breed.Prince,      Unique, Uncategorized, level: 6),

        new(Id.CoupleItemWithYogy,    Breed.ChuChu,      Normal, Uncategorized, level: 6),
        new(Id.BearEarsHeadband,      Breed.PomPom,      Normal, Hat,           level: 6),
        new(Id.LittleCrochetHat,      Breed.Cream,       Normal, Hat,           level: 6),
        new(Id.LittleCrochetShawl,    Breed.Cream,       Rare,   Uncategorized, level: 6),
        new(Id.ChristmasBowTie2,      Breed.Hush,        Normal, Uncategorized, level: 6),
        new(Id.PinkMuffler,           Breed.Snow,        Normal, Uncategorized, level: 6),
        new(Id.PinkWinterHat,         Breed.Pink,        Normal, Hat,           level: 6),
        new(Id.Unicorn,               Breed.Oddie,       Unique, Hat,           level: 6),
        new(Id.SantaCloth,            Breed.Santa,       Unique, Top,           level: 6),
        new(Id.SantaShoes,            Breed.Santa,       Rare,   Bottom,        level: 6),

        new(Id.PolkaDotBandana,       Breed.Sonny,       Normal, Uncategorized, level: 6),
        new(Id.YellowScarf,           Breed.Sonny,       Normal, Uncategorized, level: 6),
        new(Id.DemonWings,            Breed.Lovey,       Unique, Uncategorized, level: 6),
        new(Id.AcornHat,              Breed.Chilla,      Normal, Hat,           level: 6),
        new(Id.LeafPin,               Breed.Pokey,       Normal, Uncategorized, level: 6),
        new(Id.Leaf,                  Breed.Coonie,      Normal, Uncategorized, level: 6),
        new(Id.WhiteFlowerPin,        Breed.Vanilla,     Normal, Uncategorized, level: 6),
        new(Id.PinkFlowerPin,         Breed.Vanilla,     Normal, Uncategorized, level: 6),
        new(Id.LittleStrawHat,        Breed.Hamsta,      Rare,   Hat,           level: 6),
        new(Id.PinkBlush,             Breed.Hamsta,      Normal, Uncategorized, level: 6),
        new(Id.MelonHat,              Breed.Babara,      Rare,   Hat,           level: 6),
        new(Id.WatermelonHat,         Breed.Babara,      Rare,   Hat,           level: 6),
        new(Id.AFlower,               Breed.Quokky,      Normal, Uncategorized, level: 6),
    ];

    public static Id[] IdsOf(Breed breed) => [.. Rows.Where(row => row.Breed == breed).Select(row => row.Id)];
}
