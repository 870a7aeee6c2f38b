using Engine;
using Vesk.Android;

namespace Brambleway;

/// <summary>Lets the back key lead home from a wild place when nothing is open.</summary>
public sealed class WayHome : Component
{
    [Inject] private readonly AndroidUIStacker stacker = null!;
    [Inject] private readonly Areas areas = null!;
    [Inject] private readonly MapButton mapButton = null!;
    [Inject] private readonly HomeFastTravelButton homeButton = null!;

    protected override void Created() => stacker.GoBack = GoHome;

    /// <summary>False in the park, and while the way over the map is closed, too: during an order or a tutorial.</summary>
    private bool GoHome()
    {
        if (areas.Current == Areas.Id.My || !mapButton.OpensMap)
            return false;
        homeButton.Travel();
        return true;
    }
}
