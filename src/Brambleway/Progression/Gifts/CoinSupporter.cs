/*
 * Runs a cycle of video offers on one side button. The Support routine waits for a random pause,
 * lets the button appear, and then moves to another offer at each refresh. Opening the dialog
 * stops that routine, so the text, the picture and the gift stay the same offer; closing it ends
 * the offer and starts the next pause. CurrentSupportType is the shared state from which the sign,
 * the amount, the placement and the event name are derived.
 */
using Art;
using Engine;
using SkiaSharp;
using Vesk.Analysis;
using Vesk.Animation;
using Vesk.Localize;
using Vesk.Third;
using Vesk.Tutorial;
using Vesk.UI;
using Vesk.Util;

namespace Brambleway;

/// <summary>A button that slides in every few minutes and offers a gift for a video. Its offer changes while it waits.</summary>
public sealed class CoinSupporter : SideButton
{
    [Inject] private readonly Settings settings = null!;
    [Inject] private readonly GameStarter.StartGameSubject startGameSubject = null!;
    [Inject] private readonly TutorialManager.DoneSubject tutorialDoneSubject = null!;
    [Inject] private readonly Map map = null!;
    [Inject] private readonly DoubleRewardAdsOptionDialog dialog = null!;
    [Inject] private readonly GiftGiver giftGiver = null!;
    [Inject] private readonly Balance.Settings balance = null!;
    [Inject] private readonly FurBallPersistence furBalls = null!;
    [Inject] private readonly Pet pet = null!;
    [Inject] private readonly SaveDataDispatcher dispatcher = null!;
    [Inject] private readonly Analytics analytics = null!;
    [Inject] private readonly Language language = null!;
    [Inject] private readonly AnimationPreset animPreset = null!;
    [Inject] private readonly Random random = null!;

    /// <summary>
    /// The running Support routine, kept so that Open can stop it.
    /// </summary>
    private Routine? offers;
    /// <summary>
    /// True from the end of the pause until the dialog closes. It lets the button appear and the
    /// reward count.
    /// </summary>
    private bool isSupporting;

    public enum SupportType
    {
        /// <summary>
        /// Coin and Bill have to stay the first two, in this order, because GetNextSupportType
        /// casts a drawn index of 0 or 1 to this enum.
        /// </summary>
        Coin,
        Bill,
        Candy,
        BestFriendCoupon,
        Furball,
    }

    public SupportType CurrentSupportType { get; private set; } = SupportType.BestFriendCoupon;

    /// <summary>
    /// Built anew on each read from the current type. Bill gives coins just like Coin, but with its
    /// own amount, placement and event name.
    /// </summary>
    private Offer Current => CurrentSupportType switch
    {
        SupportType.Bill => new(new(Gift.RewardType.Coin, balance.CoinSupporterBill), AdsPlacement.CoinSupporterBill, "bill"),
        SupportType.Candy => new(
            new(Gift.RewardType.ChristmasCandy, dispatcher.GetIntValue(TuningKey.ChristmasCandySupport)), AdsPlacement.CoinSupporterCandy, "candy"),
        SupportType.BestFriendCoupon => new(
            new(Gift.RewardType.BestFriendCoupon, dispatcher.GetIntValue(TuningKey.BestFriendCouponSupport)),
            AdsPlacement.CoinSupporterCoupon,
            "BestFriendCoupon"),
        SupportType.Furball => new(new(Gift.RewardType.Furball, balance.CoinSupporterFurball), AdsPlacement.CoinSupporterFurball, "furball"),
        _ => new(new(Gift.RewardType.Coin, balance.CoinSupporterCoin), AdsPlacement.CoinSupporter, "coin"),
    };

    /// <summary>Nobody watches a video for fur balls that don't fit.</summary>
    private bool HasRoomForFurballs => furBalls.Value + pet.FurballsToComb + balance.CoinSupporterFurball <= furBalls.GetMax();

    /// <summary>
    /// Bill needs a case of its own, since its gift is of type Coin and would get the plain coin
    /// sign. The other gifts are currencies, for which SignOf does not return null.
    /// </summary>
    private Action<Pen> Sign => CurrentSupportType == SupportType.Bill ? Heaps.CoinPile : GiftLooks.SignOf(Current.Gift)!;

    public static IconButton Build()
    {
        var button = IconButton.Small(nameof(CoinSupporter), Currency.Coin, Language.Id.GiftForVideo, new CoinSupporter());
        button.Add(new Icon(Icons.Ad, 48) { Name = "AdsIcon", Pin = new(1, 0, 2, 0) });
        return button;
    }

    /// <summary>
    /// The round is coupon, candy, fur balls, then coins or a bill by weighted chance, then coupon
    /// again. Fur balls are left out when they don't fit: with 40 held, 5 to comb and 10 offered, a
    /// maximum of 50 sends candy straight on to the draw.
    /// </summary>
    public SupportType GetNextSupportType() => CurrentSupportType switch
    {
        SupportType.Coin or SupportType.Bill => SupportType.BestFriendCoupon,
        SupportType.BestFriendCoupon => SupportType.Candy,
        SupportType.Candy when HasRoomForFurballs => SupportType.Furball,
        _ => (SupportType)random.IndexOfProbabilisticRandom(
            [dispatcher.GetIntValue(TuningKey.CoinSupporterCoinProb), dispatcher.GetIntValue(TuningKey.CoinSupporterBillProb)]),
    };

