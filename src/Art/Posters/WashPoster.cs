/*
 * Paints a bathroom scene as separate layers that a caller stacks and places: Backdrop covers the
 * wall, the floor and the furniture at the sides, while Bottle, Tub, Splash, Duck and Bubble draw
 * around their own (0, 0). Within a method, order is depth, since later shapes cover earlier ones.
 * Backdrop hands the larger furnishings to Basin, Shelf and Shower. Cap differs from these: it is
 * a costume whose Hat points at PaintCap, so the hat is painted when the costume calls it.
 */
using SkiaSharp;
using static Art.Tone;

namespace Art;

/// <summary>A bubble bath beside its bottle of shampoo.</summary>
public static class WashPoster
{
    public static readonly SKColor Tile = Hex("FFC9D6");
    public static readonly SKColor Deep = Hex("2F6FB5");

    /// <summary>Keeps the ears of the dog dry.</summary>
    public static readonly Costume Cap = new("ShowerCap") { Hat = PaintCap };

    public static void Backdrop(PosterPen pen)
    {
        pen.Sky(White, White);
        for (var row = 0; row < 14; row++)
        {
            // A copy for each pass, as a lambda that captured row itself would share the one loop
            // variable and see its later values.
            var odd = row;
            var y = -1300 + row * 140;
            // Tiles of 132 at a pitch of 140 leave joints of 8, through which the white sky shows.
            // The sum of row and column picks the shade, and comparing with 0 also holds for a
            // negative column, where the remainder can be -1.
            pen.Repeat(140, column => pen.Bar(column * 140, y, 132, 132, 14, (odd + column) % 2 == 0 ? Tile : Tile.Light(.4f)));
        }
        pen.Glow(0, -100, 600, White, .7f);
        pen.Floor(640, Hex("8FDDE8"), Hex("5BB7DA"));
        // The joints fan out from x = 0 for perspective: they start at the 140 pitch of the wall
        // tiles and end at 260, so joint 2 runs from x = 280 to 520.
        pen.Repeat(140, i => pen.Stroke(White.Opacity(.6f), 5, i * 140, 644, i * 260, 1230));
        // The gaps grow towards the viewer: 90, 130, then 180.
        foreach (var y in (float[])[700, 790, 920, 1100])
            pen.Strip(y, 5, White.Opacity(.6f));
        pen.Strip(616, 30, White);
        pen.Beside(side =>
        {
            if (side < 0)
                Basin(pen, -1180);
            else
                Shelf(pen, 1180);
        });
        pen.Shadow(0, 770, 480, 30);
        Shower(pen);
        pen.Foam(0, -740, 430, 125, 130);
        PosterPen.Spread(new(-540, -1150, 540, -420), 9, (x, y, i) => pen.Bubble(x, y, 16 + i % 3 * 12));
        // Paw prints go up the picture, 56 a step, swinging between x = -500 and -450 and
        // shrinking from .5 to .38 as they get farther away.
        for (var i = 0; i < 4; i++)
            pen.At(-500 + i % 2 * 50, 900 - i * 56, 20, .5f - i * .04f, () => Icons.Paw(pen, Choco));
    }

    /// <summary>What stands behind the dog; (0, 0) is the middle of the tub's rim.</summary>
    public static void Bottle(PosterPen pen)
    {
        pen.At(345, 20, 5, 1, () =>
        {
            pen.Tube(White, 30, 0, -500, 0, -590);
            pen.Solid(Paths.Poly(16, -120, -600, -100, -636, 50, -636, 50, -590, -90, -590, -100, -570), Sun);
            pen.Block(0, -540, 110, 70, 14, Sun);
            pen.Block(0, -480, 260, 500, 84, Blue, () => pen.Bar(-98, -420, 18, 300, 9, White.Opacity(.5f)));
            pen.Solid(Paths.Petals(8, -270, 100, 12, .14f), White);
            pen.At(8, -270, 0, 1.15f, () => Icons.Paw(pen, Rose));
        });
        // Outside the tilted frame, so the foam stays level, and last, so it lies over the foot of
        // the bottle.
        pen.Foam(-60, -10, 390, 90, 100);
    }

    public static void Tub(PosterPen pen)
    {
        foreach (var side in Paths.Sides)
            pen.Solid(Paths.Blob(side * 270, 390, side * 370, 370, side * 372, 450, side * 408, 496, side * 330, 500), Sun);
        // The intersection cuts the body off straight at y = 30, which removes most of the wide
        // rounding at the top but keeps it at the bottom. The white rim comes next and hides the
        // cut.
        pen.Solid(Paths.Poly(190, -510, -150, 510, -150, 450, 440, -450, 440).Op(Paths.Rect(-600, 30, 1200, 500, 0), SKPathOp.Intersect), Mint);
        pen.Block(0, 0, 1060, 70, 35, White);
        pen.Foam(-414, 16, 92, 52, 62);
        pen.Foam(330, 22, 150, 46, 64);
    }

    /// <summary>What the shower leaves on the cap, which is at (0, 0).</summary>
    public static void Splash(PosterPen pen) => pen.Drops();

