/*
 * Builds one garden over several yards from two tables, Floors and Things, whose coordinates run
 * across the whole garden. Furnish lets ShowYard do its part, then contracts and paves the yards
 * of ring 1, sets out the things and closes the edge with a hedge. A Gardener works in the cells
 * of a single yard, and CornerOf links the two systems: Pave adds a yard's corner to look up a
 * floor, while Put takes it off again to find the yard and the cell inside it.
 */
using Brambleway;
using Engine;
using static Brambleway.Furniture.Id;
using F = Brambleway.Fence.Id;
using T = Brambleway.Tile.Id;

namespace Player;

/// <summary>
/// Nine yards laid out as one garden: a walk around the show yard leads to a place with a theme in each of the others, with quiet
/// lawns between them and trees in groups along the hedge. All places are counted from the back corner of the whole garden.
/// </summary>
public static class ShowGarden
{
    /// <summary>
    /// The garden's edge in cells, so its cells run from 0 to Side - 1. Right and Bottom in Floors
    /// are exclusive, which is why the avenue may end at Side itself.
    /// </summary>
    private const int Side = 3 * Yard.Size;

    /// <summary>The left ends of the gates where the lanes of the country arrive: behind and before the show yard.</summary>
    private const int BackGate = 38;
    /// <summary>
    /// Even, like BackGate: the hedge advances in steps of two from cell 2, and a gate at an odd
    /// cell would not line up with its pieces.
    /// </summary>
    private const int FrontGate = 40;
    /// <summary>
    /// Room for two pieces of hedge. The avenue in Floors and the gap in Enclose both use this
    /// width, so they stay in line when it changes.
    /// </summary>
    private const int GateWidth = 4;

    /// <summary>Later ones cover earlier ones.</summary>
    private static readonly (T Floor, int Left, int Top, int Right, int Bottom)[] Floors =
    [
        // Daisies and petals on the open lawn
        (T.CherryBlossom1, 60, 0, 78, 18), (T.CherryBlossom1, 58, 2, 60, 16),
        (T.SummerGrass2, 20, 2, 26, 16), (T.SummerGrass2, 8, 22, 20, 30), (T.SummerGrass2, 56, 44, 70, 54), (T.SummerGrass2, 46, 58, 54, 76),

        // The walk around the show yard, the avenue, and stepping stones to the places in the corners
        (T.Stone, 22, 22, 56, 24), (T.Stone, 22, 54, 56, 56), (T.Stone, 22, 24, 24, 54), (T.Stone, 54, 24, 56, 54),
        (T.Stone, BackGate, 0, BackGate + GateWidth, 22), (T.Stone, FrontGate, 52, FrontGate + GateWidth, Side),
        (T.Stone, 18, 38, 22, 40), (T.Stone, 36, 12, 38, 14), (T.Stone, 56, 38, 60, 40), (T.Stone, 38, 64, 40, 66),
        (T.StoneGrass, 18, 18, 20, 22), (T.StoneGrass, 20, 20, 22, 22), (T.StoneGrass, 56, 20, 58, 22), (T.StoneGrass, 58, 18, 60, 22), (T.StoneGrass, 60, 16, 62, 20),
        (T.StoneGrass, 20, 56, 22, 58), (T.StoneGrass, 18, 56, 20, 60), (T.StoneGrass, 16, 58, 18, 62),

        (T.CherryBlossom2, 10, 8, 18, 18), (T.CherryBlossom2, 8, 10, 18, 16),
        (T.Dirt, 8, 32, 16, 46), (T.Dirt, 6, 34, 18, 44),
        (T.WhiteWood, 26, 8, 36, 18), (T.WhiteWood, 28, 6, 34, 20),
        (T.Brick, 60, 30, 72, 46), (T.Brick, 62, 32, 74, 44),
        (T.Yellow, 60, 60, 74, 72), (T.Yellow, 62, 58, 72, 74), (T.Yellow, 56, 56, 60, 60), (T.Yellow, 58, 58, 62, 62),
        (T.Garden, 28, 60, 38, 70),
    ];

