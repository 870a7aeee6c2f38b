using Vesk.Isometric;
using Vesk.Persistence;
using Vesk.Test;
using Vesk.Tutorial;

namespace Brambleway;

/// <summary>Lays the fences and the grass of the first yard, until the player has had the first lesson.</summary>
public sealed class InGameGameIniter(
    Fence fence,
    Tile tile,
    Isometric isometric,
    ItemStores stores,
    PrefsOptimizer optimizer,
    TutorialManager tutorialManager,
    Random random)
{
    public void Init()
    {
        if (!tutorialManager.IsDoneTutorialSequence(TutorialManager.Sequence.Welcome))
            LayYard();
        optimizer.Save();
    }

    private void LayYard()
    {
        var yard = Yard.Of(MyArea.Id.Default);
        foreach (var (cell, isFlipped) in FreshYard.Fences(yard))
        {
            Try(() =>
            {
                var laid = fence.Create(Fence.Id.WoodBasic, diskSave: false);
                laid.worldCellIndex = isometric.ConvertToWorldCell(cell);
                laid.flipStatus = isFlipped ? Fence.Data.FlipStatus.Flipped : Fence.Data.FlipStatus.None;
                fence.PlaceAndSave(laid);
            });
        }
        foreach (var (cell, id) in FreshYard.Tiles(yard, random))
        {
            Try(() =>
            {
                var laid = tile.Create(id, diskSave: false);
                laid.worldCellIndex = isometric.ConvertToWorldCell(cell);
                tile.PlaceAndSave(laid);
            });
        }
        stores.Save();
    }

    /// <summary>One thing that cannot be laid must not leave the player without the others.</summary>
    private static void Try(Action lay)
    {
        try
        {
            lay();
        }
        catch (Exception exception)
        {
            Logger.Error($"A thing of the first yard is missing: {exception}", nameof(InGameGameIniter));
        }
    }
}
