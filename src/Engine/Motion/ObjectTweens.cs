/*
 * Starts tweens of scene objects on the tweens of their stage. Methods with an end value go
 * through the generic Animate, whose between function turns start, end and eased share into the
 * value to set, so a special path such as Fly or Hop needs only its own between. Punches and Shake
 * instead register a begin function that captures the start and returns the setter. ElementTweens
 * and RendererTweens reuse the helpers here.
 */
using System.Numerics;
using SkiaSharp;

namespace Engine;

/// <summary>Tweens of scene objects. Each starts from the value that the object has when it begins.</summary>
public static class ObjectTweens
{
    public static Tween MoveTo(this SceneObject moved, Vector2 to, float seconds) =>
        moved.Animate("Position", seconds, () => moved.Position, to, place => moved.Position = place, Between);

    /// <summary>
    /// Replaces only X of the current position, so a Y tween can run alongside.
    /// </summary>
    public static Tween MoveXTo(this SceneObject moved, float to, float seconds) =>
        moved.Animate("X", seconds, () => moved.Position.X, to, x => moved.Position = moved.Position with { X = x });

    public static Tween MoveYTo(this SceneObject moved, float to, float seconds) =>
        moved.Animate("Y", seconds, () => moved.Position.Y, to, y => moved.Position = moved.Position with { Y = y });

    public static Tween MoveInWorldTo(this SceneObject moved, Vector2 to, float seconds) =>
        moved.Animate("Position", seconds, () => moved.WorldPosition, to, place => moved.WorldPosition = place, Between);

    /// <summary>Moves along a Bézier curve in world space with two control points.</summary>
    public static Tween FlyTo(this SceneObject moved, Vector2 leave, Vector2 arrive, Vector2 to, float seconds)
    {
        return moved.Animate("Position", seconds, () => moved.WorldPosition, to, place => moved.WorldPosition = place, Fly);

        // The tween supplies from and to, while leave and arrive come from the outer call. The
        // four weights add up to 1; at share 0.5 they are 1/8, 3/8, 3/8 and 1/8.
        Vector2 Fly(Vector2 from, Vector2 to, float share)
        {
            var rest = 1 - share;
            return rest * rest * rest * from + 3 * rest * rest * share * leave
                + 3 * rest * share * share * arrive + share * share * share * to;
        }
    }

    /// <summary>Hops to a place.</summary>
    public static Tween JumpTo(this SceneObject moved, Vector2 to, float height, int hops, float seconds)
    {
        // Linear gives the hops equal time; the default ease would make later ones slower.
        return moved.Animate("Position", seconds, () => moved.Position, to, place => moved.Position = place, Hop).By(Easing.Linear);

        Vector2 Hop(Vector2 from, Vector2 to, float share)
        {
            // Progress within the current hop: 2 hops at share 0.25 give 0.5, where the parabola
            // below equals height. At share 1 a whole number of hops gives 0, so the object lands
            // without lift.
            var hop = share * hops - MathF.Floor(share * hops);
            return Between(from, to, share) + new Vector2(0, 4 * height * hop * (1 - hop));
        }
    }

    public static Tween ScaleTo(this SceneObject moved, float to, float seconds) =>
        moved.ScaleTo(new Vector2(to), seconds);

    public static Tween ScaleTo(this SceneObject moved, Vector2 to, float seconds) =>
        moved.Animate("Scale", seconds, () => moved.Scale, to, scale => moved.Scale = scale, Between);

    public static Tween ScaleXTo(this SceneObject moved, float to, float seconds) =>
        moved.Animate("ScaleX", seconds, () => moved.Scale.X, to, x => moved.Scale = moved.Scale with { X = x });

    public static Tween ScaleYTo(this SceneObject moved, float to, float seconds) =>
        moved.Animate("ScaleY", seconds, () => moved.Scale.Y, to, y => moved.Scale = moved.Scale with { Y = y });

    /// <summary>Rotates by the full angle, even beyond 360 degrees.</summary>
    public static Tween RotateTo(this SceneObject moved, float to, float seconds) =>
        moved.Animate("Rotation", seconds, () => moved.Rotation, to, angle => moved.Rotation = angle);

    /// <summary>Rotates in the shorter direction.</summary>
    public static Tween TurnTo(this SceneObject moved, float to, float seconds) => moved.Animate(
        "Rotation",
        seconds,
        () => moved.Rotation,
        to,
        angle => moved.Rotation = angle,
        static (from, to, share) => from + MathF.IEEERemainder(to - from, 360) * share);

    /// <summary>Pushes the size once and lets it swing back.</summary>
    public static Tween Punch(this SceneObject moved, float strength, float seconds, int swings = 1, float elasticity = 1) =>
        moved.Punch(new Vector2(strength), seconds, swings, elasticity);

    /// <summary>
    /// Strength is an offset from the current scale, not an end value: 0.2 on a scale of 1 peaks
    /// near 1.2.
    /// </summary>
    public static Tween Punch(
        this SceneObject moved, Vector2 strength, float seconds, int swings = 1, float elasticity = 1) =>
        moved.Swing("Scale", seconds, () => moved.Scale, scale => moved.Scale = scale, strength, swings, elasticity);