    /// <summary>
    /// X and Y are the one cell that decides which yard gets the piece, even if the piece reaches
    /// over a border. The entries are put in the order of the list.
    /// </summary>
    private static readonly (Furniture.Id Id, int X, int Y, bool IsFlipped)[] Things =
    [
        // A party under old trees, at the back
        (BigRoundTree, 2, 3, false), (YellowFlowerTree, 7, 2, false), (YellowFlowerTree, 11, 3, false), (RoundBush, 15, 2, false), (YellowFlowerTree, 2, 10, false),
        (RoundBush, 3, 14, false), (LittleTree, 2, 17, false),
        (PartyGarland, 11, 8, false), (PartyTable, 12, 11, false), (BalloonSet2, 9, 11, false), (PileOfGift, 10, 14, false), (BalloonSet3, 16, 15, false),

        // A playground
        (AppleTree, 1, 29, false), (LittleTree, 2, 46, false), (RoundBush, 4, 49, false), (LittleTree, 2, 53, false),
        (SandBox, 8, 34, false), (CatTower, 14, 33, false), (HamsterWheel, 7, 41, false), (TennisBall, 14, 38, false), (Box, 12, 42, false),

        // A pond before cypresses
        (BigNarrowTree, 2, 59, false), (BigNarrowTree, 5, 58, false), (BigNarrowTree, 2, 63, false),
        (StoneBench, 11, 61, false), (Pond, 11, 65, false), (Rock1, 8, 65, false), (ButterflyFlowerGarden, 3, 69, false), (Bench2, 18, 66, true),
        (RoundBush, 9, 74, false), (RoundBush, 12, 75, false), (YellowFlowerTree, 15, 74, false),

        // A bath on a deck
        (HotTub, 28, 8, false), (PatioBed, 32, 8, false), (PatioCouch, 27, 13, true), (StrawParasol, 31, 13, false),
        (BigRoundTree, 46, 2, true), (LemonTree, 51, 3, false), (CherryBlossomTree, 47, 8, false), (RoundBush, 53, 2, false),
        (WhiteFlowerGarden, 43, 8, true), (YellowFlowerGarden, 43, 13, true),

        // A picnic among cherry trees
        (CherryBlossomTree, 66, 2, false), (CherryBlossomTree, 72, 3, false), (CherryBlossomTree, 72, 10, false),
        (Bench1, 61, 6, false), (RedCheckMat, 63, 12, false), (SpringMat, 70, 17, false),

        // A kitchen in the open
        (OutDoorKitchenBar2, 62, 31, false), (OutDoorKitchenBar1, 66, 31, false), (OutDoorKitchenSink, 70, 32, false),
        (PicnicBench, 61, 37, false), (GreenVintageTable, 68, 38, false), (GreenVintageChair, 68, 36, false), (GreenVintageStool, 70, 41, false),
        (LemonTree, 75, 28, false), (LemonTree, 72, 26, false), (LemonTree, 75, 32, false),
        (LittleCherryBlossomTree, 74, 50, false), (RoundBush, 72, 49, false), (RoundBush, 75, 47, false),

        // A beach
        (PalmTreeHammock, 63, 58, false), (BigSwimmingPool, 62, 61, false), (BeachBed, 71, 62, false), (OrangeBeachChair, 61, 68, false),
        (YellowBlueParasol, 66, 70, false), (PinkBeachTowel, 72, 66, false), (BabyPalmTree, 74, 58, false),

        // Cherry trees behind the walk, round bushes before it
        (LittleCherryBlossomTree, 20, 28, false), (LittleCherryBlossomTree, 20, 33, false), (LittleCherryBlossomTree, 20, 43, false), (LittleCherryBlossomTree, 20, 48, false),
        (LittleCherryBlossomTree, 28, 20, false), (LittleCherryBlossomTree, 33, 20, false), (LittleCherryBlossomTree, 45, 20, false), (LittleCherryBlossomTree, 50, 20, false),
        (RoundBush, 56, 28, false), (RoundBush, 56, 33, false), (RoundBush, 56, 43, false), (RoundBush, 56, 48, false),
        (RoundBush, 28, 56, false), (RoundBush, 33, 56, false), (RoundBush, 48, 56, false),

        // Beds on both sides of the avenue
        (Carrots, 28, 60, false), (Carrots, 30, 60, false), (Carrots, 32, 60, false), (Turnips, 28, 63, false), (Turnips, 30, 63, false), (Turnips, 32, 63, false),
        (VintageWaterPump, 34, 66, false), (BoxOfCarrots, 36, 61, false), (WoodenWagon, 28, 67, false),
        (WhiteFlowerGarden, 46, 60, true), (YellowFlowerGarden, 46, 65, true), (WhiteFlowerGarden, 46, 70, true),

        // A tree with bushes and flowers on each of the lawns between
        (BigRoundTree, 8, 20, false), (RoundBush, 12, 22, false), (RoundBush, 7, 26, false), (YellowFlower, 12, 25, false), (WhiteFlower, 10, 26, false), (YellowFlower, 11, 27, false),
        (AppleTree, 10, 47, false), (RoundBush, 15, 49, false), (RoundBush, 9, 53, false), (PinkFlower, 14, 53, false), (WhiteFlower, 12, 53, false), (PinkFlower, 13, 55, false),
        (CherryBlossomTree, 20, 8, false), (RoundBush, 24, 10, false), (RoundBush, 21, 14, false), (WhiteFlower, 24, 13, false), (PinkFlower, 23, 15, false),
        (CherryBlossomTree, 54, 8, false), (RoundBush, 53, 13, false), (RoundBush, 58, 11, false), (WhiteFlower, 56, 13, false), (PinkFlower, 57, 15, false),
        (BigRoundTree, 64, 21, false), (RoundBush, 68, 22, false), (RoundBush, 62, 26, false), (YellowFlower, 66, 26, false), (WhiteFlower, 68, 25, false),
        (AppleTree, 62, 47, false), (RoundBush, 66, 49, false), (RoundBush, 60, 52, false), (WhiteFlower, 64, 53, false), (YellowFlower, 66, 52, false),
        (CherryBlossomTree, 50, 62, false), (RoundBush, 54, 64, false), (RoundBush, 50, 67, false), (PinkFlower, 54, 67, false), (WhiteFlower, 53, 69, false),
        (LemonTree, 50, 72, false), (RoundBush, 54, 74, false), (BigRoundTree, 21, 64, false), (RoundBush, 25, 69, false), (RoundBush, 22, 71, false), (YellowFlower, 23, 70, false),
        (AppleTree, 30, 72, false), (RoundBush, 35, 73, false), (WhiteFlower, 34, 76, false), (LittleTree, 28, 2, false), (RoundBush, 32, 2, false),

        (BlackStreetLight, 39, 57, false), (BlackStreetLight, 44, 57, false), (BlackStreetLight, 39, 73, false), (BlackStreetLight, 44, 73, false),
        (Arch, BackGate, 0, false), (Arch, FrontGate, Side - 1, false),
    ];

