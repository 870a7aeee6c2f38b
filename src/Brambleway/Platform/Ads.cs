namespace Vesk.Third;

/// <summary>The advertisements of the game. The desktop has none, and so nothing to be freed from.</summary>
public sealed class Ads
{
    public bool IsPurchaseNoAds() => false;
}
