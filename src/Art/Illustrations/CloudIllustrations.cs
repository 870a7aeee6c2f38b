/*
 * Holds five illustrations of a garden on its way to a cloud and back, each made of a painter for
 * the background, sometimes animals and sometimes a foreground. The painters work from back to
 * front, with (0, 0) at the bottom middle and y growing downwards, and nothing sorts by depth: the
 * order of calls alone decides what covers what. Keeper is the cloud with a face in four of the
 * pictures, while the fifth builds its cloud in two banks and puts Face on the front one.
 * GardenInBasket is the shared load, which hangs from balloons or a parachute.
 */
using SkiaSharp;
using static Art.Tone;

namespace Art;

/// <summary>The illustrations of cloud save and load.</summary>
public static class CloudIllustrations
{
    /// <summary>
    /// Cheese sleeps at (96, -156), on the blanket that PaintIsland lays at (104, -162), so the two
    /// have to move together.
    /// </summary>
    public static readonly Illustration Kept = new(
        nameof(Kept), 420, PaintKept, new CastMember("Cheese", Pose.Sleep, Facing.Left, 96, -156, .72f));

    public static readonly Illustration Waiting = new(nameof(Waiting), 420, PaintWaiting);

    public static readonly Illustration Leaving = new(
        nameof(Leaving), 380, PaintLeaving, new CastMember("Corgi", Pose.Wave, Facing.Right, -190, -34, 1.6f, mood: Mood.Happy))
    {
        Foreground = brush => brush.Verge(-330, 90, Ramp.Summer, White, Sun),
    };

    public static readonly Illustration Returning = new(
        nameof(Returning), 380, PaintReturning, new CastMember("Oreo", Pose.Run, Facing.Left, 180, -30, 1.5f, mood: Mood.Happy))
    {
        Foreground = brush => brush.Verge(320, 90, Ramp.Summer, White, Coral),
    };

    public static readonly Illustration Landed = new(
        nameof(Landed),
        380,
        PaintLanded,
        new("Brandy", Pose.Cheer, Facing.Right, -226, -34, 1.5f, mood: Mood.Happy),
        new("Cheese", Pose.Wave, Facing.Left, 236, -30, 1.4f, mood: Mood.Happy))
    {
        Foreground = brush => brush.Verge(-340, 70, Ramp.Summer, White, Pink),
    };

    private static readonly SKColor Awning = Hex("55C6A2");

    /// <summary>
    /// Static fields are set in the order of the text, so this list is still null while the
    /// illustrations above are constructed. It may be read only once a painter runs. Later balloons
    /// cover earlier ones, and the last two hang lowest.
    /// </summary>
    private static readonly (float X, float Y, SKColor Color)[] Balloons =
        [(-52, -186, Coral), (44, -192, Sun), (-6, -208, Mint), (-20, -166, Pink), (26, -160, Lilac)];

    /// <summary>The cloud that keeps the garden, about 500 wide around (0, 0).</summary>
    public static void Keeper(Pen pen, float outline = 3) => Finish.Outlined(pen.Canvas, outline, new(-290, -170, 290, 160), () =>
    {
        // The rectangle passed above is 580 wide and leaves room around the cloud, so widen it if
        // the cloud grows.
        Clouds.Draw(pen, 3);
        pen.At(-8, 6, 0, 1.25f, () => Face(pen));
    });

    private static void Face(Pen pen)
    {
        foreach (var side in Paths.Sides)
        {
            pen.Soft(Paths.Oval(side * 66, 17, 20, 11), Rose.Opacity(.65f), 3);
            pen.Oval(side * 38, -4, 9, 11, Ink);
            // The glint is 3 to the left of the middle in both eyes, at -41 and 35, instead of
            // being mirrored, so that the light comes from one side.
            pen.Oval(side * 38 - 3, -8, 3.2f, 3.6f, White);
        }
        pen.Stroke(Ink, 5, -14, 10, -7, 19, 7, 19, 14, 10);
    }

    private static void PaintSky(Brush brush)
    {
        brush.Sky(-430, 10, Hex("4FA3EC"), Hex("9BD8F8"), Hex("FFE6E4"));
        brush.Cloud(-330, -230, 190, 1);
        brush.Cloud(340, -280, 150, 2);
        brush.Put(Cutouts.Birds, 250, -370, .9f);
        // The last argument comes from the width: 300, 290, 281 and 283 give 0, 2, 1 and 3, so
        // each cloud gets a different one. A new width may change it too.
        foreach (var (x, y, width) in new[] { (-390f, 0f, 300f), (400, -10, 290), (-230, 44, 281), (240, 46, 283) })
            brush.Cloud(x, y, width, (int)width % 4);
        brush.Wash(0, 0, 620, 130, Hex("C9B4F6"), .75f);
    }

