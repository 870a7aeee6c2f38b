using Brambleway;
using Engine;
using Vesk.Isometric;
using Vesk.Serializable;

namespace Player;

/// <summary>
/// Gives the player things that already stand in a yard. Places are counted from the back corner of the yard: x runs to the
/// lower right, y to the lower left, and a thing stands with its own back corner there.
/// </summary>
public sealed class Gardener(Container application, MyArea.Id yard = MyArea.Id.Default)
{
    private readonly Furniture furniture = application.Get<Furniture>();
    private readonly Fence fences = application.Get<Fence>();
    private readonly Tile tiles = application.Get<Tile>();

    public Furniture.Data Put(Furniture.Id id, int x, int y, bool flipped = false)
    {
        var record = Put(furniture, id, x, y, application.Get<FurnitureScriptableDictionary>().Get(id).Size, flipped);
        record.IsManufact = true;
        record.IsDelivered = true;
        furniture.Save(record);
        return record;
    }

    /// <summary>A fence runs along x, flipped along y.</summary>
    public Fence.Data Put(Fence.Id id, int x, int y, bool flipped = false) =>
        Put(fences, id, x, y, application.Get<FenceScriptableDictionary>().Get(id).Size, flipped);

    public Tile.Data Put(Tile.Id id, int x, int y) => Put(tiles, id, x, y, new(2, 2), isFlipped: false);

    /// <summary>As many fences as a new yard has.</summary>
    public void Fence(Fence.Id id)
    {
        foreach (var (cell, isFlipped) in FreshYard.Fences(Yard.Of(yard)))
            Put(fences, id, cell, isFlipped);
    }

    public void Pave(Tile.Id id, int left, int top, int right, int bottom)
    {
        for (var x = left; x < right; x += 2)
        {
            for (var y = top; y < bottom; y += 2)
                Put(id, x, y);
        }
    }

    /// <summary>The isometric cell of the front corner of a thing of that size.</summary>
    public Vector2Int CellOf(int x, int y, Vector2Int size)
    {
        var cells = Yard.Of(yard).Cells;
        return new((int)(cells.Right - .5f) - y - size.x + 1, (int)(cells.Top - .5f) - x - size.y + 1);
    }

    private TData Put<TId, TData, TObject>(
        ItemModel<TId, TData, TObject> model, TId id, int x, int y, Vector2Int size, bool isFlipped)
        where TId : struct, Enum
        where TData : ItemData<TId>, new()
        where TObject : ItemGameObject<TId, TData, TObject>
        => Put(model, id, CellOf(x, y, isFlipped ? new(size.y, size.x) : size), isFlipped);

    /// <summary>With its front corner at an isometric cell.</summary>
    private TData Put<TId, TData, TObject>(ItemModel<TId, TData, TObject> model, TId id, Vector2Int cell, bool isFlipped)
        where TId : struct, Enum
        where TData : ItemData<TId>, new()
        where TObject : ItemGameObject<TId, TData, TObject>
    {
        var record = model.Create(id);
        record.IsFlipped = isFlipped;
        record.WorldCellIndex = application.Get<Isometric>().ConvertToWorldCell(cell);
        model.PlaceAndSave(record);
        return record;
    }
}
