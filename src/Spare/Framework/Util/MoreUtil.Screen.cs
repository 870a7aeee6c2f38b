using System.Numerics;
using Engine;

namespace Vesk.Util;

public static partial class MoreUtil
{
    public static bool IsScreenNarrow(this Camera? camera) => camera?.Aspect < 1;

    public static bool IsScreenWide(this Camera? camera) => camera?.Aspect > 1;

    public static bool IsScreenSquare(this Camera? camera) => camera?.Aspect == 1;

    /// <summary>What the camera shows, around the origin and without the paddings. <see cref="Camera.Sight"/> lies in the world.</summary>
    public static Area GetWorldBoundary(this Camera cam, float paddingTop, float paddingBottom, float paddingRight, float paddingLeft)
    {
        var half = cam.Sight.Size / 2;
        return new(paddingLeft - half.X, paddingBottom - half.Y, half.X - paddingRight, half.Y - paddingTop);
    }

    /// <summary>A corner on the right or the top edge of the screen counts as outside.</summary>
    public static int CountCornersVisible(this Element rect, Camera camera)
    {
        var sight = camera.Sight;
        return rect.Area.GetPoints()
            .Select(corner => Vector2.Transform(rect.Area.Middle + corner, rect.ToWorld))
            .Count(corner => sight.Contains(corner) && corner.X < sight.Right && corner.Y < sight.Top);
    }

    public static bool IsFullyVisible(this Element rect, Camera camera) => rect.CountCornersVisible(camera) == 4;

    public static bool IsVisible(this Element rect, Camera camera) => rect.CountCornersVisible(camera) > 0;
}
