/*
 * Plays whole editing sessions and checks that Ctrl+Z or the undo button takes them back step by
 * step. Most tests note the layout with State, edit by taps and drags, undo, and compare the
 * layout again. What counts as one step is the main subject: a row of tiles, a move that forced
 * another move, or a piece still in the hand. The waits after a gesture or an undo let the scene
 * move on before the next input or comparison.
 */
using System.Numerics;
using Engine;
using Player;
using R3;
using Vesk.Isometric;

namespace Brambleway.Tests;

/// <summary>Ctrl+Z and its button.</summary>
public sealed class UndoTests : EditorTest
{
    [Fact]
    public void Ctrl_Z_takes_back_one_gesture_after_the_other()
    {
        var tiles = Play.Application.Get<Tile>();
        // Stones that are only given do not show in State, which lists placed pieces alone, so the
        // first state is the same with or without them.
        tiles.Give(Enumerable.Repeat(Tile.Id.Stone, 8));
        var fountain = Play.Find("Fountain").Get<FurnitureGameObject>();
        List<string> states = [State()];
        Tap("EditButton");
        Click(13, 13);
        Assert.Equal([fountain], Selected);
        DragTo(16, 16);
        Play.Wait(seconds: .5);
        Tap("EditFlippableFurnitureContextMenu/Container/Confirm");
        states.Add(State());
        Tap("LittleTreeCard");
        DragTo(12, 12);
        Tap("EditFlippableFurnitureContextMenu/Container/Confirm");
        states.Add(State());
        Tap("<word=Tiles>");
        Tap("StoneCard");
        Play.Drag(WindowOf(7, 9), WindowOf(13, 9));
        Tap("EditTileContextMenu/Container/Confirm");
        Click(10, 6);
        Tap("EditTileContextMenu/Container/SelectAll");
        // Puts all the floors away at once, which has to count as a single step: the two undos
        // below cover this one and the row of stones.
        Tap("EditOldBoxConfirmContextMenu/Container/OldBox");
        Assert.Empty(tiles.Placed);

        // The row, and what was put away.
        Undo(2);
        // Goes from the newest state to the oldest, states[2] to states[0], and compares before
        // each undo. The last pass presses the key once more after the oldest state has been
        // reached, and nothing is compared after that.
        for (var i = states.Count - 1; i >= 0; i--)
        {
            Assert.Equal(states[i], State());
            AssertNothingIsLost();
            Undo(1);
        }

        void Undo(int times)
        {
            for (var i = 0; i < times; i++)
            {
                Play.Stage.Keyboard.Press(EditKey.Undo);
                Play.Wait(seconds: .5);
            }
        }
    }

    /// <summary>A bench without room stays in the hand until the fence below it has been moved: both moves are one step.</summary>
    [Fact]
    public void A_fence_returns_to_where_a_bench_has_taken_its_place()
    {
        Tap("EditButton");
        Tap("<word=Fences>");
        Tap("BrickCard");
        DragTo(8, 8);
        var fence = (FenceGameObject)Held;
        Tap("EditFenceContextMenu/Container/Confirm");
        Tap("<word=Furniture>");
        Tap("Bench1Card");
        DragTo(14, 8);
        var bench = (FurnitureGameObject)Held;
        Tap("EditFlippableFurnitureContextMenu/Container/Confirm");

        Play.TapAt(PixelOf(bench));
        Play.Wait(seconds: .5);
        // The fence stands on 8, 8, so the bench finds no room there and remains held.
        DragTo(8, 8);
        Play.Paint();
        // Starts on the cell that fence and bench now share and takes the fence to 14, 8, which
        // the bench has left. The two have then exchanged places.
        Play.Drag(WindowOf(8, 8), WindowOf(14, 8));
        Click(16, 16);
        Assert.Equal([(14, 8), (8, 8)], Cells());

        // One press has to bring both back, since each of them stands on the cell the other one
        // needs.
        Play.Stage.Keyboard.Press(EditKey.Undo);
        Play.Wait(seconds: .5);
        Assert.Equal([(8, 8), (14, 8)], Cells());
        // The same fence must return under its old key, not another one of its kind.
        Assert.Contains(fence.InstanceId, Play.Application.Get<Fence>().Placed.Keys);
        AssertNothingIsLost();

        (int X, int Y)[] Cells() => [CellOf(fence.Data), CellOf(bench.Data)];
    }

