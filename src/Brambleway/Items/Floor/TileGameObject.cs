using Art;
using Engine;
using SkiaSharp;
using Vesk.Event;
using Vesk.Isometric;
using Vesk.Serializable;

namespace Brambleway;

/// <summary>
/// Shows a tile. An unselected tile is drawn by its yard's floor with all others; a selected one is drawn separately.
/// </summary>
public class TileGameObject : ItemGameObject<Tile.Id, Tile.Data, TileGameObject>
{
    /// <summary>The time for a tile to grow, or to return to its normal colour and size when it is deselected.</summary>
    public const float SettleSeconds = .3f;

    /// <summary>Tiles that are selected together show as a grid of thin lines.</summary>
    private const float GridWidth = .016f;

    private const float SingleOutline = .045f;
    private const float Rim = .05f;

    /// <summary>Over all other tiles, below what stands on them.</summary>
    private const int HighestOrder = ItemTemplates.ShadowOrder - 1;

    [Inject] private readonly SelectSubject selectSubject = null!;
    [Inject] private readonly Tile tile = null!;
    [Inject] private readonly TileGameObjectList tiles = null!;
    [Inject] private readonly Isometric isometric = null!;
    [Inject] private readonly TilePatterns patterns = null!;
    [Inject] private readonly YardFloors floors = null!;
    [Inject] private readonly SnowingPlayer weather = null!;
    [Inject] private readonly PressRules pressRules = null!;

    [Inject("gird_tile_editable")] private readonly SKColor freeColor = default;

    private Picture? hatching;
    private YardFloor? floor;
    private IDisposable? selectionChanges;

    /// <summary>Whether it is the only selected thing.</summary>
    private bool isSingle;

    private bool isBlocked;

    protected override ItemModel<Tile.Id, Tile.Data, TileGameObject> Model => tile;

    /// <summary>A tile of this kind without neighbours, as it would look at a cell.</summary>
    public Sprite SingleAt(Vector2Int isoCellIndex) =>
        weather.IsWinter ? patterns.GetInWinter(Id, isoCellIndex, isSingle: true) : patterns.GetSingle(Id, isoCellIndex);

    public override void SetData(Tile.Data record)
    {
        base.SetData(record);
        Lay();
    }

    public override void OnDespawned()
    {
        CancelCall(Lay);
        Lift();
    }

    public override void SetSortingOrderAndZDepth(int order, float z)
    {
        base.SetSortingOrderAndZDepth(order, z);
        TouchSelectableSpriteRenderer.Order = Math.Min(order, HighestOrder);
    }

    /// <summary>Tiles can be touched only while the player arranges things.</summary>
    public override void UpdateTouchCollider() =>
        GetTouchCollider().On = !IsLock && SubScene.Current == SubScene.Scene.BaseEditor;

    /// <summary>In winter, a new yard is white from the beginning.</summary>
    public override void PlayShowUpAnim(float delay = 0)
    {
        Lift();
        if (floors.At(TranslatorIsoCellIndex).Covers(Id))
            TouchSelectableSpriteRenderer.Look = Look.SilhouetteOf(Tiles.ColorOf($"{Id}", inSnow: true));
        else
            ShowPattern();
        base.PlayShowUpAnim(delay);
        CallLater(Lay, delay + SettleSeconds);
    }

    public override void PlayEditableAnim(float duration)
    {
        base.PlayEditableAnim(duration);
        ShowBlocked(false);
    }

    /// <summary>Over a floor it takes the place of one tile, instead of parts of several.</summary>
    public override void Settle()
    {
        IsAimed = false;
        if (!IsPlacable() && SpotFinder.Find(this, Isometric.PositionOf(FootprintAt(TranslatorIsoCellIndex).Middle), Tile.Side) is { } cell)
            Translator.Translate(isometric.ConvertToWorldCell(cell));
        base.Settle();
    }

    /// <summary>A red rim and hatching leave the tile's pattern visible, unlike a red tint.</summary>
    public override void PlayNotEditableAnim(float duration)
    {
        base.PlayEditableAnim(duration);
        ShowBlocked(!HasRoom());
    }

    protected override void Created()
    {
        base.Created();
        Translator.OnTranslate += _ => ShowPattern();
        TouchSelectable.ClickableWhen = () => pressRules.IsClickable(this);
    }

