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

    /// <summary>
    /// The version of a sprite, from the picture that is twice as large, which it disposes of. Painted at the smaller scale, the thin outlines
    /// would be pale. A copy of a copy is not sharpened again, or bright lines would be seen between lots that lie side by side.
    /// </summary>
    public static (SKImage Image, SKPoint Pivot) Of((SKImage Image, SKPoint Pivot) larger, Sprite version)
    {
        using var image = larger.Image;
        using var surface = SKSurface.Create(SizeOfHalf(image));
        surface.Canvas.Scale(Share);
        if (version.Share == QuarterShare)
            surface.Canvas.DrawImage(image, 0, 0, Mean, Even);
        else
            DrawSharpened(surface.Canvas, image, isAlone: version.Album.Name == SpriteCache.SmallAlbum);
        return (surface.Snapshot(), new(larger.Pivot.X * Share, larger.Pivot.Y * Share));
    }

    /// <summary>Sharpening also brightens the edges: where pictures lie side by side, these would be seen.</summary>
    private static void DrawSharpened(SKCanvas canvas, SKImage image, bool isAlone)
    {
        using var spread = isAlone || Atlas.IsLarge(Layer.World, image.Info.Size) ? null : Spread(image);
        canvas.DrawImage(spread ?? image, 0, 0, Sharp, Even);
        if (!isAlone)
            canvas.DrawImage(image, 0, 0, Mean, Inside);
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
