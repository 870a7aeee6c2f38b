using System.Numerics;
using Engine;

namespace Vesk.Animation;

/// <summary>
/// The tweens that the whole game shares. A number that is left out comes from the <see cref="Settings"/>; each tween can
/// still be given a delay, repetitions or a callback.
/// </summary>
public sealed partial class AnimationPreset(AnimationPreset.Settings settings)
{
    private const float FromSettings = -1;

    /// <summary>Means "use the setting"; an ordinary negative number cannot, since negative heights are valid.</summary>
    private const float HeightFromSettings = float.MinValue;

    /// <summary>Swells, or shrinks below 0, and swings back.</summary>
    public Engine.Tween PunchScale(SceneObject punched, float scale = FromSettings) => punched.Punch(
        scale == FromSettings ? settings.PunchScale : new Vector2(scale), settings.PunchDuration);

    /// <summary>Hops in place; the height is in world units, even for interface elements.</summary>
    public Engine.Tween Jump(SceneObject jumping, float jumpPower = HeightFromSettings)
    {
        var height = jumpPower == HeightFromSettings ? settings.JumpJumpPower : jumpPower;
        return jumping
            .JumpTo(jumping.Position, height / UnitOf(jumping), settings.JumpNumOfJump, settings.JumpDuration)
            .By(Easing.InOutSine);
    }

    public Engine.Tween Blink(
        Engine.Renderer blinking, float duration = FromSettings, float from = FromSettings, float to = FromSettings)
    {
        blinking.Alpha = Or(from, settings.BlinkFrom);
        return blinking.FadeTo(Or(to, settings.BlinkTo), Or(duration, settings.BlinkDuration)).By(settings.DigitBlink);
    }

    public Engine.Tween Blink(
        Element blinking, float duration = FromSettings, float from = FromSettings, float to = FromSettings)
    {
        blinking.Opacity = Or(from, settings.BlinkFrom);
        return blinking.FadeTo(Or(to, settings.BlinkTo), Or(duration, settings.BlinkDuration)).By(settings.DigitBlink);
    }

    /// <summary>Stretches upwards and wobbles back.</summary>
    public Engine.Tween JellyY(SceneObject wobbling, float endValue = FromSettings, float duration = FromSettings) => wobbling
        .ScaleTo(
            wobbling.Scale with { Y = Or(endValue, settings.JellyYEndValueY) }, Or(duration, settings.JellyYDuration))
        .By(settings.Jelly);

    /// <summary>Grows and tilts, and then disappears.</summary>
    public void HighLightAndHide(SceneObject leaving)
    {
        leaving.TurnTo(settings.HighLightAndHideRotation, settings.HighLightAndHideDuration)
            .By(settings.HighLightAndHideRotationCurve);
        leaving.ScaleTo(0, settings.HighLightAndHideDuration).By(settings.HighLightAndHide);
    }

    public Engine.Tween ShakeLocalRotationZLongly(
        SceneObject shaken, float duration = FromSettings, float to = FromSettings) =>
        shaken.TurnTo(Or(to, settings.ShakeRotationZLonglyTo), Or(duration, settings.ShakeRotationZLonglyDuration))
            .By(settings.ShakeLongly);

    private static float Or(float value, float setting) => value == FromSettings ? setting : value;

    /// <summary>The world length of one unit of the object's parent space.</summary>
    private static float UnitOf(SceneObject moved) =>
        moved.Parent is { } parent ? Vector2.TransformNormal(Vector2.UnitY, parent.ToWorld).Length() : 1;
}
