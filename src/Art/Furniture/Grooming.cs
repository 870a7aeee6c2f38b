/*
 * Paints a washing machine, a tub and a hair salon in which animals can sit. Each item splits its
 * picture: the main delegate draws what lies behind the animal, Front what covers it, and Seats
 * says where it sits, so these three must agree on their coordinates. Frames holds the moving
 * parts. Tub and Salon each build two variants from one flag, which their delegates capture.
 */
using SkiaSharp;
using static Art.Tone;

namespace Art;

/// <summary>Furniture for washing, drying and combing animals.</summary>
public static class Grooming
{
    /// <summary>
    /// Inside, front and seat of the machine come from this one box. It must stay above Machine:
    /// static fields are initialised in the order of the text, and Machine calls SeatAt while it is
    /// being built. Its numbers return in Frames, where .1 + 1.8 gives the front at 1.9.
    /// </summary>
    private static readonly OpenBox Drum = new(.1f, .1f, 1.8f, 1.8f, 1.75f, Hex("F7FAFF"));

    /// <summary>A top loader in which an animal can sit. It turns only while it is empty.</summary>
    public static readonly Item Machine = new(2, 2, iso =>
    {
        iso.Box(.1f, .02f, 1.8f, .1f, 1.7f, 1.35f, Hex("CFE6F8"), round: .04f);
        iso.OnLeft(.1f, .12f, 3.05f, 1.8f, () => iso.Panel(18, 14, 144, 96, 10, Hex("9CCDF0"), 1.4f, .5f));
        Drum.DrawInside(iso, Hex("A8DFF2"), below: .25f);
        // The remainder runs 0, 5, 4, 3, 2, 1, so the bubbles have radii from 8 to 13 in mixed
        // order.
        iso.Strew((1, 1, 1.62f), 50, 22, 15, i => Bubble(iso, 8 + i * 5 % 6));
    })
    {
        Seats = [Drum.SeatAt(1, 1, hidden: -.1f)],
        Front = iso =>
        {
            Drum.DrawFront(iso, () =>
            {
                iso.Rect(10, 10, 160, 26, 6, Hex("BFE0F6"));
                iso.Oval(28, 23, 8, 8, Coral);
                iso.Oval(50, 23, 6, 6, White);
                iso.Rect(104, 17, 56, 12, 4, Hex("5F87B8"));
                iso.Shape(Paths.Oval(90, 105, 58, 58), Hex("BFD3E6"), 2);
                // The laundry at rest, at the same place on the same face as in Frames, which
                // paints the turning laundry over it.
                Clothes(iso, turn: 0);
            });
            iso.Strew((1.35f, 1.35f, 1.85f), 34, 12, 9, i => Bubble(iso, 6 + i * 5 % 5));
        },
        Frames = Item.Loop(6, (iso, time) => iso.OnLeft(.1f, 1.9f, 1.75f, 1.8f, () => Clothes(iso, 360 * time))),
    };

    /// <summary>Half a barrel.</summary>
    public static readonly Item Basin = Tub(foaming: false);

    public static readonly Item BasinFoaming = Tub(foaming: true);

    public static readonly Item HairSalon = Salon(open: false);

    public static readonly Item HairSalonOpen = Salon(open: true);

    /// <summary>
    /// The highlight scales with the radius: for 10 it sits at (-3.5, -4) and measures 2.5 by 2.
    /// </summary>
    internal static void Bubble(Pen pen, float radius)
    {
        pen.Shape(Paths.Oval(0, 0, radius, radius), Hex("F6FCFF"), .7f, .6f);
        pen.Oval(-radius * .35f, -radius * .4f, radius * .25f, radius * .2f, SKColors.White);
    }

    /// <summary>What is seen through the round window of the machine.</summary>
    private static void Clothes(Pen pen, float turn) => pen.At(90, 105, 0, 1, () =>
    {
        using var glass = Paths.Oval(0, 0, 44, 44);
        pen.Fill(glass, Hex("D9F5FC"), Hex("6FC6EA"));
        // The clothes reach further out than the glass, so they are clipped to it. Drawing the rim
        // last covers the cut edge.
        pen.Inside(glass, () =>
        {
            // Only the clothes turn; the reflection below lies outside this block and stays where
            // it is.
            pen.At(0, 0, turn, 1, () =>
            {
                pen.Shape(Paths.Blob(-42, 15, -12, -1, 10, 17, 42, 1, 50, 55, -50, 55), Rose, 1.4f);
                pen.Shape(Paths.Blob(-50, 29, -24, 17, -6, 37, -14, 55, -54, 55), Sun, 1.4f);
                pen.Shape(Paths.Blob(12, 22, 34, 12, 44, 30, 24, 40), White, 1.4f);
            });
            pen.Stroke(SKColors.White.Opacity(.8f), 7, -30, -9, -20, -27, -2, -35);
        });
        pen.Line(glass, Hex("6E93BE"), 3);
    });

