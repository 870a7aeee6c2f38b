/*
 * Plays complete orders in the running game through the Cook and Play helpers of KitchenVisit,
 * then reads the outcome from the Evaluator, the scene objects and the current sub-scene. A test
 * begins with a guest who can be served at once. A second order in the same test comes only after
 * the first guest has been dealt with and three seconds have passed; then Cook.Welcome brings the
 * next one. Subscriptions are made before the order, so that they miss none of its events.
 */
using System.Numerics;
using Engine;
using Player;
using R3;
using Topping = Brambleway.ToppingScriptableDictionary.Key;

namespace Brambleway.Tests;

/// <summary>Whole orders, from the first swipe to the return to the park.</summary>
public sealed class ServingTests : KitchenVisit
{
    /// <summary>
    /// Costs add up: a wrong cone and too much cream take two hearts each, so both together leave 1
    /// of 5. Missing toppings cost two as well, but wrong or surplus ones only one.
    /// </summary>
    [Theory]
    [InlineData(Mistake.None, 5)]
    [InlineData(Mistake.WrongCone, 3)]
    [InlineData(Mistake.WrongFlavor, 3)]
    [InlineData(Mistake.TooLittleCream, 3)]
    [InlineData(Mistake.TooMuchCream, 3)]
    [InlineData(Mistake.NoToppings, 3)]
    [InlineData(Mistake.TooManyPieces, 4)]
    [InlineData(Mistake.WrongTopping, 4)]
    [InlineData(Mistake.WrongCone | Mistake.TooMuchCream, 1)]
    [InlineData(Mistake.EmptyHands, 0)]
    public void Each_mistake_costs_its_hearts_and_the_kitchen_lingers_only_for_hearts(Mistake mistake, int hearts)
    {
        var hasHeartsFlown = false;
        using var listening = Play.Get<Picket.HeartMoveCompleteSubject>().Stream.Subscribe(_ => hasHeartsFlown = true);
        Cook.MakeOrder(mistake);
        Cook.HandOver();
        // The rating must be ready as soon as the hand-over returns, before any heart flies.
        Assert.Equal(hearts, Play.Get<Evaluator>().PureRate);

        Play.WaitUntil(() => hasHeartsFlown, "the hearts");
        // The stay in the kitchen has to end between .9 and 1.1 s after the hearts. Without a
        // heart, or with a guest who can gain no more friendship, the world must already be back
        // at the first check.
        Play.Wait(seconds: .9);
        var lingers = hearts > 0 && Cook.Kitchen.Guest.CanGainFriendship;
        Assert.Equal(lingers ? SubScene.Scene.Kitchen : SubScene.Scene.World, Play.Get<SubScene>().Current);
        Play.Wait(seconds: .2);
        Assert.Equal(SubScene.Scene.World, Play.Get<SubScene>().Current);
    }

    [Fact]
    public void Bonus_toppings_leave_the_stock_at_the_rating_for_any_species()
    {
        // These are the live amounts and not numbers, so later reads of Value see what the order
        // did to the stock.
        var (snacks, catnip) = (Play.Get<DogSnack>().Amount, Play.Get<Catnip>().Amount);
        snacks.Value = 9;
        catnip.Value = 9;
        Cook.MakeOrder();
        Cook.AddTopping(Topping.DogSnack, 3);
        Cook.AddTopping(Topping.Catnip, 3);
        // Placing the pieces takes nothing yet; the three of each kind are deducted at the
        // hand-over, 9 - 3 = 6.
        Assert.Equal((9, 9), (snacks.Value, catnip.Value));
        Cook.HandOver();
        Assert.Equal(6, snacks.Value);
        Assert.Equal(6, catnip.Value);
        Assert.Equal(1, Play.Get<Evaluator>().AdsRate);

        var hearts = Play.Find("Picket/Sprite/Hearts").Children;
        Cook.Leave();
        Assert.All(hearts, static heart => Assert.Equal(Vector2.Zero, heart.Scale));
        Play.Wait(seconds: 3);
        // The second order has no bonus toppings, so an amount still at 6 shows that the first
        // three are not charged again.
        Cook.Welcome(Guest, Recipes.JustACone);
        Cook.Serve();
        Assert.Equal(6, snacks.Value);
        Assert.Equal(6, catnip.Value);
        Assert.Equal(5, Play.Get<Evaluator>().PureRate);
    }

    [Theory]
    [InlineData(0)]
    [InlineData(3)]
    public void The_guests_face_has_sprinkles_if_the_ice_cream_had(int pieces)
    {
        PourACone();
        if (pieces > 0)
            Cook.AddTopping(Topping.Sprinkles, pieces);
        Cook.HandOver();
        Play.Wait(seconds: 1.2);
        // Without a smear the left side of the comparison meets null, which equals neither true
        // nor false. The case with 0 pieces therefore also demands a smear, only one without
        // sprinkles.
        Assert.Equal(pieces > 0, Play.Get<GuestFigure>().Actor.Smear?.HasSprinkles);
    }

