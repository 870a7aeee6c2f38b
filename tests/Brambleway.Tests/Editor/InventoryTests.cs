/*
 * Plays the scene with taps, drags and stepped time, and checks what the inventory panel of the
 * editor shows and which piece lands in the hand. A test sets the window size and gives its stock,
 * opens the panel with EditButton, acts on cards, dots or tabs, and then reads Selected, Held or
 * the pages of the current tab. These share one running scene through Play, so the order of steps
 * matters: pixels are measured after a resize, and waits let a glide or slide end. Where the
 * moment of movement itself is tested, the wait is replaced by a few steps.
 */
using System.Numerics;
using Engine;
using Player;
using R3;
using Sound;
using Vesk.Isometric;

namespace Brambleway.Tests;

/// <summary>The panel with the cards of what waits in the inventory.</summary>
public sealed class InventoryTests : EditorTest
{
    [Fact]
    public void The_second_of_two_clicks_into_the_editor_hits_nothing_on_its_panel()
    {
        // The pixel is measured once, before the first tap, so both clicks hit the same spot of
        // the window whatever the opening panel has put there by then.
        var button = Play.PixelOf(Play.Find("EditButton").Get<HitArea>());
        Play.TapAt(button);

        // The title of another page passes by.
        Play.Wait(seconds: .07);
        // This comes .07 seconds after the first click, while the panel is still on its way. The
        // half second after it gives a wrongly hit card or tab the time to show its effect.
        Play.TapAt(button);
        Play.Wait(seconds: .5);
        Assert.Empty(Selected);
        Assert.IsType<FurnitureTab>(Play.Get<BaseEditor>().CurrentTab);
    }

    [Theory]
    [InlineData(540, 960, 270, 500)]
    [InlineData(1600, 900, 1500, 850)]
    [InlineData(1600, 900, 100, 700)]
    public void A_card_that_is_dragged_out_of_the_panel_brings_its_piece_out_under_the_pointer(int width, int height, int x, int y)
    {
        Play.Stage.View.Resize(width, height);
        Tap("EditButton");
        // The card is measured after the resize and the opening, as both decide where it lies in
        // the window.
        var card = Play.PixelOf(Play.Find("LittleTreeCard").Get<HitArea>());
        var goal = new Vector2(x, y);
        Play.Drag(card, goal);
        Assert.Equal("LittleTree", Held.Object.Name);
        // The goal is a pixel and the piece stands on cells, so the two are compared in the world
        // and may differ by up to the width of one cell.
        Assert.InRange(Vector2.Distance(Play.Get<MainCamera>().Camera.WindowToWorld(goal), Held.Object.WorldPosition), 0, Isometric.CellWidth);

        // The finger is up.
        var place = Held.Object.WorldPosition;
        // The pointer moves back without a press. A drag that was still alive would take the piece
        // along and change the stored place.
        Play.Stage.Input.Move(card);
        Play.Wait(seconds: .5);
        Assert.Equal(place, Held.Object.WorldPosition);
        AssertNothingIsLost();
    }

    [Fact]
    public void A_click_on_a_card_that_glides_by_takes_its_piece_out()
    {
        // These three pieces fill a second page, as the two dots in the test of the dots show.
        // With a single page there would be nothing to glide to.
        Play.Application.Get<Furniture>().Give(Furniture.Id.Tent, Furniture.Id.RosePot, Furniture.Id.YellowSofa);
        Tap("EditButton");
        var card = Play.Find("LittleTreeCard").Get<HitArea>();
        Play.Get<BaseEditor>().CurrentTab!.Pages.SnapToRightElement();
        Play.Step(3);
        // The pixel is read after three steps of the glide, so the press meets the card where it
        // is at that moment. The finger then rests there for .2 seconds while the strip may move
        // on beneath it, and the card that was pressed must still be the one that counts.
        Play.Stage.Input.Press(Play.PixelOf(card));
        Play.Wait(seconds: .2);
        Play.Stage.Input.Release();
        Assert.Equal("LittleTree", Held.Object.Name);
    }

