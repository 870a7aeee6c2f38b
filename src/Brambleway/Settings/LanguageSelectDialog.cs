using Art;
using Engine;
using Vesk.Localize;
using Vesk.UI;

namespace Brambleway;

/// <summary>Lists the languages, each by its own name and in its own font.</summary>
public sealed class LanguageSelectDialog : Dialog
{
    public static readonly SystemLanguage[] Languages =
    [
        SystemLanguage.English, SystemLanguage.Spanish, SystemLanguage.Korean, SystemLanguage.Japanese,
        SystemLanguage.ChineseTraditional,
    ];

    [Inject] private readonly Language language = null!;

    protected override DialogBody Build() => Windows.Dialog(
        "Container",
        Language.Id.Language.Text(),
        Theme.Love,
        Hide,
        Breeds.Get("Corgi"),
        [.. Languages.Select(own => LanguageSelectionButton.Build(own, language.GetTranslated(Language.Id.LanguageName, own)))]);
}
