using Engine;
using Vesk.Tutorial;

namespace Brambleway;

/// <summary>
/// Saves the item files after deeds that ask for it, periodically, and when the player leaves. What is moved in the editor waits until it
/// is closed: saving would cause a stutter.
/// </summary>
public sealed class KVPeriodicallySaver : Component
{
    private const float Period = 30;
    private const float PauseBetweenFiles = 1;

    [Inject] private readonly ItemStores stores = null!;
    [Inject] private readonly SubScene subScene = null!;
    [Inject] private readonly TutorialManager tutorialManager = null!;

    protected override void FirstFrame() => StartRoutine(SavePeriodically());

    protected override void LateUpdated(float seconds) => stores.SaveIfDue();

    protected override void Paused() => stores.Save();

    protected override void Quitting() => stores.SaveTwice();

    private IEnumerable<Wait> SavePeriodically()
    {
        while (true)
        {
            yield return Wait.RealSeconds(Period);
            if (subScene.Current == SubScene.Scene.BaseEditor || tutorialManager.IsInTutorialProgress())
                continue;
            for (var i = 0; i < stores.Count; i++)
            {
                if (i > 0)
                    yield return Wait.RealSeconds(PauseBetweenFiles);
                stores.Save(i);
            }
        }
    }
}
