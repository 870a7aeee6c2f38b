/*
 * Tests what seated pets want: combing, ice cream and the collecting of tips, with the balloons
 * that show it and the waves that bring new needs. A need is set on a pet or its record, or comes
 * from PetHunger and PetFurballs, and shows as a status and at most one balloon per pet in these
 * scenes. Combing comes before the order, and an order runs through OnTakingOrder, Feed and the
 * MoveOut of the kitchen. Time matters in two ways: Wait plays the scene, while Advance moves the
 * calendar alone.
 */
using Art;
using Engine;
using Player;
using R3;
using Vesk.Persistence;
using Vesk.Touch;
using Vesk.Tutorial;
using Breed = Brambleway.BreedScriptableDictionary.Key;
using Id = Brambleway.Furniture.Id;

namespace Brambleway.Tests;

public sealed class PetWishTests : PetParkTest
{
    /// <summary>
    /// Goldie comes first, so Pet.All[0] is its record in the tests that give these four.
    /// </summary>
    private static readonly Breed[] Four = [Breed.Goldie, Breed.Tom, Breed.Milo, Breed.Cheese];

    /// <summary>
    /// Looks the seated pet up on each use, so it also finds the new object after a Restart. Tests
    /// that go on with Goldie after it has lost its seat keep the object or its id in a local.
    /// </summary>
    private PetGameObject Goldie => Play.Seated(Breed.Goldie);

    private bool IsAnyHungry => Pet.Invited.Any(record => record.Hunger > 0);

    private bool HasAnyFurball => Pet.Invited.Any(record => record.Furball > 0);

    private FurBallPersistence FurBalls => Play.Get<FurBallPersistence>();

    /// <summary>
    /// A status from an unfinished order or flyer is replaced when the park opens. Hunger gives an
    /// order and no need gives Idle. With both needs fur goes first, and one balloon is shown for
    /// the two.
    /// </summary>
    [Theory]
    [InlineData(Pet.Status.WaitIceCream, 1, 0, Pet.Status.WantIceCream, 1)]
    [InlineData(Pet.Status.WaitIceCream, 0, 0, Pet.Status.Idle, 0)]
    [InlineData(Pet.Status.ReadFlyer, 1, 2, Pet.Status.WantComb, 1)]
    public void A_stored_status_gives_way_to_the_needs(Pet.Status stored, int hunger, int furball, Pet.Status status, int balloons)
    {
        Prepare([Id.GreenMat], Breed.Goldie);
        // The record has to be changed before the park opens, because the opening is what turns
        // the stored status into a new one.
        var record = Pet.All[0];
        record.Status = stored;
        record.Hunger = hunger;
        record.Furball = furball;
        Play.OpenPark();
        Assert.Equal(status, Goldie.Status);
        Assert.Equal(balloons, CountBalloons());
    }

    [Fact]
    public void A_balloon_is_seen_only_with_what_it_shows()
    {
        using var mayPaint = new ManualResetEventSlim();
        var paint = Play.Stage.SpriteCache.Paint;
        Open([Id.GreenMat], Breed.Goldie);
        Goldie.SetHunger(1);
        var order = $"Balloon/{Goldie.WantIceCream!.Look}";
        // Holds back the painting of the ordered ice cream and passes the rest on to the usual
        // painter. The wait blocks the painting thread, so this works only while painting runs
        // apart from the test's own thread.
        Play.Stage.SpriteCache.Paint = (name, scale, draw) =>
        {
            if (name.StartsWith(order, StringComparison.Ordinal))
                mayPaint.Wait();
            return paint(name, scale, draw);
        };
        var balloon = Play.Find(nameof(WantIceCreamBalloon)).Get<SortingGroup>();
        Play.Wait(seconds: 1);
        var before = balloon.Opacity;
        mayPaint.Set();
        Play.Paint();
        // A second was not enough to show the balloon without its picture. Once the picture is
        // painted it is fully visible.
        Assert.Equal((0, 1), (before, balloon.Opacity));
    }

