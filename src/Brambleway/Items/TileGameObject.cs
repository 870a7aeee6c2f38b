/*
 * Gives tiles their own object type, with all behaviour inherited from ItemGameObject.
 */
namespace Brambleway;

public sealed class TileGameObject : ItemGameObject<Tile.Data>;
