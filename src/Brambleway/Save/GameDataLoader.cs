namespace Brambleway;

/// <summary>Loads the player's data at the start. Unreadable data is skipped, so that loading always finishes.</summary>
public sealed class GameDataLoader(
    Furniture furniture,
    Fence fence,
    Tile tile,
    Pet pet,
    BreedOwnableCountPersistence ownableCount,
    ItemStores stores,
    RecordPlace place,
    CloudRecorder cloudRecorder)
{
    public bool IsDone { get; private set; }

    public void Load()
    {
        stores.Load();
        place.Choose();
        cloudRecorder.FinishRestore();
        furniture.Initialize();
        fence.Initialize();
        tile.Initialize();
        pet.Initialize();
        ownableCount.Recount(pet.All);
        IsDone = true;
    }
}
