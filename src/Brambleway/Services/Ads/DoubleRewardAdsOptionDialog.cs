using System.Numerics;
using Brambleway;
using Vesk.Localize;
using Vesk.Third;

namespace Vesk.UI;

/// <summary>
/// Offers a video beside another answer, and no-ads, which also gives the reward. It stays open after the video: the caller hides it.
/// </summary>
public sealed class DoubleRewardAdsOptionDialog(DoubleOptionDialog doubleOptionDialog, RewardedVideo rewardedVideo, Ads ads)
{
    /// <summary>In the interface, for rewards that fly out of the dialog.</summary>
    public Vector2 Position => doubleOptionDialog.Object.WorldPosition;

    public void ShowAdsButtonLeft(
        Question question, DoubleOptionDialog.Option rightButton, Action<bool> onAdsReward, string adsPlacementName, string adsButtonText = "") =>
        doubleOptionDialog.Ask(WithNoAds(question, onAdsReward), AdsOption(onAdsReward, adsPlacementName, adsButtonText), rightButton);

    /// <summary>False from <paramref name="mayWatch"/> refuses the click on the video; it tells the player why.</summary>
    public void ShowAdsButtonRight(
        Question question,
        DoubleOptionDialog.Option leftButton,
        Action<bool> onAdsReward,
        string adsPlacementName,
        string adsButtonText = "",
        Func<bool>? mayWatch = null) =>
        doubleOptionDialog.Ask(
            WithNoAds(question, onAdsReward), leftButton, AdsOption(onAdsReward, adsPlacementName, adsButtonText, mayWatch));

    public void Hide() => doubleOptionDialog.Hide();

    private Question WithNoAds(Question question, Action<bool> onAdsReward) =>
        question with { Footer = NoAdsSuggestion.For(ads, onAdsReward) };

    private DoubleOptionDialog.Option AdsOption(
        Action<bool> onAdsReward, string adsPlacementName, string adsButtonText, Func<bool>? mayWatch = null)
    {
        return AdsButton.Answer(adsButtonText == "" ? Language.Id.WatchAd.Text() : adsButtonText, Watch, Theme.Extra);

        void Watch()
        {
            if (mayWatch?.Invoke() != false)
                rewardedVideo.Watch(adsPlacementName, onAdsReward);
        }
    }
}
