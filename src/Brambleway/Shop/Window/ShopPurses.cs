using static Brambleway.ShopTab.Id;

namespace Brambleway;

/// <summary>The purses under the awning; each tab shows those that it charges.</summary>
public sealed class ShopPurses
{
    private readonly (Purse Purse, ShopTab.Id[] Tabs)[] purses =
    [
        (Purses.Coin("ShopCoinStatusBarView"), [Today, ShopTab.Id.Furniture, ShopTab.Id.IceCream, Buff, Offer]),
        (Purses.Clover("ShopCloverStatusBarView"), [Today, ShopTab.Id.Furniture, ShopTab.Id.IceCream, Buff, Offer]),
        (Purses.RecycleCoin("ShopRecycleCoinStatusBarView"), [Today]),
        (Purses.BestFriendCoupon("ShopBestFriendCouponStatusBarView"), [ShopTab.Id.Returns]),
        (Purses.ChristmasCandy("ShopChristmasCandyStatusBarView"), [ShopTab.Id.Returns]),
    ];

    public ShopPurses()
    {
        foreach (var purse in All)
            purse.CountsToChanges = true;
    }

    public IEnumerable<Purse> All => purses.Select(entry => entry.Purse);

    public void ShowFor(ShopTab.Id tab)
    {
        foreach (var (purse, tabs) in purses)
            purse.Active = tabs.Contains(tab);
    }
}
