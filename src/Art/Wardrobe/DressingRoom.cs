/*
 * Paints a room and, separately, an open wardrobe with the hooks that costumes hang from. Draw
 * works from back to front, so what comes later covers what came before. A DressingRoomPlan places
 * the mirror and the rug, measured from the middle and the lower edge of the box. The wardrobe,
 * the hooks and the mirror use coordinates of their own, so the pen has to be moved to their
 * origin first. SizeOn and DrawingOf belong together: for one hook they give the costume's size
 * and the hook's picture.
 */
using SkiaSharp;
using static Art.Interior;
using static Art.Tone;

namespace Art;

/// <summary>The closet's room with its mirror and rug, and the open wardrobe.</summary>
public static partial class DressingRoom
{
    /// <summary>
    /// Includes the open doors, whose outer edges lie 544 from the middle at 550, so they span 6 to
    /// 1094.
    /// </summary>
    public const float WardrobeWidth = 1100;
    public const float WardrobeHeight = 660;

    /// <summary>The distance from the wardrobe's upper edge to its rail.</summary>
    public const float Rail = 124;

    /// <summary>The distance from the rail to the upper edge of a costume on a peg or a bar.</summary>
    public const float HookLength = 66;

    /// <summary>From the middle of the mirror to the edge of its frame.</summary>
    public const float MirrorReach = 214;

    /// <summary>The mirror's glass, with the mirror standing on (0, 0).</summary>
    public static readonly SKRect Glass = new(-178, -664, 178, -66);

    private const float GlassRadius = 128;

    public static void Draw(Pen pen, SKRect box, bool isWinter)
    {
        var plan = DressingRoomPlan.Tall;
        var floor = DrawShell(pen, box, plan);
        Bunting(pen, -20, box.Right + 20, floor - 800, 60, Pink);
        pen.At(box.Right - 134, floor - 590, 0, .92f, () => Window(pen, Lilac, isWinter));
        DrawPlaces(pen, box, plan);
        DrawHatBoxes(pen, box.Right - 96, floor + 40, 1);
    }

    /// <summary>The places for costumes are 820 wide together.</summary>
    public static void Wardrobe(Pen pen)
    {
        const float middle = WardrobeWidth / 2;
        pen.Soft(Paths.Rect(90, 630, 920, 36, 18), Ink.Opacity(.3f), 10);
        // Scaling by side mirrors foot and door about the middle. They come before the body, which
        // covers the top of the foot from 620 to 638 and the inner edge of the door.
        foreach (var side in Paths.Sides)
        {
            pen.At(middle, 0, 0, side, 1, () =>
            {
                pen.Shape(Paths.Poly(8, 410, 620, 350, 620, 366, 660, 400, 660), DarkWood, LineWidth);
                DrawDoor(pen);
            });
        }
        pen.Panel(middle - 444, 40, 888, 598, 18, Wood, LineWidth, .5f);
        DrawInside(pen, new(middle - 414, 78, middle + 414, 526), Rail);
        pen.Panel(middle - 452, 520, 904, 24, 10, Wood.Light(.25f), LineWidth);
        // Two drawers of 402 with a gap of 16 fill 820; x + 201 is the middle of each.
        foreach (var x in new[] { middle - 410, middle + 8 })
        {
            pen.Panel(x, 554, 402, 66, 12, Wood.Light(.2f), 3, .6f);
            pen.Line(Paths.Rect(x + 14, 565, 374, 44, 8), DarkWood.Opacity(.35f), 3);
            pen.At(x + 201, 587, 0, .42f, () => Icons.Heart(pen, Sun));
        }
        pen.Panel(middle - 468, 22, 936, 38, 14, Wood.Light(.25f), LineWidth);
    }

    /// <summary>The longer side of a costume on this hook.</summary>
    public static float SizeOn(WardrobeHook hook) => hook switch
    {
        WardrobeHook.Hanger => 262,
        WardrobeHook.Bar => 216,
        _ => 236,
    };

    /// <summary>
    /// Hands back the method itself, to be called with the pen at the hook's place on the rail. The
    /// fallback has to match the one in SizeOn, or a costume would get another hook's size.
    /// </summary>
    public static Action<Pen> DrawingOf(WardrobeHook hook) => hook switch
    {
        WardrobeHook.Hanger => Hanger,
        WardrobeHook.Bar => Bar,
        _ => Peg,
    };

