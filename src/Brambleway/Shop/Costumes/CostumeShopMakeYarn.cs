/*
 * Runs the spinning of fur balls into yarn: the make button takes the price and starts Timer, and
 * the done-now button ends it early after a video. The yarn is not given here when the time is up.
 * CostumeShop listens to Timer.OnComplete, remembers that a result is waiting, and calls
 * DrawAndShowYarnResult at once if its window is showing, or after the next opening. A second
 * timer, the cooldown, spaces out the videos. Both timers store their seconds in fields from which
 * UpdateView redraws the buttons and the spinning place.
 */
using Art;
using Engine;
using Vesk.Localize;
using Vesk.Scheduler;
using Vesk.Third;
using Vesk.Tutorial;
using Vesk.UI;
using Vesk.Util;
using Step = Vesk.Tutorial.TutorialManager.Tutorial;

namespace Brambleway;

/// <summary>Takes fur balls and, once its timer has run out, gives a random amount of yarn.</summary>
public sealed class CostumeShopMakeYarn : UpdatableUIView
{
    public const string TimerId = "costumeShopMakeYarnButton";
    public const string CooldownId = "costumeShopMakeYarnCompleteNowButton";

    private const float ButtonWidth = 620;

    /// <summary>
    /// Replaces the random draw while the tutorial is at its done-now step, so that the player
    /// surely gets yarn of all three colours.
    /// </summary>
    private static readonly YarnResult TutorialResult = new(Bronze: 3, Silver: 2, Gold: 1);

    /// <summary>
    /// Runs once after a rewarded video and then stays stopped until the next one; while it runs,
    /// the done-now button shows a countdown and cannot be pressed.
    /// </summary>
    private readonly MemorableTimer cooldown = new RemoteConfigMemorableTimer(CooldownId, TuningKey.MakeYarnCompleteTimer)
    {
        RestartOnComplete = false,
    };

    private readonly SpinningPlace place = new() { Grow = 1 };
    private readonly MakeYarnCompleteAdsButton doneNowView = new();

    [Inject] private readonly Settings settings = null!;
    [Inject] private readonly SaveDataDispatcher saveDataDispatcher = null!;
    [Inject] private readonly FurBallPersistence furBalls = null!;
    [Inject] private readonly Wallet wallet = null!;
    [Inject] private readonly ItemStores stores = null!;
    [Inject] private readonly SoundPlayer soundPlayer = null!;
    [Inject] private readonly Toaster toaster = null!;
    [Inject] private readonly Ads ads = null!;
    [Inject] private readonly RewardedVideo rewardedVideo = null!;
    [Inject] private readonly CostumeShop costumeShop = null!;
    [Inject] private readonly MakeYarnResultPopUp resultPopUp = null!;
    [Inject] private readonly TutorialManager tutorialManager = null!;
    [Inject] private readonly Random random = null!;

    private Button makeButton = null!;
    private Button doneNowButton = null!;
    /// <summary>
    /// Last second count reported by Timer; UpdateView reads it for the progress and the countdown,
    /// as cooldownSeconds is read for the wait between videos.
    /// </summary>
    private int restSeconds;
    private int cooldownSeconds;

    public MemorableTimer Timer { get; } = new RemoteConfigMemorableTimer(TimerId, TuningKey.MakeYarnTimer) { RestartOnComplete = false };

    private int Price => saveDataDispatcher.GetIntValue(TuningKey.MakeYarnPrice);

    /// <summary>How full the basket is drawn, from 0 to 5.</summary>
    public static int BasketFillOf(int furBalls) => furBalls is > 0 and <= 40 ? furBalls / 10 + 1 : 0;

    public Column Build() => new(nameof(CostumeShopMakeYarn))
    {
        Gap = Gaps.M,
        Align = .5f,
        Components = [this],
        Children =
        [
            place,
            makeButton = new("MakeButton", "", Theme.Pay, Currency.FurBall) { Width = ButtonWidth, Clicked = OnMakeYarnButtonClick },
            doneNowButton = new("MakeCompleteButton", "", Theme.Extra, Icons.Ad)
            {
                Width = ButtonWidth,
                Clicked = OnMakeCompleteButtonClick,
                Components = [doneNowView],
            },
            new Label("Description", Language.Id.MakeYarnDescription.Text(), FontSize.Small) { Color = Theme.Hint },
        ],
    };

