/*
 * Keeps the animals on a piece of furniture in step with its look, seat places and drawing order.
 * Created makes the slots; Attach and Detach fill and empty them, update the look through OnAttach
 * or OnDetach, and only then tell the listeners. PlaceSeats moves the slots whenever the look or
 * the flip changes, and the seated animals, being children of the slots, go along. The object is
 * used again after a spawn, so OnSpawned clears the look and the callbacks, while Recycle and
 * DropToOldBox first send the guests away.
 */
using Engine;
using Vesk.Event;
using Vesk.Serializable;

namespace Brambleway;

/// <summary>Furniture with seats for animals.</summary>
public partial class AttachableFurnitureGameObject : FurnitureGameObject
{
    /// <summary>Animals sit between the body and the front, the later seats before the earlier ones.</summary>
    private const int FirstSeatOrder = 10;

    private const float DepthPerOrder = .001f;

    [Inject] private readonly Random random = null!;
    [Inject] private readonly Pet pet = null!;
    [Inject] private readonly BreedScriptableDictionary breedDic = null!;
    [Inject] private readonly AttachCompleteSubject attachCompleteSubject = null!;
    [Inject] private readonly DetachCompleteSubject detachCompleteSubject = null!;

    /// <summary>
    /// Empty until Created. An index means the same seat here, in the catalog value and in the
    /// look, so the order must not change.
    /// </summary>
    private Slot[] slots = [];

    /// <summary>Who may sit down.</summary>
    public enum SlotType
    {
        AllPet = 0,
        Species = 1,
        Private = 2,
    }

    public IReadOnlyList<Slot> Slots => slots;

    public int NumOfAttached => slots.Count(slot => slot.PetGO != null);

    public int RequiredPetLevel => Value.RequiredPetLevel;

    /// <summary>Called after an animal sits down or leaves.</summary>
    public Action? OnUpdateAttached { get; set; }

    /// <summary>Called when the furniture has come to another cell.</summary>
    public Action<Vector2Int>? OnTranslateAttachable { get; set; }

    public override bool IsFlipped
    {
        get => base.IsFlipped;
        set
        {
            // The base goes first, so that the seats are placed by the look after the flip.
            base.IsFlipped = value;
            PlaceSeats();
        }
    }

    /// <summary>
    /// A record alone does not carry its level and species, so both are looked up; the overload for
    /// a park object reads them from it.
    /// </summary>
    public bool IsAttachable(Pet.Data petData) =>
        IsAttachable(petData.Breed, pet.GetPetLevel(petData), breedDic.Get(petData.Breed).Species);

    public bool IsAttachable(PetGameObject petGO) => IsAttachable(petGO.Breed, petGO.Level, petGO.Species);

    /// <summary>Whether such an animal finds a free seat here.</summary>
    public bool IsAttachable(BreedScriptableDictionary.Key breed, int petLevel, BreedScriptableDictionary.Species species) =>
        IsDelivered
        && petLevel >= Value.RequiredPetLevel
        && Enumerable.Range(0, slots.Length).Any(index => IsFreeFor(index, breed, species));

    /// <summary>Seats an animal. Nothing happens if it may not sit here.</summary>
    public void Attach(PetGameObject petGO)
    {
        // IsAttachable is needed as well, because the search for a seat checks neither the
        // delivery nor the animal's level.
        if (!IsAttachable(petGO) || FindSlotIndexFor(petGO) is not (>= 0 and var index))
            return;
        petGO.Object.MoveTo(slots[index].SlotTrans);
        petGO.Object.Position = default;
        petGO.Object.Rotation = 0;
        // The slot is filled before OnAttach, because Show counts the guests to set IsTaken and to
        // place the seats.
        slots[index].PetGO = petGO;
        petGO.SetAttachable(this);
        OnAttach();
        SortSeat(index, ZDepth);
        attachCompleteSubject.Publish(new(this, petGO));
        OnUpdateAttached?.Invoke();
    }

    /// <summary>The first suitable seat, searching from a random one, or -1.</summary>
    public int FindSlotIndexFor(PetGameObject petGO)
    {
        // With three seats and a start of 2, the seats are tried in the order 2, 0, 1.
        var start = random.Next(slots.Length);
        return Enumerable.Range(0, slots.Length)
            .Select(i => (start + i) % slots.Length)
            .Where(index => IsFreeFor(index, petGO.Breed, petGO.Species))
            .FirstOrDefault(-1);
    }

    /// <summary>The seat of an animal, or -1.</summary>
    public int SlotIndexOf(Pet.Data petData) => Array.FindIndex(slots, slot => slot.PetGO?.InstanceId == petData.InstanceId);

    public int SlotIndexOf(PetGameObject petGO) => SlotIndexOf(petGO.Data);

    /// <summary>
    /// The animal must sit here: the index -1 of a stranger throws.
    /// </summary>
    public Slot SlotOf(PetGameObject petGO) => slots[SlotIndexOf(petGO)];

