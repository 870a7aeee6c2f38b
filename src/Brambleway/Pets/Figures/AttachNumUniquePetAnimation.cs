using Art;

namespace Brambleway;

/// <summary>An animation made for one kind of furniture while exactly so many pets sit on it.</summary>
public sealed class AttachNumUniquePetAnimation(Pose pose, Furniture.Id attachableId, int num) : UniquePetAnimation(pose, attachableId)
{
    public override bool IsPlayable(AttachableFurnitureGameObject attachableFGO) =>
        base.IsPlayable(attachableFGO) && attachableFGO.NumOfAttached == num;
}
