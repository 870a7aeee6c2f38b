/*
 * Starts tweens that move, scale, turn, fade or tint scene objects and their components. Each
 * method adds a tween to the object's stage with a target, a property name and a begin function.
 * Tween calls that function once, on the first step after its delay; it captures the start value
 * and returns a setter, which then receives the eased share at each step. Way serves values that
 * interpolate directly, while special paths build their own setters.
 */
using System.Numerics;
using SkiaSharp;

namespace Engine;

/// <summary>The moves that things know: each starts from where the thing is when its turn comes.</summary>
public static class Moves
{
    public static Tween MoveTo(this SceneObject moved, Vector2 to, float seconds) =>
        Way(moved, "Position", seconds, () => moved.Position, to, value => moved.Position = value);

    /// <summary>
    /// Rereads the position at each step and replaces only X, so a move of Y can run alongside.
    /// </summary>
    public static Tween MoveXTo(this SceneObject moved, float to, float seconds) =>
        Way(moved, "X", seconds, () => moved.Position.X, to, value => moved.Position = moved.Position with { X = value });

    public static Tween MoveYTo(this SceneObject moved, float to, float seconds) =>
        Way(moved, "Y", seconds, () => moved.Position.Y, to, value => moved.Position = moved.Position with { Y = value });

    public static Tween MoveInWorldTo(this SceneObject moved, Vector2 to, float seconds) =>
        Way(moved, "Position", seconds, () => moved.WorldPosition, to, value => moved.WorldPosition = value);

    public static Tween ScaleTo(this SceneObject moved, float to, float seconds) =>
        moved.ScaleTo(new Vector2(to), seconds);

    public static Tween ScaleTo(this SceneObject moved, Vector2 to, float seconds) =>
        Way(moved, "Scale", seconds, () => moved.Scale, to, value => moved.Scale = value);

    public static Tween ScaleXTo(this SceneObject moved, float to, float seconds) =>
        Way(moved, "ScaleX", seconds, () => moved.Scale.X, to, value => moved.Scale = moved.Scale with { X = value });

    public static Tween ScaleYTo(this SceneObject moved, float to, float seconds) =>
        Way(moved, "ScaleY", seconds, () => moved.Scale.Y, to, value => moved.Scale = moved.Scale with { Y = value });

    /// <summary>By the full angle, also more than once around.</summary>
    public static Tween RotateTo(this SceneObject moved, float to, float seconds) =>
        Way(moved, "Rotation", seconds, () => moved.Rotation, to, value => moved.Rotation = value);

    /// <summary>By the shorter way round.</summary>
    public static Tween TurnTo(this SceneObject moved, float to, float seconds) => moved.Tweens().Add(
        moved,
        "Rotation",
        seconds,
        () =>
        {
            var from = moved.Rotation;
            // Brings the difference into the range -180 to 180: from 10 to 350 it is 340, which
            // becomes -20, so the turn goes backwards through 0.
            var way = MathF.IEEERemainder(to - from, 360);
            // The path may arrive a full turn away from the target, at -10 in that example, so the
            // last step stores the requested 350, which is the same direction.
            return share => moved.Rotation = share == 1 ? to : from + way * share;
        });

    /// <summary>Pushes the size once and lets it swing back.</summary>
    public static Tween Punch(this SceneObject moved, float strength, float seconds, int swings = 1, float elasticity = 1) =>
        moved.Punch(new Vector2(strength), seconds, swings, elasticity);

    /// <summary>
    /// The setter adds a share of strength to the starting scale, and Swing, used as the ease,
    /// makes that share rise, swing and return to 0. A strength of 0.2 on a scale of 1 peaks near
    /// 1.2.
    /// </summary>
    public static Tween Punch(
        this SceneObject moved, Vector2 strength, float seconds, int swings = 1, float elasticity = 1) => moved.Tweens()
        .Add(
            moved,
            "Scale",
            seconds,
            () =>
            {
                var from = moved.Scale;
                return share => moved.Scale = from + strength * share;
            })
        .By(share => Swing(share, swings, elasticity));

    /// <summary>
    /// Works like Punch on the position. A later By would replace Swing, and with it the return to
    /// the start.
    /// </summary>
    public static Tween PunchPosition(
        this SceneObject moved, Vector2 strength, float seconds, int swings = 1, float elasticity = 1) => moved.Tweens()
        .Add(
            moved,
            "Position",
            seconds,
            () =>
            {
                var from = moved.Position;
                return share => moved.Position = from + strength * share;
            })
        .By(share => Swing(share, swings, elasticity));

