using Engine;
using SkiaSharp;
using Vesk.Event;
using Vesk.Isometric;

namespace Brambleway;

/// <summary>
/// While the player lays floors, shows the cells on which things stand instead of the things: they would hide the floor, and are hard to
/// tell from what is being laid.
/// </summary>
public sealed class Footprints(FadedInEditor standing) : Renderer
{
    private const float FadeSeconds = .15f;

    /// <summary>Between neighbours, in cells.</summary>
    private const float Gap = .12f;

    /// <summary>In cells. Fences along the border of a yard need no mark.</summary>
    private const float Border = 1.1f;

    /// <summary>Of the corners, in the world.</summary>
    private const float Radius = .3f;

    private const float LineWidth = .045f;

    private static readonly SKColor Ground = SKColors.White.WithAlpha(24);
    private static readonly SKColor Edge = SKColors.White.WithAlpha(95);

    [Inject] private readonly SelectSubject selectSubject = null!;
    [Inject] private readonly SelectionChanges selectionChanges = null!;
    [Inject] private readonly FurnitureGameObjectList furniture = null!;
    [Inject] private readonly FenceGameObjectList fences = null!;
    [Inject] private readonly IceCreamStand stand = null!;

    private bool isOutdated;
    private bool isShown;

    /// <summary>Tiles that are selected together have outlines of their own, which the marks would cross.</summary>
    private bool isSingle;

    private SKPath? path;
    private SKPath? fencePath;

    public override Area Extent => path == null || fencePath == null ? default : ExtentOf(path).Union(ExtentOf(fencePath));

    protected override void Created()
    {
        Alpha = 0;
        Own(selectionChanges.Stream.Subscribe(_ => isOutdated = true));
    }

    protected override void Destroyed()
    {
        path?.Dispose();
        fencePath?.Dispose();
    }

    protected override void Updated(float seconds)
    {
        if (isOutdated)
        {
            isOutdated = false;
            var wasShown = isShown;
            isShown = standing.IsFaded && selectSubject.Editables() is [TileGameObject, ..];

            // Kept while the marks fade out: those of several tiles would flash.
            if (isShown)
                isSingle = selectSubject.Selected.Count == 1;
            if (isShown && !wasShown)
                Measure();
        }
        if (Alpha == (isShown ? 1 : 0))
            return;
        Alpha += (isShown ? seconds : -seconds) / FadeSeconds;
        standing.Visibility = 1 - Alpha;
    }

    protected override void Draw(Painter painter)
    {
        if (Alpha == 0 || path == null || !isSingle)
            return;
        painter.Fill(fencePath!, Ground.WithAlpha((byte)(Ground.Alpha * Alpha)));
        painter.Fill(path, Ground.WithAlpha((byte)(Ground.Alpha * Alpha)));
        painter.Draw(path, Edge.WithAlpha((byte)(Edge.Alpha * Alpha)), LineWidth, hasRoundCaps: true);
    }

    private static Area ExtentOf(SKPath path) =>
        new Area(path.Bounds.Left, -path.Bounds.Bottom, path.Bounds.Right, -path.Bounds.Top).Grow(LineWidth);

    private void Measure()
    {
        Destroyed();
        path = Around(Yard.All.SelectMany(yard => furniture.PlacedIn(yard.Id)).Select(furniture.CellsOf).Append(stand.CalculateIsoBoundary(stand.WorldCellIndex)));
        fencePath = Around(Yard.All.SelectMany(yard => fences.PlacedIn(yard.Id).Select(fences.CellsOf).Where(cells => cells.Overlaps(yard.Cells.Grow(-Border)))));
        Touch();
    }

    private static SKPath Around(IEnumerable<Area> things)
    {
        using var round = SKPathEffect.CreateCorner(Radius);
        using var paint = new SKPaint { PathEffect = round };
        using var builder = new SKPathBuilder();

        // What reaches over a border is listed in both yards.
        foreach (var cells in things.Distinct())
            builder.AddPoly([.. Isometric.EdgeOf(cells.Grow(-Gap)).SkipLast(1).Select(static corner => new SKPoint(corner.X, -corner.Y))], close: true);
        using var edges = builder.Detach();
        return paint.GetFillPath(edges)!;
    }
}
