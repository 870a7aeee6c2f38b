using Engine;

namespace Vesk.Event;

/// <summary>Published every frame for each finger that is down.</summary>
public sealed class FingerSetSubject(
    Fingers fingers, [Inject("MainCamera")] Camera mainCamera, [Inject("UICamera")] Camera uiCamera)
    : TouchSubject(fingers.Held, fingers, mainCamera, uiCamera);
