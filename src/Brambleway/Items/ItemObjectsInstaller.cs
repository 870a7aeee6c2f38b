/*
 * Builds the scene objects that hold and arrange the park's things, and registers them for
 * injection. World creates the yard floors, the empty pool roots, the grid cells, the seat marks
 * and the ice cream stand. Bind then refers to these objects by name or by component type, so a
 * name changed in World must be changed in Bind too. The grid cells and floors get fixed drawing
 * orders, which keep them below what stands.
 */
using Art;
using Engine;
using SkiaSharp;

namespace Brambleway;

/// <summary>The player's things as they stand in the park, and what helps to arrange them.</summary>
public sealed class ItemObjectsInstaller(Studio studio) : PlayInstaller
{
    private const int MarkedCells = 50;
    private const int SeatMarks = 10;

    /// <summary>On the shadows, below everything that stands.</summary>
    private const int CellOrder = 950;

    /// <summary>Yards farther away are drawn before those nearer.</summary>
    private const int FloorOrder = -3000;

    /// <summary>
    /// Each read builds a whole new set of objects; nothing is kept between two reads.
    /// </summary>
    public override IEnumerable<SceneObject> World
    {
        get
        {
            // These two need variables because they are used twice: cells is both the pool's root
            // and a child of EditGridTiles, and marks is the root for the marks of its own
            // component.
            var cells = new SceneObject("EditGridTilePool");
            var marks = new SceneObject("AttachableMarks");
            marks.Add(new AttachableMarks(new(marks, AttachableMark.Build, SeatMarks)));
            return
            [
                new("YardFloors") { Components = [new YardFloors()], Children = [.. Yard.All.Select(Bed)] },
                new("FurniturePool"),
                new("FencePool"),
                new("TilePool"),
                new("SavedEditablePlacer") { Components = [new SavedEditablePlacer(), new IsoSpriteSortingManager()] },
                new("PlacableCheckEventDispatcher") { Components = [new PlacableCheckEventDispatcher()] },
                new("EditGridTiles") { Components = [new EditGridTiles(new(cells, EditGridTile, MarkedCells))], Children = [cells] },
                marks,
                ItemTemplates.Standing(
                    "IceCreamStand",
                    Tag.IceCreamStandSelectable,
                    [new IceCreamStand(), new IceCreamStandPlacableChecker()],
                    new(studio, "Stands/Green", Stands.Green)),
            ];
        }
    }

    /// <summary>
    /// IsoSpriteSortingManager needs the object's name because it shares the object of
    /// SavedEditablePlacer; the other components sit on objects named after their types.
    /// </summary>
    public override void Bind(PlayBindings play) => play
        .Place("FurniturePool")
        .Place("FencePool")
        .Place("TilePool")
        .Found<YardFloors>()
        .Found<SavedEditablePlacer>()
        .Found<IsoSpriteSortingManager>("SavedEditablePlacer")
        .Found<EditGridTiles>()
        .Found<AttachableMarks>()
        .Found<IceCreamStand>()
        .Single<AttachableFurnitureGameObject.AttachCompleteSubject>()
        .Single<AttachableFurnitureGameObject.DetachCompleteSubject>()
        .Single<TilePatterns>()
        .Single<ItemTemplates>()
        .Single<Pools>();

    /// <summary>
    /// A yard whose centre coordinates add up to two yard sizes gets -3002 and one whose sum is
    /// zero gets -3000, so a larger sum is drawn earlier.
    /// </summary>
    private static SceneObject Bed(Yard yard) => new($"Tiles {yard.Id}")
    {
        Components = [new YardFloor(yard) { Order = FloorOrder - (int)(yard.Center.X + yard.Center.Y) / Yard.Size }],
    };

    private SceneObject EditGridTile() => new("EditGridTile")
    {
        Components = [new EditGridTile(), new Picture(studio.Get("EditGridTile", RenderCell, ItemLook.Unit, Layer.World)) { Order = CellOrder }],
    };

    /// <summary>A soft cell with a clear edge, white so that it takes any colour.</summary>
    private static (SKImage Image, SKPoint Pivot) RenderCell(float scale) => Finish.Render(new(-45, -30, 45, 30), scale, canvas =>
    {
        var pen = new Pen(canvas);
        // After the first number come the corners of a diamond around the origin: top, right,
        // bottom, left. They lie 5 inside the cell at the sides and 3 at the top and bottom, to
        // leave room for the outer half of the outline.
        using var cell = Paths.Poly(5, 0, -Art.Grid.CellHeight / 2 + 3, Art.Grid.CellWidth / 2 - 5, 0, 0, Art.Grid.CellHeight / 2 - 3, 5 - Art.Grid.CellWidth / 2, 0);
        // The fill goes first, so that the opaque line covers its edge.
        pen.Fill(cell, SKColors.White.Opacity(.55f));
        pen.Line(cell, SKColors.White, 3);
    });
}
