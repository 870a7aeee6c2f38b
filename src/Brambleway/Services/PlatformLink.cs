using Engine;
using Vesk.Android;
using Vesk.Third;
using Vesk.UI;

namespace Brambleway;

/// <summary>Ties the services, which outlive the play scene, to its back key, what it shows and its end.</summary>
public sealed class PlatformLink : Component
{
    /// <summary>The height of the two rows of the HUD.</summary>
    private const float HudHeight = 284;

    /// <summary>With the button that takes back a step and the toasts below them, which a banner would cover in a narrow window.</summary>
    private const float HeightWithUndo = 590;

    [Inject] private readonly PlatformScreens screens = null!;
    [Inject] private readonly AndroidUIStacker stacker = null!;
    [Inject] private readonly Ads ads = null!;
    [Inject] private readonly OverlayList overlays = null!;
    [Inject] private readonly BaseEditor baseEditor = null!;
    [Inject] private readonly VeilColor veilColor = null!;
    [Inject] private readonly ToastPool toastPool = null!;
    [Inject] private readonly BramblewaySplashScreen splashScreen = null!;

    protected override void Created() => screens.Stacker = stacker;

    protected override void Updated(float seconds)
    {
        screens.BannerVeil = overlays.Top is ModalOverlay dialog and not Window ? dialog.Veil : default;
        screens.BannerTop = baseEditor.CurrentTab == null ? null : HudLayout.IsSpreadOut(Stage.View) ? HudHeight : HeightWithUndo;
        screens.Veil = veilColor.Current;
        screens.IsToastShowing = toastPool.ShowingCount > 0;

        // Behind the splash, the back key would close what nobody sees. It still closes an advertisement in front of it.
        if (splashScreen.IsShowing && !screens.IsAnyOpen)
            stacker.Hold(this);
        else
            stacker.Release(this);
    }

    protected override void Destroyed()
    {
        screens.BannerVeil = default;
        screens.BannerTop = null;
        screens.HoldsBanners = false;
        screens.IsToastShowing = false;
        screens.Veil = Theme.Veil;
        if (screens.Stacker == stacker)
            screens.Stacker = null;
        ads.AbandonVideo();
    }
}
