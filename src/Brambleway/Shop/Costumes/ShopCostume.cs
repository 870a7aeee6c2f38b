/*
 * Sells the costume that the row currently stands for. The inherited Id looks up the dictionary
 * entry, from which picture, price and yarn are read afresh, so nothing here holds a copy that
 * could fall behind when the Id changes. A successful payment records ownership, and State reads
 * that record back to show the row as sold out.
 */
using Engine;
using Vesk.Analysis;
using Vesk.Localize;
using Vesk.Tutorial;

namespace Brambleway;

/// <summary>Sells one costume for the yarn of its grade, less the discount of the furniture membership.</summary>
public sealed class ShopCostume(int instanceId, Costume.Id first) : SlotRow<Costume.Id>(
    $"CostumeSlot{instanceId}", $"lastShopCostume{instanceId}", first, PaymentMethod.BronzeYarn,
    new UprightCard(CardStyles.Costume))
{
    [Inject] private readonly Costume costume = null!;
    [Inject] private readonly CostumeScriptableDictionary costumeDic = null!;
    [Inject] private readonly Membership membership = null!;
    [Inject] private readonly Analytics analytics = null!;
    [Inject] private readonly TutorialManager tutorialManager = null!;
    [Inject] private readonly TutorialRules tutorialRules = null!;

    /// <summary>
    /// Ownership is checked first: a costume the player has is sold out even while the tutorial
    /// runs, and the row is closed only for one not yet owned.
    /// </summary>
    public override RowState State => (IsYours, tutorialManager.IsDoneTutorialSequence(TutorialManager.Sequence.Welcome)) switch
    {
        (true, _) => RowState.SoldOut,
        (_, false) => RowState.Closed,
        _ => RowState.Open,
    };

    public override int Price => Discount.InTens(Value.Price, membership.DiscountRate);

    protected override bool IsYours => costume.IsOwn(Id);

    private CostumeScriptableDictionary.Value Value => costumeDic.Get(Id);

    protected override void Bind()
    {
        Card.ShowCostume(Value, CostumePictures.OnDoily(Value, CostumePictures.Alone(Value), new(50, 60)));
        if (Value.Grade == Grade.Unique)
            Logger.Debug("Set grade color manually", nameof(ShopCostume));
    }

    protected override void Describe()
    {
        base.Describe();
        // The constructor passes bronze yarn whatever the costume, so the yarn of the grade has to
        // be put in here.
        Purchaser!.Method = CostumeOffers.YarnOf(Value.Grade);
    }

    /// <summary>The tutorial gives just enough yarn for the costume that it asks for.</summary>
    protected override bool MayBuy() => !tutorialRules.Refuse(TutorialRules.Deed.BuyOtherCostume);

    protected override void RefuseSoldOut() => CostumeOffers.RefuseBought(Toaster, SoundPlayer);

    protected override void OnPaymentSuccess()
    {
        costume.SetOwn(Id);
        // The English name keeps the logged value the same whatever language the player uses.
        analytics.LogEvent("purchase_costume", ("name", Language.GetTranslated(Value.Name, SystemLanguage.English)));
    }
}
