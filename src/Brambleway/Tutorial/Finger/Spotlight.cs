using System.Numerics;
using Art;
using Engine;
using SkiaSharp;

namespace Brambleway;

/// <summary>Shades the screen around soft pools of light, and draws a pulsing ring on a button. It takes no touches.</summary>
public sealed class Spotlight : Layers
{
    /// <summary>From the target to its ring.</summary>
    public const float RingGap = 8;

    private const float FadeSeconds = .2f;
    private const float PulseSeconds = 1.15f;
    private const float CornerRadius = 34;

    /// <summary>Up to this height a target is a round button or a pill.</summary>
    private const float MaxRoundHeight = 140;

    /// <summary>From the full light of a pool to the full shade.</summary>
    private const float SoftEdge = 120;

    private static readonly SKColor ShadeColor = Tone.Hex("DAD0CB");
    private static readonly SKColor EdgeColor = Tone.Hex("FAEFD8");

    private readonly SKPaint shade = new() { BlendMode = SKBlendMode.Multiply };
    private readonly SKPaint line = new() { IsAntialias = true, Style = SKPaintStyle.Stroke };
    private readonly SKRoundRect ring = new();
    private float shadeStrength;
    private float ringStrength;
    private float pulse;

    public Spotlight()
        : base(nameof(Spotlight)) => IsTouchable = false;

    /// <summary>In the element's space. The light moves with it.</summary>
    public Area Target { get; set; }

    public bool HasShade { get; set; }

    public bool HasRing { get; set; }

    /// <summary>Keeps the target and these other areas bright.</summary>
    public void Illuminate(IEnumerable<Area> others)
    {
        using var pools = others.Select(Pool).Aggregate(Pool(Target), static (one, other) =>
        {
            using (one)
            using (other)
                return SKShader.CreateBlend(SKBlendMode.Lighten, one, other);
        });
        shade.Shader = pools;
    }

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

    /// <summary>An oval of light around an area, measured from the middle of the target.</summary>
    private SKShader Pool(Area lit)
    {
        var (middle, radius) = (lit.Middle - Target.Middle, lit.Size * .6f + new Vector2(SoftEdge));
        var full = 1 - SoftEdge / MathF.Max(radius.X, radius.Y);
        return SKShader.CreateRadialGradient(
            default, 1, [SKColors.White, EdgeColor, ShadeColor], [full, (full + 1) / 2, 1], SKShaderTileMode.Clamp,
            SKMatrix.CreateScaleTranslation(radius.X, radius.Y, middle.X, -middle.Y));
    }

    private void DrawShade(SKCanvas canvas, float strength)
    {
        var (left, bottom, right, top) = Area.Around(Area.Middle - Target.Middle, Area.Size).Grow(SoftEdge);
        shade.Color = SKColors.White.Opacity(strength);
        canvas.Save();
        canvas.Translate(Target.Middle.X, -Target.Middle.Y);
        canvas.DrawRect(new(left, -top, right, -bottom), shade);
        canvas.Restore();
    }

    private void DrawRing(SKCanvas canvas, float alpha)
    {
        const int glowBands = 6;
        for (var band = glowBands; band > 0; band--)
            Stroke(canvas, RingGap + band * 2, band * 4, Theme.Free.Opacity(alpha * (.22f + .07f * MathF.Sin(pulse * MathF.Tau))));
        Stroke(canvas, RingGap, 7, SKColors.White.Opacity(alpha));
    }

    private void Stroke(SKCanvas canvas, float distance, float width, SKColor color)
    {
        var radius = (Target.Height <= MaxRoundHeight ? MathF.Min(Target.Width, Target.Height) / 2 : CornerRadius) + distance;
        var (left, bottom, right, top) = Target.Grow(distance);
        ring.SetRect(new(left, -top, right, -bottom), radius, radius);
        (line.Color, line.StrokeWidth) = (color, width);
        canvas.DrawRoundRect(ring, line);
    }
}
