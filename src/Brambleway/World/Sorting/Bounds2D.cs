using Engine;

namespace Brambleway;

/// <summary>A rectangle in the plane of the screen. Unlike with <see cref="Area.Overlaps"/>, edges that touch intersect.</summary>
public readonly record struct Bounds2D(float MinX, float MinY, float MaxX, float MaxY)
{
    public static implicit operator Bounds2D(Area area) => new(area.Left, area.Bottom, area.Right, area.Top);

    public bool Intersects(Bounds2D other) => other.MaxX >= MinX && other.MinX <= MaxX && other.MaxY >= MinY && other.MinY <= MaxY;

    public override string ToString() => $"Min: ({MinX}, {MinY})  Max: ({MaxX}, {MaxY})";
}
