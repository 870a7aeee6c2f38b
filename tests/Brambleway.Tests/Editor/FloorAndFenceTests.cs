/*
 * Drives the yard editor with taps, clicks, drags and bare pointer moves, then checks how tiles
 * and fences are previewed, laid, selected, undone and returned to the inventory. The usual path
 * is to give the inventory some pieces, open the editor and a tab, tap a card to take a piece in
 * the hand, aim it, and compare the placed pieces, the selection or pixels of a photograph. Held
 * is read afresh at each use and changes while a row is laid, so tests keep an earlier piece,
 * count or place in a local before the step that alters it. Tiles and fences are two cells long,
 * which is why neighbours in the expected lists differ by 2.
 */
using System.Numerics;
using Engine;
using Player;
using R3;
using SkiaSharp;
using Sound;
using Vesk.Event;
using Vesk.Isometric;
using Vesk.Localize;

namespace Brambleway.Tests;

/// <summary>Floors and fences are laid in rows and over whole yards.</summary>
public sealed class FloorAndFenceTests : EditorTest
{
    /// <summary>For furniture it would look like a second piece.</summary>
    [Fact]
    public void Only_a_floor_or_a_fence_shows_where_the_next_click_lays_it()
    {
        var preview = Play.Find(nameof(SpotPreview)).Find("Sprite").Get<Picture>();
        Tap("EditButton");
        Tap("Bench1Card");
        // The bench is the counter-example: the pointer rests on the same spot as it does for the
        // fence below, yet the preview must stay off. The bench then goes to the old box, so that
        // the hand is free for the fence.
        PointAt(7, 7);
        Assert.False(preview.On);
        Tap("EditFlippableFurnitureContextMenu/Container/OldBox");
        Tap("<word=Fences>");
        Tap("BrickCard");
        PointAt(7, 7);
        Assert.True(preview.On);
        var before = preview.Sprite;
        Tap("EditFenceContextMenu/Container/Flip");
        // The pointer is moved again after the flip, so that the preview is compared only once it
        // has had another move and .2 seconds to follow the turned fence.
        PointAt(7, 7);
        Assert.Same(Held.TouchSelectableSpriteRenderer.Sprite, preview.Sprite);
        Assert.NotSame(before, preview.Sprite);
        // Read before the click, because the claim is that the fence ends up where the preview had
        // been. The .35 world units of slack cover small differences between the two.
        var place = preview.Object.WorldPosition;
        Click(7, 7);
        Play.Wait(seconds: .5);
        Assert.InRange(Vector2.Distance(place, Held.TouchSelectableSpriteRenderer.Object.WorldPosition), 0, .35f);

        void PointAt(int x, int y)
        {
            // Moves the pointer without pressing, as a mouse does when it hovers, and lets time
            // pass so that the preview can react before it is read.
            Play.Stage.Input.Move(WindowOf(x, y));
            Play.Wait(seconds: .2);
        }
    }

    /// <summary>Its pattern continues across the floor, so each cell has its own part of it.</summary>
    [Fact]
    public void A_floor_looks_under_the_mouse_as_it_will_where_the_click_lays_it()
    {
        Play.Application.Get<Tile>().Give(Enumerable.Repeat(Tile.Id.Stone, 3));
        var preview = Play.Find(nameof(SpotPreview)).Find("Sprite").Get<Picture>();
        Tap("EditButton");
        Tap("<word=Tiles>");
        Tap("StoneCard");
        // The columns 7 and 9 are neighbouring tiles. The second round shows that the preview also
        // fits the next tile of the row, not just the one that came from the card.
        foreach (var x in new[] { 7, 9 })
        {
            Play.Stage.Input.Move(WindowOf(x, 7));
            Play.Wait(seconds: .2);
            Assert.True(preview.On);
            // Taken before the click and compared with the held tile after it: the very same
            // sprite object must pass from the preview to the tile, not merely one that looks
            // alike.
            var shown = preview.Sprite;
            Click(x, 7);
            Assert.Same(Held.TouchSelectableSpriteRenderer.Sprite, shown);
        }
    }

    /// <summary>
    /// Counts the stones and the whole yard after each click. As every stone takes the place of one
    /// lawn tile, the number of placed tiles must stay what it was at the start.
    /// </summary>
    [Fact]
    public void Clicks_lay_floors_over_the_lawn_which_goes_into_the_inventory()
    {
        var tiles = Play.Application.Get<Tile>();
        tiles.Give(Enumerable.Repeat(Tile.Id.Stone, 4));
        var size = tiles.Placed.Count;
        Tap("EditButton");
        Tap("<word=Tiles>");
        Tap("StoneCard");
        Assert.Equal("<word=PutDown>", ((RoundButton)Play.Find("EditTileContextMenu/Container/Confirm")).Caption);
        int[] columns = [7, 9, 11];
        // A clicked tile counts as placed although it is still in the hand: after the click at
        // column 7 there is one stone, after 9 two, after 11 three. That is why the confirmation
        // further down leaves the count at 3.
        foreach (var (i, x) in columns.Index())
        {
            Click(x, 9);
            Assert.Equal((i + 1, size), (CountOf(Tile.Id.Stone), tiles.Placed.Count));
        }
        AssertNothingIsLost();
        Tap("EditTileContextMenu/Container/Confirm");
        Assert.Equal((3, size), (CountOf(Tile.Id.Stone), tiles.Placed.Count));
        // A click aims at the middle of a tile, while a tile is known by its lowest cell: the one
        // clicked at (7, 9) covers two cells each way and is found at (6, 8).
        Assert.Equal([(6, 8), (8, 8), (10, 8)], tiles.Placed.Values.Where(tile => tile.Id == Tile.Id.Stone).Select(CellOf).Order());

        // The lawn's card comes behind the others, though it is the older kind.
        Assert.Equal((0, 1), (Play.Find("StoneCard").SiblingIndex, Play.Find("SummerGrassCard").SiblingIndex));
        Tap("StoneCard");
        Click(13, 9);
        // Back ends the selection but leaves this clicked tile where it is, so the fourth stone
        // counts. The last tile of a dragged row behaves otherwise, see
        // Escape_takes_back_the_last_floor_of_a_row.
        Play.Stage.Input.PressBack();
        Play.Wait(seconds: .5);
        Assert.Equal(4, CountOf(Tile.Id.Stone));
        Assert.Empty(Selected);
        AssertNothingIsLost();

        int CountOf(Tile.Id id) => tiles.Placed.Values.Count(tile => tile.Id == id);
    }

