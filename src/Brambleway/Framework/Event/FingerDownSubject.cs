using Engine;

namespace Vesk.Event;

/// <summary>Published when a finger comes down, also on the interface.</summary>
public sealed class FingerDownSubject(
    Fingers fingers, [Inject("MainCamera")] Camera mainCamera, [Inject("UICamera")] Camera uiCamera)
    : TouchSubject(fingers.Pressed, fingers, mainCamera, uiCamera);
