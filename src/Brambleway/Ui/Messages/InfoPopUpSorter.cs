using Engine;
using Vesk.UI;

namespace Brambleway;

/// <summary>Of the pop-ups that tell about an animal, a thing or a costume, the player sees only the one asked for last.</summary>
public sealed class InfoPopUpSorter(params StackablePopUp[] popUps) : Component
{
    protected override void Created()
    {
        foreach (var shown in popUps)
            shown.OnShow += () => HideOthers(shown);
    }

    private void HideOthers(StackablePopUp shown)
    {
        foreach (var other in popUps)
        {
            if (other != shown && other.IsShowing)
                other.Hide();
        }
    }
}
