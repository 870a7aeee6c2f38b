using SkiaSharp;
using static Art.Tone;

namespace Art;

/// <summary>Clover, daisies and worn patches over the summer grass. They repeat so rarely that a yard shows each once.</summary>
public static class Turf
{
    public const int Period = 3 * Floor.Period;

    /// <summary>The patches are placed from the back corner of the first yard, which lies at this cell.</summary>
    private const int Origin = -12;

    /// <summary>Below this scale whole yards are painted, and one cached picture is faster than drawing the patches.</summary>
    private const float FarScale = .5f;

    private static readonly SKRect Repeat = new(0, 0, Period * Grid.CellWidth, Period * Grid.CellHeight);
    private static readonly Lazy<SKPicture> Patches = new(() => Record(SKRect.Create(-1200, -200, 2400, 1500), DrawPatches));

    private static readonly Lazy<SKShader> Far = new(() =>
    {
        using var picture = Record(Repeat, canvas => DrawPeriods(canvas, 0, 0));
        return picture.ToShader(SKShaderTileMode.Repeat, SKShaderTileMode.Repeat, SKFilterMode.Nearest, Repeat);
    });

    /// <summary>Covers an area no larger than a period, on a canvas whose (0, 0) is the back corner of the cell (0, 0).</summary>
    public static void Cover(SKCanvas canvas, SKPath area, float x, float y)
    {
        if (canvas.TotalMatrix.ScaleX < FarScale)
        {
            using var paint = new SKPaint { IsAntialias = true, Shader = Far.Value };
            canvas.DrawPath(area, paint);
            return;
        }
        new Pen(canvas).Inside(area, () => DrawPeriods(canvas, (int)MathF.Floor(x / Period), (int)MathF.Floor(y / Period)));
    }

    private static void DrawPeriods(SKCanvas canvas, int column, int row)
    {
        for (var i = 0; i < 16; i++)
            canvas.DrawPicture(Patches.Value, Grid.Point(Origin + (column + i / 4 - 1) * Period, Origin + (row + i % 4 - 1) * Period));
    }

    private static SKPicture Record(SKRect bounds, Action<SKCanvas> draw)
    {
        using var recorder = new SKPictureRecorder();
        draw(recorder.BeginRecording(bounds, useRTree: true));
        return recorder.EndRecording();
    }

    private static void DrawPatches(SKCanvas canvas)
    {
        var growth = new Growth(canvas, seed: 3);
        foreach (var (x, y, radius) in new[] { (13f, 13f, 8f), (6, 18, 5), (20, 9, 4) })
            growth.Wash(x, y, radius, Growth.Sunny, .5f);
        foreach (var (x, y, radius) in new[] { (3f, 4f, 6f), (22, 21, 5.5f), (14, 3, 5), (15, 22, 3.5f), (2, 11, 4), (22, 14, 3.5f) })
            growth.Wash(x, y, radius, Growth.Lush, .36f);
        for (var i = 0; i < 36; i++)
            growth.Tufts(2 + i % 6 * 4, 2 + i / 6 * 4, 2.2f, 2 + i * 5 % 4);

        // In front of the stand's first place, and on the way there.
        foreach (var (x, y, radius) in new[] { (4.4f, 17.2f, 1.5f), (6.8f, 18.2f, 1.1f), (9.2f, 19.8f, .8f), (11, 21.8f, .7f), (14.5f, 10.5f, .9f) })
            growth.Wear(x, y, radius);
        foreach (var (x, y, radius) in new[]
            { (4.5f, 3.6f, 1.5f), (6.6f, 3, .8f), (19.6f, 20, 1.5f), (17.6f, 21, .8f), (10, 8.6f, 1.1f), (18.5f, 12, 1.2f), (19.6f, 13.6f, .6f) })
        {
            growth.Clover(x, y, radius);
        }
        foreach (var (x, y, radius) in new[]
            { (3.2f, 7.6f, 1.3f), (13, 16.6f, 1.3f), (14.8f, 17.2f, .7f), (12.5f, 4, 1.4f), (14.4f, 5, .7f), (22.3f, 17, 1.1f), (20, 5, 1) })
        {
            growth.Blossoms(x, y, radius, White);
        }
        foreach (var (x, y, radius) in new[] { (8f, 6f, .7f), (15.2f, 22, 1), (17, 16, .55f), (16.6f, 7.6f, .8f), (3.5f, 21.5f, 1) })
            growth.Blossoms(x, y, radius, Hex("FFE272"), Hex("FFE272"), White);
        foreach (var (x, y, radius) in new[] { (22.4f, 22.6f, .9f), (10.4f, 12.6f, .6f), (9.4f, 2.8f, .7f) })
            growth.Blossoms(x, y, radius, Pink, White);
    }
}
