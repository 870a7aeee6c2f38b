/*
 * Turns short table rows into full catalog entries, keyed by their id. A derived catalog passes
 * rows that hold only id, grade, level and price, and a function that completes each of them while
 * the dictionary is built. GetShopList depends on that step, because it filters by the Source set
 * there, for which SourceOf is the helper.
 */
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
        KeysToList(value => value.UnlockLevel <= level && value.Source is Source.ShopFence or Source.ShopTile);

    /// <summary>The shop section follows from the currency; rows priced in coupons belong to the special box.</summary>
    protected static Source SourceOf(Value row, Source shop, Source christmas) => row.PaymentMethod switch
    {
        PaymentMethod.Coin => shop,
        PaymentMethod.ChristmasCandy => christmas,
        _ => Source.SpecialBox,
    };

    public readonly record struct Value : IItemValue
    {
        internal Value(TId id, Grade grade, int level = 1, int coins = 0, int candies = 0, int coupons = 0)
        {
            Id = id;
            Grade = grade;
            UnlockLevel = level;
            // A row names one currency, so the sum is just that price: coupons: 9 gives a price of
            // 9 in BestFriendCoupon. Were candies and coupons both given, they would be added up
            // and charged as candies.
            Price = coins + candies + coupons;
            PaymentMethod = (candies, coupons) switch
            {
                (0, 0) => PaymentMethod.Coin,
                (0, _) => PaymentMethod.BestFriendCoupon,
                _ => PaymentMethod.ChristmasCandy,
            };
        }

        public TId Id { get; }

        public Language.Id Name { get; init; }

        /// <summary>
        /// Null until the row is completed, as is the drawing.
        /// </summary>
        public string Key { get; init; } = null!;

        public Item Drawing { get; init; } = null!;

        public Grade Grade { get; }

        public int UnlockLevel { get; init; }

        public Source Source { get; init; }

        public PaymentMethod PaymentMethod { get; }

        /// <summary>Of a whole bundle.</summary>
        public int Price { get; init; }

        public int Bundle { get; init; }

        /// <summary>
        /// A row that is not completed yet has no drawing and counts as 0 by 0.
        /// </summary>
        public Vector2Int Size => Drawing == null ? default : new(Drawing.Depth, Drawing.Width);
    }
}
