/*
 * Turns each finger of the given stream into an event with the object under it for the main and
 * the interface camera. The subscription starts in the constructor and lasts until Dispose.
 */
using Engine;

namespace Vesk.Event;

/// <summary>Publishes fingers together with what the two cameras of the play scene show under them.</summary>
public abstract class TouchSubject : Subject<TouchSubject.Event>, IDisposable
{
    private readonly Fingers fingers;
    private readonly Camera mainCamera;
    private readonly Camera uiCamera;
    private readonly IDisposable listening;

    private protected TouchSubject(R3.Observable<Finger> touches, Fingers fingers, Camera mainCamera, Camera uiCamera)
    {
        this.fingers = fingers;
        this.mainCamera = mainCamera;
        this.uiCamera = uiCamera;
        // Comes last because OnTouch needs the fields above, even if a touch arrives during the
        // subscription.
        listening = touches.Subscribe(OnTouch);
    }

    public void Dispose() => listening.Dispose();

    private void OnTouch(Finger finger) => Publish(new(Nearest(mainCamera, finger), Nearest(uiCamera, finger), finger));

    /// <summary>
    /// Takes the first area listed at the finger's position; an empty list gives null.
    /// </summary>
    private SceneObject? Nearest(Camera camera, Finger finger) =>
        fingers.AreasAt(camera, finger.Position) is [var nearest, ..] ? nearest.Object : null;

    public readonly record struct Event(SceneObject? OverlapMainCamObj, SceneObject? OverlapUICamObj, Finger Finger);
}
