/*
 * Holds the table of products that the store can sell and builds the picture for each. LocalStore
 * takes prices from it through Find, and StoreSheet shows the title and the picture. Pictures are
 * functions, so that elements are built only when a sheet asks, and anew each time. Single goods
 * stand on a stump, packs have an illustration by size, and the combo and the memberships show a
 * main item with tiles for what else they contain.
 */
using Art;
using Engine;
using Vesk.Localize;
using Id = Vesk.Localize.Language.Id;

namespace Brambleway;

/// <summary>What the store knows of a product: its price in whole units of money, its name and its picture.</summary>
public sealed record StoreListing(string ProductId, int Price, string Title, Func<Element> Picture)
{
    /// <summary>
    /// Indexed by the size of a pack, smallest first. This has to stay above All: static fields are
    /// initialized in the order of the text, and filling All already reads these prices.
    /// </summary>
    private static readonly int[] PackPrices = [1, 5, 10, 20, 50];

    private static readonly StoreListing[] All =
    [
        new("skipadsdaily",      5,  Id.SkipAds.Text(),             () => OnStump(new Icon(ShopSigns.SkipAds, 290))),
        new("fishbowl",          2,  Id.FishBowl.Text(),            () => OnStump(new Icon(Decorations.FishBowl, 290))),
        new("mysock",            2,  Id.MySock.Text(),              () => OnStump(new Icon(Decorations.MySock, 290))),
        new("combo",             10, Id.ComboOffer.Text(),          Combo),
        new("proparttimer",      3,  Id.ProOfflinePartTimer.Text(), () => OnStump(PartTimers.Pro())),
        new("silvermembership",  3,  Id.SilverMembership.Text(),    () => Gifts(Membership.Id.Silver)),
        new("goldmembership",    6,  Id.GoldMembership.Text(),      () => Gifts(Membership.Id.Gold)),
        new("diamondmembership", 9,  Id.DiamondMembership.Text(),   () => Gifts(Membership.Id.Diamond)),
        .. Packs("clover",           Id.Clovers,          Currency.Clover,     100, 600, 1300, 2600, 6600),
        .. Packs("christmascandy",   Id.ChristmasCandy,   Currency.Candy,      80, 480, 1040, 2080, 5280),
        .. Packs("bestfriendcoupon", Id.BestFriendCoupon, Currency.Coupon,     80, 480, 1040, 2080, 5280),
        .. Packs("bronzeyarn",       Id.BronzeYarn,       Currency.BronzeYarn, 10, 60, 130, 260, 660),
    ];

    /// <summary>
    /// The id has to match exactly, including case. An unknown id gives null, which LocalStore.Find
    /// passes on as a product that is not for sale.
    /// </summary>
    public static StoreListing? Find(string productId) => Array.Find(All, listing => listing.ProductId == productId);

    /// <summary>
    /// The position of an amount decides its price and its illustration. For "clover" the second
    /// amount, 600, has size 1, which gives the id "clover600", the price 5 and a title ending in
    /// "x 600". More amounts than PackPrices has entries would throw.
    /// </summary>
    private static IEnumerable<StoreListing> Packs(string prefix, Id name, Action<Pen> sign, params int[] amounts) =>
        amounts.Select((amount, size) =>
            new StoreListing($"{prefix}{amount}", PackPrices[size], $"{name.Text()} x {amount}",
                () => new Vignette(StoreIllustrations.Pack($"{prefix}{amount}", sign, size))));

    private static Column Combo()
    {
        var partTimer = PartTimers.Pro();
        partTimer.Pin = new(.5f, 0, 0, 20);
        partTimer.Scale = new(.86f);
        return Bundle(
            new(StoreIllustrations.Showcase(Tone.Sky), partTimer, StorePictures.Tag(Id.ProOfflinePartTimer.Text(), 232, 14)),
            Tile(new Icon(ShopSigns.SkipAds, 140), Id.SkipAds.Text()),
            Tile(new Icon(Decorations.FishBowl, 140), Id.FishBowl.Text()),
            Tile(new Icon(Decorations.MySock, 140), Id.MySock.Text()),
            Tile(new Icon(Currency.Clover, 124), $"x{StoreGoods.ComboClovers}"));
    }

    /// <summary>
    /// The club card is the main item. The first tile shows the discount, and one tile follows for
    /// each gift of the tier. The rate is a fraction shown as a whole percentage, so .15 would read
    /// "-15%".
    /// </summary>
    private static Column Gifts(Membership.Id tier)
    {
        var card = StorePictures.ClubCard(tier, 350);
        card.Pin = new(.5f, .5f, 0, 12);
        var discount = new Flash($"-{Membership.RateOf(tier) * 100:0}%") { Floats = false, Scale = new(1.35f) };
        return Bundle(
            new(StoreIllustrations.Showcase(Tone.Lilac), card),
            [Tile(discount, Id.StoreFurniture.Text()), .. Membership.GiftsOf(tier).Select(GiftTile)]);
    }

    /// <summary>
    /// The name of the enum value does three jobs: it names the photo, finds the furniture in
    /// Furnishings.All and finds the translated words. A new gift has to be known under the same
    /// name in all these places.
    /// </summary>
    private static Layers GiftTile(Furniture.Id gift) => Tile(
        new Layers("Gift") { Width = 180, Height = 160, Children = [PhotoOf($"{gift}")] },
        Language.IdOf($"{gift}").Text());

    /// <summary>Without its shadow, so that it is large and in the middle.</summary>
    private static Photo PhotoOf(string furniture) =>
        new($"Gift/{furniture}", scale => Goods.Render(Furnishings.All[furniture], scale, hasShadow: false));

    /// <summary>The main item above a row of equal tiles with the others.</summary>
    private static Column Bundle(Vignette main, params Element[] tiles) =>
        new("Bundle") { Gap = Gaps.S, Children = [main, new Row("Contents") { Height = 236, Gap = Gaps.S, Children = tiles }] };

    private static Layers Tile(Element picture, string words)
    {
        // Replaces a pin that the caller has set; size and scale are kept, which the discount's
        // enlarged Flash relies on.
        picture.Pin = new(.5f, .5f, 0, 32);
        var caption = new Label("Words", words, FontSize.Small)
        {
            Pin = new(.5f, 0, 0, 12),
            Width = 190,
            Height = 62,
            LineHeight = 1,
            Wraps = false,
        };
        // No width of its own and the same Grow for each tile make the tiles share the row evenly,
        // whatever their pictures measure.
        return new("Tile") { Width = 0, Grow = 1, Height = 236, Children = [new Well { Color = Theme.Page }, picture, caption] };
    }

    private static Vignette OnStump(Element goods)
    {
        goods.Pin = new(.5f, 0, 0, 112);
        return new(StoreIllustrations.Stump, goods);
    }
}
