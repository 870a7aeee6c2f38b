using Vesk.Event;
using Vesk.Persistence;

namespace Brambleway;

/// <summary>Collects the tips until the player takes them out.</summary>
public sealed class TipJar(
    TipJar.TipCoinPersistence tipCoinPersistence,
    TipJar.TakeCoinOutSubject takeCoinOutSubject,
    TipJar.Settings settings,
    Balance.Settings balance,
    Deco deco)
{
    /// <summary>What <see cref="Hold"/> has saved, but does not count yet.</summary>
    private int held;

    public enum TakeOutType
    {
        Normal,
        Multiflied,
    }

    public int TipCoin => tipCoinPersistence.Value - held;

    /// <summary>Special orders multiply the tip only when they are perfect.</summary>
    public static int FactorOf(IceCream.OrderType type, int pureHearts) => (type, pureHearts) switch
    {
        (IceCream.OrderType.SatisfiedQuintTipCoin, Evaluator.PerfectRate) => 5,
        (IceCream.OrderType.SatisfiedDoubleTipCoin, Evaluator.PerfectRate) => 2,
        _ => 1,
    };

    /// <summary>The tip of an order, with the buffs of the decorations.</summary>
    public int GetTip(int pureHearts, IceCream.OrderType type, BreedScriptableDictionary.Species guest)
    {
        var tip = (balance.OrderTip * pureHearts + deco.GetFlatTip()) * FactorOf(type, pureHearts);
        return tip + (int)MathF.Round(deco.GetTipRate(guest) * tip);
    }

    public int GetAdsMultifliedTip() => TipCoin + Math.Min((int)(settings.AdsTipCoinMultiply * TipCoin), settings.AdsTipMoreMax);

    /// <summary>Empties the jar; the callback credits the coins.</summary>
    public void TakeOut(TakeOutType type, Action<int> credit)
    {
        var amount = type == TakeOutType.Multiflied ? GetAdsMultifliedTip() : TipCoin;
        tipCoinPersistence.Value = held;
        credit(amount);
        takeCoinOutSubject.Publish(new(type, amount));
    }

    public void Put(int tipCoin)
    {
        if (tipCoin >= 0)
            tipCoinPersistence.AddValue(tipCoin);
    }

    /// <summary>Saves the tip of an order at once. Until <see cref="Release"/> it does not count, since it would tell the rating.</summary>
    public void Hold(int tipCoin)
    {
        var before = tipCoinPersistence.Value;
        Put(tipCoin);
        held = tipCoinPersistence.Value - before;
    }

    public void Release() => held = 0;

    /// <summary>A video adds a share of the jar, up to a limit.</summary>
    public sealed record Settings(float AdsTipCoinMultiply = .5f, int AdsTipMoreMax = 400);

    public sealed class TipCoinPersistence() : IntPersistence("TipCoinBalance", max: 0x3FFFFFFF)
    {
        public void Reset() => Value = GetDefault();
    }

    /// <summary>The jar has been emptied into the coin balance.</summary>
    public sealed class TakeCoinOutSubject : Subject<TakeCoinOutSubject.Event>
    {
        public readonly record struct Event(TakeOutType TakeOutType, int Amount);
    }
}
