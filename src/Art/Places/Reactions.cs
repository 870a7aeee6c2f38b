namespace Art;

/// <summary>The movement of each reaction. Its time runs from 0 to 1, and at both ends the thing is at rest.</summary>
public static class Reactions
{
    public static Shift At(this Reaction reaction, float time) => reaction switch
    {
        Reaction.Hop => new(0, time < .55f ? -40 * Arc(time / .55f) : -15 * Arc((time - .55f) / .45f)),
        Reaction.Flutter => new(30 * Wave(time, 1), -95 * Arc(time) + 5 * Arc(time) * Wave(time, 9), 13 * Arc(time) * Wave(time, 6)),
        Reaction.Lift => new(0, -36 * Arc(time), 8 * Arc(time)),
        Reaction.Rock => new(0, 7 * Fading(time, 2), 6 * Fading(time, 2)),
        Reaction.Swing => new(0, 0, 9 * Fading(time, 3)),
        Reaction.Spin => new(0, 0, 360 * time * time * (3 - 2 * time)),
        Reaction.Swell => new(0, 0, Size: 1 + .11f * MathF.Abs(Fading(time, 1))),
        _ => new(0, 0),
    };

    /// <summary>From 0 up to 1 and back.</summary>
    private static float Arc(float share) => 4 * share * (1 - share);

    private static float Wave(float time, int count) => MathF.Sin(MathF.Tau * count * time);

    private static float Fading(float time, int count) => (1 - time) * Wave(time, count);
}
