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
    [Inject] private readonly Wildlife.FriendShipChangeSubject friendShipChangeSubject = null!;
    [Inject] private readonly World.TransitSubject worldTransitSubject = null!;

    /// <summary>The wild animal whose friendship is full. It is tamed when the player leaves the kitchen.</summary>
    private Wildlife? target;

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

    protected override void Created()
    {
        Own(friendShipChangeSubject.Stream.Where(change => change.Wildlife.IsFriendshipEnough()).Subscribe(change => target = change.Wildlife));
        Own(worldTransitSubject.Stream.Where(transit => transit.From is Kitchen).Subscribe(_ => TameTarget()));
    }

    private void TameTarget()
    {
        if (target is not { } wildlife || !wildlife.IsTamable())
            return;
        wildlife.Taming();
        Create(wildlife.Breed);
        target = null;
    }

    /// <summary>The player got a new pet, which is invited already.</summary>
    public sealed class TamingSubject : Subject<Pet.Data>;
}
