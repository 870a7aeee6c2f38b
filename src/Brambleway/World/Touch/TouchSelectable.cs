using Engine;

namespace Vesk.Touch;

/// <summary>The part of a thing that a finger can select. It lies on the object with the hit area.</summary>
public sealed class TouchSelectable : Component
{
    [Inject] private readonly TouchSelect touchSelect = null!;
    [Inject] private readonly TapToSelect tapToSelect = null!;

    /// <summary>What kind of thing it is, see <see cref="Brambleway.Tag"/>.</summary>
    public string? Tag { get; set; }

    public bool IsSelected { get; private set; }

    /// <summary>Called with the finger; with null when no finger selected it.</summary>
    public Action<Finger?>? OnSelect { get; set; }

    public Action? OnDeselect { get; set; }

    /// <summary>Whether a click does something now, for the mouse's pointing hand; null means always.</summary>
    public Func<bool>? ClickableWhen { get; set; }

    public void Select(Finger? finger = null) => touchSelect.Select(this, finger);

    public void Deselect() => touchSelect.Deselect(this);

    internal void Begin(Finger? finger)
    {
        IsSelected = true;
        OnSelect?.Invoke(finger);
    }

    internal void End()
    {
        IsSelected = false;
        OnDeselect?.Invoke();
    }

    protected override void Created() => Object.Get<HitArea>().ClickableWhen =
        () => IsEnabled && !tapToSelect.IsLock && ClickableWhen?.Invoke() != false;

    /// <summary>Deselects on disable, so that pooled objects are reused in a clean state.</summary>
    protected override void Disabled() => Deselect();
}
