using R3;

namespace Vesk.Persistence;

/// <summary>A stored integer, such as a balance or a level.</summary>
public abstract class IntPersistence(string key, int initial = 0, int min = 0, int max = int.MaxValue)
    : StoredNumber<int>(key, initial, min, max)
{
    private readonly Subject<Event> changes = new();

    public Observable<Event> ValueChangeAsObservable => changes;

    public bool IsEnough(int need) => Value >= need;

    protected override void Publish(int from, int to)
    {
        if (from != to)
            changes.OnNext(new Event(from, to));
    }

    public readonly record struct Event(int From, int To);
}
