/*
 * Paints three pictures: a diary being written, the same kind of room at night with the diary
 * locked, and a cottage behind a fence. The two indoor painters build the room in a fixed order,
 * Room, then Window, then Desk, and only then put things on the desk, because each step paints
 * over part of the one before. Helpers for things that stand take their place at the bottom, with
 * y growing downwards, so something is stacked by giving it the top of what lies below.
 */
using SkiaSharp;
using static Art.Tone;

namespace Art;

/// <summary>The pictures of the privacy dialogs: a diary that stays at home.</summary>
public static class DiaryIllustrations
{
    public static readonly Illustration Writing = new(
        nameof(Writing), 330, PaintWriting, new CastMember("Hamsta", Pose.Paint, Facing.Left, 128, -36, 1.9f));

    public static readonly Illustration Locked = new(
        nameof(Locked), 330, PaintLocked, new CastMember("Tabby", Pose.Curl, Facing.Left, -30, -128, 1.75f));

    public static readonly Illustration Guarded = new(
        nameof(Guarded), 260, PaintGuarded, new CastMember("JinDo", Pose.Sit, Facing.Left, 110, -20, 1.3f, mood: Mood.Happy));

    private static void PaintWriting(Brush brush)
    {
        Room(brush, Hex("CDEBD8"));
        // The view uses the coordinates of the whole picture and not of the window, so moving the
        // window means moving what is seen through it as well.
        Window(brush, 200, () =>
        {
            brush.Sky(-340, -100, Hex("7CCBF6"), Hex("E6F7EE"));
            brush.Treeline(-130, Ramp.Summer, White);
            brush.Crown(310, -270, 90, 70, Ramp.Blossom, 11);
        });
        Desk(brush);
        brush.Pot(-322, -84, 40, Coral, White);
        Book(brush, 310, -50, 130, 26, Blue);
        // Rests on the book below, whose top is at -50 - 26 = -76.
        Book(brush, 304, -76, 112, 24, Coral);
        brush.At(304, -118, 0, 1.9f, () => Props.Cup.Draw(brush));
        brush.Shadow(-100, -44, 170, 16, .35f);
        brush.At(-104, -46, -2, 1, () => OpenDiary(brush));
        brush.Wash(160, -70, 260, 60, White, .35f);
    }

    private static void PaintLocked(Brush brush)
    {
        Room(brush, Hex("8F86CC"));
        Window(brush, -230, () =>
        {
            brush.Sky(-340, -100, Hex("2F3584"), Hex("8A70C4"));
            brush.Glints(-230, -240, 120, 80, 14, 6);
            brush.Glow(-272, -256, 70, Cream, .6f);
            brush.Oval(-272, -256, 24, 24, Cream);
            brush.Woods(30, new("24406F", "37648E", "6FA3B4"), -380, -124, -80, -124);
        });
        Desk(brush);
        // Darkens the desk for the night. The glow, the lantern and the books come afterwards and
        // so keep their full colours.
        brush.Band(-110, 10, Hex("4A3B86").Opacity(.3f), Hex("4A3B86").Opacity(.4f));
        brush.Glow(220, -160, 300, Hex("FFE29A"), .85f);
        brush.Put("CampingLantern", 250, -60, 2.1f);
        brush.Pot(-330, -40, 30, White, Lilac);
        Book(brush, -24, -34, 330, 34, Mint);
        // The diary, from -130 to -68, on top of a book that is 34 high. The strap below is
        // centred on the same x of -30 and spans the same height, the lock sits on it, and Tabby
        // lies on the top edge, so all of them move with this book.
        Book(brush, -30, -68, 290, 62, Rose);
        brush.Board(-50, -130, 40, 62, Ramp.Of(DarkWood));
        brush.At(-30, -84, 0, .62f, () => Icons.Lock(brush));
        brush.At(120, -22, 78, .62f, () => Icons.Pencil(brush));
    }

