/*
 * Draws the tail in one of two ways. A tail that hangs free is a single piece on Bone.Tail, and
 * DrawTail picks its form by breed.Tail. A wrapped tail is split at Skeleton.TailJoint into a root
 * on Bone.Tail and a tip on Bone.TailTip, so that the tip can turn by itself; both draw the same
 * whole tail and cut it to their part. The curves are lists of x and y in turn, from root to tip,
 * and tubes, the plume's rim and the marks are measured along them. A change to a curve therefore
 * moves its marks too.
 */
using System.Numerics;
using SkiaSharp;

namespace Art;

/// <summary>The tail, which turns around its root at (0, 0).</summary>
internal sealed partial class Rig
{
    /// <summary>
    /// One box serves free and wrapped tails, so it must hold both: the plume's middle line climbs
    /// to y = -54, and the crescent reaches left to about x = -48.
    /// </summary>
    private static readonly SKRect TailBounds = new(-72, -68, 62, 40);

    // The middle lines of the tails
    private static readonly float[] LongTail = [0, 0, 13, -3, 22, -14, 22, -27, 23, -38, 31, -44];
    private static readonly float[] ThinTail = [0, 0, 13, -3, 23, -13, 25, -28];
    private static readonly float[] BushyTail = [0, 0, 13, -3, 23, -14, 24, -29, 17, -44];
    private static readonly float[] PlumeTail = [0, 0, 12, 0, 23, -7, 29, -20, 29, -35, 22, -48, 11, -54];
    private static readonly float[] RootOfCurledTail = [-2, 3, 10, -1, 18, -11];
    private static readonly float[] WrappedTail = [-1, -6, 1, 5, -7, 13, -24, 15, -41, 12];
    /// <summary>
    /// Only the marks follow this line. The outline comes from Crescent, so the two must be changed
    /// together.
    /// </summary>
    private static readonly float[] WrappedBushyTail = [0, 0, 2, 10, -10, 15, -26, 15, -43, 8];

    private static readonly float[] PlumeRadii = [4.2f, 5.4f, 7.6f, 10, 11.2f, 10, 6.4f, 1.4f];

    /// <summary>Where the locks of a plume begin and end, as shares of its length.</summary>
    private static readonly float[] PlumeLocks = [0, .32f, .51f, .69f];

    /// <summary>On fur, the root of a long tail has no line.</summary>
    private bool IsRootOnCloth => costumes.Any(costume => costume.CoversHips || costume.Waist != null);

    /// <summary>
    /// Once wrapped, both kinds share the crescent; they differ only when the tail hangs free.
    /// </summary>
    private bool IsBushy => breed.Tail is Tail.Plume or Tail.Bushy;

    private void AddTail()
    {
        if (breed.Tail == Tail.None || posture.IsBehindEdge)
            return;
        // Wrapping is tested first, so a wrapped tail keeps its two parts even when seen from
        // behind.
        if (skeleton.HasWrappedTail)
            AddWrappedTail();
        else if (posture.IsFromBehind)
            AddTailOnRump();
        else
            Add(Bone.Tail, "Tail", TailBounds, DrawTail);
    }

    /// <summary>From behind, a long tail has no line where it leaves the fur of the rump.</summary>
    private void AddTailOnRump()
    {
        // These two forms are drawn around x = 8 and x = 10, so a shift by -9 brings them to the
        // middle of the rump.
        if (breed.Tail is Tail.Nub or Tail.Curl)
            Add(Bone.Tail, "Tail", TailBounds, DrawTail, Skeleton.Place(new(-9, 0)));
        else if (IsRootOnCloth)
            Add(Bone.Tail, "Tail", TailBounds, DrawTail);
        else
            Add(Bone.Tail, "Open tail", TailBounds, pen => pen.Faded(new(-3, 0), new(8, -2), TailBounds, () => DrawTail(pen)));
    }

    /// <summary>The line of the tip lies behind the root and its fill in front, so that no line crosses the joint.</summary>
    private void AddWrappedTail()
    {
        Add(Bone.TailTip, "Tail tip line", TailBounds, pen => pen.Outline(PartOfWrappedTail(isTip: true), breed.Fur));
        Add(Bone.Tail, IsRootOnCloth
            ? MakePiece("Tail root", TailBounds, DrawWrappedRoot)
            : MakePiece("Open tail root", TailBounds, pen =>
                pen.Faded(new(0, -5), new(0, 4), TailBounds, () => DrawWrappedRoot(pen))));
        Add(Bone.TailTip, "Tail tip", TailBounds, pen => pen.Inside(PartOfWrappedTail(isTip: true), () => DrawWrappedTail(pen)));
    }

    private void DrawWrappedRoot(Pen pen)
    {
        using var root = PartOfWrappedTail(isTip: false);
        pen.Inside(root, () => DrawWrappedTail(pen));
        pen.Outline(root, breed.Fur);
    }

