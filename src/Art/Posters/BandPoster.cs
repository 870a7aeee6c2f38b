/*
 * Paints a theatre during a concert: the stage with its moon, the side walls with boxes, curtains,
 * a lit sign, and separate pieces for the crowd, a balcony and a ticket. Backdrop calls Hall,
 * Curtain and Marquee in that order, because the curtain overlaps the inner edge of the wall.
 * Hall, Curtain and Drape describe just the right side; a horizontal scale of -1 mirrors them to
 * the left. Crowd combines one body from Listener with a head method chosen from a list.
 */
using SkiaSharp;
using static Art.Tone;

namespace Art;

/// <summary>A concert in front of a paper moon.</summary>
public static class BandPoster
{
    public static readonly SKColor Plum = Hex("45194A");

    /// <summary>Where the nearer box of the theatre is, to each side.</summary>
    public const float BoxAt = 1180;

    /// <summary>
    /// Added to BoxAt, it gives the farther box in Hall, at 2140. What is to stand in a box should
    /// use both constants, so that it follows the arches when they move.
    /// </summary>
    public const float BoxDistance = 960;

    private static readonly SKColor Cloth = Hex("D63C58");

    public static void Backdrop(PosterPen pen)
    {
        pen.Sky(Plum, Hex("7B2468"), Hex("E0567A"));
        pen.Beams(0, -140, 20, Rose.Opacity(.14f));
        pen.Glow(0, -140, 620, Orange, .7f);
        // The marks have radii of 24, 42 and 60 in turn. Some reach past the moon's edge, so they
        // are painted inside the disc.
        pen.Disc(0, -140, 390, Sun.Light(.4f), () => PosterPen.Spread(
            new(-380, -520, 380, 100), 12, (x, y, i) => pen.Dot(x, y, 24 + i % 3 * 18, Sun.Shade(.1f).Opacity(.55f))));
        pen.Floor(200, Wood, DarkWood, Plum);
        // The joints are 90 apart at the back and 130 at the front, so the boards seem to come
        // nearer; the one at 0 stays upright.
        pen.Repeat(90, i => pen.Stroke(DarkWood.Opacity(.6f), 4, i * 90, 202, i * 130, 440));
        pen.Oval(0, 360, 330, 60, Cream.Opacity(.45f));
        // This second floor covers the stage from 440 down, and the edge of the stage, from 430 to
        // 466, then hides the seam.
        pen.Floor(440, Plum.Light(.08f), Plum);
        pen.Block(0, 430, 2 * pen.Reach + 60, 36, 0, DarkWood);
        pen.Beside(side => pen.At(0, 0, 0, side, 1, () => Hall(pen)));
        foreach (var side in Paths.Sides)
            pen.At(0, 0, 0, side, 1, () => Curtain(pen));
        Marquee(pen);
    }

    /// <summary>Listeners from behind, down to the lower edge of the tallest window; (0, 0) is at their chins.</summary>
    public static void Crowd(PosterPen pen)
    {
        // The order is from left to right. With seven heads, i - 3 runs from -3 to 3 and centres
        // the row; another count needs another middle.
        Action<PosterPen, SKColor>[] heads = [Rabbit, Cat, Dog, Bear, Cat, Mouse, Dog];
        for (var i = 0; i < heads.Length; i++)
        {
            var head = heads[i];
            pen.At((i - 3) * 172, i % 2 * 34, 0, 1, () =>
            {
                // The rose copy stands 7 higher and is covered by the dark one, so just a thin rim
                // of light remains. It can end at 300 because the dark body goes on to 680.
                pen.At(0, -7, 0, 1, () => Listener(pen, Rose, head, 300));
                Listener(pen, Hex("33123C").Light(i % 2 * .07f), head, 680);
            });
        }
    }

    /// <summary>The front of a box of the theatre; (0, 0) is the middle of its rail.</summary>
    public static void Balcony(PosterPen pen)
    {
        pen.Solid(Paths.Poly(40, -330, 10, 330, 10, 290, 200, 120, 260, -120, 260, -290, 200), Cream, () =>
        {
            for (var x = -270; x <= 270; x += 90)
                pen.Stroke(Sun.Shade(.15f), 8, x, 50, x * .92f, 190);
        });
        pen.At(0, 130, 0, 1, () => pen.Disc(0, 0, 62, Cloth));
        pen.At(0, 130, 0, .9f, () => Icons.Paw(pen, Cream));
        // Comes last, to cover the upper edge of the front and the place where the bars begin.
        pen.Block(0, -12, 720, 50, 25, Sun);
    }

    public static void Ticket(PosterPen pen) => pen.Ticket(Cream, Sun, Icons.Music);

    /// <summary>The body fades into the dark at the given height.</summary>
    private static void Listener(PosterPen pen, SKColor color, Action<PosterPen, SKColor> head, float foot)
    {
        // The foot must not be less than 300, or the outline would turn back on itself. It also
        // sets the length of the fade, as the colours run over the whole body.
        using var body = Paths.Mirror(0, -20, 44, -10, 72, 34, 88, 110, 108, 190, 118, 300, 118, foot, 0, foot);
        pen.Fill(body, color, Hex("260B2E"));
        head(pen, color);
    }

    /// <summary>
    /// The heads use one flat colour and are told apart by their ears. Their lower edges lie
    /// between 4 and 14, well below the -20 where Listener's body begins, so no gap opens at the
    /// neck.
    /// </summary>
    private static void Cat(PosterPen pen, SKColor color)
    {
        pen.Oval(0, -60, 82, 70, color);
        foreach (var side in Paths.Sides)
            pen.Flat(Paths.Poly(12, side * 14, -120, side * 72, -172, side * 80, -80), color);
    }

