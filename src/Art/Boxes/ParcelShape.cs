using System.Numerics;

namespace Art;

/// <summary>
/// A parcel's geometry in parallel projection, so that every face and flap is a flat picture under an affine transform.
/// In space, x runs right, y up and z away from the lower left front corner. Results have y downwards, with the origin in
/// the middle of the parcel's base.
/// </summary>
public static class ParcelShape
{
    public const float Width = 560;
    public const float Height = 380;
    public const float Breadth = 400;
    public const float FlapLength = Breadth / 2;
    public const float TapeWidth = 132;

    /// <summary>The angles of the open flaps, in degrees.</summary>
    public const float FrontOpen = 196, BackOpen = 112, LeftOpen = 146, RightOpen = 150;

    public static readonly Vector2 Across = new(1, 0);
    public static readonly Vector2 Away = new(.24f, -.5f);

    public static Matrix3x2 Front => Face(new(0, Height, 0), Vector3.UnitX, -Vector3.UnitY);

    public static Matrix3x2 Side => Face(new(Width, Height, 0), Vector3.UnitZ, -Vector3.UnitY);

    public static Matrix3x2 Top => Face(new(0, Height, Breadth), Vector3.UnitX, -Vector3.UnitZ);

    /// <summary>A plane parallel to the front, with its upper edge at a height.</summary>
    public static Matrix3x2 Upright(float height, float z) => Face(new(0, height, z), Vector3.UnitX, -Vector3.UnitY);

    /// <summary>Flaps are drawn from their hinge downwards; 0 degrees is closed.</summary>
    public static Matrix3x2 FrontFlap(float degrees) => Flap(new(0, Height, 0), Vector3.UnitX, Vector3.UnitZ, degrees);

    public static Matrix3x2 BackFlap(float degrees) => Flap(new(Width, Height, Breadth), -Vector3.UnitX, -Vector3.UnitZ, degrees);

    public static Matrix3x2 LeftFlap(float degrees) => Flap(new(0, Height, Breadth), -Vector3.UnitZ, Vector3.UnitX, degrees);

    public static Matrix3x2 RightFlap(float degrees) => Flap(new(Width, Height, 0), Vector3.UnitZ, -Vector3.UnitX, degrees);

    public static bool ShowsOutside(in Matrix3x2 flap) => flap.GetDeterminant() < 0;

    /// <summary>A point of the seam under the tape.</summary>
    public static Vector2 Seam(float x) => Project(new(x, Height, Breadth / 2));

    private static Vector2 Project(Vector3 point) => Direction(point - new Vector3(Width / 2, 0, Breadth / 2));

    private static Vector2 Direction(Vector3 way) => Across * way.X + Away * way.Z - Vector2.UnitY * way.Y;

    private static Matrix3x2 Flap(Vector3 origin, Vector3 hinge, Vector3 closed, float degrees)
    {
        var (sin, cos) = MathF.SinCos(float.DegreesToRadians(degrees));
        return Face(origin, hinge, closed * cos + Vector3.UnitY * sin);
    }

    private static Matrix3x2 Face(Vector3 origin, Vector3 right, Vector3 down)
    {
        var (u, v) = (Direction(right), Direction(down));
        var at = Project(origin);
        return new(u.X, u.Y, v.X, v.Y, at.X, at.Y);
    }
}
