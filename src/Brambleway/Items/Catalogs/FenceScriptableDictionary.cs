/*
 * Lists the fences with their grade, price and unlock level, and derives everything else from the
 * id and the currency. The base class runs Complete on each row while the catalog is constructed.
 * A new fence therefore needs a row, a drawing of the same name and a text for its name.
 */
using Art;
using Vesk.Localize;
using static Brambleway.Fence;
using static Brambleway.Grade;

namespace Brambleway;

/// <summary>
/// Rows and Complete are handed to the base constructor before the instance is ready, so both have
/// to be static.
/// </summary>
public sealed class FenceScriptableDictionary() : BundleDictionary<Id>(Rows, Complete)
{
    /// <summary>Half a yard's side.</summary>
    private const int BundleLength = 12;

    /// <summary>
    /// Each row sets exactly one price, and its currency decides where the fence is sold. Rows for
    /// candies and coupons leave the level at 1, and GetShopList passes them over because their
    /// source is not ShopFence.
    /// </summary>
    private static readonly Value[] Rows =
    [
        new(Id.WoodBasic,              Normal, level: 1,  coins: 60),
        new(Id.WhiteWood,              Normal, level: 1,  coins: 80),
        new(Id.SquareBush,             Normal, level: 1,  coins: 90),
        new(Id.SmallBrick,             Normal, level: 1,  coins: 100),
        new(Id.SquareBushLight,        Normal, level: 2,  coins: 100),
        new(Id.Metal,                  Normal, level: 2,  coins: 120),
        new(Id.FallBush,               Normal, level: 3,  coins: 120),
        new(Id.TallWood,               Normal, level: 3,  coins: 140),
        new(Id.SmallConcrete,          Normal, level: 4,  coins: 130),
        new(Id.Brick,                  Normal, level: 4,  coins: 160),
        new(Id.LongBush,               Normal, level: 5,  coins: 160),
        new(Id.WoodenLattice,          Rare,   level: 5,  coins: 180),
        new(Id.Concrete,               Normal, level: 6,  coins: 180),
        new(Id.WhiteLattice,           Rare,   level: 6,  coins: 200),
        new(Id.BrickNoWhite,           Normal, level: 7,  coins: 200),
        new(Id.RedRoseBush,            Rare,   level: 7,  coins: 240),
        new(Id.SmallWhiteBrick,        Normal, level: 8,  coins: 220),
        new(Id.WhiteRoseBush,          Rare,   level: 8,  coins: 240),
        new(Id.Private,                Rare,   level: 9,  coins: 260),
        new(Id.LongRedRoseBush,        Rare,   level: 9,  coins: 280),
        new(Id.LongWhiteRoseBush,      Rare,   level: 10, coins: 280),
        new(Id.Iron,                   Unique, level: 11, coins: 320),

        new(Id.SnowWood,               Normal, candies: 6),
        new(Id.ChristmasSnowBush,      Normal, candies: 7),
        new(Id.ChristmasSnowLongBush,  Normal, candies: 7),
        new(Id.ChristmasLightBush,     Rare,   candies: 9),
        new(Id.ChristmasLightLongBush, Rare,   candies: 9),
        new(Id.GingerBreadMan,         Unique, candies: 12),

        new(Id.Farm,                   Normal, coupons: 6),
        new(Id.WhiteFarm,              Normal, coupons: 6),
        new(Id.LongWhiteWood,          Normal, coupons: 7),
        new(Id.YellowLongBush,         Rare,   coupons: 9),
        new(Id.FlowerWhiteWood,        Rare,   coupons: 9),
        new(Id.CherryBlossomBush,      Unique, coupons: 12),
    ];

    /// <summary>A fence that is not flipped runs from the lower right to the upper left; its drawing does so when flipped.</summary>
    private static Value Complete(Value row)
    {
        // Throws if no drawing bears the id's name, so a forgotten one shows up as soon as the
        // catalog is built.
        var drawing = Fences.All.Of(row.Id).Flip();
        // Copies the row with its grade, level and price, and fills in the rest. The bundle is a
        // whole-number division: a width of 1 gives 12 pieces, 2 gives 6, and 5 gives 2, which
        // cover only 10 of the 12. The width must be from 1 to 12, or the bundle would be empty or
        // the division fail.
        return row with
        {
            Name = NameOf(row.Id),
            Source = SourceOf(row, Source.ShopFence, Source.ChristmasFence),
            Key = $"Fences/{row.Id}",
            Drawing = drawing,
            Bundle = BundleLength / drawing.Width,
        };
    }

    /// <summary>
    /// The fences sold for coupons have texts that end in Fence. The others use the id itself, so
    /// Iron looks up the text Iron and needs no case here.
    /// </summary>
    private static Language.Id NameOf(Id id) => id switch
    {
        Id.Farm => Language.Id.FarmFence,
        Id.WhiteFarm => Language.Id.WhiteFarmFence,
        Id.LongWhiteWood => Language.Id.LongWhiteWoodFence,
        Id.YellowLongBush => Language.Id.YellowLongBushFence,
        Id.FlowerWhiteWood => Language.Id.FlowerWhiteWoodFence,
        Id.CherryBlossomBush => Language.Id.CherryBlossomBushFence,
        _ => Language.IdOf($"{id}"),
    };
}
