/*
 * Builds food-shaped beds and set tables as static Item values, with private methods for the parts
 * that repeat. Most solids are stacks of layers whose start heights are written out, so changing
 * one thickness means moving the layers and seats above it. Parts that must cover the guests, such
 * as the egg, the table and the big carrot, are drawn in Front. Party and CarrotBed take a flag
 * and return one state of an item, while SandwichWithEgg copies Sandwich and adds a Front.
 */
using SkiaSharp;
using static Art.Tone;

namespace Art;

/// <summary>Beds shaped like food, and food with a seat.</summary>
public static class Treats
{
    /// <summary>
    /// Has to stay above SandwichWithEgg, which copies this value with a with expression while the
    /// static fields are being set. The seat at .82 lies just over the bread's top at .74 + .05.
    /// </summary>
    public static readonly Item Sandwich = new(3, 3, Bread) { Seats = [new((1.5f, 1.5f, .82f), Pose.Curl)] };

    /// <summary>With a fried egg as the blanket.</summary>
    public static readonly Item SandwichWithEgg = Sandwich with
    {
        Front = iso => iso.At((1.72f, 1.28f, .95f), () =>
        {
            iso.Shape(Paths.Blob(
                -24, -30, -2, -42, 24, -38, 37, -18, 38, 6, 22, 2, 8, 12, -8, 3, -24, 6, -30, -12), White, 1.4f, .7f);
            iso.KeepSnowOff(Paths.Oval(6, -20, 16, 14));
            iso.Shape(Paths.Oval(6, -20, 14, 11.5f), Hex("FFC23D"), 1.1f);
            iso.Oval(1, -25, 4.4f, 2.8f, SKColors.White.Opacity(.85f));
        }),
    };

    /// <summary>A cake with room for two.</summary>
    public static readonly Item NuggetBed = new(4, 3, iso =>
    {
        var sponge = Hex("F9CF84");
        var cake = Foot.Rect(.25f, .25f, 3.5f, 2.5f, 1);
        // From here the layers stack without gaps: plate to .07, sponge to .29, cream to .41,
        // sponge to .61 and cream to .73.
        iso.Prism(Foot.Rect(.05f, .05f, 3.9f, 2.9f, 1.2f), 0, .07f, Pink);
        iso.Prism(cake, .07f, .22f, sponge);
        iso.Prism(cake.Scale(1.02f), .29f, .12f, White);
        // Takes every third outline point on the near side. The cake's centre has x + y = 3.5, so
        // the limit of 3.4 keeps slightly more than the near half. The slices sit at .35, halfway
        // up the cream, and are drawn before the upper sponge.
        foreach (var foot in cake.Points.Where((point, i) => i % 3 == 1 && point.X + point.Y > 3.4f))
            iso.At((foot.X, foot.Y, .35f), () => Slice(iso));
        iso.Prism(cake, .41f, .2f, sponge);
        iso.Prism(cake.Scale(.97f), .61f, .12f, White, taper: .94f, soft: .35f);
        foreach (var (x, y) in new[] { (1.9f, .45f), (1.2f, .45f), (.6f, .6f), (.45f, 1.15f) })
        {
            iso.Ball(x, y, .78f, .27f, White, squash: .7f);
            // The turn follows x, so the berries lean different ways: 1.9 gives 14, 1.2 gives 0
            // and .45 gives -15.
            iso.At((x, y, .98f), () => Toppings.Berry(iso), turn: x * 20 - 24, scale: .95f);
        }
    })
    {
        // In these seats and in both layouts the second seat is the one that looks right, so keep
        // the order. Layout 1 puts both seats on the same spot, which leaves the direction as
        // their sole difference.
        Seats = [Seat.Soft((2.75f, 1.05f, .68f), Pose.Curl), Seat.Soft((1.35f, 2.05f, .68f), Pose.Curl, looksRight: true)],
        Layouts = new Dictionary<int, Seat[]>
        {
            [1] = [Seat.Soft((2.25f, 1.8f, .68f), Pose.Curl), Seat.Soft((2.25f, 1.8f, .68f), Pose.Curl, looksRight: true)],
            [2] = [Seat.Soft((3.05f, 1.35f, .68f), Pose.Curl), Seat.Soft((1.5f, 2.45f, .68f), Pose.Curl, looksRight: true)],
        },
    };

