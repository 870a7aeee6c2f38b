using Brambleway;
using Vesk.Localize;
using Vesk.Third;

namespace Vesk.UI;

/// <summary>
/// Offers a video as its only answer, and no-ads, which also gives the reward. It stays open after the video: the caller hides it.
/// </summary>
public sealed class SingleRewardAdsOptionDialog(SingleOptionDialog singleOptionDialog, RewardedVideo rewardedVideo, Ads ads)
{
    public void Show(Question question, Action<bool> onComplete, string adsPlacementName, string adsButtonText = "") => singleOptionDialog.Ask(
        question with { Footer = NoAdsSuggestion.For(ads, onComplete) },
        AdsButton.Answer(
            adsButtonText == "" ? Language.Id.WatchAd.Text() : adsButtonText,
            () => rewardedVideo.Watch(adsPlacementName, onComplete),
            Theme.Extra));
}
