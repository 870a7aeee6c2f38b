/*
 * Holds three colours of one material and blends between them: the indexer goes from Dark to
 * Middle below .5 and from Middle to Light from there on, and shares outside 0 to 1 stop at the
 * ends. A share of .72, for instance, lies 44% of the way from Middle to Light. Behind mixes all
 * three with the haze and returns a new ramp, so the shared static ones stay as they are.
 */
using SkiaSharp;

namespace Art;

/// <summary>The colours of one material from its shade to its light.</summary>
public readonly record struct Ramp(SKColor Dark, SKColor Middle, SKColor Light)
{
    public static readonly Ramp Spring = new("3B9160", "7CC653", "DCF283");
    public static readonly Ramp Summer = new("256F5C", "4FAE5E", "B4E273");
    public static readonly Ramp Fir = new("1F5F5E", "368F6C", "86CB82");
    public static readonly Ramp Lawn = new("5FB25C", "9BD566", "D9EF8B");
    public static readonly Ramp Maple = new("B23F48", "F0703F", "FFBE5C");
    public static readonly Ramp Amber = new("D9772F", "FBB23E", "FFEB8A");
    public static readonly Ramp Blossom = new("D5659A", "FBA3C0", "FFE6EC");
    public static readonly Ramp Violet = new("7358C4", "AE93EC", "EFE0FF");
    public static readonly Ramp Bark = new("6B4440", "A06D4E", "D7A571");
    public static readonly Ramp Timber = new("A5683F", "DDA56B", "F8D9A0");
    public static readonly Ramp Snow = new("93ACE0", "D3E2F8", "FFFFFF");
    public static readonly Ramp Rock = new("8C88A8", "C4BDC9", "F4EBE2");
    public static readonly Ramp Sandstone = new("C8957F", "F0CFA6", "FFF4D9");

    public Ramp(string dark, string middle, string light)
        : this(Tone.Hex(dark), Tone.Hex(middle), Tone.Hex(light))
    {
    }

    /// <summary>0 is the shade, 1 the light.</summary>
    public SKColor this[float share] =>
        share < .5f ? Dark.Mix(Middle, MathF.Max(0, share * 2)) : Middle.Mix(Light, MathF.Min(1, share * 2 - 1));

    /// <summary>
    /// The given colour stays as Middle and only the ends are derived from it, so paint with a
    /// share near .5 comes close to the colour that was passed in.
    /// </summary>
    public static Ramp Of(SKColor color) => new(color.Shade(.6f), color, color.Light(.7f));

    /// <summary>The same material behind so much haze.</summary>
    public Ramp Behind(SKColor haze, float share) => new(Dark.Mix(haze, share), Middle.Mix(haze, share), Light.Mix(haze, share));
}
