/*
 * Builds the table that leads from a string key to the Item drawn for it, for plants, lamps,
 * gates, toys and other garden pieces. The drawings come from classes such as Firs and FlowerBeds,
 * as ready Items or, for the cats' tree, from a call with options. Where an entry needs other
 * settings for snow, frost or light, a with expression makes a changed copy, and the Item in its
 * own class keeps its values. Snowy does so for trees, setting two properties that belong
 * together. ForResting, in the same partial class, builds a table of the same type for furniture.
 */
namespace Art;

/// <content>
/// Plants, lamps, tables, decorations, and the pieces that change when an animal comes: these have a second look under
/// the same key with "/On", and one for a single breed alone with the name of that breed.
/// </content>
public static partial class Furnishings
{
    /// <summary>
    /// Builds a new dictionary at every call. Entries are set through the indexer, so a key written
    /// twice raises no error and the later one wins. A look with a suffix is an entry of its own
    /// and inherits nothing from the plain key: PartyTable and PartyTable/On must both set HasSnow
    /// to false. CatsTree appears in all four combinations: dark and whole for the plain key, lit
    /// with lost baubles for /On, lit and whole for /Cream, dark with lost baubles for /Oddie. The
    /// Firs go in unchanged, as they set their winter properties themselves.
    /// </summary>
    private static Dictionary<string, Item> ForTheGarden() => new()
    {
        ["LittleTree"] = Snowy(GardenTrees.Little),
        ["FallLittleTree"] = Snowy(GardenTrees.FallLittle),
        ["LightLittleTree"] = GardenTrees.LightLittle,
        ["BigNarrowTree"] = Snowy(GardenTrees.BigNarrow),
        ["BigRoundTree"] = Snowy(GardenTrees.BigRound),
        ["CherryBlossomTree"] = Snowy(GardenTrees.Cherry),
        ["LittleCherryBlossomTree"] = Snowy(GardenTrees.LittleCherry),
        ["YellowFlowerTree"] = Snowy(GardenTrees.YellowFlower),
        ["LemonTree"] = Snowy(GardenTrees.Lemon),
        ["BabyPalmTree"] = GardenTrees.BabyPalm,
        ["RoundBush"] = Snowy(GardenTrees.RoundBush),

        ["BasilTree"] = Pots.Basil with { Frost = Frost.Light },
        ["WhiteGardenPot"] = Pots.WhiteGarden with { Frost = Frost.Light },
        ["LittlePot"] = Pots.Little with { Frost = Frost.Light },
        ["RosePot"] = Pots.Rose with { Frost = Frost.Light },
        ["WilmaPot"] = Pots.Wilma with { Frost = Frost.Light },

        ["WhiteFlowerGarden"] = FlowerBeds.White with { Frost = Frost.Light },
        ["YellowFlowerGarden"] = FlowerBeds.Yellow with { Frost = Frost.Light },
        ["FlowerBed"] = FlowerBeds.Bed with { Frost = Frost.Light },
        ["Lilyturf"] = FlowerBeds.Lilyturf with { Frost = Frost.Light },
        ["YellowFlower"] = FlowerBeds.SingleYellow with { Frost = Frost.Light },
        ["WhiteFlower"] = FlowerBeds.SingleWhite with { Frost = Frost.Light },
        ["PinkFlower"] = FlowerBeds.SinglePink with { Frost = Frost.Light },
        ["Rock1"] = FlowerBeds.Rock,

        ["Carrots"] = Harvest.Carrots,
        ["Turnips"] = Harvest.Turnips,
        ["BoxOfCarrots"] = Harvest.BoxOfCarrots,
        ["BoxOfTurnips"] = Harvest.BoxOfTurnips,

        ["BlackStreetLight"] = Lamps.Post with { LightOnSnow = 115 },
        ["WhiteStreetLight"] = Lamps.White with { LightOnSnow = 115 },
        ["ChristmasStreetLight"] = Lamps.Christmas with { LightOnSnow = 115 },
        ["CampingLantern"] = Lamps.Camping,
        ["GardenLantern"] = Lamps.Garden,
        ["ChristmasRedCandle"] = Lamps.Candles with { HasSnow = false },
        ["CampFire"] = Hearths.CampFire with { HasSnow = false, LightOnSnow = 155 },
        ["ChristmasFirePlace"] = Hearths.Christmas,

        ["LightGarland"] = Garlands.Lights with { HasSnow = false },
        ["PartyGarland"] = Garlands.Party,
        ["ChristmasGarland"] = Garlands.Christmas,
        ["BalloonSet"] = Balloons.Round with { HasSnow = false },
        ["BalloonSet2"] = Balloons.Foil with { HasSnow = false },
        ["BalloonSet3"] = Balloons.Faces with { HasSnow = false },

        ["WhiteGardenGate"] = Gates.WhiteGarden with { Frost = Frost.Light },
        ["WoodenSideGate"] = Gates.WoodenSide,
        ["Arch"] = Gates.Arch with { Frost = Frost.Light },
        ["PicnicGate"] = Gates.Picnic,
        ["ChristmasArch"] = Gates.Christmas,
        ["IceCreamBoard"] = Signs.IceCreamBoard,
        ["DirectionSign"] = Signs.Directions,

        ["OrangeJuiceTable"] = Refreshments.OrangeJuice with { HasSnow = false },
        ["LemonWaterDispenser"] = Refreshments.LemonWater,
        ["CoconutJuice"] = Refreshments.Coconut with { HasSnow = false },
        ["FlowerVaseTable"] = Refreshments.FlowerVase with { HasSnow = false },
        ["YellowRoundTable"] = Refreshments.YellowRound with { HasSnow = false },
        ["PicnicTable"] = Refreshments.PicnicTable with { HasSnow = false },
        ["StoneTable"] = Refreshments.StoneTable with { HasSnow = false },

        ["Barbecue"] = Household.Barbecue,
        ["Bucket"] = Household.Bucket,
        ["LaundryRack1"] = Household.FoldingRack,
        ["LaundryRack2"] = Household.ClothesLine,
        ["InflatablePool"] = Household.InflatablePool,

        ["DogStatue"] = Statues.Dog,
        ["CatStatue"] = Statues.Cat,
        ["CandyCaneStatue"] = Statues.CandyCane,
        ["Snowman"] = Statues.Snowman,
        ["OrangeGiftBox"] = Gifts.OrangeBox,
        ["PileOfGift"] = Gifts.Pile,
        ["ChristmasSmallLightTree"] = Firs.WithLights,
        ["ChristmasSmallSnowTree"] = Firs.WithSnow,
        ["BlueTinselSmallTree"] = Firs.BlueTinsel,
        ["PinkTinselSmallTree"] = Firs.PinkTinsel,
        ["GoldTinselSmallTree"] = Firs.GoldTinsel,

        ["Box"] = Toys.Box,
        ["CatTower"] = Toys.CatTower,
        ["WashingMachine"] = Grooming.Machine,
        ["Tent"] = Shelters.Tent,
        ["WoodenWagon"] = Shelters.Wagon,
        ["NuggetBed"] = Treats.NuggetBed,
        ["AppleTree"] = Snowy(Shelters.AppleTree),

        ["Mouse"] = Toys.Mouse,
        ["Mouse/On"] = Toys.MouseRunning,
        ["QuokkaCamera"] = Toys.Camera,
        ["QuokkaCamera/On"] = Toys.CameraFlashing,
        ["ChristmasGiftBox"] = Presents.WithBear,
        ["ChristmasGiftBox/On"] = Presents.WithGuest,
        ["BuddyPresent"] = Presents.Buddy,
        ["BuddyPresent/On"] = Presents.BuddyOpen,
        ["SandwichCushion"] = Treats.Sandwich,
        ["SandwichCushion/On"] = Treats.SandwichWithEgg,
        ["PartyTable"] = Treats.PartyTable with { HasSnow = false },
        ["PartyTable/On"] = Treats.PartyTableLit with { HasSnow = false },
        ["CarrotsForBunny"] = Treats.Carrots,
        ["CarrotsForBunny/On"] = Treats.CarrotsBitten,
        ["VendingMachine"] = VendingMachines.Plain,
        ["VendingMachine/On"] = VendingMachines.WithDrink,
        ["GardenBasin"] = Grooming.Basin,
        ["GardenBasin/On"] = Grooming.BasinFoaming,
        ["HairSalon"] = Grooming.HairSalon,
        ["HairSalon/On"] = Grooming.HairSalonOpen,
        ["CatsLoveChristmasTree"] = Shelters.CatsTree(isLit: false, hasLostBaubles: false),
        ["CatsLoveChristmasTree/On"] = Shelters.CatsTree(isLit: true, hasLostBaubles: true),
        ["CatsLoveChristmasTree/Cream"] = Shelters.CatsTree(isLit: true, hasLostBaubles: false),
        ["CatsLoveChristmasTree/Oddie"] = Shelters.CatsTree(isLit: false, hasLostBaubles: true),
    };

    /// <summary>A tree that is drawn with snow in its crown, and needs none along its upper edge.</summary>
    private static Item Snowy(Item tree) => tree with { ChangesInWinter = true, HasSnow = false };
}
