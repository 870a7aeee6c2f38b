using System.Numerics;
using Engine;
using Vesk.Event;
using Vesk.Isometric;
using Vesk.Touch;

namespace Brambleway;

/// <summary>
/// A finger moves the thing under it from cell to cell, while the player arranges the park. A thing that is not selected yet comes up
/// when the finger drags.
/// </summary>
public sealed class EditableDragger : Component
{
    private const float StepSeconds = .05f;

    /// <summary>A finger that misses the only selected thing by this share of the view's height still holds it.</summary>
    private const float Reach = .04f;

    /// <summary>In cells. The middle of the next cell is farther away: there, the next piece of a row is laid.</summary>
    private const float ReachInRow = .45f;

    /// <summary>What is seen around a thing that was dragged, with the marks over its seats.</summary>
    private const float Surroundings = 1.2f;

    /// <summary>After a drag of the view.</summary>
    private const float BringSeconds = .25f;

    /// <summary>While the player resizes the window, its size changes in every frame.</summary>
    private const float ResizeSeconds = .2f;

    [Inject] private readonly FingerDownSubject fingerDownSubject = null!;
    [Inject] private readonly FingerUpSubject fingerUpSubject = null!;
    [Inject] private readonly MainCamera mainCamera = null!;
    [Inject] private readonly Isometric isometric = null!;
    [Inject] private readonly SubScene subScene = null!;
    [Inject] private readonly SoundPlayer soundPlayer = null!;
    [Inject] private readonly SelectSubject selectSubject = null!;
    [Inject] private readonly TouchController touchController = null!;
    [Inject] private readonly SpotPicker spotPicker = null!;
    [Inject] private readonly TapToSelect tapToSelect = null!;

    private Routine? drag;
    private Editable? dragged;
    private bool hasMoved;

    /// <summary>False while the finger may still be a tap on a thing that is not selected.</summary>
    private bool isUp;

    private Finger? finger;

    /// <summary>From the finger to the thing.</summary>
    private Vector2 grip;

    /// <summary>The thing follows the finger from now on.</summary>
    public void BeginDrag(Editable thing, Finger held)
    {
        EndDrag();
        dragged = thing;
        hasMoved = false;
        finger = held;
        grip = thing.Object.WorldPosition - PlaceOf(held);
        isUp = thing.IsSelected();
        thing.Translator.IsTranslating = isUp;
        StartRoutine(ref drag, Drag());
    }

    protected override void Created()
    {
        Own(fingerDownSubject.Stream.Subscribe(OnFingerDown));
        Own(fingerUpSubject.Stream.Subscribe(_ => OnFingerUp()));
        Own(Stage.View.Resized.Subscribe(_ => OnResized()));
    }

    /// <summary>The finger is over another place then, so the thing stays where it is, and the view follows it.</summary>
    private void OnResized()
    {
        EndDrag();
        CancelCall(ShowSelected);
        CallLater(ShowSelected, ResizeSeconds);
    }

    private void ShowSelected()
    {
        if (subScene.Current == SubScene.Scene.BaseEditor && selectSubject.Editables() is [var only])
            mainCamera.Show(only.GetSpriteCenter());
    }

    /// <summary>
    /// A new piece without room can't be left behind, so it comes along when the player has moved the view away from it. If there is no room
    /// here either, the view goes back to it. One that stood in the park stays behind: when it is deselected, it returns to its old place.
    /// </summary>
    private void BringAlong()
    {
        if (subScene.Current != SubScene.Scene.BaseEditor || Stage.Input.Down.Count > 0 || selectSubject.Editables() is not [var only])
            return;
        if (!only.IsNew || only.HasRoom() || mainCamera.Camera.Sight.Contains(only.GetSpriteCenter()))
            return;
        if (spotPicker.SpotInView(only) is { } spot)
            only.Translator.Translate(isometric.ConvertToWorldCell(spot));
        else
            mainCamera.Show(only.GetSpriteCenter());
    }

