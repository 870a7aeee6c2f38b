using System.Numerics;

namespace Vesk.Util;

public static partial class Util
{
    /// <summary>Clockwise, in degrees.</summary>
    public static Vector2 RotateZ(this Vector2 origin, float deltaZ) =>
        Vector2.Transform(origin, Matrix3x2.CreateRotation(float.DegreesToRadians(-deltaZ)));
}
