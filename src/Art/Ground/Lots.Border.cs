using SkiaSharp;
using static Art.Tone;

namespace Art;

/// <content>The path between the yards and the woods.</content>
public static partial class Lots
{
    public const float BorderWidth = 1.9f;

    /// <summary>
    /// The path outside one side of a yard, whose back corner is the pivot: the right one of its back sides or the left one of
    /// its front sides. Mirrored, it fits the other two. Its ends are round: two of them make a corner, and one alone closes off
    /// where a garden with a path of its own begins.
    /// </summary>
    public static (SKImage Image, SKPoint Pivot) RenderBorder(bool isFront, float scale) =>
        Finish.Render(SKRect.Inflate(Bounds, 200, 130), scale, canvas =>
        {
            var (brush, growth) = (new Brush(canvas), new Growth(canvas, seed: 2));
            var (inner, outer) = isFront ? (Side, Side + BorderWidth) : (0, -BorderWidth);
            SKPoint[] edge = [.. Bend(0, -1), .. Bend(Side, 1).Reverse()];
            using var kerb = Paths.Build(path => path.AddPoly(edge, close: false));
            using var gravel = Paths.Build(path => path.AddPoly(edge, close: true));
            brush.Line(kerb, Hex("3F9260"), 34);
            brush.Inside(gravel, () => Paving.Path.Fill(canvas, -3, -3, Side + 6, Side + 6));
            for (var along = .6f; along < Side; along += brush.Between(1, 2.6f))
                growth.Flagstone(along, (inner + outer) / 2 + brush.Between(-.3f, .3f), brush.Between(.2f, .36f), Hex("FBE8C6"));
            DrawKerb(brush, kerb);

            // From the yard's side outwards, around the corner at that place.
            IEnumerable<SKPoint> Bend(float corner, int way) => Enumerable.Range(0, 9).Select(i =>
            {
                var (sin, cos) = MathF.SinCos(i * MathF.PI / 16);
                return Grid.Point(corner + way * BorderWidth * cos, inner + (outer - inner) * sin);
            });
        });
}
