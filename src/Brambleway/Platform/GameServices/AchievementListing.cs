/*
 * Holds the table of achievements with their titles, signs, colors and goals, and draws the
 * rosette that stands for each. Find gets a listing from the table by its id, and Picture turns a
 * listing into an element whose look depends on whether it is reached.
 */
using Art;
using Engine;
using SkiaSharp;
using Word = Vesk.Localize.Language.Id;

namespace Brambleway;

/// <summary>How the game services show an achievement. One with a goal above 1 has a progress bar.</summary>
public sealed record AchievementListing(string Id, Word Title, Action<Pen> Sign, SKColor Color, int Goal = 1)
{
    /// <summary>
    /// The id is the key for Find, so it has to be unique here: of two equal ones, the later could
    /// not be found. Entries that name no goal keep 1.
    /// </summary>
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

    /// <summary>
    /// Compares the id exactly, upper and lower case included, and returns null for an unknown one.
    /// </summary>
    public static AchievementListing? Find(string id) => Array.Find(All, listing => listing.Id == id);

    /// <summary>A rosette with the achievement's sign; pale while it is not reached.</summary>
    public Element Picture(bool isReached) => new Drawing($"Rosette {Id} {isReached}", 132, 132, (pen, box) =>
    {
        var (color, x, y) = (isReached ? Color : Theme.Off, box.MidX, box.MidY);
        // All petals are drawn in the line color first and then again, smaller, in the fill color.
        // This leaves a rim of 19 - 15 = 4 on the outside, while the fills cover the outlines
        // where neighbors overlap.
        foreach (var (radius, tone) in new[] { (19f, color.Line()), (15f, color) })
        {
            // Twelve petals, 30 degrees apart, make the full circle. Each is a square rounded into
            // a circle whose center lies 47 from the middle, so the larger ones reach 47 + 19 =
            // 66, just half of the drawing's 132.
            for (var petal = 0; petal < 12; petal++)
                pen.At(x, y, petal * 30, 1, () => pen.Rect(-radius, -47 - radius, radius * 2, radius * 2, radius, tone));
        }
        // The darker disc of radius 50 stays visible as a ring of 4 around the disc of radius 46
        // that follows.
        pen.Rect(x - 50, y - 50, 100, 100, 50, color.Shade(.15f));
        pen.Rect(x - 46, y - 46, 92, 92, 46, isReached ? color.Mix(Theme.Paper, .7f) : Theme.Page);
    })
    {
        Children = [new Icon(Sign, 76) { Opacity = isReached ? 1 : .45f }],
    };
}
