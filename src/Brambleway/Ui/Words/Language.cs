using Brambleway;
using Engine;
using Vesk.Event;
using Vesk.Persistence;
using static Vesk.Util.Util;

namespace Vesk.Localize;

/// <summary>Every text that the player reads, in the language that the player chose.</summary>
public sealed partial class Language
{
    public const SystemLanguage DefaultLanguage = SystemLanguage.English;

    private const string StoredLanguage = "languageStoredLanguage";

    private readonly Preferences preferences;
    private readonly SelectedLanguageChangeSubject selectedLanguageChangeSubject;
    private readonly Dictionary<SystemLanguage, IReadOnlyList<TranslationLoader.Element>> texts;
    private readonly Dictionary<Id, int> rows = [];

    public Language(
        [Inject("PlainPreferences")] Preferences preferences,
        SelectedLanguageChangeSubject selectedLanguageChangeSubject,
        TranslationLoader translations,
        SystemLanguage systemLanguage)
    {
        this.preferences = preferences;
        this.selectedLanguageChangeSubject = selectedLanguageChangeSubject;
        texts = new()
        {
            [SystemLanguage.Korean] = translations.KoreanTranslations,
            [SystemLanguage.English] = translations.EnglishTranslations,
            [SystemLanguage.Japanese] = translations.JapaneseTranslations,
            [SystemLanguage.ChineseTraditional] = translations.ChineseTranslations,
            [SystemLanguage.Spanish] = translations.SpanishTranslations,
        };
        FindRows(translations.Names);
        ChangeLanguage(new[] { ReadStored(), systemLanguage }.FirstOrDefault(IsSupported, DefaultLanguage));
    }

    public SystemLanguage SelectedLanguage { get; private set; }

    /// <summary>Publishes even if the language is already selected, so that texts are applied again.</summary>
    public void ChangeLanguage(SystemLanguage lang)
    {
        if (!IsSupported(lang))
            return;
        preferences.Set(StoredLanguage, SerializeObjToString(lang));
        preferences.Save();
        SelectedLanguage = lang;
        selectedLanguageChangeSubject.Publish(lang);
    }

    /// <summary>Looks up a word by name, for catalogs.</summary>
    public static Id IdOf(string name) => Enum.TryParse<Id>(name, out var id)
        ? id
        : throw new KeyNotFoundException($"The word {name} is missing: add it to Language.Id and to Words.tsv.");

    public string GetTranslated(Id id) => GetTranslated(id, SelectedLanguage);

    public string GetTranslated(Id id, SystemLanguage lang)
    {
        if (rows.TryGetValue(id, out var row))
            return Find(row, lang) ?? Find(row, DefaultLanguage) ?? "";
        Logger.Error($"Invalid word Index : {id}", "[ Language ]");
        return "";
    }

    /// <summary>Compares texts, since loading the record decoder would delay the splash. Older saves hold the number.</summary>
    private SystemLanguage ReadStored()
    {
        var stored = preferences.Get(StoredLanguage, "");
        return Array.Find(Enum.GetValues<SystemLanguage>(), lang => stored == SerializeObjToString(lang) || stored == $"{lang:D}");
    }

    /// <summary>Matches words and rows by name, so that a missing row does not shift the texts of all words after it.</summary>
    private void FindRows(IReadOnlyList<TranslationLoader.Element> names)
    {
        for (var row = 0; row < names.Count; row++)
        {
            if (Enum.TryParse<Id>(names[row].Text, out var id))
                rows.TryAdd(id, row);
        }
        foreach (var id in Enum.GetValues<Id>().Where(id => !rows.ContainsKey(id)))
            Logger.Error($"The word {id} has no row in Words.tsv", "[ Language ]");
    }

    /// <summary>Null if the text is still to be translated.</summary>
    private string? Find(int row, SystemLanguage lang) =>
        texts.TryGetValue(lang, out var column) && column[row].Text is { Length: > 0 } text ? text : null;

    private bool IsSupported(SystemLanguage lang) => texts.ContainsKey(lang);

    /// <summary>Published when the language is set, by the player or at the start.</summary>
    public sealed class SelectedLanguageChangeSubject : Subject<SystemLanguage>;
}