    /// <summary>In the units of the interface, of which the window is 1124 wide.</summary>
    [Theory]
    [InlineData(90, true)]
    [InlineData(110, false)]
    public void A_click_on_a_card_may_slip_a_little(int units, bool isClick)
    {
        Tap("EditButton");
        var card = Play.PixelOf(Play.Find("LittleTreeCard").Get<HitArea>());
        // The slip is turned from units into pixels: in a window 540 wide, 90 units are about 43
        // pixels and 110 are about 53. The limit between a click and a drag thus has to lie
        // between these two.
        Play.Drag(card, card + new Vector2(units * Play.Stage.View.Size.X / 1124, 0));
        Assert.Equal(isClick, Selected.Any());
    }

    [Fact]
    public void A_click_on_a_dot_turns_to_its_page()
    {
        Play.Application.Get<Furniture>().Give(Furniture.Id.Tent, Furniture.Id.RosePot, Furniture.Id.YellowSofa);
        Tap("EditButton");
        var pages = Play.Get<BaseEditor>().CurrentTab!.Pages;
        var dots = Play.Find("FurnitureTab/Dots").Children.Where(static dot => dot.Active).ToArray();
        Assert.Equal(2, dots.Length);
        // Page 1 comes first because the panel opens on page 0, where a click on the first dot
        // would prove nothing.
        foreach (var page in new[] { 1, 0 })
        {
            Play.TapAt(Play.PixelOf(dots[page].Get<HitArea>()));
            Play.Wait(seconds: .5);
            Assert.Equal(page, pages.GetNearestElementIndex());
        }
    }

    [Fact]
    public void The_panel_goes_back_to_the_last_page_with_pieces_when_a_page_is_used_up()
    {
        Play.Application.Get<Furniture>().Give(Furniture.Id.Tent, Furniture.Id.RosePot, Furniture.Id.YellowSofa);
        Tap("EditButton");
        var pages = Play.Get<BaseEditor>().CurrentTab!.Pages;
        // A turn of -1 goes one page onward, here from 0 to 1.
        pages.Scroll(turns: -1);
        Play.Wait(seconds: .5);
        Assert.Equal(1, pages.GetNearestElementIndex());
        // Single also guards the setup: it throws unless exactly one active card is on the last
        // page. Only then does taking that piece out use up the page.
        Tap(pages.Focus!.GetBelow<HitArea>().Select(static area => area.Object).OfType<StockCard>().Single(static card => card.IsActive).Name);
        Tap("EditFlippableFurnitureContextMenu/Container/Confirm");
        Assert.Equal((0, 1), (pages.GetNearestElementIndex(), pages.GetElementsCount()));
    }

    [Fact]
    public void The_card_in_view_stays_there_when_the_window_changes()
    {
        // Forty pieces make enough pages to stand on the sixth and still have it renumbered when
        // the window widens.
        Play.Application.Get<Furniture>().Give(Enum.GetValues<Furniture.Id>().Take(40));
        Tap("EditButton");
        var pages = Play.Get<BaseEditor>().CurrentTab!.Pages;
        for (var i = 0; i < 5; i++)
        {
            pages.Scroll(turns: -1);
            Play.Wait(seconds: .5);
        }
        // The card is remembered along with the page, because page numbers shift with the width
        // while the card stays the same object.
        var (page, card) = (pages.GetNearestElementIndex(), pages.Focus!.Children[0]);
        Assert.Equal(5, page);

        // As while an edge of the window is dragged.
        for (var width = 540; width <= 1600; width += 53)
        {
            // The widths run from 540 to exactly 1600 in 21 sizes with one step each, so the panel
            // gets no time to settle between them. The card may move to another page, but its
            // parent must be the page in focus.
            Play.Stage.View.Resize(width, 960);
            Play.Step();
            Assert.Equal(card.Parent, pages.Focus);
        }
        // A wider page holds more cards, so the same card is now on a page with a lower number
        // than 5.
        Assert.InRange(pages.GetNearestElementIndex(), 1, page - 1);
        Play.Stage.View.Resize(540, 960);
        Play.Wait(seconds: .5);
        Assert.Equal((page, card), (pages.GetNearestElementIndex(), pages.Focus!.Children[0]));
        // The page has to sit exactly at the middle of the strip again, with no rest of a glide
        // left over.
        Assert.Equal(0, pages.Focus.WorldPosition.X - pages.Object.WorldPosition.X, .01f);
    }

