using Brambleway;
using Engine;

namespace Vesk.UI;

/// <summary>
/// An overlay before a dimmed park, in which time stands still. A feature writes its <see cref="Build"/> as a tree, and
/// fills it when <see cref="OnShow"/> is called.
/// </summary>
public abstract class ModalOverlay : Overlay
{
    /// <summary>Called each time that it begins to appear.</summary>
    public Action? OnShow { get; set; }

    /// <summary>Called each time that it begins to go.</summary>
    public Action? OnHide { get; set; }

    protected Dimmer Background { get; } = new("Background");

    protected Element Container { get; private set; } = null!;

    /// <summary>Whether <see cref="OnHide"/> runs while the container is still on.</summary>
    protected virtual bool CallsOnHideFirst => false;

    public override void Show()
    {
        base.Show();
        Stage.Clocks.GameSpeed = 0;
        ComeToFront();
        Background.Fall();
        ShadeOnce();
        Container.Active = Container.IsTouchable = true;
        Arrive();
        OnShow?.Invoke();
    }

    /// <summary>The park goes on, whatever else is still open.</summary>
    public override void Hide()
    {
        base.Hide();
        Background.Lift();
        ShadeOnce();
        Stage.Clocks.GameSpeed = 1;

        // Otherwise a double click would also close the overlay below.
        Container.IsTouchable = false;
        if (CallsOnHideFirst)
            OnHide?.Invoke();
        if (!IsShowing)
            Leave();
        if (!CallsOnHideFirst)
            OnHide?.Invoke();
    }

    /// <summary>What the player sees. The members that the container fills are filled.</summary>
    protected abstract Element Build();

    protected virtual void ComeToFront() => Object.SiblingIndex = int.MaxValue;

    protected virtual void Arrive() { }

    protected virtual void Leave() => Container.Active = false;

    protected override void Created()
    {
        Container = Build();
        Object.Add(Background);
        Object.Add(Container);
    }

    /// <summary>Not earlier: what is inside wants to be created with everything else.</summary>
    protected override void FirstFrame()
    {
        if (!IsShowing)
            Background.Active = Container.Active = false;
    }

    /// <summary>Only the top overlay dims the background.</summary>
    private void ShadeOnce()
    {
        var top = Overlays.Showing.LastOrDefault();
        foreach (var modal in Overlays.Showing.OfType<ModalOverlay>())
            modal.Background.FadeTo(modal == top ? 1 : 0, Dimmer.FadeSeconds).InRealTime();
    }
}
