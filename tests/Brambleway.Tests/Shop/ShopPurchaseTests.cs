/*
 * Buys shop rows by tapping their buttons and checks what is charged, what is given and what is
 * still there after a restart. The Offers table holds the expected numbers, and ForMoney and
 * ForAds split it into the cases of the two broad tests, so a new entry there is tested without
 * further code. Goods are counted by small functions that take the game as an argument, which lets
 * the same count be read before and after CutOff. The other tests cover gift boxes, cooldowns,
 * limits, caps, unlock levels and the rounding of discounts.
 */
using Engine;
using Player;
using static Brambleway.PaymentMethod;
using Tab = Brambleway.ShopTab.Id;
using Word = Vesk.Localize.Language.Id;

namespace Brambleway.Tests;

/// <summary>Every kind of row in every currency, by taps.</summary>
public sealed class ShopPurchaseTests : ShopVisit
{
    /// <summary>
    /// Marks goods that can be bought again and again, for which the check of the limit is skipped.
    /// It is also what an Offer has when no limit is given.
    /// </summary>
    private const int NoLimit = 0;

    /// <summary>Price, price with the diamond membership, what one purchase gives, and how many purchases there are.</summary>
    private static readonly Dictionary<string, Offer> Offers = new()
    {
        ["Deal0"] = new(Tab.Today, RecycleCoin, 400, 280, Pieces, 1, Limit: 1),
        ["Deal8"] = new(Tab.Today, Clover, 20, 10, Pieces, 1, Limit: 1),
        ["FlyerForCoin"] = new(Tab.Today, Coin, 90, 90, Stock<FlyerPersistence>, 3, Limit: 3),
        ["FlyerForClover"] = new(Tab.Today, Clover, 10, 10, Stock<FlyerPersistence>, 10, Limit: 3),
        ["CatnipForCoin"] = new(Tab.Today, Coin, 120, 120, Stock<Catnip.AmountPersistence>, 6, Limit: 1),
        ["GreenMatRow"] = new(Tab.Furniture, Coin, 400, 400, Pieces, 1),
        ["RockingChairRow"] = new(Tab.Furniture, Clover, 50, 50, Pieces, 1),
        ["PackSlot1"] = new(Tab.Furniture, Clover, 70, 40, Pieces, 6),
        ["FenceSlot1"] = new(Tab.Furniture, Coin, 80, 50, Fences, 6, Limit: 8),
        ["TileSlot1"] = new(Tab.Furniture, Coin, 100, 70, Tiles, 13, Limit: 13),
        ["MintFlavor"] = new(Tab.IceCream, Coin, 800, 800, game => game.Get<IceCreamPersistence>().Available.Count, 1, Limit: 1),
        ["StrawberryTopping"] = new(Tab.IceCream, Coin, 700, 700, game => game.Get<ToppingPersistence>().Available.Count, 1, Limit: 1),
        ["BlueSkin"] = new(Tab.IceCream, Coin, 1200, 1200, game => game.Get<IceCreamStand.SkinPersistence>().Available.Count, 1, Limit: 1),
        ["DogSnackUpgrade"] = new(Tab.IceCream, Clover, 20, 20, Stock<DogSnack.LevelPersistence>, 1, Limit: 4),
        ["TrashCanUpgrade"] = new(Tab.IceCream, Coin, 150, 150, Stock<TrashCan.LevelPersistence>, 1, Limit: 4),
        ["SandwichDeco"] = new(Tab.Buff, Coin, 800, 800, Decos, 1, Limit: 1),
        ["PartTimerUpgrade"] = new(Tab.Offer, Coin, 250, 250, Stock<OfflinePartTimer.LevelPersistence>, 1, Limit: 6),
        ["Coin2000Pack"] = new(Tab.Offer, Clover, 60, 60, Stock<CoinPersistence>, 2000),
        ["YellowLongBushFences"] = new(Tab.Returns, BestFriendCoupon, 9, 6, Fences, 3),
        ["CookieTiles"] = new(Tab.Returns, ChristmasCandy, 12, 8, Tiles, 13),

        ["FlyerForAds"] = new(Tab.Today, PaymentMethod.Ads, 1, 1, Stock<FlyerPersistence>, 3, Limit: 5),
        ["DogSnackForAds"] = new(Tab.Today, PaymentMethod.Ads, 1, 1, Stock<DogSnack.AmountPersistence>, 6, Limit: 5),
        ["RecycleCoinForAds"] = new(Tab.Today, PaymentMethod.Ads, 1, 1, Stock<RecycleCoinPersistence>, 30, Limit: 3),
        ["FenceSlot2"] = new(Tab.Furniture, PaymentMethod.Ads, 1, 1, Fences, 12, Limit: 2),
        ["TileSlot2"] = new(Tab.Furniture, PaymentMethod.Ads, 1, 1, Tiles, 26, Limit: 2),
        ["MugDeco"] = new(Tab.Buff, PaymentMethod.Ads, 2, 2, Decos, 1, Limit: 1),
    };

