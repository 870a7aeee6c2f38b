/*
 * Joins the fence records, their indexed store and the size of each kind for the shared ItemModel.
 * A size is looked up by Id and is not part of the record. Data keeps status and flip in private
 * enum fields, which other code reaches through the overridden properties.
 */
using Engine;
using Vesk.Persistence;
using Vesk.Serializable;
using Vesk.Util;

namespace Brambleway;

/// <summary>The fences that the player owns.</summary>
public sealed class Fence(Fence.Persistence persistence, FenceScriptableDictionary fenceDic)
    : ItemModel<Fence.Id, Fence.Data, FenceGameObject>(persistence)
{
    /// <summary>The numbers are saved, and the names appear in preference keys.</summary>
    [Stored("Fence+Id")]
    public enum Id
    {
        /// <summary>
        /// Only the first has a written number and the rest count up from it, so WoodBasic is 2. A
        /// new kind belongs at the end, since one inserted earlier would shift the numbers of saved
        /// fences.
        /// </summary>
        SquareBush = 1, WoodBasic, SquareBushLight, WhiteWood, Brick, FallBush, TallWood, Concrete, Metal, Private,
        SmallBrick, WhiteLattice, WoodenLattice, SmallConcrete, Iron, LongBush, LongRedRoseBush, LongWhiteRoseBush,
        RedRoseBush, WhiteRoseBush, BrickNoWhite, SmallWhiteBrick, ChristmasLightBush, ChristmasLightLongBush,
        ChristmasSnowBush, ChristmasSnowLongBush, GingerBreadMan, SnowWood, FlowerWhiteWood, LongWhiteWood, YellowLongBush,
        CherryBlossomBush, Farm, WhiteFarm,
    }

    [Stored("Fence+Status")]
    public enum Status
    {
        Placed = ItemStatus.Placed,
        InInventory = ItemStatus.InInventory,
        Deleted = ItemStatus.Deleted,
    }

    protected override Vector2Int SizeOf(Id id) => fenceDic.Get(id).Size;

    public sealed class Persistence([Inject("fenceFileKV")] FileKV files) : IndexedPersistence<Data>("FenceData", files);

    [Stored("Fence+Data")]
    public sealed class Data : ItemData<Id>
    {
        [Stored("flipStatus")] private FlipStatus flipStatus;
        [Stored("status")] private Status status;

        [Stored("Fence+Data+FlipStatus")]
        public enum FlipStatus
        {
            None = 0,
            Flipped = 1,
        }

        /// <summary>
        /// Plain casts suffice because each Status takes its number from ItemStatus; a number
        /// without a counterpart would pass through unchecked.
        /// </summary>
        public override ItemStatus Status { get => (ItemStatus)status; set => status = (Status)value; }

        public override bool IsFlipped
        {
            get => flipStatus == FlipStatus.Flipped;
            set => flipStatus = value ? FlipStatus.Flipped : FlipStatus.None;
        }
    }
}
