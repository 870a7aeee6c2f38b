using Engine;

namespace Brambleway;

/// <summary>A finger pans the park; two fingers, or the wheel, bring it nearer.</summary>
public sealed class GalleryCamera : Component
{
    private const float Nearest = 3;
    private const float Farthest = 12;

    [Inject] private readonly Fingers fingers = null!;
    [Inject] private readonly Studio studio = null!;

    private Camera camera = null!;
    private int version = -1;

    protected override void Created()
    {
        camera = Object.Get<Camera>();
        Own(fingers.Held.Subscribe(Pan));
        Own(fingers.Pinched.Subscribe(Zoom));
    }

    protected override void Updated(float seconds)
    {
        if (version == Stage.View.Version)
            return;
        version = Stage.View.Version;
        var pixels = Stage.View.Size.Y / (2 * Nearest) * GalleryScene.Unit;
        studio.SetScale(pixels, Stage.View.Size.X / 1124);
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
