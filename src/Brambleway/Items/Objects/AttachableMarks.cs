using System.Numerics;
using Engine;

namespace Brambleway;

/// <summary>The pool of seat marks.</summary>
public sealed class AttachableMarks(Pool<AttachableMark> pool) : Component
{
    /// <summary>Over the head of the seated animal.</summary>
    private const float Height = 1.95f;

    /// <summary>
    /// Marks stay upright and readable, however the seat is turned. The place is computed within the piece: while that pops up, its
    /// scale is almost zero, and a point of the world would lie thousands of cells away from the seat.
    /// </summary>
    public AttachableMark Spawn(SceneObject seat, Vector2 shift, FurnitureScriptableDictionary.Value furniture, int slotIndex)
    {
        var mark = pool.Spawn();
        mark.Object.MoveTo(seat);
        mark.Object.Position = Vector2.Transform(
            shift + new Vector2(0, Height), Matrix3x2.CreateRotation(-seat.Rotation * MathF.PI / 180)) / seat.Scale;
        mark.Object.Scale = seat.Scale;
        mark.Object.Rotation = seat.Scale.X < 0 ? seat.Rotation : -seat.Rotation;
        mark.Show(furniture, slotIndex);
        return mark;
    }

    public void Despawn(AttachableMark mark) => pool.Despawn(mark);
}
