using Vesk.Isometric;
using Vesk.Localize;
using Vesk.UI;

namespace Brambleway;

/// <summary>
/// Paves a yard with tiles of one kind, wherever there is room, as long as the inventory lasts. They are laid at once and show
/// up column by column, so whatever the player does next meets a finished floor.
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
            toaster.ToastNegative(Language.Id.LawnIsTiles.Text());
            return;
        }
        soundPlayer.PlayIntervalEffect(SoundId.Place, 1 + (int)(delay / SoundSeconds), SoundSeconds, ignoreTimeScale: true);
    }
}
