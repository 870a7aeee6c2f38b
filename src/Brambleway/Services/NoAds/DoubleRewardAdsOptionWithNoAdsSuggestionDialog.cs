using Engine;
using Vesk.Third;
using Vesk.UI;

namespace Brambleway;

/// <summary>Also offers no-ads; buying it there grants the dialog's reward.</summary>
public sealed class DoubleRewardAdsOptionWithNoAdsSuggestionDialog(DoubleOptionDialog dialog, RewardedVideo rewardedVideo, Ads ads)
    : DoubleRewardAdsOptionDialog(dialog, rewardedVideo)
{
    protected override Element? Footer(Action<bool> onAdsReward) =>
        ads.IsPurchaseNoAds() ? null : NoAdsSuggestion.Build(() => onAdsReward(true));
}
