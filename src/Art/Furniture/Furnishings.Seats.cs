/*
 * Builds the table from string keys to Items for seats, beds, tables, pools and the like, in the
 * same form as ForTheGarden. Many entries are ready Items, some of them copied using with to
 * change how they behave in winter. The vintage stools, chairs and tables are instead made here by
 * calls to Chairs and Dining, which take colours and a motif or table setting. The colour
 * properties keep the pieces of a vintage set alike, so a change to one of them reaches several
 * entries.
 */
using SkiaSharp;
using static Art.Tone;

namespace Art;

/// <content>Furniture on which animals rest.</content>
public static partial class Furnishings
{
    // Properties, since the order in which static fields of several files are set is undefined.
    private static SKColor Sage => Hex("7DBB8E");

    /// <summary>
    /// Main colour of the red vintage stool, chair and table, paired with Sun in all three calls.
    /// It is worked out anew at each read, so it has its value however early ForResting is called.
    /// </summary>
    private static SKColor Cherry => Hex("E4606B");

    /// <summary>
    /// Main colour of the ivory vintage set, paired with White. Pillows.Ivory is an Item of its own
    /// and doesn't follow a change made here.
    /// </summary>
    private static SKColor Ivory => Hex("FFE7C9");

    /// <summary>
    /// Each call returns a new dictionary and makes the vintage pieces anew, while entries without
    /// a call or a with share the Item of their class. As the indexer sets the entries, a repeated
    /// key would silently replace the earlier one. Winter settings are chosen entry by entry and
    /// differ between neighbours: the two swimming pools change their look and take no added snow,
    /// HotTub asks for snow, Pond freezes, and Fountain both freezes and stays still. Check such an
    /// entry on its own before copying its settings. A stool and chair of one vintage set share
    /// their motif, so change it in both.
    /// </summary>
    private static Dictionary<string, Item> ForResting() => new()
    {
        ["GreenMat"] = Mats.Green,
        ["RedCheckMat"] = Mats.Picnic,
        ["BlackMat"] = Mats.Night,
        ["SpringMat"] = Mats.Spring,
        ["FoodBowlTwinMat"] = Mats.Dinner,
        ["BeachTowel"] = Mats.Beach,
        ["PinkBeachTowel"] = Mats.Melon,

        ["BluePillow"] = Pillows.Blue,
        ["IvoryPillow"] = Pillows.Ivory,
        ["IndigoPillow"] = Pillows.Indigo,
        ["PurplePillow"] = Pillows.Purple,
        ["YellowPillow"] = Pillows.Yellow,
        ["MarisPillow"] = Pillows.Shell,
        ["ButterBreadCushion"] = Pillows.Toast,
        ["TennisBall"] = Pillows.TennisBall,
        ["Towels"] = Pillows.Towels,

        ["GreenBarStool"] = Chairs.GreenBarStool,
        ["YellowBarStool"] = Chairs.YellowBarStool,
        ["WoodenStool"] = Chairs.Wooden,
        ["RattanStool"] = Chairs.Rattan,
        ["FootRestStool"] = Chairs.FootRest,
        ["GreenVintageStool"] = Chairs.VintageStool(Sage, DarkWood, Motifs.Leaf),
        ["RedVintageStool"] = Chairs.VintageStool(Cherry, Sun, Motifs.Heart),
        ["IvoryVintageStool"] = Chairs.VintageStool(Ivory, White, Motifs.Rose),
        ["GreenVintageChair"] = Chairs.VintageChair(Sage, DarkWood, Paths.Oval(0, -10, 56, 72), Motifs.Leaf),
        ["RedVintageChair"] = Chairs.VintageChair(Cherry, Sun, Paths.Scale(Motifs.HeartPath, 1.65f), Motifs.Heart),
        ["IvoryVintageChair"] = Chairs.VintageChair(Ivory, White, Paths.Petals(0, -6, 72, 7, .14f), Motifs.Rose),
        ["RedCampingChair"] = Chairs.RedCamping,
        ["YellowCampingChair"] = Chairs.YellowCamping,
        ["RockingChair"] = Chairs.Rocking,

        ["Bench1"] = Sofas.Park,
        ["Bench2"] = Sofas.Romantic,
        ["StoneBench"] = Sofas.Stone,
        ["PicnicBench"] = Sofas.Picnic,
        ["ParasolBench"] = Sofas.Shaded,
        ["YellowSofa"] = Sofas.Yellow,
        ["PatioCouch"] = Sofas.Patio,
        ["PatioBed"] = Sofas.PatioBed,
        ["RedChristmasSofa"] = Sofas.Christmas,

        ["BeachBed"] = Beach.Bed,
        ["OrangeBeachChair"] = Beach.DeckChair,
        ["BlueBeachChair"] = Beach.LakeChair,
        ["WoodParasol"] = Beach.WoodParasol with { ChangesInWinter = true, HasSnow = false },
        ["YellowBlueParasol"] = Beach.BallParasol with { ChangesInWinter = true, HasSnow = false },
        ["StrawParasol"] = Beach.StrawParasol with { ChangesInWinter = true, HasSnow = false },
        ["PalmTreeHammock"] = Beach.PalmHammock,
        ["BlueStripeHammock"] = Beach.BlueHammock,
        ["PinkStripeHammock"] = Beach.PinkHammock,

        ["GreenVintageTable"] = Dining.Vintage(Hex("4A9E78"), DarkWood, Dining.Teapot),
        ["RedVintageTable"] = Dining.Vintage(Cherry, Sun, Dining.Cake),
        ["IvoryVintageTable"] = Dining.Vintage(Ivory, White, Dining.Roses),
        ["MarbleTable"] = Dining.Marble with { HasSnow = false },
        ["CampingTable"] = Dining.Camping with { HasSnow = false },
        ["WorkTable"] = Dining.Work with { HasSnow = false },
        ["ChristmasTable"] = Dining.Christmas with { HasSnow = false },
        ["OutDoorKitchenSink"] = Kitchens.Sink,
        ["OutDoorKitchenBar1"] = Kitchens.Stove with { HasSnow = false },
        ["OutDoorKitchenBar2"] = Kitchens.Bar with { SnowFrom = 3 },

        ["Fountain"] = Fountains.Tiered with { Freezes = true, IsStillInWinter = true, HasSnow = false },
        ["SwimmingPool"] = Pools.Swimming with { ChangesInWinter = true, HasSnow = false },
        ["BigSwimmingPool"] = Pools.Big with { ChangesInWinter = true, HasSnow = false },
        ["HotTub"] = Pools.HotTub with { HasSnow = true },
        ["Pond"] = Pools.Pond with { Freezes = true },
        ["FrozenPond"] = Pools.Frozen,
        ["CampingSink"] = Washing.CampingSink,
        ["Laundry"] = Washing.Laundry,
        ["VintageWaterPump"] = Washing.Pump,
        ["FishTank"] = Washing.FishTank,

        ["SandBox"] = Play.SandBox,
        ["StrawBed"] = Play.Straw,
        ["Easel"] = Play.Easel,
        ["HamsterWheel"] = Play.HamsterWheel,
        ["ChippyHouse"] = Play.Stump,
        ["ButterflyFlowerGarden"] = Play.Butterflies with { Frost = Frost.Light, IsStillInWinter = true },
        ["FirePlace"] = Hearths.Brick,
        ["ChristmasGreenChair"] = Winter.Chair,
        ["SnowBonBon"] = Winter.BonBon,
        ["CookieHouse"] = Winter.CookieHouse,
        ["SantaSleigh"] = Winter.Sleigh,
    };
}
