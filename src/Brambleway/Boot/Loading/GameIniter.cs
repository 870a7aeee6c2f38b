/*
 * Decides whether the player goes on or starts anew, and then marks the basic goods as owned. All
 * of it happens in Created, whereas DataLoading loads from a routine that it starts in its first
 * frame. The grants follow the possible reset, so they reach a new game as well as a continued
 * one.
 */
using Engine;
using Vesk.Tutorial;
using Vesk.Util;

namespace Brambleway;

/// <summary>
/// Grants the default goods, and resets the game if the first tutorial was not finished. Runs before anything is loaded.
/// </summary>
public sealed class GameIniter : AsyncSceneTransfer.HaveToDo
{
    [Inject] private readonly TutorialManager tutorialManager = null!;
    [Inject] private readonly User.LevelPersistence level = null!;
    [Inject] private readonly IceCreamStand.SkinPersistence skinPersistence = null!;
    [Inject] private readonly IceCreamPersistence iceCreamPersistence = null!;
    [Inject] private readonly ToppingPersistence toppingPersistence = null!;
    [Inject] private readonly MyArea.Persistence yards = null!;
    [Inject] private readonly WildlifeArea.Persistence wildlifeAreas = null!;
    [Inject] private readonly SaveBackup backup = null!;
    [Inject] private readonly LostPreferences lostPreferences = null!;
    [Inject] private readonly ItemStores stores = null!;
    [Inject] private readonly NewGame newGame = null!;

    protected override void Created()
    {
        try
        {
            Init();
        }
        finally
        {
            // Reached also when Init throws, or the loading would wait for this step forever.
            ItIsDone();
        }
    }

    private void Init()
    {
        // TryToGoOn is called only if the welcome tutorial is not done; when it returns true,
        // nothing is reset.
        if (!tutorialManager.IsDoneTutorialSequence(TutorialManager.Sequence.Welcome) && !lostPreferences.TryToGoOn())
            StartAnew();
        wildlifeAreas.SetOwn(WildlifeArea.Id.WindBlowBench);
        skinPersistence.SetOwn(IceCreamStand.Skin.Green);
        iceCreamPersistence.SetOwn(IceCreamScriptableDictionary.Key.Vanilla);
        foreach (var topping in ToppingPersistence.Defaults)
            toppingPersistence.SetOwn(topping);
    }

    /// <summary>
    /// One sign is enough; level 1 does not count as progress.
    /// </summary>
    private bool ShowsProgress() =>
        stores.HoldRecords
        || level.Value > 1
        || yards.Available.Count > 0
        || Enum.GetValues<TutorialManager.Sequence>().Any(tutorialManager.IsDoneTutorialSequence);

    private void StartAnew()
    {
        // Loaded first because ShowsProgress reads the stores; the backup must come before Begin.
        stores.Load();
        if (ShowsProgress())
            backup.Keep("before-reset");
        newGame.Begin();
    }
}
