using Art;
using Engine;
using Vesk.Localize;
using Vesk.Third;
using Vesk.UI;

namespace Brambleway;

/// <summary>Offers the coins in the tip jar as they are, or more of them for an advertisement.</summary>
public sealed class TipJarDialog : Dialog
{
    [Inject] private readonly RewardedVideo rewardedVideo = null!;

    private readonly Price originCoin = new(Currency.Coin, "0", FontSize.Title) { Pin = Pin.Bottom };
    private readonly Label moreCoin = new("MoreCoin", size: FontSize.Body) { Wraps = false, Color = Theme.Hint };
    private readonly TipJarAdsButton adsButton = new();
    private Action<TipJar.TakeOutType>? onTakeOut;

    /// <summary>The callback is not called when the player leaves or the advertisement fails.</summary>
    public void Offer(int coins, int coinsWithAd, Action<TipJar.TakeOutType> takeOut)
    {
        originCoin.Amount = $"{coins:N0}";
        moreCoin.Text = $"{coinsWithAd - coins:N0} {Language.Id.TipMore.Text()}";
        adsButton.Coins = coinsWithAd;
        onTakeOut = takeOut;
        Show();
    }

    public override void Hide()
    {
        onTakeOut = null;
        base.Hide();
    }

    protected override DialogBody Build() => Windows.Dialog(
        "Container",
        Language.Id.TipJar.Text(),
        Theme.Free,
        Hide,
        Breeds.Get("Cheese"),
        new Layers("Picture")
        {
            Height = 440,
            Children = [new Rays(Theme.Sunny, 480), new Icon(Till.JarSign, 330) { Pin = new(.5f, 1, 0, -Gaps.S) }, originCoin],
        },
        new Row("More") { Wide = false, Gap = Gaps.S, Children = [new Icon(Icons.Ad, 44), new Icon(Currency.Coin, 44), moreCoin] },
        Windows.AnswersWithAd(
            new Button("OriginCoinButton", Language.Id.GetFromJar.Text(), Theme.Pay) { Clicked = () => Complete(TipJar.TakeOutType.Normal) },
            new Button("MoreCoinButton", "", Theme.Extra, Icons.Ad) { Clicked = GetMoreCoin, Components = [adsButton] }),
        NoAdsSuggestion.Build(adsButton.UpdateView))
        .Split(leftPart: 1);

    private void GetMoreCoin() => rewardedVideo.Watch(
        AdsPlacement.TipJarMultiplyCoin, isRewarded => Complete(isRewarded ? TipJar.TakeOutType.Multiflied : null));

    private void Complete(TipJar.TakeOutType? type)
    {
        if (type != null)
            onTakeOut?.Invoke(type.Value);
        Hide();
    }

    private sealed class TipJarAdsButton : AdsButton
    {
        public int Coins { get; set; }

        protected override string GetAvailableAdsButtonText() => $"{Coins:N0}";
    }
}
