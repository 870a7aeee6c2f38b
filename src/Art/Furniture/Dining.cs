/*
 * Builds tables at which a guest sits on the far side. The first callback of an item paints only
 * what stands behind or under the guest, a stool or the table's legs, and Front paints the table
 * with all that is on it, which hides the guest's lower half. Table wraps this for the long
 * tables; Vintage does the same for a round one and lets a delegate, of the shape of Teapot, Cake
 * and Roses, lay it. Heights are written out by hand, so raising a top means raising what stands
 * on it.
 */
using SkiaSharp;
using static Art.Tone;

namespace Art;

/// <summary>Tables with a guest behind them, who is hidden up to the chest.</summary>
public static class Dining
{
    /// <summary>High enough for the smallest guest to look over what is on the table.</summary>
    private const float StoolHeight = .7f;

    public static readonly Item Marble = Table(4, iso =>
    {
        var gold = Hex("F2C25A");
        iso.Legs(.45f, .95f, 3.1f, .8f, 1.02f, .12f, gold);
        iso.Box(.1f, .72f, 3.8f, 1.2f, .98f, .05f, gold, round: .5f);
        // Ends at 1.03 + .14 = 1.17, the z at which the veins, the bowl and Glass start.
        iso.Box(.1f, .72f, 3.8f, 1.2f, 1.03f, .14f, Hex("FFF8F2"), round: .5f, gloss: true);
        iso.OnTop(.1f, .72f, 1.17f, 3.8f, () =>
        {
            iso.Stroke(Lilac.Opacity(.6f), 4, 30, 22, 70, 50, 96, 44, 150, 92, 170, 112);
            iso.Stroke(Lilac.Opacity(.5f), 3, 96, 44, 130, 30, 160, 12);
            iso.Stroke(Lilac.Opacity(.55f), 4, 230, 112, 262, 70, 310, 62, 350, 28);
        });
        iso.Drum(1.3f, 1.3f, .1f, 1.17f, .2f, gold);
        iso.Drum(1.3f, 1.3f, .42f, 1.36f, .06f, gold);
        foreach (var (x, y, z, color) in new[]
        {
            (1.15f, 1.15f, 1.55f, Leaf), (1.45f, 1.15f, 1.55f, Red), (1.15f, 1.45f, 1.55f, Orange),
            (1.42f, 1.42f, 1.55f, Sun), (1.3f, 1.28f, 1.75f, Lilac),
        })
        {
            iso.Ball(x, y, z, .16f, color);
        }
        Glass(iso, 2.4f, 1.45f, Rose);
        Glass(iso, 3, 1.2f, Orange);
    });

    public static readonly Item Camping = Table(3, iso =>
    {
        foreach (var y in new[] { .95f, 1.75f })
        {
            iso.Bar((.35f, y, 0), (2.65f, y, .95f), .1f, DarkWood);
            iso.Bar((2.65f, y, 0), (.35f, y, .95f), .1f, DarkWood);
        }
        iso.Planks(.1f, .75f, 2.8f, 1.15f, .95f, .1f, Wood, count: 9, alongX: false);
        iso.Drum(.5f, 1.45f, .2f, 1.05f, .1f, Pine);
        iso.Drum(.5f, 1.45f, .16f, 1.15f, .34f, Hex("FFE9A0"));
        iso.Drum(.5f, 1.45f, .21f, 1.49f, .1f, Pine);
        iso.Shine((.5f, 1.45f, 1.3f), 36, Sun, .6f);
        iso.Drum(1.3f, 1.55f, .26f, 1.05f, .34f, Red, taper: .85f, gloss: true);
        iso.Ball(1.3f, 1.55f, 1.44f, .08f, White);
        iso.At((1.3f, 1.55f, 1.2f), () =>
        {
            iso.Line(Paths.Curve(false, -13, -12, -9, -29, 9, -29, 13, -12), Red.Shade(.4f), 3);
            iso.Line(Paths.Curve(false, 12, 3, 20, -1, 22, -9), Red, 5);
        });
        Cup(iso, 2.3f, 1.55f, Mint);
    });