    /// <summary>Its flowers were seen in the hand and vanished in the snow with the next click.</summary>
    [Fact]
    public void A_daisy_lawn_looks_the_same_in_the_snow_from_the_moment_it_is_laid()
    {
        Play.Application.Get<Tile>().Give(Enumerable.Repeat(Tile.Id.SummerGrass2, 3));
        Play.Get<SnowingPlayer>().Play(SnowingPlayer.Endless);
        // Gives the snow time to settle, so that the count in the hand and the later ones are
        // taken on the same snowy yard.
        Play.Wait(seconds: 8);
        Tap("EditButton");
        Tap("<word=Tiles>");
        Tap("SummerGrass2Card");
        Click(9, 15);
        var inHand = CountFlowering();
        // The sample has 28 × 28 = 784 pixels, so the upper bound is the whole of it and the lower
        // one decides: fewer than 60 dark pixels would mean that no flowers are seen and that the
        // comparison below proves nothing.
        Assert.InRange(inHand, 60, 784);
        // This tap takes the next tile to another place, which leaves the first one laid at (9,
        // 15). From here on the sample shows a laid tile and no longer the one in the hand.
        Play.TapAt(WindowOf(15, 9));
        // The waits add up, so the flowers are counted about .1, .4, .7 and 2.7 seconds after the
        // tap. This catches a short flash of bare snow as well as a lasting one.
        foreach (var seconds in new[] { .1, .3, .3, 2 })
        {
            Play.Wait(seconds);
            Assert.InRange(CountFlowering(), inHand * .6f, inHand * 1.4f);
        }

        int CountFlowering()
        {
            // Darker than the grass along the edges of the tile in the hand.
            const int reach = 14, leaves = 165;
            using var picture = SKBitmap.FromImage(Play.Photograph());
            var middle = WindowOf(8.5f, 14.5f);
            // Walks over a square of pixels row by row: i = 0 is the offset (-14, -14), i = 28 is
            // (-14, -13), and i = 783 is (13, 13). Its middle lies half a cell off the middle of
            // the tile in both directions.
            return Enumerable.Range(0, 4 * reach * reach)
                .Select(i => picture.GetPixel((int)middle.X - reach + i % (2 * reach), (int)middle.Y - reach + i / (2 * reach)))
                .Count(static color => color.Red < leaves);
        }
    }

    /// <summary>A new yard has a gate in the middle of each side.</summary>
    [Fact]
    public void A_row_of_fences_ends_in_thick_posts_wherever_it_is_interrupted()
    {
        var fences = Play.Application.Get<FenceGameObjectList>();
        Play.Paint();
        Play.Wait(seconds: .5);
        // Four gates interrupt the fence, and each leaves an end on either side: 4 × 2 = 8.
        Assert.Equal(8, fences.All().Count(HasThickPost));

        // The first one of a row is at a corner, where another row goes on: only its neighbour gets a new end.
        var second = fences.All().Where(fence => fence.IsFlipped).OrderBy(fence => (fence.TranslatorIsoCellIndex.y, fence.TranslatorIsoCellIndex.x)).ElementAt(1);
        // Taking out the second fence leaves two new ends, the first fence and the third, so 8
        // becomes 10. The order by y and then x matters, because it makes the element at index 1 a
        // neighbour of the corner piece in the same row.
        second.DropToOldBox();
        Play.Wait(seconds: .5);
        Play.Paint();
        Play.Wait(seconds: .5);
        Assert.Equal(10, fences.All().Count(HasThickPost));

        // A fence with an ordinary post has an empty variant, so any other text is taken for a
        // thick post.
        static bool HasThickPost(FenceGameObject fence) => fence.Object.Get<ItemSprites>().Variant != "";
    }

    /// <summary>In front of them, it would cover the next one that the player wants to select.</summary>
    [Fact]
    public void A_selected_fence_keeps_its_place_between_the_others()
    {
        Tap("EditButton");
        Tap("<word=Fences>");
        var fence = Play.Application.Get<FenceGameObjectList>().All().Single(fence => fence.IsFlipped && CellOf(fence.Data) == (5, 0));
        // The order is remembered before the selection and must be the same half a second after
        // it, so a selected fence may not be lifted even for as long as it is selected.
        var before = fence.SortingGroupOrder;
        fence.ForceSelect();
        Play.Wait(seconds: .5);
        Assert.Equal(before, fence.SortingGroupOrder);
    }

    /// <summary>The arch stands on posts of its own.</summary>
    [Fact]
    public void Fences_have_no_thick_posts_at_an_arch()
    {
        // The yard has to be furnished before the park opens, so this test runs a scene player of
        // its own. The lower-case play is that one. Mixing it up with the inherited Play would
        // look at a different yard.
        using var play = new ScenePlayer();
        GameStates.FinishTutorials(play.Application);
        var yard = new Gardener(play.Application);
        // Two runs of fences with a gap for the arch: 9, 11 and 13 reach up to cell 15, where the
        // arch is put, and the second run begins at 19.
        foreach (var x in new[] { 9, 11, 13, 19, 21 })
            yard.Put(Fence.Id.WhiteWood, x, 25);
        yard.Put(Furniture.Id.Arch, 15, 25);
        play.OpenPark();
        for (var i = 0; i < 2; i++)
        {
            play.Paint();
            play.Wait(seconds: .5);
        }
        // Just the outer ends, at 9 and 21, may be thick. If the arch were treated like a gap, the
        // fences at 13 and 19 would count too and the result would be 4.
        Assert.Equal(2, play.Application.Get<FenceGameObjectList>().All().Count(fence => fence.Object.Get<ItemSprites>().Variant != ""));
    }