    /// <summary>The view stays where it is meanwhile.</summary>
    private void OnFingerDown(FingerDownSubject.Event down)
    {
        if (down.Finger.IsOverInterface || touchController.IsParkCovered || subScene.Current != SubScene.Scene.BaseEditor)
            return;

        // What the player points at must not move away under the finger.
        CancelCall(ShowSelected);
        mainCamera.StopPan();

        // Two fingers zoom.
        if (!isUp)
            dragged = null;
        var touched = down.OverlapMainCamObj?.GetAbove<Editable>();
        if (touched?.IsSelected() != true && !CanTakeUp(touched))
            touched = down.OverlapMainCamObj?.GetAbove<PlaceGhost>() == null ? FindBeside(down.Finger) : null;
        if (touched == null)
        {
            spotPicker.Begin(down.Finger);
            return;
        }
        touchController.LockSwipeToMoveUntilFingerUp();
        BeginDrag(touched, down.Finger);
    }

    /// <summary>Floors are ground: a drag on them moves the view, or lays a row.</summary>
    private bool CanTakeUp(Editable? touched) =>
        touched is not (null or TileGameObject) && Stage.Input.Down.Count == 1 && !spotPicker.IsLaying && !tapToSelect.IsLock;

    /// <summary>The only selected thing, if the finger is near it, or near its cells while a finger beside it lays a row.</summary>
    private Editable? FindBeside(Finger pressed)
    {
        if (selectSubject.Editables() is not [var only])
            return null;
        var place = PlaceOf(pressed);
        var isNear = spotPicker.LaysRow
            ? only.FootprintAt(isometric.ConvertToIsometricCell(only.TranslatorWorldCellIndex)).Grow(ReachInRow).Contains(Isometric.PointAt(place))
            : only.TouchSelectableSpriteRenderer.WorldExtent.Grow(Reach * mainCamera.Size).Contains(place);
        return isNear ? only : null;
    }

    /// <summary>A quick finger has come farther since the last step.</summary>
    private void OnFingerUp()
    {
        Follow();
        if (dragged != null && hasMoved && IsCutOff(dragged))
            CallLater(ShowSelected, BringSeconds);
        EndDrag();
        CancelCall(BringAlong);
        CallLater(BringAlong, BringSeconds);
    }

    private bool IsCutOff(Editable thing)
    {
        var (sight, seen) = (mainCamera.Camera.Sight, thing.TouchSelectableSpriteRenderer.WorldExtent.Grow(Surroundings));
        return !sight.Contains(new Vector2(seen.Left, seen.Bottom)) || !sight.Contains(new Vector2(seen.Right, seen.Top));
    }

    private void EndDrag()
    {
        drag?.Stop();
        if (hasMoved)
            dragged?.Settle();
        dragged?.Translator.IsTranslating = false;
        dragged = null;
    }

    private IEnumerable<Wait> Drag()
    {
        while (Follow())
            yield return Wait.Seconds(StepSeconds);
    }

    /// <summary>False when the thing can't be moved any more.</summary>
    private bool Follow()
    {
        if (dragged == null || subScene.Current != SubScene.Scene.BaseEditor)
            return false;
        if (!isUp)
        {
            if (!finger!.HasMoved)
                return true;
            TakeUp(dragged);
        }
        if (!dragged.IsSelected())
            return false;
        var cell = isometric.GetNearWorldCell(grip + PlaceOf(finger!));
        if (cell != dragged.TranslatorWorldCellIndex)
        {
            soundPlayer.PlayOneShotEffect(SoundId.Tick);
            dragged.Translator.Translate(cell);
            hasMoved = true;
        }
        return true;
    }

    /// <summary>What else is selected is put down, unless it has no room yet.</summary>
    private void TakeUp(Editable thing)
    {
        var others = selectSubject.Editables();
        isUp = thing.Translator.IsTranslating = true;
        thing.ForceSelect();
        foreach (var other in others)
        {
            if (other.HasRoom())
                other.Deselect();
        }
    }

    private Vector2 PlaceOf(Finger pointing) => mainCamera.Camera.WindowToWorld(pointing.Position);
}
