using SkiaSharp;
using static Art.Tone;

namespace Art;

/// <content>What the snow on the first yard shows until the player furnishes it.</content>
public static partial class Turf
{
    /// <summary>The stand, which covers the left of the yard at first, casts no shadow on it.</summary>
    private const float PrintShift = 1.4f;

    /// <summary>How far the lights stand from the edge, so that neither they nor the fence hides the other.</summary>
    private const float LightsBehind = 2.6f, LightsBefore = 2.5f;

    /// <summary>From one post to the next. The last one stands beside the path to the stand.</summary>
    private const float LightsStretch = 3;

    private const float PostHeight = 62;

    private static readonly SKColor Crumb = Hex("FFFFFF");

    /// <summary>From one entrance to another, in cells from the yard's back corner.</summary>
    private static readonly float[] Trail = [26.5f, 12.6f, 23.5f, 13.4f, 21.6f, 16.4f, 20.6f, 19.8f, 17, 22, 13.4f, 23.4f, 12.6f, 26.5f];

    private static readonly float[] PawTrack = [13, -.5f, 13.4f, 2.5f, 16.2f, 4.4f, 19, 4.2f, 20.2f, 6.6f, 18.4f, 8.4f];

    /// <summary>
    /// All of it, apart from the frosted grass along paths and the lights. What paving would cut is left out. The tiles with grass are
    /// given by their back corners.
    /// </summary>
    internal static void DrawWinter(Pen pen, HashSet<(int X, int Y)> lawn)
    {
        const float trailReach = .7f, pawReach = .3f;
        var brush = new Brush(pen.Canvas);
        if (IsWhole(WalkAlong(Trail, trailReach), trailReach))
            DrawTroddenTrail(pen);
        if (IsWhole(WalkAlong(PawTrack, pawReach), pawReach))
            DrawPawTrack(pen, PawTrack);
        if (IsWhole(Pads.SelectMany(static pad => EdgeOf(pad, PrintShift)), pawReach))
            PrintPaw(brush);

        // Tracks begin outside the yard
        bool IsWhole(IEnumerable<SKPoint> places, float reach) => places
            .SelectMany(place => new SKPoint[]
            {
                new(place.X - reach, place.Y), new(place.X + reach, place.Y), new(place.X, place.Y - reach), new(place.X, place.Y + reach),
            })
            .Where(place => place is { X: >= 0 and < Lots.Side, Y: >= 0 and < Lots.Side })
            .All(place => IsLawn((int)place.X + Origin, (int)place.Y + Origin));

        // A tile may begin at any cell
        bool IsLawn(int x, int y) => lawn.Contains((x, y)) || lawn.Contains((x - 1, y)) || lawn.Contains((x, y - 1)) || lawn.Contains((x - 1, y - 1));
    }

    /// <summary>Whether a tile of the first yard has prints, stones or lights on it, so that nothing may grow there.</summary>
    internal static bool IsMarked(int x, int y) => Marked.Overlaps([(x, y), (x + 1, y), (x, y + 1), (x + 1, y + 1)]);

    private static HashSet<(int X, int Y)> Marked => field ??=
    [
        .. Stones.Concat(Lights().SelectMany(static light => light.Places)).Concat(WalkAlong(Trail, step: .7f)).Concat(WalkAlong(PawTrack, step: .7f))
            .Concat(Pads.SelectMany(static pad => EdgeOf(pad, PrintShift)))
            .Select(static place => ((int)place.X + Origin, (int)place.Y + Origin)),
    ];

    /// <summary>Places along a curve, at equal distances.</summary>
    private static IEnumerable<SKPoint> WalkAlong(float[] xy, float step)
    {
        using var curve = Paths.Curve(false, xy);
        using var measure = new SKPathMeasure(curve);
        for (var along = 0f; along < measure.Length; along += step)
            yield return measure.GetPosition(along);
    }

    /// <summary>Places around a pad of the printed paw, in cells from the yard's back corner.</summary>
    private static IEnumerable<SKPoint> EdgeOf((float X, float Y, float Width, float Depth) pad, float shift) => Enumerable.Range(0, 16).Select(i =>
    {
        var (sin, cos) = MathF.SinCos(i * MathF.Tau / 16);
        var (right, down) = (pad.X + shift + cos * pad.Width, pad.Y + Lots.Side / 2f + sin * pad.Depth);
        return new SKPoint(down + right, down - right);
    });

