using SkiaSharp;

namespace Art;

/// <summary>
/// Several pieces on the ground, so close together that they fill a picture, while hardly any hides another. Their places are found by
/// moving one after the other at random, always in the same way.
/// </summary>
internal sealed class Arrangement
{
    /// <summary>How much of the picture is ground, as a share of its height.</summary>
    private const float Ground = .68f;

    /// <summary>In a picture of this shape, things stand so close that they need a gap on the screen.</summary>
    private const float Narrowest = 1;

    private const int Attempts = 4;
    private const int Moves = 4000;

    /// <summary>In cells, between two things.</summary>
    private const float Gap = .4f;

    private readonly ArrangedPiece[] things;
    private readonly float shape;

    /// <summary>Of fifty seeds, this one fills the shop's pictures best.</summary>
    private readonly Random random = new(10);

    /// <param name="shape">The width of the picture as a multiple of its height.</param>
    public Arrangement(IReadOnlyList<Item> pieces, float shape)
    {
        // While the window is resized, the things keep their places as long as they fill the picture.
        const float step = .5f, widest = 3;
        this.shape = Math.Clamp(MathF.Round(shape / step) * step, Narrowest, widest);
        things = [.. pieces.Select(static piece => new ArrangedPiece(piece))];
        var best = Enumerable.Range(0, Attempts).Select(_ => Search()).MinBy(static found => found.Cost);
        for (var i = 0; i < things.Length; i++)
            things[i].MoveTo(best.Places[i]);
    }

    /// <summary>The box around all things on the screen.</summary>
    public SKRect Outline
    {
        get
        {
            var outline = things[0].Outline;
            foreach (var thing in things)
                outline.Union(thing.Outline);
            return outline;
        }
    }

    /// <summary>How much larger than in the park the things can be in a picture of this size, of which so much is ground.</summary>
    public float ZoomToFit(float width, float height, float ground)
    {
        var outline = Outline;
        return MathF.Min(MathF.Min(width / outline.Width, height / outline.Height), ground / (outline.Bottom - Back));
    }

    /// <summary>In the order in which they are drawn.</summary>
    public IEnumerable<ArrangedPiece> FromBackToFront()
    {
        var rest = things.ToList();
        while (rest.Count > 0)
        {
            var next = rest.Find(thing => rest.TrueForAll(other => other == thing || !IsBehind(other, thing))) ?? rest[0];
            rest.Remove(next);
            yield return next;
        }
    }

    /// <summary>The top of the ground on which they stand.</summary>
    private float Back
    {
        get
        {
            var back = things[0].Corner.Y;
            foreach (var thing in things)
                back = MathF.Min(back, thing.Corner.Y);
            return back;
        }
    }

    /// <summary>Simulated annealing: at first, it also accepts places that are worse, and moves things far.</summary>
    private (float Cost, SKPoint[] Places) Search()
    {
        var side = MathF.Sqrt(things.Sum(static thing => thing.Cells.Width * thing.Cells.Height)) * 1.5f;
        foreach (var thing in things)
            thing.MoveTo(new(random.NextSingle() * side, random.NextSingle() * side));
        var cost = Cost();
        for (var move = 0; move < Moves; move++)
        {
            var heat = MathF.Pow(1 - (float)move / Moves, 2);
            var (thing, other) = (things[random.Next(things.Length)], things[random.Next(things.Length)]);
            var (from, otherFrom) = (thing.Cells.Location, other.Cells.Location);
            if (random.Next(5) == 0)
            {
                thing.MoveTo(otherFrom);
                other.MoveTo(from);
            }
            else
            {
                var reach = side * (.04f + .6f * heat);
                thing.MoveTo(new(from.X + (random.NextSingle() - .5f) * reach, from.Y + (random.NextSingle() - .5f) * reach));
            }
            var next = Cost();
            if (next < cost || random.NextSingle() < MathF.Exp((cost - next) / (.002f + .12f * heat)))
            {
                cost = next;
                continue;
            }
            other.MoveTo(otherFrom);
            thing.MoveTo(from);
        }
        return (cost, [.. things.Select(static thing => thing.Cells.Location)]);
    }

    /// <summary>Low if the things are large and near each other, and if what is tall stands behind what is low.</summary>
    private float Cost()
    {
        const float costOfHiding = 1.5f, costOfTouching = 1.5f, costOfHeight = .000009f, costOfDistance = .0002f;
        var cost = -2 * MathF.Log(ZoomToFit(shape, 1, Ground));
        var (outline, back) = (Outline, Back);
        var middle = new SKPoint(outline.MidX, outline.MidY);
        foreach (var thing in things)
        {
            cost += (thing.Corner.Y - thing.Outline.Top) * (thing.Corner.Y - back) * costOfHeight;
            cost += SKPoint.Distance(middle, new(thing.Outline.MidX, thing.Outline.MidY)) * costOfDistance;
            var hidden = 0f;
            foreach (var other in things)
            {
                if (other == thing)
                    continue;
                var (x, y) = Overlap(thing.Cells, other.Cells);
                if (x > 0 && y > 0)
                    cost += costOfTouching * (MathF.Min(x, y) + .1f);
                if (!IsBehind(other, thing))
                    hidden += thing.ShareHiddenBy(other, touchingCounts: shape <= Narrowest);
            }

            // Even a little counts: a pole whose foot is hidden seems to stand on the table before it.
            cost += costOfHiding * MathF.Sqrt(hidden);
        }
        return cost;
    }

    /// <summary>In cells; negative if there is a gap between them.</summary>
    private static (float X, float Y) Overlap(SKRect one, SKRect other) => (
        MathF.Min(one.Right, other.Right) - MathF.Max(one.Left, other.Left) + Gap,
        MathF.Min(one.Bottom, other.Bottom) - MathF.Max(one.Top, other.Top) + Gap);

    /// <summary>Whether the other one must be drawn later. Of two that stand side by side, neither must: that could lead in a circle.</summary>
    private static bool IsBehind(ArrangedPiece one, ArrangedPiece other)
    {
        var (isLeft, isRight) = (one.Cells.Right <= other.Cells.Left, other.Cells.Right <= one.Cells.Left);
        var (isAbove, isBelow) = (one.Cells.Bottom <= other.Cells.Top, other.Cells.Bottom <= one.Cells.Top);
        if (isLeft || isAbove || isRight || isBelow)
            return !isRight && !isBelow;
        return one.Cells.MidX + one.Cells.MidY < other.Cells.MidX + other.Cells.MidY;
    }
}
