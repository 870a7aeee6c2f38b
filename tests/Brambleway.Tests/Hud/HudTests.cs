/*
 * Plays the park's HUD through taps, windows, tutorials and settings, and checks that its pieces
 * make way, come back and show the right values. xUnit builds a new instance for each test case,
 * so the constructor opens a fresh scene and Dispose ends it; no state passes from one test to the
 * next. Time moves when a test calls Step or Wait, which is why many checks come in pairs: one in
 * mid-motion, one after it has settled. The helpers at the end put notification dots, stored marks
 * and a minimal window into the running scene.
 */
using System.Numerics;
using Art;
using Engine;
using Player;
using Vesk.Localize;
using Vesk.Tutorial;
using Vesk.UI;

namespace Brambleway.Tests;

public sealed class HudTests : IDisposable
{
    private readonly ScenePlayer play = new();
    private readonly DropDownMenu menu;

    public HudTests()
    {
        PlayScene.Open(play.Application);
        // The two seconds let the opening of the scene run out, so that the tests start from a HUD
        // at rest.
        play.Wait(seconds: 2);
        menu = play.Get<DropDownMenu>();
    }

    /// <summary>
    /// The element that carries the menu component; its opacity tells whether the HUD is faded out.
    /// </summary>
    private Element Hud => (Element)menu.Object;

    /// <summary>
    /// Looked up anew at each use, so it gives the position at that moment and can be compared
    /// before and after a slide.
    /// </summary>
    private Vector2 Seat => ((Element)Hud.Find("Button")).AnchoredPosition;

    [Fact]
    public void The_menu_unfolds_by_its_button_and_folds_by_a_click_on_the_park()
    {
        play.Tap("DropDownMenu/Button");
        play.Wait(seconds: .3);
        Assert.False(menu.IsClose);
        play.TapAt(new Vector2(300, 480));
        play.Wait(seconds: .1);
        // A tenth of a second into the folding the icon must still be turning; the range leaves
        // out 0, its angle at rest.
        Assert.InRange(play.Find("DropDownMenu/Button/Icon").Rotation, 1, 359);
        play.Wait(seconds: .2);
        Assert.True(menu.IsClose);
        Assert.Null(play.Stage.Find("SettingsButton"));

        play.Tap("DropDownMenu/Button");
        // No time passes between the two taps: the second must fold a menu that has barely begun
        // to unfold.
        play.Tap("DropDownMenu/Button");
        Assert.True(menu.IsClose);
        // With the lock set, the same tap that unfolded the menu above has no effect.
        menu.IsLock = true;
        play.Tap("DropDownMenu/Button");
        Assert.True(menu.IsClose);
    }

    [Fact]
    public void A_tap_on_the_balances_does_not_reach_the_park()
    {
        foreach (var name in new[] { nameof(MainCoinStatusBarView), nameof(MainCloverStatusBarView) })
            Assert.True(play.Stage.Input.IsOverInterface(play.PixelOf(play.Find(name).Get<HitArea>())));
    }

    [Fact]
    public void A_button_that_stays_in_the_tray_does_not_jump_when_another_comes_before_it()
    {
        var button = (Element)play.Find(nameof(DecorPointsDialogButton));
        var (first, last, longestStep) = (button.AnchoredPosition.X, button.AnchoredPosition.X, 0f);
        // Runs after each step and keeps the largest distance covered in one of them. Comparing
        // only start and end could not tell a glide from a jump.
        play.AfterStep = () =>
        {
            longestStep = MathF.Max(longestStep, MathF.Abs(button.AnchoredPosition.X - last));
            last = button.AnchoredPosition.X;
        };
        play.Application.Get<FeatureGuide>().StartFeature(FeatureGuide.Feature.Id.GetCoinFromTipJar);
        play.Wait(seconds: .5);
        Assert.Equal(first + 105, last);
        // The way is 105 units long. A jump would cover it in one step and fail the limit of 50;
        // the lower bound of 1 proves that the recording saw a movement at all.
        Assert.InRange(longestStep, 1, 50);
    }