    [Fact]
    public void Fast_taps_comb_without_zooming_and_the_order_can_be_taken_at_once()
    {
        Open([Id.GreenMat], Breed.Goldie);
        Goldie.SetHunger(1);
        Goldie.SetFurball(3);
        // A new balloon needs a moment before it takes taps. The later waits of .6 seconds are for
        // the same reason.
        Play.Wait(seconds: .6);
        for (var i = 0; i < 3; i++)
            TapBalloon<FurballBalloon>();
        Assert.True(Play.Get<DoubleTapToZoom>().IsLock);
        Assert.Equal(3, FurBalls.Value);
        Assert.Equal(Pet.Status.WantIceCream, Goldie.Status);
        // The status changes with the last fur ball, but the balloon of the order comes later.
        // Taking the order must not depend on that balloon.
        Assert.Equal(0, CountBalloons());
        Assert.NotNull(Goldie.WantIceCream);
        Assert.True(Play.Get<PetFurballs>().IsTimerRunning);

        Play.Wait(seconds: .7);
        Assert.True(Goldie.IsWantIceCreamBalloonShowing);
        Assert.False(Play.Get<DoubleTapToZoom>().IsLock);
    }

    /// <summary>With the mouse, which is finger 0, and on a touch screen.</summary>
    [Theory]
    [InlineData(0)]
    [InlineData(-1)]
    public void The_balloon_counts_the_fur_balls_down_and_a_tap_too_many_hits_nothing(int finger)
    {
        Open([Id.GreenMat], Breed.Goldie);
        Goldie.SetFurball(3);
        Play.Wait(seconds: .6);
        var pixel = Play.PixelOf(Play.Find("FurballBalloon/Balloon/Touch").Get<HitArea>());
        var counts = new List<string>();
        for (var i = 0; i < 3; i++)
        {
            // With one fur ball left the count is not shown, so the three readings are 3, 2 and
            // nothing.
            counts.Add(((Label?)Play.Find("FurballBalloon").FindActive("Count")?.Find("Number/Words"))?.Text ?? "");
            TapThere();
        }
        Assert.Equal(["3", "2", ""], counts);

        // A tap on the lawn ends a selection.
        Play.Get<TouchSelect>().Select(Goldie.GetTouchCollider().Object.Get<TouchSelectable>(), finger: null);
        // This tap falls where the combed balloon was a moment ago and is swallowed. The same tap
        // .6 seconds later reaches the lawn and ends the selection.
        TapThere();
        Play.Wait(seconds: .6);
        Assert.True(Goldie.IsSelected());
        TapThere();
        Assert.False(Goldie.IsSelected());

        // Presses a pixel that was fixed beforehand, so the taps go on after the balloon is gone.
        // Press and release each get a step of their own.
        void TapThere()
        {
            Play.Stage.Input.Press(pixel, finger);
            Play.Step();
            Play.Stage.Input.Release(finger);
            Play.Step();
        }
    }

    [Fact]
    public void After_an_order_the_view_stays_with_the_guest()
    {
        Open([Id.GreenMat], Breed.Goldie);
        Goldie.SetHunger(1);
        // Zooming first gives a view that differs from the one at the guest, so the comparison
        // below means something.
        Play.Stage.Input.Wheel(new(400, 300), turns: 2);
        Play.Wait(seconds: 1);
        var camera = Play.Get<MainCamera>().Camera;
        var before = camera.Sight;
        Goldie.OnTakingOrder();
        Play.Wait(seconds: 3);
        var atGuest = camera.Sight;
        Assert.NotEqual(before, atGuest);

        Play.Get<Kitchen>().MoveOut();
        Play.Wait(seconds: 1);
        Assert.Equal(atGuest, camera.Sight);
    }

