/*
 * Checks how rows of tiles and fences are laid by dragging, how they turn corners and stop at the
 * border, and where a new fence first appears. A test gives itself pieces, opens the editor, takes
 * a card and drags in the window; DragOn continues from the piece in the hand. It then compares
 * the cells of the placed records with a sorted list, as Order sorts by X and then by Y. LookAt
 * has to come before WindowOf, since window points depend on where the camera is.
 */
using System.Numerics;
using Engine;
using Player;
using Vesk.Isometric;

namespace Brambleway.Tests;

/// <summary>Rows of floors and fences go around corners, and new fences close gaps.</summary>
public sealed class CornerAndGapTests : EditorTest
{
    /// <summary>Two corners, each with a new drag from the last tile.</summary>
    [Fact]
    public void A_path_goes_around_corners_with_drags_from_its_last_tile()
    {
        var tiles = Play.Application.Get<Tile>();
        tiles.Give(Enumerable.Repeat(Tile.Id.Stone, 7));
        Tap("EditButton");
        Tap("<word=Tiles>");
        Tap("StoneCard");
        // A stone covers two cells each way, so a drag over four cells lays three: 6, 8 and 10 in
        // X. The next drag, four cells to the front, adds two at Y 6 and 4, and the one after it
        // uses up the seven.
        Play.Drag(WindowOf(7, 9), WindowOf(11, 9));
        DragOn(0, -4);
        (int X, int Y)[] corner = [(6, 8), (8, 8), (10, 4), (10, 6), (10, 8)];
        Assert.Equal(corner, StonesAndHeld());
        DragOn(4, 0);
        Assert.Equal([.. corner, (12, 4), (14, 4)], StonesAndHeld());

        // There are no more tiles: the last one is moved.
        DragOn(0, 4);
        Tap("EditTileContextMenu/Container/Confirm");
        Assert.Equal([.. corner, (12, 4), (14, 8)], Stones());
        AssertNothingIsLost();

        // Each row is a step, and so is what was done to its last tile afterwards.
        Tap("UndoButton");
        Assert.Equal([.. corner, (12, 4)], Stones());
        Tap("UndoButton");
        Assert.Equal(corner, Stones());
        Tap("UndoButton");
        Assert.Equal([(6, 8), (8, 8), (10, 8)], Stones());
        Tap("UndoButton");
        Assert.Empty(Stones());

        IEnumerable<(int X, int Y)> Stones() => tiles.Placed.Values.Where(tile => tile.Id == Tile.Id.Stone).Select(CellOf).Order();

        // The last one of a row is still in the hand.
        IEnumerable<(int X, int Y)> StonesAndHeld() => Stones().Append(CellOf(((TileGameObject)Held).Data)).Order();
    }

    /// <summary>A drag from any other floor moves the view.</summary>
    [Theory]
    [InlineData("Tiles", "Stone", false, false)]
    [InlineData("Tiles", "Stone", true, false)]
    [InlineData("Tiles", "Stone", true, true)]
    [InlineData("Fences", "Brick", true, false)]
    public void A_drag_moves_the_last_piece_of_a_row_that_was_put_down(string tab, string name, bool isClicked, bool isSelectedAnew)
    {
        Play.Application.Get<Tile>().Give(Enumerable.Repeat(Tile.Id.Stone, 8));
        Tap("EditButton");
        Tap($"<word={tab}>");
        Tap($"{name}Card");
        Play.Drag(WindowOf(11, 9), WindowOf(11, 5));
        Play.Wait(seconds: .5);
        Play.Paint();
        // Both are kept before the piece is put down, because Held fails once nothing is selected,
        // and the view has to be the same after the piece was dragged.
        var (last, view) = (Held, Play.Get<MainCamera>().Object.Position);
        if (isClicked)
            ClickLast();
        else
            Tap($"Edit{tab.TrimEnd('s')}ContextMenu/Container/Confirm");
        Assert.Empty(Selected);
        if (isSelectedAnew)
            ClickLast();

        var before = MiddleOf(last);
        // The difference of two window points is the way of four cells in pixels. It does not
        // depend on which point of the yard is in the middle of the view.
        Play.Drag(PixelOf(last), PixelOf(last) + WindowOf(4, 0) - WindowOf(0, 0));
        Play.Wait(seconds: .5);
        Play.Paint();
        Assert.Equal([last], Selected);
        Assert.InRange(Vector2.Distance(before + Isometric.PositionOf(new(4, 0)), MiddleOf(last)), 0, .1f);
        Assert.Equal(view, Play.Get<MainCamera>().Object.Position);
        ClickLast();
        AssertNothingIsLost();

        // This drag begins on another piece of ground, not on the last piece, so it must select
        // nothing and scroll the view.
        Play.Drag(WindowOf(7, 7), WindowOf(7, 9));
        Play.Wait(seconds: .5);
        Assert.Empty(Selected);
        Assert.NotEqual(view, Play.Get<MainCamera>().Object.Position);

        void ClickLast()
        {
            Play.TapAt(PixelOf(last));
            Play.Wait(seconds: .5);
            Play.Paint();
        }
    }

