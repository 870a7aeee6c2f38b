/*
 * Paints a cardboard box shown like a treasure in a museum, with two smaller exhibits beside it.
 * Backdrop sets up the room, the empty middle pedestal and the side exhibits; Flaps and Box are
 * separate, so that something can be drawn between them. Niche and Pedestal are used at full size
 * in the middle and at ExhibitSize at the sides. The ball and the duck come from BallPoster and
 * WashPoster.
 */
using SkiaSharp;
using static Art.Tone;

namespace Art;

/// <summary>A cardboard box, unveiled like a jewel.</summary>
public static class BoxPoster
{
    public static readonly SKColor Velvet = Hex("14575A");
    public static readonly SKColor Gold = Hex("F7D27A");

    private const float FloorLine = 640;

    /// <summary>The niches beside the box, as a share of its own.</summary>
    private const float ExhibitSize = .72f;

    private const float ExhibitAt = 1250;

    private static readonly SKColor Cardboard = Hex("E2A868");

    public static void Backdrop(PosterPen pen)
    {
        pen.Sky(Hex("0F3F4A"), Velvet, Hex("1D7468"), Velvet);
        pen.Beams(0, 100, 28, Gold.Opacity(.06f));
        Niche(pen);
        // Shrinks the niche towards the floor line: the shift is 640 * .28 = 179.2, and 179.2 +
        // .72 * 640 is 640 again. The exhibits below need the same shift to stand in their niches.
        pen.Beside(side => pen.At(side * ExhibitAt, FloorLine * (1 - ExhibitSize), 0, ExhibitSize, () => Niche(pen)));
        // Must follow the niches, whose lower ends reach far below 640, and come before the
        // exhibits, which stand in front of it.
        pen.Floor(FloorLine, Hex("7A2F4B"), Hex("4B1F3E"));
        pen.Flat(Paths.Poly(0, -380, 640, 380, 640, 640, 1230, -640, 1230), Hex("C9475A"));
        pen.Strip(634, 12, Gold.Shade(.2f));
        foreach (var side in Paths.Sides)
            pen.At(0, 0, 0, side, 1, () => Trim(pen));
        pen.Beside(side => pen.At(side * ExhibitAt, FloorLine * (1 - ExhibitSize), 0, ExhibitSize, () => Exhibit(pen, side < 0)));
        Pedestal(pen);
        pen.At(0, -910, 0, .9f, () => Icons.Crown(pen));
    }

    /// <summary>The flaps behind the cat; (0, 0) is the middle of the box's rim.</summary>
    public static void Flaps(PosterPen pen)
    {
        pen.Solid(Paths.Poly(10, -310, 10, -280, -130, 280, -130, 310, 10), Cardboard.Shade(.4f));
        foreach (var side in Paths.Sides)
            pen.At(0, 0, 0, side, 1, () => SideFlap(pen));
    }

    public static void Box(PosterPen pen)
    {
        pen.Block(0, 0, 640, 350, 12, Cardboard, () =>
        {
            // The shade reaches down to 122 and the flap painted over it to 96, so a strip of
            // shadow remains below the flap.
            pen.Bar(0, 0, 700, 122, 0, Cardboard.Shade(.35f));
            pen.Bar(0, 304, 700, 34, 0, Sand.Opacity(.8f));
        });
        pen.Solid(Paths.Poly(10, -320, 0, 320, 0, 356, 96, -356, 96), Cardboard.Light(.25f));
        var print = Cardboard.Line();
        foreach (var x in (float[])[-250, -190])
        {
            pen.Flat(Paths.Poly(3, x, 200, x + 24, 240, x - 24, 240), print);
            pen.Bar(x, 236, 16, 44, 2, print);
        }
        pen.Bar(-220, 290, 110, 10, 3, print);
        pen.At(190, 232, -5, 1, () =>
        {
            pen.Bar(0, -62, 180, 124, 10, White);
            // The product is taken first, then the remainder, so the widths repeat as 4, 7, 10.
            // With a step of 14, even the widest neighbours leave a gap.
            for (var i = 0; i < 11; i++)
                pen.Bar(i * 14 - 70, -42, 4 + i * 7 % 3 * 3, 84, 0, Ink);
        });
        pen.At(-20, 196, 0, 1.1f, () => Icons.Paw(pen, print));
    }

