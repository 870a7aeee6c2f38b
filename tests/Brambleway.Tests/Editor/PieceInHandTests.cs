/*
 * Takes pieces into the hand in a running scene and checks how they move, turn, get marked, find
 * room, and end up placed or back in the inventory. A piece is moved either by the pointer, with
 * DragTo, Click or Play.Drag, or directly through its Translator, which reaches a blocked cell
 * without a gesture. The selection is then ended by the Confirm button, Enter, a click or
 * DoneButton, which treat a piece without room differently. Held follows the selection, so tests
 * keep the piece in a variable before they change it. AssertNothingIsLost closes many of them.
 */
using System.Numerics;
using Engine;
using Player;
using R3;
using SkiaSharp;
using Sound;
using Vesk.Event;
using Vesk.Isometric;
using Vesk.UI;

namespace Brambleway.Tests;

/// <summary>What is selected is dragged, turned, put down and put away.</summary>
public sealed class PieceInHandTests : EditorTest
{
    [Fact]
    public void Where_there_is_no_room_the_place_button_cancels_and_a_line_above_it_says_why()
    {
        Tap("EditButton");
        Tap("Bench1Card");
        var button = (RoundButton)Play.Find("EditFlippableFurnitureContextMenu/Container/Confirm");
        var fountain = Play.Find("Fountain").Get<FurnitureGameObject>().WorldCellIndex;
        // Moving the piece straight onto the cell of the fountain makes it blocked. The two steps
        // after each move let the caption and the hint catch up.
        Held.Translator.Translate(fountain);
        Play.Step(2);
        Assert.Equal("<word=Cancel>", button.Caption);
        Assert.Equal("<word=SomethingInTheWay>", Hint());
        // Twelve cells away there is room, so the button offers to put the piece down and the hint
        // is gone, which is null and not an empty text.
        Held.Translator.Translate((fountain.x, fountain.y - 12));
        Play.Step(2);
        Assert.Equal("<word=PutDown>", button.Caption);
        Assert.Null(Hint());
        Held.Translator.Translate(Play.Get<IceCreamStand>().WorldCellIndex);
        Play.Step(2);
        Assert.Equal("<word=Cancel>", button.Caption);
        // Here nothing stands in the way, but the ground is not owned, so the button cancels as
        // before while the hint gives the other reason.
        Held.Translator.Translate((fountain.x, fountain.y + 26));
        Play.Step(2);
        Assert.Equal("<word=Cancel>", button.Caption);
        Assert.Equal("<word=PlotIsNotYours>", Hint());

        string? Hint() => Play.Get<EditorHint>().Text;
    }

    /// <summary>Otherwise it would meet what stands in the park behind the menu.</summary>
    [Fact]
    public void A_tap_between_the_buttons_of_a_menu_keeps_the_selection()
    {
        Tap("EditButton");
        Tap("Bench1Card");
        var held = Held;
        var buttons = Play.Find("EditFlippableFurnitureContextMenu/Container");
        // Half the sum of two pixels is the point midway between them: buttons at x 200 and 300
        // give 250, which belongs to neither.
        Play.TapAt((PixelOf("Flip") + PixelOf("Confirm")) / 2);
        Assert.Equal([held], Selected);

        // This hides the inherited helper of the same name and searches only this menu, since
        // other menus have a Confirm button too.
        Vector2 PixelOf(string button) => Play.PixelOf(buttons.Find(button).Get<HitArea>());
    }

