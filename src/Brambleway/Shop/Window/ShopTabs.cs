using Art;
using Vesk.Localize;

namespace Brambleway;

/// <summary>What each tab of the shop sells, from top to bottom.</summary>
public static class ShopTabs
{
    public static ShopTab[] Build() => [Today(), Furniture(), IceCream(), Buff(), Offer(), Returns()];

    private static ShopTab Today() => new(
        ShopTab.Id.Today,
        Language.Id.ShopToday,
        Icons.Calendar);

    private static ShopTab Furniture() => new(
        ShopTab.Id.Furniture,
        Language.Id.Furniture,
        Icons.Chair);

    private static ShopTab IceCream() => new(
        ShopTab.Id.IceCream,
        Language.Id.ShopIceCream,
        Icons.IceCream);

    private static ShopTab Buff() => new(
        ShopTab.Id.Buff,
        Language.Id.ShopBuffs,
        Icons.Flower);

    private static ShopTab Offer() => new(
        ShopTab.Id.Offer,
        Language.Id.ShopOffers,
        Icons.Offer);

    private static ShopTab Returns() => new(
        ShopTab.Id.Returns,
        Language.Id.ShopReturns,
        Icons.Gift);
}
