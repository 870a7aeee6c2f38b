using SkiaSharp;
using static Art.Tone;

namespace Art;

/// <content>The path between the yards and the woods.</content>
public static partial class Lots
{
    public const float BorderWidth = 1.9f;

    /// <summary>Paths reach so far into a yard: its grass ends at the feet of its fences.</summary>
    private const float Hem = .36f;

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
    /// its front sides. Mirrored, it fits the other two. A round end makes a corner, or closes off where a garden with a path of
    /// its own begins; the others run on into the next path. The first end is the one at the back corner.
    /// A lane comes in through a gap in the kerb.
    /// </summary>
    public static (SKImage Image, SKPoint Pivot) RenderBorder(bool isFront, bool isFirstRound, bool isLastRound, bool hasLane, bool isWinter, float scale) =>
        Finish.Render(SKRect.Inflate(Bounds, 200, 130), scale, canvas =>
        {
            canvas.SaveLayer(Muted);
            var brush = new Brush(canvas);
            var growth = new Growth(canvas, seed: 2);
            var (hem, inner, outer) = isFront ? (Side - Hem, Side, Side + BorderWidth) : (Hem, 0, -BorderWidth);
            SKPoint[] edge = [.. End(0, -1, isFirstRound), .. End(Side, 1, isLastRound).Reverse()];
            using var kerb = Paths.Build(path => path.AddPoly(edge, close: false));
            using var gravel = Paths.Build(path => path.AddPoly([Grid.Point(-.05f, hem), .. edge, Grid.Point(Side + .05f, hem)], close: true));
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
            brush.Inside(gravel, () => Gravel.Fill(canvas, -3, -3, Side + 6, Side + 6));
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

            // A round end bends from the yard's side outwards, around the corner at that place.
            IEnumerable<SKPoint> End(float corner, int way, bool isRound) => Enumerable.Range(0, isRound ? 9 : 1).Select(i =>
            {
                var (sin, cos) = isRound ? MathF.SinCos(i * MathF.PI / 16) : (1, 1);
                return Grid.Point(corner + way * BorderWidth * cos, inner + (outer - inner) * sin);
            });
        });
}
