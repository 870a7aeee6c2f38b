/*
 * Checks the ready-made animations, first as bare curves and then on a scene object over played
 * time. Swings does the work for the motions that return: it begins one, plays it frame by frame,
 * and compares the farthest value and the last one with what is expected. The preset and the curve
 * checks share one Settings object, so both see the same curves.
 */
using System.Numerics;
using Engine;
using Vesk.Animation;
using Vesk.Util;

namespace Brambleway.Tests;

public sealed class AnimationPresetTests : IDisposable
{
    private static readonly AnimationPreset.Settings Settings = new();

    private readonly FrameworkScene game = new();
    private readonly AnimationPreset preset = new(Settings);
    private readonly SceneObject moved;

    public AnimationPresetTests()
    {
        var component = new Follower();
        game.Open(component);
        moved = component.Object;
    }

    [Fact]
    public void Punch_curves_end_at_0_and_the_others_at_1()
    {
        // Returning curves start and end at 0 with a peak of 1, so they can be multiplied by an
        // amount. Arriving ones end at 1, and ShowUp overshoots by about 8 percent on the way.
        Curve[] returning =
        [
            Settings.InvertedU, Settings.DigitBlink, Settings.Jelly, Settings.ShakeLongly,
        ];
        Curve[] arriving =
        [
            Settings.ShowUp, Settings.HighLightAndHide, Settings.HighLightAndHideRotationCurve,
        ];
        Assert.All(returning.Concat(arriving), curve => Assert.Equal(0, curve.At(0)));
        Assert.All(returning, curve => Assert.Equal((0, 1), (curve.At(1), MathF.Round(Highest(curve), 2))));
        Assert.All(arriving, curve => Assert.Equal(1, curve.At(1)));
        Assert.InRange(Highest(Settings.ShowUp), 1.07f, 1.09f);
    }

    [Fact]
    public void Things_swing_by_the_given_amount_or_that_of_the_settings()
    {
        // The amount is added to the rest value: .35 on a scale of 1 peaks at 1.35, and -.04 dips
        // to .96. The calls share one object, so each motion must come back to rest before the
        // next begins.
        Swings(1, 1.1f, seconds: .25, () => preset.PunchScale(moved), () => moved.Scale.X);
        Swings(1, 1.35f, seconds: .25, () => preset.PunchScale(moved, .35f), () => moved.Scale.X);
        Swings(1, .96f, seconds: .25, () => preset.PunchScale(moved, -.04f), () => moved.Scale.X);
        Swings(0, .3f, seconds: .6, () => preset.Jump(moved), () => moved.Position.Y);
        Swings(0, -1, seconds: .6, () => preset.Jump(moved, -1), () => moved.Position.Y);
        Swings(1, 1.18f, seconds: .55, () => preset.JellyY(moved), () => moved.Scale.Y);
        Swings(0, 20, seconds: 2, () => preset.ShakeLocalRotationZLongly(moved, 2, 20), () => moved.Rotation);
    }

    [Fact]
    public void What_is_highlighted_swells_and_is_gone()
    {
        preset.HighLightAndHide(moved);
        game.Play(.2);
        Assert.InRange(moved.Scale.X, 1.2f, 1.4f);
        game.Play(.3);
        Assert.Equal(Vector2.Zero, moved.Scale);
    }

    /// <summary>Something small in the interface hops as high as something in the park.</summary>
    [Fact]
    public void A_hop_is_measured_in_the_world()
    {
        var small = new SceneObject("Small");
        // Under a parent scaled to .01, a local hop of .3 would be only .003 in the world. To rise
        // .3 there, the child has to move 30 in its own coordinates.
        moved.Scale = new(.01f);
        moved.Add(small);
        Swings(0, .3f, seconds: .6, () => preset.Jump(small), () => small.WorldPosition.Y);
    }

    public void Dispose() => game.Dispose();

    private void Swings(float rest, float farthest, double seconds, Action begin, Func<float> value)
    {
        begin();
        var reached = rest;
        for (var played = 0.0; played < seconds; played += 1 / 60.0)
        {
            game.Play(1 / 60.0);
            // Distance from rest decides, not size, so a downward swing such as a jump of -1 is
            // followed too.
            if (MathF.Abs(value() - rest) > MathF.Abs(reached - rest))
                reached = value();
        }
        // The peak may be off by 5 percent of the expected value, since frames can miss the exact
        // top: .0675 for 1.35. The end must match the rest value within .0001.
        Assert.Equal((farthest, rest), (reached, value()), (one, other) =>
            MathF.Abs(one.Item1 - other.Item1) < .05f * MathF.Abs(farthest) && MathF.Abs(one.Item2 - other.Item2) < 1e-4f);
    }

    /// <summary>
    /// Samples the curve at 0, .01, .02 and so on up to 1. A peak between two samples is read
    /// slightly low, which is why callers round or allow a range.
    /// </summary>
    private static float Highest(Curve curve) => Enumerable.Range(0, 101).Max(percent => curve.At(percent / 100f));
}
