using Engine;
using Vesk.Persistence;
using Vesk.Util;

namespace Vesk.UI;

/// <summary>
/// A view whose contents are refilled when it is first opened on a new day, or at midnight if it is open. The id is the key of the stored
/// day.
/// </summary>
public abstract class DailyRefillableUIView(string id) : UpdatableUIView
{
    private const float SecondsBetweenChecks = 1;

    [Inject] private readonly Preferences preferences = null!;
    [Inject] private readonly OverlayList overlays = null!;

    protected abstract void RefillContents();

    protected override void Enabled()
    {
        if (RefillOnNewDay() && !UpdateOnEnable)
            UpdateView();
        base.Enabled();
        StartRoutine(RefillAtMidnight());
    }

    /// <summary>A dialog or a video may be about the old contents, so both end first.</summary>
    private IEnumerable<Wait> RefillAtMidnight()
    {
        while (true)
        {
            yield return Wait.RealSeconds(SecondsBetweenChecks);
            if (!overlays.IsDialogOpen && RefillOnNewDay())
                UpdateView();
        }
    }

    private bool RefillOnNewDay()
    {
        var now = Stage.Clocks.Now;
        var key = "DRUILastUpdateDay" + id;
        var isNewDay = !preferences.IsStoredDay(key, now);
        preferences.StoreDay(key, now);
        if (isNewDay)
            RefillContents();
        return isNewDay;
    }
}
