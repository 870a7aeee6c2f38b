using System.Text.RegularExpressions;
using SkiaSharp;

namespace Engine;

/// <summary>
/// A text with marks. &lt;color=#FFF2B1FF&gt; colours what follows it up to the next mark; such marks are seldom closed.
/// &lt;word=Cancel&gt; stands for a text in the player's language.
/// </summary>
public sealed partial class Markup
{
    /// <summary>A private-use character that stands for an escaped "&lt;".</summary>
    private const char EscapedBracket = '\uE000';

    private readonly List<(int Start, SKColor? Color)> colors = [];

    private Markup(string text) => Text = text;

    /// <summary>The text without the marks.</summary>
    public string Text { get; private set; }

    [GeneratedRegex("<color=#([0-9A-Fa-f]{6})([0-9A-Fa-f]{2})?>|</color>")]
    private static partial Regex Mark { get; }

    [GeneratedRegex(@"<word=(\w+)>")]
    private static partial Regex Word { get; }

    /// <summary>A text that shows as it is, whatever a player wrote into it.</summary>
    public static Markup None(string text) => new(text);

    /// <summary>For a typed name inside a text with marks: the name shows as it is.</summary>
    public static string Escape(string text) => text.Replace('<', EscapedBracket);

    public static Markup Read(string text, Func<string, string>? words = null)
    {
        if (words != null && text.Contains("<word="))
            text = Word.Replace(text, mark => words(mark.Groups[1].Value));
        var read = new Markup(text.Replace(EscapedBracket, '<'));
        if (!text.Contains('<'))
            return read;
        var removed = 0;
        foreach (Match mark in Mark.Matches(text))
        {
            SKColor? color = mark.Groups[1].Success
                ? SKColor.Parse($"#{mark.Groups[2].Value}{mark.Groups[1].Value}")
                : null;
            read.colors.Add((mark.Index - removed, color));
            removed += mark.Length;
        }
        read.Text = Mark.Replace(text, "").Replace(EscapedBracket, '<');
        return read;
    }

    /// <summary>The colour at a place of the text, null for that of the label, and where it ends.</summary>
    public SKColor? ColorAt(int place, out int end)
    {
        SKColor? color = null;
        foreach (var (start, next) in colors)
        {
            if (start > place)
            {
                end = start;
                return color;
            }
            color = next;
        }
        end = Text.Length;
        return color;
    }
}