    /// <summary>
    /// An offer that is hidden by the map, an order or a window is not over; it goes on rotating
    /// and returns with the button.
    /// </summary>
    protected override bool BelongsIn(HudState hud) =>
        isSupporting && !map.IsShowing && hud is { IsOrderInProgress: false, IsWindowOpen: false, IsPhotoMode: false };

    /// <summary>A paper tag that is tied to the basket.</summary>
    private Drawing AmountTag() => new("Amount", 250, 230, PaintTag)
    {
        Pin = new(.5f, 0, 284, 34),
        Rotation = -7,
        Children = [new Label("Number", $"x{Current.Gift.Amount}", 66) { Inset = new(74, 14, 18, 122), Wraps = false, Smallest = 30 }],
    };

    private static void PaintTag(Pen pen, SKRect box)
    {
        // For a box that ends at 230, the paper runs from 112 to 216 and its tip lies at 164,
        // halfway between. The space above is for the cord.
        var (right, top) = (box.Right - 6, box.Bottom - 118);
        var middle = (top + box.Bottom - 14) / 2;
        using var cord = Paths.Curve(false, 44, middle, 16, middle - 22, 22, middle - 54, 46, middle - 74);
        // The wide dark stroke goes first, so that the narrower light one leaves it visible as an
        // outline.
        pen.Line(cord, Tone.Blue.Line(), 10);
        pen.Line(cord, Tone.Blue.Light(.2f), 5);
        using var paper = Paths.Poly(14, 12, middle, 62, top, right, top, right, box.Bottom - 14, 62, box.Bottom - 14);
        pen.Shadow(paper, .3f, 8);
        pen.Shape(paper, Theme.Paper, 4.5f);
        pen.Shape(Paths.Oval(44, middle - 1, 9, 9), Tone.Blue.Light(.2f), 3);
    }

    /// <summary>The offer stays as it is while its dialog is open.</summary>
    protected override void Open()
    {
        // OnAdsReward reads the current offer again after the video, so a rotation in the meantime
        // would give something other than what was shown. EndOffer starts the routine again.
        offers?.Stop();
        dialog.ShowAdsButtonRight(
            new(language.GetTranslatedCoinSupporterDetail(Current.Gift.Amount, CurrentSupportType))
            {
                Title = Language.Id.SupporterTitle.Text(),
                Picture = new Vignette(ParkIllustrations.Present($"{CurrentSupportType}", Sign), AmountTag()),
                Closed = EndOffer,
            },
            new(Language.Id.NotNow.Text(), dialog.Hide, Theme.Close),
            OnAdsReward,
            Current.Placement);
    }

    protected override void Created()
    {
        base.Created();
        Own(startGameSubject.Stream.Subscribe(_ => StartOffers()));
        Own(tutorialDoneSubject.Stream.Where(static done => done == TutorialManager.Sequence.Welcome).Subscribe(_ => StartOffers()));
    }

    private void StartOffers()
    {
        // The first Rotate moves on from here before the button is seen, so the first offer after
        // a start is candy, not the coupon.
        CurrentSupportType = SupportType.BestFriendCoupon;
        StartRoutine(ref offers, Support());
    }

    private IEnumerable<Wait> Support()
    {
        // With the default settings this is 8, 10 or 12 minutes of real time.
        yield return Wait.RealSeconds(random.GetRandomElement(settings.RespawnSec));
        // Rotate follows without a wait, so the button gets its new sign in the same step in which
        // it may appear.
        isSupporting = true;
        Rotate();
        // Has no end of its own; the routine runs until Open stops it or another one takes its
        // place.
        while (true)
        {
            yield return Wait.RealSeconds(settings.RefreshSec);
            Rotate();
            animPreset.PunchScale(Button.Find("Icon"));
        }
    }

    private void Rotate()
    {
        // The type has to change first, since Sign is derived from it.
        CurrentSupportType = GetNextSupportType();
        Button.Sign = Sign;
    }

    private void OnAdsReward(bool isRewarded)
    {
        // A video that was not watched to its reward gives nothing, nor does one that reports
        // after the offer has ended.
        if (!isRewarded || !isSupporting)
            return;
        // The gift flies from the dialog, so its position is taken before the dialog is hidden.
        giftGiver.Give(Current.Gift, dialog.Position, candySound: SoundId.ChristmasCandy);
        analytics.LogAdsEvent($"coin_supporter_{Current.EventName}");
        dialog.Hide();
    }

    private void EndOffer()
    {
        // The type is kept, so the next offer continues the round: after a closed candy offer come
        // fur balls, if they fit.
        isSupporting = false;
        StartRoutine(ref offers, Support());
    }

    private readonly record struct Offer(Gift Gift, string Placement, string EventName);

    public sealed record Settings
    {
        /// <summary>One of these pauses is drawn before each offer.</summary>
        public IReadOnlyList<float> RespawnSec { get; init; } = [480, 600, 720];

        public float RefreshSec { get; init; } = 6;
    }
}