    public static void Furnish(Container application)
    {
        // The loop below paves the yards of ring 1 only, so Floors has no say in the floor of the
        // show yard.
        ShowYard.Furnish(application);
        foreach (var yard in Yard.All.Where(yard => yard.Ring == 1))
        {
            // Each yard is contracted before its floor is laid. The things and the hedge wait
            // until the loop is over, because they are spread over all of these yards.
            application.Get<MyArea>().Contract(yard.Id);
            Pave(new(application, yard.Id), CornerOf(yard));
        }
        // Put hands over the gardener of the right yard with left and top counted inside that
        // yard. The action must use these, as x and y are cells of the whole garden.
        foreach (var (id, x, y, isFlipped) in Things)
            Put(application, x, y, (gardener, left, top) => gardener.Put(id, left, top, isFlipped));
        Enclose(application);
    }

    /// <summary>
    /// Slots run against the garden's coordinates and with the axes exchanged: a higher Slot.Y
    /// means a smaller X. Slot (0, 0) gives (Size, Size), the middle; (1, 1) gives (0, 0), the back
    /// corner; (1, -1) gives (2 * Size, 0).
    /// </summary>
    private static (int X, int Y) CornerOf(Yard yard) => ((1 - (int)yard.Slot.Y) * Yard.Size, (1 - (int)yard.Slot.X) * Yard.Size);

