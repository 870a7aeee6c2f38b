/*
 * Checks buttons of the interface and of the world by pressing, dragging and tapping in a played
 * scene. Most tests show a small button with the component in question, send input and let time
 * pass, then compare counted clicks, sprites or scales. The timed and daily ones also move the
 * calendar or give an answer for the network's time, and the timed one opens several games on one
 * folder to see what is remembered.
 */
using System.Numerics;
using Engine;
using Microsoft.Extensions.Time.Testing;
using Player;
using SkiaSharp;
using Vesk.Scheduler;
using Vesk.UI;

namespace Brambleway.Tests;

public sealed class ButtonTests : IDisposable
{
    private readonly ScenePlayer play = new();

    [Fact]
    public void A_held_button_repeats_and_a_tapped_one_clicks_once()
    {
        var clicks = 0;
        play.Show(new Touchable("More") { Components = [new PressingButton(() => ++clicks > 0)] });
        play.Stage.Clocks.Hold(this);
        play.Tap("More");
        Assert.Equal(1, clicks);

        play.Stage.Input.Press(new(270, 480));
        // The count still stands at the 1 from the earlier tap: at .45 s a held button has shrunk
        // to .92 but not clicked yet.
        play.Wait(seconds: .45);
        Assert.Equal((1, .92f), (clicks, play.Find("More").Scale.X));
        play.Wait(seconds: .55);
        // Seven or eight repeats fit into the next .55 s; the range leaves room for where the
        // frames fall.
        Assert.InRange(clicks, 8, 9);
        var before = clicks;
        play.Stage.Input.Release();
        play.Wait(seconds: .3);
        // Letting go after repeats adds no click of its own, and the scale returns to 1.
        Assert.Equal((before, 1), (clicks, play.Find("More").Scale.X));
    }

    [Fact]
    public void Rapid_clicks_count_once()
    {
        var clicks = 0;
        play.Show(new Touchable("Buy") { Clicked = () => clicks++, Components = [new CheetahEnclosure()] });
        play.Tap("Buy");
        play.Tap("Buy");
        Assert.Equal(1, clicks);
        // The second tap came right after the first and was swallowed. After 1.1 s the button
        // takes clicks again.
        play.Wait(seconds: 1.1);
        play.Tap("Buy");
        Assert.Equal(2, clicks);
    }

    [Fact]
    public void A_group_listener_reports_the_element_under_the_finger()
    {
        var told = new List<string>();
        // The tiles are 200 wide and 300 apart, which leaves gaps of 100, so a point hits one tile
        // at most.
        var (left, right) = (Tile("Left", x: -300), Tile("Right", x: 300));
        var listener = new UIGroupMouseEventListener(left, right)
        {
            OnMouseDown = hit => told.Add($"down {hit?.Name}"),
            OnMouseUp = hit => told.Add($"up {hit?.Name}"),
        };
        play.Show(left, right, Tile("Other", x: 0), new Element("Group") { Components = [listener] });
        play.Drag(play.PixelOf(left.Get<HitArea>()), play.PixelOf(right.Get<HitArea>()));
        play.Tap("Other");
        // The release is reported for the tile under the finger then, not for the one pressed.
        // "Other" is not in the group, so its hit is null and the name stays empty.
        Assert.Equal(["down Left", "up Right", "down ", "up "], told);

        // Set only now, so that the drag above adds no "held" entries to the list compared before.
        listener.OnMouse = hit => told.Add($"held {hit?.Name}");
        play.Tap("Right");
        Assert.Equal(["down Right", "held Right", "up Right"], told[4..]);

        static Touchable Tile(string name, float x) => new(name) { Width = 200, Height = 200, AnchoredPosition = new(x, 0) };
    }

    [Fact]
    public void Buttons_of_the_world_show_that_they_are_pressed_and_forget_a_finger_that_leaves()
    {
        var clicks = 0;
        var up = Painted.Square(play.Stage.SpriteCache, SKColors.Red, 1);
        var down = Painted.Square(play.Stage.SpriteCache, SKColors.Blue, 1);
        var bell = new SpriteGOButton(up, down) { OnClick = _ => clicks++ };
        var toggle = new ToggleGoButton(up, down);
        play.Stage.Show(new Container(play.Application), new SceneObject("World")
        {
            Components = [new Camera(Layer.World) { Order = 2000 }],
            Children =
            [
                Thing("Bell", x: 0, bell, new GOButtonScaleAnimation(new(2), duration: .1f, Easing.Linear)),
                Thing("Switch", x: 2, toggle),
            ],
        });
        play.Step();

        play.Stage.Input.Press(play.PixelOf(bell.Object.Get<HitArea>()));
        Assert.Same(down, bell.Object.Get<Picture>().Sprite);
        // The finger leaves for the corner of the window before it lets go. That must bring the
        // first sprite back without a click.
        play.Stage.Input.Move(Vector2.Zero);
        play.Stage.Input.Release();
        Assert.Equal(up, bell.Object.Get<Picture>().Sprite);
        Assert.Equal(0, clicks);
        play.Tap("Bell");
        // Longer than the .1 s of the scale animation, so the bell has reached its full 2.
        play.Wait(seconds: .2);
        Assert.Equal(1, clicks);
        Assert.Equal(2, bell.Object.Scale.X);

        play.Tap("Switch");
        Assert.Equal((true, down), (toggle.IsToggle, toggle.Object.Get<Picture>().Sprite));

        static SceneObject Thing(string name, float x, params Component[] button) => new(name)
        {
            Position = new(x, 0),
            Components = [new Picture(), new HitArea(new(-.5f, -.5f), new(.5f, -.5f), new(.5f, .5f), new(-.5f, .5f)), .. button],
        };
    }

