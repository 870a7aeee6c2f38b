/*
 * Keeps the game's value in charge: a change of the switch only starts Toggle, which flips the
 * value through the subclass, and UpdateView then copies the result back into the switch.
 */
using Engine;

namespace Vesk.UI;

/// <summary>Binds its object's toggle to a value of the game.</summary>
public abstract class ToggleButton : UpdatableUIView
{
    private Togglable Switch => (Togglable)Object;

    protected abstract bool IsToggleOn { get; }

    public void Toggle()
    {
        if (IsToggleOn)
            SetToggleOff();
        else
            SetToggleOn();
        UpdateView();
    }

    public override void UpdateView() => Switch.IsOn = IsToggleOn;

    protected abstract void SetToggleOn();

    protected abstract void SetToggleOff();

    protected override void Created() => Switch.Changed = _ => Toggle();
}
