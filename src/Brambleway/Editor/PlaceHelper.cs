using System.Numerics;
using Engine;
using Vesk.Event;
using Vesk.Isometric;
using Vesk.Persistence;
using Vesk.Serializable;

namespace Brambleway;

/// <summary>Lays pieces of one kind beside each other, as long as the inventory has more of them.</summary>
public abstract class PlaceHelper : Component
{
    public abstract bool ShowsGhosts { get; }

    /// <summary>Whether the player has laid a row of such pieces before.</summary>
    public abstract BoolPersistence KnowsRows { get; }

    /// <summary>
    /// Lays the piece in the hand where the player points, or the next one of its kind if that already lies where the player wanted it.
    /// The last one stays selected. False if there is no room.
    /// </summary>
    public abstract bool LayAt(Vector2 place);

    /// <summary>
    /// Begins a row where the player has begun to drag. The piece in the hand becomes its first one, unless it was put down before. False
    /// if there is no room for it.
    /// </summary>
    public abstract bool BeginRow(Vector2 start, Vector2 towards);

    /// <summary>Whether the piece in the hand is the last one of a row that was just laid.</summary>
    public abstract bool EndsRow { get; }

    /// <summary>Whether there are more pieces for a row that begins there.</summary>
    public abstract bool HasMore { get; }

    /// <summary>Lays the piece in the hand where it is, if there is room. It stays selected.</summary>
    public abstract void LaySelected(bool isMute = false);

    /// <summary>Lets the next row go on from the piece in the hand, in any direction.</summary>
    public abstract void BeginNextRow();

    /// <summary>Continues the row from the piece in the hand, as far as there is room. The last one stays in the hand.</summary>
    public abstract void LayTowards(Vector2 place);
}

