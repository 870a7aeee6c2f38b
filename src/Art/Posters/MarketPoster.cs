/*
 * Paints a night market. Backdrop sets up the sky, paving, neighbouring stalls and the first stall
 * without its counter, which Counter paints as a separate layer, so that something can stand
 * between the two. Frame builds each stall in the same coordinates, and only the surrounding At
 * makes a neighbour smaller. Goods receives its ware as an Action of Pen, which is why Apple here
 * and Bunch in FarmPoster take a Pen and not a PosterPen. The street and the neighbours appear on
 * a wide sheet only.
 */
using SkiaSharp;
using static Art.Tone;

namespace Art;

/// <summary>A stall at night whose wares were found nearby.</summary>
public static class MarketPoster
{
    public static readonly SKColor Midnight = Hex("262556");

    /// <summary>Where the other stalls stand, and their size as a share of the first.</summary>
    public const float NeighbourAt = 1200;

    public const float NeighbourSize = .84f;

    public static void Backdrop(PosterPen pen)
    {
        pen.Sky(Hex("191B45"), Hex("3A2F72"), Hex("7A4585"));
        pen.Stars(new(-560, -1200, 560, -760), 30);
        pen.Beside(side => PaintStreet(pen, side));
        pen.Floor(740, Hex("56407A"), Hex("33285C"));
        // Odd rows shift by 75, half the spacing of 150, so that the stones are laid like bricks.
        for (var row = 0; row < 9; row++)
            pen.Repeat(150, i => pen.Bar(i * 150 + row % 2 * 75, 792 + row * 46, 112, 26, 12, Lilac.Opacity(.14f)));
        // The offset keeps the feet on the ground at 780 despite the scale: 780 * .84 is 655.2,
        // and 780 * .16 adds the missing 124.8. Another size works as well, as long as both use
        // NeighbourSize.
        pen.Beside(side => pen.At(side * NeighbourAt, 780 * (1 - NeighbourSize), 0, NeighbourSize, () =>
        {
            Frame(pen, side < 0 ? Mint : Lilac);
            Goods(pen, side < 0 ? Apple : FarmPoster.Bunch);
        }));
        // Joins the same point on two posts: (478, -738) becomes about (798, -495) in the
        // neighbour's scale and place. If NeighbourAt or NeighbourSize changes, the last pair must
        // follow. The first stall is painted next and covers the near end.
        pen.Beside(side => pen.Tube(Sand, 5, side * 478, -738, side * 560, -640, side * 665, -562, side * 798, -496));
        Frame(pen, Red);
        // These struts bridge the gap between the sign, whose lower edge is near -700, and the
        // awning, which starts at -680. The sign is painted later and hides their upper part.
        foreach (var side in Paths.Sides)
            pen.Block(side * 300, -740, 30, 80, 4, DarkWood);
        pen.At(0, -810, -2, 1, () =>
        {
            pen.Block(0, -110, 880, 220, 30, Hex("33265E"));
            pen.Border(0, -90, 840, 180, 20, Mint.Opacity(.3f), 22);
            // The narrow bright line over the wide faint one looks like a neon tube with its glow.
            pen.Border(0, -90, 840, 180, 20, Mint.Light(.5f), 7);
        });
    }

    /// <summary>The back wall, posts, lights and awning of a stall.</summary>
    private static void Frame(PosterPen pen, SKColor cloth)
    {
        // Boards and glow are passed as the pattern, which Solid paints before the outline. The
        // posts follow and cover the wall's side edges.
        pen.Block(0, -520, 940, 900, 0, Hex("6B3350"), () =>
        {
            for (var x = -470; x < 470; x += 118)
                pen.Bar(x, -520, 5, 900, 0, Midnight.Opacity(.35f));
            pen.Glow(0, -40, 620, Orange, .95f);
        });
        foreach (var side in Paths.Sides)
            pen.Block(side * 478, -760, 46, 1540, 8, DarkWood);
        // Must come before the awning, whose flaps reach down to -440 and hide the ends of the
        // cord at -450.
        Lights(pen);
        Awning(pen, cloth);
    }

