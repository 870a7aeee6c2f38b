using Engine;

namespace Brambleway;

/// <summary>Tells about the selected thing.</summary>
public sealed class ShowEditableInfoButton : SelectionButton
{
    [Inject] private readonly EditableInfoPopUp editableInfoPopUp = null!;

    protected override void Click()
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
}
