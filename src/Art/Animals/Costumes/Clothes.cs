/*
 * Lists the costumes worn on the body, with the caps, shoes, cloaks and bags that go with them, as
 * named entries whose slots hold drawing callbacks. Building the list draws nothing: a shape is
 * made only when its callback is run with a pen, in whatever frame the pen has at that moment.
 * Callbacks paint from back to front, so the order of calls inside a method decides what covers
 * what. Striped, StripedSleeve and Knitted take their hem as an argument, which lets tops share
 * them at different lengths.
 */
using SkiaSharp;
using static Art.Tone;

namespace Art;

/// <summary>What is worn on the body, with what belongs to it.</summary>
public static class Clothes
{
    private static readonly SKColor Jumper = Hex("4F86C6");

    /// <summary>Darker than white fur, so that trimmings show on it.</summary>
    private static readonly SKColor FurTrim = Hex("F6ECE6");

    public static readonly Costume[] All =
    [
        new("BlueStripeTee")
        {
            Body = pen => Striped(pen, White, Blue, 14),
            Sleeve = pen => StripedSleeve(pen, White, Blue, 18),
            Chest = pen => pen.At(0, -1, 0, .5f, () => pen.Bow(Red)),
        },
        new("GreenStripeTop")
        {
            Body = pen => Striped(pen, Cream, Pine, 19, width: 6, top: -14),
            Sleeve = pen => StripedSleeve(pen, Cream, Pine, 21, width: 6, top: 0),
            Neck = ShirtCollar,
        },
        new("PSweater")
        {
            Body = pen => Knitted(pen, 20),
            Sleeve = pen => Knitted(pen, 21),
            Neckband = pen => pen.Collar(Sun, 10, () => pen.Ribs(Orange, -10, 14, 4)),
            Front = Initial,
        },
        new("PinkSwimsuit")
        {
            Body = Swimsuit,
            Waist = SwimRing,
            Chest = pen => pen.At(0, 2, 0, .55f, () => pen.Bow(White)),
        },
        new("Apron") { Neckband = pen => pen.Collar(Rose, 4.5f), Chest = Apron },
        new("SheepCostume")
        {
            Woolly = true,
            CoversHips = true,
            Body = Hoods.Wool,
            Sleeve = WoollySleeve,
            Chest = SheepBell,
        },
        new("Ketchup") { Body = Bottle, Front = TomatoLabel, Cap = Nozzle },
        new("BalletSkirt") { Waist = Tutu },
        new("SantaCloth")
        {
            CoversHips = true,
            Body = SantaCoat,
            Sleeve = SantaSleeve,
            Cap = SantaCap,
        },
        new("SantaShoes") { Shoe = Boot },
        new("PrinceCloak") { Cloak = Velvet, Neck = Ermine, Chest = pen => pen.Bead(0, 3, 5, Sun) },
        new("LittleCrochetShawl") { Cloak = Crochet, Neck = Shawl },
        new("YellowBackpack") { Back = SunnyPack, Body = pen => Straps(pen, Sun) },
        new("BlueBackpack") { Back = HikingPack, Body = pen => Straps(pen, Hex("3F6FB5")) },
        new("DemonWings") { Back = BatWings, Cap = Horns },
    ];

    private static void Striped(Pen pen, SKColor ground, SKColor stripe, float hem, float width = 3.6f, float top = -60)
    {
        // The ground stops 2 short of the limit given to the stripes. Spacing follows the stripe
        // width, 7.92 for 3.6 and 13.2 for 6, so broad and narrow stripes keep the same
        // proportions.
        pen.Cloth(ground, hem - 2);
        pen.Stripes(stripe, width, width * 2.2f, hem, top);
    }

    /// <summary>A plain cuff ends the sleeve.</summary>
    private static void StripedSleeve(Pen pen, SKColor ground, SKColor stripe, float hem, float width = 3.6f, float top = -60)
    {
        // Stripes stop 3 above the hem, yet run 1.5 past the upper edge of the cuff, which is
        // painted over their ends.
        Striped(pen, ground, stripe, hem - 3, width, top);
        // Taking the area above hem - 4.5 away from the area above the hem leaves only a band. For
        // a hem of 18 the cuff runs from 13.5 to 18.
        pen.Inside(Sewing.Above(hem).Op(Sewing.Above(hem - 4.5f), SKPathOp.Difference), () => pen.Cloth(stripe));
        pen.Line(Sewing.Around(hem - 4.5f), stripe.Line(), pen.SeamWidth() * .8f);
    }

