/*
 * Draws the parts from which the round items of 8 by 8 are built, with (4, 4) as their centre. The
 * sum x + y gives depth: above 8 a part lies in front of the centre, below 8 behind it. Ring and
 * Columns take a front flag, so that a caller can paint the back half, then what stands inside,
 * then the front half. Octagon supplies the corners that floors, columns and railing share. Jets
 * paints one frame of moving water for a phase from 0 up to, but not including, 1.
 */
using SkiaSharp;
using static Art.Tone;

namespace Art;

/// <content>Parts of the statue, the fountain and the gazebo.</content>
public static partial class Wildlife
{
    /// <summary>Bushes and roses in a circle, the back half before the statue and the front half after it.</summary>
    private static void Ring(Iso iso, float radius, bool front)
    {
        for (var i = 0; i < 18; i++)
        {
            // Each half starts at its own end of the dividing line, so i = 0 to 8 are kept and 9
            // to 17 skipped. The half step keeps bushes off the line itself: the front runs from
            // -35 to 125 degrees.
            var (sin, cos) = MathF.SinCos((i + .5f) * MathF.Tau / 18 + (front ? -MathF.PI / 4 : MathF.PI * .75f));
            // Reads as (sin + cos > 0) != front.
            if (sin + cos > 0 != front)
                continue;
            var at = new Point3(4 + radius * cos, 4 + radius * sin, .5f);
            iso.Leaves(at.X, at.Y, at.Z, .4f, Hex("84CC66"), seed: i, squash: .8f);
            iso.At(at, () => Flowers.Blossom(iso, i % 3 * 4 - 4, -6, 5.4f, i % 2 == 0 ? Rose : White));
        }
    }

    private static void Jets(Iso iso, float phase)
    {
        var white = SKColors.White.Mix(Water, .2f);
        for (var i = 0; i < 8; i++)
        {
            var (sin, cos) = MathF.SinCos((i + .5f) * MathF.Tau / 8);
            // The upper jets fall from radius .5 to 1.05 and the lower from 1.35 to 2.1, each into
            // the next wider basin.
            Jet((4 + .5f * cos, 4 + .5f * sin, 2.9f), (4 + 1.05f * cos, 4 + 1.05f * sin, 1.8f));
            Jet((4 + 1.35f * cos, 4 + 1.35f * sin, 1.85f), (4 + 2.1f * cos, 4 + 2.1f * sin, .52f));
        }
        iso.At((4, 4, 2.9f), () =>
        {
            // Over the four phases 0, .25, .5 and .75 the height is 34, 40, 34 and 28.
            var height = 34 + 6 * MathF.Sin(phase * MathF.Tau);
            iso.Stroke(white, 6, 0, 0, 0, -height);
            iso.Oval(0, -height - 3, 6.5f, 7, SKColors.White);
            foreach (var side in Paths.Sides)
                iso.Stroke(white, 4, 0, -height, 9 * side, -height - 4, 17 * side, -height + 12, 20 * side, -3);
        });

        void Jet(Point3 from, Point3 to)
        {
            var (start, end) = (iso.Point(from.X, from.Y, from.Z), iso.Point(to.X, to.Y, to.Z));
            using var jet = Paths.Build(path =>
            {
                path.MoveTo(start);
                // The control point stands above the end, so the jet leaves almost level and drops
                // straight down.
                path.QuadTo(end.X, start.Y - 5, end.X, end.Y);
            });
            iso.Line(jet, white.Opacity(.75f), 4);
            using var drops = iso.Paint(SKColors.White, 4);
            // The pattern is 9 + 15 = 24 long, so a phase of 1 would shift it by exactly one
            // period and the loop closes without a jump. The minus sign sends the drops towards
            // the end.
            drops.PathEffect = SKPathEffect.CreateDash([9, 15], -24 * phase);
            iso.Canvas.DrawPath(jet, drops);
            iso.Line(Paths.Oval(end.X, end.Y, 7 + 5 * phase, 3 + 2 * phase), SKColors.White.Opacity(1 - phase * .8f), 1.8f);
        }
    }

    private static Foot Octagon(float radius) => new([.. Enumerable.Range(0, 8).Select(i =>
    {
        // The half step puts corners at 22.5 degrees, 67.5 and so on, four on either side of x + y
        // = 8 and none on it.
        var (sin, cos) = MathF.SinCos((i + .5f) * MathF.Tau / 8);
        return new SKPoint(4 + radius * cos, 4 + radius * sin);
    })]);

    private static void Columns(Iso iso, bool front)
    {
        var points = Octagon(3.2f).Points.Where(point => point.X + point.Y > 8 == front);
        foreach (var point in points.OrderBy(point => point.X + point.Y))
        {
            iso.Drum(point.X, point.Y, .26f, .45f, .16f, White);
            // Shaft, base and capital overlap slightly: the shaft goes from .6 to 4.8, the base
            // ends at .61 and the capital begins at 4.75.
            iso.Drum(point.X, point.Y, .16f, .6f, 4.2f, White);
            iso.Drum(point.X, point.Y, .24f, 4.75f, .16f, White);
        }
    }

    /// <summary>Closes the back of the gazebo, with roses on it.</summary>
    private static void Railing(Iso iso)
    {
        // Sorting by x - y puts the four back corners in order along the edge, so neighbours in
        // the array are joined by three lengths of rail.
        var back = Octagon(3.2f).Points.Where(point => point.X + point.Y < 8).OrderBy(point => point.X - point.Y).ToArray();
        for (var i = 1; i < back.Length; i++)
        {
            var (from, to) = (new Point3(back[i - 1].X, back[i - 1].Y, 1.15f), new Point3(back[i].X, back[i].Y, 1.15f));
            // Posts 0 and 6 are left out because columns stand there.
            for (var post = 1; post < 6; post++)
            {
                var top = from.Toward(to, post / 6f);
                iso.Bar(top with { Z = .45f }, top, .06f, White);
            }
            iso.Bar(from, to, .12f, White);
            iso.Hang(from, to, .12f, 7, k => Flowers.Blossom(iso, 0, 0, 5, k % 2 == 0 ? Rose : Hex("9BD87C")));
        }
    }
}