    /// <summary>Hangs from (0, 0); its shoulders lie 60 below.</summary>
    private static void Hanger(Pen pen)
    {
        pen.Shape(Paths.Ribbon(6, 0, 44, 0, 22, 13, 6, 8, -11, -8, -12, -14, 0), Steel, 3);
        pen.Shape(Paths.Ribbon(8, -84, 84, 84, 84), Wood, 3);
        pen.Shape(Paths.Ribbon(16, -88, 82, -44, 56, 0, 42, 44, 56, 88, 82), Wood.Light(.3f), 3.5f);
    }

    /// <summary>A ribbon from the rail at (0, 0) to a wooden knob.</summary>
    private static void Peg(Pen pen)
    {
        // The ribbon begins 14 above the rail so that it passes over it, and its end at 78 lies
        // under the knob.
        pen.Panel(-9, -14, 18, 92, 8, Lilac, 3);
        pen.Soft(Paths.Oval(4, 88, 24, 22), Ink.Opacity(.25f), 5);
        pen.Shape(Paths.Oval(0, 80, 23, 23), Wood.Light(.3f), 3.5f);
        pen.Oval(-7, 72, 6, 4, White.Opacity(.7f));
    }

    /// <summary>Two ribbons from the rail to a wooden bar, which lies 80 below (0, 0).</summary>
    private static void Bar(Pen pen)
    {
        // The bar covers 71 to 89 and hides the ribbons' ends at 78; the knobs come last to cap
        // the bar at -96 and 96.
        foreach (var side in Paths.Sides)
            pen.Panel(side * 62 - 7, -14, 14, 92, 6, Lilac, 3);
        pen.Soft(Paths.Rect(-92, 80, 192, 18, 9), Ink.Opacity(.25f), 5);
        pen.Panel(-96, 71, 192, 18, 9, Wood.Light(.3f), 3.5f, .6f);
        foreach (var side in Paths.Sides)
            pen.Shape(Paths.Oval(side * 96, 80, 13, 13), Wood.Light(.3f), 3.5f);
    }

    /// <summary>Returns where the wall ends.</summary>
    private static float DrawShell(Pen pen, SKRect box, DressingRoomPlan plan)
    {
        // In the tall plan a box that ends at 2000 has its floor begin at 924. Wall starts near x
        // = 0 whatever box.Left is, so the box should begin at 0 for wall and floor to end
        // together.
        var floor = box.Bottom - plan.WallFoot;
        Wall(pen, box.Width, floor, Pink.Light(.15f));
        Floor(pen, new(-10, floor, box.Right + 10, box.Bottom + 10));
        return floor;
    }

    /// <summary>
    /// The mirror comes first because the rug can reach in front of it: in the tall plan the mirror
    /// ends 126 left of the middle and the rug begins 190 left of it.
    /// </summary>
    private static void DrawPlaces(Pen pen, SKRect box, DressingRoomPlan plan)
    {
        pen.At(box.MidX + plan.MirrorX, box.Bottom - plan.MirrorY, 0, plan.MirrorSize, () => DrawMirror(pen));
        pen.At(box.MidX + plan.RugX, box.Bottom - plan.RugY, 0, plan.AnimalSize, () => Rug(pen, 0, 0, 322, 88, Lilac));
    }

    /// <summary>
    /// The upper box stands at -110, on the lower one's lid: 104 for the box and 6 that the lid
    /// rises above it.
    /// </summary>
    private static void DrawHatBoxes(Pen pen, float x, float y, float size) => pen.At(x, y, 0, size, () =>
    {
        FloorShadow(pen, 0, 0, 90);
        HatBox(pen, 0, 0, 160, 104, Sky);
        HatBox(pen, 6, -110, 120, 76, Sun);
        pen.At(6, -175, 0, .9f, () => Icons.Bow(pen, Coral, 5));
    });

