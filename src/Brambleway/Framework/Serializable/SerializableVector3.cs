using System.Numerics;

namespace Vesk.Serializable;

/// <summary>A position as it is stored in a record.</summary>
public struct SerializableVector3(float x, float y, float z)
{
    public float x = x;
    public float y = y;
    public float z = z;

    public SerializableVector3(Vector2 position)
        : this(position.X, position.Y, 0)
    {
    }

    public SerializableVector3(Vector3 position)
        : this(position.X, position.Y, position.Z)
    {
    }

    public readonly Vector2 ToVector2() => new(x, y);

    public readonly Vector3 ToVector3() => new(x, y, z);
}
