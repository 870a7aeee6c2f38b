using System.Numerics;
using Engine;
using Vesk.Event;
using Vesk.Isometric;
using Vesk.Touch;
using static Brambleway.Press.Clicking;
using static Brambleway.Press.Dragging;

namespace Brambleway;

/// <summary>
/// The one place that decides what a press on the park means while the player arranges it. The right button always moves the view.
/// </summary>
public sealed class PressRules : Component
{
    /// <summary>A finger that misses the only selected thing by this share of the view's height still holds it.</summary>
    private const float Reach = .04f;

    /// <summary>In cells. The middle of the next cell is farther away: there, the next piece of a row is laid.</summary>
    private const float ReachInRow = .45f;

    [Inject] private readonly SelectSubject selectSubject = null!;
    [Inject] private readonly TouchSelect touchSelect = null!;
    [Inject] private readonly TapToSelect tapToSelect = null!;
    [Inject] private readonly MainCamera mainCamera = null!;
    [Inject] private readonly MyArea myArea = null!;
    [Inject] private readonly RowLayer rowLayer = null!;
    [Inject] private readonly Tile.PlaceSubject tilePlaceSubject = null!;

    /// <summary>The floor that the player has put down last, until something else is pressed.</summary>
    private Editable? lastFloor;

    /// <summary>What the player has taken out of the inventory and still holds.</summary>
    private enum Hand
    {
        Empty,
        Furniture,
        FloorOrFence,

        /// <summary>The last floor or fence of a row that was just laid, while there are more for the next row.</summary>
        EndOfRow,
    }

    private enum Target
    {
        /// <summary>A pale copy of the selected floor or fence.</summary>
        Copy,
        SelectedThing,

        /// <summary>The ground near the only selected thing.</summary>
        BesideSelected,
        Furniture,
        Fence,

        /// <summary>The player has just put it down, and may drag it on like any other thing.</summary>
        LastFloor,

        /// <summary>Of the player's yards. Floors belong to it, and whatever stands where the next floor or fence is to be laid.</summary>
        Ground,
        Elsewhere,
    }

    private Hand InHand => selectSubject.InHand() switch
    {
        null => Hand.Empty,
        TileGameObject or FenceGameObject => rowLayer.CanGoOn ? Hand.EndOfRow : Hand.FloorOrFence,
        _ => Hand.Furniture,
    };

    /// <summary>To be called when a finger comes down on the park.</summary>
    public Press Begin(Vector2 pixel)
    {
        var press = At(pixel);
        if (press.Thing != lastFloor)
            lastFloor = null;
        return press;
    }

    public Press At(Vector2 pixel)
    {
        var touched = touchSelect.Find(pixel)?.Object;
        var (thing, copy) = (touched?.GetAbove<Editable>(), touched?.GetAbove<PlaceGhost>());
        var (place, hand) = (mainCamera.Camera.WindowToWorld(pixel), InHand);
        var target = copy != null ? Target.Copy : TargetAt(thing, place, hand);
        var beside = target is Target.Ground or Target.Elsewhere ? FindBeside(place, hand) : null;
        var (drag, click) = MeaningOf(hand, beside == null ? target : Target.BesideSelected);
        if (click == Selects && thing is TileGameObject floor && !CanSelect(floor))
            click = EndsSelection;
        return new(drag, click, beside ?? thing, copy);
    }

    /// <summary>Whether a click on a floor selects it, or puts the piece in the hand there.</summary>
    public bool IsClickable(TileGameObject floor) => InHand != Hand.Empty || CanSelect(floor);

    public bool IsOnOwnGround(Vector2 place) => myArea.IsOwn(Isometric.PointAt(place));

    protected override void Created() =>
        Own(tilePlaceSubject.Stream.Subscribe(_ => lastFloor = selectSubject.Editables() is [TileGameObject only] ? only : null));

    private static (Press.Dragging Drag, Press.Clicking Click) MeaningOf(Hand hand, Target target) => (hand, target) switch
    {
        (_, Target.Copy) => (LaysRow, Lays),
        (Hand.EndOfRow, Target.SelectedThing) => (LaysNextRow, Selects),
        (Hand.EndOfRow, Target.BesideSelected) => (LaysNextRow, MovesPiece),
        (Hand.EndOfRow or Hand.FloorOrFence, Target.Ground) => (LaysRow, Lays),
        (Hand.Furniture, Target.Ground) => (MovesView, MovesPiece),
        (Hand.Furniture, Target.Fence) => (MovesThing, MovesPiece),
        (not Hand.Empty, Target.BesideSelected) => (MovesThing, MovesPiece),
        (_, Target.Ground or Target.Elsewhere) => (MovesView, Selects),
        _ => (MovesThing, Selects),
    };

    private Target TargetAt(Editable? thing, Vector2 place, Hand hand) => thing switch
    {
        { } when thing.IsSelected() => Target.SelectedThing,
        { } when thing == lastFloor && hand == Hand.Empty => Target.LastFloor,
        null or TileGameObject => IsOnOwnGround(place) ? Target.Ground : Target.Elsewhere,
        _ when hand is Hand.FloorOrFence or Hand.EndOfRow => IsOnOwnGround(place) ? Target.Ground : Target.Elsewhere,
        _ when tapToSelect.IsLock => Target.Elsewhere,
        FenceGameObject => Target.Fence,
        _ => Target.Furniture,
    };

    private Editable? FindBeside(Vector2 place, Hand hand)
    {
        if (selectSubject.Editables() is not [var only])
            return null;
        var isNear = hand == Hand.EndOfRow || (hand == Hand.FloorOrFence && only.IsPutDown)
            ? only.Footprint.Grow(ReachInRow).Contains(Isometric.PointAt(place))
            : only.TouchSelectableSpriteRenderer.WorldExtent.Grow(Reach * mainCamera.Size).Contains(place);
        return isNear ? only : null;
    }

    /// <summary>Beside furniture, a click on the ground ends the selection.</summary>
    private bool CanSelect(TileGameObject floor) =>
        floor.IsSelected() || selectSubject.Selected is not [var first, ..] || first.TryGet<TileGameObject>() != null;
}
