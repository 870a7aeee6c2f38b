/*
 * Checks how pop-ups, dialogs and windows share the screen: their queue, what lies in front, what
 * the back key, Enter and a click beside them do, and when the game and the park's camera pause.
 * The constructor opens the play scene, lets it settle and then records each show and hide as a
 * short text in events, which some tests extend with their own entries. Add hangs a small test
 * overlay, a News pop-up or a Shop window, into the current scene and steps once, so that it can
 * be shown. Most tests then wait for an animation to end before they tap, because a covered
 * element cannot be tapped.
 */
using Engine;
using Player;
using R3;
using Vesk.Android;
using Vesk.Tutorial;
using Vesk.UI;

namespace Brambleway.Tests;

public sealed class OverlayTests : IDisposable
{
    private readonly ScenePlayer play = new();
    private readonly List<string> events = [];
    /// <summary>
    /// Not readonly, because the test of destroyed overlays opens a second scene and Add has to use
    /// that one.
    /// </summary>
    private Scene scene;

    public OverlayTests()
    {
        scene = PlayScene.Open(play.Application);
        play.Wait(seconds: 2);
        // Subscribed after the two seconds, so that overlays from the opening of the scene do not
        // get into the list. "cold" and "last" are appended when the event's IsCold or IsLast is
        // set.
        play.Get<Overlay.ShowSubject>().Stream.Subscribe(shown => events.Add($"+{shown.Obj.Object.Name}{(shown.IsCold ? " cold" : "")}"));
        play.Get<Overlay.HideSubject>().Stream.Subscribe(hidden => events.Add($"-{hidden.Obj.Object.Name}{(hidden.IsLast ? " last" : "")}"));
    }

    private float GameSpeed => play.Stage.Clocks.GameSpeed;

    [Fact]
    public void Pop_ups_come_one_after_another()
    {
        var one = Add("One", new News());
        var two = Add("Two", new News());
        var three = Add("Three", new News());
        // The first pop-up is asked for again while it is showing, and that request is queued like
        // the others.
        foreach (var popUp in new[] { one, two, three, one })
            popUp.Show();
        foreach (var name in new[] { "One", "Two", "Three", "One" })
        {
            // From the second round on, this comes right after the tap that closed the one before,
            // with no time in between: the game must not run between two pop-ups.
            Assert.Equal(0, GameSpeed);
            play.Wait(seconds: .5);
            play.Tap($"{name}/Container/Close");
        }
        Assert.Equal(1, GameSpeed);
        // The pop-ups do not overlap, so each show is cold and each hide is the last.
        Assert.Equal(
            ["+One cold", "-One last", "+Two cold", "-Two last", "+Three cold", "-Three last", "+One cold", "-One last"], events);
    }

    [Fact]
    public void A_second_press_of_Enter_does_not_close_the_next_pop_up_unseen()
    {
        var levelUp = play.Get<LevelContentsUnlockPopUp>();
        levelUp.Bind(2);
        levelUp.Show();
        // Showing it twice puts a second one into the queue.
        levelUp.Show();
        play.Wait(seconds: 4);
        // The first Enter closes the first pop-up. The second comes .1 seconds later, when the
        // next has barely appeared, and is ignored; after a full second the third one closes it.
        foreach (var (pause, remaining) in new[] { (.1, 1), (1, 1), (1, 0) })
        {
            play.Stage.Keyboard.Press(EditKey.Enter);
            play.Wait(pause);
            Assert.Equal(remaining == 1, levelUp.IsShowing);
        }
    }

    /// <summary>In a wide window, this dialog has a picture in its place.</summary>
    [Fact]
    public void The_animal_behind_a_dialog_leaves_no_paws_on_it_when_the_window_widens_while_it_rises()
    {
        var dialog = play.Get<DecorPointsDialog>();
        dialog.Show();
        // The resize falls into the rise of the dialog, which is not over after .2 seconds.
        play.Wait(seconds: .2);
        play.Stage.View.Resize(1600, 900);
        play.Wait(seconds: 1);
        // The pattern binds as (Peek or PuppetImage) and active, so parts that exist but are
        // switched off are allowed.
        Assert.DoesNotContain(dialog.Object.Find("Container").Children, static part => part is Peek or PuppetImage && part.Active);
    }

