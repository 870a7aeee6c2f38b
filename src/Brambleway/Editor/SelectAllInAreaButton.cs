/*
 * Widens a selection of one tile or fence to its kind in the same yard; with furniture, several
 * things or nothing selected, a click does nothing.
 */
using Engine;

namespace Brambleway;

/// <summary>Selects all tiles, or all fences, in the yard of the selected one.</summary>
public sealed class SelectAllInAreaButton : SelectionButton
{
    [Inject] private readonly TileGameObjectList tileGameObjectList = null!;
    [Inject] private readonly FenceGameObjectList fenceGameObjectList = null!;

    protected override void Click()
    {
        // Read once, before the loop selects more: Only is null as soon as two editables are
        // selected.
        IEnumerable<Editable> all = Only switch
        {
            TileGameObject tile => tileGameObjectList.PlacedIn(tileGameObjectList.YardOf(tile)),
            FenceGameObject fence => fenceGameObjectList.PlacedIn(fenceGameObjectList.YardOf(fence)),
            _ => [],
        };
        foreach (var thing in all)
            SelectSilently(thing);
    }

    private static void SelectSilently(Editable thing)
    {
        thing.IsMute = true;
        thing.ForceSelect();
        thing.IsMute = false;
    }
}
