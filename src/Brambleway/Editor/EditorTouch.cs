using Engine;
using Vesk.Event;
using Vesk.Isometric;
using Vesk.Touch;

namespace Brambleway;

/// <summary>Asks <see cref="PressRules"/> what a finger on the park means in the editor, and has it done.</summary>
public sealed class EditorTouch : Component
{
    [Inject] private readonly FingerDownSubject fingerDownSubject = null!;
    [Inject] private readonly SelectSubject selectSubject = null!;
    [Inject] private readonly SubScene subScene = null!;
    [Inject] private readonly MainCamera mainCamera = null!;
    [Inject] private readonly Isometric isometric = null!;
    [Inject] private readonly TouchController touchController = null!;
    [Inject] private readonly TapToSelect tapToSelect = null!;
    [Inject] private readonly PressRules pressRules = null!;
    [Inject] private readonly EditableDragger editableDragger = null!;
    [Inject] private readonly RowLayer rowLayer = null!;
    [Inject] private readonly SoundPlayer soundPlayer = null!;

    private (Finger? Finger, Press Meaning) last;

    protected override void Created()
    {
        tapToSelect.Instead = OnTap;
        Own(fingerDownSubject.Stream.Subscribe(down => OnFingerDown(down.Finger)));
    }

    private void OnFingerDown(Finger finger)
    {
        if (finger.IsOverInterface || touchController.IsParkCovered || subScene.Current != SubScene.Scene.BaseEditor)
            return;

        // What the player points at must not move away under the finger.
        editableDragger.StopView();

        // Two fingers zoom.
        if (Stage.Input.Down.Count > 1)
            return;
        last = (finger, pressRules.Begin(finger.Position));
        if (last.Meaning.Drag == Press.Dragging.MovesView)
            return;
        touchController.LockSwipeToMoveUntilFingerUp();
        if (last.Meaning.Drag == Press.Dragging.MovesThing)
            editableDragger.BeginDrag(last.Meaning.Thing!, finger);
        else
            rowLayer.Begin(last.Meaning, finger);
    }

    /// <summary>Returns true for a tap that selects nothing.</summary>
    private bool OnTap(Finger finger)
    {
        if (subScene.Current != SubScene.Scene.BaseEditor)
            return false;
        var (pressed, press) = last;
        if (pressed != finger || rowLayer.HasUsed(finger))
            return true;
        if (press.Click == Press.Clicking.EndsSelection)
            touchController.DeselectAll();
        return press.Click switch
        {
            Press.Clicking.Selects => IsSecondClick(finger, press),
            Press.Clicking.MovesPiece => MovePiece(finger),
            _ => true,
        };
    }

    /// <summary>False outside the player's yards.</summary>
    private bool MovePiece(Finger finger)
    {
        var place = mainCamera.Camera.WindowToWorld(finger.Position);
        if (selectSubject.InHand() is not { } piece || !pressRules.IsOnOwnGround(place))
            return false;

        // A near miss must not shift what was laid.
        if (piece.IsPutDown || rowLayer.EndsRow)
            return true;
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

    /// <summary>The first one has put the piece in the hand there.</summary>
    private bool IsSecondClick(Finger finger, in Press press) => finger.TapCount > 1 && press.Thing != null && press.Thing == selectSubject.InHand();
}