    [Fact]
    public void The_gauge_begins_full_for_a_guest_who_waits_as_long_as_the_last_one_had_left()
    {
        var timer = Play.Find(nameof(WaitingGuest)).Get<Vesk.Scheduler.Timer>();
        // This is the time of the next guest, who will order just a cone. The current guest must
        // start with more, or the loop below does not run and the check after it fails.
        var patience = Patience.SecondsOf(Play.Get<BreedScriptableDictionary>().Get(Guest.Breed), Recipes.JustACone.MakingTimeSeconds, Play.Get<Deco>());
        Cook.GoTo(Station.Guest);
        while (SecondsLeft() > patience)
            Play.Step();
        Cook.HandOver();
        Cook.Leave();
        // The timer has to keep this value after the kitchen is left, so that the new guest starts
        // with the very number the gauge showed last. The percentage must return to 100 even
        // though the seconds do not change.
        Assert.Equal(patience, SecondsLeft());

        Play.Wait(seconds: 3);
        Cook.Welcome(Guest, Recipes.JustACone);
        Play.WaitUntil(timer.IsRunning, "the gauge");
        Assert.Equal("100%", TextOf("WaitingGuest/WaitingPercent/WaitingPercentText"));

        int SecondsLeft() => timer.Minute * 60 + timer.Second;
    }

    [Fact]
    public void The_face_of_a_waiting_guest_falls_in_three_steps_and_blinks_before_the_guest_is_less_satisfied()
    {
        var timer = Play.Find(nameof(WaitingGuest)).Get<Vesk.Scheduler.Timer>();
        Play.WaitUntil(timer.IsRunning, "the gauge");
        var faces = Play.Find("WaitingGuest/Faces").Children.OfType<Icon>().ToArray();
        var disc = (Element)Play.Find("WaitingGuest/Faces/Face");
        // A face is added to the list only when it differs from the last one, so the list gives
        // the order of the faces and would show a step back. The set just tells which faces were
        // caught blinking.
        var (seen, blinking) = (new List<int>(), new SortedSet<int>());
        while (timer.IsRunning())
        {
            var face = Array.FindIndex(faces, static face => face.Active);
            if (seen.LastOrDefault(-1) != face)
                seen.Add(face);
            // Samples are .7 s apart, so a blink is noticed only if one of them meets the disc
            // while it is dim.
            if (disc.Opacity < .9f)
                blinking.Add(face);
            Play.Wait(seconds: .7);
        }
        Assert.Equal([0, 1, 2], seen);
        Assert.Equal([0, 1], blinking);
    }

    [Fact]
    public void The_part_timer_explains_the_gauge_only_once()
    {
        var timer = Play.Find(nameof(WaitingGuest)).Get<Vesk.Scheduler.Timer>();
        Play.WaitUntil(timer.IsRunning, "the gauge");
        Assert.Equal("<word=GuidePatience>", Explanation());
        // The timer still runs after these seconds, so the explanation went away by itself and not
        // with the gauge.
        Play.Wait(seconds: 7);
        Assert.Null(Explanation());
        Assert.True(timer.IsRunning());

        Cook.Serve();
        Cook.Leave();
        Play.Wait(seconds: 3);
        Cook.Welcome(Guest, Recipes.JustACone);
        Play.WaitUntil(timer.IsRunning, "the gauge");
        Assert.Null(Explanation());
    }

    [Fact]
    public void The_explanation_of_the_gauge_makes_room_for_the_cone_in_hand()
    {
        // The explanation must have been there first, or its absence at the end would prove
        // nothing.
        Play.WaitUntil(() => Explanation() != null, "the explanation");
        Cook.TakeCone(ConeScriptableDictionary.Key.Original);
        Play.Wait(seconds: .3);
        Assert.Null(Explanation());
    }

    [Theory]
    [InlineData(false, 5, Evaluator.FeedBackType.FiveHearts)]
    [InlineData(true, 3, Evaluator.FeedBackType.DoNotWantFlavor)]
    public void A_bare_cone_is_served_without_cream_and_shows_no_lines(bool isPoured, int hearts, Evaluator.FeedBackType verdict)
    {
        // Empty hands are the quickest way to be rid of the first guest, so that one who wants
        // just a cone can come.
        Cook.Serve(Mistake.EmptyHands);
        Play.Wait(seconds: 3);
        Cook.Welcome(Guest, Recipes.JustACone);
        Cook.MakeOrder();
        if (isPoured)
        {
            Cook.PutOnHolder();
            Assert.False(Play.Find("IceCreamSizeEvaluator/FromMeasuringLine").Active);
            Cook.PullHandle();
            Play.Wait(seconds: 1.5);
            Cook.ReleaseHandle();
        }

        Cook.HandOver();

        var rating = Play.Get<Evaluator>();
        var language = Play.Get<Vesk.Localize.Language>().SelectedLanguage;
        Assert.Equal(hearts, rating.PureRate);
        // A verdict may have several texts for a species and language, so the test accepts
        // whichever of them was shown.
        Assert.Contains(rating.FeedbackText, Play.Get<Verdicts>().GetTexts(verdict, Play.Get<OrderPad>().Guest.Species, language));
    }

    [Fact]
    public void Listeners_that_fail_do_not_keep_the_player_in_the_kitchen()
    {
        // Three moments between the rating and the return to the park each get a listener that
        // throws. Serving must end in the world all the same.
        using var errors = new ExpectedErrors("broken listener");
        using var rated = Play.Get<Evaluator.EvaluateCompleteSubject>().Stream.Subscribe(Fail);
        using var shown = Play.Get<Picket.AdsHeartShowCompleteSubject>().Stream.Subscribe(Fail);
        using var arrived = Play.Get<Picket.HeartArriveSubject>().Stream.Subscribe(Fail);

        Cook.Serve();

        Assert.Equal(SubScene.Scene.World, Play.Get<SubScene>().Current);

        static void Fail<T>(T happened) => throw new InvalidOperationException("broken listener");
    }

    /// <summary>
    /// Null when no bubble is active, which the tests read as no explanation.
    /// </summary>
    private string? Explanation() => ((GuideBubble?)Play.Find(nameof(OrderNote)).FindActive("Bubble"))?.Words;
}
