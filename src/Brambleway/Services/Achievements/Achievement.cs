/*
 * Holds the fixed table of achievements and draws a medal for each. Callers walk All or fetch one
 * entry with Get; an empty Flag marks the entries that are measured by the number of friends
 * against Goal, while the others are either done or not. Picture lays the icon over a drawing made
 * by PaintMedal, which takes its outline from Plate.
 */
using Art;
using Engine;
using SkiaSharp;
using Word = Vesk.Localize.Language.Id;

namespace Brambleway;

/// <summary>
/// What the player can achieve. The name is stored, in earlier versions the former one. <see cref="Flag"/> is the key of the flag that is
/// true until a feature is tried for the first time; the others count friends up to their goal.
/// </summary>
public sealed record Achievement(
    Achievement.Id Key, string Name, string FormerName, Word Title, Action<Pen> Sign, SKColor Color, string Flag = "", int Goal = 1)
{
    /// <summary>In the order of the list.</summary>
    public static readonly Achievement[] All =
    [
        new(Id.FirstFriend,  "Make a first friend",         "first_friend",  Word.AchieveFirstFriend,  Icons.Paw,      Theme.Love),
        new(Id.FiveFriends,  "Make 5 friends",              "five_friends",  Word.AchieveFiveFriends,  Icons.Heart,    Theme.Sunny,  Goal: 5),
        new(Id.TenFriends,   "Make 10 friends",             "ten_friends",   Word.AchieveTenFriends,   Icons.Crown,    Theme.Love,   Goal: 10),
        new(Id.Fence,        "Install fence",               "fence",         Word.AchieveFence,        Icons.Fence,    Theme.Normal, "IsPlaceFenceFirstTime"),
        new(Id.Tile,         "Install tile",                "tile",          Word.AchieveTile,         Icons.Tile,     Theme.Rare,   "IsPlaceTileFirstTime"),
        new(Id.MyArea,       "Expand my area",              "my_area",       Word.AchieveMyArea,       Icons.Home,     Theme.Normal, "IsMyAreaContractCompleteFirstTime"),
        new(Id.WildlifeZone, "To the new wildlife zone",    "wildlife_zone", Word.AchieveWildlifeZone, Icons.Map,      Theme.Rare,   "IsWildlifeAreaUnlockFirstTime"),
        new(Id.Flyer,        "Use flyer",                   "flyer",         Word.AchieveFlyer,        Currency.Flyer, Theme.Unique, "IsFlyerUseFirstTime"),
        new(Id.Flavor,       "Purchase ice cream flavor",   "flavor",        Word.AchieveFlavor,       Icons.IceCream, Theme.Rare,   "IsPurchaseIceCreamFlavorFirstTime"),
        new(Id.CafeDeco,     "Purchase cafe deco",          "cafe_deco",     Word.AchieveCafeDeco,     Icons.Flower,   Theme.Sunny,  "IsPurchaseCafeDecoFirstTime"),
        new(Id.Stand,        "Change Ice cream stand",      "stand",         Word.AchieveStand,        Icons.Shop,     Theme.Normal, "IsChangeIceCreamStandFirstTime"),
        new(Id.NamingCafe,   "Naming my ice cream cafe",    "naming_cafe",   Word.AchieveNamingCafe,   Icons.Edit,     Theme.Unique, "IsNamingCafeFirstTime"),
        new(Id.FastDelivery, "Try fast furniture delivery", "fast_delivery", Word.AchieveFastDelivery, Icons.Truck,    Theme.Sunny,  "IsFastDeliveryFirstTime"),
        new(Id.Buff,         "Try buff",                    "buff",          Word.AchieveBuff,         Icons.Star,     Theme.Unique, "IsBuffFirstTime"),
        new(Id.RandomBox,    "Open random box",             "random_box",    Word.AchieveRandomBox,    Icons.Gift,     Theme.Normal, "IsRandomBoxFirstTime"),
        new(Id.Photo,        "Take a photo",                "photo",         Word.AchievePhoto,        Icons.Camera,   Theme.Love,   "IsTakeAPhotoFirstTime"),
    ];

    public enum Id
    {
        FirstFriend, FiveFriends, TenFriends, Fence, Tile, MyArea, WildlifeZone, Flyer, Flavor,
        CafeDeco, Stand, NamingCafe, FastDelivery, Buff, RandomBox, Photo,
    }

    /// <summary>
    /// Single throws if no entry or more than one has the id, so a value added to Id needs exactly
    /// one row in All.
    /// </summary>
    public static Achievement Get(Id id) => All.Single(achievement => achievement.Key == id);

    /// <summary>A medal with the achievement's icon and colour; pale until it is reached.</summary>
    public Element Picture(bool isReached) => new Drawing($"Medal {Name} {isReached}", 140, 140, (pen, box) =>
        pen.At(box.MidX, box.MidY - 7, 0, 1, () => PaintMedal(pen, isReached ? Color : Theme.Off, isReached ? Tone.Sun : Theme.Page)))
    {
        Children = [new Icon(Sign, 66) { Pin = new(.5f, .5f, 0, 7), Opacity = isReached ? 1 : .5f }],
    };

    private void PaintMedal(Pen pen, SKColor color, SKColor metal)
    {
        // The ribbons are painted first so that the plate covers their upper ends. Multiplying x
        // by the side mirrors them: for -1, the point 8, 30 becomes -8, 30. Picture puts the
        // origin 7 above the middle of a drawing 140 high, so the lowest point, 76, lands at 70 -
        // 7 + 76 = 139, just inside the edge.
        foreach (var side in Paths.Sides)
            pen.Shape(Paths.Poly(3, side * 8, 30, side * 40, 18, side * 60, 64, side * 40, 60, side * 30, 76), color.Shade(.15f), 3.5f);
        using var plate = Plate();
        // The face is scaled from the plate, so it follows whichever outline was chosen and leaves
        // a rim of metal around it. For the round plate, 59 becomes about 46, a rim of about 13.
        using var face = Paths.Scale(plate, .78f);
        pen.Shape(plate, metal, 4);
        pen.Fill(face, color.Mix(Theme.Paper, .75f), color.Mix(Theme.Paper, .3f));
        pen.Line(face, metal.Shade(.4f), 3);
    }

    /// <summary>Each colour has a shape of its own.</summary>
    private SKPath Plate()
    {
        // This tests the achievement's own Color and not the colour passed to PaintMedal, so a
        // medal that is still pale already has its final outline. The outlines are centred on 0,
        // 0, as PaintMedal expects.
        if (Color == Theme.Love)
            return Paths.Petals(0, 0, 62, 10, .14f);
        if (Color == Theme.Normal)
            return Paths.Poly(14, 0, -62, 56, -46, 52, 28, 0, 66, -52, 28, -56, -46);
        if (Color == Theme.Rare)
            return Paths.Oval(0, 0, 59, 59);
        // These corners form a nearly regular hexagon of radius 65: 65 × 0.87 is about 56, and
        // half of 65 is about 32.
        if (Color == Theme.Unique)
            return Paths.Poly(10, 0, -65, 56, -32, 56, 32, 0, 65, -56, 32, -56, -32);
        // The star is for every colour not matched above; in All, those are the entries with
        // Theme.Sunny.
        return Paths.Star(68, .82f, 12);
    }
}
