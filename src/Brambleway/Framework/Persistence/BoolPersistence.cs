using R3;

namespace Vesk.Persistence;

/// <summary>A stored flag. Every write is published, changed or not.</summary>
public abstract class BoolPersistence(string key, bool initial) : StoredValue<bool>(key, initial)
{
    private readonly Subject<bool> writes = new();

    public Observable<bool> ValueChangeAsObservable => writes;

    protected override void Publish(bool from, bool to) => writes.OnNext(to);
}
