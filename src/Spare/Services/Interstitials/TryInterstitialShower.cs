using Engine;

namespace Vesk.Third;

/// <summary>Asks for an interstitial after a number of tries; the numbers are used in turn.</summary>
public sealed class TryInterstitialShower(params int[] showOnTry) : Component
{
    [Inject] private readonly Interstitials interstitials = null!;

    private int showOnTryCursor;

    public int LeftTry { get; private set; } = showOnTry[0];

    public void AddTry() => LeftTry--;

    public void AddTryAndShow()
    {
        if (--LeftTry <= 0)
            interstitials.Show(Reset);
    }

    public void Reset()
    {
        showOnTryCursor = (showOnTryCursor + 1) % showOnTry.Length;
        ResetTry();
    }

    public void ResetTry() => LeftTry = showOnTry[showOnTryCursor];
}