    /// <summary>
    /// True from twice the price on, because the division drops the remainder: at a price of 20, 39
    /// fur balls give 1 and 40 give 2. The test for a positive price comes first to avoid dividing
    /// by zero.
    /// </summary>
    public bool IsFurBallTooMuch() => Price > 0 && furBalls.Value / Price > 1;

    public YarnResult DrawYarn()
    {
        var drawn = settings.Draw(random);
        // The tutorial step is read at the moment of drawing, so the fixed result applies only if
        // that step is still current when the timer's end is handled.
        return tutorialManager.CurrentTutorial == Step.ClickDoneNowButton ? TutorialResult : drawn;
    }

    /// <summary>
    /// Gives the yarn as well as showing it, so a second call would pay twice. CostumeShop clears
    /// its waiting flag before calling.
    /// </summary>
    public void DrawAndShowYarnResult()
    {
        var (bronze, silver, gold) = DrawYarn();
        wallet.BalanceOf(PaymentMethod.GoldYarn).AddValue(gold);
        wallet.BalanceOf(PaymentMethod.SilverYarn).AddValue(silver);
        wallet.BalanceOf(PaymentMethod.BronzeYarn).AddValue(bronze);
        // The balances are saved before the pop-up opens, so the yarn does not depend on how or
        // when the player closes it.
        stores.Save();
        resultPopUp.SetYarn(bronze, silver, gold).Show();
    }

    public override void UpdateView()
    {
        var isMaking = Timer.IsRunning();
        makeButton.Active = !isMaking;
        doneNowButton.Active = isMaking;
        makeButton.Words = $"{Price}   {Language.Id.MakeYarn.Text()}";
        makeButton.IsUnaffordable = !furBalls.IsEnough(Price);
        doneNowButton.Sign = cooldown.IsRunning() ? Icons.Clock : Icons.Ad;
        doneNowView.IsLock = cooldown.IsRunning();
        // This replaces the words while the cooldown runs, and comes before doneNowView.UpdateView
        // so that the view refreshes with the lock already set.
        if (cooldown.IsRunning())
        {
            doneNowButton.Words = $"{Language.Id.NextAdIn.Text()} {Countdown.Format(cooldownSeconds)}";
            doneNowButton.IsInteractable = false;
        }
        doneNowView.UpdateView();
        // Progress is the share of time that has passed: with 150 of 600 seconds left it is 0.75.
        // The divisor is at least 1, so a timer of length zero cannot divide by zero, and null
        // stands for no making in progress.
        place.Show(
            isMaking ? 1 - (float)restSeconds / MathF.Max(1, Timer.Time) : null,
            BasketFillOf(furBalls.Value),
            isMaking ? $"{Language.Id.UntilItsDone.Text()} : {Countdown.Format(restSeconds)}" : Tip().Text());
    }

    protected override void Created()
    {
        Object.KeepRunningWhileClosed(Timer);
        Object.KeepRunningWhileClosed(cooldown);
        // The seconds are stored even while this view is disabled, and only the redraw is skipped,
        // so the next UpdateView starts from the current count.
        Own(Timer.OnChangeTotalSeconds.Subscribe(seconds => ShowTime(ref restSeconds, seconds)));
        Own(cooldown.OnChangeTotalSeconds.Subscribe(seconds => ShowTime(ref cooldownSeconds, seconds)));
        // Either timer's end changes which button or sign is right, and the ending itself need not
        // come with a change of seconds.
        Own(Timer.OnComplete.Merge(cooldown.OnComplete).Subscribe(_ => UpdateView()));
        Own(furBalls.ValueChangeAsObservable.Subscribe(_ => UpdateView()));
        // The spinning place stays silent while the result pop-up is open.
        resultPopUp.OnShow += () => place.IsSpeaking = false;
        resultPopUp.OnHide += () => place.IsSpeaking = true;
    }

