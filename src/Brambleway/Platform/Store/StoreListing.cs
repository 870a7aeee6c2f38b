using Art;
using Engine;
using Vesk.Localize;
using Id = Vesk.Localize.Language.Id;

namespace Brambleway;

/// <summary>What the store knows of a product: its price in whole units of money, its name and its picture.</summary>
public sealed record StoreListing(string ProductId, int Price, string Title, Func<Element> Picture)
{
    private static readonly int[] PackPrices = [1, 5, 10, 20, 50];

    private static readonly StoreListing[] All =
    [
        new("skipadsdaily",      5,  Id.SkipAds.Text(),             () => new Icon(NoAdsSuggestion.Picture, 260)),
        new("fishbowl",          2,  Id.FishBowl.Text(),            () => new Icon(Decorations.FishBowl, 260)),
        new("mysock",            2,  Id.MySock.Text(),              () => new Icon(Decorations.MySock, 260)),
        new("combo",             10, Id.ComboOffer.Text(),          () => Signs(NoAdsSuggestion.Picture, Decorations.FishBowl, Currency.Clover, Decorations.MySock, Icons.Clock)),
        new("proparttimer",      3,  Id.ProOfflinePartTimer.Text(), () => new Icon(Icons.Clock, 260)),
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
            new StoreListing($"{prefix}{amount}", PackPrices[size], $"{name.Text()} x{amount:N0}", () => Heap(sign, rows: size + 1)));

    private static Row Signs(params Action<Pen>[] signs) => new() { Children = [.. signs.Select(sign => new Icon(sign, 160))] };

    private static Row Gifts(Membership.Id tier) => new()
    {
        Gap = Gaps.S,
        Children = [new Icon(Icons.Crown, 150), .. Membership.GiftsOf(tier).Select(gift => new Icon(Icons.Gift))],
    };

    /// <summary>A pyramid with so many rows.</summary>
    private static Drawing Heap(Action<Pen> sign, int rows) => new($"Heap {Surface.NumberOf(sign)} {rows}", 640, 300, (pen, box) =>
    {
        var size = 250 / (1 + (rows - 1) * .36f);
        for (var row = 0; row < rows; row++)
        {
            for (var i = 0; i <= row; i++)
            {
                var (x, y) = (box.MidX + (i - row / 2f) * size * .8f, 25 + size * (.5f + row * .36f));
                pen.At(x, y, (i * 5 + row * 3) % 7 * 5 - 15, size / 100, () => sign(pen));
            }
        }
    });
}
