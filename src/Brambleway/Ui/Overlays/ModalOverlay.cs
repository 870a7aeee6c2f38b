using Brambleway;
using Engine;
using SkiaSharp;

namespace Vesk.UI;

/// <summary>
/// An overlay that dims the park and usually pauses game time. A subclass returns its tree from <see cref="Build"/> and fills it in
/// <see cref="OnShow"/>.
/// </summary>
public abstract class ModalOverlay : Overlay
{
    /// <summary>Called each time that it begins to appear.</summary>
    public Action? OnShow { get; set; }

    /// <summary>Called each time that it begins to close.</summary>
    public Action? OnHide { get; set; }

    /// <summary>The colour that dims the park.</summary>
    public SKColor Veil
    {
        get => Background.Veil;
        set => Background.Veil = value;
    }

    protected Dimmer Background { get; } = new("Background");

    protected Element Container { get; private set; } = null!;

    /// <summary>Whether game time is paused while it is open.</summary>
    protected virtual bool StopsTime => true;

    /// <summary>Whether <see cref="OnHide"/> runs while the container is still on.</summary>
    protected virtual bool CallsOnHideFirst => false;

    public override void Show()
    {
        base.Show();
        if (StopsTime)
            Stage.Clocks.Hold(this);
        ComeToFront();
        Background.FadeIn();
        DimOnlyTopOverlay();
        Container.Active = Container.IsTouchable = true;
        Arrive();
        OnShow?.Invoke();
    }

    public override void Hide()
    {
        base.Hide();
        Background.FadeOut();
        DimOnlyTopOverlay();
        Stage.Clocks.Release(this);

        // Otherwise a double click would also close the overlay below.
        Container.IsTouchable = false;
        if (CallsOnHideFirst)
            OnHide?.Invoke();
        if (!IsShowing)
            Leave();
        if (!CallsOnHideFirst)
            OnHide?.Invoke();
    }

    protected override void Destroyed()
    {
        base.Destroyed();
        Overlays.CoverChanged -= OnCoverChange;
        Stage.Clocks.Release(this);
    }

    /// <summary>Builds the overlay's tree. Injected members are available by then.</summary>
    protected abstract Element Build();

    protected virtual void ComeToFront() => Object.SiblingIndex = int.MaxValue;

    protected virtual void Arrive() { }

    protected virtual void Leave() => Container.Active = false;

    protected override void Created()
    {
        Container = Build();
        Object.Add(Background);
        Object.Add(Container);
        Overlays.CoverChanged += OnCoverChange;
    }

    /// <summary>Hides only now, so that its children are created with the rest of the scene.</summary>
    protected override void FirstFrame()
    {
        if (!IsShowing)
            Background.Active = Container.Active = false;
    }

    private void OnCoverChange()
    {
        if (Overlays.Top == this)
            DimOnlyTopOverlay();
    }

    /// <summary>
    /// Only the top overlay dims the background. A dialog, a reward or what covers the game hides the dialogs below it, which would
    /// stick out from behind it or show through.
    /// </summary>
    private void DimOnlyTopOverlay()
    {
        var top = Overlays.Top;
        foreach (var modal in Overlays.Showing.OfType<ModalOverlay>())
        {
            modal.Background.FadeTo(modal == top ? 1 : 0, Dimmer.FadeSeconds).InRealTime();
            if (modal is Dialog)
                modal.Container.Opacity = !Overlays.IsCovered && (modal == top || top is not (Dialog or PopUp)) ? 1 : 0;
        }
    }
}
