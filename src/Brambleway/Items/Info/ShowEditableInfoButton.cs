/*
 * Turns a click on the selected furniture, fence or tile into its info pop-up, matching the type
 * of Only and filling the one injected pop-up by the thing's id.
 */
using Engine;
using Vesk.Tutorial;

namespace Brambleway;

/// <summary>Tells about the selected thing, unless the player has a tutorial.</summary>
public sealed class ShowEditableInfoButton : SelectionButton
{
    [Inject] private readonly EditableInfoPopUp editableInfoPopUp = null!;
    [Inject] private readonly TutorialManager tutorialManager = null!;

    protected override void Click()
    {
        if (tutorialManager.CurrentTutorial != TutorialManager.Tutorial.None)
            return;
        var filled = Only switch
        {
            FurnitureGameObject furniture => editableInfoPopUp.SetFurniture(furniture.Id),
            FenceGameObject fence => editableInfoPopUp.SetFence(fence.Id),
            TileGameObject tile => editableInfoPopUp.SetTile(tile.Id),
            _ => null,
        };
        // Any other selection, or none, leaves null here, and nothing is shown.
        filled?.Show();
    }
}
