using SkiaSharp;

namespace Art;

/// <summary>A piece that an <see cref="Arrangement"/> moves over the ground.</summary>
internal sealed class ArrangedPiece
{
    /// <summary>Of the drawing, for one of the silhouette.</summary>
    private const float Pixel = 12;

    /// <summary>From where to where it reaches in each row of pixels. What can be seen through its openings counts as hidden.</summary>
    private readonly (int Left, int Right)[] rows;

    /// <summary>The same with a pixel more on every side.</summary>
    private readonly (int Left, int Right)[] surroundings;
    private readonly int area;
    private readonly SKRect reach;
    private readonly Item piece;

    public ArrangedPiece(Item piece)
    {
        this.piece = piece;
        using var recording = new Recording(piece);
        var (image, pivot) = recording.Render(1 / Pixel, recording.DrawBody);
        using (image)
        using (var pixels = SKBitmap.FromImage(image))
        {
            reach = SKRect.Create(-pivot.X * Pixel, -pivot.Y * Pixel, image.Width * Pixel, image.Height * Pixel);
            rows = [.. Enumerable.Range(0, image.Height).Select(y => RowOf(pixels, y))];
            surroundings = [.. rows.Select((_, y) => Surround(rows[Math.Max(0, y - 1)..Math.Min(rows.Length, y + 2)]))];
            area = rows.Sum(static row => row.Right - row.Left);
        }
        MoveTo(default);
    }

    /// <summary>Its footprint.</summary>
    public SKRect Cells { get; private set; }

    /// <summary>The back corner on the screen.</summary>
    public SKPoint Corner { get; private set; }

    /// <summary>The box around it on the screen.</summary>
    public SKRect Outline { get; private set; }

    public void MoveTo(SKPoint cell)
    {
        Cells = SKRect.Create(cell.X, cell.Y, piece.Width, piece.Depth);
        Corner = Grid.Point(cell.X, cell.Y);
        Outline = SKRect.Create(Corner + reach.Location, reach.Size);
    }

    public Recording Record(float outlineScale) => new(piece, outlineScale);

    /// <summary>Of the smaller one of both.</summary>
    /// <param name="touchingCounts">Whether things that only touch on the screen hide each other, too.</param>
    public float ShareHiddenBy(ArrangedPiece other, bool touchingCounts)
    {
        if (!Outline.IntersectsWith(other.Outline))
            return 0;
        var right = (int)MathF.Round((other.Outline.Left - Outline.Left) / Pixel);
        var down = (int)MathF.Round((other.Outline.Top - Outline.Top) / Pixel);
        var covers = touchingCounts ? other.surroundings : other.rows;
        var hidden = 0;
        for (var y = Math.Max(0, down); y < Math.Min(rows.Length, covers.Length + down); y++)
        {
            var (row, cover) = (rows[y], covers[y - down]);
            hidden += Math.Max(0, Math.Min(row.Right, cover.Right + right) - Math.Max(row.Left, cover.Left + right));
        }
        return (float)hidden / Math.Min(area, other.area);
    }

    private static (int Left, int Right) Surround((int Left, int Right)[] near)
    {
        var solid = near.Where(static row => row.Right > 0).ToArray();
        return solid.Length == 0 ? default : (solid.Min(static row => row.Left) - 1, solid.Max(static row => row.Right) + 1);
    }

    private static (int Left, int Right) RowOf(SKBitmap pixels, int y)
    {
        const int visible = 100;
        var solid = Enumerable.Range(0, pixels.Width).Where(x => pixels.GetPixel(x, y).Alpha > visible).DefaultIfEmpty(-1).ToArray();
        return solid[0] < 0 ? default : (solid[0], solid[^1] + 1);
    }
}
