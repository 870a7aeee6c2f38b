using SkiaSharp;

namespace Art;

/// <summary>
/// A pattern that covers the ground. It belongs to the place and not to the tile: it runs on from one tile to the next,
/// and repeats only after eight cells. A cell is 100 wide for the drawing.
/// </summary>
public sealed class Floor
{
    public const int Period = 8;

    /// <summary>The side of a period, in the units of the drawing.</summary>
    public const int Length = 100 * Period;

    private readonly Action<Pen, Random>[] layers;
    private readonly Lazy<SKShader> pattern;

    public Floor(SKColor ground, params Action<Pen, Random>[] layers)
    {
        Ground = ground;
        this.layers = layers;
        pattern = new(Record);
    }

    /// <summary>The colour below the pattern.</summary>
    public SKColor Ground { get; }

    /// <summary>Whether the patches of the <see cref="Turf"/> lie over the pattern.</summary>
    public bool HasTurf { get; init; }

    /// <summary>Whether snow stays on it. Paving is swept, so that the player sees the floor.</summary>
    public bool HoldsSnow { get => field || Swept != null; init; }

    /// <summary>Whether flowers look out of its snow, so that the player can tell it from plain grass.</summary>
    public bool BloomsInSnow { get; init; }

    /// <summary>The stones or boards that are swept although snow lies between them.</summary>
    public Floor? Swept { get; init; }

    /// <summary>The place of a cell within the period.</summary>
    public static int PhaseOf(int cell) => (cell % Period + Period) % Period;

    /// <summary>Fills some cells of a canvas whose (0, 0) is the back corner of the cell (0, 0).</summary>
    public void Fill(SKCanvas canvas, float x, float y, float width, float depth)
    {
        // Neighbours overlap a little, so that no seam shows between them.
        const float over = .02f;
        var left = x - over;
        var top = y - over;
        var right = x + width + over;
        var bottom = y + depth + over;
        using var area = Paths.Build(path => path.AddPoly(
            [Grid.Point(left, top), Grid.Point(right, top), Grid.Point(right, bottom), Grid.Point(left, bottom)],
            close: true));
        using var paint = new SKPaint { IsAntialias = true, Shader = pattern.Value };
        canvas.DrawPath(area, paint);
        if (HasTurf)
            Turf.Cover(canvas, (int)x, (int)y, width, depth);
    }

    /// <summary>On the screen the pattern repeats in a rectangle, which holds two periods.</summary>
    private SKShader Record()
    {
        var area = new SKRect(0, 0, Period * Grid.CellWidth, Period * Grid.CellHeight);
        using var recorder = new SKPictureRecorder();
        var canvas = recorder.BeginRecording(area);
        canvas.Clear(Ground);
        for (var i = 0; i < 25; i++)
            DrawPeriod(canvas, i / 5 - 2, i % 5 - 2);
        using var picture = recorder.EndRecording();

        // The pattern is drawn at the scale of the canvas: smoothing would change nothing and take three times as long.
        return picture.ToShader(SKShaderTileMode.Repeat, SKShaderTileMode.Repeat, SKFilterMode.Nearest, area);
    }

    private void DrawPeriod(SKCanvas canvas, int column, int row)
    {
        var corner = Grid.Point(column * Period, row * Period);
        canvas.Save();
        canvas.Concat(new SKMatrix(
            Grid.CellWidth / 200, -Grid.CellWidth / 200, corner.X,
            Grid.CellHeight / 200, Grid.CellHeight / 200, corner.Y,
            0, 0, 1));
        if (!canvas.QuickReject(new SKRect(-100, -100, Length + 100, Length + 100)))
        {
            var pen = new Pen(canvas);
            var random = new Random(49);
            foreach (var layer in layers)
                layer(pen, random);
        }
        canvas.Restore();
    }
}
