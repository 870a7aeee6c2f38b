/*
 * Keeps one Word per language id, each tied to a translation row and, where a row holds several
 * texts, to one piece of it. The row ids come first, from the names at construction and then from
 * the InjectTranslationId methods. InjectTranslated afterwards reads the rows and stores the
 * texts, so a changed id takes effect only at the next injection. Lookups and reports read the
 * same array, in which an empty text counts as missing. Ranges of words follow the array's current
 * order, which Sort changes.
 */
using Brambleway;
using Id = Vesk.Localize.Language.Id;

namespace Vesk.Localize;

/// <summary>
/// Fills and checks a table of words from a spreadsheet in which one row may hold several words. The reports go to the terminal.
/// </summary>
public sealed class LanguageTools(TranslationLoader translations)
{
    private const int WordsOnPage = 15;

    private static readonly int[] RowsCutAtGaps = [32, 35, 36, 38];

    /// <summary>
    /// Ids are matched to rows by their exact, case-sensitive name, once per instance. Later
    /// changes of a row id go through the InjectTranslationId methods.
    /// </summary>
    private readonly Word[] words =
    [
        .. Enum.GetValues<Id>().Select(id => new Word(id)
        {
            TranslationId = translations.Names.FirstOrDefault(row => row.Text == id.ToString()).Id,
        }),
    ];

    /// <summary>Null if the word has no text in the language.</summary>
    public string? Find(Id id, SystemLanguage lang) => words[IndexOf(id)].Find(lang);

    /// <summary>Reloads the translation rows, and splits those that hold several words.</summary>
    public void InjectTranslated()
    {
        // Japanese and Chinese rows separate their words with the ideographic comma, Spanish ones
        // with the plain comma.
        InjectTranslated(translations.JapaneseTranslations, SystemLanguage.Japanese, SplitsAt("、"));
        InjectTranslated(translations.ChineseTranslations, SystemLanguage.ChineseTraditional, SplitsAt("、"));
        InjectTranslated(translations.SpanishTranslations, SystemLanguage.Spanish, SplitsAt(","));
        Report("Inject Translated");
    }

    public void InjectTranslated(
        IEnumerable<TranslationLoader.Element> target, SystemLanguage targetLang, SubTranslationSplit[] subTranslationSplitArr)
    {
        // Several words may share a row. TryAdd keeps the first in array order, and that word's
        // SubTranslationId alone decides whether the row is stored whole or cut.
        var firstOf = new Dictionary<int, Word>();
        foreach (var word in words)
            firstOf.TryAdd(word.TranslationId, word);
        foreach (var row in target)
        {
            // A row that is to be cut but has no entry in the split array is skipped without a
            // report: Array.Find then returns a default struct, whose null separators fail the
            // pattern.
            if (!firstOf.TryGetValue(row.Id, out var word))
                ReportUnused(row.Id);
            else if (word.SubTranslationId == 0)
                Inject(word, targetLang, row.Text);
            else if (Array.Find(subTranslationSplitArr, split => split.TranslationId == row.Id) is { SplitStrArr: { } separators })
                InjectPieces(word, targetLang, row.Text.Split(separators, StringSplitOptions.RemoveEmptyEntries));
        }
    }

    /// <summary>Assigns consecutive rows to a range of words.</summary>
    public void InjectTranslationId(Id wordStartId, Id wordEndId, int startTranslationId)
    {
        // Three words from row 10 get rows 10, 11 and 12. Their SubTranslationId stays as it was.
        foreach (var word in Run(wordStartId, wordEndId))
            word.TranslationId = startTranslationId++;
    }

    /// <summary>Assigns one shared row to a range of words.</summary>
    public void InjectTranslationIdAndSubId(Id wordStartId, Id wordEndId, int startTranslationId)
    {
        // Pieces count from 1 because 0 means an undivided row: three words on row 40 become
        // pieces 1, 2 and 3 of it.
        var subId = 1;
        foreach (var word in Run(wordStartId, wordEndId))
        {
            word.TranslationId = startTranslationId;
            word.SubTranslationId = subId++;
        }
    }

    public void InjectTranslationIdAndSubId(Id id, int translationId, int subTranslationId)
    {
        var word = words[IndexOf(id)];
        word.TranslationId = translationId;
        word.SubTranslationId = subTranslationId;
        Report($"{id} Injected : tId {translationId} subId {subTranslationId}");
    }

    public void InjectLanguage(SystemLanguage lang)
    {
        // TryAdd leaves existing texts alone. The empty entries it adds still read as missing in
        // Find.
        foreach (var word in words)
            word.Translations.TryAdd(lang, "");
    }

    public void RemoveLanguage(SystemLanguage lang)
    {
        foreach (var word in words)
            word.Translations.Remove(lang);
    }

    /// <summary>
    /// The sort is finished in a new array before it is copied back, as the field is read-only.
    /// Words without a row come first, and ties keep their order. Ranges given by two ids may cover
    /// other words afterwards.
    /// </summary>
    public void Sort() =>
        words.OrderBy(word => word.TranslationId).ThenBy(word => word.SubTranslationId).ToArray().CopyTo(words, 0);

    /// <summary>
    /// Pages count from 1: index 14 is on page 1, index 15 on page 2.
    /// </summary>
    public void FindLanguageIndex(Id id) => Report($"Index : {IndexOf(id)}  page : {(IndexOf(id) / WordsOnPage) + 1}");

