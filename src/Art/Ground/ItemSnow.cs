using SkiaSharp;

namespace Art;

/// <summary>The snow on a thing: a white band along its upper edges.</summary>
internal sealed class ItemSnow(SKImage body, SKPoint pivot, float scale, float highest, float lowest) : IDisposable
{
    /// <summary>How far the snow may lie above the thing.</summary>
    private const int Height = 6;

    private readonly SKImage cap = Cut(body, scale);

    /// <summary>What the thing covers, in the units of the drawings.</summary>
    public SKRect Place { get; } = SKRect.Create(-pivot.X / scale, -pivot.Y / scale, body.Width / scale, body.Height / scale);

    public static ItemSnow Of(Item item, float scale)
    {
        using var recording = new Recording(item);
        var (image, pivot) = recording.Render(scale, recording.DrawBody);
        return new(image, pivot, scale, LevelOf(item.SnowTo) ?? float.MinValue, LevelOf(item.SnowFrom) ?? float.MaxValue);

        float? LevelOf(float height) => height > 0 ? Grid.Point(item.Width / 2f, item.Depth / 2f, height).Y : null;
    }

    /// <summary>
    /// Snow of the given depth on a picture: the picture without a copy of it that lies lower. The rest is blurred and cut off near half
    /// its opacity, which rounds it and removes what is thin, such as snow on tulips and railings. A thin shade above it sets it off from
    /// snowy ground.
    /// </summary>
    public static SKImageFilter Filter(float depth, Ramp snow)
    {
        using var lower = SKImageFilter.CreateOffset(0, depth);
        using var higher = SKImageFilter.CreateOffset(0, -depth * .25f);
        using var edge = SKImageFilter.CreateBlendMode(SKBlendMode.DstOut, higher, lower);
        using var soft = SKImageFilter.CreateBlur(depth * .3f, depth * .3f, edge);
        using var white = SKImageFilter.CreateColorFilter(Solid(snow[1]), soft);
        using var shade = SKImageFilter.CreateColorFilter(Solid(snow[.3f]), soft);
        using var lowerShade = SKImageFilter.CreateOffset(0, depth * .22f, shade);
        using var rim = SKImageFilter.CreateOffset(0, -depth * .13f, shade);
        using var shades = SKImageFilter.CreateMerge(lowerShade, rim);
        return SKImageFilter.CreateMerge(shades, white);

        static SKColorFilter Solid(SKColor color) => SKColorFilter.CreateColorMatrix(
        [
            0, 0, 0, 0, color.Red / 255f,
            0, 0, 0, 0, color.Green / 255f,
            0, 0, 0, 0, color.Blue / 255f,
            0, 0, 0, 7, -2.8f,
        ]);
    }

    public void Draw(SKCanvas canvas)
    {
        var place = Place with { Top = Place.Bottom - cap.Height / scale };
        canvas.Save();
        canvas.ClipRect(place with { Top = MathF.Max(place.Top, highest), Bottom = MathF.Min(place.Bottom, lowest) });
        canvas.DrawImage(cap, place, new SKSamplingOptions(SKFilterMode.Linear));
        canvas.Restore();
    }

    public void Dispose()
    {
        body.Dispose();
        cap.Dispose();
    }

    private static SKImage Cut(SKImage body, float scale)
    {
        var above = (int)MathF.Ceiling(Height * scale);
        using var surface = SKSurface.Create(new SKImageInfo(body.Width, body.Height + above));
        using var filter = Filter(Math.Clamp(body.Height / scale * .1f, 8, 15) * scale, Ramp.Snow);
        using var paint = new SKPaint { ImageFilter = filter };
        surface.Canvas.DrawImage(body, 0, above, default(SKSamplingOptions), paint);
        return surface.Snapshot();
    }
}
