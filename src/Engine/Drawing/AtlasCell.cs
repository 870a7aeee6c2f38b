using SkiaSharp;

namespace Engine;

/// <summary>A painted picture with a transparent border and its mipmaps, prepared by a worker so that a page only copies it.</summary>
internal sealed class AtlasCell : IDisposable
{
    public const int MostLevels = 4;

    /// <summary>One pixel of the last level. Sizes and positions are multiples of it, and neighbours share their border.</summary>
    public const int Border = 1 << (MostLevels - 1);

    /// <summary>At exactly half the size, this is the mean of four pixels.</summary>
    private static readonly SKSamplingOptions Mean = new(SKFilterMode.Linear);

    public AtlasCell(SKImage picture, int levels)
    {
        Content = SKRectI.Create(Border, Border, picture.Width, picture.Height);
        (Width, Height) = (WithBorder(picture.Width), WithBorder(picture.Height));
        Levels = new SKBitmap[levels];
        Levels[0] = new SKBitmap(InfoOf(0), SKBitmapAllocFlags.ZeroPixels);
        picture.ReadPixels(InfoOf(0), Levels[0].GetPixels(), Levels[0].RowBytes, -Border, -Border);
        for (var level = 1; level < levels; level++)
        {
            Levels[level] = new SKBitmap(InfoOf(level));
            Levels[level - 1].ScalePixels(Levels[level], Mean);
        }
    }

    public int Width { get; }

    public int Height { get; }

    /// <summary>Where the picture lies in the cell.</summary>
    public SKRectI Content { get; }

    public SKBitmap[] Levels { get; }

    public void Dispose()
    {
        foreach (var level in Levels)
            level.Dispose();
    }

    private static int WithBorder(int length) => (length + Border - 1) / Border * Border + 2 * Border;

    private SKImageInfo InfoOf(int level) => new(Width >> level, Height >> level, SKColorType.Rgba8888, SKAlphaType.Premul);
}
