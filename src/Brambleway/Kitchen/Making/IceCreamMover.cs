using System.Numerics;
using Engine;
using Vesk.Animation;
using Vesk.UI;
using Vesk.Util;

namespace Brambleway;

/// <summary>Moves the ice cream between the player's hand and the guest's paw, and along to the station that is in use.</summary>
public sealed class IceCreamMover(SceneObject iceCream, SceneObject body) : Component
{
    /// <summary>How long the ice cream takes into the machine or the guest's paw.</summary>
    public const float CatchSeconds = .2f;

    [Inject] private readonly IceCreamMaker maker = null!;
    [Inject] private readonly IceCreamMaker.Settings settings = null!;
    [Inject] private readonly AnimationPreset.Settings animPresetSettings = null!;
    [Inject] private readonly Cream cream = null!;
    [Inject] private readonly IceCreamMachineHolder holder = null!;
    [Inject] private readonly Paw paw = null!;
    [Inject] private readonly ToppingTaps toppingTaps = null!;
    [Inject] private readonly NextStation nextStation = null!;
    [Inject] private readonly FullScreenXScrollView scrollView = null!;
    [Inject] private readonly Kitchen.ScrollViewSnapStartSubject snapStartSubject = null!;
    [Inject] private readonly Kitchen.ScrollViewSnapCompleteSubject snapCompleteSubject = null!;
    [Inject] private readonly Paw.TakeIceCreamSubject takeIceCreamSubject = null!;

    private readonly IceCreamDragger dragger = iceCream.Get<IceCreamDragger>();
    private readonly Follower pawFollower = iceCream.Get<Follower>();

    /// <summary>Whether it is still on its way into the player's hand, from the cone stand or the machine.</summary>
    public bool IsComing { get; private set; }

    /// <summary>Back to the player's hand at once, for a new ice cream.</summary>
    public void Reset()
    {
        Object.Position = new(scrollView.OffsetInView, 0);
        pawFollower.On = IsComing = false;
        MoveIceCreamToReadyPos(seconds: 0).Complete();
        iceCream.Scale = Vector2.One;
        iceCream.Rotation = 0;
        body.StopTweens();
        body.Scale = Vector2.One;
        body.Position = Vector2.Zero;
    }

    /// <summary>The player's hand brings a new cone from below.</summary>
    public void BringCone()
    {
        iceCream.Position = iceCream.Position with { Y = settings.IceCreamLocalPos.Y + 1.5f };
        IsComing = true;
        MoveIceCreamToReadyPos();
    }

    /// <summary>The machine has let go of the ice cream.</summary>
    public void BringBack(Sequence way)
    {
        IsComing = true;
        way.OnEnd(HandOver);
    }

    public Tween MoveIceCreamToReadyPos(float? seconds = null) => MoveTo(settings.IceCreamLocalPos, seconds);

    /// <summary>A taller cream sits lower.</summary>
    public Tween MoveIceCreamToToppingDrawerReadyPos(float? seconds = null) =>
        MoveTo(settings.IceCreamLocalPos - new Vector2(0, .45f * settings.CreamHeight * cream.Floor), seconds);

    /// <summary>The pictures fly in from a point of the world; the ice cream itself is already in its place.</summary>
    public void GlideFrom(Vector2 point, float seconds, float scale = 1)
    {
        body.WorldPosition = point;
        body.Scale = new(scale);
        body.MoveTo(Vector2.Zero, seconds).By(Easing.OutCubic);
        body.ScaleTo(1, seconds).By(PopTweens.Curve);
    }

    protected override void Created()
    {
        Own(scrollView.Fitted.Subscribe(_ => Object.Position = new(scrollView.OffsetInView, 0)));
        Own(snapStartSubject.Stream.Subscribe(_ => OnSnapStart()));
        Own(snapCompleteSubject.Stream.Subscribe(OnArrival));
        Own(takeIceCreamSubject.Stream.Subscribe(_ => OnPawTake()));
    }

    /// <summary>The player can take it, and sees what it needs next.</summary>
    private void HandOver()
    {
        IsComing = false;
        dragger.IsDraggable = true;
        nextStation.GoOn();
    }

    /// <summary>A click may replace the way into the hand by another one.</summary>
    private Tween MoveTo(Vector2 place, float? seconds)
    {
        iceCream.StopTweens();

        // A wobble may have been cut off.
        iceCream.Scale = Vector2.One;
        var move = iceCream.MoveTo(place, seconds ?? animPresetSettings.Duration);
        return IsComing ? move.OnEnd(HandOver) : move;
    }

    /// <summary>The player's hand goes along to another station of a wide window.</summary>
    private void OnSnapStart()
    {
        dragger.IsDraggable = false;
        var way = new Vector2(scrollView.OffsetInView - Object.Position.X, 0);
        if (way == Vector2.Zero)
            return;
        Object.Position += way;
        iceCream.Position -= way;
        MoveIceCreamToReadyPos(maker.MakingCone == null ? 0 : null);
    }

    private void OnArrival(Station station)
    {
        // A glide that ends while the paw, the holder or a finger has the ice cream must not take it back.
        if (pawFollower.On || holder.IsHolding || dragger.IsDragged)
            return;
        var isAtDrawers = station == Station.ToppingDrawers;
        toppingTaps.OnArrival(isAtDrawers);
        if (isAtDrawers)
            MoveIceCreamToToppingDrawerReadyPos();
        else if (!IsComing)
            MoveIceCreamToReadyPos();
        dragger.IsDraggable = maker.MakingCone != null;
    }

    private void OnPawTake()
    {
        var from = body.WorldPosition;
        iceCream.StopTweens();
        iceCream.WorldPosition = paw.Grip.WorldPosition;
        GlideFrom(from, CatchSeconds);
        pawFollower.Target = paw.Grip;
        pawFollower.On = true;
        dragger.IsDraggable = false;
    }
}
