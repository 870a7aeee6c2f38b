/*
 * Fills in UpgradeRow for the trash can: the base picks the price by the stored level and raises
 * that level on payment, while this class supplies the values and keeps the throws that are left.
 */
using Art;
using Engine;
using Vesk.Localize;
using Vesk.Persistence;

namespace Brambleway;

/// <summary>Raises the trash can's capacity; each upgrade also frees one throw.</summary>
public sealed class ShopTrashCan() : UpgradeRow("TrashCanUpgrade", PaymentMethod.Coin)
{
    [Inject] private readonly TrashCan trashCan = null!;
    [Inject] private readonly TrashCan.LevelPersistence level = null!;
    [Inject] private readonly TrashCan.Settings settings = null!;

    protected override IntPersistence Level => level;

    protected override IReadOnlyList<int> LevelPrices => settings.Prices;

    protected override Language.Id Measure => Language.Id.Capacity;

    /// <summary>
    /// Works from the argument, not the stored level, because UpgradeRow also asks for the next
    /// level, even one past the top when its label is hidden.
    /// </summary>
    protected override string ValueAt(int level) => $"{trashCan.CalculateCapacity(level)}";

    protected override void Created()
    {
        base.Created();
        ShowPicture("Bin", TrashBin.Sign, UpgradePlaces.Floor, foot: 14);
        Card.Title = Language.Id.TrashCan.Text();
    }

    protected override void OnPaymentSuccess()
    {
        // Read before the base call raises the level, so the result is the old rest plus one
        // whatever that call changes: 3 left become 4.
        var rest = trashCan.RestCapacity;
        base.OnPaymentSuccess();
        trashCan.RestCapacity = rest + 1;
    }
}
