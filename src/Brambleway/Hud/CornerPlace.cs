using Engine;

namespace Brambleway;

/// <summary>
/// Moves what stands below the balances aside during an order, where the guest's patience is shown there: in an upright window that is
/// wider than a phone's.
/// </summary>
public sealed class CornerPlace : Component
{
    private const float GaugeWidth = 144;

    [Inject] private readonly HudState hud = null!;

    private bool isAside;

    protected override void Updated(float seconds)
    {
        var belongsAside = hud.IsOrderInProgress && Stage.View is { IsWiderThanPhone: true, IsLandscape: false };
        if (belongsAside == isAside)
            return;
        isAside = belongsAside;
        ((Element)Object).AnchoredXTo(HudLayout.InRow(1).Dx - (isAside ? GaugeWidth : 0), HudPiece.MoveSeconds).InRealTime();
    }
}
