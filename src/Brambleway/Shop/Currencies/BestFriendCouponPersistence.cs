/*
 * Gives the best friend coupons a stored balance type of their own.
 */
using Vesk.Persistence;

namespace Brambleway;

public sealed class BestFriendCouponPersistence() : IntPersistence("BestFriendCouponBalance");