    /// <summary>
    /// Lays a row of tiles and then a row of fences in one session. The view is remembered at the
    /// start and compared at the very end, so neither drag may move the camera for good.
    /// </summary>
    [Fact]
    public void A_drag_lays_a_row_of_floors_or_fences()
    {
        var (tiles, fences) = (Play.Application.Get<Tile>(), Play.Application.Get<Fence>());
        tiles.Give(Enumerable.Repeat(Tile.Id.Stone, 8));
        var view = Play.Get<MainCamera>().Object.Position;
        Tap("EditButton");
        Tap("<word=Tiles>");
        Tap("StoneCard");
        // From 7 to 17 are ten cells, which makes 10 / 2 + 1 = 6 tiles with both ends included.
        // Two of the eight stones remain for the next part.
        Play.Drag(WindowOf(7, 9), WindowOf(17, 9));
        Tap("DoneButton");
        Assert.Equal(
            [(6, 8), (8, 8), (10, 8), (12, 8), (14, 8), (16, 8)],
            tiles.Placed.Values.Where(tile => tile.Id == Tile.Id.Stone).Select(CellOf).Order());

        // The right button moves the view meanwhile.
        Tap("EditButton");
        Tap("<word=Tiles>");
        Tap("StoneCard");
        // Moves the view by two cells while a tile is in the hand. The tile must not count as
        // aimed by that, or the pan would have been taken for a drag of it.
        Play.Stage.Input.Pan(WindowOf(12, 12), WindowOf(12, 14));
        Assert.NotEqual(view, Play.Get<MainCamera>().Object.Position);
        Assert.False(Held.IsAimed);
        // Pans back by the same distance. Without this, the comparison of the view at the end of
        // the test would fail.
        Play.Stage.Input.Pan(WindowOf(12, 14), WindowOf(12, 12));
        Tap("EditTileContextMenu/Container/OldBox");

        Tap("<word=Fences>");
        Tap("BrickCard");
        // A copy of the keys, since the collection itself grows with the row. The new fences are
        // later found as those whose identifiers are not in it.
        var before = fences.Placed.Keys.ToHashSet();

        // In the middle of a cell, the finger would be between two places of a fence, which is two cells long.
        Play.Drag(WindowOf(8.2f, 6), WindowOf(14.2f, 6));
        Tap("DoneButton");
        var row = fences.Placed.Values.Where(fence => !before.Contains(fence.InstanceId)).ToArray();
        // The drag begins between two cells, so the row may start at 7 or 8. The rest is checked
        // relative to that: six cells of way give 6 / 2 + 1 = 4 fences, two cells apart.
        var first = row.Min(fence => CellOf(fence).X);
        Assert.InRange(first, 7, 8);
        Assert.Equal([first, first + 2, first + 4, first + 6], row.Select(fence => CellOf(fence).X).Order());
        Assert.All(row, fence => Assert.Equal((6, true), (CellOf(fence).Y, fence.IsFlipped)));
        Assert.InRange(Vector2.Distance(view, Play.Get<MainCamera>().Object.Position), 0, .01f);
        AssertNothingIsLost();
    }

    /// <summary>The view follows a tile that was dragged to the edge of the window.</summary>
    [Theory]
    [InlineData(.1)]
    [InlineData(.4)]
    public void A_click_lays_one_floor_where_the_player_points_although_the_view_was_about_to_move(double pause)
    {
        var tiles = Play.Application.Get<Tile>();
        tiles.Give(Enumerable.Repeat(Tile.Id.Stone, 8));
        Tap("EditButton");
        Tap("<word=Tiles>");
        Tap("StoneCard");
        // Ends 12 pixels from the left edge of the window, where the view begins to follow. The
        // pause then sets how far this has got when the player presses.
        Play.Drag(PixelOf(Held), new(12, WindowOf(12, 12).Y));
        Play.Wait(pause);
        // Both are read after the pause, in this order of events: the window point belongs to the
        // view as it is now, and the view must not move any more while the button is held down for
        // a second.
        var (view, pointed) = (Play.Get<MainCamera>().Object.Position, WindowOf(13, 9));
        Play.Stage.Input.Press(pointed);
        Play.Wait(seconds: 1);
        Assert.Equal(view, Play.Get<MainCamera>().Object.Position);
        Play.Stage.Input.Release();
        Play.Step();

        // One stone is the tile that was dragged to the edge, the other is the clicked one, which
        // is still held and already counts.
        Assert.Equal(2, tiles.Placed.Values.Count(tile => tile.Id == Tile.Id.Stone));
        Assert.Equal((12, 8), CellOf(((TileGameObject)Held).Data));
    }

    /// <summary>The row ends at the fountain on one side, and at the border of the yard on the other.</summary>
    [Fact]
    public void A_tap_on_a_ghost_lays_the_row_up_to_it()
    {
        var fences = Play.Application.Get<Fence>();
        Tap("EditButton");
        Tap("<word=Fences>");
        Tap("BrickCard");
        DragTo(11, 6);
        var ghosts = Play.Find("FencePlaceHelper").GetBelow<PlaceGhost>().ToArray();
        // A ghost is known by its way, a step of two cells, and by its index counted from the held
        // fence. Here three fit on one side and one on the other. The last assertions of the test
        // have two ghosts and no hint, so the hint depends on the situation.
        Assert.Equal([(-2, 0), (-2, 1), (-2, 2), (2, 0)], ghosts.Select(ghost => (ghost.Way.y, ghost.Index)));
        Assert.Equal("<word=GhostsLayRows>", Hint());
        var third = ghosts[2].Object;
        // Both the ghost and its place are taken before the tap, because the ghosts belong to the
        // fence in the hand and that fence is about to change.
        var place = third.WorldPosition;
        var placed = fences.Placed.Count;
        Play.TapAt(PixelOf(third.Find("Sprite").Get<Picture>()));
        Play.Wait(seconds: .5);

        // The tap lays the held fence and the two ghosts before the third, which makes 3. The
        // fence in the hand now stands at the place of the third ghost and counts only after the
        // confirmation, which makes 4.
        Assert.Equal(placed + 3, fences.Placed.Count);
        Assert.Equal(place, Held.Object.WorldPosition);
        Tap("EditFenceContextMenu/Container/Confirm");
        Assert.Equal(placed + 4, fences.Placed.Count);
        AssertNothingIsLost();

        Tap("BrickCard");
        DragTo(6, 18);
        Assert.Equal(2, Play.Find("FencePlaceHelper").GetBelow<PlaceGhost>().Count());
        Assert.Null(Hint());

        string? Hint() => Play.Get<EditorHint>().Text;
    }

    /// <summary>The medals of the first piece are silent, since they would swallow it.</summary>
    [Fact]
    public void The_piece_that_a_tap_on_the_next_ghost_selects_is_heard()
    {
        Tap("EditButton");
        Tap("<word=Fences>");
        Tap("BrickCard");
        DragTo(11, 6);
        Play.Wait(seconds: 3);
        // Drops the sounds of opening the editor, of the card and of the drag, so that a click
        // found afterwards can only come from the tap on the ghost.
        Play.Audio.Played.Clear();
        Play.TapAt(PixelOf(Play.Find("FencePlaceHelper").GetBelow<PlaceGhost>().First().Object.Find("Sprite").Get<Picture>()));
        // Two steps are enough for the sound to start, and few enough that a much later one would
        // not be mistaken for it.
        Play.Step(2);
        Assert.Contains(SoundId.ButtonClick, Play.Audio.Played);
    }