    private static void DrawInside(Pen pen, SKRect area, float rail)
    {
        // One path serves as fill, clip and outline. The outline comes last and outside the clip,
        // which would cut off its outer half.
        using var back = Paths.Rect(area.Left, area.Top, area.Width, area.Height, 14);
        pen.Fill(back, Mint.Light(.5f), Mint.Light(.75f));
        pen.Inside(back, () =>
        {
            for (var x = area.Left + 12; x < area.Right; x += 58)
                pen.Rect(x, area.Top, 27, area.Height, 0, White.Opacity(.3f));
            pen.Soft(Paths.Rect(area.Left - 20, area.Top - 30, area.Width + 40, 52, 0), Ink.Opacity(.3f), 14);
            pen.Soft(Paths.Rect(area.Left, rail + 10, area.Width, 12, 0), Ink.Opacity(.18f), 5);
            // Reaches 6 past the area on each side, so that the clip cuts its round ends and it
            // seems to run into the walls.
            pen.Panel(area.Left - 6, rail - 8, area.Width + 12, 15, 6, Sun, 3);
        });
        pen.Line(back, Wood.Line(), LineWidth);
    }

    /// <summary>
    /// Draws the right-hand door with the wardrobe's middle at x = 0. The outer edge is taller than
    /// the inner one, as on a door that opens towards the viewer.
    /// </summary>
    private static void DrawDoor(Pen pen)
    {
        pen.Shape(Paths.Poly(10, 440, 66, 544, 30, 544, 650, 440, 620), Wood.Light(.2f), LineWidth, .6f);
        pen.Shape(Paths.Poly(8, 462, 96, 524, 76, 524, 315, 462, 319), Mint.Light(.35f), 3, .5f);
        pen.Shape(Paths.Poly(8, 462, 375, 524, 379, 524, 606, 462, 590), Mint.Light(.35f), 3, .5f);
        pen.At(493, 198, 0, .36f, .5f, () => Icons.Heart(pen, Rose));
        pen.Shape(Paths.Oval(524, 347, 11, 14), Sun, 3);
    }

    /// <summary>Stands on (0, 0) and is 720 high.</summary>
    private static void DrawMirror(Pen pen)
    {
        FloorShadow(pen, 0, 0, 200);
        foreach (var side in Paths.Sides)
        {
            pen.Shape(Paths.Ribbon(22, 100 * side, -90, 122 * side, -40, 150 * side, -10), Wood, LineWidth);
            pen.Panel(150 * side - 34, -18, 68, 22, 10, DarkWood, LineWidth);
        }
        pen.Shape(Paths.Fluffy(Paths.Rect(-204, -690, 408, 650, 150), 50, .3f), Sun, LineWidth, .6f);
        using var glass = RoundGlass(margin: 0);
        pen.Inside(glass, () =>
        {
            // The reflection is a smaller room of its own. Scaled by .6 from -670, its floor
            // begins at -226 and ends at -58, just below the glass, and its width covers -190 to
            // 194, so no gap shows. Its colours have to follow those in DrawShell and DrawPlaces.
            pen.At(-190, -670, 0, .6f, () =>
            {
                Wall(pen, 640, 740, Pink.Light(.15f));
                Floor(pen, new(-10, 740, 640, 1020));
            });
            pen.At(0, -154, 0, .46f, () => Rug(pen, 0, 0, 322, 88, Lilac));
            pen.Fill(glass, White.Opacity(.42f), Sky.Light(.6f).Opacity(.3f));
            pen.Fill(Paths.Poly(1, -40, -680, 50, -680, -180, -360, -180, -486), White.Opacity(.5f));
            pen.Fill(Paths.Poly(1, 80, -680, 106, -680, -180, -282, -180, -318), White.Opacity(.4f));
        });
        pen.Line(RoundGlass(LineWidth / 2), Sun.Line(), LineWidth);
        pen.At(96, -580, 0, 1, () => pen.Sparkle(26));
        pen.At(124, -534, 0, 1, () => pen.Sparkle(14));
        pen.At(0, -668, 0, 1.5f, () => Icons.Bow(pen, Coral, 3.5f));
    }

    /// <summary>
    /// The radius grows with the margin so that the corners keep their centres: a margin of 2 gives
    /// 130.
    /// </summary>
    private static SKPath RoundGlass(float margin)
    {
        var area = SKRect.Inflate(Glass, margin, margin);
        return Paths.Rect(area.Left, area.Top, area.Width, area.Height, GlassRadius + margin);
    }
}
