using Engine;
using Vesk.Event;
using Vesk.Localize;
using Species = Brambleway.BreedScriptableDictionary.Species;
using Topping = Brambleway.ToppingScriptableDictionary.Key;

namespace Brambleway;

/// <summary>Rates the ice cream that the paw has taken, and has it paid. The result stays readable until the next hand-over.</summary>
public sealed class Evaluator : Component
{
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

    private readonly List<(FeedBackType Type, Language.Id? Name)> deductions = [];

    public enum FeedBackType
    {
        FiveHearts, WrongCone, DoNotWantCone, WrongFlavor, DoNotWantFlavor, NotEnoughSize, TooMuchSize, ForgotTopping,
        WrongTopping, NotEnoughTopping, TooMuchTopping, DoNotWantTopping, WaitLong, WaitTooLong, Messy, OverFiveHearts,
    }

    public int PureRate { get; private set; }

    /// <summary>The bonus hearts.</summary>
    public int AdsRate { get; private set; }

    public int TotalRate => PureRate + AdsRate;

    public string FeedbackText { get; private set; } = "";

    /// <summary>Rates the ice cream and pays for the order.</summary>
    public void Evaluate(WaitingGuest.SatisfactionType satisfaction)
    {
        deductions.Clear();
        var sum = EvaluateCone() + EvaluateFlavor() + EvaluateCreamSize() + EvaluateToppings() + EvaluateSatisfaction(satisfaction);
        PureRate = Math.Clamp(sum, 0, PerfectRate);
        AdsRate = orderPad.Guest.Species == Species.Dog ? EvaluateBonus(Topping.DogSnack, dogSnack) : EvaluateBonus(Topping.Catnip, catnip);
        FeedbackText = feedbackWriter.Write(PureRate, AdsRate, deductions);
        payment.Settle(PureRate, AdsRate);
        evaluateCompleteSubject.Publish(new(PureRate, AdsRate, FeedbackText));
    }

    protected override void Created() => Own(takeIceCreamSubject.Stream.Subscribe(_ => Evaluate(waitingGuest.Satisfaction)));

    private int EvaluateCone()
    {
        if (maker.MakingCone == orderPad.Cone)
            return 1;
        return orderPad.Cone is { } ordered
            ? Deduct(-1, FeedBackType.WrongCone, coneDic.Get(ordered).Name)
            : Deduct(-1, FeedBackType.DoNotWantCone);
    }

    private int EvaluateFlavor()
    {
        if (maker.MakingIceCream == orderPad.Cream)
            return 1;
        return orderPad.Cream is { } ordered
            ? Deduct(-1, FeedBackType.WrongFlavor, flavorDic.Get(ordered).Name)
            : Deduct(-1, FeedBackType.DoNotWantFlavor);
    }

    private int EvaluateCreamSize() => (orderPad.Cream, sizeEvaluator.LastResult) switch
    {
        ({ } ordered, IceCreamSizeEvaluator.Result.NotEnough) => Deduct(0, FeedBackType.NotEnoughSize, flavorDic.Get(ordered).Name),
        ({ } ordered, IceCreamSizeEvaluator.Result.TooMuch) => Deduct(0, FeedBackType.TooMuchSize, flavorDic.Get(ordered).Name),
        _ => 2,
    };

    private int EvaluateToppings()
    {
        var unwanted = maker.MakingToppingKeys.Where(made => made is not (Topping.DogSnack or Topping.Catnip) && orderPad.AmountOf(made) == 0);
        var kind = orderPad.Toppings.Count == 0 ? FeedBackType.DoNotWantTopping : FeedBackType.WrongTopping;
        return 1 + unwanted.Sum(made => Deduct(-1, kind, toppingDic.Get(made).Name)) + orderPad.Toppings.Sum(EvaluateAmount);
    }

    private int EvaluateAmount(OrderPad.ToppingsInfo ordered)
    {
        var made = maker.AmountOf(ordered.Topping);
        var name = toppingDic.Get(ordered.Topping).Name;
        if (made == 0)
            return Deduct(-2, FeedBackType.ForgotTopping, name);
        if (made < ordered.Amount)
            return Deduct(-1, FeedBackType.NotEnoughTopping, name);
        return made > ordered.Amount ? Deduct(-1, FeedBackType.TooMuchTopping, name) : 0;
    }

    private int EvaluateSatisfaction(WaitingGuest.SatisfactionType satisfaction) => satisfaction switch
    {
        WaitingGuest.SatisfactionType.Neither => Deduct(-1, FeedBackType.WaitLong),
        WaitingGuest.SatisfactionType.Dissatisfied => Deduct(-3, FeedBackType.WaitTooLong),
        _ => 0,
    };

    private int EvaluateBonus(Topping topping, BonusTopping bonus) =>
        maker.AmountOf(topping) is > 0 and var amount && bonus.IsLuckyBonusApply(amount)
            ? Math.Clamp((int)MathF.Round(bonus.GetIncreaseRatio() * PureRate), 0, MostBonusHearts)
            : 0;

    private int Deduct(int score, FeedBackType type, Language.Id? name = null)
    {
        deductions.Add((type, name));
        return score;
    }

    /// <summary>Published during the hand-over, when the order is rated and settled.</summary>
    public sealed class EvaluateCompleteSubject : Subject<EvaluateCompleteSubject.Event>
    {
        public readonly record struct Event(int PureRate, int AdsRate, string FeedbackText)
        {
            public int TotalRate => PureRate + AdsRate;
        }
    }
}
