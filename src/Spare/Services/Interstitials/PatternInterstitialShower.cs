using Engine;
using Vesk.Util;

namespace Vesk.Third;

/// <summary>Asks for an interstitial where a repeating pattern is true; with an empty pattern, every time.</summary>
public class PatternInterstitialShower(params bool[] show) : Component
{
    [Inject] private readonly Interstitials interstitials = null!;

    protected IReadOnlyList<bool> Pattern { get; set; } = show;

    public bool IsEveryTime() => Pattern.Count == 0;

    public void Show(int showIndex)
    {
        if (IsEveryTime() || Pattern[Pattern.GetCircularIndex(showIndex)])
            interstitials.Show(onClose: null);
    }
}
