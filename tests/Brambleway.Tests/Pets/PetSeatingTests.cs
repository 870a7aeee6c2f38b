/*
 * Tests how pets get seats, change them, share them and lose them, and how their poses and the
 * look of the furniture follow. Most tests open a park with chosen seats, then invite, send home
 * or move pets and compare what PetAttacher lists as attached and waiting. Several shorten the
 * interval between moves or set its probabilities, so that many moves fit into a few seconds.
 * Seats that become free are filled after a delay, which is why the tests wait after sending a pet
 * home.
 */
using Art;
using Engine;
using Player;
using Breed = Brambleway.BreedScriptableDictionary.Key;
using Id = Brambleway.Furniture.Id;

namespace Brambleway.Tests;

public sealed class PetSeatingTests : PetParkTest
{
    /// <summary>
    /// With a certain favorite Skipy stays on the tennis ball. Without the favorite, a certain
    /// higher level leads to the swimming pool and not to the big one. With both at 0 it wanders
    /// between two seats.
    /// </summary>
    [Theory]
    [InlineData(100, 100, Id.TennisBall)]
    [InlineData(0, 100, Id.SwimmingPool)]
    [InlineData(0, 0, Id.GreenMat, Id.TennisBall)]
    public void A_pet_tries_its_favorite_and_then_the_highest_level(int favoriteProb, int higherProb, params Id[] expected)
    {
        Seating.FavoriteAttachProb = favoriteProb;
        Seating.HigherLevelAttachProb = higherProb;
        Seating.MoveToOtherAttachableInterval = .1f;
        Prepare([Id.GreenMat, Id.Tent, Id.TennisBall, Id.SwimmingPool, Id.BigSwimmingPool]);
        Play.Application.GivePet(Breed.Skipy, level: 3);
        Play.OpenPark();
        // The set drops repeats and sorts by enum value, so the expected ids have to be given in
        // that order.
        var seats = new SortedSet<Id>();
        // Twenty looks, .2 seconds apart, cover 4 seconds, or time for about 40 moves at the
        // interval above.
        for (var i = 0; i < 20; i++)
        {
            Play.Wait(seconds: .2);
            seats.Add(Play.Seated(Breed.Skipy).Attachable!.Id);
        }
        Assert.Equal(expected, seats);
    }

    [Fact]
    public void A_pet_without_a_seat_waits_until_one_is_free()
    {
        // The stool takes one animal. Tom, given first, gets it and the other two wait.
        Open([Id.WoodenStool], Breed.Tom, Breed.Cheese, Breed.Wegie);
        Assert.Equal(2, Attacher.Waiting.Count);
        // A waiting pet is left with a status that belongs to an order. The restart has to clear
        // it.
        Pet.ChangeStatus(Attacher.Waiting[0].InstanceId, Pet.Status.WaitIceCream);
        Restart();
        Assert.False(Pet.IsNoneRefreshableStatusPetExist());
        // With Wegie gone too, Cheese is the one pet left for the seat.
        Pet.Disinvite(Pet.Find(Breed.Wegie)!.InstanceId);
        Pet.Disinvite(Play.Seated(Breed.Tom).InstanceId);
        // The seat is empty right after Tom has left. The next pet comes only with the wait below.
        Assert.Empty(Attacher.Attached);
        Play.Wait(seconds: 3.1);
        Assert.Equal(Breed.Cheese, Assert.Single(Attacher.Attached).Breed);
        Assert.Empty(Attacher.Waiting);
    }

    [Fact]
    public void Selected_and_hungry_pets_stay_where_they_are()
    {
        Open([Id.GreenMat, Id.RedCheckMat, Id.BeachTowel], Breed.Tom, Breed.Milo);
        var (tom, milo) = (Play.Seated(Breed.Tom), Play.Seated(Breed.Milo));
        Tap(tom);
        // Tom is held by the selection and Milo by its hunger, so both reasons are tested at once.
        // The third mat leaves room to move.
        milo.SetHunger(1);
        var seats = (tom.Object.Parent, milo.Object.Parent);
        Seating.MoveToOtherAttachableInterval = .1f;
        Attacher.StartMoveToOtherAttachable();
        Play.Wait(seconds: 3);
        Assert.Equal(seats, (tom.Object.Parent, milo.Object.Parent));
        Assert.True(Play.Get<GuestContextMenu>().IsShowing);
    }

