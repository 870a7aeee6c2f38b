/*
 * Paints a night scene into a card of any proportions: a ticket asleep in bed, between a gift and
 * a heap of coins. Draw fits a scale to the box, clips to the card's frame and paints from the sky
 * forward, with (0, 0) at the middle of the lower edge. Bed stacks its parts through Boards,
 * Ticket and Blanket, and Ticket adds the Nightcap. Each part has its own origin and relies on its
 * caller's At for place and size.
 */
using SkiaSharp;
using static Art.Tone;

namespace Art;

/// <summary>An advertisement asleep in the park at night, beside the rewards that come without it.</summary>
public static class AdsAtRest
{
    /// <summary>The least that is seen of the scene.</summary>
    private const float LeastWidth = 470;
    /// <summary>
    /// In units of the scene, not of the box.
    /// </summary>
    private const float LeastHeight = 260;

    private static readonly SKColor Violet = Hex("7B62C9");

    public static void Draw(Pen pen, SKRect box, Ramp? snow)
    {
        var brush = new Brush(pen.Canvas) { Snow = snow };
        // The smaller ratio wins, so at least 470 by 260 units fit and the longer side just shows
        // more park. A box of 940 by 260 gives scale 1, half 470 and height 260. Both sides of the
        // box must be above zero, because the next line divides by the scale.
        var scale = MathF.Min(box.Height / LeastHeight, box.Width / LeastWidth);
        var (half, height) = (box.Width / scale / 2, box.Height / scale);
        var haze = Hex("7C7FD0");
        using var frame = Paths.CardFrame(box);
        brush.Inside(frame, () => brush.At(box.MidX, box.Bottom, 0, scale, () =>
        {
            using var sky = Paths.Rect(-half, -height, half * 2, height, 0);
            brush.Blend(sky, isAcross: false, Hex("434FA3"), Hex("7C78CE"), Hex("E9A9CB"), Hex("FFD9B4"));
            // Heights counted from -height hang from the upper edge: sparkles centre 70 below it,
            // and the moon 54. The things on the lawn count from 0 and stay at the bottom.
            brush.Scatter(0, 70 - height, half, 62, 22, (x, y) => brush.At(x, y, 0, 1, () => brush.Sparkle(brush.Between(3, 8))));
            Moon(brush, -half * .5f, 54 - height);
            foreach (var side in Paths.Sides)
            {
                brush.Fir(side * (half - 26), -84, 150, Ramp.Fir.Behind(haze, .45f));
                brush.Fir(side * (half - 84), -88, 104, Ramp.Fir.Behind(haze, .55f));
            }
            using var lawn = Brush.Below(4, -half, -84, 0, -100, half, -84);
            // A null ramp means no snow; otherwise only its presence matters here, as the lawn's
            // winter colours are fixed.
            if (snow == null)
                brush.Fill(lawn, Hex("8CCB8E"), Hex("3F8F80"));
            else
                brush.Fill(lawn, Hex("EDEBFC"), Hex("A9B4E6"));
            brush.Wash(0, -50, half, 60, Hex("FFE9A8"), .75f);
            brush.Flowers(0, -12, half, 10, 16, 6, White, Pink, Sun);
            brush.Shadow(0, -22, 124, 14, .4f);
            // The heap keeps 4 units from the right edge. In the narrowest scene half is 235 and
            // the heap begins at x = 83, while the bed reaches about 120, so the bed is painted
            // later to stand in front.
            CoinHeap.Draw(brush, SKRect.Create(half - 152, -116, 148, 110));
            brush.Shadow(-half + 70, -20, 56, 9, .4f);
            Finish.Outlined(brush.Canvas, 1.6f, new(-half, -130, 0, 0), () => brush.At(-half + 66, -60, -5, .98f, () => Icons.Gift(brush)));
            brush.At(0, -84, 0, 1.6f, () => Bed(brush));
        }));
        // Outside the clip and the scaling, so the border keeps its whole width of 2.5 in units of
        // the box.
        brush.Line(frame, haze.Line(), 2.5f);
    }

    /// <summary>The bed is 150 wide and 100 high around (0, 0).</summary>
    private static void Bed(Pen pen)
    {
        Finish.Outlined(pen.Canvas, 1.2f, new(-80, -70, 80, 58), () =>
        {
            // The order tucks the ticket in: headboard, pillow, ticket, blanket over its lower
            // part, then the footboard.
            Boards(pen, 66, top: -26);
            pen.Shape(Paths.Blob(-54, -8, -50, -24, 0, -28, 50, -24, 54, -8, 50, 20, -50, 20), White, 1.4f);
            pen.At(-2, -8, -5, 1, () => Ticket(pen));
            Blanket(pen);
            Boards(pen, 70, top: 36);
        });
        Finish.Outlined(pen.Canvas, 1.2f, new(-20, 20, 20, 58), () => pen.At(0, 36, 0, .62f, () => ShopSigns.Forward(pen)));
        pen.At(65, -48, 8, .8f, () => Snore(pen));
        pen.At(78, -63, 14, .52f, () => Snore(pen));
    }

