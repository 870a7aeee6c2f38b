using Engine;
using Vesk.Localize;
using Vesk.Third;
using Vesk.UI;

namespace Brambleway;

/// <summary>Tells the player how many skips are left after one was used.</summary>
public sealed class NoAdsDailyRechargeConsumeToaster : Component
{
    /// <summary>The toast of the reward comes first.</summary>
    private const float Delay = 1.5f;

    [Inject] private readonly Ads ads = null!;
    [Inject] private readonly Ads.NoAdsDailyChangeSubject noAdsDailyChangeSubject = null!;
    [Inject] private readonly Toaster toaster = null!;

    private Routine? toast;

    protected override void Created() => Own(noAdsDailyChangeSubject.Stream
        .Where(left => left != ads.GetNoAdsDailyRecharge())
        .Subscribe(left => StartRoutine(ref toast, Toast(left))));

    private IEnumerable<Wait> Toast(int left)
    {
        yield return Wait.RealSeconds(Delay);
        toaster.ToastPositive(
            left == 0 ? Language.Id.TodaysAdsSkipAllUsed.Text() : $"{Language.Id.TodaysAdsSkip.Text()} : {ads.GetNoAdsDaily()}");
    }
}