    /// <summary>Otherwise, something else could be put down on it.</summary>
    [Theory]
    [InlineData("Furniture", "Bench1", "EditFlippableFurnitureContextMenu")]
    [InlineData("Fences", "Brick", "EditFenceContextMenu")]
    public void What_returns_from_the_next_yard_takes_its_room_again(string tab, string name, string menu)
    {
        Play.Stage.View.Resize(1280, 800);
        // The piece can only be put down beyond the border once the neighbouring yard on the right
        // has been contracted.
        Play.Application.Get<MyArea>().Contract(Yard.All.Single(static yard => yard is { Ring: 1, Direction: Yard.Side.Right }).Id);
        // Looks 8 cells to the right of the first yard's centre, so that the drag from 20, 12 to
        // 30, 12 can be made without moving the view.
        Play.Get<MainCamera>().Focus(Isometric.PositionOf(Yard.Of(MyArea.Id.Default).Center + new Vector2(8, 0)));
        Play.Wait(seconds: .5);
        Tap("EditButton");
        Tap($"<word={tab}>");
        Tap($"{name}Card");
        DragTo(20, 12);
        Tap($"{menu}/Container/Confirm");
        var before = State();
        Play.TapAt(PixelOf(Play.Find(name).Get<Editable>()));
        Play.Wait(seconds: .5);
        DragTo(30, 12);
        Tap($"{menu}/Container/Confirm");
        // Without this check, a second move that failed would leave the layout as it was, and the
        // undo would seem to work.
        Assert.NotEqual(before, State());

        Play.Stage.Keyboard.Press(EditKey.Undo);
        Play.Wait(seconds: .5);
        Assert.Equal(before, State());
        AssertNothingIsLost();
    }

    /// <summary>The bench is put down in the first yard, or still held over it, and the player looks at the next one.</summary>
    [Theory]
    [InlineData(1280, 800, true)]
    [InlineData(1280, 800, false)]
    [InlineData(540, 960, true)]
    [InlineData(540, 960, false)]
    public void The_view_goes_to_what_is_undone_out_of_sight_and_otherwise_stays(int width, int height, bool isPutDown)
    {
        Play.Stage.View.Resize(width, height);
        Play.Application.Get<MyArea>().Contract(Yard.All.Single(static yard => yard is { Ring: 1, Direction: Yard.Side.Right }).Id);
        Play.Wait(seconds: 1);
        LookAt(13, 13);
        var camera = Play.Get<MainCamera>();
        Tap("EditButton");
        Tap("Bench1Card");
        DragTo(17, 15);
        Tap("EditFlippableFurnitureContextMenu/Container/Confirm");
        // The spot to which the first undo brings the bench back, and therefore the one that has
        // to come into sight again.
        var place = Play.Find("Bench1").WorldPosition;
        var before = State();
        Play.TapAt(PixelOf(Play.Find("Bench1").Get<Editable>()));
        Play.Wait(seconds: .5);
        DragTo(14, 18);
        if (isPutDown)
            Tap("EditFlippableFurnitureContextMenu/Container/Confirm");
        // Swipes to the left until the bench's former place has left the view. The loop has no
        // other end, so the view must be able to travel that far at both window sizes.
        while (camera.Camera.Sight.Contains(place))
            Play.Stage.Input.Pan(new(width * .6f, height / 2), new(width * .4f, height / 2));

        Undo();
        Assert.Equal(before, State());
        Assert.True(camera.Camera.Sight.Contains(place));
        // Taken after the wait in Undo, when the view has come to rest. The second undo takes the
        // bench out of the yard at a place already in sight, so the view may not move at all.
        var view = camera.Object.Position;
        Undo();
        Assert.NotEqual(before, State());
        Assert.Equal(view, camera.Object.Position);

        void Undo()
        {
            Tap("UndoButton");
            Play.Wait(seconds: 1);
        }
    }

    [Fact]
    public void The_stand_returns_as_it_was()
    {
        var stand = Play.Get<IceCreamStand>();
        // The extent and the tint are noted as well as the cell, so a stand that came back to its
        // cell but still looked different would fail.
        var before = (stand.WorldCellIndex, stand.TouchSelectableSpriteRenderer.WorldExtent, stand.TouchSelectableSpriteRenderer.Tint);
        Tap("EditButton");
        Play.TapAt(PixelOf(stand));
        Play.Wait(seconds: .5);
        DragTo(2, 8);
        Click(16, 16);
        Assert.NotEqual(before.WorldCellIndex, stand.WorldCellIndex);

        Play.Stage.Keyboard.Press(EditKey.Undo);
        Play.Wait(seconds: 1);
        Assert.Equal(before, (stand.WorldCellIndex, stand.TouchSelectableSpriteRenderer.WorldExtent, stand.TouchSelectableSpriteRenderer.Tint));
    }

