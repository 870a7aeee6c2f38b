using System.Numerics;
using Engine;
using Player;
using R3;
using SkiaSharp;
using Vesk.Event;
using Vesk.Isometric;
using Vesk.Localize;
using Vesk.Touch;
using Vesk.Tutorial;
using Vesk.UI;
using Step = Vesk.Tutorial.TutorialManager.Tutorial;

namespace Brambleway.Tests;

/// <summary>The player arranges a yard with a lawn, with some things in the inventory.</summary>
public sealed class EditorTests : IDisposable
{
    private ScenePlayer play = new();

    public EditorTests()
    {
        var things = play.Application;
        things.Get<Furniture>().Give(Furniture.Id.Bench1, Furniture.Id.Bench1, Furniture.Id.LittleTree);
        things.Get<Fence>().Give(Enumerable.Repeat(Fence.Id.Brick, 6));
        new Gardener(things).Put(Furniture.Id.Fountain, 12, 12);
        Open();
    }

    /// <summary>What was selected last.</summary>
    private Editable Held => Selected.Last();

    private IEnumerable<Editable> Selected =>
        play.Get<SelectSubject>().Selected.Select(thing => thing.TryGet<Editable>()).OfType<Editable>();

    [Fact]
    public void The_editor_opens_on_what_is_selected_in_the_park()
    {
        var fountain = play.Find("Fountain").Get<FurnitureGameObject>();
        play.TapAt(PixelOf(fountain));
        play.Wait(seconds: .5);
        Tap("EditableContextMenu/Container/Edit");
        Assert.Equal(SubScene.Scene.BaseEditor, play.Get<SubScene>().Current);
        Assert.Equal([fountain], Selected);
    }

    [Fact]
    public void The_place_button_says_when_there_is_no_room()
    {
        Tap("EditButton");
        Tap("Bench1Card");
        var button = (RoundButton)play.Find("EditFlippableFurnitureContextMenu/Container/Confirm");
        var fountain = play.Find("Fountain").Get<FurnitureGameObject>().WorldCellIndex;
        Held.Translator.Translate(fountain);
        play.Step(2);
        Assert.Equal((true, "<word=NoRoom>"), (button.LooksOff, button.Caption));
        Held.Translator.Translate((fountain.x, fountain.y - 12));
        play.Step(2);
        Assert.Equal((false, "<word=PutDown>"), (button.LooksOff, button.Caption));
        Held.Translator.Translate(play.Get<IceCreamStand>().WorldCellIndex);
        play.Step(2);
        Assert.True(button.LooksOff);
    }

    /// <summary>Otherwise it would meet what stands in the park behind the menu.</summary>
    [Fact]
    public void A_tap_between_the_buttons_of_a_menu_keeps_the_selection()
    {
        Tap("EditButton");
        Tap("Bench1Card");
        var (held, buttons) = (Held, play.Find("EditFlippableFurnitureContextMenu/Container"));
        play.TapAt((PixelOf("Flip") + PixelOf("Confirm")) / 2);
        Assert.Equal([held], Selected);

        Vector2 PixelOf(string button) => play.PixelOf(buttons.Find(button).Get<HitArea>());
    }

    [Fact]
    public void The_second_of_two_clicks_into_the_editor_hits_nothing_on_its_panel()
    {
        var button = play.PixelOf(play.Find("EditButton").Get<HitArea>());
        play.TapAt(button);

        // The title of another page passes by.
        play.Wait(seconds: .07);
        play.TapAt(button);
        play.Wait(seconds: .5);
        Assert.Empty(Selected);
        Assert.IsType<FurnitureTab>(play.Get<BaseEditor>().CurrentTab);
    }

    [Fact]
    public void A_piece_is_taken_out_dragged_flipped_and_put_down()
    {
        var furniture = play.Application.Get<Furniture>();
        Tap("EditButton");
        var card = play.PixelOf(play.Find("Bench1Card").Get<HitArea>());
        play.Drag(card, card + new Vector2(90, 0));
        Assert.Empty(play.Get<SelectSubject>().Selected);
        play.Wait(seconds: .5);
        play.Tap("Bench1Card");
        play.TapAt(card);
        play.Wait(seconds: .5);
        play.Paint();
        var bench = (FurnitureGameObject)Held;
        Assert.Equal(3, furniture.InInventory.Count);
        AssertNothingIsLost();

        DragTo(12, 12);
        Assert.False(bench.IsPlacable());
        Assert.True(IsRed(bench));
        play.Audio.Played.Clear();
        var wasTranslating = false;
        bench.Translator.OnTranslate += _ => wasTranslating = bench.IsTranslating();
        DragTo(12, 4);
        Assert.True(bench.IsPlacable());
        Assert.False(IsRed(bench));
        Assert.False(bench.IsTranslating());
        Assert.True(wasTranslating);
        Assert.InRange(play.Audio.Played.Count(sound => sound == "tick"), 3, 7);

        var before = Look(bench);
        Tap("EditFlippableFurnitureContextMenu/Container/Flip");
        Assert.NotEqual(before, Look(bench));
        Tap("EditFlippableFurnitureContextMenu/Container/Flip");
        Assert.Equal(before, Look(bench));

        Tap("EditFlippableFurnitureContextMenu/Container/Flip");
        Tap("EditFlippableFurnitureContextMenu/Container/Confirm");
        Assert.True(bench.Data.IsFlipped);
        Assert.Equal(2, furniture.InInventory.Count);
        Assert.Same(bench.Data, furniture.Placed[bench.InstanceId]);
        Assert.True(play.Get<BaseEditor>().IsShowing);
        Tap("DoneButton");
        using var next = new ScenePlayer(dataFolder: play.DataFolder);
        next.Application.Get<GameDataLoader>().Load();
        Assert.True(next.Application.Get<Furniture>().Placed.ContainsKey(bench.InstanceId));
    }

