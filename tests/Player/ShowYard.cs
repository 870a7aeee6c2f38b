/*
 * Lays out one fixed 26 by 26 yard through a Gardener: floor first, then fences, then four groups
 * of furniture. Furnish is the only way in, and it finishes the tutorials before anything is
 * placed. Tiles, fences and furniture share one coordinate grid, so the floor areas in FloorAt,
 * the gap in Fence and the positions in the furniture methods have to be changed together.
 */
using Engine;
using static Brambleway.Furniture.Id;
using F = Brambleway.Fence.Id;
using T = Brambleway.Tile.Id;

namespace Player;

/// <summary>A yard as a player with taste would furnish it: a camp, a beach, a café and a garden around a fountain.</summary>
public static class ShowYard
{
    public static void Furnish(Container application)
    {
        GameStates.FinishTutorials(application);
        var yard = new Gardener(application);
        Pave(yard);
        Fence(yard);
        Camp(yard);
        Beach(yard);
        Cafe(yard);
        Garden(yard);
    }

    private static void Pave(Gardener yard)
    {
        // A tile covers two units each way, so steps of 2 from 0 to 24 give 13 by 13 tiles.
        for (var x = 0; x < 26; x += 2)
        {
            for (var y = 0; y < 26; y += 2)
                yard.Put(FloorAt(x, y), x, y);
        }
    }

    private static T FloorAt(int x, int y)
    {
        // The first match wins where areas overlap: (14, 8) also lies in the stone square but
        // stays yellow, and (8, 12) is stone although the brick range includes it.
        if (x >= 14 && y < 12)
            return T.Yellow;
        if (x is >= 8 and < 18 && y is >= 8 and < 18 || x is >= 14 and < 18 && y >= 18 || x == 18 && y == 24)
            return T.Stone;
        if (x < 10 && y is >= 12 and < 20 || x is >= 6 and < 10 && y == 20)
            return T.Brick;
        // Scatters the second grass in a repeating pattern without chance, so every run looks the
        // same. At x = 2, 14 % 5 is 4, which matches y = 4 but not y = 6.
        return x * 7 % 5 == y % 5 ? T.SummerGrass2 : T.SummerGrass;
    }

    private static void Fence(Gardener yard)
    {
        for (var i = 1; i < 25; i += 2)
        {
            yard.Put(F.RedRoseBush, i, 0);
            yard.Put(F.RedRoseBush, 0, i, flipped: true);
            yard.Put(F.WhiteWood, 25, i, flipped: true);
            // Leaves out 15 and 17, where the stone way reaches the edge and the arch goes
            // instead.
            if (i is < 15 or > 18)
                yard.Put(F.WhiteWood, i, 25);
        }
        yard.Put(Arch, 15, 25);
    }

    private static void Camp(Gardener yard)
    {
        yard.Put(Tent, 2, 2);
        yard.Put(CampingLantern, 6, 2);
        yard.Put(RedCampingChair, 7, 4);
        yard.Put(YellowCampingChair, 4, 7, flipped: true);
        yard.Put(CampFire, 7, 7);
        yard.Put(CampingTable, 9, 2);
        yard.Put(LemonTree, 12, 1);
        yard.Put(BigNarrowTree, 1, 7);
        yard.Put(RoundBush, 1, 11);
    }

    /// <summary>The parasol stands on the lawn before the pool, where nobody is behind it.</summary>
    private static void Beach(Gardener yard)
    {
        yard.Put(PalmTreeHammock, 15, 1);
        yard.Put(SwimmingPool, 16, 3);
        yard.Put(OrangeBeachChair, 14, 4);
        yard.Put(BabyPalmTree, 23, 1);
        yard.Put(BeachBed, 23, 4);
        yard.Put(PinkBeachTowel, 23, 9);
        yard.Put(CoconutJuice, 21, 10);
        yard.Put(YellowBlueParasol, 21, 14);
    }

    /// <summary>The way to the counter stays free.</summary>
    private static void Cafe(Gardener yard)
    {
        yard.Put(IceCreamBoard, 12, 19);
        yard.Put(RedVintageTable, 3, 17);
        yard.Put(RedVintageStool, 7, 18, flipped: true);
        yard.Put(CherryBlossomTree, 1, 21);
    }

    private static void Garden(Gardener yard)
    {
        yard.Put(Fountain, 11, 11);
        // The benches and rose pots mirror each other across the diagonal, with x and y swapped.
        yard.Put(Bench1, 11, 8);
        yard.Put(Bench1, 8, 11, flipped: true);
        yard.Put(RosePot, 15, 10);
        yard.Put(RosePot, 10, 15);
        yard.Put(BlackStreetLight, 12, 21);
        yard.Put(WhiteFlowerGarden, 9, 23);
        yard.Put(YellowSofa, 18, 18);
        yard.Put(GreenMat, 18, 21);
        yard.Put(BluePillow, 23, 19);
    }
}
