using Engine;
using Vesk.Event;
using Vesk.Isometric;
using Vesk.Serializable;

namespace Brambleway;

/// <summary>
/// While one piece is selected and the inventory has more of its kind, shows ghosts that continue its row. A tap on a ghost
/// places the row up to it.
/// </summary>
public abstract class PlaceHelper<TId, TData, TObject> : Component
    where TId : struct, Enum
    where TData : ItemData<TId>, new()
    where TObject : ItemGameObject<TId, TData, TObject>
{
    /// <summary>Half a second from one end to the other.</summary>
    private const float PulseSpeed = MathF.PI * 2;

    [Inject] private readonly SelectSubject selectSubject = null!;
    [Inject] private readonly DeselectSubject deselectSubject = null!;
    [Inject] private readonly EditableTranslator.TranslateSubject editableTranslateSubject = null!;
    [Inject] private readonly SubScene subScene = null!;
    [Inject] private readonly TouchController touchController = null!;
    [Inject] private readonly Isometric isometric = null!;

    private PlaceGhost[] ghosts = [];
    private int shown;

    public bool ShowsGhosts => shown > 0;

    protected abstract ItemModel<TId, TData, TObject> Model { get; }

    /// <summary>The smallest scale of the ghosts, at which neighbours stay apart.</summary>
    protected virtual float GhostSize => .72f;

    private TObject? Selected =>
        subScene.Current == SubScene.Scene.BaseEditor && selectSubject.Editables() is [TObject only] ? only : null;

    protected override void Created()
    {
        ghosts = [.. Object.GetBelow<PlaceGhost>()];
        foreach (var ghost in ghosts)
        {
            ghost.OnClickComplete = () => LayRow(ghost.Way, ghost.Index);
            ghost.Hide();
        }
        Own(selectSubject.Stream.Subscribe(_ => Refresh()));
        Own(deselectSubject.Stream.Subscribe(_ => Refresh()));
        Own(editableTranslateSubject.Stream.Subscribe(_ => Refresh()));
    }

    protected override void Updated(float seconds)
    {
        var swing = .5f + .5f * MathF.Sin((float)Stage.Clocks.Real.Seconds * PulseSpeed);
        for (var i = 0; i < shown; i++)
            ghosts[i].Pulse(GhostSize + .06f * swing);
    }

    /// <summary>The possible steps from one piece to the next, in isometric cells.</summary>
    protected abstract Vector2Int[] WaysOf(TObject piece);

    /// <summary>One row takes at most the ghosts divided by this number.</summary>
    protected virtual int DivisorOf(TObject piece) => 4;

    protected abstract TObject? Spawn(TId id);

    private static Vector2Int CellOf(Vector2Int start, Vector2Int way, int index) =>
        new(start.x + way.x * (index + 1), start.y + way.y * (index + 1));

    private void Refresh()
    {
        var before = shown;
        shown = Selected is { } piece && piece.IsPlacable() ? ShowFrom(piece) : 0;
        for (var i = shown; i < before; i++)
            ghosts[i].Hide();
    }

    /// <summary>Returns how many there are.</summary>
    private int ShowFrom(TObject piece)
    {
        var count = 0;
        var most = Math.Min(ghosts.Length / DivisorOf(piece), Model.SpareCountOf(piece.Id));
        foreach (var way in WaysOf(piece))
        {
            for (var i = 0; i < most && CellOf(piece.TranslatorIsoCellIndex, way, i) is var cell && piece.IsPlacable(cell); i++)
                ghosts[count++].Show(piece, way, i, isometric.GetWorldCellPosition(isometric.ConvertToWorldCell(cell)));
        }
        return count;
    }

    /// <summary>The last piece stays selected, so that the row can go on from there.</summary>
    private void LayRow(Vector2Int way, int last)
    {
        if (Selected is not { } first || !first.IsPlacable() || !first.IsPlacable(CellOf(first.TranslatorIsoCellIndex, way, last)))
            return;
        var (id, isFlipped, start) = (first.Id, first.IsFlipped, first.TranslatorIsoCellIndex);
        first.IsMute = true;
        touchController.DeselectAll();
        first.IsMute = false;
        for (var i = 0; i <= last && Model.FindSpare(id) is { } record && Spawn(id) is { } piece; i++)
        {
            piece.TakeOut(record, isometric.ConvertToWorldCell(CellOf(start, way, i)), isFlipped);
            if (i == last)
                piece.TakeInHand();
            else
                LayBetween(piece);
        }
    }

    private static void LayBetween(TObject piece)
    {
        piece.Place();
        piece.PlayShowUpAnim();
    }
}
