/*
 * Paints one backdrop per public method, with y growing downwards, so that heights are negative. A
 * scene goes from far to near: the sky, what stands on the horizon, the ground, then things at the
 * sides. Neighbouring layers overlap and run past the visible edges, so that neither gaps nor ends
 * show. Daylight scenes start with DaySky, while Parlour is put together from Interior, whose
 * methods accept the brush as their pen.
 */
using SkiaSharp;
using static Art.Tone;

namespace Art;

/// <summary>
/// The scenery of the album's snapshots. (0, 0) is the middle of the lower edge; a snapshot shows 300 to each side and up to
/// 490 above. The middle stays free for the animal.
/// </summary>
internal static class PhotoSpots
{
    public const float Width = 600;
    public const float Height = 490;

    /// <summary>
    /// The sky starts 30 above the visible 490, which keeps its edge out of the picture.
    /// </summary>
    private const float Top = -520;
    /// <summary>
    /// Ends the sky in DaySky and tints what is far away, so that distant things fade into it.
    /// </summary>
    private static readonly SKColor Haze = Hex("E6F6F4");
    private static readonly SKColor Lamplight = Hex("FFE9A0");

    public static void Beach(Brush brush)
    {
        DaySky(brush, -230);
        brush.Mountain(-250, -236, 300, 74, Ramp.Summer.Behind(Haze, .45f), Haze);
        brush.Band(-238, -100, Hex("4FA9E2"), Hex("6FD3EA"), Hex("BDF3EA"));
        brush.Wavelets(new(-320, -230, 320, -150), 60, White.Opacity(.7f));
        // Three shore lines, each lower than the one before and covering it from there down. At x
        // = -120 they pass -140, -128 and -114, which leaves 12 of white foam and 14 of darker
        // sand above the dry beach.
        brush.Fill(Paths.Fluffy(Brush.Below(40, -340, -158, -120, -140, 120, -146, 340, -126), 34, .2f), White);
        brush.Fill(Brush.Below(40, -340, -146, -120, -128, 120, -134, 340, -114), Hex("EBC994"), Sand);
        brush.Fill(Brush.Below(40, -340, -128, -120, -114, 120, -116, 340, -100), Hex("FFF0C8"), Sand);
        brush.Scatter(0, -50, 330, 56, 110, (x, y) => brush.Oval(x, y, 2.4f, 1.3f, brush.OneOf(Wood.Opacity(.5f), White)));
        Palm(brush, 262, -84);
        brush.Rock(-268, -84, 44, Ramp.Rock);
        brush.Rock(-218, -70, 20, Ramp.Rock);
        // Unequal scales flatten the star, so that it seems to lie on the sand.
        brush.At(236, -30, 14, .44f, .32f, () => Icons.Star(brush, Coral));
    }

    public static void Blossoms(Brush brush)
    {
        // The sky ends in the colour that the trees fade into; with two different ones the wood
        // would stand out sharply.
        var haze = Hex("FFF0EA");
        brush.Band(Top, -140, Hex("A9DDF6"), haze);
        brush.Treeline(-170, Ramp.Blossom, haze);
        brush.Lawn(-164, Ramp.Lawn);
        brush.Tree(-262, -128, 390, Ramp.Blossom, Ramp.Bark);
        brush.Tree(280, -140, 310, Ramp.Blossom, Ramp.Bark);
        // Petals twice: many on the grass around -60, and few in the air around -320.
        brush.Drift(0, -60, 320, 60, 44, Ramp.Blossom);
        brush.Drift(0, -320, 300, 130, 16, Ramp.Blossom);
        brush.Verge(250, 70, Ramp.Spring, White, Pink);
    }

    public static void Camp(Brush brush)
    {
        var leaves = new Ramp("2E4E7C", "44759A", "7FB3BE");
        brush.Band(Top, -140, Hex("5558B0"), Hex("9A7CCB"), Hex("F0A3BE"), Hex("FFD3A8"));
        brush.Glints(0, -410, 320, 80, 22, 6);
        brush.Treeline(-166, leaves, Hex("C592C8"));
        brush.Lawn(-160, new("3D7A86", "5FA394", "9CCB9E"));
        brush.Fir(-272, -130, 320, leaves);
        // The light comes before the tent, and the fire's glow before the fire, so that neither
        // pales what stands in it.
        brush.Wash(60, -60, 330, 90, Lamplight, .7f);
        brush.Put("Tent", 250, -124, 1.15f);
        brush.Glow(-226, -76, 110, Lamplight, .8f);
        brush.Put("CampFire", -226, -48, 1.2f);
        brush.Scatter(0, -220, 300, 80, 12, (x, y) => brush.Glow(x, y, 9, Lamplight));
    }

