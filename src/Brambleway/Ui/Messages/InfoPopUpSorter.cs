using Engine;
using Vesk.UI;

namespace Brambleway;

/// <summary>Keeps only the most recently opened info pop-up (animal, item or costume) visible.</summary>
public sealed class InfoPopUpSorter(params StackablePopUp[] first) : Component
{
    private readonly List<StackablePopUp> popUps = [];

    /// <summary>Registers a pop-up of another subsystem.</summary>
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
