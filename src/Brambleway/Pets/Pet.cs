using Engine;
using Vesk.Event;
using Vesk.Persistence;
using Vesk.Util;
using Breed = Brambleway.BreedScriptableDictionary.Key;

namespace Brambleway;

/// <summary>The player's pets. It alone changes their records.</summary>
public sealed partial class Pet(Pet.Persistence persistence, Balance.Settings balance, CostumeScriptableDictionary costumeDic)
{
    private readonly List<Data> all = [];
    private readonly List<Data> invited = [];

    [Inject] private readonly StatusChangeSubject statusChangeSubject = null!;
    [Inject] private readonly LevelUpSubject levelUpSubject = null!;
    [Inject] private readonly InviteSubject inviteSubject = null!;
    [Inject] private readonly DisinviteSubject disinviteSubject = null!;
    [Inject] private readonly ChangeCostumeSubject changeCostumeSubject = null!;
    [Inject] private readonly RenameSubject renameSubject = null!;
    [Inject] private readonly Costume.Persistence costumePersistence = null!;

    /// <summary>The numbers are stored.</summary>
    [Stored("Pet+Status")]
    public enum Status { Disinvited, Idle, ReadFlyer, WantIceCream, WaitIceCream, FeedbackIceCream, WantComb }

    public IReadOnlyList<Data> All => all;

    /// <summary>The pets that live in the park, whether or not they have found a seat.</summary>
    public IReadOnlyList<Data> Invited => invited;

    /// <summary>What the pets in the park still carry.</summary>
    public int FurballsToComb => invited.Sum(static record => record.Furball);

    /// <summary>The new pet is not invited yet.</summary>
    public Data Create(Breed breed)
    {
        var record = new Data { Breed = breed, InstanceId = persistence.NextIndex, Status = Status.Idle };
        all.Add(record);
        Save(record);
        return record;
    }

    /// <summary>The first pet of a breed; null if the player has none.</summary>
    public Data? Find(Breed breed) => all.Find(record => record.Breed == breed);

    public bool IsOwn(Breed breed) => Find(breed) != null;

    public void SortByBreed() => all.Sort(static (first, second) => first.Breed.CompareTo(second.Breed));

    public int GetOwnNum() => all.Count;

    public int GetUniqueOwnNum() => all.DistinctBy(record => record.Breed).Count();

    public void Invite(int instanceId)
    {
        var record = Get(instanceId);
        if (!invited.Contains(record))
            invited.Add(record);
        record.Status = Status.Idle;
        SaveAlone(record);
        inviteSubject.Publish(record);
    }

    public void Disinvite(int instanceId)
    {
        var record = Get(instanceId);
        invited.Remove(record);
        record.Status = Status.Disinvited;
        SaveAlone(record);
        disinviteSubject.Publish(record);
    }

    public bool IsInvited(int instanceId) => invited.Exists(record => record.InstanceId == instanceId);

    public bool IsInvited(Data record) => IsInvited(record.InstanceId);

    /// <summary>
    /// Publishes the change also when the status stays the same. It costs nothing by itself: what a flyer buys is the hunger, which is saved
    /// together with the flyers.
    /// </summary>
    public void ChangeStatus(int instanceId, Status status)
    {
        var record = Get(instanceId);
        var from = record.Status;
        record.Status = status;
        SaveAlone(record);
        statusChangeSubject.Publish(new(record, from, status));
    }

    public void SetHunger(int instanceId, int hunger)
    {
        var record = Get(instanceId);
        record.Hunger = Math.Max(hunger, 0);
        Save(record);
    }

    public void SetFurball(int instanceId, int furball)
    {
        var record = Get(instanceId);
        record.Furball = furball;
        Save(record);
    }

    /// <summary>Whether a pet is busy with a flyer or an order.</summary>
    public bool IsNoneRefreshableStatusPetExist() =>
        invited.Exists(static record => record.Status is Status.ReadFlyer or Status.WaitIceCream or Status.FeedbackIceCream);

