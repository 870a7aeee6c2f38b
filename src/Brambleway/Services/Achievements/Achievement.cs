using Art;
using Engine;
using SkiaSharp;
using Word = Vesk.Localize.Language.Id;

namespace Brambleway;

/// <summary>How the game services show an achievement. One with a goal above 1 has a progress bar.</summary>
public sealed record AchievementListing(string Id, Word Title, Action<Pen> Sign, SKColor Color, int Goal = 1)
{
    public static readonly AchievementListing[] All =
    [
        new("first_friend",   Word.AchieveFirstFriend,   Icons.Paw,       Theme.Love),
        new("five_friends",   Word.AchieveFiveFriends,   Icons.Heart,     Theme.Sunny, Goal: 5),
        new("ten_friends",    Word.AchieveTenFriends,    Icons.Crown,     Theme.Love, Goal: 10),
        new("fence",          Word.AchieveFence,         Icons.Fence,     Theme.Normal),
        new("tile",           Word.AchieveTile,          Icons.Tile,      Theme.Rare),
        new("my_area",        Word.AchieveMyArea,        Icons.Home,      Theme.Normal),
        new("wildlife_zone",  Word.AchieveWildlifeZone,  Icons.Map,       Theme.Rare),
        new("flyer",          Word.AchieveFlyer,         Currency.Flyer,  Theme.Unique),
        new("flavor",         Word.AchieveFlavor,        Icons.IceCream,  Theme.Rare),
        new("cafe_deco",      Word.AchieveCafeDeco,      Icons.Flower,    Theme.Sunny),
        new("stand",          Word.AchieveStand,         Icons.Shop,      Theme.Normal),
        new("naming_cafe",    Word.AchieveNamingCafe,    Icons.Edit,      Theme.Unique),
        new("fast_delivery",  Word.AchieveFastDelivery,  Icons.Truck,     Theme.Sunny),
        new("buff",           Word.AchieveBuff,          Icons.Star,      Theme.Unique),
        new("random_box",     Word.AchieveRandomBox,     Icons.Gift,      Theme.Normal),
        new("photo",          Word.AchievePhoto,         Icons.Camera,    Theme.Love),
        new("cell_phone",     Word.AchieveCellPhone,     Icons.Speech,    Theme.Rare),
        new("special_friend", Word.AchieveSpecialFriend, Currency.Coupon, Theme.Unique),
    ];

    public static AchievementListing? Find(string id) => Array.Find(All, listing => listing.Id == id);

    /// <summary>A medal with the achievement's icon and colour; pale until it is reached.</summary>
    public Element Picture(bool isReached) => new Drawing($"Medal {Id} {isReached}", 140, 140, (pen, box) =>
        pen.At(box.MidX, box.MidY - 7, 0, 1, () => PaintMedal(pen, isReached ? Color : Theme.Off, isReached ? Tone.Sun : Theme.Page)))
    {
        Children = [new Icon(Sign, 66) { Pin = new(.5f, .5f, 0, 7), Opacity = isReached ? 1 : .5f }],
    };

    private void PaintMedal(Pen pen, SKColor color, SKColor metal)
    {
        foreach (var side in Paths.Sides)
            pen.Shape(Paths.Poly(3, side * 8, 30, side * 40, 18, side * 60, 64, side * 40, 60, side * 30, 76), color.Shade(.15f), 3.5f);
        using var plate = Plate();
        using var face = Paths.Scale(plate, .78f);
        pen.Shape(plate, metal, 4);
        pen.Fill(face, color.Mix(Theme.Paper, .75f), color.Mix(Theme.Paper, .3f));
        pen.Line(face, metal.Shade(.4f), 3);
    }

    private SKPath Plate() =>
        Color == Theme.Love ? Paths.Petals(0, 0, 62, 10, .14f)
        : Color == Theme.Normal ? Paths.Poly(14, 0, -62, 56, -46, 52, 28, 0, 66, -52, 28, -56, -46)
        : Color == Theme.Rare ? Paths.Oval(0, 0, 59, 59)
        : Color == Theme.Unique ? Paths.Poly(10, 0, -65, 56, -32, 56, 32, 0, 65, -56, 32, -56, -32)
        : Paths.Star(68, .82f, 12);
}