    [Fact]
    public void Putting_away_a_seat_of_two_ends_hunger_pays_tips_and_leaves_no_balloon()
    {
        Open([Id.GreenMat], Breed.Tom, Breed.Milo);
        var (tom, milo) = (Play.Seated(Breed.Tom), Play.Seated(Breed.Milo));
        tom.SetHunger(2);
        tom.SetFurball(3);
        // Completing the timer brings Milo's tip without the wait of several minutes.
        milo.Object.Find("PicnicTipTimer").Get<Vesk.Scheduler.Timer>().Complete();
        var wealth = Wealth();
        // Tom wants both a comb and an ice cream but shows one balloon. The other is Milo's tip.
        Assert.Equal(2, CountBalloons());

        Play.Tap("EditButton");
        Play.Wait(seconds: .5);
        Assert.Equal(0, CountBalloons());
        Assert.False(tom.GetTouchCollider().On);
        // Both pets sit on this mat, so both lose their seat and end up waiting.
        Placed(Id.GreenMat).DropToOldBox();
        Play.Tap("DoneButton");
        Play.Wait(seconds: 4);
        Assert.Equal(0, CountBalloons());
        Assert.Equal(0, tom.Hunger);
        Assert.Equal(3, tom.Furball);
        Assert.Equal(2, Attacher.Waiting.Count);
        Assert.True(Wealth() > wealth);

        // A tip can be paid in coins or clovers, so the two are added.
        int Wealth() => Play.Get<TipJar>().TipCoin + Play.Get<CloverPersistence>().Value;
    }

    [Fact]
    public void A_hungry_pet_still_wants_its_ice_cream_when_the_move_of_its_seat_is_undone()
    {
        Open([Id.GreenMat], Breed.Tom);
        var tom = Play.Seated(Breed.Tom);
        var mat = Placed(Id.GreenMat);
        tom.SetHunger(2);
        var wish = tom.WantIceCream;
        var place = mat.Object.WorldPosition;

        Play.Tap("EditButton");
        Play.Wait(seconds: .5);
        Tap(mat);
        var pixel = Play.PixelOf(mat.GetTouchCollider());
        Play.Drag(pixel, pixel + new System.Numerics.Vector2(60, 90));
        Play.Wait(seconds: .5);
        Play.Tap("EditFlippableFurnitureContextMenu/Container/Confirm");
        Play.Wait(seconds: .5);
        // Makes sure that the mat really moved, or the undo would prove nothing.
        Assert.NotEqual(place, mat.Object.WorldPosition);
        Play.Stage.Keyboard.Press(EditKey.Undo);
        Play.Wait(seconds: .5);
        Assert.Equal(place, mat.Object.WorldPosition);
        Play.Tap("DoneButton");
        Play.Wait(seconds: .5);

        // The same object has to be seated again, not a new one that happens to have equal needs.
        Assert.Same(tom, Play.Seated(Breed.Tom));
        Assert.Equal((2, Pet.Status.WantIceCream, wish), (tom.Hunger, tom.Status, tom.WantIceCream));
        Assert.Equal(1, CountBalloons());
    }

    [Fact]
    public void Two_friends_move_apart_and_snuggle_and_the_open_menu_stays()
    {
        Open([Id.NuggetBed], Breed.Nugget);
        var nugget = Play.Seated(Breed.Nugget);
        // Place and pose are noted while Nugget is alone, since both have to come back when DoDo
        // leaves.
        var alone = nugget.Object.WorldPosition;
        var pose = nugget.CurrentPetAnimation.View.Actor.Pose;
        Tap(nugget);
        Play.Application.GivePet(Breed.DoDo);
        Play.Wait(seconds: 1);
        Assert.NotEqual(alone, nugget.Object.WorldPosition);
        Assert.Equal(Pose.Snuggle, nugget.CurrentPetAnimation.View.Actor.Pose);
        Assert.Same(nugget, Play.Get<GuestContextMenu>().Guest);
        // A second tap on the selected pet ends the selection, which also clears the guest of the
        // menu.
        Tap(nugget);
        Assert.Null(Play.Get<GuestContextMenu>().Guest);

        Pet.Disinvite(Pet.Find(Breed.DoDo)!.InstanceId);
        Assert.Equal((alone, pose), (nugget.Object.WorldPosition, nugget.CurrentPetAnimation.View.Actor.Pose));
    }

    [Fact]
    public void A_tap_on_a_rocking_chair_does_not_stop_it()
    {
        Open([Id.RockingChair], Breed.Tom);
        var rocker = Placed(Id.RockingChair).Object.Find("SortingGroup");
        Placed(Id.RockingChair).ForceSelect();
        Play.Get<TouchController>().DeselectAll();
        var rotation = rocker.Rotation;
        Play.Wait(seconds: .5);
        Assert.NotEqual(rotation, rocker.Rotation);
    }

