using Engine;
using Vesk.Serializable;

namespace Brambleway;

public class FenceGameObject : StandingGameObject<Fence.Id, Fence.Data, FenceGameObject>
{
    [Inject] private readonly Fence fence = null!;
    [Inject] private readonly FenceScriptableDictionary fenceDic = null!;

    protected override ItemModel<Fence.Id, Fence.Data, FenceGameObject> Model => fence;

    protected override Vector2Int Size => fenceDic.Get(Id).Size;

    public bool IsSizeSquare() => Size.x == Size.y;

    /// <summary>Grows where it stands, since a fence is much longer than its cell.</summary>
    public override void PlayShowUpAnim(float delay = 0)
    {
        PlayShowUpAnim(Object.Find("SortingGroup"), delay);
        PlayShowUpAnim(Object.Find("Shadow"), delay);
    }

    protected override bool IsFadedIn(EditorTab? tab) => tab is TileTab;

    protected override void Despawn() => Pools.Despawn(this);

    /// <summary>Selected fences keep their depth, so that a whole row can be selected from one end to the other.</summary>
    protected override void MoveToTouchFront() { }

    protected override void MoveToTouchBehind() { }
}