    public static void Duck(PosterPen pen)
    {
        // Body, beak, head: the head's disc reaches x = 70 and covers the inner end of the beak,
        // which starts at 50.
        pen.Solid(Paths.Blob(-80, -84, -40, -64, 40, -70, 70, -30, 40, 4, -50, 0), Sun);
        pen.Solid(Paths.Oval(76, -92, 26, 13), Orange);
        pen.Disc(28, -102, 42, Sun);
        pen.Dot(42, -110, 7, Ink);
        pen.Stroke(Sun.Line(), 5, -40, -40, -12, -22, 16, -38);
    }

    public static void Bubble(PosterPen pen) => pen.Bubble(0, 0, 56);

    private static void PaintCap(Pen pen)
    {
        // The puff is filled first, then dots and pleats are clipped to it, and the frill goes on
        // last to hide the lower ends of the pleats.
        using var puff = Paths.Blob(-30, 0, -45, -16, -38, -36, -16, -47, 10, -48, 34, -38, 45, -18, 30, 0);
        pen.Shape(puff, Sky, depth: .8f);
        pen.Inside(puff, () =>
        {
            foreach (var (x, y) in new[] { (-30f, -20f), (-14, -36), (-6, -16), (12, -32), (20, -14), (34, -26) })
                pen.Oval(x, y, 4, 4, White);
            for (var x = -26; x <= 26; x += 9)
                pen.Stroke(Sky.Shade(.45f), 1.3f, x, 0, x * 1.12f, -5, x * 1.2f, -9);
        });
        using var frill = Paths.Fluffy(Paths.Blob(-35, 1, -18, -4, 0, -5, 18, -4, 35, 1, 18, 5, 0, 4, -18, 5), 8, .34f);
        pen.Shape(frill, White, Costume.LineWidth);
        pen.Stroke(Rose, 2.6f, -31, 1, -16, -.5f, 0, -1, 16, -.5f, 31, 1);
    }

    /// <summary>A round mirror over a wash basin.</summary>
    private static void Basin(PosterPen pen, float x)
    {
        pen.Disc(x, -250, 250, Sun);
        pen.Disc(x, -250, 214, Water.Light(.4f), () =>
        {
            // The slanted reflections run from y = -500 to 0, past the glass on both ends, which
            // spans only -464 to -36.
            foreach (var shift in (float[])[-130, 10, 70])
                pen.Flat(Paths.Poly(0, x + shift, -500, x + shift + 60, -500, x + shift - 140, 0, x + shift - 200, 0), White.Opacity(.5f));
        });
        pen.Shadow(x, 790, 190, 20);
        pen.Solid(Paths.Poly(24, x - 80, 330, x + 80, 330, x + 110, 790, x - 110, 790), White);
        // The tap's foot at y = 170 must be painted before the bowl and its rim, which cover it.
        pen.Tube(Sun, 24, x, 170, x, 70, x + 20, 40, x + 70, 40, x + 80, 90);
        pen.Solid(Paths.Poly(60, x - 350, 170, x + 350, 170, x + 260, 390, x - 260, 390), Mint.Light(.3f));
        pen.Block(x, 150, 760, 56, 28, White);
        pen.At(x - 210, 154, 0, .9f, () => Duck(pen));
        pen.Block(x + 230, 70, 130, 84, 30, Rose);
    }

    /// <summary>Towels for those who wait.</summary>
    private static void Shelf(PosterPen pen, float x)
    {
        SKColor[] colors = [Mint, Rose, Sun, Blue, Lilac, Coral];
        foreach (var top in (float[])[-420, -110])
        {
            for (var i = 0; i < 6; i++)
            {
                var (column, row) = (i % 3, i / 3);
                // Tops of -420 and -110 give offsets 4 and 1, so the upper board takes the even
                // colours and the lower one the odd. Stepping by 2 modulo 6 repeats after three
                // towels, hence both rows of a column match.
                pen.Block(x - 230 + column * 230, top - 76 - row * 72, 200, 76, 34, colors[(i * 2 + (int)-top / 100) % 6]);
            }
            pen.Block(x, top, 780, 44, 14, Wood);
            foreach (var side in Paths.Sides)
                pen.Block(x + side * 290, top + 44, 30, 60, 10, DarkWood.Light(.2f));
        }
        pen.Tube(Sun, 18, x - 330, 110, x + 330, 110);
        pen.Block(x - 60, 104, 330, 360, 20, White, () =>
        {
            pen.Bar(x - 60, 380, 330, 22, 0, Blue);
            pen.Bar(x - 60, 414, 330, 10, 0, Blue);
        });
        pen.At(x - 60, 260, 0, 1.4f, () => Icons.Paw(pen, Rose));
    }

    private static void Shower(PosterPen pen)
    {
        pen.Tube(Sun, 26, -478, 300, -478, -100, -478, -440, -440, -550, -340, -570, -280, -520);
        pen.At(-262, -496, -28, 1, () =>
        {
            // Odd jets start 34 lower, half of the 68 between drops, so neighbours are staggered.
            // The factor of i grows with y, which spreads the jets as they fall. The shower head
            // is painted afterwards and covers their origin.
            for (var i = -3; i <= 3; i++)
            {
                for (var y = 70 + Math.Abs(i) % 2 * 34; y < 230; y += 68)
                    pen.Stroke(Sky, 10, i * (20 + y * .07f), y, i * (22 + y * .07f), y + 30);
            }
            pen.Solid(Paths.Poly(30, -30, -44, 30, -44, 100, 44, -100, 44), Sun);
            pen.Block(0, 26, 190, 26, 13, White);
        });
    }
}
