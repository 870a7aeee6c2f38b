using SkiaSharp;
using static Art.Tone;

namespace Art;

/// <summary>A piece of ground with earth below it, as if lifted out of the park, for pictures of fences and tiles in use.</summary>
internal static class Plot
{
    /// <summary>The height of the earth, in pixels of the drawing.</summary>
    private const float Thickness = 14;

    private static readonly SKColor Earth = Hex("B97F58");

    /// <summary>The polygon between some points of the grid, with round corners.</summary>
    public static SKPath Outline(float round, params SKPoint[] cells) =>
        Paths.Poly(round, [.. cells.Select(static cell => Grid.Point(cell.X, cell.Y)).SelectMany(static at => (float[])[at.X, at.Y])]);

    /// <summary>The turf hangs over the edge.</summary>
    public static void Draw(Pen pen, SKPath outline, SKColor turf)
    {
        const float line = 3.4f, overhang = 6;
        var tuft = turf == GroundSnow.InYard.Snow ? 30 : 15;
        using var hem = Paths.Fluffy(outline, tuft, .5f, .5f);
        pen.At(0, Thickness, 0, 1, () => pen.Line(outline, Earth.Line(), 2 * line));
        for (var drop = Thickness; drop > 0; drop -= 2)
            pen.At(0, drop, 0, 1, () => pen.Fill(outline, Earth.Light(.3f), Earth.Shade(.35f), 0));
        pen.At(0, overhang, 0, 1, () => pen.Line(hem, turf.Line(), line));
        pen.Line(outline, turf.Line(), 2 * line);
        pen.At(0, overhang, 0, 1, () => pen.Fill(hem, turf.Shade(.28f)));
        pen.Fill(outline, turf.Light(.45f), turf, 60);
    }

    /// <summary>Draws a thing whose back corner lies at some place of the grid. Its shadow ends at the edge of the land.</summary>
    public static void Put(Pen pen, Item item, float x, float y, SKPath land, float size = 1)
    {
        var corner = Grid.Point(x, y);
        using var recording = new Recording(item, pen.OutlineScale);
        pen.Inside(land, () => pen.At(corner.X, corner.Y, 0, size, () => recording.DrawShadow(pen.Canvas)));
        pen.At(corner.X, corner.Y, 0, size, () => recording.DrawBody(pen.Canvas));
    }
}
