/*
 * Checks when wild animals come, stay and leave, when a new level opens a place, and which of this
 * is stored in Preferences. A test usually opens the park with OpenAt, gives hunger, friendship or
 * level a known value, lets time pass with Restart, Wait or Step, and reads Visitors or an area's
 * state. Play and Restart come from the base class. A raised level opens the place at once, but
 * its sign and the camera trip wait for the pop-up to close, which CloseLevelPopUp imitates.
 */
using Engine;
using Player;
using Vesk.Persistence;
using Breed = Brambleway.BreedScriptableDictionary.Key;
using Place = Brambleway.WildlifeArea.Id;

namespace Brambleway.Tests;

/// <summary>Which animals visit, and what of it survives a restart.</summary>
public sealed class WildlifeAreaTests : PetParkTest
{
    private Preferences Preferences => Play.Application.Get<Preferences>();

    /// <summary>
    /// Built anew on each call from the animals that are showing, in list order. The array is thus
    /// a snapshot that can be kept over a restart, and comparing two of them compares breeds,
    /// hunger and order.
    /// </summary>
    private (Breed, int)[] Visitors =>
        [.. Play.Get<WildlifeList>().All.Where(wildlife => wildlife.IsShowing()).Select(wildlife =>
            (wildlife.Breed, wildlife.Hunger))];

    [Fact]
    public void The_zones_agree_with_the_breed_table_and_lie_in_the_narrowest_view()
    {
        var breeds = new BreedScriptableDictionary();
        foreach (var row in WildlifeAreaCatalog.Rows)
        {
            // Compared as sequences, so the slots must also be in the order of the breed table.
            Assert.Equal(breeds.GetLiveIn(row.Id), row.Slots.Select(slot => slot.Breed));
            Assert.All(row.Place.Spots.Values, spot => Assert.InRange(spot.X, -230, 230));
        }
    }

    [Fact]
    public void The_note_covers_no_animal()
    {
        // Both shapes are boxes that stand on their spot, with Y growing downwards. They overlap
        // when the sideways distance is below the sum of the reaches and the vertical ranges
        // cross. At a scale of 1, for example, a spot less than 102 + 50 = 152 beside the note
        // would be too close. The query yields the offending keys, so a failure names them.
        const float animalReach = 50, animalHeight = 128;
        var (reach, height) = (102 * Art.Notices.Scale, 192 * Art.Notices.Scale);
        Assert.Empty(
            from row in WildlifeAreaCatalog.Rows
            from spot in row.Place.Spots
            let note = row.Place.Notice
            where MathF.Abs(spot.Value.X - note.X) < reach + animalReach && spot.Value.Y > note.Y - height && spot.Value.Y - animalHeight < note.Y - 10
            select spot.Key);
    }

    [Fact]
    public void Stored_keys_have_the_names_of_area_zone_and_slot()
    {
        OpenAt(level: 11);
        Play.Wild(Breed.Pepper).Friendship = 5;
        Play.Wild(Breed.Tom).Hunger = 3;
        // The keys are compared letter by letter, including "Peper" and "RussianBlue", because a
        // save written under these names is not found under others. The defaults 0 and false
        // differ from the expected values, so a missing key fails.
        Assert.Equal(5, Preferences.Get("saveBuskingPeperZonePepperFriendShip", 0));
        Assert.Equal(3, Preferences.Get("saveDogStatueRussianBlueZoneTomHunger", 0));
        Assert.True(Preferences.Get("IsGenWindBlowBenchIndex1", false));
        Assert.True(Preferences.Has("LakelastGenTimeStamp"));
    }

    [Fact]
    public void A_restart_shows_the_same_visitors_until_the_interval_has_passed()
    {
        OpenAt(level: 11);
        // Hunger 7 marks this visit: a wave gives Cheese a new hunger, so the pair disappears as
        // soon as one has come.
        Play.Wild(Breed.Cheese).Hunger = 7;
        var before = Visitors;
        Restart(TimeSpan.FromMinutes(9));
        Assert.Equal(before, Visitors);
        // The pauses add up: after 9 minutes the visitors are the same, after 9 + 2 = 11 the
        // interval is over and a new wave has replaced them.
        Restart(TimeSpan.FromMinutes(2));
        Assert.DoesNotContain((Breed.Cheese, 7), Visitors);
        Assert.All(WildlifeAreaCatalog.Rows.Where(row => row.Slots.Count > 0), row =>
            Assert.True(Area(row.Id).IsHungryWildlifeRemain()));
    }

    [Fact]
    public void Visitors_do_not_stay_until_a_clock_that_was_set_back_has_caught_up()
    {
        OpenAt(level: 1);
        Play.Wild(Breed.Cheese).Hunger = 7;
        // The stored time of the last wave now lies about 30 days ahead. Plain elapsed time would
        // be negative and stay below the interval for a month, yet a new wave must come.
        Play.Calendar.AdjustTime(Play.Calendar.GetUtcNow().AddDays(-30));
        Restart(TimeSpan.FromMinutes(1));
        Assert.DoesNotContain((Breed.Cheese, 7), Visitors);
    }

