using Engine;
using Vesk.UI;

namespace Brambleway;

/// <summary>Of the pop-ups that tell about an animal, a thing or a costume, the player sees only the one asked for last.</summary>
public sealed class InfoPopUpSorter(params StackablePopUp[] first) : Component
{
    private readonly List<StackablePopUp> popUps = [];

    /// <summary>For the pop-ups of other subsystems.</summary>
    public void Add(StackablePopUp popUp)
    {
        popUps.Add(popUp);
        popUp.OnShow += () => HideOthers(popUp);
    }

    protected override void Created() => Array.ForEach(first, Add);

    private void HideOthers(StackablePopUp shown)
    {
        foreach (var other in popUps)
        {
            if (other != shown && other.IsShowing)
                other.Hide();
        }
    }
}
