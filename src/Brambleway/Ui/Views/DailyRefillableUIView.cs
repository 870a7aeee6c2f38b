using Engine;
using Vesk.Persistence;
using Vesk.Util;

namespace Vesk.UI;

/// <summary>A view whose contents are refilled when it is first opened on a new day. The id is the key of the stored day.</summary>
public abstract class DailyRefillableUIView(string id) : UpdatableUIView
{
    [Inject] private readonly Preferences preferences = null!;

    protected abstract void RefillContents();

    protected override void Enabled()
    {
        var now = Stage.Clocks.Now;
        var key = "DRUILastUpdateDay" + id;
        var isNewDay = !preferences.IsStoredDay(key, now);
        preferences.StoreDay(key, now);
        if (isNewDay)
        {
            RefillContents();
            if (!UpdateOnEnable)
                UpdateView();
        }
        base.Enabled();
    }
}
