using Art;

namespace Brambleway;

/// <summary>An animation made for one kind of furniture.</summary>
public class UniquePetAnimation(Pose pose, Furniture.Id attachableId) : PetAnimation(pose)
{
    public virtual bool IsPlayable(AttachableFurnitureGameObject attachableFGO) => attachableFGO.Id == attachableId;
}
