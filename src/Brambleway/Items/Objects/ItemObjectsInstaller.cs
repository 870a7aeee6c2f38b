/*
 * Builds the scene objects around the player's items, with the yard floors, the edit grid and two
 * info dialogs, and registers the services that fill them. World makes empty parents named
 * FurniturePool, FencePool and TilePool; Bind places them under the same names, and Pools receives
 * them to hold the items it spawns. Marks, deliveries, dusts and grid cells get pools of their own
 * here. Drawing orders rise from the floors around -3000 to the grid cells around 950.
 */
using Art;
using Engine;
using SkiaSharp;

namespace Brambleway;

/// <summary>Installs the park objects of the player's items, and the editing aids.</summary>
public sealed class ItemObjectsInstaller(SpriteCache spriteCache) : PlayInstaller
{
    /// <summary>
    /// A starting size, not a limit: ItemPools makes pools of size 0 and still spawns from them.
    /// </summary>
    private const int MarkedCells = 50;
    private const int SeatMarks = 10;
    private const int Deliveries = 5;

    /// <summary>On the shadows, below everything that stands.</summary>
    private const int CellOrder = 950;

    /// <summary>Yards farther away are drawn before those nearer.</summary>
    private const int FloorOrder = -3000;

    public override IEnumerable<SceneObject> World
    {
        get
        {
            // ToArray settles on one YardFloor per yard. The list is walked twice, for the beds
            // and for the ornaments, and a lazy query would make new floors the second time,
            // leaving the ornaments tied to floors that are not in the scene.
            var floors = Yard.All.Select(static yard => (Yard: yard, Floor: FloorOf(yard))).ToArray();
            // Made ahead of the list because it serves twice: as the parent that the pool fills,
            // and as the child that brings those cells into the scene.
            var cells = new SceneObject("EditGridTilePool");
            var marks = new SceneObject("AttachableMarks");
            marks.Add(new AttachableMarks(new(marks, AttachableMark.Build, SeatMarks)));
            var deliveries = new SceneObject("DeliveryProgresses");
            deliveries.Add(new DeliveryProgresses(new(deliveries, DeliveryProgress.Build, Deliveries)));
            var dusts = new SceneObject("Dusts");
            dusts.Add(new Dusts(new(dusts, () => Dust.Build(spriteCache), Deliveries)));
            return
            [
                new("YardFloors") { Components = [new YardFloors()], Children = [.. floors.Select(static bed => Bed(bed.Yard, bed.Floor))] },
                new(nameof(FloorAtFences)) { Components = [new FloorAtFences { Order = FloorOrder + Yard.Size + 1 }] },
                new("Standing")
                {
                    Components = [new FadedInEditor(tab => tab is TileTab)],
                    Children =
                    [
                        .. floors.Select(static bed => Ornaments(bed.Yard, bed.Floor)),
                        new("Furnishings")
                        {
                            Components = [new FadedInEditor(tab => tab is FenceTab)],
                            Children = [new("FurniturePool"), StandScene.Build(spriteCache)],
                        },
                        new("FencePool") { Components = [new FenceEnds()] },
                    ],
                },
                new("TilePool"),
                new("SavedEditablePlacer") { Components = [new SavedEditablePlacer(), new IsoSpriteSortingManager()] },
                Stand(new PlacableCheckEventDispatcher()),
                new("EditGridTiles") { Components = [new EditGridTiles(new(cells, EditGridTile, MarkedCells))], Children = [cells] },
                marks,
                deliveries,
                dusts,
                BasketBall.Build(spriteCache),
            ];
        }
    }

    public override IEnumerable<Element> Dialogs
    {
        get
        {
            // Kept in a variable because the sorter must work on the very pop-up that is placed.
            var itemInfo = new EditableInfoPopUp();
            return [Place(itemInfo), Place(new InfoPopUpSorter(itemInfo))];
        }
    }

    /// <summary>
    /// Plain strings link these names to the objects in World and to the constructor of Pools, so
    /// rename them together.
    /// </summary>
    public override void Bind(PlayBindings play) => play
        .Place("FurniturePool")
        .Place("FencePool")
        .Place("TilePool")
        .Single<FastDelivery>()
        .Single<TilePatterns>()
        .Single<ItemTemplates>()
        .Single<Pools>();

