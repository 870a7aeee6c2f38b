/*
 * Fills the info pop-up by the type of the selected object and then shows it; a selection of
 * another type, or none, gives null, and the pop-up is left alone.
 */
using Engine;

namespace Brambleway;

/// <summary>Opens the info pop-up on the selected thing.</summary>
public sealed class ShowEditableInfoButton : SelectionButton
{
    [Inject] private readonly EditableInfoPopUp editableInfoPopUp = null!;

    public void ShowEditableInfo()
    {
        var filled = Only switch
        {
            FurnitureGameObject furniture => editableInfoPopUp.SetFurniture(furniture.Id),
            FenceGameObject fence => editableInfoPopUp.SetFence(fence.Id),
            TileGameObject tile => editableInfoPopUp.SetTile(tile.Id),
            _ => null,
        };
        filled?.Show();
    }

    protected override void Click() => ShowEditableInfo();
}