    [Fact]
    public void A_timer_that_ran_out_while_the_game_was_closed_brings_a_wave()
    {
        OpenAt(level: 1);
        Play.Wild(Breed.Goldie).Hunger = 0;
        Play.Wild(Breed.Cheese).Hunger = 0;
        // The timer is started and the game closed at once, so its 30 seconds pass only while
        // nothing runs. The start must notice this and bring the wave that sets Cheese to 2.
        Area(Place.WindBlowBench).Object.Get<Vesk.Scheduler.MemorableTimer>().ResetAndStart();
        Restart(TimeSpan.FromSeconds(30));
        Assert.Equal(2, Play.Wild(Breed.Cheese).Hunger);
    }

    [Fact]
    public void Visitors_return_soon_although_the_game_was_closed_in_the_kitchen_after_the_last_order()
    {
        OpenAt(level: 1);
        Play.Wild(Breed.Goldie).Hunger = 0;
        Play.Wild(Breed.Cheese).Hunger = 1;
        Play.Get<Kitchen>().MoveIn(Play.Wild(Breed.Cheese));
        // This is the last hunger of both guests, and the game closes before MoveOut. The return
        // of the visitors may therefore not depend on the player having left the kitchen.
        Play.Wild(Breed.Cheese).Feed(hearts: 3);
        Restart();
        Play.Wait(seconds: 25);
        Assert.Equal(2, Play.Wild(Breed.Cheese).Hunger);
    }

