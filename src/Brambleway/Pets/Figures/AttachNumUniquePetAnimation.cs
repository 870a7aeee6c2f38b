using Art;

namespace Brambleway;

/// <summary>An animation for one kind of furniture with an exact number of seated pets.</summary>
public sealed class AttachNumUniquePetAnimation(Pose pose, Furniture.Id attachableId, int num) : UniquePetAnimation(pose, attachableId)
{
    public override bool IsPlayable(AttachableFurnitureGameObject attachableFGO) =>
        base.IsPlayable(attachableFGO) && attachableFGO.NumOfAttached == num;
}
