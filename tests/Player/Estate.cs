/*
 * Fills a park with furnished yards without playing for them. The public Furnish ends the
 * tutorials, then contracts each yard and hands it to the private one, which lays fence, paths and
 * four themed corners through a Gardener. Nothing is random: fence and themes follow from the
 * yard's number, so the same call gives the same park.
 */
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

    /// <summary>
    /// Chosen by the yard's number modulo 8, so number 9 gets the fence at index 1, RedRoseBush.
    /// </summary>
    private static readonly F[] Fences =
        [F.WhiteWood, F.RedRoseBush, F.WoodBasic, F.SquareBush, F.CherryBlossomBush, F.WhiteLattice, F.FallBush, F.SmallBrick];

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

    /// <summary>
    /// Takes the first yards of Yard.All; a number above its length furnishes them all, and 0 only
    /// ends the tutorials.
    /// </summary>
    public static void Furnish(Container application, int yards)
    {
        GameStates.FinishTutorials(application);
        foreach (var yard in Yard.All.Take(yards))
        {
            application.Get<MyArea>().Contract(yard.Id);
            // The numeric value of the id picks the themes, not the position in Yard.All.
            Furnish(new Gardener(application, yard.Id), (int)yard.Id);
        }
    }

    private static void Furnish(Gardener gardener, int number)
    {
        gardener.Fence(Fences[number % Fences.Length]);
        // The paths form a cross two cells wide, at 12 and 13 of 26. This strip runs the full
        // length and the next two stop on either side of it, so no cell is paved twice.
        gardener.Pave(T.Stone, Step - 2, 0, Step, 26);
        gardener.Pave(T.Stone, 0, Step - 2, Step - 2, Step);
        gardener.Pave(T.Stone, Step, Step - 2, 26, Step);
        for (var i = 0; i < 4; i++)
        {
            // Gives (0, 0), (14, 0), (0, 14) and (14, 14) for i from 0 to 3.
            var (x, y) = (i % 2 * Step, i / 2 * Step);
            // Yard 1 gets the themes 5, 7, 0 and 2. The four differ in every yard because 0, 2, 4
            // and 6 stay distinct modulo 9. With six themes the first and last corner would be the
            // same.
            var (floor, things) = Corners[(number * 5 + i * 2) % Corners.Length];
            // Laid before the skip below, so the corner without things still has its floor.
            gardener.Pave(floor, x, y, x + Step - 2, y + Step - 2);

            // The ice-cream stand needs its place.
            if (number == 0 && i == 2)
                continue;
            // A corner that starts at 0 has the fence in its first row, so things move in by one
            // there. In the corner at (14, 0) a thing at (4, 0) lands on (18, 1). The largest
            // offset, 10, thus still ends at 11, just before the path.
            foreach (var thing in things)
                gardener.Put(thing.Id, x + thing.X + (x == 0 ? 1 : 0), y + thing.Y + (y == 0 ? 1 : 0), thing.IsFlipped);
        }
    }
}
