/*
 * Paints a cruise ship on a small pond, in layers that a caller stacks and moves on its own: shore
 * and sign, deck, hull, water, and the smaller things around them. Apart from Backdrop, the pieces
 * draw around a local (0, 0). Deck and Hull both build on the rail of the ship and share Porthole.
 * Waves is made to be repeated sideways at Distance, so its crests and its bed must fit that
 * number. PaintShore covers the middle of the landscape and PaintWideShore the sides.
 */
using SkiaSharp;
using static Art.Tone;

namespace Art;

/// <summary>An ocean liner among the reeds of a very small pond.</summary>
public static class CruisePoster
{
    public static readonly SKColor Navy = Hex("27508F");

    /// <summary>Between the <see cref="Waves"/> that lie side by side in a wide window.</summary>
    public const float Distance = 1176;

    private static readonly SKColor Pond = Hex("3FB6D8");

    public static void Backdrop(PosterPen pen)
    {
        pen.Sky(Hex("6CC6F2"), Hex("BDEBFA"), Hex("FFF6DA"), Hex("FFF6DA"));
        pen.Glow(-380, -460, 300, White);
        pen.Landscape(150, PaintShore);
        pen.Beside(side => pen.Landscape(150, brush => PaintWideShore(brush, side)));
        // Starts at the landscape's own 150 and comes after it, so the water meets the foot of the
        // shore.
        pen.Floor(150, Water.Light(.3f), Pond, Navy);
        pen.Sprinkle(170, 460, 22, (x, y, i) => pen.Bar(x, y, 60 + i % 3 * 30, 8, 4, White.Opacity(.6f)));
        // The ribbons start at 380, behind the sign, which reaches 440 and is painted over them.
        // Their outer edge is notched from 548 back to 500.
        foreach (var side in Paths.Sides)
            pen.Solid(Paths.Poly(6, side * 380, -810, side * 548, -810, side * 500, -730, side * 548, -650, side * 380, -650), Red);
        pen.Block(0, -870, 880, 200, 16, Navy);
        pen.Border(0, -852, 844, 164, 8, White);
    }

    /// <summary>What stands on the deck behind the passenger; (0, 0) is the middle of the rail.</summary>
    public static void Deck(PosterPen pen)
    {
        // The funnel goes down to -190 and the cabin starts at -210, so its foot disappears behind
        // the cabin painted next.
        pen.Solid(Paths.Poly(12, 300, -190, 326, -500, 476, -500, 470, -190), Red, () =>
        {
            pen.Bar(390, -510, 240, 64, 0, Navy);
            pen.Bar(390, -390, 240, 50, 0, White);
        });
        pen.Block(390, -210, 500, 230, 30, White);
        pen.Block(390, -232, 540, 40, 20, Sun);
        foreach (var x in (float[])[290, 420])
            Porthole(pen, x, -104, 40);
    }

    /// <summary>Its stern lies beyond the edge of the sheet: the pond is too small for it.</summary>
    public static void Hull(PosterPen pen)
    {
        pen.Solid(Paths.Poly(36, -340, 10, 690, 10, 650, 340, -190, 340), Navy, () =>
        {
            pen.Bar(180, 10, 1200, 86, 0, White);
            pen.Bar(180, 226, 1200, 130, 0, Red);
        });
        // Covers the upper edge of the hull at 10 and is slightly longer than it at both ends.
        pen.Block(172, 0, 1050, 36, 18, Wood);
        foreach (var x in (float[])[-110, 20, 150])
            Porthole(pen, x, 160, 36);
        // The two coral bars cross inside the white ring and so become its four stripes.
        pen.At(350, 130, 20, 1, () => pen.Solid(Paths.Ring(0, 0, 92, 48), White, () =>
        {
            pen.Bar(0, -100, 56, 200, 0, Coral);
            pen.Bar(0, -28, 200, 56, 0, Coral);
        }));
    }