    [Fact]
    public void A_wide_panel_grows_with_the_pieces_that_are_put_away_or_bought()
    {
        Play.Stage.View.Resize(1600, 900);
        Play.Application.Get<Furniture>().Give(Furniture.Id.Tent, Furniture.Id.RosePot, Furniture.Id.YellowSofa, Furniture.Id.GreenMat);
        Tap("EditButton");
        var pages = Play.Get<BaseEditor>().CurrentTab!.Pages;
        Assert.Equal(6, pages.Focus!.Children.Count);
        Play.TapAt(PixelOf(Play.Find("Fountain").Get<Editable>()));
        Play.Wait(seconds: .5);
        Tap("EditFlippableFurnitureContextMenu/Container/OldBox");
        // The fountain adds a seventh card to the same page. The count of pages stays at 1, so the
        // page itself has grown.
        Assert.Equal((7, 1), (pages.Focus!.Children.Count, pages.GetElementsCount()));
        Play.Get<Shop>().Open();
        Play.Wait(seconds: 1);
        // The piece is created while the shop covers the editor, so the panel has to take it up by
        // the time the shop is closed.
        Play.Application.Get<Furniture>().Create(Furniture.Id.CampFire);
        Play.Stage.Input.PressBack();
        Play.Wait(seconds: 1);
        Assert.Equal((8, 1), (pages.Focus!.Children.Count, pages.GetElementsCount()));
    }

    [Fact]
    public void No_tab_opens_while_the_panel_slides_away_from_a_piece_in_the_hand()
    {
        Tap("EditButton");
        Play.Tap("LittleTreeCard");
        // Six steps are too few for the panel to be gone, so the next tap still finds the tab on
        // the screen. A longer wait would miss the case.
        Play.Step(6);
        Play.Tap("<word=Fences>");
        Play.Wait(seconds: .5);
        Assert.False(Held.IsLock);
    }

    [Fact]
    public void A_new_piece_comes_to_the_free_spot_nearest_to_the_middle_of_the_view()
    {
        // The fountain occupies the middle of the view, so the nearest free spot lies beside it.
        // Hence the distance below has a lower bound of 1 as well as an upper one of 4.
        Play.Get<MainCamera>().Focus(Play.Find("Fountain").Get<Editable>().GetSpriteCenter());
        Tap("EditButton");
        Tap("LittleTreeCard");
        Assert.True(Held.IsPlacable());
        Assert.InRange(Vector2.Distance(Held.GetSpriteCenter(), Play.Get<MainCamera>().Object.Position), 1, 4);
    }

    [Fact]
    public void A_new_floor_does_not_come_under_the_stand()
    {
        Play.Application.Get<Tile>().Give(Tile.Id.Stone);
        var stand = Play.Get<IceCreamStand>();
        // With the stand in the middle of the view, the spot nearest to the middle would be the
        // one beneath it.
        Play.Get<MainCamera>().Focus(Isometric.PositionOf(stand.Footprint.Middle));
        Tap("EditButton");
        Tap("<word=Tiles>");
        Tap("StoneCard");
        // The edges of the floor are left out, so a floor that merely borders on the stand passes.
        Assert.False(stand.Footprint.Overlaps(Yard.WithoutEdges(Held.Footprint)));
    }

    /// <summary>A tap meets what is in front.</summary>
    [Theory]
    [InlineData(Furniture.Id.LittleTree)]
    [InlineData(Furniture.Id.GreenMat)]
    public void A_new_piece_does_not_come_to_a_spot_behind_the_stand(Furniture.Id id)
    {
        Play.Application.Get<Furniture>().Give(id);
        var stand = Play.Get<IceCreamStand>();
        var cells = stand.CalculateIsoBoundary(stand.WorldCellIndex);
        // This is the cell diagonally past the right and top ends of the stand. If they are 10 and
        // 8, the view centres on (11, 9), where the stand would cover a piece.
        Play.Get<MainCamera>().Focus(Isometric.PositionOf(new(cells.Right + 1, cells.Top + 1)));
        Tap("EditButton");
        Tap($"{id}Card");
        var piece = Held;
        Tap("EditFlippableFurnitureContextMenu/Container/Confirm");
        Assert.Empty(Selected);
        // The tap tests what the player can reach: if the stand were in front, it would be
        // selected instead of the piece.
        Play.TapAt(PixelOf(piece));
        Assert.Equal([piece], Selected);
    }

