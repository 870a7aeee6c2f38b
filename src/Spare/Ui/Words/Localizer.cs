using Brambleway;
using Engine;

namespace Vesk.Localize;

/// <summary>
/// Applies a per-language value other than a word, such as a size, position or picture, now and on each language change. Falls
/// back to English.
/// </summary>
public sealed class Localizer<T>(Action<T> apply, params (SystemLanguage Lang, T Value)[] values) : Component
{
    [Inject] private readonly Language language = null!;
    [Inject] private readonly Language.SelectedLanguageChangeSubject selectedLanguageChangeSubject = null!;

    /// <summary>Applies the player's language when it is created. Later changes are applied either way.</summary>
    public bool AutoApply { get; init; } = true;

    /// <summary>The language that was applied last.</summary>
    public SystemLanguage Applied { get; private set; }

    internal (SystemLanguage Lang, T Value)[] Values => values;

    public void ApplySpec() => ApplySpec(Applied);

    public void ApplySpec(SystemLanguage lang)
    {
        foreach (var wanted in new[] { lang, Language.DefaultLanguage })
        {
            var found = IndexOf(wanted);
            if (found < 0)
                continue;

            apply(values[found].Value);
            Applied = wanted;
            return;
        }
    }

    public void ApplyDefault() => ApplySpec(Language.DefaultLanguage);

    /// <summary>Previews a language on this component alone.</summary>
    public void ApplySpecTest(SystemLanguage lang) => ApplySpec(lang);

    public void RequestLanguageChange(SystemLanguage lang) => language.ChangeLanguage(lang);

    internal int IndexOf(SystemLanguage lang) => Array.FindIndex(values, entry => entry.Lang == lang);

    protected override void Created()
    {
        Applied = language.SelectedLanguage;
        Own(selectedLanguageChangeSubject.Stream.Subscribe(ApplySpec));
        if (AutoApply)
            ApplySpec();
    }
}
