/*
 * Tests the trash can: what uses it up, how a full one is emptied with coins or an ad, and how
 * clicks reach it while the kitchen moves. RestCapacity counts down from 3 with each ice cream
 * thrown away, and at 0 a tap opens a dialog instead of taking the cone. In that dialog the right
 * option costs 30 coins and the left one an ad. TapTheFullCan brings a test to that point; the
 * other tests start with an empty can.
 */
using Engine;
using Player;
using Vesk.UX;
using Cone = Brambleway.ConeScriptableDictionary.Key;

namespace Brambleway.Tests;

public sealed class TrashCanTests : KitchenVisit
{
    private TrashCan Can => Play.Get<TrashCan>();

    private CoinPersistence Coins => Play.Get<CoinPersistence>();

    [Fact]
    public void Taps_and_drops_use_up_the_can_but_only_with_a_cone_in_hand()
    {
        Cook.TakeCone(Cone.Cup);
        Cook.ThrowAway();
        // Nothing is in hand the second time, so the display stays at one of three.
        Cook.ThrowAway();
        Assert.Null(Maker.MakingCone);
        Assert.Equal("1/3", TextOf("TrashCan/Container/FillText/Text"));

        // The tall ice cream touches the holder, too, when it reaches the can.
        PourACone();
        Cook.DragTo(Can.Object);
        Assert.Null(Maker.MakingCone);
        Assert.Null(Maker.MakingIceCream);
        // Three places less the tapped cone and the dropped one leave 1.
        Assert.Equal(1, Can.RestCapacity);
        Assert.True(Cook.Cream.IsEmpty());
    }

    [Fact]
    public void A_full_can_refuses_until_coins_empty_it()
    {
        TapTheFullCan();
        // One coin short of the price: the tap changes nothing, and the cone stays in hand. With
        // exactly 30 it succeeds and leaves 0.
        Coins.Value = 29;
        Play.Tap("RightOption/RightOption");
        Assert.Equal(0, Can.RestCapacity);
        Assert.Equal(Cone.Cup, Maker.MakingCone);

        Coins.Value = 30;
        Play.Tap("RightOption/RightOption");
        Assert.Equal(3, Can.RestCapacity);
        Assert.Equal(0, Coins.Value);
        Play.Wait(seconds: .6);
        // Walking to another station proves that the dialog no longer holds the player up once it
        // has closed.
        Cook.GoTo(Station.IceCreamMachine);
    }

    /// <summary>The purse shows the price of the order before the guest has paid it.</summary>
    [Fact]
    public void Emptying_it_takes_only_its_price_from_the_purse()
    {
        var purse = (Purse)Play.Get<MainCoinStatusBarView>().Object;
        TapTheFullCan();
        Coins.Value = 500;
        // Gives the purse time to arrive at its new amount before it is read.
        Play.Wait(seconds: 1);
        var before = purse.Amount;
        // With 500 coins the purse shows 500 plus the price of the order at the player's level,
        // and emptying must lower that sum by 30.
        Assert.Equal(500 + Play.Get<Balance.Settings>().GetPrice(Play.Get<User.LevelPersistence>().Value), before);

        Play.Tap("RightOption/RightOption");
        Play.Wait(seconds: 1);
        Assert.Equal(before - 30, purse.Amount);

        Cook.MakeOrder();
        Cook.HandOver();
        // The guest has paid by now, so the price is part of the coins and must not be added a
        // second time.
        Assert.Equal(Coins.Value, purse.Amount);
    }

    [Fact]
    public void The_purse_shows_what_can_be_spent_when_that_is_too_little()
    {
        // With 29 coins the can is too dear, so the purse drops the expected price and shows the
        // 29 alone.
        Coins.Value = 29;
        TapTheFullCan();
        Play.Wait(seconds: 1);

        Assert.Equal(29, ((Purse)Play.Get<MainCoinStatusBarView>().Object).Amount);
    }

