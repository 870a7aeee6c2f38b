using Art;
using Engine;
using Vesk.Localize;
using Id = Vesk.Localize.Language.Id;

namespace Brambleway;

/// <summary>What the store knows of a product: its price in whole units of money, its name and its picture.</summary>
public sealed record StoreListing(string ProductId, int Price, string Title, Func<Element> Picture)
{
    public const float PictureHeight = 440;

    private static readonly int[] PackPrices = [1, 5, 10, 20, 50];

    private static readonly StoreListing[] All =
    [
        new("skipadsdaily",      5,  Id.SkipAds.Text(),             () => OnCounter(new Icon(ShopSigns.SkipAds, 290))),
        new("fishbowl",          2,  Id.FishBowl.Text(),            () => OnCounter(new Icon(Decorations.FishBowl, 290))),
        new("mysock",            2,  Id.MySock.Text(),              () => OnCounter(new Icon(Decorations.MySock, 290))),
        new("combo",             10, Id.ComboOffer.Text(),          Combo),
        new("proparttimer",      3,  Id.ProOfflinePartTimer.Text(), () => OnCounter(PartTimers.Pro())),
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
            new StoreListing($"{prefix}{amount}", PackPrices[size], $"{name.Text()} x{amount:N0}", () => Heap(sign, size)));

    /// <summary>The shop's picture, which is made for a wider card.</summary>
    private static Layers Combo() =>
        new() { Width = 976, Height = 488, Scale = new(.9f), Children = [new Well { Color = Theme.Sunny }, StorePictures.Combo()] };

    private static Vignette Gifts(Membership.Id tier) => OnCounter(
    [
        Named(new Icon($"Club {tier}", pen => ShopSigns.ClubCard(pen, StorePictures.ColorOf(tier)), 210),
            $"{Id.StoreFurniture.Text()} -{Membership.RateOf(tier) * 100:0}%"),
        .. Membership.GiftsOf(tier).Select(gift => Named(
            new Layers { Width = 200, Height = 210, Children = [Goods.PhotoOf($"Store/{gift}", Furnishings.All[$"{gift}"], inset: 0)] },
            Language.IdOf($"{gift}").Text())),
    ]);

    private static Vignette Heap(Action<Pen> sign, int size) =>
        OnCounter(Pile(sign, size: 0, 200), Pile(sign, size, 320), Pile(sign, size: 0, 200));

    private static Icon Pile(Action<Pen> sign, int size, float height) =>
        new($"Pack {Surface.NumberOf(sign)} {size}", pen => Heaps.Draw(pen, sign, size), height);

    /// <summary>The name hangs below the picture, on the front of the counter.</summary>
    private static Layers Named(Element picture, string name) => new("Goods")
    {
        Width = 210,
        Height = picture.Height,
        Children =
        [
            picture,
            new Drawing("NamePlate", 208, 50, static (pen, box) => pen.Panel(0, 0, box.Width, box.Height, 12, Theme.Paper, depth: .2f))
            {
                Pin = new(.5f, 0, 0, -60),
                Children = [new Label("Name", name, FontSize.Small) { Width = 196, Height = 50, Wraps = false }],
            },
        ],
    };

    private static Vignette OnCounter(params Element[] goods)
    {
        for (var i = 0; i < goods.Length; i++)
            goods[i].Pin = new(.5f, 0, (i - (goods.Length - 1) / 2f) * 860 / goods.Length, 72);
        return new(Vignettes.Counter, PictureHeight, goods);
    }
}