    /// <summary>Its two halves lie on the shoulders. The stand between them shows when the head tilts.</summary>
    private static void ShirtCollar(Pen pen)
    {
        // The stand comes first so that the two halves cover its ends. Multiplying only x by the
        // side mirrors each half about the middle.
        pen.Patch(Paths.Poly(3, -14, -16, 14, -16, 14, 0, 0, 12, -14, 0), White.Shade(.12f));
        foreach (var s in Paths.Sides)
            pen.Patch(Paths.Blob(0, 2, 8 * s, -2, 14 * s, -8, 21 * s, -1, 21 * s, 9, 10 * s, 16), White);
        pen.Bead(0, 12, 2.2f, Sun);
    }

    private static void Knitted(Pen pen, float hem)
    {
        pen.Cloth(Jumper, hem);
        pen.Inside(Sewing.Above(hem), () => pen.Knit(Sky.Opacity(.5f)));
        // The line is 5 wide and centred 2.5 above the hem, so it fills the last 5 units exactly:
        // 15 to 20 for the body. Change the two numbers together.
        pen.Line(Sewing.Around(hem - 2.5f), Sun, 5);
    }

    private static void Initial(Pen pen)
    {
        // After colour and width, the numbers are x and y pairs. This stroke is the upright of a
        // P, and the next leaves its top, bulges to 6.5 and returns to the upright at y 1.
        pen.Stroke(Cream, 4, -4, 10, -4, -8);
        pen.Stroke(Cream, 4, -4, -8, 3, -8, 6.5f, -3.5f, 3, 1, -4, 1);
    }

    /// <summary>Two straps between a deep neckline and wide armholes.</summary>
    private static void Swimsuit(Pen pen)
    {
        // One path serves both to cut the cloth and to trim the edge, so the two stay aligned. It
        // is disposed when the method ends, so the callback that uses it has to run before then.
        using var openings = Paths.Oval(0, -30, 9, 14).With(Paths.Oval(-32, -28, 17, 22)).With(Paths.Oval(32, -28, 17, 22));
        pen.Inside(Sewing.Above(28).Op(openings, SKPathOp.Difference), () =>
        {
            pen.Cloth(Rose);
            pen.PolkaDots(White, 2, 10);
            // The openings are cut out of the area being painted, so only the outer half of this
            // line, 1.5 wide, is left to show.
            pen.Line(openings, White, 3);
        });
    }

    private static void SwimRing(Pen pen) => pen.Patch(Fur.Tube([-29, -3, -17, 3, 0, 5, 17, 3, 29, -3], 6.4f, 7, 7.4f, 7, 6.4f), White, () =>
    {
        // Each band turns by minus its own x in degrees: the one at -25 turns by 25, the middle
        // one stays upright. They are 32 high, far more than the ring is thick, and depend on the
        // patch to trim them.
        foreach (var x in new[] { -25f, 0, 25 })
            pen.At(x, 0, -x, 1, () => pen.Rect(-5.5f, -16, 11, 32, 0, Water));
        pen.Gleam(-21, -2, -10, 2);
    });

    private static void Apron(Pen pen)
    {
        // The frill lies under the skirt of the apron. It reaches y 35 and x 23 where the skirt
        // ends at 31 and 22, so just a fluffy rim shows.
        pen.Patch(Paths.Fluffy(Paths.Rect(-23, 22, 46, 13, 5), 8, .35f), Pink);
        pen.Patch(Paths.Poly(5, -11, -1, 11, -1, 13, 12, 21, 15, 22, 31, -22, 31, -21, 15, -13, 12), White);
        pen.Patch(Paths.Poly(3, -9, 18, 9, 18, 8, 28, -8, 28), Pink);
        pen.Heart(0, 9, 5.5f, Coral);
    }

    /// <summary>The rig stretches sleeves sideways, so the curls are drawn narrower.</summary>
    private static void WoollySleeve(Pen pen)
    {
        // The area is set outside the scaled frame, so the sleeve still ends at 17 while the curls
        // shrink to .5 across and .8 down.
        pen.Inside(Sewing.Above(17), () => pen.At(4, 6, 0, .5f, .8f, () => Hoods.Wool(pen)));
        pen.Patch(Paths.Fluffy(Paths.Rect(-15, 14.5f, 30, 4, 2), 5, .4f), Hoods.Fleece);
    }

    private static void SheepBell(Pen pen)
    {
        pen.Patch(Paths.Poly(3, -5, 0, 5, 0, 8, 15, -8, 15), Sun);
        pen.At(0, 0, 0, .7f, () => pen.Bow(Sky));
    }

    private static void TomatoLabel(Pen pen)
    {
        pen.Patch(Paths.Oval(0, 1, 13, 13), White);
        pen.Bead(0, 2, 7.5f, Red);
        // Flattening the star to .6 of its height turns it into the leafy top of the tomato.
        pen.At(0, -4, 0, 1, .6f, () => pen.Fill(Paths.Star(6.5f, .4f), Pine));
    }