    [Fact]
    public void Only_an_ad_that_is_watched_to_its_end_empties_it()
    {
        TapTheFullCan();
        Play.Tap("LeftOption/LeftOption");
        Play.AbortAd();
        Assert.Equal(0, Can.RestCapacity);

        // The dialog is not opened again, so it must survive the aborted ad and offer the same
        // option once more.
        Play.Wait(seconds: 5);
        Play.Tap("LeftOption/LeftOption");
        Play.WatchAd();
        Assert.Equal(3, Can.RestCapacity);
    }

    [Theory]
    [InlineData(UserHandedUX.Mode.RightHand, -1)]
    [InlineData(UserHandedUX.Mode.LeftHand, 1)]
    public void It_comes_from_the_side_of_the_free_hand_with_the_first_cone(UserHandedUX.Mode hand, int side)
    {
        // The hand is chosen before the guest moves in and the kitchen is entered, so the can is
        // placed for it from the start.
        Play.Get<UserHandedUX>().CurrentMode = hand;
        Cook.Kitchen.MoveIn(Guest);
        Cook.Enter();
        var container = Can.Object.Find("Container");
        // The can rests at 6.75 - 1.8 = 4.95 from the middle and waits 5 further out, at 9.95. For
        // the right hand both are negative, so it comes from the left.
        Assert.Equal(side * (6.75f - 1.8f + 5), Cook.Kitchen.Object.FromWorld(container.WorldPosition).X, precision: 2);

        Cook.TakeCone(Cone.Original);
        Assert.Equal(side * (6.75f - 1.8f), Cook.Kitchen.Object.FromWorld(container.WorldPosition).X, precision: 2);
    }

    /// <summary>A click that came during a slide was lost, and the next one gave the failed ice cream to the guest.</summary>
    [Theory]
    [InlineData(1000, 650)]
    [InlineData(1600, 900)]
    public void The_can_stays_under_the_pointer_after_a_failed_pour(int width, int height)
    {
        Play.Stage.View.Resize(width, height);
        HoldACone();
        // The pixel is taken before the pour and kept, like a pointer that does not move. Looking
        // it up again later would follow the can and hide a slide.
        var can = Play.PixelOf(Can.Object.Get<HitArea>());
        Cook.Pour(LetGo.AboveTheBand);
        Play.Wait(seconds: .1);

        Play.TapAt(can);

        Assert.Null(Maker.MakingCone);
    }

    [Theory]
    [InlineData(LetGo.InsideTheBand, false)]
    [InlineData(LetGo.BelowTheBand, true)]
    public void The_can_opens_after_a_failed_pour(LetGo pour, bool opens)
    {
        HoldACone();
        Cook.PullHandle();
        Cook.HoldUntil(pour);
        Play.Stage.Input.Release();
        Play.Wait(seconds: 1);

        // Too little cream lifts the lid as a hint; a rotation above 30 counts as open. A good
        // pour leaves it shut.
        Assert.Equal(opens, Play.Find("TrashCan/Container/Lid").Rotation > 30);
    }

    [Fact]
    public void A_click_counts_although_the_can_slides_away_before_the_button_is_released()
    {
        Play.Stage.View.Resize(1600, 900);
        PourACone();
        // The press meets the can, and .2 s later the release comes at the same pixel, where the
        // can may no longer be. The press decides.
        Play.Stage.Input.Press(Play.PixelOf(Can.Object.Get<HitArea>()));
        Play.Wait(seconds: .2);
        Play.Stage.Input.Release();

        Assert.Null(Maker.MakingCone);
    }

    /// <summary>
    /// Leaves the dialog open, a cup in hand and the can reading 0, which is where the callers go
    /// on.
    /// </summary>
    private void TapTheFullCan()
    {
        Can.RestCapacity = -1;
        Cook.TakeCone(Cone.Cup);
        Play.Tap("TrashCan");
        Play.Wait(seconds: .5);
    }
}
