/*
 * Sells three costumes in slots that a one-hour timer or a watched video restocks. TimedOffer
 * brings the timer and the payment, while the slots supply the cards and a rotation picks their
 * costumes from the shop list for the player's level. Load has to run before RefillContents,
 * because it creates the rotation.
 */
using Engine;
using Vesk.Localize;
using Vesk.Scheduler;
using Vesk.Third;

namespace Brambleway;

/// <summary>Three costumes that are replaced every hour.</summary>
public sealed class RandomCostume() : TimedOffer(
    new MemorableTimer("randomShopCostume") { Time = Period },
    "IsRandomCostumeFirstAwake",
    Payment.ByAds("costume_shop_restock", AdsPlacement.CostumeShopRestock))
{
    // In seconds, so 3600 makes one hour.
    public const int Period = 3600;

    /// <summary>At first, none of these is also among the six costumes of the day.</summary>
    private readonly ShopCostume[] slots =
        [new(0, Costume.Id.NeswboyCap), new(1, Costume.Id.IceCreamShopHat), new(2, Costume.Id.TreeBranch)];

    [Inject] private readonly CostumeScriptableDictionary costumeDic = null!;

    private OfferRotation<Costume.Id> rotation = null!;

    public ShopSection Build() => new ShopSection(
        nameof(RandomCostume), Language.Id.Costume.Text(), Theme.Unique, BuildRestockBar(), ShopSection.Grid(3, slots.Select(slot => slot.Card)))
    {
        Components = [this],
    }.With(new AppliedMembership { IsForCostumes = true }.Build());

    public override void RefillContents()
    {
        // At level 1 a refill changes nothing, and the slots keep the costumes they have.
        if (Level > 1)
            rotation.Refill(costumeDic.GetShopList(Level));
    }

    protected override void Load(bool isFirstRun) => rotation = LoadRotation(nameof(Costume), slots, isFirstRun);
}
