/*
 * Carries three floats under the stored names x, y and z; a flat position gets 0 for z.
 */
using System.Numerics;
using Vesk.Util;

namespace Vesk.Serializable;

/// <summary>A position as it is stored in a record.</summary>
[Stored("Vesk.Serializable.SerializableVector3")]
public struct SerializableVector3(float x, float y, float z)
{
    [Stored("x")] public float x = x;
    [Stored("y")] public float y = y;
    [Stored("z")] public float z = z;

    public SerializableVector3(Vector2 position)
        : this(position.X, position.Y, 0)
    {
    }

    public SerializableVector3(Vector3 position)
        : this(position.X, position.Y, position.Z)
    {
    }

    /// <summary>
    /// Drops z: (1, 2, 5) becomes (1, 2).
    /// </summary>
    public readonly Vector2 ToVector2() => new(x, y);
}