    public static void Hills(Brush brush)
    {
        DaySky(brush, -160);
        brush.Mountain(190, -180, 420, 150, Ramp.Violet.Behind(Sky, .55f), Haze);
        brush.Treeline(-170, Ramp.Summer, Haze);
        brush.Lawn(-164, Ramp.Lawn, slope: 10);
        brush.Tree(-272, -130, 370, Ramp.Spring, Ramp.Bark);
        brush.Bush(272, -112, 62, Ramp.Summer, White, Sun);
        brush.Flowers(0, -70, 320, 60, 34, 8, White, Sun);
        brush.Verge(-250, 70, Ramp.Spring, White, Coral);
    }

    public static void Parlour(Brush brush)
    {
        // The room is 1000 wide and scaled by .62, which covers -310 to 310. Its floor begins 600
        // times .62 below -520, at -148, and ends at 13, just below the picture.
        brush.At(-310, Top, 0, .62f, () =>
        {
            Interior.Wall(brush, 1000, 600, Mint.Light(.1f));
            Interior.Floor(brush, new(0, 600, 1000, 860));
            brush.At(180, 250, 0, 1, () => Interior.Window(brush, Coral));
            Interior.Shelf(brush, 740, 330, 220);
            // The term i * 7 % 3 runs 0, 1, 2, 0, 1, 2. It lowers a top by 12 for each and
            // shortens the panel by as much, so that they all end at 330, the shelf's surface.
            foreach (var (i, color) in ((SKColor[])[Coral, Sun, Blue, Rose, Lilac, Orange]).Index())
                brush.Panel(760 + i * 30, 240 + i * 7 % 3 * 12, 28, 90 - i * 7 % 3 * 12, 4, color);
            Interior.Rug(brush, 500, 764, 350, 62, Rose);
            Interior.FloorShadow(brush, 890, 676, 70);
            brush.At(890, 676, 0, 1.15f, () => Interior.Plant(brush));
        });
        // Stands outside the scaled block and so uses the snapshot's own coordinates, in which the
        // window's middle lies at about (-198, -365).
        brush.Sunbeams(-250, -380, Lamplight);
    }

    public static void Fair(Brush brush)
    {
        var haze = Hex("FFE3C4");
        brush.Band(Top, -140, Hex("B9A0EA"), Hex("FBB4C8"), haze);
        brush.Treeline(-176, Ramp.Violet, haze);
        brush.Lawn(-170, Ramp.Lawn.Behind(haze, .2f));
        brush.Rings(0, -50, 10, 250, 34, 56, Ramp.Sandstone);
        // Takes the string's points one by one, unlike the even sag in Interior.Bunting.
        brush.Bunting(36, -320, -440, -120, -396, 100, -404, 320, -460);
        brush.Put("BalloonSet", -244, -104, 1.6f);
        brush.Lamp(252, -112, 250, Pine);
        brush.Bush(286, -30, 52, Ramp.Summer, Rose, White);
    }

    public static void Picnic(Brush brush)
    {
        DaySky(brush, -160);
        brush.Treeline(-180, Ramp.Spring, Haze);
        brush.Lawn(-174, Ramp.Lawn);
        brush.Put("LemonTree", 246, -136, 1.7f);
        brush.Bush(-264, -136, 72, Ramp.Summer, Rose, Pink, White);
        brush.Blanket(0, -58, 236, Coral);
        brush.Put("ButterBreadCushion", -214, -70, .9f);
        brush.Verge(270, 50, Ramp.Spring, White, Sun);
    }

    public static void Street(Brush brush)
    {
        DaySky(brush, -160);
        // Five houses of 128 fill -320 to 320 exactly, so another wall colour would need a new
        // width.
        foreach (var (i, wall) in ((SKColor[])[Pink, Cream, Sky.Light(.5f), Sun.Light(.5f), Mint.Light(.3f)]).Index())
            brush.House(-320 + i * 128, -150, 128, i is 0 or 4 ? 3 : 2, wall, i % 2 == 0 ? Clay : Coral, Sky);
        // Pales the houses so that they stay in the background. The paving, lamp and pot come
        // later and keep their full colours.
        brush.Wash(0, -230, 330, 190, White, .5f);
        brush.Inside(Paths.Rect(-320, -152, 640, 160, 0), () => brush.Paving(-152, 34, Ramp.Sandstone));
        brush.Lamp(-244, -96, 270, Pine);
        brush.Pot(246, -84, 36, Coral, White);
    }

    public static void Lake(Brush brush)
    {
        DaySky(brush, -230);
        brush.Mountain(-190, -236, 440, 180, Ramp.Violet.Behind(Sky, .45f), Haze, White);
        brush.Mountain(200, -236, 380, 140, Ramp.Violet.Behind(Sky, .55f), Haze, White);
        // The wood stands on the far shore. The water starts at -232 and covers its foot, and the
        // meadow covers the water's lower edge in turn.
        brush.Woods(16, Ramp.Fir.Behind(Haze, .3f), -330, -236, 0, -232, 330, -236);
        brush.Band(-232, -90, Hex("B5E6F2"), Hex("5FBCE6"));
        brush.Wavelets(new(-320, -224, 320, -130), 50, White.Opacity(.7f));
        brush.Lawn(-112, Ramp.Lawn, slope: -12);
        brush.Lupins(-250, -60, 50, 7, 130, Ramp.Violet, Ramp.Blossom);
        brush.Rock(256, -84, 44, Ramp.Rock, Ramp.Spring);
        brush.Flowers(200, -30, 110, 22, 12, 8, White, Sun);
    }