    [Fact]
    public void The_tray_slides_out_to_the_left_and_back()
    {
        var parts = new[] { "TrayPlate", nameof(DecorPointsDialogButton), nameof(DailyRewardButton) }
            .Select(name => (Element)play.Find($"ButtonTray/{name}")).ToArray();
        var places = Array.ConvertAll(parts, static part => part.AnchoredPosition.X);
        play.Get<Album>().Show();
        play.Wait(seconds: .1);
        // On the way out each part has moved left by at least one unit but is not yet wholly past
        // the edge at 0.
        Assert.All(parts.Zip(places), static part => Assert.InRange(part.First.AnchoredPosition.X, -part.First.Width, part.Second - 1));
        play.Wait(seconds: .15);
        // At the end a part lies its own width and a further gap beyond the edge, so nothing of it
        // peeps in.
        Assert.All(parts, static part => Assert.InRange(part.AnchoredPosition.X, -1000, -part.Width - Gaps.M));
        play.Get<Album>().Hide();
        play.Wait(seconds: .25);
        // Exact equality: a slide that ends a fraction off its place would add up over many
        // windows.
        Assert.Equal(places, parts.Select(static part => part.AnchoredPosition.X));
    }

    [Fact]
    public void The_menu_makes_way_for_windows()
    {
        // This is the small window nested in this class, which hides the game's own Shop by name;
        // the tutorial test therefore writes Brambleway.Shop.
        var window = new Shop();
        play.Find("Windows").Add(new Layers("Shop") { Components = [window] });
        play.Step();
        play.Tap("DropDownMenu/Button");
        window.Show();
        play.Wait(seconds: .5);
        Assert.Equal(Dock.SunkenY, Seat.Y);
        Assert.Equal(0, Hud.Opacity);
        Assert.True(menu.IsClose);
        Assert.Equal(0, ((Element)play.Find("CommonStatusBar/Contents")).Opacity);
        window.Hide();
        play.Wait(seconds: .5);
        Assert.Equal(Dock.SeatY, Seat.Y);
        Assert.Equal(1, Hud.Opacity);
        // The menu was unfolded before the window came. It returns folded and does not restore
        // that state.
        Assert.True(menu.IsClose);
        Assert.Equal(1, ((Element)play.Find("CommonStatusBar/Contents")).Opacity);
    }

    [Fact]
    public void The_HUD_stays_away_until_the_last_of_several_windows_has_closed()
    {
        var (album, closet) = (play.Get<Album>(), play.Get<Closet>());
        album.Show();
        closet.Show();
        closet.Hide();
        play.Step();
        // One window has closed but the album is still open, so a HUD that came back at the first
        // Hide would fail here.
        Assert.False(menu.IsShowing);
        album.Hide();
        play.Step();
        Assert.True(menu.IsShowing);
    }

    [Theory]
    [InlineData(nameof(DailyRewardButton))]
    [InlineData(nameof(ComboPackagePromotionButton))]
    public void A_button_under_the_menu_comes_back_when_it_folds_but_not_when_the_editor_opens(string name)
    {
        var button = play.Find(name).Get<HudPiece>();
        play.Tap("DropDownMenu/Button");
        play.Wait(seconds: .3);
        Assert.False(button.IsShowing);
        play.Tap("DropDownMenu/Button");
        play.Wait(seconds: .3);
        Assert.True(button.IsShowing);

        play.Tap("DropDownMenu/Button");
        play.Get<BaseEditor>().Open();
        play.Step();
        // Opening the editor folds the menu just as a tap does, but the button must not take that
        // as its cue to return.
        Assert.True(menu.IsClose);
        Assert.False(button.IsShowing);
    }

    [Fact]
    public void During_a_tutorial_a_side_button_returns_from_the_album_but_not_from_the_shop()
    {
        var button = play.Find(nameof(ComboPackagePromotionButton)).Get<HudPiece>();
        play.Application.Get<TutorialManager>().StartTutorialSequence(TutorialManager.Sequence.Furball);
        // This step points at the costume shop. Closing the album brings the side button back
        // during it, while closing the shop leaves it hidden.
        play.Application.Get<TutorialManager>().Step(TutorialManager.Tutorial.ClickCostumeShopButton);
        play.Get<Album>().Open();
        play.Step();
        Assert.False(button.IsShowing);
        play.Get<Album>().Close();
        play.Step();
        Assert.True(button.IsShowing);

        play.Get<Brambleway.Shop>().Open();
        play.Step();
        play.Get<Brambleway.Shop>().Close();
        play.Step();
        Assert.False(button.IsShowing);
    }

