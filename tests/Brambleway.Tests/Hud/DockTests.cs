/*
 * Checks where the dock, its buttons and the small buttons stand, and how large they are, while
 * selections, tutorials, windows, the editor and the menu come and go. Each test plays a scene of
 * its own from the state in which the tutorials are done, acts on it and measures at rest or in
 * mid-motion. The using declaration ends that scene even when an assertion fails.
 */
using Engine;
using Player;
using Vesk.Tutorial;

namespace Brambleway.Tests;

public sealed class DockTests
{
    [Fact]
    public void The_dock_makes_way_for_a_selection_until_a_tutorial_points_at_it()
    {
        using var play = new ScenePlayer();
        play.Begin(GameState.TutorialsDone);
        var shop = (Element)play.Find(nameof(ShopButton));
        play.Get<IceCreamStand>().ForceSelect();
        play.Wait(seconds: .6);
        Assert.Equal(Dock.SunkenY, shop.AnchoredPosition.Y);

        var tutorial = play.Application.Get<TutorialManager>();
        tutorial.StartTutorialSequence(TutorialManager.Sequence.Furball);
        // The test does not deselect the stand, so it is the tutorial that has to bring the button
        // back up.
        tutorial.Step(TutorialManager.Tutorial.ClickCostumeShopButton);
        play.Wait(seconds: .6);
        Assert.Equal(Dock.SeatY, shop.AnchoredPosition.Y);
    }

    [Fact]
    public void The_dock_sinks_as_a_whole()
    {
        using var play = new ScenePlayer();
        play.Begin(GameState.TutorialsDone);
        var plate = (Element)play.Find(nameof(Dock));
        var width = plate.Width;
        play.Get<Album>().Show();
        play.Step(3);
        // The bound SeatY - 1 demands that the plate has left its seat after three steps, without
        // asking how far it has come.
        Assert.InRange(plate.AnchoredPosition.Y, Dock.SunkenY, Dock.SeatY - 1);
        Assert.Equal(width, plate.Width);
    }

    [Fact]
    public void On_the_way_to_the_editor_no_button_jumps_to_its_new_size_and_none_loses_its_plate()
    {
        using var play = new ScenePlayer();
        play.Begin(GameState.TutorialsDone);
        var shop = play.Find(nameof(ShopButton));
        var plate = (Element)play.Find("ButtonTray/TrayPlate");
        var width = plate.Width;
        play.Tap("EditButton");
        // Right after the tap the shrinking has begun, but a jump straight to .62 would fail the
        // lower bound of .8.
        Assert.InRange(shop.Scale.X, .8f, .99f);
        Assert.Equal(width, plate.Width);
        play.Wait(seconds: .3);
        Assert.Equal(.62f, shop.Scale.X);
        Assert.InRange(plate.Width, 1, width - 1);
    }

    [Fact]
    public void The_level_of_a_locked_shop_is_no_smaller_in_the_editor()
    {
        using var play = new ScenePlayer();
        play.Begin(GameState.TutorialsDone);
        var level = (Element)play.Find($"{nameof(CostumeShopButton)}/UnlockLevel");
        Assert.True(level.Active);
        var height = level.WorldArea.Height;

        play.Tap("EditButton");
        play.Wait(seconds: 1);
        Assert.Equal(height, level.WorldArea.Height, .01f);
    }

    [Theory]
    [InlineData(1280, 720, true)]
    [InlineData(540, 960, false)]
    public void A_small_button_keeps_its_place_beside_the_open_menu_in_landscape(int width, int height, bool stays)
    {
        using var play = new ScenePlayer(width: width, height: height);
        play.Begin(GameState.TutorialsDone);
        Assert.True(play.Get<DailyRewardButton>().IsShowing);
        play.Tap("DropDownMenu/Button");
        play.Wait(seconds: .5);
        // The menu is still open: 1280 by 720 has room for both, at 540 by 960 the button gives
        // way.
        Assert.Equal(stays, play.Get<DailyRewardButton>().IsShowing);
    }
}
