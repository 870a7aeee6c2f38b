using Brambleway;
using Engine;
using Breed = Brambleway.BreedScriptableDictionary.Key;

namespace Player;

/// <summary>Gives the player pets without playing for them.</summary>
public static class Friends
{
    /// <summary>Stores an invited pet, or changes the level of the one that is there. It looks for a seat by itself.</summary>
    public static Pet.Data GivePet(this Container application, Breed breed, int level = 1)
    {
        var pet = application.Get<Pet>();
        var record = pet.Find(breed) ?? pet.Create(breed);
        record.Friendship = application.Get<Balance.Settings>().PetFriendship.Take(level - 1).Sum();
        application.Get<BreedOwnableCountPersistence>().AddOwn(breed);
        pet.Invite(record.InstanceId);
        return record;
    }

    /// <summary>The pet of a breed as it sits in the park.</summary>
    public static PetGameObject Seated(this ScenePlayer play, Breed breed) =>
        play.Get<PetAttacher>().Attached.First(petGo => petGo.Breed == breed);

    /// <summary>Puts a pet on a piece of furniture, wherever it was. Null if the furniture refuses it.</summary>
    public static PetGameObject? Seat(this ScenePlayer play, Breed breed, AttachableFurnitureGameObject furniture, int level = 1)
    {
        var attacher = play.Get<PetAttacher>();
        var record = play.Application.GivePet(breed, level);
        attacher.Detach(record);
        attacher.Attach(record, furniture);
        return attacher.FindAttached(record.InstanceId);
    }
}
