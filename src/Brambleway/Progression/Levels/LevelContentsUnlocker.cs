/*
 * Marks a level's area as owned when the level changes, and on request does so for each level from
 * 1 up to the current one.
 */
using Engine;

namespace Brambleway;

/// <summary>Opens the wildlife area of every level that the player has reached.</summary>
public sealed class LevelContentsUnlocker : Component
{
    [Inject] private readonly LevelContentsScriptableDictionary contents = null!;
    [Inject] private readonly WildlifeArea.Persistence areas = null!;
    [Inject] private readonly User.LevelPersistence userLevel = null!;

    public void UnlockToCurrentLevel()
    {
        for (var level = 1; level <= Math.Min(userLevel.Value, userLevel.GetMax()); level++)
            Unlock(level);
    }

    public void Unlock(int level)
    {
        // Some levels, such as 4, have no area, and then nothing is marked.
        if (contents.Get((User.Level)level).WildlifeAreas is not { } area)
            return;
        areas.SetOwn(area);
    }

    protected override void Created() => Own(userLevel.ValueChangeAsObservable.Subscribe(change => Unlock(change.To)));
}