    /// <summary>
    /// The cast cuts the sum to a whole number before the division. A centre whose coordinates add
    /// up to two yard sizes gets -3002, one at zero -3000. Snow, flowers and ornaments start at
    /// Yard.Size above the base, which leaves room for floors with negative sums.
    /// </summary>
    private static YardFloor FloorOf(Yard yard) => new(yard) { Order = FloorOrder - (int)(yard.Center.X + yard.Center.Y) / Yard.Size };

    private static SceneObject Bed(Yard yard, YardFloor floor) => new($"Tiles {yard.Id}")
    {
        Components = [floor, new FlowersInSnow(floor) { Order = FloorOrder + Yard.Size + 1 }],
        Children = [SettledSnow.Build(() => floor.Snow, FloorOrder + Yard.Size, floor.BackCorner, hidesAfar: false)],
    };

    private static SceneObject Ornaments(Yard yard, YardFloor floor) => new($"Ornaments {yard.Id}")
    {
        Position = floor.BackCorner,
        Components = [new YardOrnaments(yard, floor) { Order = FloorOrder + Yard.Size + 2 }],
    };

    /// <summary>Each layer reaches a little farther than the one over it, so that cells side by side have one outline.</summary>
    private SceneObject EditGridTile()
    {
        // The layers stack as rim 948, edge 949, ground 950 and cross 951, all between a resting
        // shadow at 900 and a held one at 990. Rim, ground and cross are kept in variables because
        // EditGridTile needs their pictures; the edge is only a child.
        var (rim, ground) = (Cell("Rim", 6, CellOrder - 2), Cell("Ground", -1, CellOrder));
        var cross = Cross();
        return new("EditGridTile")
        {
            Components = [new EditGridTile(ground.Get<Picture>(), rim.Get<Picture>(), cross.Get<Picture>())],
            Children = [rim, Cell("Edge", 3.5f, CellOrder - 1), ground, cross],
        };
    }

    /// <summary>
    /// The sprite's key holds the name but not the margin, so a layer with another margin needs
    /// another name.
    /// </summary>
    private SceneObject Cell(string name, float margin, int order) => new(name)
    {
        Components =
        [
            new Picture(spriteCache.Get($"EditGridTile/{name}", scale => RenderCell(scale, margin), ItemLook.Unit, Layer.World)) { Order = order },
        ],
    };

    /// <summary>
    /// Starts switched off, unlike the other layers.
    /// </summary>
    private SceneObject Cross() => new("Cross")
    {
        Components =
        [
            new Picture(spriteCache.Get("EditGridTile/Cross", scale => Finish.Render(new(-30, -20, 30, 20), scale, canvas =>
            {
                var pen = new Pen(canvas);
                pen.Stroke(SKColors.White, 6, -12, -12, 12, 12);
                pen.Stroke(SKColors.White, 6, -12, 12, 12, -12);
            }), ItemLook.Unit, Layer.World)) { Order = CellOrder + 1, On = false },
        ],
    };

    /// <summary>White, so that it takes any colour.</summary>
    private static (SKImage Image, SKPoint Pivot) RenderCell(float scale, float margin) => Finish.Render(new(-60, -45, 60, 45), scale, canvas =>
    {
        var pen = new Pen(canvas);
        const float width = Art.Grid.CellWidth;
        const float height = Art.Grid.CellHeight;
        using var cell = Paths.Poly(0, 0, -height / 2, width / 2, 0, 0, height / 2, -width / 2, 0);
        // A negative margin leaves lines between the cells.
        pen.At(0, 0, 0, 1 + MathF.Min(margin, 0) / 20, () => pen.Fill(cell, SKColors.White));
        // Half of a stroke falls outside the outline, hence the doubling: the rim's margin of 6
        // takes a stroke of 12. The ground, at -1, gets no stroke and is scaled to 0.95.
        if (margin > 0)
            pen.Line(cell, SKColors.White, 2 * margin);
    });
}