    /// <summary>
    /// Gives two cases per row, without and with the membership. Rows paid by videos have no
    /// balance to charge and go to the other test.
    /// </summary>
    public static IEnumerable<object[]> ForMoney =>
        Offers.Where(row => row.Value.Method != PaymentMethod.Ads).SelectMany(row => (object[][])[[row.Key, false], [row.Key, true]]);

    public static TheoryData<string> ForAds => [.. Offers.Where(row => row.Value.Method == PaymentMethod.Ads).Select(row => row.Key)];

    [Theory]
    [MemberData(nameof(ForMoney))]
    public void The_shown_price_is_charged_and_saved_with_the_goods(string card, bool isMember)
    {
        var offer = Offers[card];
        // The member prices in the table fit 30 percent off, cut to tens where the result is ten
        // or more in coins: 80 coins give 56 and cost 50. The 12 candies give 8.4 and cost 8.
        var price = isMember ? offer.MemberPrice : offer.Price;
        if (isMember)
            Get<Membership.Persistence>().SetOwn(Membership.Id.Diamond);
        Enter(offer.Tab);
        var before = offer.Goods(Play.Application);
        Assert.Equal($"{price}", Play.ButtonOf(card).Words);

        // One short of the price. The button knows at once that it is unaffordable, but counts as
        // refused just after a tap, and that tap may change neither balance nor goods.
        Balance(offer).Value = price - 1;
        Assert.True(Play.ButtonOf(card).IsUnaffordable);
        Assert.False(Play.ButtonOf(card).IsRefused);
        Play.Buy(card);
        Assert.True(Play.ButtonOf(card).IsRefused);
        AssertToast(Wallet.ShortfallOf(offer.Method));
        Assert.Equal((price - 1, before), (Balance(offer).Value, offer.Goods(Play.Application)));

        Balance(offer).Value = price;
        Pay(card);
        Assert.Contains("purchase", Play.Audio.Played);
        // Restarting before the comparison makes both numbers come from what was saved. If just
        // one of them had been written, the player would lose the goods or get them for nothing.
        CutOff();
        Assert.Equal((0, before + offer.Amount), (Balance(offer).Value, offer.Goods(Play.Application)));

        if (offer.Limit != NoLimit && !isMember)
            AssertLimitHoldsAfterRestart(card, offer, before);
    }

    [Theory]
    [MemberData(nameof(ForAds))]
    public void Videos_pay_only_when_watched_to_the_end(string card)
    {
        var offer = Offers[card];
        Enter(offer.Tab);
        var before = offer.Goods(Play.Application);
        Play.Buy(card);
        Play.AbortAd();
        // The price is a number of videos. MugDeco needs two, and the check at the top of the loop
        // shows that neither the aborted video nor the first full one gives anything.
        for (var i = 0; i < offer.Price; i++)
        {
            Assert.Equal(before, offer.Goods(Play.Application));
            Play.Wait(seconds: 3);
            Play.Buy(card);
            Play.WatchAd();
        }
        CutOff(TimeSpan.FromSeconds(100));
        Assert.Equal(before + offer.Amount, offer.Goods(Play.Application));

        Enter(offer.Tab);
        // A row with a limit of one is used up by now, so there is no cooldown to look at.
        if (offer.Limit == 1)
            return;
        // The cooldown goes on across the restart. If it lasts two minutes, 100 seconds leave
        // about 0:20, which fits the pattern and is over after 21 more seconds.
        Assert.Matches(@"^0:\d\d$", Play.ButtonOf(card).Words);
        Play.Buy(card);
        Assert.False(Play.IsAdShowing());
        Play.Wait(seconds: 21);
        Assert.True(Play.ButtonOf(card).IsInteractable);
    }

