using Engine;

namespace Vesk.Third;

/// <summary>Asks for an interstitial when enough seconds have passed. A negative period also asks at the first check.</summary>
public class TimeInterstitialShower(int showOnTime) : Component
{
    [Inject] private readonly Interstitials interstitials = null!;

    private int showOnTime = showOnTime;
    private bool reserveColdShow = showOnTime < 0;
    private double lastShowtime;

    public int LeftTime => Math.Abs(showOnTime) - (int)(Stage.Clocks.Real.Seconds - lastShowtime);

    public void CheckTimeAndShow()
    {
        if (LeftTime < 1 || reserveColdShow)
            interstitials.Show(Reset);
    }

    public void Reset()
    {
        reserveColdShow = false;
        lastShowtime = Stage.Clocks.Real.Seconds;
    }

    protected void SetPeriod(int seconds)
    {
        showOnTime = seconds;
        reserveColdShow = seconds < 0;
    }

    protected override void Created() => lastShowtime = Stage.Clocks.Real.Seconds;
}
