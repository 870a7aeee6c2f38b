using SkiaSharp;
using static Art.Tone;

namespace Art;

/// <summary>Lies over a view of the park: warm light from the upper left, and cool edges.</summary>
public static class Sunlight
{
    public const float Height = 640;

    private const float Width = Height * 9 / 16;

    private static SKColor Shade => Hex("3E8F96");

    public static (SKImage Image, SKPoint Pivot) Render(float scale) =>
        Finish.Render(new(-Width / 2, -Height / 2, Width / 2, Height / 2), scale, canvas =>
        {
            Glow(canvas, new(0, 0), Height * .62f, [Shade.Opacity(0), Shade.Opacity(0), Shade.Opacity(.2f)], [0, .55f, 1]);
            Glow(canvas, new(-Width / 2, -Height * .3f), Height * .5f, [Sun.Opacity(.14f), Sun.Opacity(0)], [0, 1]);
        });

    /// <summary>Cool light over a view of the park under snow.</summary>
    public static (SKImage Image, SKPoint Pivot) RenderWinter(float scale) =>
        Finish.Render(new(-Width / 2, -Height / 2, Width / 2, Height / 2), scale, canvas => canvas.DrawColor(Hex("DCE6FF").Opacity(.15f)));

    private static void Glow(SKCanvas canvas, SKPoint middle, float radius, SKColor[] colors, float[] places)
    {
        using var shader = SKShader.CreateRadialGradient(middle, radius, colors, places, SKShaderTileMode.Clamp);
        using var paint = new SKPaint { Shader = shader, IsDither = true };
        canvas.DrawPaint(paint);
    }
}
