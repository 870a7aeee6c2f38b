using Engine;
using Vesk.Persistence;
using Vesk.Serializable;

namespace Brambleway;

/// <summary>The fences that the player owns.</summary>
public sealed class Fence(Fence.Persistence persistence, FenceScriptableDictionary fenceDic)
    : ItemModel<Fence.Id, Fence.Data, FenceGameObject>(persistence)
{
    /// <summary>The numbers are stored, and the names in keys.</summary>
    public enum Id
    {
        SquareBush = 1, WoodBasic, SquareBushLight, WhiteWood, Brick, FallBush, TallWood, Concrete, Metal, Private,
        SmallBrick, WhiteLattice, WoodenLattice, SmallConcrete, Iron, LongBush, LongRedRoseBush, LongWhiteRoseBush,
        RedRoseBush, WhiteRoseBush, BrickNoWhite, SmallWhiteBrick, ChristmasLightBush, ChristmasLightLongBush,
        ChristmasSnowBush, ChristmasSnowLongBush, GingerBreadMan, SnowWood, FlowerWhiteWood, LongWhiteWood, YellowLongBush,
        CherryBlossomBush, Farm, WhiteFarm,
    }

    public enum Status
    {
        Placed = ItemStatus.Placed,
        InInventory = ItemStatus.InInventory,
        Deleted = ItemStatus.Deleted,
    }

    protected override Data NewRecord(Id id, int instanceId) => new(id, instanceId);

    protected override Vector2Int SizeOf(Id id) => fenceDic.Get(id).Size;

    public sealed class Persistence([Inject("fenceFileKV")] FileKV files) : IndexedPersistence<Data>("FenceData", files);

    /// <summary>One fence of the player's. The names of the fields are stored.</summary>
    public sealed class Data(Id id, int instanceId) : IItemData<Id>
    {
        public Id id = id;
        public int instanceId = instanceId;
        public FlipStatus flipStatus;
        public Status status = Status.InInventory;
        public Vector2Int worldCellIndex;

        public enum FlipStatus
        {
            None = 0,
            Flipped = 1,
        }

        public Id Id => id;

        public int InstanceId => instanceId;

        public Vector2Int WorldCellIndex { get => worldCellIndex; set => worldCellIndex = value; }

        ItemStatus IItemData<Id>.Status { get => (ItemStatus)status; set => status = (Status)value; }

        /// <summary>As it lies in the inventory.</summary>
        public Data Reset()
        {
            flipStatus = FlipStatus.None;
            worldCellIndex = default;
            return this;
        }
    }
}
