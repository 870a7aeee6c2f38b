using Engine;
using Vesk.Event;
using Vesk.Localize;
using Vesk.Tutorial;
using Vesk.UI;
using Step = Vesk.Tutorial.TutorialManager.Tutorial;

namespace Brambleway;

/// <summary>The guest's paw, which takes the ice cream once in each visit.</summary>
public sealed class Paw : Component, IDragAndDropable
{
    private const float RestY = 2.5f;
    private const float ReachY = 3;
    private const float DesignUnit = KitchenLayout.StationWidth / PlayScene.ScreenWidth;
    private const float Unit = WindowGuest.Unit / DesignUnit;
    private const int ArmOrder = GuestStation.GuestOrder + 1;
    private const int FistOrder = KitchenLayout.ToppingOrder + 60;

    [Inject] private readonly Kitchen kitchen = null!;
    [Inject] private readonly OrderPad orderPad = null!;
    [Inject] private readonly IceCreamMaker maker = null!;
    [Inject] private readonly SoundPlayer soundPlayer = null!;
    [Inject] private readonly TutorialManager tutorialManager = null!;
    [Inject] private readonly TutorialMilestones milestones = null!;
    [Inject] private readonly Toaster toaster = null!;
    [Inject] private readonly Kitchen.TransitSubject kitchenTransitSubject = null!;
    [Inject] private readonly TakeIceCreamSubject takeIceCreamSubject = null!;

    private readonly Picture arm = new() { Order = ArmOrder };
    private readonly Picture fist = new() { Order = FistOrder };
    private readonly HitArea palm = new(KitchenLayout.Box(-1.5f, -2.2f, 1.5f, 1.5f));
    private readonly SceneObject hand = new("Sprite") { Depth = -.1f };

    public bool IsTaking { get; private set; }

    /// <summary>The ice cream is near.</summary>
    public bool IsReaching { get; private set; }

    /// <summary>Where the taken ice cream is held.</summary>
    public SceneObject Grip { get; } = new("Grip") { Position = new(-.4f, 1.35f) };

    /// <summary>The ice cream may be dropped on the guest's face as well; a click counts only on the paw itself.</summary>
    public static SceneObject Build(float x, float y)
    {
        var paw = new Paw();
        paw.hand.Add(new SceneObject("Picture") { Scale = new(DesignUnit), Components = [paw.arm, paw.fist] });
        paw.hand.Add(paw.palm);
        paw.hand.Add(paw.Grip);
        return new(nameof(Paw))
        {
            Position = new(x, y),
            Components = [new HitArea(KitchenLayout.Box(-5.2f, 3.5f, 3, 7.9f)), new Contacts("IceCream"), paw],
            Children = [paw.hand],
        };
    }

    public void DoAction() => TakeIceCream();

    public void TakeIceCream()
    {
        if (IsTaking || !PassesTutorial())
            return;
        IsTaking = true;
        soundPlayer.PlayOneShotEffect(orderPad.Guest.SoundId);
        (fist.On, Object.Get<HitArea>().On) = (true, false);
        hand.StopTweens();
        hand.Position = new(0, RestY);
        hand.MoveXTo(.1f, .4f).By(Easing.InOutSine);
        hand.MoveYTo(-7, .8f).After(.45f).By(Easing.InOutSine).InRealTime();
        takeIceCreamSubject.subject.OnNext(new(orderPad.WildlifeGuest, orderPad.PetGuest));
        maker.IceCreamObject.ScaleTo(.6f, .25f);
        maker.IceCreamObject.RotateTo(17, .4f).By(Easing.InOutSine);
    }

    protected override void Created()
    {
        Own(kitchenTransitSubject.Stream.Subscribe(OnKitchenTransit));
        Own(Object.Get<Contacts>().Began.Subscribe(_ => Reach(true)));
        Own(Object.Get<Contacts>().Ended.Subscribe(_ => Reach(false)));
        Own(palm.Clicked.Where(_ => kitchen.IsRestingAt(Kitchen.GuestRootName)).Subscribe(_ => TakeIceCream()));
    }

    private void OnKitchenTransit(Kitchen.TransitSubject.Event visit)
    {
        (IsTaking, IsReaching, Object.Get<HitArea>().On) = (false, false, true);
        (arm.Sprite, fist.Sprite, fist.On) = (SpriteOf(visit.GuestBreed, false), SpriteOf(visit.GuestBreed, true), false);
        hand.StopTweens();
        (hand.Position, hand.Rotation) = (new(0, RestY), 0);
    }

    private Sprite SpriteOf(BreedScriptableDictionary.Key breed, bool isClosed)
    {
        var sprite = Stage.SpriteCache.Paw(breed, isClosed, Unit, Layer.Interface);
        Stage.SpriteCache.Want(sprite);
        return sprite;
    }

    private void Reach(bool isNear)
    {
        if (IsTaking)
            return;
        IsReaching = isNear;
        hand.MoveYTo(isNear ? ReachY : RestY, .1f);
        hand.RotateTo(isNear ? 14 : 0, .1f);
    }

    private bool PassesTutorial()
    {
        if (!tutorialManager.IsInSequenceProgress(TutorialManager.Sequence.Welcome))
            return true;
        Language.Id? refusal = tutorialManager.CurrentTutorial switch
        {
            Step.DragIceCreamToPaw => null,
            Step.ClickSprinkleDrawer or Step.AddSprinkleToCone => Language.Id.AddSprinklesOrderAmount,
            Step.ClickDogSnackDrawer or Step.AddDogSnackToCone => Language.Id.AddDogSnackOrderAmount,
            _ => Language.Id.MakeIceCreamAccordingToOrder,
        };
        if (refusal is { } word)
            toaster.ToastNegative(word.Text());
        else
            milestones.Pass(Step.DragIceCreamToPaw, "done_tutorial_give_ice_cream_to_animal");
        return refusal == null;
    }

    /// <summary>The paw has taken the ice cream.</summary>
    public sealed class TakeIceCreamSubject : Subject<TakeIceCreamSubject.Event>
    {
        public readonly record struct Event(Wildlife? WildlifeGuest, PetGameObject? PetGuest);
    }
}
