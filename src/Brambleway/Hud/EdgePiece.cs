using Engine;
using Vesk.UI;

namespace Brambleway;

/// <summary>
/// A part of the HUD beside the station of the kitchen that is in use. It slides sideways into view; in a phone's window, that is
/// off the screen. Positions are measured from the middle of the station.
/// </summary>
public abstract class EdgePiece(float shownX, float hiddenX) : HudPiece
{
    [Inject] private readonly FullScreenXScrollView stations = null!;

    protected override void Created()
    {
        Element.AnchoredPosition = Element.AnchoredPosition with { X = hiddenX };
        base.Created();
        Own(stations.OffsetChanged.Subscribe(_ => Move().InRealTime()));
    }

    protected override Tween Move() => Element.AnchoredXTo(
        (IsShowing ? shownX : hiddenX) + stations.OffsetInView / KitchenLayout.StationWidth * PlayScene.ScreenWidth, MoveSeconds);
}