    public void Detach(Pet.Data petData) => Detach(SlotIndexOf(petData));

    public void Detach(PetGameObject petGO) => Detach(petGO.Data);

    public void Detach(int slotIndex)
    {
        // The -1 for an animal that does not sit here and an empty seat both end here, so a second
        // call publishes nothing.
        if (slotIndex < 0 || slots[slotIndex].PetGO is not { } petGO)
            return;
        petGO.SetAttachable(null);
        // Emptied before OnDetach, so that the count in Show leaves this animal out.
        slots[slotIndex].PetGO = null;
        OnDetach();
        detachCompleteSubject.Publish(new(this, petGO.Data));
        OnUpdateAttached?.Invoke();
    }

    /// <summary>
    /// Each guest leaves through Detach, with its own event and callback.
    /// </summary>
    public void DetachAll()
    {
        for (var i = 0; i < slots.Length; i++)
            Detach(i);
    }

    public override void OnSpawned()
    {
        base.OnSpawned();
        Sprites.Variant = "";
        Sprites.IsTaken = false;
        // Listeners from the last use must not hear about the next one.
        OnUpdateAttached = null;
        OnTranslateAttachable = null;
    }

    public override void DropToOldBox()
    {
        SendAllAway();
        base.DropToOldBox();
    }

    public override void Recycle()
    {
        SendAllAway();
        base.Recycle();
    }

    /// <summary>
    /// The given order is for the furniture only; the animals keep orders by seat and follow just
    /// the depth.
    /// </summary>
    public override void SetSortingOrderAndZDepth(int order, float z)
    {
        base.SetSortingOrderAndZDepth(order, z);
        for (var i = 0; i < slots.Length; i++)
            SortSeat(i, z);
    }

    protected override void Created()
    {
        base.Created();
        // Only children with exactly this name become seats.
        slots = [.. Sprites.Group.Children.Where(child => child.Name == "Slot").Select(seat => new Slot(seat))];
        PlaceSeats();
        // Subscribed once, but the callback is read at each move, so it can be replaced or cleared
        // at any time.
        Translator.OnTranslate += worldCell => OnTranslateAttachable?.Invoke(worldCell);
    }

    /// <summary>Switches to the occupied look.</summary>
    protected virtual void OnAttach() => Show(ItemSprites.Visited);

    /// <summary>The furniture goes back to its empty look, though others may stay.</summary>
    protected virtual void OnDetach() => Show("");

    /// <summary>
    /// The variant and IsTaken are set before the seats are placed, because PlaceSeats reads the
    /// look. The sorter then renews its target and bounds, since another look may cover another
    /// area. Sorter must be an IsoSpriteSorting, or the cast throws.
    /// </summary>
    protected void Show(string variant)
    {
        Sprites.Variant = variant;
        Sprites.IsTaken = NumOfAttached > 0;
        PlaceSeats();
        var sorting = (IsoSpriteSorting)Sorter;
        sorting.CachedCombinedTarget();
        sorting.UpdateCombinedBounds();
    }

    private bool IsFreeFor(int index, BreedScriptableDictionary.Key breed, BreedScriptableDictionary.Species species) =>
        slots[index].PetGO == null && Value.SeatAt(index).Admits(breed, species);

    private void PlaceSeats()
    {
        var look = Sprites.Look;
        // The places may depend on the number of guests. There must be a seat for each slot.
        var seats = look.SeatsFor(NumOfAttached);
        for (var i = 0; i < slots.Length; i++)
            slots[i].Follow(look, seats[i]);
        // Marks are put up for all slots together, so the first one tells whether they are shown.
        // They are renewed because their shift was worked out from the old slot position.
        if (slots is [{ Mark: not null }, ..])
            RefreshAttachableMark();
    }

    private void SortSeat(int index, float z)
    {
        // A masked seat 1 gets order 11 and lies .011 below the given z; without a mask FrontOrder
        // is added, which lifts the animal over the furniture's front.
        var order = FirstSeatOrder + index + (slots[index].IsMasked ? 0 : ItemTemplates.FrontOrder);
        slots[index].PetGO?.SetSortingOrderAndZDepth(order, z - DepthPerOrder * order);
    }

    private void SendAllAway()
    {
        // Wishes are given up while the slots still hold their animals; DetachAll then empties
        // them.
        foreach (var slot in slots)
            slot.PetGO?.GiveUpWishes();
        DetachAll();
    }

    /// <summary>An animal sat down.</summary>
    public sealed class AttachCompleteSubject : Subject<AttachCompleteSubject.Event>
    {
        public readonly record struct Event(AttachableFurnitureGameObject FurnitureGO, PetGameObject PetGO);
    }

    /// <summary>An animal left its seat.</summary>
    public sealed class DetachCompleteSubject : Subject<DetachCompleteSubject.Event>
    {
        public readonly record struct Event(AttachableFurnitureGameObject FurnitureGO, Pet.Data PetData);
    }
}
