using SkiaSharp;

namespace Art;

/// <summary>Draws in shades of one colour; lines and folds stay visible.</summary>
public static class OneTone
{
    /// <summary>Maps each colour by its lightness to a gradient between two colours.</summary>
    public static SKColorFilter Between(SKColor dark, SKColor light)
    {
        return SKColorFilter.CreateColorMatrix(
            [.. Row(dark.Red, light.Red), .. Row(dark.Green, light.Green), .. Row(dark.Blue, light.Blue), 0, 0, 0, 1, 0]);

        static float[] Row(byte from, byte to)
        {
            var (start, range) = (from / 255f, (to - from) / 255f);
            return [.3f * range, .59f * range, .11f * range, 0, start];
        }
    }
}
