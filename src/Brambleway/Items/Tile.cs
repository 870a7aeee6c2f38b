/*
 * Keeps the player's tiles through ItemModel, and adds what is special to tiles: their ids, their
 * size and their store. Data is the saved record of one tile, and Persistence keeps these records
 * under TileData. Cloud saving and loading is left to the base class and only logged here.
 */
using Engine;
using Vesk.Persistence;
using Vesk.Serializable;
using Vesk.Util;

namespace Brambleway;

/// <summary>The tiles that the player owns.</summary>
public sealed class Tile(Tile.Persistence persistence)
    : ItemModel<Tile.Id, Tile.Data, TileGameObject>(persistence)
{
    /// <summary>Cells along each side of a tile.</summary>
    public const int Side = 2;

    /// <summary>The numbers are saved, and the names appear in preference keys.</summary>
    [Stored("Tile+Id")]
    public enum Id
    {
        /// <summary>
        /// Counting runs on from Blue, so Wood is 2 and Garden 33. A new tile belongs at the end,
        /// since one in between would shift the saved numbers after it.
        /// </summary>
        Blue = 1, Wood, SummerGrass, FallGrass, WhiteWood, Dirt, Black, Ivory, GreyCement, PatternWood, PatternBlue,
        PlaneCement, Stone, Terrazzo, StoneGrass, WhiteWoodGrass, WoodGrass, Yellow, SummerGrass2, Brick, DarkGrass,
        ChristmasRed, Snow, SnowPaw, Cookie, Snow2, SnowPaw2, CherryBlossom1, CherryBlossom2, CherryBlossom3,
        CherryBlossom4, PinkGrass, Garden,
    }

    /// <summary>
    /// The values are those of ItemStatus, so Data can cast between the two.
    /// </summary>
    [Stored("Tile+Status")]
    public enum Status
    {
        Placed = ItemStatus.Placed,
        InInventory = ItemStatus.InInventory,
        Deleted = ItemStatus.Deleted,
    }

    public override string?[] SaveToCloud()
    {
        var texts = base.SaveToCloud();
        Log($"Save Tile num :  {texts.Length}");
        return texts;
    }

    public override void LoadFromCloud(int nextIndex, IReadOnlyList<string?> texts)
    {
        Log($"Load Tile num :  {nextIndex}");
        // Empty entries are only noted in the log; they still go on to the base class.
        foreach (var _ in texts.Where(string.IsNullOrEmpty))
            Log("Load Tile null");
        base.LoadFromCloud(nextIndex, texts);
    }

    private static void Log(string line) => Logger.Debug($"=========================== {line}", nameof(Tile));

    protected override Vector2Int SizeOf(Id id) => new(Side, Side);

    public sealed class Persistence([Inject("tileFileKV")] FileKV files) : IndexedPersistence<Data>("TileData", files);

    [Stored("Tile+Data")]
    public sealed class Data : ItemData<Id>
    {
        [Stored("status")] private Status status;

        public override ItemStatus Status { get => (ItemStatus)status; set => status = (Status)value; }
    }
}
