/*
 * Publishes a stored number's new value only if it differs from the old one, whereas
 * BoolPersistence publishes every write.
 */
using R3;

namespace Vesk.Persistence;

public abstract class FloatPersistence(string key, float initial, float min, float max)
    : StoredNumber<float>(key, initial, min, max)
{
    private readonly Subject<float> changes = new();

    public Observable<float> ValueChangeAsObservable => changes;

    protected override void Publish(float from, float to)
    {
        if (from != to)
            changes.OnNext(to);
    }
}
