using System.Numerics;

namespace Engine;

/// <summary>Distances from the four edges of a rectangle; a single number stands for all of them.</summary>
public readonly record struct Insets(float Left, float Bottom, float Right, float Top)
{
    public Insets(float sides, float ends)
        : this(sides, ends, sides, ends)
    {
    }

    public Vector2 Size => new(Left + Right, Bottom + Top);

    public static implicit operator Insets(float all) => new(all, all, all, all);
}
