/*
 * Keeps the stored decor points in step with the park by adding and subtracting as things are
 * placed, stored or recycled, instead of summing the park on each event. Gains go through Gain,
 * which also raises the top record and starts the medal flight; losses go through Lose, which
 * leaves the record alone. Recount replaces the running sum with the true total on each editor
 * transit.
 */
using Engine;

namespace Brambleway;

/// <summary>Adds the points of each newly placed thing and flies medals to the counter; takes them off when a thing leaves.</summary>
public sealed class DecorPointsManager : Component
{
    /// <summary>
    /// Rounds down: furniture worth 100 points sends 3 medals, and a piece worth 29 sends none, so
    /// its counter changes at once.
    /// </summary>
    private const int PointsPerMedal = 30;

    [Inject] private readonly ParkDecor decor = null!;
    [Inject] private readonly MedalFlight medalFlight = null!;
    [Inject] private readonly DecorPoints.Persistence points = null!;
    [Inject] private readonly DecorPoints.TopRecordPersistence topRecord = null!;
    [Inject] private readonly DecorPointsView view = null!;
    [Inject] private readonly Furniture.PlaceSubject furniturePlaced = null!;
    [Inject] private readonly Fence.PlaceSubject fencePlaced = null!;
    [Inject] private readonly Tile.PlaceSubject tilePlaced = null!;
    [Inject] private readonly Furniture.ReturnToInventorySubject furnitureStored = null!;
    [Inject] private readonly Fence.ReturnToInventorySubject fenceStored = null!;
    [Inject] private readonly Tile.ReturnToInventorySubject tileStored = null!;
    [Inject] private readonly Furniture.DeleteSubject furnitureRecycled = null!;
    [Inject] private readonly BaseEditor.TransitSubject editorTransitSubject = null!;
    [Inject] private readonly SoundPlayer soundPlayer = null!;

    /// <summary>The tiles of a yard that is paved at once are not announced one by one.</summary>
    public void CountPaving()
    {
        // The recount comes first, since the record is compared with the points it stores.
        Recount();
        RaiseRecord();
    }

    protected override void Created()
    {
        // Placements that don't come from the inventory are skipped, as those things have been
        // counted already or are not to be counted here.
        Own(furniturePlaced.Stream.Where(static placed => placed.FromInventory).Select(static placed => placed.GameObject)
            .Subscribe(piece => Gain(piece, decor.PointsOf(piece.Id), medals: decor.PointsOf(piece.Id) / PointsPerMedal)));
        // Fences and tiles send one medal each, whatever they are worth.
        Own(fencePlaced.Stream.Where(static placed => placed.FromInventory)
            .Subscribe(placed => Gain(placed.GameObject, decor.PointsOf(placed.GameObject.Id), medals: 1)));
        Own(tilePlaced.Stream.Where(static placed => placed.FromInventory)
            .Subscribe(placed => Gain(placed.GameObject, decor.PointsOf(placed.GameObject.Id), medals: 1)));
        Own(furnitureStored.Stream.Subscribe(piece => Lose(decor.PointsOf(piece.Id))));
        // The loss is what the stored points have in excess of the park's total, at most the worth
        // of the piece. With 500 stored, a total of 460 and a piece worth 40, it is 40; with a
        // total of 500 it is 0.
        Own(furnitureRecycled.Stream.Subscribe(OnFurnitureRecycle));
        Own(fenceStored.Stream.Subscribe(piece => Lose(decor.PointsOf(piece.Id))));
        Own(tileStored.Stream.Subscribe(piece => Lose(decor.PointsOf(piece.Id))));
        Own(editorTransitSubject.Stream.Subscribe(_ => Recount()));
    }

    private void Gain(Editable thing, int gain, int medals)
    {
        if (gain == 0)
            return;
        // The points are stored before the medals take off, because the flight reads them when the
        // first medal lands.
        points.AddValue(gain);
        RaiseRecord();
        soundPlayer.PlayUnrepeated(SoundId.MedalShow);
        if (medals == 0)
            view.Set(points.Value);
        else
            medalFlight.Fly(thing, medals);
    }

    /// <summary>Only what the player places raises the record.</summary>
    private void RaiseRecord() => topRecord.Value = Math.Max(topRecord.Value, points.Value);

    private void Recount()
    {
        // The record is not raised here, so an editor transit can change the points without
        // touching it.
        points.Value = decor.Total;
        view.Set(points.Value);
    }

    /// <summary>A piece that is recycled straight from the inventory has earned nothing, and so costs nothing.</summary>
    private void OnFurnitureRecycle(FurnitureGameObject piece) =>
        Lose(Math.Clamp(points.Value - decor.Total, 0, decor.PointsOf(piece.Id)));

    private void Lose(int loss)
    {
        // Setting the view afterwards also stops a count that is still rolling towards the older,
        // higher value.
        points.SubstractValue(loss);
        view.Set(points.Value);
    }
}