    /// <summary>The tail on one side of its joint, with a round end.</summary>
    private SKPath PartOfWrappedTail(bool isTip)
    {
        var joint = Skeleton.TailJoint;
        // The circle around the joint belongs to both parts. They overlap there, and no gap opens
        // when the tip turns. It has to be about as wide as the tail, so it grows with Girth only
        // where the tube does.
        var radius = breed.Tail == Tail.Thin ? 5 : 5.6f * Girth;
        if (IsBushy)
            radius = 9;
        using var tail = IsBushy ? Crescent() : TubeAlong(WrappedTail);
        // The tail runs to the left, so the tip is what lies left of the joint.
        var left = isTip ? joint.X - 100 : joint.X;
        using var side = Paths.Rect(left, -100, 100, 200, 0).With(Paths.Oval(joint.X, joint.Y, radius, radius));
        // The intersection also trims the circle to the tail, so that it doesn't bulge out of the
        // contour.
        return tail.Op(side, SKPathOp.Intersect);
    }

    private void DrawWrappedTail(Pen pen)
    {
        if (IsBushy)
            pen.Part(Crescent(), breed.Fur, () => DrawTailMarks(pen, WrappedBushyTail), shade: 3);
        else
            DrawTube(pen, WrappedTail);
    }

    /// <summary>A bushy tail that lies around the paws, with two notches in the fur of its outer edge.</summary>
    private static SKPath Crescent() => Paths.Build(path =>
    {
        path.MoveTo(1, -8);
        path.CubicTo(3, -2, 9, 3, 9, 10);
        path.CubicTo(9, 16, 5, 20, -2, 21.5f);
        path.CubicTo(-7, 23.5f, -13, 24.5f, -20, 24);
        // First notch: the edge steps 4 back to the right and 3 up before the next lock begins.
        // The second, at x = -34, does the same a little flatter.
        path.QuadTo(-17, 22.5f, -16, 21);
        path.CubicTo(-21, 22.5f, -28, 22.5f, -34, 20);
        path.QuadTo(-31, 19, -30, 17.5f);
        path.CubicTo(-37, 17.5f, -44, 13.5f, -48, 7);
        path.CubicTo(-50, 3.5f, -47, 1, -44, 3);
        // From the tip, the smooth inner edge leads back to the root.
        path.CubicTo(-35, 8.5f, -23, 8, -14, 6.5f);
        path.CubicTo(-8, 5, -7, 0, -7, -6);
        path.QuadTo(-3, -12, 1, -8);
        path.Close();
    });

    private void DrawTail(Pen pen)
    {
        switch (breed.Tail)
        {
            case Tail.Nub:
                DrawNub(pen);
                break;
            case Tail.Curl:
                DrawCurledTail(pen);
                break;
            case Tail.Plume:
                DrawPlume(pen);
                break;
            default:
                DrawTube(pen, breed.Tail switch { Tail.Long => LongTail, Tail.Thin => ThinTail, _ => BushyTail });
                break;
        }
    }

    private void DrawNub(Pen pen)
    {
        // TailFur colours the whole nub, while on longer tails it colours only the tip.
        var radius = breed.Coat == Coat.Curly ? 11 : 8;
        pen.Part(Paths.Fluffy(Paths.Oval(8, -5, radius, radius), 9, .26f), breed.TailFur ?? breed.Fur, shade: 3);
    }

    private void DrawTube(Pen pen, float[] curve) => pen.Part(TubeAlong(curve), breed.Fur, () => DrawTailMarks(pen, curve), shade: 3);

    /// <summary>
    /// The radii run from root to tip. Only the last form follows Girth: at a Girth of 1.3 its root
    /// has a radius of 6.5 instead of 5.
    /// </summary>
    private SKPath TubeAlong(float[] curve) => breed.Tail switch
    {
        Tail.Thin => Fur.Tube(curve, 5.5f, 4.6f, 2.2f),
        Tail.Bushy => Fur.Tube(curve, 5, 9, 12, 11.5f, 6.5f),
        _ => Fur.Tube(curve, 5 * Girth, 4.8f * Girth, 5.4f * Girth),
    };

