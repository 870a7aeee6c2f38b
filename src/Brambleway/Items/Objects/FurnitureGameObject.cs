using Engine;
using Vesk.Serializable;

namespace Brambleway;

/// <summary>Shows a piece of furniture.</summary>
public partial class FurnitureGameObject : StandingGameObject<Furniture.Id, Furniture.Data, FurnitureGameObject>
{
    [Inject] private readonly Furniture furniture = null!;
    [Inject] private readonly FurnitureScriptableDictionary furnitureDic = null!;

    public override bool IsFlipped { get => base.IsFlipped; set => base.IsFlipped = value && Value.IsFlippable; }

    protected override ItemModel<Furniture.Id, Furniture.Data, FurnitureGameObject> Model => furniture;

    protected override Vector2Int Size => Value.Size;

    protected FurnitureScriptableDictionary.Value Value => furnitureDic.Get(Id);

    public override void OnDespawned()
    {
        HideDeliveryProgress();
        CancelCall(Pop);
        base.OnDespawned();
    }

    public override void SetData(Furniture.Data record)
    {
        base.SetData(record);
        if (record.Status != ItemStatus.InInventory)
            ShowDeliveryProgress();
    }

    /// <summary>The countdown starts after the selection, so that an overdue piece shows no dust while it is held.</summary>
    public override void TakeInHand()
    {
        base.TakeInHand();
        ShowDeliveryProgress();
        deliveryProgress?.Hide();
    }

    /// <summary>A piece that Undo takes out of the inventory was not in the hand, where its countdown would have started.</summary>
    public override void Place()
    {
        base.Place();
        if (!IsNew && deliveryProgress == null)
            ShowDeliveryProgress();
    }

    public override void Flip()
    {
        if (!Value.IsFlippable)
            return;
        base.Flip();
        deliveryProgress?.Object.WorldPosition = Middle;
    }

    /// <summary>Deletes the piece permanently.</summary>
    public virtual void Recycle()
    {
        HideEditGridTile();
        furniture.Delete(this);
        Save();
        Despawn();
    }

    protected override bool IsFadedIn(EditorTab? tab) => tab is FenceTab or TileTab;

    protected override void Despawn() => Pools.Despawn(this);

    /// <summary>Hides the delivery countdown while the piece is selected in the editor.</summary>
    protected override void OnSelectThis()
    {
        base.OnSelectThis();
        if (SubScene.Current == SubScene.Scene.BaseEditor)
            deliveryProgress?.Hide();
    }

    protected override void OnDeselectThis()
    {
        base.OnDeselectThis();
        deliveryProgress?.Show();
    }
}
