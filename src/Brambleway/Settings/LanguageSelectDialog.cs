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

    private const float WideWidth = 1860;

    [Inject] private readonly Language language = null!;

    /// <summary>All in one row in a wide window.</summary>
    protected override DialogBody Build()
    {
        var list = new Table("List", columns: 1)
        {
            Gap = Gaps.M,
            Children = [.. Languages.Select(own => LanguageSelectionButton.Build(own, language.GetTranslated(Language.Id.LanguageName, own)))],
        };
        var body = Windows.Dialog("Container", Language.Id.Language.Text(), Theme.Love, Hide, Breeds.Get("Corgi"), list);
        body.WideWidth = WideWidth;
        body.Rearranged = () => list.Columns = body.IsWide ? Languages.Length : 1;
        return body;
    }
}
