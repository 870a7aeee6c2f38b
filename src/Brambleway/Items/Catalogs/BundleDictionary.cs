using Art;
using Vesk.Localize;
using Vesk.Serializable;

namespace Brambleway;

/// <summary>What the shop sells by the bundle: fences and tiles.</summary>
public abstract class BundleDictionary<TId>(
    IEnumerable<BundleDictionary<TId>.Value> rows, Func<BundleDictionary<TId>.Value, BundleDictionary<TId>.Value> complete)
    : ScriptableDictionary<TId, BundleDictionary<TId>.Value>(rows.Select(complete), row => row.Id)
    where TId : struct, Enum
{
    /// <summary>What is sold for coins.</summary>
    public List<TId> GetShopList(int level) =>
        KeysToList(value => value.PaymentMethod == PaymentMethod.Coin && value.UnlockLevel <= level);

    public readonly record struct Value : IItemValue
    {
        internal Value(TId id, Grade grade, int level = 1, int coins = 0, int candies = 0, int coupons = 0)
        {
            Id = id;
            Grade = grade;
            UnlockLevel = level;
            Price = coins + candies + coupons;
            PaymentMethod = candies > 0 ? PaymentMethod.ChristmasCandy
                : coupons > 0 ? PaymentMethod.BestFriendCoupon
                : PaymentMethod.Coin;
        }

        public TId Id { get; }

        public Language.Id Name { get; init; }

        public string Key { get; init; } = null!;

        public Item Drawing { get; init; } = null!;

        public Grade Grade { get; }

        public int UnlockLevel { get; }

        public PaymentMethod PaymentMethod { get; }

        /// <summary>Of a whole bundle.</summary>
        public int Price { get; }

        public int Bundle { get; init; }

        public Vector2Int Size => Drawing == null ? default : new(Drawing.Depth, Drawing.Width);
    }
}