    [Fact]
    public void A_tap_on_the_pet_opens_its_menu_and_one_on_the_balloon_combs()
    {
        Open([Id.GreenMat], Breed.Goldie);
        // Four fur balls leave a balloon to tap throughout, as the sequence combs just two.
        Goldie.SetFurball(4);
        Play.Wait(seconds: .6);
        var seen = new List<(bool IsMenuOpen, int Combed)>();
        foreach (var tap in (Action[])[TapGoldie, TapBalloon<FurballBalloon>, TapGoldie, TapBalloon<FurballBalloon>])
        {
            tap();
            Play.Wait(seconds: .6);
            seen.Add((Play.Get<GuestContextMenu>().IsShowing, FurBalls.Value));
        }
        // A tap on the balloon also closes the menu that the tap before it had opened.
        Assert.Equal([(true, 0), (false, 1), (true, 1), (false, 2)], seen);

        void TapGoldie() => Tap(Goldie);
    }

    /// <summary>
    /// The flyer sets the hunger to 1 and does not add to it, whether it was 0 or 2 before.
    /// </summary>
    [Theory]
    [InlineData(0)]
    [InlineData(2)]
    public void A_flyer_combs_the_pet_and_makes_it_want_one_ice_cream(int hunger)
    {
        Open([Id.GreenMat], Breed.Goldie);
        Goldie.SetFurball(4);
        Goldie.SetHunger(hunger);
        Goldie.OnPromoted();
        // The flyer is still being read after 1.4 seconds and done by 1.7. The fur balls are
        // already in the basket, and no balloon shows meanwhile.
        Play.Wait(seconds: 1.4);
        Assert.Equal(Pet.Status.ReadFlyer, Goldie.Status);
        Assert.Equal(4, FurBalls.Value);
        Assert.True(Goldie.IsLock);
        Assert.Equal(0, CountBalloons());
        Play.Wait(seconds: .3);
        // A second flyer for a pet that already wants an ice cream leaves its hunger at 1.
        Goldie.OnPromoted();
        Assert.Equal(Pet.Status.WantIceCream, Goldie.Status);
        Assert.Equal(1, Goldie.Hunger);
        Assert.False(Goldie.IsLock);
        Assert.Equal(1, CountBalloons());
    }

    [Fact]
    public void A_pet_that_loses_its_seat_over_a_flyer_only_stores_its_hunger()
    {
        Open([Id.GreenMat], Breed.Goldie);
        var goldie = Goldie;
        var hooks = 0;
        using var listening = Play.Get<IGuest.HookSubject>().Stream.Subscribe(_ => hooks++);
        goldie.OnPromoted();
        // Goldie is sent home in the middle of reading. The 2 seconds that follow are longer than
        // the reading, so its end happens without a seat.
        Pet.Disinvite(goldie.InstanceId);
        Play.Wait(seconds: 2);
        Assert.Equal(Pet.Status.Disinvited, goldie.Status);
        Assert.Equal(1, goldie.Hunger);
        Assert.Equal(0, CountBalloons());
        // The flyer counts as one hook although the pet was gone at the end.
        Assert.Equal(1, hooks);
        Pet.Invite(goldie.InstanceId);
        // The stored hunger turns into a balloon as soon as the pet is back.
        Assert.True(goldie.IsWantIceCreamBalloonShowing);
    }

    [Fact]
    public void An_idle_pet_leaves_tips_which_a_tap_or_its_next_wish_collects()
    {
        Open([Id.GreenMat], Breed.Goldie);
        Attacher.StopMoveToOtherAttachable();
        var timer = Goldie.Object.Find("PicnicTipTimer").Get<Vesk.Scheduler.Timer>();
        int Wealth() => Play.Get<TipJar>().TipCoin + Play.Get<CloverPersistence>().Value;
        var wealth = Wealth();
        Assert.InRange(timer.Time, 240, 419);
        // The timer normally runs for four to seven minutes, so the test shortens it to 2 seconds.
        timer.Time = 2;
        timer.ResetAndStart();
        Play.Wait(seconds: 4);
        TapBalloon<PicnicTipBalloon>();
        Assert.InRange(Wealth() - wealth, 1, 40);
        Assert.Equal(0, CountBalloons());
        Assert.True(timer.IsRunning());

        wealth = Wealth();
        timer.Complete();
        // Goldie has left a tip that nobody tapped. Getting hungry collects it, so it is not lost
        // behind the new balloon.
        Goldie.SetHunger(1);
        Assert.InRange(Wealth() - wealth, 1, 40);
        // While the pet is hungry, a completed timer leaves no tip. The one balloon counted is
        // that of the order.
        timer.Complete();
        Assert.False(Goldie.IsPicnicTipBalloonShowing);
        Assert.Equal(1, CountBalloons());
    }

