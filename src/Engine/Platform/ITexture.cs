using SkiaSharp;

namespace Engine;

/// <summary>A texture that is written region by region. Unwritten pixels are undefined.</summary>
public interface ITexture : IDisposable
{
    SKImage Image { get; }

    /// <summary>Copies premultiplied RGBA pixels into a mipmap level; the position counts in pixels of that level.</summary>
    void Write(int level, int x, int y, SKBitmap pixels);

    /// <summary>Copies all levels of a smaller texture of the same window into the upper left corner.</summary>
    void CopyFrom(ITexture smaller);
}
