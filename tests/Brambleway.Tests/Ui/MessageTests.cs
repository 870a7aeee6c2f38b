/*
 * Checks what the game tells the player: speeches in the message box, the daily notice, received
 * things that are held up, toasts and info pop-ups. The tests drive a whole play scene through
 * taps, keys and waiting, and many of them collect callbacks in one list of events, so that the
 * order of texts and closings can be compared as well. Open brings a player to the same settled
 * state, two seconds after the scene has opened, and the notice test uses it for further players
 * on the same data folder. Timed steps sit shortly before and after the moment when something has
 * to happen.
 */
using Engine;
using Microsoft.Extensions.Time.Testing;
using Player;
using Vesk.Localize;
using Vesk.UI;

namespace Brambleway.Tests;

public sealed class MessageTests : IDisposable
{
    private static readonly string[] Speech = ["One", "Two two two", "Three", "Four", "Five"];

    private readonly ScenePlayer play = new();
    private readonly List<string> events = [];

    public MessageTests() => Open(play);

    [Theory]
    [InlineData(.02)]
    [InlineData(.2)]
    [InlineData(2)]
    public void Fast_tapping_loses_no_text(double pause)
    {
        var box = play.Get<NPCMessageBox>();
        // Set once, this handler serves both rounds, whereas the closing callback belongs to a
        // single Show.
        box.OnChangeMessage = events.Add;
        // The hold stays for the whole test, so typing, tapping and closing all have to work under
        // it.
        play.Stage.Clocks.Hold(this);
        for (var round = 0; round < 2; round++)
        {
            box.SetMessage(Speech).Show(() => events.Add("closed"));
            // The limit of 100 taps makes a box that does not close fail the comparison below
            // instead of looping forever.
            for (var taps = 0; box.IsShowing && taps < 100; taps++)
            {
                play.Tap("NPCMessageBox/TapArea");
                play.Wait(pause);
            }
        }
        // With a pause of .02 a tap meets a half-typed text and completes it; with 2 the text is
        // already complete and the tap moves on. In either case each text is reported once, and a
        // second round starts again from the first.
        Assert.Equal([.. Speech, "closed", .. Speech, "closed"], events);
    }

    [Fact]
    public void The_first_tap_completes_a_text()
    {
        var box = play.Get<NPCMessageBox>();
        box.SetMessage("A long text that takes its time", "Another one").Show();
        play.Wait(seconds: .5);
        var text = (Label)play.Find("NPCMessageBox/Container/Panel/Text");
        // After half a second some of the letters are visible but not all.
        Assert.InRange(text.Shown, 1, text.Length - 1);
        Assert.True(play.ShowsHandAt(new(200, 200)));
        play.Tap("NPCMessageBox/TapArea");
        // The tap leaves the text as it is and lifts the limit on visible letters; int.MaxValue
        // stands for no limit.
        Assert.Equal(("A long text that takes its time", int.MaxValue), (text.Text, text.Shown));
        // The arrow marks a completed text that has a successor. It goes away while the next one
        // is typed, and the last text gets a check mark instead.
        Assert.NotNull(play.Stage.Find("Arrow"));
        play.Tap("NPCMessageBox/TapArea");
        Assert.Equal("Another one", text.Text);
        Assert.Null(play.Stage.Find("Arrow"));
        play.Tap("NPCMessageBox/TapArea");
        Assert.Null(play.Stage.Find("Arrow"));
        Assert.NotNull(play.Stage.Find("CheckMark"));
    }

    [Theory]
    [InlineData(EditKey.Space)]
    [InlineData(EditKey.Enter)]
    public void A_key_does_the_same_as_a_tap_unless_a_question_lies_over_the_speech(EditKey key)
    {
        var box = play.Get<NPCMessageBox>();
        box.SetMessage("One", "Two").Show();
        // Two seconds are enough for the text to be complete, so a key press that reached the
        // speech would move on to "Two".
        play.Wait(seconds: 2);
        play.Get<AndroidQuitDialog>().Show();
        play.Stage.Keyboard.Press(key);
        var text = (Label)play.Find("NPCMessageBox/Container/Panel/Text");
        Assert.Equal("One", text.Text);

        play.Get<AndroidQuitDialog>().Hide();
        play.Stage.Keyboard.Press(key);
        Assert.Equal("Two", text.Text);
        play.Wait(seconds: 2);
        play.Stage.Keyboard.Press(key);
        Assert.False(box.IsShowing);
    }

