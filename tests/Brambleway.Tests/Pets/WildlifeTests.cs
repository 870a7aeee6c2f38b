/*
 * Follows Goldie and Cheese at the bench through orders, friendship, flyers and timed waves. The
 * constructor finishes the tutorials and travels to the bench, where both animals start out
 * hungry. MakeIdle and ServeEverybody bring them into a known state, TakeOrder leads a guest into
 * the kitchen, and Serve hands over and waits for the park. The waits are chosen to fall just
 * before or after the game's own delays, so a changed wait in a helper shifts what the tests
 * expect.
 */
using System.Numerics;
using Player;
using R3;
using Sound;
using Vesk.Localize;
using Vesk.Persistence;
using Vesk.Tutorial;
using Breed = Brambleway.BreedScriptableDictionary.Key;
using Place = Brambleway.WildlifeArea.Id;
using Status = Brambleway.Wildlife.StatusType;

namespace Brambleway.Tests;

/// <summary>Goldie and Cheese at the bench: orders, flyers and the waves that follow.</summary>
public sealed class WildlifeTests : IDisposable
{
    private const string Note = "WildlifeAreas/WindBlowBench/WillBeBackMemo";

    private readonly ScenePlayer play = new();

    public WildlifeTests()
    {
        play.Begin(GameState.TutorialsDone);
        play.Travel(Place.WindBlowBench);
    }

    private Wildlife Cheese => play.Wild(Breed.Cheese);

    private Wildlife Goldie => play.Wild(Breed.Goldie);

    private FlyerPersistence Flyers => play.Application.Get<FlyerPersistence>();

    /// <summary>
    /// Inactive balloons are not counted, so this is the number of animals that visibly ask for ice
    /// cream.
    /// </summary>
    private int Balloons => play.Get<WantIceCreamBalloons>().Object.GetBelow<WantIceCreamBalloon>().Count();

    [Theory]
    [InlineData(720, 1280)]
    [InlineData(1280, 720)]
    public void Words_on_the_note_can_be_read_in_a_small_window(int width, int height)
    {
        play.Stage.View.Resize(width, height);
        play.Wait(seconds: 1);
        var camera = play.Get<MainCamera>().Camera;
        // Pixels per world unit: the length in the window of a step of one unit upwards.
        var pixels = (camera.WorldToWindow(Vector2.UnitY) - camera.WorldToWindow(Vector2.Zero)).Length();
        var labels = Labels(play.Find(Note)).ToList();
        Assert.Equal(4, labels.Count);
        // Turns the smallest letter size into pixels: label units times world units per label unit
        // times pixels per world unit. For instance, a size of 10 at a ratio of 0.02 and 70 pixels
        // per unit gives 14, which is within 12 to 20.
        Assert.All(labels, label => Assert.InRange(label.Smallest * label.WorldArea.Height / label.Height * pixels, 12, 20));

        // Collects labels at every depth; a label ends its branch, so its own children are not
        // searched.
        static IEnumerable<Engine.Label> Labels(Engine.SceneObject place) =>
            place.Children.SelectMany(child => child is Engine.Label label ? [label] : Labels(child));
    }

    [Fact]
    public void An_order_locks_the_park_until_the_kitchen_opens()
    {
        play.TapWild(Breed.Cheese);
        Assert.Equal(Cheese.Sound, play.Audio.Played[^1]);
        play.Tap(nameof(TakingOrderButton));
        play.Wait(seconds: .6);
        Assert.Equal(Status.WaitIceCream, Cheese.Status);
        Assert.True(play.Application.Get<Preferences>().Get("saveWindBlowBenchCheeseZoneCheeseIsTookFirstOrder", false));
        // Cheese's balloon has gone with the order, and the one left is Goldie's.
        Assert.Equal(1, Balloons);

        // Between the order and the kitchen neither the map nor another guest may open, or the
        // player could leave while Cheese is waiting.
        play.Get<MapButton>().OnClick();
        Assert.IsNotType<Map>(play.Get<ContextMenus>().CurrentMenu);
        play.TapWild(Breed.Goldie);
        Assert.Null(play.Get<GuestContextMenu>().Guest);
        play.Wait(seconds: 1);
        Assert.Same(Cheese, play.Get<Kitchen>().Guest);
        Assert.False(play.Get<OrderBalloon>().IsShowing);
    }

