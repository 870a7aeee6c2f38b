using R3;

namespace Vesk.Persistence;

/// <summary>
/// A stored integer, such as a balance or a level. Only writes are held to its range: what an earlier rule stored reads
/// back unchanged.
/// </summary>
public abstract class IntPersistence(string key, int initial = 0, int min = 0, int max = int.MaxValue)
    : StoredValue<int>(key, initial)
{
    private readonly Subject<Event> changes = new();

    public Observable<Event> ValueChangeAsObservable => changes;

    public virtual int GetMin() => min;

    public virtual int GetMax() => max;

    public void AddValue(int add) => Change(add);

    public void SubstractValue(int add) => Change(-(long)add);

    public bool IsEnough(int need) => Value >= need;

    public bool IsMax() => Value == GetMax();

    /// <summary>The smallest value wins if the range is empty.</summary>
    protected override int Limit(int value) => Math.Max(GetMin(), Math.Min(value, GetMax()));

    protected override void Publish(int from, int to)
    {
        if (from != to)
            changes.OnNext(new Event(from, to));
    }

    /// <summary>Saturates instead of overflowing.</summary>
    private void Change(long by) => Value = (int)Math.Clamp(Value + by, int.MinValue, int.MaxValue);

    public readonly record struct Event(int From, int To);
}
