using Engine;

namespace Brambleway;

/// <summary>Binds the item models and their catalogs.</summary>
public static class ItemsInstaller
{
    public static void Install(Container container)
    {
        container.Single<ItemStores>();
        container
            .Single<Furniture>()
            .Single<Furniture.Persistence>()
            .Single<Furniture.CreateSubject>()
            .Single<Furniture.PlaceSubject>()
            .Single<Furniture.ReturnToInventorySubject>()
            .Single<Furniture.DeleteSubject>()
            .Single<FurnitureGameObjectList>();
        container
            .Single<Fence>()
            .Single<Fence.Persistence>()
            .Single<Fence.CreateSubject>()
            .Single<Fence.PlaceSubject>()
            .Single<Fence.ReturnToInventorySubject>()
            .Single<Fence.DeleteSubject>()
            .Single<FenceGameObjectList>();
        container
            .Single<Tile>()
            .Single<Tile.Persistence>()
            .Single<Tile.CreateSubject>()
            .Single<Tile.PlaceSubject>()
            .Single<Tile.ReturnToInventorySubject>()
            .Single<Tile.DeleteSubject>()
            .Single<TileGameObjectList>();
        container
            .Single<FurnitureScriptableDictionary>()
            .Single<FenceScriptableDictionary>()
            .Single<TileScriptableDictionary>()
            .Single<FurniturePackScriptableDictionary>()
            .Single<Items>();
        container.Single<EditableTranslator.TranslateSubject>();
    }
}
