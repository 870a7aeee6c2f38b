using SkiaSharp;
using static Art.Tone;

namespace Art;

/// <content>The path between the yards and the woods.</content>
public static partial class Lots
{
    public const float BorderWidth = 1.9f;

    /// <summary>Paths reach so far into a yard: its grass ends at the feet of its fences.</summary>
    private const float Hem = .36f;

    private const float TaperLength = 5.5f;

    private static SKRect AroundBorder => SKRect.Inflate(Bounds, 250, 150);

    /// <summary>How far inside a garden its outer kerb lies: its stones cover the straight edge of the gravel.</summary>
    private const float GardenKerb = .06f;

    private const float CoveredKerb = .62f;

    /// <summary>The edge of a garden's path that lies in the yard beside it, on the same sides as <see cref="RenderBorder"/>.</summary>
    public static (SKImage Image, SKPoint Pivot) RenderHem(bool isFront, bool isWinter, float scale) => Finish.Render(SKRect.Inflate(Bounds, 40, 30), scale, canvas =>
    {
        var (hem, edge) = isFront ? (Side - Hem, Side + .05f) : (Hem, -.05f);
        if (isWinter)
        {
            using var border = Paths.Build(path => path.AddPoly([Grid.Point(0, edge), Grid.Point(Side, edge)], close: false));
            Spill(new(canvas), border, reach: 15, TroddenGravel);
            return;
        }
        canvas.SaveLayer(Muted);
        using var gravel = Paths.Build(path => path.AddPoly(
            [Grid.Point(0, hem), Grid.Point(Side, hem), Grid.Point(Side, edge), Grid.Point(0, edge)], close: true));
        var brush = new Brush(canvas);
        brush.Inside(gravel, () => Gravel.Fill(canvas, -1, -1, Side + 2, Side + 2));
        canvas.Restore();
    });

    /// <summary>
    /// The path outside one side of a yard, whose back corner is the pivot: the right one of its back sides or the left one of
    /// its front sides. Mirrored, it fits the other two. The first end is the one at the back corner.
    /// A lane comes in through a gap in the kerb.
    /// </summary>
    public static (SKImage Image, SKPoint Pivot) RenderBorder(bool isFront, PathEnd first, PathEnd last, bool hasLane, bool isWinter, float scale) =>
        Finish.Render(AroundBorder, scale, canvas => DrawBorder(canvas, isFront, first, last, hasLane, isWinter));

    /// <summary>Only the tapered ends, to be laid over the kerbs of the gardens.</summary>
    public static (SKImage Image, SKPoint Pivot) RenderTapers(bool isFront, PathEnd first, PathEnd last, bool isWinter, float scale) =>
        Finish.Render(AroundBorder, scale, canvas =>
        {
            using var tapers = Paths.Build(path =>
            {
                foreach (var (end, corner, way) in new[] { (first, 0, -1), (last, Side, 1) })
                {
                    if (end != PathEnd.Tapered)
                        continue;
                    var (near, far) = (corner + way * .05f, corner + way * (TaperLength + 1));
                    var back = isFront ? Side - 1 : -BorderWidth - 1;
                    var front = isFront ? Side + BorderWidth + 1 : 1;
                    path.AddPoly([Grid.Point(near, back), Grid.Point(far, back), Grid.Point(far, front), Grid.Point(near, front)], close: true);
                }
            });
            canvas.ClipPath(tapers, antialias: true);
            DrawBorder(canvas, isFront, first, last, hasLane: false, isWinter);
        });

    private static void DrawBorder(SKCanvas canvas, bool isFront, PathEnd first, PathEnd last, bool hasLane, bool isWinter)
    {
        canvas.SaveLayer(Muted);
        var brush = new Brush(canvas);
        var growth = new Growth(canvas, seed: 2);
        var (hem, inner, outer) = isFront ? (Side - Hem, Side, Side + BorderWidth) : (Hem, 0, -BorderWidth);
        SKPoint[] edge = [.. End(0, -1, first), .. End(Side, 1, last).Reverse()];
        using var kerb = Paths.Build(path => path.AddPoly(edge, close: false));
        using var gravel = Paths.Build(path => path.AddPoly(
            [Grid.Point(-.05f, hem), .. Under(0, -1, first), .. edge, .. Under(Side, 1, last).Reverse(), Grid.Point(Side + .05f, hem)], close: true));
        SKPoint? lane = hasLane ? Grid.Point(StreamAt(isFront ? BorderWidth : Side - BorderWidth), outer) : null;
        if (isWinter)
        {
            canvas.SaveLayer(Trodden);
        }
        else
        {
            canvas.Save();
            if (lane is { } mouth)
                canvas.ClipPath(Paths.Oval(mouth.X, mouth.Y, LaneMouth, LaneMouth * .7f), SKClipOperation.Difference, antialias: true);
            brush.Line(kerb, WoodsGreen.Shade(.15f), 34);
            canvas.Restore();
        }
        brush.Inside(gravel, () => Gravel.Fill(canvas, -6, -6, Side + 12, Side + 12));
        for (var along = .6f; along < Side; along += brush.Between(1, 2.6f))
            growth.Flagstone(along, (inner + outer) / 2 + brush.Between(-.3f, .3f), brush.Between(.2f, .36f), Hex("FBE8C6"));
        if (isWinter)
            canvas.Restore();
        if (hasLane)
            DrawMouth(brush, outer, inner, isWinter);
        if (!isWinter)
            DrawKerb(brush, kerb, lane);
        canvas.Restore();
        if (isWinter)
            DrawBank(brush, kerb, OuterBank, lane);

        // From its tip to the corner at that place
        IEnumerable<SKPoint> End(float corner, int way, PathEnd end) => Enumerable.Range(0, end == PathEnd.Open ? 1 : 9).Select(i =>
        {
            var (sin, cos) = MathF.SinCos(i * MathF.PI / 16);
            return end switch
            {
                PathEnd.Round => Grid.Point(corner + way * BorderWidth * cos, inner + (outer - inner) * sin),
                PathEnd.Tapered => Grid.Point(corner + way * TaperLength * (1 - i / 8f), float.Lerp(Inside(GardenKerb), outer, sin * sin)),
                _ => Grid.Point(corner + way * BorderWidth, outer),
            };
        });

        // Covers the kerb of the garden as far as the two paths lie side by side.
        IEnumerable<SKPoint> Under(float corner, int way, PathEnd end) => end != PathEnd.Tapered
            ? []
            : [Grid.Point(corner + way * .05f, Inside(CoveredKerb)), Grid.Point(corner + way * (TaperLength - 1), Inside(CoveredKerb))];

        float Inside(float depth) => inner - depth * MathF.Sign(outer - inner);
    }

    /// <summary>How a path ends beside the corner of a yard.</summary>
    public enum PathEnd
    {
        /// <summary>Runs on into the next path.</summary>
        Open,

        /// <summary>Bends around the corner.</summary>
        Round,

        /// <summary>Narrows into the path of the garden that begins there.</summary>
        Tapered,
    }
}
