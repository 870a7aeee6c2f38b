using Engine;
using Vesk.Analysis;
using Vesk.Event;

namespace Brambleway;

/// <summary>The one place where the player gets a new pet: by taming, from a box or as a reward.</summary>
public sealed class PetCreator : Component
{
    [Inject] private readonly Pet pet = null!;
    [Inject] private readonly BreedOwnableCountPersistence ownableCount = null!;
    [Inject] private readonly Analytics analytics = null!;
    [Inject] private readonly TamingSubject tamingSubject = null!;
    [Inject] private readonly TamedPopUp tamedPopUp = null!;
    [Inject] private readonly WildlifeList wildlifeList = null!;
    [Inject] private readonly World.TransitSubject worldTransitSubject = null!;

    /// <summary>Does nothing if the player may have no more pets of the breed.</summary>
    public void Create(BreedScriptableDictionary.Key breed)
    {
        if (!ownableCount.IsMoreOwnable(breed))
            return;
        analytics.LogEvent("tame", (nameof(breed), $"{breed}"));
        ownableCount.AddOwn(breed);
        var record = pet.Create(breed);
        pet.Invite(record.InstanceId);
        tamingSubject.Publish(record);
    }

    protected override void Created() => Own(worldTransitSubject.Stream.Where(transit => transit.From is Kitchen).Subscribe(_ => Tame()));

    /// <summary>The game may have ended before the player left the kitchen.</summary>
    protected override void FirstFrame() => Tame();

    /// <summary>Makes pets of the wild animals whose friendship is full.</summary>
    private void Tame()
    {
        foreach (var wildlife in wildlifeList.All.Where(wildlife => wildlife.IsTamable()))
        {
            tamedPopUp.ShowSoon(wildlife.Breed);
            wildlife.Taming();
            Create(wildlife.Breed);
        }
    }

    /// <summary>The player got a new pet, which is invited already.</summary>
    public sealed class TamingSubject : Subject<Pet.Data>;
}
