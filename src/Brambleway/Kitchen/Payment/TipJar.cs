using Vesk.Event;
using Vesk.Persistence;

namespace Brambleway;

/// <summary>Collects the tips until the player takes them out.</summary>
public sealed class TipJar(TipJar.TipCoinPersistence tipCoinPersistence)
{
    public enum TakeOutType
    {
        Normal,
        Multiflied,
    }

    public int TipCoin => tipCoinPersistence.Value;

    public void Put(int tipCoin)
    {
        if (tipCoin >= 0)
            tipCoinPersistence.AddValue(tipCoin);
    }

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
