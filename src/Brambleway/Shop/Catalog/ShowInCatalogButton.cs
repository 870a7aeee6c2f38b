using Engine;
using Vesk.Tutorial;

namespace Brambleway;

/// <summary>Opens the catalog on the selected thing. During a tutorial it does so only for furniture that is being delivered.</summary>
public sealed class ShowInCatalogButton : SelectionButton
{
    [Inject] private readonly Catalog catalog = null!;
    [Inject] private readonly TutorialManager tutorialManager = null!;

    protected override void Click()
    {
        if (tutorialManager.IsInTutorialProgress() && Only is not FurnitureGameObject { IsDelivered: false })
            return;
        catalog.Open(Only switch
        {
            FurnitureGameObject furniture => furniture.Id,
            FenceGameObject fence => fence.Id,
            TileGameObject tile => tile.Id,
            _ => null,
        });
    }
}
