using System.Numerics;
using Engine;

namespace Brambleway;

/// <summary>The pool of seat marks.</summary>
public sealed class AttachableMarks(Pool<AttachableMark> pool) : Component
{
    /// <summary>Over the head of the seated animal.</summary>
    private const float Height = 1.95f;

    /// <summary>Marks stay upright and readable, however the seat is turned.</summary>
    public AttachableMark Spawn(SceneObject seat, Vector2 shift, FurnitureScriptableDictionary.Value furniture, int slotIndex)
    {
        var mark = pool.Spawn();
        mark.Object.MoveTo(seat);
        mark.Object.WorldPosition = seat.WorldPosition + shift + new Vector2(0, Height);
        mark.Object.Scale = seat.Scale;
        mark.Object.Rotation = -seat.Rotation;
        mark.Show(furniture, slotIndex);
        return mark;
    }

    public void Despawn(AttachableMark mark) => pool.Despawn(mark);
}
