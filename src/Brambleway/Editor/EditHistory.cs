using Engine;
using Vesk.Event;
using Vesk.Isometric;
using Vesk.Serializable;
using Vesk.Touch;
using Vesk.Tutorial;

namespace Brambleway;

/// <summary>Takes back what the player did last in the editor, step by step.</summary>
public sealed class EditHistory : Component
{
    private const int MostSteps = 100;

    [Inject] private readonly SelectSubject selectSubject = null!;
    [Inject] private readonly SelectionChanges selectionChanges = null!;
    [Inject] private readonly Tile.PlaceSubject tilePlaceSubject = null!;
    [Inject] private readonly Fence.PlaceSubject fencePlaceSubject = null!;
    [Inject] private readonly BaseEditor.TransitSubject editorTransitSubject = null!;
    [Inject] private readonly BaseEditor baseEditor = null!;
    [Inject] private readonly SubScene subScene = null!;
    [Inject] private readonly TapToSelect tapToSelect = null!;
    [Inject] private readonly TouchController touchController = null!;
    [Inject] private readonly TutorialManager tutorialManager = null!;
    [Inject] private readonly SoundPlayer soundPlayer = null!;
    [Inject] private readonly PlacementChanges changes = null!;
    [Inject] private readonly RowLayer rowLayer = null!;
    [Inject] private readonly YardFloors yardFloors = null!;
    [Inject] private readonly MainCamera mainCamera = null!;
    [Inject] private readonly Isometric isometric = null!;

    /// <summary>The last one is on top.</summary>
    private readonly List<EditStep> steps = [];

    private bool isOutdated;

    /// <summary>Whether there is something to take back.</summary>
    public bool HasSteps =>
        (steps.Count > 0 || HoldsEndOfRow) && subScene.Current == SubScene.Scene.BaseEditor && !IsFirstTutorial;

    /// <summary>A row is laid except for its last piece, which belongs to the same step.</summary>
    private bool HoldsEndOfRow => rowLayer.EndsRow && selectSubject.InHand() is { IsNew: true };

    private bool IsFirstTutorial => tutorialManager.IsInSequenceProgress(TutorialManager.Sequence.Welcome);

    /// <summary>First what is in the hand. Like a tap, it does nothing while something covers the park.</summary>
    public void Undo()
    {
        if (subScene.Current != SubScene.Scene.BaseEditor || tapToSelect.IsLock || IsFirstTutorial)
            return;

        // A row that is still being laid is a step as well.
        EndStep();
        var selected = selectSubject.Editables();
        var isInHand = Array.Exists(selected, static thing => thing.IsNew || thing.IsMoved) && !HoldsEndOfRow;
        foreach (var thing in selected)
            thing.TakeBack();

        // Before the deselection puts the pieces down, which needs their places to be free.
        var isBlocked = Array.Exists(selected, static thing => thing.Object.IsActive && !thing.CanStay());
        if (isBlocked)
            UndoLast();
        touchController.DeselectAll();
        if (isInHand)
            BringIntoView(Array.ConvertAll(selected, static thing => thing.TranslatorWorldCellIndex));
        else if (!isBlocked)
            UndoLast();
        changes.Take();
        baseEditor.CurrentTab?.UpdateView();
        soundPlayer.PlayOneShotEffect(SoundId.WindowClose);
    }

    /// <summary>What the player does from now on is a step of its own.</summary>
    public void EndStep()
    {
        if (changes.Take() is { } step)
            steps.Add(step);
        steps.RemoveAll(static step => !step.CanUndo());
        if (steps.Count > MostSteps)
            steps.RemoveAt(0);
    }

    protected override void Created()
    {
        Own(editorTransitSubject.Stream.Subscribe(_ => Begin()));

        // The last piece of a row is a step of its own once it is moved or turned.
        Own(selectionChanges.Stream.Subscribe(_ => isOutdated = true));

        // A click lays floors and fences that stay selected.
        Own(tilePlaceSubject.Stream.Subscribe(_ => isOutdated = true));
        Own(fencePlaceSubject.Stream.Subscribe(_ => isOutdated = true));
        Own(Stage.Keyboard.Pressed.Where(key => key == EditKey.Undo).Subscribe(_ => Undo()));
    }

    /// <summary>
    /// What one gesture changes is one step. When something takes the place of a piece that is still in the hand, they can only go back
    /// together, so the step ends when that piece is put down.
    /// </summary>
    protected override void Updated(float seconds)
    {
        if (!isOutdated || subScene.Current != SubScene.Scene.BaseEditor || Stage.Input.Down.Count > 0)
            return;
        isOutdated = false;
        if (Array.TrueForAll(selectSubject.Editables(), static thing => thing.CanReturn) && !HoldsEndOfRow)
            EndStep();
    }

    private void UndoLast()
    {
        if (steps.Count == 0)
            return;
        var last = steps[^1];
        steps.RemoveAt(steps.Count - 1);
        yardFloors.KeepDrawing(TileGameObject.SettleSeconds);
        last.Undo();
        BringIntoView(last.Cells);
    }

    /// <summary>The view stays where it is if the player sees one of the places.</summary>
    private void BringIntoView(Vector2Int[] cells)
    {
        var places = Array.ConvertAll(cells, isometric.GetWorldCellPosition);
        if (!Array.Exists(places, place => mainCamera.Camera.Sight.Contains(place)))
            mainCamera.Show(places[^1]);
    }

    private void Begin()
    {
        steps.Clear();
        changes.Take();
    }
}