    [Fact]
    public void Undo_passes_over_what_was_done_with_a_recycled_piece()
    {
        Tap("EditButton");
        Click(13, 13);
        DragTo(16, 16);
        Tap("EditFlippableFurnitureContextMenu/Container/Confirm");
        Tap("LittleTreeCard");
        DragTo(12, 12);
        Tap("EditFlippableFurnitureContextMenu/Container/Confirm");
        Play.TapAt(PixelOf(Play.Find("Fountain").Get<FurnitureGameObject>()));
        Play.Wait(seconds: .5);
        Play.TapRecycle();
        Tap("RecycleDialog/Container/Panel/Answers/OriginCoin");
        // Three things have been done by now: the fountain was moved, the tree was put down and
        // the fountain was recycled.
        Assert.Equal([Furniture.Id.Fountain], Play.Application.Get<Furniture>().Deleted.Values.Select(piece => piece.Id));

        // A single tap has to reach the tree, although the fountain was recycled after it. The
        // button is then gone, because the older move of the fountain can no longer be taken back
        // either.
        Tap("UndoButton");
        Assert.False(Play.Application.Get<Furniture>().IsPlaced(Furniture.Id.LittleTree));
        Assert.Null(Play.Find("EditorUndo").FindActive("UndoButton"));
    }