    private static void Bottle(Pen pen)
    {
        pen.Cloth(Red, 27);
        // The label band is what remains between heights -1 and 10. The green lines below use the
        // same two heights to cover its edges, so move them together.
        pen.Inside(Sewing.Above(10).Op(Sewing.Above(-1), SKPathOp.Difference), () => pen.Cloth(Cream));
        foreach (var y in (float[])[-1, 10])
            pen.Line(Sewing.Around(y), Pine, 2);
        pen.Gleam(-19, -23, -21, -15);
    }

    private static void Nozzle(Pen pen)
    {
        // The drop reaches down to -40 and the spout, painted next, starts at -41, so they join
        // without a gap. Dome and neck then hide the foot of the spout.
        pen.Patch(Paths.Blob(0, -40, -5, -45, -1, -51, 5, -56, 5, -50, 7, -44), Red, () => pen.Oval(-1, -46, 1.3f, 2, White));
        pen.Patch(Paths.Poly(2, -8, -24, -3, -41, 3, -41, 8, -24), White);
        pen.Patch(Sewing.Dome(29, 21), Red, () => pen.Gleam(-21, 0, -17, -7, -11, -11));
        pen.Patch(Paths.Rect(-15, -27, 30, 12, 4), White, () => pen.Ribs(Stone.Shade(.2f), -28, -14, 4));
    }

    private static void Tutu(Pen pen)
    {
        // The longest layer goes first, so that the shorter, paler ones lie on top and leave its
        // tips visible.
        foreach (var (length, color) in new[] { (31f, Rose), (24, Pink), (16, Pink.Light(.65f)) })
        {
            // Petals go from the outside in, in pairs, so the middle one ends up on top and the
            // overlaps look alike on both sides.
            foreach (var across in (float[])[-1, 1, -.68f, .68f, -.34f, .34f, 0])
            {
                // Petals hang down from their origin, so a negative turn swings the tip to the
                // right. At across 1 the petal sits at (20, -8) and turns -52 degrees; at 0 it
                // hangs straight from (0, -5).
                pen.At(across * 20, -5 - across * across * 3, across * -52, 1, () => pen.Patch(
                    Paths.Mirror(0, -1, 4, 0, 9, length * .72f, 6, length * .96f, 0, length), color,
                    () => pen.Stroke(White.Opacity(.7f), 1, 0, length * .3f, 0, length * .8f)));
            }
        }
        // The waistband comes after the petals to hide where they begin.
        pen.Patch(Paths.Ribbon(6, -23, -9, -12, -6, 0, -5, 12, -6, 23, -9), Rose);
        pen.At(0, -5, 0, .46f, () => pen.Bow(White));
    }

    private static void SantaCoat(Pen pen)
    {
        pen.Cloth(Red, 30);
        // The front strip is painted before the hem, belt and buckle, which all cross it.
        pen.Patch(Paths.Fluffy(Paths.Rect(-5, -50, 10, 76, 3), 7, .3f), FurTrim);
        pen.Patch(Paths.Fluffy(Paths.Ribbon(7, -60, 6, -30, 20, 0, 25, 30, 20, 60, 6), 7, .3f), FurTrim);
        pen.Patch(Paths.Ribbon(6.5f, -40, 2, 0, 8, 40, 2), Choco);
        pen.Patch(Paths.Rect(-6.5f, 2.5f, 13, 10.5f, 2), Sun);
    }

    private static void SantaSleeve(Pen pen)
    {
        pen.Cloth(Red, 18);
        // The trim spans 14 to 21 and so covers the cloth's edge at 18.
        pen.Patch(Paths.Rect(-12, 14, 24, 7, 3), FurTrim);
    }

    private static void SantaCap(Pen pen)
    {
        pen.Patch(Paths.Blob(-27, 0, -21, -21, 0, -34, 24, -29, 41, -10, 38, -2, 26, -2, 0, 2), Red);
        pen.Patch(Paths.Fluffy(Paths.Blob(-30, -3, 0, -6, 30, -3, 30, 6, 0, 8, -30, 6), 9, .3f), White);
        pen.Bobble(40, -3, 8, White);
    }

    private static void Boot(Pen pen)
    {
        // The sole is wider than the boot, from -14 to 14, and is cut to shape by the patch it is
        // painted in.
        pen.Patch(Paths.Poly(4, -7, -9, 8, -9, 9, 7, -12, 7, -12, -1, -7, -2), Red, () => pen.Rect(-14, 4, 28, 5, 0, Choco));
        pen.Patch(Paths.Fluffy(Paths.Rect(-8, -12, 17, 5, 2.5f), 5.5f, .3f), White);
        pen.Bead(3, -1, 2, Sun);
    }

