using Brambleway;
using Engine;

namespace Vesk.Localize;

/// <summary>Activates the object that belongs to the current language, such as a localised sign.</summary>
public sealed class LocalizationActivator(params (SystemLanguage Lang, SceneObject Target)[] activeTarget) : Component
{
    [Inject] private readonly Language language = null!;
    [Inject] private readonly Language.SelectedLanguageChangeSubject selectedLanguageChangeSubject = null!;

    protected override void Created()
    {
        Own(selectedLanguageChangeSubject.Stream.Subscribe(Show));
        Show(language.SelectedLanguage);
    }

    private void Show(SystemLanguage selected)
    {
        foreach (var (lang, target) in activeTarget)
            target.Active = lang == selected;
    }
}
