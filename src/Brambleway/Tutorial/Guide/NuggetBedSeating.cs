using Engine;
using Breed = Brambleway.BreedScriptableDictionary.Key;

namespace Brambleway;

/// <summary>Puts the two friends of the guide's bed task on that bed, and keeps them there for a while.</summary>
public sealed class NuggetBedSeating : Component
{
    private const float StaySeconds = 15;
    private const int DelayFrames = 5;

    private static readonly Breed[] Sleepers = [Breed.DoDo, Breed.Nugget];

    [Inject] private readonly Pet pet = null!;
    [Inject] private readonly PetAttacher attacher = null!;
    [Inject] private readonly Furniture furniture = null!;
    [Inject] private readonly FurnitureGameObjectList furnitureList = null!;

    private Routine? stay;

    /// <summary>For a bed that was placed just now: it arrives at once, and nobody on it is hungry.</summary>
    public void SeatOnNewBed(FurnitureGameObject bed) => Seat(bed);

    /// <summary>For a bed that stood there before its task came.</summary>
    public void SeatSoon() => Own(Observable.TimerFrame(DelayFrames).Subscribe(_ => Seat(newBed: null)));

    private void Seat(FurnitureGameObject? newBed)
    {
        var records = Sleepers.Select(pet.Find).OfType<Pet.Data>().Where(pet.IsInvited).ToArray();
        if (records.Length < Sleepers.Length || !furniture.IsPlaced(Furniture.Id.NuggetBed))
            return;

        attacher.StopAttachWaiting();
        attacher.StopMoveToOtherAttachable();
        foreach (var record in records)
        {
            if (newBed != null)
                attacher.FindAttached(record.InstanceId)?.SetHunger(0);
            attacher.Detach(record);
        }

        if (newBed is { IsDelivered: false })
            newBed.CompleteDeliveryProgress(showDust: true);
        if (furnitureList.PlacedAttachable.FirstOrDefault(static piece => piece.Id == Furniture.Id.NuggetBed) is { } bed)
        {
            foreach (var record in records)
                attacher.Attach(record, bed);
        }

        StartRoutine(ref stay, ResumeAttacherLater());
    }

    private IEnumerable<Wait> ResumeAttacherLater()
    {
        yield return Wait.Seconds(StaySeconds);
        attacher.StartAttachWaiting();
        attacher.StartMoveToOtherAttachable();
    }
}
