using Engine;
using Vesk.UI;
using static Brambleway.KitchenLayout;

namespace Brambleway;

/// <summary>
/// Centres its object on the nearest plain door of the cupboards, which keep their places when a wide window spreads the stations.
/// </summary>
public sealed class OnDoor : Component
{
    private const float DoorWidth = StationWidth / 4;

    [Inject] private readonly FullScreenXScrollView scrollView = null!;

    private float x;

    public static SceneObject Place(SceneObject thing)
    {
        thing.Add(new OnDoor());
        return thing;
    }

    protected override void Created()
    {
        x = Object.Position.X;
        Fit();
        Own(scrollView.Fitted.Subscribe(_ => Fit()));
    }

    /// <summary>Two plain doors meet halfway between the places that the stations have in a phone's window.</summary>
    private void Fit()
    {
        var station = Object.Parent!.Position.X;
        var seam = (MathF.Floor((station + x) / StationWidth) + .5f) * StationWidth;
        var side = station + x < seam ? -1 : 1;
        Object.Position = Object.Position with { X = seam + side * DoorWidth / 2 - station };
    }
}
