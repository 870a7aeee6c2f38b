/*
 * Builds moves for elements, labels and sliders on Moves.Way, passing the object both as the way
 * to the stage's tweens and as the target. Way interpolates a single float, so the tint, the
 * letters shown and the printed number are derived from it in their setters.
 */
using System.Globalization;
using SkiaSharp;

namespace Engine;

/// <summary>The moves of labels, images and sliders.</summary>
public static class InterfaceMoves
{
    public static Tween TintTo(this Element tinted, SKColor to, float seconds)
    {
        var from = tinted.Tint;
        // Runs a plain share from 0 to 1 and clamps it, so that an overshooting ease can't push
        // the tint past either colour.
        return tinted.Way(
            tinted, "Tint", seconds, () => 0, 1, share => tinted.Tint = Moves.Mix(from, to, Math.Clamp(share, 0, 1)));
    }

    /// <summary>Shows a text letter by letter, so many a second.</summary>
    public static Tween Type(this Label label, float lettersPerSecond)
    {
        label.Shown = 0;
        // Linear keeps the letters evenly paced, and the cast shows a letter only once it is fully
        // reached.
        return label
            .Way(
                label,
                "Shown",
                label.Length / lettersPerSecond,
                static () => 0,
                label.Length,
                shown => label.Shown = (int)shown)
            .By(Easing.Linear)
            .OnEnd(() => label.Shown = int.MaxValue);
    }

    /// <summary>Counts a whole number up or down.</summary>
    public static Tween CountTo(this Label label, int from, int to, float seconds, string format = "{0:N0}") => label.Way(
        label,
        "Text",
        seconds,
        () => from,
        to,
        value => label.Text = string.Format(CultureInfo.CurrentCulture, format, (int)MathF.Round(value)));

    public static Tween SlideTo(this Slidable slider, float value, float seconds) =>
        slider.Way(slider, "Value", seconds, () => slider.Value, value, next => slider.Value = next);
}