    [Fact]
    public void A_waiting_tip_follows_its_pet_to_another_seat()
    {
        Seating.FavoriteAttachProb = 0;
        Seating.MoveToOtherAttachableInterval = .5f;
        Open([Id.GreenMat, Id.RedCheckMat, Id.BeachTowel], Breed.Goldie);
        var first = Goldie.Attachable;
        Goldie.Object.Find("PicnicTipTimer").Get<Vesk.Scheduler.Timer>().Complete();
        // The seat changes at random, so the test waits for the change itself. It then stops the
        // moves, so that the balloon holds still for the tap.
        Play.WaitUntil(() => Goldie.Attachable != first, "another seat");
        Attacher.StopMoveToOtherAttachable();
        Assert.True(Goldie.IsPicnicTipBalloonShowing);

        Play.Wait(seconds: 1);
        TapBalloon<PicnicTipBalloon>();
        Assert.False(Goldie.IsPicnicTipBalloonShowing);
    }

    [Fact]
    public void A_tap_that_collects_a_tip_does_not_also_click_the_scenery_behind_the_balloon()
    {
        Open([Id.GreenMat], Breed.Goldie);
        Goldie.Object.Find("PicnicTipTimer").Get<Vesk.Scheduler.Timer>().Complete();
        var clicks = 0;
        // A clickable square, 100 units wide, lies behind the balloon and would count a click that
        // passed through.
        Play.Find("Park").Add(new SceneObject("Scenery")
        {
            Components =
            [
                new Picture(),
                new ReactsToClick(Reaction.None, "") { Shape = [new(-50, -50), new(50, -50), new(50, 50), new(-50, 50)], Reacted = () => clicks++ },
            ],
        });
        Play.Wait(seconds: 1);
        TapBalloon<PicnicTipBalloon>();
        Assert.Equal((0, 0), (CountBalloons(), clicks));

        Play.Wait(seconds: 1);
        // A tap beside the balloon has to count, or the zero above could come from scenery that
        // takes no clicks.
        Play.TapAt(new(30, 700));
        Assert.Equal(1, clicks);
    }

    [Fact]
    public void Clovers_that_are_spent_while_a_tip_flies_to_the_purse_do_not_stay_on_it()
    {
        Open([Id.GreenMat], Breed.Goldie);
        var clovers = Play.Get<CloverPersistence>();
        var timer = Goldie.Object.Find("PicnicTipTimer").Get<Vesk.Scheduler.Timer>();
        // A tip may bring no clovers, so tips are made and collected until one does.
        while (clovers.Value == 0)
        {
            timer.Complete();
            Goldie.ForceClickPicnicTipBalloonIfShowing();
        }

        // The clover is spent while the tip still flies. When it lands, the purse has to show the
        // value of now and not that of the start.
        clovers.SubstractValue(1);
        Play.Wait(seconds: 4);

        Assert.Equal(clovers.Value, ((Purse)Play.Find("MainCloverStatusBarView")).Amount);
    }

