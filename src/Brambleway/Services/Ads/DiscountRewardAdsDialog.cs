/*
 * Asks whether the player pays the full price or watches a video for a lower one. Ask stores the
 * offer, fills the window and shows it; the two buttons lead to BuyOriginPrice and
 * BuyDiscountedPrice, which check the coins first. Complete then reports the choice to the
 * caller's callback and hides the dialog. The price buttons are rebuilt whenever the window
 * changes its shape.
 */
using Art;
using Engine;
using Vesk.Localize;
using Vesk.UI;

namespace Brambleway;

/// <summary>
/// Offers something for its full price, or for less after an advertisement. It takes no coins: the caller does that when
/// the player has decided.
/// </summary>
public sealed class DiscountRewardAdsDialog : Dialog
{
    private const float ButtonHeight = 164;

    [Inject] private readonly CoinPersistence coinPersistence = null!;
    [Inject] private readonly Toaster toaster = null!;
    [Inject] private readonly RewardedVideo rewardedVideo = null!;

    private readonly Column picture = new("Picture") { Gap = Gaps.S };
    private readonly Column offer = new("Offer") { Gap = Gaps.L };
    /// <summary>
    /// Null until the first Ask, despite its type; Build relies on this to tell whether there is an
    /// offer to draw.
    /// </summary>
    private Reward reward = null!;
    private Action<CompleteType> answered = null!;
    private string adsPlacementName = "";

    public enum CompleteType
    {
        OriginPrice,
        DiscountedPrice,
        Fail,
    }

    /// <summary>
    /// Replaces the previous offer and its callback. The fields are set first because ShowPrices
    /// reads the reward from them.
    /// </summary>
    public void Ask(Reward offered, string placementName, Action<CompleteType> callback)
    {
        reward = offered;
        adsPlacementName = placementName;
        answered = callback;
        Container.Title = reward.DetailText;
        // An empty note gets no label, so that no gap is left below the picture.
        picture.ReplaceChildren(reward.Note == "" ? [reward.Picture] : [reward.Picture, new Label("Note", reward.Note, FontSize.Body)]);
        ShowPrices();
        Show();
    }

    public void BuyOriginPrice()
    {
        // Checked again at the click, since the coins may have changed after the buttons were
        // drawn.
        if (IsEnough(reward.OriginPrice))
            Complete(CompleteType.OriginPrice);
    }

    public void BuyDiscountedPrice()
    {
        // Checked before the video, so that nobody watches one for a price they can't pay.
        if (IsEnough(reward.DiscountedPrice))
        {
            // A video that ends without its reward answers Fail and closes the dialog. One that
            // does not start brings no answer: the player gets a toast and the dialog stays open.
            rewardedVideo.Watch(
                adsPlacementName, isSuccess => Complete(isSuccess ? CompleteType.DiscountedPrice : CompleteType.Fail));
        }
    }

    protected override bool ClosesFromBeside => false;

    protected override DialogBody Build()
    {
        // The window closes through Hide alone, so a player who closes it gives the caller no
        // answer, not even Fail.
        var body = Windows.Dialog("Container", title: "", Theme.Close, Hide, Breeds.Get("Coonie"), picture, offer, NoAdsSuggestion.Build())
            .Split(leftPart: 1)
            .Holding(Icons.Map);
        // ShowPrices picks a column or a row by the window's width, so the choice must be made
        // again for the new shape.
        body.Rearranged = () =>
        {
            // The window may change its shape before anything has been offered.
            if (reward != null)
                ShowPrices();
        };
        return body;
    }

    /// <summary>Side by side, or below each other where they stand beside the picture.</summary>
    private void ShowPrices() => offer.ReplaceChildren(Container.IsWide
        ? new Column("Prices") { Gap = Gaps.L, Children = [FullPrice(reward), ReducedPrice(reward)] }
        : new Row("Prices") { Gap = Gaps.M, Pad = new(0, 0, 0, Gaps.S), Children = [FullPrice(reward), ReducedPrice(reward)] });

    private Column FullPrice(Reward value)
    {
        var verb = Windows.Verb(Language.Id.StoreBuy.Text());
        // Affects the look only; the refusal with its toast is in BuyOriginPrice. Both buttons are
        // judged when they are built, and not updated afterwards.
        var isUnaffordable = !coinPersistence.IsEnough(value.OriginPrice);
        if (isUnaffordable)
        {
            verb.Color = Theme.Hint;
            verb.Rim = default;
        }
        var button = new Button("OriginPrice", $"{value.OriginPrice}", Theme.Pay, Currency.Coin)
        {
            Wide = true,
            Height = ButtonHeight,
            FirstLine = verb,
            IsUnaffordable = isUnaffordable,
            Clicked = BuyOriginPrice,
        };
        return new("Full") { Grow = 1, Children = [button] };
    }

    private Column ReducedPrice(Reward value)
    {
        // Measured against the lower price alone: with 80 coins and prices of 100 and 50, the full
        // price looks unaffordable and this one does not. The percentage on the flash is the
        // caller's number, not computed from the prices, so the three must agree.
        var isUnaffordable = !coinPersistence.IsEnough(value.DiscountedPrice);
        var button = new Button("DiscountedPrice", Language.Id.WatchAd.Text(), Theme.Extra, Icons.Ad)
        {
            Wide = true,
            Height = ButtonHeight,
            TextSize = FontSize.Body,
            SecondLine = Amount(value, isUnaffordable),
            IsUnaffordable = isUnaffordable,
            Clicked = BuyDiscountedPrice,
            Components = [new AdsButton(Language.Id.WatchAd.Text())],
            Children = [new Flash($"{value.DiscountPercentage}% Off") { Pin = new(1, 1, 36, 48) }],
        };
        return new("Discounted") { Grow = 1, Children = [button] };
    }

    /// <summary>
    /// Shows the old price next to the reduced one, which changes colour when the coins do not
    /// reach it.
    /// </summary>
    private static Row Amount(Reward value, bool isUnaffordable) => new("Amount")
    {
        Gap = Gaps.S,
        Height = 64,
        Wide = false,
        Children =
        [
            new OldPrice($"{value.OriginPrice}"),
            new Icon(Currency.Coin, 58),
            new Label("Coins", $"{value.DiscountedPrice}", FontSize.Heading)
            {
                Color = isUnaffordable ? Theme.HighPrice : Theme.Text,
                Wraps = false,
            },
        ],
    };

    /// <summary>
    /// Toasts when the coins are short, so it is meant for clicks; the drawing code asks
    /// coinPersistence directly.
    /// </summary>
    private bool IsEnough(int price)
    {
        var isEnough = coinPersistence.IsEnough(price);
        if (!isEnough)
            toaster.ToastNotEnoughCoin();
        return isEnough;
    }

    /// <summary>A second click may come while the dialog closes.</summary>
    private void Complete(CompleteType type)
    {
        // Also drops the result of a video that ends after the dialog was hidden.
        if (!IsShowing)
            return;
        // The callback runs while the dialog is still showing; Hide comes after it.
        answered(type);
        Hide();
    }

    /// <summary>What is offered; the prices are coins.</summary>
    public sealed record Reward(Element Picture, string DetailText, int OriginPrice, int DiscountedPrice, int DiscountPercentage)
    {
        /// <summary>What the buyer should know beforehand.</summary>
        public string Note { get; init; } = "";
    }
}
