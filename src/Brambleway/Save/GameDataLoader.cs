namespace Brambleway;

/// <summary>Brings what the player owns into memory when the game starts. What cannot be read is left out: a start always ends.</summary>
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
