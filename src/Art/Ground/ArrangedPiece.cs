using SkiaSharp;

namespace Art;

/// <summary>A piece that an <see cref="Arrangement"/> moves over the ground.</summary>
internal sealed class ArrangedPiece : IDisposable
{
    /// <summary>Of the drawing, for one of the silhouette.</summary>
    private const float Pixel = 12;

    /// <summary>From where to where it reaches in each row of pixels. What can be seen through its openings counts as hidden.</summary>
    private readonly (int Left, int Right)[] rows;
    private readonly int area;
    private readonly SKRect reach;
    private readonly float size;
    private readonly Item piece;

    public ArrangedPiece(Item piece)
    {
        // A drink beside a pool would hardly be seen at its true size.
        const float usual = 210, most = 1.45f;
        this.piece = piece;
        Recording = new(piece);
        var trueSize = Finish.Measure(scale => Recording.Render(scale, Recording.DrawBody), 1 / Pixel);
        size = Math.Clamp(MathF.Pow(usual / MathF.Max(trueSize.Width, trueSize.Height), .45f), 1, most);
        var (image, pivot) = Recording.Render(size / Pixel, Recording.DrawBody);
        using (image)
        using (var pixels = SKBitmap.FromImage(image))
        {
            reach = SKRect.Create(-pivot.X * Pixel, -pivot.Y * Pixel, image.Width * Pixel, image.Height * Pixel);
            rows = [.. Enumerable.Range(0, image.Height).Select(y => RowOf(pixels, y))];
            area = rows.Sum(static row => row.Right - row.Left);
        }
        MoveTo(default);
    }

    public Recording Recording { get; }

    /// <summary>Its footprint.</summary>
    public SKRect Cells { get; private set; }

    /// <summary>The back corner on the screen.</summary>
    public SKPoint Corner { get; private set; }

    /// <summary>The box around it on the screen.</summary>
    public SKRect Outline { get; private set; }

    public void MoveTo(SKPoint cell)
    {
        Cells = SKRect.Create(cell.X, cell.Y, piece.Width * size, piece.Depth * size);
        Corner = Grid.Point(cell.X, cell.Y);
        Outline = SKRect.Create(Corner + reach.Location, reach.Size);
    }

    public void Dispose() => Recording.Dispose();

    public void Put(Pen pen, Action<SKCanvas> draw) => pen.At(Corner.X, Corner.Y, 0, size, () => draw(pen.Canvas));

    public float ShareHiddenBy(ArrangedPiece other)
    {
        if (!Outline.IntersectsWith(other.Outline))
            return 0;
        var right = (int)MathF.Round((other.Outline.Left - Outline.Left) / Pixel);
        var down = (int)MathF.Round((other.Outline.Top - Outline.Top) / Pixel);
        var hidden = 0;
        for (var y = Math.Max(0, down); y < Math.Min(rows.Length, other.rows.Length + down); y++)
        {
            var (row, cover) = (rows[y], other.rows[y - down]);
            hidden += Math.Max(0, Math.Min(row.Right, cover.Right + right) - Math.Max(row.Left, cover.Left + right));
        }
        return (float)hidden / area;
    }

    private static (int Left, int Right) RowOf(SKBitmap pixels, int y)
    {
        const int visible = 100;
        var solid = Enumerable.Range(0, pixels.Width).Where(x => pixels.GetPixel(x, y).Alpha > visible).DefaultIfEmpty(-1).ToArray();
        return solid[0] < 0 ? default : (solid[0], solid[^1] + 1);
    }
}