    [Fact]
    public void A_piece_is_taken_out_dragged_flipped_and_put_down()
    {
        var furniture = Play.Application.Get<Furniture>();
        Tap("EditButton");
        var card = Play.PixelOf(Play.Find("Bench1Card").Get<HitArea>());
        // A sideways drag of 90 pixels along the panel is no click, so no piece may come out of
        // it.
        Play.Drag(card, card + new Vector2(90, 0));
        Assert.Empty(Play.Get<SelectSubject>().Selected);
        Play.Wait(seconds: .5);
        Play.Tap("Bench1Card");
        // The second tap follows at once on the pixel where the card was. It must neither take out
        // another piece nor drop the first.
        Play.TapAt(card);
        Play.Wait(seconds: .5);
        Play.Paint();
        var bench = (FurnitureGameObject)Held;
        // The bench still counts as part of the inventory while it is new in the hand. The number
        // falls to 2 only when it is confirmed below.
        Assert.Equal(3, furniture.InInventory.Count);
        AssertNothingIsLost();

        DragTo(12, 12);
        Assert.False(bench.IsPlacable());
        Assert.True(IsRed(bench));
        Play.Audio.Played.Clear();
        var wasTranslating = false;
        // The state during the drag has to be caught from within the event, because the finger is
        // up again when DragTo returns.
        bench.Translator.OnTranslate += _ => wasTranslating = bench.IsTranslating();
        DragTo(12, 4);
        Assert.True(bench.IsPlacable());
        Assert.False(IsRed(bench));
        Assert.False(bench.IsTranslating());
        Assert.True(wasTranslating);
        // The way from y 12 to y 4 is eight cells long, and 3 to 7 ticks mean that the drag is
        // heard, but not once for each cell.
        Assert.InRange(Play.Audio.Played.Count(sound => sound == "tick"), 3, 7);

        var before = Look(bench);
        Tap("EditFlippableFurnitureContextMenu/Container/Flip");
        Assert.NotEqual(before, Look(bench));
        Tap("EditFlippableFurnitureContextMenu/Container/Flip");
        Assert.Equal(before, Look(bench));

        // A third turn leaves the bench flipped, so the check after Confirm can tell a stored turn
        // from the initial state.
        Tap("EditFlippableFurnitureContextMenu/Container/Flip");
        Tap("EditFlippableFurnitureContextMenu/Container/Confirm");
        Assert.True(bench.Data.IsFlipped);
        Assert.Equal(2, furniture.InInventory.Count);
        Assert.Same(bench.Data, furniture.Placed[bench.InstanceId]);
        Assert.True(Play.Get<BaseEditor>().IsShowing);
        Tap("DoneButton");
        // A second player on the same data folder knows only what was written to it. The bench is
        // found there only if the editor saved it by the time DoneButton was done.
        using var next = new ScenePlayer(dataFolder: Play.DataFolder);
        next.Application.Get<GameDataLoader>().Load();
        Assert.True(next.Application.Get<Furniture>().Placed.ContainsKey(bench.InstanceId));
    }

    [Fact]
    public void A_selected_piece_is_drawn_in_front_of_what_stands_before_it()
    {
        Tap("EditButton");
        Tap("Bench1Card");
        var bench = (FurnitureGameObject)Held;
        var fountain = Play.Find("Fountain").Get<FurnitureGameObject>();
        // At this cell the bench stands behind the fountain, so its normal order is the lower one.
        // Only the selection may lift it above, and putting it down must take that back.
        DragTo(14, 11);
        Assert.True(bench.SortingGroupOrder > fountain.SortingGroupOrder);
        Tap("EditFlippableFurnitureContextMenu/Container/Confirm");
        Assert.True(bench.SortingGroupOrder < fountain.SortingGroupOrder);
        bench.ForceSelect();
        Play.Wait(seconds: .1);
        Assert.True(bench.SortingGroupOrder > fountain.SortingGroupOrder);
    }

    [Fact]
    public void Furniture_is_heard_when_it_is_put_down_though_another_sound_plays()
    {
        Tap("EditButton");
        Tap("Bench1Card");
        Play.Application.Get<SoundPlayer>().PlayOneShotEffect(SoundId.DustToppingFurniture);
        // The dust effect is still playing but is removed from the list, so what is found
        // afterwards was started by the tap.
        Play.Audio.Played.Clear();
        Play.Tap("EditFlippableFurnitureContextMenu/Container/Confirm");
        Assert.Contains(SoundId.Place, Play.Audio.Played);
    }

    [Fact]
    public void The_piece_in_the_hand_stays_where_it_is_while_a_received_thing_is_held_up_before_it()
    {
        Tap("EditButton");
        Tap("Bench1Card");
        var place = Held.Object.WorldPosition;
        Play.Get<GetItemNotifier>().SetName("Fountain").Show();
        // After .4 seconds the received thing is still held up, and the drag must not reach the
        // piece behind it.
        Play.Wait(seconds: .4);
        DragTo(20, 4);
        Assert.Equal(place, Held.Object.WorldPosition);
        Play.Wait(seconds: 2);
        // The same drag is repeated once the thing is gone. That it works now shows that the first
        // one failed because of the thing and not because of its goal.
        DragTo(20, 4);
        Assert.NotEqual(place, Held.Object.WorldPosition);
    }