    /// <summary>The water in front of the ship, from its surface down.</summary>
    public static void Waves(PosterPen pen)
    {
        // Each row lies 70 lower than the one before and covers its lower part, with more navy for
        // depth. The white crest fades from 1 to .65 and .3; a fourth row would make its opacity
        // negative.
        for (var row = 0; row < 3; row++)
        {
            var y = row * 70f;
            // Even steps go up by 16 and odd ones down. The points run from -840 to 672 before the
            // row's shift, which is longer than Distance, so neighbours overlap.
            float[] crest = [.. Enumerable.Range(-10, 19).SelectMany(i => (float[])[i * 84f + row * 50, y + (i % 2 == 0 ? -16 : 16)])];
            pen.Flat(Brush.Below(800, crest), Pond.Mix(Navy, row * .3f));
            pen.At(0, -6, 0, 1, () => pen.Stroke(Navy, 9, crest));
            pen.Stroke(White.Opacity(1 - row * .35f), 10, crest);
        }
        // Shafts of light that lean to the left and widen on their way down: a width of 90 at the
        // top becomes 207 at the bottom.
        foreach (var (x, width) in new[] { (-420f, 90f), (-170, 50), (130, 110), (430, 60) })
            pen.Soft(Paths.Poly(0, x, 154, x + width, 154, x - 40 + width * 1.3f, 620, x - 130, 620), White.Opacity(.12f), 7);

        // The bed joins that of the next picture, which is Distance away.
        float[] bed = [.. Enumerable.Range(-9, 19).SelectMany(i => (float[])[i * Distance / 16, 506 + 16 * MathF.Sin(i * MathF.PI / 4)])];
        // The sine repeats after eight steps and Distance is sixteen, so the bed has the same
        // height, 506, at -588 and 588. One more step at each end makes neighbours overlap.
        pen.Flat(Brush.Below(800, bed), Sand.Mix(Navy, .22f));
        foreach (var (x, height) in new[] { (-540f, 190f), (-500, 250), (-466, 150), (-240, 110), (250, 120), (470, 210), (506, 140) })
        {
            // The weeds start at 560, below the surface of the sand, and bend to and fro while
            // they narrow from 30 to 6. Those above 180 get more navy.
            pen.Flat(Brush.Tapered(30, 6, x, 560, x + 16, 560 - height * .4f, x - 12, 560 - height * .75f, x + 8, 560 - height),
                Leaf.Mix(Navy, height > 180 ? .6f : .45f));
        }
    }

    /// <summary>Small fish below the surface, with their bubbles. They swim to the left.</summary>
    public static void Shoal(PosterPen pen)
    {
        foreach (var (x, y, size, color) in new[] { (-120f, 10f, 1f, Orange), (10, -46, .75f, Sun), (60, 42, .85f, Coral) })
        {
            pen.At(x, y, 0, size, () =>
            {
                var scales = color.Mix(Navy, .2f);
                // The tail comes before the body, which covers its pointed front.
                pen.Flat(Paths.Poly(6, 36, 0, 74, -28, 66, 0, 74, 28), scales.Shade(.15f));
                pen.Flat(Paths.Blob(-50, 2, -16, -25, 26, -14, 44, 0, 26, 15, -16, 25), scales);
                pen.Flat(Paths.Blob(-2, 2, 18, -5, 14, 12), scales.Shade(.15f));
                pen.Dot(-26, -5, 5, Ink);
            });
        }
        // The bubbles rise just in front of the first fish, whose mouth is at -170.
        foreach (var (x, y, radius) in new[] { (-186f, -24f, 9f), (-172, -54, 6), (-190, -78, 11) })
            pen.Line(Paths.Oval(x, y, radius, radius), White.Opacity(.6f), 3);
    }

