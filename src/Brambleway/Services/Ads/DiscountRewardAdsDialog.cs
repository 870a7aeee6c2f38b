using Art;
using Engine;
using Vesk.Localize;
using Vesk.UI;

namespace Brambleway;

/// <summary>
/// Offers something for its full price, or for less after an advertisement. It takes no coins: the caller does that when
/// the dialog is complete. What is set holds for one showing.
/// </summary>
public sealed class DiscountRewardAdsDialog : Dialog
{
    [Inject] private readonly CoinPersistence coinPersistence = null!;
    [Inject] private readonly Toaster toaster = null!;
    [Inject] private readonly RewardedVideo rewardedVideo = null!;

    private readonly Column offer = new("Offer") { Gap = Gaps.L };
    private Reward? reward;
    private Action<CompleteType>? onComplete;
    private string adsPlacementName = "";

    public enum CompleteType
    {
        OriginPrice,
        DiscountedPrice,
        Fail,
    }

    public DiscountRewardAdsDialog SetReward(Reward value)
    {
        Clear();
        reward = value;
        ((DialogBody)Container).Title = value.DetailText;
        offer.Add(value.Picture);
        offer.Add(Prices(value));
        return this;
    }

    public DiscountRewardAdsDialog SetAdsPlacementName(string value)
    {
        adsPlacementName = value;
        return this;
    }

    public DiscountRewardAdsDialog SetOnComplete(Action<CompleteType> value)
    {
        onComplete = value;
        return this;
    }

    public void BuyOriginPrice()
    {
        if (IsEnough(reward!.OriginPrice))
            Complete(CompleteType.OriginPrice);
    }

    public void BuyDiscountedPrice()
    {
        if (IsEnough(reward!.DiscountedPrice))
        {
            rewardedVideo.Watch(
                adsPlacementName, isSuccess => Complete(isSuccess ? CompleteType.DiscountedPrice : CompleteType.Fail));
        }
    }

    protected override DialogBody Build() =>
        Windows.Dialog("Container", title: "", Theme.Close, Hide, Breeds.Get("Coonie"), offer, NoAdsSuggestion.Build());

    protected override void Created()
    {
        base.Created();
        OnHide += Reset;
    }

    private Row Prices(Reward value) => new("Prices")
    {
        Gap = Gaps.M,
        Children =
        [
            new Column("Full")
            {
                Grow = 1,
                Align = 1,
                Children =
                [
                    new Button("OriginPrice", $"{value.OriginPrice:N0}", Theme.Pay, Currency.Coin)
                    {
                        Wide = true,
                        Height = 128,
                        Clicked = BuyOriginPrice,
                    },
                ],
            },
            new Column("Discounted")
            {
                Grow = 1.2f,
                Gap = Gaps.S,
                Children =
                [
                    new Row("Price")
                    {
                        Gap = Gaps.S,
                        Height = 116,
                        Children =
                        [
                            new OldPrice($"{value.OriginPrice:N0}"),
                            new Price(Currency.Coin, $"{value.DiscountedPrice:N0}", FontSize.Label),
                            new Flash($"{value.DiscountPercentage}% Off") { Floats = false, Pin = new(.5f, .5f) },
                        ],
                    },
                    new Button("DiscountedPrice", Language.Id.WatchAd.Text(), Theme.Free, Icons.Ad)
                    {
                        Wide = true,
                        Height = 128,
                        Clicked = BuyDiscountedPrice,
                        Components = [new AdsButton(Language.Id.WatchAd.Text())],
                    },
                ],
            },
        ],
    };

    private bool IsEnough(int price)
    {
        var isEnough = coinPersistence.IsEnough(price);
        if (!isEnough)
            toaster.ToastNotEnoughCoin();
        return isEnough;
    }

    private void Complete(CompleteType type)
    {
        onComplete?.Invoke(type);
        Hide();
    }

    private void Reset()
    {
        Clear();
        (reward, onComplete, adsPlacementName) = (null, null, "");
    }

    private void Clear()
    {
        foreach (var shown in offer.Children.ToArray())
            shown.Destroy();
    }

    /// <summary>What is offered; the prices are coins.</summary>
    public sealed record Reward(Element Picture, string DetailText, int OriginPrice, int DiscountedPrice, int DiscountPercentage);
}
