using SkiaSharp;

namespace Art;

/// <summary>
/// Masks for the winter painting of a place while the snow settles or melts: soft patches that grow together. They are the same for
/// backdrop and sides, so no seam shows.
/// </summary>
/// <param name="unit">The length of a pixel of the place where the mask is drawn.</param>
public sealed class SnowPatches(float unit)
{
    private const int Steps = 60;

    /// <summary>Sines that bend each other, since a noise would need a texture. Patches are wider than high, as on the ground.</summary>
    private const string Code = """
        uniform float share;
        half4 main(float2 at) {
            float2 p = at * float2(.0085, .0165);
            float height = sin(p.x + 1.9 * sin(p.y * .8 + .5)) + sin(p.y * 1.3 + 1.7 * sin(p.x * 1.1 + 2))
                + .6 * sin(p.x * 3.1 + 2 * sin(p.y * 2.3)) + .35 * sin(p.y * 6.1 + 2 * sin(p.x * 5.3));
            float least = .5 + height / 5.9;
            return half4(smoothstep(0, 1, (share * 1.24 - least) / .24));
        }
        """;

    private readonly SKPaint?[] masks = new SKPaint?[Steps + 1];

    /// <param name="share">How much snow lies, from 0 to 1.</param>
    public SKPaint Of(float share)
    {
        var step = (int)MathF.Round(share * Steps);
        return masks[step] ??= NewMask((float)step / Steps);
    }

    private SKPaint NewMask(float share)
    {
        using var effect = SKRuntimeEffect.BuildShader(Code);
        effect.Uniforms["share"] = share;
        return new() { Shader = effect.Build(SKMatrix.CreateScale(unit, unit)), BlendMode = SKBlendMode.DstIn };
    }
}
