using Brambleway;
using Engine;
using Vesk.UI;

namespace Vesk.Optimize;

/// <summary>Skips drawing the park while a full-screen window covers it, and shows a blurred snapshot behind dialogs that stop the game.</summary>
public sealed class OverDrawPreventer : Component
{
    [Inject] private readonly Window.CoverSubject coverSubject = null!;
    [Inject] private readonly World.TransitSubject worldTransitSubject = null!;
    [Inject] private readonly Kitchen.TransitCompleteSubject kitchenTransitCompleteSubject = null!;
    [Inject] private readonly OverlayList overlays = null!;
    [Inject] private readonly SnowingPlayer snow = null!;
    [Inject("MainCamera")] private readonly Camera mainCamera = null!;

    protected override void Created()
    {
        Own(coverSubject.Stream.Subscribe(isCovered => mainCamera.On = !isCovered));
        Own(kitchenTransitCompleteSubject.Stream.Subscribe(_ => mainCamera.On = false));
        Own(worldTransitSubject.Stream.Subscribe(_ => mainCamera.On = true));
    }

    protected override void LateUpdated(float seconds) => mainCamera.IsStill = snow.Mist == 0 && overlays.IsGameStopped;
}