    private static void PaintWaiting(Brush brush)
    {
        PaintSky(brush);
        brush.At(0, -190, 0, .95f, () => Keeper(brush, 2.5f));
        brush.Glints(-200, -330, 70, 40, 3, 14);
        brush.Glints(250, -230, 50, 50, 3, 14);
    }

    private static void PaintKept(Brush brush)
    {
        PaintSky(brush);
        // The island lies between two banks. Its lower edge is at -176 + 62 = -114, and the front
        // bank reaches up to -84 - 40 = -124 even without its fluff, so the lawn seems to sink
        // into the cloud.
        Billow(brush, -150, 306, 58);
        PaintIsland(brush);
        Billow(brush, -84, 250, 40);
        brush.At(0, -86, 0, .9f, () => Face(brush));
        brush.Drift(-250, -260, 110, 80, 12, Ramp.Blossom);
    }

    /// <summary>A long bank of cloud around (0, y).</summary>
    private static void Billow(Brush brush, float y, float rx, float ry)
    {
        using var bank = Paths.Fluffy(Paths.Oval(0, y, rx, ry), 74, .42f, .6f);
        brush.Fill(bank, Hex("DACDF4"));
        // The same outline is filled again 10 and then 24 higher, which leaves a dark rim and a
        // paler one along the bottom. The clip keeps the raised copies from sticking out at the
        // top.
        brush.Inside(bank, () =>
        {
            brush.At(0, -10, 0, 1, () => brush.Fill(bank, Hex("F1EBFC")));
            brush.At(-3, -24, 0, 1, () => brush.Fill(bank, SKColors.White));
        });
        brush.Line(bank, Hex("9783CC"), 2.8f);
    }

    private static void PaintIsland(Brush brush)
    {
        using var lawn = Paths.Oval(0, -176, 268, 62);
        brush.Meadow(lawn, Ramp.Lawn);
        brush.Put("CherryBlossomTree", -186, -184, .74f);
        brush.Tree(196, -180, 170, Ramp.Spring, Ramp.Bark);
        brush.Bush(236, -156, 32, Ramp.Summer, White);
        new FrontStand(brush, Awning, .68f).Draw(-30, -172);
        brush.Blanket(104, -162, 66, Coral);
        brush.Bush(-240, -152, 32, Ramp.Spring, Pink);
        brush.Flowers(-110, -150, 70, 10, 12, 6, White, Sun, Coral);
    }

    private static void PaintLeaving(Brush brush)
    {
        var haze = Hex("E6F7EE");
        brush.Sky(-390, -80, Hex("62B9F3"), Hex("BCE7FA"), haze);
        brush.Mountain(60, -110, 190, 96, new("7C9BDA", "9DBBEA", "C3DAF5"), haze);
        brush.Mountain(290, -110, 170, 70, new("7C9BDA", "9DBBEA", "C3DAF5"), haze);
        brush.Band(-112, 10, brush.Frosted(Ramp.Lawn[1], .9f), brush.Frosted(Ramp.Lawn[.6f], .9f));
        brush.Woods(15, Ramp.Summer.Behind(haze, .5f), -60, -106, 200, -102, 440, -108);
        brush.Woods(24, Ramp.Summer.Behind(haze, .2f), 150, -46, 300, -56, 440, -50);
        brush.Tree(-340, -100, 330, Ramp.Spring, Ramp.Bark);
        brush.Lawn(-66, Ramp.Lawn, slope: 56);
        brush.Flowers(-60, -36, 300, 24, 30, 7, White, White, Sun, Pink);
        brush.At(254, -290, 4, .44f, () => Keeper(brush, 4));
        // Turns and moves balloons, ropes and basket as one, since they all count from the middle
        // of the rim. The balloons come first, so that their ropes end behind the basket.
        brush.At(30, -116, 7, 1, () =>
        {
            foreach (var (x, y, color) in Balloons)
                Balloon(brush, x, y, color);
            GardenInBasket(brush);
        });
    }

