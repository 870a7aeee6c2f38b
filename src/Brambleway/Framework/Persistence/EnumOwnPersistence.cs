using Engine;
using R3;

namespace Vesk.Persistence;

/// <summary>What the player owns of an enumeration: one flag for each value, and no way to lose it.</summary>
public abstract class EnumOwnPersistence<T>(string prefix)
    where T : struct, Enum
{
    private readonly Subject<T> owned = new();

    [Inject] private readonly Preferences preferences = null!;

    public Observable<T> OwnAsObservable => owned;

    /// <summary>The owned values from 1 to the number of names, ascending; 0 is what everybody owns.</summary>
    public IReadOnlyList<T> Available =>
        [.. Enumerable.Range(1, Enum.GetNames<T>().Length).Select(i => (T)Enum.ToObject(typeof(T), i)).Where(IsOwn)];

    public bool IsOwn(T element) => preferences.Get(KeyOf(element), false);

    /// <summary>Tells of it only the first time.</summary>
    public void SetOwn(T element)
    {
        if (IsOwn(element))
            return;
        preferences.Set(KeyOf(element), true);
        owned.OnNext(element);
    }

    private string KeyOf(T element) => $"{prefix}{element:D}";
}