    [Theory]
    [InlineData(540, 960, 270, 500)]
    [InlineData(1600, 900, 1500, 500)]
    [InlineData(1600, 900, 100, 700)]
    public void A_card_that_is_dragged_out_of_the_panel_brings_its_piece_out_under_the_pointer(int width, int height, int x, int y)
    {
        play.Stage.View.Resize(width, height);
        Tap("EditButton");
        var card = play.PixelOf(play.Find("LittleTreeCard").Get<HitArea>());
        var goal = new Vector2(x, y);
        play.Drag(card, goal);
        Assert.Equal("LittleTree", Held.Object.Name);
        Assert.InRange(Vector2.Distance(goal, play.Get<MainCamera>().Camera.WorldToWindow(Held.Object.WorldPosition)), 0, 30);

        // The finger is up.
        var place = Held.Object.WorldPosition;
        play.Stage.Input.Move(card);
        play.Wait(seconds: .5);
        Assert.Equal(place, Held.Object.WorldPosition);
        AssertNothingIsLost();
    }

    [Fact]
    public void A_drag_that_begins_beside_the_piece_in_the_hand_moves_the_piece_and_not_the_view()
    {
        Tap("EditButton");
        Tap("LittleTreeCard");
        var (view, place, camera) = (play.Get<MainCamera>().Object.Position, Held.Object.WorldPosition, play.Get<MainCamera>().Camera);
        var extent = Held.TouchSelectableSpriteRenderer.WorldExtent;
        var beside = camera.WorldToWindow(new(extent.Right + .3f, extent.Middle.Y));
        play.Drag(beside, beside + new Vector2(0, -80));
        Assert.Equal(view, play.Get<MainCamera>().Object.Position);
        Assert.NotEqual(place, Held.Object.WorldPosition);

        var far = beside + new Vector2(80, 0);
        play.Drag(far, far + new Vector2(0, 80));
        Assert.NotEqual(view, play.Get<MainCamera>().Object.Position);
    }

    [Fact]
    public void A_drag_takes_up_the_furniture_under_it_and_puts_down_what_was_selected()
    {
        Tap("EditButton");
        Tap("LittleTreeCard");
        Click(20, 4);
        var (tree, camera) = (Held, play.Get<MainCamera>());
        var fountain = play.Find("Fountain").Get<FurnitureGameObject>();
        var (view, pixel, way) = (camera.Object.Position, PixelOf(fountain), WindowOf(16, 16) - WindowOf(12, 12));
        var cell = fountain.TranslatorIsoCellIndex;
        play.Drag(pixel, pixel + way);
        play.Wait(seconds: .5);
        Assert.Equal(view, camera.Object.Position);
        Assert.Equal([fountain], Selected);
        Assert.Equal((cell.x + 4, cell.y + 4), (fountain.TranslatorIsoCellIndex.x, fountain.TranslatorIsoCellIndex.y));
        Assert.False(tree.IsNew);

        // What has no room yet waits for it.
        Tap("EditFlippableFurnitureContextMenu/Container/Confirm");
        Tap("Bench1Card");
        var bench = Held;
        bench.Translator.Translate(fountain.WorldCellIndex);
        play.Drag(PixelOf(tree), PixelOf(tree) + new Vector2(0, -40));
        Assert.Equal([bench, tree], Selected);
        AssertNothingIsLost();
        Tap("DoneButton");

        // A floor is ground.
        Tap("EditButton");
        play.Drag(WindowOf(7, 7), WindowOf(9, 9));
        Assert.NotEqual(view, camera.Object.Position);
        Assert.Empty(Selected);
        AssertNothingIsLost();
    }

    [Fact]
    public void Enter_keeps_a_piece_without_room_in_the_hand()
    {
        Tap("EditButton");
        Tap("Bench1Card");
        var bench = Held;
        bench.Translator.Translate(play.Find("Fountain").Get<FurnitureGameObject>().WorldCellIndex);
        play.Stage.Keyboard.Press(EditKey.Enter);
        play.Wait(seconds: .5);
        Assert.Equal([bench], Selected);
        Tap("EditFlippableFurnitureContextMenu/Container/Confirm");
        Assert.Empty(Selected);
        AssertNothingIsLost();
    }

    [Theory]
    [InlineData(1600, 900, 540, 960)]
    [InlineData(540, 960, 1600, 900)]
    public void A_piece_that_is_dragged_while_the_window_is_resized_stays_where_it_is_and_in_view(int width, int height, int newWidth, int newHeight)
    {
        play.Stage.View.Resize(width, height);
        Tap("EditButton");
        Tap("LittleTreeCard");
        Click(20, 4);
        var (tree, pixel) = (Held, PixelOf(Held));
        play.Stage.Input.Press(pixel);
        play.Stage.Input.Move(pixel + new Vector2(0, -60));
        play.Wait(seconds: .2);
        var cell = tree.TranslatorWorldCellIndex;
        play.Stage.View.Resize(newWidth, newHeight);
        play.Stage.Input.Move(new(5, 5));
        play.Wait(seconds: 1.5);
        play.Stage.Input.Release();
        play.Wait(seconds: .5);
        Assert.Equal((tree, cell), (Held, tree.TranslatorWorldCellIndex));
        Assert.True(tree.HasRoom());
        Assert.True(play.Get<MainCamera>().Camera.Sight.Contains(tree.GetSpriteCenter()));
    }

    [Fact]
    public void The_place_button_keeps_its_place_and_Enter_does_the_same()
    {
        Tap("EditButton");
        Tap("Bench1Card");
        var (bench, place) = (Held, PlaceOf("EditFlippableFurnitureContextMenu"));
        var stand = play.Get<IceCreamStand>();
        stand.ForceSelect();
        play.Wait(seconds: .5);
        Assert.Equal(play.Stage.View.Size.X / 2, PlaceOf("EditConfirmContextMenu").X);
        play.Stage.Keyboard.Press(EditKey.Enter);
        play.Wait(seconds: .5);
        Assert.Empty(Selected);
        Assert.False(bench.IsNew);
        Tap("<word=Tiles>");
        Click(8, 8);
        Assert.Equal(place, PlaceOf("EditTileContextMenu"));

        Vector2 PlaceOf(string menu) => Vector2.Round(play.PixelOf(play.Find($"{menu}/Container/Confirm").Get<HitArea>()));
    }

