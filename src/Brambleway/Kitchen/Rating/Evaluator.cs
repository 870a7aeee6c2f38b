/*
 * Compares the ice cream that was made with the order and turns the differences into hearts. The
 * paw's taking starts Evaluate, which collects deductions for cone, flavor, size, toppings and
 * waiting, subtracts them from PerfectRate and then adds a possible bonus for a treat. The
 * feedback text is written from these results, OrderPayment settles the order, and only then is
 * the result published. The steps share the deductions list and PureRate, so their order matters.
 */
using Engine;
using Vesk.Event;
using Vesk.Localize;
using Species = Brambleway.BreedScriptableDictionary.Species;
using Topping = Brambleway.ToppingScriptableDictionary.Key;

namespace Brambleway;

/// <summary>Rates the ice cream that the paw has taken, and has it paid. The result stays readable until the next hand-over.</summary>
public sealed class Evaluator : Component
{
    /// <summary>
    /// TipJar.FactorOf uses this in its patterns, so it must remain a constant.
    /// </summary>
    public const int PerfectRate = 5;

    private const int MostBonusHearts = 5;

    [Inject] private readonly IceCreamMaker maker = null!;
    [Inject] private readonly OrderPad orderPad = null!;
    [Inject] private readonly WaitingGuest waitingGuest = null!;
    [Inject] private readonly IceCreamSizeEvaluator sizeEvaluator = null!;
    [Inject] private readonly Catnip catnip = null!;
    [Inject] private readonly DogSnack dogSnack = null!;
    [Inject] private readonly ConeScriptableDictionary coneDic = null!;
    [Inject] private readonly IceCreamScriptableDictionary flavorDic = null!;
    [Inject] private readonly ToppingScriptableDictionary toppingDic = null!;
    [Inject] private readonly FeedbackWriter feedbackWriter = null!;
    [Inject] private readonly OrderPayment payment = null!;
    [Inject] private readonly Paw.TakeIceCreamSubject takeIceCreamSubject = null!;
    [Inject] private readonly EvaluateCompleteSubject evaluateCompleteSubject = null!;

    /// <summary>
    /// Holds the mistakes of one rating, in the order of the checks, with the name of the ordered
    /// or unwanted item where there is one. The feedback writer receives this list.
    /// </summary>
    private readonly List<(FeedBackType Type, Language.Id? Name)> deductions = [];

    public enum FeedBackType
    {
        FiveHearts, WrongCone, DoNotWantCone, WrongFlavor, DoNotWantFlavor, NotEnoughSize, TooMuchSize, ForgotTopping,
        WrongTopping, NotEnoughTopping, TooMuchTopping, DoNotWantTopping, WaitLong, WaitTooLong, Messy, OverFiveHearts,
    }

    /// <summary>
    /// Hearts from 0 to PerfectRate, without the bonus. The tip and its factor depend on this value
    /// alone.
    /// </summary>
    public int PureRate { get; private set; }

    /// <summary>The bonus hearts.</summary>
    public int AdsRate { get; private set; }

    public int TotalRate => PureRate + AdsRate;

    public string FeedbackText { get; private set; } = "";

    /// <summary>Rates the ice cream and pays for the order.</summary>
    public void Evaluate(WaitingGuest.SatisfactionType satisfaction)
    {
        // The list is reused, so mistakes of the previous guest would count again without this.
        deductions.Clear();
        EvaluateCone();
        EvaluateFlavor();
        EvaluateCreamSize();
        EvaluateToppings();
        EvaluateSatisfaction(satisfaction);
        // A wrong cone (2) and a long wait (1) leave 5 - 3 = 2 hearts. A wrong cone, a wrong
        // flavor and a wrong size add up to 6, and the result stops at 0.
        PureRate = Math.Max(0, PerfectRate - deductions.Sum(static deduction => HeartsOffFor(deduction.Type)));
        // Needs PureRate, since the bonus is a share of it. Only the treat for the guest's own
        // kind counts: catnip earns a dog nothing, but costs nothing either.
        AdsRate = orderPad.Guest.Species == Species.Dog ? EvaluateBonus(Topping.DogSnack, dogSnack) : EvaluateBonus(Topping.Catnip, catnip);
        FeedbackText = feedbackWriter.Write(PureRate, AdsRate, deductions);
        // Settled before the result is published, so that subscribers find the payment done and
        // OrderPayment.Tip up to date.
        payment.Settle(PureRate, AdsRate);
        evaluateCompleteSubject.Publish(new(PureRate, AdsRate, FeedbackText));
    }

    /// <summary>
    /// The satisfaction is read at the moment of taking, so later waiting does not change the
    /// rating.
    /// </summary>
    protected override void Created() => Own(takeIceCreamSubject.Stream.Subscribe(_ => Evaluate(waitingGuest.Satisfaction)));

