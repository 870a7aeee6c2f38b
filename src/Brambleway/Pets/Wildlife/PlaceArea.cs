using Art;
using Engine;

namespace Brambleway;

/// <summary>
/// A place as a camera area. In every window the view can be moved by the same small distance, so the animals stay in its middle.
/// </summary>
public sealed class PlaceArea(Areas.Id id) : CameraArea(id)
{
    /// <summary>Pixels of the painting that the camera never shows: the edges of pictures are soft.</summary>
    private const float Bleed = 4;

    /// <summary>How far the usual view can be moved sideways, in pixels of the painting.</summary>
    private const float Play = 60;

    [Inject] private readonly MainCamera mainCamera = null!;

    public override Area Boundary
    {
        get
        {
            var (least, most) = (Place.Bounds.Width / 2 - Bleed, Place.Reach - Bleed);
            var half = Math.Clamp(mainCamera.Camera.Aspect * Place.ViewHeight / 2 + Play, least, most);
            return Area.Around(Object.WorldPosition, PlaceView.InWorld(2 * half, 2 * Bleed - Place.Bounds.Height));
        }
    }
}