    /// <summary>
    /// The flag chooses between foam with a running shower and still water with a duckling. The
    /// delegates run later but keep the value passed here.
    /// </summary>
    private static Item Tub(bool foaming) => new(3, 3, iso =>
    {
        var pipe = Hex("F2C14E");
        iso.Planks(.15f, .15f, 2.7f, 2.7f, 0, .1f, Wood, count: 5);
        iso.Bar((.3f, 1.1f, .1f), (.3f, 1.1f, 2.9f), .1f, pipe);
        iso.Bar((.3f, 1.1f, 2.9f), (1.3f, 1.1f, 2.9f), .1f, pipe);
        iso.Cone(1.3f, 1.1f, .3f, 2.62f, .3f, pipe);
        // The taper widens the tub from .88 to about 1.2, where the rim of 1.23 sits on it. The
        // water's radius of 1.12 keeps it within the rim.
        iso.Drum(1.5f, 1.5f, .88f, .1f, .8f, Hex("F4FAFF"), taper: 1.36f, gloss: true);
        iso.Drum(1.5f, 1.5f, 1.23f, .88f, .08f, Blue);
        iso.Water(Foot.Circle(1.5f, 1.5f, 1.12f), .96f, .12f, Hex("DCEBFA"), Water);
        if (foaming)
            iso.Strew((1.5f, 1.5f, .95f), 54, 26, 24, i => Bubble(iso, 7 + i * 5 % 7));
        else
            iso.At((1.1f, 1.9f, .95f), () => Household.Duckling(iso));
    })
    {
        Seats = [new((2.12f, 2.12f, .95f), Pose.Soak)],
        Frames = foaming ? Item.Loop(3, Shower) : [],
        Front = iso =>
        {
            // Flowers on the tub's near wall, and foam closer to the viewer than the seat; both
            // belong in Front so that they cover the bather.
            iso.At((2.1f, 2.1f, .5f), () =>
            {
                foreach (var (x, y) in new[] { (-38f, -6f), (38, -6), (0, 9) })
                    Flowers.Blossom(iso, x, y, 7, Blue.Light(.2f));
            });
            if (foaming)
                iso.Strew((2.3f, 2.3f, 1.12f), 40, 6, 9, i => Bubble(iso, 6 + i * 5 % 6));
        },
    };

    private static void Shower(Iso iso, float time) => iso.At((1.3f, 1.1f, 2.55f), () =>
    {
        for (var i = 0; i < 15; i++)
        {
            // Five columns 6 apart and three rows 24 apart, odd drops half a row lower. Drop 7 has
            // x = 0 and starts at y = 36; each falls 24 while time goes from 0 to 1.
            var (x, y) = (i % 5 * 6 - 12, (i / 5 + time + i % 2 * .5f) * 24);
            // The lower end lies a tenth further out, so the jets fan out from the middle.
            iso.Stroke(SKColors.White.Mix(Water, .35f), 2.6f, x, y, x * 1.1f, y + 9);
        }
    });

