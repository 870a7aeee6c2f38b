using Engine;

namespace Brambleway;

public sealed class PetIdleChangeCostumeButton : Component
{
    [Inject] private readonly PetIdleContextMenu menu = null!;
    [Inject] private readonly BreedRequests.ClosetSubject requestSubject = null!;

    public void SearchCloset()
    {
        if (menu.SelectedPet is { } selected)
            requestSubject.Publish(selected.Breed);
    }

    protected override void Created() => ((Touchable)Object).Clicked = SearchCloset;
}
