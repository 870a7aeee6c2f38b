using Art;
using Engine;
using SkiaSharp;

namespace Brambleway;

/// <summary>
/// The plain colours of a yard's tiles, which need no painting: they lie there until the pictures of the tiles and of the snow are
/// ready.
/// </summary>
public sealed class PlainFloor : IDisposable
{
    private readonly (SKColor Color, SKPath Area)[] colors;

    /// <param name="tiles">With the cells of the drawings.</param>
    /// <param name="toWorld">From those cells to the world, with y downwards.</param>
    public PlainFloor(IEnumerable<(string Name, (int X, int Y) Place)> tiles, bool isInSnow, SKMatrix toWorld)
    {
        IsInSnow = isInSnow;
        colors = [.. tiles.GroupBy(tile => Tiles.ColorOf(tile.Name, isInSnow)).Select(kind => (kind.Key, Around(kind, toWorld)))];
    }

    public bool IsInSnow { get; }

    public void Draw(Painter painter, byte alpha)
    {
        foreach (var (color, area) in colors)
            painter.Fill(area, color.WithAlpha(alpha));
    }

    public void Dispose()
    {
        foreach (var (_, area) in colors)
            area.Dispose();
    }

    /// <summary>One outline for tiles side by side, so that no seam shows between them.</summary>
    private static SKPath Around(IEnumerable<(string Name, (int X, int Y) Place)> tiles, SKMatrix toWorld)
    {
        using var cells = new SKRegion();
        foreach (var (_, (x, y)) in tiles)
            cells.Op(SKRectI.Create(x, y, Tile.Side, Tile.Side), SKRegionOperation.Union);
        var area = cells.GetBoundaryPath();
        area.Transform(toWorld);
        return area;
    }
}
