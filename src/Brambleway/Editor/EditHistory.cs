using Engine;
using Vesk.Event;
using Vesk.Touch;
using Vesk.Tutorial;

namespace Brambleway;

/// <summary>Takes back what the player did last in the editor, step by step.</summary>
public sealed class EditHistory : Component
{
    private const int MostSteps = 100;

    [Inject] private readonly SelectSubject selectSubject = null!;
    [Inject] private readonly DeselectSubject deselectSubject = null!;
    [Inject] private readonly BaseEditor.TransitSubject editorTransitSubject = null!;
    [Inject] private readonly BaseEditor baseEditor = null!;
    [Inject] private readonly SubScene subScene = null!;
    [Inject] private readonly TapToSelect tapToSelect = null!;
    [Inject] private readonly TouchController touchController = null!;
    [Inject] private readonly TutorialManager tutorialManager = null!;
    [Inject] private readonly SoundPlayer soundPlayer = null!;
    [Inject] private readonly Pools pools = null!;
    [Inject] private readonly Furniture furniture = null!;
    [Inject] private readonly Fence fence = null!;
    [Inject] private readonly Tile tile = null!;
    [Inject] private readonly IceCreamStand iceCreamStand = null!;
    [Inject] private readonly FurnitureGameObjectList furnitureGameObjectList = null!;
    [Inject] private readonly FenceGameObjectList fenceGameObjectList = null!;
    [Inject] private readonly TileGameObjectList tileGameObjectList = null!;

    /// <summary>The last one is on top.</summary>
    private readonly List<EditStep> steps = [];

    private IItemHistory[] kinds = [];
    private bool isOutdated;

    /// <summary>Whether there is something to take back.</summary>
    public bool HasSteps =>
        steps.Count > 0 && subScene.Current == SubScene.Scene.BaseEditor && !tutorialManager.IsInTutorialProgress();

    /// <summary>First what is in the hand. Like a tap, it does nothing while something covers the park.</summary>
    public void Undo()
    {
        if (subScene.Current != SubScene.Scene.BaseEditor || tapToSelect.IsLock || tutorialManager.IsInTutorialProgress())
            return;
        var selected = selectSubject.Editables();
        var isInHand = Array.Exists(selected, static thing => thing.IsNew || thing.IsMoved);
        foreach (var thing in selected)
            thing.TakeBack();
        touchController.DeselectAll();
        if (!isInHand && steps.Count > 0)
        {
            var last = steps[^1];
            steps.RemoveAt(steps.Count - 1);
            last.Undo();
        }
        TakeChanges();
        baseEditor.CurrentTab?.UpdateView();
        soundPlayer.PlayOneShotEffect(SoundId.WindowClose);
    }

    protected override void Created()
    {
        kinds =
        [
            new ItemHistory<Tile.Id, Tile.Data, TileGameObject>(tile, tileGameObjectList, pools.Spawn),
            new ItemHistory<Fence.Id, Fence.Data, FenceGameObject>(fence, fenceGameObjectList, pools.Spawn),
            new ItemHistory<Furniture.Id, Furniture.Data, FurnitureGameObject>(furniture, furnitureGameObjectList, pools.Spawn),
            new StandHistory(iceCreamStand),
        ];
        Own(editorTransitSubject.Stream.Subscribe(_ => Begin()));
        Own(selectSubject.Stream.Subscribe(_ => isOutdated = true));
        Own(deselectSubject.Stream.Subscribe(_ => isOutdated = true));
        Own(Stage.Keyboard.Pressed.Where(key => key == EditKey.Undo).Subscribe(_ => Undo()));
    }

    /// <summary>What one gesture changes is one step.</summary>
    protected override void Updated(float seconds)
    {
        if (!isOutdated || subScene.Current != SubScene.Scene.BaseEditor || Stage.Input.Down.Count > 0)
            return;
        isOutdated = false;
        if (TakeChanges() is { } step)
            steps.Add(step);
        steps.RemoveAll(static step => !step.CanUndo());
        if (steps.Count > MostSteps)
            steps.RemoveAt(0);
    }

    private void Begin()
    {
        steps.Clear();
        TakeChanges();
    }

    private EditStep? TakeChanges()
    {
        var changes = kinds.Select(static kind => kind.TakeChanges()).OfType<EditStep>().ToArray();
        return changes.Length == 0
            ? null
            : new(() => Array.ForEach(changes, static change => change.Undo()), () => Array.Exists(changes, static change => change.CanUndo()));
    }
}
