using System.Numerics;
using Art;
using Engine;
using SkiaSharp;

namespace Brambleway;

/// <summary>
/// Paints all tiles of a yard, or the snow on them, into one picture. Workers need a copy of the tiles, which may change meanwhile.
/// </summary>
public sealed class FloorPainting(SpriteCache spriteCache, Yard yard)
{
    /// <summary>Snow has soft edges, but coarser ones would have steps.</summary>
    private const float FinestSnow = .28f;

    /// <summary>The first yard has prints and lights in its snow, which would blur.</summary>
    private const float FinestPrints = .4f;

    /// <summary>Tiles may reach into the next yards. In pixels of the drawings, around the back corner of the yard.</summary>
    private static readonly SKRect Bounds = SKRect.Inflate(
        new(-Yard.Size * Art.Grid.CellWidth / 2, 0, Yard.Size * Art.Grid.CellWidth / 2, Yard.Size * Art.Grid.CellHeight), 80, 50);

    /// <summary>Seen from the back corner, which may be out of sight while the picture is requested.</summary>
    private static readonly Area Expected = new(
        Bounds.Left * ItemLook.Unit, -Bounds.Bottom * ItemLook.Unit, Bounds.Right * ItemLook.Unit, -Bounds.Top * ItemLook.Unit);

    private int snowfalls;

    /// <summary>In world units.</summary>
    public static Vector2 Size => new Vector2(Bounds.Width, Bounds.Height) * ItemLook.Unit;

    /// <summary>The tile whose back corner is that of the yard would lie there.</summary>
    public static Vector2 BackCellOf(Yard yard) => new(yard.Cells.Right - 1.5f, yard.Cells.Top - 1.5f);

    public Sprite Snow((string Name, (int X, int Y) Place)[] tiles) =>
        Paint($"Snow {snowfalls++}", yard.Direction == Yard.Side.Center ? FinestPrints : FinestSnow, canvas => Art.Tiles.DrawSnow(canvas, tiles));

    public Sprite Tiles((string Name, (int X, int Y) Place)[] tiles, float finest, bool inSnow) =>
        Paint(inSnow ? $"{finest} in snow" : $"{finest}", finest, canvas =>
        {
            foreach (var (name, (x, y)) in tiles)
                Art.Tiles.Draw(canvas, name, x, y);
            if (!inSnow)
            {
                Fringe.Draw(canvas, tiles);
                return;
            }
            Art.Tiles.DrawSnow(canvas, tiles);
            foreach (var (name, (x, y)) in tiles)
                Art.Tiles.DrawWinterFlowers(canvas, name, x, y);
        });

    private Sprite Paint(string name, float finest, Action<SKCanvas> draw)
    {
        var back = BackCellOf(yard);
        var (x, y) = TilePatterns.PlaceOf(new((int)back.X, (int)back.Y));
        return spriteCache.Get(
            $"Floor/{yard.Id}/{name}",
            scale => Finish.Render(Bounds, scale, canvas =>
            {
                canvas.Translate(Art.Grid.Point(-x, -y));
                draw(canvas);
            }),
            ItemLook.Unit,
            Layer.World,
            Expected,
            new() { Album = "Floors", Finest = finest });
    }
}
