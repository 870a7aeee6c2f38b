using Engine;
using Vesk.Serializable;

namespace Brambleway;

/// <summary>Holds a picture over the cell to which the mouse points, and puts copies of it down.</summary>
public sealed class TestPlacer(Sprite sprite) : CellFollower
{
    /// <summary>Over everything of the park.</summary>
    private const int FirstOrder = 20_000;

    private readonly List<Picture> list = [];

    /// <summary>What stands lower on the screen is drawn over the rest.</summary>
    public void Create(Vector2Int worldCell)
    {
        var picture = new Picture(sprite);
        Object.Parent!.Add(new SceneObject("Placed") { Position = Isometric.GetWorldCellPosition(worldCell), Components = [picture] });
        list.Add(picture);
        list.Sort(static (one, other) => other.Object.Position.Y.CompareTo(one.Object.Position.Y));
        for (var i = 0; i < list.Count; i++)
            list[i].Order = FirstOrder + i;
    }

    protected override void Created() => Object.Add(new Picture(sprite) { Order = FirstOrder });
}
