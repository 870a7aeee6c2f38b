using Brambleway;
using Engine;

namespace Vesk.Touch;

/// <summary>One way to move the camera over the park by hand.</summary>
public abstract class CameraGesture : Component
{
    [Inject] private readonly MainCamera mainCamera = null!;
    [Inject] private readonly TouchController touchController = null!;

    public abstract bool IsLock { get; }

    protected MainCamera MainCamera => mainCamera;

    protected TouchController TouchController => touchController;

    /// <summary>True while it is locked or the camera is moving by itself.</summary>
    protected bool IsResting => IsLock || mainCamera.IsGliding;

    /// <summary>The share of the remaining distance that exponential smoothing at this rate covers in one frame.</summary>
    protected static float ShareOf(float speed, float seconds) => 1 - MathF.Exp(-speed * seconds);
}
