using System.Numerics;
using Engine;

namespace Vesk.Persistence;

/// <summary>A number with a range. Only writes are held to it: what an earlier rule stored reads back unchanged.</summary>
public abstract class StoredNumber<T>(string key, T initial, T min, T max) : StoredValue<T>(key, initial)
    where T : INumber<T>
{
    [Inject] private readonly PrefsOptimizer optimizer = null!;

    public virtual T GetMin() => min;

    public virtual T GetMax() => max;

    public void AddValue(T add) => Change(double.CreateChecked(add));

    public void SubstractValue(T add) => Change(-double.CreateChecked(add));

    public bool IsInValidRange(T testValue) => GetMin() <= testValue && testValue <= GetMax();

    public bool IsMin() => Value == GetMin();

    public bool IsMax() => Value == GetMax();

    /// <summary>The smallest value wins if the range is empty.</summary>
    protected override T Limit(T value) => value < GetMin() ? GetMin() : value > GetMax() ? GetMax() : value;

    /// <summary>In doubles, which hold the sum of any two integers: a full purse must not wrap to an empty one.</summary>
    private void Change(double by)
    {
        Value = T.CreateSaturating(double.CreateChecked(Value) + by);
        optimizer.Save();
    }
}
