/*
 * Supplies the tile-specific parts of a bundle row: ShopBundle takes its catalogue from the
 * injected dictionary, hands the goods to Tile in Create, and gets a drawing that is found by the
 * id's name.
 */
using Art;
using Engine;

namespace Brambleway;

public sealed class ShopTile(string name, Tile.Id first, Payment payment, int instanceId = -1, int maxPurchasable = 0)
    : ShopBundle<Tile.Id>(nameof(Tile), name, instanceId, first, payment, maxPurchasable)
{
    [Inject] private readonly Tile tile = null!;
    [Inject] private readonly TileScriptableDictionary tileDic = null!;

    protected override BundleDictionary<Tile.Id> Catalog => tileDic;

    protected override void Create(Tile.Id goods) => tile.Create(goods);

    /// <summary>
    /// The id becomes a string here, so the delegate that PictureOf returns captures only that name
    /// and not this row.
    /// </summary>
    protected override DrawPicture DrawingOf(Tile.Id goods) => PictureOf($"{goods}");

    /// <summary>Static, since the cache keeps the drawing.</summary>
    private static DrawPicture PictureOf(string name) => scale => Tiles.RenderPatch(name, scale);
}
