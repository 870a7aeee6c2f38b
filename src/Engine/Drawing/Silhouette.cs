using System.Collections;
using System.Numerics;
using SkiaSharp;

namespace Engine;

/// <summary>A coarse grid of a sprite's opaque parts, for hit tests.</summary>
internal sealed class Silhouette
{
    /// <summary>The side of a grid cell, in pixels.</summary>
    private const int Side = 5;

    private const byte Visible = 60;

    private readonly BitArray fields;
    private readonly int columns;
    private readonly int rows;
    private readonly Vector2 corner;
    private readonly float size;

    private Silhouette(int columns, int rows, Vector2 corner, float size)
    {
        this.columns = columns;
        this.rows = rows;
        this.corner = corner;
        this.size = size;
        fields = new(columns * rows);
    }

    /// <summary>The pixel size is given in the object's space, in which the pivot lies at (0, 0).</summary>
    public static Silhouette Of(SKImage image, SKPoint pivot, float pixel)
    {
        using var pixels = image.PeekPixels();
        var silhouette = new Silhouette(
            pixels.Width / Side + 1, pixels.Height / Side + 1, new Vector2(-pivot.X, pivot.Y) * pixel, Side * pixel);
        var bytes = pixels.GetPixelSpan();
        var (row, depth) = (pixels.RowBytes, pixels.BytesPerPixel);
        for (var i = 0; i < silhouette.fields.Length; i++)
        {
            var (x, y) = (i % silhouette.columns * Side, i / silhouette.columns * Side);
            if (x < pixels.Width && y < pixels.Height)
                silhouette.fields[i] = bytes[y * row + x * depth + depth - 1] >= Visible;
        }
        return silhouette;
    }

    /// <summary>Also true near opaque parts, so that thin shapes are easy to hit.</summary>
    public bool Covers(Vector2 point)
    {
        var (x, y) = ((int)MathF.Round((point.X - corner.X) / size), (int)MathF.Round((corner.Y - point.Y) / size));
        for (var i = 0; i < 9; i++)
        {
            var (column, row) = (x + i % 3 - 1, y + i / 3 - 1);
            if (column >= 0 && column < columns && row >= 0 && row < rows && fields[row * columns + column])
                return true;
        }
        return false;
    }
}