    [Fact]
    public void A_tap_on_the_balloon_opens_the_menu()
    {
        play.Paint();
        // Aims one unit above the top of the sprite, so the tap meets the balloon and not the
        // animal.
        play.TapAt(play.Get<MainCamera>().Camera.WorldToWindow(Cheese.GetSpriteTopCenterPos() + new System.Numerics.Vector2(0, 1)));
        Assert.Same(Cheese, play.Get<GuestContextMenu>().Guest);
    }

    [Fact]
    public void A_guest_answers_and_orders_again_until_its_hunger_is_gone()
    {
        // Cheese starts with a hunger of 2, so two rounds lead to 1 and then 0. After the answer
        // it asks again in the first round and becomes idle, without a wish, in the second.
        foreach (var (hunger, status) in new[] { (1, Status.WantIceCream), (0, Status.Idle) })
        {
            play.TakeOrder(Breed.Cheese);
            Serve(Cheese);
            Assert.Equal((hunger, Status.FeedbackIceCream), (Cheese.Hunger, Cheese.Status));
            play.Wait(seconds: 2.5);
            Assert.Equal(status, Cheese.Status);
            Assert.Equal(hunger > 0, Cheese.WantIceCream != null);
        }
    }

    [Fact]
    public void Friendship_stops_at_the_target_and_once_the_breed_is_owned()
    {
        var deltas = new List<int>();
        using var listening = play.Get<Wildlife.FriendShipChangeSubject>().Stream.Subscribe(change => deltas.Add(change.Delta));
        // Friendship goes from 0 to 7, then to the target of 10, and stays there, so the changes
        // reported are 7, 3 and 0. A full bar still reports a change of 0.
        foreach (var hearts in new[] { 7, 7, 7 })
            Cheese.AddFriendship(hearts);
        Assert.True(Cheese.IsTamable());
        play.Application.GivePet(Breed.Cheese);
        // Once the breed is owned, the new value is ignored: the list of changes does not grow and
        // friendship stays 10.
        Cheese.Friendship = 2;
        Assert.Equal([7, 3, 0], deltas);
        Assert.Equal(10, Cheese.Friendship);
    }

    [Fact]
    public void The_last_served_guest_starts_the_timer_of_the_next_wave()
    {
        ServeEverybody();
        Assert.True(play.Find(Note).Active);
        // ServeEverybody has already waited 3 seconds, so this looks about 18 seconds after the
        // return to the park, and the next check about 23. The wave must come in between.
        play.Wait(seconds: 15);
        Assert.Equal(Status.Idle, Cheese.Status);
        play.Wait(seconds: 5);
        Assert.Equal((2, Status.WantIceCream), (Cheese.Hunger, Cheese.Status));
        Assert.False(play.Find(Note).Active);
        play.TapWild(Breed.Cheese);
        Assert.Same(Cheese, play.Get<GuestContextMenu>().Guest);
    }

    [Fact]
    public void The_note_promises_a_return_only_when_nobody_is_there()
    {
        ServeEverybody();
        Assert.Equal(Language.Id.GuestsAreFull.Text(), Promise());
        // The note is shown in both cases, but its words differ: idle animals that are still
        // present are full, and only an empty place promises a return.
        Cheese.Hide();
        Goldie.Hide();
        play.Wait(seconds: .5);
        Assert.Equal(Language.Id.WillBeBack.Text(), Promise());

        string Promise() => ((Engine.Label)play.Find($"{Note}/Words/Promise")).Text;
    }

    [Fact]
    public void An_ad_on_the_note_calls_visitors()
    {
        ServeEverybody();
        play.Paint();
        play.Tap($"{Note}/AdsGenButton");
        play.WatchAd();
        play.Wait(seconds: .5);
        Assert.Equal(2, Balloons);
        Assert.False(play.Find(Note).Active);

        // The wave that the last served guest has started no longer comes.
        Cheese.Hunger = 7;
        // Longer than the delay of about 20 seconds after the last serving. A wave would replace
        // the 7 with 2.
        play.Wait(seconds: 25);
        Assert.Equal(7, Cheese.Hunger);
    }