    [Fact]
    public void A_notice_comes_once_from_the_second_day_on()
    {
        // On the first day the notice object exists, but its dialog is not active.
        Assert.Null(play.Stage.Find("Notice")!.FindActive("Dialog"));

        play.Calendar.Advance(TimeSpan.FromDays(1));
        // A second player on the same folder acts as the next start of the game. It is disposed
        // before the third one opens, which then finds what this one has left behind.
        using (var next = new ScenePlayer(dataFolder: play.DataFolder, calendar: Same(play.Calendar)))
        {
            Open(next);
            Assert.NotNull(next.Stage.Find("Notice")!.FindActive("Dialog"));
            Assert.Contains("window_open", next.Audio.Played);
            Assert.Equal(0, ((Element)next.Stage.Find("HudButtons")!).Opacity);
            next.Stage.Input.PressBack();
            next.Wait(seconds: .5);
            Assert.Null(next.Stage.Find("Notice")!.FindActive("Dialog"));
        }
        // The day is the same as for the player before, so the notice has had its turn.
        using var last = new ScenePlayer(dataFolder: play.DataFolder, calendar: Same(play.Calendar));
        Open(last);
        Assert.Null(last.Stage.Find("Notice")!.FindActive("Dialog"));
    }

    [Fact]
    public void A_received_thing_is_held_up_for_two_seconds()
    {
        play.Stage.Clocks.Hold(this);
        var notifier = play.Get<GetItemNotifier>();
        notifier.SetName("Fountain").SetSoundId("get_item").Show(() => events.Add("closed"));
        play.Wait(seconds: .4);
        // The sound starts between .4 and .6 seconds after Show, not with it.
        Assert.DoesNotContain("get_item", play.Audio.Played);
        play.Wait(seconds: .2);
        Assert.Contains("get_item", play.Audio.Played);
        play.Wait(seconds: 1.3);
        // 1.9 seconds have passed here, and 2.1 at the next check.
        Assert.True(notifier.IsShowing);
        play.Wait(seconds: .2);
        Assert.Equal((false, "closed"), (notifier.IsShowing, Assert.Single(events)));
    }

    [Fact]
    public void Things_received_at_once_are_held_up_one_after_another()
    {
        var notifier = play.Get<GetItemNotifier>();
        // Reading the label inside OnShow demands that the amount is filled in before the event is
        // raised.
        notifier.OnShow += () => events.Add(((Label)play.Find("GetItemNotifier/Stage/Container/Amount/AmountText")).Text);
        notifier.SetDetails(2, Language.Id.FlyerPurpose).Show(() => events.Add("first closed"));
        notifier.SetDetails(3, Language.Id.FlyerPurpose).Show(() => events.Add("second closed"));

        play.Wait(seconds: 2.1);
        // The three events are "x2", "first closed" and "x3": the second thing is already up, and
        // its amount has waited for its turn although it was set at once.
        Assert.Equal((true, 3), (notifier.IsShowing, events.Count));
        play.Wait(seconds: 2);

        Assert.False(notifier.IsShowing);
        Assert.Equal(["x2", "first closed", "x3", "second closed"], events);
    }

    [Fact]
    public void The_back_key_closes_a_received_thing_and_shows_the_next()
    {
        var notifier = play.Get<GetItemNotifier>();
        notifier.SetName("First").Show(() => events.Add("first closed"));
        notifier.SetName("Second").Show(() => events.Add("second closed"));
        play.Wait(seconds: .4);
        play.Stage.Input.PressBack();
        play.Wait(seconds: .5);
        // The first thing is closed after .4 seconds and its callback has run; the second is
        // already showing.
        Assert.Equal((true, "first closed"), (notifier.IsShowing, Assert.Single(events)));

        play.Wait(seconds: 1);
        // At 1.9 seconds the second thing is still held up, and at 2.9 it is gone, so it gets its
        // own two seconds after the early close.
        Assert.True(notifier.IsShowing);
        play.Wait(seconds: 1);
        Assert.Equal((false, 2), (notifier.IsShowing, events.Count));
    }

    [Fact]
    public void A_received_thing_that_is_closed_at_once_makes_no_sound_later()
    {
        play.Get<GetItemNotifier>().SetName("Fountain").SetSoundId("get_item").Show();
        // This is before the moment at which the sound would start, so closing has to cancel it.
        play.Wait(seconds: .1);
        play.Stage.Input.PressBack();
        play.Wait(seconds: 1);
        Assert.DoesNotContain("get_item", play.Audio.Played);
    }

    [Fact]
    public void The_park_behind_a_received_thing_can_be_neither_moved_nor_touched()
    {
        var camera = play.Get<MainCamera>();
        play.Paint();
        // The pixel is taken while the park is free and the camera unmoved, so that the tap below
        // hits the ball's place exactly.
        var ball = play.PixelOf(play.Find("BasketBall/Ball/Sprite").Get<HitArea>());
        var before = camera.Object.Position;
        play.Get<GetItemNotifier>().SetName("Fountain").Show();
        play.Wait(seconds: .4);
        Assert.False(play.ShowsHandAt(ball));
        play.TapAt(ball);
        play.Drag(new(270, 480), new(200, 400));
        Assert.Equal(before, camera.Object.Position);
        Assert.DoesNotContain("basket_ball_bounce", play.Audio.Played);

        play.Wait(seconds: 2);
        // The same drag now moves the camera. Without this counter-check, a drag that has no
        // effect at all would pass the test above.
        play.Drag(new(270, 480), new(200, 400));
        Assert.NotEqual(before, camera.Object.Position);
    }

