/*
 * Stores a string as it is given and, once a write is stored, publishes the new text if it
 * differs.
 */
using R3;

namespace Vesk.Persistence;

public abstract class StringPersistence(string key, string initial) : StoredValue<string>(key, initial)
{
    private readonly Subject<string> changes = new();

    public Observable<string> ValueChangeAsObservable => changes;

    protected override void Publish(string from, string to)
    {
        if (from != to)
            changes.OnNext(to);
    }
}
