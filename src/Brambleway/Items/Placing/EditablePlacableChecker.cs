using Engine;
using Vesk.Isometric;
using Vesk.Serializable;

namespace Brambleway;

/// <summary>Checks where its item can be placed: entirely inside owned yards, without overlapping others.</summary>
public abstract class EditablePlacableChecker : Component
{
    private const float TintSeconds = .1f;

    [Inject] private readonly Isometric isometric = null!;
    [Inject] private readonly MyArea myArea = null!;
    [Inject] private readonly SubScene subScene = null!;

    protected Editable Editable => field ??= Object.Get<Editable>();

    /// <summary>The cells that the thing covers now.</summary>
    public Area Footprint => FootprintAt(Cell);

    private Vector2Int Cell => isometric.ConvertToIsometricCell(Editable.TranslatorWorldCellIndex);

    /// <summary>Tints the thing while the player arranges it.</summary>
    public void Check()
    {
        if (!Editable.IsSelected() || subScene.Current != SubScene.Scene.BaseEditor)
            return;
        var isPlacable = IsPlacable();
        if (isPlacable)
            Editable.PlayEditableAnim(TintSeconds);
        else
            Editable.PlayNotEditableAnim(TintSeconds);
        ShowOnGround(isPlacable);
    }

    public bool IsPlacable() => IsPlacable(Cell);

    public bool IsPlacable(Vector2Int isoCellIndex) => IsPlacable(FootprintAt(isoCellIndex));

    /// <summary>Whether the thing could stand there turned to its other side, too.</summary>
    public bool IsPlacable(in Area footprint) => IsOnOwnGround(footprint) && IsFree(Yard.WithoutEdges(footprint), ignoresMoved: false);

    /// <summary>Whether there is room as soon as the player has put down elsewhere what was moved there.</summary>
    public bool CanReturnTo(Vector2Int isoCellIndex) =>
        IsOnOwnGround(isoCellIndex) && IsFree(Yard.WithoutEdges(FootprintAt(isoCellIndex)), ignoresMoved: true);

    public bool CanStay() => CanReturnTo(Cell);

    public bool HasRoom() => HasRoom(Cell);

    public bool IsOnOwnGround() => IsOnOwnGround(Cell);

    /// <summary>Whether the player may put the thing there, even if something has to make room for it.</summary>
    public virtual bool HasRoom(Vector2Int isoCellIndex) => IsPlacable(isoCellIndex);

    public abstract Area FootprintAt(Vector2Int isoCellIndex);

    /// <summary>Whether the cells are free of other items on the same level.</summary>
    public abstract bool IsFree(in Area cells, bool ignoresMoved);

    protected bool IsOnOwnGround(Vector2Int isoCellIndex) => IsOnOwnGround(FootprintAt(isoCellIndex));

    private bool IsOnOwnGround(in Area footprint) => myArea.ContractedContains(Yard.WithoutEdges(footprint));

    protected virtual void ShowOnGround(bool isPlacable) { }
}
