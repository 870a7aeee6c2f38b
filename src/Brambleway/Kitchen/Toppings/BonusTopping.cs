using Vesk.Persistence;
using Vesk.Util;

namespace Brambleway;

/// <summary>A topping with a stock and a level, which may win bonus hearts from guests of one species.</summary>
public abstract class BonusTopping(IntPersistence level, BonusTopping.Stock amount, BonusTopping.Tuning settings, Random random)
{
    public IntPersistence Level => level;

    public Stock Amount => amount;

    public Tuning Values => settings;

    /// <summary>Bonus hearts for each pure heart, at the stored level.</summary>
    public float GetIncreaseRatio() => RatioAt(level.Value);

    public float GetIncreaseRatio(int level) => RatioAt(Math.Clamp(level, 1, settings.MaxLevel));

    /// <summary>The chance of bonus hearts that so many pieces on an ice cream give, in percent.</summary>
    public int ChanceOf(int pieces) => Math.Min(100, settings.BonusProbBase + pieces * settings.BonusProbAddPerAmount);

    public bool IsLuckyBonusApply(int amount) => random.PercentTrue(ChanceOf(amount));

    private float RatioAt(int level) => settings.StartIncreaseRatio + settings.IncreaseRatioPerLevel * (level - 1);

    public abstract record Tuning
    {
        public float StartIncreaseRatio { get; init; } = .2f;

        public float IncreaseRatioPerLevel { get; init; } = .2f;

        /// <summary>Clovers for the next level, by the current level minus 1.</summary>
        public IReadOnlyList<int> Prices { get; init; } = [20, 40, 70, 110];

        public int MaxLevel { get; init; } = 5;

        public int DefaultAmount { get; init; } = 9;

        /// <summary>From this stock on, no more is sold for coins.</summary>
        public int CoinPurchaseMaxAmount { get; init; } = 15;

        public int MaxAmount { get; init; } = 99;

        /// <summary>Percent.</summary>
        public int BonusProbBase { get; init; } = 40;

        public int BonusProbAddPerAmount { get; init; } = 20;

        /// <summary>The most pieces on one ice cream.</summary>
        public int ToppingAddMax { get; init; } = 3;
    }

    public abstract class Stock(string key, Tuning settings) : IntPersistence(key, settings.DefaultAmount, max: settings.MaxAmount)
    {
        public int GetCoinPurchaseMax() => settings.CoinPurchaseMaxAmount;
    }
}
