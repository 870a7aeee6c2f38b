using Engine;
using Vesk.Localize;

namespace Vesk.UI;

/// <summary>
/// Offers an advertisement beside another answer. It stays until it is told to hide, be the reward earned or not.
/// </summary>
public sealed class DoubleRewardAdsOptionDialog(DoubleOptionDialog doubleOptionDialog, RewardedVideo rewardedVideo)
{
    public DoubleOptionDialog Dialog => doubleOptionDialog;

    public void ShowAdsButtonLeft(
        Element? titleImage,
        string detailText,
        DoubleOptionDialog.Option rightButton,
        Action<bool> onAdsReward,
        string adsPlacementName,
        string adsButtonText = "") => Describe(titleImage, detailText)
        .SetLeftOption(AdsOption(onAdsReward, adsPlacementName, adsButtonText))
        .SetRightOption(rightButton)
        .Show();

    public void ShowAdsButtonRight(
        Element? titleImage,
        string detailText,
        DoubleOptionDialog.Option leftButton,
        Action<bool> onAdsReward,
        string adsPlacementName,
        string adsButtonText = "") => Describe(titleImage, detailText)
        .SetLeftOption(leftButton)
        .SetRightOption(AdsOption(onAdsReward, adsPlacementName, adsButtonText))
        .Show();

    public void Hide() => doubleOptionDialog.Hide();

    private DoubleOptionDialog Describe(Element? titleImage, string detailText) =>
        doubleOptionDialog.SetTitleImage(titleImage).SetDetailText(detailText);

    private DoubleOptionDialog.Option AdsOption(Action<bool> onAdsReward, string adsPlacementName, string adsButtonText) => new(
        adsButtonText == "" ? Language.Id.WatchAd.Text() : adsButtonText,
        () => rewardedVideo.Watch(adsPlacementName, onAdsReward),
        Brambleway.Theme.Free,
        Ads: true);
}