    /// <summary>
    /// The last arm covers the milder mistakes, such as a long wait, a wrong topping or a wrong
    /// amount of an ordered one.
    /// </summary>
    private static int HeartsOffFor(FeedBackType mistake) => mistake switch
    {
        FeedBackType.WaitTooLong => 3,
        FeedBackType.WrongCone or FeedBackType.DoNotWantCone => 2,
        FeedBackType.WrongFlavor or FeedBackType.DoNotWantFlavor => 2,
        FeedBackType.NotEnoughSize or FeedBackType.TooMuchSize => 2,
        FeedBackType.ForgotTopping => 2,
        _ => 1,
    };

    private void EvaluateCone()
    {
        // Also equal when no cone was ordered and none was made, which costs nothing.
        if (maker.MakingCone == orderPad.Cone)
            return;
        if (orderPad.Cone is { } ordered)
            Deduct(FeedBackType.WrongCone, coneDic.Get(ordered).Name);
        else
            Deduct(FeedBackType.DoNotWantCone);
    }

    private void EvaluateFlavor()
    {
        if (maker.MakingIceCream == orderPad.Cream)
            return;
        if (orderPad.Cream is { } ordered)
            Deduct(FeedBackType.WrongFlavor, flavorDic.Get(ordered).Name);
        else
            Deduct(FeedBackType.DoNotWantFlavor);
    }

    private void EvaluateCreamSize()
    {
        // Without ordered ice cream, size does not matter; EvaluateFlavor has already deducted for
        // any that was made.
        if (orderPad.Cream is not { } ordered)
            return;
        if (sizeEvaluator.LastResult == IceCreamSizeEvaluator.Result.NotEnough)
            Deduct(FeedBackType.NotEnoughSize, flavorDic.Get(ordered).Name);
        else if (sizeEvaluator.LastResult == IceCreamSizeEvaluator.Result.TooMuch)
            Deduct(FeedBackType.TooMuchSize, flavorDic.Get(ordered).Name);
    }

    private void EvaluateToppings()
    {
        // The two treats are left out because they are rated as a bonus, not as part of the order.
        var unwanted = maker.MakingToppingKeys.Where(made => made is not (Topping.DogSnack or Topping.Catnip) && orderPad.AmountOf(made) == 0);
        // With no toppings ordered, an extra one is unwanted rather than mistaken for another;
        // both cost one heart.
        var kind = orderPad.Toppings.Count == 0 ? FeedBackType.DoNotWantTopping : FeedBackType.WrongTopping;
        foreach (var made in unwanted)
            Deduct(kind, toppingDic.Get(made).Name);
        // Runs in addition to the check above, so swapping one topping for another costs 3: one
        // for the wrong topping and two for the forgotten one.
        foreach (var ordered in orderPad.Toppings)
            EvaluateAmount(ordered);
    }

    private void EvaluateAmount(OrderPad.ToppingsInfo ordered)
    {
        // For 3 ordered, none made costs two hearts, 2 or 4 made cost one, and 3 cost nothing.
        var made = maker.AmountOf(ordered.Topping);
        var name = toppingDic.Get(ordered.Topping).Name;
        if (made == 0)
            Deduct(FeedBackType.ForgotTopping, name);
        else if (made < ordered.Amount)
            Deduct(FeedBackType.NotEnoughTopping, name);
        else if (made > ordered.Amount)
            Deduct(FeedBackType.TooMuchTopping, name);
    }

    private void EvaluateSatisfaction(WaitingGuest.SatisfactionType satisfaction)
    {
        // Neither costs one heart and Dissatisfied three; other values leave the rating alone.
        if (satisfaction == WaitingGuest.SatisfactionType.Neither)
            Deduct(FeedBackType.WaitLong);
        else if (satisfaction == WaitingGuest.SatisfactionType.Dissatisfied)
            Deduct(FeedBackType.WaitTooLong);
    }

    /// <summary>
    /// The luck check runs only if the treat was used at all. MathF.Round takes halves to the even
    /// number, so a ratio of .5 gives 2 bonus hearts for a rating of 5 (2.5) and also 2 for a
    /// rating of 3 (1.5). A rating of 0 earns no bonus.
    /// </summary>
    private int EvaluateBonus(Topping topping, BonusTopping bonus) =>
        maker.AmountOf(topping) is > 0 and var amount && bonus.IsLuckyBonusApply(amount)
            ? Math.Clamp((int)MathF.Round(bonus.GetIncreaseRatio() * PureRate), 0, MostBonusHearts)
            : 0;

    private void Deduct(FeedBackType type, Language.Id? name = null) => deductions.Add((type, name));

    /// <summary>Published during the hand-over, when the order is rated and settled.</summary>
    public sealed class EvaluateCompleteSubject : Subject<EvaluateCompleteSubject.Event>
    {
        /// <summary>
        /// Carries the values of this rating, so a subscriber that keeps the event is not affected
        /// by the next guest.
        /// </summary>
        public readonly record struct Event(int PureRate, int AdsRate, string FeedbackText)
        {
            public int TotalRate => PureRate + AdsRate;
        }
    }
}
