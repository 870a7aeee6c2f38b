/*
 * Lays out the checkout dialog from a listing and a balance: the product with its price, the
 * pocket money, a notice and the two buttons. It decides nothing about the purchase itself, but
 * hands clicks to the callbacks that LocalStore.Offer passes in. All values are fixed when the
 * sheet is built, so it does not follow a balance that changes while it is open.
 */
using Art;
using Engine;
using SkiaSharp;
using Vesk.Localize;

namespace Brambleway;

/// <summary>The store's confirmation dialog for a purchase.</summary>
public static class StoreSheet
{
    /// <summary>
    /// The caller composes the shortfall text for every sheet, but it is shown only if the price is
    /// above the balance. The buy callback is attached in both cases and has to check the money
    /// itself, as LocalStore.Pay does.
    /// </summary>
    public static DialogBody Build(StoreListing listing, int balance, string shortfall, Action buy, Action cancel)
    {
        // An exact match is enough: a price of 5 is affordable with 5 but not with 4. With 4, the
        // shortfall replaces the name of the pocket money, the balance is hidden and the Buy
        // button carries a purse instead of a check mark.
        var isAffordable = listing.Price <= balance;

        // The words about a shortfall name the balance.
        var balanceLabel = Amount("Balance", balance, Theme.Gain);
        balanceLabel.Active = isAffordable;
        // The dialog and its Cancel button get the same callback, so that either way out closes
        // the sheet and reports the cancelled purchase.
        return Windows.Dialog(
            "Container",
            Language.Id.StoreCheckout.Text(),
            Theme.Close,
            cancel,
            Breeds.Get("Coonie"),
            new Card("Product")
            {
                Gap = Gaps.S,
                Children =
                [
                    listing.Picture(),
                    new Row("Bill")
                    {
                        Height = 96,
                        Gap = Gaps.M,
                        Pad = new(Gaps.M, 0),
                        Children =
                        [
                            new Label("Title", listing.Title, FontSize.Heading) { Grow = 1, Align = 0, Wraps = false },
                            Amount("Price", listing.Price, Theme.Text),
                        ],
                    },
                ],
            },
            new Row("PocketMoney")
            {
                Gap = Gaps.M,
                Pad = new(0, Gaps.M),
                Children =
                [
                    new Icon(Currency.CoinPurse, 130),
                    new Column("Words")
                    {
                        Grow = 1,
                        Children =
                        [
                            new Label("Name", isAffordable ? Language.Id.PocketMoney.Text() : shortfall, FontSize.Heading) { Wide = true, Align = 0 },
                            new Label("Source", Language.Id.PocketMoneyGrows.Text(), FontSize.Body) { Wide = true, Align = 0, Color = Theme.Hint },
                        ],
                    },
                    balanceLabel,
                ],
            },
            new Row("Notice")
            {
                Gap = Gaps.M,
                Pad = new(0, Gaps.M),
                Children =
                [
                    new Icon(Icons.Shield, 130),
                    new Label("Words", Language.Id.StoreTakesNoMoney.Text(), FontSize.Body) { Grow = 1, Align = 0, Color = Theme.Hint },
                ],
            },
            Windows.Answers(
                new Button("Cancel", Language.Id.Cancel.Text(), Theme.Extra) { Clicked = cancel },
                new Button("Buy", Language.Id.StoreBuy.Text(), Theme.Pay, isAffordable ? Icons.Check : Currency.CoinPurse)
                {
                    IsUnaffordable = !isAffordable,
                    Clicked = buy,
                }))
            .Split(leftPart: 1);
    }

    /// <summary>Written as on the buttons of the shop.</summary>
    private static Row Amount(string name, int amount, SKColor color) => new(name)
    {
        Wide = false,
        Gap = Gaps.S,
        Children = [new Icon(Currency.CoinPurse), new Label("Amount", $"{amount}", FontSize.Title) { Color = color, Wraps = false }],
    };
}