    [Fact]
    public void A_pet_alone_on_a_bench_talks_to_nobody()
    {
        Open([Id.Bench1]);
        // The same slots are asked with and without a neighbour. The second answer shows that the
        // pose is possible there at all.
        foreach (var slot in Placed(Id.Bench1).Slots)
        {
            Assert.DoesNotContain(Pose.Chat, Enum.GetValues<Breed>().SelectMany(breed => SeatPoses.Of(breed, slot, hasNeighbour: false)));
            Assert.Contains(Pose.Chat, Enum.GetValues<Breed>().SelectMany(breed => SeatPoses.Of(breed, slot, hasNeighbour: true)));
        }
    }

    [Theory]
    [InlineData(Id.Bench1, false)]
    [InlineData(Id.GreenMat, true)]
    public void Only_on_a_seat_without_a_back_do_animals_turn_away(Id id, bool turnAway)
    {
        Open([id]);
        var poses = Placed(id).Slots.SelectMany(slot =>
            Enum.GetValues<Breed>().SelectMany(breed => SeatPoses.Of(breed, slot, hasNeighbour: true)));
        Assert.Equal(turnAway, poses.Contains(Pose.Back));
    }

    [Fact]
    public void Only_what_a_pet_watches_from_behind_changes_with_the_season()
    {
        Open([Id.GreenMat], Breed.Tom, Breed.Milo);
        var (watching, drinking) = (Play.Seated(Breed.Tom).Actor, Play.Seated(Breed.Milo).Actor);
        // The poses are set by hand, so that one pet watches from behind and the other does not.
        // Both sit through the same snow.
        watching.Pose = Pose.Back;
        drinking.Pose = Pose.Drink;
        Play.Get<SnowingPlayer>().Play(SnowingPlayer.Endless);
        Play.Wait(seconds: 8);
        Assert.Equal((Prop.Snowflake, Prop.Usual), (watching.Prop, drinking.Prop));
        Play.Get<SnowingPlayer>().Stop();
        Play.Wait(seconds: 8);
        Assert.Equal(Prop.Usual, watching.Prop);
    }

    [Theory]
    [InlineData(Id.PartyTable, Breed.Pepper, Breed.Oreo, "")]
    [InlineData(Id.CatsLoveChristmasTree, Breed.Cream, Breed.Oddie, "Oddie")]
    public void The_look_changes_when_one_of_two_friends_leaves(Id id, Breed leaving, Breed staying, string variant)
    {
        Open([id]);
        var record = Play.Application.GivePet(leaving, level: 6);
        // Both friends are attached by hand, because the look under test needs them on this very
        // piece.
        Array.ForEach([record, Play.Application.GivePet(staying, level: 6)], friend => Play.Get<PetAttacher>().Attach(friend, Placed(id)));
        var sprites = Placed(id).Object.Get<ItemSprites>();
        // The look is taken while both are seated, for comparison after one has left.
        var both = sprites.Look;
        Pet.Disinvite(record.InstanceId);
        Assert.Equal(variant, sprites.Variant);
        Assert.NotSame(both, sprites.Look);
    }

    [Fact]
    public void A_pet_is_not_tinted_with_its_furniture()
    {
        Open([Id.GreenMat], Breed.Tom);
        Placed(Id.GreenMat).ForceSelect();
        Play.Wait(seconds: .5);
        // A new Picture has the tint of an unselected one, so the pet has to match it while its
        // mat is selected.
        Assert.Equal(new Picture().Tint, Play.Seated(Breed.Tom).CurrentPetAnimation.View.Tint);
    }

    [Fact]
    public void Seating_goes_on_after_a_pet_from_a_box()
    {
        Open([Id.WoodenStool]);
        var events = Play.RecordEvents();
        // Lovey comes out of the box twice. The second time adds no pet and logs no event, so
        // three calls give two pets.
        Play.Get<PetCreator>().Create(Breed.Lovey);
        Play.Get<PetCreator>().Create(Breed.Lovey);
        Play.Get<PetCreator>().Create(Breed.Chilla);
        Assert.Equal(2, Pet.GetOwnNum());
        Assert.Equal(["Lovey", "Chilla"], events.Where(logged => logged.Name == "tame").Select(logged => logged["breed"]));
        Pet.Disinvite(Play.Seated(Breed.Lovey).InstanceId);
        // Chilla was waiting for the single stool and takes it after the usual delay.
        Play.Wait(seconds: 3.1);
        Assert.Equal(Breed.Chilla, Assert.Single(Attacher.Attached).Breed);
    }
}
