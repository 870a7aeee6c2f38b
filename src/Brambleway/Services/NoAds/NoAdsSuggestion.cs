using Art;
using Engine;
using Vesk.Localize;
using Vesk.Third;

namespace Brambleway;

/// <summary>The line of small print that offers no-ads in a dialog. It hides its element while no-ads is owned.</summary>
public sealed class NoAdsSuggestion : Component
{
    [Inject] private readonly Ads ads = null!;
    [Inject] private readonly Ads.NoAdsChangeSubject noAdsChangeSubject = null!;

    /// <summary>The line below the offer of a video. Buying no-ads there grants the video's reward. Null if no-ads is owned.</summary>
    public static Touchable? For(Ads ads, Action<bool> onReward) => ads.IsPurchaseNoAds() ? null : Build(() => onReward(true));

    public static Touchable Build(Action? onBought = null)
    {
        var purchaser = new NoAdsPurchaser();
        purchaser.Rewarded = () =>
        {
            // A later restore reports to this purchaser again, when its dialog is closed.
            if (purchaser.Object.Parent!.IsActive)
                onBought?.Invoke();
        };
        return new("NoAdsSuggestion")
        {
            Height = Gaps.Touch,
            Wide = true,
            Components = [new NoAdsSuggestion(), purchaser, new ButtonClickSoundEffector()],
            Clicked = purchaser.RequestIAP,
            Children =
            [
                new Row("Offer")
                {
                    Gap = Gaps.S,
                    Children =
                    [
                        new Label("Description", size: FontSize.Small) { Color = Theme.Hint, Components = [new NoAdsTextView()] },
                        new Icon(Currency.CoinPurse, 44),
                        new Label("Price", size: FontSize.Small)
                        {
                            Color = Theme.Hint,
                            Wraps = false,
                            Components = [new IAPPriceTextLocalizer(IAP.Id.SkipAdsDaily)],
                        },
                    ],
                },
            ],
        };
    }

    protected override void Created() => Own(noAdsChangeSubject.Stream.Subscribe(isOwned => Object.Active = !isOwned));

    protected override void FirstFrame() => Object.Active = !ads.IsPurchaseNoAds();
}
