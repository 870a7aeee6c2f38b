using Engine;
using Vesk.Util;

namespace Vesk.Third;

/// <summary>Asks for an interstitial where a repeating pattern is true; with an empty pattern, every time.</summary>
public class PatternInterstitialShower(params bool[] show) : Component
{
    [Inject] private readonly Ads ads = null!;

    protected IReadOnlyList<bool> Pattern { get; set; } = show;

    public bool IsEveryTime() => Pattern.Count == 0;

    public void Show(int showIndex)
    {
        if (IsEveryTime() || Pattern[Pattern.GetCircularIndex(showIndex)])
            ads.ShowInterstitial(null, null);
    }
}