    [Fact]
    public void The_menu_waits_for_the_end_of_the_first_tutorial()
    {
        var tutorial = play.Application.Get<TutorialManager>();
        tutorial.StartTutorialSequence(TutorialManager.Sequence.Welcome);
        // Even a transit aimed at the menu must not show it while the welcome sequence runs; the
        // DoneWelcome step releases it.
        play.Get<World>().Transit(menu);
        play.Step();
        Assert.False(menu.IsShowing);
        tutorial.Step(TutorialManager.Tutorial.DoneWelcome);
        play.Step();
        Assert.True(menu.IsShowing);

        play.Tap("DropDownMenu/Button");
        play.Wait(seconds: .3);
        // The sequence starts while the menu is unfolded. The tap on an entry that is already in
        // view must then open no dialog, and the menu ends up folded.
        tutorial.StartTutorialSequence(TutorialManager.Sequence.Furball);
        play.Tap("DropDownMenu/SettingsButton");
        Assert.False(play.Get<SettingsDialog>().IsShowing);
        Assert.True(menu.IsClose);
    }

    [Fact]
    public void A_language_is_chosen_in_the_settings()
    {
        play.Tap("DropDownMenu/Button");
        play.Wait(seconds: .3);
        play.Tap("DropDownMenu/SettingsButton");
        play.Wait(seconds: .5);
        Assert.True(menu.IsClose);
        play.Tap("SettingsDialog/Container/Panel/Entries/Language/Row/LanguageButton");
        play.Wait(seconds: .5);
        play.Tap("LanguageSelectDialog/Container/Panel/List/Korean");
        Assert.Equal(SystemLanguage.Korean, play.Application.Get<Language>().SelectedLanguage);
        // The caption belongs to the HUD behind the dialogs, so the new language has to reach
        // labels that are already built.
        Assert.Equal("메뉴", ((Label)play.Find("DropDownMenu/Button/Caption")).Words);
    }

    [Fact]
    public void The_settings_name_the_track_that_plays_even_if_the_game_has_chosen_it()
    {
        var sound = play.Application.Get<SoundPlayer>();
        // The track is set past the dialog, which must read it when it opens and not assume the
        // first one.
        sound.CurrentBGM = 1;
        play.Get<SettingsDialog>().Show();
        play.Wait(seconds: .5);
        var player = play.Find("SettingsDialog/Container/Panel/Entries/Music/Row/Player");
        var tracks = new List<string>();
        Note();
        // From track 1: Next gives 2, Previous gives 1, then 0. One more Previous switches the
        // music off but leaves the number at 0, so the number alone cannot tell silence from the
        // first track. Next then plays track 0 again, not track 1.
        foreach (var button in new[] { "Next", "Previous", "Previous", "Previous", "Next" })
        {
            play.Tap($"SettingsDialog/Container/Panel/Entries/Music/Row/Player/{button}");
            Note();
        }
        Assert.Equal(
            ["1 Snow on the Benches", "2 Two Scoops, Please", "1 Snow on the Benches", "0 Morning in the Park", "0 No music", "0 Morning in the Park"],
            tracks);

        // Joins the player's number and the label's words, so that the two cannot drift apart
        // unnoticed.
        void Note() => tracks.Add($"{sound.CurrentBGM} {((Label)player.Find("Track")).Words}");
    }

