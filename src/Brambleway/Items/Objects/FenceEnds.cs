using Engine;
using Vesk.Serializable;

namespace Brambleway;

/// <summary>Gives fences a thick post where no other fence goes on.</summary>
public sealed class FenceEnds : Component
{
    [Inject] private readonly FenceGameObjectList fences = null!;

    /// <summary>How many fences reach to each cell.</summary>
    private readonly Dictionary<Vector2Int, int> reached = [];

    /// <summary>Goes on in the next frame while a picture is still being painted.</summary>
    protected override void Updated(float seconds)
    {
        if (!fences.HasChanged)
            return;
        fences.HasChanged = false;
        reached.Clear();
        var placed = fences.All().ToArray();
        foreach (var cell in placed.SelectMany(fence => fence.Reach()))
            reached[cell] = reached.GetValueOrDefault(cell) + 1;
        foreach (var fence in placed)
            fences.HasChanged |= !fence.TryShowEnds(IsEnd);
    }

    private bool IsEnd(Vector2Int cell) => reached[cell] == 1;
}
