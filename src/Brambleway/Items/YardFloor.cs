/*
 * Draws the tiles of one yard in a single renderer, from back to front. Add and Remove keep the
 * list, and Draw sorts it only when Add has run since the last drawing. The tint is shared by all
 * tiles and follows the editor's tabs until a world transit resets it.
 */
using System.Numerics;
using Engine;
using SkiaSharp;
using Vesk.Isometric;

namespace Brambleway;

/// <summary>Draws all tiles that lie in a yard, which is much faster than thousands of pictures.</summary>
public sealed class YardFloor(Yard yard) : Renderer
{
    /// <summary>From the middle of a tile's front cell to its back corner.</summary>
    public static readonly Vector2 Corner = Isometric.PositionOf(new(1.5f));

    private static readonly SKColor Faded = SKColors.White.WithAlpha(110);

    [Inject] private readonly BaseEditor.TabChangeSubject tabChangeSubject = null!;
    [Inject] private readonly World.TransitSubject worldTransitSubject = null!;

    private readonly List<TileGameObject> tiles = [];
    private bool isSorted;

    /// <summary>Tiles may reach into the next yard.</summary>
    public override Area Extent { get; } =
        Area.Around(Isometric.PositionOf(yard.Center), new Vector2(Isometric.CellWidth, Isometric.CellHeight) * (Yard.Size + 4));

    public void Add(TileGameObject tile)
    {
        tiles.Add(tile);
        isSorted = false;
    }

    /// <summary>
    /// Taking a tile out leaves the others in order, so no new sort is needed.
    /// </summary>
    public void Remove(TileGameObject tile) => tiles.Remove(tile);

    protected override void Created()
    {
        Own(tabChangeSubject.Stream.Subscribe(tab => Tint = tab?.Name == "FenceTab" ? Faded : SKColors.White));
        Own(worldTransitSubject.Stream.Subscribe(_ => Tint = SKColors.White));
    }

    protected override void Draw(Painter painter)
    {
        // Rows with a higher y lie further back and are drawn first, so that nearer tiles cover
        // them.
        if (!isSorted)
            tiles.Sort(static (one, other) => other.TranslatorWorldCellIndex.y.CompareTo(one.TranslatorWorldCellIndex.y));
        isSorted = true;
        foreach (var tile in tiles)
        {
            var sprite = tile.TouchSelectableSpriteRenderer.Sprite!;
            // The sprite's extent is laid around the tile's back corner, not around its position.
            var (place, reach) = (tile.Object.Position + Corner, sprite.Extent);
            painter.Draw(
                sprite,
                new(place.X + reach.Left, place.Y + reach.Bottom, place.X + reach.Right, place.Y + reach.Top),
                Tint);
        }
    }
}
