using Brambleway;
using Engine;
using Vesk.Localize;
using Vesk.Third;

namespace Vesk.UI;

/// <summary>
/// Offers a video beside another answer, and no-ads, which also gives the reward. It stays open after the video: the caller hides it.
/// </summary>
public sealed class DoubleRewardAdsOptionDialog(DoubleOptionDialog doubleOptionDialog, RewardedVideo rewardedVideo, Ads ads)
{
    public DoubleOptionDialog Dialog => doubleOptionDialog;

    public void ShowAdsButtonLeft(
        Element? titleImage,
        string detailText,
        DoubleOptionDialog.Option rightButton,
        Action<bool> onAdsReward,
        string adsPlacementName,
        string adsButtonText = "") => Describe(titleImage, detailText, onAdsReward)
        .SetLeftOption(AdsOption(onAdsReward, adsPlacementName, adsButtonText))
        .SetRightOption(rightButton)
        .Show();

    public void ShowAdsButtonRight(
        Element? titleImage,
        string detailText,
        DoubleOptionDialog.Option leftButton,
        Action<bool> onAdsReward,
        string adsPlacementName,
        string adsButtonText = "") => Describe(titleImage, detailText, onAdsReward)
        .SetLeftOption(leftButton)
        .SetRightOption(AdsOption(onAdsReward, adsPlacementName, adsButtonText))
        .Show();

    public void Hide() => doubleOptionDialog.Hide();

    private DoubleOptionDialog Describe(Element? titleImage, string detailText, Action<bool> onAdsReward) =>
        doubleOptionDialog.SetTitleImage(titleImage).SetDetailText(detailText).SetFooter(NoAdsSuggestion.For(ads, onAdsReward));

    private DoubleOptionDialog.Option AdsOption(Action<bool> onAdsReward, string adsPlacementName, string adsButtonText) => new(
        adsButtonText == "" ? Language.Id.WatchAd.Text() : adsButtonText,
        () => rewardedVideo.Watch(adsPlacementName, onAdsReward),
        Theme.Extra,
        Ads: true);
}
