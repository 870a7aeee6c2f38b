using System.Numerics;
using Engine;
using Vesk.Isometric;

namespace Brambleway;

/// <summary>
/// The player's park as a camera area, which widens with each completed ring of yards. Shows only the decoration of the ring that
/// is for sale.
/// </summary>
public sealed class MyAreas(params SceneObject[] borderDecorations) : CameraArea(Areas.Id.My)
{
    /// <summary>
    /// How far away the camera may go while the first, second or third ring is for sale. Wide windows have no limit of their own: one by the
    /// width of the usual view would never show a large estate whole.
    /// </summary>
    private static readonly float[] ZoomLimits = [28, 50, 72];

    [Inject] private readonly MyArea myArea = null!;
    [Inject] private readonly MyArea.ContractCompleteSubject contractCompleteSubject = null!;
    [Inject] private readonly MainCamera mainCamera = null!;

    /// <summary>A landscape window shows the whole yard, and a phone's the part of it at the stand.</summary>
    public override Vector2 Home => Stage.View.IsLandscape ? base.Home with { X = Boundary.Middle.X } : base.Home;

    /// <summary>What may be seen while a ring is for sale: its yards, and a bit more than the farthest view.</summary>
    public static Area BoundaryOf(int ring) => Area.Around(
        Isometric.PositionOf(Yard.Of(MyArea.Id.Default).Center),
        new Vector2(Yard.Size * (2 * ring + 1), 2 * ZoomLimits[ring - 1] + 2));

    public void UpdateMyArea()
    {
        var ring = myArea.GetFrontierRing();
        foreach (var (i, decoration) in borderDecorations.Index())
            decoration.Active = i + 1 == ring;

        Boundary = BoundaryOf(ring);
        mainCamera.SetZoomMax(ZoomLimits[ring - 1]);
        mainCamera.ResetZoom();
    }

    protected override void Created()
    {
        base.Created();
        UpdateMyArea();
        Own(contractCompleteSubject.Stream.Subscribe(bought => OnContract(bought.Id)));
    }

    /// <summary>The view stays as it is, unless the yard was the last one of its ring.</summary>
    private void OnContract(MyArea.Id id)
    {
        if (myArea.IsRingBought(Yard.Of(id).Ring))
            UpdateMyArea();
    }
}
