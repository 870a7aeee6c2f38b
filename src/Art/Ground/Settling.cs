using SkiaSharp;

namespace Art;

/// <summary>Shows a picture of winter while the snow settles: first its white patches, which grow, then all the rest.</summary>
public static class Settling
{
    private const string Code = """
        uniform half least;
        half4 main(half4 color) {
            half3 c = color.rgb / max(color.a, .001);
            half light = dot(c, half3(.3, .59, .11));
            light += .11 * smoothstep(.03, .09, c.b - c.r) * smoothstep(.66, .76, light);
            return color * smoothstep(least, least + .06, light);
        }
        """;

    private const int Steps = 60;

    /// <summary>Most snow is lighter than this, and nearly all else is darker. Its shadows are bluish, and count as lighter than they are: they come with it. The snow takes the first two thirds of the time.</summary>
    private const float LeastSnow = .8f;

    private static readonly SKColorFilter[] Filters = [.. Enumerable.Range(0, Steps + 1).Select(step =>
    {
        using var effect = SKRuntimeEffect.BuildColorFilter(Code);
        var share = 1.5f * step / Steps;
        effect.Uniforms["least"] = share < 1 ? float.Lerp(1, LeastSnow, share) : float.Lerp(LeastSnow, -.1f, 2 * (share - 1));
        return effect.Build();
    })];

    /// <param name="share">How much snow lies, from 0 to 1.</param>
    public static SKColorFilter Of(float share) => Filters[(int)MathF.Round(share * Steps)];
}
