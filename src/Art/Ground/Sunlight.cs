using SkiaSharp;
using static Art.Tone;

namespace Art;

/// <summary>Lies over a view of the park: warm light from the upper left, and cool edges.</summary>
public static class Sunlight
{
    public const float Height = 640;

    private const float Width = Height * 9 / 16;

    private static SKColor Shade => Hex("5F8F7A");
    private static SKColor Morning => Hex("FFE99A");

    public static (SKImage Image, SKPoint Pivot) Render(float scale) =>
        Finish.Render(new(-Width / 2, -Height / 2, Width / 2, Height / 2), scale, canvas =>
        {
            Glow(canvas, new(-Width * .16f, -Height * .12f), Height * .78f, [Shade.Opacity(0), Shade.Opacity(0), Shade.Opacity(.14f)], [0, .5f, 1]);
            Glow(canvas, new(-Width / 2, -Height * .42f), Height * .72f, [Morning.Opacity(.3f), Morning.Opacity(.1f), Morning.Opacity(0)], [0, .5f, 1]);
        });

    /// <summary>A low sun on snow: rose where it shines, since peach would turn the blue into grey, and blue opposite.</summary>
    public static (SKImage Image, SKPoint Pivot) RenderWinter(float scale) =>
        Finish.Render(new(-Width / 2, -Height / 2, Width / 2, Height / 2), scale, canvas =>
        {
            var (sun, shade) = (Hex("FFD6D2"), Hex("7E95DE"));
            Glow(canvas, new(-Width * .2f, -Height * .2f), Height * .8f, [shade.Opacity(0), shade.Opacity(0), shade.Opacity(.24f)], [0, .45f, 1]);
            Glow(canvas, new(-Width / 2, -Height * .4f), Height * .62f, [sun.Opacity(.3f), sun.Opacity(0)], [0, 1]);
        });

    private static void Glow(SKCanvas canvas, SKPoint middle, float radius, SKColor[] colors, float[] places)
    {
        using var shader = SKShader.CreateRadialGradient(middle, radius, colors, places, SKShaderTileMode.Clamp);
        using var paint = new SKPaint { Shader = shader, IsDither = true };
        canvas.DrawPaint(paint);
    }
}