    [Fact]
    public void The_tabs_of_the_inventory_stand_still_whatever_they_hold()
    {
        Play.Stage.View.Resize(1600, 900);
        Play.Application.Get<Tile>().Give(Tile.Id.Stone, Tile.Id.Wood, Tile.Id.Brick, Tile.Id.Cookie, Tile.Id.Yellow, Tile.Id.Dirt, Tile.Id.Snow);
        Tap("EditButton");
        string[] tabs = ["Tiles", "Fences", "Furniture"];
        var before = Places();
        foreach (var tab in tabs)
        {
            Tap($"<word={tab}>");
            Assert.Equal(before, Places());
        }
        Play.Get<Shop>().Open();
        Play.Wait(seconds: 1);
        Play.Application.Get<Furniture>().Give(
            Furniture.Id.Tent, Furniture.Id.YellowSofa, Furniture.Id.RosePot, Furniture.Id.CampFire, Furniture.Id.TennisBall);
        Play.Stage.Input.PressBack();
        Play.Wait(seconds: 1);
        // The mark proves that the panel has taken up the new pieces, so the comparison after it
        // is made with changed contents.
        Assert.NotNull(Play.Find("TentCard").FindActive("NewMark"));
        Assert.Equal(before, Places());

        // Y is set to 0 because only the sideways place of the tabs has to hold. The tabs are
        // looked up afresh at each call.
        Vector2[] Places() => [.. tabs.Select(tab => Play.Find($"<word={tab}>").WorldPosition with { Y = 0 })];
    }

    [Fact]
    public void What_was_bought_while_decorating_is_in_view_and_marked_as_new()
    {
        Play.Application.Get<Furniture>().Give(
            Furniture.Id.Tent, Furniture.Id.YellowSofa, Furniture.Id.RosePot, Furniture.Id.CampFire, Furniture.Id.TennisBall);
        Tap("EditButton");
        Assert.NotNull(Play.Find("TentCard").FindActive("NewMark"));
        // Closing and opening the editor once counts as having seen the pieces, which takes their
        // marks away.
        Tap("DoneButton");
        Tap("EditButton");
        Assert.Null(Play.Find("TentCard").FindActive("NewMark"));
        Play.Get<Shop>().Open();
        Play.Wait(seconds: 1);
        Play.Application.Get<Furniture>().Create(Furniture.Id.GreenMat);
        Play.Stage.Input.PressBack();
        Play.Wait(seconds: 1);
        Assert.NotNull(Play.Find("GreenMatCard").FindActive("NewMark"));
        // The card is tapped without any scrolling, so this works only if the panel has turned to
        // its page by itself.
        Tap("GreenMatCard");
        Assert.Equal(Furniture.Id.GreenMat, ((FurnitureGameObject)Held).Id);
    }

    /// <summary>The selection of a piece is silent while another effect plays.</summary>
    [Fact]
    public void Each_click_is_heard_soon_after_a_piece_was_put_down()
    {
        Tap("EditButton");
        Tap("LittleTreeCard");
        var tree = Held;
        Tap("EditFlippableFurnitureContextMenu/Container/Confirm");
        AssertClicks(() => Play.Tap("Bench1Card"));
        Play.Wait(seconds: 3);
        Held.Deselect();
        Play.Wait(seconds: 3);

        // Now it gives no medals, whose sound is longer.
        tree.ForceSelect();
        tree.Deselect();
        Play.Wait(seconds: .4);
        AssertClicks(tree.ForceSelect);

        // Clearing the list first leaves only the sounds of this click. Single with a value asks
        // for exactly one ButtonClick and lets other sounds pass.
        void AssertClicks(Action click)
        {
            Play.Audio.Played.Clear();
            click();
            Play.Step();
            Assert.Single(Play.Audio.Played, SoundId.ButtonClick);
        }
    }
}
