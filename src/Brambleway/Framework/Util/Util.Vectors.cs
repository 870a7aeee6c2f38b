using System.Numerics;
using Vesk.Serializable;

namespace Vesk.Util;

public static partial class Util
{
    public static Vector2 ToVector2(this Vector2Int src) => new(src.x, src.y);

    /// <summary>Clockwise, in degrees.</summary>
    public static Vector2 RotateZ(this Vector2 origin, float deltaZ) =>
        Vector2.Transform(origin, Matrix3x2.CreateRotation(float.DegreesToRadians(-deltaZ)));
}
