using Engine;
using Vesk.Util;

namespace Brambleway;

/// <summary>Decides where each invited pet sits, tries again for those without a seat, and now and then moves one.</summary>
public sealed class PetAttacher : Component
{
    private const float PuffScale = .6f;

    private readonly List<PetGameObject> attached = [];
    private readonly List<Pet.Data> waiting = [];

    [Inject] private readonly Pet pet = null!;
    [Inject] private readonly Pools pools = null!;
    [Inject] private readonly Dusts dusts = null!;
    [Inject] private readonly Random random = null!;
    [Inject] private readonly Settings settings = null!;
    [Inject] private readonly ItemStores stores = null!;
    [Inject] private readonly SubScene subScene = null!;
    [Inject] private readonly BreedScriptableDictionary breedDic = null!;
    [Inject] private readonly FurnitureGameObjectList furnitureGameObjectList = null!;
    [Inject] private readonly Pet.InviteSubject petInviteSubject = null!;
    [Inject] private readonly Pet.DisinviteSubject petDisinviteSubject = null!;
    [Inject] private readonly AttachableFurnitureGameObject.AttachCompleteSubject attachCompleteSubject = null!;
    [Inject] private readonly AttachableFurnitureGameObject.DetachCompleteSubject detachCompleteSubject = null!;

    private Routine? tryToAttachWaiting;
    private Routine? tryToMoveToOtherAttachable;

    /// <summary>All pets in the park, in the order in which they sat down.</summary>
    public IReadOnlyList<PetGameObject> Attached => attached;

    /// <summary>The invited pets without a seat.</summary>
    public IReadOnlyList<Pet.Data> Waiting => waiting;

    public bool IsAttached(int instanceId) => FindAttached(instanceId) != null;

    public PetGameObject? FindAttached(int instanceId) => attached.Find(petGo => petGo.InstanceId == instanceId);

    public void AttachAll()
    {
        foreach (var record in pet.Invited)
        {
            Attach(record);
            if (!IsAttached(record.InstanceId))
                EndBusyStatus(record);
        }
    }

    /// <summary>Looks for a seat for a waiting pet. If there is none, it goes on waiting.</summary>
    public void Attach(Pet.Data record)
    {
        if (record.Status == Pet.Status.Disinvited || !waiting.Contains(record))
            return;
        AttachableFurnitureGameObject[] placed = [.. furnitureGameObjectList.PlacedAttachable];
        random.Shuffle(placed);
        if ((FindFavorite(record, placed) ?? FindAnywhere(record, placed)) is { } furniture)
            Attach(record, furniture);
    }

    /// <summary>Does nothing if the furniture does not accept the pet, or if the pet has a seat.</summary>
    public void Attach(Pet.Data record, AttachableFurnitureGameObject furniture)
    {
        if (IsAttached(record.InstanceId) || !furniture.IsAttachable(record) || pools.Spawn(record.Breed) is not { } petGo)
            return;
        petGo.SetData(record);
        furniture.Attach(petGo);
    }

    /// <summary>Pays a waiting tip: the pet may stay without a seat.</summary>
    public void Detach(Pet.Data record)
    {
        var petGo = FindAttached(record.InstanceId);
        petGo?.ForceClickPicnicTipBalloonIfShowing();
        petGo?.Detach();
    }

    public void StartAttachWaiting() => StartRoutine(ref tryToAttachWaiting, Every(settings.AttachWaitingInterval, AttachOneWaiting));

    public void StopAttachWaiting() => tryToAttachWaiting?.Stop();

    public void StartMoveToOtherAttachable() =>
        StartRoutine(ref tryToMoveToOtherAttachable, Every(settings.MoveToOtherAttachableInterval, MoveOne));

    public void StopMoveToOtherAttachable() => tryToMoveToOtherAttachable?.Stop();

    protected override void Created()
    {
        waiting.AddRange(pet.Invited);
        Own(petInviteSubject.Stream.Subscribe(OnInvite));
        Own(petDisinviteSubject.Stream.Subscribe(OnDisinvite));
        Own(attachCompleteSubject.Stream.Subscribe(seated => OnAttach(seated.PetGO)));
        Own(detachCompleteSubject.Stream.Subscribe(left => OnDetach(left.PetData)));
    }

    protected override void FirstFrame()
    {
        StartAttachWaiting();
        StartMoveToOtherAttachable();
    }

    /// <summary>Pays the tips that nobody has taken: the balloons are not stored.</summary>
    protected override void Quitting()
    {
        foreach (var petGo in attached)
            petGo.ForceClickPicnicTipBalloonIfShowing();
        stores.Save();
    }