    public void FindLanguageIdByIndex(int index) =>
        Report(0 <= index && index < words.Length ? $"Id : {words[index].Id}" : "Index is not valid");

    public void CountWords(SystemLanguage lang)
    {
        // Counts different pieces, not occurrences, and case matters: "a b a" gives 2.
        var pieces = Texts(lang).SelectMany(text => text.Split([' ', '\r', '\n'], StringSplitOptions.RemoveEmptyEntries));
        Report($"Language count : {pieces.Distinct().Count()}");
    }

    public string GetAllText(SystemLanguage lang) => string.Concat(Texts(lang));

    /// <summary>
    /// Line feeds inside a text become spaces, so that each text starts one line of the list.
    /// </summary>
    public void LogAllWord(SystemLanguage lang) =>
        Report(string.Concat(Texts(lang).Select(text => $"\n{text.Replace('\n', ' ')}")));

    /// <summary>Every character that a font for the language needs.</summary>
    public void LogAllTextNotDuplicated(SystemLanguage lang) =>
        Report(string.Concat(GetAllText(lang).EnumerateRunes().Distinct()));

    /// <summary>Does nothing: <see cref="LogAllWord"/> lists the texts.</summary>
    public void LogAllText() { }

    /// <summary>The characters that every font needs.</summary>
    public void LogAlphaSpecialNumber() =>
        Report(@"ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz!@#$%^&*()_+|₩~₩\=-[]{};:.>,<0123456789");

    public void LogHasNoTranslationID() => ReportNames(words.Where(word => word.TranslationId == 0));

    public void LogHasNullOrEmptyString(SystemLanguage lang) => ReportNames(words.Where(word => word.Find(lang) == null));

    /// <summary>
    /// Rows 39 to 58 are cut at commas, line breaks and double spaces. The rows in RowsCutAtGaps
    /// are cut at double spaces only, so a comma stays part of their text.
    /// </summary>
    private static SubTranslationSplit[] SplitsAt(string comma) =>
    [
        .. RowsCutAtGaps.Select(row => new SubTranslationSplit(row, ["  "])),
        .. Enumerable.Range(39, 20).Select(row => new SubTranslationSplit(row, [comma, "\r", "\n", "  "])),
    ];

    private static void Inject(Word word, SystemLanguage lang, string text)
    {
        // An existing entry, even an empty one, is reported and then overwritten.
        if (word.Translations.ContainsKey(lang))
            Report($"set text id : {word.TranslationId} {text}");
        word.Translations[lang] = text.Trim();
    }

    private void InjectPieces(Word first, SystemLanguage lang, string[] pieces)
    {
        // Only reports that the row has fewer pieces than this word's number; the pieces that
        // exist are still handed out below.
        if (first.SubTranslationId > pieces.Length)
            Report($"subTranslationId is not valid {first.Translations.Values.FirstOrDefault()} strArr index : {first.SubTranslationId - 1} {string.Join(", ", pieces)}");
        for (var i = 0; i < pieces.Length; i++)
        {
            Report($"target[ i ].id {first.TranslationId} subTranslationId {i + 1}");
            // Piece i belongs to the word with the same row and number i + 1, wherever it stands
            // in the array. With pieces "a", "b", "c", the word numbered 2 gets "b". A piece
            // without a word is dropped.
            var word = Array.Find(words, word => (word.TranslationId, word.SubTranslationId) == (first.TranslationId, i + 1));
            word?.Translations[lang] = pieces[i].Trim();
        }
    }

    private int IndexOf(Id id) => Array.FindIndex(words, word => word.Id == id);

    /// <summary>
    /// Includes the last word and needs it at or after the first, or the slice throws. The slice is
    /// a new array of the same Word objects, so changes to them reach the table.
    /// </summary>
    private Word[] Run(Id first, Id last) => words[IndexOf(first)..(IndexOf(last) + 1)];

    private IEnumerable<string> Texts(SystemLanguage lang) => words.Select(word => word.Find(lang)).OfType<string>();

    /// <summary>The rows that have no word on purpose are the translators' notes.</summary>
    private static void ReportUnused(int row)
    {
        // Rows 1 to 34, 37 and 334 to 366 stay silent; 35, for example, is reported if no word
        // uses it.
        if (row is not ((>= 1 and <= 34) or 37 or (>= 334 and <= 366)))
            Report($"Not exist translation id : {row}");
    }

    private static void ReportNames(IEnumerable<Word> found) =>
        Report($"No translation id : {string.Concat(found.Select(word => $"{word.Id}\n"))}");

    private static void Report(string message) => Console.Out.WriteLine(message);

    /// <summary>The separators at which a row's text is cut into words.</summary>
    public readonly record struct SubTranslationSplit(int TranslationId, string[] SplitStrArr);

    private sealed class Word(Id id)
    {
        public Id Id { get; } = id;

        /// <summary>The row of the translations; 0 means none.</summary>
        public int TranslationId { get; set; }

        /// <summary>Which of the texts in its row is this word's, from 1; 0 means that it has the row to itself.</summary>
        public int SubTranslationId { get; set; }

        public Dictionary<SystemLanguage, string> Translations { get; } = [];

        public string? Find(SystemLanguage lang) =>
            Translations.TryGetValue(lang, out var text) && text != "" ? text : null;
    }
}