    /// <summary>A floating board for the words; (0, 0) is their middle.</summary>
    public static void Board(PosterPen pen)
    {
        pen.Soft(Paths.Oval(0, 112, 440, 40), Navy.Shade(.3f).Opacity(.6f), 10);
        // The posts are painted before the board and show just above and below it, by 20 and 10.
        foreach (var side in Paths.Sides)
            pen.Block(side * 290, -132, 70, 254, 14, DarkWood);
        pen.Block(0, -112, 820, 224, 24, Wood.Light(.35f), () =>
        {
            foreach (var y in (float[])[-100, 102])
                pen.Stroke(Wood.Opacity(.5f), 4, -400, y, -150, y - 7, 180, y + 3, 400, y - 5);
            pen.Rect(-368, -92, 736, 186, 18, Cream.Opacity(.5f));
        });
        foreach (var x in (float[])[-386, 386])
        {
            foreach (var y in (float[])[-60, 60])
                pen.Dot(x, y, 8, DarkWood);
        }
        foreach (var side in Paths.Sides)
            pen.Stroke(White, 10, side * 250, 128, side * 330, 120, side * 420, 96, side * 452, 60);
    }

    /// <summary>Grows from (0, 0).</summary>
    public static void Reeds(PosterPen pen)
    {
        pen.Solid(Paths.Blob(0, 0, 30, -160, 96, -300, 56, -150, 30, 0), Leaf);
        pen.Solid(Paths.Blob(-10, 0, -50, -200, -60, -380, -14, -200, 16, 0), Pine);
        pen.Tube(Leaf, 10, 6, 0, 8, -280, 22, -520);
        pen.Tube(Choco, 44, 12, -370, 19, -470);
        // Comes after the leaves and stems to hide where they begin.
        pen.Solid(Paths.Oval(20, 6, 110, 28), Leaf);
        pen.At(70, -18, 0, .9f, () => Icons.Flower(pen));
    }

    /// <summary>Water lilies around (0, 0).</summary>
    public static void Lilies(PosterPen pen)
    {
        foreach (var (x, y, size) in new[] { (-190f, -40f, .8f), (150, -60, .7f), (-20, 20, 1), (260, 40, .85f) })
        {
            pen.At(x, y, 0, size, () =>
            {
                pen.Soft(Paths.Oval(6, 16, 118, 30), Navy.Shade(.4f).Opacity(.5f), 6);
                // The wedge reaches to 130, past the leaf's 112, so that the cut goes through the
                // rim.
                using var notch = Paths.Poly(0, 0, 0, 130, -30, 130, 6);
                pen.Solid(Paths.Oval(0, 0, 112, 30).Op(notch, SKPathOp.Difference), Leaf);
                // Gives flowers to the leaves of size 1 and .85; the one of exactly .8 stays bare.
                if (size > .8f)
                    pen.At(-16, -22, 0, .8f, () => Icons.Flower(pen));
            });
        }
    }

    /// <summary>The rod, its line and the float; (0, 0) is the angler's place on the rail.</summary>
    public static void Rod(PosterPen pen)
    {
        // Runs from the tip of the rod to 226, inside the float, whose top at 212 is painted over
        // the end of the line.
        pen.Stroke(Navy.Shade(.3f), 4, -396, -286, -408, -60, -402, 226);
        pen.Tube(Wood, 11, -20, -66, -120, -134, -270, -240, -396, -286);
        pen.Disc(-86, -108, 17, Steel);
        pen.Line(Paths.Oval(-402, 254, 62, 15), White, 7);
        pen.Solid(Paths.Oval(-402, 238, 22, 26), White, () => pen.Bar(-402, 200, 60, 38, 0, Red));
        // The front of the ripple crosses the float again, which makes it sit in the ring and not
        // before it.
        pen.Line(Paths.Curve(false, -440, 262, -402, 270, -364, 262), White, 7);
    }

    public static void Smoke(PosterPen pen) => pen.Landscape(20, brush => brush.Cloud(0, 0, 92, 3));