    private static void Rabbit(PosterPen pen, SKColor color)
    {
        pen.Oval(0, -56, 74, 66, color);
        foreach (var side in Paths.Sides)
            pen.At(side * 30, -110, side * 9, 1, () => pen.Oval(0, -56, 21, 74, color));
    }

    private static void Dog(PosterPen pen, SKColor color)
    {
        pen.Oval(0, -66, 76, 70, color);
        // The ears hang from their pivot, so they need the opposite sign of the rabbit's upright
        // ones to lean outwards too.
        foreach (var side in Paths.Sides)
            pen.At(side * 62, -112, side * -16, 1, () => pen.Oval(0, 50, 27, 70, color));
    }

    private static void Bear(PosterPen pen, SKColor color)
    {
        pen.Oval(0, -62, 92, 76, color);
        foreach (var side in Paths.Sides)
            pen.Dot(side * 66, -122, 30, color);
    }

    private static void Mouse(PosterPen pen, SKColor color)
    {
        pen.Oval(0, -44, 64, 56, color);
        foreach (var side in Paths.Sides)
            pen.Dot(side * 60, -104, 46, color);
    }

    private static void Curtain(PosterPen pen)
    {
        var curtain = Paths.Build(path =>
        {
            path.MoveTo(600, -1240);
            path.LineTo(180, -1240);
            path.CubicTo(220, -700, 380, -420, 520, -280);
            path.QuadTo(470, -20, 480, 206);
            path.LineTo(600, 206);
            path.Close();
        });
        pen.Solid(curtain, Cloth, () =>
        {
            for (var i = 0; i < 4; i++)
                pen.Stroke(Cloth.Shade(.4f), 14, 260 + i * 80, -1240, 350 + i * 60, -660, 530 + i * 14, -290, 510 + i * 24, 200);
        });
        // The tie sits where the curve of the outline ends, at (520, -280), and the folds draw
        // together.
        pen.Tube(Sun, 20, 512, -284, 580, -262);
    }

    /// <summary>The wall beside the stage on the right, with the arches of two boxes.</summary>
    private static void Hall(PosterPen pen)
    {
        pen.Block(1530, -1300, 1900, 1742, 0, Hex("6E2450"), () =>
        {
            for (var x = 620; x < 2420; x += 100)
                pen.Bar(x, -1300, 40, 1750, 0, Rose.Opacity(.07f));
        });
        foreach (var x in (float[])[BoxAt, BoxAt + BoxDistance])
        {
            // The radius is half the width, which makes the top a half circle. The inner arch is
            // 40 smaller at the sides and the top, and that leaves the frame.
            pen.Block(x, -560, 640, 760, 320, Sun.Shade(.1f));
            pen.Block(x, -520, 560, 720, 280, Plum, () =>
            {
                pen.Glow(x, -60, 330, Orange, .75f);
                foreach (var side in Paths.Sides)
                    pen.At(x, 0, 0, side, 1, () => Drape(pen));
            });
        }
        // The pillars keep clear of the arches, which take up 860 to 1500 and 1820 to 2460.
        foreach (var x in (float[])[740, 1620])
        {
            pen.Block(x, -1300, 90, 1700, 0, Sun.Shade(.1f), () => pen.Bar(x - 14, -1300, 14, 1700, 0, Cream.Opacity(.7f)));
            pen.Block(x, 360, 140, 70, 10, Sun.Shade(.2f));
            pen.Glow(x, -260, 210, Sun, .7f);
            pen.Disc(x, -260, 44, Cream);
        }
    }

    /// <summary>The right half of a box's curtain, tied to the wall; the arch cuts it.</summary>
    private static void Drape(PosterPen pen)
    {
        var drape = Paths.Build(path =>
        {
            // Starting at -6 lets the two halves overlap in the middle of the arch.
            path.MoveTo(-6, -540);
            path.CubicTo(40, -400, 130, -240, 222, -170);
            path.QuadTo(190, -40, 196, 220);
            path.LineTo(320, 220);
            path.LineTo(320, -540);
            path.Close();
        });
        pen.Solid(drape, Cloth, () =>
        {
            for (var i = 0; i < 3; i++)
                pen.Stroke(Cloth.Shade(.4f), 9, 70 + i * 70, -540, 130 + i * 50, -340, 236 + i * 18, -168, 222 + i * 26, 220);
        });
        pen.Tube(Sun, 15, 216, -172, 300, -158);
    }

    private static void Marquee(PosterPen pen)
    {
        pen.Block(0, -900, 900, 290, 60, Sun.Shade(.15f));
        pen.Block(0, -852, 804, 194, 24, Cream);
        for (var i = -6; i <= 6; i++)
        {
            // The bulbs run along the middle of the frame: -876 lies halfway between -900 and
            // -852, and -634 between -658 and -610. The 426 below follows the same rule.
            foreach (var y in (float[])[-876, -634])
                Bulb(pen, i * 66, y);
        }
        foreach (var side in Paths.Sides)
        {
            // Gives three bulbs, at -816, -755 and -694, between the two rows.
            for (var y = -816; y < -690; y += 61)
                Bulb(pen, side * 426, y);
        }
    }

    private static void Bulb(PosterPen pen, float x, float y)
    {
        pen.Glow(x, y, 36, White, .7f);
        pen.Dot(x, y, 12, White);
    }
}
