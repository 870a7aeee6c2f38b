using Engine;
using Vesk.Serializable;

namespace Brambleway;

public class FenceGameObject : StandingGameObject<Fence.Id, Fence.Data, FenceGameObject>
{
    /// <summary>In cells.</summary>
    private const float MaxGap = .25f;

    [Inject] private readonly Fence fence = null!;
    [Inject] private readonly FenceGameObjectList fences = null!;
    [Inject] private readonly FenceScriptableDictionary fenceDic = null!;

    protected override ItemModel<Fence.Id, Fence.Data, FenceGameObject> Model => fence;

    protected override Vector2Int Size => fenceDic.Get(Id).Size;

    public bool IsSizeSquare() => Size.x == Size.y;

    /// <summary>At the border of a yard, or at the end of another fence.</summary>
    public override bool IsInLine(Vector2Int isoCellIndex)
    {
        var cells = FootprintAt(isoCellIndex);
        if (Yard.At(cells.Middle)?.Cells is not { } yard)
            return false;
        var isAtBorder = IsFlipped
            ? cells.Bottom == yard.Bottom || cells.Top == yard.Top
            : cells.Left == yard.Left || cells.Right == yard.Right;
        var inside = cells.Grow(-MaxGap);
        var longer = IsFlipped
            ? inside with { Left = cells.Left - MaxGap, Right = cells.Right + MaxGap }
            : inside with { Bottom = cells.Bottom - MaxGap, Top = cells.Top + MaxGap };
        return isAtBorder || Array.Exists(fences.FindIn(longer, except: this), other => other.IsFlipped == IsFlipped);
    }

    /// <summary>Where it overlaps the ghosts beside it, the one that is drawn in front takes the taps.</summary>
    public override void SetSortingOrderAndZDepth(int order, float z)
    {
        base.SetSortingOrderAndZDepth(order, z);
        TouchSelectable.Object.Depth = z;
    }

    /// <summary>Grows where it stands, since a fence is much longer than its cell.</summary>
    public override void PlayShowUpAnim(float delay = 0)
    {
        PlayShowUpAnim(Sprites.Group, delay);
        PlayShowUpAnim(Sprites.Shadow, delay);
    }

    protected override bool IsFadedIn(EditorTab? tab) => tab is TileTab;

    protected override void Despawn() => Pools.Despawn(this);

    /// <summary>Selected fences keep their depth, so that a whole row can be selected from one end to the other.</summary>
    protected override void MoveToTouchFront() { }

    protected override void MoveToTouchBehind() { }
}