    /// <summary>Folded out over the right wall, so that its inner side and the edge of the cardboard show.</summary>
    private static void SideFlap(PosterPen pen)
    {
        // The light edge lies a little lower and is painted first, so that it shows below the flap
        // as its thickness.
        pen.Solid(Paths.Poly(6, 316, 14, 476, 66, 478, 82, 316, 34), Sand);
        pen.Solid(Paths.Poly(8, 318, 16, 284, -62, 418, -36, 480, 68), Cardboard.Light(.2f), () =>
        {
            pen.Stroke(Cardboard.Shade(.3f), 7, 298, -66, 336, 24);
            pen.Flat(Paths.Poly(0, 284, -62, 318, 16, 356, 28, 320, -56), Cardboard.Shade(.35f).Opacity(.5f));
        });
    }

    private static void Niche(PosterPen pen)
    {
        pen.Bar(0, -560, 860, 1600, 430, Hex("2A8E7E"));
        pen.Bar(0, -500, 740, 1600, 370, Hex("49B196"));
        pen.Border(0, -560, 860, 1600, 430, Gold, 10);
        pen.Border(0, -590, 920, 1660, 460, Gold.Opacity(.6f), 4);
        pen.Glow(0, -80, 520, Cream, .8f);
    }

    /// <summary>What came in the box, and interests nobody.</summary>
    private static void Exhibit(PosterPen pen, bool isBall)
    {
        Pedestal(pen);
        pen.At(0, 612, 0, 1.1f, () => Icons.Paw(pen, Gold));
        pen.Solid(Paths.Blob(-270, 410, -250, 340, 0, 362, 250, 340, 270, 410, 250, 450, 0, 440, -250, 450), Rose.Shade(.1f));
        // Ball has its (0, 0) in the centre: at .74 its radius is 185, so from 180 it reaches 365
        // and rests in the hollow of the cushion at 362. The duck needs its own height and scale.
        pen.At(0, isBall ? 180 : 364, 0, isBall ? .74f : 2.3f, () =>
        {
            if (isBall)
                BallPoster.Ball(pen);
            else
                WashPoster.Duck(pen);
        });
    }

    private static void Trim(PosterPen pen)
    {
        pen.Stroke(Gold, 5, 80, -905, 340, -905);
        pen.At(366, -905, 45, 1, () => pen.Bar(0, -12, 24, 24, 2, Gold));
        pen.Shadow(500, 790, 70, 14);
        // The rope hangs between the posts at 500 and 820 and is painted before them, so that they
        // hide its ends.
        pen.Tube(Red, 22, 500, 520, 560, 600, 660, 625, 760, 600, 820, 520);
        pen.Shadow(820, 790, 70, 14);
        pen.Block(820, 490, 26, 290, 8, Gold);
        pen.Block(820, 762, 100, 28, 14, Gold);
        pen.Disc(820, 476, 32, Gold);
        pen.Block(500, 490, 26, 290, 8, Gold);
        pen.Block(500, 762, 100, 28, 14, Gold);
        pen.Disc(500, 476, 32, Gold);
    }

    /// <summary>
    /// The slab and the foot overlap the body, so no joint shows. The gold border keeps 14 from the
    /// panel's edge on all four sides.
    /// </summary>
    private static void Pedestal(PosterPen pen)
    {
        pen.Shadow(0, 790, 500, 34, .5f);
        pen.Block(0, 470, 780, 280, 6, Cream);
        pen.Block(0, 736, 860, 56, 14, Cream.Shade(.15f));
        pen.Block(0, 440, 860, 56, 14, White);
        pen.Block(0, 524, 710, 186, 18, Velvet);
        pen.Border(0, 538, 682, 158, 10, Gold, 4);
    }
}
