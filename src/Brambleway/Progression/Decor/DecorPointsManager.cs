using System.Numerics;
using Art;
using Engine;
using Vesk.Effect;

namespace Brambleway;

/// <summary>Adds the points of each newly placed thing and flies medals to the counter; takes them off when a thing leaves.</summary>
public sealed class DecorPointsManager : Component
{
    private const int PointsPerMedal = 30;
    private const float SecondsPerDistance = .125f;
    private const float MedalInterval = .1f;
    private const float RollSeconds = 1.4f;

    [Inject] private readonly DecorPoints decorPoints = null!;
    [Inject] private readonly DecorPoints.Persistence points = null!;
    [Inject] private readonly DecorPoints.TopRecordPersistence topRecord = null!;
    [Inject] private readonly DecorPointsView view = null!;
    [Inject] private readonly Furniture furniture = null!;
    [Inject] private readonly Fence fence = null!;
    [Inject] private readonly Tile tile = null!;
    [Inject] private readonly FurnitureScriptableDictionary furnitureDic = null!;
    [Inject] private readonly Furniture.PlaceSubject furniturePlaced = null!;
    [Inject] private readonly Fence.PlaceSubject fencePlaced = null!;
    [Inject] private readonly Tile.PlaceSubject tilePlaced = null!;
    [Inject] private readonly Furniture.ReturnToInventorySubject furnitureStored = null!;
    [Inject] private readonly Fence.ReturnToInventorySubject fenceStored = null!;
    [Inject] private readonly Tile.ReturnToInventorySubject tileStored = null!;
    [Inject] private readonly Furniture.DeleteSubject furnitureRecycled = null!;
    [Inject] private readonly BaseEditor.TransitSubject editorTransitSubject = null!;
    [Inject] private readonly UIRewardEffects rewardEffects = null!;
    [Inject] private readonly SoundPlayer soundPlayer = null!;
    [Inject("MainCamera")] private readonly Camera mainCamera = null!;
    [Inject("UICamera")] private readonly Camera uiCamera = null!;

    public int CalculateDecorPoints() =>
        furniture.Placed.Values.Sum(record => PointsOf(record.Id))
        + fence.Placed.Values.Sum(record => decorPoints.GetFencePoints(record.Id))
        + tile.Placed.Values.Sum(record => decorPoints.GetTilePoints(record.Id));

    protected override void Created()
    {
        Own(furniturePlaced.Stream.Where(static placed => placed.FromInventory).Select(static placed => placed.GameObject)
            .Subscribe(piece => Gain(piece, PointsOf(piece.Id), medals: PointsOf(piece.Id) / PointsPerMedal)));
        Own(fencePlaced.Stream.Where(static placed => placed.FromInventory)
            .Subscribe(placed => Gain(placed.GameObject, decorPoints.GetFencePoints(placed.GameObject.Id), medals: 1)));
        Own(tilePlaced.Stream.Where(static placed => placed.FromInventory)
            .Subscribe(placed => Gain(placed.GameObject, decorPoints.GetTilePoints(placed.GameObject.Id), medals: 1)));
        Own(furnitureStored.Stream.Subscribe(piece => Lose(PointsOf(piece.Id))));
        Own(furnitureRecycled.Stream.Subscribe(OnFurnitureRecycle));
        Own(fenceStored.Stream.Subscribe(piece => Lose(decorPoints.GetFencePoints(piece.Id))));
        Own(tileStored.Stream.Subscribe(piece => Lose(decorPoints.GetTilePoints(piece.Id))));
        Own(editorTransitSubject.Stream.Subscribe(_ => Recount()));
    }

    private int PointsOf(Furniture.Id id) => decorPoints.GetFurniturePoints(furnitureDic.Get(id).Grade);

    private void Gain(Editable thing, int gain, int medals)
    {
        if (gain == 0)
            return;
        points.AddValue(gain);
        topRecord.Value = Math.Max(topRecord.Value, points.Value);
        soundPlayer.PlayUnrepeated(SoundId.MedalShow);
        if (medals == 0)
            view.Set(points.Value);
        else
            FlyMedals(uiCamera.WindowToWorld(mainCamera.WorldToWindow(thing.GetSpriteCenter())), medals);
    }

    private void FlyMedals(Vector2 from, int count)
    {
        var to = view.GetIconPosition();
        rewardEffects.SetArriveSoundId(SoundId.MedalArrive)
            .SetUpdate(true)
            .SetOnFirstDoPathComplete(() => view.RollingTo(points.Value, RollSeconds))
            .Play(
                from,
                to,
                moveDuration: SecondsPerDistance * Vector2.Distance(from, to),
                spawnDuration: (count - 1) * MedalInterval,
                count,
                SignSprites.OnScreen(Stage.SpriteCache, Medals.Gold));
    }

    /// <summary>A piece that is recycled straight from the inventory has earned nothing, and so costs nothing.</summary>
    private void OnFurnitureRecycle(FurnitureGameObject piece) =>
        Lose(Math.Clamp(points.Value - CalculateDecorPoints(), 0, PointsOf(piece.Id)));

    private void Lose(int loss)
    {
        points.SubstractValue(loss);
        view.Set(points.Value);
    }

    private void Recount()
    {
        points.Value = CalculateDecorPoints();
        view.Set(points.Value);
    }
}
