using Art;
using Engine;
using Vesk.Serializable;

namespace Brambleway;

/// <summary>Shows all tiles of a yard as one picture, as fine as a far view needs it.</summary>
public sealed class YardFloor(Yard yard) : Component
{
    private const float Finest = .4f;

    /// <summary>From the front cell of a tile to its far edges.</summary>
    private const float ToEdge = 1.5f;

    [Inject] private readonly Studio studio = null!;
    [Inject] private readonly MyArea myArea = null!;

    private Picture picture = null!;

    /// <summary>Whether the picture is there, or none is needed.</summary>
    public bool IsReady => picture.Sprite is not { IsPainted: false };

    /// <summary>The cell of the drawings in which a tile begins; the patterns of the ground follow these cells.</summary>
    public static (int X, int Y) PlaceOf(Vector2Int isometric) => (-isometric.y - 1, -isometric.x - 1);

    /// <summary>Lays tiles, also such as reach in from other yards.</summary>
    public void Lay(IEnumerable<(Tile.Id Id, Vector2Int Place)> tiles)
    {
        if (!myArea.IsOwn(yard.Id))
            return;
        var laid = tiles.Select(tile => (Name: $"{tile.Id}", PlaceOf(tile.Place).X, PlaceOf(tile.Place).Y)).Order().ToArray();
        var corner = PlaceOf(((int)(yard.Cells.Right - ToEdge), (int)(yard.Cells.Top - ToEdge)));
        picture.Sprite = studio.Get(
            $"Floor/{corner}/{string.Join(',', laid)}",
            scale => Flooring.Render(corner, laid, scale),
            Land.Unit,
            Layer.World,
            Land.Extent,
            Finest);
        studio.Want(picture.Sprite);
    }

    protected override void Created() => picture = Object.Get<Picture>();
}
