/*
 * Draws hoods that frame the face, and for Crocodile also a matching body, front and sleeve. An
 * entry in All pairs HoodShape, the outline, with Hood, which fills it, and HoodTrim, which adds
 * ears, horns or ornaments. A Hood method lays Cloth first, because that floods the slot far past
 * the outline and would bury earlier strokes; the rig cuts the result to shape. Trims can reach
 * beyond the outline, as the cow's ears do at x = 77 against a half width of 62. Paired parts are
 * mirrored by multiplying x by s.
 */
using SkiaSharp;
using static Art.Tone;

namespace Art;

/// <summary>What surrounds the face.</summary>
public static class Hoods
{
    /// <summary>
    /// Static fields are initialized from top to bottom, so the three outlines must stay above All;
    /// below it, the entries would store null. The paths are shared by all later draws and must not
    /// be changed or disposed.
    /// </summary>
    private static readonly SKPath Mane = Paths.Fluffy(Paths.Oval(0, 0, 59, 52), 24, .42f);

    private static readonly SKPath Slice = Paths.Poly(
        14, -54, 52, -52, -14, -68, -24, -62, -48, -26, -56, 0, -52, 26, -56, 62, -48, 68, -24, 52, -14, 54, 52);

    private static readonly SKPath Banana = Paths.Blob(
        -50, 8, -45, -30, -26, -64, 2, -86, 22, -92, 25, -84, 25, -64, 42, -32, 51, 8, 38, 44, 0, 56, -38, 44);

    /// <summary>Darker than white fur.</summary>
    public static readonly SKColor Fleece = Hex("FBE6C8");

    public static readonly Costume[] All =
    [
        new("LionMane") { HoodShape = Mane, Hood = LionMane, HoodTrim = LionEars },
        new("Bread") { HoodShape = Slice, ShowsEars = true, Hood = Bread, HoodTrim = Butter },
        new("BananaHat") { HoodShape = Banana, Hood = BananaSkin, HoodTrim = Peel },
        new("SheepHat") { Woolly = true, HoodShape = Round(52), Hood = Wool, HoodTrim = RamHorns },
        new("MilkCowHat") { HoodShape = Round(62), Hood = CowHide, HoodTrim = CowHorns },
        new("PinkBunnyHat")
        {
            HoodShape = Round(62).With(BunnyEar(1, 13)).With(BunnyEar(-1, 13)),
            Hood = Bunny,
            HoodTrim = BunnyFace,
        },
        new("PinkBabyHat")
        {
            HoodShape = Paths.Petals(0, -2, 66, 15, .2f).Op(Paths.Oval(0, -8, 70, 60), SKPathOp.Intersect),
            Hood = BabyBonnet,
            HoodTrim = pen => pen.At(0, 49, 0, .75f, () => pen.Bow(Rose)),
        },
        new("Crocodile")
        {
            HoodShape = Round(58).With(Paths.Oval(-23, -50, 16, 17)).With(Paths.Oval(23, -50, 16, 17)),
            Hood = pen => Scales(pen, 70),
            HoodTrim = CrocodileJaw,
            CoversHips = true,
            Body = pen => Scales(pen, 70),
            Front = pen => pen.Patch(Paths.Oval(0, 0, 15, 26), Hex("F4EBA6"), () => pen.Stripes(Hex("CFC474"), 1.3f, 7, 26)),
            Sleeve = pen => Scales(pen, 21),
        },
    ];

    public static void Wool(Pen pen)
    {
        pen.Cloth(Fleece);
        pen.Repeat(17, () => pen.Stroke(Hex("D3AE8E"), 1.5f, -4, 1, -2, -3, 3, -3, 4, 1, 0, 2));
    }

    /// <summary>
    /// Only the width varies; the height stays at 49 above and below the centre.
    /// </summary>
    private static SKPath Round(float halfWidth) => Paths.Oval(0, 0, halfWidth, 49);

