namespace Brambleway;

/// <summary>The sizes on the cards of the shops, kind by kind.</summary>
public static class CardStyles
{
    public static readonly CardStyle
        Furniture = new(240) { HasFactsInCorners = true },

        // Three rows of deals fit into a window 900 high, with the edge of their board.
        Deal = new(240) { MostGrowth = 1.15f, OneLineFrom = 320, NameMargin = 4, HasFactsInCorners = true },
        Bundle = new(240, InLandscape: 214) { HasSpaciousName = true },
        FurniturePack = new(445, InLandscape: 445) { HasLargePicture = true },
        FurnitureBox = new(338, InLandscape: 394),
        GiftBox = new(380, InLandscape: 344),
        SlotBox = new(290),
        Charge = new(200),

        Flavor = new(220) { OneLineFrom = 320, NameMargin = 4 },
        Topping = Flavor with { Picture = 190 },
        Stand = Flavor with { Picture = 500 },

        // The column ends with the stands beside it, or with the flavours.
        Upgrade = new(260, InLandscape: 306) { InLowWindow = 236 },
        PartTimer = Upgrade with { HasWidePicture = true },

        Deco = new(270, InLandscape: 384) { OneLineFrom = 0, NameMargin = 4, LinesUp = true },
        Buff = Deco with { NameMargin = -4 },

        // The whole scene fills the card at this height.
        Combo = new(557, InLandscape: 557),
        StoreDeco = new(240),
        NoAds = new(260, InLandscape: 260),
        Membership = new(300, InLandscape: 300) { HasWidePicture = true },
        ProPartTimer = new(236, InLandscape: 236) { HasWidePicture = true },

        // The names of currencies are long for a narrow card.
        CurrencyPack = new(230) { HasSpaciousName = true, NameMargin = -4 },
        LargeCurrencyPack = CurrencyPack with { Picture = 290 },

        // Low enough that the yarn below the costumes comes into sight.
        Costume = new(290, InLandscape: 200),
        CostumeDeal = new(290),
        Yarn = new(290);
}
