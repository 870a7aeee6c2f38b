using Vesk.Tutorial;

namespace Brambleway;

/// <summary>Lays the fences and the grass of the first yard, until the player has had the first tutorial.</summary>
public sealed class InGameGameIniter(YardFitter yardFitter, ItemStores stores, TutorialManager tutorialManager)
{
    public void Init()
    {
        if (tutorialManager.IsDoneTutorialSequence(TutorialManager.Sequence.Welcome))
            return;
        yardFitter.LayFences(Yard.Of(MyArea.Id.Default));
        yardFitter.LayTiles(Yard.Of(MyArea.Id.Default));
        stores.Save();
    }
}
