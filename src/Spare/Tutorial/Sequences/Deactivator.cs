using Engine;
using Vesk.Persistence;

namespace Vesk.Tutorial;

/// <summary>Limits how often a hint is shown; the count is stored under the name of its object.</summary>
public sealed class Deactivator(int viewCount) : Component
{
    [Inject] private readonly Preferences preferences = null!;

    private string Key => $"deactivator_key_{Object.Name}";

    private int Count
    {
        get => preferences.Get(Key, 0);
        set => preferences.Set(Key, value);
    }

    protected override void Enabled()
    {
        if (Count <= viewCount)
            Count++;
        if (Count > viewCount)
            Object.Active = false;
    }
}
