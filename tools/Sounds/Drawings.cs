/*
 * Draws a PNG with one cell for each sound: its name and length, its wave, and a spectrogram with
 * frequency lines. Sheet first computes the spectrograms in parallel, then draws the cells one
 * after another on a shared canvas. Mono feeds both pictures with the same scaled wave, so they
 * show shape and colour but not how loud one sound is beside another.
 */
using SkiaSharp;
using Sound;

namespace Sounds;

/// <summary>Pictures of sounds: the wave, and below it the spectrum over time.</summary>
internal static class Drawings
{
    private const int Width = 330;
    private const int Height = 230;
    private const float Low = 60;
    private const float High = 16_000;

    private static readonly SKFont Font =
        new(SKTypeface.FromFile(Path.Combine(AppContext.BaseDirectory, "Fonts", "Nunito.ttf")), 12);

    private static readonly SKPaint Ink = new() { Color = new(40, 40, 50), IsAntialias = true };
    private static readonly SKPaint Blue = new() { Color = new(60, 110, 170) };
    private static readonly SKPaint Line = new() { Color = new(0, 0, 0, 50) };

    public static void Sheet(string path, IReadOnlyList<(string Name, Clip Clip)> sounds, int columns = 6)
    {
        // Rounds up, so that a last row that isn't full still gets its space: 13 sounds in 6
        // columns make 3 rows.
        var rows = (sounds.Count + columns - 1) / columns;
        using var surface = SKSurface.Create(new SKImageInfo(Width * columns, Height * rows));
        surface.Canvas.Clear(SKColors.White);
        var tiles = new SKBitmap[sounds.Count];
        // Each turn writes only its own slot. The drawing stays outside because a canvas can't be
        // shared between threads.
        Parallel.For(0, sounds.Count, i => tiles[i] = Spectrogram(Mono(sounds[i].Clip), Width - 8, 140));
        for (var i = 0; i < sounds.Count; i++)
        {
            var x = i % columns * Width;
            var y = i / columns * Height;
            var (name, clip) = sounds[i];
            surface.Canvas.DrawText($"{name}  {clip.Seconds:0.00} s", x + 3, y + 13, SKTextAlign.Left, Font, Ink);
            DrawWave(surface.Canvas, Mono(clip), new SKRect(x, y + 17, x + Width - 8, y + 77));
            surface.Canvas.DrawBitmap(tiles[i], x, y + 80, SKSamplingOptions.Default);
            foreach (var hz in (float[])[100, 300, 1000, 3000, 10_000])
            {
                // The same logarithmic scale as in Spectrogram, so change both together: 1000 Hz
                // lies about halfway up, near y + 149.
                var at = y + 80 + 140 * (1 - MathF.Log(hz / Low) / MathF.Log(High / Low));
                surface.Canvas.DrawLine(x, at, x + Width - 8, at, Line);
            }
        }
        using var image = surface.Snapshot();
        using var png = image.Encode(SKEncodedImageFormat.Png, quality: 90);
        using var file = File.Create(path);
        png.SaveTo(file);
    }

    private static float[] Mono(Clip clip)
    {
        // The louder channel sets the scale, so the mean of both stays within -1 to 1. Max throws
        // on an empty channel.
        var peak = Math.Max(clip.Left.Max(Math.Abs), clip.Right.Max(Math.Abs));
        return [.. clip.Left.Zip(clip.Right, (left, right) => (left + right) / 2 / peak)];
    }

    private static void DrawWave(SKCanvas canvas, float[] wave, SKRect area)
    {
        var width = (int)area.Width;
        for (var x = 0; x < width; x++)
        {
            // Each column takes its share of the samples, and long keeps the product from
            // overflowing in long clips. A wave shorter than the area leaves some columns empty:
            // with 161 samples on 322 pixels, column 2 gets 1..1 and is skipped.
            var part = wave[(int)((long)wave.Length * x / width)..Math.Max(1, (int)((long)wave.Length * (x + 1) / width))];
            if (part.Length > 0)
                canvas.DrawLine(area.Left + x, area.MidY - part.Max() * 30, area.Left + x, area.MidY - part.Min() * 30 + 1, Blue);
        }
    }

    private static SKBitmap Spectrogram(float[] wave, int width, int height)
    {
        // A short sound gets the smaller window, which blurs time less but tells fewer frequencies
        // apart.
        var size = wave.Length > Wave.Rate / 3 ? 2048 : 1024;
        var bitmap = new SKBitmap(width, height);
        for (var x = 0; x < width; x++)
        {
            // The window is centred on the column's moment, so it may start before the wave or end
            // after it; Spectrum.Of reads zeros there.
            var spectrum = Spectrum.Of(wave, (int)((long)wave.Length * x / width) - size / 2, size);
            for (var y = 0; y < height; y++)
            {
                int Index(float row) => (int)(Low * MathF.Pow(High / Low, 1 - row / height) * size / Wave.Rate);
                // Low rows can share one bin, so the range is stretched to at least one; high rows
                // span several and show the strongest.
                var strongest = spectrum[Index(y + 1)..Math.Max(Index(y + 1) + 1, Index(y))].Max();
                // Maps -85 dB to 0 and -20 dB to 1: a strength of .2 is halved to .1, which is -20
                // dB. The small addend keeps the logarithm finite in silence.
                var heat = Math.Clamp((20 * MathF.Log10(strongest * .5f + 1e-7f) + 85) / 65, 0, 1);
                bitmap.SetPixel(x, y, SKColor.FromHsl(260 - 220 * heat, 75, 97 - 62 * heat));
            }
        }
        return bitmap;
    }
}
