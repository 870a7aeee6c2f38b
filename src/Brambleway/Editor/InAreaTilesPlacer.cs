using Vesk.Isometric;
using Vesk.Localize;
using Vesk.UI;
using Vesk.Serializable;

namespace Brambleway;

/// <summary>
/// Paves a yard with tiles of one kind until the inventory runs out: first the bare ground, and then in place of other floors, which
/// go back into the inventory, each time from a start outwards. All are placed at once and only appear column by column, so the player's
/// next action finds a finished floor.
/// </summary>
public sealed class InAreaTilesPlacer(
    Tile tile,
    TileGameObjectList tileGameObjectList,
    YardFloors yardFloors,
    Tile.PlaceSubject placeSubject,
    DecorPointsManager decorPoints,
    MyArea myArea,
    Isometric isometric,
    Pools pools,
    SoundPlayer soundPlayer,
    Toaster toaster,
    Language language)
{
    private const float SoundSeconds = .06f;

    /// <summary>Tells the player why a yard cannot be paved. Returns whether it can.</summary>
    public bool MayPlace(MyArea.Id yard, Tile.Id id)
    {
        if (RefusalOf(yard, id) is not { } refusal)
            return true;
        soundPlayer.PlayOneShotEffect(SoundId.Negative);
        toaster.ToastNegative(refusal.Text());
        return false;
    }

    /// <summary>How many tiles of a kind the player has, and how many a yard needs.</summary>
    public (int Stock, int Need) Count(MyArea.Id yard, Tile.Id id) =>
        (tile.InventoryCountOf(id), FreshYard.TileCells(Yard.Of(yard)).Count(cell => !IsPavedWith(id, FindFloors(cell))));

    public void Place(MyArea.Id yard, Tile.Id id, Vector2Int start)
    {
        var delay = 0f;
        var spots = FreshYard.TileCells(Yard.Of(yard)).Select((cell, i) => (Cell: cell, Delay: FreshYard.DelayOf(i)));
        var missing = 0;
        yardFloors.KeepDrawing(FreshYard.DelayOf(FreshYard.TileCount - 1) + TileGameObject.SettleSeconds);
        TileGameObject? first = null;
        foreach (var spot in spots.OrderBy(spot => FindFloors(spot.Cell).Length > 0).ThenBy(spot => DistanceBetween(spot.Cell, start)))
        {
            var floors = FindFloors(spot.Cell);
            if (IsPavedWith(id, floors))
                continue;
            if (tile.FindSpare(id) is not { } record || pools.Spawn(id) is not { } laid)
            {
                missing++;
                continue;
            }
            foreach (var floor in floors)
                floor.DropToOldBox();
            laid.ShowAt(record, isometric.ConvertToWorldCell(spot.Cell));
            tile.PlaceAndSave(record);
            tileGameObjectList.AddToPlacedList(laid);
            delay = MathF.Max(delay, spot.Delay);
            laid.PlayShowUpAnim(spot.Delay);
            first ??= laid;
        }

        // One event stands for all: tasks and achievements ask for one tile, and only one medal flies.
        if (first != null)
            placeSubject.Publish(new(first, FromInventory: true));
        decorPoints.CountPaving();
        soundPlayer.PlayIntervalEffect(SoundId.Place, 1 + (int)(delay / SoundSeconds), SoundSeconds, ignoreTimeScale: true);
        if (missing > 0)
            toaster.ToastNegative(language.Compose(Language.Id.TilesMissing, $"{missing}"));
    }

    private Language.Id? RefusalOf(MyArea.Id yard, Tile.Id id)
    {
        if (!myArea.IsOwn(yard))
            return Language.Id.PlotIsNotYours;
        return Count(yard, id) switch
        {
            (0, _) => Language.Id.EmptyListBuyTile,
            (_, 0) => Language.Id.PlotIsPaved,
            _ => null,
        };
    }

    private static int DistanceBetween(Vector2Int one, Vector2Int other) =>
        (one.x - other.x) * (one.x - other.x) + (one.y - other.y) * (one.y - other.y);

    private static bool IsPavedWith(Tile.Id id, TileGameObject[] floors) =>
        floors.Length > 0 && Array.TrueForAll(floors, floor => floor.Id == id);

    private TileGameObject[] FindFloors(Vector2Int cell) =>
        tileGameObjectList.FindIn(Yard.WithoutEdges(tile.CalculateIsoBoundaryAt(default, cell)));
}
