using Vesk.Analysis;
using Vesk.Event;

namespace Brambleway;

/// <summary>The one place where the player gets a new pet: by taming, from a box or as a reward.</summary>
public sealed class PetCreator(
    Pet pet, BreedOwnableCountPersistence ownableCount, PetCreator.TamingSubject tamingSubject, Analytics analytics)
{
    /// <summary>Does nothing if the player may have no more pets of the breed.</summary>
    public void Create(BreedScriptableDictionary.Key breed)
    {
        if (!ownableCount.IsMoreOwnable(breed))
            return;
        analytics.LogEvent("tame");
        ownableCount.AddOwn(breed);
        var record = pet.Create(breed, saveData: true, diskSave: true);
        pet.Invite(record.instanceId);
        tamingSubject.subject.OnNext(record);
    }

    /// <summary>The player got a new pet, which is invited already.</summary>
    public sealed class TamingSubject : Subject<Pet.Data>;
}
