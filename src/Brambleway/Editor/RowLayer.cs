using System.Numerics;
using Engine;
using Vesk.Event;
using Vesk.Isometric;

namespace Brambleway;

/// <summary>A finger on the ground lays floors or fences: one where it clicks, and a row where it drags.</summary>
public sealed class RowLayer : Component
{
    /// <summary>In cells; a shorter way is a click.</summary>
    private const float LeastRow = 1;

    /// <summary>Quick clicks beside each other are no double tap, which would zoom.</summary>
    private const float DoubleTapSeconds = 1;

    [Inject] private readonly SelectSubject selectSubject = null!;
    [Inject] private readonly FingerUpSubject fingerUpSubject = null!;
    [Inject] private readonly MainCamera mainCamera = null!;
    [Inject] private readonly TouchController touchController = null!;
    [Inject] private readonly TilePlaceHelper tilePlaceHelper = null!;
    [Inject] private readonly FencePlaceHelper fencePlaceHelper = null!;
    [Inject] private readonly EditHistory editHistory = null!;
    [Inject] private readonly SoundPlayer soundPlayer = null!;

    /// <summary>Null while no finger lays anything.</summary>
    private Finger? finger;

    /// <summary>The last finger that has laid something.</summary>
    private Finger? used;

    private Press press;

    /// <summary>Where the finger came down in the world.</summary>
    private Vector2 start;

    /// <summary>From the finger to the middle of the piece from which the row goes on: fences are taken by their upper parts, too.</summary>
    private Vector2 grip;

    /// <summary>Whether the piece in the hand is the last one of a row that was just laid.</summary>
    public bool EndsRow => Helper?.EndsRow == true;

    /// <summary>Whether the next row can begin there: the last piece of all is moved.</summary>
    public bool CanGoOn => EndsRow && Helper!.HasMore;

    private PlaceHelper? Helper => selectSubject.InHand() switch
    {
        TileGameObject => tilePlaceHelper,
        FenceGameObject => fencePlaceHelper,
        _ => null,
    };

    public bool HasUsed(Finger other) => used == other;

    /// <summary>To be called when a finger comes down that lays something.</summary>
    public void Begin(in Press meaning, Finger down)
    {
        (finger, press, start, grip) = (down, meaning, PlaceOf(down.Position), default);
        touchController.LockDoubleTapFor(DoubleTapSeconds);
    }

    protected override void Created()
    {
        Own(fingerUpSubject.Stream.Subscribe(OnFingerUp));

        // The finger is over another place then.
        Own(Stage.View.Resized.Subscribe(_ => finger = null));
    }

    protected override void Updated(float seconds) => Follow();

    /// <summary>Two fingers zoom.</summary>
    private void Follow()
    {
        if (Stage.Input.Down.Count > 1)
            finger = null;
        if (finger == null)
            return;
        var place = PlaceOf(finger.Position);
        if (used != finger)
        {
            // The view may have moved under a finger that rests.
            if (Vector2.Distance(Isometric.PointAt(PlaceOf(finger.Start)), Isometric.PointAt(place)) < LeastRow)
                return;
            used = finger;
            EndRowBefore();
            if (!TryBegin(place))
            {
                Refuse();
                return;
            }
        }
        Helper?.LayTowards(place + grip);
    }

    /// <summary>Its last piece is still in the hand. The next row is another step to take back.</summary>
    private void EndRowBefore()
    {
        if (!EndsRow)
            return;
        Helper!.LaySelected(isMute: press.Copy != null);
        editHistory.EndStep();
    }

    /// <summary>False if there is no room.</summary>
    private bool TryBegin(Vector2 towards)
    {
        if (press.Copy == null && press.Drag == Press.Dragging.LaysRow)
            return Helper?.BeginRow(start, towards) == true;
        press.Copy?.OnClick();
        if (selectSubject.InHand() is not { } piece)
            return false;
        grip = Isometric.PositionOf(piece.Footprint.Middle) - start;
        Helper!.BeginNextRow();
        return true;
    }

    private void OnFingerUp(Finger up)
    {
        Follow();
        if (finger == up && used != up && !up.IsCancelled && press.Click == Press.Clicking.Lays)
            Lay(up);
        finger = null;
    }

    private void Lay(Finger up)
    {
        used = up;
        EndRowBefore();
        if (press.Copy != null)
            press.Copy.OnClick();
        else if (Helper?.LayAt(start) == false)
            Refuse();
    }

    private void Refuse()
    {
        finger = null;
        soundPlayer.PlayOneShotEffect(SoundId.Negative);
    }

    private Vector2 PlaceOf(Vector2 pixel) => mainCamera.Camera.WindowToWorld(pixel);
}
