using System.Numerics;
using Art;
using Engine;
using Vesk.Event;
using Vesk.Localize;
using Vesk.Scheduler;
using Vesk.Third;
using Vesk.UI;

namespace Brambleway;

/// <summary>
/// Sells one thing on a <see cref="ShopCard"/>. A subclass describes the goods and grants them; this class takes the
/// payment, shows the state on the button and says when there is no more to buy. A row with an <see cref="UnlockLevel"/> is
/// locked until that user level, and shows a dot when it is reached.
/// </summary>
public abstract class ShopRow : UpdatableUIView
{
    /// <summary>A click that comes so soon after new goods was meant for the old ones.</summary>
    public const float RestockSeconds = .4f;

    private readonly Payment payment;

    [Inject] private readonly Ads ads = null!;
    [Inject] private readonly ItemStores stores = null!;
    [Inject] private readonly Toaster toaster = null!;
    [Inject] private readonly SoundPlayer soundPlayer = null!;
    [Inject] private readonly Language language = null!;
    [Inject] private readonly Language.SelectedLanguageChangeSubject languageChangeSubject = null!;
    [Inject] private readonly SoldSubject soldSubject = null!;
    [Inject] private readonly User.LevelPersistence userLevel = null!;
    [Inject] private readonly Shop shop = null!;
    [Inject] private readonly TutorialRules tutorialRules = null!;

    private Enum? shown;
    private double restockTime = double.NegativeInfinity;
    private int restSeconds;
    private bool hasSign;

    protected ShopRow(string name, Payment payment, ShopCard card)
    {
        this.payment = payment;
        Card = card;
        card.Name = name;
        card.Button = payment.BuildButton(
            () => !HasJustRestocked && !tutorialRules.Refuse(TutorialRules.Deed.BuyOtherGoods) && MayBuy(), Deliver);
        card.Add(this);
        OwnedMark = new() { Inset = 0, Words = Language.Id.ShopOwned.Text() };
        card.Buttons.Add(OwnedMark);
    }

    public ShopCard Card { get; }

    public PaymentMethod Method => payment.Method;

    public virtual RowState State => userLevel.Value < UnlockLevel ? RowState.Locked : RowState.Open;

    /// <summary>With the discount; 0 for videos and store products.</summary>
    public virtual int Price => 0;

    /// <summary>Null unless the row is paid in a currency.</summary>
    protected Purchaser? Purchaser => payment.Currency;

    protected AdsPurchaser? AdsPurchaser => payment.Ads;

    protected Toaster Toaster => toaster;

    protected SoundPlayer SoundPlayer => soundPlayer;

    protected Language Language => language;

    /// <summary>Not above 0 if it is never locked.</summary>
    protected virtual int UnlockLevel => 0;

    /// <summary>While true, the button shows the countdown of the timer given to <see cref="Follow"/>.</summary>
    protected virtual bool IsWaiting => payment.Cooldown?.IsRunning() == true;

    protected OwnedMark OwnedMark { get; }

    /// <summary>A row that is sold out because the player has the goods keeps its button, unseen below the mark, and answers taps.</summary>
    protected virtual bool IsYours => State == RowState.Owned;

    private bool HasJustRestocked => Stage.Clocks.Real.Seconds - restockTime < RestockSeconds;

    public sealed override void UpdateView()
    {
        var state = State;
        Card.IsFaded = state == RowState.SoldOut && !IsYours;
        Card.IsLocked = state == RowState.Locked;
        Card.Button.Active = state != RowState.Owned;
        OwnedMark.Active = IsYours;
        Card.Button.Opacity = IsYours ? 0 : 1;
        ShowButton(state);
        Describe();
    }

    /// <summary>Writes name, picture and marks on the card.</summary>
    protected abstract void Describe();

    /// <summary>Whether the card still lacks the picture of these goods, which the caller then draws.</summary>
    protected bool IsNew(Enum goods)
    {
        if (goods.Equals(shown))
            return false;
        if (shown != null)
            restockTime = Stage.Clocks.Real.Seconds;
        shown = goods;
        return true;
    }

    protected abstract void OnPaymentSuccess();

    /// <summary>Runs before any payment; a row that returns false tells the player why.</summary>
    protected virtual bool MayBuy() => true;

    protected virtual void RefuseSoldOut() => Refuse(Language.Id.NoMoreLeft);

    protected virtual void RefuseTopLevel()
    {
        toaster.ToastPositive(Language.Id.AlreadyMaxLevel.Text());
        soundPlayer.PlayOneShotEffect(SoundId.Negative);
    }

