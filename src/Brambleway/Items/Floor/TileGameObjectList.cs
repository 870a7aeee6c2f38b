/*
 * Binds the shared object list to tiles, handing it their model, area and three change subjects.
 */
namespace Brambleway;

public sealed class TileGameObjectList(
    Tile tile,
    MyArea myArea,
    Tile.PlaceSubject placeSubject,
    Tile.ReturnToInventorySubject returnToInventorySubject,
    Tile.DeleteSubject deleteSubject)
    : GameObjectList<Tile.Id, Tile.Data, TileGameObject>(tile, myArea, placeSubject, returnToInventorySubject, deleteSubject);
