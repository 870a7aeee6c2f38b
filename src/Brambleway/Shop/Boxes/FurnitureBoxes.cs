/*
 * Builds the shop section with three furniture box cards and keeps their prices and stock current.
 * Build creates the view, gives each card its purchaser, and attaches the view to the section as a
 * component. Created then links the purchasers to the payment handlers of FurnitureBox and
 * subscribes to the stored count, so a purchase or a refill leads back to UpdateView. The coin
 * card can sell out; the clover cards have no stock.
 */
using Art;
using Engine;
using Vesk.Localize;
using Vesk.UI;

namespace Brambleway;

/// <summary>The shop's section with the coin box, which sells out, and the rare and unique boxes for clovers.</summary>
public sealed class FurnitureBoxes : UpdatableUIView
{
    [Inject] private readonly FurnitureBox furnitureBox = null!;
    [Inject] private readonly FurnitureBox.Settings settings = null!;
    [Inject] private readonly FurnitureBox.RestPurchasablePersistence restPurchasable = null!;
    [Inject] private readonly Membership membership = null!;
    [Inject] private readonly Toaster toaster = null!;
    [Inject] private readonly SoundPlayer soundPlayer = null!;

    /// <summary>
    /// The positive toast is off for the three purchasers because their reward handlers open the
    /// box pop-up.
    /// </summary>
    private readonly Purchaser coins = new(PaymentMethod.Coin) { ToastPositiveMessage = false };
    private readonly Purchaser rare = new(PaymentMethod.Clover) { ToastPositiveMessage = false };
    private readonly Purchaser unique = new(PaymentMethod.Clover) { ToastPositiveMessage = false };

    /// <summary>On the picture: below the name, it would leave an empty line on the other cards.</summary>
    private readonly Label stock = new("Words", size: FontSize.Small) { Color = Theme.Hint, IsLight = true, Wraps = false };

    /// <summary>
    /// Set in Build before the view is attached to the section; Created and UpdateView rely on it.
    /// </summary>
    private ShopCard coinCard = null!;

    public static Element Build()
    {
        var view = new FurnitureBoxes();
        view.coinCard = CardOf("NormalFurnitureBox", Language.Id.NormalFurnitureBox, ParcelStyle.Normal, Grade.Normal, view.coins);
        var cards = ShopSection.Grid(
            3,
            view.coinCard,
            CardOf("RareFurnitureBox", Language.Id.RareFurnitureBox, ParcelStyle.Rare, Grade.Rare, view.rare),
            CardOf("UniqueFurnitureBox", Language.Id.UniqueFurnitureBox, ParcelStyle.Unique, Grade.Unique, view.unique));
        var title = Language.Id.FurnitureBox.Text();
        return new ShopSection($"{Shop.DeepLink.Furniture}", title, Theme.Normal, cards, GettableFurnitureLinkTextButton.Build())
        {
            Components = [view],
        }.WithDiscount();
    }

    public override void UpdateView()
    {
        var rest = furnitureBox.RestPurchasable;
        var discount = membership.DiscountRate;
        // Prices are computed from the list prices in Settings, not from the last shown price, so
        // repeated updates don't add up discounts. Coins go through InTens, clovers through
        // Rounded.
        coins.Price = Discount.InTens(settings.Price, discount);
        rare.Price = Discount.Rounded(settings.RareBoxCloverPrice, discount);
        unique.Price = Discount.Rounded(settings.UniqueBoxCloverPrice, discount);
        // Shows how many were bought, not how many are left: with 7 left it reads 3/10.
        stock.Text = $"{Language.Id.ShopBought.Text()} {FurnitureBox.MaxPurchasable - rest}/{FurnitureBox.MaxPurchasable}";
        // At 0 left the card fades and its button goes off; a refill reverses both through the
        // same two lines.
        coinCard.IsFaded = rest == 0;
        coinCard.Button.IsInteractable = rest > 0;
    }

    protected override void Created()
    {
        coinCard.SetMarks(new FactTag("Stock", stock) { Pin = new(.5f, 0, 0, -10), Active = true });
        coins.OnReward = furnitureBox.OnPaymentSuccess;
        rare.OnReward = furnitureBox.OnRarePaymentSuccess;
        unique.OnReward = furnitureBox.OnUniquePaymentSuccess;
        // A switched-off button would leave the tap unanswered, so a tap on the sold-out card gets
        // a toast and a sound.
        coinCard.Button.ClickedWhileOff = RefuseSoldOut;
        // The count is changed elsewhere, by a payment or a restock, and this subscription brings
        // the change to the card.
        Own(restPurchasable.ValueChangeAsObservable.Subscribe(_ => UpdateView()));
    }

    private static UprightCard CardOf(string name, Language.Id title, ParcelStyle style, Grade grade, Purchaser purchaser)
    {
        var card = new UprightCard(CardStyles.FurnitureBox)
        {
            Name = name,
            Button = purchaser.BuildButton(),
            Title = title.Text(),
            Ground = grade.Color.Light(.5f),
        };

        // The stock hangs a little below its picture.
        card.Details.Pad = card.Details.Pad with { Top = 16 };
        card.SetPicture(BoxPicture.Of(style, 256));
        card.Scenery = BoxPicture.Floor(grade.Color);
        // The coin card leaves here without tutorial lock and star tag. Its marks are the stock
        // tag, which Created sets.
        if (grade == Grade.Normal)
            return card;
        // Locks just the rare and unique cards, so the coin box stays available to the tutorial
        // that has the player buy it.
        card.Button.Add(new WelcomeTutorialButtonLock());
        card.SetMarks(ItemMarks.StarTag(grade));
        return card;
    }

    private void RefuseSoldOut()
    {
        toaster.ToastNegative(Language.Id.NoMoreLeft.Text());
        soundPlayer.PlayOneShotEffect(SoundId.Negative);
    }
}
