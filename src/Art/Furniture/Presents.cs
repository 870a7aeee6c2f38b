/*
 * Draws gift boxes in two passes around a possible guest: the main drawing paints the inside, and
 * Front paints the near walls with their pattern and ribbon. Red and Blue hold the boxes' measures
 * and colours and also supply the seats, so box and seat stay together. Christmas builds both bear
 * variants from one recipe, while the closed and the open Buddy share one seat list.
 */
using SkiaSharp;
using static Art.Tone;

namespace Art;

/// <summary>Gift boxes with a seat inside.</summary>
public static class Presents
{
    private static readonly SKColor BearFur = Hex("C98F5F");
    /// <summary>
    /// Static fields are set in the order they are written. Red and Blue must stay above the items,
    /// whose seats are computed from them at once, and Buddy above BuddyOpen, which takes over its
    /// seats.
    /// </summary>
    private static readonly OpenBox Red = new(.35f, .35f, 2, 2, 1, Hex("EE6A66"));
    private static readonly OpenBox Blue = new(.3f, .3f, 1.9f, 1.9f, 1, Hex("7FBDF0"));

    /// <summary>A teddy bear looks out of the box until an animal takes the seat.</summary>
    public static readonly Item WithBear = Christmas(taken: false);

    public static readonly Item WithGuest = Christmas(taken: true);

    /// <summary>A closed box with ears.</summary>
    public static readonly Item Buddy = new(3, 3, iso =>
    {
        // The ears are painted before the box, so that the box covers whatever of them it
        // overlaps. Their centre is the box's: .3 + .95 = 1.25.
        iso.At((1.25f, 1.25f, 1.3f), () =>
        {
            foreach (var side in Paths.Sides)
            {
                using var ear = Paths.Blob(18 * side, 4, 12 * side, -26, 26 * side, -46, 38 * side, -20, 36 * side, 2);
                iso.KeepSnowOff(ear);
                iso.Shape(ear, Hex("D59A63"), 1.2f);
            }
        });
        Gifts.Box(iso, .3f, .3f, 0, 1.9f, 1.25f, Blue.Color, Sun);
        iso.OnLeft(.3f, 2.2f, .95f, 1.9f, () => Bones(iso));
    })
    {
        Seats = [Blue.SeatAt(1.3f, 1.3f, hidden: -.3f)],
    };

    public static readonly Item BuddyOpen = new(3, 3, iso =>
    {
        // The lid leans behind the box and therefore comes before the inside.
        Lid(iso, Blue.Color.Light(.2f), Sun);
        Blue.DrawInside(iso, White);
    })
    {
        Litter = iso => Confetti(iso, 1.5f, 1.5f, 100),
        Seats = Buddy.Seats,
        Front = iso =>
        {
            // The right wall gets a darker ribbon to match its shading. The width of 190 is the
            // box's 1.9 cells.
            Blue.DrawFront(iso, () => Side(iso, 190, Sun, Bones), () => Side(iso, 190, Sun.Shade(.2f), Bones));
        },
    };

    /// <summary>A teddy bear that sits on (0, 0), 70 high.</summary>
    internal static void Bear(Pen pen)
    {
        // Limbs come first so that the body covers their inner ends; the head follows, and the bow
        // tie goes on last, over the neck.
        foreach (var side in Paths.Sides)
        {
            pen.Shape(Paths.Oval(19 * side, -7, 10, 9), BearFur, 1.2f);
            pen.Oval(20 * side, -6, 5.6f, 5.2f, Cream);
            pen.Shape(Paths.Oval(18 * side, -25, 7, 11), BearFur, 1.2f);
        }
        pen.Shape(Paths.Oval(0, -19, 18, 19), BearFur, 1.2f);
        pen.Oval(0, -16, 11, 12, Hex("E9C493"));
        BearHead(pen);
        pen.At(0, -24, 0, .42f, () => Icons.BowTie(pen, 2.4f));
    }

