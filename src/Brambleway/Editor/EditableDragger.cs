using System.Numerics;
using Engine;
using Vesk.Event;
using Vesk.Isometric;

namespace Brambleway;

/// <summary>
/// A finger moves the thing under it from cell to cell, while the player arranges the park. A thing that is not selected yet comes up
/// when the finger drags.
/// </summary>
public sealed class EditableDragger : Component
{
    private const float StepSeconds = .05f;

    /// <summary>What is seen around a thing that was dragged, with the marks over its seats.</summary>
    private const float Surroundings = 1.2f;

    /// <summary>After a drag of the view.</summary>
    private const float BringSeconds = .25f;

    /// <summary>While the player resizes the window, its size changes in every frame.</summary>
    private const float ResizeSeconds = .2f;

    [Inject] private readonly FingerUpSubject fingerUpSubject = null!;
    [Inject] private readonly MainCamera mainCamera = null!;
    [Inject] private readonly Isometric isometric = null!;
    [Inject] private readonly SubScene subScene = null!;
    [Inject] private readonly SoundPlayer soundPlayer = null!;
    [Inject] private readonly SelectSubject selectSubject = null!;
    [Inject] private readonly SpotInView spotInView = null!;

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

    /// <summary>The view no longer follows what was dragged before.</summary>
    public void StopView()
    {
        CancelCall(ShowSelected);
        mainCamera.StopPan();
    }

    protected override void Created()
    {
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
        if (spotInView.Find(only) is { } spot)
            only.Translator.Translate(isometric.ConvertToWorldCell(spot));
        else
            mainCamera.Show(only.GetSpriteCenter());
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
            // Two fingers zoom.
            if (Stage.Input.Down.Count > 1)
                dragged = null;
            if (dragged == null || !finger!.HasMoved)
                return dragged != null;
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