    /// <summary>Trembles around the place, less and less. The directions are drawn from the given numbers.</summary>
    public static Tween Shake(
        this SceneObject moved, Vector2 strength, float seconds, Random random, int vibrato = 10, float randomness = 90) =>
        moved.Tweens()
            .Add(
                moved,
                "Position",
                seconds,
                () =>
                {
                    // The start and the random path are fixed once, when the tween begins, so
                    // loops repeat the same path.
                    var from = moved.Position;
                    // A vibrato of 10 over 0.5 seconds gives 6 legs. The minimum of 2 leaves a
                    // point between the two ends to tremble towards.
                    var count = Math.Max(2, (int)(vibrato * seconds) + 1);
                    var angle = random.NextSingle() * 360;
                    // The first and last points stay zero, so the shake starts and ends at the
                    // captured place. Linear ends at 1 rather than 0, so ThatReturns has to tell
                    // Tween that this one comes back.
                    var points = new Vector2[count + 1];
                    for (var i = 1; i < count; i++)
                    {
                        // Turns to the opposite side, give or take randomness: with 90, the next
                        // direction lies 90 to 270 degrees further on.
                        angle += 180 + (random.NextSingle() * 2 - 1) * randomness;
                        var (sin, cos) = MathF.SinCos(angle * MathF.PI / 180);
                        // The reach shrinks evenly: with 6 legs the first point gets 5/6 of
                        // strength and the fifth 1/6.
                        points[i] = new Vector2(cos, sin) * strength * (1 - (float)i / count);
                    }
                    return share =>
                    {
                        var at = Math.Clamp(share, 0, 1) * count;
                        // At share 1 the scaled value equals count, so holding i at the last leg
                        // keeps points[i + 1] inside the array and lets Lerp reach the final zero.
                        var i = Math.Min((int)at, count - 1);
                        moved.Position = from + Vector2.Lerp(points[i], points[i + 1], at - i);
                    };
                })
            .By(Easing.Linear)
            .ThatReturns();

    /// <summary>Hops to a place.</summary>
    public static Tween JumpTo(this SceneObject moved, Vector2 to, float height, int hops, float seconds) => moved.Tweens()
        .Add(
            moved,
            "Position",
            seconds,
            () =>
            {
                var from = moved.Position;
                return share =>
                {
                    // The fraction is the progress within the current hop: with 2 hops, share 0.25
                    // is halfway through the first.
                    var hop = share * hops - MathF.Floor(share * hops);
                    // A parabola that is 0 at both ends of a hop and equals height in the middle,
                    // since 4 * 0.5 * 0.5 is 1.
                    var lift = share == 1 ? 0 : 4 * height * hop * (1 - hop);
                    moved.Position = (share == 1 ? to : Vector2.Lerp(from, to, share)) + new Vector2(0, lift);
                };
            })
        .By(Easing.Linear);

    /// <summary>Flies through the world on a curve that leaves towards one point and arrives from another.</summary>
    public static Tween FlyTo(this SceneObject moved, Vector2 leave, Vector2 arrive, Vector2 to, float seconds) =>
        moved.Tweens().Add(
            moved,
            "Position",
            seconds,
            () =>
            {
                var from = moved.WorldPosition;
                return share =>
                {
                    var rest = 1 - share;
                    // Weighs the four points as a cubic Bézier curve: at share 0.5 the weights are
                    // 1/8, 3/8, 3/8 and 1/8. The end is assigned directly, so no rounding remains.
                    moved.WorldPosition = share == 1
                        ? to
                        : rest * rest * rest * from + 3 * rest * rest * share * leave
                            + 3 * rest * share * share * arrive + share * share * share * to;
                };
            });

    /// <summary>
    /// The object only leads to the stage's tweens; the renderer is the target, and StopMoves for
    /// components passes that same target on.
    /// </summary>
    public static Tween FadeTo(this Renderer faded, float alpha, float seconds) =>
        Way(faded.Object, faded, "Alpha", seconds, () => faded.Alpha, alpha, value => faded.Alpha = value);

    public static Tween FadeTo(this Element faded, float opacity, float seconds) =>
        Way(faded, "Opacity", seconds, () => faded.Opacity, opacity, value => faded.Opacity = value);

    public static Tween TintTo(this Renderer tinted, SKColor to, float seconds) => tinted.Object.Tweens().Add(
        tinted,
        "Tint",
        seconds,
        () =>
        {
            var from = tinted.Tint;
            return share => tinted.Tint = Mix(from, to, share);
        });

    public static Tween StretchTo(this Picture stretched, Vector2 to, float seconds) => stretched.Object.Tweens().Add(
        stretched,
        "DrawnSize",
        seconds,
        () =>
        {
            // A picture with no drawn size of its own starts from the size of its extent.
            var from = stretched.DrawnSize ?? stretched.Extent.Size;
            return share => stretched.DrawnSize = share == 1 ? to : Vector2.Lerp(from, to, share);
        });

    public static Tween WidthTo(this Line line, float width, float seconds) =>
        Way(line.Object, line, "Width", seconds, () => line.Width, width, value => line.Width = value);