    /// <summary>Lies on the ground, so many pixels to each side.</summary>
    internal static void Confetti(Iso iso, float x, float y, float width)
    {
        SKColor[] colors = [Coral, Sun, Mint, Lilac, Sky];
        // Flatness shortens the spread in height, so the scatter looks like a circle on the
        // ground. Turn and colour follow from i, with the colours repeating after five pieces.
        iso.Strew((x, y, 0), width, width * Grid.Flatness, 32, i =>
            iso.At(0, 0, i * 50, 1, () => iso.Rect(-3.4f, -2, 6.8f, 4, 1, colors[i % colors.Length])));
    }

    private static void BearHead(Pen pen)
    {
        pen.KeepSnowOff(Paths.Oval(0, -56, 30, 24));
        foreach (var side in Paths.Sides)
        {
            pen.Shape(Paths.Oval(18 * side, -65, 9, 9), BearFur, 1.2f);
            pen.Oval(18 * side, -64, 5, 5, Pink);
        }
        pen.Shape(Paths.Oval(0, -50, 24, 21), BearFur, 1.2f);
        pen.Shape(Paths.Oval(0, -43, 11, 8.5f), Cream, .8f);
        pen.Fill(Paths.Blob(-4, -48, 4, -48, 0, -43), Night);
        foreach (var side in Paths.Sides)
        {
            pen.Oval(10 * side, -53, 2.6f, 3.2f, Night);
            pen.Oval(15 * side, -46, 4, 2.6f, Rose.Opacity(.6f));
        }
        pen.Stroke(Night, 1.5f, -4, -40, 0, -38, 4, -40);
    }

    private static Item Christmas(bool taken) => new(3, 3, iso =>
    {
        Red.DrawInside(iso, Hex("FFE9C7"));
        // The bear is drawn once in either variant: large in the box here while the seat is free,
        // or smaller beside the box in Front when it is taken.
        if (!taken)
            iso.At((1.45f, 1.45f, .12f), () => Bear(iso), scale: 1.3f);
    })
    {
        Seats = [Red.SeatAt(1.35f, 1.35f, hidden: -.4f)],
        Front = iso =>
        {
            Red.DrawFront(iso, () => Side(iso, 200, White, Snowflakes), () =>
                Side(iso, 200, White.Shade(.2f), Snowflakes));
            // Sits at the box's near corner, .35 + 2 = 2.35 both ways, and after the walls so that
            // they don't cover it.
            iso.At((2.35f, 2.35f, .78f), () => iso.At(0, 12, 0, .8f, () => Icons.Bow(iso, Hex("4FB27A"), 2)));
            if (!taken)
                return;
            iso.Cast(Foot.Circle(.8f, 2.72f, .25f).At(0));
            iso.At((.8f, 2.72f, 0), () => Bear(iso), scale: .95f);
        },
    };

    /// <summary>
    /// The ribbon follows the pattern and covers it. It is centred on the wall: for a width of 200
    /// it runs from 83 to 117.
    /// </summary>
    private static void Side(Pen pen, float width, SKColor ribbon, Action<Pen> pattern)
    {
        pattern(pen);
        pen.Rect(width / 2 - 17, 0, 34, 100, 0, ribbon);
    }

    private static void Snowflakes(Pen pen)
    {
        // The flakes keep to both sides of the ribbon's strip, which would hide them.
        foreach (var (x, y) in new[] { (32f, 30f), (58, 72), (146, 32), (172, 70) })
            pen.At(x, y, 0, .26f, () => Motifs.Snowflake(pen, White));
    }

    private static void Bones(Pen pen)
    {
        foreach (var (x, y, turn) in new[] { (35f, 28f, -20f), (50, 72, 25), (142, 30, 20), (160, 72, -25) })
            pen.At(x, y, turn, .42f, () => Statues.Bone(pen, White));
    }

    /// <summary>Leans on the box from behind.</summary>
    private static void Lid(Iso iso, SKColor color, SKColor ribbon)
    {
        // The lid is .16 thick, so its visible face lies at .1 + .16 = .26 and ends at .3 + 1.9 =
        // 2.2; its ribbon, from 79 to 111, is centred on the width of 190.
        iso.Box(.1f, .3f, .16f, 1.9f, .1f, 1.9f, color, round: .04f);
        iso.OnRight(.26f, 2.2f, 2, 1.9f, () => iso.Rect(79, 0, 32, 190, 0, ribbon));
    }
}