    [Fact]
    public void Waves_that_were_due_while_the_game_was_closed_come_at_the_start()
    {
        Prepare([Id.GreenMat, Id.RedCheckMat], Four);
        Pet.All[0].Hunger = 5;
        Play.OpenPark();
        // With Goldie still hungry, 400 seconds away bring no new wave of hunger.
        Restart(away: TimeSpan.FromSeconds(400));
        Assert.Equal([5, 0, 0, 0], Pet.All.Select(record => record.Hunger));

        Restart(away: TimeSpan.FromHours(1));
        Assert.InRange(Pet.All.Count(record => record.Hunger is 1 or 2), 2, 3);
        var shares = Pet.All.Select(record => record.Furball).Where(share => share > 0).ToArray();
        Assert.InRange(shares.Sum(), 6, 10);
        // The fur balls are dealt out evenly. Seven among three pets would be 3, 2 and 2.
        Assert.InRange(shares.Max() - shares.Min(), 0, 1);
        // Counts pets and not needs, as one with both hunger and fur shows a single balloon.
        Assert.Equal(Pet.All.Count(record => record.Hunger + record.Furball > 0), CountBalloons());

        foreach (var record in Pet.All)
            Pet.SetHunger(record.InstanceId, 0);
        // Hunger is cleared and the timer started anew, so the time away has to count towards the
        // next wave.
        Play.Get<PetHunger>().Object.Get<Vesk.Scheduler.MemorableTimer>().ResetAndStart();
        Restart(away: TimeSpan.FromSeconds(30));
        Play.Wait(seconds: 1);
        Assert.True(IsAnyHungry);
    }

    /// <summary>
    /// The basket counts as full above 30, so exactly 30 still lets a wave come.
    /// </summary>
    [Theory]
    [InlineData(30, true)]
    [InlineData(31, false)]
    public void Pets_lose_no_fur_while_the_basket_is_full(int owned, bool hasWave)
    {
        Open([Id.GreenMat], Breed.Goldie);
        FurBalls.Value = owned;
        Play.Get<PetFurballs>().MakeWave();
        Assert.Equal(hasWave, Goldie.HasFurball);
    }