    [Theory]
    [InlineData("SpecialBox", BestFriendCoupon, false, 25)]
    [InlineData("SpecialBox", BestFriendCoupon, true, 22)]
    [InlineData("ChristmasBox", ChristmasCandy, false, 25)]
    [InlineData("ChristmasBox", ChristmasCandy, true, 22)]
    public void A_gift_box_costs_what_it_shows_and_is_saved_with_its_gift(string card, PaymentMethod method, bool isMember, int price)
    {
        if (isMember)
            Get<Membership.Persistence>().SetOwn(Membership.Id.Silver);
        Enter(Tab.Returns);
        var before = Gifts();
        Assert.Equal($"{price}", Play.ButtonOf(card).Words);

        // The first round is one short and the second has the exact price. The check at the start
        // of the second round shows that the first gave nothing.
        foreach (var balance in (int[])[price - 1, price])
        {
            Assert.Equal(before, Gifts());
            Get<Wallet>().BalanceOf(method).Value = balance;
            Play.Buy(card);
        }
        CutOff();

        Assert.Equal((0, before + 1), (Get<Wallet>().BalanceOf(method).Value, Gifts()));

        // A gift may be a pet or a piece of furniture, so both are counted together.
        int Gifts() => Pieces(Play.Application) + Get<Pet>().GetOwnNum();
    }

    [Fact]
    public void The_cooldown_of_a_spin_is_saved_with_its_prize()
    {
        const string spin = "SlotRewardAdsDialog/Container/Panel/Buttons/Answers/Spin";
        Enter(Tab.Today);
        Play.Buy("ShopCloverBox", "Claim");
        Play.Wait(seconds: 9);
        Play.Tap(spin);
        Play.WatchAd();
        Play.WaitUntil(() => !Play.Get<SlotRewardAdsDialog>().IsSpinning, "the spin");

        CutOff(TimeSpan.FromSeconds(30));
        Enter(Tab.Today);
        Play.Buy("ShopCloverBox", "Claim");
        Play.Wait(seconds: .5);

        Assert.Equal(2, Play.Get<ShopCloverBox>().SlotRewards.Count(slot => slot.IsOpen));
        // Half a minute has passed since the spin, and more than one minute must still be left. A
        // cooldown lost in the restart would not show a time here.
        Assert.Matches(@"^1:\d\d$", ((Button)Play.Find(spin)).Words);
    }

    [Fact]
    public void Ad_skips_start_no_cooldown_and_the_limit_still_holds()
    {
        Enter(Tab.Furniture);
        Get<Vesk.Third.Ads>().PurchaseNoAds();
        var before = Fences(Play.Application);
        // Three tries against a limit of two: 2 times 12 fences arrive and the third is refused.
        // The second would fail as well if a skipped video started a cooldown.
        for (var i = 0; i < 3; i++)
        {
            Play.Buy("FenceSlot2");
            Play.Wait(seconds: .4);
        }
        Assert.Equal(before + 24, Fences(Play.Application));
        Assert.Equal("2/2", RowOf("FenceSlot2").Card.Stock);
        AssertToast(Word.NoMoreLeft);
    }

    [Theory]
    [InlineData(180, 2)]
    [InlineData(179, 1)]
    public void A_double_click_buys_twice_if_the_balance_covers_both(int coins, int purchases)
    {
        Enter(Tab.Today);
        Get<CoinPersistence>().Value = coins;
        var before = Get<FlyerPersistence>().Value;
        // Two taps without a wait are two purchases here. 180 coins pay for both at 90 and leave
        // 0, while 179 pay for one and leave 89.
        Play.Buy("FlyerForCoin");
        Play.Buy("FlyerForCoin");
        Assert.Equal(before + 3 * purchases, Get<FlyerPersistence>().Value);
        Assert.Equal(coins - 90 * purchases, ((Purse)Play.Find("ShopCoinStatusBarView")).Amount);
    }

