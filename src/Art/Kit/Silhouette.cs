using SkiaSharp;

namespace Art;

/// <summary>What a drawing covers, judged from a small copy.</summary>
public sealed class Silhouette
{
    /// <summary>Of 255. What is fainter, such as a glow, covers nothing.</summary>
    private const int LeastOpacity = 90;

    private readonly int width;
    private readonly int height;

    /// <summary>For each corner of a pixel, how many pixels above and on the left of it are covered.</summary>
    private readonly int[,] covered;

    public Silhouette(Func<float, (SKImage Image, SKPoint Pivot)> render, float scale = .4f)
    {
        var (image, pivot) = render(scale);
        using var copy = image;
        using var pixels = copy.PeekPixels();
        (width, height) = (pixels.Width, pixels.Height);
        Extent = Finish.ExtentOf(image, pivot, scale);
        covered = new int[height + 1, width + 1];
        for (var y = 0; y < height; y++)
        {
            var row = pixels.GetPixelSpan<uint>().Slice(y * pixels.RowBytes / sizeof(uint), width);
            for (var (x, inRow) = (0, 0); x < width; x++)
            {
                inRow += row[x] >> 24 >= LeastOpacity ? 1 : 0;
                covered[y + 1, x + 1] = covered[y, x + 1] + inRow;
            }
        }
    }

    /// <summary>In the drawing's units.</summary>
    public SKRect Extent { get; }

    /// <summary>The covered share of the extent that lies in an area, while the extent fills the given place.</summary>
    public float ShareIn(SKRect area, SKRect place)
    {
        var (left, right) = (Column(area.Left), Column(area.Right));
        var (top, bottom) = (Row(area.Top), Row(area.Bottom));
        return (float)(covered[bottom, right] - covered[top, right] - covered[bottom, left] + covered[top, left]) / (width * height);

        int Column(float x) => (int)(Math.Clamp((x - place.Left) / place.Width, 0, 1) * width);
        int Row(float y) => (int)(Math.Clamp((y - place.Top) / place.Height, 0, 1) * height);
    }
}