    /// <summary>
    /// The side must be 1 or -1, and it changes more than the sign: the right ear bends out to (42,
    /// -82), while the left stands up to (-29, -88). The width is the radius at the middle of the
    /// ear, so 13 gives 9.1 at the root and 9.75 at the tip.
    /// </summary>
    private static SKPath BunnyEar(int side, float width) =>
        Fur.Tube([20 * side, -42, 25 * side, -66, (side > 0 ? 42 : -29), side > 0 ? -82 : -88], width * .7f, width, width * .75f);

    private static void LionMane(Pen pen)
    {
        pen.Cloth(Hex("D9772F"));
        pen.Patch(Paths.Fluffy(Paths.Oval(0, 3, 47, 42), 19, .45f), Hex("F5A23F"));
        // Fifteen strands, from 10 to 346 degrees; the next step would land on 10 again, so the
        // spacing is even all round.
        for (var degrees = 10; degrees < 360; degrees += 24)
            pen.At(0, 0, degrees, 1, () => pen.Stroke(Hex("A9552A"), 1.6f, 0, -51, 2, -55, 1, -59));
    }

    private static void LionEars(Pen pen)
    {
        foreach (var s in Paths.Sides)
            pen.Patch(Paths.Oval(33 * s, -44, 12, 12), Hex("FADC9F"), () => pen.Oval(32 * s, -42, 6.5f, 6.5f, Clay));
    }

    private static void Bread(Pen pen)
    {
        pen.Cloth(Hex("FFF2D0"));
        pen.Repeat(21, () => pen.Oval(3, 2, 1.8f, 1.2f, Hex("E8CB94")));
        // A line is centred on the contour and the cut removes its outer half, so 8.5 of this one
        // and 5.5 of the next remain. The wide pale line must come first: the brown crust then
        // leaves 3 of it showing on the inside.
        pen.Line(Slice, Hex("F2CB88"), 17);
        pen.Line(Slice, Hex("C9803F"), 11);
    }

    private static void Butter(Pen pen) => pen.At(12, -37, 10, 1, () =>
    {
        // The melted puddle lies under the pat, so it is drawn first.
        pen.Patch(Paths.Blob(-14, 3, -8, -5, 10, -5, 15, 4, 8, 8, 4, 13, 0, 8), Sun.Light(.5f));
        pen.Patch(Paths.Rect(-8, -8, 16, 12, 2.5f), Sun);
    });

    private static void BananaSkin(Pen pen)
    {
        pen.Cloth(Hex("FFDD4F"));
        pen.Stroke(Hex("E3AE32"), 1.8f, 18, -86, -10, -60, -25, -22, -26, 20, -14, 54);
        pen.Stroke(Hex("E3AE32"), 1.8f, 20, -86, 15, -58, 26, -22, 30, 20, 16, 54);
        // The stem runs above the outline's top at y = -92 and is cut off there; the dark oval
        // lies inside the green one and leaves a rim.
        pen.Oval(23, -91, 14, 13, Grass);
        pen.Oval(25, -93, 10, 9, Choco);
        pen.At(0, -44, -14, 1, () => pen.Patch(Paths.Oval(0, 0, 8, 5.5f), Blue, () => pen.Stroke(White, 1.5f, -4, -1, 0, 2, 4, -1)));
    }

    private static void Peel(Pen pen)
    {
        foreach (var s in Paths.Sides)
            pen.Patch(Paths.Blob(39 * s, 2, 52 * s, -3, 64 * s, 12, 67 * s, 36, 56 * s, 24, 44 * s, 20), Hex("FFF3B8"));
    }

    private static void RamHorns(Pen pen)
    {
        foreach (var s in Paths.Sides)
        {
            pen.Patch(Paths.Blob(46 * s, -4, 62 * s, -5, 76 * s, 8, 62 * s, 13, 48 * s, 7), Pink);
            pen.Patch(Paths.Oval(43 * s, -27, 16, 16), Hex("F2C67E"));
            // Coils inwards and ends near the centre of the horn at (43, -27).
            pen.Stroke(DarkWood, 1.6f, 28 * s, -30, 40 * s, -36, 51 * s, -30, 49 * s, -19, 40 * s, -20, 42 * s, -27);
        }
    }

