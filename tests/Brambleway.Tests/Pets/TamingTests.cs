/*
 * Plays whole orders in a running park and checks what they do for friendship, taming, levels,
 * hunger and the camera. A test opens the park with some furniture and pets, takes an order
 * through TakeOrder or directly on the pet, and serves it through Rate or Serve, after which the
 * bar, the pop-ups and the pet's state are read. The shortcut TameGoldieAndReachLevel2 skips the
 * cooking for tests that start with a new friend and a new level at once. All of it runs on the
 * shared Play, whose clock moves on by the waits, so their lengths and their order are part of
 * what is tested.
 */
using Engine;
using Player;
using Vesk.Tutorial;
using Vesk.UI;
using Breed = Brambleway.BreedScriptableDictionary.Key;
using Id = Brambleway.Furniture.Id;

namespace Brambleway.Tests;

/// <summary>Orders from the tap on the guest to what they do for its friendship.</summary>
public sealed class TamingTests : PetParkTest
{
    private const string Welcome = "TamedPopUp/Container/AnimGroup/Card/Ok";

    /// <summary>
    /// Each use makes a new Cook on the same Play, so nothing a Cook keeps in its own fields
    /// carries over from one step to the next.
    /// </summary>
    private Cook Cook => new(Play);

    /// <summary>
    /// Looked up at each use, like the pop-up below, so that no test holds on to an object from
    /// before a Restart.
    /// </summary>
    private FriendshipProgress Bar => Play.Get<FriendshipProgress>();

    private TamedPopUp PopUp => Play.Get<TamedPopUp>();

    [Fact]
    public void Taps_lead_from_the_map_to_a_friend_on_its_seat()
    {
        Open([Id.GreenMat]);
        Play.Tap("MapButton");
        Play.Wait(seconds: .6);
        Play.Tap("Map/Container/WindBlowBench");
        Play.Wait(seconds: 2);
        Assert.Equal("1", UntamedDogs());
        TakeOrder(Breed.Goldie);
        Rate();
        // Cook.Leave is not called here: the full bar has to lead on to the pop-up by itself.
        // While the bar shines the guest is not yet owned.
        Play.WaitUntil(() => Bar.IsShining, "the full bar");
        Play.Wait(seconds: .1);
        Assert.Equal(1, Bar.Shown);
        Assert.False(Pet.IsOwn(Breed.Goldie));

        Play.WaitUntil(() => PopUp.IsShowing, "the pop-up");
        Assert.Equal("0", UntamedDogs());
        Assert.False(Play.Wild(Breed.Goldie).IsShowing());
        Play.Wait(seconds: .5);
        Play.Tap(Welcome);
        var goldie = Play.Seated(Breed.Goldie);
        Play.Wait(seconds: .7);
        Assert.Equal(Areas.Id.My, Play.Get<Areas>().Current);
        // The camera arrives first: .7 seconds after the tap it already has the seat in sight
        // while the friend is still invisible. A second later the friend can be tapped.
        Assert.False(goldie.CurrentPetAnimation.View.On);
        Assert.True(Play.Get<MainCamera>().Camera.Sight.Contains(goldie.BalloonPos));
        Play.Wait(seconds: 1);
        Tap(goldie);
        Assert.Same(goldie, Play.Get<GuestContextMenu>().Guest);
        Assert.Equal(Id.GreenMat, goldie.Attachable!.Id);
    }

    [Fact]
    public void After_a_new_friend_has_appeared_the_view_ends_in_the_middle_of_the_yard()
    {
        Open([Id.GreenMat]);
        var camera = Play.Get<MainCamera>();
        var home = camera.Object.Position;
        Play.Get<Kitchen>().MoveIn(Play.Wild(Breed.Goldie));
        Play.Wait(seconds: 1);
        // A single point is enough to tame this breed, so the test can do without an order.
        Play.Wild(Breed.Goldie).AddFriendship(1);
        Play.Get<Kitchen>().MoveOut();
        Play.WaitUntil(() => PopUp.IsShowing, "the pop-up");
        Play.Wait(seconds: .5);
        Play.Tap(Welcome);
        Play.WaitUntil(() => Play.Seated(Breed.Goldie).CurrentPetAnimation.View.On, "the puff");
        // Shows that the camera really went to the seat; without this, a camera that never moved
        // would pass the checks below.
        Assert.NotEqual(home, camera.Object.Position);
        Play.Wait(seconds: 3);
        Assert.Equal(home, camera.Object.Position);
        Assert.Equal(camera.UsualSize, camera.Size);
    }

