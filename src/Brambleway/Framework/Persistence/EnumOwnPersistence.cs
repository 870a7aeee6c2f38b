using Engine;
using R3;

namespace Vesk.Persistence;

/// <summary>One stored ownership flag for each value of an enumeration. Flags are never cleared.</summary>
public abstract class EnumOwnPersistence<T>(string prefix)
    where T : struct, Enum
{
    private readonly Subject<T> owned = new();

    [Inject] private readonly Preferences preferences = null!;

    public Observable<T> OwnAsObservable => owned;

    /// <summary>The owned values from 1 to the number of names, ascending; value 0 is always owned.</summary>
    public IReadOnlyList<T> Available =>
        [.. Enumerable.Range(1, Enum.GetNames<T>().Length).Select(i => (T)Enum.ToObject(typeof(T), i)).Where(IsOwn)];

    public bool IsOwn(T element) => preferences.Get(KeyOf(element), false);

    /// <summary>Publishes only the first time.</summary>
    public void SetOwn(T element)
    {
        if (IsOwn(element))
            return;
        preferences.Set(KeyOf(element), true);
        owned.OnNext(element);
    }

    private string KeyOf(T element) => $"{prefix}{element:D}";
}