    [Fact]
    public void A_drag_that_begins_beside_the_piece_in_the_hand_moves_the_piece_and_not_the_view()
    {
        Tap("EditButton");
        Tap("LittleTreeCard");
        var view = Play.Get<MainCamera>().Object.Position;
        var place = Held.Object.WorldPosition;
        var camera = Play.Get<MainCamera>().Camera;
        var extent = Held.TouchSelectableSpriteRenderer.WorldExtent;
        // The drag starts .3 units of the world to the right of the sprite, outside the picture
        // but within the margin that still grips the piece.
        var beside = camera.WorldToWindow(new(extent.Right + .3f, extent.Middle.Y));
        Play.Drag(beside, beside + new Vector2(0, -80));
        Assert.Equal(view, Play.Get<MainCamera>().Object.Position);
        Assert.NotEqual(place, Held.Object.WorldPosition);

        // Another 80 pixels to the side the margin has ended, so the same kind of drag takes hold
        // of the view.
        var far = beside + new Vector2(80, 0);
        Play.Drag(far, far + new Vector2(0, 80));
        Assert.NotEqual(view, Play.Get<MainCamera>().Object.Position);
    }

    [Fact]
    public void A_drag_takes_up_the_furniture_under_it_and_puts_down_what_was_selected()
    {
        Tap("EditButton");
        Tap("LittleTreeCard");
        // A click moves the new tree to a spot with room, so that it can be put down when the drag
        // takes up the fountain.
        Click(20, 4);
        var tree = Held;
        var camera = Play.Get<MainCamera>();
        var fountain = Play.Find("Fountain").Get<FurnitureGameObject>();
        var view = camera.Object.Position;
        var pixel = PixelOf(fountain);
        // The difference between two cells in pixels gives a drag of four cells along both axes,
        // wherever it begins. A fountain at (13, 13) would end at (17, 17).
        var way = WindowOf(16, 16) - WindowOf(12, 12);
        var cell = fountain.TranslatorIsoCellIndex;
        Play.Drag(pixel, pixel + way);
        Play.Wait(seconds: .5);
        Assert.Equal(view, camera.Object.Position);
        Assert.Equal([fountain], Selected);
        Assert.Equal((cell.x + 4, cell.y + 4), (fountain.TranslatorIsoCellIndex.x, fountain.TranslatorIsoCellIndex.y));
        // The tree had room, so the start of the other drag placed it for good and it no longer
        // counts as new.
        Assert.False(tree.IsNew);

        // What has no room yet waits for it.
        Tap("EditFlippableFurnitureContextMenu/Container/Confirm");
        Tap("Bench1Card");
        var bench = Held;
        // The bench is put where it has no room. The next drag therefore cannot put it down, and
        // it stays selected beside the tree.
        bench.Translator.Translate(fountain.WorldCellIndex);
        Play.Drag(PixelOf(tree), PixelOf(tree) + new Vector2(0, -40));
        Assert.Equal([bench, tree], Selected);
        AssertNothingIsLost();
        Tap("DoneButton");

        // A floor is ground.
        Tap("EditButton");
        // The drag begins on a floor tile, which must not be taken up like furniture, so the view
        // moves and the selection stays empty.
        Play.Drag(WindowOf(7, 7), WindowOf(9, 9));
        Assert.NotEqual(view, camera.Object.Position);
        Assert.Empty(Selected);
        AssertNothingIsLost();
    }

    [Fact]
    public void A_piece_without_room_comes_along_when_the_view_moves_away()
    {
        Play.Application.Get<CoinPersistence>().Value = 100_000;
        // The second plot has to be owned first, as a piece has no room on ground that is not. The
        // coins are set before the sale for that reason.
        Play.Get<YardSale>().Sell(Yard.Of(MyArea.Id.BuyableArea8), isDiscounted: false);
        Tap("EditButton");
        Tap("Bench1Card");
        var bench = Held;
        bench.Translator.Translate(Play.Find("Fountain").Get<FurnitureGameObject>().WorldCellIndex);
        var camera = Play.Get<MainCamera>();
        var old = bench.Object.WorldPosition;
        camera.Focus(Isometric.PositionOf(Yard.Of(MyArea.Id.BuyableArea8).Center));
        var middle = Play.Stage.View.Size / 2;
        // Focus has jumped to the other plot, and this short drag is the movement by hand that
        // makes the piece follow. It gets 1.5 seconds to arrive.
        Play.Drag(middle, middle + new Vector2(0, 30));
        Play.Wait(seconds: 1.5);

        Assert.Equal([bench], Selected);
        Assert.NotEqual(old, bench.Object.WorldPosition);
        // Following is not enough: the bench must have left its blocked cell for one with room,
        // and be in sight there.
        Assert.True(bench.HasRoom());
        Assert.True(camera.Camera.Sight.Contains(bench.GetSpriteCenter()));
    }

