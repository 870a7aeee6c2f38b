using SkiaSharp;

namespace Art;

/// <summary>Shows a picture of winter while the snow settles: first its white patches, which grow, then all the rest.</summary>
public static class Settling
{
    private const string Code = """
        uniform half least;
        half4 main(half4 color) {
            half light = dot(color.rgb, half3(.3, .59, .11)) / max(color.a, .001);
            return color * smoothstep(least, least + .1, light);
        }
        """;

    private const int Steps = 60;

    private static readonly SKColorFilter[] Filters = [.. Enumerable.Range(0, Steps + 1).Select(step =>
    {
        using var effect = SKRuntimeEffect.BuildColorFilter(Code);

        // Snow is lighter than most other things, so the first steps are small.
        effect.Uniforms["least"] = 1 - 1.1f * MathF.Pow((float)step / Steps, 2);
        return effect.Build();
    })];

    /// <param name="share">How much snow lies, from 0 to 1.</param>
    public static SKColorFilter Of(float share) => Filters[(int)MathF.Round(share * Steps)];
}