    /// <summary>Fences reach to the middle of a free cell in the corner. Some cases begin with a click on a pale copy.</summary>
    [Theory]
    [InlineData(false, 4)]
    [InlineData(false, -4)]
    [InlineData(true, 4)]
    [InlineData(true, -4)]
    public void A_row_of_fences_goes_around_a_corner_with_a_drag_from_its_last_one(bool isClicked, int way)
    {
        var fences = Play.Application.Get<Fence>();
        fences.Give(Enumerable.Repeat(Fence.Id.Brick, 6));
        // The yard has fences already, so the new ones are told apart by their instance ids and
        // not by their kind.
        var before = fences.Placed.Keys.ToHashSet();
        Tap("EditButton");
        Tap("<word=Fences>");
        Tap("BrickCard");
        if (isClicked)
        {
            Tap("EditFenceContextMenu/Container/Flip");
            DragTo(4, 5);
            // Copies run out from the held fence in more than one way. Index 1 is the second copy
            // towards greater X, so with the fence at X 4 the click fills 6 and 8 and makes a row
            // of three.
            var copy = Play.Find("FencePlaceHelper").GetBelow<PlaceGhost>().Single(static copy => copy is { Way.x: > 0, Index: 1 });
            Play.TapAt(PixelOf(copy.Object.Find("Sprite").Get<Picture>()));
        }
        else
        {
            Play.Drag(WindowOf(4.5f, 5), WindowOf(8.5f, 5));
        }
        Play.Wait(seconds: .5);
        Play.Paint();
        DragOn(0, way);
        Tap("EditFenceContextMenu/Container/Confirm");

        var laid = fences.Placed.Values.Where(fence => !before.Contains(fence.InstanceId)).Select(fence => (CellOf(fence), fence.IsFlipped)).Order();
        // A dragged row begins at X 3 and a clicked one at 4. Three fences of two cells from 3
        // fill 3 to 8, so the corner is in column 9, at Y 5. Upwards the next fences begin at 6
        // and 8; downwards they begin at 3 and 1, so that the nearer one ends at 4, just before
        // the corner.
        var first = isClicked ? 4 : 3;
        ((int X, int Y), bool)[] next = way > 0
            ? [((first + 6, 6), false), ((first + 6, 8), false)]
            : [((first + 6, 1), false), ((first + 6, 3), false)];
        Assert.Equal([((first, 5), true), ((first + 2, 5), true), ((first + 4, 5), true), .. next], laid);
        AssertNothingIsLost();
        // Each row is one step: the first undo takes back the two fences after the corner, the
        // second the three before it.
        foreach (var rest in new[] { 3, 0 })
        {
            Tap("UndoButton");
            Assert.Equal(before.Count + rest, fences.Placed.Count);
        }
    }

