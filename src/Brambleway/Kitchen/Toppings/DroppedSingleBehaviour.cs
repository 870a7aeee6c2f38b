/*
 * Replaces the base placement with a short fall: the piece starts above the point with extra spin
 * and reaches its place and final tilt together.
 */
using System.Numerics;
using Engine;

namespace Brambleway;

/// <summary>Drops a piece from above onto the tapped point.</summary>
public class DroppedSingleBehaviour(SceneObject particleRoot) : ToppingBehaviour(particleRoot)
{
    private const float DropDuration = .17f;

    /// <summary>
    /// X is the lower bound and Y the upper one, in this range and the next.
    /// </summary>
    private static readonly Vector2 MinMaxDropHeight = new(1.1f, 1.6f);
    private static readonly Vector2 MinMaxRandomRotateZ = new(-70, 70);

    protected override void Place(SceneObject piece, Vector2 at)
    {
        var tilt = Random.Within(MinMaxRandomRotationZ);
        piece.Position = at + new Vector2(0, Random.Within(MinMaxDropHeight));
        // The spin is added to the final tilt, so the piece starts up to 70 degrees from where it
        // comes to rest.
        piece.Rotation = tilt + Random.Within(MinMaxRandomRotateZ);
        piece.MoveYTo(at.Y, DropDuration).By(Easing.InQuad);
        piece.RotateTo(tilt, DropDuration).By(Easing.InQuad);
    }
}
