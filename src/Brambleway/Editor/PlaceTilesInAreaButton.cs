using Engine;

namespace Brambleway;

/// <summary>Paves the yard around the selected tile with all tiles of its kind, and says before how many there are and how many it takes.</summary>
public sealed class PlaceTilesInAreaButton : SelectionButton
{
    [Inject] private readonly TileGameObjectList tileGameObjectList = null!;
    [Inject] private readonly TouchController touchController = null!;
    [Inject] private readonly InAreaTilesPlacer inAreaTilesPlacer = null!;
    [Inject] private readonly BaseEditor baseEditor = null!;
    [Inject] private readonly SelectionChanges selectionChanges = null!;

    private readonly Label number = new("Number", size: FontSize.Small) { Wraps = false };
    private bool isOutdated = true;

    protected override void Created()
    {
        base.Created();
        ((Element)Object).Add(new FactTag("Stock", number) { Pin = new(.5f, 1, 0, 22), Active = true });
        Own(selectionChanges.Stream.Subscribe(_ => isOutdated = true));
    }

    /// <summary>Once a frame at most: "Select all" selects a whole floor one by one.</summary>
    protected override void Updated(float seconds)
    {
        if (isOutdated && Only is TileGameObject selected)
            ShowStock(selected);
        isOutdated = false;
    }

    protected override void Click()
    {
        if (Only is not TileGameObject selected)
            return;
        var yard = tileGameObjectList.YardOf(selected);
        var id = selected.Id;
        var start = selected.TranslatorIsoCellIndex;

        // Asked first, because a tile that was already laid leaves its own cell free.
        var mayPlace = inAreaTilesPlacer.MayPlace(yard, id);
        if (mayPlace)
            selected.DropToOldBox();
        else
            selected.TakeBack();
        touchController.DeselectAll();
        if (mayPlace)
            inAreaTilesPlacer.Place(yard, id, start);
        baseEditor.CurrentTab?.UpdateView();
    }

    private void ShowStock(TileGameObject selected)
    {
        var (stock, need) = inAreaTilesPlacer.Count(tileGameObjectList.YardOf(selected), selected.Id);
        number.Text = $"{stock}/{need}";
        number.Color = stock < need ? Theme.News : Theme.Text;
    }
}
