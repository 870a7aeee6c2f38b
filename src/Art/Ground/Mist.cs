using SkiaSharp;

namespace Art;

/// <summary>Billows of mist that grow together until nothing shows through them.</summary>
/// <param name="unit">The length of a pixel of the drawings where the mist is drawn.</param>
public sealed class Mist(float unit)
{
    private const int Steps = 60;

    /// <summary>Sines that bend each other, since a noise would need a texture. The billows are wider than high.</summary>
    private const string Code = """
        uniform float density;
        half4 main(float2 at) {
            float2 p = at * float2(.0021, .0041);
            float height = sin(p.x + 1.9 * sin(p.y * .8 + .5)) + sin(p.y * 1.3 + 1.7 * sin(p.x * 1.1 + 2))
                + .6 * sin(p.x * 3.1 + 2 * sin(p.y * 2.3)) + .35 * sin(p.y * 6.1 + 2 * sin(p.x * 5.3));
            float least = .5 + height / 5.9;
            half thick = smoothstep(0, 1, (density * 1.7 - least) / .7);
            half3 color = mix(half3(.89, .915, .975), half3(.975, .98, .995), thick * (.75 + .25 * least));
            return half4(color * thick, thick);
        }
        """;

    private readonly SKPaint?[] paints = new SKPaint?[Steps + 1];

    /// <param name="density">From 0 to 1, where it hides everything.</param>
    public SKPaint Of(float density)
    {
        var step = (int)MathF.Round(density * Steps);
        return paints[step] ??= NewPaint((float)step / Steps);
    }

    private SKPaint NewPaint(float density)
    {
        using var effect = SKRuntimeEffect.BuildShader(Code);
        effect.Uniforms["density"] = density;
        return new() { Shader = effect.Build(SKMatrix.CreateScale(unit, unit)) };
    }
}
