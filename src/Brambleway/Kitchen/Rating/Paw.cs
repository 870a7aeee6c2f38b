using System.Numerics;
using Art;
using Engine;
using Vesk.Event;
using Vesk.Localize;
using Vesk.UI;

namespace Brambleway;

/// <summary>The guest's paw, which takes the ice cream once in each visit.</summary>
public sealed class Paw : Component, IDragAndDropable
{
    private static readonly Vector2 Rest = new(0, 2.5f);
    private static readonly Vector2 Reaching = new(.25f, 3);

    [Inject] private readonly Stations stations = null!;
    [Inject] private readonly OrderPad orderPad = null!;
    [Inject] private readonly IceCreamMaker maker = null!;
    [Inject] private readonly GuestFigure guest = null!;
    [Inject] private readonly SoundPlayer soundPlayer = null!;
    [Inject] private readonly TutorialRules tutorialRules = null!;
    [Inject] private readonly DoubleOptionDialog dialog = null!;
    [Inject] private readonly Language language = null!;
    [Inject] private readonly Kitchen.TransitSubject kitchenTransitSubject = null!;
    [Inject] private readonly TakeIceCreamSubject takeIceCreamSubject = null!;

    private readonly HitArea palm = new(KitchenLayout.Box(-2, -3, 1.5f, 1.5f));
    private readonly SceneObject hand = new("Sprite") { Depth = -.1f };

    /// <summary>The serving window with the guest in it and its table, behind all that stands there.</summary>
    private readonly HitArea window = new([new(-7, 10), new(3.1f, 10), new(4.6f, -11), new(-8.5f, -11)]);

    public bool IsTaking { get; private set; }

    /// <summary>Only the paw itself takes a cone that still lacks its cream, or nothing at all.</summary>
    private bool IsOffered => maker.MakingCone != null && (maker.MakingIceCream != null || orderPad.Cream == null);

    /// <summary>The ice cream is near.</summary>
    public bool IsReaching { get; private set; }

    /// <summary>Where the guest's palm is, in the world.</summary>
    public Vector2 PalmPosition => hand.WorldPosition;

    /// <summary>Where the taken ice cream is held.</summary>
    public SceneObject Grip { get; } = new("Grip") { Position = new(.2f, 1.6f) };

    /// <summary>The ice cream may be dropped on the guest's face as well.</summary>
    public static SceneObject Build(float x, float y)
    {
        var paw = new Paw();
        paw.hand.Add(paw.palm);
        paw.hand.Add(paw.Grip);
        return new(nameof(Paw))
        {
            Position = new(x, y),
            Components = [new HitArea(KitchenLayout.Box(-5.2f, 2.9f, 3, 7.3f)), new Contacts("IceCream"), paw],
            Children = [paw.hand, new("GuestWindow") { Depth = .2f, Components = [paw.window] }],
        };
    }

    public void DoAction() => TakeIceCream();

    public void TakeIceCream()
    {
        if (IsTaking || tutorialRules.Refuse(TutorialRules.Deed.HandOverIceCream))
            return;
        IsTaking = true;
        soundPlayer.PlayOneShotEffect(orderPad.Breed.SoundId);
        Object.Get<HitArea>().On = false;
        hand.StopTweens();
        hand.Position = Rest;
        hand.MoveXTo(.55f, .3f).By(Easing.InOutSine);
        hand.MoveYTo(-7, .8f).After(.45f).By(Easing.InOutSine).InRealTime();
        takeIceCreamSubject.Publish(new(orderPad.Guest));
        maker.IceCreamObject.ScaleTo(.6f, .25f);
        maker.IceCreamObject.RotateTo(2, .4f).By(Easing.InOutSine);
    }

    protected override void Created()
    {
        Own(kitchenTransitSubject.Stream.Subscribe(_ => OnKitchenTransit()));
        Own(Object.Get<Contacts>().Began.Subscribe(_ => Reach(true)));
        Own(Object.Get<Contacts>().Ended.Subscribe(_ => Reach(false)));
        palm.ClickableWhen = () => !IsTaking;
        Object.Get<HitArea>().ClickableWhen = window.ClickableWhen = () => !IsTaking && (IsOffered || stations.CanSwitchByClick(Station.Guest));
        Own(palm.Clicked.Where(_ => !stations.HasMovedUnderPointer).Subscribe(_ => OnClick()));
        Own(Observable.Merge(Object.Get<HitArea>().Clicked, window.Clicked).Where(_ => !stations.HasMovedUnderPointer)
            .Subscribe(_ => OnGuestClick()));
    }

    /// <summary>A click from another station with empty hands is more likely meant for the guest than as an answer to its order.</summary>
    private void OnClick()
    {
        var isMeant = maker.MakingCone != null || stations.InUse == Station.Guest;
        if (!stations.SwitchByClick(Station.Guest) || !isMeant || !stations.IsRestingAt(Station.Guest))
            Beckon();
        else if (IsOffered)
            TakeIceCream();
        else if (!tutorialRules.Refuse(TutorialRules.Deed.HandOverIceCream))
            AskToEndOrder();
    }

    /// <summary>The raised paw looks as if it wanted a high five.</summary>
    private void AskToEndOrder() => dialog.Ask(
        new(language.Compose(Language.Id.LetGuestGo, orderPad.GuestName))
        {
            Picture = new Portrait(new(guest.Actor.Figure, Pose.Beg) { Costumes = [.. guest.Actor.Costumes] }, 250),
        },
        new(Language.Id.Yes.Text(), EndOrder, Theme.Close),
        new(Language.Id.No.Text(), dialog.Hide, Theme.Pay));

    private void EndOrder()
    {
        dialog.Hide();
        TakeIceCream();
    }

    /// <summary>Answers a click that has only led to the guest: the next one counts.</summary>
    private void Beckon()
    {
        hand.StopTweens();
        hand.MoveTo(Reaching, .1f).OnEnd(() => hand.MoveTo(IsReaching ? Reaching : Rest, .2f));
    }

    private void OnGuestClick()
    {
        if (IsOffered)
            OnClick();
        else
            stations.SwitchByClick(Station.Guest);
    }

    private void OnKitchenTransit()
    {
        IsTaking = false;
        IsReaching = false;
        Object.Get<HitArea>().On = true;
        hand.StopTweens();
        hand.Position = Rest;
    }

    private void Reach(bool isNear)
    {
        if (IsTaking)
            return;
        IsReaching = isNear;
        hand.MoveTo(isNear ? Reaching : Rest, .1f);
    }

    /// <summary>The paw has taken the ice cream.</summary>
    public sealed class TakeIceCreamSubject : Subject<TakeIceCreamSubject.Event>
    {
        public readonly record struct Event(IGuest Guest);
    }
}