/// <summary>
/// While one piece is selected and the inventory has more of its kind, shows ghosts that continue its row. A tap on a ghost
/// places the row up to it.
/// </summary>
public abstract class PlaceHelper<TId, TData, TObject> : PlaceHelper
    where TId : struct, Enum
    where TData : ItemData<TId>, new()
    where TObject : ItemGameObject<TId, TData, TObject>
{
    /// <summary>Half a second from one end to the other.</summary>
    private const float PulseSpeed = MathF.PI * 2;

    /// <summary>How far the pointer must be on the way to the next piece of a row.</summary>
    protected const float StepShare = .6f;

    /// <summary>A row stays straight when the pointer is a little beside it.</summary>
    private const float CornerShare = .85f;

    [Inject] private readonly SelectSubject selectSubject = null!;
    [Inject] private readonly SelectionChanges selectionChanges = null!;
    [Inject] private readonly SubScene subScene = null!;
    [Inject] private readonly TouchController touchController = null!;
    [Inject] private readonly Isometric isometric = null!;
    [Inject] private readonly SoundPlayer soundPlayer = null!;

    private PlaceGhost[] ghosts = [];
    private int shown;

    /// <summary>From one piece of the row to the next, in isometric cells.</summary>
    private Vector2Int lastStep;

    /// <summary>The same of the row from whose end the next one begins, until that has its first piece.</summary>
    private Vector2Int stepBefore;

    /// <summary>The last piece of a row of at least two, as long as it stays selected.</summary>
    private TObject? end;

    public override bool EndsRow => end is { IsMoved: false };

    public override bool HasMore => Selected is { } piece && Model.SpareCountOf(piece.Id) > 0;

    public override bool ShowsGhosts => shown > 0;

    protected abstract ItemModel<TId, TData, TObject> Model { get; }

    private TObject? Selected =>
        subScene.Current == SubScene.Scene.BaseEditor && selectSubject.Editables() is [TObject only] ? only : null;

    public override bool LayAt(Vector2 place)
    {
        if (!PutAt(place, stays: Selected?.IsAimed == true))
            return false;
        LaySelected();
        return true;
    }

    public override bool BeginRow(Vector2 start, Vector2 towards)
    {
        if (!PutAt(start, stays: Selected?.IsPutDown == true))
            return false;
        lastStep = stepBefore = default;
        if (Selected is { } piece)
            Turn(piece, start, Isometric.PointAt(towards) - Isometric.PointAt(start));
        LaySelected();
        return true;
    }

    public override void LaySelected(bool isMute = false)
    {
        if (Selected is not { } piece || !(piece.IsNew || piece.IsMoved) || !piece.HasRoom())
            return;
        piece.IsMute = isMute;
        piece.PutDown();
        piece.IsMute = false;
    }

    public override void BeginNextRow() => (stepBefore, lastStep) = (lastStep, default);

    public override void LayTowards(Vector2 place)
    {
        while (Selected is { } piece && Model.SpareCountOf(piece.Id) > 0)
        {
            var way = Isometric.PointAt(place) - piece.Footprint.Middle;
            if ((TurnAfter(piece, stepBefore, way) ?? GoOn(piece, way)) is not { } next)
                return;
            lastStep = next.Step;
            stepBefore = default;
            KnowsRows.Value = true;
            LayAndTakeNext(piece, next.Cell, next.IsFlipped);
            end = Selected;
        }
    }

    protected override void Created()
    {
        ghosts = [.. Object.GetBelow<PlaceGhost>()];
        foreach (var ghost in ghosts)
        {
            ghost.OnClickComplete = () => LayRow(ghost.Way, ghost.Index);
            ghost.Hide();
        }
        Own(selectionChanges.Stream.Subscribe(_ => Refresh()));
    }

    protected override void Updated(float seconds)
    {
        if (shown == 0)
            return;
        var swing = .5f + .5f * MathF.Sin((float)Stage.Clocks.Real.Seconds * PulseSpeed);
        var order = OrderOfGhosts;
        var pointed = Stage.Input.Hovered?.Object.GetAbove<PlaceGhost>();
        for (var i = 0; i < shown; i++)
        {
            ghosts[i].Order = order;
            ghosts[i].Pulse(swing, SizeOfGhosts(swing), pointed != null && ghosts[i].Way == pointed.Way && ghosts[i].Index <= pointed.Index);
        }
    }

    /// <summary>The possible steps from one piece to the next, in isometric cells.</summary>
    protected abstract Vector2Int[] WaysOf(TObject piece);

    protected virtual int OrderOfGhosts => PlaceGhost.FloorOrder;

    /// <summary>Neighbours stay apart. The swing goes from 0 to 1 and back.</summary>
    protected virtual float SizeOfGhosts(float swing) => .8f + .06f * swing;

    /// <summary>Called before ghosts are shown beside a piece.</summary>
    protected virtual void Begin(TObject piece) { }

    /// <summary>What a copy of the piece shows at a cell.</summary>
    protected virtual Sprite? SpriteAt(TObject piece, Vector2Int cell) => piece.TouchSelectableSpriteRenderer.Sprite;

    /// <summary>Shows on the ground where the copy would stand.</summary>
    protected virtual void MarkGround(PlaceGhost ghost, TObject piece, Vector2Int cell) { }

    protected virtual void ClearGround(PlaceGhost ghost) { }

    /// <summary>Turns the first piece of a row along the way that the player takes.</summary>
    protected virtual void Turn(TObject piece, Vector2 start, Vector2 way) { }

    /// <summary>Whether a dragged row may have its next piece there.</summary>
    protected virtual bool CanGoOnAt(TObject piece, Vector2Int cell) => piece.HasRoom(cell);

    /// <summary>The first piece of a row that goes on around a corner from the last one of another, if the player takes that way.</summary>
    protected virtual Next? TurnAfter(TObject last, Vector2Int stepBefore, Vector2 way) => null;

    /// <summary>One row takes at most the ghosts divided by this number.</summary>
    protected virtual int DivisorOf(TObject piece) => 4;

    protected abstract TObject? Spawn(TId id);

    protected void Move(TObject piece, Vector2Int cell)
    {
        piece.Translator.Translate(isometric.ConvertToWorldCell(cell));
        piece.Settle();
    }

    private static Vector2Int CellOf(Vector2Int start, Vector2Int way, int index) =>
        new(start.x + way.x * (index + 1), start.y + way.y * (index + 1));

    /// <summary>How much of a step the way covers.</summary>
    private static float ShareOf(Vector2 way, Vector2Int step) =>
        (way.X * step.x + way.Y * step.y) / Math.Max(1, step.x * step.x + step.y * step.y);

    /// <summary>Moves the piece in the hand there, or takes the next one out if it stays where it is.</summary>
    private bool PutAt(Vector2 place, bool stays)
    {
        if (Selected is not { } piece || SpotFinder.Find(piece, place) is not { } cell)
            return false;
        if (!stays || !piece.HasRoom())
            Move(piece, cell);
        else if (cell != piece.TranslatorIsoCellIndex)
            LayAndTakeNext(piece, cell, piece.IsFlipped);
        return true;
    }

    private Next? GoOn(TObject piece, Vector2 way)
    {
        var step = ShareOf(way, lastStep) >= StepShare ? lastStep : WaysOf(piece).MaxBy(step => ShareOf(way, step));
        var isStraight = lastStep == default || lastStep == step;
        var next = piece.TranslatorIsoCellIndex + step;
        return ShareOf(way, step) >= (isStraight ? StepShare : CornerShare) && CanGoOnAt(piece, next) ? new(next, step, piece.IsFlipped) : null;
    }

    private void Refresh()
    {
        if (end != Selected)
            end = null;
        var before = shown;
        shown = Selected is { } piece && piece.IsPlacable() ? ShowFrom(piece) : 0;
        for (var i = shown; i < before; i++)
        {
            ghosts[i].Hide();
            ClearGround(ghosts[i]);
        }
    }

    /// <summary>Returns how many there are.</summary>
    private int ShowFrom(TObject piece)
    {
        Begin(piece);
        var count = 0;
        var most = Math.Min(ghosts.Length / DivisorOf(piece), Model.SpareCountOf(piece.Id));
        foreach (var way in WaysOf(piece))
        {
            for (var i = 0; i < most && CellOf(piece.TranslatorIsoCellIndex, way, i) is var cell && piece.IsPlacable(cell); i++)
            {
                var before = i == 0 ? null : ghosts[count - 1];
                ghosts[count].Show(piece, before, SpriteAt(piece, cell), way, i, isometric.GetWorldCellPosition(isometric.ConvertToWorldCell(cell)));
                MarkGround(ghosts[count++], piece, cell);
            }
        }
        return count;
    }

    /// <summary>Without another one in the inventory, the hand is empty afterwards.</summary>
    private void LayAndTakeNext(TObject piece, Vector2Int cell, bool isFlipped)
    {
        var id = piece.Id;
        var record = Model.FindSpare(id);
        touchController.DeselectAll();
        if (record != null && Spawn(id) is { } next)
            TakeInHand(next, record, cell, isFlipped);
    }

    private void TakeInHand(TObject piece, TData record, Vector2Int cell, bool isFlipped)
    {
        piece.ShowAt(record, isometric.ConvertToWorldCell(cell), isFlipped);
        piece.TakeInHand();
        piece.Settle();
    }

    /// <summary>The last piece stays selected, so that the row can go on from there.</summary>
    private void LayRow(Vector2Int way, int last)
    {
        if (Selected is not { } first || !first.IsPlacable() || !first.IsPlacable(CellOf(first.TranslatorIsoCellIndex, way, last)))
            return;
        KnowsRows.Value = true;
        var id = first.Id;
        var isFlipped = first.IsFlipped;
        var start = first.TranslatorIsoCellIndex;

        // The medals of the first piece would swallow the sound of the last one.
        soundPlayer.IsLock = true;
        touchController.DeselectAll();
        soundPlayer.IsLock = false;
        for (var i = 0; i <= last && Model.FindSpare(id) is { } record && Spawn(id) is { } piece; i++)
        {
            var cell = CellOf(start, way, i);
            if (i == last)
            {
                TakeInHand(piece, record, cell, isFlipped);
                (end, lastStep) = (piece, way);
            }
            else
            {
                piece.ShowAt(record, isometric.ConvertToWorldCell(cell), isFlipped);
                piece.Place();
                piece.PlayShowUpAnim();
            }
        }
    }

    /// <summary>Where the next piece of a row lies, and how it is reached from the one before.</summary>
    protected readonly record struct Next(Vector2Int Cell, Vector2Int Step, bool IsFlipped);
}
