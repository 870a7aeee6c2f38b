using Engine;
using Vesk.Isometric;
using Vesk.Serializable;

namespace Brambleway;

/// <summary>Shows a thing that stands on the ground and hides what is behind it: a fence or a piece of furniture.</summary>
public abstract class StandingGameObject<TId, TData, TSelf> : ItemGameObject<TId, TData, TSelf>
    where TId : struct, Enum
    where TData : ItemData<TId>, new()
    where TSelf : ItemGameObject<TId, TData, TSelf>
{
    [Inject] private readonly EditGridTiles editGridTiles = null!;
    [Inject] private readonly Isometric isometric = null!;

    public override bool IsFlipped { get => Sprites.IsFlipped; set => Sprites.IsFlipped = value; }

    public int SortingGroupOrder => SortingGroup.Order;

    protected ItemSprites Sprites => field ??= Object.Get<ItemSprites>();

    private SortingGroup SortingGroup => field ??= Sprites.Group.Get<SortingGroup>();

    protected abstract Vector2Int Size { get; }

    /// <summary>Opaque, since <see cref="FadedInEditor"/> fades all things together.</summary>
    protected override byte FadedAlpha => byte.MaxValue;

    public override void SetSortingOrderAndZDepth(int order, float z)
    {
        base.SetSortingOrderAndZDepth(order, z);
        SortingGroup.Order = order;
    }

    /// <summary>Turns around its middle, as far as whole cells allow.</summary>
    public override void Flip()
    {
        var cell = TranslatorIsoCellIndex;
        var before = FootprintAt(default).Middle;
        IsFlipped = !IsFlipped;
        var shift = before - FootprintAt(default).Middle;
        Translator.Translate(isometric.ConvertToWorldCell(new(cell.x + (int)shift.X, cell.y + (int)shift.Y)));
        HideEditGridTile();
        ShowEditGridTile();
    }

    public override void DropToOldBox()
    {
        HideEditGridTile();
        base.DropToOldBox();
    }

    /// <summary>Marks the cells below it, while the player arranges things.</summary>
    public void ShowEditGridTile()
    {
        if (SubScene.Current != SubScene.Scene.BaseEditor)
            return;
        editGridTiles.Place(Object, TranslatorIsoCellIndex, IsFlipped ? new(Size.y, Size.x) : Size);
        CheckPlacable();
    }

    public void HideEditGridTile() => editGridTiles.RemoveAll(Object);

    protected override void OnSelectThis()
    {
        base.OnSelectThis();
        Sprites.PrepareFlip();
        ShowEditGridTile();
    }

    protected override void OnDeselectThis()
    {
        base.OnDeselectThis();
        HideEditGridTile();
    }
}