    /// <summary>The counter of a neighbour, with his wares in boxes.</summary>
    private static void Goods(PosterPen pen, Action<Pen> ware)
    {
        pen.Shadow(0, 780, 540, 24, .5f);
        pen.Block(0, 290, 1000, 490, 10, Wood.Shade(.25f), () =>
        {
            for (var x = -500; x < 500; x += 125)
                pen.Bar(x, 290, 5, 490, 0, DarkWood.Shade(.4f));
        });
        pen.Block(0, 260, 1070, 56, 16, Wood);
        foreach (var x in (float[])[-250, 250])
        {
            // Eight wares in two rows of four: i / 4 is whole-number division, so the second row
            // lies 20 to the right and 44 lower. The turn looks random but is the same each time,
            // from -15 upwards: -15, 2, -11, 6 for the first four. The box follows, to cover the
            // lower part of the pile.
            for (var i = 0; i < 8; i++)
                pen.At(x - 150 + i % 4 * 100 + i / 4 * 20, 440 + i / 4 * 44, i * 47 % 30 - 15, 1.15f, () => ware(pen));
            pen.Block(x, 500, 430, 170, 14, Wood.Light(.25f), () => pen.Bar(x, 580, 430, 6, 0, DarkWood.Opacity(.5f)));
        }
    }

    /// <summary>The town behind the market, with a few windows lit.</summary>
    private static void PaintStreet(PosterPen pen, int side)
    {
        // The rectangle is written out for each side, since multiplying by -1 would swap its left
        // and right edges.
        pen.Stars(new(side < 0 ? -2400 : 560, -1000, side < 0 ? -560 : 2400, -420), 60);
        var town = Hex("4B4290");
        for (var i = 0; i < 8; i++)
        {
            var x = side * (620 + i * 250);
            // The remainder is taken before the subtraction, so the heights vary without a random
            // source: -300, -383, -466, -379 for the first four houses. The walls end at 760,
            // below the floor's top at 740, so no gap shows.
            var top = -300f - i * 83 % 170;
            pen.Bar(x, top, 248, 760 - top, 0, town.Light(i % 2 * .1f));
            pen.Flat(Paths.Poly(6, x - 140, top + 8, x, top - 126, x + 140, top + 8), town.Shade(.4f));
            for (var pane = 0; pane < 14; pane++)
            {
                var (paneX, paneY) = (x - 56 + pane % 2 * 112, top + 50 + pane / 2 * 140);
                // Lights every fourth pane, starting elsewhere on each house and side: in the
                // first house on the right these are 3, 7 and 11, on the left 1, 5, 9 and 13. A
                // negative remainder does no harm, as only 0 counts.
                var isLit = (pane * 5 + i * 3 + side) % 4 == 0;
                if (isLit)
                    pen.Glow(paneX, paneY + 35, 90, Sun, .5f);
                pen.Bar(paneX, paneY, 50, 74, 22, isLit ? Sun : town.Shade(.3f));
            }
        }
    }

    /// <summary>(0, 0) is the middle of its upper edge.</summary>
    public static void Counter(PosterPen pen)
    {
        pen.Shadow(0, 520, 540, 24, .5f);
        pen.Block(0, 30, 1000, 490, 10, Wood.Shade(.25f), () =>
        {
            for (var x = -500; x < 500; x += 125)
                pen.Bar(x, 30, 5, 490, 0, DarkWood.Shade(.4f));
        });
        pen.Block(0, 0, 1070, 56, 16, Wood);
        for (var i = -4; i <= 4; i++)
        {
            // Multiples of 3 win, then even numbers. From -4 to 4 this gives Mint, Sun, Mint,
            // Rose, Sun, Rose, Mint, Sun, Mint: symmetrical, with no colour next to itself.
            var color = (i % 3, i % 2) switch { (0, _) => Sun, (_, 0) => Mint, _ => Rose };
            pen.Solid(Paths.Poly(8, i * 108 - 48, 58, i * 108 + 48, 58, i * 108, 150), color);
        }
        pen.Block(0, 196, 880, 280, 20, Wood.Light(.2f));
        pen.Block(0, 218, 836, 236, 10, Hex("2F4A4E"));
        pen.At(-400, 0, 0, 1, () => Boot(pen));
        pen.At(400, 0, 0, 1, () => Bin(pen));
    }