    public static readonly Item PartyTable = Party(lit: false);

    public static readonly Item PartyTableLit = Party(lit: true);

    /// <summary>One carrot is larger than the rabbit.</summary>
    public static readonly Item Carrots = CarrotBed(bitten: false);

    public static readonly Item CarrotsBitten = CarrotBed(bitten: true);

    private static void Slice(Pen pen)
    {
        pen.Fill(Paths.Oval(0, 0, 6, 4.4f), Hex("F2666B"));
        pen.Fill(Paths.Oval(0, .4f, 3, 2.2f), Hex("FFC9C2"));
    }

    /// <summary>
    /// Stacks the sandwich from below: crust to .26, filling to .31, cheese from .34 to .42, then
    /// the upper crust to .76 with a pale top. The lettuce comes before the cheese and upper crust,
    /// which then cover its upper edge.
    /// </summary>
    private static void Bread(Iso iso)
    {
        var crust = Hex("E2A25F");
        iso.Prism(Foot.Rect(.15f, .15f, 2.7f, 2.7f, .6f), 0, .26f, crust, taper: 1.01f);
        iso.Prism(Foot.Rect(.2f, .2f, 2.6f, 2.6f, .5f), .26f, .05f, Hex("FF8C7F"));
        for (var i = 0; i < 9; i++)
        {
            // Nine leaves run from .35 to .35 + 8 * .29 = 2.67 along both near sides. The lambdas
            // capture i itself, so they have to run before the loop moves on.
            var along = .35f + i * .29f;
            iso.At((along, 2.82f, .34f), () => Lettuce(iso, i));
            // Adding 1 swaps the two leaf looks on this side, so the leaves at equal distance
            // along the two sides differ.
            iso.At((2.82f, along, .34f), () => Lettuce(iso, i + 1));
        }
        iso.Box(.2f, .2f, 2.6f, 2.6f, .34f, .08f, Sun, round: .1f);
        // A corner of the cheese hangs over the near side, from .41 down to .1.
        iso.Face(Sun, (.9f, 2.8f, .41f), (2.1f, 2.8f, .41f), (1.5f, 2.86f, .1f));
        iso.Prism(Foot.Rect(.15f, .15f, 2.7f, 2.7f, .6f), .42f, .34f, crust, taper: .98f, soft: .2f);
        iso.Prism(Foot.Rect(.42f, .42f, 2.16f, 2.16f, .5f), .74f, .05f, Hex("FFF0CF"), soft: .2f);
    }

    /// <summary>
    /// Odd leaves sit 3 lower and are lighter by .25, which makes a row look ruffled.
    /// </summary>
    private static void Lettuce(Pen pen, int i) =>
        pen.Shape(Paths.Fluffy(Paths.Oval(0, i % 2 * 3, 12, 7), 7, .5f), Leaf.Light(i % 2 * .25f), .9f);

    /// <summary>
    /// The base drawing is empty because the guests sit behind the table, at y = .7 against 1.15,
    /// so the whole table goes into Front. Confetti exists when lit and Litter is null otherwise.
    /// </summary>
    private static Item Party(bool lit) => new(4, 3, _ => { })
    {
        Litter = lit ? iso => Presents.Confetti(iso, 2, 1.6f, 125) : null,
        Seats = [new((.75f, .7f, .35f), LooksRight: true), new((3.2f, .7f, .35f))],
        Front = iso =>
        {
            // The cloth's top adds .08, so plates start at .93. Cake has its own heights counted
            // from .93, so a change here needs one there as well.
            const float top = .85f;
            iso.Box(.15f, 1.15f, 3.7f, 1.65f, 0, top, Hex("FFF3F6"), round: .1f);
            iso.OnLeft(.15f, 2.8f, top, 3.7f, () => Scallops(iso, 370, 0));
            iso.OnRight(3.85f, 2.8f, top, 1.65f, () => Scallops(iso, 165, .2f));
            iso.Box(.1f, 1.1f, 3.8f, 1.75f, top, .08f, Hex("FF9DB6"), round: .12f);
            Cake(iso, lit);
            foreach (var (x, y, color) in new[] { (.65f, 1.6f, Sky), (3.3f, 1.7f, Mint) })
            {
                iso.Drum(x, y, .26f, top + .08f, .03f, White);
                iso.Ball(x, y, top + .22f, .17f, SoftServe.Strawberry);
                iso.Cone(x - .1f, y + .62f, .17f, top + .08f, .5f, color);
                iso.Ball(x - .1f, y + .62f, top + .62f, .07f, Sun);
            }
        },
    };