    [Fact]
    public void A_flyer_makes_only_an_idle_animal_hungry_and_the_last_one_leads_to_the_shop()
    {
        // A single flyer lets one test cover three cases: a hungry animal does not use it up, an
        // idle one does, and with none left the button opens the shop.
        Flyers.Value = 1;
        play.TapWild(Breed.Cheese);
        play.Step();
        Assert.True(FlyerLooksOff());
        play.Tap(nameof(FlyerButton));
        Assert.Equal(1, Flyers.Value);
        Assert.Equal(2, Cheese.Hunger);

        MakeIdle(Cheese);
        MakeIdle(Goldie);
        play.TapWild(Breed.Cheese);
        play.Step();
        Assert.False(FlyerLooksOff());
        play.Tap(nameof(FlyerButton));
        play.Wait(seconds: 1);
        Assert.Equal(0, Flyers.Value);
        // After one second Cheese is still reading. Its hunger of 1 and its wish follow within the
        // next 0.4 seconds.
        Assert.Equal(Status.ReadFlyer, Cheese.Status);
        play.Wait(seconds: .4);
        Assert.Equal((1, Status.WantIceCream), (Cheese.Hunger, Cheese.Status));
        Assert.Contains(SoundId.HeartArrive, play.Audio.Played);

        play.TapWild(Breed.Goldie);
        Assert.Equal("X 0", ((Engine.Label)play.Find("FlyerButton/FlyerCount/AmountText")).Text);
        play.Tap(nameof(FlyerButton));
        play.Wait(seconds: 1);
        Assert.True(play.Get<Shop>().IsShowing);
        Assert.Equal(Status.Idle, Goldie.Status);

        bool FlyerLooksOff() => ((RoundButton)play.Find(nameof(FlyerButton))).LooksOff;
    }

    [Fact]
    public void A_flyer_holds_the_refresh_back_for_a_minute()
    {
        MakeIdle(Cheese);
        Cheese.OnPromoted();
        // Eleven minutes make the refresh due at once, so only the flyer can hold it back. Cheese
        // keeps its hunger of 1 for 60 seconds and gets 2 from the refresh within 3 more.
        play.Calendar.Advance(TimeSpan.FromMinutes(11));
        play.Wait(seconds: 60);
        Assert.Equal(1, Cheese.Hunger);
        play.Wait(seconds: 3);
        Assert.Equal(2, Cheese.Hunger);
    }

    [Fact]
    public void The_next_wave_does_not_send_an_animal_away_that_a_flyer_has_just_called()
    {
        ServeEverybody();
        play.Wait(seconds: 15);
        // The flyer comes about 18 seconds after the return, shortly before the wave is due at
        // about 20. After 30 seconds Cheese still has the hunger of the flyer, and after 30 + 35 =
        // 65 the postponed wave has come.
        Cheese.OnPromoted();
        play.Wait(seconds: 30);
        Assert.Equal((1, Status.WantIceCream), (Cheese.Hunger, Cheese.Status));
        play.Wait(seconds: 35);
        Assert.Equal((2, Status.WantIceCream), (Cheese.Hunger, Cheese.Status));
    }

    [Fact]
    public void A_wave_that_is_due_in_the_kitchen_waits_for_the_answer_of_an_animal_that_a_flyer_called()
    {
        ServeEverybody();
        play.Wait(seconds: 13);
        Cheese.OnPromoted();
        play.Wait(seconds: 2);
        play.TakeOrder(Breed.Cheese);
        // The wave falls due during these 6 seconds in the kitchen. It may neither refill Cheese
        // there nor wait for the flyer's whole minute: it comes once the answer is over.
        play.Wait(seconds: 6);
        Serve(Cheese);
        Assert.Equal((0, Status.FeedbackIceCream), (Cheese.Hunger, Cheese.Status));
        play.Wait(seconds: 3);
        Assert.Equal((2, Status.WantIceCream), (Cheese.Hunger, Cheese.Status));
    }