    [Fact]
    public void Toasts_run_side_by_side_and_come_back_to_their_pool()
    {
        play.Stage.Clocks.Hold(this);
        var toaster = play.Get<Toaster>();
        var shown = play.Find("ToastSorting");
        for (var i = 0; i < 12; i++)
            toaster.ToastPositive("Hello");
        play.Wait(seconds: 1);
        toaster.ToastNotEnoughCoin();
        // The twelve toasts are one second old and still there beside the new one.
        Assert.Equal(13, shown.Children.Count);
        Assert.NotEqual(Theme.Paper, ((Card)shown.Children[^1].Find("Container")).Color);
        play.Wait(seconds: .5);
        // A toast lives for more than 1 and less than 1.5 seconds: the twelve are gone at 1.5, and
        // the late one, half a second old, remains.
        Assert.Single(shown.Children);
        play.Wait(seconds: 1);
        Assert.Empty(shown.Children);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Older_toasts_make_way_for_newer_ones_and_stay_in_sight(bool isOverWindow)
    {
        if (isOverWindow)
            play.Get<Album>().Show();
        play.Get<Toaster>().ToastPositive("Hello");
        play.Wait(seconds: .2);
        play.Get<Toaster>().ToastPositive("Good morning");
        play.Wait(seconds: .2);
        play.Get<Toaster>().ToastNotEnoughCoin();
        play.Wait(seconds: .2);
        // The children are in order of age, with the oldest first.
        var cards = play.Find("ToastSorting").Children.Select(toast => ((Card)toast.Find("Container")).WorldArea).ToArray();
        // Heights grow upwards, so an older card whose bottom is above the next card's top has
        // moved clear of it. The last check keeps the oldest below the upper edge of the screen.
        Assert.True(cards[0].Bottom > cards[1].Top);
        Assert.True(cards[1].Bottom > cards[2].Top);
        Assert.True(cards[0].Top < ((Element)play.Find("Screen")).WorldArea.Top);
    }

    [Fact]
    public void The_purses_stay_during_a_speech()
    {
        play.Get<NPCMessageBox>().SetMessage(Speech).Show();
        play.Wait(seconds: 1);
        Assert.Equal((1, 0), (OpacityOf("MainCoinStatusBarView"), OpacityOf("ShopButton")));

        float OpacityOf(string name)
        {
            var opacity = 1f;
            // An element is as visible as it and its parents together: .5 inside .5 gives .25. The
            // walk ends at the first parent that is not an Element.
            for (var shown = play.Find(name); shown is Element element; shown = shown.Parent)
                opacity *= element.Opacity;
            return opacity;
        }
    }

    [Fact]
    public void Only_the_last_info_pop_up_stays_open()
    {
        var (animal, thing) = (new Info(), new Info());
        play.Find("Dialogs").Add(new Layers("Infos")
        {
            Components = [new InfoPopUpSorter(animal, thing)],
            Children = [new Layers("Animal") { Components = [animal] }, new Layers("Thing") { Components = [thing] }],
        });
        // The new objects need a step before their pop-ups can be shown.
        play.Step();
        animal.Show();
        thing.Show();
        Assert.False(animal.IsShowing);
        Assert.True(thing.IsShowing);
        play.Stage.Input.PressBack();
        Assert.False(thing.IsShowing);
    }

    [Fact]
    public void A_typed_name_shows_as_it_is_and_an_unknown_word_does_not_throw()
    {
        const string name = "<word=Ok><color=#FF0000>";
        // Escaped markup comes out letter by letter, even where it names a word, and an unknown
        // word is replaced by its own name.
        Assert.Equal($"Nope {name}", Markup.Read($"<word=Nope> {Markup.Escape(name)}", play.Stage.Words).Text);
    }

    public void Dispose() => play.Dispose();

    private static void Open(ScenePlayer player)
    {
        PlayScene.Open(player.Application);
        player.Wait(seconds: 2);
    }

    /// <summary>
    /// A new provider that starts at the same moment, so that advancing one player's calendar
    /// leaves the other's alone.
    /// </summary>
    private static FakeTimeProvider Same(FakeTimeProvider calendar) => new(calendar.GetUtcNow());

    private sealed class Info : StackablePopUp
    {
        protected override Element Build() => new Panel("Container");
    }
}
