using Brambleway;
using Engine;
using static Brambleway.Furniture.Id;
using F = Brambleway.Fence.Id;
using T = Brambleway.Tile.Id;

namespace Player;

/// <summary>A park with many yards. Paths divide each into four corners, every one with a theme of its own.</summary>
public static class Estate
{
    /// <summary>Cells from one corner of a yard to the next, with the path between them.</summary>
    private const int Step = 14;

    private static readonly F[] Fences =
        [F.WhiteWood, F.RedRoseBush, F.WoodBasic, F.SquareBush, F.CherryBlossomBush, F.WhiteLattice, F.FallBush, F.SmallBrick];

    private static readonly Furniture.Id[] LargeTrees = [BigRoundTree, CherryBlossomTree, BigRoundTree];

    private static readonly Furniture.Id[] SmallTrees =
        [LittleTree, RoundBush, BigNarrowTree, YellowFlowerTree, RoundBush, LemonTree, FallLittleTree];

    private static readonly Furniture.Id[] Flowers = [PinkFlower, WhiteFlower, YellowFlower, RosePot];

    /// <summary>Places are counted from the first cell behind the fence.</summary>
    private static readonly (T Floor, (Furniture.Id Id, int X, int Y, bool IsFlipped)[] Things)[] Corners =
    [
        (T.SummerGrass,
        [
            (Tent, 0, 0, false), (CampingLantern, 4, 0, false), (RedCampingChair, 6, 2, false), (CampFire, 6, 6, false),
            (YellowCampingChair, 3, 6, true), (CampingTable, 8, 0, false), (BigNarrowTree, 0, 6, false), (Rock1, 9, 9, false),
        ]),
        (T.Yellow,
        [
            (PalmTreeHammock, 2, 0, false), (SwimmingPool, 2, 2, false), (OrangeBeachChair, 0, 2, false), (BeachBed, 9, 2, false),
            (BabyPalmTree, 9, 0, false), (YellowBlueParasol, 3, 8, true), (PinkBeachTowel, 9, 7, false), (CoconutJuice, 8, 8, false),
        ]),
        (T.Brick,
        [
            (VendingMachine, 0, 0, false), (RedVintageTable, 5, 4, false), (RedVintageChair, 5, 2, false), (LemonTree, 9, 0, false),
            (RedVintageStool, 7, 4, true), (OrangeJuiceTable, 1, 7, false), (IceCreamBoard, 8, 9, false), (RosePot, 4, 9, false),
        ]),
        (T.PinkGrass,
        [
            (CherryBlossomTree, 0, 0, false), (LittleCherryBlossomTree, 6, 0, false), (RedCheckMat, 5, 4, false),
            (Bench2, 0, 6, false), (PinkFlower, 5, 9, false), (WhiteFlower, 7, 9, false), (YellowFlowerGarden, 0, 9, false),
        ]),
        (T.Garden,
        [
            (Carrots, 0, 0, false), (Carrots, 2, 0, false), (Turnips, 4, 0, false), (Turnips, 6, 0, false), (BoxOfCarrots, 9, 0, false),
            (WoodenWagon, 1, 4, false), (VintageWaterPump, 7, 4, false), (AppleTree, 5, 7, false), (BoxOfTurnips, 0, 8, false),
        ]),
        (T.WhiteWood,
        [
            (HotTub, 0, 0, false), (PatioBed, 6, 0, false), (StrawParasol, 0, 5, false), (Towels, 5, 5, false),
            (PatioCouch, 5, 8, false), (WhiteGardenPot, 10, 5, false), (WhiteStreetLight, 10, 10, false),
        ]),
        (T.Snow,
        [
            (SantaSleigh, 0, 0, false), (ChristmasSmallLightTree, 8, 0, false), (CookieHouse, 6, 4, false), (Snowman, 1, 5, false),
            (ChristmasSmallSnowTree, 0, 8, false), (ChristmasGiftBox, 3, 7, false), (ChristmasStreetLight, 10, 9, false),
        ]),
        (T.SummerGrass2,
        [
            (SandBox, 0, 0, false), (CatTower, 6, 0, false), (HamsterWheel, 0, 6, false), (TennisBall, 5, 5, false),
            (MarisPillow, 8, 5, false), (Box, 4, 8, false), (BalloonSet, 9, 8, false), (RoundBush, 0, 9, false),
        ]),
        (T.CherryBlossom3,
        [
            (PartyGarland, 2, 0, false), (PartyTable, 3, 3, false), (BalloonSet2, 0, 2, false), (PileOfGift, 8, 2, false),
            (OrangeGiftBox, 8, 7, false), (Arch, 3, 9, false), (BalloonSet3, 0, 7, false),
        ]),
    ];

    public static void Furnish(Container application, int yards)
    {
        GameStates.FinishTutorials(application);
        foreach (var yard in Yard.All.Take(yards))
        {
            application.Get<MyArea>().Contract(yard.Id);
            Furnish(new Gardener(application, yard.Id), (int)yard.Id);
        }
    }

