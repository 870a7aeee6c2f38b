/*
 * Turns the state of the shop rows and the wallet into purchases. Two errands lead here: one buys
 * a missing flavour or topping as soon as it can be paid, the other works through a ranked list of
 * wishes while holding coins back. Both end in Buy, which does the tapping and is also open to
 * other callers, as are the lookups by name.
 */
using Brambleway;
using Engine;
using Vesk.Tutorial;
using Vesk.UI;
using Pay = Brambleway.PaymentMethod;

namespace Player;

/// <summary>Decides what to buy in the shop, and buys it. It never uses the store.</summary>
public sealed class Shopper(ScenePlayer play, Hand hand)
{
    private const int MostPurchasesPerVisit = 6;

    /// <summary>New flavours and toppings come before all else: guests order them.</summary>
    public Errand Ingredients =>
        new("Ingredients", () => MissingIngredients.Any(CanPay), () => Buy(MissingIngredients.First(CanPay).Card));

    public Errand[] Errands => [new("Shop", () => Wishes().Any(), BuyWishes, RestSeconds: 240)];

    /// <summary>Coins that are not spent on wishes.</summary>
    public int Savings { get; set; }

    private Shop Shop => play.Get<Shop>();

    /// <summary>
    /// Collected once and kept, inactive rows included, so rows in tabs that are not open are found
    /// too. State and price are still read from the row at each use.
    /// </summary>
    private ShopRow[] Rows => field ??= [.. Shop.Object.GetBelow<ShopRow>(alsoInactive: true)];

    /// <summary>
    /// The state test applies to flavours and toppings alike, since "or" joins the two type
    /// patterns before &amp;&amp; is evaluated. Rows that are too dear are included, which lets
    /// Wishes save up for them.
    /// </summary>
    private IEnumerable<ShopRow> MissingIngredients =>
        Rows.Where(row => row is ShopFlavor or ShopTopping && row.State == RowState.Open);

    public ShopCard Card(string name) => CardsBelow(Shop.Object).First(card => card.Name == name);

    public ShopRow Row(string name) => Rows.First(row => row.Card.Name == name);

    public bool CanPay(ShopRow row) =>
        row.State == RowState.Open && Wallet.IsCurrency(row.Method) && BalanceOf(row.Method) >= row.Price;

    /// <summary>Opens the shop and the card's tab where needed, and leaves them open. What a box holds is unwrapped.</summary>
    public void Buy(ShopCard card)
    {
        if (!Shop.IsShowing)
            hand.Tap(nameof(ShopButton));
        if (Shop.TabOf(card) is var tab && tab != Shop.CurrentTab)
            hand.Tap($"{tab.Kind}Title");
        play.Wait(seconds: 1);
        hand.Tap(card.Button);
        play.Wait(seconds: .5);
        // A purchase may open further overlays; they are followed until nothing or only a window
        // is on top.
        new Novice(play).FollowUntil(() => play.Get<OverlayList>().Showing is [] or [.., Window]);
        play.Wait(seconds: .5);
    }

    /// <summary>
    /// Null when no box is left or the coins do not reach: with savings of 300 and a price of 200,
    /// it takes a balance of 500.
    /// </summary>
    public ShopCard? AffordableFurnitureBox(int savings = 0) =>
        play.Get<FurnitureBox>().RestPurchasable > 0 && BalanceOf(Pay.Coin) - savings >= play.Get<FurnitureBox.Settings>().Price
            ? Card("NormalFurnitureBox")
            : null;

    private int BalanceOf(Pay currency) => play.Get<Wallet>().BalanceOf(currency).Value;

    private void BuyWishes()
    {
        // Wishes is evaluated anew for each purchase, so every choice rests on the balances left
        // by the last one.
        for (var i = 0; i < MostPurchasesPerVisit && Wishes().FirstOrDefault() is { } card; i++)
            Buy(card);
    }

    /// <summary>The cards that are wanted and can be paid, the most wanted first.</summary>
    private IEnumerable<ShopCard> Wishes()
    {
        // With Savings at 100 and missing ingredients at 300 and 200, 600 coins stay untouched,
        // and a coin row at 250 is bought only from 850 upwards.
        var savings = Savings + MissingIngredients.Sum(row => row.Price);
        foreach (var row in Rows.Where(row => CanPay(row) && IsWanted(row)))
        {
            if (row.Method != Pay.Coin || BalanceOf(Pay.Coin) - row.Price >= savings)
                yield return row.Card;
        }
        if (BalanceOf(Pay.BestFriendCoupon) >= play.Get<SpecialBox>().Price)
            yield return GiftCard(nameof(SpecialBox));
        if (BalanceOf(Pay.ChristmasCandy) >= play.Get<ChristmasBox>().Price)
            yield return GiftCard(nameof(ChristmasBox));
        if (BalanceOf(Pay.Clover) >= 150)
            yield return Card("RareFurnitureBox");
        if (play.Get<Furniture>().InInventory.Count < 2 && AffordableFurnitureBox(savings) is { } box)
            yield return box;
    }

    /// <summary>
    /// Consumables are wanted only once they have run out, and the mat only while a pet waits and
    /// no other mat is in the inventory or awaiting delivery.
    /// </summary>
    private bool IsWanted(ShopRow row) => row.Card.Name switch
    {
        _ when row is ShopDeco or ShopIceCreamStand or UpgradeRow => true,
        "FlyerForCoin" => play.Get<FlyerPersistence>().Value == 0,
        "DogSnackForCoin" => play.Get<DogSnack>().Amount.Value == 0,
        "CatnipForCoin" => play.Get<Catnip>().Amount.Value == 0,
        "GreenMatRow" => play.Get<PetAttacher>().Waiting.Count > 0 && !play.Get<Furniture>().IsInInventory(Furniture.Id.GreenMat)
            && play.Get<Furniture>().Placed.Values.All(piece => piece.IsDelivered || piece.Id != Furniture.Id.GreenMat),
        _ => row.Method == Pay.RecycleCoin && play.Get<FeatureGuide>().IsDoneFeatureSequence(FeatureGuide.Sequence.Welcome),
    };

    /// <summary>
    /// Searches by the box's place in the object path instead of the card's own name; First throws
    /// if there is no such card.
    /// </summary>
    private ShopCard GiftCard(string box) =>
        CardsBelow(Shop.Object).First(card => card.Path.Contains($"/{box}/", StringComparison.Ordinal));

    private static IEnumerable<ShopCard> CardsBelow(SceneObject parent) =>
        parent is ShopCard card ? [card] : parent.Children.SelectMany(CardsBelow);
}
