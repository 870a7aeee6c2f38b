using Brambleway;
using Engine;
using Vesk.Event;

namespace Vesk.UI;

/// <summary>A full screen that slides in from the right; see <see cref="Windows.Screen"/>.</summary>
public abstract class Window : ModalOverlay
{
    private const float SlideInSeconds = .46f;
    private const float SlideOutSeconds = .3f;

    [Inject] private readonly CoverSubject coverSubject = null!;

    private SceneObject ownLayer = null!;

    /// <summary>Called when it has finished sliding in.</summary>
    public Action? OnShowComplete { get; set; }

    /// <summary>Its wallpaper, if it has one.</summary>
    public Page? Page => Container as Page;

    private bool HasArrived => IsShowing && !Background.Active;

    public override void Show()
    {
        if (!Container.Active)
            Container.AnchoredPosition = new(Container.Width, 0);
        base.Show();
    }

    protected override void Created()
    {
        base.Created();
        ownLayer = Object.Parent!;
    }

    /// <summary>For this showing, it joins the layer of the overlay that it opens over: dialogs lie in front of windows.</summary>
    protected sealed override void ComeToFront()
    {
        var below = Overlays.Showing.LastOrDefault(overlay => overlay != this && overlay is (Window or Dialog or PopUp or StackablePopUp));
        Object.MoveTo(below?.Object.Parent ?? ownLayer);
        base.ComeToFront();
    }

    protected sealed override void Arrive()
    {
        Container.AnchoredXTo(0, SlideInSeconds).InRealTime().OnEnd(() =>
        {
            Background.Active = false;
            coverSubject.Publish(true);
            OnShowComplete?.Invoke();
        });
    }

    protected sealed override void Leave()
    {
        Background.Active = true;
        coverSubject.Publish(Overlays.Showing.OfType<Window>().Any(static window => window.HasArrived));
        Container.AnchoredXTo(Container.Width, SlideOutSeconds).InRealTime().OnEnd(() => Container.Active = false);
    }

    /// <summary>
    /// True when a window covers the whole screen, so nothing below needs drawing; false when it begins to close, unless there is another
    /// below it.
    /// </summary>
    public sealed class CoverSubject : Subject<bool>;
}
