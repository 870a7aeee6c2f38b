/*
 * Starts engine tweens from parameter records. Each extension method hands Begin a setter for the
 * optional start value and a function that creates the tween to the target. Begin applies the
 * start value, creates the tween and then adds delay, clock and ease, so the options work alike
 * for each property.
 */
using Engine;
using Vesk.Util;

namespace Vesk.Tween;

/// <summary>Tweens that follow a <see cref="TweenParameter{T}"/>.</summary>
public static class ParameterTweens
{
    public static Engine.Tween DOScale(this SceneObject moved, TweenVectorParameter way) =>
        Begin(way, from => moved.Scale = from, moved.ScaleTo);

    public static Engine.Tween DOScaleX(this SceneObject moved, TweenFloatParameter way) =>
        Begin(way, moved.SetLocalScaleX, moved.ScaleXTo);

    public static Engine.Tween DOScaleY(this SceneObject moved, TweenFloatParameter way) =>
        Begin(way, moved.SetLocalScaleY, moved.ScaleYTo);

    public static Engine.Tween DOAnchorPosX(this Element moved, TweenFloatParameter way) =>
        Begin(way, moved.SetAnchoredPositionX, moved.AnchoredXTo);

    public static Engine.Tween DOAnchorPosY(this Element moved, TweenFloatParameter way) =>
        Begin(way, moved.SetAnchoredPositionY, moved.AnchoredYTo);

    /// <summary>Rotates to a world angle in the shorter direction.</summary>
    public static Engine.Tween DORotate(this SceneObject moved, TweenFloatParameter way) =>
        Begin(way, moved.SetEulerZ, (to, seconds) => moved.TurnTo(to - moved.GetEulerZ() + moved.Rotation, seconds));

    /// <summary>Rotates in the shorter direction.</summary>
    public static Engine.Tween DOLocalRotate(this SceneObject moved, TweenFloatParameter way) =>
        Begin(way, from => moved.Rotation = from, moved.TurnTo);

    public static Engine.Tween DOAnchorPos(this Element moved, TweenVectorParameter way) =>
        Begin(way, from => moved.AnchoredPosition = from, moved.AnchoredTo);

    public static Engine.Tween DOFade(this Element faded, TweenFloatParameter way) =>
        Begin(way, from => faded.Opacity = from, faded.FadeTo);

    private static Engine.Tween Begin<T>(TweenParameter<T> way, Action<T> set, Func<T, float, Engine.Tween> move)
        where T : struct
    {
        // Runs at the call, not after the delay: with From 0 and Delay 2 the object already shows
        // 0 during those two seconds. It must also come before move, because DORotate works out
        // its turn from the current angle: at world angle 30 and local rotation 10, a target of 90
        // becomes a local 70.
        if (way.From is { } from)
            set(from);
        var tween = move(way.To, way.Duration).After(way.Delay).InRealTime(way.IsInRealTime);
        // Without an ease, By is not called and the tween keeps the engine's own.
        return way.Ease == null ? tween : tween.By(way.Ease);
    }
}
