namespace Engine;

/// <summary>
/// A point of an element, from (0, 0) lower left to (1, 1) upper right, that lies on the same point of its parent, moved
/// by (Dx, Dy).
/// </summary>
public readonly record struct Pin(float X, float Y, float Dx = 0, float Dy = 0)
{
    public static readonly Pin Left = new(0, .5f);
    public static readonly Pin Right = new(1, .5f);
    public static readonly Pin Top = new(.5f, 1);
    public static readonly Pin Bottom = new(.5f, 0);
}