    public void SetNickName(Breed breed, string nickName)
    {
        if (Find(breed) is not { } record)
            return;
        record.NickName = nickName;
        SaveAlone(record);
        renameSubject.Publish(record);
    }

    /// <summary>Empty for none, and for a name of blanks.</summary>
    public string GetNickName(Breed breed) => Find(breed)?.NickName.Trim() ?? "";

    /// <summary>Null if the breed is not owned or has never worn anything.</summary>
    public IReadOnlyList<Costume.Id>? GetCostume(Breed breed) => Find(breed)?.Costumes;

    public bool IsAddedCostume(Breed breed, Costume.Id id) => costumePersistence.IsOwn(id) && GetCostume(breed)?.Contains(id) == true;

    /// <summary>Takes off what is worn of the same category.</summary>
    public void AddCostume(Breed breed, Costume.Id id)
    {
        if (Find(breed) is not { } record || !costumePersistence.IsOwn(id))
            return;
        var category = costumeDic.Get(id).Category;
        record.Costumes ??= [];
        if (category != Costume.Category.Uncategorized)
            record.Costumes.RemoveAll(worn => costumeDic.Get(worn).Category == category);
        record.Costumes.Add(id);
        SaveCostumes(record);
    }

    public void RemoveCostume(Breed breed, Costume.Id id)
    {
        if (Find(breed) is { } record && costumePersistence.IsOwn(id) && (record.Costumes ??= []).Remove(id))
            SaveCostumes(record);
    }

    private Data Get(int instanceId) => all.First(record => record.InstanceId == instanceId);

    private void SaveCostumes(Data record)
    {
        SaveAlone(record);
        changeCostumeSubject.Publish(record);
    }

    /// <summary>The record of one pet.</summary>
    [Stored("Pet+Data")]
    public sealed class Data : IRecord
    {
        [field: Stored("breed")] public Breed Breed { get; init; }

        /// <summary>The index under which the record is stored.</summary>
        [field: Stored("instanceId")] public int InstanceId { get; init; }

        [field: Stored("status")] public Status Status { get; set; }

        /// <summary>How many ice creams the pet still wants.</summary>
        [field: Stored("hunger")] public int Hunger { get; set; }

        [field: Stored("furball")] public int Furball { get; set; }
        [field: Stored("friendShip")] public int Friendship { get; set; }
        [field: Stored("nickName")] public string NickName { get; set; } = "";

        /// <summary>Null until the first costume is put on.</summary>
        [field: Stored("costumes")] public List<Costume.Id>? Costumes { get; set; }

        public bool IsSoundAt(int index) =>
            InstanceId == index && Enum.IsDefined(Breed) && Enum.IsDefined(Status) && Hunger >= 0 && Furball >= 0 && Friendship >= 0;
    }

    public sealed class Persistence([Inject("petFileKV")] FileKV files) : IndexedPersistence<Data>("PetData", files);

    /// <summary>A status was written by <see cref="ChangeStatus"/>; invitations have events of their own.</summary>
    public sealed class StatusChangeSubject : Subject<StatusChangeSubject.Event>
    {
        public readonly record struct Event(Data Data, Status From, Status To);
    }

    /// <summary>A pet gained one level or several.</summary>
    public sealed class LevelUpSubject : Subject<LevelUpSubject.Event>
    {
        public readonly record struct Event(Data Data, int From, int To);
    }

    /// <summary>A pet was invited to the park.</summary>
    public sealed class InviteSubject : Subject<Data>;

    /// <summary>A pet was sent home.</summary>
    public sealed class DisinviteSubject : Subject<Data>;

    /// <summary>A pet put a costume on or took one off.</summary>
    public sealed class ChangeCostumeSubject : Subject<Data>;

    /// <summary>A pet was given a name, or its name was deleted.</summary>
    public sealed class RenameSubject : Subject<Data>;
}
