using Art;
using Engine;
using SkiaSharp;
using Vesk.Serializable;

namespace Brambleway;

public class FenceGameObject : StandingGameObject<Fence.Id, Fence.Data, FenceGameObject>
{
    /// <summary>In cells.</summary>
    private const float MaxGap = .25f;

    private const float RimWidth = .05f;

    [Inject] private readonly Fence fence = null!;
    [Inject] private readonly FenceGameObjectList fences = null!;
    [Inject] private readonly FenceScriptableDictionary fenceDic = null!;

    [Inject("gird_tile_editable")] private readonly SKColor freeColor = default;

    protected override ItemModel<Fence.Id, Fence.Data, FenceGameObject> Model => fence;

    /// <summary>In line with the copies that continue its row.</summary>
    protected override float HandHeight => 0;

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
        return isAtBorder || ContinuesRow(isoCellIndex);
    }

    /// <summary>At the end of another fence that runs the same way.</summary>
    public bool ContinuesRow(Vector2Int isoCellIndex)
    {
        var cells = FootprintAt(isoCellIndex);
        var inside = cells.Grow(-MaxGap);
        var longer = IsFlipped
            ? inside with { Left = cells.Left - MaxGap, Right = cells.Right + MaxGap }
            : inside with { Bottom = cells.Bottom - MaxGap, Top = cells.Top + MaxGap };
        return Array.Exists(fences.FindIn(longer, except: this), other => other.IsFlipped == IsFlipped);
    }

    /// <summary>Its cells, and those at its ends, to whose middles it reaches.</summary>
    public IEnumerable<Vector2Int> Reach() => ReachAt(TranslatorIsoCellIndex, IsFlipped);

    public IEnumerable<Vector2Int> ReachAt(Vector2Int isoCellIndex, bool isFlipped)
    {
        var step = isFlipped ? new Vector2Int(1, 0) : new(0, 1);
        return Enumerable.Range(-1, Math.Max(Size.x, Size.y) + 2).Select(i => isoCellIndex + new Vector2Int(step.x * i, step.y * i));
    }

    /// <summary>Shows a thick post at each end of which the function is true. False while that picture is being painted.</summary>
    public bool TryShowEnds(Func<Vector2Int, bool> isEnd)
    {
        var (near, far) = (isEnd(Reach().First()), isEnd(Reach().Last()));
        return Sprites.TryShow((far, near) switch
        {
            (true, true) => Fences.BothEnds,
            (true, false) => Fences.BackEnd,
            (false, true) => Fences.FrontEnd,
            _ => "",
        });
    }

    public override void OnSpawned()
    {
        base.OnSpawned();
        Sprites.Variant = "";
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

    /// <summary>A coloured rim tells it from the pale copies beside it, on snow, too.</summary>
    public override void PlayEditableAnim(float duration)
    {
        base.PlayEditableAnim(duration);
        ColorRim(freeColor);
    }

    public override void PlayNotEditableAnim(float duration)
    {
        base.PlayNotEditableAnim(duration);
        ColorRim(Theme.News);
    }

    /// <summary>Copies of it are shown in a row.</summary>
    protected override void OnSelectThis()
    {
        Sprites.Variant = "";
        base.OnSelectThis();
    }

    protected override void OnDeselectThis()
    {
        base.OnDeselectThis();
        fences.HasChanged = true;
    }

    private void ColorRim(SKColor color)
    {
        Outline?.RimWidth = RimWidth;
        Outline?.Rim = color;
    }

    protected override bool IsFadedIn(EditorTab? tab) => tab is TileTab;

    protected override void Despawn() => Pools.Despawn(this);

    /// <summary>Selected fences keep their depth, so that a whole row can be selected from one end to the other.</summary>
    protected override void MoveToTouchFront() { }

    protected override void MoveToTouchBehind() { }
}
