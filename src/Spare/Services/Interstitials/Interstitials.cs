namespace Vesk.Third;

/// <summary>Shows full-screen ads that the player did not ask for. The game's ad network serves none.</summary>
public sealed class Interstitials(Ads ads)
{
    /// <summary>Shows one, and calls back when it closes.</summary>
    public Action<Action?>? Network { get; set; }

    public void Show(Action? onClose)
    {
        if (!ads.IsPurchaseNoAds())
            Network?.Invoke(onClose);
    }
}
