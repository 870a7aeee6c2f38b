/*
 * Fills its label with the translated description of no-ads, and again when the language changes.
 */
using Engine;
using Vesk.Localize;
using Vesk.Third;
using Vesk.UI;

namespace Brambleway;

/// <summary>Writes into its label how many ads a day no-ads skips.</summary>
public sealed class NoAdsTextView : UpdatableUIView
{
    [Inject] private readonly Ads ads = null!;
    [Inject] private readonly Language language = null!;
    [Inject] private readonly Language.SelectedLanguageChangeSubject languageChangeSubject = null!;

    /// <summary>
    /// The cast requires this component to sit on a Label. The daily number is read afresh at each
    /// update.
    /// </summary>
    public override void UpdateView() => ((Label)Object).Text = language.GetTranslatedNoAdsDescription(ads.GetNoAdsDailyRecharge());

    protected override void Created() => Own(languageChangeSubject.Stream.Subscribe(_ => UpdateView()));
}
