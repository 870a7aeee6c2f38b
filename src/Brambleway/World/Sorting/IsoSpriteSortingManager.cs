using Engine;

namespace Brambleway;

/// <summary>
/// Computes the draw order of the park's items. It caches which item hides which, and compares only moved items with their
/// neighbours.
/// </summary>
public sealed class IsoSpriteSortingManager : Component
{
    private const int BaseOrder = 1000;

    /// <summary>The gap between the sorting orders of two consecutive items.</summary>
    private const int OrderInterval = 3;

    private const float UpdateSortingInterval = .03f;

    /// <summary>With more in sight, a pass takes everything: then none is needed while the camera pans.</summary>
    private const int ManyInSight = 300;

    /// <summary>The depth range from the farthest item to the nearest.</summary>
    private const float DepthOfAll = .9f;

    private readonly List<IsoSpriteSorting> sprites = [];
    private readonly HashSet<IsoSpriteSorting> unpainted = [];
    private readonly HashSet<IsoSpriteSorting> moved = [];
    private readonly HashSet<IsoSpriteSorting> overlaps = [];
    private readonly SortingGrid grid = new();
    private readonly TopologicalSort topologicalSort = new();
    private readonly List<IsoSpriteSorting> visible = [];
    private readonly List<IsoSpriteSorting> sortedSprites = [];
    private bool isStale;
    private int count;
    private Routine? updateSorting;

    /// <summary>In the order in which they are drawn, after the last pass.</summary>
    public IReadOnlyList<IsoSpriteSorting> SortedSprites => sortedSprites;

    public void RegisterSprite(IsoSpriteSorting sprite)
    {
        sprite.Number = count++;
        sprites.Add(sprite);
    }

    public void UnregisterSprite(IsoSpriteSorting sprite)
    {
        Rest(sprite);
        sprites.Remove(sprite);
    }

    /// <summary>Sorts once, and then whenever something has changed.</summary>
    public void StartSorting()
    {
        UpdateSorting(filterListByVisibility: false);
        StartRoutine(ref updateSorting, Sort());
    }

    /// <summary>One pass, over what is seen or over everything.</summary>
    public void UpdateSorting(bool filterListByVisibility)
    {
        if (moved.Count == 0 && !isStale && filterListByVisibility)
            return;
        foreach (var sprite in moved)
            Relate(sprite);
        moved.Clear();
        isStale = false;
        visible.Clear();
        var takesAll = !filterListByVisibility || CountSeen() > ManyInSight;
        foreach (var sprite in sprites)
        {
            sprite.IsSorted = sprite.IsEnabled && (sprite.IsSeen || sprite.ForceSort || takesAll);
            if (sprite.IsSorted)
                visible.Add(sprite);
            sprite.ForceSort = false;
        }
        sortedSprites.Clear();
        topologicalSort.Sort(visible, sortedSprites);
        for (var i = 0; i < sortedSprites.Count; i++)
            Apply(sortedSprites[i], BaseOrder + 1 + i * OrderInterval);
    }

    /// <summary>Marks an item that has moved or changed its look.</summary>
    internal void Touch(IsoSpriteSorting sprite)
    {
        moved.Add(sprite);
        if (!sprite.IsPainted)
            unpainted.Add(sprite);
    }

    /// <summary>Something that the last pass left out needs its order.</summary>
    internal void Renew() => isStale = true;

    /// <summary>Takes an item out of the sorting for now.</summary>
    internal void Rest(IsoSpriteSorting sprite)
    {
        sprite.IsSorted = false;
        moved.Remove(sprite);
        unpainted.Remove(sprite);
        grid.Remove(sprite);
        Forget(sprite);
    }

    /// <summary>Sorts newly painted items before they are first drawn.</summary>
    protected override void LateUpdated(float seconds)
    {
        if (unpainted.RemoveWhere(IsMeasured) > 0)
            UpdateSorting(filterListByVisibility: true);
    }

    private int CountSeen()
    {
        var seen = 0;
        foreach (var sprite in sprites)
            seen += sprite.IsSeen ? 1 : 0;
        return seen;
    }

    private IEnumerable<Wait> Sort()
    {
        while (true)
        {
            yield return Wait.RealSeconds(UpdateSortingInterval);
            UpdateSorting(filterListByVisibility: true);
        }
    }

    /// <summary>A sprite's bounds are unknown until it is painted.</summary>
    private static bool IsMeasured(IsoSpriteSorting sprite)
    {
        if (!sprite.IsPainted)
            return false;
        sprite.UpdateCombinedBounds();
        return true;
    }

    private void Relate(IsoSpriteSorting sprite)
    {
        Forget(sprite);
        grid.Put(sprite);
        overlaps.Clear();
        grid.FindOverlaps(sprite, overlaps);
        foreach (var other in overlaps)
        {
            var order = IsoSorters.Compare(sprite, other);
            if (order > 0)
                Relate(front: sprite, behind: other);
            else if (order < 0)
                Relate(front: other, behind: sprite);
        }
    }

    /// <summary>The order of the dependencies decides where a cycle is broken.</summary>
    private static void Relate(IsoSpriteSorting front, IsoSpriteSorting behind)
    {
        var place = front.Dependencies.Count;
        while (place > 0 && front.Dependencies[place - 1].Number > behind.Number)
            place--;
        front.Dependencies.Insert(place, behind);
        behind.Dependents.Add(front);
    }

    private static void Forget(IsoSpriteSorting sprite)
    {
        foreach (var behind in sprite.Dependencies)
            behind.Dependents.Remove(sprite);
        foreach (var front in sprite.Dependents)
            front.Dependencies.Remove(sprite);
        sprite.Dependencies.Clear();
        sprite.Dependents.Clear();
    }

    private void Apply(IsoSpriteSorting sprite, int order) => sprite.SetRendererSortingOrder(
        order, sortedSprites.Count == 0 ? 0 : -DepthOfAll / sortedSprites.Count * (order - BaseOrder) / OrderInterval);
}