    /// <summary>A stepping stone is higher than the snow, some of which still lies on it.</summary>
    private static void SweepStone(Brush brush, SKPoint at)
    {
        var size = StoneRadius * Grid.Radius * brush.Between(.88f, 1);
        var height = size * Grid.Flatness;
        brush.Oval(at.X + 4, at.Y + 7, size * 1.12f, height * 1.12f, GroundSnow.Edge.Opacity(.7f));
        brush.Oval(at.X, at.Y + 4, size, height, Hex("B9A29A"));
        brush.Oval(at.X, at.Y - 3, size, height, Hex("F3E6DA"));
        brush.Oval(at.X - size * .14f, at.Y - 5.5f, size * .74f, height * .66f, Crumb);
    }

    private static void PrintPaw(Brush brush)
    {
        brush.At(PrintShift * Grid.CellWidth, (Origin + Lots.Side / 2f) * Grid.CellHeight, 0, 1, () =>
        {
            foreach (var pad in Pads)
                PrintPad(brush, pad);
        });
    }

    /// <summary>A pad of a paw in the snow: its far wall lies in the shade, and crumbs of snow lie around it.</summary>
    private static void PrintPad(Brush brush, (float X, float Y, float Width, float Depth) pad)
    {
        var at = new SKPoint(pad.X * Grid.CellWidth, pad.Y * Grid.CellHeight);
        var (rx, ry) = (pad.Width * Grid.CellWidth * .86f, pad.Depth * Grid.CellHeight * .86f);
        using var print = Paths.Oval(at.X, at.Y, rx, ry);
        foreach (var (down, color) in new[] { (5, GroundSnow.Edge.Light(.35f)), (0, Crumb) })
        {
            brush.Seeded(3, () => Brush.Along(print, 13, (x, y, _) =>
            {
                var size = brush.Between(4, 15);
                brush.Oval(x + brush.Between(-5, 5), y + down + brush.Between(-4, 4), size, size * .7f, color);
            }));
        }
        brush.Fill(print, Hex("B4C7E9"));
        brush.Inside(print, () => brush.Fill(Paths.Oval(at.X + 5, at.Y + 11, rx, ry), Hex("D6E2F5"), Hex("E8EFFA")));
    }

    /// <summary>A shallow trough with soft edges, in which many paws have walked.</summary>
    private static void DrawTroddenTrail(Pen pen)
    {
        const float step = .3f;
        var brush = new Brush(pen.Canvas, seed: 6);
        using var trough = Paths.Build(path =>
        {
            foreach (var place in WalkAlong(Trail, step))
            {
                var (at, size) = (Grid.Point(place.X + Origin, place.Y + Origin), brush.Between(32, 50));
                var (x, y) = (at.X + brush.Between(-8, 8), at.Y + brush.Between(-5, 5));
                path.AddOval(new(x - size, y - size * Grid.Flatness, x + size, y + size * Grid.Flatness));
            }
        });
        pen.Soft(trough, GroundSnow.InYard.Hollow, blur: 7);
        DrawPawTrack(pen, Trail);
    }

    /// <summary>Prints that point along a curve, none quite like the last.</summary>
    private static void DrawPawTrack(Pen pen, float[] xy)
    {
        const float step = .66f;
        var brush = new Brush(pen.Canvas, seed: 4);
        using var track = Paths.Curve(false, xy);
        using var measure = new SKPathMeasure(track);
        for (var i = 0; i * step < measure.Length; i++)
        {
            measure.GetPositionAndTangent((i + brush.Between(-.18f, .18f)) * step, out var place, out var along);
            var side = (i % 2 == 0 ? -1 : 1) * brush.Between(.08f, .22f);
            var degrees = MathF.Atan2(along.Y, along.X) * 180 / MathF.PI + 90 + brush.Between(-16, 16);
            GroundSnow.OnGround(pen, place.X - along.Y * side + Origin, place.Y + along.X * side + Origin, () =>
                pen.At(0, 0, degrees, brush.Between(.0044f, .0058f), () => Motifs.Paw(pen, GroundSnow.Edge)));
        }
    }

