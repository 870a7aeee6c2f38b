using Art;
using Engine;
using Vesk.Localize;
using Vesk.Third;

namespace Brambleway;

/// <summary>The card in the welcome-back dialog that offers the pro part-timer.</summary>
public sealed class ProSuggestion
{
    private readonly Price hours = new(Icons.Clock, "", FontSize.Body - 2) { Name = "Hours" };
    private readonly Price estimation = new(Currency.Coin, "", FontSize.Body - 2) { Name = "Estimation" };
    private Card card = null!;

    public Element Build(Action whenBought)
    {
        var purchaser = new IAPPurchaser(IAP.Id.ProPartTimer) { Rewarded = whenBought };
        var buy = purchaser.BuildButton();
        buy.Add(purchaser);
        card = AwayOffer.Build("ProSuggestion", PartTimers.Pro(116), Language.Id.ProOfflinePartTimer.Text(), [hours, estimation], buy);
        return card;
    }

    /// <summary>The coins that the pro would have earned are shown only where they are more.</summary>
    public void UpdateView(bool isOffered, int workHours, int? coins)
    {
        card.Active = isOffered;
        estimation.Active = coins != null;
        hours.Amount = $"{workHours}{Language.Id.HourShort.Text()}";
        estimation.Amount = $"{coins}";
    }
}
