/*
 * Grows the cream from a bed in the cone to as many as twelve floors, and finishes it with a tip.
 * Set gives the parts their flavour; the touch on the cone starts FillCone, which starts floor 0,
 * and each floor starts the next until the pour stops or the last is reached. The tweens of the
 * pour are kept in one list, through which the handle sets their speed and StopGrowing ends them.
 * Reset empties the cone, and MakeTip and EnableCreamCollider do nothing until there is a floor.
 */
using System.Numerics;
using Engine;
using Vesk.Animation;
using Vesk.Event;

namespace Brambleway;

/// <summary>The cream on the cone: floors that stack while the machine pours, and the tip.</summary>
public sealed class Cream(CreamPart[] floors, CreamPart tip, CreamPart coneFilled, CreamOverflow overflow, SceneObject makingPoint) : Component
{
    /// <summary>
    /// GetFloorPosY limits its index by this while IsLastFloor goes by the array, so the array
    /// handed in has to have as many entries.
    /// </summary>
    public const int Floors = 12;

    private const float FloorSeconds = .3f;
    private const float FillSeconds = .2f;
    private const float EmptyFillY = -.838f;

    [Inject] private readonly IceCreamMaker.Settings settings = null!;
    [Inject] private readonly IceCreamScriptableDictionary flavors = null!;
    [Inject] private readonly IceCreamMachine machine = null!;
    [Inject] private readonly AnimationPreset animPreset = null!;
    [Inject] private readonly SoundPlayer soundPlayer = null!;
    [Inject] private readonly KitchenSprites sprites = null!;
    [Inject] private readonly Random random = null!;
    [Inject] private readonly FloorChangeSubject floorChangeSubject = null!;
    [Inject] private readonly CreamNozzle.TouchIceCreamConeSubject touchConeSubject = null!;
    [Inject] private readonly IceCreamMachineHandle.RotateHandleSubject rotateHandleSubject = null!;
    [Inject] private readonly IceCreamMachine.StopExtractSubject stopExtractSubject = null!;

    /// <summary>
    /// The tweens that follow the handle's speed and stop with the pour. The cream does not sink afterwards: its top stays where it
    /// was measured.
    /// </summary>
    private readonly List<Tween> growing = [];

    /// <summary>
    /// The width aimed at for the latest floor; the next one is this times a random factor. With
    /// factors of .9, a width of 3 becomes 2.7 and then 2.43.
    /// </summary>
    private float lastWidth;

    /// <summary>The index of the top floor.</summary>
    public int Floor { get; private set; }

    public SceneObject MakingPointTrans => makingPoint;

    /// <summary>
    /// Goes by floor 0, which StartFloor turns on; a cone with only its bed filled still counts as
    /// empty.
    /// </summary>
    public bool IsEmpty() => !floors[0].Object.Active;

    /// <summary>
    /// With a start of 1 and an interval of .5, floor 3 lies at 2.5, and an index past 11 gets the
    /// height of 11.
    /// </summary>
    public float GetFloorPosY(int floor) =>
        settings.CreamFloorStartY + settings.CreamFloorIntervalY * Math.Clamp(floor, 0, Floors - 1);

    public bool IsLastFloor(int floor) => floor == floors.Length - 1;

    public float GetLastFloorDeltaPosY() => GetFloorPosY(Floor) - settings.CreamFloorStartY;

    /// <summary>A world position, like the next two.</summary>
    public Vector2 GetTopPos() => new(floors[Floor].Bounds.Middle.X, floors[Floor].Bounds.Top);

    /// <summary>A new floor may still be lower than the one before.</summary>
    public float GetTopFloorMaxY() => Floor < 2 ? GetTopPos().Y : MathF.Max(floors[Floor - 1].Bounds.Top, GetTopPos().Y);

    public Vector2 GetMakeTipPos() => GetTopPos() - new Vector2(0, .25f * KitchenLayout.Scale);

    /// <summary>Whether a point of the world lies on the cream, also where that takes no taps.</summary>
    public bool Covers(Vector2 point) => !IsEmpty() && Polygon.Contains(Outline(), Object.FromWorld(point));

    public void Set(IceCreamScriptableDictionary.Key flavor)
    {
        var swirl = flavors.Get(flavor).Swirl;
        foreach (var floor in floors)
            floor.Show(sprites.Coil(swirl), sprites.CoilRim(swirl));
        coneFilled.Show(sprites.Bed(swirl), sprites.CoilRim(swirl));
        tip.Show(sprites.Tip(swirl), sprites.TipRim(swirl));
        overflow.Sprite = sprites.Drip(swirl);
        ClearTipAndFill();
    }

    public void Reset()
    {
        // Has to come first: the list also holds the pause that starts the next floor, which would
        // otherwise go on in the emptied cone.
        StopGrowing();
        Floor = 0;
        foreach (var floor in floors)
        {
            floor.Object.StopTweens();
            floor.Size = Vector2.Zero;
            floor.Object.Active = false;
            floor.Object.Position = new(0, GetFloorPosY(0));
        }
        DisableCreamCollider();
        MakingPointTrans.Position = Vector2.Zero;
        overflow.Reset();
        ClearTipAndFill();
    }

