using SkiaSharp;

namespace Art;

/// <summary>The tiles of a whole yard in one picture.</summary>
public static class Flooring
{
    /// <summary>
    /// The corner is the back corner of the yard, in cells of the world, which the patterns follow; so are the places of the
    /// tiles. What reaches over the edge is cut off, and earth shows where nothing lies. The pivot is the corner.
    /// </summary>
    public static (SKImage Image, SKPoint Pivot) Render(
        (int X, int Y) corner, IEnumerable<(string Name, int X, int Y)> tiles, float scale)
    {
        var extent = new SKRect(
            -Lots.Side * Grid.CellWidth / 2, 0, Lots.Side * Grid.CellWidth / 2, Lots.Side * Grid.CellHeight);
        return Finish.Render(extent, scale, canvas =>
        {
            using var edge = Paths.Build(path => path.AddPoly(
                [Grid.Point(0, 0), Grid.Point(Lots.Side, 0), Grid.Point(Lots.Side, Lots.Side), Grid.Point(0, Lots.Side)],
                close: true));
            canvas.ClipPath(edge);
            var origin = Grid.Point(-corner.X, -corner.Y);
            canvas.Translate(origin);
            Tiles.Draw(canvas, "Dirt", corner.X, corner.Y, Lots.Side);
            foreach (var (name, x, y) in tiles)
                Tiles.Draw(canvas, name, x, y);
        });
    }
}
