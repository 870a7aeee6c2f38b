using Engine;
using Vesk.Android;
using Vesk.Third;
using Vesk.UI;

namespace Brambleway;

/// <summary>Ties the services, which outlive the play scene, to its back key and its end.</summary>
public sealed class PlatformLink : Component
{
    [Inject] private readonly PlatformScreens screens = null!;
    [Inject] private readonly AndroidUIStacker stacker = null!;
    [Inject] private readonly Ads ads = null!;
    [Inject] private readonly OverlayList overlays = null!;

    protected override void Created() => screens.Stacker = stacker;

    protected override void Updated(float seconds) => screens.IsGameDimmed = overlays.IsDialogOpen;

    protected override void Destroyed()
    {
        screens.IsGameDimmed = false;
        if (screens.Stacker == stacker)
            screens.Stacker = null;
        ads.AbandonVideo();
    }
}
