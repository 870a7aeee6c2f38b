using Art;
using Engine;
using Vesk.Localize;
using Vesk.Third;
using Vesk.UI;

namespace Brambleway;

/// <summary>Offers recycle coins for a piece of furniture, and more of them after an advertisement.</summary>
public sealed class RecycleDialog : Dialog
{
    [Inject] private readonly RewardedVideo rewardedVideo = null!;

    private readonly Layers picture = new("Picture") { Width = 400, Height = 320 };
    private readonly Label name = new("Name", size: FontSize.Heading) { Wraps = false };
    private readonly Button origin = new("OriginCoin", "", Theme.Pay, Currency.RecycleCoin) { TextSize = FontSize.Heading };
    private readonly Button more = new("MoreCoin", "", Theme.Extra, Currency.RecycleCoin);
    private readonly Flash percentage = new("", Flash.Large) { Name = "MorePercentage", Pin = new(1, 0, 20, -108) };

    private Reward reward;
    private Action<CompleteType> answered = null!;

    public enum CompleteType
    {
        OriginCoin,
        MoreCoin,
        Fail,
    }

    public void Ask(Reward offer, Action<CompleteType> callback)
    {
        reward = offer;
        answered = callback;
        picture.ReplaceChildren(new Goods(offer.Piece.Key, offer.Piece.Drawing, detail: 2) { Inset = 0 });
        name.Text = offer.Piece.Name.Text();
        origin.Words = $"{offer.OriginCoin}";
        percentage.Words = $"{offer.MorePercentage}{Language.Id.PercentMore.Text()}";
        Show();
    }

    protected override DialogBody Build()
    {
        origin.Clicked = () => Complete(CompleteType.OriginCoin);
        more.Clicked = () => rewardedVideo.Watch(
            AdsPlacement.MoreRecycleCoin, isRewarded => Complete(isRewarded ? CompleteType.MoreCoin : CompleteType.Fail));
        more.Add(new RecycleAdsButton(this));
        more.Add(percentage);
        var exchange = new Row("Exchange")
        {
            Gap = Gaps.L,
            Children =
            [
                new Space { Grow = 1 },
                new Column("Piece") { Wide = false, Width = 400, Gap = Gaps.S, Children = [picture, name] },
                new Icon(Icons.Next, 96),
                new Icon(Currency.RecycleCoin, 220) { Components = [new Pulse(.05f)] },
                new Space { Grow = 1 },
            ],
        };
        return Windows.Dialog(
            "Container", Language.Id.Recycling.Text(), Theme.Normal, Hide, Breeds.Get("Brandy"),
            exchange,
            Windows.AmountsWithAd(Language.Id.RecycleSellItFor.Text(), origin, more),
            NoAdsSuggestion.Build())
            .Split(leftPart: 1)
            .Holding(Icons.Store);
    }

    private void Complete(CompleteType choice)
    {
        if (!IsShowing)
            return;
        answered(choice);
        Hide();
    }

    /// <summary><see cref="MoreCoin"/> is what the advertisement adds.</summary>
    public readonly record struct Reward(IItemValue Piece, int OriginCoin, int MoreCoin, int MorePercentage);

    private sealed class RecycleAdsButton(RecycleDialog dialog) : AdsButton
    {
        protected override string GetAvailableAdsButtonText() => $"{dialog.reward.OriginCoin + dialog.reward.MoreCoin}";
    }
}
