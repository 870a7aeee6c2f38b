using System.Collections.Concurrent;
using Engine;
using SkiaSharp;

namespace Player;

/// <summary>Keeps the pictures that every game needs for as long as the process runs: painting them takes most of a short test.</summary>
internal static class PaintedPictures
{
    /// <summary>Only families whose names fix their look in every game.</summary>
    private static readonly string[] Families = ["Lot/", "Soil", "Tiles/", "Furniture/", "Fences/", "Stands/", "Kitchen ", "Post ", "Meadow "];

    private static readonly ConcurrentDictionary<(string, float), (SKImage Image, SKPoint Pivot)> Kept = [];

    public static (SKImage Image, SKPoint Pivot) Get(string name, float scale, DrawPicture paint)
    {
        if (!Families.Any(family => name.StartsWith(family, StringComparison.Ordinal)))
            return paint(scale);
        var (image, pivot) = Kept.GetOrAdd((name, scale), _ => paint(scale));

        // The caller disposes of what it gets, so it gets a view of the pixels.
        using var pixels = image.PeekPixels();
        return (SKImage.FromPixels(pixels), pivot);
    }
}
