using Brambleway;
using Engine;
using Vesk.Event;
using Vesk.Persistence;
using Vesk.Test;
using static Vesk.Util.Util;

namespace Vesk.Localize;

/// <summary>Every text that the player reads, in the language that the player chose.</summary>
public sealed partial class Language
{
    public const SystemLanguage DefaultLanguage = SystemLanguage.English;

    private const string StoredLanguage = "languageStoredLanguage";

    private readonly Preferences preferences;
    private readonly SelectedLanguageChangeSubject selectedLanguageChangeSubject;
    private readonly TranslationLoader translations;
    private readonly Word[] words = [.. Enum.GetValues<Id>().Select(id => new Word(id))];

    public Language(
        [Inject("PlainPreferences")] Preferences preferences,
        SelectedLanguageChangeSubject selectedLanguageChangeSubject,
        TranslationLoader translations,
        SystemLanguage systemLanguage)
    {
        this.preferences = preferences;
        this.selectedLanguageChangeSubject = selectedLanguageChangeSubject;
        this.translations = translations;
        FindRows();
        InjectTranslated(translations.KoreanTranslations, SystemLanguage.Korean, []);
        InjectTranslated(translations.EnglishTranslations, SystemLanguage.English, []);
        InjectTranslated(translations.JapaneseTranslations, SystemLanguage.Japanese, []);
        InjectTranslated(translations.ChineseTranslations, SystemLanguage.ChineseTraditional, []);
        InjectTranslated(translations.SpanishTranslations, SystemLanguage.Spanish, []);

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
        selectedLanguageChangeSubject.subject.OnNext(lang);
    }

    /// <summary>Looks up a word by name, for catalogs.</summary>
    public static Id IdOf(string name) => Enum.TryParse<Id>(name, out var id)
        ? id
        : throw new KeyNotFoundException($"The word {name} is missing: add it to Language.Id and to Words.tsv.");

    public string GetTranslated(Id id) => GetTranslated(id, SelectedLanguage);

    public string GetTranslated(Id id, SystemLanguage lang)
    {
        if (Array.Find(words, word => word.Id == id) is { } word)
            return word.Find(lang) ?? word.Find(DefaultLanguage) ?? "";
        Logger.Error($"Invalid word Index : {id}", "[ Language ]");
        return "";
    }

    public bool IsValidIndex(int index) => 0 <= index && index < words.Length;

    /// <summary>Compares texts, since loading the record decoder would delay the splash. Older saves hold the number.</summary>
    private SystemLanguage ReadStored()
    {
        var stored = preferences.Get(StoredLanguage, "");
        return Array.Find(Enum.GetValues<SystemLanguage>(), lang => stored == SerializeObjToString(lang) || stored == $"{lang:D}");
    }

    /// <summary>Matches words and rows by name, so that a missing row does not shift the texts of all words after it.</summary>
    private void FindRows()
    {
        var rows = translations.Names.ToLookup(row => row.Text, row => row.Id);
        foreach (var word in words)
        {
            word.TranslationId = rows[word.Id.ToString()].FirstOrDefault();
            if (word.TranslationId == 0)
                Logger.Error($"The word {word.Id} has no row in Words.tsv", "[ Language ]");
        }
    }

    private bool IsSupported(SystemLanguage lang) => words[0].Translations.ContainsKey(lang);

    /// <summary>Published when the language is set, by the player or at the start.</summary>
    public sealed class SelectedLanguageChangeSubject : Subject<SystemLanguage>;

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
