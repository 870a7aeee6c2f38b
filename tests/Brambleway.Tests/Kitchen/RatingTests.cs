/*
 * Checks what a finished order is worth: hearts, verdict text, coins, tip, coupons and friendship.
 * Most tests take the guest and order set up by KitchenVisit, prepare the ice cream through Cook,
 * with or without a mistake, hand it over and compare Evaluator and the saved purses with the
 * values before. The others look at single pieces, such as the wording of verdicts, the full purse
 * and the number of coupons.
 */
using Engine;
using Player;
using Vesk.Localize;
using Vesk.UX;
using Cone = Brambleway.ConeScriptableDictionary.Key;
using Flavor = Brambleway.IceCreamScriptableDictionary.Key;
using Kind = Brambleway.Evaluator.FeedBackType;
using Species = Brambleway.BreedScriptableDictionary.Species;
using Topping = Brambleway.ToppingScriptableDictionary.Key;

namespace Brambleway.Tests;

public sealed class RatingTests : KitchenVisit
{
    private OrderPad Order => Play.Get<OrderPad>();

    private Evaluator Rating => Play.Get<Evaluator>();

    /// <summary>
    /// Each row makes one mistake and keeps everything else right, so the loss of hearts belongs to
    /// that mistake alone. The last column is the Language.Id of the part the verdict has to name,
    /// or empty if it names none.
    /// </summary>
    [Theory]
    [InlineData(Kind.FiveHearts, 5, "")]
    [InlineData(Kind.WrongCone, 3, "OriginalCone")]
    [InlineData(Kind.WrongFlavor, 3, "Vanilla")]
    [InlineData(Kind.NotEnoughSize, 3, "Vanilla")]
    [InlineData(Kind.TooMuchSize, 3, "Vanilla")]
    [InlineData(Kind.ForgotTopping, 3, "Cherries")]
    [InlineData(Kind.TooMuchTopping, 4, "Cherries")]
    [InlineData(Kind.WrongTopping, 4, "Pretzel")]
    [InlineData(Kind.WaitLong, 4, "")]
    [InlineData(Kind.WaitTooLong, 2, "")]
    public void One_mistake_costs_its_hearts_and_is_named_in_the_verdict(Kind mistake, int hearts, string word)
    {
        Cook.TakeCone(mistake == Kind.WrongCone ? Cone.Cup : Cone.Original);
        Cook.SelectFlavor(mistake == Kind.WrongFlavor ? Flavor.Mint : Flavor.Vanilla);
        Cook.PutOnHolder();
        Cook.Pour(mistake switch { Kind.NotEnoughSize => LetGo.BelowTheBand, Kind.TooMuchSize => LetGo.AboveTheBand, _ => LetGo.InsideTheBand });
        if (mistake != Kind.ForgotTopping)
            Cook.AddTopping(Topping.Cherries, Order.AmountOf(Topping.Cherries) + (mistake == Kind.TooMuchTopping ? 1 : 0));
        if (mistake == Kind.WrongTopping)
            Cook.AddTopping(Topping.Pretzel, 1);
        var face = (WaitingGuest.SatisfactionType)(mistake switch { Kind.WaitLong => 1, Kind.WaitTooLong => 2, _ => 0 });
        // Waits until the guest's face has reached the wanted stage, for at most 300 seconds. For
        // mistakes that have nothing to do with waiting the stage is 0, and the loop ends at once
        // if the guest still has that face.
        for (var seconds = 0; seconds < 300 && Play.Get<WaitingGuest>().Satisfaction != face; seconds++)
            Play.Wait(seconds: 1);

        Cook.HandOver();

        var name = word == "" ? "" : Play.Get<Language>().GetTranslated(Enum.Parse<Language.Id>(word));
        var texts = Play.Get<Verdicts>().GetTexts(mistake, Order.Guest.Species, Play.Get<Language>().SelectedLanguage);
        Assert.Equal(hearts, Rating.PureRate);
        // Case is ignored, because a name within a sentence may be written in lower case, as the
        // next test shows.
        Assert.Contains(Rating.FeedbackText, texts.Select(text => text.Replace("{n}", name, StringComparison.Ordinal)), StringComparer.OrdinalIgnoreCase);
    }

    /// <summary>
    /// A name is put in lower case in the middle of a sentence but keeps its capital at the start
    /// of the text, after an earlier sentence, or after an opening question mark. Hangul has no
    /// case and stays as it is.
    /// </summary>
    [Theory]
    [InlineData("This is not {n}.", "Dog snack", "This is not dog snack.")]
    [InlineData("{n}? And more {n}!", "Vanilla", "Vanilla? And more vanilla!")]
    [InlineData("Wow! {n} is missing.", "Mint", "Wow! Mint is missing.")]
    [InlineData("¿{n}?", "Fresa", "¿Fresa?")]
    [InlineData("{n} 맛.", "바닐라", "바닐라 맛.")]
    public void A_verdict_names_a_part_of_the_order_as_its_sentence_needs(string text, string name, string said) =>
        Assert.Equal(said, Verdicts.Insert(name, text));