    [Theory]
    [InlineData("Deal0", Word.PurchaseAlready)]
    [InlineData("FlyerForCoin", Word.NoMoreLeft)]
    [InlineData("TrashCanUpgrade", Word.AlreadyMaxLevel)]
    public void Goods_that_are_sold_out_say_so(string card, Word refusal)
    {
        var offer = Offers[card];
        Balance(offer).Value = 100_000;
        Enter(offer.Tab);
        // Uses up the limit exactly, with no refusal on the way, so that the tap after the loop is
        // the first one too many.
        for (var i = 0; i < offer.Limit; i++)
            Play.Buy(card);
        Assert.DoesNotContain($"<word={refusal}>", Toasts);
        Play.Buy(card);
        AssertToast(refusal);
    }

    [Fact]
    public void Charges_say_how_much_they_hold()
    {
        Enter(Tab.Today);
        Assert.Equal("<word=Flyer> X 3", Find("FlyerForCoin").Title);
        Assert.Equal("<word=Clover> X 5", Find("CloverForAds").Title);
        Assert.Equal("X 6", ((Label)Play.Find("Catnip").FindActive("Amount")!.Find("Count")).Words);

        ShopCard Find(string card) => (ShopCard)Play.Find(card);
    }

    /// <summary>
    /// The cases pair the highest stock that still takes a charge with the next one up. For flyers
    /// bought with coins, 9 becomes 12 and 10 is refused; with clovers, 90 becomes 100 and 91 stays
    /// 91, so a charge is never cut down to fit.
    /// </summary>
    [Theory]
    [InlineData("FlyerForCoin", 9, 12)]
    [InlineData("FlyerForCoin", 10, 10)]
    [InlineData("FlyerForClover", 90, 100)]
    [InlineData("FlyerForClover", 91, 91)]
    [InlineData("DogSnackForCoin", 15, 15)]
    [InlineData("DogSnackForAds", 92, 98)]
    [InlineData("DogSnackForAds", 93, 93)]
    public void Charges_stop_at_their_caps(string card, int stock, int expected)
    {
        Enter(Tab.Today);
        // With ad skips, the row that is paid by video also gives its goods at the tap, so one
        // path serves all the cases.
        Get<Vesk.Third.Ads>().PurchaseNoAds();
        // The first letter of the card's name tells flyers from dog snacks, so a case for other
        // goods needs a change here.
        Vesk.Persistence.IntPersistence goods = card[0] == 'F' ? Get<FlyerPersistence>() : Get<DogSnack.AmountPersistence>();
        goods.Value = stock;
        Play.Buy(card);
        Assert.Equal(expected, goods.Value);
        AssertToast(stock == expected ? Word.AlreadyPurchasedMax : Word.PurchaseSuccess);
    }

    [Fact]
    public void A_flavour_is_locked_until_its_level_and_then_lights_the_shop_button()
    {
        Enter(Tab.IceCream);
        Assert.Equal("<word=UnlockLevel> 9", Play.ButtonOf("BananaFlavor").Words);
        // Cleared so that the list holds just what the next tap plays. A tap on a locked row must
        // be silent: no sound, no toast and no charge.
        Play.Audio.Played.Clear();
        Play.Buy("BananaFlavor");
        Assert.Equal(8400, Get<CoinPersistence>().Value);
        Assert.Empty(Toasts);
        Assert.Empty(Play.Audio.Played);

        Play.Tap("TodayTitle");
        Assert.False(Shop.Dot.IsShowing);
        // The level rises while another tab is open, so the dot has to react to the level itself
        // and not to a visit to the ice cream tab.
        GameStates.SetLevel(Play.Application, 9);
        Assert.True(Shop.Dot.IsShowing);
        Play.Tap("IceCreamTitle");
        Play.Buy("BananaFlavor");
        Assert.Equal(7200, Get<CoinPersistence>().Value);
    }