    protected void Refuse(Language.Id reason)
    {
        toaster.ToastNegative(reason.Text());
        soundPlayer.PlayOneShotEffect(SoundId.Negative);
    }

    protected void Follow(MemorableTimer timer)
    {
        Own(timer.OnChangeTotalSeconds.Subscribe(ShowRest));
        Own(timer.OnComplete.Subscribe(_ => UpdateView()));
    }

    protected override void Created()
    {
        Own(languageChangeSubject.Stream.Where(_ => IsEnabled).Subscribe(_ => UpdateView()));
        Own(soldSubject.Stream.Subscribe(_ => UpdateView()));
        Own(Stage.View.Resized.Where(_ => IsEnabled).Subscribe(_ => ShowButton(State)));
        if (UnlockLevel > 0)
            AnnounceUnlocking();
        if (payment.Cooldown is not { } cooldown)
            return;
        Object.KeepRunningWhileClosed(cooldown);
        Follow(cooldown);
    }

    protected override void LateUpdated(float seconds) => Card.Button.FitContent(hasSign);

    private void AnnounceUnlocking()
    {
        var dot = new BramblewayNotificationDot { IsLeafDot = true, HideOnDiscover = true, Parent = shop.TabOf(Card).Dot };
        Card.Add(dot);
        Own(userLevel.ValueChangeAsObservable.Subscribe(change =>
        {
            if (change.To == UnlockLevel)
                dot.Show();
            UpdateView();
        }));
    }

    private void Deliver()
    {
        if (payment.Cooldown is { Time: > 0 } cooldown && !ads.IsDailyAdsSkipable())
            cooldown.ResetAndStart();
        var place = Card.WorldArea.Middle;
        OnPaymentSuccess();
        Card.Celebrate();
        soldSubject.Publish(new());
        ReturnTo(place);

        // The other purchasers save the payment with the goods.
        if (payment.Ads != null)
            stores.Save();
    }

    /// <summary>
    /// A purchase may take another offer out of the list, such as the combo: the list scrolls so that what was bought stays where it was.
    /// </summary>
    private void ReturnTo(Vector2 place)
    {
        if (Card.GetAbove<Scroller>() is not { Object: Element list } scroller)
            return;
        var moved = list.FromWorld(Card.WorldArea.Middle).Y - list.FromWorld(place).Y;
        if (MathF.Abs(moved) > 1)
            scroller.GoTo(scroller.Offset - moved, atOnce: true);
    }

    private void ShowButton(RowState state)
    {
        var button = Card.Button;
        var isOpen = state == RowState.Open && !IsWaiting;
        button.IsInteractable = isOpen;
        button.ClickedWhileOff = state switch
        {
            RowState.SoldOut => RefuseSoldOut,
            RowState.TopLevel => RefuseTopLevel,
            _ => null,
        };
        button.OffColor = state == RowState.Locked ? Theme.LevelChip : Theme.Off;
        Purchaser?.Price = Price;
        button.TryGet<IAPPriceTextLocalizer>()?.ApplySpec();
        var adsButton = button.TryGet<AdsButton>();
        if (adsButton != null)
        {
            button.Sign = Icons.Ad;
            button.Words = Language.Id.WatchAd.Text();
        }
        var isSmall = state == RowState.Locked || adsButton != null;
        button.TextSize = isSmall ? FontSize.Small : FontSize.Body + 2;
        if (ReasonOnButton(state) is var (sign, words))
        {
            button.Sign = sign;
            button.Words = words;
        }

        // Its padlock is on the picture, so that the words have room on one line.
        hasSign = state != RowState.Locked;
        button.ShowsSign = hasSign;
        adsButton?.IsLock = !isOpen;
        adsButton?.UpdateView();
    }

    private (Action<Pen> Sign, string Words)? ReasonOnButton(RowState state) => state switch
    {
        RowState.Locked => (Icons.Lock, $"{Language.Id.UnlockLevel.Text()} {UnlockLevel}"),
        RowState.TopLevel => (Icons.Crown, Language.Id.MaxLevel.Text()),
        RowState.Open or RowState.SoldOut when IsWaiting => (Icons.Clock, Countdown.Format(restSeconds)),
        _ => null,
    };

    private void ShowRest(int seconds)
    {
        restSeconds = seconds;
        if (IsEnabled)
            ShowButton(State);
    }

    /// <summary>A purchase may change other rows, too: a membership their prices, the combo what is owned.</summary>
    public sealed class SoldSubject : Subject<SoldSubject.Event>
    {
        public readonly record struct Event;
    }
}
