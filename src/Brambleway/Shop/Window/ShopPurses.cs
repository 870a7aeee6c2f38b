/*
 * Pairs each purse with the tabs on which it is visible. The shop puts all of them into its window
 * when it builds that, and calls ShowFor when the tab changes, which only switches the same purses
 * on or off.
 */
using Art;
using static Brambleway.ShopTab.Id;

namespace Brambleway;

/// <summary>The purses under the awning; each tab shows those that it charges.</summary>
public sealed class ShopPurses
{
    private readonly (Purse Purse, ShopTab.Id[] Tabs)[] purses =
    [
        (new StatusBarView(PaymentMethod.Coin).Build("ShopCoinStatusBarView"), [Today, ShopTab.Id.Furniture, ShopTab.Id.IceCream, Buff, Offer]),
        (new StatusBarView(PaymentMethod.Clover).Build("ShopCloverStatusBarView"), [Today, ShopTab.Id.Furniture, ShopTab.Id.IceCream, Buff, Offer]),
        (new StatusBarView(PaymentMethod.RecycleCoin).Build("ShopRecycleCoinStatusBarView"), [Today]),
        (new StatusBarView(PaymentMethod.BestFriendCoupon).Build("ShopBestFriendCouponStatusBarView"), [ShopTab.Id.Returns]),
        (new StatusBarView(PaymentMethod.ChristmasCandy).Build("ShopChristmasCandyStatusBarView", sign: Currency.EdgedCandy), [ShopTab.Id.Returns]),
        (PocketMoneyView.Build("ShopPocketMoneyView"), [Offer, ShopTab.Id.Returns]),
    ];

    public IEnumerable<Purse> All => purses.Select(entry => entry.Purse);

    public void ShowFor(ShopTab.Id tab)
    {
        // Sets both states, so that no purse stays from the former tab: Returns shows coupons,
        // candy and pocket money, and hides the other three.
        foreach (var (purse, tabs) in purses)
            purse.Active = tabs.Contains(tab);
    }
}
