/*
 * Keeps a button's words and enabled state in step with Ads. Changes of video availability, of the
 * no-ads purchase and of the daily skips, and text changes of the purchaser if there is one, lead
 * to UpdateView, which ignores the published value and asks Ads afresh. Subclasses can override
 * how either state looks.
 */
using Art;
using Brambleway;
using Engine;
using SkiaSharp;
using Vesk.Localize;
using Vesk.Third;

namespace Vesk.UI;

/// <summary>Enables its <see cref="Brambleway.Button"/> while there is a video to watch or a daily skip to use.</summary>
public class AdsButton(string? availableText = null) : UpdatableUIView
{
    [Inject] private readonly Ads ads = null!;
    [Inject] private readonly Ads.RewardAdsAvailableChangeSubject adsRewardAdsAvailableChangeSubject = null!;
    [Inject] private readonly Ads.NoAdsChangeSubject noAdsChangeSubject = null!;
    [Inject] private readonly Ads.NoAdsDailyChangeSubject noAdsDailyChangeSubject = null!;

    /// <summary>Supplies the label with the number of videos left.</summary>
    public AdsPurchaser? AdsPurchaser { get; init; }

    /// <summary>While set, redraws do nothing.</summary>
    public bool IsLock { get; set; }

    /// <summary>An answer of a dialog that plays a video.</summary>
    public static OptionDialog.Option Answer(string text, Action clicked, SKColor color) =>
        new(text, clicked, color, Icons.Ad) { IsMinor = true, Rule = new AdsButton(text) };

    /// <summary>
    /// The component must sit on a Button, or this cast throws.
    /// </summary>
    protected Button Button => (Button)Object;

    public override void UpdateView()
    {
        // Clearing the lock does not redraw; a change missed meanwhile shows at the next
        // UpdateView.
        if (IsLock)
            return;
        // Asking for skips can recharge them on a new day, which publishes the count and enters
        // this method again. That ends there, because Ads stores the day before it publishes.
        if (ads.IsRewardedVideoAvailable || ads.IsDailyAdsSkipable())
            UpdateUIToAvailable();
        else
            UpdateUIToNotAvailable();
    }

    protected virtual void UpdateUIToAvailable()
    {
        Button.Words = GetAvailableAdsButtonText();
        Button.IsInteractable = true;
    }

    /// <summary>
    /// The purchaser's text wins over the one given to the constructor, and the general words are
    /// the last resort.
    /// </summary>
    protected virtual string GetAvailableAdsButtonText() => AdsPurchaser?.GetAdsText() ?? availableText ?? Language.Id.WatchAd.Text();

    protected virtual void UpdateUIToNotAvailable()
    {
        Button.Words = Language.Id.AdsNotAvailable.Text();
        Button.IsInteractable = false;
    }

    protected override void FirstFrame()
    {
        Own(adsRewardAdsAvailableChangeSubject.Stream.Subscribe(_ => UpdateView()));
        Own(noAdsChangeSubject.Stream.Subscribe(_ => UpdateView()));
        Own(noAdsDailyChangeSubject.Stream.Subscribe(_ => UpdateView()));
        if (AdsPurchaser != null)
            Own(AdsPurchaser.TextChanges.Subscribe(_ => UpdateView()));
        base.FirstFrame();
    }
}
