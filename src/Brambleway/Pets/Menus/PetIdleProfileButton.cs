/*
 * Makes a tap on its button ask for the selected pet's profile, with the focus animation, and does
 * nothing while no pet is selected.
 */
using Engine;

namespace Brambleway;

public sealed class PetIdleProfileButton : Component
{
    [Inject] private readonly PetIdleContextMenu menu = null!;
    [Inject] private readonly BreedRequests.ProfileSubject requestSubject = null!;

    public void SearchAlbum()
    {
        if (menu.SelectedPet is { } selected)
            requestSubject.Publish(new(selected.Breed, Focus: true));
    }

    protected override void Created() => ((Touchable)Object).Clicked = SearchAlbum;
}