    [Fact]
    public void A_piece_of_the_park_without_room_stays_behind_and_returns_to_its_old_place()
    {
        Play.Application.Get<CoinPersistence>().Value = 100_000;
        Play.Get<YardSale>().Sell(Yard.Of(MyArea.Id.BuyableArea8), isDiscounted: false);
        Tap("EditButton");
        var fountain = Play.Find("Fountain").Get<FurnitureGameObject>();
        var place = fountain.Object.WorldPosition;
        fountain.ForceSelect();
        // The fountain was already placed in the park before it was selected, which is what sets
        // this case apart from a new bench. Forty cells away it has no room, and the assertion
        // after this makes sure of it.
        fountain.Translator.Translate((fountain.WorldCellIndex.x, fountain.WorldCellIndex.y - 40));
        Assert.False(fountain.HasRoom());
        Play.Get<MainCamera>().Focus(Isometric.PositionOf(Yard.Of(MyArea.Id.BuyableArea8).Center));
        var middle = Play.Stage.View.Size / 2;
        Play.Drag(middle, middle + new Vector2(0, 30));
        Play.Wait(seconds: 1.5);

        Assert.Equal([fountain], Selected);
        // Done cannot place the fountain where it is, so it goes back to the place stored at the
        // start instead of into the inventory.
        Tap("DoneButton");
        Assert.Equal(place, fountain.Object.WorldPosition);
    }

    [Fact]
    public void The_view_follows_a_piece_that_was_dragged_over_its_edge()
    {
        Tap("EditButton");
        Tap("Bench1Card");
        var pixel = PixelOf(Held);
        // The piece is dragged straight along to 10 pixels from the edge of the window, where the
        // view has to start moving.
        Play.Drag(pixel, new(pixel.X, 10));
        Play.Wait(seconds: 1.5);
        var height = Play.Stage.View.Size.Y;
        // In a window 960 high the piece must come to rest between 192 and 672, well away from the
        // edge and clear of the lower part.
        Assert.InRange(PixelOf(Held).Y, .2f * height, .7f * height);
    }

    [Fact]
    public void Enter_keeps_a_piece_without_room_in_the_hand()
    {
        Tap("EditButton");
        Tap("Bench1Card");
        var bench = Held;
        bench.Translator.Translate(Play.Find("Fountain").Get<FurnitureGameObject>().WorldCellIndex);
        // Enter does not cancel as the button does. On a blocked cell it leaves the bench
        // selected, while Confirm afterwards sends it back.
        Play.Stage.Keyboard.Press(EditKey.Enter);
        Play.Wait(seconds: .5);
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
        Play.Stage.View.Resize(width, height);
        Tap("EditButton");
        Tap("LittleTreeCard");
        // The tree gets a spot with room first, so that the check of HasRoom at the end speaks
        // about the resize and not about the start.
        Click(20, 4);
        var tree = Held;
        var pixel = PixelOf(tree);
        Play.Stage.Input.Press(pixel);
        Play.Stage.Input.Move(pixel + new Vector2(0, -60));
        Play.Wait(seconds: .2);
        // The cell is noted while the finger is still down, so the resize happens in the middle of
        // a drag.
        var cell = tree.TranslatorWorldCellIndex;
        Play.Stage.View.Resize(newWidth, newHeight);
        // The pointer jumps to the corner of the new window. If the drag still followed it, the
        // tree would leave its cell.
        Play.Stage.Input.Move(new(5, 5));
        // The view gets time to bring the tree back into sight before the finger is lifted.
        Play.Wait(seconds: 1.5);
        Play.Stage.Input.Release();
        Play.Wait(seconds: .5);
        Assert.Equal(tree, Held);
        Assert.Equal(cell, tree.TranslatorWorldCellIndex);
        Assert.True(tree.HasRoom());
        Assert.True(Play.Get<MainCamera>().Camera.Sight.Contains(tree.GetSpriteCenter()));
    }