    /// <summary>Wherever it begins: half a piece would otherwise stand on the path outside, and the next row could not begin there.</summary>
    [Theory]
    [InlineData(5)]
    [InlineData(6)]
    public void A_row_of_fences_ends_at_the_border_and_goes_on_along_it(int start)
    {
        var fences = Play.Application.Get<Fence>();
        fences.Give(Enumerable.Repeat(Fence.Id.WhiteWood, 5));
        LookAt(17, 8);
        Tap("EditButton");
        Tap("<word=Fences>");
        Tap("WhiteWoodCard");
        // The drag ends outside the yard, at Y -3, but the row must stop with the fence that fills
        // Y 1 and 2. The next row then runs along Y 0 from X 13, and the two rows use up the five
        // fences.
        Play.Drag(WindowOf(12, start), WindowOf(12, -3));
        Play.Paint();
        DragOn(4, 0);
        Tap("EditFenceContextMenu/Container/Confirm");

        var laid = fences.Placed.Values.Where(fence => fence.Id == Fence.Id.WhiteWood).Select(fence => (CellOf(fence), fence.IsFlipped)).Order();
        Assert.Equal([((12, 1), false), ((12, 3), false), ((12, 5), false), ((13, 0), true), ((15, 0), true)], laid);
        AssertNothingIsLost();
    }

    [Fact]
    public void A_row_of_fences_that_begins_at_the_border_goes_on_to_where_the_player_points()
    {
        var fences = Play.Application.Get<Fence>();
        fences.Give(Enumerable.Repeat(Fence.Id.WhiteWood, 5));
        LookAt(17, 8);
        Tap("EditButton");
        Tap("<word=Fences>");
        Tap("WhiteWoodCard");
        // Starting on the border line itself must not shift or lengthen the row: two fences fill Y
        // 1 to 4 and end at the cell pointed at.
        Play.Drag(WindowOf(12, 0), WindowOf(12, 4));
        Tap("EditFenceContextMenu/Container/Confirm");
        Assert.Equal([(12, 1), (12, 3)], fences.Placed.Values.Where(fence => fence.Id == Fence.Id.WhiteWood).Select(CellOf).Order());
    }

    /// <summary>Half of it would stand on the path outside.</summary>
    [Fact]
    public void No_fence_goes_around_a_corner_into_a_gate()
    {
        var fences = Play.Application.Get<Fence>();
        fences.Give(Enumerable.Repeat(Fence.Id.WhiteWood, 5));
        LookAt(12, 6);
        Tap("EditButton");
        Tap("<word=Fences>");
        Tap("WhiteWoodCard");
        Play.Drag(WindowOf(9.5f, 2), WindowOf(11.5f, 2));
        Play.Wait(seconds: .5);
        Play.Paint();
        // The row fills X 9 to 12, so the next one would run down column 13 and into the gate,
        // which takes up X 9 to 16. Nothing may be added to the two fences.
        DragOn(0, -4);
        Tap("EditFenceContextMenu/Container/Confirm");
        Assert.Equal([((9, 2), true), ((11, 2), true)], fences.Placed.Values.Where(fence => fence.Id == Fence.Id.WhiteWood).Select(fence => (CellOf(fence), fence.IsFlipped)).Order());
    }

    /// <summary>Those of fences keep their size, so that they join.</summary>
    [Theory]
    [InlineData("Fences", "BrickCard", "FencePlaceHelper", true)]
    [InlineData("Tiles", "StoneCard", "TilePlaceHelper", false)]
    public void Pale_copies_pulse(string tab, string card, string helper, bool keepSize)
    {
        var tiles = Play.Application.Get<Tile>();
        tiles.Give(Enumerable.Repeat(Tile.Id.Stone, 4));
        // ToArray fixes the list first, because dropping a tile takes it out of the park that is
        // being searched.
        foreach (var lawn in Play.Find("Park").GetBelow<TileGameObject>().ToArray())
            lawn.DropToOldBox();
        Tap("EditButton");
        Tap($"<word={tab}>");
        Tap(card);
        var copy = Play.Find(helper).GetBelow<PlaceGhost>().First();
        // Sets keep the different values seen in 60 frames. One single size means that the copy
        // did not grow or shrink, while the white must swing by more than 60 for either kind.
        HashSet<int> sizes = [], whites = [];
        for (var i = 0; i < 60; i++)
        {
            Play.Step();
            sizes.Add((int)(copy.Object.Scale.X * 1000));
            whites.Add(copy.Object.Find("Sprite").Get<Picture>().Look.Silhouette.Alpha);
        }
        Assert.Equal(keepSize, sizes.Count == 1);
        Assert.True(whites.Max() - whites.Min() > 60);
    }

