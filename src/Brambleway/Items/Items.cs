namespace Brambleway;

/// <summary>Looks up furniture, fences and tiles for callers that handle all three by their ids.</summary>
public sealed class Items(
    Furniture furniture,
    Fence fence,
    Tile tile,
    FurnitureScriptableDictionary furnitureDic,
    FenceScriptableDictionary fenceDic,
    TileScriptableDictionary tileDic,
    User.LevelPersistence level)
{
    /// <summary>Also true if the player has recycled it.</summary>
    public bool IsOwn(Enum id) => id switch
    {
        Furniture.Id its => furniture.IsOwn(its),
        Fence.Id its => fence.IsOwn(its),
        Tile.Id its => tile.IsOwn(its),
        _ => false,
    };

    public Ownership OwnershipOf(Enum id)
    {
        if (IsOwn(id))
            return Ownership.Own;
        return Get(id).UnlockLevel > level.Value ? Ownership.Locked : Ownership.Unknown;
    }

    public IItemValue Get(Enum id) => id switch
    {
        Furniture.Id its => furnitureDic.Get(its),
        Fence.Id its => fenceDic.Get(its),
        Tile.Id its => tileDic.Get(its),
        _ => throw new ArgumentException($"{id} is no item.", nameof(id)),
    };
}