    [Fact]
    public void The_place_button_keeps_its_place_and_Enter_does_the_same()
    {
        Tap("EditButton");
        Tap("Bench1Card");
        var bench = Held;
        var place = PlaceOf("EditFlippableFurnitureContextMenu");
        var stand = Play.Get<IceCreamStand>();
        stand.ForceSelect();
        Play.Wait(seconds: .5);
        // The menu of the stand has its Confirm button in the middle of the width, also with fewer
        // choices beside it.
        Assert.Equal(Play.Stage.View.Size.X / 2, PlaceOf("EditConfirmContextMenu").X);
        Play.Stage.Keyboard.Press(EditKey.Enter);
        Play.Wait(seconds: .5);
        Assert.Empty(Selected);
        // The bench had room when the stand was selected, so it has been placed along the way and
        // is no longer new.
        Assert.False(bench.IsNew);
        Tap("<word=Tiles>");
        // The click selects the floor at this cell, which brings up the third menu. Its button
        // must be at the very pixel where that of the bench was.
        Click(8, 8);
        Assert.Equal(place, PlaceOf("EditTileContextMenu"));

        // Rounding to whole pixels keeps tiny differences in the layout from failing the
        // comparison.
        Vector2 PlaceOf(string menu) => Vector2.Round(Play.PixelOf(Play.Find($"{menu}/Container/Confirm").Get<HitArea>()));
    }

    [Fact]
    public void Keys_turn_the_selected_piece_and_put_it_away()
    {
        Tap("EditButton");
        Tap("Bench1Card");
        var bench = (FurnitureGameObject)Held;
        Play.Stage.Keyboard.Press(EditKey.Right);
        Assert.True(bench.IsFlipped);
        Play.Stage.Keyboard.Press(EditKey.Delete);
        Play.Wait(seconds: .5);
        Assert.Empty(Selected);
        // Three is the number at the start, so Delete has returned the bench and not destroyed it.
        Assert.Equal(3, Play.Application.Get<Furniture>().InInventory.Count);
    }

    [Fact]
    public void An_arrow_key_does_not_turn_a_piece_that_is_dragged()
    {
        Tap("EditButton");
        Tap("Bench1Card");
        var bench = (FurnitureGameObject)Held;
        var pixel = PixelOf(bench);
        Play.Stage.Input.Press(pixel);
        // The finger is not lifted in this test, so the key arrives while the piece is being
        // dragged.
        Play.Stage.Input.Move(pixel + new Vector2(0, -60));
        Play.Wait(seconds: .2);
        Play.Stage.Keyboard.Press(EditKey.Right);
        Assert.False(bench.IsFlipped);
    }

    [Fact]
    public void The_buttons_of_a_piece_step_aside_for_the_dialog_that_one_of_them_opens()
    {
        Tap("EditButton");
        Play.TapAt(PixelOf(Play.Find("Fountain").Get<Editable>()));
        Play.Wait(seconds: .5);
        var menu = (Element)Play.Find("EditFlippableFurnitureContextMenu");
        // This opens the dialog over the menu. The menu stays in the scene and is only faded out,
        // which is why its opacity is read and not whether it exists.
        Play.TapRecycle();
        Play.Wait(seconds: .5);
        Assert.Equal(0, menu.Opacity);
        Play.Stage.Input.PressBack();
        Play.Wait(seconds: .5);
        Assert.Equal(1, menu.Opacity);
    }

    [Fact]
    public void Keys_that_are_pressed_in_the_name_of_the_café_leave_the_selected_piece_alone()
    {
        Tap("EditButton");
        Tap("Bench1Card");
        var bench = (FurnitureGameObject)Held;
        // The bench is placed and then selected again, so the keys would act on a piece of the
        // park if they reached it.
        Tap("EditFlippableFurnitureContextMenu/Container/Confirm");
        bench.ForceSelect();
        Play.Wait(seconds: .5);
        Play.Tap("CafeNameInputField");
        Play.Stage.Keyboard.Type("Scoops");
        // In the field, Left steps before the last letter, Delete takes the s, Undo does not bring
        // it back, and Enter ends the input. That leaves Scoop, while the bench is neither turned,
        // put away nor put down.
        foreach (var key in (EditKey[])[EditKey.Left, EditKey.Delete, EditKey.Undo, EditKey.Enter])
        {
            Play.Stage.Keyboard.Press(key);
            Play.Wait(seconds: .5);
        }
        Assert.Equal([bench], Selected);
        Assert.False(bench.IsFlipped);
        Assert.Equal("Scoop", Play.Get<Cafe.NamePersistence>().Value);
        AssertNothingIsLost();
    }

