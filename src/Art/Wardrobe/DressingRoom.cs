using SkiaSharp;
using static Art.Interior;
using static Art.Tone;

namespace Art;

/// <summary>The closet's room with its mirror and rug, and the open wardrobe.</summary>
public static class DressingRoom
{
    public const float WardrobeWidth = 1100;
    public const float WardrobeHeight = 610;

    /// <summary>The distances of the rug's middle and of the wall's foot from the lower edge.</summary>
    public const float RugHeight = 900;
    private const float WallFoot = 1040;

    public static void Draw(Pen pen, SKRect box)
    {
        var (floor, middle) = (box.Bottom - WallFoot, box.MidX);
        Wall(pen, box.Width, floor, Pink.Light(.15f));
        Floor(pen, new(-10, floor, box.Right + 10, box.Bottom + 10));
        pen.At(128, floor - 560, 0, .92f, () => Window(pen, Lilac));
        Shelf(pen, box.Right - 224, floor - 520, 204);
        HatBox(pen, box.Right - 154, floor - 520, 104, 74, Mint);
        Spool(pen, box.Right - 60, floor - 520, 64, Coral);
        pen.At(middle, floor + 36, 0, 1, () => DrawMirror(pen));
        FloorShadow(pen, 104, floor + 62, 70);
        pen.At(104, floor + 62, 0, 1.25f, () => Plant(pen));
        FloorShadow(pen, box.Right - 116, floor + 66, 96);
        HatBox(pen, box.Right - 116, floor + 66, 170, 104, Sky);
        HatBox(pen, box.Right - 108, floor - 44, 124, 76, Sun);
        pen.At(box.Right - 108, floor - 116, 0, .9f, () => Icons.Bow(pen, Coral, 5));
        Rug(pen, middle, box.Bottom - RugHeight, 400, 88, Lilac);
    }

    /// <summary>The rail and the pegs lie 124 below the upper edge; the places for costumes are 820 wide together.</summary>
    public static void Wardrobe(Pen pen)
    {
        const float middle = WardrobeWidth / 2;
        pen.Soft(Paths.Rect(90, 580, 920, 36, 18), Ink.Opacity(.3f), 10);
        foreach (var side in Paths.Sides)
        {
            pen.At(middle, 0, 0, side, 1, () =>
            {
                pen.Shape(Paths.Poly(8, 410, 570, 350, 570, 366, 610, 400, 610), DarkWood, Line);
                DrawDoor(pen);
            });
        }
        pen.Panel(middle - 444, 40, 888, 548, 18, Wood, Line, .5f);
        DrawInside(pen, new(middle - 414, 78, middle + 414, 468));
        pen.Panel(middle - 452, 462, 904, 24, 10, Wood.Light(.25f), Line);
        foreach (var x in new[] { middle - 410, middle + 8 })
        {
            pen.Panel(x, 498, 402, 72, 12, Wood.Light(.2f), 3, .6f);
            pen.Line(Paths.Rect(x + 14, 510, 374, 48, 8), DarkWood.Opacity(.35f), 3);
            pen.At(x + 201, 534, 0, .42f, () => Icons.Heart(pen, Sun));
        }
        pen.Panel(middle - 468, 22, 936, 38, 14, Wood.Light(.25f), Line);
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
        pen.Line(back, Wood.Line(), Line);
    }

    private static void DrawDoor(Pen pen)
    {
        pen.Shape(Paths.Poly(10, 440, 66, 544, 30, 544, 600, 440, 570), Wood.Light(.2f), Line, .6f);
        pen.Shape(Paths.Poly(8, 462, 96, 524, 76, 524, 290, 462, 294), Mint.Light(.35f), 3, .5f);
        pen.Shape(Paths.Poly(8, 462, 350, 524, 354, 524, 556, 462, 540), Mint.Light(.35f), 3, .5f);
        pen.At(493, 186, 0, .36f, .5f, () => Icons.Heart(pen, Rose));
        pen.Shape(Paths.Oval(524, 322, 11, 14), Sun, 3);
    }

    /// <summary>Stands on (0, 0) and is 790 high.</summary>
    private static void DrawMirror(Pen pen)
    {
        FloorShadow(pen, 0, 0, 290);
        foreach (var side in Paths.Sides)
        {
            pen.Shape(Paths.Ribbon(24, 304 * side, -400, 304 * side, -8), Wood, Line);
            pen.Panel(304 * side - 44, -20, 88, 24, 11, DarkWood, Line);
            pen.Shape(Paths.Oval(304 * side, -412, 22, 22), Sun, Line);
        }
        pen.Shape(Paths.Fluffy(Paths.Rect(-282, -770, 564, 720, 250), 56, .3f), Sun, Line, .6f);
        using var glass = Paths.Rect(-250, -738, 500, 656, 224);
        pen.Fill(glass, Sky.Light(.55f), White.Mix(Sky, .14f), 60);
        pen.Inside(glass, () =>
        {
            pen.Fill(Paths.Poly(1, -70, -760, 40, -760, -260, -340, -260, -490), White.Opacity(.55f));
            pen.Fill(Paths.Poly(1, 76, -760, 106, -760, -260, -250, -260, -292), White.Opacity(.45f));
            pen.Rect(-260, -190, 520, 120, 0, Wood.Opacity(.22f));
        });
        pen.Line(glass, Sun.Line(), Line);
        pen.At(176, -610, 0, 1, () => pen.Sparkle(30));
        pen.At(206, -556, 0, 1, () => pen.Sparkle(16));
        pen.At(0, -738, 0, 1.7f, () => Icons.Bow(pen, Coral, 3.5f));
    }
}