    [Fact]
    public void The_players_friends_and_some_neighbours_welcome_a_new_friend_each_once()
    {
        Open([Id.GreenMat], Breed.Corgi, Breed.Leo);
        PopUp.Bind(Breed.Corgi);
        PopUp.Show();
        // Corgi is the newcomer and Leo the only other pet of the player, so the remaining places
        // among the seven must be filled by neighbours, with no breed twice.
        var shown = PopUp.Object.GetBelow<Actor>().Select(actor => actor.Breed).ToArray();
        Assert.Equal(7, shown.Length);
        Assert.Distinct(shown);
        Assert.Contains(Breed.Leo, shown);
    }

    [Fact]
    public void The_players_friends_celebrate_each_new_level()
    {
        Open([Id.GreenMat], Breed.Corgi, Breed.Leo);
        var levelUp = Play.Get<LevelContentsUnlockPopUp>();
        levelUp.Bind(2);
        levelUp.Show();
        foreach (var level in (int[])[2, 3, 40])
        {
            // Level 2 is bound a second time while the pop-up is open. The count of 8 thus also
            // proves that binding again replaces the guests instead of adding to them.
            levelUp.Bind(level);
            var shown = levelUp.Object.GetBelow<Actor>().Select(actor => actor.Breed).ToArray();
            Assert.Equal(8, shown.Length);
            Assert.Distinct(shown);
            Assert.Contains(Breed.Leo, shown);
            Assert.Contains(Breed.Corgi, shown);
        }
    }

    [Fact]
    public void An_order_that_fills_only_a_part_of_the_bar_tames_nobody()
    {
        Open([Id.GreenMat]);
        Play.Travel(WildlifeArea.Id.WindBlowBench);
        TakeOrder(Breed.Cheese);
        Rate();
        Play.WaitUntil(() => Bar.Shown > 0, "the first heart");
        // Hearts arrive one after another. The order ends at 5 points and a bar of .5, so one
        // point is worth .1, and the first value above zero may not exceed that.
        Assert.True(Bar.Shown <= .1f);
        Cook.Leave();
        Play.Wait(seconds: 2);
        Assert.Equal(5, Play.Wild(Breed.Cheese).Friendship);
        Assert.Equal(.5f, Bar.Shown);
        Assert.False(Bar.IsShining);
        Assert.False(PopUp.IsShowing);
        Assert.Equal(0, Pet.GetOwnNum());
    }

    [Fact]
    public void A_friend_that_was_won_right_before_a_quit_comes_with_the_next_start_and_only_once()
    {
        Open([Id.GreenMat]);
        Play.Travel(WildlifeArea.Id.WindBlowBench);
        TakeOrder(Breed.Goldie);
        Rate();
        // Quits after the rating but before the pop-up has been confirmed, so the friend can only
        // come from what was saved.
        Restart();
        Play.WaitUntil(() => PopUp.IsShowing, "the pop-up");
        Assert.Equal(Breed.Goldie, PopUp.Breed);
        Assert.False(Play.Wild(Breed.Goldie).IsShowing());
        Play.Wait(seconds: .5);
        Play.Tap(Welcome);
        Play.Wait(seconds: 1);
        Assert.Equal(Id.GreenMat, Play.Seated(Breed.Goldie).Attachable!.Id);

        // Now the welcome is done. The second start must not repeat it: the wild guest is back at
        // 0 points and the player owns exactly one pet.
        Restart();
        Play.Wait(seconds: 3);
        Assert.False(PopUp.IsShowing);
        Assert.Equal(0, Play.Wild(Breed.Goldie).Friendship);
        Assert.Equal(1, Pet.GetOwnNum());
    }