    [Fact]
    public void Keys_turn_the_selected_piece_and_put_it_away()
    {
        Tap("EditButton");
        Tap("Bench1Card");
        var bench = (FurnitureGameObject)Held;
        play.Stage.Keyboard.Press(EditKey.Right);
        Assert.True(bench.IsFlipped);
        play.Stage.Keyboard.Press(EditKey.Delete);
        play.Wait(seconds: .5);
        Assert.Empty(Selected);
        Assert.Equal(3, play.Application.Get<Furniture>().InInventory.Count);
    }

    /// <summary>For furniture it would look like a second piece.</summary>
    [Fact]
    public void Only_a_floor_or_a_fence_shows_where_the_next_click_lays_it()
    {
        var preview = play.Find(nameof(SpotPreview)).Find("Sprite").Get<Picture>();
        Tap("EditButton");
        Tap("Bench1Card");
        PointAt(7, 7);
        Assert.False(preview.On);
        Tap("EditFlippableFurnitureContextMenu/Container/OldBox");
        Tap("<word=Fences>");
        Tap("BrickCard");
        PointAt(7, 7);
        Assert.True(preview.On);
        var before = preview.Sprite;
        Tap("EditFenceContextMenu/Container/Flip");
        PointAt(7, 7);
        Assert.Same(Held.TouchSelectableSpriteRenderer.Sprite, preview.Sprite);
        Assert.NotSame(before, preview.Sprite);
        var place = preview.Object.WorldPosition;
        Click(7, 7);
        play.Wait(seconds: .5);
        Assert.InRange(Vector2.Distance(place, Held.TouchSelectableSpriteRenderer.Object.WorldPosition), 0, .35f);

        void PointAt(int x, int y)
        {
            play.Stage.Input.Move(WindowOf(x, y));
            play.Wait(seconds: .2);
        }
    }

    [Fact]
    public void No_tab_opens_while_the_panel_slides_away_from_a_piece_in_the_hand()
    {
        Tap("EditButton");
        play.Tap("LittleTreeCard");
        play.Step(6);
        play.Tap("<word=Fences>");
        play.Wait(seconds: .5);
        Assert.False(Held.IsLock);
    }

    [Fact]
    public void An_item_on_a_blocked_cell_returns_to_its_previous_one()
    {
        var furniture = play.Application.Get<Furniture>();
        Tap("EditButton");
        Tap("LittleTreeCard");
        DragTo(12, 12);
        Tap("EditFlippableFurnitureContextMenu/Container/Confirm");
        Assert.Equal(3, furniture.InInventory.Count);

        var fountain = play.Application.Get<FurnitureGameObjectList>().PlacedIn(MyArea.Id.Default).Single();
        var place = fountain.Object.WorldPosition;
        play.TapAt(PixelOf(fountain));
        DragTo(60, 12);
        Tap("DoneButton");
        Assert.Equal(place, fountain.Object.WorldPosition);
        Assert.Equal(SKColors.White, fountain.TouchSelectableSpriteRenderer.Tint);
        Assert.Equal(SubScene.Scene.World, play.Get<SubScene>().Current);
        AssertNothingIsLost();

        Tap("EditButton");
        Tap("LittleTreeCard");
        DragTo(12, 12);
        fountain.ForceSelect();
        fountain.Translator.Translate(fountain.TranslatorWorldCellIndex with { x = -400 });
        Tap("DoneButton");
        AssertNothingIsLost();
    }

    [Fact]
    public void Each_selected_item_shows_whether_it_can_be_placed()
    {
        Tap("EditButton");
        Tap("LittleTreeCard");
        DragTo(20, 4);
        var tree = Held;
        var fountain = play.Application.Get<FurnitureGameObjectList>().PlacedIn(MyArea.Id.Default).Single();
        play.TapAt(PixelOf(fountain));
        DragTo(10, -3);
        Assert.Equal([(tree, false), (fountain, true)], Marked());
        play.TapAt(PixelOf(fountain));
        Assert.Equal([(tree, false)], Marked());

        (Editable Thing, bool IsRed)[] Marked() =>
        [
            .. new[] { tree, fountain }.SelectMany(thing => thing.Object.GetBelow<EditGridTile>()
                .Select(mark => (thing, IsRed(mark.Object.Find("Ground").Get<Picture>())))).Distinct(),
        ];
    }

    [Fact]
    public void The_first_tutorial_is_to_put_down_a_mat()
    {
        play.Application.Get<Furniture>().Give(Furniture.Id.GreenMat);
        var tutorials = play.Application.Get<TutorialManager>();
        var reported = play.RecordEvents();
        tutorials.StartTutorialSequence(TutorialManager.Sequence.Welcome);
        tutorials.Step(Step.ClickEditButton);
        foreach (var (tapped, next) in new[]
        {
            ("EditButton", Step.ClickGreenMat),
            ("Bench1Card", Step.ClickGreenMat),
            ("GreenMatCard", Step.ClickPlaceButton),
            ("DoneButton", Step.ClickPlaceButton),
            ("EditFlippableFurnitureContextMenu/Container/OldBox", Step.ClickGreenMat),
            ("GreenMatCard", Step.ClickPlaceButton),
        })
        {
            Tap(tapped);
            Assert.Equal(next, tutorials.CurrentTutorial);
        }
        DragTo(12, 12);
        Tap("EditFlippableFurnitureContextMenu/Container/Confirm");
        Assert.Equal(Step.ClickGreenMat, tutorials.CurrentTutorial);
        Tap("GreenMatCard");
        Tap("EditFlippableFurnitureContextMenu/Container/Confirm");
        Tap("DoneButton");
        Assert.Equal((Step.Great, SubScene.Scene.World), (tutorials.CurrentTutorial, play.Get<SubScene>().Current));
        Assert.Contains("done_tutorial_place_green_mat", reported.Select(sent => sent.Name));
    }

