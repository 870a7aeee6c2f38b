using System.Numerics;
using Engine;

namespace Brambleway;

/// <summary>Puts a piece on the tapped point at once.</summary>
public sealed class PlaceSingleBehaviour(SceneObject particleRoot) : ToppingBehaviour(particleRoot)
{
    protected override void Place(SceneObject piece, Vector2 at)
    {
        piece.Position = at;
        piece.Rotation = Random.Within(MinMaxRandomRotationZ);
    }
}
