using Art;
using Engine;
using Vesk.Localize;
using Vesk.Third;

namespace Brambleway;

/// <summary>The card in the welcome-back dialog that offers the pro part-timer.</summary>
public sealed class ProSuggestion
{
    private readonly Card card = new("ProSuggestion");
    private readonly Price hours = new(Icons.Clock, "", FontSize.Small) { Name = "Hours" };
    private readonly Price estimation = new(Currency.Coin, "", FontSize.Small) { Name = "Estimation" };

    public Element Build(Action whenBought)
    {
        var purchaser = new IAPPurchaser(IAP.Id.ProPartTimer) { Rewarded = whenBought };
        var buy = purchaser.BuildButton();
        buy.Add(purchaser);
        buy.Height = Gaps.Touch;
        buy.TextSize = FontSize.Small;
        card.Add(new Row
        {
            Gap = Gaps.S,
            Pad = new(0, 0, Gaps.S, 0),
            Children =
            [
                new Layers("Pro") { Width = 110, Height = 96, Children = [PartTimers.Pro(92)] },
                new Column
                {
                    Grow = 1,
                    Gap = 4,
                    Align = .5f,
                    Children =
                    [
                        new Label("Name", Language.Id.ProOfflinePartTimer.Text(), FontSize.Small) { Wraps = false },
                        new Row { Gap = Gaps.S, Children = [hours, estimation] },
                    ],
                },
                buy,
            ],
        });
        return card;
    }

    /// <summary>The coins that the pro would have earned are shown only where they are more.</summary>
    public void UpdateView(bool isOffered, int workHours, int? coins)
    {
        card.Active = isOffered;
        estimation.Active = coins != null;
        hours.Amount = $"{workHours}{Language.Id.HourShort.Text()}";
        estimation.Amount = $"{coins:N0}";
    }
}
