/*
 * Plays one order from a wild animal through a scripted scene and checks what follows the
 * hand-over: how long the kitchen stays open, what gift is left and where the camera rests. The
 * constructor runs before each test case and leaves the guest shown and hungry in its own area.
 * Each test then takes the order, enters the kitchen and hands over, in that order, and reads the
 * outcome from the game's own objects.
 */
using Player;
using R3;
using Breed = Brambleway.BreedScriptableDictionary.Key;

namespace Brambleway.Tests;

/// <summary>A wild animal in the kitchen.</summary>
public sealed class WildGuestTests : IDisposable
{
    private readonly ScenePlayer play = new();
    private readonly Cook cook;
    private readonly Wildlife guest;

    public WildGuestTests()
    {
        play.Begin(GameState.TutorialsDone);
        cook = new(play);
        guest = play.Wild(Breed.Goldie);
        play.Travel(guest.AreaId);
        guest.Show();
        guest.MakePromoteHunger();
        play.Wait(seconds: 2);
    }

    public void Dispose() => play.Dispose();

    [Theory]
    [InlineData(Mistake.TooMuchCream, 4, true, 1)]
    [InlineData(Mistake.TooMuchCream, 3, true, 2)]
    [InlineData(Mistake.EmptyHands, 3, true, 0)]
    [InlineData(Mistake.TooMuchCream, 4, false, 0)]
    public void The_kitchen_lingers_for_gained_hearts_and_longer_for_a_full_bar(Mistake mistake, int missing, bool isOwnable, int seconds)
    {
        // Counting down from the breed's own friendship value keeps the rows independent of its
        // size. The same mistake expects one second with 4 missing but two with 3 missing.
        guest.Friendship = play.Get<BreedScriptableDictionary>().Get(guest.Breed).Friendship - missing;
        var frame = 0;
        var flown = -1;
        var left = -1;
        using var hearts = play.Get<Picket.HeartMoveCompleteSubject>().Stream.Subscribe(_ => flown = frame);
        using var park = play.Get<World.TransitSubject>().Stream.Subscribe(_ => left = frame);
        play.TakeOrder(guest.Breed);
        if (!isOwnable)
            play.Get<BreedOwnableCountPersistence>().SetOwnable(guest.Breed, int.MaxValue);

        cook.Enter();
        cook.MakeOrder(mistake);
        cook.HandOver();
        // Both subscriptions capture the frame variable, so each event records the step it occurs
        // in, and a later heart event overwrites an earlier one. The cap of 1200 ends the loop if
        // no transit comes; left then stays -1 and the range check fails.
        for (; left < 0 && frame < 1200; frame++)
            play.Step();

        Assert.True(flown > 0);
        // Sixty steps make a second, with one frame of tolerance: 2 seconds accepts 119 to 121
        // frames.
        Assert.InRange(left - flown, seconds * 60 - 1, seconds * 60 + 1);
    }

    [Theory]
    [InlineData(true, 1)]
    [InlineData(false, 0)]
    public void It_leaves_a_candy_if_it_snowed_when_the_order_began_and_never_a_coupon(bool isSnowing, int candies)
    {
        SetSnowing(isSnowing);
        play.TakeOrder(guest.Breed);
        cook.Enter();
        Assert.Equal(isSnowing, play.Find("Returns/Candy").Active);

        // Flipping the weather after entering separates the two moments, so the candy count must
        // follow the state at entry.
        SetSnowing(!isSnowing);
        cook.HandOver();

        Assert.Equal((candies, 0), (play.Get<ChristmasCandyPersistence>().Value, play.Get<BestFriendCouponPersistence>().Value));
    }

    [Fact]
    public void The_view_stays_with_it_after_the_order()
    {
        var before = play.Get<MainCamera>().Object.Position;
        play.TakeOrder(guest.Breed);
        cook.Enter();
        var withGuest = play.Get<MainCamera>().Object.Position;
        Assert.NotEqual(before, withGuest);

        cook.HandOver();
        cook.Leave();

        Assert.Equal(withGuest, play.Get<MainCamera>().Object.Position);
    }

    private void SetSnowing(bool isSnowing)
    {
        if (isSnowing)
            play.Get<SnowingPlayer>().Play(SnowingPlayer.Endless);
        else
            play.Get<SnowingPlayer>().Stop();
    }
}