    private static void Scallops(Pen pen, float width, float shade)
    {
        // The step is fitted so that whole scallops fill the width: 370 / 42 rounds to 9, a step
        // of about 41.1. Stopping 10 short keeps rounding errors from adding one more at the end.
        for (var x = 0f; x < width - 10; x += width / MathF.Round(width / 42))
            pen.Fill(Paths.Blob(x + 2, -8, x + 40, -8, x + 39, 14, x + 21, 28, x + 3, 14), Hex("FF9DB6").Shade(shade));
        // As 42 % 4 is 2, the test alternates: 22 gives Sun, 64 gives Sky and 106 gives Sun again.
        for (var x = 22f; x < width; x += 42)
            pen.Oval(x, 54, 5, 5, (x % 4 < 2 ? Sky : Sun).Shade(shade));
    }

    private static void Cake(Iso iso, bool lit)
    {
        iso.Drum(2, 1.95f, .62f, .93f, .05f, White);
        iso.Drum(2, 1.95f, .52f, .98f, .34f, Hex("FFE6B8"));
        // The icing starts at 1.26, inside the tier that ends at .98 + .34 = 1.32, so it wraps the
        // tier's upper edge. The upper tier does the same at 1.58.
        iso.Drum(2, 1.95f, .54f, 1.26f, .1f, Rose.Light(.2f));
        iso.Drum(2, 1.95f, .34f, 1.36f, .28f, Hex("FFE6B8"));
        iso.Drum(2, 1.95f, .36f, 1.58f, .1f, White);
        foreach (var (x, y) in new[] { (1.85f, 1.85f), (2.15f, 1.85f), (2, 2.08f) })
        {
            // The exact comparison works because x comes straight from the literals above. The
            // Coral candle is the nearest and is drawn last.
            iso.Bar((x, y, 1.68f), (x, y, 1.98f), .05f, x == 2 ? Coral : Sky);
            if (lit)
                iso.Flame((x, y, 2.02f), .8f);
        }
    }

    private static Item CarrotBed(bool bitten) => new(3, 2, iso =>
    {
        iso.Box(.08f, .08f, 2.84f, 1.84f, 0, .08f, Hex("B98060"), round: .3f);
        foreach (var (x, y) in new[] { (.45f, .4f), (1.05f, .35f), (2.55f, .45f), (2.6f, 1.05f) })
        {
            iso.At((x, y, .12f), () =>
            {
                iso.Oval(0, 3, 13, 6, Hex("94604A"));
                Harvest.PlantedCarrot(iso);
            });
        }
    })
    {
        Seats = [new((1.85f, .85f, .08f), Pose.Beg)],
        Front = iso =>
        {
            iso.Cast([(.3f, 1.2f, .05f), (1.9f, 1.2f, .05f), (1.9f, 1.7f, .05f), (.3f, 1.7f, .05f)]);
            // The inner At tilts the whole group by 17, and the carrot turns a further 97 within
            // it. Bites and crumbs are placed in the tilted frame, so they follow the group's tilt
            // but not the carrot's own turn or scale.
            iso.Facing((1.75f, 1.5f, .22f), () => iso.At(0, 0, 17, 1, () =>
            {
                iso.At(4, -3, 97, 2.6f, () => Harvest.Carrot(iso));
                if (!bitten)
                    return;
                // The bites are painted over the carrot's edge, so they must come after it. The
                // crumbs lie below it, at y from 20 to 28.
                foreach (var (x, y) in new[] { (-38f, -22f), (-28, -25), (-49, -19) })
                    iso.Oval(x, y, 7, 6.5f, Hex("FFD9A0"));
                foreach (var (x, y) in new[] { (-34f, 24f), (-22, 28), (-48, 20), (-10, 24) })
                    iso.Shape(Paths.Oval(x, y, 3, 2.4f), Orange, .8f);
            }));
        },
    };
}
