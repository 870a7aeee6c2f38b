/*
 * Passes Offer whether the animal selected in the idle menu is idle, its OnPromoted and its head
 * position; without a selection nothing happens.
 */
using Engine;

namespace Brambleway;

public sealed class WildlifeFlyerButton : FlyerButton
{
    [Inject] private readonly WildlifeIdleContextMenu wildlifeIdleContextMenu = null!;

    public override void Promote()
    {
        if (wildlifeIdleContextMenu.SelectedWildlife is { } wildlife)
            Offer(wildlife.Status == Wildlife.StatusType.Idle, wildlife.OnPromoted, wildlife.GetSpriteTopCenterPos());
    }
}
