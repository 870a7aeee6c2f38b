using Engine;

namespace Brambleway;

/// <summary>A finger pans the park; two fingers, or the wheel, bring it nearer.</summary>
public sealed class GalleryCamera : Component
{
    public const float Nearest = 3;
    private const float Farthest = 12;

    [Inject] private readonly Fingers fingers = null!;

    private Camera camera = null!;

    protected override void Created()
    {
        camera = Object.Get<Camera>();
        Own(fingers.Held.Subscribe(Pan));
        Own(fingers.Pinched.Subscribe(Zoom));
    }

    private void Pan(Finger finger)
    {
        if (!finger.IsOverInterface && fingers.Down.Count == 1)
            Object.Position += camera.WindowToWorld(finger.Previous) - camera.WindowToWorld(finger.Position);
    }

    /// <summary>What lies between the fingers stays there.</summary>
    private void Zoom(Pinch pinch)
    {
        var before = camera.WindowToWorld(pinch.Middle);
        camera.Size = Math.Clamp(camera.Size / pinch.Ratio, Nearest, Farthest);
        Object.Position += before - camera.WindowToWorld(pinch.Middle);
    }
}