    private static void PaintGuarded(Brush brush)
    {
        var haze = Hex("EAF8EC");
        brush.Sky(-270, -60, Hex("86CFF5"), haze);
        brush.Cloud(200, -170, 190, 1);
        brush.Treeline(-84, Ramp.Summer, haze);
        brush.Lawn(-82, Ramp.Lawn);
        brush.Tree(-300, -60, 250, Ramp.Spring, Ramp.Bark);
        // Starts at (-66, -56), next to the door, whose middle is at -96 + 36 = -60, and widens
        // from 50 to 110 towards the viewer. The cottage is painted later and covers its upper
        // end.
        brush.Fill(Brush.Tapered(50, 110, -66, -56, -50, -26, 0, 30), Sand.Light(.3f), Sand);
        brush.Shadow(-84, -50, 110, 12);
        brush.Outlined(new(-220, -270, 40, -30), () => brush.At(-96, -48, 0, 1, () => Cottage(brush)));
        brush.Bush(-204, -36, 44, Ramp.Summer, Pink, White);
        brush.Outlined(new(0, -130, 440, -20), () =>
        {
            brush.Board(10, -80, 420, 9, Ramp.Of(White));
            // Gives 15 pickets, from x = 14 to 406, each 18 wide with a gap of 10. They come after
            // the rail and so stand in front of it.
            for (var x = 14; x < 430; x += 28)
                brush.Board(x, -104, 18, 62, Ramp.Of(White), 8);
        });
        brush.Lupins(310, -10, 70, 9, 120, Ramp.Violet, Ramp.Blossom);
        brush.Verge(-320, 90, Ramp.Summer, White, Sun);
    }

    /// <summary>Stands on (0, 0), with its door on the right.</summary>
    private static void Cottage(Brush brush)
    {
        brush.Board(42, -196, 24, 50, Ramp.Of(Clay));
        brush.Board(38, -200, 32, 10, Ramp.Of(Clay.Shade(.2f)));
        brush.Panel(-82, -104, 164, 104, 3, Cream, 1.6f, .5f);
        using var roof = Paths.Poly(7, -106, -90, -74, -176, 74, -176, 106, -90);
        brush.Fill(roof, Coral.Light(.2f), Coral);
        brush.Inside(roof, () =>
        {
            for (var row = 0; row < 5; row++)
            {
                // Odd rows shift by 11, half a tile, so that the joints don't line up. Rows are 18
                // apart but tiles 22 high, and painting upwards lets each row lie 4 over the one
                // below. Tiles run past the slopes, and the clip to the roof trims them.
                for (var x = -114 + row % 2 * 11; x < 120; x += 22)
                    brush.Shape(Paths.Rect(x, -102 - row * 18, 22, 22, 9), Coral.Light(row * .07f + brush.Between(0, .12f)), 1.3f, .6f);
            }
        });
        brush.Line(roof, Coral.Line(), 1.6f);
        brush.Rect(-81, -89, 162, 13, 0, Choco.Opacity(.4f));

        // The white arch is 5 wider on each side and 5 higher than the door, and what stays in
        // sight is the door frame.
        brush.Fill(Brush.Arch(36, 0, 27, 74), White);
        using var door = Brush.Arch(36, 0, 22, 69);
        brush.Shape(door, Mint.Shade(.25f), 1.6f);
        brush.Panel(22, -28, 28, 20, 3, Mint.Shade(.1f), 1.3f);
        brush.Shape(Paths.Oval(36, -46, 8, 8), Sky.Light(.5f), 1.6f);
        brush.Oval(52, -33, 3, 3, Sun);
        brush.Board(4, -4, 64, 8, Ramp.Rock);

        brush.Panel(-66, -76, 56, 46, 4, White, 1.6f);
        brush.Rect(-61, -71, 46, 36, 2, Sky.Light(.35f));
        foreach (var side in Paths.Sides)
            brush.Fill(Paths.Poly(2, -38 + side * 23, -71, -38 + side * 3, -71, -38 + side * 23, -42), Pink);
        brush.Stroke(White, 3, -38, -71, -38, -35);
        brush.Stroke(White, 3, -61, -53, -15, -53);
        // The flowers come before the box painted next, which hides their lower parts.
        brush.Scatter(-38, -33, 30, 4, 12, (x, y) => brush.Flower(x, y, 5.5f, brush.OneOf(Coral, White, Sun)));
        brush.Board(-70, -30, 64, 12, Ramp.Timber);
    }

    /// <summary>The upper part of the wall is in sight only where the picture is taller than usual.</summary>
    private static void Room(Brush brush, SKColor wall)
    {
        const float ceiling = -620;
        brush.Band(ceiling, -100, wall.Shade(.12f), wall.Light(.2f));
        for (var column = 0; column < 20; column++)
        {
            var x = column * 44 - 424;
            brush.Rect(x + 21, ceiling, 2, -100 - ceiling, 0, White.Opacity(.3f));
            // Odd columns start 24 lower, half of the step of 48, which staggers the flowers
            // between the stripes.
            for (var y = ceiling + 2 + column % 2 * 24; y < -100; y += 48)
                brush.Fill(Paths.Petals(x, y, 6, 5, .5f), White.Opacity(.45f));
        }
        brush.Bunting(30, -430, -540, -210, -470, 0, -450, 210, -470, 430, -540);
    }

