using Vesk.Isometric;
using Vesk.Localize;
using Vesk.UI;

namespace Brambleway;

/// <summary>
/// Fills a yard's free cells with tiles of one kind until the inventory runs out. All are placed at once and only appear column
/// by column, so the player's next action finds a finished floor.
/// </summary>
public sealed class InAreaTilesPlacer(
    Tile tile,
    TileGameObjectList tileGameObjectList,
    MyArea myArea,
    Isometric isometric,
    Pools pools,
    SoundPlayer soundPlayer,
    Toaster toaster)
{
    private const float SoundSeconds = .06f;

    public void Place(MyArea.Id yard, Tile.Id id)
    {
        if (!myArea.IsOwn(yard))
            return;
        var delay = -1f;
        foreach (var (i, cell) in FreshYard.TileCells(Yard.Of(yard)).Index())
        {
            if (tileGameObjectList.IsTaken(tile.CalculateIsoBoundaryAt(id, cell)))
                continue;
            if (tile.FindSpare(id) is not { } record || pools.Spawn(id) is not { } laid)
                break;
            laid.TakeOut(record, isometric.ConvertToWorldCell(cell));
            tile.PlaceAndSave(record);
            tileGameObjectList.AddToPlacedList(laid);
            delay = FreshYard.DelayOf(i);
            laid.PlayShowUpAnim(delay);
        }
        if (delay < 0)
        {
            soundPlayer.PlayOneShotEffect(SoundId.Negative);
            toaster.ToastNegative(Language.Id.PlotIsPaved.Text());
            return;
        }
        soundPlayer.PlayIntervalEffect(SoundId.Place, 1 + (int)(delay / SoundSeconds), SoundSeconds, ignoreTimeScale: true);
    }
}
