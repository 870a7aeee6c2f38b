using Art;
using Engine;
using Vesk.Localize;
using Vesk.Third;
using Vesk.UI;

namespace Brambleway;

/// <summary>Offers recycle coins for a piece of furniture, and more of them after an advertisement.</summary>
public sealed class RecycleDialog : Dialog
{
    /// <summary>For the name below the piece.</summary>
    private const float Foot = 108;

    [Inject] private readonly RewardedVideo rewardedVideo = null!;

    private readonly Layers piece = new("Piece") { Inset = 0 };
    private readonly Label name = new("Name", size: FontSize.Label) { Wraps = false };
    private readonly Button origin = new("OriginCoin", "", Theme.Pay, Currency.RecycleCoin) { TextSize = FontSize.Heading };
    private readonly Button more = new("MoreCoin", "", Theme.Extra, Currency.RecycleCoin);
    private readonly Flash percentage = new("", Flash.Large) { Name = "MorePercentage", Pin = new(1, 0, 40, -64) };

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
        piece.ReplaceChildren(Goods.PhotoOf(offer.Piece, detail: 2));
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
        var tag = new FactTag("NameTag", name) { Height = 68, Pad = new(Gaps.M, 3, Gaps.M, 0), Pin = new(.5f, 0, 0, Gaps.S - Foot), Active = true };
        var exchange = new OutdoorDrawing("RecycleScenery", static (pen, box, snow) =>
            GiftScenery.Draw(pen, box, snow == null ? Theme.Normal : Tone.Sky, isWinter: snow != null, lawn: .86f))
        {
            Height = 390,
            Children =
            [
                new Row("Exchange")
                {
                    Pad = new(Gaps.M, Foot, Gaps.M, Gaps.M),
                    Children =
                    [
                        new Layers("Given") { Grow = 1, Tall = true, Children = [piece, tag] },
                        new Icon(Icons.Next, 96),
                        new Layers("Received") { Grow = 1, Tall = true, Children = [new Icon(Currency.RecycleCoin, 210) { Components = [new Pulse(.05f)] }] },
                    ],
                },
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
