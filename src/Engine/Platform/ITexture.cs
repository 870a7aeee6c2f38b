using SkiaSharp;

namespace Engine;

/// <summary>A texture that is written region by region. Unwritten pixels are undefined.</summary>
public interface ITexture : IDisposable
{
    SKImage Image { get; }

    /// <summary>Copies premultiplied RGBA pixels into a mipmap level; the position counts in pixels of that level.</summary>
    void Write(int level, int x, int y, SKBitmap pixels);

    /// <summary>
    /// Copies some rows of a lower texture of the same window to the same place, in all levels. Rows beyond its end are left out.
    /// </summary>
    void CopyRows(ITexture lower, int top, int count);
}