    [Fact]
    public void A_dialog_that_another_one_has_hidden_fits_into_the_window_that_has_become_narrower_meanwhile()
    {
        var (settings, cloud) = (play.Get<SettingsDialog>(), play.Get<CloudSaveSelectDialog>());
        play.Stage.View.Resize(1600, 900);
        settings.Show();
        play.Wait(seconds: .5);
        cloud.Show();
        play.Wait(seconds: .5);
        // The settings are hidden behind the other dialog at this moment and have to be fitted
        // when they return.
        play.Stage.View.Resize(900, 900);
        cloud.Hide();
        play.Wait(seconds: .5);
        var body = (DialogBody)settings.Object.Find("Container");
        Assert.True(body.IsActive);
        // Width times scale is the width as seen. The lower limit of 1 rules out a body that has
        // collapsed.
        Assert.InRange(body.Width * body.Scale.X, 1, ((Element)play.Find("Screen")).Width);
    }

    [Theory]
    [InlineData(540, 960, 1280, 720)]
    [InlineData(1280, 720, 540, 960)]
    public void A_dialog_that_is_popping_up_gets_the_size_for_the_new_window(int oldWidth, int oldHeight, int width, int height)
    {
        var tall = Windows.Dialog("Tall", "Tall", Theme.Go, static () => { }, guest: null, new Space { Height = 1650 });
        play.Show(tall);
        play.Stage.View.Resize(oldWidth, oldHeight);
        tall.Open();
        play.Wait(seconds: .5);
        var before = tall.Scale;

        // Opened again so that the resize, .1 seconds later, meets the animation on its way.
        tall.Open();
        play.Wait(seconds: .1);
        play.Stage.View.Resize(width, height);
        play.Wait(seconds: .5);
        var resized = tall.Scale;
        // The third opening runs undisturbed in the new window and gives the scale to compare
        // with.
        tall.Open();
        play.Wait(seconds: .5);
        Assert.Equal(tall.Scale, resized);
        // Both window shapes must lead to different scales, or the comparison above would prove
        // nothing.
        Assert.NotEqual(before, resized);
    }

    [Fact]
    public void The_answer_that_closed_a_dialog_is_not_lit_when_it_opens_again()
    {
        var dialog = play.Get<AndroidQuitDialog>();
        dialog.Show();
        play.Wait(seconds: .5);
        play.Tap("AndroidQuitDialog/Container/Panel/Answers/Stay");
        play.Wait(seconds: .5);
        // The pointer moves away while the button is hidden, so the button has to lose its
        // highlight without seeing the pointer leave.
        play.Stage.Input.Move(new(5, 5));
        dialog.Show();
        play.Wait(seconds: .5);
        Assert.False(((Button)play.Find("AndroidQuitDialog/Container/Panel/Answers/Stay")).IsHovered);
    }

    [Theory]
    [InlineData("LeftOption", "RightOption")]
    [InlineData("RightOption", "LeftOption")]
    public void The_answer_that_takes_an_advertisement_is_the_narrower_one(string byAd, string free)
    {
        var dialog = play.Get<DoubleRewardAdsOptionDialog>();
        // Both branches take the same arguments. The option passed in is the free answer and lands
        // on the side opposite the advertisement.
        Action<Question, DoubleOptionDialog.Option, Action<bool>, string, string> show =
            byAd == "LeftOption"
                ? dialog.ShowAdsButtonLeft
                : (question, left, onReward, placement, words) => dialog.ShowAdsButtonRight(question, left, onReward, placement, words);
        show(new(""), new("Free", dialog.Hide, Theme.Pay), _ => { }, "", "Ad");
        play.Wait(seconds: .5);
        // Narrower means at most .8 of the free answer's width, at the same height.
        Assert.InRange(SizeOf(byAd).X, 1, SizeOf(free).X * .8f);
        Assert.Equal(SizeOf(free).Y, SizeOf(byAd).Y);

        System.Numerics.Vector2 SizeOf(string answer) => ((Element)play.Find($"DoubleOptionDialog/Container/Panel/Answers/{answer}/{answer}")).Size;
    }