    /// <summary>One of its wares, as large as an icon.</summary>
    public static void Apple(Pen pen)
    {
        pen.Stroke(Choco, 7, 0, -26, 3, -38, 10, -46);
        pen.Shape(Paths.Blob(6, -32, 20, -48, 42, -44, 26, -30), Leaf, 3);
        pen.Shape(Paths.Mirror(0, -24, 24, -34, 44, -12, 36, 26, 14, 42, 0, 38), Red, 3);
        pen.Stroke(White.Opacity(.85f), 7, -29, -4, -26, -16, -18, -21);
    }

    /// <summary>Hangs from (0, 0).</summary>
    public static void Lantern(PosterPen pen)
    {
        pen.Glow(0, 150, 170, Sun, .7f);
        pen.Stroke(Ink, 6, 0, 0, 0, 80);
        pen.Tube(Sun, 10, 0, 230, 0, 280);
        // The red body covers the middle of this block and leaves 15 showing above and below as
        // caps.
        pen.Block(0, 70, 60, 166, 8, Sun);
        pen.Solid(Paths.Oval(0, 153, 80, 68), Red, () =>
        {
            pen.Glow(0, 153, 80, Sun);
            foreach (var x in (float[])[-50, -18, 18, 50])
                pen.Stroke(Red.Shade(.2f), 4, x * .4f, 85, x, 153, x * .4f, 221);
        });
    }

    private static void Lights(PosterPen pen)
    {
        SKColor[] colors = [Sun, Mint, Pink, Sky];
        using var cord = Paths.Curve(false, -330, -450, -170, -385, 0, -368, 170, -385, 330, -450);
        pen.Line(cord, Midnight, 6);
        Brush.Along(cord, 78, (x, y, share) =>
        {
            // The remainder keeps the index within the colours: a share of .3 gives 3, which is
            // Sky, and .6 gives 5, which wraps round to Mint.
            var color = colors[(int)MathF.Round(share * 9) % colors.Length];
            pen.Glow(x, y + 22, 62, color, .8f);
            pen.Solid(Paths.Oval(x, y + 22, 16, 21), color.Light(.5f));
        });
    }

    private static void Awning(PosterPen pen, SKColor cloth)
    {
        // The flaps come first, so that the cloth, which ends at -520, hides their upper 50.
        for (var i = -4; i <= 4; i++)
            pen.Block(i * 120, -570, 120, 130, 58, (i % 2 == 0 ? cloth : Cream).Shade(.12f));
        for (var i = -4; i <= 4; i++)
        {
            var color = i % 2 == 0 ? cloth : Cream;
            // Each strip widens from 102 to 120, which makes the awning slope towards the viewer.
            // Below, it matches the width of its flap.
            pen.Solid(Paths.Poly(2, i * 102 - 51, -680, i * 102 + 51, -680, i * 120 + 60, -520, i * 120 - 60, -520), color);
        }
    }

    private static void Boot(PosterPen pen)
    {
        pen.Tube(Leaf, 8, -30, -170, -40, -220, -30, -250);
        pen.At(-30, -262, 0, 1, () => Icons.Flower(pen));
        // Covers the lower end of the stem, so the flower seems to grow out of the boot.
        pen.Solid(Paths.Poly(24, -84, -180, 20, -180, 20, -90, 104, -66, 104, -8, -84, -8), Sun);
        pen.Block(-32, -190, 120, 34, 12, Orange);
        pen.Block(10, -24, 198, 24, 10, Choco);
    }

    private static void Bin(PosterPen pen)
    {
        pen.Tube(White, 9, 0, -150, 20, -260);
        for (var i = 0; i < 3; i++)
            pen.Tube(White, 8, -24 + i * 7, -180 - i * 26, 6 + i * 5, -190 - i * 26, 40 + i * 2, -170 - i * 28);
        pen.Solid(Paths.Poly(14, -22, -262, 66, -246, 36, -330), White);
        pen.Dot(30, -280, 7, Ink);
        pen.Solid(Paths.Poly(12, -84, -150, 84, -150, 68, 0, -68, 0), Steel);
        for (var x = -40; x <= 40; x += 40)
            pen.Stroke(Steel.Shade(.4f), 9, x, -110, x * .85f, -26);
        // The rim goes on last, over the top of the bin and the foot of the fishbone.
        pen.Block(0, -166, 190, 30, 14, Steel);
    }
}
