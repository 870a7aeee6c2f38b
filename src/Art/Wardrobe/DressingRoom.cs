using SkiaSharp;
using static Art.Interior;
using static Art.Tone;

namespace Art;

/// <summary>The closet's room with its mirror and rug, and the open wardrobe.</summary>
public static class DressingRoom
{
    public const float WardrobeWidth = 1100;
    public const float WardrobeHeight = 660;

    // Heights are above the lower edge of the screen, x is to the right of its middle.
    public const float RugX = 132;
    public const float RugHeight = 936;
    public const float MirrorX = -340;

    /// <summary>Where a reflection in the mirror stands.</summary>
    public const float ReflectionHeight = WallFoot + 116;

    private const float WallFoot = 1076;

    public static void Draw(Pen pen, SKRect box)
    {
        var (floor, middle) = (box.Bottom - WallFoot, box.MidX);
        Wall(pen, box.Width, floor, Pink.Light(.15f));
        Floor(pen, new(-10, floor, box.Right + 10, box.Bottom + 10));
        Bunting(pen, -20, box.Right + 20, floor - 800, 60);
        pen.At(box.Right - 134, floor - 590, 0, .92f, () => Window(pen, Lilac));
        pen.At(middle + MirrorX, floor + 36, 0, 1, () => DrawMirror(pen));
        FloorShadow(pen, box.Right - 96, floor + 40, 90);
        HatBox(pen, box.Right - 96, floor + 40, 160, 104, Sky);
        HatBox(pen, box.Right - 90, floor - 70, 120, 76, Sun);
        pen.At(box.Right - 90, floor - 142, 0, .9f, () => Icons.Bow(pen, Coral, 5));
        Rug(pen, middle + RugX, box.Bottom - RugHeight, 322, 88, Lilac);
    }

    /// <summary>The rail and the pegs lie 124 below the upper edge; the places for costumes are 820 wide together.</summary>
    public static void Wardrobe(Pen pen)
    {
        const float middle = WardrobeWidth / 2;
        pen.Soft(Paths.Rect(90, 630, 920, 36, 18), Ink.Opacity(.3f), 10);
        foreach (var side in Paths.Sides)
        {
            pen.At(middle, 0, 0, side, 1, () =>
            {
                pen.Shape(Paths.Poly(8, 410, 620, 350, 620, 366, 660, 400, 660), DarkWood, LineWidth);
                DrawDoor(pen);
            });
        }
        pen.Panel(middle - 444, 40, 888, 598, 18, Wood, LineWidth, .5f);
        DrawInside(pen, new(middle - 414, 78, middle + 414, 526));
        pen.Panel(middle - 452, 520, 904, 24, 10, Wood.Light(.25f), LineWidth);
        foreach (var x in new[] { middle - 410, middle + 8 })
        {
            pen.Panel(x, 554, 402, 66, 12, Wood.Light(.2f), 3, .6f);
            pen.Line(Paths.Rect(x + 14, 565, 374, 44, 8), DarkWood.Opacity(.35f), 3);
            pen.At(x + 201, 587, 0, .42f, () => Icons.Heart(pen, Sun));
        }
        pen.Panel(middle - 468, 22, 936, 38, 14, Wood.Light(.25f), LineWidth);
    }

    /// <summary>Hangs from (0, 0); its shoulders lie 60 below.</summary>
    public static void Hanger(Pen pen)
    {
        pen.Shape(Paths.Ribbon(6, 0, 44, 0, 22, 13, 6, 8, -11, -8, -12, -14, 0), Steel, 3);
        pen.Shape(Paths.Ribbon(8, -84, 84, 84, 84), Wood, 3);
        pen.Shape(Paths.Ribbon(16, -88, 82, -44, 56, 0, 42, 44, 56, 88, 82), Wood.Light(.3f), 3.5f);
    }

    /// <summary>A ribbon from the rail at (0, 0) to a wooden knob.</summary>
    public static void Peg(Pen pen)
    {
        pen.Panel(-9, -14, 18, 92, 8, Lilac, 3);
        pen.Soft(Paths.Oval(4, 88, 24, 22), Ink.Opacity(.25f), 5);
        pen.Shape(Paths.Oval(0, 80, 23, 23), Wood.Light(.3f), 3.5f);
        pen.Oval(-7, 72, 6, 4, White.Opacity(.7f));
    }

    private static void DrawInside(Pen pen, SKRect area)
    {
        using var back = Paths.Rect(area.Left, area.Top, area.Width, area.Height, 14);
        pen.Fill(back, Mint.Light(.5f), Mint.Light(.75f));
        pen.Inside(back, () =>
        {
            for (var x = area.Left + 12; x < area.Right; x += 58)
                pen.Rect(x, area.Top, 27, area.Height, 0, White.Opacity(.3f));
            pen.Soft(Paths.Rect(area.Left - 20, area.Top - 30, area.Width + 40, 52, 0), Ink.Opacity(.3f), 14);
            pen.Soft(Paths.Rect(area.Left, 134, area.Width, 12, 0), Ink.Opacity(.18f), 5);
            pen.Panel(area.Left - 6, 116, area.Width + 12, 15, 6, Sun, 3);
        });
        pen.Line(back, Wood.Line(), LineWidth);
    }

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
        using var glass = Paths.Rect(-178, -664, 356, 598, 128);
        pen.Fill(glass, Sky.Light(.5f), Pink.Light(.6f).Mix(Sky, .2f));
        pen.Inside(glass, () =>
        {
            pen.Rect(-180, -226, 360, 170, 0, Wood.Mix(Sky.Light(.7f), .55f));
            pen.Rect(-180, -238, 360, 14, 0, White.Opacity(.7f));
            pen.Oval(0, -154, 150, 40, White.Opacity(.8f));
            pen.Oval(0, -154, 136, 33, Lilac.Mix(Sky.Light(.7f), .4f));
            pen.Fill(Paths.Poly(1, -40, -680, 50, -680, -180, -360, -180, -486), White.Opacity(.5f));
            pen.Fill(Paths.Poly(1, 80, -680, 106, -680, -180, -282, -180, -318), White.Opacity(.4f));
        });
        pen.Line(glass, Sun.Line(), LineWidth);
        pen.At(96, -580, 0, 1, () => pen.Sparkle(26));
        pen.At(124, -534, 0, 1, () => pen.Sparkle(14));
        pen.At(0, -668, 0, 1.5f, () => Icons.Bow(pen, Coral, 3.5f));
    }
}
