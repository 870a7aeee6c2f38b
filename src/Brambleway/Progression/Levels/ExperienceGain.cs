using Vesk.Analysis;
using Vesk.Third;

namespace Brambleway;

/// <summary>Grants the experience of an order, and the reward of the level that it may complete.</summary>
public sealed class ExperienceGain(
    User.LevelPersistence level,
    User.ExperiencePersistence experience,
    LevelContentsScriptableDictionary contents,
    CoinPersistence coins,
    CloverPersistence clovers,
    Deco deco,
    Buffer buffer,
    FacebookManager facebookManager,
    Analytics analytics)
{
    private const int PerHeart = 100;

    /// <summary>An order raises the level by one at most.</summary>
    public void Grant(int pureHearts, BreedScriptableDictionary.Species guest)
    {
        if (pureHearts == 0)
            return;
        experience.AddValue(ApplyBuff(pureHearts * PerHeart, guest));
        if (experience.IsExperienceEnough() && !level.IsMax())
            LevelUp();
    }

    /// <summary>Each bonus is a share of the base, so they add up.</summary>
    private int ApplyBuff(int exp, BreedScriptableDictionary.Species guest) =>
        exp + deco.GetExtraExperience(guest, exp) + (buffer.IsBuffing(Buffer.Id.DogCatBook) ? exp : 0);

    private void LevelUp()
    {
        // First, so that the purses hold the reward back until the pop-up shows it.
        level.AddValue(1);
        var reward = contents.Get((User.Level)level.Value);
        coins.AddValue(reward.RewardCoin);
        clovers.AddValue(reward.RewardClover);
        facebookManager.LogAchievedLevelEvent(level.Value);
        analytics.LogEvent($"level_up_{level.Value}");
    }
}
