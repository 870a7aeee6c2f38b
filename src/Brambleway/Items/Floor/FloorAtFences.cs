using System.Numerics;
using Art;
using Engine;
using Vesk.Serializable;

namespace Brambleway;

/// <summary>
/// A fence along the front of a yard stands in the middle of its cells, so the floor would show on its outer side. If the next yard is the
/// player's, too, the floor of that one reaches to the foot of the fence.
/// </summary>
public sealed class FloorAtFences : Renderer
{
    /// <summary>How far it reaches into the yard, in cells: to the middle of a fence.</summary>
    private const float Depth = .45f;

    [Inject] private readonly TileGameObjectList tiles = null!;
    [Inject] private readonly FenceGameObjectList fences = null!;
    [Inject] private readonly BaseEditor.TabChangeSubject tabChangeSubject = null!;
    [Inject] private readonly SnowingPlayer weather = null!;
    [Inject] private readonly TilePatterns patterns = null!;

    private readonly List<Strip> strips = [];
    private Area extent;
    private int changes = -1;
    private bool isHidden;

    public override Area Extent => extent;

    protected override void Created() => Own(tabChangeSubject.Stream.Subscribe(tab => isHidden = tab is TileTab or FenceTab));

    protected override void Updated(float seconds)
    {
        var now = 0;
        foreach (var yard in Yard.All)
            now += tiles.ChangesIn(yard.Id) + fences.ChangesIn(yard.Id);
        if (now == changes)
            return;
        changes = now;
        Measure();
    }

    protected override void Draw(Painter painter)
    {
        if (isHidden)
            return;
        foreach (var strip in strips)
        {
            var sprite = weather.IsWinter ? strip.Winter : strip.Summer;
            YardFloor.Draw(painter, sprite, strip.Place, Tint);
            if (strip.Seam != null && !weather.IsWinter)
                YardFloor.Draw(painter, strip.Seam, strip.SeamPlace, Tint);
        }
    }

    private void Measure()
    {
        strips.Clear();
        extent = default;
        foreach (var yard in Yard.All)
        {
            var cells = yard.Cells;
            AddAlong(new(cells.Left, cells.Bottom, cells.Right, cells.Bottom + 1), (0, -1));
            AddAlong(new(cells.Left, cells.Bottom, cells.Left + 1, cells.Top), (-1, 0));
        }
        Touch();
    }

    /// <summary>The border is a row of cells of a yard; the way leads to the next yard.</summary>
    private void AddAlong(in Area border, (int X, int Y) way)
    {
        var standing = fences.FindIn(Yard.WithoutEdges(border)).Select(fences.CellsOf).ToArray();
        if (standing.Length == 0)
            return;

        // A floor that is being moved may lie over another one.
        var nextBorder = new Area(border.Left + way.X, border.Bottom + way.Y, border.Right + way.X, border.Top + way.Y);
        var beyond = tiles.FindIn(Yard.WithoutEdges(nextBorder))
            .DistinctBy(static tile => tile.TranslatorIsoCellIndex)
            .ToDictionary(static tile => tile.TranslatorIsoCellIndex);
        foreach (var tile in beyond.Count == 0 ? [] : tiles.FindIn(Yard.WithoutEdges(border)))
        {
            var cell = tile.TranslatorIsoCellIndex;
            var fenced = tiles.CellsOf(tile);
            if (beyond.TryGetValue(cell + new Vector2Int(way.X * Tile.Side, way.Y * Tile.Side), out var next) && next.Id != tile.Id
                && Array.Exists(standing, fence => fence.Overlaps(Yard.WithoutEdges(fenced))))
            {
                Add(tile, next.Id, isAcross: way.X != 0);
            }
        }
    }

    private void Add(TileGameObject tile, Tile.Id next, bool isAcross)
    {
        var cell = tile.TranslatorIsoCellIndex;
        var (x, y) = TilePatterns.PlaceOf(cell);
        var place = tile.Object.Position + YardFloor.Corner;
        const float toStrip = Tile.Side - Depth;
        var strip = new Strip(
            patterns.Strip(next, cell, isAcross, Depth, isWinter: false),
            patterns.Strip(next, cell, isAcross, Depth, isWinter: true),
            place,
            Tiles.IsLawn($"{next}") == Tiles.IsLawn($"{tile.Id}") ? null : patterns.Seam(isAcross, Fringe.VariantAt(x, y)),
            place + (isAcross ? Land.InWorld(0, toStrip) : Land.InWorld(toStrip, 0)));
        strips.Add(strip);
        var reach = Area.Around(place, new(2 * Tile.Side));
        extent = strips.Count == 1 ? reach : extent.Union(reach);
    }

    private sealed record Strip(Sprite Summer, Sprite Winter, Vector2 Place, Sprite? Seam, Vector2 SeamPlace);
}
