using Brambleway;
using Engine;

namespace Vesk.Localize;

/// <summary>
/// Gives something beside the words the value of the player's language, such as a size, a place or a picture with letters,
/// now and with each change. English serves the languages that have none of their own.
/// </summary>
public sealed class Localizer<T>(Action<T> apply, params (SystemLanguage Lang, T Value)[] values) : Component
{
    [Inject] private readonly Language language = null!;
    [Inject] private readonly Language.SelectedLanguageChangeSubject selectedLanguageChangeSubject = null!;

    public void ApplySpec(SystemLanguage lang)
    {
        foreach (var wanted in new[] { lang, Language.DefaultLanguage })
        {
            var found = Array.FindIndex(values, entry => entry.Lang == wanted);
            if (found < 0)
                continue;
            apply(values[found].Value);
            return;
        }
    }

    protected override void Created()
    {
        Own(selectedLanguageChangeSubject.Stream.Subscribe(ApplySpec));
        ApplySpec(language.SelectedLanguage);
    }
}
