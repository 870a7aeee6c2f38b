/*
 * Makes a tap on its button publish the breed of the menu's current guest as a closet request, or
 * nothing without a guest.
 */
using Engine;

namespace Brambleway;

public sealed class PetIdleChangeCostumeButton : Component
{
    [Inject] private readonly GuestContextMenu menu = null!;
    [Inject] private readonly BreedRequests.ClosetSubject requestSubject = null!;

    public void SearchCloset()
    {
        if (menu.Guest is { } guest)
            requestSubject.Publish(guest.Breed);
    }

    protected override void Created() => ((Touchable)Object).Clicked = SearchCloset;
}
