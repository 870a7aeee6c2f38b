using Engine;
using Vesk.Tutorial;

namespace Brambleway;

public sealed class PetIdleChangeCostumeButton : Component
{
    [Inject] private readonly PetIdleContextMenu menu = null!;
    [Inject] private readonly BreedRequests.ClosetSubject requestSubject = null!;
    [Inject] private readonly TutorialManager tutorialManager = null!;

    public void SearchCloset()
    {
        if (!tutorialManager.IsInTutorialProgress() && menu.SelectedPet is { } selected)
            requestSubject.subject.OnNext(selected.Breed);
    }

    protected override void Created() => ((Touchable)Object).Clicked = SearchCloset;
}
