/*
 * Asks the player whether to take the tips as they are or to watch a video for more. Offer fills
 * in the amounts, stores the callback and shows the dialog; both buttons end in Complete, which
 * reports the choice and hides it. The dialog moves no coins itself: TipJarButton passes a
 * callback that empties the jar.
 */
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

    private readonly Price originCoin = new(Currency.Coin, "0", FontSize.Title) { Pin = new(1, 0, -Gaps.M, Gaps.S) };
    private readonly Button originButton = new("OriginCoinButton", "", Theme.Pay, Currency.Coin);
    private readonly Flash moreCoin = new("", Flash.Large) { Name = "MoreCoin", Pin = new(1, 0, 40, -64) };
    private readonly TipJarAdsButton adsButton = new();
    private Action<TipJar.TakeOutType>? onTakeOut;

    /// <summary>The callback is not called when the player leaves or the advertisement fails.</summary>
    public void Offer(int coins, int coinsWithAd, Action<TipJar.TakeOutType> takeOut)
    {
        // The jar's amount stands on the picture and on the plain button. The other button shows
        // the total with the video, and the flash only the difference: 100 and 150 coins give 150
        // and 50.
        originCoin.Amount = originButton.Words = $"{coins}";
        moreCoin.Words = $"{coinsWithAd - coins} {Language.Id.TipMore.Text()}";
        adsButton.Coins = coinsWithAd;
        onTakeOut = takeOut;
        Show();
    }

    public override void Hide()
    {
        // Drops the callback, so a late answer from a closed dialog takes nothing out.
        onTakeOut = null;
        base.Hide();
    }

    protected override DialogBody Build()
    {
        originButton.Clicked = () => Complete(TipJar.TakeOutType.Normal);
        var moreButton = new Button("MoreCoinButton", "", Theme.Extra, Currency.Coin) { Clicked = GetMoreCoin, Components = [adsButton] };
        moreButton.Add(moreCoin);
        return Windows.Dialog(
            "Container",
            Language.Id.TipJar.Text(),
            Theme.Free,
            Hide,
            Breeds.Get("Cheese"),
            new Vignette(
                StoreIllustrations.Stump with { Height = 380 },
                new Layers("Light")
                {
                    Inset = 6,
                    Clips = true,
                    Children = [new Rays(Theme.Sunny, 480) { Pin = new(.5f, 0, 0, 250), Pivot = new(.5f) }],
                },
                new Icon(Till.JarSign, 280) { Pin = new(.5f, 0, 0, 112) },
                originCoin),
            Windows.AmountsWithAd(Language.Id.GetFromJar.Text(), originButton, moreButton),
            NoAdsSuggestion.Build(adsButton.UpdateView))
            .Split(leftPart: 1)
            .Holding(Till.JarSign);
    }

    /// <summary>
    /// A video without a reward passes null, which closes the dialog and leaves the jar as it is.
    /// </summary>
    private void GetMoreCoin() => rewardedVideo.Watch(
        AdsPlacement.TipJarMultiplyCoin, isRewarded => Complete(isRewarded ? TipJar.TakeOutType.Multiflied : null));

    private void Complete(TipJar.TakeOutType? type)
    {
        // The callback has to run before Hide, which clears it.
        if (type != null)
            onTakeOut?.Invoke(type.Value);
        Hide();
    }

    private sealed class TipJarAdsButton : AdsButton
    {
        public int Coins { get; set; }

        /// <summary>
        /// Read from Coins, which Offer sets before the dialog is shown.
        /// </summary>
        protected override string GetAvailableAdsButtonText() => $"{Coins}";
    }
}
