using System.Numerics;
using Engine;

namespace Brambleway;

/// <summary>
/// Shows a ghost. Fences are longer and higher than their cells, so their pictures overlap: there, each takes the taps on its side of the joint.
/// </summary>
public sealed class GhostPicture : Picture
{
    /// <summary>The piece or the ghost that it continues.</summary>
    public Picture? Before { get; set; }

    /// <summary>The ghost that continues it.</summary>
    public GhostPicture? After { get; set; }

    public override bool Covers(Vector2 point)
    {
        var place = Vector2.Transform(point, Object.ToWorld);
        return base.Covers(point) && !Yields(Before, place) && !Yields(After, place);
    }

    /// <summary>Whether the place is nearer to the middle of another picture that is drawn there as well.</summary>
    private bool Yields(Picture? other, Vector2 place) =>
        other != null
        && MathF.Abs(place.X - other.WorldExtent.Middle.X) < MathF.Abs(place.X - WorldExtent.Middle.X)
        && IsDrawnAt(other, other.Object.FromWorld(place));

    private static bool IsDrawnAt(Picture picture, Vector2 point) =>
        picture is GhostPicture ghost ? ghost.IsDrawnAt(point) : picture.Covers(point);

    private bool IsDrawnAt(Vector2 point) => base.Covers(point);
}
