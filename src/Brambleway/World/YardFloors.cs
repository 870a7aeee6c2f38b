using System.Numerics;
using Engine;
using Vesk.Isometric;
using Vesk.Serializable;

namespace Brambleway;

/// <summary>
/// A full park has more than 8,000 tiles. From afar the camera sees one picture for each yard in their place, as soon as all
/// of these are drawn; in the editor it sees the tiles themselves.
/// </summary>
public sealed class YardFloors : Component
{
    /// <summary>Half the height of the view from which on it counts as far.</summary>
    private const float FarSize = 17;

    /// <summary>Tiles cover two cells from their own on.</summary>
    private static readonly Vector2[] Corners = [Vector2.Zero, Vector2.UnitX, Vector2.UnitY, Vector2.One];

    [Inject] private readonly MainCamera mainCamera = null!;
    [Inject] private readonly SubScene subScene = null!;
    [Inject] private readonly Isometric isometric = null!;
    [Inject] private readonly Tile tile = null!;
    [Inject] private readonly MyArea.ContractCompleteSubject contractCompleteSubject = null!;

    private YardFloor[] floors = [];
    private bool isFar;

    /// <summary>A new yard is laid, too.</summary>
    protected override void Created() => Own(contractCompleteSubject.Stream.Subscribe(_ => isFar = false));

    protected override void FirstFrame() => floors = [.. Object.GetBelow<YardFloor>()];

    protected override void LateUpdated(float seconds)
    {
        var wasFar = isFar;
        isFar = mainCamera.Size > FarSize && subScene.Current != SubScene.Scene.BaseEditor;
        if (isFar && !wasFar)
            LayTiles();
        var shown = isFar && Array.TrueForAll(floors, static floor => floor.IsReady) ? Layer.Far : Layer.Near;
        mainCamera.Camera.Layers = Layer.World | shown;
    }

    private void LayTiles()
    {
        var places = tile.Placed.Values.Select(laid => (laid.id, Place: isometric.ConvertToIsometricCell(laid.worldCellIndex)));
        var yards = places.SelectMany(YardsOf).ToLookup(laid => laid.Yard, laid => (laid.Id, laid.Place));
        for (var i = 0; i < floors.Length; i++)
            floors[i].Lay(yards[(MyArea.Id)i]);
    }

    private static IEnumerable<(MyArea.Id Yard, Tile.Id Id, Vector2Int Place)> YardsOf((Tile.Id Id, Vector2Int Place) laid) => Corners
        .Select(corner => Yard.At(new Vector2(laid.Place.x, laid.Place.y) + corner)?.Id)
        .Distinct()
        .OfType<MyArea.Id>()
        .Select(yard => (yard, laid.Id, laid.Place));
}
