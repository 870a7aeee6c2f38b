namespace Engine;

/// <summary>Where a line may end.</summary>
internal static class LineBreaks
{
    /// <summary>What never begins a line in Japanese and Chinese.</summary>
    private const string NeverFirst = "、。，．・：；？！ー）」』】〉》…‥ぁぃぅぇぉっゃゅょァィゥェォッャュョ,.!?:;)]}%";

    /// <summary>What never ends one.</summary>
    private const string NeverLast = "（「『【〈《([{";

    /// <summary>The next place after the given one at which the text may be broken.</summary>
    public static int Next(string text, int from, int end)
    {
        for (var i = from + 1; i < end; i++)
        {
            if (text[i] != ' ' && text[i - 1] == ' ')
                return i;
            if ((IsIdeograph(text[i]) || IsIdeograph(text[i - 1]))
                && text[i] != ' '
                && !NeverFirst.Contains(text[i])
                && !NeverLast.Contains(text[i - 1]))
            {
                return i;
            }
        }
        return end;
    }

    /// <summary>Chinese and Japanese; Korean puts spaces between its words.</summary>
    private static bool IsIdeograph(char character) => character is >= '\u3000' and < '\uA000' or >= '\uFF00' and < '\uFFF0';
}
