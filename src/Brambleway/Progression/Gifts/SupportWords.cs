/*
 * Picks the sentence for an offer and fills in its amount. Coin and Bill share one, since both
 * give coins, and the number is the amount of whatever is offered, not just of coins.
 */
using Vesk.Localize;

namespace Brambleway;

/// <summary>What a <see cref="CoinSupporter"/> offers, in words.</summary>
public static class SupportWords
{
    public static string GetTranslatedCoinSupporterDetail(this Language language, int coins, CoinSupporter.SupportType supportType) => language.Compose(
        supportType switch
        {
            CoinSupporter.SupportType.Candy => Language.Id.GetCandies,
            CoinSupporter.SupportType.BestFriendCoupon => Language.Id.GetCoupons,
            CoinSupporter.SupportType.Furball => Language.Id.GetFurBalls,
            _ => Language.Id.GetCoins,
        },
        coins);
}
