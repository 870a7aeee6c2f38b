using Engine;
using Vesk.Android;
using Vesk.UI;

namespace Brambleway;

/// <summary>When nothing is open, the back key leads home from a wild place, and elsewhere asks whether to quit.</summary>
public sealed class WayHome : Component
{
    [Inject] private readonly AndroidUIStacker stacker = null!;
    [Inject] private readonly Areas areas = null!;
    [Inject] private readonly MapButton mapButton = null!;
    [Inject] private readonly HomeFastTravelButton homeButton = null!;
    [Inject] private readonly AndroidQuitDialog quitDialog = null!;
    [Inject] private readonly SoundPlayer soundPlayer = null!;

    /// <summary>The map is closed during an order or a tutorial.</summary>
    private bool HasWayHome => areas.Current != Areas.Id.My && mapButton.OpensMap;

    protected override void Created() => stacker.GoBack = GoBack;

    private void GoBack()
    {
        if (!HasWayHome)
        {
            quitDialog.Show();
            return;
        }
        homeButton.Travel();
        soundPlayer.PlayOneShotEffect(SoundId.WindowClose);
    }
}