    /// <summary>
    /// Narrow at its root and fullest at two thirds. Locks overlap towards the tip on its outer side; the inner one is smooth.
    /// </summary>
    private SKPath Plume() => Paths.Build(path =>
    {
        // A positive reach lies on the outer side, a negative one on the inner side. The path goes
        // up the outer side and comes back down the inner one.
        var at = PlumeRim();
        path.MoveTo(at(0, .9f));
        for (var i = 1; i < PlumeLocks.Length; i++)
        {
            var (from, to) = (PlumeLocks[i - 1], PlumeLocks[i]);
            // Each lock shoots past its end and then steps back under itself. The first swells to
            // 1.5 radii at share .355 and returns to .95 at .32, where the second begins.
            path.CubicTo(at(float.Lerp(from, to, .35f), 1.35f), at(to - .05f, 1.55f), at(to + .035f, 1.5f));
            path.QuadTo(at(to + .02f, 1.2f), at(to, .95f));
        }
        path.CubicTo(at(.8f, 1.5f), at(.93f, 1.6f), at(1, 0));
        // The curves meet halfway between their control points, which keeps the inner side free of
        // corners. Shares below 0 are clamped in PlumeRim.
        for (var share = .95f; share > .05f; share -= .1f)
            path.QuadTo(at(share, -.86f), Middle(at(share, -.86f), at(share - .1f, -.86f)));
        path.LineTo(at(0, -.9f));
        path.Close();
    });

    private void DrawPlume(Pen pen)
    {
        pen.Part(Plume(), breed.Fur, () => DrawTailMarks(pen, PlumeTail), shade: 3);
        var at = PlumeRim();
        var thin = pen.OutlineWidth() * .42f;
        var ink = Fur.LineOf(breed.Fur);
        // The first lock is skipped, as it starts at the root and has no notch. From each other
        // notch a tapering crease runs inwards and back towards the root, for example from share
        // .32 to .20.
        foreach (var share in PlumeLocks.AsSpan(1))
        {
            var root = at(share, .94f);
            var middle = at(share - .05f, .72f);
            var end = at(share - .12f, .56f);
            pen.Fill(Fur.Tube([root.X, root.Y, middle.X, middle.Y, end.X, end.Y], thin, thin * .8f, .1f), ink);
        }
    }

    /// <summary>Finds a point by its share of the tail's length and its distance from the middle line, as a share of the radius.</summary>
    private Func<float, float, SKPoint> PlumeRim()
    {
        // The returned function goes on using the measure, so it must not be disposed here. Each
        // call builds a new one; fetch the function once and reuse it.
        var measure = new SKPathMeasure(Paths.Curve(false, PlumeTail));
        var fullness = breed.Snout == Snout.Cat ? 1.12f : 1;
        return (share, reach) =>
        {
            share = Math.Clamp(share, 0, 1);
            measure.GetPositionAndTangent(measure.Length * share, out var at, out var along);
            reach *= Fur.Along(PlumeRadii, share) * fullness;
            // The tangent turned by a quarter gives the direction across. Where the tail runs
            // right, a reach of 10 leads 10 down; where it runs up, 10 to the right.
            return new(at.X - along.Y * reach, at.Y + along.X * reach);
        };
    }

    private static SKPoint Middle(SKPoint a, SKPoint b) => new((a.X + b.X) / 2, (a.Y + b.Y) / 2);

    private void DrawCurledTail(Pen pen)
    {
        var isFluffy = breed.Coat != Coat.Short;
        // Ring and root form one path, so no line parts them. The ring is a full disc; the soft
        // oval and the spiral line make it look curled.
        using var ring = Paths.Oval(10, -14, isFluffy ? 17 : 12.5f, isFluffy ? 18 : 13.5f).With(Fur.Tube(RootOfCurledTail, 6, 7));
        pen.Part(isFluffy ? Coated(ring, 12) : ring, breed.Fur, () => pen.Oval(7, -15, 8, 8, breed.Soft), shade: 3);
        pen.Fill(Fur.Tube([2, -3, 12, -8, 14, -17, 8, -20, 5, -15], .9f, 1, .4f), Fur.LineOf(breed.Fur));
    }

    private void DrawTailMarks(Pen pen, float[] curve)
    {
        // The tuft sits on the last point of the curve. It and the rings are wider than a thin
        // tail, so this is called only from within pen.Part, with the curve of the tail being
        // drawn.
        pen.Fill(Paths.Fluffy(Paths.Oval(curve[^2], curve[^1], 14, 13), 9, .3f), breed.TailFur ?? breed.Fur);
        using var line = Paths.Curve(false, curve);
        using var measure = new SKPathMeasure(line);
        for (var i = 1; breed.Rings && i < 5; i++)
        {
            // The four rings lie at shares .32, .52, .72 and .92, which leaves the root plain.
            measure.GetPositionAndTangent(measure.Length * (i + .6f) / 5, out var at, out var along);
            var across = new Vector2(along.Y, -along.X) * (breed.Tail == Tail.Long ? 6 : 16);
            // Two steps along the tangent bow each ring by 2 units towards the tip.
            var middle = at + along + along;
            pen.Stroke(breed.Mark, 4.6f, at.X - across.X, at.Y - across.Y, middle.X, middle.Y, at.X + across.X, at.Y + across.Y);
        }
    }
}
