using SkiaSharp;
using static Art.Tone;

namespace Art;

/// <summary>The snow on a thing: a white band along its upper edges.</summary>
internal sealed class SnowCover(SKImage body, SKPoint pivot, float scale) : IDisposable
{
    /// <summary>As a share of the thing's height.</summary>
    private const float Depth = .13f;

    /// <summary>Snow doesn't lie on anything thinner, such as tulips and railings. In the units of the drawings.</summary>
    private const float Thinnest = 14;

    /// <summary>Only in the upper part: not on roots and feet. As a share of the thing's height.</summary>
    private const float Reach = .6f;

    private readonly SKImage cap = Cut(body, scale);

    /// <summary>What the thing covers, in the units of the drawings.</summary>
    public SKRect Place { get; } = SKRect.Create(-pivot.X / scale, -pivot.Y / scale, body.Width / scale, body.Height / scale);

    public static SnowCover Of(Item item, float scale)
    {
        using var recording = new Recording(item);
        var (image, pivot) = recording.Render(scale, recording.DrawBody);
        return new(image, pivot, scale);
    }

    public void Draw(SKCanvas canvas) => canvas.DrawImage(cap, Place, new SKSamplingOptions(SKFilterMode.Linear));

    public void Dispose()
    {
        body.Dispose();
        cap.Dispose();
    }

    /// <summary>
    /// Cuts the thing, moved down step by step, out of itself, so that nothing lies under a crown or roof: first for the shaded
    /// lower edge, then for the white.
    /// </summary>
    public static SKImage Cut(SKImage body, float scale)
    {
        using var surface = SKSurface.Create(new SKImageInfo(body.Width, body.Height));
        using var broad = WithoutThinParts(surface, body, Thinnest / 2 * scale);
        surface.Canvas.ClipRect(new(0, 0, body.Width, body.Height * Reach));
        foreach (var (color, depth) in new[] { (Hex("B4CCF3"), Depth), (Hex("F8FBFF"), Depth * .8f) })
        {
            using var tint = SKColorFilter.CreateBlendMode(color, SKBlendMode.SrcIn);
            using var snow = new SKPaint { ColorFilter = tint };
            using var cut = new SKPaint { BlendMode = SKBlendMode.DstOut };
            surface.Canvas.SaveLayer();
            surface.Canvas.DrawImage(broad, 0, 0, default(SKSamplingOptions), snow);
            for (var down = depth; down < Reach; down += depth)
                surface.Canvas.DrawImage(body, 0, body.Height * down, default(SKSamplingOptions), cut);
            surface.Canvas.Restore();
        }
        return surface.Snapshot();
    }

    private static SKImage WithoutThinParts(SKSurface surface, SKImage body, float thinnest)
    {
        using var shrunk = SKImageFilter.CreateErode(thinnest, thinnest);
        using var regrown = SKImageFilter.CreateDilate(thinnest, thinnest, shrunk);
        using var paint = new SKPaint { ImageFilter = regrown };
        surface.Canvas.DrawImage(body, 0, 0, default(SKSamplingOptions), paint);
        var broad = surface.Snapshot();
        surface.Canvas.Clear();
        return broad;
    }
}
