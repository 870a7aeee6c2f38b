/*
 * Builds tweens for elements and labels by handing ObjectTweens.Animate a property name, a getter
 * for the start, an end value and a setter. The caller gets the Tween back and can still chain By,
 * After or OnEnd. An element must already be in a scene, because Animate looks up the stage's
 * tweens at once and throws otherwise.
 */
using System.Numerics;
using SkiaSharp;

namespace Engine;

/// <summary>The tweens of elements and labels.</summary>
public static class ElementTweens
{
    public static Tween AnchoredTo(this Element element, Vector2 to, float seconds) => element.Animate(
        "Position",
        seconds,
        () => element.AnchoredPosition,
        to,
        place => element.AnchoredPosition = place,
        ObjectTweens.Between);

    /// <summary>
    /// Replaces only X and reads Y afresh at each step, so a Y tween can run at the same time
    /// without being undone.
    /// </summary>
    public static Tween AnchoredXTo(this Element element, float to, float seconds) => element.Animate(
        "X",
        seconds,
        () => element.AnchoredPosition.X,
        to,
        x => element.AnchoredPosition = element.AnchoredPosition with { X = x });

    public static Tween AnchoredYTo(this Element element, float to, float seconds) => element.Animate(
        "Y",
        seconds,
        () => element.AnchoredPosition.Y,
        to,
        y => element.AnchoredPosition = element.AnchoredPosition with { Y = y });

    public static Tween SizeTo(this Element element, Vector2 to, float seconds) =>
        element.Animate("Size", seconds, () => element.SizeDelta, to, size => element.SizeDelta = size, ObjectTweens.Between);

    public static Tween FadeTo(this Element faded, float opacity, float seconds) =>
        faded.Animate("Opacity", seconds, () => faded.Opacity, opacity, value => faded.Opacity = value);

    public static Tween TintTo(this Element tinted, SKColor to, float seconds) =>
        tinted.Animate("Tint", seconds, () => tinted.Tint, to, tint => tinted.Tint = tint, ObjectTweens.Between);

    /// <summary>Reveals a text at the given letters per second.</summary>
    public static Tween Type(this Label label, float lettersPerSecond)
    {
        label.Shown = 0;
        // Length divided by speed gives the duration, so 30 letters at 15 a second take 2 seconds,
        // and Linear keeps that pace even. The end lifts the limit that was measured from the
        // length at the call.
        return label
            .Animate("Shown", label.Length / lettersPerSecond, static () => 0, label.Length, shown => label.Shown = (int)shown)
            .By(Easing.Linear)
            .OnEnd(() => label.Shown = int.MaxValue);
    }

    /// <summary>Counts a whole number up or down.</summary>
    public static Tween CountTo(this Label label, int from, int to, float seconds) => label.Animate(
        "Text",
        seconds,
        () => from,
        to,
        value => label.Text = $"{(int)MathF.Round(value)}");
}
