/*
 * Computes new vectors, angles and rectangles from the values passed in and leaves those
 * unchanged, so a caller must use the result. The helpers for one axis copy the source and replace
 * that component. Two senses of rotation meet here: ClockAngle measures clockwise from up, while
 * GetUnitVector turns counter-clockwise from up, and the circle and ellipse points
 * counter-clockwise from the right. An angle passed from one to the other has to be converted, as
 * HeadTo2D does with 360 minus the angle.
 */
using System.Numerics;
using Engine;
using Vesk.Serializable;

namespace Vesk.Util;

public static partial class MoreUtil
{
    public static Vector2 RelateX(this Vector2 src, float delta) => src with { X = src.X + delta };

    public static Vector2 RelateY(this Vector2 src, float delta) => src with { Y = src.Y + delta };

    public static Vector3 RelateX(this Vector3 src, float delta) => src with { X = src.X + delta };

    public static Vector3 RelateY(this Vector3 src, float delta) => src with { Y = src.Y + delta };

    public static Vector3 RelateZ(this Vector3 src, float delta) => src with { Z = src.Z + delta };

    public static Vector2Int RelateX(this Vector2Int src, int delta) => src with { x = src.x + delta };

    public static Vector2Int RelateY(this Vector2Int src, int delta) => src with { y = src.y + delta };

    public static Vector2 InverseSignX(this Vector2 src) => src with { X = -src.X };

    public static Vector2 InverseSignY(this Vector2 src) => src with { Y = -src.Y };

    public static Vector3 InverseSignX(this Vector3 src) => src with { X = -src.X };

    public static Vector3 InverseSignY(this Vector3 src) => src with { Y = -src.Y };

    public static Vector3 InverseSignZ(this Vector3 src) => src with { Z = -src.Z };

    public static Vector2 ClampXMin(this Vector2 src, float min) => src with { X = MathF.Max(src.X, min) };

    public static Vector2 ClampYMin(this Vector2 src, float min) => src with { Y = MathF.Max(src.Y, min) };

    public static Vector2 ClampXMax(this Vector2 src, float max) => src with { X = MathF.Min(src.X, max) };

    public static Vector2 ClampYMax(this Vector2 src, float max) => src with { Y = MathF.Min(src.Y, max) };

    /// <summary>Truncated toward zero.</summary>
    public static Vector2Int ToVector2Int(this Vector2 src) => new((int)src.X, (int)src.Y);

    /// <summary>The up vector, rotated counter-clockwise by an angle in degrees.</summary>
    public static Vector2 GetUnitVector(float angle) => Vector2.UnitY.RotateZ(-angle);

    /// <summary>Zero if both are the same point.</summary>
    public static Vector2 GetNormalizedDirVector(Vector2 src, Vector2 target) => src == target ? default : Vector2.Normalize(target - src);

    /// <summary>Degrees clockwise from straight up, which itself is 360.</summary>
    public static float ClockAngle(this Vector2 to)
    {
        // X comes before Y in Atan2, which puts zero at straight up and makes the angle grow
        // clockwise: (1, 0) gives 90.
        var angle = float.RadiansToDegrees(MathF.Atan2(to.X, to.Y));
        // Atan2 gives -180 to 180, and the left half is negative: (-1, 0) turns from -90 into 270.
        // The zero vector gives 360, like straight up.
        return angle > 0 ? angle : angle + 360;
    }

    /// <summary>
    /// With radius 2 and angle 90 the point lies 2 above the source.
    /// </summary>
    public static Vector2 GetPosOnCircle(this Vector2 src, float radius, float angle) => src.GetPosOnEllipse(radius, radius, angle);

    /// <summary>The angle runs counter-clockwise from the right, in degrees.</summary>
    public static Vector2 GetPosOnEllipse(this Vector2 src, float xRadius, float yRadius, float angle) =>
        src + Vector2.UnitX.RotateZ(-angle) * new Vector2(xRadius, yRadius);

    /// <summary>A uniformly distributed point on the sphere around <paramref name="src"/>.</summary>
    public static Vector3 GetRandomCircumferencePos(this Random random, Vector3 src, float radius)
    {
        // An even spread of heights covers a sphere evenly, whereas an even spread of latitudes
        // would crowd the poles. The root below is the radius of the ring at that height: z = .6
        // gives .8.
        var z = random.NextSingle() * 2 - 1;
        return src + new Vector3(GetUnitVector(random.NextSingle() * 360) * MathF.Sqrt(1 - z * z), z) * radius;
    }

    /// <summary>
    /// The boundary holds half extents, which must not be negative. Each axis is cut on its own, so
    /// the direction may change: (8, -4) within (5, 3) becomes (5, -3).
    /// </summary>
    public static Vector2 GetInZeroBaseBoundaryVector(Vector2 boundary, Vector2 target) => Vector2.Clamp(target, -boundary, boundary);

    /// <summary>A target outside is pulled toward the origin, onto the edge of a rectangle of that size around the origin.</summary>
    public static Vector2 GetInBoundaryVector(this Area boundary, Vector2 target)
    {
        // The origin has no direction to scale along, and the division below would end in NaN.
        if (boundary.Contains(target) || target == default)
            return target;

        // The smaller share belongs to the edge met first. For a size of (10, 6) around the
        // origin, the target (10, 3) has shares .5 and 1, and becomes (5, 1.5). An axis where the
        // target is 0 gives infinity, so the other one decides.
        var shares = Vector2.Abs(boundary.Size / 2 / target);
        return target * MathF.Min(shares.X, shares.Y);
    }

    public static Area GetScaleRect(this Area rect, float scaleX, float? scaleY = null) =>
        Area.Around(rect.Middle, rect.Size * new Vector2(scaleX, scaleY ?? scaleX));

    /// <summary>
    /// The delta is for the whole width, half on each side: 10 with a delta of 4 becomes 14, and
    /// each edge moves by 2.
    /// </summary>
    public static Area GetRelativeRect(this Area rect, float deltaWidth, float? deltaHeight = null) =>
        Area.Around(rect.Middle, rect.Size + new Vector2(deltaWidth, deltaHeight ?? deltaWidth));

    /// <summary>The corners as seen from the centre, clockwise from the top left.</summary>
    public static Vector2[] GetPoints(this Area bounds)
    {
        // Half sizes only, so callers add Middle to get real corners.
        var (x, y) = (bounds.Width / 2, bounds.Height / 2);
        return [new(-x, y), new(x, y), new(x, -y), new(-x, -y)];
    }
}
