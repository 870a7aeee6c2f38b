using Engine;

namespace Vesk.UI;

/// <summary>A view that redraws from the game state on creation, on activation and on request.</summary>
public abstract class UpdatableUIView : Component
{
    public bool UpdateOnStart { get; init; } = true;

    public bool UpdateOnEnable { get; init; } = true;

    public virtual void UpdateView() { }

    protected override void FirstFrame()
    {
        if (UpdateOnStart)
            UpdateView();
    }

    protected override void Enabled()
    {
        if (UpdateOnEnable)
            UpdateView();
    }
}