    /// <summary>The gap is the gate in the middle of each side, 8 cells wide.</summary>
    [Theory]
    [InlineData(Fence.Id.Brick, 12, 2, true)]
    [InlineData(Fence.Id.Brick, 22, 11, false)]
    [InlineData(Fence.Id.LongBush, 2, 14, false)]
    public void A_new_fence_begins_to_close_the_gap_before_the_player(Fence.Id kind, int x, int y, bool isFlipped)
    {
        var fences = Play.Application.Get<Fence>();
        fences.Give(Enumerable.Repeat(kind, 4));
        LookAt(x, y);
        var count = fences.Placed.Count;
        Tap("EditButton");
        Tap("<word=Fences>");
        Tap($"{kind}Card");
        Assert.Equal(isFlipped, ((FenceGameObject)Held).IsFlipped);
        // The copy with the highest index is the farthest from the held fence, so tapping it fills
        // the gap in one go.
        Play.TapAt(PixelOf(Play.Find("FencePlaceHelper").GetBelow<PlaceGhost>().MaxBy(static copy => copy.Index)!.Object.Find("Sprite").Get<Picture>()));
        Play.Wait(seconds: .5);
        Tap("EditFenceContextMenu/Container/Confirm");

        // A gap of 8 cells takes four fences of length 2 or two long bushes of length 4. Spreading
        // each fence of the side into its cells must give 1 to 24 exactly once, so both a hole and
        // an overlap would fail.
        var length = kind == Fence.Id.LongBush ? 4 : 2;
        var side = fences.Placed.Values.Where(fence => fence.IsFlipped == isFlipped).Select(fence => (Cell: CellOf(fence), Length: fence.Id == kind ? length : 2))
            .Where(fence => isFlipped ? fence.Cell.Y == 0 : fence.Cell.X == (x < 13 ? 0 : 25));
        Assert.Equal(count + 8 / length, fences.Placed.Count);
        Assert.Equal(Enumerable.Range(1, 24), side.SelectMany(fence => Enumerable.Range(isFlipped ? fence.Cell.X : fence.Cell.Y, fence.Length)).Order());
        AssertNothingIsLost();
    }

    /// <summary>At a corner, the fence that closes the gap runs the other way.</summary>
    [Theory]
    [InlineData(1)]
    [InlineData(5)]
    public void A_new_fence_takes_the_place_of_a_missing_one(int x)
    {
        var missing = Play.Application.Get<FenceGameObjectList>().All().Single(fence => fence.IsFlipped && CellOf(fence.Data) == (x, 0));
        // Has to be read before the fence is dropped. The new one is then compared by its middle,
        // as it may be of another kind.
        var place = MiddleOf(missing);
        missing.DropToOldBox();
        LookAt(x, 3);
        Tap("EditButton");
        Tap("<word=Fences>");
        Tap("BrickCard");
        Assert.Equal(place, MiddleOf(Held));
    }

    [Fact]
    public void Far_from_a_gap_a_new_fence_comes_to_the_middle_of_the_view()
    {
        LookAt(9, 8);
        Tap("EditButton");
        Tap("<word=Fences>");
        Tap("BrickCard");
        Assert.InRange(Vector2.Distance(MiddleOf(Held), Play.Get<MainCamera>().Object.Position), 0, 1.5f);
    }

    /// <summary>From the piece in the hand, by so many cells.</summary>
    private void DragOn(int x, int y)
    {
        // Moves by a difference of window points, so it does not matter where on the piece the
        // drag takes hold. It does not wait afterwards, unlike Tap and DragTo.
        var from = PixelOf(Held);
        Play.Drag(from, from + WindowOf(x, y) - WindowOf(0, 0));
    }
}
