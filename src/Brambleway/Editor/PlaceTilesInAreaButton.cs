using Engine;

namespace Brambleway;

/// <summary>Paves the yard around the selected tile with all tiles of its kind.</summary>
public sealed class PlaceTilesInAreaButton : SelectionButton
{
    [Inject] private readonly TileGameObjectList tileGameObjectList = null!;
    [Inject] private readonly TouchController touchController = null!;
    [Inject] private readonly InAreaTilesPlacer inAreaTilesPlacer = null!;
    [Inject] private readonly BaseEditor baseEditor = null!;

    protected override void Click()
    {
        if (Only is not TileGameObject selected)
            return;
        var yard = tileGameObjectList.YardOf(selected);
        var id = selected.Id;
        var start = selected.TranslatorIsoCellIndex;

        // Asked first, because a tile that was already laid leaves its own cell free. After a refusal the tile stays in the hand.
        if (!inAreaTilesPlacer.MayPlace(yard, id))
            return;
        selected.DropToOldBox();
        touchController.DeselectAll();
        inAreaTilesPlacer.Place(yard, id, start);
        baseEditor.CurrentTab?.UpdateView();
    }
}