    /// <summary>A workbench with a half-built birdhouse.</summary>
    public static readonly Item Work = Table(4, iso =>
    {
        iso.Box(.2f, .85f, 1.3f, 1, 0, 1, Mint, round: .05f);
        iso.OnLeft(.2f, 1.85f, 1, 1.3f, () =>
        {
            // Drawers every 31 on a front 100 high: they start at 8, 39 and 70, and the last ends
            // at 95.
            for (var i = 0; i < 3; i++)
            {
                iso.Rect(10, 8 + 31 * i, 110, 25, 6, Mint.Light(.5f));
                iso.Oval(65, 20 + 31 * i, 9, 4.5f, Sun);
            }
        });
        // A width of .01 puts the left and right legs in almost the same place, which leaves one
        // pair at this end; the cabinet stands under the other.
        iso.Legs(3.6f, .95f, .01f, .8f, 1, .17f, DarkWood);
        iso.Box(.1f, .75f, 3.8f, 1.2f, 1, .14f, Wood, round: .05f);
        iso.Box(1.55f, 1.1f, .6f, .55f, 1.14f, .55f, Hex("FFE0A6"), round: .03f);
        iso.OnLeft(1.55f, 1.65f, 1.69f, .6f, () => iso.Oval(30, 26, 12, 13, DarkWood));
        // The walls end at 1.14 + .55 = 1.69. The roof juts out .1 on each side and narrows to a
        // tenth at the top.
        iso.Prism(Foot.Rect(1.45f, 1, .8f, .75f), 1.69f, .38f, Coral, taper: .1f);
        iso.Bar((.5f, 1.55f, 1.2f), (1.15f, 1.3f, 1.2f), .09f, Wood.Light(.3f));
        iso.Box(1, 1.12f, .22f, .42f, 1.14f, .18f, Blue, round: .04f);
        iso.Face(White, (2.5f, 1.2f, 1.16f), (3.3f, 1.35f, 1.16f), (3.3f, 1.6f, 1.16f), (2.5f, 1.35f, 1.16f));
        iso.Box(3.22f, 1.32f, .34f, .34f, 1.14f, .1f, Red, round: .12f);
        iso.Drum(2.75f, .98f, .17f, 1.14f, .26f, Rose, taper: 1.05f);
        iso.Drum(3.3f, .98f, .17f, 1.14f, .26f, Sky, taper: 1.05f);
    });

    public static readonly Item Christmas = Table(4, iso =>
    {
        iso.Box(.15f, .75f, 3.7f, 1.2f, .2f, .9f, Hex("E5545A"), round: .1f);
        iso.OnLeft(.15f, 1.95f, 1.1f, 3.7f, () => Snowfall(iso, 370));
        iso.OnRight(3.85f, 1.95f, 1.1f, 1.2f, () => Snowfall(iso, 120));
        iso.Box(.1f, .72f, 3.8f, 1.25f, 1.08f, .06f, White, round: .12f);
        iso.Box(.1f, 1.05f, 3.8f, .55f, 1.14f, .01f, Pine, round: .02f);
        Pudding(iso, 1.95f, 1.35f);
        // Flame and glow ride on the height: a candle of .45 ends at 1.59, its flame starts at
        // 1.61 and its glow is centred on 1.8.
        foreach (var (x, height) in new[] { (.8f, .45f), (1.15f, .3f), (3.15f, .4f) })
        {
            iso.Drum(x, 1.3f, .11f, 1.14f, height, Hex("FFEBC0"));
            iso.At((x, 1.3f, 1.16f + height), () => iso.Fill(Paths.Blob(0, 1, -4, -4, 0, -14, 4, -4), Sun, Orange));
            iso.Shine((x, 1.3f, 1.35f + height), 20, Sun, .7f);
        }
        iso.Drum(2.75f, 1.65f, .24f, 1.14f, .04f, Sun);
        iso.Drum(.6f, 1.7f, .24f, 1.14f, .04f, Sun);
    });

    /// <summary>A cloth of lace over a coloured one, on the legs of the chairs of its set.</summary>
    public static Item Vintage(SKColor cloth, SKColor wood, Action<Iso> tea) =>
        new(2, 2, iso => Chairs.CurvedLegs(iso, wood, inset: .5f, height: .75f))
        {
            Front = iso =>
            {
                Top(iso, cloth, wood);
                tea(iso);
            },
            Seats = [new((.32f, .32f, .66f), Pose.Drink)],
        };

    public static void Teapot(Iso iso)
    {
        var pot = Hex("5A8EE6");
        // The squash leaves the pot .26 tall from its middle down, so with its middle at 1.34 it
        // reaches the table at about 1.1.
        iso.Ball(.75f, 1.45f, 1.34f, .3f, pot, squash: .86f);
        iso.At((.75f, 1.45f, 1.34f), () =>
        {
            iso.Line(Paths.Curve(false, -14, -4, -25, -6, -24, 8, -13, 7), pot.Shade(.25f), 4);
            iso.Line(Paths.Curve(false, 14, 4, 22, -2, 25, -12), pot.Shade(.1f), 5.5f);
            Flowers.Blossom(iso, 0, 1, 5.5f, White);
        });
        iso.Ball(.75f, 1.45f, 1.65f, .07f, Sun);
        Cup(iso, 1.5f, .9f, White);
    }

