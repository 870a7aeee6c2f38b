namespace Art;

/// <content>Plants, lamps, tables, decorations, and the pieces that change when an animal comes.</content>
public static partial class Furnishings
{
    private static Dictionary<string, Item> ForTheGarden() => new()
    {
        ["LittleTree"] = GardenTrees.Little,
        ["FallLittleTree"] = GardenTrees.FallLittle,
        ["LightLittleTree"] = GardenTrees.LightLittle,
        ["BigNarrowTree"] = GardenTrees.BigNarrow,
        ["BigRoundTree"] = GardenTrees.BigRound,
        ["CherryBlossomTree"] = GardenTrees.Cherry,
        ["LittleCherryBlossomTree"] = GardenTrees.LittleCherry,
        ["YellowFlowerTree"] = GardenTrees.YellowFlower,
        ["LemonTree"] = GardenTrees.Lemon,
        ["BabyPalmTree"] = GardenTrees.BabyPalm,
        ["RoundBush"] = GardenTrees.RoundBush,

        ["BasilTree"] = Pots.Basil,
        ["WhiteGardenPot"] = Pots.WhiteGarden,
        ["LittlePot"] = Pots.Little,
        ["RosePot"] = Pots.Rose,
        ["WilmaPot"] = Pots.Wilma,

        ["WhiteFlowerGarden"] = FlowerBeds.White,
        ["YellowFlowerGarden"] = FlowerBeds.Yellow,
        ["FlowerBed"] = FlowerBeds.Bed,
        ["Lilyturf"] = FlowerBeds.Lilyturf,
        ["YellowFlower"] = FlowerBeds.SingleYellow,
        ["WhiteFlower"] = FlowerBeds.SingleWhite,
        ["PinkFlower"] = FlowerBeds.SinglePink,
        ["Rock1"] = FlowerBeds.Rock,

        ["Carrots"] = Harvest.Carrots,
        ["Turnips"] = Harvest.Turnips,
        ["BoxOfCarrots"] = Harvest.BoxOfCarrots,
        ["BoxOfTurnips"] = Harvest.BoxOfTurnips,

        ["BlackStreetLight"] = Lamps.Post,
        ["WhiteStreetLight"] = Lamps.White,
        ["ChristmasStreetLight"] = Lamps.Christmas,
        ["CampingLantern"] = Lamps.Camping,
        ["GardenLantern"] = Lamps.Garden,
        ["ChristmasRedCandle"] = Lamps.Candles,
        ["CampFire"] = Camp.Fire,
        ["ChristmasFirePlace"] = Hearths.Christmas,

        ["LightGarland"] = Garlands.Lights,
        ["PartyGarland"] = Garlands.Party,
        ["ChristmasGarland"] = Garlands.Christmas,
        ["BalloonSet"] = Balloons.Round,
        ["BalloonSet2"] = Balloons.Foil,
        ["BalloonSet3"] = Balloons.Faces,

        ["WhiteGardenGate"] = Gates.WhiteGarden,
        ["WoodenSideGate"] = Gates.WoodenSide,
        ["Arch"] = Gates.Arch,
        ["PicnicGate"] = Gates.Picnic,
        ["ChristmasArch"] = Gates.Christmas,
        ["IceCreamBoard"] = Signs.IceCreamBoard,
        ["DirectionSign"] = Signs.Directions,

        ["OrangeJuiceTable"] = Refreshments.OrangeJuice,
        ["LemonWaterDispenser"] = Refreshments.LemonWater,
        ["CoconutJuice"] = Refreshments.Coconut,
        ["FlowerVaseTable"] = Refreshments.FlowerVase,
        ["YellowRoundTable"] = Refreshments.YellowRound,
        ["PicnicTable"] = Refreshments.PicnicTable,
        ["StoneTable"] = Refreshments.StoneTable,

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
    };
}
