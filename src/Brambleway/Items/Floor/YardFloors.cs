using Engine;
using Vesk.Serializable;

namespace Brambleway;

/// <summary>The floors of all yards.</summary>
public sealed class YardFloors : Component
{
    private YardFloor[] floors = null!;

    /// <summary>The floor of the yard around a cell.</summary>
    public YardFloor At(Vector2Int isoCellIndex) =>
        floors[(int)(Yard.At(new(isoCellIndex.x, isoCellIndex.y))?.Id ?? MyArea.Id.Default)];

    /// <summary>To be called before tiles grow in the place of others, which are drawn until then.</summary>
    public void KeepDrawing(float seconds)
    {
        foreach (var floor in floors)
            floor.KeepDrawing(seconds);
    }

    protected override void Created() => floors = [.. Object.GetBelow<YardFloor>()];
}
