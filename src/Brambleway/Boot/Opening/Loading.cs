using Engine;

namespace Vesk.UI;

/// <summary>Covers the screen while a feature waits for an answer.</summary>
public class Loading(SceneObject container) : Component
{
    private Routine? hide;

    /// <summary>Hides automatically after the given seconds; 0 waits for <see cref="Hide"/>.</summary>
    public virtual void Show(float during = 0)
    {
        container.Active = true;
        if (during != 0)
            StartRoutine(ref hide, HideLater(during));
    }

    public virtual void Hide() => container.Active = false;

    protected override void Created() => container.Active = false;

    private IEnumerable<Wait> HideLater(float seconds)
    {
        yield return Wait.RealSeconds(seconds);
        Hide();
    }
}
