/*
 * Supplies the setups that tell a Tweener which property to change. Tweener calls a setup when it
 * is created, at the start of each play and between the passes of an accumulating loop. The setup
 * stores its traits on the tweener and returns a setter, which then receives each target with a
 * share of the way. That share usually comes from the curve, so it may leave the range 0 to 1.
 */
using System.Numerics;
using Art;
using Engine;
using SkiaSharp;
using Vesk.UI;
using static Vesk.Tween.TweenTraits;

namespace Vesk.Tween;

/// <summary>What a <see cref="Tweener"/> can move, from one value to another; angles are in degrees.</summary>
public static class Tweened
{
    public static Tweener.Setup Alpha(float from, float to) => tweener =>
    {
        // The first target alone decides the traits for all of them; without targets the tweener's
        // own object does.
        var faded = tweener.Targets.Count > 0 ? tweener.Targets[0] : tweener.Object;
        tweener.Traits = faded is Element ? None : ExactEnds;
        return Between(from, to, Fade)(tweener);
    };

    public static Tweener.Setup TextColor(SKColor from, SKColor to) =>
        Exact(_ => (target, share) => ((Label)target).Color = from.Mix(to, share));

    /// <summary>
    /// Sets both axes to the same value. PlayReverse does nothing for this row.
    /// </summary>
    public static Tweener.Setup Scale(float from, float to) =>
        With(IgnoresReverse | JumpsToCurveEnd, Between(from, to, static (target, value) => target.Scale = new(value)));

    public static Tweener.Setup Rotation(float from, float to) =>
        Exact(Between(from, to, static (target, value) => target.Rotation = value));

    /// <summary>Each play picks a random angle and duration.</summary>
    public static Tweener.Setup RandomRotation(
        Random random, (float Min, float Max) from, (float Min, float Max) to, (float Min, float Max) duration) => tweener =>
    {
        // Tweener runs the setup before its loop reads Duration, so the drawn value applies to the
        // play that is starting. Later passes of a loop keep the same draw.
        tweener.Duration = Draw(duration);
        return Rotation(Draw(from), Draw(to))(tweener);

        float Draw((float Min, float Max) range) => range.Min + (range.Max - range.Min) * random.NextSingle();
    };

    public static Tweener.Setup Position(Vector2 from, Vector2 to) =>
        Exact(_ => (target, share) => target.Position = from + (to - from) * share);

    /// <summary>
    /// Reads the other coordinate afresh at each step, so an X and a Y tween can run on one object
    /// together.
    /// </summary>
    public static Tweener.Setup X(float from, float to) =>
        Exact(Between(from, to, static (target, value) => target.Position = target.Position with { X = value }));

    public static Tweener.Setup Y(float from, float to) =>
        Exact(Between(from, to, static (target, value) => target.Position = target.Position with { Y = value }));

    /// <summary>Moves every point of a line, from where it is when a pass begins.</summary>
    public static Tweener.Setup LinePoints(Vector2 delta) =>
        With(ExactEnds | IgnoresReverse | Accumulates, tweener => Shift([.. tweener.Object.Get<Line>().Points], delta));

    /// <summary>Raises every point of a line, always from where it was when the tweener was created.</summary>
    public static Tweener.Setup LinePointsY(float delta)
    {
        // Lives outside the returned setup, so the points copied on the first call serve all later
        // plays and repeated plays do not drift.
        Vector2[]? start = null;
        return With(IgnoresReverse | JumpsToCurveEnd, tweener => Shift(start ??= [.. tweener.Object.Get<Line>().Points], new(0, delta)));
    }

    /// <summary>A number with a label for each digit.</summary>
    public static Tweener.Setup Count(int from, int to) =>
        With(ExactEnds | IgnoresCurve, _ => (target, share) => ((PositiveIntUITextAggregator)target).Text = from + (int)((to - from) * share));

    private static Tweener.Setup Exact(Tweener.Setup setup) => With(ExactEnds, setup);

    private static Tweener.Setup With(TweenTraits traits, Tweener.Setup setup) => tweener =>
    {
        // Stored before the inner setup runs, so an inner setup that sets traits itself would win.
        tweener.Traits = traits;
        return setup(tweener);
    };

    /// <summary>
    /// Works from the copied points rather than the current ones, so steps do not add up: a y of 2
    /// with a delta of 3 is 3.5 at share 0.5.
    /// </summary>
    private static Action<SceneObject, float> Shift(Vector2[] start, Vector2 delta) =>
        (target, share) => target.Get<Line>().Points = Array.ConvertAll(start, point => point + delta * share);

    /// <summary>
    /// The share is not clamped: from 2 to 4, a share of 1.1 gives 4.2, which lets a curve
    /// overshoot.
    /// </summary>
    private static Tweener.Setup Between(float from, float to, Action<SceneObject, float> set) =>
        _ => (target, share) => set(target, from + (to - from) * share);

    private static void Fade(SceneObject target, float alpha)
    {
        // Elements have an opacity of their own; other objects fade through their Picture
        // component.
        if (target is Element element)
            element.Opacity = alpha;
        else
            target.Get<Picture>().Alpha = alpha;
    }
}