    /// <summary>It leaps to the left.</summary>
    public static void Fish(PosterPen pen)
    {
        var fin = Coral.Light(.1f);
        // Tail and back fin come before the body, which hides their roots; the side fin follows
        // later and lies on top.
        pen.Solid(Paths.Poly(12, 66, -6, 132, -62, 112, 0, 128, 58, 66, 12), fin, () =>
        {
            pen.Stroke(fin.Shade(.3f), 4, 84, -8, 118, -36);
            pen.Stroke(fin.Shade(.3f), 4, 84, 10, 114, 34);
        });
        pen.Solid(Paths.Poly(12, -30, -40, 14, -84, 50, -26), fin);
        pen.Solid(Paths.Blob(-98, 2, -62, -36, 0, -50, 52, -26, 82, 0, 52, 24, 0, 44, -62, 34), Orange, () =>
        {
            pen.Flat(Paths.Blob(-110, 16, -40, 14, 40, 16, 90, 4, 60, 60, -60, 60), Cream);
            foreach (var (x, y) in new[] { (4f, -20f), (32, -14), (18, 2), (46, 2) })
                pen.Line(Paths.Curve(false, x - 6, y - 10, x + 5, y, x - 6, y + 10), Orange.Shade(.35f), 4);
        });
        pen.Solid(Paths.Poly(8, -18, 12, 22, 48, 20, 8), fin);
        pen.Stroke(Orange.Line(), 5, -34, -24, -25, 0, -34, 24);
        pen.Dot(-62, -10, 13, White);
        // The pupil is 3 left of the white's centre, so the fish looks where it leaps.
        pen.Dot(-65, -10, 8, Ink);
        pen.Stroke(Orange.Line(), 5, -92, 10, -80, 16, -70, 12);
    }

    /// <summary>The place where the fish breaks the surface.</summary>
    public static void Splash(PosterPen pen)
    {
        pen.Foam(0, 4, 70, 20, 34);
        pen.Drops(.9f);
    }

    private static void PaintWideShore(Brush brush, int side)
    {
        brush.Cloud(side * 700, -340, 230, side < 0 ? 1 : 0);
        brush.Cloud(side * 1140, -440, 200, 3);
        brush.Tree(side * 540, -26, 230, Ramp.Summer, Ramp.Bark);
        brush.Tree(side * 800, -22, 310, side < 0 ? Ramp.Spring : Ramp.Blossom, Ramp.Bark);
        brush.Tree(side * 1180, -26, 260, Ramp.Summer, Ramp.Bark);
        brush.Tree(side * 1500, -20, 320, Ramp.Blossom, Ramp.Bark);
        // The remainder varies the size: 1060 gives 24, the other places 36.
        foreach (var x in (float[])[450, 650, 930, 1060, 1330])
            brush.Bush(side * x, -6, 24 + x % 4 * 6, Ramp.Summer, White, Pink);
    }

    private static void PaintShore(Brush brush)
    {
        var haze = Hex("E2F4F0");
        brush.Cloud(-282, -418, 180, 0);
        brush.Mountain(-40, -66, 330, 330, new("7FA0DC", "A9C4EE", "D3E2F8"), haze, White);
        brush.Mountain(250, -66, 240, 150, new("8FAEE2", "B5CDF0", "D3E2F8"), haze);
        brush.Treeline(-62, Ramp.Summer, haze);
        brush.Lawn(-60, Ramp.Lawn);
        brush.Tree(-330, -26, 250, Ramp.Blossom, Ramp.Bark);
        brush.Tree(372, -26, 290, Ramp.Spring, Ramp.Bark);
        brush.Bush(-226, -12, 34, Ramp.Summer, White);
        brush.Bush(-140, -6, 22, Ramp.Spring, Pink);
    }

    /// <summary>
    /// The parts are shares of the radius: at 40 the glass is 27.2 and leaves a rim of 12.8, with
    /// the highlight at the upper left.
    /// </summary>
    private static void Porthole(PosterPen pen, float x, float y, float radius)
    {
        pen.Disc(x, y, radius, Sun);
        pen.Dot(x, y, radius * .68f, Sky);
        pen.Dot(x - radius * .2f, y - radius * .22f, radius * .2f, White);
    }
}
