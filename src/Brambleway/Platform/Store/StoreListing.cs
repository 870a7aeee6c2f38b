using Art;
using Engine;
using Vesk.Localize;
using Id = Vesk.Localize.Language.Id;

namespace Brambleway;

/// <summary>What the store knows of a product: its price in whole units of money, its name and its picture.</summary>
public sealed record StoreListing(string ProductId, int Price, string Title, Func<Vignette> Picture)
{
    private static readonly int[] PackPrices = [1, 5, 10, 20, 50];

    private static readonly StoreListing[] All =
    [
        new("skipadsdaily",      5,  Id.SkipAds.Text(),             () => OnStump(new Icon(ShopSigns.SkipAds, 290))),
        new("fishbowl",          2,  Id.FishBowl.Text(),            () => OnStump(new Icon(Decorations.FishBowl, 290))),
        new("mysock",            2,  Id.MySock.Text(),              () => OnStump(new Icon(Decorations.MySock, 290))),
        new("combo",             10, Id.ComboOffer.Text(),          StorePictures.Combo),
        new("proparttimer",      3,  Id.ProOfflinePartTimer.Text(), () => OnStump(PartTimers.Pro())),
        new("silvermembership",  3,  Id.SilverMembership.Text(),    () => Gifts(Membership.Id.Silver)),
        new("goldmembership",    6,  Id.GoldMembership.Text(),      () => Gifts(Membership.Id.Gold)),
        new("diamondmembership", 9,  Id.DiamondMembership.Text(),   () => Gifts(Membership.Id.Diamond)),
        .. Packs("clover",           Id.Clovers,          Currency.Clover,     100, 600, 1300, 2600, 6600),
        .. Packs("christmascandy",   Id.ChristmasCandy,   Currency.Candy,      80, 480, 1040, 2080, 5280),
        .. Packs("bestfriendcoupon", Id.BestFriendCoupon, Currency.Coupon,     80, 480, 1040, 2080, 5280),
        .. Packs("bronzeyarn",       Id.BronzeYarn,       Currency.BronzeYarn, 10, 60, 130, 260, 660),
    ];

    public static StoreListing? Find(string productId) => Array.Find(All, listing => listing.ProductId == productId);

    private static IEnumerable<StoreListing> Packs(string prefix, Id name, Action<Pen> sign, params int[] amounts) =>
        amounts.Select((amount, size) =>
            new StoreListing($"{prefix}{amount}", PackPrices[size], $"{name.Text()} x{amount:N0}",
                () => new(StoreIllustrations.Pack($"{prefix}{amount}", sign, size))));

    private static Vignette Gifts(Membership.Id tier)
    {
        var gifts = Membership.GiftsOf(tier);
        var card = new Icon($"Club {tier}", pen => ShopSigns.ClubCard(pen, StorePictures.ColorOf(tier)), 190)
        {
            Pin = new(0, 1, 78, -12),
            Rotation = 6,
        };
        var discount = StorePictures.Tag($"{Id.StoreFurniture.Text()} -{Membership.RateOf(tier) * 100:0}%", -276, 322, width: 270);
        return new(
            StoreIllustrations.Terrace($"{tier}", [.. gifts.Select(gift => Furnishings.All[$"{gift}"])]),
            [card, discount, .. gifts.Select((gift, i) => StorePictures.Tag(Language.IdOf($"{gift}").Text(), PlaceOf(i), 20, width: 220))]);

        float PlaceOf(int index) => StoreIllustrations.PlaceOnTerrace(index, gifts.Length) * Illustration.Zoom;
    }

    private static Vignette OnStump(Element goods)
    {
        goods.Pin = new(.5f, 0, 0, 112);
        return new(StoreIllustrations.Stump, goods);
    }
}
