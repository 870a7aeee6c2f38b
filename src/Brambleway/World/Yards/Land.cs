using System.Numerics;
using Art;
using Engine;
using Vesk.Isometric;

namespace Brambleway;

/// <summary>
/// The ground of the park: yards, land that is for sale, and open country as far as the camera can see. Each lot is one
/// picture with all that grows on it.
/// </summary>
public sealed class Land(SpriteCache spriteCache, MyArea myArea, bool opensInSnow)
{
    /// <summary>The length of a pixel of the drawings.</summary>
    public const float Unit = 1 / Grid.CellWidth;

    /// <summary>Over the woods and the floors of the yards, below everything that stands.</summary>
    public const int BorderOrder = -2900;

    /// <summary>Gardens lie over the tiles of the yards behind them, and below everything that stands in a yard.</summary>
    private const int GardenOrder = 500;

    /// <summary>Where a path narrows into that of a garden, it lies over the garden's kerb.</summary>
    public const int TaperOrder = GardenOrder + 20;

    private const int WoodsOrder = SoilOrder - 200;

    /// <summary>The ring that follows the last yards.</summary>
    private const int CountryRing = 4;

    private const int SoilOrder = -100_000;

    /// <summary>
    /// A lot takes 5 MB at this scale, whatever the window, and a wide one shows a dozen of them. A finer one would hardly be seen.
    /// </summary>
    private const float Finest = .65f;

    private static readonly SpriteStorage SummerStorage = new() { Finest = Finest, HasQuarter = true, Set = "Summer" };
    private static readonly SpriteStorage WinterStorage = SummerStorage with { Set = "Winter" };

    /// <summary>How far a lot reaches around its back corner, and its trees over it.</summary>
    private static readonly Area Extent = new(-Yard.Size / 2, -Yard.Size * Isometric.CellHeight, Yard.Size / 2, 2);

    private readonly SaleScene sale = new(spriteCache);

    /// <summary>The 49 yards, those of the player and those that can be bought.</summary>
    public IEnumerable<SceneObject> Yards() => Yard.All.Select(yard => myArea.IsOwn(yard.Id) ? Owned(yard) : ForSale(yard));

    /// <summary>What lies between the last yards and the edge of what can be seen.</summary>
    public IEnumerable<SceneObject> Country(Area sight)
    {
        const int reach = Countryside.Reach;
        const int side = 2 * reach + 1;
        for (var i = 0; i < side * side; i++)
        {
            var slot = new Vector2(i % side - reach, i / side - reach);
            var lot = Lot(CountryRing, slot);
            lot.Position = CornerOf(slot);
            if (MathF.Max(MathF.Abs(slot.X), MathF.Abs(slot.Y)) >= CountryRing && Extent.Transform(lot.ToWorld).Overlaps(sight))
                yield return lot;
        }
    }

    /// <summary>A point of a drawing, given in cells.</summary>
    public static Vector2 InWorld(float x, float y, float z = 0)
    {
        var point = Grid.Point(x, y, z);
        return new Vector2(point.X, -point.Y) * Unit;
    }

    /// <summary>The back corner of the square at the given offset, in yards, from the middle.</summary>
    private static Vector2 CornerOf(Vector2 slot) => Isometric.PositionOf(slot * Yard.Size + new Vector2((Yard.Size - 1) / 2f));

    private SceneObject Owned(Yard yard) => new($"{yard.Id}")
    {
        Position = CornerOf(yard.Slot),
        Components = [new MyAreaGameObject(yard)],
        Children = [Soil(isShown: true)],
    };

    private SceneObject ForSale(Yard yard)
    {
        var soil = Soil(isShown: false);
        var lot = Lot(yard.Ring, yard.Slot);
        var sign = sale.Sign(yard);
        var props = sale.Props(yard);
        var container = new SceneObject("Container") { Children = [lot, sign, props] };
        var guideLines = sale.GuideLines(Plants(yard));
        return new($"{yard.Id}")
        {
            Position = CornerOf(yard.Slot),
            Components = [new BuyableAreaGameObject(yard, soil, container, lot.Get<Lot>(), sign.Get<SaleSign>(), props, guideLines)],
            Children = [soil, container, guideLines, new("Border") { Components = [new BorderPath(yard)] }],
        };
    }

    private SceneObject Lot(int ring, Vector2 slot)
    {
        var (zone, kind, scale) = LookOf(ring, slot);
        var sprite = LotSprite($"{zone}/{kind}", pixels => Lots.Render(zone, kind, pixels), SummerStorage);
        var order = (zone == Lots.Zone.Garden ? GardenOrder : WoodsOrder) - 2 * (int)(slot.X + slot.Y);
        var ground = new Picture(sprite) { Order = order, On = !opensInSnow };
        var winter = WinterLook.Over(
            ground, () => LotSprite($"{zone}/{kind}/Winter", pixels => Lots.RenderWinter(zone, kind, pixels), WinterStorage), isExpected: opensInSnow);
        return new("Lot") { Scale = scale, Components = [ground, new Lot(zone, kind, ground, winter.Get<Picture>())], Children = [winter] };
    }

    /// <summary>
    /// What stands on the lot, to be drawn again over the lines that show its size. Only that of the yards which are for sale is painted ahead.
    /// </summary>
    private SceneObject Plants(Yard yard)
    {
        var (zone, kind, scale) = LookOf(yard.Ring, yard.Slot);
        var sprite = LotSprite($"{zone}/{kind}/Plants", pixels => Lots.RenderProps(zone, kind, pixels), SummerStorage);
        var plants = new Picture(sprite)
        {
            Order = SaleScene.PlantOrder - 2 * (int)(yard.Slot.X + yard.Slot.Y),
            On = !opensInSnow && yard.Ring == myArea.GetFrontierRing(),
        };
        return new("Plants") { Scale = scale, Components = [plants], Children = [WinterLook.Over(plants, Winter, isCopy: true)] };

        Sprite Winter() => LotSprite($"{zone}/{kind}/Winter/Plants", pixels => Lots.RenderWinterProps(zone, kind, pixels), WinterStorage);
    }

    private Sprite LotSprite(string name, DrawPicture draw, SpriteStorage storage) =>
        spriteCache.Get($"Lot/{name}", draw, Unit, Layer.World, Extent, storage);

    /// <summary>Every garden has its own picture. Farther out some are repeated, and mirrored.</summary>
    private static (Lots.Zone Zone, int Kind, Vector2 Scale) LookOf(int ring, Vector2 slot)
    {
        var (x, y) = ((int)slot.X, (int)slot.Y);
        if (ring == 1)
            return (Lots.Zone.Garden, Lots.Gardens.IndexOf((x, y)), Vector2.One);
        if (ring == CountryRing && y == Countryside.StreamRow)
            return (Lots.Zone.Stream, x & 1, Vector2.One);
        var (kind, isMirrored) = Countryside.At(x, y);
        return (Lots.Zone.Woods, kind, new(isMirrored ? -1 : 1, 1));
    }

    /// <summary>Shows where a yard is not paved.</summary>
    private SceneObject Soil(bool isShown) => new("Soil")
    {
        Active = isShown,
        Components =
        [
            new Picture(spriteCache.Get("Soil", Lots.Soil.Render, Unit, Layer.World, Extent, new() { Finest = Finest })) { Order = SoilOrder },
        ],
    };
}
