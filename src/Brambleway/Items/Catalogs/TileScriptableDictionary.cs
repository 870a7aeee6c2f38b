/*
 * Holds the floor catalog as short rows and fills in the rest by rule. A row gives id, grade and
 * price, and an unlock level if it costs coins. The rows go to the base class together with
 * Complete, which derives the name, source, key and drawing from each row.
 */
using Art;
using Vesk.Localize;
using static Brambleway.Grade;
using static Brambleway.Tile;

namespace Brambleway;

public sealed class TileScriptableDictionary() : BundleDictionary<Id>(Rows, Complete)
{
    /// <summary>Thirteen bundles pave a yard.</summary>
    private const int RowOfYard = 13;

    /// <summary>
    /// Each row is priced in one currency: coins with a level, or candies or coupons without one.
    /// The coin rows run by rising level and, within a level, by price. An id stands here only
    /// once.
    /// </summary>
    private static readonly Value[] Rows =
    [
        new(Id.SummerGrass,    Normal, level: 1,  coins: 50),
        new(Id.SummerGrass2,   Normal, level: 1,  coins: 60),
        new(Id.Dirt,           Normal, level: 1,  coins: 60),
        new(Id.Wood,           Normal, level: 1,  coins: 100),
        new(Id.Stone,          Normal, level: 1,  coins: 110),
        new(Id.FallGrass,      Normal, level: 2,  coins: 80),
        new(Id.Blue,           Normal, level: 2,  coins: 120),
        new(Id.WoodGrass,      Normal, level: 3,  coins: 130),
        new(Id.Brick,          Normal, level: 3,  coins: 130),
        new(Id.GreyCement,     Normal, level: 4,  coins: 120),
        new(Id.Ivory,          Normal, level: 4,  coins: 140),
        new(Id.DarkGrass,      Normal, level: 5,  coins: 110),
        new(Id.WhiteWood,      Normal, level: 5,  coins: 150),
        new(Id.Yellow,         Normal, level: 6,  coins: 160),
        new(Id.StoneGrass,     Rare,   level: 6,  coins: 170),
        new(Id.PlaneCement,    Normal, level: 7,  coins: 150),
        new(Id.WhiteWoodGrass, Rare,   level: 7,  coins: 180),
        new(Id.Black,          Normal, level: 8,  coins: 180),
        new(Id.PatternWood,    Rare,   level: 8,  coins: 220),
        new(Id.PatternBlue,    Rare,   level: 9,  coins: 240),
        new(Id.Terrazzo,       Unique, level: 10, coins: 280),

        new(Id.Snow,           Normal, candies: 6),
        new(Id.Snow2,          Normal, candies: 6),
        new(Id.SnowPaw,        Normal, candies: 7),
        new(Id.SnowPaw2,       Normal, candies: 7),
        new(Id.ChristmasRed,   Rare,   candies: 9),
        new(Id.Cookie,         Unique, candies: 12),

        new(Id.Garden,         Normal, coupons: 6),
        new(Id.PinkGrass,      Normal, coupons: 6),
        new(Id.CherryBlossom1, Normal, coupons: 7),
        new(Id.CherryBlossom2, Rare,   coupons: 9),
        new(Id.CherryBlossom3, Rare,   coupons: 9),
        new(Id.CherryBlossom4, Unique, coupons: 12),
    ];

    /// <summary>
    /// Returns a filled copy. For Id.Brick the key becomes Tiles/Brick and the name is looked up as
    /// BrickTile; the bundle is 13 for every row.
    /// </summary>
    private static Value Complete(Value row) => row with
    {
        Name = NameOf(row.Id),
        Source = SourceOf(row, Source.ShopTile, Source.ChristmasTile),
        Key = $"Tiles/{row.Id}",
        Drawing = Tiles.All.Of(row.Id),
        Bundle = RowOfYard,
    };

    /// <summary>
    /// Finds the text by the name of the id, so a new tile needs a language id that matches. The
    /// two exceptions carry their digit at the end: the rule would ask for Snow2Tile, but the id is
    /// SnowTile2.
    /// </summary>
    private static Language.Id NameOf(Id id) => id switch
    {
        Id.Snow2 => Language.Id.SnowTile2,
        Id.SnowPaw2 => Language.Id.SnowPawTile2,
        _ => Language.IdOf($"{id}Tile"),
    };
}
