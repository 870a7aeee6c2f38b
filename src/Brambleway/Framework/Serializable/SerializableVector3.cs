using System.Numerics;

namespace Vesk.Serializable;

/// <summary>A position as it is stored in a record.</summary>
public struct SerializableVector3(Vector2 position)
{
    public float x = position.X;
    public float y = position.Y;
    public float z;

    public readonly Vector2 ToVector2() => new(x, y);
}
