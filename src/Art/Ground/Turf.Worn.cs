using SkiaSharp;
using static Art.Tone;

namespace Art;

/// <content>What earlier visitors have left on the first lawn: a worn path to the stand, and grass that a blanket has pressed down.</content>
public static partial class Turf
{
    private const float TrailRadius = .95f;

    /// <summary>How far the soft edge of the trail reaches.</summary>
    private const float TrailReach = TrailRadius * 1.3f;

    /// <summary>In cells from the yard's back corner, as all places here.</summary>
    private static readonly SKRect Blanket = SKRect.Create(18.6f, 5.4f, 4.4f, 4.4f);

    /// <summary>Along the stepping stones.</summary>
    private static readonly SKPoint[] Trail = [.. WalkAlong([11.9f, 27, 11, 24.2f, 8.9f, 22, 7.2f, 20, 5.4f, 18.2f, 3.6f, 16.9f, 2.2f, 14.6f], step: .4f)];

    private static readonly SKColor Trampled = Hex("E8CF98");

    private static bool IsWorn(int x, int y)
    {
        var tile = SKRect.Create(x - Origin, y - Origin, Tiles.Size, Tiles.Size);
        return tile.IntersectsWith(Blanket) || Array.Exists(Trail, SKRect.Inflate(tile, TrailReach, TrailReach).Contains);
    }

    /// <summary>Draws the part that lies on a tile, and a little more towards the viewer: there the next tile covers it.</summary>
    private static void DrawWorn(Brush brush, Growth growth, int x, int y)
    {
        const float below = .1f;
        using var tile = Square(x - Origin, y - Origin, Tiles.Size + below);
        var corner = Grid.Point(x - Origin, y - Origin);
        brush.At(-corner.X, -corner.Y, 0, 1, () => brush.Inside(tile, () =>
        {
            foreach (var step in Trail)
            {
                if (SKRect.Inflate(SKRect.Create(x - Origin, y - Origin, Tiles.Size, Tiles.Size), TrailReach, TrailReach).Contains(step))
                    growth.Wash(step.X, step.Y, TrailRadius, Trampled, .5f);
            }
            DrawPressedGrass(brush);
        }));
    }

    /// <summary>Its checks can still be seen. It lay askew, unlike anything that is built here.</summary>
    private static void DrawPressedGrass(Brush brush)
    {
        const int checks = 5;
        const float side = 62;
        GroundSnow.OnGround(brush, Blanket.MidX, Blanket.MidY, () => brush.At(0, 0, 24, .01f, () =>
        {
            const float half = checks * side / 2;
            using var whole = Paths.Rect(-half, -half, 2 * half, 2 * half, 30);
            brush.Soft(whole, Hex("C3E58A"), 9);
            for (var i = 0; i < checks * checks; i += 2)
            {
                using var check = Paths.Rect(i / checks * side - half + 3, i % checks * side - half + 3, side - 6, side - 6, 12);
                brush.Soft(check, Hex("DDF2A6"), 5);
            }
        }));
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
