/*
 * Gives a tester direct access to pets, furniture, fences, tiles, costumes, fur balls, level and
 * experience. The actions for level and experience write to the persistence objects and then
 * refresh the progress view themselves. The rest probe waiting, shuffling, screen sizes and a
 * stored preference, and report through the log.
 */
using Engine;
using Vesk.Persistence;
using Vesk.Test;
using Vesk.Util;
using Breed = Brambleway.BreedScriptableDictionary.Key;

namespace Brambleway;

/// <summary>Actions to call from the debugger while a test build runs.</summary>
public sealed class RuntimeTest : EditorOnly
{
    private const float AdWaitSeconds = 5;
    private const float RoutineSeconds = 8;

    [Inject] private readonly Pet pet = null!;
    [Inject] private readonly Furniture furniture = null!;
    [Inject] private readonly Fence fence = null!;
    [Inject] private readonly Tile tile = null!;
    [Inject] private readonly User.LevelPersistence levelPersistence = null!;
    [Inject] private readonly User.ExperiencePersistence experiencePersistence = null!;
    [Inject] private readonly ExpProgress expProgress = null!;
    [Inject] private readonly Costume.Persistence costumePersistence = null!;
    [Inject] private readonly FurBallPersistence furBallPersistence = null!;
    [Inject] private readonly Preferences preferences = null!;
    [Inject] private readonly Random random = null!;

    public bool IsAdReady { get; set; }

    /// <summary>A subscription that <see cref="OnTestSub"/> ends.</summary>
    public IDisposable? TestDisposable { get; set; }

    /// <summary>
    /// The pet is created first, because Invite takes the InstanceId of the new one.
    /// </summary>
    public void CreatePet(Breed breed) => pet.Invite(pet.Create(breed).InstanceId);

    public void CreateFurniture(Furniture.Id id) => furniture.Create(id);

    public void CreateFence(Fence.Id id) => fence.Create(id);

    public void CreateTile(Tile.Id id) => tile.Create(id);

    /// <summary>Goes to the very start of a level.</summary>
    public void LevelUp(int level)
    {
        // The required experience is read while the level stands one lower. LevelUp(5) sets level
        // 4, stores what RequiredAccExp gives there, and then sets 5; LevelUp(1) stores 0 instead.
        levelPersistence.Value = level - 1;
        experiencePersistence.Value = level > 1 ? experiencePersistence.RequiredAccExp : 0;
        levelPersistence.Value = level;
        expProgress.UpdateView();
    }

    public void ExpUp(int amount)
    {
        experiencePersistence.AddValue(amount);
        expProgress.UpdateView();
    }

    /// <summary>
    /// ExpDown(30) adds -30, and so refreshes the view as well.
    /// </summary>
    public void ExpDown(int amount) => ExpUp(-amount);

    public void AddCostume(Costume.Id costume)
    {
        Logger.Plain($"SetCostume {costume}");
        costumePersistence.SetOwn(costume);
    }

    public void AddCostume(Breed breed, Costume.Id costume)
    {
        // Makes the costume owned before the breed gets it. RemoveCostume acts on the breed alone
        // and makes no call to costumePersistence.
        AddCostume(costume);
        pet.AddCostume(breed, costume);
    }

    public void RemoveCostume(Breed breed, Costume.Id costume)
    {
        Logger.Plain($"RemoveCostume {costume}");
        pet.RemoveCostume(breed, costume);
    }

    public void SetFurBall(int amount) => furBallPersistence.Value = amount;

    public void TestTest()
    {
        Logger.Plain("prefix");
        StartRoutine(WaitForAd());
    }

    /// <summary>
    /// Does nothing until its result is run as a routine. The two rounds then take 8 real seconds
    /// each, 16 in all.
    /// </summary>
    public IEnumerable<Wait> CoTest()
    {
        foreach (var start in (string[])["co start 8..sec", "co start 8 sec"])
        {
            Logger.Plain(start);
            yield return Wait.RealSeconds(RoutineSeconds);
            Logger.Plain("8 end");
        }
    }

    public void OnTestSub(int i)
    {
        Logger.Plain($"test {i}");
        // The property keeps the ended subscription, so set a new one before the next call if that
        // is to end something.
        TestDisposable?.Dispose();
    }

    public void TestShuffle()
    {
        // Ids 0 to 5 get the levels 1, 2, 1, 2, 1, 2 before the shuffle.
        var records = Enumerable.Range(0, 6).Select(id => new TestRandom(Level: 1 + id % 2, id)).ToList().Shuffle(random);
        // This sort is stable: ids 1, 3 and 5 of level 2 come first, then 0, 2 and 4 of level 1,
        // and within a level the shuffled order remains. A shuffle of 4, 1, 0, 5, 2, 3 gives 1, 5,
        // 3, 4, 0, 2.
        var sorted = records.OrderByDescending(record => record.Level);
        Logger.Plain(" " + string.Concat(sorted.Select((record, i) => $"[{i}] id {record.Id} level {record.Level}")));
    }

    public void TestScreenSize()
    {
        Logger.Plain($"Screen width {Stage.View.Size.X}");
        Logger.Plain($"Window width {Stage.View.WindowWidth}");
        Logger.Plain($"UI camera pixel width {Stage.View.Size.X}");
        Logger.Plain($"UI camera pixel height {Stage.View.Size.Y}");
    }

    /// <summary>
    /// An unset key also logs True, since that is the fallback.
    /// </summary>
    public void TEstaaadd() => Logger.Plain($"Is {preferences.Get("isCompletecostumeShopMakeYarnButton", true)}");

    /// <summary>Nothing to set up: the engine always runs at 60 frames a second.</summary>
    protected override void OnAwakeEditorEnv()
    {
    }

    private IEnumerable<Wait> WaitForAd()
    {
        // Measured on the real clock: a wait begun at second 12 ends at 17 at the latest, or at
        // the first check after that.
        var deadline = Stage.Clocks.Real.Seconds + AdWaitSeconds;
        yield return Wait.Until(() => IsAdReady || Stage.Clocks.Real.Seconds >= deadline);
        // The flag is read again after the wait, so an ad that is ready just at the deadline
        // counts as ready.
        Logger.Plain(IsAdReady ? "The ad is ready" : "The ad timed out");
        Logger.Plain("End of the wait");
    }

    public sealed class TestSubject : Vesk.Event.Subject<int>;

    public readonly record struct TestRandom(int Level, int Id);
}
