namespace Vesk.Localize;

/// <summary>
/// Reads the words as translators edit them: a header, then a row for each word, its columns parted by tabs. The first
/// column names the word. Within a text, "\n" is a line break.
/// </summary>
public sealed class TranslationLoader
{
    public TranslationLoader(string csvFile)
    {
        var rows = Lines(csvFile).Skip(1).Select(row => row.Split('\t')).ToArray();
        Names = Column(rows, 0);
        KoreanTranslations = Column(rows, 1);
        EnglishTranslations = Column(rows, 2);
        JapaneseTranslations = Column(rows, 3);
        ChineseTranslations = Column(rows, 4);
        SpanishTranslations = Column(rows, 5);
    }

    public IReadOnlyList<Element> Names { get; }

    public IReadOnlyList<Element> KoreanTranslations { get; }

    public IReadOnlyList<Element> EnglishTranslations { get; }

    public IReadOnlyList<Element> JapaneseTranslations { get; }

    public IReadOnlyList<Element> ChineseTranslations { get; }

    public IReadOnlyList<Element> SpanishTranslations { get; }

    private static IEnumerable<string> Lines(string text)
    {
        using var reader = new StringReader(text);
        while (reader.ReadLine() is { } line)
            yield return line;
    }

    /// <summary>Empty for a row that ends early; the default language is then used.</summary>
    private static Element[] Column(string[][] rows, int column) =>
        [.. rows.Select((row, index) => new Element(index + 1, row.ElementAtOrDefault(column)?.Trim().Replace(@"\n", "\n") ?? ""))];

    /// <summary>One text; rows count from 1.</summary>
    public readonly record struct Element(int Id, string Text);
}
