using SkiaSharp;
using static Art.Tone;

namespace Art;

/// <content>The stream and the lane in the country beyond the yards.</content>
public static partial class Lots
{
    /// <summary>How far plants stay away from the middle of the stream, in cells.</summary>
    private const float StreamReach = 2.4f;

    /// <summary>Half the length of the gap in a kerb where a lane joins the path, in pixels of the drawing.</summary>
    private const float LaneMouth = 62;

    /// <summary>Where the stream runs: its bends fit those in the next lot.</summary>
    private static float StreamAt(float y) => 14 + 2.3f * MathF.Sin(y / Side * MathF.Tau) + .8f * MathF.Sin(y / Side * 2 * MathF.Tau);

    private static bool IsInStream(LotProp prop) =>
        MathF.Abs(prop.X - StreamAt(prop.Y)) < StreamReach || MathF.Abs(prop.Cells.MidX - StreamAt(prop.Cells.Bottom)) < StreamReach;

    /// <summary>Whether a lane leaves a lot on its upper right and its lower left side.</summary>
    public static bool HasLane(Zone zone, int lot) => Plantings[zone][lot].HasLane;

    /// <summary>Where a lane of the country meets the outer kerb of a garden; null at most of them.</summary>
    private static SKPoint? LaneAt(int garden)
    {
        var (x, y) = Gardens[garden];
        return y == 0 ? Grid.Point(StreamAt(0), x > 0 ? 0 : Side) : null;
    }

    /// <summary>The ruts of a lane, which fade on the gravel of a path between the given edges.</summary>
    private static void DrawMouth(Brush brush, float from, float to, bool isWinter)
    {
        const int steps = 9;
        var at = At(0);
        brush.Wash(at.X, at.Y, 96, 56, LaneColors(isWinter).Sand, .9f);
        for (var i = 0; i < steps; i++)
        {
            var (start, end) = (At(i), At(i + 1));
            foreach (var side in Paths.Sides)
                brush.Stroke(LaneColors(isWinter).Rut.Opacity(1 - (i + .5f) / steps), 11, start.X + side * 19, start.Y + side * 11, end.X + side * 19, end.Y + side * 11);
        }

        SKPoint At(int step)
        {
            var y = float.Lerp(from, to, (float)step / steps);
            return Grid.Point(StreamAt(y), y);
        }
    }

    private static (SKColor Sand, SKColor Rut) LaneColors(bool isWinter) => isWinter ? (Hex("EFE4DA"), Hex("DACBC0")) : (Hex("EBD9A8"), Hex("D8C08C"));

    /// <summary>On the path of a garden, if a lane ends there.</summary>
    private static void DrawMouthOn(Brush brush, int garden, bool isWinter)
    {
        if (LaneAt(garden) == null)
            return;
        var (edge, inner) = Gardens[garden].X > 0 ? (0, HalfPath) : (Side, Side - HalfPath);
        DrawMouth(brush, edge, inner, isWinter);
    }

    private static bool IsInMouth(SKPoint? lane, float x, float y) => lane is { } mouth && SKPoint.Distance(mouth, new(x, y)) < LaneMouth;

    private static SKPath Course() => Paths.Build(path => path.AddPoly(
        [.. Enumerable.Range(-2, Side * 2 + 5).Select(i => Grid.Point(StreamAt(i / 2f), i / 2f))], close: false));

    /// <summary>A sandy lane with two ruts, on the course of the stream.</summary>
    private static void DrawLane(Brush brush, bool isWinter)
    {
        using var course = Course();
        brush.Line(course, (isWinter ? GroundSnow.InPark.Snow : Growth.Sunny).Opacity(.3f), 150);
        brush.Line(course, isWinter ? Hex("CFC3C4") : Hex("CDB983"), 96);
        brush.Line(course, LaneColors(isWinter).Sand, 84);
        foreach (var side in Paths.Sides)
            brush.At(side * 19, side * 11, 0, 1, () => brush.Line(course, LaneColors(isWinter).Rut, 11));
    }

    private static void DrawStream(Brush brush, bool isFrozen)
    {
        using var course = Course();
        var (bank, deep, water) = isFrozen
            ? (GroundSnow.InPark.Snow.Shade(.1f), Hex("A9CFE6"), Hex("D5EBF7"))
            : (Hex("D9CF94"), Waters.Lake.Shade(.22f), Waters.Lake);
        brush.Line(course, (isFrozen ? GroundSnow.InPark.Snow : Growth.Sunny).Opacity(.35f), 190);
        brush.Line(course, bank, 138);
        brush.Line(course, deep, 112);
        brush.At(0, 5, 0, 1, () => brush.Line(course, water, 98));
        for (var y = .5f; y < Side; y += .8f)
        {
            var at = Grid.Point(StreamAt(y) + brush.Between(-.6f, .6f), y);
            brush.Stroke(White.Opacity(.7f), 4, at.X - 16, at.Y + 8, at.X, at.Y, at.X + 16, at.Y - 8);
            if (brush.Between(0, 1) > .45f)
                continue;
            var side = brush.OneOf(-1.15f, 1.15f);
            var stone = Grid.Point(StreamAt(y) + side, y);
            var size = brush.Between(10, 19);
            brush.Oval(stone.X + 1, stone.Y + 4, size + 1, size * .7f, Wilds.Rock.Shade(.4f));
            brush.Oval(stone.X, stone.Y, size, size * .64f, isFrozen ? White : Wilds.Rock);
        }
    }
}