    [Fact]
    public void In_the_first_tutorial_even_no_hearts_make_a_friend()
    {
        Open([Id.GreenMat]);
        Play.Travel(WildlifeArea.Id.WindBlowBench);
        var tutorial = Play.Get<TutorialManager>();
        tutorial.StartTutorialSequence(TutorialManager.Sequence.Welcome);
        tutorial.Step(TutorialManager.Tutorial.ClickTakeOrderButton);
        // Calls the button directly while no guest has been tapped, which must not move the
        // tutorial on. The search includes inactive objects because the menu has not been opened
        // yet.
        Play.Get<GuestContextMenu>().Object.GetBelow<TakingOrderButton>(alsoInactive: true).First().TakeOrder();
        Assert.Equal(TutorialManager.Tutorial.ClickTakeOrderButton, tutorial.CurrentTutorial);
        TakeOrder(Breed.Goldie);
        Assert.Equal(TutorialManager.Tutorial.MoveToKitchen, tutorial.CurrentTutorial);

        Cook.Enter();
        // The worst rating gives a pure rate of 0, yet the guest must be tamable, so that a player
        // cannot get stuck in the tutorial.
        Play.Get<Evaluator>().Evaluate(WaitingGuest.SatisfactionType.Dissatisfied);
        Assert.Equal(0, Play.Get<Evaluator>().PureRate);
        Assert.True(Play.Wild(Breed.Goldie).IsTamable());
    }

    [Fact]
    public void The_kitchen_shows_how_a_pet_reaches_the_highest_level()
    {
        Open([Id.GreenMat], Breed.Tom);
        var tom = Play.Seated(Breed.Tom);
        // One point short of the maximum, so that this one order is enough to reach the top level.
        Pet.AddFriendship(tom.Data, Pet.GetFriendshipMax() - 1);
        Cook.Welcome(tom, Recipes.JustACone);
        Cook.MakeOrder();
        Cook.HandOver();
        // The bar has to be read as soon as it appears, while it still shows the old value; once
        // the hearts have landed it stands at 1.
        Play.WaitUntil(() => Bar.Object.Find("Container").Active, "the bar");
        Assert.InRange(Bar.Shown, .9f, .99f);

        Play.WaitUntil(() => Bar.Shown == 1, "the hearts");
        Cook.Leave();
        Assert.Equal(6, tom.Level);
        Assert.Equal(1, Bar.Shown);
        Assert.Equal("Lv.6", ((Label)Bar.Object.Find("Container/Board/GoalText")).Words);
    }

    /// <summary>
    /// The pet starts with 8 points. A failed order adds nothing and leaves the bar at .8 on level
    /// 1; a good one carries it over to level 2, where the bar starts anew and reads .15.
    /// </summary>
    [Theory]
    [InlineData(true, "Heart", 2, .15f)]
    [InlineData(false, "TwistedString", 1, .8f)]
    public void A_pet_answers_its_ice_cream_and_orders_again_while_it_is_hungry(bool isMade, string answer, int level, float bar)
    {
        Prepare([Id.GreenMat], Breed.Tom);
        // Set between Prepare and OpenPark, so that the park opens with a pet that already wants
        // two ice creams.
        Pet.All[0].Hunger = 2;
        Play.OpenPark();
        var tom = Play.Seated(Breed.Tom);
        Pet.AddFriendship(tom.Data, 8);
        Play.Wait(seconds: .6);
        TapBalloon<WantIceCreamBalloon>();
        Play.Wait(seconds: .5);
        Play.Tap("TakingOrderButton");
        Assert.True(Play.Get<OrderBalloon>().IsShowing);
        Serve(isMade);
        Assert.Equal(Pet.Status.FeedbackIceCream, tom.Status);
        Assert.True(tom.IsLock);
        Assert.Equal(level, tom.Level);
        Assert.Equal(bar, Bar.Shown);
        Assert.True(Play.Find($"FeedbackBalloon/Balloon/Icon/{answer}").IsActive);

        Play.Wait(seconds: 2);
        Assert.Equal(Pet.Status.WantIceCream, tom.Status);
        // An order uses up one unit of hunger whether it was made or not. With one left the pet
        // asks again at once, and the timer for the next hunger stays off.
        Assert.Equal(1, tom.Hunger);
        Assert.Equal(1, CountBalloons());
        Assert.False(Play.Get<PetHunger>().IsTimerRunning);
        // Takes the second order without a tap. It brings hunger to 0, so the pet becomes idle and
        // unlocked, and within 25 seconds it is hungry again.
        tom.OnTakingOrder();
        Serve(isMade: false);
        Play.Wait(seconds: 2);
        Assert.Equal(Pet.Status.Idle, tom.Status);
        Assert.False(tom.IsLock);
        Assert.Equal(0, CountBalloons());
        Play.Wait(seconds: 25);
        Assert.True(tom.IsWantIceCreamBalloonShowing);
    }