    public static void Snow(Brush brush)
    {
        var (haze, shade) = (Hex("F3F0FF"), Hex("CFDDF6"));
        brush.Band(Top, -140, Hex("8FBBEE"), haze);
        brush.Mountain(60, -170, 600, 190, Ramp.Violet.Behind(Sky, .6f), haze, White);
        brush.Treeline(-164, Ramp.Fir.Behind(haze, .3f), haze);
        brush.Fill(Brush.Below(20, -330, -176, -100, -160, 140, -172, 330, -158), White, shade);
        brush.Fir(-256, -116, 320, Ramp.Fir);
        // The nearer snow comes after the fir to hide its foot, which stands at -116 where this
        // line passes at about -120.
        brush.Fill(Brush.Below(60, -330, -126, -140, -112, 120, -96, 330, -116), White, shade);
        brush.Put("Snowman", 236, -78, 1.5f);
        brush.Scatter(0, -280, 340, 230, 60, (x, y) => brush.Glow(x, y, brush.Between(5, 9), White));
    }

    public static void Autumn(Brush brush)
    {
        var haze = Hex("FFF1D2");
        brush.Band(Top, -140, Hex("FFD9A0"), haze);
        brush.Treeline(-170, Ramp.Amber, haze);
        brush.Lawn(-164, new("A3A24E", "CFCB6A", "F2E69A"));
        brush.Tree(266, -126, 390, Ramp.Maple, Ramp.Bark);
        brush.Tree(-280, -140, 320, Ramp.Amber, Ramp.Bark);
        brush.Drift(0, -60, 330, 62, 70, Ramp.Maple);
        brush.Drift(0, -300, 280, 120, 12, Ramp.Maple);
        brush.Shadow(-236, -52, 50, 12);
        brush.Stump(-240, -56, 40, 42);
    }

    public static void Garden(Brush brush)
    {
        DaySky(brush, -160);
        brush.Treeline(-196, Ramp.Summer, Haze);
        brush.Lawn(-170, Ramp.Lawn);
        // The board comes before the pickets, which cover it. Those are 24 wide and 38 apart,
        // which makes 17 from -316 to 316, and they end at -156, below the lawn's start at -170,
        // so they stand in the grass.
        brush.Board(-320, -214, 640, 12, Ramp.Of(White));
        for (var x = -316; x < 320; x += 38)
            brush.Shape(Paths.Poly(4, x, -156, x, -232, x + 12, -248, x + 24, -232, x + 24, -156), White, 1.5f, .5f);
        brush.Crown(-270, -470, 130, 60, Ramp.Spring);
        // The minus makes the six spikes hang down from the crown, from -450 to somewhere between
        // -380 and -320.
        for (var x = -300; x < -140; x += 30)
            brush.Spike(x, -450, -brush.Between(70, 130), 30, Ramp.Violet);
        brush.Bush(-256, -118, 66, Ramp.Summer, Lilac, Sky, White);
        brush.Lupins(250, -90, 56, 9, 170, Ramp.Blossom, Ramp.Violet);
        brush.Flowers(0, -40, 320, 36, 24, 9, White, Pink, Sun);
    }

    /// <summary>
    /// Stands on (x, y). The fronds begin at the trunk's top, (x - 20, y - 250), which is written
    /// out again for trunk, fronds and nuts, so these have to change together. The nuts come last,
    /// over the fronds' roots.
    /// </summary>
    private static void Palm(Brush brush, float x, float y)
    {
        brush.Shadow(x - 10, y, 70, 14);
        brush.Limb(30, 16, Ramp.Timber, x, y, x + 8, y - 110, x - 20, y - 250);
        foreach (var (degrees, tone) in new[] { (-125, .3f), (125, .25f), (-20, .45f), (30, .4f), (80, .55f), (-95, .6f), (-58, .75f) })
            brush.Fern(x - 20, y - 250, degrees, 130, Ramp.Summer, tone);
        foreach (var side in Paths.Sides)
            brush.Shape(Paths.Oval(x - 20 + side * 11, y - 240, 12, 13), DarkWood, 1.5f);
    }

    /// <summary>
    /// The sky ends at the horizon, so the caller has to cover what lies below, beginning no lower
    /// than that: Beach passes -230 and starts its sea at -238. The clouds keep their heights
    /// whatever the horizon; only their x varies, one to each side of the middle.
    /// </summary>
    private static void DaySky(Brush brush, float horizon)
    {
        brush.Band(Top, horizon, Hex("74C4F2"), Hex("B4E2F8"), Haze);
        brush.Cloud(brush.Between(-220, -150), -336, 190, 0);
        brush.Cloud(brush.Between(160, 230), -310, 160, 1);
    }
}
