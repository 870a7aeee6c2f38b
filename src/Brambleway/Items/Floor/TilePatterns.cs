using Art;
using Engine;
using SkiaSharp;
using Vesk.Serializable;

namespace Brambleway;

/// <summary>The sprites of tiles. Patterns depend on the position, so that they continue across neighbouring tiles.</summary>
public sealed class TilePatterns(SpriteCache spriteCache)
{
    /// <summary>In the pixels of the drawings, around the back corner.</summary>
    private static readonly SKRect Bounds = new(-100, -20, 100, 120);

    /// <summary>A bit more than two cells: tiles reach below those before them, so that no seam shows.</summary>
    private const float Side = 2.3f;

    private static readonly SpriteStorage Storage = new() { Album = "Tiles", HasSmall = true };

    public Sprite Get(Tile.Id id, Vector2Int isoCellIndex) => Get("Tiles", id, isoCellIndex, Side);

    /// <summary>A tile without neighbours, as large as the cells that it covers.</summary>
    public Sprite GetSingle(Tile.Id id, Vector2Int isoCellIndex) => Get("Tiles/Single", id, isoCellIndex, Tile.Side);

    /// <summary>A tile with its own snow, which lies over that of its yard. The edges of a single one are free of it.</summary>
    public Sprite GetInWinter(Tile.Id id, Vector2Int isoCellIndex, bool isSingle)
    {
        if (!Tiles.HoldsSnow($"{id}"))
            return GetSingle(id, isoCellIndex);
        var (x, y) = PlaceOf(isoCellIndex);
        return Get($"Tiles/Winter/{(isSingle ? "Single" : "Row")}/{Tiles.WinterFlowersAt($"{id}", x, y)}", id, isoCellIndex, (canvas, name, x, y) =>
        {
            if (isSingle)
                Tiles.DrawSingleInWinter(canvas, name, x, y);
            else
                Tiles.DrawInWinter(canvas, name, x, y, Tile.Side);
            Tiles.DrawWinterFlowers(canvas, name, x, y);
        });
    }

    /// <summary>Only the front edge of a tile, so many cells deep: that along x, or that along y.</summary>
    public Sprite Strip(Tile.Id id, Vector2Int isoCellIndex, bool isAcross, float depth, bool isWinter) =>
        Get($"Tiles/Strip/{isAcross}/{isWinter}", id, isoCellIndex, (canvas, name, x, y) =>
        {
            var left = isAcross ? x : x + Tile.Side - depth;
            var top = isAcross ? y + Tile.Side - depth : y;
            var (right, bottom) = (x + Tile.Side, y + Tile.Side);
            using var edge = Paths.Build(path => path.AddPoly(
                [Art.Grid.Point(left, top), Art.Grid.Point(right, top), Art.Grid.Point(right, bottom), Art.Grid.Point(left, bottom)], close: true));
            canvas.ClipPath(edge, antialias: true);
            if (isWinter)
                Tiles.DrawInWinter(canvas, name, x, y, Side);
            else
                Tiles.Draw(canvas, name, x, y, Side);
        });

    /// <summary>What looks out of the snow on a tile, if anything does. The pivot is the tile's back corner.</summary>
    public Sprite? FlowersInSnow(Tile.Id id, Vector2Int isoCellIndex)
    {
        var (x, y) = PlaceOf(isoCellIndex);
        return Tiles.WinterFlowersAt($"{id}", x, y) is not { } clump ? null : spriteCache.Get(
            $"Tiles/Flowers/{clump}",
            scale => Finish.Render(Bounds, scale, canvas => Tiles.DrawWinterFlowers(canvas, clump)),
            ItemLook.Unit,
            Layer.World,
            storage: Storage);
    }

    /// <summary>Has all variants of a kind painted, so that the tiles of a row are seen as soon as they lie there.</summary>
    public void Prepare(Tile.Id id, Vector2Int first, bool isWinter)
    {
        for (var x = 0; x < Floor.Period; x += Tile.Side)
        {
            for (var y = 0; y < Floor.Period; y += Tile.Side)
            {
                var cell = new Vector2Int(first.x + x, first.y + y);
                spriteCache.RequestNear(Get(id, cell));
                if (isWinter)
                    spriteCache.RequestNear(GetInWinter(id, cell, isSingle: false));
            }
        }
    }

    /// <summary>Drawn over a tile that cannot lie where it is.</summary>
    public Sprite Hatching => spriteCache.Get(
        "Tiles/Hatching", scale => Finish.Render(Bounds, scale, canvas => Tiles.DrawHatching(new Pen(canvas))), ItemLook.Unit, Layer.World);

    /// <summary>What grows over the seam between lawn and paving.</summary>
    public Sprite Seam(bool isAcross, int variant) => spriteCache.Get(
        $"Tiles/Seam/{isAcross}/{variant}",
        scale => Finish.Render(Bounds, scale, canvas => Fringe.Draw(canvas, isAcross, variant)),
        ItemLook.Unit,
        Layer.World,
        storage: Storage);

    /// <summary>The cell of the drawings in which a tile begins; the patterns of the ground follow these cells.</summary>
    public static (int X, int Y) PlaceOf(Vector2Int isoCellIndex) => (-isoCellIndex.y - 1, -isoCellIndex.x - 1);

    private Sprite Get(string group, Tile.Id id, Vector2Int isoCellIndex, float side) =>
        Get(group, id, isoCellIndex, (canvas, name, x, y) => Tiles.Draw(canvas, name, x, y, side));

    private Sprite Get(string group, Tile.Id id, Vector2Int isoCellIndex, Action<SKCanvas, string, int, int> draw)
    {
        var (x, y) = PlaceOf(isoCellIndex);
        return spriteCache.Get(
            $"{group}/{id}/{Tiles.VariantAt($"{id}", x, y)}",
            scale => Render($"{id}", x, y, draw, scale),
            ItemLook.Unit,
            Layer.World,
            storage: Storage);
    }

    private static (SKImage Image, SKPoint Pivot) Render(string name, int x, int y, Action<SKCanvas, string, int, int> draw, float scale) =>
        Finish.Render(Bounds, scale, canvas =>
        {
            var corner = Art.Grid.Point(x, y);
            canvas.Translate(-corner.X, -corner.Y);
            draw(canvas, name, x, y);
        });
}