    protected override void OnSelectThis()
    {
        CancelCall(Lay);
        Lift();
        ShowPattern();
        if (IsNew)
            patterns.Prepare(Id, TranslatorIsoCellIndex, weather.IsWinter);
        base.OnSelectThis();
        CheckPlacable();
        selectionChanges?.Dispose();
        selectionChanges = selectSubject.Stream.Subscribe(_ => SortOutline());
    }

    protected override void OnDeselectThis()
    {
        selectionChanges?.Dispose();
        hatching?.On = false;
        ShowAsSingle(false);
        base.OnDeselectThis();
        if (Object.IsActive)
            CallLater(Lay, SettleSeconds);
    }

    protected override void OnTransitWorld()
    {
        base.OnTransitWorld();
        UpdateTouchCollider();
    }

    protected override void OnTransitBaseEditor() => UpdateTouchCollider();

    protected override bool IsFadedIn(EditorTab? tab) => tab is FenceTab;

    protected override void Despawn() => Pools.Despawn(this);

    /// <summary>The floor that lies there takes the place that this one leaves. All others go back into the inventory.</summary>
    protected override void MakeRoom()
    {
        if (!HasRoom())
            return;
        var others = tiles.FindIn(Yard.WithoutEdges(FootprintAt(TranslatorIsoCellIndex)), except: this);

        // Without room beside another selected one, it returns to its old place.
        if (Array.Exists(others, static other => other.IsMoved))
            return;
        var old = WorldCellIndex;

        // From now on, nothing else can come here.
        Data.WorldCellIndex = TranslatorWorldCellIndex;
        foreach (var other in others)
        {
            if (IsNew || !other.TryMoveTo(old))
                other.DropToOldBox();
        }
    }

    private bool TryMoveTo(Vector2Int worldCell)
    {
        if (!CanReturnTo(isometric.ConvertToIsometricCell(worldCell)))
            return false;
        WorldCellIndex = worldCell;
        IsMute = true;
        Place();
        IsMute = false;
        return true;
    }

    /// <summary>The outline of a single selected tile is drawn over the faded furniture.</summary>
    private void SortOutline()
    {
        ShowAsSingle(selectSubject.Selected.Count == 1);
        if (Outline == null)
            return;
        if (isSingle)
        {
            Outline.Width = SingleOutline;
            Outline.OwnOrder = InHandOrder;
            Outline.IsHollow = true;
        }
        else
        {
            Outline.OwnOrder = null;
            Outline.IsHollow = false;
            Outline.Width = GridWidth;
        }
        ColorRim();
    }

    /// <summary>A white outline alone would be lost on snow.</summary>
    private void ColorRim()
    {
        Outline?.RimWidth = isBlocked || isSingle ? Rim : 0;
        Outline?.Rim = isBlocked ? Theme.News : freeColor;
    }

    private void ShowBlocked(bool value)
    {
        isBlocked = value;
        ColorRim();
        if (isBlocked && hatching == null)
        {
            hatching = new(patterns.Hatching) { Order = InHandOrder + 1 };
            TouchSelectable.Object.Add(new SceneObject("Hatching") { Components = [hatching] });
        }
        hatching?.On = isBlocked;
    }

    private void ShowAsSingle(bool value)
    {
        if (isSingle == value)
            return;
        isSingle = value;
        ShowPattern();
    }

    /// <summary>In winter, the snow of the yard lies below a tile that is not a part of the floor.</summary>
    private void ShowPattern()
    {
        if (floor != null)
            Lay();
        else if (isSingle)
            TouchSelectableSpriteRenderer.Change(SingleAt(TranslatorIsoCellIndex));
        else if (weather.IsWinter)
            TouchSelectableSpriteRenderer.Sprite = patterns.GetInWinter(Id, TranslatorIsoCellIndex, isSingle: false);
        else
            TouchSelectableSpriteRenderer.Sprite = patterns.Get(Id, TranslatorIsoCellIndex);
    }

    private void Lay()
    {
        floor?.Remove(this);
        TouchSelectableSpriteRenderer.On = false;
        TouchSelectableSpriteRenderer.Look = default;
        TouchSelectableSpriteRenderer.Sprite = patterns.Get(Id, TranslatorIsoCellIndex);
        floor = floors.At(TranslatorIsoCellIndex);
        floor.Add(this);
    }

    private void Lift()
    {
        TouchSelectableSpriteRenderer.On = true;
        floor?.Remove(this);
        floor = null;
    }
}
