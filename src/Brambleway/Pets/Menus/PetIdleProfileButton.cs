using Engine;
using Vesk.Tutorial;

namespace Brambleway;

public sealed class PetIdleProfileButton : Component
{
    [Inject] private readonly PetIdleContextMenu menu = null!;
    [Inject] private readonly BreedRequests.ProfileSubject requestSubject = null!;
    [Inject] private readonly TutorialManager tutorialManager = null!;

    public void SearchAlbum()
    {
        if (!tutorialManager.IsInTutorialProgress() && menu.SelectedPet is { } selected)
            requestSubject.subject.OnNext(new(selected.Breed, Focus: true));
    }

    protected override void Created() => ((Touchable)Object).Clicked = SearchAlbum;
}
