/*
 * Ties a drawable piece to a bone and settles, for the current expression, motion and phase,
 * whether it shows and with which matrix it is placed.
 */
using System.Numerics;

namespace Art;

/// <summary>A piece on a bone. Pieces of the face show only with their expression.</summary>
internal sealed record Attachment(Piece Piece, Bone Bone)
{
    public Matrix3x2 Place { get; init; } = Matrix3x2.Identity;
    public Eyes? Eyes { get; init; }
    public Mouth? Mouth { get; init; }
    public bool? IsInAir { get; init; }
    public Thing? Thing { get; init; }
    public int Copy { get; init; }

    /// <summary>
    /// A null condition matches every state, so a piece with none set shows. A hop of exactly .2
    /// still counts as on the ground.
    /// </summary>
    public bool IsShown(Eyes eyes, Mouth mouth, in Motion motion) =>
        (Eyes ?? eyes) == eyes && (Mouth ?? mouth) == mouth && (IsInAir == null || IsInAir == motion.Hop > .2f);

    public Matrix3x2 PlaceAt(float phase)
    {
        if (Thing is not { } thing)
            return Place;
        var size = thing.Size.At(phase);
        // The half step spreads copies evenly: with 4 copies, phase 0 puts copy 0 at .125 and copy
        // 1 at .375.
        if (thing.Copies > 0)
            return Flight(thing, (phase * thing.Rate + (Copy + .5f) / thing.Copies) % 1, size);
        return size < .01f ? default : Skeleton.Place(thing.At.PointAt(phase), thing.Turn.At(phase), size, size);
    }

    private Matrix3x2 Flight(Thing thing, float share, float size)
    {
        var (from, to) = (new Vector2(thing.At[0], thing.At[1]), new Vector2(thing.At[2], thing.At[3]));
        var arch = MathF.Sin(share * MathF.PI);
        var scatter = Copy % 2 == 0 ? 1 : .55f;
        // The arch is zero at both ends of the flight, so a copy grows in and shrinks away before
        // its share wraps to 0.
        size *= MathF.Min(1, arch * 2.2f) * (.7f + .4f * share);
        return size < .01f
            ? default
            : Skeleton.Place(
                Vector2.Lerp(from, to, share) - new Vector2(0, arch * thing.Arch * scatter), thing.Turn.At(share), size, size);
    }
}
