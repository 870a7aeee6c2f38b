using System.Numerics;
using Engine;

namespace Brambleway;

/// <summary>Sticks a piece into the tapped point, leaning outwards.</summary>
public sealed class YAxisPivotPlaceBehaviour(SceneObject particleRoot) : ToppingBehaviour(particleRoot)
{
    protected override void Place(SceneObject piece, Vector2 at) => StickIn(piece, at);
}