    public static void Cake(Iso iso)
    {
        iso.Drum(1.05f, 1.35f, .12f, 1.1f, .22f, White);
        iso.Drum(1.05f, 1.35f, .5f, 1.3f, .05f, White);
        iso.Drum(1.05f, 1.35f, .4f, 1.35f, .3f, Hex("F7C986"));
        iso.Drum(1.05f, 1.35f, .42f, 1.55f, .14f, SoftServe.Strawberry);
        for (var i = 0; i < 6; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 6);
            iso.Ball(1.05f + .28f * cos, 1.35f + .28f * sin, 1.74f, .085f, i % 2 == 0 ? Red : White);
        }
        Cup(iso, 1.58f, .72f, Sun);
    }

    public static void Roses(Iso iso)
    {
        iso.Drum(1.05f, 1.65f, .16f, 1.1f, .3f, Sky, taper: 1.25f, gloss: true);
        iso.At((1.05f, 1.65f, 1.4f), () =>
        {
            foreach (var (x, y, color) in new[]
            {
                (-11f, -9f, Rose), (11, -10, Coral), (0, -22, Hex("FF9DB5")), (0, -4, Rose),
            })
            {
                iso.Fill(Paths.Oval(x * 1.4f, y + 5, 6, 4), Leaf);
                iso.Shape(Paths.Oval(x, y, 9, 8.5f), color);
                iso.Stroke(White.Opacity(.8f), 1.8f, x - 4, y, x, y - 4, x + 4, y, x, y + 3, x - 1, y);
            }
        });
        // Two columns and two rows: i % 2 picks x and the colour, the whole-number i / 2 picks y.
        // So i = 3 stands at (1.65, .9) in Mint.
        for (var i = 0; i < 4; i++)
            iso.Drum(1.45f + i % 2 * .2f, 1.2f - i / 2 * .3f, .11f, 1.1f, .14f, i % 2 == 0 ? Rose : Mint);
    }

    /// <summary>
    /// The saucer starts at a fixed 1.1, where the top of a Vintage table ends. The drink ends
    /// level with the rim at 1.3, but its radius of .12 leaves .03 of the cup showing, as the taper
    /// widens the rim to .15.
    /// </summary>
    internal static void Cup(Iso iso, float x, float y, SKColor color)
    {
        iso.Drum(x, y, .22f, 1.1f, .03f, White);
        iso.Drum(x, y, .12f, 1.13f, .17f, color, taper: 1.25f);
        iso.Drum(x, y, .12f, 1.29f, .01f, Choco);
    }

    private static void Top(Iso iso, SKColor cloth, SKColor wood)
    {
        const int folds = 9;
        iso.Drum(1, 1, .82f, .6f, .12f, wood);
        iso.Drum(1, 1, .93f, .68f, .38f, cloth);
        // The folds cover only the half turned to the viewer, from -38 to 128 degrees with i = 4
        // at 45. Dividing by folds - 1 puts the last one exactly at the end, so folds must be at
        // least 2.
        for (var i = 0; i < folds; i++)
        {
            var (sin, cos) = MathF.SinCos((-38 + i * 166f / (folds - 1)) * MathF.PI / 180);
            iso.Rope(
                (1 + .93f * cos, 1 + .93f * sin, .7f), (1 + .93f * cos, 1 + .93f * sin, .9f), 0, 2.6f,
                cloth.Shade(.4f).Opacity(.6f));
        }
        iso.Plate(0, 0, .9f, .18f, Paths.Petals(100, 100, 99, 18, .07f), White);
        iso.Drum(1, 1, .74f, 1.08f, .02f, cloth.Light(.35f));
    }

    /// <summary>
    /// Dividing by 2f keeps the half of an odd width: 3 gives 1.5, where 2 would give 1 and move
    /// the guest off the middle.
    /// </summary>
    private static Item Table(int width, Action<Iso> table) =>
        new(width, 2, iso => iso.Drum(width / 2f, .4f, .32f, 0, StoolHeight, Coral))
        {
            Front = table,
            Seats = [new((width / 2f, .4f, StoolHeight), Pose.Drink)],
        };

    /// <summary>
    /// Stands at a fixed 1.17, the top of Marble.
    /// </summary>
    private static void Glass(Iso iso, float x, float y, SKColor drink)
    {
        iso.Drum(x, y, .12f, 1.17f, .03f, White);
        iso.Bar((x, y, 1.2f), (x, y, 1.4f), .04f, White);
        iso.Drum(x, y, .08f, 1.38f, .28f, drink, taper: 2, gloss: true);
        iso.Ball(x + .12f, y - .12f, 1.7f, .07f, Sun);
    }

    private static void Pudding(Iso iso, float x, float y)
    {
        iso.Drum(x, y, .46f, 1.14f, .05f, Sun);
        // Its middle is .28 above the table but it reaches .32 down, so it sits in its dish rather
        // than on it.
        iso.Ball(x, y, 1.42f, .38f, Hex("9A5F45"), squash: .85f);
        iso.At((x, y, 1.42f), () =>
        {
            iso.Shape(Paths.Blob(-17, -8, -10, -20, 8, -20, 18, -7, 12, 3, 6, -4, 0, 6, -7, -3, -13, 3), White);
            iso.Fill(Paths.Oval(-6, -21, 7, 3.4f), Pine);
            iso.Fill(Paths.Oval(7, -21, 7, 3.4f), Pine);
            iso.Oval(0, -23, 4, 4, Red);
        });
    }

    private static void Snowfall(Pen pen, float width)
    {
        // Flakes go on while x is below width: 120 gives 30 and 92, 370 gives six from 30 to 340.
        // The band under them ends at 90, the lower edge of a face .9 high.
        for (var x = 30f; x < width; x += 62)
            pen.At(x, 46, 0, .42f, () => Motifs.Snowflake(pen, White));
        pen.Rect(0, 78, width, 12, 0, White);
    }
}