    /// <summary>Fences are much higher than their cells: the ground under most of their pixels is that of another row.</summary>
    [Theory]
    [InlineData(Fence.Id.SquareBush, false)]
    [InlineData(Fence.Id.SquareBush, true)]
    [InlineData(Fence.Id.WoodBasic, true)]
    [InlineData(Fence.Id.Private, false)]
    public void Every_pixel_of_a_ghost_belongs_to_a_ghost_that_is_drawn_there(Fence.Id kind, bool isFlipped)
    {
        Play.Application.Get<Fence>().Give(Enumerable.Repeat(kind, 6));
        Tap("EditButton");
        Tap("<word=Fences>");
        Tap($"{kind}Card");
        DragTo(8, 8);
        if (isFlipped)
            Tap("EditFenceContextMenu/Container/Flip");
        var camera = Play.Get<MainCamera>().Camera;
        var ghosts = Play.Find("FencePlaceHelper").GetBelow<PlaceGhost>().Select(ghost => ghost.Object.Find("Sprite").Get<Picture>()).ToArray();
        // Makes sure that there is something to examine: without ghosts the area would be empty
        // and the loops would pass without a single comparison.
        Assert.True(ghosts.Length >= 4);
        var all = ghosts.Aggregate(Area.Nothing, (area, ghost) => area.Union(ghost.WorldExtent));
        // Samples the rectangle around all ghosts on a fine grid in world units, .11 by .07,
        // instead of visiting every pixel of the window.
        for (var x = all.Left; x < all.Right; x += .11f)
        {
            for (var y = all.Bottom; y < all.Top; y += .07f)
            {
                // At each point, the ghosts whose picture covers it are compared with the object
                // that would receive a touch there.
                var drawn = ghosts.Where(ghost => ghost.Covers(ghost.Object.FromWorld(new(x, y)))).Select(ghost => ghost.Object).ToArray();
                var touched = Play.Stage.Input.AreaAt(camera.WorldToWindow(new(x, y)))?.Object;
                // Points without a ghost are skipped, and so are those where the held fence takes
                // the touch, since it may lie over its ghosts. A point that is drawn but touches
                // nothing does fail, because null is not among the drawn ones.
                if (drawn.Length > 0 && touched?.GetAbove<Editable>() != Held)
                    Assert.Contains(touched, drawn);
            }
        }
    }

    /// <summary>The pictures of the pale copies overlap it, and a drag from them lays a row.</summary>
    [Theory]
    [InlineData(Fence.Id.ChristmasSnowBush, false)]
    [InlineData(Fence.Id.ChristmasSnowBush, true)]
    [InlineData(Fence.Id.LongBush, false)]
    public void A_drag_that_begins_on_the_fence_in_the_hand_moves_it_and_lays_nothing(Fence.Id kind, bool isFlipped)
    {
        var fences = Play.Application.Get<Fence>();
        fences.Give(Enumerable.Repeat(kind, 6));
        Play.Stage.View.Resize(1280, 800);
        Tap("EditButton");
        Tap("<word=Fences>");
        Tap($"{kind}Card");
        if (isFlipped)
            Tap("EditFenceContextMenu/Container/Flip");
        DragTo(16, 6);
        var (fence, placed) = (Held, fences.Placed.Count);
        var camera = Play.Get<MainCamera>().Camera;
        // Each entry gives a start as a fraction of the picture's size, measured from its middle,
        // and a way in cells along y. The ways 2 and -2 alternate, so the fence returns after
        // every second drag and does not wander towards the border.
        foreach (var (x, y, cells) in new[] { (-.25f, 0, 2), (.25f, 0, -2), (-.2f, .1f, 2), (.2f, -.1f, -2) })
        {
            Play.Wait(seconds: .5);
            Play.Paint();
            // The ghosts must be there again before each drag. Otherwise nothing could compete
            // with the fence for the touch, and the test would pass for the wrong reason.
            Assert.NotEmpty(Play.Find("FencePlaceHelper").GetBelow<PlaceGhost>());
            var (before, extent) = (MiddleOf(fence), fence.TouchSelectableSpriteRenderer.WorldExtent);
            // With x = -.25 and y = 0, the finger starts a quarter of the width to the left of the
            // middle, still on the fence but away from its centre, where pictures of ghosts may
            // overlap it.
            var from = extent.Middle + new Vector2(x * extent.Width, y * extent.Height);
            var way = Isometric.PositionOf(new(0, cells));
            Play.Drag(camera.WorldToWindow(from), camera.WorldToWindow(from + way), seconds: .05);
            // A row would have put another fence into the hand, so the same single fence must
            // still be selected, and it must have moved by the way of the finger.
            Assert.Equal([fence], Selected);
            Assert.InRange(Vector2.Distance(before + way, MiddleOf(fence)), 0, .3f);
        }
        Assert.Equal(placed, fences.Placed.Count);
    }

    /// <summary>The border of the yard is fenced near its front corner.</summary>
    [Theory]
    [InlineData(false, 1, 4)]
    [InlineData(true, 4, 1)]
    public void Ghosts_hide_neither_the_fence_in_the_hand_nor_the_border_before_them(bool isFlipped, int x, int y)
    {
        var border = Play.Application.Get<FenceGameObjectList>().PlacedIn(MyArea.Id.Default)
            .Where(fence => fence.IsFlipped == isFlipped && CellOf(fence.Data) is ( <= 6, <= 6)).ToArray();
        // If no border fence of this orientation stood near the corner, the comparison at the end
        // would be about the held fence alone.
        Assert.NotEmpty(border);
        Tap("EditButton");
        Tap("<word=Fences>");
        Tap("BrickCard");
        // Flips only when the fence came out of the inventory the other way round, since a second
        // flip would undo the orientation that the case asks for.
        if (Held is FenceGameObject held && held.IsFlipped != isFlipped)
            Tap("EditFenceContextMenu/Container/Flip");
        DragTo(x, y);
        var ghosts = Play.Find("FencePlaceHelper").GetBelow<PlaceGhost>().Select(ghost => ghost.Object.Find("Sprite").Get<Picture>().Order).ToArray();
        Assert.NotEmpty(ghosts);
        // A higher order is drawn later, so being above the highest ghost means being in front of
        // them all. The held fence is put to the same test as the border.
        Assert.All(border.Append((FenceGameObject)Held), fence => Assert.True(fence.SortingGroupOrder > ghosts.Max()));
    }