    private static void Moon(Brush brush, float x, float y)
    {
        brush.Glow(x, y, 70, Hex("FFF3C8"), .7f);
        // Taking a circle of 24, moved right and up, from one of 27 leaves a crescent that is
        // thickest at the lower left.
        using var moon = Paths.Oval(x, y, 27, 27).Op(Paths.Oval(x + 15, y - 8, 24, 24), SKPathOp.Difference);
        brush.Shape(moon, Hex("FFEFB8"), 1.5f, .5f);
    }

    private static void Ticket(Pen pen)
    {
        // Two circles of 8.5 on the side edges bite out the notches of a ticket.
        using var ticket = Paths.Rect(-46, -30, 92, 66, 9)
            .Op(Paths.Oval(-46, 0, 8.5f, 8.5f), SKPathOp.Difference)
            .Op(Paths.Oval(46, 0, 8.5f, 8.5f), SKPathOp.Difference);
        pen.Shape(ticket, Violet, 1.6f);
        pen.Fill(Paths.Poly(3, -7, -12, 11, -1, -7, 10), White);
        foreach (var side in Paths.Sides)
        {
            pen.Stroke(White, 3, side * 22 - 7, -5, side * 22, 0, side * 22 + 7, -5);
            pen.Oval(side * 28, 9, 5.4f, 3.6f, Pink.Opacity(.8f));
        }
        pen.At(20, -24, 12, .74f, () => Nightcap(pen));
    }

    private static void Nightcap(Pen pen)
    {
        using var cap = Paths.Blob(-30, -4, -22, -22, 2, -33, 32, -28, 52, -4, 45, 0, 32, -11, 28, -2);
        pen.Shape(cap, Coral, 1.8f);
        pen.Inside(cap, () =>
        {
            foreach (var x in (float[])[-10, 10, 30])
                pen.Stroke(White.Opacity(.85f), 5, x - 10, -38, x + 4, -18, x + 2, 4);
        });
        // The stripes have painted over the inner half of the outline, so it is drawn again before
        // brim and bobble go on.
        pen.Line(cap, Coral.Line(), 1.8f);
        pen.Panel(-35, -9, 68, 13, 6.5f, White, 1.8f);
        pen.Shape(Paths.Fluffy(Paths.Oval(50, 2, 8, 8), 5, .4f), White, 1.6f);
    }

    private static void Blanket(Pen pen)
    {
        using var blanket = Paths.Blob(-62, 18, -30, 13, 0, 16, 30, 13, 62, 18, 66, 48, 0, 49, -66, 48);
        pen.Shape(blanket, Mint, 1.6f);
        foreach (var x in (float[])[-48, -30, 30, 48])
            pen.At(x, 29, x, .08f, () => Icons.Star(pen));
        pen.Shape(Paths.Ribbon(9, -62, 19, -30, 14, 0, 17, 30, 14, 62, 19), White, 1.5f);
    }

    /// <summary>The head or the foot of the bed: a board between two posts.</summary>
    private static void Boards(Pen pen, float half, float top)
    {
        pen.Shape(Paths.Poly(6, -half, top + 5, 0, top - 6, half, top + 5, half, 50, -half, 50), Wood, 1.6f);
        foreach (var side in Paths.Sides)
        {
            // The post's height is 51 - top, so head and foot end on the same level: 77 high from
            // -26, 15 high from 36.
            pen.Panel(side * half - 5, top, 10, 51 - top, 3, Wood.Shade(.12f), 1.5f);
            pen.Shape(Paths.Oval(side * half, top - 3, 6.5f, 6.5f), Wood.Light(.2f), 1.5f);
        }
    }

    private static void Snore(Pen pen)
    {
        // The letter is stroked twice, dark at 8 and then white at 4, which leaves a dark rim of
        // 2.
        foreach (var (color, width) in new[] { (Violet.Shade(.6f), 8f), (White, 4) })
        {
            using var letter = Paths.Build(path => path.AddPoly([new(-7, -8), new(7, -8), new(-7, 8), new(7, 8)], false));
            pen.Line(letter, color, width);
        }
    }
}
