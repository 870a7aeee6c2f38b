/*
 * Checks the dialog that lowers a price for watching an advertisement, and what the advertisement
 * does to the game while it runs. Offer sets the coins and opens the dialog, and its callback adds
 * each outcome to answers. An advertisement stops the game and mutes its sound, and both must be
 * undone however it ends. It can be claimed after about five seconds, so the tests wait 4.8
 * seconds to leave too early and 5.1 to claim.
 */
using Player;
using Vesk.UI;
using static Brambleway.DiscountRewardAdsDialog.CompleteType;

namespace Brambleway.Tests;

/// <summary>A cake for 100 coins, or for 50 after an advertisement.</summary>
public sealed class RewardedVideoTests : IDisposable
{
    private const string Prices = "DiscountRewardAdsDialog/Container/Panel/Offer/Prices";
    private const string Screen = "Advertisement";

    private readonly ScenePlayer play = new();
    /// <summary>
    /// Holds the outcomes of the discount dialog and, in one test, plain booleans, hence the
    /// element type object.
    /// </summary>
    private readonly List<object> answers = [];
    private readonly SoundPlayer sound;

    public RewardedVideoTests()
    {
        PlayScene.Open(play.Application);
        sound = play.Application.Get<SoundPlayer>();
        // The player's own choice to mute the music has to outlast an advertisement. If its end
        // simply turned all sound on, the later checks of MuteBGM would fail.
        sound.MuteBGM = true;
        play.Wait(seconds: 2);
    }

    private bool IsOfferOpen => play.Get<DiscountRewardAdsDialog>().IsShowing;

    [Fact]
    public void A_player_who_cannot_afford_the_full_price_pays_less_after_an_advertisement()
    {
        Offer(coins: 90);
        // With 90 coins the price of 100 is out of reach, so the tap neither closes the offer nor
        // answers.
        play.Tap($"{Prices}/Full/OriginPrice");
        Assert.True(IsOfferOpen);
        Assert.Empty(answers);

        play.Tap($"{Prices}/Discounted/DiscountedPrice");
        play.Wait(seconds: 5.1);
        // The game stands still, yet the advertisement came to its end, so it must not depend on
        // the game's speed.
        Assert.Equal(0, play.Stage.Clocks.GameSpeed);
        Assert.True(sound.LoopEffect.IsMuted);
        Assert.True(sound.MuteBGM);
        play.Tap($"{Screen}/Claim");
        Assert.Equal(1, play.Stage.Clocks.GameSpeed);
        Assert.False(sound.LoopEffect.IsMuted);
        Assert.True(sound.MuteBGM);
        Assert.Equal([DiscountedPrice], answers);
        Assert.False(IsOfferOpen);

        Offer(coins: 90);
        play.Tap($"{Prices}/Discounted/DiscountedPrice");
        play.Wait(seconds: 4.8);
        play.Tap($"{Screen}/Close");
        play.Step();
        // The list still holds the outcome of the first offer, so the failure is appended to it.
        Assert.Equal([DiscountedPrice, Fail], answers);

        // One coin short of the discounted price, so the advertisement does not even start and no
        // outcome is added.
        Offer(coins: 49);
        play.Tap($"{Prices}/Discounted/DiscountedPrice");
        play.Wait(seconds: .1);
        Assert.Null(play.Stage.Find(Screen));
        Assert.Equal(2, answers.Count);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Leaving_the_advertisement_early_gives_nothing(bool byBackKey)
    {
        Offer(coins: 100);
        play.Tap($"{Prices}/Discounted/DiscountedPrice");
        play.Wait(seconds: 4.8);
        // Shortly before the five seconds are over the claim button must not be active yet.
        Assert.Null(play.Find(Screen).FindActive("Claim"));
        if (byBackKey)
            play.Stage.Input.PressBack();
        else
            play.Tap($"{Screen}/Close");
        play.Step();
        Assert.Equal([Fail], answers);
        Assert.Equal(1, play.Stage.Clocks.GameSpeed);
        Assert.False(sound.LoopEffect.IsMuted);
    }

    [Fact]
    public void Sound_is_back_in_the_next_game_when_this_one_is_killed_under_an_advertisement()
    {
        Offer(coins: 100);
        play.Tap($"{Prices}/Discounted/DiscountedPrice");
        play.Wait(seconds: 1);
        // Saves while the advertisement mutes the sound. That silence must not reach the next game
        // as if the player had chosen it, while the muted music must.
        play.Application.Get<ItemStores>().Save();
        using var next = new ScenePlayer(dataFolder: play.DataFolder);
        var heard = next.Application.Get<SoundPlayer>();
        Assert.False(heard.MuteEffect);
        Assert.False(heard.LoopEffect.IsMuted);
        Assert.True(heard.MuteBGM);
    }

    [Fact]
    public void A_new_park_does_not_wait_for_the_advertisement_of_the_old_one()
    {
        Offer(coins: 100);
        play.Tap($"{Prices}/Discounted/DiscountedPrice");
        play.Wait(seconds: 1);
        // The park is closed under a running advertisement. The new one has to run at normal speed
        // with sound, and the old offer must not answer any more.
        play.Stage.Close(play.Stage.Scenes[^1]);
        PlayScene.Open(play.Application);
        play.Wait(seconds: 1);
        Assert.Equal(1, play.Stage.Clocks.GameSpeed);
        Assert.False(sound.LoopEffect.IsMuted);
        Assert.Empty(answers);
    }

    [Fact]
    public void An_advertisement_may_be_one_of_two_answers()
    {
        var dialog = play.Get<DoubleRewardAdsOptionDialog>();
        dialog.ShowAdsButtonRight(new("Now?"), new("3", dialog.Hide, Theme.Pay), isRewarded => answers.Add(isRewarded), Vesk.Third.AdsPlacement.DiscountYard);
        play.Wait(seconds: .5);
        play.Tap("DoubleOptionDialog/Container/Panel/Answers/RightOption/RightOption");
        play.Wait(seconds: 5.1);
        play.Tap($"{Screen}/Claim");
        Assert.Equal([true], answers);
        // A claimed reward answers but leaves the dialog open, so hiding it is up to the caller.
        Assert.True(play.Get<DoubleOptionDialog>().IsShowing);
    }

    public void Dispose() => play.Dispose();

    private void Offer(int coins)
    {
        // The coins are set before the dialog opens. The tests use 49, 90 and 100: below the
        // discounted price, between the two prices, and exactly the full price.
        play.Application.Get<CoinPersistence>().Value = coins;
        play.Get<DiscountRewardAdsDialog>().Ask(
            new(new Icon(Art.Icons.Gift), "A cake", OriginPrice: 100, DiscountedPrice: 50, DiscountPercentage: 50),
            Vesk.Third.AdsPlacement.DiscountYard,
            type => answers.Add(type));
        play.Wait(seconds: .5);
    }
}