    /// <summary>
    /// Shows that the start of a drag decides what it does: from just in front of the fence the
    /// piece itself moves and nothing is laid, from a ghost a whole row is laid.
    /// </summary>
    [Fact]
    public void A_drag_moves_the_fence_from_its_marked_cells_and_lays_a_row_from_a_ghost()
    {
        var fences = Play.Application.Get<Fence>();
        Tap("EditButton");
        Tap("<word=Fences>");
        Tap("BrickCard");
        Click(16, 6);
        var fence = Held;
        var placed = fences.Placed.Count;
        var before = MiddleOf(fence);
        var camera = Play.Get<MainCamera>().Camera;
        // The point lies .8 cells from the middle of the fence on the ground, so the drag does not
        // begin at the centre of the piece.
        var front = before + Isometric.PositionOf(new(-.8f, 0));
        var way = Isometric.PositionOf(new(2, 2));
        Play.Drag(camera.WorldToWindow(front), camera.WorldToWindow(front + way));
        Assert.Equal(fence, Held);
        Assert.Equal(placed, fences.Placed.Count);
        Assert.InRange(Vector2.Distance(before + way, MiddleOf(fence)), 0, .6f);
        // The ghosts are looked up only after the moved fence has had time to settle and the scene
        // was painted, since they belong to its new place.
        Play.Wait(seconds: .3);
        Play.Paint();

        var ghosts = Play.Find("FencePlaceHelper").GetBelow<PlaceGhost>().ToArray();
        // The ghosts are listed way by way with a rising index, so the first with index 0 is next
        // to the fence, and the last one with the way of ghosts[0] is the farthest on the same
        // side.
        var (from, to) = (ghosts.First(ghost => ghost.Index == 0), ghosts.Last(ghost => ghost.Way == ghosts[0].Way));
        var goal = to.Object.WorldPosition;
        Play.Drag(PixelOf(from.Object.Find("Sprite").Get<Picture>()), PixelOf(to.Object.Find("Sprite").Get<Picture>()));
        // More than one fence has to be added, which tells a row from a single piece put down.
        Assert.True(fences.Placed.Count > placed + 1);
        Assert.InRange(Vector2.Distance(goal, Held.Object.WorldPosition), 0, 1.2f);
        AssertNothingIsLost();
    }

    /// <summary>The player has not put it down there.</summary>
    [Fact]
    public void A_held_tile_becomes_the_first_of_a_row_that_is_dragged_elsewhere()
    {
        var tiles = Play.Application.Get<Tile>();
        tiles.Give(Enumerable.Repeat(Tile.Id.Stone, 8));
        Tap("EditButton");
        Tap("<word=Tiles>");
        Tap("StoneCard");
        DragTo(16, 16);
        // The row covers three places, 6, 8 and 10. The tile from (16, 16) becomes its first, so
        // no stone is left there, and the third is in the hand and not yet counted.
        Play.Drag(WindowOf(7, 9), WindowOf(11, 9));
        Assert.Equal([(6, 8), (8, 8)], Stones());

        // The last one of a row stays where it is.
        Play.Drag(WindowOf(7, 5), WindowOf(9, 5));
        // The second row begins with a new tile, so the one at (10, 8) is now laid for good. Of
        // the new row only (6, 4) counts until the confirmation adds (8, 4).
        Assert.Equal([(6, 4), (6, 8), (8, 8), (10, 8)], Stones());
        Tap("EditTileContextMenu/Container/Confirm");
        Assert.Equal([(6, 4), (6, 8), (8, 4), (8, 8), (10, 8)], Stones());
        AssertNothingIsLost();

        IEnumerable<(int X, int Y)> Stones() => tiles.Placed.Values.Where(tile => tile.Id == Tile.Id.Stone).Select(CellOf).Order();
    }

    /// <summary>
    /// The fence is brought to the same place by a click or by a drag, because the next drag could
    /// depend on how it got there. Either way, one fence more than at the start may stand in the
    /// yard at the end.
    /// </summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_drag_from_beside_a_flipped_fence_moves_it_and_leaves_none_behind(bool isClicked)
    {
        var fences = Play.Application.Get<Fence>();
        var placed = fences.Placed.Count;
        Tap("EditButton");
        Tap("<word=Fences>");
        Tap("BrickCard");
        if (isClicked)
            Click(16, 6);
        else
            DragTo(16, 6);
        Tap("EditFenceContextMenu/Container/Flip");
        var fence = Held;
        var before = MiddleOf(fence);
        var camera = Play.Get<MainCamera>().Camera;
        // Picks a point 1.2 cells to the side of the fence: across y when the footprint is wide,
        // that is when the fence runs along x, and otherwise across x. A fixed offset could fall
        // on a ghost in line with the fence.
        var beside = before + Isometric.PositionOf(fence.FootprintAt(default).Width > 1.5f ? new(0, -1.2f) : new(-1.2f, 0));
        var way = Isometric.PositionOf(new(-8, 0));
        Play.Drag(camera.WorldToWindow(beside), camera.WorldToWindow(beside + way));
        Assert.Equal([fence], Selected);
        Assert.InRange(Vector2.Distance(before + way, MiddleOf(fence)), 0, .6f);
        Tap("EditFenceContextMenu/Container/Confirm");
        Assert.Equal(placed + 1, fences.Placed.Count);
        AssertNothingIsLost();
    }

    /// <summary>The border of the yard attracts fences, but not from two cells away.</summary>
    [Fact]
    public void A_fence_comes_where_the_player_clicks_and_not_to_the_border_nearby()
    {
        Tap("EditButton");
        Tap("<word=Fences>");
        Tap("BrickCard");
        Tap("EditFenceContextMenu/Container/Flip");
        Click(12, 2);
        // Compares in pixels of the window, as the player would see it. A fence that had jumped to
        // the border would be far more than 25 pixels away.
        Assert.InRange(Vector2.Distance(WindowOf(12, 2), Play.Get<MainCamera>().Camera.WorldToWindow(MiddleOf(Held))), 0, 25);
    }

    [Fact]
    public void All_tiles_of_a_yard_are_put_away_together()
    {
        var tiles = Play.Application.Get<Tile>();
        // Counts placed tiles and stored ones together, so after everything is put away the
        // inventory must hold exactly this number.
        var count = tiles.All.Count;
        Tap("EditButton");
        Tap("<word=Tiles>");
        Play.TapAt(new(270, 600));
        Play.Wait(seconds: .5);
        Tap("EditTileContextMenu/Container/SelectAll");
        Assert.Equal(tiles.Placed.Count, Play.Get<SelectSubject>().Selected.Count);
        Tap("EditOldBoxConfirmContextMenu/Container/OldBox");
        Assert.Equal((0, count), (tiles.Placed.Count, tiles.InInventory.Count));
        // Takes one tile out again, to show that the emptied yard and the full inventory can still
        // be used.
        Tap("SummerGrassCard");
        Assert.IsType<TileGameObject>(Held);
        AssertNothingIsLost();
    }

    [Fact]
    public void The_snow_of_a_lawn_that_was_put_away_does_not_return_with_the_next_tile()
    {
        Play.Application.Get<Tile>().Give(Tile.Id.Brick);
        Tap("EditButton");
        Tap("<word=Tiles>");
        var floor = Play.Get<YardFloors>().At(default);
        // Keeps the snow of the lawn as an object, to recognise it later by reference. It must
        // have been painted, as its return could not be noticed otherwise.
        var former = floor.Snow;
        Assert.True(former?.IsPainted);
        Play.TapAt(new(270, 600));
        Play.Wait(seconds: .5);
        Tap("EditTileContextMenu/Container/SelectAll");
        Tap("EditOldBoxConfirmContextMenu/Container/OldBox");
        Tap("BrickCard");
        Play.Tap("EditTileContextMenu/Container/Confirm");
        // Looks after each single step, because the old snow might come back for just a moment and
        // be gone at the end of a longer wait.
        for (var i = 0; i < 40; i++)
        {
            Play.Step();
            Assert.NotSame(former, floor.Snow);
        }
    }