    [Fact]
    public void A_long_visit_to_the_kitchen_costs_no_order_of_another_guest_that_a_flyer_called()
    {
        ServeEverybody();
        Cheese.OnPromoted();
        Goldie.OnPromoted();
        play.Wait(seconds: 2);
        play.TakeOrder(Breed.Cheese);
        // Far more than a minute, but time in the kitchen must not count for Goldie's flyer. In
        // the park 2 + 50 = 52 seconds leave her order untouched, and only after 15 more does the
        // wave come.
        play.Wait(seconds: 130);
        Serve(Cheese);
        play.Wait(seconds: 50);
        Assert.Equal((0, 1), (Cheese.Hunger, Goldie.Hunger));
        play.Wait(seconds: 15);
        Assert.Equal(2, Cheese.Hunger);
    }

    [Fact]
    public void A_refresh_that_is_due_during_an_order_waits_for_the_answer()
    {
        play.TakeOrder(Breed.Cheese);
        // Makes the refresh due while Cheese waits for its ice cream. Serving first lowers the
        // hunger from 2 to 1, and the refresh raises it to 2 only after the answer.
        play.Calendar.Advance(TimeSpan.FromMinutes(11));
        play.Wait(seconds: 3);
        Assert.Equal(Status.WaitIceCream, Cheese.Status);
        Serve(Cheese);
        Assert.Equal(1, Cheese.Hunger);
        play.Wait(seconds: 4);
        Assert.Equal((2, Status.WantIceCream), (Cheese.Hunger, Cheese.Status));
    }

    [Fact]
    public void An_animal_that_a_wave_sent_away_leaves_no_balloon_behind()
    {
        MakeIdle(Cheese);
        Cheese.OnPromoted();
        // Hidden while it is still reading the flyer: the end of the reading may not bring back
        // the animal or give it a balloon. The one that is counted belongs to Goldie.
        Cheese.Hide();
        play.Wait(seconds: 2);
        Assert.Equal(Status.Hide, Cheese.Status);
        Assert.Equal(1, Balloons);

        play.TakeOrder(Breed.Goldie);
        // The same for an order: Goldie is hidden before the serving, and her answer must not make
        // her appear again.
        Goldie.Hide();
        Serve(Goldie);
        play.Wait(seconds: 3);
        Assert.Equal(Status.Hide, Goldie.Status);
        Assert.Equal(0, Balloons);
    }

    [Fact]
    public void The_first_tutorial_lets_only_Goldie_answer_and_order_its_recipe()
    {
        var tutorials = play.Application.Get<TutorialManager>();
        tutorials.StartTutorialSequence(TutorialManager.Sequence.Welcome);
        // The wish is chosen here, so the sequence has to be running before, or it need not be the
        // tutorial's recipe.
        Goldie.MakeHungerRandom();
        Assert.Same(Recipes.Tutorial, Goldie.WantIceCream);
        tutorials.Step(TutorialManager.Tutorial.ClickGoldie);
        play.TapWild(Breed.Cheese);
        Assert.Null(play.Get<GuestContextMenu>().Guest);
        play.TapWild(Breed.Goldie);
        Assert.Same(Goldie, play.Get<GuestContextMenu>().Guest);
        Assert.Equal(TutorialManager.Tutorial.ClickGoldie + 1, tutorials.CurrentTutorial);
    }

    public void Dispose() => play.Dispose();

    /// <summary>
    /// The hunger is cleared before Hide and Show, because the animal takes its status from it when
    /// it appears: with 0 it is idle and asks for nothing.
    /// </summary>
    private static void MakeIdle(Wildlife wildlife)
    {
        wildlife.Hunger = 0;
        wildlife.Hide();
        wildlife.Show();
    }

    /// <summary>
    /// Goldie is made idle first and Cheese gets a hunger of 1, so that this one serving leaves
    /// nobody hungry and starts the timer of the next wave. The final 3 seconds let Cheese's answer
    /// end and count towards that timer.
    /// </summary>
    private void ServeEverybody()
    {
        MakeIdle(Goldie);
        Cheese.Hunger = 1;
        play.TakeOrder(Breed.Cheese);
        Serve(Cheese);
        play.Wait(seconds: 3);
    }

    /// <summary>Hands over nothing, and waits for the return to the park.</summary>
    private void Serve(Wildlife guest)
    {
        play.Get<Paw.TakeIceCreamSubject>().Publish(new(guest));
        play.WaitUntil(() => !play.Get<Kitchen>().Container.Active, "the return to the park");
        // A few more frames let the park react to the return before a test reads the guest's
        // status.
        play.Step(6);
    }
}
