/*
 * Registers, for furniture, fences and tiles alike, the model, its persistence and its list of
 * park objects, and then the catalogs.
 */
using Engine;

namespace Brambleway;

/// <summary>Binds the item models and their catalogs.</summary>
public static class ItemsInstaller
{
    public static void Install(Container container)
    {
        // Shared by the item models: ItemModel asks it to save soon after adding a thing.
        container.Single<ItemStores>();
        container
            .Single<Furniture>()
            .Single<Furniture.Persistence>()
            .Single<FurnitureGameObjectList>();
        container
            .Single<Fence>()
            .Single<Fence.Persistence>()
            .Single<FenceGameObjectList>();
        container
            .Single<Tile>()
            .Single<Tile.Persistence>()
            .Single<TileGameObjectList>();
        // Items takes the three models and their three catalogs in its constructor, so it depends
        // on the bindings above.
        container
            .Single<FurnitureScriptableDictionary>()
            .Single<FenceScriptableDictionary>()
            .Single<TileScriptableDictionary>()
            .Single<FurniturePackScriptableDictionary>()
            .Single<Items>();
    }
}
