using System.Numerics;
using Engine;
using Vesk.Event;
using Vesk.Isometric;
using Vesk.Serializable;
using Vesk.Touch;

namespace Brambleway;

/// <summary>
/// While a piece out of the inventory is in the hand, a click on the player's ground puts it there. Floors and fences go on with
/// the next of their kind, and a drag lays a row of them.
/// </summary>
public sealed class SpotPicker : Component
{
    /// <summary>In cells; a shorter way is a click.</summary>
    private const float LeastRow = 1;

    /// <summary>The share of the view's height that the bars of buttons cover.</summary>
    private const float CoveredShare = .4f;

    /// <summary>Quick clicks beside each other are no double tap, which would zoom.</summary>
    private const float DoubleTapSeconds = 1;

    [Inject] private readonly SelectSubject selectSubject = null!;
    [Inject] private readonly FingerUpSubject fingerUpSubject = null!;
    [Inject] private readonly Fingers fingers = null!;
    [Inject] private readonly MainCamera mainCamera = null!;
    [Inject] private readonly SubScene subScene = null!;
    [Inject] private readonly MyArea myArea = null!;
    [Inject] private readonly Isometric isometric = null!;
    [Inject] private readonly BaseEditor baseEditor = null!;
    [Inject] private readonly TouchController touchController = null!;
    [Inject] private readonly TouchSelect touchSelect = null!;
    [Inject] private readonly TapToSelect tapToSelect = null!;
    [Inject] private readonly TilePlaceHelper tilePlaceHelper = null!;
    [Inject] private readonly FencePlaceHelper fencePlaceHelper = null!;
    [Inject] private readonly SoundPlayer soundPlayer = null!;
    [Inject] private readonly IsoSpriteSortingManager sortingManager = null!;

    /// <summary>The finger that lays floors or fences.</summary>
    private Finger? laying;

    /// <summary>The last finger that has laid something, so that its tap selects nothing.</summary>
    private Finger? used;

    /// <summary>Where the last finger on the ground came down in the world.</summary>
    private Vector2 start;

    /// <summary>The ghost on which that finger came down.</summary>
    private PlaceGhost? ghost;

    /// <summary>Whether a floor or a fence is in the hand.</summary>
    public bool IsLaying => Helper != null;

    /// <summary>Whether a finger beside the piece in the hand lays the next one.</summary>
    public bool LaysRow => IsLaying && InHand is { IsPutDown: true };

    /// <summary>The only selected piece, if it was taken out of the inventory.</summary>
    public Editable? InHand =>
        subScene.Current == SubScene.Scene.BaseEditor
        && selectSubject.Selected is [var only]
        && only.TryGet<Editable>() is { IsInHand: true } piece
            ? piece
            : null;

    /// <summary>Lays the piece in the hand, if its kind is laid in rows.</summary>
    private PlaceHelper? Helper => InHand switch
    {
        TileGameObject => tilePlaceHelper,
        FenceGameObject => fencePlaceHelper,
        _ => null,
    };

    /// <summary>Whether a click on a floor takes it up, or puts the piece in the hand there.</summary>
    public bool IsClickable(TileGameObject floor) => InHand != null || CanTakeUp(floor);

    /// <summary>Where a click at a place of the world would put a piece.</summary>
    public Vector2Int? SpotAt(Editable piece, Vector2 place) => IsOnOwnGround(place) ? SpotFinder.Find(piece, place) : null;

    /// <summary>
    /// The free spot for a piece that is nearest to the middle of the view, between the bars of buttons. One behind something else is
    /// taken only if there is no other.
    /// </summary>
    public Vector2Int? SpotInView(Editable piece)
    {
        var sight = mainCamera.Camera.Sight;
        var free = Area.Around(sight.Middle, sight.Size - new Vector2(CoveredShare * sight.Height));
        var spots = SpotFinder.FindAll(piece, sight.Middle, reach: (int)(sight.Width + sight.Height), free);
        return spots.FirstOrDefault(spot => !IsHiddenAt(piece, spot!.Value)) ?? spots.FirstOrDefault();
    }

