/*
 * Lists the furniture packs with their unlock level, price and pieces, and offers those that the
 * player's level has reached. The constructor of Value derives the name and the description from
 * the pack's id, so a new row also needs these two texts.
 */
using Vesk.Localize;
using static Brambleway.FurniturePack;
using Piece = Brambleway.Furniture.Id;

namespace Brambleway;

/// <summary>Furniture that is sold together, for clovers.</summary>
public sealed class FurniturePackScriptableDictionary()
    : ScriptableDictionary<Id, FurniturePackScriptableDictionary.Value>(Rows, row => row.Id)
{
    /// <summary>
    /// Id means a pack here and Piece a single item of furniture. A piece may belong to several
    /// packs: PicnicTable is in PicnicParty and HammockPicnic.
    /// </summary>
    private static readonly Value[] Rows =
    [
        new(Id.Greenery,        level: 1, price: 60,
            [Piece.BigNarrowTree, Piece.Arch, Piece.BasilTree, Piece.RosePot, Piece.WhiteGardenPot, Piece.LittleTree]),
        new(Id.PicnicParty,     level: 1, price: 70,
            [Piece.PicnicTable, Piece.PicnicGate, Piece.PartyGarland, Piece.BalloonSet2, Piece.BalloonSet3, Piece.RedCheckMat]),
        new(Id.BarbecueCamping, level: 1, price: 100,
            [Piece.Tent, Piece.CampFire, Piece.Barbecue, Piece.CampingTable, Piece.RedCampingChair, Piece.CampingLantern]),
        new(Id.LaundryDay,      level: 3, price: 80,
            [Piece.WashingMachine, Piece.Towels, Piece.Laundry, Piece.LaundryRack1, Piece.LaundryRack2]),
        new(Id.HammockPicnic,   level: 4, price: 70,
            [Piece.PalmTreeHammock, Piece.BlueStripeHammock, Piece.PicnicTable, Piece.BabyPalmTree, Piece.CoconutJuice]),
        new(Id.Cozy,            level: 5, price: 80,
            [Piece.FirePlace, Piece.YellowSofa, Piece.IndigoPillow, Piece.YellowPillow, Piece.FlowerVaseTable]),
        new(Id.SwimmingPool,    level: 6, price: 90,
            [Piece.SwimmingPool, Piece.BeachBed, Piece.YellowBlueParasol, Piece.BlueBeachChair, Piece.CoconutJuice]),
        new(Id.Patio,           level: 8, price: 80,
            [Piece.PatioCouch, Piece.IvoryVintageTable, Piece.StrawParasol, Piece.RattanStool, Piece.WhiteStreetLight]),
    ];

    /// <summary>
    /// Level 3 yields the three packs of level 1 and LaundryDay. Only the level counts, not what
    /// the player already owns.
    /// </summary>
    public List<Id> GetShopList(int level) => KeysToList(value => value.UnlockLevel <= level);

    public readonly record struct Value
    {
        internal Value(Id id, int level, int price, Piece[] furnitures)
        {
            Id = id;
            // Cozy becomes CozyPack and CozyPackDescription. BarbecueCamping is the exception, but
            // for its name only: its description still follows the id. Renaming an id thus changes
            // which texts are looked up.
            Name = id == Id.BarbecueCamping ? Language.Id.BBQCampingPack : Language.IdOf($"{id}Pack");
            Description = Language.IdOf($"{id}PackDescription");
            UnlockLevel = level;
            Price = price;
            // Keeps the row's own array, which callers see only as a read-only list.
            Furnitures = furnitures;
        }

        public Id Id { get; }

        public Language.Id Name { get; }

        public Language.Id Description { get; }

        /// <summary>The player's level from which on the pack is offered.</summary>
        public int UnlockLevel { get; }

        /// <summary>Clovers.</summary>
        public int Price { get; }

        public IReadOnlyList<Piece> Furnitures { get; }
    }
}
