using System.Text;
using Engine;

namespace Vesk.Util;

public static partial class MoreUtil
{
    /// <summary>Whether one of the fonts has all the characters.</summary>
    public static bool HasCharacters(this IEnumerable<Typefaces> fonts, string characters) => fonts.Any(font => font.HasAll(characters));

    /// <summary>Each character once, in the order of first occurrence.</summary>
    public static string RemoveDuplicates(string text) => string.Concat(text.EnumerateRunes().Distinct());

    /// <summary>Wraps at blanks. The joining blank is not counted, so a line may be one character longer than the limit.</summary>
    public static string GetNewLineAddedString(string str, int maxLength)
    {
        List<string> lines = [];
        foreach (var word in str.Split(' '))
        {
            if (lines.Count > 0 && lines[^1].Length + word.Length <= maxLength)
                lines[^1] += " " + word;
            else
                lines.Add(word);
        }

        return string.Join('\n', lines);
    }

    /// <summary>Overwrites the whole buffer with blanks, then empties the builder. The capacity stays.</summary>
    public static void Clear(StringBuilder builder) => builder.Clear().Append(' ', builder.Capacity).Clear();
}
