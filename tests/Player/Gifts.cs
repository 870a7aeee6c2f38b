/*
 * Fills the inventory of an item model by creating one new item for each id, so a repeated id
 * gives several items.
 */
using Brambleway;

namespace Player;

public static class Gifts
{
    /// <summary>Puts new things into the inventory.</summary>
    public static void Give<TId, TData, TObject>(this ItemModel<TId, TData, TObject> model, params IEnumerable<TId> ids)
        where TId : struct, Enum
        where TData : ItemData<TId>, new()
        where TObject : ItemGameObject<TId, TData, TObject>
    {
        foreach (var id in ids)
            model.Create(id);
    }
}