    [Fact]
    public void A_piece_with_a_fixed_price_can_be_locked_until_a_level()
    {
        Enter(Tab.Furniture);
        // The row is built here and its card is added to the open shop. Its button and the shop's
        // dot must then follow the level like those of the other goods.
        var row = new ShopFurniture(9, Furniture.Id.BlueBeachChair, Coin, price: 500, level: 9);
        Play.Find("Classics/Cards").Add(row.Card);
        Play.Buy("BlueBeachChairRow");
        Assert.Equal(("<word=UnlockLevel> 9", 8400), (row.Card.Button.Words, Get<CoinPersistence>().Value));

        GameStates.SetLevel(Play.Application, 9);
        Assert.True(Shop.Dot.IsShowing);
        Play.Buy("BlueBeachChairRow");
        Assert.Equal(7900, Get<CoinPersistence>().Value);
    }

    [Fact]
    public void A_bought_skin_is_put_on_with_a_second_tap_but_not_by_a_double_click()
    {
        Enter(Tab.IceCream);
        Play.Buy("BlueSkin");
        Play.Wait(seconds: .3);
        // This tap comes .3 seconds after the purchase and must be ignored, so the green skin
        // keeps its seal. Another .3 seconds later the same tap works, which also means that the
        // ignored one did not start the wait again.
        Play.Buy("BlueSkin", "Select");
        Assert.True(RowOf("GreenSkin").Card.Seal.Active);
        Play.Wait(seconds: .3);
        Play.Buy("BlueSkin", "Select");
        Assert.Equal(IceCreamStand.Skin.Blue, Play.Get<IceCreamStand>().CurrentSkin);
        Assert.False(RowOf("GreenSkin").Card.Seal.Active);
        Assert.True(RowOf("BlueSkin").Card.Seal.Active);
    }

    [Fact]
    public void A_larger_trash_can_frees_one_throw()
    {
        Enter(Tab.IceCream);
        Play.Get<TrashCan>().RestCapacity = 1;
        Play.Buy("TrashCanUpgrade");
        // The new capacity is 4 and the room left grows from 1 to 2. The upgrade adds one place
        // and does not empty the can.
        Assert.Equal((2, 4), (Play.Get<TrashCan>().RestCapacity, Play.Get<TrashCan>().Capacity));
    }

    [Fact]
    public void A_buff_counts_down_on_its_button()
    {
        Enter(Tab.Buff);
        Play.Buy("DogCatBookBuff");
        Play.WatchAd();
        Play.Wait(seconds: 2);
        Assert.True(Play.Get<Buffer>().IsBuffing(Buffer.Id.DogCatBook));
        Assert.StartsWith("4:5", Play.ButtonOf("DogCatBookBuff").Words, StringComparison.Ordinal);
        // Runs the buff out by hand instead of waiting almost five minutes. The game is then
        // paused and resumed, after which the button must be free again.
        Play.Get<Buffer>().GetTimer(Buffer.Id.DogCatBook)!.Time = 0;
        Play.Stage.Tell(ApplicationEvent.Paused);
        Play.Stage.Tell(ApplicationEvent.Resumed);
        Play.Wait(seconds: 2);
        Assert.True(Play.ButtonOf("DogCatBookBuff").IsInteractable);
    }

    [Fact]
    public void A_pack_is_bought_once_and_only_after_agreeing()
    {
        Enter(Tab.Furniture);
        // Recording starts before the pack is touched, so events from the declined attempt would
        // show up in the list below.
        var events = Play.RecordEvents();
        Play.Buy("PackSlot0");
        Play.Wait(seconds: .4);
        Assert.Equal("60", ((Price)Play.Find("DoubleOptionDialog/Container/Panel/Footer/Summary/Price")).Amount);
        Play.Tap("LeftOption/LeftOption");
        Assert.Equal(120, Get<CloverPersistence>().Value);

        Play.Wait(seconds: .4);
        Play.Buy("PackSlot0");
        Play.Wait(seconds: .4);
        // The pixel is looked up once, before the first tap, so that the second tap lands on the
        // same spot even if the dialog has gone by then.
        var ok = Play.PixelOf(Play.Find("RightOption/RightOption").Get<HitArea>());
        Play.TapAt(ok);
        Play.TapAt(ok);
        Assert.Equal(60, Get<CloverPersistence>().Value);
        // The six pieces are logged before the pack itself. A second purchase by the double tap,
        // or one made on declining, would make the list longer.
        Assert.Equal(
            [.. Enumerable.Repeat("purchase_furniture", 6), "purchase_furniture_pack"],
            events.Select(logged => logged.Name).Where(name => name.StartsWith("purchase", StringComparison.Ordinal)));
    }