    /// <summary>The show yard and the ring around it, where each yard has one theme amid lawns and trees.</summary>
    public static void Landscape(Container application)
    {
        ShowYard.Furnish(application);
        foreach (var yard in Yard.All.Where(yard => yard.Ring == 1))
        {
            application.Get<MyArea>().Contract(yard.Id);
            Landscape(new Gardener(application, yard.Id), yard);
        }
    }

    private static void Landscape(Gardener gardener, Yard yard)
    {
        const int start = 7;
        var number = (int)yard.Id;
        var (floor, things) = Corners[number];
        for (var i = 0; i < 13 * 13; i++)
        {
            var (x, y) = (i % 13 * 2, i / 13 * 2);
            var isMiddle = x is >= 6 and < 20 && y is >= 6 and < 20;
            var lawn = i * 7 % 11 == 0 ? T.SummerGrass2 : T.SummerGrass;
            var around = IsAvenue(yard, x, y) ? T.Brick : lawn;
            gardener.Put(isMiddle ? floor : around, x, y);
        }
        foreach (var thing in things)
            gardener.Put(thing.Id, start + thing.X, start + thing.Y, thing.IsFlipped);
        // Tall trees there would hide the show yard from the viewer.
        var isBeforeHome = yard.Slot.X + yard.Slot.Y < 0;
        gardener.Put(isBeforeHome ? RoundBush : LargeTrees[number % LargeTrees.Length], 1, 1);
        foreach (var (x, y) in new[] { (7, 2), (2, 7) })
            gardener.Put(isBeforeHome ? RoundBush : BigNarrowTree, x, y);
        gardener.Put(SmallTrees[number % SmallTrees.Length], 21, 3);
        gardener.Put(SmallTrees[number % SmallTrees.Length], 3, 21);
        var (left, right) = number % 2 == 0 ? (CherryBlossomTree, BigRoundTree) : (AppleTree, CherryBlossomTree);
        gardener.Put(isBeforeHome ? WhiteFlower : left, 1, 15);
        gardener.Put(isBeforeHome ? PinkFlower : right, 15, 1);
        gardener.Put(BlackStreetLight, 21, 15);
        foreach (var (i, (x, y)) in new[] { (10, 3), (14, 4), (3, 10), (4, 14), (21, 10), (10, 21), (8, 23) }.Index())
            gardener.Put(Flowers[(number + i) % Flowers.Length], x, y);
        gardener.Put(number % 2 == 0 ? LittleCherryBlossomTree : LittleTree, 22, 20);
        gardener.Put(number % 2 == 0 ? WhiteFlowerGarden : YellowFlowerGarden, 17, 22);
        Enclose(gardener, yard);
    }

    /// <summary>A ring links the themes, and leads out of the park in the middle of each side.</summary>
    private static bool IsAvenue(Yard yard, int x, int y) =>
        x == 12 && (yard.Slot.Y == 0 || yard.Slot.X == 0 || y > 12 == yard.Slot.X > 0)
        || y == 12 && (yard.Slot.X == 0 || yard.Slot.Y == 0 || x > 12 == yard.Slot.Y > 0);

    /// <summary>A hedge along the outer sides, with an arch over each avenue that leaves.</summary>
    private static void Enclose(Gardener gardener, Yard yard)
    {
        foreach (var (outwards, across, isFlipped) in new[] { (yard.Slot.X, yard.Slot.Y, false), (yard.Slot.Y, yard.Slot.X, true) })
        {
            var edge = outwards > 0 ? 0 : Yard.Size - 1;
            for (var along = 0; along < Yard.Size && outwards != 0; along += 2)
            {
                var isGate = across == 0 && along is >= 10 and < 16;
                var isCorner = isFlipped && along == (across > 0 ? 0 : Yard.Size - 2) && across != 0;
                if (!isGate && !isCorner)
                    gardener.Put(F.RedRoseBush, isFlipped ? edge : along, isFlipped ? along : edge, isFlipped);
            }
            if (outwards != 0 && across == 0)
                gardener.Put(Arch, isFlipped ? edge : 11, isFlipped ? 11 : edge, isFlipped);
        }
    }

    private static void Furnish(Gardener gardener, int number)
    {
        gardener.Fence(Fences[number % Fences.Length]);
        gardener.Pave(T.Stone, Step - 2, 0, Step, 26);
        gardener.Pave(T.Stone, 0, Step - 2, Step - 2, Step);
        gardener.Pave(T.Stone, Step, Step - 2, 26, Step);
        for (var i = 0; i < 4; i++)
        {
            var (x, y) = (i % 2 * Step, i / 2 * Step);
            var (floor, things) = Corners[(number * 5 + i * 2) % Corners.Length];
            gardener.Pave(floor, x, y, x + Step - 2, y + Step - 2);

            // The ice-cream stand needs its place.
            if (number == 0 && i == 2)
                continue;
            foreach (var thing in things)
                gardener.Put(thing.Id, x + thing.X + (x == 0 ? 1 : 0), y + thing.Y + (y == 0 ? 1 : 0), thing.IsFlipped);
        }
    }
}
