using Brambleway;
using Engine;
using Vesk.Localize;
using Vesk.Third;

namespace Vesk.UI;

/// <summary>
/// Offers a video as its only answer, and no-ads, which also gives the reward. It stays open after the video: the caller hides it.
/// </summary>
public sealed class SingleRewardAdsOptionDialog(SingleOptionDialog singleOptionDialog, RewardedVideo rewardedVideo, Ads ads)
{
    public void Show(Element? titleImage, string detailText, Action<bool> onComplete, string adsPlacementName, string adsButtonText = "") =>
        singleOptionDialog
            .SetTitleImage(titleImage)
            .SetDetailText(detailText)
            .SetFooter(NoAdsSuggestion.For(ads, onComplete))
            .SetOption(new(
                adsButtonText == "" ? Language.Id.WatchAd.Text() : adsButtonText,
                () => rewardedVideo.Watch(adsPlacementName, onComplete),
                Theme.Extra,
                Ads: true))
            .Show();
}
