using Engine;
using SkiaSharp;
using Vesk.Serializable;

namespace Brambleway;

/// <summary>An item that the player can move, place and store. In the editor, deselecting it places it.</summary>
public abstract class Editable : Selectable
{
    [Inject("noteditable")] private readonly SKColor notEditableColor = default;

    /// <summary>The cell over which the thing is now, while it is dragged as well.</summary>
    public Vector2Int TranslatorWorldCellIndex => Translator.ToWorldCell;

    /// <summary>Whether it was taken out of the inventory and not put down yet.</summary>
    public virtual bool IsNew => false;

    /// <summary>Whether it was taken out of the inventory and is still selected, though a click may have put it down.</summary>
    public bool IsInHand => IsNew || isLaid;

    /// <summary>Whether it was put down and is still selected, just as it was put down.</summary>
    public bool IsPutDown => isLaid && !IsMoved;

    /// <summary>Whether it is not where it was put down last.</summary>
    public abstract bool IsMoved { get; }

    /// <summary>Whether the player holds it where it can't stand, or where other floors must make room for it.</summary>
    public bool IsMisplaced => (IsNew || IsMoved) && !IsPlacable();

    /// <summary>Whether nothing was put down at its earlier place since it was picked up.</summary>
    public virtual bool CanReturn => true;

    /// <summary>Whether the player has chosen its place. A new piece first lies where there was room.</summary>
    public bool IsAimed { get; protected set; }

    /// <summary>The isometric cells that it covers now.</summary>
    public Area Footprint => PlacableChecker.Footprint;

    public EditableTranslator Translator => field ??= Object.Get<EditableTranslator>();

    /// <summary>How high it floats over the ground while the player holds it.</summary>
    protected virtual float HandHeight => .1f;

    protected SpriteSorter Sorter => field ??= Object.Get<SpriteSorter>();

    /// <summary>Whether it was put down and is still selected.</summary>
    private bool isLaid;

    private EditablePlacableChecker PlacableChecker => field ??= Object.Get<EditablePlacableChecker>();

    /// <summary>Writes the item's record to its store.</summary>
    public abstract void Save();

    /// <summary>Places the item at its current cell, or returns it to its previous one if that is blocked.</summary>
    public abstract void Place();

    /// <summary>Places an item that has room, but leaves it selected.</summary>
    public void PutDown()
    {
        Place();
        isLaid = true;
    }

    /// <summary>Returns a selected item to where it was before: to its place, or to the inventory.</summary>
    public abstract void TakeBack();

    /// <summary>Returns the item to the inventory, if it can be stored.</summary>
    public virtual void DropToOldBox() { }

    /// <summary>Called when sorting has assigned the item's draw order; later ones are nearer, with a lower depth.</summary>
    public virtual void SetSortingOrderAndZDepth(int order, float z)
    {
        if (!IsSelected())
            TouchSelectable.Object.Depth = z;
        ZDepth = z;
    }

    /// <summary>Whether it would continue what lies there. The pointer may then be farther away.</summary>
    public virtual bool IsInLine(Vector2Int isoCellIndex) => false;

    /// <summary>Called when the player has moved the thing to a place.</summary>
    public virtual void Settle() => IsAimed = true;

    /// <summary>Mirrors the item, if it can be flipped.</summary>
    public virtual void Flip() { }

    public bool IsTranslating() => Translator.IsTranslating;

    public bool IsPlacable() => PlacableChecker.IsPlacable();

    /// <summary>Whether the thing could stand at another place.</summary>
    public bool IsPlacable(Vector2Int isoCellIndex) => PlacableChecker.IsPlacable(isoCellIndex);

    /// <summary>Whether the thing could stand on those cells, turned to its other side, too.</summary>
    public bool IsPlacable(in Area footprint) => PlacableChecker.IsPlacable(footprint);

    /// <summary>Whether the thing could be put back there, although other selected things may be held over the place.</summary>
    public bool CanReturnTo(Vector2Int isoCellIndex) => PlacableChecker.CanReturnTo(isoCellIndex);

    /// <summary>Whether nothing else was put down where it is.</summary>
    public bool CanStay() => PlacableChecker.CanStay();

    /// <summary>Whether the player may put it down where it is.</summary>
    public bool HasRoom() => PlacableChecker.HasRoom();

    /// <summary>Whether the plots below it are the player's.</summary>
    public bool IsOnOwnGround() => PlacableChecker.IsOnOwnGround();

    public bool HasRoom(Vector2Int isoCellIndex) => PlacableChecker.HasRoom(isoCellIndex);

    /// <summary>The cells that it would cover at another place.</summary>
    public Area FootprintAt(Vector2Int isoCellIndex) => PlacableChecker.FootprintAt(isoCellIndex);

    /// <summary>Shows on a selected thing whether it can stand where it is.</summary>
    public void CheckPlacable() => PlacableChecker.Check();

    public virtual void PlayEditableAnim(float duration) => TintTo(SelectedColor, duration);

    public virtual void PlayNotEditableAnim(float duration) => TintTo(notEditableColor, duration);

    /// <summary>Moves the thing into the cell that is nearest to it.</summary>
    public virtual void TranslateToNearCell() { }

    public bool IsLockSpriteSorterUntilTranslate() => Sorter.IsLock;

    /// <summary>Freezes the item's draw order until it moves to another cell.</summary>
    public void LockSpriteSorterUntilTranslate() => Sorter.IsLock = true;

    /// <summary>Whether nothing was put down on the cells; what the player holds over them doesn't count.</summary>
    protected bool IsFree(in Area cells) => PlacableChecker.IsFree(cells, ignoresMoved: true);

    protected override void OnSelectThis()
    {
        base.OnSelectThis();
        if (SubScene.Current == SubScene.Scene.BaseEditor)
            Object.TryGet<ItemSprites>()?.Raise(HandHeight);
    }

    protected override void OnDeselect()
    {
        Object.TryGet<ItemSprites>()?.Lower();
        if (IsLockSpriteSorterUntilTranslate())
            TranslateToNearCell();
        base.OnDeselect();
    }

    protected override void OnDeselectThis()
    {
        base.OnDeselectThis();
        var isPlaced = IsPutDown;
        isLaid = false;
        if (!isPlaced && Object.IsActive && SubScene.Current == SubScene.Scene.BaseEditor)
            Place();
    }
}
