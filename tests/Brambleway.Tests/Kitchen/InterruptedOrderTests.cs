/*
 * Compares two games after each deed: Play, which carried it out, and the one that Kill returns,
 * which knows only what was on the disk. Snapshots of purses and animals are taken before the
 * deed, and each row of a test says whether the restarted game must match the running game or the
 * snapshot. Block makes one of the files impossible to write, and has to come after the starting
 * state is saved and before the deed is done.
 */
using Player;
using Breed = Brambleway.BreedScriptableDictionary.Key;
using Id = Brambleway.Furniture.Id;

namespace Brambleway.Tests;

/// <summary>
/// The game is killed right after a deed, or between the writes of its two files: one of them is blocked then. The player has both
/// halves of the deed, or neither, or what was gained without what it cost.
/// </summary>
public sealed class InterruptedOrderTests : PetParkTest
{
    /// <summary>
    /// The other two constants are more than labels: Block builds a file name from them, so they
    /// must match the names of the stores' files.
    /// </summary>
    private const string Nothing = "nothing";
    private const string Preferences = "preferences";
    private const string Pets = "pet";

    private Pet.Data Tom => Pet.Find(Breed.Tom)!;

    /// <summary>
    /// The second row shows the order of the writes: if the purses cannot be saved, the pet must
    /// not be fed on disk either. With the pet's file blocked, the payment is kept and the pet is
    /// still hungry, which is the loss in the player's favour.
    /// </summary>
    [Theory]
    [InlineData(Nothing, true, true)]
    [InlineData(Preferences, false, false)]
    [InlineData(Pets, true, false)]
    public void A_pets_order_with_a_new_level(string blocked, bool isPaid, bool isFed)
    {
        Open([Id.GreenMat], Breed.Tom);
        // Close enough to the next level for this one order to reach it; the assertions below
        // expect level 2 and 30 clovers.
        Play.Get<User.ExperiencePersistence>().Value = 650;
        Play.Seated(Breed.Tom).SetHunger(1);
        var purses = PursesOf(Play);
        var pet = PetOf(Play);
        Play.Seated(Breed.Tom).OnTakingOrder();

        var served = Serve(blocked);

        Assert.Equal(2, Play.Get<User.LevelPersistence>().Value);
        Assert.Equal(30, Play.Get<CloverPersistence>().Value);
        Assert.Equal((0, 5), PetOf(Play));
        Assert.Equal(isPaid ? PursesOf(Play) : purses, PursesOf(served));
        Assert.Equal(isFed ? PetOf(Play) : pet, PetOf(served));
    }

    /// <summary>
    /// One flag is enough, because the wild animal's hunger and friendship lie in the preferences
    /// together with the purses and are kept or lost with them.
    /// </summary>
    [Theory]
    [InlineData(Nothing, true)]
    [InlineData(Preferences, false)]
    public void A_wild_animals_order(string blocked, bool isKept)
    {
        Open([]);
        Play.Travel(WildlifeArea.Id.WindBlowBench);
        Play.Wild(Breed.Cheese).MakePromoteHunger();
        Play.Get<ItemStores>().Save();
        var purses = PursesOf(Play);
        var cheese = WildOf(Play);
        Play.Wild(Breed.Cheese).OnTakingOrder();

        var served = Serve(blocked);

        Assert.Equal("0 5", WildOf(Play));
        Assert.Equal(isKept ? PursesOf(Play) : purses, PursesOf(served));
        Assert.Equal(isKept ? WildOf(Play) : cheese, WildOf(served));
    }