    [Fact]
    public void The_settings_change_volume_and_screen_and_ask_before_they_quit()
    {
        const string entries = "SettingsDialog/Container/Panel/Entries";
        play.Get<SettingsDialog>().Show();
        play.Wait(seconds: .5);
        var slider = play.PixelOf(play.Find($"{entries}/Volume/Row/VolumeSlider").Get<HitArea>());
        play.TapAt(slider);
        // A tap on the middle sets 50, which reaches the audio as .25, the square of one half, and
        // not as .5.
        Assert.Equal((50, .25f), (play.Application.Get<SoundPlayer>().Volume, play.Audio.Volume));
        play.Drag(slider, slider - new Vector2(400, 0));
        Assert.Equal((0, 0), (play.Application.Get<SoundPlayer>().Volume, play.Audio.Volume));

        var fullScreen = (Toggle)play.Find($"{entries}/FullScreen/Row/FullScreenSwitch");
        play.Tap($"{entries}/FullScreen/Row/FullScreenSwitch");
        Assert.True(play.Stage.IsFullScreen);
        Assert.True(fullScreen.IsOn);
        // Full screen ends here without a tap on the switch, which has to follow the state of the
        // window after the resize.
        play.Stage.IsFullScreen = false;
        play.Stage.View.Resize(1000, 700);
        Assert.False(fullScreen.IsOn);

        play.Tap("SettingsDialog/Container/Panel/QuitGame/Row/QuitButton");
        play.Wait(seconds: .5);
        // The button only asks; the game quits on the answer in the second dialog.
        Assert.False(play.Stage.HasQuit);
        play.Tap("AndroidQuitDialog/Container/Panel/Answers/Quit");
        Assert.True(play.Stage.HasQuit);
    }

    [Fact]
    public void The_panel_with_the_level_keeps_its_width_while_the_balances_change()
    {
        var panel = (Element)play.Find("ExpProgressBar");
        var widths = new List<float>();
        // The amounts run from one digit to five, and 999 to 1000 is the step at which a number
        // gains a digit.
        foreach (var (coins, clovers) in new[] { (0, 0), (999, 10), (1000, 100), (88_888, 888) })
        {
            ((Purse)play.Find("MainCoinStatusBarView")).Amount = coins;
            ((Purse)play.Find("MainCloverStatusBarView")).Amount = clovers;
            play.Wait(seconds: .1);
            widths.Add(panel.Width);
        }
        // One distinct value means that the width was exactly the same after each change.
        Assert.Single(widths.Distinct());
    }

    [Theory]
    [InlineData(1280, 720, "Decor points")]
    [InlineData(720, 1280, null)]
    public void A_mouse_that_rests_on_an_icon_is_told_its_name(int width, int height, string? name)
    {
        play.Stage.View.Resize(width, height);
        play.Wait(seconds: .5);
        var icon = play.PixelOf(play.Find("DecorPointsDialogButton").Get<HitArea>());

        play.Stage.Input.Move(icon);
        play.Wait(seconds: .2);
        // The name appears after a rest of between .2 and .7 seconds, not at once.
        Assert.Null(Shown());
        play.Wait(seconds: .5);
        Assert.Equal(name, Shown());

        // The dialog hides the name; it does not come back by itself.
        play.TapAt(icon);
        play.Wait(seconds: 1);
        play.Get<DecorPointsDialog>().Hide();
        play.Wait(seconds: 1);
        Assert.Null(Shown());

        // The mouse moved only while the dialog was over the icon.
        play.Get<DecorPointsDialog>().Show();
        play.Wait(seconds: 1);
        play.Stage.Input.Move(icon + new Vector2(3, 0));
        play.Wait(seconds: 1);
        play.Get<DecorPointsDialog>().Hide();
        play.Wait(seconds: 1);
        Assert.Null(Shown());
        // A fresh movement with the dialog gone starts the delay again, and now the name may
        // appear.
        play.Stage.Input.Move(icon);
        play.Wait(seconds: .7);
        Assert.Equal(name, Shown());

        // Gives null while the plate is inactive. The HoverLabel itself must exist, or the lookup
        // fails.
        string? Shown() => play.Stage.Find("HoverLabel")!.FindActive("Plate") is { } plate ? ((Label)plate.Find("Row/Words")).Words : null;
    }

    [Fact]
    public void A_purse_rolls_ahead_of_its_balance()
    {
        var coins = play.Application.Get<CoinPersistence>();
        var view = play.Get<MainCoinStatusBarView>();
        var amount = (Label)play.Find("MainCoinStatusBarView/Amount");
        coins.Value = 300;
        Assert.Equal("300", amount.Text);
        play.Stage.Clocks.Hold(this);
        // The roll is started before the balance changes. AddValue must then not push the label
        // straight to 500: after .3 of 1 second it still shows a number in between.
        view.RollingTo(500, duration: 1);
        coins.AddValue(200);
        play.Wait(seconds: .3);
        Assert.InRange(int.Parse(amount.Text), 301, 499);
        play.Wait(seconds: 1);
        Assert.Equal("500", amount.Text);
        coins.SubstractValue(100);
        // With no roll under way a change of the balance shows at once, without any waiting.
        Assert.Equal("400", amount.Text);
    }

