using System.Text.RegularExpressions;
using SkiaSharp;

namespace Engine;

/// <summary>
/// Text with tags. &lt;color=#FFF2B1FF&gt; colours the text up to the next tag and need not be closed. &lt;word=Cancel&gt;
/// inserts a word in the player's language.
/// </summary>
public sealed partial class Markup
{
    /// <summary>A private-use character that stands for an escaped "&lt;".</summary>
    private const char EscapedBracket = '\uE000';

    private readonly List<(int Start, SKColor? Color)> colors = [];

    private Markup(string text) => Text = text;

    /// <summary>The text without the tags.</summary>
    public string Text { get; private set; }

    [GeneratedRegex("<color=#([0-9A-Fa-f]{6})([0-9A-Fa-f]{2})?>|</color>")]
    private static partial Regex Mark { get; }

    [GeneratedRegex(@"<word=(\w+)>")]
    private static partial Regex Word { get; }

    /// <summary>Plain text in which tags are not parsed, for what the player typed.</summary>
    public static Markup None(string text) => new(text);

    /// <summary>Escapes typed text so that it is shown literally inside text with tags.</summary>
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

    /// <summary>The colour at an index (null for the label's own), and the index at which that colour ends.</summary>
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
