using Engine;
using Vesk.Localize;

namespace Vesk.UI;

/// <summary>Offers a video as its only answer. It stays open after the video: the caller hides it.</summary>
public class SingleRewardAdsOptionDialog(SingleOptionDialog singleOptionDialog, RewardedVideo rewardedVideo)
{
    public void Show(Element? titleImage, string detailText, Action<bool> onComplete, string adsPlacementName, string adsButtonText = "") =>
        singleOptionDialog
            .SetTitleImage(titleImage)
            .SetDetailText(detailText)
            .SetFooter(Footer(onComplete))
            .SetOption(new(
                adsButtonText == "" ? Language.Id.WatchAd.Text() : adsButtonText,
                () => rewardedVideo.Watch(adsPlacementName, onComplete),
                Brambleway.Theme.Extra,
                Ads: true))
            .Show();

    protected virtual Element? Footer(Action<bool> onComplete) => null;
}
