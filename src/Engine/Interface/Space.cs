using System.Numerics;

namespace Engine;

/// <summary>An empty place in a row or column.</summary>
public sealed class Space(float size = 0) : Element("Space")
{
    protected override Vector2 Measure(float room) => new(size);
}