    /// <summary>To be called when a finger comes down beside the piece in the hand. The view stays where it is if it lays something.</summary>
    public void Begin(Finger finger)
    {
        start = PlaceOf(finger.Position);
        ghost = GhostOf(touchSelect.Find(finger));
        if (Helper == null || (ghost == null && !IsOnOwnGround(start)))
            return;
        laying = finger;
        touchController.LockSwipeToMoveUntilFingerUp();
        touchController.LockDoubleTapFor(DoubleTapSeconds);
    }

    protected override void Created()
    {
        tapToSelect.Instead = finger => finger == used || IsTakenAsSpot(finger);
        Own(fingerUpSubject.Stream.Subscribe(EndLaying));

        // The finger is over another place then.
        Own(Stage.View.Resized.Subscribe(_ => laying = null));
    }

    protected override void Updated(float seconds) => LayRow();

    /// <summary>Two fingers zoom.</summary>
    private void LayRow()
    {
        if (fingers.Down.Count > 1)
            laying = null;
        if (laying == null)
            return;
        var place = PlaceOf(laying.Position);
        var isFirst = laying != used;

        // The view may have moved under a finger that rests.
        if (isFirst && Vector2.Distance(Isometric.PointAt(PlaceOf(laying.Start)), Isometric.PointAt(place)) < LeastRow)
            return;
        used = laying;
        if (!isFirst)
            Helper?.LayTowards(place);
        else if (ghost != null)
            ghost.OnClick();
        else if (Helper?.BeginRow(start, place) != true)
            StopLaying();
    }

    private void StopLaying()
    {
        laying = null;
        soundPlayer.PlayOneShotEffect(SoundId.Negative);
    }

    private void EndLaying(Finger finger)
    {
        LayRow();
        if (laying == finger && finger != used && !finger.IsCancelled)
        {
            used = finger;
            if (ghost != null)
                ghost.OnClick();
            else if (Helper?.LayAt(start) == false)
                StopLaying();
        }
        laying = null;
    }

    /// <summary>Whether a tap in the editor means the ground, where it would otherwise select a floor or a fence.</summary>
    private bool IsTakenAsSpot(Finger finger)
    {
        if (subScene.Current != SubScene.Scene.BaseEditor || touchSelect.Find(finger) is var found && GhostOf(found) != null)
            return false;
        var touched = found?.Object.GetAbove<Editable>();
        if (InHand is { } piece)
            return touched == piece ? finger.TapCount > 1 : touched is null or TileGameObject or FenceGameObject && MoveTo(piece, PlaceOf(finger.Position));
        if (touched is not TileGameObject floor || CanTakeUp(floor))
            return false;
        touchController.DeselectAll();
        return true;
    }

    /// <summary>Only from the tab of floors.</summary>
    private bool CanTakeUp(TileGameObject floor) => floor.IsSelected() || baseEditor.CurrentTab is TileTab;

    /// <summary>False outside the player's yards.</summary>
    private bool MoveTo(Editable piece, Vector2 place)
    {
        if (!IsOnOwnGround(place))
            return false;
        if (SpotFinder.Find(piece, place) is { } cell)
        {
            soundPlayer.PlayOneShotEffect(SoundId.Tick);
            piece.Translator.Translate(isometric.ConvertToWorldCell(cell));
        }
        else
        {
            soundPlayer.PlayOneShotEffect(SoundId.Negative);
        }
        return true;
    }

    /// <summary>Whether something stands before the middle of a place. What is faded beside floors and fences hides nothing.</summary>
    private bool IsHiddenAt(Editable piece, Vector2Int cell)
    {
        var middle = Isometric.PositionOf(piece.FootprintAt(cell).Middle);
        return sortingManager.SortedSprites.Any(other =>
            other.Bounds.Contains(middle) && IsoSorters.IsBehind(middle, other)
            && other.Object.Get<Editable>() is { IsLock: false } thing && thing != piece);
    }

    private bool IsOnOwnGround(Vector2 place) => Yard.At(Isometric.PointAt(place)) is { } yard && myArea.IsOwn(yard.Id);

    private static PlaceGhost? GhostOf(TouchSelectable? touched) => touched?.Object.GetAbove<PlaceGhost>();

    private Vector2 PlaceOf(Vector2 pixel) => mainCamera.Camera.WindowToWorld(pixel);
}