    [Fact]
    public void A_new_friend_appears_on_its_seat_before_the_camera_leaves_for_a_new_place()
    {
        TameGoldieAndReachLevel2();
        // Two pop-ups are waiting, one for the friend and one for the level. The last in the list
        // is the one to close, and the pause lets the next one open.
        for (var popUps = 0; popUps < 2; popUps++)
        {
            Play.Wait(seconds: 2);
            Play.Get<OverlayList>().Showing[^1].Hide();
        }
        // The order matters: the friend appears in the yard, seen at the closest zoom, and only
        // then does the camera leave for the new place, where the sign is still standing when it
        // arrives.
        Play.WaitUntil(() => Play.Seated(Breed.Goldie).CurrentPetAnimation.View.On, "the puff");
        Assert.Equal(Areas.Id.My, Play.Get<Areas>().Current);
        Assert.Equal(MainCamera.ZoomMin, Play.Get<MainCamera>().Size, .1);

        var sign = Play.Find("WildlifeAreas/DogStatue/LevelNoticeSign");
        Play.WaitUntil(() => Play.Get<Areas>().Current == Areas.Id.DogStatue, "the new place");
        Assert.True(sign.Active);
        Play.WaitForWorkers(() => !sign.Active, "the sign to leave");
    }

    [Fact]
    public void A_map_that_was_opened_before_the_pop_up_of_a_new_friend_does_not_cover_its_arrival()
    {
        TameGoldieAndReachLevel2();
        // Late enough for the map button to work, early enough to come before the pop-up. The
        // pop-up then opens over the map, and confirming it must close the map too.
        Play.Wait(seconds: .65);
        Play.Tap("MapButton");
        Assert.True(Play.Get<Map>().IsShowing);

        Play.WaitUntil(() => PopUp.IsShowing, "the pop-up");
        Play.Wait(seconds: .5);
        Play.Tap(Welcome);
        Assert.False(Play.Get<Map>().IsShowing);
    }

    [Fact]
    public void The_editor_hides_a_new_friend_and_keeps_the_camera_from_leaving_for_a_new_place()
    {
        TameGoldieAndReachLevel2();
        Play.Wait(seconds: 2);
        // Closes the last overlay until none is left; the pattern fails on an empty list and so
        // ends the loop. The short wait gives a following pop-up the chance to open.
        while (Play.Get<OverlayList>().Showing is [.., var popUp])
        {
            popUp.Hide();
            Play.Wait(seconds: .1);
        }
        Play.Tap("EditButton");
        // Long enough for the arrival and the camera's departure to have happened outside the
        // editor. Here both must be held back, and the friend must not catch touches while it is
        // hidden.
        Play.Wait(seconds: 4);
        var goldie = Play.Seated(Breed.Goldie);
        Assert.False(goldie.CurrentPetAnimation.View.On);
        Assert.False(goldie.GetTouchCollider().On);
        Assert.Equal(Areas.Id.My, Play.Get<Areas>().Current);

        Play.Tap("DoneButton");
        Play.Wait(seconds: 1);
        Assert.True(goldie.CurrentPetAnimation.View.On);
    }

