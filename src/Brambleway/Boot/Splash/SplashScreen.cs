/*
 * Switches a container on and off and tells listeners when it goes.
 */
using Engine;

namespace Vesk.UI;

/// <summary>Covers the screen while something loads.</summary>
public class SplashScreen : Component
{
    private readonly SceneObject container;

    protected SplashScreen(SceneObject container)
    {
        this.container = container;
        container.Active = false;
    }

    public event Action? OnHide;

    public bool IsShowing => container.Active;

    public virtual void Show() => container.Active = true;

    public void Hide()
    {
        // Comes before the event, so that listeners already see IsShowing as false.
        container.Active = false;
        OnHide?.Invoke();
    }
}
