using System.Text.RegularExpressions;
using Engine;
using Vesk.Util;

namespace Vesk.Tween;

/// <summary>Tweens of texts and drawn sizes that end exactly on their target, whatever their ease.</summary>
public static class ValueTweens
{
    /// <summary>
    /// Types a new text over the old one. With rich text, tags appear whole and take no time. With scramble characters, the part
    /// not yet typed shows random ones.
    /// </summary>
    public static Engine.Tween DOText(
        this Label label, string endValue, float duration, bool richTextEnabled = true, string scrambleChars = "", Random? random = null)
    {
        var (from, to) = (Letters(label.Text, richTextEnabled), Letters(endValue, richTextEnabled));
        return label.Animate("Text", duration, static () => 0, 1, Show).OnEnd(() => label.Text = endValue);

        void Show(float share)
        {
            var typed = (int)MathF.Round(Math.Clamp(share, 0, 1) * to.Length);
            var rest = random != null && scrambleChars != ""
                ? random.GetString(scrambleChars, to.Length - typed)
                : string.Concat(from.Skip(Math.Max(typed, (int)(share * from.Length))));
            label.Text = string.Concat(to.Take(typed)) + rest;
        }
    }

    /// <summary>Counts on from the number that the label shows behind the prefix when the tween starts.</summary>
    public static Engine.Tween DORollingText(this Label label, int endValue, float duration, string prefix = "")
    {
        var from = 0;
        return label.Animate("Text", duration, Begin, 1, share => label.Text = prefix + (from + (long)Math.Round(((double)endValue - from) * share)))
            .OnEnd(() => label.Text = prefix + endValue);

        float Begin()
        {
            from = int.Parse(label.Text[prefix.Length..]);
            return 0;
        }
    }

    public static Engine.Tween DOSizeX(this Picture picture, float endValue, float duration) =>
        picture.Object.Animate("DrawnWidth", duration, () => picture.Extent.Width, endValue, picture.SetSizeX).OnEnd(() => picture.SetSizeX(endValue));

    public static Engine.Tween DOSizeY(this Picture picture, float endValue, float duration) =>
        picture.Object.Animate("DrawnHeight", duration, () => picture.Extent.Height, endValue, picture.SetSizeY).OnEnd(() => picture.SetSizeY(endValue));

    /// <summary>Each character of a text, with the tags that precede it.</summary>
    private static string[] Letters(string text, bool keepsMarks) =>
        [.. Regex.Matches(text, keepsMarks ? "(<[^<>]*>)*(.|$)" : ".", RegexOptions.Singleline).Select(match => match.Value).Where(letter => letter != "")];
}