    /// <summary>Moves one point of a line.</summary>
    public static Tween PointTo(this Line line, int index, Vector2 to, float seconds) => line.Object.Tweens().Add(
        line,
        $"Point{index}",
        seconds,
        () =>
        {
            // The index must be valid when the move begins, not only when it is created. It is
            // also part of the property name, which tells moves of different points apart.
            var from = line.Points[index];
            return share => line.SetPoint(index, share == 1 ? to : Vector2.Lerp(from, to, share));
        });

    public static Tween ZoomTo(this Camera camera, float size, float seconds) =>
        Way(camera.Object, camera, "Size", seconds, () => camera.Size, size, value => camera.Size = value);

    public static Tween SizeTo(this Element element, Vector2 to, float seconds) =>
        Way(element, "Size", seconds, () => element.SizeDelta, to, value => element.SizeDelta = value);

    public static Tween AnchoredTo(this Element element, Vector2 to, float seconds) =>
        Way(element, "Position", seconds, () => element.AnchoredPosition, to, value => element.AnchoredPosition = value);

    public static Tween AnchoredXTo(this Element element, float to, float seconds) => Way(
        element,
        "X",
        seconds,
        () => element.AnchoredPosition.X,
        to,
        value => element.AnchoredPosition = element.AnchoredPosition with { X = value });

    public static Tween AnchoredYTo(this Element element, float to, float seconds) => Way(
        element,
        "Y",
        seconds,
        () => element.AnchoredPosition.Y,
        to,
        value => element.AnchoredPosition = element.AnchoredPosition with { Y = value });

    /// <summary>Any number, such as a volume or an amount that counts up.</summary>
    public static Tween Way(
        this SceneObject place, object target, string property, float seconds, Func<float> get, float to, Action<float> set) =>
        place.Tweens().Add(
            target,
            property,
            seconds,
            () =>
            {
                // Read when the move begins, so a delayed move or a later part of a sequence
                // starts from the value of that moment.
                var from = get();
                // A share beyond 1 goes past the target: from 0 to 10, 1.1 gives 11. Exactly 1
                // assigns the target without rounding.
                return share => set(share == 1 ? to : from + (to - from) * share);
            });

    /// <summary>Ends all moves of the object where they are.</summary>
    public static void StopMoves(this SceneObject moved) => moved.Scene?.Stage.Tweens.Stop(moved);

    /// <summary>
    /// Does nothing for a component whose object is in no scene, whereas starting a move there
    /// throws.
    /// </summary>
    public static void StopMoves(this Component moved) => moved.Object.Scene?.Stage.Tweens.Stop(moved);

    internal static SKColor Mix(SKColor from, SKColor to, float share)
    {
        return share == 1 ? to : new(Part(from.Red, to.Red), Part(from.Green, to.Green), Part(from.Blue, to.Blue),
            Part(from.Alpha, to.Alpha));

        // Rounds because the cast alone would cut off the fraction, and clamps because an
        // overshooting share can leave the byte range: 200 to 250 at 1.2 gives 260, stored as 255.
        byte Part(byte one, byte other) => (byte)Math.Clamp(MathF.Round(one + (other - one) * share), 0, 255);
    }

    /// <summary>
    /// Runs when a move is created, so the object must be in a scene by then, even if the move is
    /// meant for later in a sequence.
    /// </summary>
    private static Tweens Tweens(this SceneObject moved) =>
        moved.Scene?.Stage.Tweens ?? throw new InvalidOperationException($"{moved.Path} is in no scene yet.");

    private static Tween Way(
        SceneObject moved, string property, float seconds, Func<float> get, float to, Action<float> set) =>
        moved.Way(moved, property, seconds, get, to, set);

    private static Tween Way(
        SceneObject moved, string property, float seconds, Func<Vector2> get, Vector2 to, Action<Vector2> set) =>
        moved.Tweens().Add(
            moved,
            property,
            seconds,
            () =>
            {
                var from = get();
                return share => set(share == 1 ? to : from + (to - from) * share);
            });

    /// <summary>
    /// So many swings out and back, the first by the full way, the others less and less; with elasticity they also swing to
    /// the other side.
    /// </summary>
    private static float Swing(float share, int swings, float elasticity)
    {
        // Puts the value back at its start. Tween also takes an ease that gives 0 at 1 as a sign
        // of a returning tween, so a new punch first undoes the unfinished one it replaces.
        if (share >= 1)
            return 0;
        // The sine makes swings + 1 half waves: with 1 swing it peaks at share 0.25 and dips at
        // 0.75.
        var wave = MathF.Sin(share * MathF.PI * (swings + 1));
        var firstPeak = .5f / (swings + 1);
        // The fading factor is scaled to be 1 at the first peak; with 1 swing it is down to 1/3 at
        // share 0.75. Elasticity multiplies only the negative halves, so 0 holds the start value
        // there and 1 reaches -1/3.
        return (1 - share) / (1 - firstPeak) * (wave < 0 ? wave * elasticity : wave);
    }
}