    private static void CowHide(Pen pen)
    {
        pen.Cloth(White);
        pen.Fill(Paths.Blob(8, -52, 14, -34, 30, -30, 42, -16, 62, -20, 50, -50), HeadMarks.Soot);
        pen.Fill(Paths.Blob(-64, -14, -46, -22, -36, -12, -44, 6, -64, 12), HeadMarks.Soot);
        pen.Fill(Paths.Blob(14, 14, 34, 6, 60, 18, 44, 42, 20, 34), HeadMarks.Soot);
    }

    private static void CowHorns(Pen pen)
    {
        foreach (var s in Paths.Sides)
        {
            pen.Patch(Fur.Tube([27 * s, -43, 35 * s, -52, 34 * s, -64], 7, 5.5f, 2.2f), Sun);
            using var ear = Paths.Blob(48 * s, -26, 60 * s, -38, 77 * s, -33, 70 * s, -19, 56 * s, -18);
            pen.Patch(ear, White, () => pen.Oval(64 * s, -28, 8, 5, Pink));
        }
        pen.Patch(Paths.Oval(0, -31, 18, 11), Pink, () => BodyMarks.Dots(pen, Rose.Shade(.4f), (-7, -31, 2.4f), (7, -31, 2.4f)));
    }

    private static void Bunny(Pen pen)
    {
        pen.Cloth(Pink);
        foreach (var s in Paths.Sides)
            pen.Fill(BunnyEar(s, 6), White);
    }

    private static void BunnyFace(Pen pen)
    {
        foreach (var s in Paths.Sides)
        {
            pen.Oval(14 * s, -37, 1.6f, 2, Night);
            pen.Stroke(Rose, 2, 34 * s, 40, 35 * s, 54);
            // The bobble is drawn after the string to cover its lower end at y = 54.
            pen.Bobble(35 * s, 58, 6, White);
        }
        pen.Heart(0, -33, 3.4f, Rose);
    }

    private static void BabyBonnet(Pen pen)
    {
        pen.Cloth(White);
        // Thirty dots ring the same centre as the frill. The lowest, at y = 56, fall outside the
        // outline and are cut away.
        for (var degrees = 0; degrees < 360; degrees += 12)
            pen.At(0, -2, degrees, 1, () => pen.Oval(0, -58, 1.5f, 2, Pink));
        pen.Patch(Paths.Oval(0, 3, 54, 52), Pink, () => pen.PolkaDots(White, 2.2f, 13));
    }

    private static void Scales(Pen pen, float hem)
    {
        pen.Cloth(Hex("72BF62"), hem);
        // The rectangle ends 2 above the hem: for the sleeve's 21 the scales stop at 19.
        pen.Inside(Paths.Rect(-70, -70, 140, 68 + hem, 0), () => pen.Repeat(14, () => pen.Stroke(Pine.Shade(.2f), 1.4f, -3, 0, 0, 3, 3, 0)));
    }

    private static void CrocodileJaw(Pen pen)
    {
        foreach (var s in Paths.Sides)
        {
            pen.Patch(Paths.Oval(23 * s, -53, 9.5f, 10), White);
            pen.Bead(22 * s, -52, 4.6f, Night);
        }
        // Six teeth, set on a curve that drops towards the sides: y is about -20.8 at x = 6.4 and
        // -17.1 at 32. The snout has to follow, since its lower edge hides their roots.
        for (var x = -32f; x <= 32; x += 12.8f)
            pen.At(x, -21 + x * x / 260, 0, 1, () => pen.Patch(Paths.Poly(1.5f, -5, -3, 5, -3, 0, 9), White));
        pen.Patch(Paths.Mirror(0, -43, 22, -42, 39, -33, 43, -17, 22, -20, 0, -21), Hex("8AD072"));
        BodyMarks.Dots(pen, Pine.Shade(.6f), (-9, -33, 2.4f), (9, -33, 2.4f));
    }
}