    public static Tween PunchPosition(
        this SceneObject moved, Vector2 strength, float seconds, int swings = 1, float elasticity = 1) =>
        moved.Swing("Position", seconds, () => moved.Position, place => moved.Position = place, strength, swings, elasticity);

    /// <summary>Shakes around the position with decreasing strength, in directions from the given random source.</summary>
    public static Tween Shake(
        this SceneObject moved, Vector2 strength, float seconds, Random random, int vibrato = 10, float randomness = 90) =>
        moved.Tweens()
            .Add(
                moved,
                "Position",
                seconds,
                () =>
                {
                    // Captured once with the random points below, so loops shake along the same
                    // path around the same place.
                    var from = moved.Position;
                    // At 10 a second, 0.5 seconds give 6 legs; with fewer than 2 there would be no
                    // point between the ends.
                    var count = Math.Max(2, (int)(vibrato * seconds) + 1);
                    var angle = random.NextSingle() * 360;
                    // Entries 0 and count stay zero, which brings the object back to its start.
                    // ThatReturns declares this, because Linear ends at 1.
                    var points = new Vector2[count + 1];
                    for (var i = 1; i < count; i++)
                    {
                        // Heads for roughly the opposite side, off by at most randomness degrees
                        // either way.
                        angle += 180 + (random.NextSingle() * 2 - 1) * randomness;
                        var (sin, cos) = MathF.SinCos(angle * MathF.PI / 180);
                        points[i] = new Vector2(cos, sin) * strength * (1 - (float)i / count);
                    }
                    return share =>
                    {
                        var at = Math.Clamp(share, 0, 1) * count;
                        // Share 1 would give i = count and read past the last point, so the last
                        // leg is used up to its end.
                        var i = Math.Min((int)at, count - 1);
                        moved.Position = from + Vector2.Lerp(points[i], points[i + 1], at - i);
                    };
                })
            .By(Easing.Linear)
            .ThatReturns();

    /// <summary>Tweens an arbitrary number, such as an amount that counts up.</summary>
    public static Tween Animate(
        this SceneObject moved, string property, float seconds, Func<float> get, float to, Action<float> set) =>
        moved.Animate(property, seconds, get, to, set, Between);

    /// <summary>Ends all tweens of the object where they are.</summary>
    public static void StopTweens(this SceneObject moved) => moved.Scene?.Stage.Tweens.Stop(moved);

    public static void StopTweens(this Component moved) => moved.Object.Scene?.Stage.Tweens.Stop(moved);

    internal static Tween Animate<T>(
        this SceneObject moved,
        string property,
        float seconds,
        Func<T> get,
        T to,
        Action<T> set,
        Func<T, T, float, T> between) =>
        moved.Tweens().Add(moved, property, seconds, get, to, set, between);

    /// <summary>
    /// Throws as soon as a tween is created for an object in no scene, while StopTweens passes over
    /// such an object.
    /// </summary>
    internal static Tweens Tweens(this SceneObject moved) =>
        moved.Scene?.Stage.Tweens ?? throw new InvalidOperationException($"{moved.Path} is in no scene yet.");

    internal static float Between(float from, float to, float share) => from + (to - from) * share;

    internal static Vector2 Between(Vector2 from, Vector2 to, float share) => from + (to - from) * share;

    internal static SKColor Between(SKColor from, SKColor to, float share)
    {
        return new(
            Part(from.Red, to.Red), Part(from.Green, to.Green), Part(from.Blue, to.Blue), Part(from.Alpha, to.Alpha));

        // Limits each channel by itself, since an overshooting share can leave the byte range: 200
        // to 250 at 1.2 gives 260, stored as 255.
        byte Part(byte one, byte other) => (byte)Math.Clamp(MathF.Round(one + (other - one) * share), 0, 255);
    }

    /// <summary>A damped oscillation that starts at full strength; with elasticity it also swings to the other side.</summary>
    private static Tween Swing(
        this SceneObject moved,
        string property,
        float seconds,
        Func<Vector2> get,
        Action<Vector2> set,
        Vector2 strength,
        int swings,
        float elasticity)
    {
        // The ease does the swinging; the setter only adds its result times strength to the
        // captured start.
        return moved.Tweens().Add(moved, property, seconds, Begin).By(Ease);

        Action<float> Begin()
        {
            var from = get();
            return share => set(from + strength * share);
        }

        float Ease(float share)
        {
            // Ends exactly at the start value. Tween also tests the ease at 1 for 0 to recognise a
            // returning tween, so that a punch replacing another begins from the undisturbed
            // value.
            if (share >= 1)
                return 0;
            var wave = MathF.Sin(share * MathF.PI * (swings + 1));
            // The share at which the sine first peaks, a quarter of its period: 0.25 for 1 swing,
            // 1/6 for 2.
            var firstPeak = .5f / (swings + 1);
            // Fades evenly to 0 while keeping the first peak at full strength. With 1 swing the
            // dip at share 0.75 has a third of it, times elasticity; an elasticity of 0 removes
            // that dip.
            return (1 - share) / (1 - firstPeak) * (wave < 0 ? wave * elasticity : wave);
        }
    }
}
