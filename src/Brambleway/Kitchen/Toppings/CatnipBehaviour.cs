using System.Numerics;
using Engine;

namespace Brambleway;

/// <summary>Sticks sprigs of catnip into the tapped point, leaning outwards.</summary>
public sealed class CatnipBehaviour(SceneObject particleRoot) : AdsToppingBehaviour(particleRoot)
{
    [Inject] private readonly Catnip catnip = null!;

    protected override BonusTopping Stock => catnip;

    protected override void Place(SceneObject piece, Vector2 at) => StickIn(piece, at);
}