    [Fact]
    public void Closing_the_window_keeps_what_is_confirmed_and_puts_the_rest_back()
    {
        var furniture = play.Application.Get<Furniture>();
        Tap("EditButton");
        Tap("Bench1Card");
        DragTo(12, 4);
        Tap("EditFlippableFurnitureContextMenu/Container/Confirm");
        Tap("Bench1Card");
        DragTo(12, 2);
        play.TapAt(PixelOf(play.Application.Get<FurnitureGameObjectList>().PlacedIn(MyArea.Id.Default).First()));
        DragTo(20, 20);
        var (placed, waiting) = (Records(furniture.Placed.Values), Records(furniture.InInventory));
        play.Stage.Tell(ApplicationEvent.Quitting);
        using (var earlier = play)
        {
            play = new(dataFolder: earlier.DataFolder);
            play.Application.Get<GameDataLoader>().Load();
            Open();
            furniture = play.Application.Get<Furniture>();
            Assert.Equal((placed, waiting), (Records(furniture.Placed.Values), Records(furniture.InInventory)));
            AssertNothingIsLost();
        }

        static string Records(IEnumerable<Furniture.Data> records) => string.Join('\n', records
            .OrderBy(record => record.instanceId)
            .Select(record => $"{record.instanceId} {record.id} {(record.status == Furniture.Status.Placed ? record.worldCellIndex : default)}"));
    }

    [Fact]
    public void A_new_piece_comes_to_the_free_spot_nearest_to_the_middle_of_the_view()
    {
        play.Get<MainCamera>().Focus(play.Find("Fountain").Get<Editable>().GetSpriteCenter());
        Tap("EditButton");
        Tap("LittleTreeCard");
        Assert.True(Held.IsPlacable());
        Assert.InRange(Vector2.Distance(Held.GetSpriteCenter(), play.Get<MainCamera>().Object.Position), 1, 4);
    }

    [Fact]
    public void A_click_puts_the_piece_in_the_hand_there_and_neither_selects_nor_loses_anything()
    {
        Tap("EditButton");
        Tap("Bench1Card");
        var bench = Held;
        Click(14, 6);
        Assert.Equal([bench], Selected);
        Assert.InRange(Vector2.Distance(WindowOf(14, 6), play.Get<MainCamera>().Camera.WorldToWindow(MiddleOf(bench))), 0, 25);
        Tap("EditFlippableFurnitureContextMenu/Container/Confirm");
        Assert.False(bench.IsNew);

        // Now it is one of the placed pieces: a click beside it ends the selection.
        play.TapAt(PixelOf(bench));
        Click(10, 6);
        Assert.Empty(Selected);
        AssertNothingIsLost();
    }

    [Fact]
    public void Clicks_lay_floors_over_the_lawn_which_goes_into_the_inventory()
    {
        var tiles = play.Application.Get<Tile>();
        tiles.Give(Enumerable.Repeat(Tile.Id.Stone, 4));
        var size = tiles.Placed.Count;
        Tap("EditButton");
        Tap("<word=Tiles>");
        Tap("StoneCard");
        Assert.Equal("<word=PutDown>", ((RoundButton)play.Find("EditTileContextMenu/Container/Confirm")).Caption);
        foreach (var x in new[] { 7, 9, 11 })
            Click(x, 9);
        Assert.Equal((2, size), (CountOf(Tile.Id.Stone), tiles.Placed.Count));
        AssertNothingIsLost();
        Tap("EditTileContextMenu/Container/Confirm");
        Assert.Equal((3, size), (CountOf(Tile.Id.Stone), tiles.Placed.Count));
        Assert.Equal([(6, 8), (8, 8), (10, 8)], tiles.Placed.Values.Where(tile => tile.id == Tile.Id.Stone).Select(CellOf).Order());

        // The lawn's card comes behind the others, though it is the older kind.
        Assert.Equal((0, 1), (play.Find("StoneCard").SiblingIndex, play.Find("SummerGrassCard").SiblingIndex));
        Tap("StoneCard");
        Click(13, 9);
        play.Stage.Input.PressBack();
        play.Wait(seconds: .5);
        Assert.Equal(3, CountOf(Tile.Id.Stone));
        Assert.Empty(Selected);
        AssertNothingIsLost();

        int CountOf(Tile.Id id) => tiles.Placed.Values.Count(tile => tile.id == id);
    }

    [Fact]
    public void A_drag_lays_a_row_of_floors_or_fences()
    {
        var (tiles, fences) = (play.Application.Get<Tile>(), play.Application.Get<Fence>());
        tiles.Give(Enumerable.Repeat(Tile.Id.Stone, 8));
        var view = play.Get<MainCamera>().Object.Position;
        Tap("EditButton");
        Tap("<word=Tiles>");
        Tap("StoneCard");
        play.Drag(WindowOf(7, 9), WindowOf(17, 9));
        Tap("DoneButton");
        Assert.Equal(
            [(6, 8), (8, 8), (10, 8), (12, 8), (14, 8), (16, 8)],
            tiles.Placed.Values.Where(tile => tile.id == Tile.Id.Stone).Select(CellOf).Order());

        // The right button moves the view meanwhile.
        Tap("EditButton");
        Tap("<word=Tiles>");
        Tap("StoneCard");
        play.Stage.Input.Pan(WindowOf(12, 12), WindowOf(12, 14));
        Assert.NotEqual(view, play.Get<MainCamera>().Object.Position);
        Assert.False(Held.IsAimed);
        play.Stage.Input.Pan(WindowOf(12, 14), WindowOf(12, 12));
        Tap("EditTileContextMenu/Container/OldBox");

        Tap("<word=Fences>");
        Tap("BrickCard");
        var before = fences.Placed.Keys.ToHashSet();

        // In the middle of a cell, the finger would be between two places of a fence, which is two cells long.
        play.Drag(WindowOf(8.2f, 6), WindowOf(14.2f, 6));
        Tap("DoneButton");
        var row = fences.Placed.Values.Where(fence => !before.Contains(fence.instanceId)).ToArray();
        var first = row.Min(fence => CellOf(fence).X);
        Assert.InRange(first, 7, 8);
        Assert.Equal([first, first + 2, first + 4, first + 6], row.Select(fence => CellOf(fence).X).Order());
        Assert.All(row, fence => Assert.Equal((6, true), (CellOf(fence).Y, fence.IsFlipped)));
        Assert.InRange(Vector2.Distance(view, play.Get<MainCamera>().Object.Position), 0, .01f);
        AssertNothingIsLost();
    }

