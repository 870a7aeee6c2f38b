/*
 * Publishes a focused profile request for the breed of the selected wild animal when its Touchable
 * is tapped, or nothing if none is selected.
 */
using Engine;

namespace Brambleway;

public sealed class WildlifeIdleProfileButton : Component
{
    [Inject] private readonly WildlifeIdleContextMenu menu = null!;
    [Inject] private readonly BreedRequests.ProfileSubject requestSubject = null!;

    public void SearchAlbum()
    {
        if (menu.SelectedWildlife is { } selected)
            requestSubject.Publish(new(selected.Breed, Focus: true));
    }

    protected override void Created() => ((Touchable)Object).Clicked = SearchAlbum;
}