    [Fact]
    public void Undo_takes_back_a_row_that_still_goes_on()
    {
        Play.Stage.View.Resize(1280, 800);
        Play.Get<MainCamera>().Focus(Isometric.PositionOf(Yard.Of(MyArea.Id.Default).Center) - new Vector2(0, 3));
        Play.Wait(seconds: .5);
        var tiles = Play.Application.Get<Tile>();
        tiles.Give(Enumerable.Repeat(Tile.Id.Stone, 4));
        Tap("EditButton");
        Tap("<word=Tiles>");
        Tap("StoneCard");
        Play.Drag(WindowOf(7, 9), WindowOf(13, 9));
        Play.Wait(seconds: 1);
        // Three stones lie and one piece is still selected, so the row has not been confirmed when
        // it is undone. The one tap must clear the laid stones and the selection together.
        Assert.Equal(3, StonesLaid());
        Assert.Single(Selected);
        Tap("UndoButton");
        Assert.Equal(0, StonesLaid());
        Assert.Empty(Selected);
        AssertNothingIsLost();

        int StonesLaid() => tiles.Placed.Values.Count(tile => tile.Id == Tile.Id.Stone);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Undo_takes_back_the_last_fence_of_a_row_alone_after_it_was_turned(bool isPutDown)
    {
        var fences = Play.Application.Get<Fence>();
        var before = fences.Placed.Count;
        Tap("EditButton");
        Tap("<word=Fences>");
        Tap("BrickCard");
        Play.Drag(WindowOf(8.2f, 6), WindowOf(14.2f, 6));
        Play.Wait(seconds: .5);
        Tap("EditFenceContextMenu/Container/Flip");
        if (isPutDown)
            Tap("EditFenceContextMenu/Container/Confirm");
        // The numbers are the fences of the row that remain after each tap. Turning the last fence
        // makes it a step of its own, so the first tap leaves 3 and the second takes those 3 away
        // together. This holds whether or not the last one was put down.
        foreach (var rest in new[] { 3, 0 })
        {
            Tap("UndoButton");
            Assert.Equal(before + rest, fences.Placed.Count);
            AssertNothingIsLost();
        }
        Assert.Null(Play.Find("EditorUndo").FindActive("UndoButton"));
    }

    [Fact]
    public void Undo_takes_back_the_beginning_of_a_row_that_is_still_dragged()
    {
        List<string> states = [State()];
        Tap("EditButton");
        Tap("LittleTreeCard");
        Tap("EditFlippableFurnitureContextMenu/Container/Confirm");
        states.Add(State());
        Play.Application.Get<Tile>().Give(Enumerable.Repeat(Tile.Id.Stone, 8));
        Tap("<word=Tiles>");
        Tap("StoneCard");
        // Press, Move and Release are sent one by one, so that the key can be pressed while the
        // finger is still down.
        Play.Stage.Input.Press(WindowOf(7, 9));
        Play.Step();
        Play.Stage.Input.Move(WindowOf(11, 9));
        Play.Step();
        Assert.NotEqual(states[1], State());

        Play.Stage.Keyboard.Press(EditKey.Undo);
        // The finger moves on after the undo, and this may not lay any more stones.
        Play.Stage.Input.Move(WindowOf(15, 9));
        Play.Step();
        Play.Stage.Input.Release();
        Play.Wait(seconds: .5);
        Assert.Equal(states[1], State());
        // The next step back must be the tree. A row that had left a step behind would use up this
        // tap, and the layout would still be states[1].
        Tap("UndoButton");
        Assert.Equal(states[0], State());
        AssertNothingIsLost();
    }

    /// <summary>The tree is held over the fountain, and a bench already stands where it came from.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_piece_returns_though_another_one_has_taken_its_place(bool isPutDown)
    {
        Tap("EditButton");
        Put("LittleTree", 8, 8);
        Put("Bench1", 14, 8);
        Put("Bench1", 18, 8);
        var before = State();
        var tree = Play.Find("LittleTree").Get<FurnitureGameObject>();
        // It does not matter which bench comes first, because State tells pieces of one kind apart
        // by their cells alone.
        FurnitureGameObject[] benches = [.. Play.Find("Park").GetBelow<FurnitureGameObject>().Where(static piece => piece.Id == Furniture.Id.Bench1)];
        Drag(tree, 13, 13);
        Drag(benches[0], 8, 8);
        Drag(benches[1], 6, 4);
        // The first bench had room at 8, 8 and was put down when the next one was taken up. The
        // tree has none over the fountain and stays in the hand together with the second bench.
        Assert.Equal([tree, benches[1]], Selected);
        Assert.NotEqual(before, State());
        if (isPutDown)
            Tap("EditOldBoxConfirmContextMenu/Container/Confirm");

        // One press must undo all three moves, as the tree can only return to 8, 8 if the first
        // bench leaves it.
        Play.Stage.Keyboard.Press(EditKey.Undo);
        Play.Wait(seconds: .5);
        Assert.Equal(before, State());
        AssertNothingIsLost();

        void Put(string name, int x, int y)
        {
            Tap($"{name}Card");
            DragTo(x, y);
            Tap("EditFlippableFurnitureContextMenu/Container/Confirm");
        }

        void Drag(Editable thing, int x, int y)
        {
            Play.Paint();
            var from = PixelOf(thing);
            // The finger starts on a pixel of the piece, not at its position, so the end is
            // shifted by the same distance. With the piece at 100, 100, the pixel at 110, 80 and
            // the goal at 300, 200, the finger is lifted at 310, 180.
            Play.Drag(from, from + WindowOf(x, y) - Play.Get<MainCamera>().Camera.WorldToWindow(thing.Object.WorldPosition));
            Play.Wait(seconds: .3);
        }
    }

    [Fact]
    public void A_piece_on_its_way_comes_back_as_the_open_tab_shows_it_and_still_arrives()
    {
        // The record is kept from the start, since the game object is looked up anew after the
        // piece has been put away and brought back.
        var record = Play.Application.Get<Furniture>().InInventory.Single(piece => piece.Id == Furniture.Id.LittleTree);
        Tap("EditButton");
        Tap("LittleTreeCard");
        DragTo(8, 8);
        Tap("EditFlippableFurnitureContextMenu/Container/Confirm");
        ClickTree();
        DragTo(12, 8);
        Tap("EditFlippableFurnitureContextMenu/Container/Confirm");
        ClickTree();
        Tap("EditFlippableFurnitureContextMenu/Container/OldBox");
        Assert.Equal(ItemStatus.InInventory, record.Status);

        Tap("<word=Tiles>");
        // The first undo takes the tree out of the box to 12, 8, the second moves it to 8, 8.
        for (var steps = 0; steps < 2; steps++)
        {
            Tap("UndoButton");
            Assert.False(Play.Find("LittleTree").GetBelow<DeliveryProgress>().Single().IsShown);
            ClickTree();
            // While the tab of the tiles is open, a tap on the tree takes up the floor instead.
            // Confirming that unmoved floor adds no step, or the second undo would not reach the
            // tree.
            Assert.IsType<TileGameObject>(Selected.Single());
            Tap("EditTileContextMenu/Container/Confirm");
        }
        Assert.Equal((8, 8), CellOf(record));

        Tap("<word=Furniture>");
        Assert.True(Play.Find("LittleTree").GetBelow<DeliveryProgress>().Single().IsShown);
        // Undoing neither completes nor cancels the delivery: it is still open here and arrives
        // once the calendar has moved on by a day.
        Assert.False(record.IsDelivered);
        Play.Calendar.Advance(TimeSpan.FromDays(1));
        Play.Wait(seconds: 1.1);
        Assert.True(record.IsDelivered);

        void ClickTree()
        {
            Play.Paint();
            Play.TapAt(PixelOf(Play.Find("LittleTree").Get<FurnitureGameObject>()));
            Play.Wait(seconds: .5);
        }
    }

    /// <summary>
    /// Describes the layout as one line of kinds and cells for placed furniture, fences and floors.
    /// The entries are sorted, so a piece that was removed and put back does not change the text by
    /// its position in the collection. Two pieces of one kind that exchange cells give the same
    /// text, and a turned piece is not noticed, so tests that care about either must check it
    /// themselves.
    /// </summary>
    private string State() => string.Join(' ', Play.Application.Get<Furniture>().Placed.Values.Select(static piece => $"{piece.Id} {piece.WorldCellIndex}")
        .Concat(Play.Application.Get<Fence>().Placed.Values.Select(static fence => $"{fence.Id} {fence.WorldCellIndex}"))
        .Concat(Play.Application.Get<Tile>().Placed.Values.Select(static tile => $"{tile.Id} {tile.WorldCellIndex}"))
        .Order());
}