    /// <summary>
    /// When open, the bulbs shine, the dryer is tilted and cut hair lies on the floor; the
    /// furniture is the same in both variants.
    /// </summary>
    private static Item Salon(bool open) => new(3, 3, iso =>
    {
        var pink = Hex("FF9DB6");
        iso.Box(.1f, .1f, 2.8f, 2.8f, 0, .07f, White, round: .15f);
        iso.OnTop(.1f, .1f, .07f, 2.8f, () =>
        {
            for (var i = 0; i < 16; i++)
            {
                // Adding the row i / 4 shifts every other row by one square; without it the
                // colours would form stripes. Of the corners only 0 and 15 are coloured, so only
                // these are rounded to fit the floor.
                if ((i + i / 4) % 2 == 0)
                    iso.Rect(i % 4 * 70, i / 4 * 70, 70, 70, i is 0 or 15 ? 12 : 0, Pink.Opacity(.55f));
            }
        });
        iso.Box(.3f, .2f, 2.4f, .5f, .07f, .85f, pink, round: .08f);
        iso.Box(.25f, .15f, 2.5f, .6f, .9f, .08f, White, round: .06f);
        iso.Box(.45f, .2f, 2.1f, .14f, .98f, 2.3f, pink, round: .1f);
        iso.OnLeft(.45f, .34f, 3.28f, 2.1f, () =>
        {
            iso.Fill(Paths.Rect(26, 24, 158, 190, 70), Hex("EAFBFF"), Hex("A9DDF0"));
            iso.Fill(Paths.Poly(4, 60, 170, 120, 50, 142, 50, 82, 170), SKColors.White.Opacity(.5f));
        });
        for (var i = 0; i < 7; i++)
        {
            // Seven bulbs at steps of 30 degrees make an arc over the mirror, from x = .6 on the
            // left to 2.4 on the right, 3.13 high at the top.
            var angle = MathF.PI * i / 6;
            var bulb = iso.Point(1.5f - .9f * MathF.Cos(angle), .36f, 2.25f + .88f * MathF.Sin(angle));
            iso.Shape(Paths.Oval(bulb.X, bulb.Y, 5.4f, 5.4f), open ? Hex("FFE9A0") : White, .8f);
            if (open)
                iso.Shine(bulb.X, bulb.Y, 24, Sun, .8f);
        }
        foreach (var (x, color) in new[] { (.5f, Mint), (.78f, Sun), (2.45f, Lilac) })
        {
            iso.Drum(x, .55f, .1f, .98f, .3f, color);
            iso.Drum(x, .55f, .05f, 1.28f, .1f, White);
            iso.At((x, .55f, .98f), () => iso.KeepSnowOff(Paths.Rect(-8, -24, 16, 28, 4)));
        }
        iso.Drum(1.75f, 1.75f, .5f, .07f, .08f, Steel);
        iso.Drum(1.75f, 1.75f, .14f, .15f, .25f, Steel);
        // The chair's back and left arm lie behind the sitter and are drawn here; the right arm is
        // in Front, so it covers the animal's side.
        iso.Prism(Foot.Rect(1.05f, 1.05f, 1.4f, .34f, .17f), .4f, 1.1f, Coral, soft: .2f);
        iso.Prism(Foot.Rect(1.05f, 1.05f, .34f, 1.4f, .17f), .4f, .62f, Coral, soft: .2f);
        iso.Prism(Foot.Rect(1.1f, 1.1f, 1.35f, 1.35f, .3f), .36f, .3f, Hex("FFB3A6"), taper: .96f, soft: .3f);
        Trolley(iso, open);
        if (open)
        {
            // Tufts of three widths, from 5 to 7, just above the floor's height of .07.
            iso.Strew((1.7f, 1.9f, .08f), 74, 36, 11, i =>
                iso.Shape(Paths.Fluffy(Paths.Oval(0, 0, 5 + i % 3, 3.5f), 6, .4f), Hex("D79A5E"), .8f));
        }
    })
    {
        Seats = [Seat.Soft((1.85f, 1.9f, .68f))],
        Front = iso => iso.Prism(Foot.Rect(2.16f, 1.15f, .3f, 1.2f, .15f), .5f, .5f, Coral, soft: .2f),
    };

    /// <summary>For the dryer and the scissors.</summary>
    private static void Trolley(Iso iso, bool open) => iso.Facing((.62f, 2.45f, .08f), () =>
    {
        // The origin is on the floor and y grows downwards, so the tray at -48 is up on the stand.
        iso.Stroke(Steel, 4, 0, 0, 0, -38);
        iso.Shape(Paths.Oval(0, 0, 13, 6), Steel, 1);
        iso.Panel(-19, -48, 38, 12, 4, White, 1.2f);
        // In use the dryer tilts by 22 degrees and moves 4 units to the right; its base stays at
        // the tray's upper edge.
        iso.At(open ? -2 : -6, -49, open ? -22 : 0, 1.15f, () =>
        {
            iso.Shape(Paths.Rect(-2, -15, 7, 16, 3), Lilac.Shade(.2f), 1);
            iso.Shape(Paths.Poly(4, -12, -24, 12, -26, 14, -13, -12, -12), Lilac, 1.1f);
        });
        iso.Line(Paths.Oval(12, -50, 3.4f, 3.4f), Coral, 2.2f);
        iso.Stroke(Steel.Shade(.3f), 2.4f, 13, -54, 16, -66);
        iso.KeepSnowOff(Paths.Rect(-32, -84, 54, 50, 6));
    });
}