    private AttachableFurnitureGameObject? FindFavorite(Pet.Data record, AttachableFurnitureGameObject[] placed)
    {
        if (!random.PercentTrue(settings.FavoriteAttachProb))
            return null;
        Furniture.Id[] favorites = [.. breedDic.Get(record.Breed).FavoriteAttachableFurniture ?? []];
        random.Shuffle(favorites);
        return favorites
            .SelectMany(id => placed.Where(furniture => furniture.Id == id))
            .FirstOrDefault(furniture => furniture.IsAttachable(record));
    }

    /// <summary>Furniture for higher levels comes first, each level with a chance of its own.</summary>
    private AttachableFurnitureGameObject? FindAnywhere(Pet.Data record, AttachableFurnitureGameObject[] placed) => placed
        .GroupBy(furniture => furniture.RequiredPetLevel)
        .OrderByDescending(level => level.Key)
        .Where(level => level.Key == 1 || random.PercentTrue(settings.HigherLevelAttachProb))
        .SelectMany(level => level)
        .FirstOrDefault(furniture => furniture.IsAttachable(record));

    private IEnumerable<Wait> Every(float seconds, Action attempt)
    {
        while (true)
        {
            yield return Wait.Seconds(seconds);
            if (subScene.Current == SubScene.Scene.World)
                attempt();
        }
    }

    private void AttachOneWaiting()
    {
        if (waiting.Count > 0)
            Attach(random.GetRandomElement(waiting));
    }

    private void MoveOne()
    {
        if (attached.Count == 0)
            return;
        var petGo = random.GetRandomElement(attached);
        if (petGo.Status != Pet.Status.Idle || petGo.IsSelected())
            return;
        var seat = petGo.Object.Parent;
        var from = petGo.Object.WorldPosition;
        petGo.Detach();
        Attach(petGo.Data);
        if (!petGo.IsAttaching)
            petGo.ForceClickPicnicTipBalloonIfShowing();
        if (petGo.Object.Parent == seat)
            return;
        dusts.Show(from, Dusts.Order, PuffScale);
        if (petGo.IsAttaching)
            StartRoutine(Appear(petGo));
    }

    /// <summary>The puff waits for the pet's new pose, which may still have to be painted.</summary>
    private IEnumerable<Wait> Appear(PetGameObject petGo)
    {
        var furniture = petGo.Attachable;
        yield return Wait.Until(petGo.CurrentPetAnimation.View.PrepareToAppear());
        if (petGo.Attachable != furniture)
            yield break;
        dusts.Show(petGo.Object.WorldPosition, Dusts.Order, PuffScale);
        petGo.PlayAttachAnim();
    }

    /// <summary>Without a seat a pet cannot finish a flyer or an order, and a busy pet holds back the needs of all others.</summary>
    private void EndBusyStatus(Pet.Data record)
    {
        if (record.Status is Pet.Status.ReadFlyer or Pet.Status.WaitIceCream or Pet.Status.FeedbackIceCream)
            pet.ChangeStatus(record.InstanceId, Pet.Status.Idle);
    }

    private void OnInvite(Pet.Data record)
    {
        if (FindAttached(record.InstanceId) is { } petGo)
        {
            // The invitation has set the status to idle.
            petGo.SetData(record);
        }
        else if (!waiting.Contains(record))
        {
            waiting.Add(record);
            Attach(record);
        }
    }

    /// <summary>The basket has room for the fur balls of all pets in the park, but may be full when this one returns.</summary>
    private void OnDisinvite(Pet.Data record)
    {
        FindAttached(record.InstanceId)?.ClickAllFurball();
        Detach(record);
        waiting.Remove(record);
    }

    private void OnAttach(PetGameObject petGo)
    {
        waiting.Remove(petGo.Data);
        attached.Add(petGo);
    }

    private void OnDetach(Pet.Data record)
    {
        attached.RemoveAll(petGo => petGo.InstanceId == record.InstanceId);
        if (record.Status != Pet.Status.Disinvited)
            waiting.Add(record);
        EndBusyStatus(record);
    }

    /// <summary>Intervals are seconds of game time, chances are percents.</summary>
    public sealed class Settings
    {
        public float AttachWaitingInterval { get; set; } = 3;

        public float MoveToOtherAttachableInterval { get; set; } = 40;

        public int FavoriteAttachProb { get; set; } = 70;

        public int HigherLevelAttachProb { get; set; } = 60;
    }
}
