using Art;
using Vesk.Serializable;
using Vesk.Util;

namespace Brambleway;

public sealed partial class PetGameObject
{
    public enum PicnicTipType { Coin, Bill, Clover }

    /// <summary>The amount is drawn from x to y - 1.</summary>
    public readonly record struct PicnicTip(PicnicTipType Type, int Probability, Action<Pen> Icon, Vector2Int Amount) : IRandomable
    {
        public int GetProbability() => Probability;
    }

    public sealed record Settings
    {
        /// <summary>Seconds between two tips, drawn from x to y - 1.</summary>
        public Vector2Int PicnicTipCoinIntervalSec { get; init; } = new(240, 420);

        /// <summary>In percent.</summary>
        public int PicnicTipPayProbability { get; init; } = 100;

        public IReadOnlyList<PicnicTip> PicnicTips { get; init; } =
        [
            new(PicnicTipType.Coin,   85, Currency.Coin,   Amount: new(5, 11)),
            new(PicnicTipType.Bill,   11, BalloonArt.Bill, Amount: new(25, 41)),
            new(PicnicTipType.Clover, 4,  Currency.Clover, Amount: new(1, 3)),
        ];
    }
}
