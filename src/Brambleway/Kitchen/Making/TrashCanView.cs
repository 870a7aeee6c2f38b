using System.Numerics;
using Engine;
using SkiaSharp;
using Vesk.Localize;
using Vesk.UI;
using Vesk.UX;

namespace Brambleway;

/// <summary>Shows how full the trash can is. It stands beside the ice cream from the first cone until the hand-over.</summary>
public sealed class TrashCanView(
    SceneObject container, Picture bin, SceneObject heap, SceneObject lid, Picture tag, Label text, TrashCrumbs crumbs) : Component
{
    private const float CornerOffset = 1.8f;
    private const float HiddenOffset = 5;
    private const float SlideSeconds = .25f;
    private const float OpenLid = 58;

    [Inject] private readonly IceCreamDragger dragger = null!;
    [Inject] private readonly FullScreenXScrollView scrollView = null!;
    [Inject] private readonly KitchenSprites sprites = null!;
    [Inject] private readonly UserHandedUX hands = null!;
    [Inject] private readonly Kitchen.TransitSubject kitchenTransitSubject = null!;
    [Inject] private readonly World.TransitSubject worldTransitSubject = null!;
    [Inject] private readonly ConeStand.ConeSelectedSubject coneSelectedSubject = null!;
    [Inject] private readonly Paw.TakeIceCreamSubject takeIceCreamSubject = null!;
    [Inject] private readonly CreamNozzle.CloseCompleteSubject closeCompleteSubject = null!;
    [Inject] private readonly IceCreamSizeEvaluator sizeEvaluator = null!;
    [Inject("UICamera")] private readonly Camera uiCamera = null!;

    private TrashCan Can => Object.Get<TrashCan>();

    /// <summary>On the side of the player's free hand.</summary>
    private Vector2 Corner
    {
        get
        {
            var half = uiCamera.WindowSight.Width / KitchenLayout.Scale / 2;
            var edge = Math.Clamp(scrollView.OffsetInView - hands.Side * KitchenLayout.EdgeIn(uiCamera), -half, half);
            return new((edge + hands.Side * CornerOffset) * KitchenLayout.Scale, 0);
        }
    }

    /// <summary>Behind the side of a phone's window, or below a wide one.</summary>
    private Vector2 HiddenPlace => Stage.View.WindowShare.X > 1 ? new(0, -HiddenOffset) : new(-hands.Side * HiddenOffset, MakingScene.BinY);

    /// <summary>The heap in a full can keeps the lid ajar.</summary>
    private float ClosedLid => Can.IsFull ? 24 : 0;

    public void UpdateView()
    {
        var isFull = Can.IsFull;
        text.Text = isFull ? Language.Id.TrashFull.Text() : $"{Can.Capacity - Can.RestCapacity}/{Can.Capacity}";
        text.Color = isFull ? Theme.Paper : Theme.Text;
        bin.Sprite = sprites.TrashCan(isFull);
        tag.Sprite = sprites.TrashTag(isFull);
        heap.Active = isFull;
        lid.RotateTo(ClosedLid, .12f);
    }

    /// <summary>The crumbs have the colour of the ice cream.</summary>
    public void Swallow(SKColor? color)
    {
        UpdateView();
        lid.Rotation = OpenLid;
        container.Punch(new Vector2(.14f, -.14f), .45f, swings: 3);
        crumbs.Play(color);
    }

    protected override void Created()
    {
        Own(kitchenTransitSubject.Stream.Subscribe(_ => PutAway()));
        Own(scrollView.OffsetChanged.Subscribe(_ => FollowStation()));
        Own(coneSelectedSubject.Stream.Subscribe(_ => Show()));
        Own(takeIceCreamSubject.Stream.Subscribe(_ => Hide()));
        Own(worldTransitSubject.Stream.Subscribe(_ => Hide()));
        Own(closeCompleteSubject.Stream.Where(_ => sizeEvaluator.HasFailed).Subscribe(_ => Offer()));
        Own(dragger.Contacts.Began.Where(other => other == Object).Subscribe(_ => lid.RotateTo(OpenLid, .15f).By(PopTweens.Curve)));
        Own(dragger.Contacts.Ended.Where(other => other == Object).Subscribe(_ => lid.RotateTo(ClosedLid, .15f)));
    }

    private void Show()
    {
        Object.Get<HitArea>().On = container.Active = true;
        container.MoveTo(new Vector2(0, MakingScene.BinY), SlideSeconds).By(PopTweens.Curve);
        UpdateView();
    }

    private void Hide()
    {
        Object.Get<HitArea>().On = false;
        container.MoveTo(HiddenPlace, SlideSeconds).OnEnd(() => container.Active = false);
    }

    /// <summary>There is one pour for each cone: after a failed one, the can opens for a moment, since only a new cone helps.</summary>
    private void Offer()
    {
        container.Punch(new Vector2(.1f, -.1f), .5f, swings: 3);
        lid.RotateTo(OpenLid, .15f).By(PopTweens.Curve).OnEnd(() => lid.RotateTo(ClosedLid, .15f).After(.7f));
    }

    private void PutAway()
    {
        Object.Get<GOCameraAnchor>().Relation = Corner;
        container.StopTweens();
        container.Position = HiddenPlace;
        container.Scale = Vector2.One;
        Hide();
    }

    /// <summary>It stays beside the ice cream in hand.</summary>
    private void FollowStation()
    {
        var anchor = Object.Get<GOCameraAnchor>();
        Object.Animate("Relation", SlideSeconds, () => anchor.Relation.X, Corner.X, x => anchor.Relation = new(x, 0));
    }
}
