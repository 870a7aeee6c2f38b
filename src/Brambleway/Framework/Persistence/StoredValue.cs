using Engine;

namespace Vesk.Persistence;

/// <summary>
/// One value of the preference store. Nothing is cached, so two objects with one key agree; a write stores the value before
/// publishing it.
/// </summary>
public abstract class StoredValue<T>(string key, T initial)
    where T : IParsable<T>
{
    [Inject] private readonly Preferences preferences = null!;

    public T Value
    {
        get => preferences.Get(key, GetDefault());
        set
        {
            var from = Value;
            var to = Limit(value);
            preferences.Set(key, to);
            Publish(from, to);
        }
    }

    public virtual T GetDefault() => initial;

    protected virtual T Limit(T value) => value;

    protected abstract void Publish(T from, T to);
}
