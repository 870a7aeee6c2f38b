using System.Numerics;
using Engine;

namespace Brambleway;

/// <summary>Hands out the countdowns over furniture that is on its way.</summary>
public sealed class DeliveryProgresses(Pool<DeliveryProgress> pool) : Component
{
    /// <summary>A tap on it is meant for it, whatever stands before the piece.</summary>
    public DeliveryProgress Spawn(SceneObject piece, Vector2 position)
    {
        var progress = pool.Spawn();
        progress.Object.MoveTo(piece);
        (progress.Object.WorldPosition, progress.Object.Depth, progress.Object.Scale) = (position, Selectable.TouchFrontZ, Vector2.One);
        return progress;
    }

    public void Despawn(DeliveryProgress progress) => pool.Despawn(progress);
}
