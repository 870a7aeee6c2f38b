using SkiaSharp;

namespace Art;

/// <summary>The snow on a thing: a white band along its upper edges.</summary>
internal sealed class ItemSnow(SKImage body, SKPoint pivot, float scale, IReadOnlyList<SKPath> bare, float highest, float lowest) : IDisposable
{
    /// <summary>How far the snow may lie above the thing.</summary>
    private const int Height = 6;

    private readonly SKImage cap = Cut(body, pivot, scale, bare);

    /// <summary>What the thing covers, in the units of the drawings.</summary>
    public SKRect Place { get; } = SKRect.Create(-pivot.X / scale, -pivot.Y / scale, body.Width / scale, body.Height / scale);

    public static ItemSnow Of(Item item, float scale)
    {
        using var recording = new Recording(item);
        var (image, pivot) = recording.Render(scale, recording.DrawBody);
        return new(image, pivot, scale, recording.Bare, LevelOf(item.SnowTo) ?? float.MinValue, LevelOf(item.SnowFrom) ?? float.MaxValue);

        float? LevelOf(float height) => height > 0 ? Grid.Point(item.Width / 2f, item.Depth / 2f, height).Y : null;
    }

    /// <summary>
    /// Snow of the given depth on a picture: the picture without a copy of it that lies lower. The rest is blurred and cut off near half
    /// its opacity, which rounds it and removes what is thin, such as snow on tulips and railings. A thin shade above it sets it off from
    /// snowy ground.
    /// </summary>
    public static SKImageFilter Filter(float depth, Ramp snow)
    {
        using var edge = UpperEdge(depth);
        return Settle(depth, snow, edge);
    }

    /// <summary>The part of a picture that a lower copy of it leaves free.</summary>
    private static SKImageFilter UpperEdge(float depth)
    {
        using var lower = SKImageFilter.CreateOffset(0, depth);
        using var higher = SKImageFilter.CreateOffset(0, -depth * .25f);
        return SKImageFilter.CreateBlendMode(SKBlendMode.DstOut, higher, lower);
    }

    /// <param name="edge">Null for the picture that is drawn with this filter.</param>
    private static SKImageFilter Settle(float depth, Ramp snow, SKImageFilter? edge)
    {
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

    private static SKImage Cut(SKImage body, SKPoint pivot, float scale, IReadOnlyList<SKPath> bare)
    {
        var above = (int)MathF.Ceiling(Height * scale);
        var depth = Math.Clamp(body.Height / scale * .085f, 6.5f, 13) * scale;

        // The shade below the snow is wider than the snow.
        var margin = 1 + depth / scale * .22f;
        using var surface = SKSurface.Create(new SKImageInfo(body.Width, body.Height + above));
        using (var edge = UpperEdge(depth))
        using (var paint = new SKPaint { ImageFilter = edge })
            surface.Canvas.DrawImage(body, 0, above, default(SKSamplingOptions), paint);
        surface.Canvas.Translate(pivot.X, pivot.Y + above);
        surface.Canvas.Scale(scale);
        using var eraser = new SKPaint
        {
            IsAntialias = true,
            BlendMode = SKBlendMode.DstOut,
            Style = SKPaintStyle.StrokeAndFill,
            StrokeWidth = 2 * margin,
        };
        foreach (var part in bare)
            surface.Canvas.DrawPath(part, eraser);
        using (var pixels = surface.PeekPixels())
            DropLittleParts(pixels.GetPixelSpan<uint>(), pixels.Width, depth);
        using var upper = surface.Snapshot();
        surface.Canvas.ResetMatrix();
        surface.Canvas.Clear();
        using var rounded = Settle(depth, Ramp.Snow, edge: null);
        using var settled = new SKPaint { ImageFilter = rounded };
        surface.Canvas.DrawImage(upper, 0, 0, default(SKSamplingOptions), settled);
        return surface.Snapshot();
    }

    /// <summary>
    /// Removes each separate part of the snow that is nowhere wider than the snow is deep, or smaller than a square of that side. Snow
    /// slides off steep legs and rods, and a speck looks like dirt.
    /// </summary>
    private static void DropLittleParts(Span<uint> pixels, int width, float depth)
    {
        const int half = 127;

        // How many pixels of snow end at each one from the left; 0 where there is none, or it belongs to a part that is done.
        var runs = new int[pixels.Length];
        for (var i = 0; i < pixels.Length; i++)
        {
            var opacity = pixels[i] >> 24;
            if (opacity > half)
                runs[i] = i % width == 0 ? 1 : runs[i - 1] + 1;
        }
        var part = new List<int>();
        var open = new Stack<int>();
        for (var start = 0; start < pixels.Length; start++)
        {
            var widest = 0;
            part.Clear();
            open.Push(start);
            while (open.TryPop(out var i))
            {
                if (i < 0 || i >= runs.Length || runs[i] == 0)
                    continue;
                widest = Math.Max(widest, runs[i]);
                runs[i] = 0;
                part.Add(i);
                open.Push(i - width);
                open.Push(i + width);
                if (i % width > 0)
                    open.Push(i - 1);
                if ((i + 1) % width > 0)
                    open.Push(i + 1);
            }
            if (widest > depth && part.Count > depth * depth)
                continue;
            foreach (var i in part)
                pixels[i] = 0;
        }
    }
}