    [Fact]
    public void The_view_stays_while_the_player_photographs_a_new_friend_and_then_leaves_for_a_new_place()
    {
        TameGoldieAndReachLevel2();
        Play.Wait(seconds: 2);
        while (Play.Get<OverlayList>().Showing is [.., var popUp])
        {
            popUp.Hide();
            Play.Wait(seconds: .1);
        }
        Play.Tap("DropDownMenu/Button");
        Play.Wait(seconds: .6);
        Play.Tap("CaptureButton");
        var camera = Play.Get<MainCamera>();
        // Taken right after the camera button, so the comparison five seconds later covers the
        // whole time in which the friend appears. The sign that is still up shows that the trip is
        // postponed, not dropped; leaving the photo view sets it off.
        var (area, view) = (Play.Get<Areas>().Current, camera.Camera.Sight);
        Play.Wait(seconds: 5);
        Assert.True(Play.Seated(Breed.Goldie).CurrentPetAnimation.View.On);
        Assert.Equal((Areas.Id.My, area, view), (area, Play.Get<Areas>().Current, camera.Camera.Sight));
        Assert.True(Play.Find("WildlifeAreas/DogStatue/LevelNoticeSign").Active);

        Play.Tap("HideButton");
        Play.WaitUntil(() => Play.Get<Areas>().Current == Areas.Id.DogStatue, "the new place");
    }

    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    public void Fur_balls_that_come_during_an_order_can_be_combed_when_the_pet_wants_no_more(int hunger)
    {
        Open([Id.GreenMat], Breed.Tom);
        var tom = Play.Seated(Breed.Tom);
        tom.SetHunger(hunger);
        tom.OnTakingOrder();
        // The fur balls come after the order was taken and before it is served, when the pet is
        // busy.
        Play.Get<PetFurballs>().MakeWave();
        Serve(isMade: false);
        Play.Wait(seconds: 3);
        // The order leaves a hunger of 0 or 1, depending on the case. Setting it to 0 brings both
        // to the same point, where ice cream no longer takes precedence and the comb must be asked
        // for.
        tom.SetHunger(0);
        Play.Wait(seconds: .1);
        Assert.Equal(Pet.Status.WantComb, tom.Status);
        Assert.True(tom.IsFurballBalloonShowing);
        Assert.False(tom.IsLock);
    }

    private void TameGoldieAndReachLevel2()
    {
        Open([Id.GreenMat]);
        Play.Get<Kitchen>().MoveIn(Play.Wild(Breed.Goldie));
        Play.Wait(seconds: 1);
        Play.Wild(Breed.Goldie).AddFriendship(1);
        // The level is raised while the kitchen is still open, so that leaving it finds both
        // events, the new friend and the new level, at the same time.
        Play.Application.Get<User.LevelPersistence>().Value = 2;
        Play.Get<Kitchen>().MoveOut();
    }

    private string UntamedDogs() => ((Price)Play.Find("WildlifeStatusView/Container/Counts/Dog")).Amount;

    /// <summary>
    /// Works for wild guests only, since the path leads through the breed's zone; pets on seats are
    /// ordered from by their balloon or by OnTakingOrder. The pause lets the menu open before its
    /// button is tapped.
    /// </summary>
    private void TakeOrder(Breed breed)
    {
        Play.Paint();
        Play.Tap($"{breed}Zone/{breed}/Sprite");
        Play.Wait(seconds: .5);
        Play.Tap("TakingOrderButton");
    }

    /// <summary>
    /// A failed order is one handed over with nothing made. Unlike Rate alone, this leaves the
    /// kitchen in both cases.
    /// </summary>
    private void Serve(bool isMade)
    {
        if (isMade)
        {
            Rate();
        }
        else
        {
            Cook.Enter();
            Cook.HandOver();
        }
        Cook.Leave();
    }

    /// <summary>
    /// Stays in the kitchen, so that callers can watch the hearts arrive, quit or leave at a moment
    /// of their choice.
    /// </summary>
    private void Rate()
    {
        Cook.Enter();
        Cook.MakeOrder();
        Cook.HandOver();
        Play.Wait(seconds: .5);
    }
}
