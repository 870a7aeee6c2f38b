using System.Numerics;
using Engine;
using Vesk.Serializable;

namespace Brambleway;

/// <summary>Gives fences a thick post where they end in the open: gates have posts of their own.</summary>
public sealed class FenceEnds : Component
{
    [Inject] private readonly FenceGameObjectList fences = null!;
    [Inject] private readonly FurnitureGameObjectList furniture = null!;
    [Inject] private readonly Furniture.PlaceSubject placed = null!;
    [Inject] private readonly Furniture.ReturnToInventorySubject returned = null!;
    [Inject] private readonly Furniture.DeleteSubject deleted = null!;

    /// <summary>How many fences reach to each cell.</summary>
    private readonly Dictionary<Vector2Int, int> reached = [];

    protected override void Created()
    {
        Own(placed.Stream.Subscribe(_ => fences.HasChanged = true));
        Own(returned.Stream.Subscribe(_ => fences.HasChanged = true));
        Own(deleted.Stream.Subscribe(_ => fences.HasChanged = true));
    }

    /// <summary>Goes on in the next frame while a picture is still being painted.</summary>
    protected override void Updated(float seconds)
    {
        if (!fences.HasChanged)
            return;
        fences.HasChanged = false;
        reached.Clear();
        var all = fences.All().ToArray();
        foreach (var cell in all.SelectMany(fence => fence.Reach()))
            reached[cell] = reached.GetValueOrDefault(cell) + 1;
        foreach (var fence in all)
            fences.HasChanged |= !fence.TryShowEnds(IsEnd);
    }

    private bool IsEnd(Vector2Int cell) => reached[cell] == 1 && !furniture.IsTaken(Area.Around(new Vector2(cell.x, cell.y), new(.5f)));
}