    /// <summary>
    /// Strings of lights on low posts along the first fences of each corner, where flowers grow in summer. Each stretch between two posts
    /// is a part of its own.
    /// </summary>
    public static IEnumerable<Ornament> Lights() =>
        from corner in Enumerable.Range(0, 4)
        let posts = LightPostsOf(isRight: corner % 2 == 1, isLeft: corner > 1)
        from stretch in posts.Zip(posts.Skip(1)).Index()
        let ends = stretch.Item
        orderby ends.First.X + ends.First.Y + ends.Second.X + ends.Second.Y
        select new Ornament($"Lights{corner}/{stretch.Index}", Between(ends.First, ends.Second), Reach: 120, (brush, _) =>
            DrawLights(brush, Grid.Point(ends.First.X, ends.First.Y), Grid.Point(ends.Second.X, ends.Second.Y)));

    /// <summary>From the end of one side over the corner to the end of the other, in cells from the back corner of the yard.</summary>
    private static SKPoint[] LightPostsOf(bool isRight, bool isLeft)
    {
        var (x, wayX) = isRight ? (Lots.Side - LightsBefore, -1) : (LightsBehind, 1);
        var (y, wayY) = isLeft ? (Lots.Side - LightsBefore, -1) : (LightsBehind, 1);
        return [.. Enumerable.Range(-2, 5).Select(i =>
            new SKPoint(x + wayX * Math.Max(i, 0) * LightsStretch, y + wayY * Math.Max(-i, 0) * LightsStretch))];
    }

    /// <summary>At least one place in each cell of a stretch, and in each behind it: what stands there would hide the tops of the posts.</summary>
    private static SKPoint[] Between(SKPoint from, SKPoint to)
    {
        const int steps = 6;
        const float behind = PostHeight / Grid.CellHeight;
        SKPoint[] feet = [.. Enumerable.Range(0, steps + 1).Select(i => new SKPoint(from.X + (to.X - from.X) * i / steps, from.Y + (to.Y - from.Y) * i / steps))];
        return [.. feet, .. feet.Select(static foot => new SKPoint(foot.X - behind, foot.Y - behind))];
    }

    private static void DrawLights(Brush brush, SKPoint from, SKPoint to)
    {
        foreach (var foot in new[] { from, to }.OrderBy(static foot => foot.Y))
            DrawPost(brush, foot);
        HangLights(brush, from, to);
    }

    private static void DrawPost(Brush brush, SKPoint foot)
    {
        brush.Oval(foot.X + 5, foot.Y + 1, 13, 5, GroundSnow.Edge);
        brush.Stroke(Wood.Line(), 11, foot.X, foot.Y, foot.X, foot.Y - PostHeight);
        brush.Stroke(Wood, 7, foot.X, foot.Y, foot.X, foot.Y - PostHeight);
        brush.Oval(foot.X, foot.Y - PostHeight - 3, 9, 6, Crumb);
        brush.Oval(foot.X, foot.Y + 1, 12, 5, Crumb);
    }

    private static void HangLights(Brush brush, SKPoint from, SKPoint to)
    {
        const float sag = 34;
        SKColor[] colors = [Hex("FFC94F"), Hex("FF9466"), Hex("FFDB78"), Hex("FF8B8B")];
        using var cord = Paths.Build(path =>
        {
            path.MoveTo(from.X, from.Y - PostHeight + 4);
            path.QuadTo((from.X + to.X) / 2, (from.Y + to.Y) / 2 - PostHeight + 4 + 2 * sag, to.X, to.Y - PostHeight + 4);
        });
        brush.Line(cord, Hex("6F9A86"), 4);
        var slope = (to.Y - from.Y) / (to.X - from.X);
        var bulb = 0;
        Brush.Along(cord, 31, (x, y, _) =>
        {
            var color = colors[bulb++ % colors.Length];
            brush.Wash(x, from.Y + (x - from.X) * slope, 26, 12, color, .3f);
            brush.Glow(x, y + 5, 22, color, .6f);
            brush.Oval(x, y + 5, 8, 10, color);
            brush.Oval(x - 2, y + 2, 3.5f, 4.5f, Cream);
        });
    }
}