    [Fact]
    public void A_wave_ends_the_timer_of_the_next_one_for_good()
    {
        OpenAt(level: 1);
        Area(Place.WindBlowBench).Object.Get<Vesk.Scheduler.MemorableTimer>().ResetAndStart();
        Area(Place.WindBlowBench).MakeWave();
        // Set after the wave, so that a further wave would overwrite the 7. The 30 seconds of the
        // restart are enough for a timer that was still stored to run out, as the test of the
        // closed game shows.
        Play.Wild(Breed.Cheese).Hunger = 7;
        Restart(TimeSpan.FromSeconds(30));
        Play.Wait(seconds: 1);
        Assert.Equal(7, Play.Wild(Breed.Cheese).Hunger);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_new_friend_has_left_its_place_at_the_next_start(bool hasLeftKitchen)
    {
        OpenAt(level: 1);
        Play.Get<Kitchen>().MoveIn(Play.Wild(Breed.Goldie));
        // One heart makes Goldie a pet here, as the count of 1 below confirms. In the false case
        // the game closes while she is still in the kitchen, and she must be gone from the bench
        // all the same.
        Play.Wild(Breed.Goldie).AddFriendship(1);
        if (hasLeftKitchen)
        {
            Play.Get<Kitchen>().MoveOut();
            Play.Step(6);
        }
        Restart();
        Assert.Equal(1, Pet.GetOwnNum());
        Assert.Equal([(Breed.Cheese, 2)], Visitors);
    }

    [Fact]
    public void Areas_whose_animals_are_all_tamed_stay_empty_and_promise_nothing()
    {
        Play.Begin(GameState.OwnsEverything);
        Assert.Empty(Visitors);
        Assert.True(Play.Get<WildlifeList>().IsAllTamed());
        Assert.Null(Play.Find("WildlifeAreas").FindActive(nameof(WillBeBackMemo)));
        // The time of the wave is stored although it brought nobody.
        Assert.True(Preferences.Has("PondlastGenTimeStamp"));
    }

    [Fact]
    public void A_new_level_opens_its_area_and_the_sign_leaves_when_the_camera_has_come()
    {
        OpenAt(level: 1);
        // Recording starts after the park has opened, so Single counts only what the new level
        // logs.
        var events = Play.RecordEvents();
        var statue = Area(Place.DogStatue);
        var sign = statue.Object.Find(nameof(LevelNoticeSign));
        Assert.Equal("Unlock level 2", ((Label)sign.Find("Board/Words/UnlockLevelText")).Text);
        Assert.False(statue.IsHungryWildlifeRemain());

        Play.Application.Get<User.LevelPersistence>().Value = 2;
        Assert.True(statue.IsHungryWildlifeRemain());
        Assert.Single(events, logged => logged.Name == "unlock_wildlife_area_DogStatue");
        // The place already has hungry visitors, but the sign and the camera do not move until the
        // pop-up is closed.
        CloseLevelPopUp();
        Play.WaitForWorkers(() => !sign.Active, "the sign to leave");
        Assert.Equal(Areas.Id.DogStatue, Play.Get<Areas>().Current);
        // The Fountain needs level 3, so its sign must survive the unlocking of its neighbour.
        Assert.True(Area(Place.Fountain).Object.Find(nameof(LevelNoticeSign)).Active);
    }

    [Fact]
    public void A_new_place_and_its_sign_wait_until_the_player_comes_out_of_the_shop()
    {
        OpenAt(level: 1);
        var sign = Area(Place.DogStatue).Object.Find(nameof(LevelNoticeSign));
        Play.Application.Get<User.LevelPersistence>().Value = 2;
        CloseLevelPopUp();
        Play.Tap(nameof(ShopButton));
        Play.Wait(seconds: 4);
        // Four seconds would be enough for the trip in the park. In the shop the trip has to be
        // kept for later, not dropped, and the sign must stay up for it.
        Assert.Equal((Areas.Id.My, true), (Play.Get<Areas>().Current, sign.Active));

        Play.Stage.Input.PressBack();
        Play.WaitUntil(() => Play.Get<Areas>().Current == Areas.Id.DogStatue, "the new place");
        Assert.True(sign.Active);
        Play.WaitForWorkers(() => !sign.Active, "the sign to leave");
    }

    [Fact]
    public void The_sign_of_a_new_place_leaves_although_the_player_goes_elsewhere_first()
    {
        OpenAt(level: 1);
        var sign = Area(Place.DogStatue).Object.Find(nameof(LevelNoticeSign));
        Play.Application.Get<User.LevelPersistence>().Value = 2;
        CloseLevelPopUp();
        Play.Tap("MapButton");
        Play.Wait(seconds: 1);
        Play.Tap("Map/Container/WindBlowBench");
        Play.Wait(seconds: 2);
        // The player has chosen another place on the map, so the sign may not wait for the camera
        // to visit it.
        Assert.Equal((Areas.Id.WindBlowBench, false), (Play.Get<Areas>().Current, sign.Active));
    }

    [Fact]
    public void Two_levels_under_one_pop_up_take_both_signs_away()
    {
        OpenAt(level: 1);
        Play.Application.Get<User.LevelPersistence>().Value = 2;
        Play.Application.Get<User.LevelPersistence>().Value = 3;
        // Only the areas are told, and only once for both levels. CameraTrips is left out, so the
        // signs must leave without a trip. Gazebo is not open at level 3 and keeps its sign.
        Play.Get<WildlifeAreaList>().All.ForEach(area => area.OnLevelContentsUnlockPopUpHide());
        Play.Wait(seconds: 2);
        Assert.Equal(
            [false, false, true],
            new[] { Place.DogStatue, Place.Fountain, Place.Gazebo }.Select(place => Area(place).Object.Find(nameof(LevelNoticeSign)).Active));
    }

    [Fact]
    public void A_wave_keeps_the_animal_whose_menu_is_open()
    {
        OpenAt(level: 11);
        Play.Travel(Place.Lake);
        var guest = Area(Place.Lake).Gens.Select(gen => gen.Zone.Wildlife).Last(wildlife => wildlife.IsShowing());
        Play.TapWild(guest.Breed);
        // Which animals a wave picks is a matter of chance, so it is repeated twelve times to make
        // it likely that the guest would be replaced if nothing protected it.
        for (var wave = 0; wave < 12; wave++)
        {
            Area(Place.Lake).GenWildlife(isFirstGen: false);
            Play.Step(2);
            Assert.Same(guest, Play.Get<GuestContextMenu>().Guest);
            Assert.True(Play.Get<GuestContextMenu>().IsShowing);
        }
    }

    [Fact]
    public void Puffs_and_balloons_of_a_wave_wait_until_its_animals_are_painted()
    {
        OpenAt(level: 11);
        var zones = Area(Place.Lake).Gens.Select(gen => gen.Zone).ToList();
        zones.ForEach(zone => zone.Clear());
        Play.Travel(Place.Lake);
        // Gives puffs and balloons left over from the cleared visitors time to go, so that the
        // counts below start from zero.
        Play.Wait(seconds: 2);
        using var mayPaint = new ManualResetEventSlim();
        var paint = Play.Stage.SpriteCache.Paint;
        // Holds back pictures whose names start with "Animal/" and lets the rest through, so the
        // wave's animals exist but cannot be shown yet.
        Play.Stage.SpriteCache.Paint = (name, scale, draw) =>
        {
            if (name.StartsWith("Animal/", StringComparison.Ordinal))
                mayPaint.Wait();
            return paint(name, scale, draw);
        };

        Area(Place.Lake).MakeWave();
        Play.Wait(seconds: .5);
        // The number is taken while painting is blocked and compared again afterwards: each guest
        // must get exactly one puff and one balloon, neither early nor twice.
        var guests = zones.Count(zone => zone.Wildlife.IsHungry() && zone.IsGened());
        Assert.InRange(guests, 1, zones.Count);
        Assert.Equal((0, 0), (CountInView<Dust>(), CountInView<WantIceCreamBalloon>()));

        mayPaint.Set();
        Play.WaitForWorkers(() => CountInView<Dust>() > 0, "the puffs");
        Assert.All(zones.Where(zone => zone.IsGened()), zone => Assert.True(zone.Wildlife.View.IsPainted));
        Assert.Equal((guests, guests), (CountInView<Dust>(), CountInView<WantIceCreamBalloon>()));

        // Only things within the camera's sight count, since other places have balloons of their
        // own.
        int CountInView<T>()
            where T : Engine.Component =>
            Play.Stage.Scenes[^1].Root.GetBelow<T>().Count(thing => Play.Get<MainCamera>().Camera.Sight.Contains(thing.Object.WorldPosition));
    }

    [Theory]
    [InlineData(3, 2, 3)]
    [InlineData(4, 2, 2)]
    [InlineData(7, 2, 2)]
    [InlineData(8, 1, 2)]
    public void The_more_animals_show_the_fewer_come(int showing, int least, int most)
    {
        OpenAt(level: 11);
        // Writes the status directly, so exactly the first animals up to showing are visible and
        // the rest are hidden.
        foreach (var (i, wildlife) in Play.Get<WildlifeList>().All.Index())
            wildlife.Status = i < showing ? Wildlife.StatusType.Idle : Wildlife.StatusType.Hide;
        // The amount is drawn at random, and both the smallest and the largest value must turn up.
        // Forty draws make a missing one unlikely: with 3 showing 2 to 3 come, with 4 or 7 always
        // 2, with 8 only 1 to 2.
        var amounts = Enumerable.Range(0, 40).Select(_ => Play.Get<WildlifePopulationController>().GetGenAmount()).ToList();
        Assert.Equal((least, most), (amounts.Min(), amounts.Max()));
    }

    /// <summary>
    /// At 0 percent nobody comes. At 100 percent Tabby, the first slot, comes alone and hungry, or
    /// with two companions, of which none is hungry: 3 shown, 1 hungry.
    /// </summary>
    [Theory]
    [InlineData(0, false, 0, 0)]
    [InlineData(100, false, 1, 1)]
    [InlineData(100, true, 3, 1)]
    public void A_nomad_area_shows_one_animal_by_chance_and_its_companions(int percent, bool isTogether, int shown, int hungry)
    {
        OpenAt(level: 1);
        Breed[] breeds = [Breed.Tabby, Breed.Milo, Breed.Tom];
        var row = new WildlifeAreaCatalog.Row(Place.NomadCatArea1, Art.Places.DogStatue, 0, [.. breeds.Select(breed => new WildlifeAreaCatalog.Slot(breed, 0))])
        {
            NomadGenProbability = percent,
            GenTogether = isTogether ? breeds : [],
        };
        var built = new WildlifeScene(Play.Stage.SpriteCache).Build(row);
        // No wave is called by hand: adding the built area to the scene and owning it must be
        // enough to bring the animals.
        Play.Find("WildlifeAreas").Add(built);
        Play.Application.Get<WildlifeArea.Persistence>().SetOwn(Place.NomadCatArea1);
        var animals = built.GetBelow<Wildlife>().ToList();
        Assert.Equal(breeds.Take(shown), animals.Where(animal => animal.IsShowing()).Select(animal => animal.Breed));
        Assert.Equal(hungry, animals.Count(animal => animal.IsHungry()));

        // A nomad area has no timer for the return to start.
        animals[0].Hunger = 0;
        // Nothing is asserted after this; the test fails if leaving the kitchen, or the second
        // that follows, throws.
        Play.Get<Kitchen>().MoveIn(animals[0]);
        Play.Get<Kitchen>().MoveOut();
        Play.Wait(seconds: 1);
    }

    /// <summary>
    /// Looks the area up through Play on each call, so it also gives the present object after a
    /// restart.
    /// </summary>
    private WildlifeAreaGameObject Area(Place id) => Play.Get<WildlifeAreaList>().Find(id)!;

    /// <summary>
    /// Calls the handlers for the closing of the pop-up directly, first for the camera trips and
    /// then for every area, without tapping the pop-up itself.
    /// </summary>
    private void CloseLevelPopUp()
    {
        Play.Get<CameraTrips>().OnLevelContentsUnlockPopUpHide();
        Play.Get<WildlifeAreaList>().All.ForEach(area => area.OnLevelContentsUnlockPopUpHide());
    }

    private void OpenAt(int level)
    {
        GameStates.Prepare(Play.Application, GameState.TutorialsDone);
        GameStates.SetLevel(Play.Application, level);
        Play.OpenPark();
    }
}
