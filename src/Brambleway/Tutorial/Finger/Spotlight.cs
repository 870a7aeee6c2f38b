using Art;
using Engine;
using SkiaSharp;

namespace Brambleway;

/// <summary>Shades the screen around one place and draws a pulsing ring on a target. It takes no touches.</summary>
public sealed class Spotlight : Layers
{
    /// <summary>From the target to its ring.</summary>
    public const float RingGap = 13;

    private const float FadeSeconds = .2f;
    private const float PulseSeconds = 1.15f;
    private const float CornerRadius = 34;

    /// <summary>Up to this height a target is a round button or a pill.</summary>
    private const float MaxRoundHeight = 132;
    private const float BandWidth = 4;
    private const int SoftBands = 12;
    private const int GlowBands = 4;

    private static readonly SKColor ShadeColor = Tone.Hex("ADA2B6");

    // Not antialiased: the bands of the soft edge must meet without seams.
    private readonly SKPaint shade = new() { BlendMode = SKBlendMode.Modulate };
    private readonly SKPaint line = new() { IsAntialias = true, Style = SKPaintStyle.Stroke };
    private readonly SKRoundRect outer = new();
    private readonly SKRoundRect inner = new();
    private float shadeStrength;
    private float ringStrength;
    private float pulse;

    public Spotlight()
        : base(nameof(Spotlight)) => IsTouchable = false;

    /// <summary>What stays bright, in the element's space.</summary>
    public Area Lit { get; set; }

    public Area Target { get; set; }

    public bool HasShade { get; set; }

    public bool HasRing { get; set; }

    /// <summary>The shade fades both ways. The ring goes at once, since its target may be gone.</summary>
    public void Advance(float seconds)
    {
        shadeStrength = Math.Clamp(shadeStrength + (HasShade ? seconds : -seconds) / FadeSeconds, 0, 1);
        ringStrength = HasRing ? MathF.Min(ringStrength + seconds / FadeSeconds, 1) : 0;
        pulse = HasRing ? (pulse + seconds / PulseSeconds) % 1 : 0;
    }

    protected override void Draw(Painter painter)
    {
        if (shadeStrength > 0)
            DrawShade(painter.Canvas, shadeStrength * painter.Opacity);
        if (ringStrength > 0)
            DrawRing(painter.Canvas, ringStrength * painter.Opacity);
    }

    private static SKRoundRect Around(SKRoundRect shape, Area area, float distance)
    {
        var radius = (area.Height <= MaxRoundHeight ? MathF.Min(area.Width, area.Height) / 2 : CornerRadius) + distance;
        var (left, bottom, right, top) = area.Grow(distance);
        shape.SetRect(new(left, -top, right, -bottom), radius, radius);
        return shape;
    }

    private void DrawShade(SKCanvas canvas, float strength)
    {
        for (var band = 1; band <= SoftBands; band++)
        {
            var distance = RingGap + band * BandWidth;
            var rim = band < SoftBands ? Around(outer, Lit, distance) : Around(outer, Area.Union(Lit), distance + MaxRoundHeight);
            shade.Color = SKColors.White.Mix(ShadeColor, strength * band / SoftBands);
            canvas.DrawRoundRectDifference(rim, Around(inner, Lit, distance - BandWidth), shade);
        }
    }

    private void DrawRing(SKCanvas canvas, float alpha)
    {
        for (var band = GlowBands; band > 0; band--)
            Stroke(canvas, RingGap + band * 3, band * 6, Theme.Sunny.Opacity(alpha * .16f));
        Stroke(canvas, RingGap + pulse * 30, 5, SKColors.White.Opacity(alpha * (1 - pulse) * (1 - pulse)));
        Stroke(canvas, RingGap, 17, Theme.Free.Shade(.3f).Opacity(alpha));
        Stroke(canvas, RingGap, 11, Tone.Sun.Opacity(alpha));
        Stroke(canvas, RingGap, 4, Theme.Paper.Opacity(alpha));
    }

    private void Stroke(SKCanvas canvas, float distance, float width, SKColor color)
    {
        (line.Color, line.StrokeWidth) = (color, width);
        canvas.DrawRoundRect(Around(outer, Target, distance), line);
    }
}