    [Fact]
    public void A_perfect_order_pays_price_tip_coupons_and_friendship_once()
    {
        var (coins, coupons) = (Play.Get<CoinPersistence>(), Play.Get<BestFriendCouponPersistence>());
        // Kept in a local, since Guest looks up the first attached pet anew at each call, and the
        // friendship is read only after this one has left.
        var guest = Guest;
        var before = (Coins: coins.Value, Coupons: coupons.Value, Guest.Friendship);
        Cook.MakeOrder();
        Assert.Equal(before.Coins, coins.Value);
        var flowers = CountFlowers();

        Cook.HandOver();
        Play.Get<Paw>().DoAction();
        Cook.Leave();

        // Level 13; five hearts of 8, 17 from the decorations, and a fifth more from the fish bowl or the sock.
        Assert.Equal(before.Coins + 108, coins.Value);
        Assert.Equal(68, Play.Get<TipJar>().TipCoin);
        Assert.Equal(before.Coupons + flowers, coupons.Value);
        Assert.Equal(before.Friendship + 5, guest.Friendship);
        Assert.True(Play.Get<TipJarButton>().IsShowing);
    }

    /// <summary>It would tell the rating.</summary>
    [Theory]
    [InlineData(UserHandedUX.Mode.RightHand)]
    [InlineData(UserHandedUX.Mode.LeftHand)]
    public void The_jar_stands_on_the_other_side_of_the_trash_can_and_counts_a_tip_only_when_its_balloon_rises(UserHandedUX.Mode hand)
    {
        const string amount = "TipJar/Price/Amount";
        var (jar, saved, coins) = (Play.Get<TipJar>(), Play.Get<TipJar.TipCoinPersistence>(), Play.Get<CoinPersistence>());
        // KitchenVisit has already let a guest in, so the kitchen is emptied before hand and
        // savings are changed, and a new visit starts with both in place.
        Cook.Kitchen.MoveOut();
        Play.Wait(seconds: 3);
        Play.Get<UserHandedUX>().CurrentMode = hand;
        saved.Value = 100;
        Cook.Welcome(Guest, Recipes.Fountain[1]);
        Cook.MakeOrder();
        var side = Play.PixelOf(Play.Find("TipJar").Get<HitArea>()).X - Play.PixelOf(Play.Find("TrashCan").Get<HitArea>()).X;
        Assert.Equal(hand == UserHandedUX.Mode.RightHand ? 1 : -1, MathF.Sign(side));

        Cook.HandOver();
        // The tip of 68 is saved at once, but the label must go on showing the old 100 until the
        // balloon rises.
        Assert.Equal((168, "100"), (saved.Value, TextOf(amount)));

        var before = coins.Value;
        Play.Tap("TipJar");
        Play.Wait(seconds: .6);
        Play.Tap("OriginCoinButton");
        // Emptying the jar at this moment pays out only the 100 on show; the 68 still to come are
        // not lost and appear in the jar later.
        Assert.Equal((before + 100, 0), (coins.Value, jar.TipCoin));

        Play.WaitUntil(() => jar.TipCoin > 0, "the tip");
        Play.Wait(seconds: .3);
        Assert.Equal("68", TextOf(amount));
    }

    [Fact]
    public void A_full_purse_stays_full_while_it_shows_the_price_ahead()
    {
        var coins = Play.Get<CoinPersistence>();
        coins.Value = coins.GetMax();
        Play.Wait(seconds: 2);
        // An int has no room above this amount, so a price shown ahead must not be added on top of
        // it.
        Assert.True(Play.Get<MainCoinStatusBarView>().Object is Purse { Amount: int.MaxValue });
    }

    [Fact]
    public void A_pet_brings_one_to_three_coupons()
    {
        var seen = new SortedSet<int>();
        for (var visits = 0; visits < 40; visits++)
        {
            Cook.Kitchen.MoveIn(Guest);
            Play.Step(12);
            seen.Add(CountFlowers());
        }

        // The set is sorted and drops repeats, so 40 visits must have brought each of the three
        // counts and no other.
        Assert.Equal([1, 2, 3], seen);
    }

    [Fact]
    public void A_guest_who_is_sent_away_without_an_ice_cream_pays_in_full()
    {
        var before = Play.Get<CoinPersistence>().Value;

        Cook.HandOver();

        Assert.Equal(0, Rating.PureRate);
        Assert.Equal(before + 108, Play.Get<CoinPersistence>().Value);
        // The tip shrinks with the hearts but the price does not: with no hearts only the 17 from
        // the decorations count, and a fifth more makes 20.4, kept as 20.
        Assert.Equal(20, Play.Get<TipJar.TipCoinPersistence>().Value);
    }

    [Fact]
    public void The_snack_of_the_guests_species_wins_bonus_hearts()
    {
        Cook.MakeOrder();
        Cook.AddTopping(Order.Guest.Species == Species.Dog ? Topping.DogSnack : Topping.Catnip, 3);
        Cook.HandOver();
        Cook.Leave();

        Assert.Equal((5, 1), (Rating.PureRate, Rating.AdsRate));
    }

    [Fact]
    public void Every_kind_of_verdict_has_three_texts_that_the_fonts_can_show()
    {
        // Collects each failing combination as a line of text instead of stopping at the first, so
        // a failure names the kinds, species and languages concerned.
        var faults =
            from kind in Enum.GetValues<Kind>()
            from species in Enum.GetValues<Species>()
            from language in LanguageSelectDialog.Languages
            let texts = Play.Get<Verdicts>().GetTexts(kind, species, language)
            where texts.Length < 3 || !texts.All(text => Fonts.Of(language).HasAll(text))
            select $"{kind} {species} {language}";

        Assert.Empty(faults);
    }

    /// <summary>
    /// Single also guards the scene: it throws unless exactly one of the three bunches is active.
    /// </summary>
    private int CountFlowers() => Enumerable.Range(1, 3).Single(count => Play.Find($"Returns/Flowers{count}").Active);
}
