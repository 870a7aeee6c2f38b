using SkiaSharp;
using static Art.Tone;

namespace Art;

/// <content>The path that guests have worn into the first lawn, from its entrance to the stand.</content>
public static partial class Turf
{
    private const float TrailWidth = 1.8f;

    /// <summary>How far the soft edge of the trail reaches.</summary>
    private const float TrailReach = 1.3f;

    /// <summary>Along the stepping stones, in cells from the back corner of the yard.</summary>
    private static readonly float[] Trail = [12, 27.5f, 11, 24.2f, 8.9f, 22, 7.2f, 20, 5.4f, 18.2f, 3.6f, 16.9f, 2.4f, 15.4f];

    private static readonly SKPoint[] Steps = [.. WalkAlong(Trail, step: .4f)];

    private static readonly SKColor Trampled = Hex("D6D690");

    private static bool IsWorn(int x, int y)
    {
        var tile = SKRect.Create(x - Origin, y - Origin, Tiles.Size, Tiles.Size);
        return Array.Exists(Steps, SKRect.Inflate(tile, TrailReach, TrailReach).Contains);
    }

    /// <summary>Draws the part that lies on a tile, and a little more: as much as the ground of neighbouring tiles overlaps.</summary>
    private static void DrawWorn(Brush brush, int x, int y)
    {
        const float above = .02f, below = .1f;
        using var tile = Square(x - Origin - above, y - Origin - above, Tiles.Size + above + below);
        var corner = Grid.Point(x - Origin, y - Origin);
        brush.At(-corner.X, -corner.Y, 0, 1, () => brush.Inside(tile, () => GroundSnow.OnGround(brush, 0, 0, () =>
        {
            using var trail = Paths.Curve(false, Trail);
            brush.Soft(trail, Trampled.Opacity(.5f), .4f, TrailWidth);
            brush.Soft(trail, Trampled.Opacity(.5f), .35f, TrailWidth * .55f);
        })));
    }

    private static SKPath Square(float x, float y, float side) => Paths.Build(path => path.AddPoly(
        [Grid.Point(x, y), Grid.Point(x + side, y), Grid.Point(x + side, y + side), Grid.Point(x, y + side)], close: true));

    /// <summary>Places along a curve, at equal distances.</summary>
    private static IEnumerable<SKPoint> WalkAlong(float[] xy, float step)
    {
        using var curve = Paths.Curve(false, xy);
        using var measure = new SKPathMeasure(curve);
        for (var along = 0f; along < measure.Length; along += step)
            yield return measure.GetPosition(along);
    }
}
