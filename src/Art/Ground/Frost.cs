using SkiaSharp;

namespace Art;

/// <summary>Hoarfrost on leaves, grass and blossoms. Wood is a little darker beside it; stone, gravel, water, lemons and all that is red keep their colours.</summary>
public static class Frost
{
    /// <summary>Tells materials by the order of their channels. Light browns and golds are leaves, dark ones wood.</summary>
    private const string Code = """
        uniform half strength;
        half4 main(half4 color) {
            half3 c = color.rgb / max(color.a, .001);
            half light = dot(c, half3(.3, .59, .11));
            half brown = smoothstep(0, .1, c.r - c.g) * smoothstep(-.06, .02, c.g - c.b) * (1 - smoothstep(.6, .75, light));
            half red = smoothstep(.25, .4, c.r - c.g) * (1 - smoothstep(.04, .12, c.b - c.g));
            half blue = smoothstep(-.04, .06, c.b - c.g) * smoothstep(-.05, .05, c.g - c.r);
            half lemon = smoothstep(.36, .5, c.g - c.b) * (1 - smoothstep(.14, .2, c.r - c.g)) * smoothstep(-.02, .04, c.r - c.g);
            half share = strength * (1 - max(max(brown, red), lemon)) * (1 - blue);
            half3 dark = half3(.36, .43, .60);
            half3 middle = half3(.64, .72, .87);
            half3 frost = light < .55 ? mix(dark, middle, smoothstep(.2, .55, light)) : mix(middle, half3(1, .985, .955), smoothstep(.55, .82, light));
            c *= 1 - .28 * brown * (1 - red) * strength;
            return half4(mix(c, frost, share) * color.a, color.a);
        }
        """;

    private const int Steps = 20;

    private static readonly SKColorFilter[] Filters = [.. Enumerable.Range(0, Steps + 1).Select(step =>
    {
        using var effect = SKRuntimeEffect.BuildColorFilter(Code);
        effect.Uniforms["strength"] = (float)step / Steps;
        return effect.Build();
    })];

    /// <summary>For plants that stay green.</summary>
    public const float Light = .4f;

    public const float Thick = .95f;

    /// <summary>There are a few strengths, from 0 to 1.</summary>
    public static SKColorFilter Of(float strength) => Filters[(int)MathF.Round(strength * Steps)];
}
