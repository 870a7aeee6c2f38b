/*
 * Makes one card of the language list and keeps its look in step with the selection. Build joins
 * the card, its label, the seal and this component. A click only plays a sound and calls
 * ChangeLanguage; the look follows when the subject publishes, as each card then compares its own
 * language with the selected one.
 */
using Art;
using Engine;
using Vesk.Localize;
using Vesk.UI;

namespace Brambleway;

/// <summary>Selects a language; the selected one shows a seal.</summary>
public sealed class LanguageSelectionButton(SystemLanguage systemLanguage, Seal check) : UpdatableUIView
{
    [Inject] private readonly Language language = null!;
    [Inject] private readonly SoundPlayer soundPlayer = null!;
    [Inject] private readonly Language.SelectedLanguageChangeSubject selectedLanguageChangeSubject = null!;

    public static Card Build(SystemLanguage language, string name)
    {
        var check = new Seal();
        var view = new LanguageSelectionButton(language, check);
        // Takes the font of the language on the card, not of the selected one, which may lack the
        // letters.
        var label = new Label("Name", name, FontSize.Heading) { Typefaces = Fonts.Of(language), Height = 90 };
        return new($"{language}") { Clicked = view.OnClick, Components = [view], Children = [label, check] };
    }

    public override void UpdateView()
    {
        var card = (Card)Object;
        // One comparison sets both the card and the seal.
        card.IsChosen = check.Active = language.SelectedLanguage == systemLanguage;
        card.Color = Theme.Paper.Opacity(card.IsChosen ? 1 : .5f);
    }

    protected override void Created() => Own(selectedLanguageChangeSubject.Stream.Subscribe(_ => UpdateView()));

    private void OnClick()
    {
        soundPlayer.PlayOneShotEffect(SoundId.ButtonClick);
        language.ChangeLanguage(systemLanguage);
    }
}
