using R3;

namespace Vesk.Persistence;

/// <summary>A stored float. Writes are clamped to its range and publish the new value if it changed.</summary>
public abstract class FloatPersistence(string key, float initial = 0, float min = 0, float max = float.MaxValue)
    : StoredValue<float>(key, initial)
{
    private readonly Subject<float> changes = new();

    public Observable<float> ValueChangeAsObservable => changes;

    public virtual float GetMin() => min;

    public virtual float GetMax() => max;

    public void AddValue(float add) => Value += add;

    public void SubstractValue(float add) => Value -= add;

    protected override float Limit(float value) => MathF.Max(GetMin(), MathF.Min(value, GetMax()));

    protected override void Publish(float from, float to)
    {
        if (from != to)
            changes.OnNext(to);
    }
}