    private void ShowTime(ref int shown, int seconds)
    {
        shown = seconds;
        if (IsEnabled)
            UpdateView();
    }

    private Language.Id Tip()
    {
        if (!furBalls.IsEnough(Price))
            return Language.Id.GatherMoreFurBalls;
        return IsFurBallTooMuch() ? Language.Id.FurBallsAreFull : Language.Id.FurBallsAreEnough;
    }

    /// <summary>While the window slides in, the last result may still wait to be shown, and only one can wait.</summary>
    private void OnMakeYarnButtonClick()
    {
        if (Timer.IsRunning() || costumeShop.IsMakeYarnComplete)
            return;
        // Two refusals share this branch. Too few fur balls mark the button as refused and name
        // the shortage; a timer length of zero or less, with enough fur balls, gives only the
        // not-now toast.
        if (!furBalls.IsEnough(Price) || Timer.Time <= 0)
        {
            makeButton.IsRefused = !furBalls.IsEnough(Price);
            toaster.ToastNegative((furBalls.IsEnough(Price) ? Language.Id.NotNow : Language.Id.NotEnoughFurBalls).Text());
            soundPlayer.PlayOneShotEffect(SoundId.Negative);
            return;
        }
        // The price is taken before the timer starts, and the save follows both, so that it does
        // not come between payment and making.
        furBalls.SubstractValue(Price);
        soundPlayer.PlayOneShotEffect(SoundId.Purchase);
        soundPlayer.PlayOneShotEffect(SoundId.Yarn);
        Timer.ResetAndStart();
        stores.Save();
        UpdateView();
    }

    private void OnMakeCompleteButtonClick()
    {
        if (tutorialManager.CurrentTutorial == Step.ClickDoneNowButton)
            CompleteNow();
        else
            rewardedVideo.Watch(AdsPlacement.CostumeShopMakeComplete, OnWatchAdsComplete);
    }

    /// <summary>A making that ended during the video has given its result already.</summary>
    private void OnWatchAdsComplete(bool isSuccess)
    {
        if (!isSuccess || !Timer.IsRunning())
            return;
        // Starts before CompleteNow, whose UpdateView then already draws the countdown. A cooldown
        // length of zero, or daily ads that can be skipped, means no wait.
        if (cooldown.Time > 0 && !ads.IsDailyAdsSkipable())
            cooldown.ResetAndStart();
        CompleteNow();
    }

    private void CompleteNow()
    {
        // Ends the making without drawing yarn; the result is left to the subscriber of
        // Timer.OnComplete, as when the time runs out by itself.
        Timer.Complete();
        stores.Save();
        UpdateView();
    }

    public readonly record struct YarnResult(int Bronze, int Silver, int Gold);

    public sealed record Settings
    {
        /// <summary>The weights of bronze alone, of bronze and silver, and of all three colours.</summary>
        public int[] ColorProbs { get; init; } = [45, 40, 15];

        /// <summary>Entry k is the weight of the amount k + 1.</summary>
        public int[] BronzeYarnProbs { get; init; } = [10, 25, 35, 20, 10];
        public int[] SilverYarnProbs { get; init; } = [55, 35, 10];
        public int[] GoldYarnProbs { get; init; } = [85, 15];

        public YarnResult Draw(Random random)
        {
            // The drawn index 0, 1 or 2 becomes the number of colours. Index 1 gives two colours,
            // so bronze and silver are drawn and gold is 0; gold therefore never comes without
            // silver, and bronze is always at least 1.
            var colors = 1 + random.IndexOfProbabilisticRandom(ColorProbs);
            return new(Amount(BronzeYarnProbs), colors > 1 ? Amount(SilverYarnProbs) : 0, colors > 2 ? Amount(GoldYarnProbs) : 0);

            // Entry 0 stands for an amount of 1, hence the added 1. With the default weights
            // bronze reaches 5, silver 3 and gold 2.
            int Amount(int[] weights) => 1 + random.IndexOfProbabilisticRandom(weights);
        }
    }
}
