using Vesk.Isometric;
using Vesk.Localize;
using Vesk.UI;
using Vesk.Serializable;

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

    /// <summary>Tells the player why a yard cannot be paved. Returns whether it can.</summary>
    public bool MayPlace(MyArea.Id yard, Tile.Id id)
    {
        Language.Id? refusal = !myArea.IsOwn(yard) ? Language.Id.PlotIsNotYours
            : FreshYard.TileCells(Yard.Of(yard)).All(cell => IsTaken(id, cell)) ? Language.Id.PlotIsPaved
            : null;
        if (refusal is { } word)
        {
            soundPlayer.PlayOneShotEffect(SoundId.Negative);
            toaster.ToastNegative(word.Text());
        }
        return refusal == null;
    }

    public void Place(MyArea.Id yard, Tile.Id id)
    {
        var delay = 0f;
        foreach (var (i, cell) in FreshYard.TileCells(Yard.Of(yard)).Index())
        {
            if (IsTaken(id, cell))
                continue;
            if (tile.FindSpare(id) is not { } record || pools.Spawn(id) is not { } laid)
                break;
            laid.TakeOut(record, isometric.ConvertToWorldCell(cell));
            tile.PlaceAndSave(record);
            tileGameObjectList.AddToPlacedList(laid);
            delay = FreshYard.DelayOf(i);
            laid.PlayShowUpAnim(delay);
        }
        soundPlayer.PlayIntervalEffect(SoundId.Place, 1 + (int)(delay / SoundSeconds), SoundSeconds, ignoreTimeScale: true);
    }

    private bool IsTaken(Tile.Id id, Vector2Int cell) => tileGameObjectList.IsTaken(tile.CalculateIsoBoundaryAt(id, cell));
}
