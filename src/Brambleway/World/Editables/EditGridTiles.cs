using Art;
using Engine;
using SkiaSharp;
using Vesk.Isometric;
using Vesk.Serializable;

namespace Brambleway;

/// <summary>Marks the cells on which selected things stand, while the player arranges them.</summary>
public sealed class EditGridTiles(Pool<EditGridTile> pool) : Component
{
    [Inject] private readonly Isometric isometric = null!;
    [Inject("gird_tile_editable")] private readonly SKColor editableColor = default;
    [Inject("gird_tile_not_editable")] private readonly SKColor notEditableColor = default;

    /// <summary>Marks the cells of an item's footprint. The marks move with the item.</summary>
    public void Place(SceneObject thing, Vector2Int isoCellIndex, Vector2Int size)
    {
        for (var i = 0; i < size.x * size.y; i++)
        {
            var cell = isoCellIndex + new Vector2Int(i % size.x, i / size.x);
            var tile = pool.Spawn();
            tile.Object.MoveTo(thing);
            tile.Object.WorldPosition = isometric.GetWorldCellPosition(isometric.ConvertToWorldCell(cell));
        }
    }

    public void RemoveAll(SceneObject thing)
    {
        foreach (var tile in Below(thing))
            pool.Despawn(tile);
    }

    public void PlayEditableAnim(SceneObject thing) => Mark(thing, editableColor, isBlocked: false);

    public void PlayNotEditableAnim(SceneObject thing) => Mark(thing, notEditableColor, isBlocked: true);

    /// <summary>Paler, for a place where a copy could be laid.</summary>
    public void MarkOffered(SceneObject thing) => Mark(thing, editableColor.Light(.5f), isBlocked: false);

    private static EditGridTile[] Below(SceneObject thing) =>
        [.. thing.Children.Select(child => child.TryGet<EditGridTile>()).OfType<EditGridTile>()];

    private static void Mark(SceneObject thing, SKColor color, bool isBlocked)
    {
        foreach (var tile in Below(thing))
            tile.Mark(color.Light(.2f), color.Shade(.35f), isBlocked);
    }
}
