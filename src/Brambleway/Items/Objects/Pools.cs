using Engine;

namespace Brambleway;

/// <summary>The pools of park objects, by item id. Objects are reused and never destroyed.</summary>
public sealed class Pools
{
    private readonly ItemPools<Furniture.Id, Furniture.Data, FurnitureGameObject> furniture;
    private readonly ItemPools<Fence.Id, Fence.Data, FenceGameObject> fences;
    private readonly ItemPools<Tile.Id, Tile.Data, TileGameObject> tiles;
    private readonly Dictionary<BreedScriptableDictionary.Key, Pool<PetGameObject>> pets;

    public Pools(
        ItemTemplates templates,
        BreedScriptableDictionary breedDic,
        [Inject("PetPool")] SceneObject petPool,
        [Inject("FurniturePool")] SceneObject furniturePool,
        [Inject("FencePool")] SceneObject fencePool,
        [Inject("TilePool")] SceneObject tilePool)
    {
        furniture = new(furniturePool, templates.Furniture);
        fences = new(fencePool, templates.Fence);
        tiles = new(tilePool, templates.Tile);
        pets = breedDic.KeysToList().ToDictionary(
            breed => breed, breed => new Pool<PetGameObject>(petPool, () => PetGameObject.Build(breedDic.Get(breed))));

        // Prefills the pools for a new yard only; they grow on demand, since a park may be paved with something else.
        furniture.Prepare(Brambleway.Furniture.Id.GreenMat, 1);
        furniture.Prepare(Brambleway.Furniture.Id.LittleTree, 1);
        fences.Prepare(Fence.Id.WoodBasic, 32);
        tiles.Prepare(Tile.Id.SummerGrass, 169);
    }

    /// <summary>Null for an unknown id, as in the other overloads.</summary>
    public FurnitureGameObject? Spawn(Furniture.Id id) => furniture.Spawn(id);

    public FenceGameObject? Spawn(Fence.Id id) => fences.Spawn(id);

    public TileGameObject? Spawn(Tile.Id id) => tiles.Spawn(id);

    public PetGameObject? Spawn(BreedScriptableDictionary.Key breed) => pets.GetValueOrDefault(breed)?.Spawn();

    public void Despawn(PetGameObject petGO) => pets[petGO.Breed].Despawn(petGO);

    public void Despawn(FurnitureGameObject furnitureGO) => furniture.Despawn(furnitureGO);

    public void Despawn(FenceGameObject fenceGO) => fences.Despawn(fenceGO);

    public void Despawn(TileGameObject tileGO) => tiles.Despawn(tileGO);
}