    private static void Pave(Gardener gardener, (int X, int Y) corner)
    {
        // A tile fills two by two cells, and its floor is looked up at its first cell only. The
        // numbers in Floors are even for this reason: a rectangle that began between two of these
        // cells would lose its first row or column.
        for (var x = 0; x < Yard.Size; x += 2)
        {
            for (var y = 0; y < Yard.Size; y += 2)
                gardener.Put(FloorAt(corner.X + x, corner.Y + y), x, y);
        }
    }

    /// <summary>
    /// The last match wins and the right and bottom edges are exclusive. Cell (60, 16) lies in the
    /// first CherryBlossom1 and in a later StoneGrass, so it becomes StoneGrass; at (62, 16) that
    /// StoneGrass has ended and CherryBlossom1 shows.
    /// </summary>
    private static T FloorAt(int x, int y)
    {
        // Asks for the index, since -1 tells "no match" apart from an entry; a default entry would
        // look like a real floor.
        var floor = Array.FindLastIndex(Floors, floor => x >= floor.Left && x < floor.Right && y >= floor.Top && y < floor.Bottom);
        return floor < 0 ? T.SummerGrass : Floors[floor].Floor;
    }

    /// <summary>A cypress in each corner joins the hedges.</summary>
    private static void Enclose(Container application)
    {
        const int last = Side - 1;
        // Starting at last - 1 lets a cypress two cells wide end exactly at the edge. The hedge
        // below leaves the same two cells free at both ends.
        foreach (var (x, y) in new[] { (0, 0), (0, last - 1), (last - 1, 0), (last - 1, last - 1) })
            Put(application, x, y, (gardener, left, top) => gardener.Put(BigNarrowTree, left, top));
        for (var along = 2; along < last - 1; along += 2)
        {
            foreach (var edge in new[] { 0, last })
            {
                // Only the back and front edges have gates, each at its own place. The back hedge
                // leaves out 38 and 40 and goes on at 42; the front hedge leaves out 40 and 42 and
                // goes on at 44.
                var gate = edge == 0 ? BackGate : FrontGate;
                if (along < gate || along >= gate + GateWidth)
                    Put(application, along, edge, (gardener, x, y) => gardener.Put(F.SquareBush, x, y));
                // The same step serves the two side edges with the coordinates exchanged, so the
                // piece is flipped. It stands outside the condition because these edges have no
                // gate.
                Put(application, edge, along, (gardener, x, y) => gardener.Put(F.SquareBush, x, y, flipped: true));
            }
        }
    }

    private static void Put(Container application, int x, int y, Action<Gardener, int, int> put)
    {
        // Rounding down to a multiple of Size gives the corner of the yard around the cell: x = 2
        // * Size + 3 becomes 2 * Size, and the remainder 3 is the cell inside the yard. First
        // throws if no yard has that corner.
        var yard = Yard.All.First(yard => CornerOf(yard) == (x - x % Yard.Size, y - y % Yard.Size));
        put(new(application, yard.Id), x % Yard.Size, y % Yard.Size);
    }
}
