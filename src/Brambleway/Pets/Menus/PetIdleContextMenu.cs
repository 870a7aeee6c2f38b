/*
 * Adapts the generic guest menu to pets: FindGuest decides which selected objects it accepts,
 * Introduce fills the tag from the pet's data, and a name edit calls UpdateTag.
 */
using Engine;
using Vesk.Localize;

namespace Brambleway;

public sealed class PetIdleContextMenu : GuestContextMenu<PetGameObject>
{
    [Inject] private readonly Pet pet = null!;
    [Inject] private readonly BreedScriptableDictionary breedDic = null!;
    [Inject] private readonly Language language = null!;
    [Inject] private readonly PetNameInputField.EditSubject nameEditSubject = null!;

    public PetGameObject? SelectedPet => Selected;

    protected override void Created()
    {
        base.Created();
        Own(nameEditSubject.Stream.Subscribe(_ => UpdateTag()));
    }

    /// <summary>
    /// Returns null for an object without a pet and for a pet in any status but these three.
    /// </summary>
    protected override PetGameObject? FindGuest(SceneObject selected) =>
        selected.TryGet<PetGameObject>() is { Status: Pet.Status.Idle or Pet.Status.WantIceCream or Pet.Status.WantComb } petGo
            ? petGo
            : null;

    /// <summary>
    /// An empty nickname gives way to the translated breed name, and the highest level shows a full
    /// bar.
    /// </summary>
    protected override void Introduce(PetGameObject guest, GuestTag tag) => tag.Show(
        guest.Breed,
        guest.NickName is { Length: > 0 } nickName ? nickName : language.GetTranslated(breedDic.Get(guest.Breed).Name),
        pet.IsMaxLevel(guest.Data) ? 1 : pet.LevelFriendshipRate(guest.Data),
        $"Lv. {guest.Level}");
}
