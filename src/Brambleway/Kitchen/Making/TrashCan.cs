using Art;
using Engine;
using Vesk.Analysis;
using Vesk.Event;
using Vesk.Localize;
using Vesk.Persistence;
using Vesk.Third;
using Vesk.Tutorial;
using Vesk.UI;

namespace Brambleway;

/// <summary>Takes failed ice creams until it is full; coins or an advertisement empty it.</summary>
public sealed class TrashCan : Component, IDragAndDropable
{
    private const string RestKey = "TrashCanRest";

    /// <summary>A second click within this time is half of a double click.</summary>
    private const float DoubleClickSeconds = .5f;

    [Inject] private readonly Settings settings = null!;
    [Inject] private readonly LevelPersistence level = null!;
    [Inject] private readonly Preferences preferences = null!;
    [Inject] private readonly IceCreamMaker maker = null!;
    [Inject] private readonly IceCreamMachine machine = null!;
    [Inject] private readonly Paw paw = null!;
    [Inject] private readonly CoinPersistence coins = null!;
    [Inject] private readonly MainCoinStatusBarView coinView = null!;
    [Inject] private readonly DoubleRewardAdsOptionDialog clearDialog = null!;
    [Inject] private readonly Toaster toaster = null!;
    [Inject] private readonly SoundPlayer soundPlayer = null!;
    [Inject] private readonly TutorialManager tutorialManager = null!;
    [Inject] private readonly Analytics analytics = null!;
    [Inject] private readonly PutTrashSubject putTrashSubject = null!;

    private double thrownAt = double.NegativeInfinity;

    public int Capacity => CalculateCapacity(level.Value);

    /// <summary>Throws that are left. The first read stores the capacity, so that an upgrade does not fill it up.</summary>
    public int RestCapacity
    {
        get
        {
            if (!preferences.Has(RestKey))
                preferences.Set(RestKey, Capacity);
            return preferences.Get(RestKey, Capacity);
        }
        set => preferences.Set(RestKey, Math.Clamp(value, 0, Capacity));
    }

    public bool IsFull => RestCapacity <= 0;

    private TrashCanView View => Object.Get<TrashCanView>();

    public int CalculateCapacity(int level) => settings.StartCapacity + level * settings.CapacityPerLevel;

    public void ClearTrashCan() => RestCapacity = Capacity;

    public void PutTrashByClick()
    {
        if (!machine.IsExtracting && !paw.IsTaking)
            PutTrash();
    }

    public void PutTrashByDrag()
    {
        if (maker.IsThrowableToTrashCan())
            PutTrashByClick();
    }

    public void DoAction() => PutTrashByDrag();

    protected override void Created()
    {
        var area = Object.Get<HitArea>();
        area.ClickableWhen = () => IsFull || maker.IsThrowableToTrashCan();

        // Not its clicks: the can may slide to the next station while the button of the mouse is down.
        Own(area.Released.Where(static at => !at.Finger.HasMoved && !at.Finger.IsCancelled).Subscribe(_ => PutTrashByClick()));
    }

    private void PutTrash()
    {
        if (tutorialManager.IsInSequenceProgress(TutorialManager.Sequence.Welcome))
        {
            if (maker.IsThrowableToTrashCan())
                analytics.LogEvent("tutorial_use_trash_can");
            Swallow();
        }
        else if (IsFull)
        {
            if (Stage.Clocks.Real.Seconds - thrownAt > DoubleClickSeconds)
                OfferToClear();
        }
        else if (maker.IsThrowableToTrashCan())
        {
            RestCapacity--;
            thrownAt = Stage.Clocks.Real.Seconds;
            Swallow();
        }
    }

    private void Swallow()
    {
        View.Swallow(maker.MakingIceCreamInfo?.Color);
        putTrashSubject.Publish(new());
    }

    private void OfferToClear()
    {
        var isAffordable = coins.IsEnough(settings.ClearPrice);

        // The price of the order is in the purse already, but can't be spent yet.
        if (!isAffordable)
            coinView.EndAhead();
        clearDialog.ShowAdsButtonLeft(
            new(Language.Id.EmptyTrashCanQuestion.Text())
            {
                Title = Language.Id.TrashCan.Text(),
                Picture = new Icon(TrashBin.FullSign, 250),
            },
            new($"{settings.ClearPrice}", ClearForCoins, Theme.Pay, Currency.Coin, IsUnaffordable: !isAffordable)
            {
                Verb = Language.Id.EmptyTrash.Text(),
            },
            isRewarded =>
            {
                if (isRewarded)
                    OnCleared();
            },
            AdsPlacement.ClearTrashcan);
    }

    private void ClearForCoins()
    {
        // A second click may come while the dialog closes.
        if (!IsFull)
            return;
        if (!coins.IsEnough(settings.ClearPrice))
        {
            toaster.ToastNotEnoughCoin();
            return;
        }
        coins.SubstractValue(settings.ClearPrice);
        OnCleared();
    }

    private void OnCleared()
    {
        ClearTrashCan();
        soundPlayer.PlayOneShotEffect(SoundId.TrashClear);
        View.UpdateView();
        toaster.ToastPositive(Language.Id.EmptyTrashCan.Text());
        clearDialog.Hide();
    }

    public sealed record Settings
    {
        public int StartCapacity { get; init; } = 2;

        public int CapacityPerLevel { get; init; } = 1;

        /// <summary>Coins for the next level, by the current level minus 1.</summary>
        public IReadOnlyList<int> Prices { get; init; } = [150, 300, 600, 1000];

        public int MaxLevel { get; init; } = 5;

        /// <summary>Coins to empty the can.</summary>
        public int ClearPrice { get; init; } = 30;
    }

    public sealed class LevelPersistence(Settings settings) : IntPersistence("TrashCanLevel", 1, min: 1, max: settings.MaxLevel);

    /// <summary>The ice cream was thrown away.</summary>
    public sealed class PutTrashSubject : Subject<PutTrashSubject.Event>
    {
        public readonly record struct Event;
    }
}
