using System.Numerics;
using Art;
using Engine;

namespace Brambleway;

/// <summary>
/// Draws what grows out of the snow on a yard's floor. It is not a part of the snow's picture, which is coarse, and painted anew only
/// some time after the player has laid a tile.
/// </summary>
public sealed class GrowthOverSnow(YardFloor floor) : Renderer
{
    [Inject] private readonly TilePatterns patterns = null!;
    [Inject] private readonly SnowingPlayer weather = null!;

    private readonly List<(Sprite Sprite, Vector2 Place)> plants = [];
    private int changes;

    public override Area Extent => floor.Extent;

    protected override void Draw(Painter painter)
    {
        if (!weather.IsWinter)
            return;
        if (changes != floor.Changes)
            Refresh();
        var sight = painter.Sight.Grow(YardFloor.TileReach);
        foreach (var (sprite, place) in plants)
        {
            if (sight.Contains(place))
                YardFloor.Draw(painter, sprite, place, floor.Tint);
        }
    }

    private void Refresh()
    {
        changes = floor.Changes;
        plants.Clear();
        foreach (var tile in floor.Present)
        {
            if (Tiles.GrowsOverSnow($"{tile.Id}"))
                plants.Add((patterns.GetOverSnow(tile.Id, tile.TranslatorIsoCellIndex), tile.Object.Position + YardFloor.Corner));
        }
    }
}
