using Vesk.Util;
using Species = Brambleway.BreedScriptableDictionary.Species;

namespace Brambleway;

/// <summary>What guests say about their ice cream: the rows of Verdicts.tsv, each with a kind, a species and five languages.</summary>
public sealed class Verdicts(string table)
{
    private const string Tutorial = nameof(Tutorial);
    private const int FirstText = 2;

    /// <summary>Stands in a text for the name of the part of the order that it is about.</summary>
    private const string Name = "{n}";

    private static readonly SystemLanguage[] Columns =
        [SystemLanguage.Korean, SystemLanguage.English, SystemLanguage.Japanese, SystemLanguage.ChineseTraditional, SystemLanguage.Spanish];

    private readonly ILookup<string, string[]> rows = table.ReplaceLineEndings("\n")
        .Split('\n', StringSplitOptions.RemoveEmptyEntries).Skip(1).Select(row => row.Split('\t')).ToLookup(row => row[0]);

    public string[] GetTexts(Evaluator.FeedBackType type, Species species, SystemLanguage language) =>
        Texts(rows[$"{type}"].Where(row => row.ElementAtOrDefault(1) == $"{species}"), language);

    /// <summary>A missing text falls back on the other species, then on English.</summary>
    public string GetRandomText(Evaluator.FeedBackType type, Species species, SystemLanguage language, Random random)
    {
        string[][] pools = [GetTexts(type, species, language), Texts(rows[$"{type}"], language), Texts(rows[$"{type}"], SystemLanguage.English)];
        return random.GetRandomElement(pools.FirstOrDefault(static pool => pool.Length > 0, [""]));
    }

    /// <summary>Puts the name of a part of the order in. Within a sentence it begins with a small letter.</summary>
    public static string Insert(string name, string text)
    {
        for (var at = text.IndexOf(Name, StringComparison.Ordinal); at >= 0; at = text.IndexOf(Name, at, StringComparison.Ordinal))
        {
            var before = text.AsSpan(0, at).TrimEnd();
            var beginsSentence = before.IsEmpty || ".!?¿¡:".Contains(before[^1]);
            var inserted = beginsSentence || name == "" ? name : char.ToLowerInvariant(name[0]) + name[1..];
            text = text.Remove(at, Name.Length).Insert(at, inserted);
        }
        return text;
    }

    public string GetTutorialText(SystemLanguage language) => Texts(rows[Tutorial], language).FirstOrDefault("");

    private static string[] Texts(IEnumerable<string[]> rows, SystemLanguage language)
    {
        var column = Array.IndexOf(Columns, language);
        return column < 0 ? [] : [.. rows.Select(row => row.ElementAtOrDefault(FirstText + column) ?? "").Where(text => text != "")];
    }
}
