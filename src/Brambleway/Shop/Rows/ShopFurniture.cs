using Engine;
using Vesk.Analysis;
using Vesk.Localize;
using Vesk.Tutorial;

namespace Brambleway;

/// <summary>Sells one piece of furniture at a fixed price, without a limit. It can be locked until a user level.</summary>
public sealed class ShopFurniture(int instanceId, Furniture.Id first, Payment payment, int price, int level = 0)
    : SlotRow<Furniture.Id>($"{first}Row", $"lastShopFurniture{instanceId}", first, payment, new UprightCard(CardStyles.Furniture))
{
    [Inject] private readonly Furniture furniture = null!;
    [Inject] private readonly FurnitureScriptableDictionary furnitureDic = null!;
    [Inject] private readonly TutorialManager tutorialManager = null!;
    [Inject] private readonly Analytics analytics = null!;

    public override int Price => price;

    protected override int UnlockLevel => level;

    protected override void Bind()
    {
        Card.Seats.ShowsBothSpecies = true;
        Card.ShowFurniture(furnitureDic.Get(Id));
        Card.Title = furnitureDic.Get(Id).Name.Text();
    }

    protected override void OnPaymentSuccess()
    {
        // Asked first, because the new mat ends the step.
        var isFirst = Id == Furniture.Id.GreenMat && tutorialManager.CurrentTutorial == TutorialManager.Tutorial.BuyFurnitureBox;
        furniture.Create(Id);
        if (!isFirst)
            analytics.LogEvent("purchase_furniture", ("name", Language.GetTranslated(furnitureDic.Get(Id).Name, SystemLanguage.English)));
    }
}