    [Fact]
    public void Pets_lose_fur_before_the_tutorial_about_it()
    {
        Prepare([Id.GreenMat], Breed.Goldie);
        Play.Application.Get<Preferences>().Set(TutorialManager.KeyOf(TutorialManager.Sequence.Furball), false);
        GameStates.SetLevel(Play.Application, 2);
        Play.OpenPark();
        // The calendar jumps and only 2 seconds are played, which is enough for a wave that is due
        // to arrive.
        Play.Calendar.Advance(TimeSpan.FromMinutes(31));
        Play.Wait(seconds: 2);
        Assert.Equal(Pet.Status.WantComb, Goldie.Status);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Others_get_hungry_soon_after_the_only_hungry_pet_has_lost_its_seat_or_was_sent_home(bool isSentHome)
    {
        Open([Id.GreenMat, Id.RedCheckMat], Breed.Goldie, Breed.Tom);
        Goldie.SetHunger(1);
        if (isSentHome)
        {
            Pet.Disinvite(Goldie.InstanceId);
        }
        else
        {
            Play.Tap("EditButton");
            Play.Wait(seconds: 1);
            Goldie.Attachable!.DropToOldBox();
            Play.Tap("DoneButton");
        }
        // No hunger may be left right after the seat is lost. The others get theirs from the next
        // wave.
        Assert.False(IsAnyHungry);
        Play.Wait(seconds: PetHunger.HungerInterval + 2);
        Assert.True(IsAnyHungry);
    }

    [Fact]
    public void Pets_that_are_invited_into_an_empty_park_get_hungry_soon()
    {
        Open([Id.GreenMat], Breed.Goldie);
        var goldie = Goldie.InstanceId;
        Pet.Disinvite(goldie);
        Play.Wait(seconds: PetHunger.HungerInterval + 3);
        Pet.Invite(goldie);
        // The interval ran out while nobody was there, yet the pet is not hungry on arrival. It
        // gets the full interval first.
        Assert.False(IsAnyHungry);
        Play.Wait(seconds: PetHunger.HungerInterval + 3);
        Assert.True(IsAnyHungry);
    }

    [Fact]
    public void A_pet_that_is_sent_home_leaves_its_fur_balls_in_the_basket()
    {
        Open([Id.GreenMat], Breed.Goldie);
        var goldie = Goldie.InstanceId;
        Goldie.SetFurball(4);
        Pet.Disinvite(goldie);
        Assert.Equal(4, FurBalls.Value);
        Pet.Invite(goldie);
        Assert.Equal((Pet.Status.Idle, 0), (Goldie.Status, CountBalloons()));
    }

    [Fact]
    public void A_needy_pet_without_a_seat_does_not_keep_the_next_needs_from_the_others()
    {
        Prepare([Id.GreenMat], Breed.Goldie, Breed.Tom, Breed.Milo);
        // The mat takes Goldie and Tom, so Milo waits with needs that nobody can meet.
        foreach (var record in Pet.All.Where(record => record.Breed != Breed.Tom))
            (record.Hunger, record.Furball) = (1, 1);
        Play.OpenPark();
        Assert.Equal(Breed.Milo, Assert.Single(Attacher.Waiting).Breed);

        Goldie.ClickAllFurball();
        // The timer for fur runs although Milo still has a fur ball, because Milo has no seat.
        Assert.True(Play.Get<PetFurballs>().IsTimerRunning);
        Goldie.OnTakingOrder();
        Play.Wait(seconds: 2);
        Goldie.Feed(hearts: 3);
        Play.Get<Kitchen>().MoveOut();
        Play.Wait(seconds: PetHunger.HungerInterval + 3);
        Assert.True(Goldie.IsHungry);
    }

    [Fact]
    public void A_pet_gets_hungry_soon_although_the_game_was_closed_in_the_kitchen_after_its_order()
    {
        Open([Id.GreenMat], Breed.Goldie);
        Goldie.SetHunger(1);
        Goldie.OnTakingOrder();
        Play.Wait(seconds: 2);
        Goldie.Feed(hearts: 3);
        // The game ends while the kitchen is still open, so MoveOut does not happen. The fed order
        // has to count as done and the wait for hunger has to start without it.
        Restart();
        Assert.False(Goldie.IsHungry);
        Play.Wait(seconds: PetHunger.HungerInterval + 3);
        Assert.True(Goldie.IsHungry);
    }

    [Fact]
    public void A_wave_that_is_due_during_an_order_waits_for_its_end()
    {
        Open([Id.GreenMat, Id.RedCheckMat], Four);
        Play.Get<TutorialManager.ChangeSubject>().Publish(TutorialManager.Tutorial.DoneWelcome);
        Goldie.SetHunger(5);
        Goldie.OnTakingOrder();
        Play.Wait(seconds: 28);
        // Goldie's own 5 is the one hunger in the park, so no wave came during the 28 seconds.
        Assert.Equal([5], Pet.All.Select(record => record.Hunger).Where(hunger => hunger > 0));

        Play.Get<Kitchen>().MoveOut();
        Play.Wait(seconds: 2.5);
        Assert.InRange(Pet.All.Count(record => record.Hunger is 1 or 2), 2, 3);
        // The hunger of the finished order has to be gone as well, leaving just the 1 or 2 of the
        // wave.
        Assert.DoesNotContain(Pet.All, record => record.Hunger > 2);
    }

    [Fact]
    public void The_wave_after_the_last_order_waits_for_a_pet_that_was_called_with_a_flyer()
    {
        Open([Id.GreenMat, Id.RedCheckMat], Four);
        Play.Get<PetHunger>().Object.Get<Vesk.Scheduler.MemorableTimer>().ResetAndStart();
        Goldie.OnPromoted();
        Play.Wait(seconds: PetHunger.HungerInterval + 3);
        // The interval is over, but the hunger that the flyer gave to Goldie holds the wave back.
        Assert.Equal(Breed.Goldie, Assert.Single(Pet.All, record => record.Hunger > 0).Breed);

        Goldie.SetHunger(0);
        // The wave was already due, so it comes almost at once and not after another interval.
        Play.Wait(seconds: .2);
        Assert.True(IsAnyHungry);
    }

    [Fact]
    public void A_flyer_holds_waves_back_for_a_minute()
    {
        Open([Id.GreenMat, Id.RedCheckMat], Four);
        Goldie.OnPromoted();
        // An hour on the calendar makes a wave due right away, so what holds it back is the flyer.
        // The hold ends between 60 and 63 seconds of play.
        Play.Calendar.Advance(TimeSpan.FromHours(1));
        Play.Wait(seconds: 60);
        Assert.False(HasAnyFurball);
        Play.Wait(seconds: 3);
        Assert.True(HasAnyFurball);
    }
}
