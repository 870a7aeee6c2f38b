using Brambleway;
using Engine;
using Vesk.Localize;
using Vesk.Third;

namespace Vesk.UI;

/// <summary>Lets the button beside it answer only while there is an advertisement to watch.</summary>
public sealed class AdsButton(string availableText) : UpdatableUIView
{
    [Inject] private readonly Ads ads = null!;
    [Inject] private readonly Ads.RewardAdsAvailableChangeSubject adsRewardAdsAvailableChangeSubject = null!;

    public override void UpdateView()
    {
        var (button, isAvailable) = ((Button)Object, ads.IsRewardedVideoAvailable());
        button.IsInteractable = isAvailable;
        button.Words = isAvailable ? availableText : Language.Id.AdsNotAvailable.Text();
        base.UpdateView();
    }

    protected override void Created() => Own(adsRewardAdsAvailableChangeSubject.Stream.Subscribe(_ => UpdateView()));
}
