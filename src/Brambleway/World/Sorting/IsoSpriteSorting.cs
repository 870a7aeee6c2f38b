using System.Numerics;
using Engine;
using Vesk.Serializable;

namespace Brambleway;

/// <summary>An item's sorting shape: a point or a line on the ground. The group holds its renderers.</summary>
public sealed class IsoSpriteSorting(SceneObject group) : SpriteSorter
{
    /// <summary>The versions of a picture for near and far views are cut at other pixels.</summary>
    private const float Rounding = .1f;

    /// <summary>The room of an animal, from its seat.</summary>
    private static readonly Area SeatRoom = new(-.75f, -.15f, .75f, 1.4f);

    [Inject] private readonly IsoSpriteSortingManager manager = null!;

    private Picture[] combinedTarget = [];

    public enum SortType
    {
        Point = 0,
        Line = 1,
    }

    public SortType Type { get; init; } = SortType.Line;

    /// <summary>Included in the next pass even if it is off screen.</summary>
    public bool ForceSort
    {
        get;
        set
        {
            field = value;
            if (value)
                manager?.Renew();
        }
    }

    /// <summary>Whether the player holds the item while arranging the park. It is then drawn in front of all others.</summary>
    public bool IsHeld
    {
        get;
        set
        {
            field = value;
            if (IsEnabled)
                manager.Touch(this);
        }
    }

    /// <summary>The point, or the left end of the line, from the place of the thing.</summary>
    public Vector2 SorterPositionOffset { get; set; }

    public Vector2 SorterPositionOffset2 { get; set; }

    public Vector2 SortingPoint1 => Object.WorldPosition + SorterPositionOffset;

    public Vector2 SortingPoint2 => Object.WorldPosition + SorterPositionOffset2;

    /// <summary>Its bounds in the plane of the screen.</summary>
    public Area Bounds { get; private set; }

    /// <summary>Of things that could be drawn in either order, the one with the higher number comes later.</summary>
    internal int Number { get; set; }

    /// <summary>What has to be drawn before it, in the order of the numbers.</summary>
    internal List<IsoSpriteSorting> Dependencies { get; } = [];

    /// <summary>Those that have it among their dependencies.</summary>
    internal List<IsoSpriteSorting> Dependents { get; } = [];

    /// <summary>The last sorting pass that visited it.</summary>
    internal int Pass { get; set; }

    internal bool IsSeen { get; private set; }

    /// <summary>Whether the last pass gave it its order.</summary>
    internal bool IsSorted { get; set; }

    /// <summary>Whether all its pictures are painted, so that the bounds are known.</summary>
    internal bool IsPainted => Array.TrueForAll(combinedTarget, static target => target.Sprite is not { IsPainted: false });

    /// <summary>Collects the renderers of the item itself. What comes and goes doesn't count: snow, animals, and the marks over their seats.</summary>
    public void CachedCombinedTarget() => combinedTarget = [.. group.GetBelow<Picture>(alsoInactive: true).Where(IsLasting)];

    /// <summary>
    /// Recomputes the bounds; call it when the item has moved or changed its look. They are those of the item at rest, also while
    /// it grows, rocks or is lifted, with room for an animal on each seat.
    /// </summary>
    public void UpdateCombinedBounds()
    {
        var bounds = Area.Nothing;
        var look = Object.Get<ItemSprites>().Look;
        var middle = Object.WorldPosition + look.Middle;
        var atRest = Matrix3x2.CreateTranslation(middle);
        foreach (var target in combinedTarget)
        {
            if (target is { IsEnabled: true } and (AnimalView or { Sprite: not null }))
                bounds = bounds.Union(ExtentOf(target).Transform(target.Object.ToAncestor(group) * atRest));
        }
        for (var i = 0; i < look.Seats.Count; i++)
            bounds = bounds.Union(SeatRoom.Transform(Matrix3x2.CreateTranslation(middle + look.PlaceOf(look.Seats[i]))));
        if (Vector4.Distance(EdgesOf(bounds), EdgesOf(Bounds)) > Rounding)
            Bounds = bounds;
        manager.Touch(this);
    }

    internal void SetRendererSortingOrder(int order, float z)
    {
        if (!IsLock)
            Editable.SetSortingOrderAndZDepth(order, z);
    }

    protected override void Created()
    {
        base.Created();
        manager.RegisterSprite(this);
        CachedCombinedTarget();
        Own(Editable.TouchSelectableSpriteRenderer.SeenChanged.Subscribe(See));
    }

    protected override void Enabled() => UpdateCombinedBounds();

    protected override void Disabled() => manager.Rest(this);

    protected override void Destroyed() => manager.UnregisterSprite(this);

    protected override void OnTranslate(Vector2Int worldCell) => UpdateCombinedBounds();

    private static bool IsLasting(Picture target) =>
        target.Object.GetAbove<AttachableMark>() == null && target.Object.GetAbove<PetGameObject>() == null
        && target.Object.TryGet<PieceSnow>() == null && target.Object.TryGet<SettledSnow>() == null;

    /// <summary>The frames of a flame are not equally high.</summary>
    private static Area ExtentOf(Picture target) =>
        target.Object.TryGet<PictureLoop>() is { Frames: [var first, ..] } ? first.Extent : target.Extent;

    private static Vector4 EdgesOf(in Area area) => new(area.Left, area.Bottom, area.Right, area.Top);

    private void See(bool isSeen)
    {
        IsSeen = isSeen;
        if (isSeen && !IsSorted)
            manager.Renew();
    }
}