    [Fact]
    public void The_menu_is_lit_for_what_it_hides()
    {
        var news = new BramblewayNotificationDot();
        // The dot sits on an entry inside the folded menu, where it can't be seen, so the menu's
        // own button has to light up for it.
        var lit = DropDownMenu.Build([new RoundButton("Album", Icons.Album, Theme.Love) { Components = [news] }]);
        play.Find("Hud").Add(lit);
        play.Step();
        news.Show();
        Assert.True(lit.Find("Button").Get<BramblewayNotificationDot>().IsShowing);
    }

    [Fact]
    public void A_button_stays_lit_as_long_as_one_of_its_dots_is()
    {
        var button = Dot(new());
        var (one, two) = (Dot(new() { Parent = button }), Dot(new() { Parent = button }));
        one.Show();
        two.Show();
        one.Hide();
        button.Hide();
        // Hiding the parent directly has no effect while a child dot is lit; it goes out with the
        // last of them.
        Assert.True(button.IsShowing);
        two.Hide();
        Assert.False(button.IsShowing);

        var folded = Dot(new() { Parent = button, IsLeafDot = true, HideOnDiscover = true });
        // Time spent inactive does not count as being discovered: four seconds pass and the dot
        // stays lit. Once active it goes out between 2.9 and 3.1 seconds later, and the parent
        // goes with it.
        folded.Object.Active = false;
        folded.Show();
        play.Wait(seconds: 4);
        Assert.True(button.IsShowing);
        folded.Object.Active = true;
        play.Wait(seconds: 2.9);
        Assert.True(button.IsShowing);
        play.Wait(seconds: .2);
        Assert.False(button.IsShowing);
        Assert.False(folded.IsShowing);
    }

    [Fact]
    public void A_stored_mark_is_there_after_a_restart()
    {
        Mark().NotifyStrong();
        // A second instance under the same key stands in for the restart: it can know of the mark
        // only from what the first one stored.
        var mark = Mark();
        Assert.True(mark.IsNotifying);
        play.Wait(seconds: .2);
        Assert.NotEqual(0, ((Element)mark.Object).AnchoredPosition.Y);
        var looked = 0;
        mark.OnLagerThat = () => looked++;
        mark.LagerThat();
        // The second call finds nothing left to acknowledge, so the callback runs once. The icon
        // rests at 0 again, and a third instance finds the mark cleared in the store.
        mark.LagerThat();
        Assert.Equal(1, looked);
        Assert.Equal(0, ((Element)mark.Object).AnchoredPosition.Y);
        Assert.False(Mark().IsNotifying);
    }

    [Fact]
    public void A_dot_that_was_lit_before_its_first_activation_is_lit()
    {
        var dot = new BramblewayNotificationDot();
        var button = new Layers("Folded") { Active = false, Components = [dot] };
        play.Find("Hud").Add(button);
        // Show comes while the button is inactive, so the dot must remember it until the
        // activation.
        dot.Show();
        button.Active = true;
        play.Step();
        Assert.True(button.Children.Single().IsActive);
    }

    public void Dispose() => play.Dispose();

    /// <summary>
    /// Hangs the dot on an element in the HUD so that it takes part in the steps, and returns the
    /// same dot to allow nesting.
    /// </summary>
    private BramblewayNotificationDot Dot(BramblewayNotificationDot dot)
    {
        play.Find("Hud").Add(new Element("Lit") { Components = [dot] });
        return dot;
    }

    /// <summary>
    /// Each call adds a new element with a new component, but under the one key "test"; the stored
    /// state is what the calls share.
    /// </summary>
    private Notification Mark()
    {
        var icon = new Element("Icon");
        var mark = new Notification("test", icon);
        play.Find("Hud").Add(new Element("Marked") { Components = [mark], Children = [icon] });
        play.Step();
        return mark;
    }

    /// <summary>
    /// The least a window needs: a screen whose close action is the window's own Hide, and no
    /// contents.
    /// </summary>
    private sealed class Shop : Window
    {
        protected override Element Build() => Windows.Screen("Container", Theme.Love, Hide, []);
    }
}
