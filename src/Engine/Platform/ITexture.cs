using SkiaSharp;

namespace Engine;

/// <summary>An image of the window that is filled part by part. What has not been written is undefined.</summary>
public interface ITexture : IDisposable
{
    SKImage Image { get; }

    /// <summary>Copies premultiplied RGBA pixels into a mipmap level; the position counts in pixels of that level.</summary>
    void Write(int level, int x, int y, SKBitmap pixels);

    /// <summary>Copies all levels of a smaller texture of the same window into the upper left corner.</summary>
    void CopyFrom(ITexture smaller);
}
