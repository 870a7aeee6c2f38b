using System.Numerics;
using Art;
using Engine;
using Vesk.Analysis;
using Vesk.Localize;
using Vesk.Third;
using Vesk.Tutorial;
using Vesk.UI;
using Vesk.UX;

namespace Brambleway;

/// <summary>Takes failed ice creams until it is full; coins or an advertisement empty it.</summary>
public sealed partial class TrashCan : UpdatableUIView, IDragAndDropable
{
    private const float CornerOffset = 1.8f;
    private const float HiddenOffset = 5;
    private const float SlideSeconds = .25f;
    private const float OpenLid = 58;

    [Inject] private readonly IceCreamMaker maker = null!;
    [Inject] private readonly IceCreamDragger dragger = null!;
    [Inject] private readonly IceCreamMachine machine = null!;
    [Inject] private readonly Paw paw = null!;
    [Inject] private readonly FullScreenXScrollView stations = null!;
    [Inject] private readonly KitchenSprites sprites = null!;
    [Inject] private readonly CoinPersistence coins = null!;
    [Inject] private readonly UserHandedUX handedness = null!;
    [Inject] private readonly DoubleRewardAdsOptionDialog clearDialog = null!;
    [Inject] private readonly Toaster toaster = null!;
    [Inject] private readonly SoundPlayer soundPlayer = null!;
    [Inject] private readonly TutorialManager tutorialManager = null!;
    [Inject] private readonly Analytics analytics = null!;
    [Inject] private readonly PutTrashSubject putTrashSubject = null!;
    [Inject] private readonly Kitchen.TransitSubject kitchenTransitSubject = null!;
    [Inject] private readonly World.TransitSubject worldTransitSubject = null!;
    [Inject] private readonly ConeStand.ConeSelectedSubject coneSelectedSubject = null!;
    [Inject] private readonly Ads.NoAdsChangeSubject noAdsChangeSubject = null!;
    [Inject] private readonly Paw.TakeIceCreamSubject takeIceCreamSubject = null!;

    [Inject("UICamera")] private readonly Camera uiCamera = null!;

    private SceneObject container = null!;
    private SceneObject lid = null!;
    private float hiddenX = -HiddenOffset;

    public TrashCan() => UpdateOnStart = UpdateOnEnable = false;

    private bool IsFull => RestCapacity <= 0;

    /// <summary>Behind the side of a phone's window, or below a wide one.</summary>
    private Vector2 HiddenPlace => Stage.View.WindowShare.X > 1 ? new(0, -HiddenOffset) : new(hiddenX, MakingScene.BinY);

    /// <summary>The heap in a full can keeps the lid ajar.</summary>
    private float ClosedLid => IsFull ? 24 : 0;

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

    public void Show()
    {
        Object.Get<HitArea>().On = container.Active = true;
        container.MoveTo(new Vector2(0, MakingScene.BinY), SlideSeconds).By(PopTweens.Curve);
        UpdateView();
    }

    public void Hide()
    {
        Object.Get<HitArea>().On = false;
        container.MoveTo(HiddenPlace, SlideSeconds).OnEnd(() => container.Active = false);
    }

    public override void UpdateView()
    {
        var text = (Label)container.Find("FillText/Text");
        text.Text = IsFull ? Language.Id.TrashFull.Text() : $"{Capacity - RestCapacity}/{Capacity}";
        text.Color = IsFull ? Theme.Paper : Theme.Text;
        container.Find("Can").Get<Picture>().Sprite = sprites.TrashCan(IsFull);
        container.Find("FillBG").Get<Picture>().Sprite = sprites.TrashTag(IsFull);
        container.Find("EmptyTrash").Active = IsFull;
        lid.RotateTo(ClosedLid, .12f);
        base.UpdateView();
    }

    protected override void Created()
    {
        container = Object.Find("Container");
        lid = container.Find("Lid");
        Object.Get<GOButton>().OnClick += _ => PutTrashByClick();
        Own(kitchenTransitSubject.Stream.DelayFrame(10).Subscribe(_ => ApplyHandedness()));
        Own(stations.OffsetChanged.Subscribe(_ => FollowStation()));
        Own(coneSelectedSubject.Stream.Subscribe(_ => Show()));
        Own(takeIceCreamSubject.Stream.Subscribe(_ => Hide()));
        Own(noAdsChangeSubject.Stream.Subscribe(_ => UpdateView()));
        Own(worldTransitSubject.Stream.Subscribe(_ => Hide()));
        Own(dragger.Contacts.Began.Where(other => other == Object).Subscribe(_ => lid.RotateTo(OpenLid, .15f).By(PopTweens.Curve)));
        Own(dragger.Contacts.Ended.Where(other => other == Object).Subscribe(_ => lid.RotateTo(ClosedLid, .15f)));
    }

    /// <summary>The can stands on the side of the free hand.</summary>
    private void ApplyHandedness()
    {
        var side = handedness.CurrentMode == UserHandedUX.Mode.LeftHand ? 1 : -1;
        var anchor = Object.Get<GOCameraAnchor>();
        anchor.Relation = CornerAt(side);
        hiddenX = side * HiddenOffset;
        container.StopTweens();
        container.Position = HiddenPlace;
        container.Scale = Vector2.One;
        Hide();
    }

    private Vector2 CornerAt(float side) =>
        new((stations.OffsetInView + side * (KitchenLayout.EdgeIn(uiCamera) - CornerOffset)) * KitchenLayout.Scale, 0);

    /// <summary>It stays beside the ice cream in hand.</summary>
    private void FollowStation()
    {
        var anchor = Object.Get<GOCameraAnchor>();
        Object.Animate(
            "Relation", SlideSeconds, () => anchor.Relation.X, CornerAt(MathF.Sign(hiddenX)).X, x => anchor.Relation = new(x, 0));
    }

    private void PutTrash()
    {
        if (tutorialManager.IsInSequenceProgress(TutorialManager.Sequence.Welcome))
        {
            PutTrashInTutorial();
        }
        else if (IsFull)
        {
            OfferToClear();
        }
        else if (maker.IsThrowableToTrashCan())
        {
            RestCapacity--;
            Swallow();
            putTrashSubject.Publish(new());
        }
    }

    private void PutTrashInTutorial()
    {
        if (maker.IsThrowableToTrashCan())
            analytics.LogEvent("tutorial_use_trash_can", 1);
        Swallow();
        putTrashSubject.Publish(new());
    }

    private void Swallow()
    {
        UpdateView();
        lid.Rotation = OpenLid;
        container.Punch(new Vector2(.14f, -.14f), .45f, swings: 3);
        Object.Get<TrashCrumbs>().Play(maker.MakingIceCreamInfo?.Color);
    }

    private void OfferToClear() => clearDialog.ShowAdsButtonLeft(
        new Icon(TrashBin.FullSign, 250),
        Language.Id.EmptyTrashCanQuestion.Text(),
        new($"{settings.ClearPrice}", ClearForCoins, Theme.Pay, Currency.Coin),
        isRewarded =>
        {
            if (isRewarded)
                OnCleared();
        },
        AdsPlacement.ClearTrashcan);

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
        UpdateView();
        toaster.ToastPositive(Language.Id.EmptyTrashCan.Text());
        clearDialog.Hide();
    }
}
