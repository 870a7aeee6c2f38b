/*
 * Sells a furniture pack that can change while the row is on screen, so Pack and Price are looked
 * up by the current Id on each use. A purchase goes through a dialog: Ask remembers the pack on
 * offer, and Accept pays if the row still holds it. OnPaymentSuccess then creates the pieces of
 * the current pack.
 */
using Art;
using Engine;
using Vesk.Analysis;
using Vesk.Localize;
using Vesk.UI;

namespace Brambleway;

/// <summary>Sells a set of furniture for clovers, after asking once more.</summary>
public sealed class ShopFurniturePack(int instanceId, FurniturePack.Id first) : SlotRow<FurniturePack.Id>(
    $"PackSlot{instanceId}", $"lastShopFurniturePack{instanceId}", first, PaymentMethod.Clover, new WideCard(CardStyles.FurniturePack))
{
    [Inject] private readonly Furniture furniture = null!;
    [Inject] private readonly FurnitureScriptableDictionary furnitureDic = null!;
    [Inject] private readonly FurniturePackScriptableDictionary furniturePackDic = null!;
    [Inject] private readonly Membership membership = null!;
    [Inject] private readonly Analytics analytics = null!;
    [Inject] private readonly DoubleOptionDialog dialog = null!;

    private readonly Layers backdrop = new("Backdrop");

    public override int Price => Discount.InTens(Pack.Price, membership.DiscountRate);

    private FurniturePackScriptableDictionary.Value Pack => furniturePackDic.Get(Id);

    protected override void Created()
    {
        base.Created();
        // The purchaser is set because the constructor passes a currency, clovers, as the payment.
        // Without this hook the dialog would not open.
        Purchaser!.Confirm = Ask;
        Card.Scenery = backdrop;
    }

    protected override void Bind()
    {
        // Collected before the drawing is made, so that its delegate holds the items and not the
        // row.
        Item[] pieces = [.. Pack.Furnitures.Select(id => furnitureDic.Get(id).Drawing)];
        // The card keeps the same backdrop layer from Created on; a new pack changes just what is
        // in it.
        backdrop.ReplaceChildren(new Drawing($"SetBackdrop {Id}", BackdropOf($"{Id}")));
        Card.SetPicture(new Drawing($"Set {Id}", DrawingOf(pieces)));
        Card.Title = Pack.Name.Text();
        Card.Remark = Pack.Description.Text();
        Card.Count = $"x{pieces.Length}";
    }

    protected override void OnPaymentSuccess()
    {
        // A piece listed twice is created and logged twice, in line with the count on the card.
        // The method field tells these events from those of single sales.
        foreach (var id in Pack.Furnitures)
        {
            furniture.Create(id);
            analytics.LogEvent("purchase_furniture", ("name", InEnglish(furnitureDic.Get(id).Name)), ("method", "furniture_pack"));
        }
        analytics.LogEvent("purchase_furniture_pack", ("name", InEnglish(Pack.Name)));
    }

    /// <summary>Static, since the cache keeps the drawing.</summary>
    private static PaintSurface DrawingOf(Item[] pieces) => (pen, box) => Diorama.Draw(pen, box, pieces, SetBackdrops.Ground);

    /// <inheritdoc cref="DrawingOf"/>
    private static PaintSurface BackdropOf(string set) => (pen, box) => SetBackdrops.Draw(pen, box, set);

    private string InEnglish(Language.Id word) => Language.GetTranslated(word, SystemLanguage.English);

    private void Ask()
    {
        // A local copy, because Id may name another pack by the time the player answers.
        var offered = Id;
        dialog.Ask(
            new(Language.Id.PurchaseFurniturePack.Text()) { Title = Pack.Name.Text(), Footer = Summary() },
            new(Language.Id.Cancel.Text(), dialog.Hide, Theme.Close),
            new(Language.Id.Ok.Text(), () => Accept(offered), Theme.Pay));
    }

    /// <summary>What the player gets, and for how much.</summary>
    private Column Summary() => new("Summary")
    {
        Gap = Gaps.S,
        Children =
        [
            new Label("Pieces", string.Join(" · ", Pack.Furnitures.Select(id => furnitureDic.Get(id).Name.Text())), FontSize.Body) { Color = Theme.Hint },
            new Price(Currency.Clover, $"{Price}", FontSize.Label),
        ],
    };

    /// <summary>The shop may have restocked while the dialog was open.</summary>
    private void Accept(FurniturePack.Id offered)
    {
        // Closes the dialog in both cases. If pack A was offered and the row now holds B, the
        // player gets a refusal and pays nothing, rather than buying B unseen.
        dialog.Hide();
        if (Id == offered)
            Purchaser!.Pay();
        else
            Refuse(Language.Id.NoMoreLeft);
    }
}
