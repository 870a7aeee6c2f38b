/*
 * Shows the pay that AwayPay has counted and lets the player raise it before taking it.
 * AbsenceReport opens the dialog after an absence, or calls Pay directly for coins that an earlier
 * game left behind. While it is open, a video or clovers multiply the pay, and buying the pro
 * part-timer counts it again; both change AwayPay first and then redraw from it, so the amounts
 * shown are never kept here. Hiding the dialog hands the coins over and clears what was owed.
 */
using Art;
using Engine;
using Vesk.Localize;
using Vesk.Third;
using Vesk.UI;

namespace Brambleway;

/// <summary>Says what the part-timer earned while the player was away, and pays it when it is closed.</summary>
public sealed class WelcomeBackDialog : Dialog
{
    private const int MultiplePriceInClovers = 20;
    private const float RollSeconds = .6f;
    private const float SceneHeight = 644;
    private const float LowestScene = 610;

    [Inject] private readonly OfflinePartTimer partTimer = null!;
    [Inject] private readonly OfflinePartTimer.Settings partTimerSettings = null!;
    [Inject] private readonly StoreGoods goods = null!;
    [Inject] private readonly AwayPay pay = null!;
    [Inject] private readonly CoinPersistence coinPersistence = null!;
    [Inject] private readonly ItemStores stores = null!;
    [Inject] private readonly SoundPlayer soundPlayer = null!;
    [Inject] private readonly Toaster toaster = null!;
    [Inject] private readonly Language language = null!;
    [Inject] private readonly Language.SelectedLanguageChangeSubject languageChangeSubject = null!;

    private readonly Label awayText = new("Away", size: FontSize.Label) { Color = Theme.Paper };
    private readonly Label workText = new("Work") { Color = Theme.Paper };
    private readonly Layers figure = new("PartTimer") { Width = 400, Height = 360, Pin = new(0, 0, 20, 24) };
    private readonly Purse earnings = new("Earnings", Currency.Coin, 0) { Pin = new(.5f, 0, 200, 316), Scale = new(1.5f) };
    private readonly AdsButton adsButton = new();
    private readonly Price multiplied = new(Currency.Coin, "", FontSize.Body - 2);
    private readonly ProSuggestion proSuggestion = new();

    /// <summary>
    /// One label for each of multipleButtons, paired by position. Zip stops at the shorter list, so
    /// a third button without a third label would be skipped without an error.
    /// </summary>
    private readonly Label[] multipleTexts =
        [.. Enumerable.Range(0, 2).Select(static _ => new Label("Income", MultipleText, FontSize.Body) { Height = 56, Wraps = false })];

    private Button[] multipleButtons = [];

    private static string MultipleText => $"{Language.Id.Income.Text()} x {AwayPay.Multiple}";

    public void OnOkButtonClick() => Hide();

    /// <summary>
    /// AbsenceReport may call this for a new absence while the dialog is still open, so the view is
    /// filled on each call and not only when the dialog was hidden.
    /// </summary>
    public override void Show()
    {
        UpdateView();
        base.Show();
    }

    public override void Hide()
    {
        // Without this check, a second call would take 0 coins and still play the sound and show
        // the toast.
        if (!IsShowing)
            return;
        Pay();
        base.Hide();
    }

    /// <summary>Gives the player what has been earned, also if the dialog was never closed.</summary>
    public void Pay()
    {
        // Take also resets what is owed to 0, so these coins exist only in this variable until
        // they are added. Saving comes after both steps, so that the cleared debt and the new
        // balance are stored together.
        var coins = pay.Take();
        coinPersistence.AddValue(coins);
        soundPlayer.PlayOneShotEffect(SoundId.CoinHand);
        stores.Save();
        toaster.ToastPositive($"{coins} {language.GetTranslated(Language.Id.CoinRewarded).ToLowerInvariant()}");
    }

    protected override bool ClosesFromBeside => false;

    protected override DialogBody Build()
    {
        // The claim button reaches Hide through OnOkButtonClick, and the window below gets Hide
        // itself, so either way out pays the coins.
        var claim = Windows.OnlyAnswer("Ok", Language.Id.Claim.Text(), Theme.Pay, OnOkButtonClick);
        claim.Grow = 1;
        claim.Pivot = new(.5f, 0);
        var scene = Scene();
        var answers = new Row("Answers") { Grow = 1, Children = [claim] };
        var body = Windows.Dialog(
            "Container",
            Language.Id.WelcomeBack.Text(),
            Theme.Go,
            Hide,
            guest: null,
            scene,
            answers,
            MultiplyOffer(),
            proSuggestion.Build(OnBuyCompleteProOfflinePartTimer));
        // Read only now, since the answers get their place among their siblings when the dialog is
        // put together. The narrow layout returns them to it; the wide one moves them to the end.
        var place = answers.SiblingIndex;

        // Beside the offers, the scene is as high as they are.
        body.Rearranged = () =>
        {
            scene.Height = body.IsWide ? LowestScene : SceneHeight;
            answers.SiblingIndex = body.IsWide ? answers.Parent!.Children.Count - 1 : place;
        };

        // In a phone's window, its ribbon would cover the edge of the coin purse.
        body.RoomForBanner = Gaps.M;
        return body;
    }