    /// <summary>
    /// At 30 percent off, 155 gives 108.5, which rounds to the even 108 and is cut to 100 in tens.
    /// At 10 percent off, 75 gives 67.5, which rounds to 68. A result below ten is not cut to tens,
    /// so 8 gives 6 both ways, and a price of 1 stays 1 instead of falling to 0. What is free from
    /// the start stays free.
    /// </summary>
    [Theory]
    [InlineData(155, 0, 150, 155)]
    [InlineData(155, .3f, 100, 108)]
    [InlineData(75, .1f, 60, 68)]
    [InlineData(8, .3f, 6, 6)]
    [InlineData(1, .9f, 1, 1)]
    [InlineData(0, .3f, 0, 0)]
    public void Discounts_round_to_even_and_make_nothing_free(int price, float rate, int inTens, int rounded) =>
        Assert.Equal((inTens, rounded), (Discount.InTens(price, rate), Discount.Rounded(price, rate)));

    private static int Pieces(Container game) => game.Get<Furniture>().GetOwnNum();

    private static int Fences(Container game) => game.Get<Fence>().GetOwnNum();

    private static int Tiles(Container game) => game.Get<Tile>().GetOwnNum();

    private static int Decos(Container game) => game.Get<Deco.Persistence>().Available.Count;

    /// <summary>
    /// The type argument picks the stored number, so one function serves flyers, coins, levels and
    /// other counts in the Offers table.
    /// </summary>
    private static int Stock<T>(Container game)
        where T : Vesk.Persistence.IntPersistence => game.Get<T>().Value;

    /// <summary>
    /// Looked up at each use and not kept, since after a restart the balance has to come from the
    /// new game.
    /// </summary>
    private Vesk.Persistence.IntPersistence Balance(Offer offer) => Get<Wallet>().BalanceOf(offer.Method);

    private void Pay(string card)
    {
        Play.Buy(card);
        // A pack asks before it is bought, so paying takes a second tap, after a short wait. Other
        // rows are paid for by the first.
        if (RowOf(card) is not ShopFurniturePack)
            return;
        Play.Wait(seconds: .4);
        Play.Tap("RightOption/RightOption");
    }

    /// <summary>One purchase was made before the restart.</summary>
    private void AssertLimitHoldsAfterRestart(string card, Offer offer, int before)
    {
        Balance(offer).Value = 100_000;
        Enter(offer.Tab);
        // Starts at 1 for the purchase made before the restart. If that one had been forgotten,
        // the final count of goods would still allow one more and the total would not fit.
        for (var i = 1; i < offer.Limit; i++)
        {
            Pay(card);
            Play.Wait(seconds: .4);
        }
        var left = Balance(offer).Value;
        // A sold-out row may no longer show its button. Where it does, one more tap must change
        // nothing.
        if (RowOf(card).Card.Button.Active)
            Play.Buy(card);
        // The total covers the purchases on both sides of the restart: FenceSlot1 allows 8 at 6
        // fences each, so 48 more than at the beginning.
        Assert.Equal((left, before + offer.Limit * offer.Amount), (Balance(offer).Value, offer.Goods(Play.Application)));
    }

    /// <summary>The price of a row paid by ads is its number of videos.</summary>
    private sealed record Offer(
        Tab Tab, PaymentMethod Method, int Price, int MemberPrice, Func<Container, int> Goods, int Amount, int Limit = NoLimit);
}
