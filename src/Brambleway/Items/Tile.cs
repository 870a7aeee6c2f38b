using Engine;
using Vesk.Persistence;
using Vesk.Serializable;

namespace Brambleway;

/// <summary>The tiles that the player owns. Each covers two by two cells.</summary>
public sealed class Tile(Tile.Persistence persistence)
    : ItemModel<Tile.Id, Tile.Data, TileGameObject>(persistence)
{
    /// <summary>The numbers are stored, and the names in keys.</summary>
    public enum Id
    {
        Blue = 1, Wood, SummerGrass, FallGrass, WhiteWood, Dirt, Black, Ivory, GreyCement, PatternWood, PatternBlue,
        PlaneCement, Stone, Terrazzo, StoneGrass, WhiteWoodGrass, WoodGrass, Yellow, SummerGrass2, Brick, DarkGrass,
        ChristmasRed, Snow, SnowPaw, Cookie, Snow2, SnowPaw2, CherryBlossom1, CherryBlossom2, CherryBlossom3,
        CherryBlossom4, PinkGrass, Garden,
    }

    public enum Status
    {
        Placed = ItemStatus.Placed,
        InInventory = ItemStatus.InInventory,
        Deleted = ItemStatus.Deleted,
    }

    protected override Data NewRecord(Id id, int instanceId) => new(id, instanceId);

    protected override Vector2Int SizeOf(Id id) => new(2, 2);

    public sealed class Persistence([Inject("tileFileKV")] FileKV files) : IndexedPersistence<Data>("TileData", files);

    /// <summary>One tile of the player's. The names of the fields are stored.</summary>
    public sealed class Data(Id id, int instanceId) : IItemData<Id>
    {
        public Id id = id;
        public int instanceId = instanceId;
        public Status status = Status.InInventory;
        public Vector2Int worldCellIndex;

        public Id Id => id;

        public int InstanceId => instanceId;

        public Vector2Int WorldCellIndex { get => worldCellIndex; set => worldCellIndex = value; }

        ItemStatus IItemData<Id>.Status { get => (ItemStatus)status; set => status = (Status)value; }

        /// <summary>As it lies in the inventory.</summary>
        public Data Reset()
        {
            worldCellIndex = default;
            return this;
        }
    }
}
