/*
 * Puts the delivery state of a furniture record on screen. SetData tints an undelivered piece
 * pale, and CompleteDeliveryProgress later restores its colour, saves the record and, unless the
 * piece is selected, lets it pop up. NormalColor holds the tint between these steps; OnSpawned
 * resets it to white, so SetData has to come afterwards for the paleness to last.
 */
using Engine;
using SkiaSharp;
using Vesk.Serializable;

namespace Brambleway;

/// <summary>Shows a piece of furniture. Until it is delivered, it is only a pale picture of itself.</summary>
public class FurnitureGameObject : StandingGameObject<Furniture.Id, Furniture.Data, FurnitureGameObject>
{
    /// <summary>
    /// Of 255, so about half opacity.
    /// </summary>
    private const byte PaleAlpha = 128;
    private const float BreathSeconds = .35f;
    private const float PopSeconds = .2f;

    [Inject] private readonly Furniture furniture = null!;
    [Inject] private readonly FurnitureScriptableDictionary furnitureDic = null!;

    /// <summary>Writing it stores nothing.</summary>
    public bool IsDelivered
    {
        get => Data.isDelivered;
        set
        {
            Data.isDelivered = value;
            UpdateTouchCollider();
        }
    }

    protected override ItemModel<Furniture.Id, Furniture.Data, FurnitureGameObject> Model => furniture;

    protected override Vector2Int Size => Value.Size;

    protected FurnitureScriptableDictionary.Value Value => furnitureDic.Get(Id);

    public override void OnSpawned()
    {
        // The object comes from a pool and could still have the pale colour of its last use.
        NormalColor = SKColors.White;
        base.OnSpawned();
    }

    public override void OnDespawned()
    {
        base.OnDespawned();
        // A pop still waiting would otherwise rescale an object that is back in the pool or
        // already shows another piece.
        CancelCall(Pop);
    }

    public override void SetData(Furniture.Data record)
    {
        base.SetData(record);
        ShowDeliveryProgress();
    }

    public override void Flip()
    {
        if (Value.IsFlippable)
            base.Flip();
    }

    /// <summary>The piece has arrived: it pops up in its full colours, and is saved at once.</summary>
    public void CompleteDeliveryProgress()
    {
        // A second call neither pops nor saves again.
        if (IsDelivered)
            return;
        IsDelivered = true;
        NormalColor = SKColors.White;
        if (!IsSelected())
        {
            TintTo(NormalColor, 0);
            Object.StopMoves();
            Object.Scale = new(1e-4f);
            CallLater(Pop, BreathSeconds);
        }
        else if (SubScene.Current == SubScene.Scene.World)
        {
            TouchSelectable.Deselect();
        }
        // Comes after the flag is set, so that the stored record says delivered.
        furniture.Save(Data, diskSave: true);
    }

    /// <summary>Throws the piece away for good.</summary>
    public virtual void Recycle()
    {
        HideEditGridTile();
        furniture.Delete(this);
        Save();
        Despawn();
    }

    protected override bool IsFadedIn(string tab) => tab is "FenceTab" or "TileTab";

    protected override void Despawn() => Pools.Despawn(this);

    private void ShowDeliveryProgress()
    {
        if (IsDelivered)
            return;
        NormalColor = SKColors.White.WithAlpha(PaleAlpha);
        if (!IsSelected())
            TintTo(NormalColor, 0);
    }

    private void Pop()
    {
        // Jumps from 0.0001 to 0.7 and grows from there, so full size is reached .35 + .2 = .55
        // seconds after delivery.
        Object.Scale = new(.7f);
        Object.ScaleTo(1, PopSeconds).By(PopMoves.Curve);
    }
}
