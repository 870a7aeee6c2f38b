using Engine;
using Vesk.Third;
using Vesk.UI;

namespace Brambleway;

/// <summary>Writes into its label how many of today's skips are used, as "1/16".</summary>
public sealed class NoAdsDailyView() : DailyRefillableUIView("NoAdsDailyView")
{
    [Inject] private readonly Ads ads = null!;
    [Inject] private readonly Ads.NoAdsDailyChangeSubject noAdsDailyChangeSubject = null!;

    public override void UpdateView()
    {
        var perDay = ads.GetNoAdsDailyRecharge();
        ((Label)Object).Text = $"{perDay - ads.GetNoAdsDaily()}/{perDay}";
    }

    protected override void RefillContents() => UpdateView();

    protected override void Created() => Own(noAdsDailyChangeSubject.Stream.Subscribe(_ => UpdateView()));
}
