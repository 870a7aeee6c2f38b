/*
 * Builds one illustration of a van in two layers with an animal between them. PaintRoad paints the
 * country and the pale pane behind the cab window; PaintVan then covers it with the van, and its
 * cab has a real hole through which the pane and Corgi show. Positions in the two painters depend
 * on each other, so the van can't be moved in one alone.
 */
using SkiaSharp;
using static Art.Tone;

namespace Art;

/// <summary>A van on a country road, with parcels on its roof. A plate on its side has room for a picture of its load.</summary>
public static class DeliveryVan
{
    /// <summary>The middle of the plate.</summary>
    public const float PlateX = -122;
    /// <summary>
    /// Together with PlateX this is also the middle of the van's body across. The plate takes 236
    /// by 184 around the point, from -240 to -4 and from -304 to -120, and a picture of the load
    /// has to fit in there.
    /// </summary>
    public const float PlateY = -212;

    public static readonly Illustration Picture = new(
        nameof(DeliveryVan), 450, PaintRoad, new CastMember("Corgi", Pose.Sit, Facing.Right, 100, -138, 1, mood: Mood.Happy))
    {
        Foreground = PaintVan,
    };

    private static void PaintRoad(Brush brush)
    {
        var haze = Hex("E6F7EE");
        brush.Band(-460, -130, Hex("7CCBF6"), haze);
        brush.Cloud(170, -360, 220, 1);
        brush.Treeline(-170, Ramp.Summer, haze);
        brush.Lawn(-168, Ramp.Lawn);
        brush.Tree(-360, -130, 320, Ramp.Spring, Ramp.Bark);
        brush.Tree(350, -132, 280, Ramp.Blossom, Ramp.Bark);
        brush.Fill(Brush.Tapered(96, 90, -440, -52, -100, -56, 150, -56, 440, -64), Sand.Light(.4f), Sand);
        brush.Shadow(0, -36, 290, 16, .34f);
        foreach (var (x, y, size) in new[] { (-300f, -64f, .26f), (-326, -76, .4f), (-360, -96, .3f) })
            brush.At(x, y, 0, size, () => Dust.Puff(brush));
        // Fills the window from behind, so it belongs to the cab and has to reach behind its
        // frame.
        brush.Rect(24, -294, 160, 150, 30, Hex("C6ECF8"));
    }

    private static void PaintVan(Brush brush)
    {
        // The parcels come before the body, which covers their lower edge at the roof. Their
        // widths leave gaps of 5 and 4 between them: the first ends at -150 and the second starts
        // at -145.
        Parcel(brush, -198, 96, 66, Wood.Light(.35f), Red);
        Parcel(brush, -116, 58, 50, Mint, Cream);
        Parcel(brush, -46, 74, 40, Pink, White);
        brush.Stroke(DarkWood.Line(), 7, -256, -338, 12, -338);
        brush.Stroke(Steel, 3.4f, -256, -338, 12, -338);
        // The cab starts at x = -10 and the body, painted next, ends at 24, so the body hides the
        // back of the cab.
        PaintCab(brush, Hex("4FC6A8"));
        brush.Panel(-268, -328, 292, 250, 30, Coral, 3);
        brush.Rect(-266, -116, 288, 12, 0, Cream);
        brush.Panel(PlateX - 118, PlateY - 92, 236, 184, 36, Hex("FFF8E6"), 3, depth: .4f);
        brush.Panel(-282, -92, 562, 24, 12, Cream, 3);
        foreach (var x in new[] { -160, 166 })
        {
            brush.Shape(Paths.Oval(x, -70, 56, 56), Cream, 3);
            brush.Shape(Paths.Oval(x, -66, 43, 43), Hex("6B5670"), 3);
            brush.Shape(Paths.Oval(x, -66, 24, 24), Sun, 2);
            brush.At(x, -66, 20, .3f, () => Icons.Paw(brush, White));
        }
        brush.Flowers(-320, -8, 80, 8, 9, 9, White, Sun);
        brush.Flowers(320, -8, 80, 8, 9, 9, White, Pink);
    }

    /// <summary>A tied parcel on the roof, around x.</summary>
    private static void Parcel(Brush brush, float x, float width, float height, SKColor paper, SKColor ribbon)
    {
        const float roof = -328;
        var top = roof - height;
        brush.Panel(x - width / 2, top, width, height, 6, paper, 3, depth: .7f);
        brush.Rect(x - 5, top + 1, 10, height, 0, ribbon);
        brush.Rect(x - width / 2 + 1.5f, top + height * .4f, width - 3, 8, 0, ribbon);
        foreach (var side in Paths.Sides)
            brush.Shape(Paths.Blob(x, top, x + side * 10, top - 17, x + side * 23, top - 14, x + side * 19, top - 2), ribbon, 2);
        brush.Shape(Paths.Oval(x, top - 2, 6, 5), ribbon, 2);
    }

    private static void PaintCab(Brush brush, SKColor paint)
    {
        using var outside = Paths.Poly(34, -10, -304, 178, -304, 208, -186, 268, -166, 268, -50, -10, -50);
        using var window = Paths.Poly(20, 34, -288, 164, -288, 192, -166, 34, -166);
        using var upper = Paths.Rect(-20, -320, 300, 244, 0);
        // Cutting the window out lets the earlier layer show. The second step drops everything
        // below y = -76, so the cab ends in a straight line there, behind the bumper, which spans
        // -92 to -68.
        using var cab = outside.Op(window, SKPathOp.Difference).Op(upper, SKPathOp.Intersect);
        brush.Shape(cab, paint, 3, depth: .7f);
        // Carries on the stripe of the body, so both need the same y and height.
        brush.Rect(24, -116, 243, 12, 0, Cream);
        brush.Panel(44, -148, 34, 10, 5, Cream, 2);
        brush.Shape(Paths.Oval(260, -142, 14, 18), Sun, 2.5f);
    }
}
