namespace Engine;

/// <summary>Where a line may end.</summary>
internal static class LineBreaks
{
    /// <summary>Characters that must not begin a line in Japanese and Chinese.</summary>
    private const string NeverFirst = "、。，．・：；？！ー）」』】〉》…‥ぁぃぅぇぉっゃゅょァィゥェォッャュョ,.!?:;)]}%";

    /// <summary>Characters that must not end a line.</summary>
    private const string NeverLast = "（「『【〈《([{";

    /// <summary>Characters after which a new word begins, in any script.</summary>
    private const string Pauses = "、。，．・：；？！…‥）」』】〉》";

    /// <summary>
    /// The next place after the given one at which the text may be broken. Japanese words are cut only if they are longer than
    /// a line.
    /// </summary>
    public static int Next(string text, int from, int end, bool cutsWords = false)
    {
        var keepsWords = !cutsWords && text.AsSpan().IndexOfAnyInRange('\u3041', '\u3096') >= 0;
        for (var i = from + 1; i < end; i++)
        {
            if (IsBreak(text, i) && !(keepsWords && IsInWord(text[i - 1], text[i])))
                return i;
        }
        return end;
    }

    private static bool IsBreak(string text, int i) => text[i] != ' ' && (text[i - 1] == ' '
        || ((IsIdeograph(text[i]) || IsIdeograph(text[i - 1]))
            && !NeverFirst.Contains(text[i])
            && !NeverLast.Contains(text[i - 1])));

    /// <summary>Japanese words mostly begin with a Chinese character or in katakana, and end in hiragana.</summary>
    private static bool IsInWord(char before, char after) =>
        before != ' ' && !Pauses.Contains(before) && (IsHiragana(after) || KindOf(before) == KindOf(after));

    private static int KindOf(char character) =>
        IsHiragana(character) ? 0 : character is >= '\u30A0' and < '\u3100' ? 1 : IsIdeograph(character) ? 2 : 3;

    private static bool IsHiragana(char character) => character is >= '\u3041' and < '\u30A0';

    /// <summary>Chinese and Japanese; Korean puts spaces between its words.</summary>
    private static bool IsIdeograph(char character) => character is >= '\u3000' and < '\uA000' or >= '\uFF00' and < '\uFFF0';
}
