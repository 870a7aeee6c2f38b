using Brambleway;
using SkiaSharp;

namespace Vesk.Util;

public static partial class MoreUtil
{
    /// <summary>Hue in degrees, saturation and value in percent. The result is opaque.</summary>
    public static SKColor SetHSV(float h, float s, float v) => SKColor.FromHsv((h % 360 + 360) % 360, Math.Clamp(s, 0, 100), Math.Clamp(v, 0, 100));

    /// <summary>Adds degrees to the hue, and percent to saturation and value. The result is opaque.</summary>
    public static SKColor AdjustHSV(this SKColor color, int h, int s, int v)
    {
        color.ToHsv(out var hue, out var saturation, out var value);
        return SetHSV(hue + h, saturation + s, value + v);
    }

    /// <summary>Null if there is no such palette, or no such colour in it.</summary>
    public static SKColor? GetColorFromPalette(string paletteName, string colorName) =>
        paletteName == "ingame" && Palette.InGame.TryGetValue(colorName, out var color) ? color : null;
}
