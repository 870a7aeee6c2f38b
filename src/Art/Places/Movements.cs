namespace Art;

/// <summary>A detail's offset from its rest position at a time of the scene's clock. A float would move in steps after some days.</summary>
public delegate Shift Movement(double time);

/// <summary>A step to the right and downwards, a clockwise turn in degrees, and factors of size and opacity.</summary>
public readonly record struct Shift(float X, float Y, float Turn = 0, float Size = 1, float Opacity = 1);

/// <summary>The ways in which the details of a place move. A phase is a share of the period.</summary>
public static class Movements
{
    private const float GustSeconds = 6;
    private const float GustSpeed = 420;

    public static Movement Sway(float degrees, float seconds, float phase = 0) =>
        time => new(0, 0, degrees * Wave(time, seconds, phase));

    /// <summary>Bends to the right when the gust, which crosses the place from the left, reaches x.</summary>
    public static Movement Gust(float degrees, float x) => time =>
    {
        var strength = MathF.Pow(.5f + .5f * Wave(time - x / GustSpeed, GustSeconds, 0), 3);
        return new(0, 0, degrees * (strength + (.1f + .15f * strength) * Wave(time, .9f, x * .013f)));
    };

    public static Movement Bob(float height, float seconds, float phase = 0, float degrees = 0) =>
        time => new(0, height * Wave(time, seconds, phase), degrees * Wave(time, seconds, phase + .25f));

    public static Movement Spin(float seconds) => time => new(0, 0, 360 * Share(time, seconds, 0));

    /// <summary>Fades in, travels the given way, and fades out.</summary>
    public static Movement Drift(float x, float y, float seconds, float phase = 0) => time =>
    {
        var share = Share(time, seconds, phase);
        return new(x * share, y * share, Opacity: Fade(share));
    };

    /// <summary>Drifts like a falling leaf, swinging to both sides.</summary>
    public static Movement Flutter(float x, float y, float seconds, float phase = 0, float degrees = 60) => time =>
    {
        var share = Share(time, seconds, phase);
        var swing = Wave(time, 2.6f, phase * 7);
        return new(x * share + 16 * swing, y * share - 8 * swing * swing, -degrees * swing, Opacity: Fade(share));
    };

    /// <summary>Flies like a drop of water, over the given height above the straight way.</summary>
    public static Movement Arc(float x, float y, float height, float seconds, float phase) => time =>
    {
        var share = Share(time, seconds, phase);
        return new(x * share, y * share - 4 * height * share * (1 - share), Opacity: Fade(share));
    };

    public static Movement Twinkle(float seconds, float phase) => time =>
    {
        var light = MathF.Max(0, Wave(time, seconds, phase));
        return new(0, 0, Size: .3f + .7f * light, Opacity: light);
    };

    public static Movement Glow(float seconds, float phase = 0) => time =>
        new(0, 0, Opacity: .72f + .28f * Wave(time, seconds, phase));

    public static Movement Ripple(float seconds, float phase = 0) => time =>
    {
        var share = Share(time, seconds, phase);
        return new(0, 0, Size: .3f + .7f * share, Opacity: MathF.Min(share * 8, 1 - share));
    };

    /// <summary>Swims around an oval with its head, which is drawn to the right, ahead.</summary>
    public static Movement Circle(float width, float height, float seconds, float phase = 0) => time =>
    {
        var (sin, cos) = MathF.SinCos(MathF.Tau * Share(time, seconds, phase));
        return new(width * cos, height * sin, MathF.Atan2(height * cos, -width * sin) * 180 / MathF.PI + 5 * Wave(time, .8f, phase));
    };

    /// <summary>Goes around with a wheel and stays upright.</summary>
    public static Movement Ride(float radius, float seconds, float phase) => time =>
    {
        var (sin, cos) = MathF.SinCos(MathF.Tau * Share(time, seconds, phase));
        return new(radius * cos, radius * sin);
    };

    /// <summary>Wanders around its point like an insect.</summary>
    public static Movement Hover(float reach, float phase) => time => new(
        reach * (Wave(time, 9, phase) + .25f * Wave(time, 2.3f, phase)),
        reach * .6f * (Wave(time, 6.7f, phase * 3) + .25f * Wave(time, 1.3f, phase)),
        14 * Wave(time, 1.7f, phase),
        .92f + .08f * Wave(time, .25f, phase));

    private static float Wave(double time, float seconds, float phase) => (float)Math.Sin(Math.Tau * (time / seconds + phase));

    private static float Share(double time, float seconds, float phase) => (float)((time / seconds + phase) % 1);

    private static float Fade(float share) => MathF.Min(1, 8 * MathF.Min(share, 1 - share));
}
