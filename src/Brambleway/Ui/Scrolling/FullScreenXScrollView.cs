using Engine;
using Vesk.Event;

namespace Vesk.UI;

/// <summary>A row of full-screen stations, scrolled by any drag that does not begin on the interface.</summary>
public sealed class FullScreenXScrollView : XScrollView
{
    [Inject] private readonly Fingers fingers = null!;
    [Inject] private readonly FingerDownSubject fingerDownSubject = null!;
    [Inject] private readonly FingerUpSubject fingerUpSubject = null!;
    [Inject("UICamera")] private readonly Camera uiCamera = null!;

    public FullScreenXScrollView() => SwipeThreshold = .2f;

    protected override IReadOnlyList<SceneObject> Things => Container.Children;

    protected override void Created()
    {
        base.Created();
        Own(fingerDownSubject.Stream.Subscribe(touch => Begin(touch.Finger)));
        Own(fingerUpSubject.Stream.Subscribe(_ => EndDrag()));
        Own(fingers.Held.Subscribe(Follow));
    }

    private void Begin(Finger finger)
    {
        if (IsEnabled && !finger.IsOverInterface)
            BeginDrag();
    }

    private void Follow(Finger finger)
    {
        if (IsDragged && finger == fingers.Down[0])
            Drag(uiCamera.WindowToWorld(finger.Position) - uiCamera.WindowToWorld(finger.Previous));
    }
}
