using System.Numerics;
using Engine;

namespace Brambleway;

/// <summary>
/// Shows a ghost. Fences are higher than their cells, so their pictures overlap: there, the ghost leaves the taps on its side of the joint
/// to the piece that it continues.
/// </summary>
public sealed class GhostPicture : Picture
{
    public Picture? Piece { get; set; }

    public override bool Covers(Vector2 point) => base.Covers(point) && !IsOnPiece(Vector2.Transform(point, Object.ToWorld));

    private bool IsOnPiece(Vector2 place) =>
        Piece != null
        && MathF.Abs(place.X - Piece.WorldExtent.Middle.X) < MathF.Abs(place.X - WorldExtent.Middle.X)
        && Piece.Covers(Piece.Object.FromWorld(place));
}
