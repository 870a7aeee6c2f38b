using Engine;
using Vesk.Android;
using Vesk.UI;

namespace Brambleway;

/// <summary>When nothing is open, the back key leads home from a wild place, and in the park and the kitchen asks whether to quit.</summary>
public sealed class WayHome : Component
{
    [Inject] private readonly AndroidUIStacker stacker = null!;
    [Inject] private readonly Areas areas = null!;
    [Inject] private readonly SubScene subScene = null!;
    [Inject] private readonly MapButton mapButton = null!;
    [Inject] private readonly HomeFastTravelButton homeButton = null!;
    [Inject] private readonly AndroidQuitDialog quitDialog = null!;
    [Inject] private readonly TravelClouds travelClouds = null!;
    [Inject] private readonly SoundPlayer soundPlayer = null!;

    protected override void Created() => stacker.GoBack = GoBack;

    private void GoBack()
    {
        // A second press on the way home is not meant for the park, which the player doesn't see yet.
        if (travelClouds.IsCovering)
            return;
        if (areas.Current == Areas.Id.My || subScene.Current == SubScene.Scene.Kitchen)
        {
            quitDialog.Show();
            return;
        }

        // An order or a tutorial keeps the player here, as it keeps the map closed.
        if (!mapButton.OpensMap)
            return;
        homeButton.Travel();
        soundPlayer.PlayOneShotEffect(SoundId.WindowClose);
    }
}
