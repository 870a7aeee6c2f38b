using Engine;

namespace Vesk.UI;

/// <summary>
/// Redraws itself from the state of the game: at first, whenever it appears, and on request after a change.
/// </summary>
public abstract class UpdatableUIView : Component
{
    public bool UpdateOnStart { get; init; } = true;

    public bool UpdateOnEnable { get; init; } = true;

    public Action<UpdatableUIView>? OnUpdateView { get; set; }

    public virtual void UpdateView() => OnUpdateView?.Invoke(this);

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
