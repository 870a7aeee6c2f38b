/*
 * Publishes a focused profile request for the breed of the menu's guest when its Touchable is
 * tapped, or nothing without a guest.
 */
using Engine;

namespace Brambleway;

public sealed class ProfileButton : Component
{
    [Inject] private readonly GuestContextMenu menu = null!;
    [Inject] private readonly BreedRequests.ProfileSubject requestSubject = null!;

    public void SearchAlbum()
    {
        if (menu.Guest is { } guest)
            requestSubject.Publish(new(guest.Breed, Focus: true));
    }

    protected override void Created() => ((Touchable)Object).Clicked = SearchAlbum;
}
