/*
 * Narrows the guest menu to wild animals that are idle or want an ice cream, and fills the tag
 * that introduces them. An object without a WildlifeZone, or an animal in another status, yields
 * no guest.
 */
using Engine;
using Vesk.Localize;

namespace Brambleway;

public sealed class WildlifeIdleContextMenu : GuestContextMenu<Wildlife>
{
    [Inject] private readonly BreedScriptableDictionary breedDic = null!;
    [Inject] private readonly Language language = null!;

    public Wildlife? SelectedWildlife => Selected;

    protected override Wildlife? FindGuest(SceneObject selected) =>
        selected.TryGet<WildlifeZone>()?.Wildlife is { Status: Wildlife.StatusType.Idle or Wildlife.StatusType.WantIceCream } wildlife
            ? wildlife
            : null;

    protected override void Introduce(Wildlife guest, GuestTag tag)
    {
        var breed = breedDic.Get(guest.Breed);
        // A tamed animal counts as complete whatever its own points say: with 50 required, it
        // shows 50 / 50, while an untamed one with 20 shows 20 / 50 and a share of 0.4.
        var friendship = guest.IsTamed() ? breed.Friendship : guest.Friendship;
        tag.Show(
            guest.Breed, language.GetTranslated(breed.Name), (float)friendship / breed.Friendship, $"{friendship} / {breed.Friendship}");
    }
}