    [Fact]
    public void A_click_beside_a_dialog_closes_it_but_not_a_question_a_tutorials_dialog_or_by_the_click_that_opened_it()
    {
        var tips = play.Get<TipJarDialog>();
        var question = play.Get<DoubleOptionDialog>();
        var tutorials = play.Get<TutorialManager>();
        question.Show();
        ClickBeside();
        // A question needs an answer, so the click beside it changes nothing.
        Assert.True(question.IsShowing);
        question.Hide();
        play.Wait(seconds: .5);

        tutorials.StartTutorialSequence(TutorialManager.Sequence.Furball);
        tips.Show();
        ClickBeside();
        // While a tutorial sequence runs, its dialog ignores the click; once the sequence is done,
        // the same click closes it.
        Assert.True(tips.IsShowing);
        tutorials.DoneTutorialSequence(TutorialManager.Sequence.Furball);
        ClickBeside();
        Assert.False(tips.IsShowing);

        play.Wait(seconds: .5);
        var button = play.PixelOf(play.Find(nameof(DecorPointsDialogButton)).Get<HitArea>());
        play.TapAt(button);
        play.Wait(seconds: .3);
        // The second half of a double click hits the same pixel, which may now lie beside the
        // freshly opened dialog, and must not close it again.
        play.TapAt(button);
        Assert.True(play.Get<DecorPointsDialog>().IsShowing);
    }

    [Fact]
    public void A_click_beside_the_achievements_closes_them_but_not_the_question_for_consent()
    {
        play.Application.Get<LocalGameServices>().ShowAchievements();
        ClickBeside();
        Assert.Null(play.Stage.Find("AchievementsView"));

        play.Application.Get<LocalConsent>().ShowPrivacyOptionsForm(_ => { });
        ClickBeside();
        Assert.NotNull(play.Stage.Find("ConsentForm"));
    }

    [Fact]
    public void The_back_key_closes_what_lies_on_top_and_then_asks_whether_to_quit()
    {
        var (shop, news) = (Add("Shop", new Shop { Refuses = true }), Add("News", new News()));
        shop.Show();
        news.Show();
        play.Wait(seconds: .5);

        Back();
        Assert.Equal("window_close", play.Audio.Played.LastOrDefault());
        Assert.False(news.IsShowing);
        // News is closed, but the shop below still holds the game.
        Assert.Equal(0, GameSpeed);
        Back();
        // Back goes through the window's own Close, which may refuse; the key press must then have
        // no other effect.
        Assert.True(shop.IsShowing);
        shop.Refuses = false;
        Back();
        // News opened over the shop and closed before it, so it is neither cold nor last.
        Assert.Equal(["+Shop cold", "+News", "-News", "-Shop last"], events);
        Assert.Equal(1, GameSpeed);

        var quit = play.Get<AndroidQuitDialog>();
        Back();
        // With nothing left to close, the key opens the quit dialog, and a second press closes
        // that again.
        Assert.Equal(0, GameSpeed);
        Back();
        Assert.False(quit.IsShowing);
        play.Get<AndroidUIStacker>().Hold(shop);
        play.Get<AndroidUIStacker>().Hold(news);
        play.Get<AndroidUIStacker>().Release(shop);
        Back();
        // One of the two holds is still in place, so releasing the other must not bring back the
        // question.
        Assert.False(quit.IsShowing);
        play.Get<AndroidUIStacker>().Release(news);
        Back();
        play.Tap("AndroidQuitDialog/Container/Panel/Answers/Quit");
        Assert.True(play.Stage.HasQuit);
    }

    [Fact]
    public void A_second_click_on_the_close_button_closes_nothing_else()
    {
        var (below, above) = (Add("Below", new Shop()), Add("Above", new Shop()));
        below.Show();
        play.Wait(seconds: .5);
        above.Show();
        play.Wait(seconds: .5);
        play.Tap("Above/Container/Header/Close");
        // The window is still sliding out, and the button must already be covered, or the second
        // click could reach the window below.
        Assert.Throws<CoveredException>(() => play.Tap("Above/Container/Header/Close"));
        play.Wait(seconds: .5);
        Assert.True(below.IsShowing);
        Assert.Null(play.Stage.Find("Above")!.FindActive("Container"));
    }

