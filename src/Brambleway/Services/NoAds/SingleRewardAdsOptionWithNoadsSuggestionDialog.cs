using Engine;
using Vesk.Third;
using Vesk.UI;

namespace Brambleway;

/// <summary>Also offers no-ads; buying it there grants the dialog's reward.</summary>
public sealed class SingleRewardAdsOptionWithNoadsSuggestionDialog(SingleOptionDialog dialog, RewardedVideo rewardedVideo, Ads ads)
    : SingleRewardAdsOptionDialog(dialog, rewardedVideo)
{
    protected override Element? Footer(Action<bool> onComplete) =>
        ads.IsPurchaseNoAds() ? null : NoAdsSuggestion.Build(() => onComplete(true));
}