    /// <summary>Neither the snow of the lawn is seen on new paving, nor the lawn in summer before that.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Paving_on_a_snowy_lawn_keeps_its_colour_until_the_snow_is_painted_anew(bool isWholePlot)
    {
        // A yard holds 13 × 13 = 169 tiles, so 170 suffice for the whole plot in the second case.
        Play.Application.Get<Tile>().Give(Enumerable.Repeat(Tile.Id.Brick, 170));
        Play.Get<SnowingPlayer>().Play(SnowingPlayer.Endless);
        Play.Wait(seconds: 7);
        Tap("EditButton");
        Tap("<word=Tiles>");
        Tap("BrickCard");
        // Holds back the painting of whatever has a name beginning with Floor/ until mayPaint is
        // set. This stretches the moment between laying and painting, so that it can be
        // photographed.
        using var mayPaint = SnowTests.HoldUp(Play, static name => name.StartsWith("Floor/", StringComparison.Ordinal));
        if (isWholePlot)
        {
            Play.Tap("EditTileContextMenu/Container/FillYard");
        }
        else
        {
            Play.TapAt(WindowOf(9, 9));
            // The second tap moves on with the next tile, so the first is laid at (9, 9), where
            // the colour is measured.
            Play.TapAt(WindowOf(15, 9));
        }
        // Photographed right after the taps, while the painting is still held up: the lawn must
        // look snowy, with green close to red, and not green as in summer.
        var lawn = ColorAt(12.5f, 6.5f);
        Play.Wait(seconds: .7);
        var before = ColorAt(8.5f, 8.5f);
        mayPaint.Set();
        Play.Paint();
        Play.Wait(seconds: .5);
        Play.Paint();
        var after = ColorAt(8.5f, 8.5f);

        Assert.InRange(lawn.Green - lawn.Red, -20, 20);
        // Brick has clearly more red than blue, while snow has about as much of both. The same
        // range applies before and after the painting is released, so the colour may not change in
        // between.
        Assert.All([before, after], static color => Assert.InRange(color.Red - color.Blue, 30, 100));

        SKColor ColorAt(float x, float y)
        {
            using var picture = SKBitmap.FromImage(Play.Stage.Photograph());
            var at = WindowOf(x, y);
            return picture.GetPixel((int)at.X, (int)at.Y);
        }
    }

    [Theory]
    [InlineData("SelectAll")]
    [InlineData("FillYard")]
    public void A_tile_that_is_held_outside_all_yards_stands_for_the_first_yard(string button)
    {
        Play.Application.Get<Tile>().Give(Tile.Id.SummerGrass);
        Tap("EditButton");
        Tap("<word=Tiles>");
        Play.TapAt(new(270, 600));
        Play.Wait(seconds: .5);
        // Moves the held tile far away from all yards by changing x alone. The buttons then have
        // no yard under the tile to work on.
        Held.Translator.Translate(Held.TranslatorWorldCellIndex with { x = -400 });

        Tap($"EditTileContextMenu/Container/{button}");

        // Selecting finds the full 169 tiles of the first yard. Filling ends with an empty
        // selection, and in both cases no tile may get lost.
        Assert.Equal(button == "SelectAll" ? 169 : 0, Selected.Count());
        AssertNothingIsLost();
    }

    /// <summary>
    /// First empties the yard, so that there is room everywhere, and then fills it in three goes:
    /// five stones pave just five places, and the two kinds of lawn pave the rest up to 169.
    /// </summary>
    [Fact]
    public void One_tap_paves_a_yard_as_far_as_there_are_tiles_and_room()
    {
        var tiles = Play.Application.Get<Tile>();
        tiles.Give(Enumerable.Repeat(Tile.Id.Stone, 5));
        Tap("EditButton");
        Tap("<word=Tiles>");
        Play.TapAt(new(270, 600));
        Play.Wait(seconds: .5);
        Tap("EditTileContextMenu/Container/SelectAll");
        Tap("EditOldBoxConfirmContextMenu/Container/OldBox");
        Tap("StoneCard");
        Tap("EditTileContextMenu/Container/FillYard");
        Assert.Equal([(Tile.Id.Stone, 5)], tiles.Placed.Values.CountBy(tile => tile.Id).Select(kind => (kind.Key, kind.Value)));

        Tap("SummerGrassCard");
        Play.Tap("EditTileContextMenu/Container/FillYard");
        AssertNothingIsLost();
        Play.Wait(seconds: .5);
        Play.Paint();
        Tap("SummerGrass2Card");
        Tap("EditTileContextMenu/Container/FillYard");
        Assert.Equal(169, tiles.Placed.Count);
        AssertNothingIsLost();
    }

    [Fact]
    public void A_few_tiles_pave_the_plot_around_the_one_in_the_hand_and_the_player_hears_how_many_are_missing()
    {
        var tiles = Play.Application.Get<Tile>();
        tiles.Give(Enumerable.Repeat(Tile.Id.Stone, 5));
        Tap("EditButton");
        Tap("<word=Tiles>");
        Tap("StoneCard");
        Click(17, 17);
        var (x, y) = CellOf(((TileGameObject)Held).Data);
        // One of the five stones is in the hand, which leaves 4 in stock, and its own place is
        // taken, which leaves 169 - 1 = 168 to pave.
        Assert.Equal("4/168", ((Label)Play.Find("EditTileContextMenu/Container/FillYard/Stock/Number")).Words);
        var events = 0;
        // Subscribed only after the click, so the tile placed by it is not counted. Four tiles are
        // laid at once below, yet a single event may arrive.
        using var placed = Play.Application.Get<Tile.PlaceSubject>().Stream.Subscribe(_ => events++);
        Play.Tap("EditTileContextMenu/Container/FillYard");
        Play.Wait(seconds: .5);

        // For the tasks that ask for a tile, and for the rewards that ask for points.
        Assert.Equal(1, events);
        Assert.Equal(Play.Get<ParkDecor>().Total, Play.Get<DecorPoints.TopRecordPersistence>().Value);

        var stones = tiles.Placed.Values.Where(tile => tile.Id == Tile.Id.Stone).Select(CellOf).Order();
        // The four tiles go to the nearest neighbours and form a cross. The list is sorted by x
        // and then by y, hence the order of the five cells.
        Assert.Equal([(x - 2, y), (x, y - 2), (x, y), (x, y + 2), (x + 2, y)], stones);
        // 168 free places less 4 tiles leaves 164, the number that the message has to contain.
        Assert.Contains("164", ((Label)Assert.Single(Play.Find("ToastSorting").Children).FindActive("MessageText")!).Words, StringComparison.Ordinal);
        AssertNothingIsLost();
    }