    [Fact]
    public void A_window_slides_over_the_park_and_pauses_it()
    {
        var window = Add("Shop", new Shop());
        var park = play.Get<MainCamera>().Camera;
        var place = (Element)window.Object.Find("Container");
        window.Show();
        play.Wait(seconds: .4);
        // Sliding in takes between .4 and .5 seconds. The park's camera stays on until the window
        // has arrived, because the park is still visible beside it.
        Assert.NotEqual(0, place.AnchoredPosition.X);
        Assert.True(park.On);
        play.Wait(seconds: .1);
        Assert.Equal(0, place.AnchoredPosition.X);
        Assert.False(park.On);

        window.Hide();
        play.Wait(seconds: .25);
        Assert.True(place.Active);
        // On the way out the camera is on again before the window has gone.
        Assert.True(park.On);
        play.Wait(seconds: .1);
        Assert.False(place.Active);
    }

    [Fact]
    public void A_dialog_hides_for_another_one_and_returns_with_the_park_still_paused()
    {
        var below = Add("Below", new News());
        var above = play.Get<SingleOptionDialog>();
        var park = play.Get<MainCamera>().Camera;
        var container = (Element)below.Object.Find("Container");
        below.Show();
        above.Show();
        play.Wait(seconds: .2);
        Assert.Equal(1, container.Opacity);
        above.Hide();
        play.Wait(seconds: .2);
        // The lower dialog is still open, so the end of the upper one must release neither the
        // game nor the park.
        Assert.Equal(0, GameSpeed);
        Assert.True(park.IsStill);
        Assert.Equal(1, container.Opacity);
        below.Hide();
        play.Step();
        Assert.False(park.IsStill);
    }

    [Fact]
    public void The_menu_is_painted_before_it_opens_for_the_first_time()
    {
        var prewarmer = play.Find("Screen").Get<Prewarmer>();
        // Drawing is part of the condition because it is repeated until the prewarmer reports that
        // it is done.
        play.WaitForWorkers(
            () =>
            {
                Draw();
                return prewarmer.IsDone;
            },
            "the last prewarming");
        play.Get<DropDownMenu>().Toggle();
        play.Step();
        Draw();
        // The first picture with the open menu leaves the sprite cache nothing to load.
        Assert.False(play.Stage.SpriteCache.IsBusy);
    }

    [Fact]
    public void A_destroyed_overlay_does_not_block_the_queue()
    {
        var (gone, next) = (Add("Gone", new News()), Add("Next", new News()));
        gone.Show();
        next.Show();
        // The scene is closed with one pop-up showing and another waiting; neither may hold up the
        // pop-ups of the next scene.
        play.Stage.Close(scene);
        scene = PlayScene.Open(play.Application);
        play.Wait(seconds: .1);

        gone = Add("Gone", new News());
        gone.Show();
        // Destroyed without Hide, so the queue has to notice by itself that its current overlay is
        // gone.
        gone.Object.Destroy();
        next = Add("Next", new News());
        next.Show();
        Assert.True(next.IsShowing);
        // The destroyed one must not take the back key from the one that is showing.
        Back();
        Assert.False(next.IsShowing);
    }

    [Fact]
    public void An_answer_runs_its_callback_and_the_dialog_stays_open()
    {
        var dialog = play.Get<DoubleOptionDialog>();
        dialog.Ask(new("More?"), new("No", dialog.Hide, Theme.Close), new("Yes", () => events.Add("yes"), Theme.Pay));
        play.Wait(seconds: .5);
        play.Tap("DoubleOptionDialog/Container/Panel/Answers/RightOption/RightOption");
        // An answer closes the dialog when its callback does so: "Yes" just adds an entry, while
        // "No" is given Hide.
        Assert.True(dialog.IsShowing);
        play.Tap("DoubleOptionDialog/Container/Panel/Answers/LeftOption/LeftOption");
        Assert.Equal(["+DoubleOptionDialog cold", "yes", "-DoubleOptionDialog last"], events);
    }