    private static void Velvet(Pen pen)
    {
        pen.Cloth(Hex("D04A66"));
        // The star is drawn about the origin because Repeat supplies the places.
        pen.Repeat(15, () => pen.Fill(Paths.Star(2.8f, .5f), Sun));
    }

    private static void Ermine(Pen pen) => pen.Patch(
        Paths.Fluffy(Paths.Mirror(0, 0, 27, -6, 30, 5, 16, 12, 0, 13), 8, .3f), White,
        () => BodyMarks.Dots(pen, Night, (-21, 3, 1.7f), (-11, 8, 1.7f), (11, 8, 1.7f), (21, 3, 1.7f)));

    private static void Crochet(Pen pen)
    {
        pen.Cloth(Lilac);
        pen.Lattice(Cream, 1.4f, 15);
        pen.Repeat(17, () => pen.Flower(0, 0, 4.6f, Cream));
    }

    private static void Shawl(Pen pen)
    {
        // Both the fringe and the cloth come from this outline. The copy grown by 1.5 lies
        // beneath, so the cream edge follows any change made here.
        using var cloth = Paths.Mirror(0, 0, 25, -6, 30, 5, 18, 15, 0, 22);
        pen.Patch(Paths.Fluffy(Paths.Grow(cloth, 1.5f), 7, .4f), Cream);
        pen.Patch(cloth, Lilac, () =>
        {
            pen.Stroke(Mint, 4, -30, 0, -16, 10, 0, 15, 16, 10, 30, 0);
            pen.Knit(White.Opacity(.75f));
        });
        pen.Flower(0, 12, 6.5f, Coral, petals: 6);
    }

    /// <summary>
    /// The bag itself is drawn by the Back slot and these straps by the Body slot, so a backpack
    /// entry needs both.
    /// </summary>
    private static void Straps(Pen pen, SKColor color)
    {
        foreach (var s in Paths.Sides)
            pen.Stroke(color, 5, 9 * s, -36, 9.5f * s, -20, 16 * s, -4);
    }

    private static void SunnyPack(Pen pen)
    {
        pen.Patch(Paths.Ring(0, -24, 10, 6), Orange);
        // Side pockets go before the bag, which covers their inner part: each spans 26 to 42 from
        // the middle, the bag ends at 33, and 9 units stay visible.
        foreach (var s in Paths.Sides)
            pen.Patch(Paths.Rect(34 * s - 8, -4, 16, 22, 6), Orange);
        pen.Patch(Paths.Rect(-33, -26, 66, 50, 18), Sun);
        pen.Patch(Paths.Rect(-22, 3, 44, 16, 6), Orange, () => pen.Stroke(Cream, 1.5f, -17, 8, 17, 8));
        pen.At(0, -11, 0, 1, () => pen.Patch(Paths.Star(11, .7f, 9), White));
        pen.Bead(0, -11, 5, Orange);
    }

    private static void HikingPack(Pen pen)
    {
        pen.Patch(Paths.Rect(-33, -22, 66, 46, 11), Blue);
        pen.Patch(Paths.Rect(-34, -22, 68, 24, 10), Hex("3F6FB5"));
        pen.Patch(Paths.Rect(-41, -34, 82, 16, 8), Coral);
        // These straps come last because they run over the roll, the flap and the bag. Each buckle
        // is 9 wide on a strap of 6, so it stands out by 1.5 on either side.
        foreach (var s in Paths.Sides)
        {
            pen.Patch(Paths.Rect(18 * s - 3, -35, 6, 47, 2), Wood);
            pen.Patch(Paths.Rect(18 * s - 4.5f, 0, 9, 7, 2), Sun);
        }
    }

    private static void BatWings(Pen pen)
    {
        foreach (var s in Paths.Sides)
        {
            using var wing = Paths.Poly(
                3, 10 * s, -2, 30 * s, -34, 62 * s, -40, 58 * s, -20, 64 * s, -4, 48 * s, -6, 44 * s, 10, 30 * s, 2, 14 * s, 12);
            pen.Patch(wing, Hex("9A6BCB"));
            // The ribs fan out from one joint near the upper bend of the wing. Their ends stop at
            // or just inside the notches of the lower edge, so moving a notch means moving its
            // rib.
            foreach (var (x, y) in new[] { (57f, -21f), (46, -6), (30, 1) })
                pen.Stroke(Hex("5A3C80"), 1.8f, 32 * s, -31, x * s, y);
        }
    }

    private static void Horns(Pen pen)
    {
        foreach (var s in Paths.Sides)
            pen.Patch(Fur.Tube([13 * s, -1, 18 * s, -11, 15 * s, -23], 7, 5, 1.4f), Coral);
    }
}