    private static void Window(Brush brush, float x, Action view)
    {
        using var pane = Brush.Arch(x, -126, 112, 190);
        // The view is clipped to the pane first, and the frame, bars and sill then cover its edge.
        // The other way round, the view would paint over half of the frame.
        brush.Inside(pane, view);
        brush.Outlined(new(x - 150, -340, x + 150, -100), () =>
        {
            brush.Line(pane, Cream, 13);
            brush.Stroke(Cream, 6, x, -126, x, -314);
            brush.Stroke(Cream, 6, x - 110, -214, x + 110, -214);
            brush.Board(x - 132, -128, 264, 14, Ramp.Of(Cream));
        });
    }

    private static void Desk(Brush brush)
    {
        for (var row = 0; row < 4; row++)
            brush.Board(-430, -108 + row * 28, 860, 28, Ramp.Timber, 0);
        brush.Scatter(0, -54, 480, 54, 40, (x, y) => brush.Dab(x, y, 0, brush.Between(40, 110), DarkWood.Opacity(.25f), .03f));
    }

    /// <summary>A closed book that lies on (x, y) and shows its pages.</summary>
    private static void Book(Brush brush, float x, float y, float width, float height, SKColor cover)
    {
        brush.Shadow(x + 6, y, width * .55f, 7, .35f);
        brush.Panel(x - width / 2, y - height, width, height, 9, cover, 2.2f);
        // Leaves 14 of the cover on the left as the spine but only 3 on the right, where the pages
        // open.
        brush.Rect(x - width / 2 + 14, y - height + 6, width - 17, height - 12, 4, Cream);
        // The number of lines follows the height: a book of 24 gets one, at y - 13, one of 26 gets
        // two and one of 62 gets eight. Below a height of about 19 there are none.
        for (var line = y - height + 11; line < y - 8; line += 6)
            brush.Stroke(Wood.Opacity(.55f), 1, x - width / 2 + 20, line, x + width / 2 - 6, line);
    }

    /// <summary>Stands on (0, 0): handwriting and a pressed flower on the left, a drawing of an ice cream on the right.</summary>
    private static void OpenDiary(Brush brush)
    {
        brush.Panel(-164, -196, 328, 196, 12, Rose, 2.4f);
        foreach (var side in Paths.Sides)
        {
            using var page = Paths.Poly(6, 0, -190, side * 40, -204, side * 152, -198, side * 152, -14, side * 40, -20, 0, -8);
            brush.At(side * 4, 5, 0, 1, () => brush.Shape(page, Sand, 1.2f, .3f));
            // The gradient is turned round for the left page, so that the two pages mirror each
            // other at the fold. The copy painted before, 4 outwards and 5 lower, looks like more
            // pages underneath.
            brush.Fill(page, Sand.Light(.3f), White, side > 0 ? 0 : 180);
            brush.Line(page, Cream.Line(), 1.6f);
        }
        for (var row = 0; row < 6; row++)
        {
            var y = -170 + row * 25;
            // The first three rows stop at 11 points, near x = -81, and leave room for the flower
            // at (-46, -116). Rows 3 and 5 get 18 points and row 4 gets 22, which ends at -134 +
            // 21 * 5.3 = -22.7, before the end of the ruled line at -16.
            var count = row < 3 ? 11 : 22 - row % 2 * 4;
            brush.Stroke(Sky.Opacity(.5f), 1.2f, -138, y + 7, -16, y + 7);
            // Even points lie at y + 3 and odd ones at a random height up to 8 above y, so the
            // zigzag looks like handwriting.
            brush.Stroke(Choco, 1.7f, [.. Enumerable.Range(0, count)
                .SelectMany(i => (float[])[-134 + i * 5.3f, y + (i % 2 == 0 ? 3 : -brush.Between(0, 8))])]);
        }
        brush.Flowers(-46, -116, 8, 2, 2, 16, Lilac, Coral);
        brush.At(78, -104, 8, 1.25f, () => Icons.IceCream(brush));
        brush.At(126, -172, 14, .26f, () => Icons.Heart(brush));
        brush.At(30, -44, -14, .24f, () => Icons.Star(brush));
        // A ribbon that hangs out below the book; the corner at (5, 18) cuts the notch into its
        // end.
        brush.Shape(Paths.Poly(1, -7, -12, 7, -12, 14, 26, 5, 18, -3, 28), Red, 1.4f);
    }
}