    [Fact]
    public void A_window_that_opens_over_a_dialog_is_in_front_of_it()
    {
        var dialog = play.Get<SettingsDialog>();
        var window = new Shop();
        // The window hangs under Windows, not under Dialogs, and must come to the front although
        // the dialog was opened first.
        scene.Root.Find("Screen/Windows").Add(new Layers("Later") { Components = [window] });
        play.Step();
        dialog.Show();
        window.Show();
        play.Wait(seconds: .6);
        // Tap throws when something covers its target, so a tap that works proves that the window
        // is in front.
        play.Tap("Later/Container/Header/Close");
        Assert.False(window.IsShowing);
        Assert.True(dialog.IsShowing);

        dialog.OnHide = () => events.Add($"container on: {dialog.Object.Find("Container").Active}");
        dialog.Hide();
        // OnHide runs while the container is still active, so a handler may still use it.
        Assert.Equal("container on: True", events[^1]);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_second_window_is_in_front_of_one_that_has_opened_over_a_dialog(bool isReopened)
    {
        var dialog = play.Get<SettingsDialog>();
        var (first, second) = (new Shop(), new Shop());
        scene.Root.Find("Screen/Windows").Add(new Layers("First") { Components = [first] });
        scene.Root.Find("Screen/Windows").Add(new Layers("Second") { Components = [second] });
        play.Step();
        dialog.Show();
        first.Show();
        dialog.Hide();
        // The order must not depend on whether the first window keeps the place it took over the
        // dialog or is opened anew after the dialog has gone.
        if (isReopened)
        {
            first.Hide();
            first.Show();
        }
        second.Show();
        play.Wait(seconds: .6);
        play.Tap("Second/Container/Header/Close");
        Assert.True(first.IsShowing);
        Assert.False(second.IsShowing);
    }

    [Fact]
    public void The_quit_dialog_can_be_answered_during_a_speech()
    {
        play.Get<NPCMessageBox>().SetMessage("Hello").Show();
        play.Get<AndroidQuitDialog>().Show();
        play.Wait(seconds: .5);
        play.Tap("AndroidQuitDialog/Container/Panel/Answers/Stay");
        // The speech goes on, but it does not hold the game once the quit dialog is closed.
        Assert.Equal(1, GameSpeed);
        Assert.True(play.Get<NPCMessageBox>().IsShowing);
    }

    public void Dispose() => play.Dispose();

    private void ClickBeside()
    {
        // The pause lets a dialog finish opening, so that the click counts as a new one and not as
        // the one that opened it.
        play.Wait(seconds: .7);
        play.TapAt(new(5, play.Stage.View.WindowHeight / 2));
    }

    private T Add<T>(string name, T overlay)
        where T : Component
    {
        scene.Root.Find("Screen/Dialogs").Add(new Layers(name) { Components = [overlay] });
        // The step lets the overlay start before the test uses it.
        play.Step();
        return overlay;
    }

    /// <summary>
    /// The picture itself is thrown away; what counts is that the interface has been drawn.
    /// </summary>
    private void Draw() => play.Stage.Photograph(shown: Layer.Interface).Dispose();

    [Theory]
    [InlineData(false, "right")]
    [InlineData(true, "left")]
    public void Enter_gives_the_main_answer_of_a_question(bool isRightMinor, string expected)
    {
        var answers = new List<string>();
        play.Get<DoubleOptionDialog>().Ask(
            new("Which one?"),
            new("Left", () => answers.Add("left"), Theme.Extra),
            new("Right", () => answers.Add("right"), Theme.Pay) { IsMinor = isRightMinor });
        play.Wait(seconds: .5);
        play.Stage.Keyboard.Press(EditKey.Enter);
        play.Step(2);
        // Enter takes the right answer, unless that one is marked as minor; then it takes the
        // left.
        Assert.Equal([expected], answers);
    }

    private void Back()
    {
        play.Stage.Input.PressBack();
        play.Wait(seconds: .1);
    }

    private sealed class News : PopUp
    {
        protected override Element Build() => new Panel("Container")
        {
            Wide = false,
            Tall = false,
            Width = 600,
            Children = [new CloseButton(Hide)],
        };
    }

    private sealed class Shop : Window
    {
        public bool Refuses { get; set; }

        /// <summary>
        /// The window's close button and the back key both end here, so Refuses blocks the two of
        /// them, while a test can still call Hide itself.
        /// </summary>
        public override void Close()
        {
            if (!Refuses)
                Hide();
        }

        protected override Element Build() => Windows.Screen("Container", Theme.Love, Close, []);
    }
}