    [Fact]
    public void Ctrl_Z_takes_back_one_gesture_after_the_other()
    {
        var tiles = play.Application.Get<Tile>();
        tiles.Give(Enumerable.Repeat(Tile.Id.Stone, 8));
        var fountain = play.Find("Fountain").Get<FurnitureGameObject>();
        List<string> states = [State()];
        Tap("EditButton");
        Click(13, 13);
        Assert.Equal([fountain], Selected);
        DragTo(16, 16);
        play.Wait(seconds: .5);
        Tap("EditFlippableFurnitureContextMenu/Container/Confirm");
        states.Add(State());
        Tap("LittleTreeCard");
        DragTo(12, 12);
        Tap("EditFlippableFurnitureContextMenu/Container/Confirm");
        states.Add(State());
        Tap("<word=Tiles>");
        Tap("StoneCard");
        play.Drag(WindowOf(7, 9), WindowOf(13, 9));
        Tap("EditTileContextMenu/Container/Confirm");
        Click(10, 6);
        Tap("EditTileContextMenu/Container/SelectAll");
        Tap("EditOldBoxConfirmContextMenu/Container/OldBox");
        Assert.Empty(tiles.Placed);

        // The row, and the last tile of it that was in the hand.
        Undo(3);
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
                play.Stage.Keyboard.Press(EditKey.Undo);
                play.Wait(seconds: .5);
            }
        }

        string State() => string.Join(' ', play.Application.Get<Furniture>().Placed.Values
            .Select(piece => $"{piece.id} {piece.worldCellIndex}").Concat(tiles.Placed.Values.Select(tile => $"{tile.id} {tile.worldCellIndex}")).Order());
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
        play.TapAt(PixelOf(play.Find("Fountain").Get<FurnitureGameObject>()));
        play.Wait(seconds: .5);
        play.TapRecycle();
        Tap("RecycleDialog/Container/Panel/Answers/OriginCoin");
        Assert.Equal([Furniture.Id.Fountain], play.Application.Get<Furniture>().Deleted.Values.Select(piece => piece.id));

        Tap("UndoButton");
        Assert.False(play.Application.Get<Furniture>().IsPlaced(Furniture.Id.LittleTree));
        Assert.Null(play.Find("EditorUndo").FindActive("UndoButton"));
    }

    [Fact]
    public void Undo_after_a_row_takes_back_the_tile_in_the_hand_and_then_the_row()
    {
        play.Stage.View.Resize(1280, 800);
        play.Get<MainCamera>().Focus(Isometric.PositionOf(Yard.Of(MyArea.Id.Default).Center) - new Vector2(0, 3));
        play.Wait(seconds: .5);
        var (tiles, points) = (play.Application.Get<Tile>(), play.Application.Get<DecorPoints.Persistence>());
        tiles.Give(Enumerable.Repeat(Tile.Id.Stone, 4));
        Tap("EditButton");
        Tap("<word=Tiles>");
        Tap("StoneCard");
        play.Drag(WindowOf(7, 9), WindowOf(13, 9));
        play.Wait(seconds: 1);
        var gained = points.Value;
        Assert.Equal(3, StonesLaid());
        Tap("UndoButton");
        Assert.Equal((3, gained), (StonesLaid(), points.Value));
        Assert.Empty(Selected);
        Tap("UndoButton");
        Assert.Equal(0, StonesLaid());
        AssertNothingIsLost();

        int StonesLaid() => tiles.Placed.Values.Count(tile => tile.id == Tile.Id.Stone);
    }

    /// <summary>The row ends at the fountain on one side, and at the border of the yard on the other.</summary>
    [Fact]
    public void A_tap_on_a_ghost_lays_the_row_up_to_it()
    {
        var fences = play.Application.Get<Fence>();
        Tap("EditButton");
        Tap("<word=Fences>");
        Tap("BrickCard");
        DragTo(11, 6);
        var ghosts = play.Find("FencePlaceHelper").GetBelow<PlaceGhost>().ToArray();
        Assert.Equal([(-2, 0), (-2, 1), (-2, 2), (2, 0)], ghosts.Select(ghost => (ghost.Way.y, ghost.Index)));
        Assert.Equal("<word=GhostsLayRows>", Hint());
        var third = ghosts[2].Object;
        var place = third.WorldPosition;
        var placed = fences.Placed.Count;
        play.TapAt(PixelOf(third.Find("Sprite").Get<Picture>()));
        play.Wait(seconds: .5);

        Assert.Equal(placed + 3, fences.Placed.Count);
        Assert.Equal(place, Held.Object.WorldPosition);
        Tap("EditFenceContextMenu/Container/Confirm");
        Assert.Equal(placed + 4, fences.Placed.Count);
        AssertNothingIsLost();

        Tap("BrickCard");
        DragTo(6, 18);
        Assert.Equal(2, play.Find("FencePlaceHelper").GetBelow<PlaceGhost>().Count());
        Assert.Null(Hint());

        string? Hint() => ((Label?)play.Find("EditFenceContextMenu").FindActive(nameof(EditorHint))?.Find("Line/Words"))?.Text;
    }

    /// <summary>Fences are much higher than their cells: the ground under most of their pixels is that of another row.</summary>
    [Theory]
    [InlineData(Fence.Id.SquareBush, false)]
    [InlineData(Fence.Id.SquareBush, true)]
    [InlineData(Fence.Id.WoodBasic, true)]
    [InlineData(Fence.Id.Private, false)]
    public void Every_pixel_of_a_ghost_belongs_to_a_ghost_that_is_drawn_there(Fence.Id kind, bool isFlipped)
    {
        play.Application.Get<Fence>().Give(Enumerable.Repeat(kind, 6));
        Tap("EditButton");
        Tap("<word=Fences>");
        Tap($"{kind}Card");
        DragTo(8, 8);
        if (isFlipped)
            Tap("EditFenceContextMenu/Container/Flip");
        var camera = play.Get<MainCamera>().Camera;
        var ghosts = play.Find("FencePlaceHelper").GetBelow<PlaceGhost>().Select(ghost => ghost.Object.Find("Sprite").Get<Picture>()).ToArray();
        Assert.True(ghosts.Length >= 4);
        var all = ghosts.Aggregate(Area.Nothing, (area, ghost) => area.Union(ghost.WorldExtent));
        for (var x = all.Left; x < all.Right; x += .11f)
        {
            for (var y = all.Bottom; y < all.Top; y += .07f)
            {
                var drawn = ghosts.Where(ghost => ghost.Covers(ghost.Object.FromWorld(new(x, y)))).Select(ghost => ghost.Object).ToArray();
                var touched = play.Stage.Input.AreaAt(camera.WorldToWindow(new(x, y)))?.Object;
                if (drawn.Length > 0 && touched?.GetAbove<Editable>() != Held)
                    Assert.Contains(touched, drawn);
            }
        }
    }

    [Fact]
    public void All_tiles_of_a_yard_are_put_away_together()
    {
        var tiles = play.Application.Get<Tile>();
        var count = tiles.All.Count;
        Tap("EditButton");
        Tap("<word=Tiles>");
        play.TapAt(new(270, 600));
        play.Wait(seconds: .5);
        Tap("EditTileContextMenu/Container/SelectAll");
        Assert.Equal(tiles.Placed.Count, play.Get<SelectSubject>().Selected.Count);
        Tap("EditOldBoxConfirmContextMenu/Container/OldBox");
        Assert.Equal((0, count), (tiles.Placed.Count, tiles.InInventory.Count));
        Tap("SummerGrassCard");
        Assert.IsType<TileGameObject>(Held);
        AssertNothingIsLost();
    }

    [Theory]
    [InlineData("SelectAll")]
    [InlineData("FillYard")]
    public void A_tile_that_is_held_outside_all_yards_stands_for_the_first_yard(string button)
    {
        play.Application.Get<Tile>().Give(Tile.Id.SummerGrass);
        Tap("EditButton");
        Tap("<word=Tiles>");
        play.TapAt(new(270, 600));
        play.Wait(seconds: .5);
        Held.Translator.Translate(Held.TranslatorWorldCellIndex with { x = -400 });

        Tap($"EditTileContextMenu/Container/{button}");

        Assert.Equal(button == "SelectAll" ? 169 : 0, Selected.Count());
        AssertNothingIsLost();
    }

    [Fact]
    public void One_tap_paves_a_yard_as_far_as_there_are_tiles_and_room()
    {
        var tiles = play.Application.Get<Tile>();
        tiles.Give(Enumerable.Repeat(Tile.Id.Stone, 5));
        Tap("EditButton");
        Tap("<word=Tiles>");
        play.TapAt(new(270, 600));
        play.Wait(seconds: .5);
        Tap("EditTileContextMenu/Container/SelectAll");
        Tap("EditOldBoxConfirmContextMenu/Container/OldBox");
        Tap("StoneCard");
        Tap("EditTileContextMenu/Container/FillYard");
        Assert.Equal([(Tile.Id.Stone, 5)], tiles.Placed.Values.CountBy(tile => tile.id).Select(kind => (kind.Key, kind.Value)));

        Tap("SummerGrassCard");
        play.Tap("EditTileContextMenu/Container/FillYard");
        AssertNothingIsLost();
        play.Wait(seconds: .5);
        play.Paint();
        Tap("SummerGrass2Card");
        Tap("EditTileContextMenu/Container/FillYard");
        Assert.Equal(169, tiles.Placed.Count);
        AssertNothingIsLost();
    }

    [Fact]
    public void Paving_a_lawn_puts_it_into_the_inventory()
    {
        var tiles = play.Application.Get<Tile>();
        var lawn = tiles.Placed.Count;
        tiles.Give(Enumerable.Repeat(Tile.Id.Stone, 170));
        Tap("EditButton");
        Tap("<word=Tiles>");
        Tap("StoneCard");
        Tap("EditTileContextMenu/Container/FillYard");
        Assert.Equal((169, 1 + lawn), (tiles.Placed.Values.Count(tile => tile.id == Tile.Id.Stone), tiles.InInventory.Count));
        AssertNothingIsLost();
        Tap("UndoButton");
        Assert.Null(play.Find("EditorUndo").FindActive("UndoButton"));
        Assert.Equal((lawn, 170), (tiles.Placed.Count, tiles.InInventory.Count));
    }

    /// <summary>The lawn has some daisies, but there are no more tiles of either kind.</summary>
    [Theory]
    [InlineData(null, 0, Language.Id.EmptyListBuyTile)]
    [InlineData(Tile.Id.Stone, 0, Language.Id.PlotIsPaved)]
    [InlineData(Tile.Id.Stone, 26, Language.Id.PlotIsNotYours)]
    public void The_pave_button_says_why_it_lays_nothing_and_leaves_the_tile_in_the_hand(Tile.Id? taken, int cellsAway, Language.Id expected)
    {
        play.Stage.View.Resize(2400, 1000);
        play.Application.Get<Tile>().Give(Enumerable.Repeat(Tile.Id.Stone, 170));
        Tap("EditButton");
        Tap("<word=Tiles>");
        if (taken == null)
        {
            play.TapAt(play.Get<MainCamera>().Camera.WorldToWindow(default));
        }
        else
        {
            Tap("StoneCard");
            Tap("EditTileContextMenu/Container/FillYard");
            play.Wait(seconds: 1);
            Tap("StoneCard");
        }
        play.Wait(seconds: .5);
        var held = Held;
        var isometric = play.Get<Isometric>();
        var cell = isometric.ConvertToIsometricCell(held.TranslatorWorldCellIndex);
        held.Translator.Translate(isometric.ConvertToWorldCell(cell with { x = cell.x + cellsAway }));

        play.Tap("EditTileContextMenu/Container/FillYard");
        play.Wait(seconds: .5);

        var toast = Assert.Single(play.Find("ToastSorting").Children);
        Assert.Equal(play.Application.Get<Language>().GetTranslated(expected), ((Label)toast.FindActive("MessageText")!).Words);
        Assert.Equal([held], Selected);
        AssertNothingIsLost();
    }

    [Fact]
    public void The_tabs_of_the_inventory_stand_still_whatever_they_hold()
    {
        play.Stage.View.Resize(1600, 900);
        play.Application.Get<Tile>().Give(Tile.Id.Stone, Tile.Id.Wood, Tile.Id.Brick, Tile.Id.Cookie, Tile.Id.Yellow, Tile.Id.Dirt, Tile.Id.Snow);
        Tap("EditButton");
        string[] tabs = ["Tiles", "Fences", "Furniture"];
        var before = Places();
        foreach (var tab in tabs)
        {
            Tap($"<word={tab}>");
            Assert.Equal(before, Places());
        }
        play.Get<Shop>().Open();
        play.Wait(seconds: 1);
        play.Application.Get<Furniture>().Give(
            Furniture.Id.Tent, Furniture.Id.YellowSofa, Furniture.Id.RosePot, Furniture.Id.CampFire, Furniture.Id.TennisBall);
        play.Stage.Input.PressBack();
        play.Wait(seconds: 1);
        Assert.NotNull(play.Find("TentCard").FindActive("NewMark"));
        Assert.Equal(before, Places());

        Vector2[] Places() => [.. tabs.Select(tab => play.Find($"<word={tab}>").WorldPosition with { Y = 0 })];
    }

    [Fact]
    public void A_floor_that_is_moved_changes_places_with_the_lawn()
    {
        var tiles = play.Application.Get<Tile>();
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
        Assert.Equal(((12, 8), size), (Place(), tiles.Placed.Count));
        AssertNothingIsLost();
        Tap("UndoButton");
        Assert.Equal(((6, 8), size), (Place(), tiles.Placed.Count));
        AssertNothingIsLost();

        (int X, int Y) Place() => CellOf(tiles.Placed.Values.Single(tile => tile.id == Tile.Id.Stone));
    }

    [Fact]
    public void A_long_piece_turns_on_the_spot_and_makes_room_for_itself()
    {
        play.Application.Get<Furniture>().Give(Furniture.Id.LightGarland);
        Tap("EditButton");
        Tap("LightGarlandCard");
        DragTo(4, 14);
        var (cell, middle) = (Held.TranslatorWorldCellIndex, MiddleOf(Held));
        Tap("EditFlippableFurnitureContextMenu/Container/Flip");
        Assert.InRange(Vector2.Distance(middle, MiddleOf(Held)), 0, 1);
        Tap("EditFlippableFurnitureContextMenu/Container/Flip");
        Assert.Equal(cell, Held.TranslatorWorldCellIndex);

        // Turned there, it would reach over the fence.
        DragTo(1, 12);
        Held.Flip();
        Assert.False(Held.HasRoom());
        Held.Flip();
        Assert.True(Held.HasRoom());
        Tap("EditFlippableFurnitureContextMenu/Container/Flip");
        Assert.True(Held.HasRoom());
    }

    [Fact]
    public void What_was_bought_while_decorating_is_in_view_and_marked_as_new()
    {
        play.Application.Get<Furniture>().Give(
            Furniture.Id.Tent, Furniture.Id.YellowSofa, Furniture.Id.RosePot, Furniture.Id.CampFire, Furniture.Id.TennisBall);
        Tap("EditButton");
        Assert.NotNull(play.Find("TentCard").FindActive("NewMark"));
        Tap("DoneButton");
        Tap("EditButton");
        Assert.Null(play.Find("TentCard").FindActive("NewMark"));
        play.Get<Shop>().Open();
        play.Wait(seconds: 1);
        play.Application.Get<Furniture>().Create(Furniture.Id.GreenMat, diskSave: false);
        play.Stage.Input.PressBack();
        play.Wait(seconds: 1);
        Assert.NotNull(play.Find("GreenMatCard").FindActive("NewMark"));
        Tap("GreenMatCard");
        Assert.Equal(Furniture.Id.GreenMat, ((FurnitureGameObject)Held).Id);
    }

    [Fact]
    public void Whatever_the_player_taps_nothing_is_lost_or_doubled()
    {
        play.Application.Get<Furniture>().Give(Furniture.Id.Tent, Furniture.Id.YellowSofa, Furniture.Id.RockingChair);
        var random = new Random(7);
        var placed = new HashSet<string>();
        play.Application.Get<Furniture.PlaceSubject>().Stream.Subscribe(_ => placed.Add("furniture"));
        play.Application.Get<Fence.PlaceSubject>().Stream.Subscribe(_ => placed.Add("fence"));
        play.Application.Get<Tile.PlaceSubject>().Stream.Subscribe(_ => placed.Add("tile"));
        for (var i = 0; i < 400; i++)
        {
            if (play.Get<SubScene>().Current == SubScene.Scene.World)
                play.Get<BaseEditor>().Open();
            if (i % 100 == 0)
                play.Paint();
            switch (random.Next(4))
            {
                case 0:
                    var kind = Any(play.Find("Park").GetBelow<TouchSelectable>().GroupBy(thing => thing.Tag));
                    play.TapAt(play.PixelOf(Any(kind).Object.Get<HitArea>()));
                    break;
                case 1 when Selected.Any():
                    play.Drag(PixelOf(Any(Selected)), new(random.Next(540), random.Next(960)), seconds: .1);
                    break;
                default:
                    play.TapAt(play.PixelOf(Any(play.Find("Hud").GetBelow<HitArea>().Where(area => area.Object is Touchable))));
                    break;
            }
            play.Step(random.Next(20));
            if (play.Get<OverlayList>().Showing.Count > 0)
                play.Stage.Input.PressBack();
            play.Get<Areas>().Move(Areas.Id.My);
            AssertNothingIsLost();
        }

        Assert.Equal(3, placed.Count);

        T Any<T>(IEnumerable<T> all) => all.ElementAt(random.Next(all.Count()));
    }

    public void Dispose() => play.Dispose();

    private static bool IsRed(Editable thing) => IsRed(thing.TouchSelectableSpriteRenderer);

    private static bool IsRed(Picture picture) => picture.Tint.Red > picture.Tint.Green + 50;

    /// <summary>All that a flip changes.</summary>
    private static string Look(FurnitureGameObject thing) => string.Join('\n', thing.Object.GetBelow<Picture>().Select(picture =>
        $"{picture.Object.Path} {picture.Sprite?.Name} {picture.Object.WorldPosition:F3}")
        .Append($"{thing.IsFlipped} {thing.Object.Get<IsoSpriteSorting>().SorterPositionOffset:F3}"));

    private void Open()
    {
        PlayScene.Open(play.Application);
        play.Wait(seconds: 1.5);

        // The cells that these tests tap lie around the middle of the yard.
        play.Get<MainCamera>().Focus(Isometric.PositionOf(Yard.Of(MyArea.Id.Default).Center));
        play.Paint();
    }

    private void Tap(string path)
    {
        play.Tap(path);
        play.Wait(seconds: .5);
        play.Paint();
    }

    /// <summary>Drags the selected thing to a cell, counted from the front corner of the yard.</summary>
    private void DragTo(int x, int y)
    {
        var cells = Yard.Of(MyArea.Id.Default).Cells;
        var to = Isometric.PositionOf(new((int)(cells.Left + .5f) + x, (int)(cells.Bottom + .5f) + y));
        var camera = play.Get<MainCamera>().Camera;
        var from = PixelOf(Held);
        play.Drag(from, from + camera.WorldToWindow(to) - camera.WorldToWindow(Held.Object.WorldPosition));
        play.Wait(seconds: .2);
    }

    /// <summary>The cell of a record, counted from the front corner of the yard.</summary>
    private (int X, int Y) CellOf<TId>(ItemData<TId> record)
        where TId : struct, Enum
    {
        var (cell, cells) = (play.Get<Isometric>().ConvertToIsometricCell(record.worldCellIndex), Yard.Of(MyArea.Id.Default).Cells);
        return ((int)(cell.x - cells.Left - .5f), (int)(cell.y - cells.Bottom - .5f));
    }

    private void Click(int x, int y)
    {
        play.TapAt(WindowOf(x, y));
        play.Wait(seconds: .5);
        play.Paint();
    }

    /// <summary>Where the middle of a cell is in the window, counted from the front corner of the yard.</summary>
    private Vector2 WindowOf(float x, float y)
    {
        var cells = Yard.Of(MyArea.Id.Default).Cells;
        return play.Get<MainCamera>().Camera.WorldToWindow(Isometric.PositionOf(new(cells.Left + .5f + x, cells.Bottom + .5f + y)));
    }

    private Vector2 MiddleOf(Editable thing) =>
        Isometric.PositionOf(thing.FootprintAt(play.Get<Isometric>().ConvertToIsometricCell(thing.TranslatorWorldCellIndex)).Middle);

    private Vector2 PixelOf(Editable thing) => PixelOf(thing.TouchSelectableSpriteRenderer);

    private Vector2 PixelOf(Picture picture) => play.Get<MainCamera>().Camera.WorldToWindow(picture.WorldExtent.Middle);

    private void AssertNothingIsLost()
    {
        var things = play.Application;
        Check(things.Get<Furniture>(), things.Get<FurnitureGameObjectList>());
        Check(things.Get<Fence>(), things.Get<FenceGameObjectList>());
        Check(things.Get<Tile>(), things.Get<TileGameObjectList>());
    }

    private void Check<TId, TData, TObject>(ItemModel<TId, TData, TObject> model, GameObjectList<TId, TData, TObject> list)
        where TId : struct, Enum
        where TData : ItemData<TId>, new()
        where TObject : ItemGameObject<TId, TData, TObject>
    {
        Assert.Equal(model.All.Keys.Order(), model.Placed.Keys.Concat(model.InInventory.Select(record => record.instanceId)).Order());
        var shown = play.Find("Park").GetBelow<TObject>().ToArray();
        Assert.Equal(shown.Length, shown.DistinctBy(thing => thing.Data).Count());
        Assert.All(shown, thing => Assert.True(thing.IsSelected() || model.Placed.ContainsKey(thing.InstanceId)));
        Assert.Equal(model.Placed.Keys.Order(), list.PlacedIn(MyArea.Id.Default).Select(thing => thing.InstanceId).Order());
        if (play.Get<SelectSubject>().Selected.Count == 0)
        {
            Assert.All(list.PlacedIn(MyArea.Id.Default), thing => Assert.True(thing.IsPlacable(), $"{thing.Object.Name} overlaps"));
            var stored = model.SaveToCloud();
            Assert.All(model.Placed.Values, record => Assert.Equal(Vesk.Util.Util.SerializeObjToString(record), stored[record.instanceId]));
        }
    }
}
