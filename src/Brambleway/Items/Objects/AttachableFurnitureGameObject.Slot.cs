using Art;
using Engine;

namespace Brambleway;

public partial class AttachableFurnitureGameObject
{
    /// <summary>A seat and its occupant.</summary>
    public sealed class Slot(SceneObject slotTrans)
    {
        /// <summary>In cells.</summary>
        private const float HighestCushion = .42f;

        public SceneObject SlotTrans => slotTrans;

        /// <summary>How one sits there.</summary>
        public Pose Pose { get; private set; }

        public bool IsSoft { get; private set; }

        /// <summary>A mat or a cushion. Higher seats may have a back, which an animal must not face.</summary>
        public bool IsLow { get; private set; }

        /// <summary>Whether the furniture's front is drawn over the animal.</summary>
        public bool IsMasked { get; private set; }

        public PetGameObject? PetGO { get; internal set; }

        internal AttachableMark? Mark { get; set; }

        internal void Follow(ItemLook look, Seat seat)
        {
            Pose = seat.Pose;
            IsSoft = seat.IsSoft;
            IsLow = seat.At.Z < HighestCushion;
            IsMasked = seat.IsMasked;
            slotTrans.Position = look.PlaceOf(seat);
            slotTrans.Rotation = -seat.Turn;
            slotTrans.Scale = new(seat.LooksRight ? -1 : 1, 1);
        }
    }
}