    /// <summary>A path leads to a bench.</summary>
    [Fact]
    public void Furniture_stays_in_sight_while_floors_are_laid()
    {
        Play.Application.Get<Tile>().Give(Enumerable.Repeat(Tile.Id.Stone, 2));
        Tap("EditButton");
        Tap("<word=Tiles>");
        Tap("StoneCard");
        var fountain = Play.Find("Fountain").Get<FurnitureGameObject>();
        var pixel = PixelOf(fountain);
        using var with = SKBitmap.FromImage(Play.Photograph());
        fountain.DropToOldBox();
        Play.Wait(seconds: .5);
        using var without = SKBitmap.FromImage(Play.Photograph());
        // Compares 40 × 20 pixels around the fountain with and without it, adding up the
        // differences of the three channels. An average below 15 would mean that the fountain was
        // hardly to be seen while floors were laid.
        var changes = Enumerable.Range(-20, 40).SelectMany(x => Enumerable.Range(-10, 20).Select(y => (X: (int)pixel.X + x, Y: (int)pixel.Y + y)))
            .Select(at => (with.GetPixel(at.X, at.Y), without.GetPixel(at.X, at.Y)))
            .Average(static both => Math.Abs(both.Item1.Red - both.Item2.Red) + Math.Abs(both.Item1.Green - both.Item2.Green) + Math.Abs(both.Item1.Blue - both.Item2.Blue));
        Assert.InRange(changes, 15, 400);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void The_laid_tiles_of_a_row_are_seen_while_it_goes_on(bool isWinter)
    {
        Play.Application.Get<Tile>().Give(Enumerable.Repeat(Tile.Id.Brick, 8));
        if (isWinter)
            Play.Get<SnowingPlayer>().Play(SnowingPlayer.Endless);
        else
            Play.Get<SnowingPlayer>().Stop();
        Play.Wait(seconds: 7);
        Tap("EditButton");
        Tap("<word=Tiles>");
        Tap("BrickCard");
        Play.Stage.Input.Press(WindowOf(7, 9));
        // The button stays down while the row grows, and the tiles are collected before it is
        // released, so this is the state in the middle of a drag.
        Play.Stage.Input.Move(WindowOf(17, 9));
        Play.Step();
        var row = Play.Find("Park").GetBelow<TileGameObject>().Where(static tile => tile.Id == Tile.Id.Brick && !tile.IsSelected()).ToArray();
        Play.Stage.Input.Release();
        // The way from 7 to 17 has six places: five laid tiles and a sixth in the hand, which the
        // filter leaves out. The range allows for a little more.
        Assert.InRange(row.Length, 5, 7);
        Assert.All(row, static tile => Assert.True(tile.TouchSelectableSpriteRenderer is { On: true, Sprite.IsPainted: true }));
    }

    [Theory]
    [InlineData("Furniture", true)]
    [InlineData("Fences", false)]
    [InlineData("Tiles", true)]
    public void A_click_selects_a_floor_unless_the_tab_of_fences_is_open(string tab, bool isSelected)
    {
        Tap("EditButton");
        Tap($"<word={tab}>");
        Assert.Equal(isSelected, Play.ShowsHandAt(WindowOf(7, 7)));
        Click(7, 7);
        // Works for an empty selection as well, since null is no tile. More than one selected
        // piece would throw.
        Assert.Equal(isSelected, Selected.SingleOrDefault() is TileGameObject);
    }

    /// <summary>The lawn that lay there has not been replaced yet.</summary>
    [Fact]
    public void Escape_takes_back_the_last_floor_of_a_row()
    {
        var tiles = Play.Application.Get<Tile>();
        tiles.Give(Enumerable.Repeat(Tile.Id.Stone, 5));
        var size = tiles.Placed.Count;
        Tap("EditButton");
        Tap("<word=Tiles>");
        Tap("StoneCard");
        Play.Drag(WindowOf(7, 9), WindowOf(11, 9));
        Play.Wait(seconds: .5);
        Play.Stage.Input.PressBack();
        Play.Wait(seconds: .5);
        Assert.Empty(Selected);
        // The row had three places. The third tile was still in the hand and goes back, while the
        // two laid before it stay.
        Assert.Equal([(6, 8), (8, 8)], tiles.Placed.Values.Where(tile => tile.Id == Tile.Id.Stone).Select(CellOf).Order());
        Assert.Equal(size, tiles.Placed.Count);
        AssertNothingIsLost();
        // The rest of the row is a single step for undo: one tap takes back both tiles.
        Tap("UndoButton");
        Assert.DoesNotContain(tiles.Placed.Values, tile => tile.Id == Tile.Id.Stone);
    }

    [Fact]
    public void Other_cards_keep_their_places_when_a_row_uses_up_its_floors()
    {
        Play.Application.Get<Tile>().Give(Tile.Id.Stone, Tile.Id.Stone, Tile.Id.Wood, Tile.Id.Brick);
        Tap("EditButton");
        Tap("<word=Tiles>");
        var before = PlaceOf("WoodCard");
        Tap("StoneCard");
        // The drag passes three places but there are only two stones, so the row uses them up and
        // their card has nothing left to offer.
        Play.Drag(WindowOf(7, 9), WindowOf(11, 9));
        Tap("EditTileContextMenu/Container/Confirm");
        Assert.DoesNotContain(Play.Application.Get<Tile>().InInventory, static tile => tile.Id == Tile.Id.Stone);
        Assert.Equal(before, PlaceOf("WoodCard"));

        Vector2 PlaceOf(string card) => Play.PixelOf(Play.Find(card).Get<HitArea>());
    }

    /// <summary>Nothing is seen of the soil below.</summary>
    [Fact]
    public void The_old_floor_is_seen_until_a_new_one_has_grown_over_it()
    {
        Play.Application.Get<Tile>().Give(Enumerable.Repeat(Tile.Id.Blue, 170));
        Play.Get<SnowingPlayer>().Stop();
        Play.Wait(seconds: 7);
        Tap("EditButton");
        Tap("<word=Tiles>");
        Tap("BlueCard");
        Play.Tap("EditTileContextMenu/Container/FillYard");
        // Takes eight photographs about .05 seconds apart, to catch the yard while the new tiles
        // are still growing.
        for (var i = 0; i < 8; i++)
        {
            Play.Wait(seconds: .05);
            using var picture = SKBitmap.FromImage(Play.Photograph());
            foreach (var x in new[] { 8, 11, 14, 17 })
            {
                var at = WindowOf(x, 7);
                var color = picture.GetPixel((int)at.X, (int)at.Y);
                // Holds for grass, where green is at least as strong as red, and for the blue
                // tile, where blue is. A brownish ground with red on top would fail, and the
                // message tells at which step.
                Assert.True(Math.Max(color.Green, color.Blue) >= color.Red, $"{color} after {i} steps");
            }
        }
    }

    [Fact]
    public void Paving_a_lawn_puts_it_into_the_inventory()
    {
        var tiles = Play.Application.Get<Tile>();
        var lawn = tiles.Placed.Count;
        tiles.Give(Enumerable.Repeat(Tile.Id.Stone, 170));
        Tap("EditButton");
        Tap("<word=Tiles>");
        Tap("StoneCard");
        Tap("EditTileContextMenu/Container/FillYard");
        // 169 of the 170 stones are laid, so the inventory holds the one left over and the whole
        // former lawn.
        Assert.Equal((169, 1 + lawn), (tiles.Placed.Values.Count(tile => tile.Id == Tile.Id.Stone), tiles.InInventory.Count));
        AssertNothingIsLost();
        Tap("UndoButton");
        // Filling the yard counts as one step, so after a single undo there is nothing more to
        // take back and the button is gone.
        Assert.Null(Play.Find("EditorUndo").FindActive("UndoButton"));
        Assert.Equal((lawn, 170), (tiles.Placed.Count, tiles.InInventory.Count));
    }

    /// <summary>The lawn has some daisies, but there are no more tiles of either kind.</summary>
    [Theory]
    [InlineData(null, 0, Language.Id.EmptyListBuyTile)]
    [InlineData(Tile.Id.Stone, 0, Language.Id.PlotIsPaved)]
    [InlineData(Tile.Id.Stone, 26, Language.Id.PlotIsNotYours)]
    public void The_pave_button_says_why_it_lays_nothing_and_puts_a_new_tile_back(Tile.Id? taken, int cellsAway, Language.Id expected)
    {
        Play.Stage.View.Resize(2400, 1000);
        Play.Application.Get<Tile>().Give(Enumerable.Repeat(Tile.Id.Stone, 170));
        Tap("EditButton");
        Tap("<word=Tiles>");
        if (taken == null)
        {
            Play.TapAt(Play.Get<MainCamera>().Camera.WorldToWindow(default));
        }
        else
        {
            Tap("StoneCard");
            Tap("EditTileContextMenu/Container/FillYard");
            Play.Wait(seconds: 1);
            // Takes the last of the 170 stones, as 169 have paved the plot. Shifted by 26 cells,
            // the width of 13 tiles, it lies beyond the yard.
            Tap("StoneCard");
        }
        Play.Wait(seconds: .5);
        var held = Held;
        var isometric = Play.Get<Isometric>();
        var cell = isometric.ConvertToIsometricCell(held.TranslatorWorldCellIndex);
        // The shift is meant in isometric cells but the translator takes world cells, so the cell
        // is converted, moved along x and converted back.
        held.Translator.Translate(isometric.ConvertToWorldCell(cell with { x = cell.x + cellsAway }));

        Play.Tap("EditTileContextMenu/Container/FillYard");
        Play.Wait(seconds: .5);

        var toast = Assert.Single(Play.Find("ToastSorting").Children);
        Assert.Equal(Play.Application.Get<Language>().GetTranslated(expected), ((Label)toast.FindActive("MessageText")!).Words);
        Assert.Empty(Selected);
        // A lawn tile that was picked up in the yard remains there, whereas a stone fresh from its
        // card returns to the inventory and is no longer active.
        Assert.Equal(taken == null, held.Object.IsActive);
        AssertNothingIsLost();
    }

    /// <summary>Tasks and achievements count it.</summary>
    [Fact]
    public void A_floor_is_placed_anew_when_it_was_moved_and_not_when_it_was_only_clicked()
    {
        var placed = new List<(int X, int Y)>();
        using var listening = Play.Application.Get<Tile.PlaceSubject>().Stream.Subscribe(tile => placed.Add(CellOf(tile.GameObject.Data)));
        Tap("EditButton");
        Tap("<word=Tiles>");
        Click(7, 9);
        var before = CellOf(((TileGameObject)Held).Data);
        Tap("EditTileContextMenu/Container/Confirm");
        // Clicking and confirming without a move must not be reported, or a player could advance
        // tasks by tapping the same floor again and again.
        Assert.Empty(placed);

        Click(7, 9);
        DragTo(12, 8);
        Tap("EditTileContextMenu/Container/Confirm");
        // Moving one tile reports two: the lawn that gives way goes to the old place, and the
        // moved tile arrives at (12, 8).
        Assert.Equal([before, (12, 8)], placed);
    }

    [Fact]
    public void A_floor_that_is_moved_changes_places_with_the_lawn()
    {
        var tiles = Play.Application.Get<Tile>();
        tiles.Give(Tile.Id.Stone);
        var size = tiles.Placed.Count;
        Tap("EditButton");
        Tap("<word=Tiles>");
        Tap("StoneCard");
        Click(7, 9);
        Assert.InRange(Held.TouchSelectableSpriteRenderer.WorldExtent.Width, 1.9f, 2.1f);
        Tap("EditTileContextMenu/Container/Confirm");
        Click(7, 9);
        DragTo(12, 8);
        Tap("EditTileContextMenu/Container/Confirm");
        // The stone and the lawn tile swap places, so the size stays the same. Undo must reverse
        // both halves of the swap, which the second comparison shows by the old place and again
        // the same size.
        Assert.Equal(((12, 8), size), (Place(), tiles.Placed.Count));
        AssertNothingIsLost();
        Tap("UndoButton");
        Assert.Equal(((6, 8), size), (Place(), tiles.Placed.Count));
        AssertNothingIsLost();

        (int X, int Y) Place() => CellOf(tiles.Placed.Values.Single(tile => tile.Id == Tile.Id.Stone));
    }

    /// <summary>Between the lines of the grid, it would replace four.</summary>
    [Fact]
    public void A_floor_that_comes_out_of_the_inventory_again_lies_over_one_other_floor()
    {
        var tiles = Play.Application.Get<Tile>();
        tiles.Give(Tile.Id.Stone);
        var size = tiles.Placed.Count;
        Tap("EditButton");
        Tap("<word=Tiles>");
        Tap("StoneCard");
        DragTo(8, 8);
        Tap("EditTileContextMenu/Container/OldBox");
        // Moves the view by a whole tile in x but by half a tile in y, so its middle has a
        // different position relative to the tiles in each direction when the stone comes out
        // again.
        Play.Get<MainCamera>().Focus(Isometric.PositionOf(Yard.Of(MyArea.Id.Default).Center + new Vector2(2, 1)));
        Tap("StoneCard");
        Tap("EditTileContextMenu/Container/Confirm");
        // One tile out and one in keeps the size. Lying over four, the stone would leave size - 3.
        Assert.Equal(size, tiles.Placed.Count);
        AssertNothingIsLost();
    }
}
