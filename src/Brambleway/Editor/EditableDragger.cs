using System.Numerics;
using Engine;
using Vesk.Event;
using Vesk.Isometric;

namespace Brambleway;

/// <summary>A finger on a selected thing moves it from cell to cell, while the player arranges the park.</summary>
public sealed class EditableDragger : Component
{
    private const float StepSeconds = .05f;

    [Inject] private readonly FingerDownSubject fingerDownSubject = null!;
    [Inject] private readonly FingerUpSubject fingerUpSubject = null!;
    [Inject] private readonly MainCamera mainCamera = null!;
    [Inject] private readonly Isometric isometric = null!;
    [Inject] private readonly SubScene subScene = null!;
    [Inject] private readonly SoundPlayer soundPlayer = null!;

    private Routine? drag;
    private Editable? dragged;

    protected override void Created()
    {
        Own(fingerDownSubject.Stream.Subscribe(OnFingerDown));
        Own(fingerUpSubject.Stream.Subscribe(_ => EndDrag()));
    }

    private void OnFingerDown(FingerDownSubject.Event down)
    {
        var touched = down.Finger.IsOverInterface ? null : down.OverlapMainCamObj?.GetAbove<Editable>();
        if (touched == null || !IsMovable(touched))
            return;

        EndDrag();
        dragged = touched;
        touched.Translator.IsTranslating = true;
        StartRoutine(ref drag, Drag(touched, down.Finger));
    }

    private void EndDrag()
    {
        drag?.Stop();
        dragged?.Translator.IsTranslating = false;
        dragged = null;
    }

    private IEnumerable<Wait> Drag(Editable thing, Finger finger)
    {
        var grip = thing.Object.WorldPosition - PlaceOf(finger);
        while (IsMovable(thing))
        {
            var cell = isometric.GetNearWorldCell(grip + PlaceOf(finger));
            if (cell != thing.TranslatorWorldCellIndex)
            {
                soundPlayer.PlayOneShotEffect(SoundId.Tick);
                thing.Translator.Translate(cell);
            }
            yield return Wait.Seconds(StepSeconds);
        }
    }

    private bool IsMovable(Editable thing) => thing.IsSelected() && subScene.Current == SubScene.Scene.BaseEditor;

    private Vector2 PlaceOf(Finger finger) => mainCamera.Camera.WindowToWorld(finger.Position);
}