    protected override void Created()
    {
        base.Created();
        // A hidden dialog can ignore the change, because Show writes the texts again in the
        // language selected by then.
        Own(languageChangeSubject.Stream.Where(_ => IsShowing).Subscribe(_ => UpdateView()));
    }

    /// <summary>The part-timer under the stars, with his report and the coins.</summary>
    private OutdoorDrawing Scene() => new("Scene", NightLawn.Draw)
    {
        Height = SceneHeight,
        Grow = 1,
        Children =
        [
            new Column("Report")
            {
                Pin = new(.5f, 1, 0, -Gaps.L),
                Width = 840,
                Tall = false,
                Gap = Gaps.S,
                Children = [awayText, workText],
            },
            new Drawing("CoinHeap", 420, 260, CoinHeap.Draw) { Pin = new(1, 0, -40, 34) },
            new Sparkles(5) { Width = 400, Height = 200, Pin = new(1, 0, -50, 80) },
            figure,
            earnings,
        ],
    };

    /// <summary>What the pay would be if it was multiplied, and the two ways to pay for that.</summary>
    private Card MultiplyOffer()
    {
        var byAd = new AdsPurchaser(nameof(WelcomeBackDialog), AdsPlacement.WelcomeBack) { WatchedLastAds = OnMultiplePaid };
        // The guard turns false once the pay is multiplied, whichever of the two payments did it.
        var byClovers = new Purchaser(PaymentMethod.Clover)
        {
            Price = MultiplePriceInClovers,
            Guard = () => !pay.IsMultiplied,
            OnReward = OnMultiplePaid,
        };
        multipleButtons =
        [
            new Button("Clovers", $"{MultiplePriceInClovers}", Theme.Extra, Currency.Clover) { Components = [byClovers] },
            new Button("Ads", Language.Id.WatchAd.Text(), Theme.Extra, Icons.Ad) { Clicked = byAd.RequestAds, Components = [byAd, adsButton] },
        ];
        var offer = AwayOffer.Build("Multiply", new Icon(Heaps.CoinPile, 116), "", [multiplied], multipleButtons);
        foreach (var (button, text) in multipleButtons.Zip(multipleTexts))
        {
            // Has to follow AwayOffer.Build, which sets the height of each button to Gaps.Touch.
            // The extra height makes room for the income text as a first line above the price or
            // the video label.
            button.Height = 132;
            button.FirstLine = text;
        }
        return offer;
    }

    /// <summary>
    /// Sets the purse to its amount at once, where OnMultiplePaid lets it roll.
    /// </summary>
    private void UpdateView()
    {
        var (away, work) = (pay.Away, pay.Worked);
        awayText.Text = language.GetTranslatedYouWereOffFor(away.Days, away.Hours, away.Minutes, away.Seconds);
        workText.Text = language.GetTranslatedIWorkedForYouEarned(work.Hours, work.Minutes);
        figure.ReplaceChildren(partTimer.IsPro ? PartTimers.Pro(330) : PartTimers.Clumsy(330));
        earnings.Amount = pay.Coins;
        UpdateOffers();
    }

    /// <summary>
    /// Kept apart from UpdateView so that OnMultiplePaid can refresh the offers without setting the
    /// purse, which is still counting up at that moment.
    /// </summary>
    private void UpdateOffers()
    {
        adsButton.IsLock = pay.IsMultiplied;
        foreach (var (button, text) in multipleButtons.Zip(multipleTexts))
        {
            button.IsInteractable = !pay.IsMultiplied;
            text.Color = pay.IsMultiplied ? Theme.Hint : Theme.Text;
        }
        adsButton.UpdateView();
        // With the default 180 coins an hour and nothing owed from before, two hours of work earn
        // 120 minutes at 3 coins, which is 360; this then shows 1080.
        multiplied.Amount = $"{pay.CoinsIfMultiplied}";
        // CoinsOfPro uses the current multiple, so it also changes when the pay is multiplied. It
        // is null if the part-timer worked through the whole absence, and the card then leaves out
        // the coins.
        proSuggestion.UpdateView(!partTimer.IsPro, partTimerSettings.IapHour, pay.CoinsOfPro);
    }

    private void OnMultiplePaid()
    {
        // Both payments end here, so the second to arrive finds the pay multiplied and changes
        // nothing.
        if (pay.IsMultiplied)
            return;
        pay.Multiply();
        stores.Save();
        earnings.CountTo(pay.Coins, RollSeconds);
        UpdateOffers();
    }

    private void OnBuyCompleteProOfflinePartTimer()
    {
        // Granting comes first, because Count reads the part-timer's working hours afresh. It
        // keeps the multiple, so a pay that was already multiplied stays so for the longer hours.
        goods.Grant(IAP.Id.ProPartTimer);
        pay.Count();
        UpdateView();
    }
}