    [Fact]
    public void An_item_on_a_blocked_cell_returns_to_its_previous_one()
    {
        var furniture = Play.Application.Get<Furniture>();
        Tap("EditButton");
        Tap("LittleTreeCard");
        // The fountain stands here, so Confirm cancels. The tree is new and has no earlier place,
        // which sends it back to the inventory and keeps the count at 3.
        DragTo(12, 12);
        Tap("EditFlippableFurnitureContextMenu/Container/Confirm");
        Assert.Equal(3, furniture.InInventory.Count);

        var fountain = Play.Application.Get<FurnitureGameObjectList>().PlacedIn(MyArea.Id.Default).Single();
        var place = fountain.Object.WorldPosition;
        Play.TapAt(PixelOf(fountain));
        // This goal lies where the fountain cannot stand. Having been placed before, it returns to
        // its old cell on Done, and its red tint must go as well.
        DragTo(60, 12);
        Tap("DoneButton");
        Assert.Equal(place, fountain.Object.WorldPosition);
        Assert.Equal(SKColors.White, fountain.TouchSelectableSpriteRenderer.Tint);
        Assert.Equal(SubScene.Scene.World, Play.Get<SubScene>().Current);
        AssertNothingIsLost();

        Tap("EditButton");
        Tap("LittleTreeCard");
        DragTo(12, 12);
        fountain.ForceSelect();
        // Now a new piece and a placed one are both selected and blocked, and one press of Done
        // has to settle the two. Only x is changed, to a cell far outside.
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
        var fountain = Play.Application.Get<FurnitureGameObjectList>().PlacedIn(MyArea.Id.Default).Single();
        Play.TapAt(PixelOf(fountain));
        DragTo(10, -3);
        // The tree has room and the fountain has none, so each must carry its own colour and not
        // share one verdict for the whole selection.
        Assert.Equal([(tree, false), (fountain, true)], Marked());
        Play.TapAt(PixelOf(fountain));
        Assert.Equal([(tree, false)], Marked());

        (Editable Thing, bool IsRed)[] Marked() =>
        [
            .. new[] { tree, fountain }.SelectMany(thing => thing.Object.GetBelow<EditGridTile>()
                .Select(mark => (thing, IsRed(mark.Object.Find("Ground").Get<Picture>())))).Distinct(),
        ];
    }

    [Fact]
    public void A_click_puts_the_piece_in_the_hand_there_and_neither_selects_nor_loses_anything()
    {
        Tap("EditButton");
        Tap("Bench1Card");
        var bench = Held;
        Click(14, 6);
        Assert.Equal([bench], Selected);
        // The middle of the bench may be up to 25 pixels from the click, as it can stand only on
        // whole cells.
        Assert.InRange(Vector2.Distance(WindowOf(14, 6), Play.Get<MainCamera>().Camera.WorldToWindow(MiddleOf(bench))), 0, 25);
        Tap("EditFlippableFurnitureContextMenu/Container/Confirm");
        Assert.False(bench.IsNew);

        // Now it is one of the placed pieces: a click beside it ends the selection.
        Play.TapAt(PixelOf(bench));
        // The first click moved the bench because it was new. With a placed piece the same gesture
        // must leave it where it is and only let go of it.
        Click(10, 6);
        Assert.Empty(Selected);
        AssertNothingIsLost();
    }

    [Fact]
    public void A_long_piece_turns_on_the_spot_even_without_room()
    {
        Play.Application.Get<Furniture>().Give(Furniture.Id.LightGarland);
        Tap("EditButton");
        Tap("LightGarlandCard");
        DragTo(4, 14);
        var cell = Held.TranslatorWorldCellIndex;
        // The middle is compared after one turn, since the long side then points the other way.
        // The cell is compared only after the second, when the piece lies as it did before.
        var middle = MiddleOf(Held);
        Tap("EditFlippableFurnitureContextMenu/Container/Flip");
        Assert.InRange(Vector2.Distance(middle, MiddleOf(Held)), 0, 1);
        Tap("EditFlippableFurnitureContextMenu/Container/Flip");
        Assert.Equal(cell, Held.TranslatorWorldCellIndex);

        // Turned there, it would reach over the fence.
        DragTo(1, 12);
        middle = MiddleOf(Held);
        Tap("EditFlippableFurnitureContextMenu/Container/Flip");
        // The turn is carried out although it takes the room away. The piece must not slip to a
        // free spot instead, and turning it back gives it room again.
        Assert.False(Held.HasRoom());
        Assert.InRange(Vector2.Distance(middle, MiddleOf(Held)), 0, 1);
        Tap("EditFlippableFurnitureContextMenu/Container/Flip");
        Assert.True(Held.HasRoom());
    }
}
