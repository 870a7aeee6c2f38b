using System.Numerics;
using Art;
using Engine;

namespace Brambleway;

/// <summary>
/// A place as a camera area. In every window the view can be moved by the same small distance, so the animals stay in its middle.
/// </summary>
public sealed class PlaceArea(Areas.Id id) : CameraArea(id)
{
    /// <summary>How far the usual view can be moved sideways, in pixels of the painting.</summary>
    private const float Play = 60;

    [Inject] private readonly MainCamera mainCamera = null!;

    /// <summary>A nearer view than the usual one shows less of the sky: the ground stays clear of the dock.</summary>
    public override Vector2 Home
    {
        get
        {
            var aspect = mainCamera.Camera.Aspect;
            return Object.WorldPosition + PlaceView.InWorld(0, MathF.Max(0, Place.ViewHeight / 2 - Place.SightIn(aspect) / aspect));
        }
    }

    /// <summary>The usual size of the view in a window of this shape.</summary>
    public static float UsualSizeIn(float aspect) => Place.SightIn(aspect) * PlaceView.Unit / aspect;

    public override Area Boundary
    {
        get
        {
            var (least, most) = (Place.Bounds.Width / 2 - Place.Bleed, Place.Reach - Place.Bleed);
            var half = Math.Clamp(Place.SightIn(mainCamera.Camera.Aspect) + Play, least, most);
            return Area.Around(Object.WorldPosition, PlaceView.InWorld(2 * half, 2 * Place.Bleed - Place.Bounds.Height));
        }
    }
}
