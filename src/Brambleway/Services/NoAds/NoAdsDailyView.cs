/*
 * Keeps a label up to date with the skips used today, on each change of their number and on each
 * refill.
 */
using Engine;
using Vesk.Third;
using Vesk.UI;

namespace Brambleway;

/// <summary>Writes into its label how many of today's skips are used, as "1/16".</summary>
public sealed class NoAdsDailyView : DailyRefillableUIView
{
    [Inject] private readonly Ads ads = null!;
    [Inject] private readonly Ads.NoAdsDailyChangeSubject noAdsDailyChangeSubject = null!;

    public NoAdsDailyView()
        : base("NoAdsDailyView") => Update = UpdateType.Device;

    public override void UpdateView()
    {
        // Ads counts the skips left, so the used ones are the difference: 16 a day with 15 left
        // gives "1/16".
        var perDay = ads.GetNoAdsDailyRecharge();
        ((Label)Object).Text = $"{perDay - ads.GetNoAdsDaily()}/{perDay}";
    }

    protected override void RefillContents() => UpdateView();

    protected override void Created() => Own(noAdsDailyChangeSubject.Stream.Subscribe(_ => UpdateView()));
}