    public void MakeTip()
    {
        if (IsEmpty())
            return;
        // A jelly still running would distort the world bounds from which the tip's place is read,
        // so the scale is put back before.
        Object.StopTweens();
        Object.Scale = tip.Object.Scale = Vector2.One;
        tip.Object.Active = true;
        tip.Object.WorldPosition = GetMakeTipPos();
        animPreset.JellyY(tip.Object, 1.4f, 1);
        var bottom = floors[0].Bounds;
        var inset = .3f * KitchenLayout.Scale;
        overflow.OverflowRandomly(new(bottom.Left + inset, bottom.Bottom), new(bottom.Right - inset, bottom.Top));
        // The taller the stack, the smaller the wobble: a top floor of 5 gives 1.14, 6 to 10 give
        // 1.1, and 11 gives 1.05.
        animPreset.JellyY(Object, Floor switch { < 6 => 1.14f, <= 10 => 1.1f, _ => 1.05f }, .4f);
        soundPlayer.PlayOneShotEffect(SoundId.CreamOverflow);
    }

    public void EnableCreamCollider()
    {
        if (IsEmpty())
            return;
        var area = Object.Get<HitArea>();
        // A snapshot of the outline, so it has to be taken again after the cream has grown; Covers
        // works it out afresh.
        area.Shape = Outline();
        area.On = true;
    }

    public void DisableCreamCollider() => Object.Get<HitArea>().On = false;

    protected override void Created()
    {
        Own(touchConeSubject.Stream.Subscribe(_ => FillCone()));
        Own(rotateHandleSubject.Stream.Subscribe(OnRotateHandle));
        Own(stopExtractSubject.Stream.Subscribe(_ => StopGrowing()));
    }

    private void ClearTipAndFill()
    {
        tip.Object.StopTweens();
        tip.Object.Active = false;
        coneFilled.Object.StopTweens();
        coneFilled.Object.Position = new(0, EmptyFillY);
        coneFilled.Object.Scale = Vector2.Zero;
    }

    private void FillCone()
    {
        growing.Add(coneFilled.Object.MoveYTo(-.2f, FillSeconds));
        // The first floor waits for the bed to be full, and does not start if the pour has ended
        // by then.
        growing.Add(coneFilled.Object.ScaleTo(1, FillSeconds).OnEnd(() =>
        {
            if (machine.IsExtracting)
                StartFloor(0);
        }));
    }

    private void StartFloor(int index)
    {
        Floor = index;
        floorChangeSubject.Publish(index);
        var floor = floors[index];
        var place = floor.Object;
        var width = lastWidth = index == 0 ? settings.CreamWidth : lastWidth * random.Within(settings.NextFloorPutableRate);
        place.Active = true;
        place.Rotation = 0;
        floor.Size = Vector2.Zero;
        place.Position = new(index == 0 ? 0 : random.Within(settings.CreamRandomX), GetFloorPosY(index) + settings.MeltingDeltaY);
        growing.Add(place.MoveYTo(GetFloorPosY(index), 1.4f));
        growing.Add(floor.WidenTo(width, 1.6f));
        growing.Add(floor.RaiseTo(settings.CreamHeight, .8f));
        growing.Add(place.RotateTo(random.Within(settings.CreamRandomEulerAngles), .8f));
        // The next floor starts after .3 seconds at normal speed, while this one needs up to 1.6,
        // so several grow at once. The pause is in the list too, so the handle's speed also sets
        // how soon floors follow.
        if (!IsLastFloor(index))
            growing.Add(Stage.Tweens.Sequence(this).Pause(FloorSeconds).OnEnd(() => StartFloor(index + 1)));
    }

    private void OnRotateHandle(IceCreamMachineHandle.RotateHandleSubject.Event rotation)
    {
        foreach (var tween in growing)
            tween.Speed = rotation.Speed;
    }

    private void StopGrowing()
    {
        growing.ForEach(static tween => tween.Stop());
        growing.Clear();
    }

    /// <summary>Runs around every floor and the tip, so that no topping is put beside the cream.</summary>
    private Vector2[] Outline()
    {
        const float tipHalfWidth = .7f;
        // The right side from bottom to top; it is then mirrored in reverse order, so that the
        // corners run once around the cream. A floor of width 2 gives a half of 1, while one just
        // started counts as .7.
        Vector2[] right =
        [
            new(1, -1.05f),
            new(settings.CreamWidth / 2 - .1f, -.2f),
            .. floors[..(Floor + 1)].Select(floor => new Vector2(MathF.Max(floor.Size.X / 2, tipHalfWidth), floor.Object.Position.Y)),
            new(.4f, Object.FromWorld(GetMakeTipPos()).Y + 1.3f),
        ];
        return [.. right, .. Enumerable.Reverse(right).Select(corner => corner with { X = -corner.X })];
    }

    /// <summary>A floor was started; the payload is its index.</summary>
    public sealed class FloorChangeSubject : Subject<int>;

    /// <summary>A finger came down on the cream.</summary>
    public sealed class FingerDownSubject : Subject<FingerDownSubject.Event>
    {
        public readonly record struct Event;
    }

    /// <summary>The finger that came down on the cream was lifted.</summary>
    public sealed class FingerUpSubject : Subject<FingerUpSubject.Event>
    {
        public readonly record struct Event;
    }
}