    private static void PaintReturning(Brush brush)
    {
        var haze = Hex("FFE3BC");
        brush.Sky(-390, -80, Hex("B79BE8"), Hex("FFB9B4"), haze);
        brush.Glow(60, -130, 240, Hex("FFF6C8"));
        brush.Streaks(200, -300, 300, Hex("FFE0CE"), Hex("F5A9BC"));
        brush.Treeline(-108, Ramp.Summer, haze);
        brush.Lawn(-106, Ramp.Lawn.Behind(Orange, .14f));
        brush.Tree(340, -84, 320, Ramp.Amber, Ramp.Bark);
        brush.Lupins(-330, -20, 60, 7, 120, Ramp.Violet, Ramp.Blossom);
        brush.At(-266, -300, -4, .4f, () => Keeper(brush, 4));
        // The shadow lies 72 below the rim and is small and faint, which keeps the basket in the
        // air. In PaintLanded it is 112 wide instead of 70 and twice as strong.
        brush.Shadow(-40, -36, 70, 12, .2f);
        brush.At(-30, -108, -8, 1, () =>
        {
            Parachute(brush);
            GardenInBasket(brush);
        });
    }

    private static void PaintLanded(Brush brush)
    {
        var haze = Hex("FFF3D6");
        brush.Sky(-390, -110, Hex("7CCBF6"), haze);
        brush.Cloud(-150, -270, 200, 1);
        brush.Treeline(-140, Ramp.Summer, haze);
        brush.Lawn(-138, Ramp.Lawn);
        brush.Tree(-340, -112, 320, Ramp.Blossom, Ramp.Bark);
        brush.Tree(345, -112, 300, Ramp.Spring, Ramp.Bark);
        brush.Flowers(0, -90, 330, 22, 30, 7, White, Sun, Pink);
        brush.At(262, -310, 4, .4f, () => Keeper(brush, 4));
        foreach (var (x, y, size) in new[] { (-112f, -30f, .62f), (-146, -22, .36f), (126, -30, .7f), (164, -22, .4f) })
            brush.At(x, y, 0, size, () => Dust.Puff(brush));
        brush.Shadow(8, -20, 112, 12, .4f);
        brush.At(6, -78, -3, 1.2f, () =>
        {
            foreach (var (x, y, color) in Balloons)
                Balloon(brush, x, y, color);
            GardenInBasket(brush);
        });
    }

    /// <summary>(0, 0) is the middle of the basket's rim.</summary>
    private static void GardenInBasket(Brush brush)
    {
        // Ropes end at x = -80 and 80, just inside this oval, so its width and theirs belong
        // together. The basket is painted last and hides the feet of the plants.
        brush.Oval(0, 0, 82, 16, brush.Frosted(Leaf, 1));
        brush.Put("LittleCherryBlossomTree", -50, 2, .5f);
        new FrontStand(brush, Awning, .37f).Draw(8, 4);
        brush.Bush(66, 8, 20, Ramp.Summer, White);
        brush.Basket(0, 0, 84, 42);
    }

    private static void Balloon(Brush brush, float x, float y, SKColor color)
    {
        // The rope starts 4 above the balloon's lowest point, so the balloon covers its end. The
        // sign of x picks the side of the rim: (-6, -208) goes to -80 and (26, -160) to 80. A
        // balloon at x = 0 would be tied to the middle.
        brush.Stroke(Choco, 1.4f, x, y + 30, MathF.Sign(x) * 80, 0);
        brush.At(x, y, 0, 1, () => brush.Shape(Paths.Mirror(0, -34, 22, -25, 29, -2, 17, 23, 0, 34), color, 2));
        brush.Dab(x - 18, y - 6, -60, 20, White.Opacity(.75f), .6f);
    }

    private static void Parachute(Brush brush)
    {
        foreach (var x in (float[])[-116, -58, 58, 116])
            brush.Stroke(Choco, 1.4f, x, -150, MathF.Sign(x) * 80, 0);
        // Each shape covers the middle of the one before, which leaves stripes: coral from 120 to
        // 76, cream from 76 to 28, then coral. The curves differ only in width, so all three peak
        // at (0, -230), and the order from wide to narrow has to stay.
        foreach (var (half, color) in new[] { (120f, Coral), (76, Cream), (28, Coral) })
        {
            brush.Shape(Paths.Build(path =>
            {
                path.MoveTo(-half, -146);
                path.CubicTo(-half * .9f, -258, half * .9f, -258, half, -146);
                path.QuadTo(0, -164, -half, -146);
            }), color, 2, .7f);
        }
    }
}