    /// <summary>
    /// With the pet's file blocked, the ball is in the purse and also still on the pet: 1 owned and
    /// 3 left, where an undisturbed run gives 1 and 2.
    /// </summary>
    [Theory]
    [InlineData(Nothing, 1, 2)]
    [InlineData(Preferences, 0, 3)]
    [InlineData(Pets, 1, 3)]
    public void A_fur_ball(string blocked, int owned, int onPet)
    {
        Open([Id.GreenMat], Breed.Tom);
        Play.Seated(Breed.Tom).SetFurball(3);
        Play.Wait(seconds: .6);
        using var errors = Block(blocked);

        TapBalloon<FurballBalloon>();

        var combed = Kill();
        Assert.Equal((1, 2), (Play.Get<FurBallPersistence>().Value, Tom.Furball));
        Assert.Equal((owned, onPet), (combed.Application.Get<FurBallPersistence>().Value, combed.Application.Get<Pet>().Find(Breed.Tom)!.Furball));
    }

    [Fact]
    public void A_flyer_that_is_still_being_read()
    {
        Open([Id.GreenMat], Breed.Tom);
        var flyers = Play.Get<FlyerPersistence>();
        flyers.Value = 2;
        Tap(Play.Seated(Breed.Tom));
        Play.Tap(nameof(FlyerButton));
        // Killed with no step of waiting after the tap, so the flyer's price and its effect must
        // be on disk at once. Play itself can still be used and goes on below with the wild
        // animal.
        var called = Kill();
        Assert.Equal((1, (1, 0)), (called.Application.Get<FlyerPersistence>().Value, PetOf(called)));

        Play.Wait(seconds: 1.5);
        Play.Travel(WildlifeArea.Id.WindBlowBench);
        Play.Wild(Breed.Cheese).Hunger = 0;
        Play.Wild(Breed.Cheese).Hide();
        Play.Wild(Breed.Cheese).Show();
        Play.TapWild(Breed.Cheese);
        Play.Tap(nameof(FlyerButton));
        Play.Get<ItemStores>().Save();

        called = Kill();
        Assert.Equal((0, "1 0"), (called.Application.Get<FlyerPersistence>().Value, WildOf(called)));
    }

    /// <summary>
    /// A string keeps the amounts of the moment, so a snapshot does not change with the deed that
    /// follows.
    /// </summary>
    private static string PursesOf(ScenePlayer play)
    {
        var application = play.Application;
        return string.Join(' ', new[]
        {
            application.Get<CoinPersistence>().Value,
            application.Get<CloverPersistence>().Value,
            application.Get<TipJar.TipCoinPersistence>().Value,
            application.Get<BestFriendCouponPersistence>().Value,
            application.Get<User.ExperiencePersistence>().Value,
            application.Get<User.LevelPersistence>().Value,
        });
    }

    private static (int Hunger, int Friendship) PetOf(ScenePlayer play)
    {
        var tom = play.Application.Get<Pet>().Find(Breed.Tom)!;
        return (tom.Hunger, tom.Friendship);
    }

    /// <summary>
    /// Reads the preferences directly, so that the restarted game need not travel to the area
    /// first. An animal without a saved hunger gives -1, which cannot be confused with a hunger of
    /// 0.
    /// </summary>
    private static string WildOf(ScenePlayer play)
    {
        var preferences = play.Application.Get<Vesk.Persistence.Preferences>();
        var key = Wildlife.KeyOf("WindBlowBench", "CheeseZone", Breed.Cheese);
        return $"{preferences.Get($"{key}Hunger", -1)} {preferences.Get($"{key}FriendShip", 0)}";
    }

    private ScenePlayer Serve(string blocked)
    {
        var cook = new Cook(Play);
        cook.Enter();
        cook.MakeOrder();
        // Puts the state before the hand-over on disk while both files can still be written.
        // Otherwise a blocked file would hold something older than the snapshots.
        Play.Get<ItemStores>().Save();
        using var errors = Block(blocked);
        cook.HandOver();
        return Kill();
    }

    private ExpectedErrors Block(string file)
    {
        // A directory with the name of the new file makes it impossible to create that file, so
        // the save fails and the old one stays in place.
        if (file != Nothing)
            Directory.CreateDirectory(Path.Combine(Play.DataFolder, $"{file}.json.new"));
        // With a blocked file the error must appear, or the block had no effect; with nothing
        // blocked it may be absent.
        return new("is not saved") { AreOptional = file == Nothing };
    }
}
