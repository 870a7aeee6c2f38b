using SkiaSharp;

namespace Engine;

/// <summary>Makes the half-size copies of pictures that the usual view of the world shows.</summary>
internal static class HalfSize
{
    /// <summary>The detail of a copy, as a share of the full one.</summary>
    public const float Share = .5f;

    /// <summary>That of a copy of the copy.</summary>
    public const float QuarterShare = Share * Share;

    private static readonly SKSamplingOptions Sharp = new(SKCubicResampler.CatmullRom);

    /// <summary>At exactly half the size, this is the mean of four pixels.</summary>
    private static readonly SKSamplingOptions Mean = new(SKFilterMode.Linear);

    private static readonly SKPaint Even = new() { IsAntialias = true };
    private static readonly SKPaint Inside = new() { BlendMode = SKBlendMode.DstIn };
    private static readonly SKPaint Below = new() { BlendMode = SKBlendMode.DstOver };

    /// <summary>Draws a picture at the full size and shrinks it: painted at the smaller scale, the thin outlines would be pale.</summary>
    public static DrawPicture Of(DrawPicture full, bool isAlone) => scale => Shrink(full(scale / Share), isAlone);

    /// <summary>The same, halved once more.</summary>
    public static DrawPicture QuarterOf(DrawPicture half) => scale =>
    {
        var larger = half(scale / Share);
        using var image = larger.Image;
        return Halve(larger);
    };

    /// <summary>Halves a half-size copy. It is not sharpened again, or bright lines would be seen between lots that lie side by side.</summary>
    public static (SKImage Image, SKPoint Pivot) Halve((SKImage Image, SKPoint Pivot) half)
    {
        using var surface = SKSurface.Create(SizeOfHalf(half.Image));
        surface.Canvas.Scale(Share);
        surface.Canvas.DrawImage(half.Image, 0, 0, Mean, Even);
        return (surface.Snapshot(), new(half.Pivot.X * Share, half.Pivot.Y * Share));
    }

    /// <summary>Sharpening also brightens the edges: where pictures lie side by side, these would be seen.</summary>
    private static (SKImage Image, SKPoint Pivot) Shrink((SKImage Image, SKPoint Pivot) full, bool isAlone)
    {
        using var image = full.Image;
        using var surface = SKSurface.Create(SizeOfHalf(image));
        surface.Canvas.Scale(Share);
        using var spread = isAlone || Atlas.IsLarge(Layer.World, image) ? null : Spread(image);
        surface.Canvas.DrawImage(spread ?? image, 0, 0, Sharp, Even);
        if (!isAlone)
            surface.Canvas.DrawImage(image, 0, 0, Mean, Inside);
        return (surface.Snapshot(), new(full.Pivot.X * Share, full.Pivot.Y * Share));
    }

    private static SKImageInfo SizeOfHalf(SKImage image) =>
        new((int)MathF.Ceiling(image.Width * Share), (int)MathF.Ceiling(image.Height * Share));

    /// <summary>The picture with the colours of its edges around it.</summary>
    private static SKImage Spread(SKImage image)
    {
        const int reach = 3;
        using var surface = SKSurface.Create(new SKImageInfo(image.Width, image.Height));
        surface.Canvas.DrawImage(image, 0, 0, default(SKSamplingOptions));
        foreach (var (x, y) in new[] { (-reach, 0), (reach, 0), (0, -reach), (0, reach) })
            surface.Canvas.DrawImage(image, x, y, default, Below);
        return surface.Snapshot();
    }
}