    /// <summary>The second game opens half an hour later, and the third when the time has run out.</summary>
    [Fact]
    public void A_timed_button_counts_on_while_the_game_is_closed()
    {
        var calendar = new FakeTimeProvider(new DateTimeOffset(2024, 1, 1, 9, 0, 0, TimeSpan.Zero));
        var folder = Directory.CreateTempSubdirectory("brambleway");
        // The timer runs 3600 s. After a little more than a second of play, 59 whole minutes are
        // left, then 29 after the half hour, and nothing after the next.
        Assert.Equal((false, "59"), Visit(button => button.StartTimerAndSetInteractableFalse()));
        calendar.Advance(TimeSpan.FromMinutes(30));
        Assert.Equal((false, "29"), Visit());
        calendar.Advance(TimeSpan.FromMinutes(30));
        Assert.True(Visit().IsInteractable);
        folder.Delete(recursive: true);

        (bool IsInteractable, string Minutes) Visit(Action<ButtonInteractableTimer>? click = null)
        {
            // The game is disposed at the end of each visit, so only the folder and the shared
            // calendar link one visit to the next.
            using var game = new ScenePlayer(dataFolder: folder.FullName, calendar: calendar);
            var timer = new MemorableTimer("Gift") { Time = 3600, RestartOnComplete = false };
            var minutes = new PositiveIntUITextAggregator("Minutes", 2, static () => new Label("Digit"));
            var rest = new ButtonInteractableTimer(timer, min: minutes);
            var button = new Touchable("Gift") { Components = [timer, rest] };
            game.Show(button, minutes);
            game.Step();
            click?.Invoke(rest);
            game.Wait(seconds: 1.3);
            // Quitting is announced before the game is disposed, as this is when the state is
            // saved for the next visit.
            game.Stage.Tell(ApplicationEvent.Quitting);
            return (button.IsInteractable, string.Concat(minutes.Children.Cast<Label>().Select(static digit => digit.Text)));
        }
    }

    [Fact]
    public void A_daily_offer_is_new_once_on_each_day()
    {
        var offer = new DailyOffer("Offer");
        var place = new Layers("Offer") { Components = [offer] };
        play.Show(place);
        Open();
        Open();
        play.Calendar.Advance(TimeSpan.FromDays(1));
        Open();
        // One refill belongs to the first day, however often the offer is opened, and one to the
        // day after.
        Assert.Equal(2, offer.Refills);

        // Switching the place off and on stands for the player opening the offer again, which is
        // when the day is checked.
        void Open()
        {
            place.Active = false;
            place.Active = true;
        }
    }

    [Theory]
    [InlineData(DailyRefillableUIView.UpdateType.NTP, 2)]
    [InlineData(DailyRefillableUIView.UpdateType.Device, 1)]
    public void A_daily_offer_may_go_by_the_time_of_the_network_once_that_is_known(DailyRefillableUIView.UpdateType update, int refills)
    {
        var tomorrow = new DateTime(2024, 1, 2, 9, 0, 0, DateTimeKind.Utc);
        // The query starts at once and its answer is ready, so half a second of play is enough for
        // the time to be known.
        using var game = new ScenePlayer(network: new()
        {
            HasNetwork = static () => true,
            StartQuery = static query => query(),
            AskServer = (_, _) => Task.FromResult(tomorrow),
        });
        var offer = new DailyOffer("Offer") { Update = update };
        var place = new Layers("Offer") { Components = [offer] };
        game.Show(place);
        game.Wait(seconds: .5);
        place.Active = false;
        place.Active = true;
        // By NTP the offer refills when first shown and again when reopened, since the network is
        // a day ahead. By Device the day has not changed and the first refill remains the only
        // one.
        Assert.Equal(refills, offer.Refills);
    }

    public void Dispose() => play.Dispose();

    /// <summary>
    /// Counts how often the base class decides that the contents are due.
    /// </summary>
    private sealed class DailyOffer(string id) : DailyRefillableUIView(id)
    {
        public int Refills { get; private set; }

        protected override void RefillContents() => Refills++;
    }
}
