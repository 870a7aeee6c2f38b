/*
 * Paints the parts from which rooms are put together, with no state kept between calls. Wall and
 * Floor are the background and come before the rest; they join when the floor's area begins at the
 * y where the wall ends. Each piece is built from back to front, and the parts that hide seams and
 * ends come last. Window and Plant take no position but draw at (0, 0), so the caller moves the
 * pen.
 */
using SkiaSharp;
using static Art.Tone;

namespace Art;

/// <summary>Walls, floors and small things that the spinning room and the dressing room share.</summary>
public static class Interior
{
    public const float LineWidth = 4;

    /// <summary>In degrees.</summary>
    private const float SimilarHue = 18;

    /// <summary>Striped paper with dots above white panelling, down to the floor's edge.</summary>
    public static void Wall(Pen pen, float width, float floor, SKColor paper)
    {
        pen.Fill(Paths.Rect(-10, -10, width + 20, floor + 12, 0), paper.Light(.5f), paper.Light(.15f));
        // Stripes 46 wide repeat every 104, and x + 75 is the middle of the gap between them. Both
        // loops go on behind the panelling, which is painted over them. The last stripe may pass
        // the width, as from 634 to 680 in a wall of 640, so a caller that needs a clean edge has
        // to clip.
        for (var x = 10f; x < width; x += 104)
        {
            pen.Rect(x, -10, 46, floor, 0, White.Opacity(.22f));
            for (var y = 40f; y < floor; y += 78)
                pen.Fill(Paths.Petals(x + 75, y, 9, 5, .3f), White.Opacity(.55f));
        }
        var top = floor - 130;
        pen.Rect(-10, top, width + 20, 130, 0, Cream);
        for (var x = 18f; x < width; x += 124)
            pen.Line(Paths.Rect(x, top + 30, 96, 64, 8), Sand.Shade(.15f), 3);
        pen.Panel(-10, top - 8, width + 20, 18, 4, White, 3, .5f);
        pen.Panel(-10, floor - 20, width + 20, 22, 3, White, 3, .5f);
    }

    public static void Floor(Pen pen, SKRect area)
    {
        pen.Fill(Paths.Rect(area.Left, area.Top, area.Width, area.Height, 0), Wood.Shade(.08f), Wood.Light(.35f));
        var row = 0;
        // The step uses the height before it grows, so each board begins where the last one ended:
        // 0, 34, 75 and 123 below the top. Broader boards lower down make the floor seem to come
        // closer.
        for (float y = area.Top, height = 34; y < area.Bottom; y += height, height += 7, row++)
        {
            pen.Rect(area.Left, y, area.Width, 3, 0, DarkWood.Opacity(.35f));
            // Shifts the joints by 0, 137, 274 and then 111, so that they don't line up in
            // neighbouring boards.
            for (var x = area.Left + row * 137 % 300; x < area.Right; x += 330)
            {
                pen.Rect(x, y, 3, height, 0, DarkWood.Opacity(.3f));
                pen.Stroke(DarkWood.Opacity(.13f), 3, x + 50, y + height * .5f, x + 110, y + height * .42f, x + 190, y + height * .55f);
            }
        }
    }

    /// <summary>A braided rug with a scalloped edge.</summary>
    public static void Rug(Pen pen, float x, float y, float rx, float ry, SKColor color)
    {
        pen.Soft(Paths.Oval(x, y + 8, rx + 8, ry + 6), Ink.Opacity(.2f), 8);
        pen.Shape(Paths.Fluffy(Paths.Oval(x, y, rx, ry), 40, .3f), White, 3, .4f);
        // Goes from large to small, as each oval covers the middle of the one before and leaves a
        // ring of it.
        foreach (var (size, tone) in new[] { (.93f, color), (.76f, Cream), (.68f, color.Light(.45f)), (.42f, color.Light(.1f)) })
            pen.Oval(x, y, rx * size, ry * size, tone);
        // Forty beads, 9 degrees apart. The .845 lies halfway between .93 and .76, in the middle
        // of the outer ring.
        for (var i = 0; i < 40; i++)
            pen.Oval(x + rx * .845f * MathF.Cos(i * MathF.Tau / 40), y + ry * .845f * MathF.Sin(i * MathF.Tau / 40), 7, 3, White);
    }

    /// <summary>A window of 180 by 210 with curtains, around (0, 0).</summary>
    public static void Window(Pen pen, SKColor curtain, bool isWinter = false)
    {
        using var glass = Paths.Rect(-78, -92, 156, 184, 10);
        pen.Panel(-92, -106, 184, 212, 16, White, LineWidth, .5f);
        if (isWinter)
            pen.Fill(glass, Hex("86B6EA"), Hex("C9DCF6"));
        else
            pen.Fill(glass, Sky, Sky.Light(.8f));
        pen.Inside(glass, () =>
        {
            pen.Fill(Paths.Fluffy(Paths.Oval(isWinter ? 34 : 22, -48, isWinter ? 24 : 40, 11), 20), isWinter ? Ramp.Snow[.7f] : White);
            pen.Oval(-40, 100, 100, 58, isWinter ? Ramp.Snow[.62f] : Grass.Light(.3f));
            pen.Shape(Paths.Fluffy(Paths.Oval(44, 70, 44, 44), 26), isWinter ? Leaf.Mix(Ramp.Snow[.3f], .6f) : Leaf);
            if (isWinter)
                DrawSnow(pen);
        });
        // Both bars are drawn in the line's colour, 14 wide, and then both in white, 10 wide. With
        // one pass per bar, the outline of the second would cross the white of the first.
        foreach (var (grow, color) in new[] { (2f, White.Line().Opacity(.7f)), (0, White) })
        {
            pen.Rect(-5 - grow, -92, 10 + 2 * grow, 184, 0, color);
            pen.Rect(-78, -5 - grow, 156, 10 + 2 * grow, 0, color);
        }
        pen.Panel(-108, 98, 216, 20, 8, White, LineWidth, .5f);
        foreach (var s in Paths.Sides)
        {
            pen.Shape(Paths.Poly(14, 112 * s, -116, 36 * s, -116, 58 * s, -40, 92 * s, 16, 76 * s, 88, 116 * s, 88), curtain, LineWidth);
            pen.Stroke(curtain.Shade(.3f), 3, 76 * s, -104, 84 * s, -44, 102 * s, 8);
            // Only the middle is mirrored by s; the 17 is half the width and is subtracted on both
            // sides.
            pen.Panel(103 * s - 17, 10, 34, 13, 6, Sun, 3);
        }
        pen.Panel(-126, -126, 252, 14, 7, DarkWood, 3);
    }

    /// <summary>On the bush before the window, on its sill and in the air.</summary>
    private static void DrawSnow(Pen pen)
    {
        pen.Fill(Paths.Fluffy(Paths.Oval(42, 44, 36, 20), 20), Ramp.Snow[.8f]);
        // Window's clip ends at the glass's lower edge, 92, so only the upper 10 of this oval
        // show, as a mound.
        pen.Oval(0, 98, 96, 16, Ramp.Snow[.85f]);
        (float X, float Y, float Size)[] flakes =
            [(-62, -70, 4), (-28, -44, 3), (-50, -8, 5), (-18, 22, 4), (-60, 40, 3), (12, -74, 4), (30, -18, 5), (62, -56, 3), (64, 10, 4), (18, 6, 3)];
        foreach (var (x, y, size) in flakes)
            pen.Oval(x, y, size, size, White);
    }

    /// <summary>
    /// The y is the board's upper surface, where things stand. Both brackets keep 26 from their
    /// end, the right one as 42 less its width of 16.
    /// </summary>
    public static void Shelf(Pen pen, float x, float y, float width)
    {
        pen.Soft(Paths.Rect(x + 4, y + 14, width, 18, 6), Ink.Opacity(.2f), 6);
        foreach (var bracket in new[] { x + 26, x + width - 42 })
            pen.Shape(Paths.Poly(4, bracket, y + 10, bracket + 16, y + 10, bracket + 16, y + 46, bracket, y + 46), DarkWood, 3);
        pen.Panel(x, y, width, 18, 7, Wood, LineWidth);
    }

    /// <summary>Stands on (x, y).</summary>
    public static void Spool(Pen pen, float x, float y, float height, SKColor thread)
    {
        pen.Panel(x - 17, y - height, 34, height, 7, thread, 3);
        for (var turn = 14f; turn < height - 12; turn += 9)
            pen.Stroke(thread.Shade(.3f), 2, x - 14, y - turn, x + 14, y - turn - 4);
        pen.Panel(x - 23, y - height - 4, 46, 11, 5, Sand, 3);
        pen.Panel(x - 23, y - 10, 46, 11, 5, Sand, 3);
    }

    /// <summary>A round striped box that stands on (x, y).</summary>
    public static void HatBox(Pen pen, float x, float y, float width, float height, SKColor color)
    {
        using var body = Paths.Rect(x - width / 2, y - height, width, height, 12);
        pen.Shape(body, color.Light(.5f));
        pen.Inside(body, () =>
        {
            // The last stripe may pass the edge, which is why the body clips it: in a box 160 wide
            // it runs from 68 to 81, and the edge is at 80.
            for (var stripe = x - width / 2 + 8; stripe < x + width / 2; stripe += 28)
                pen.Rect(stripe, y - height, 13, height, 0, color.Opacity(.8f));
        });
        pen.Line(body, color.Line(), LineWidth);
        pen.Panel(x - width / 2 - 7, y - height - 6, width + 14, 24, 9, color, LineWidth);
    }

    /// <summary>Stands on (0, 0) and is about 200 high.</summary>
    public static void Plant(Pen pen)
    {
        // The outer leaves come first and the upright one last, in front. The pot follows them and
        // hides their roots at -62.
        foreach (var (turn, size) in new[] { (-52, .8f), (50, .82f), (-24, 1), (26, .95f), (0, 1.1f) })
        {
            pen.At(0, -62, turn, size, () =>
            {
                // The angle also picks the colour: -52, -24 and 0 are multiples of 4 and get Leaf,
                // 50 and 26 get Pine.
                pen.Shape(Paths.Mirror(0, -134, 20, -104, 24, -66, 5, -26, 0, 0), turn % 4 == 0 ? Leaf : Pine, 3.5f);
                pen.Stroke(White.Opacity(.4f), 3, 0, -30, 0, -108);
            });
        }
        pen.Shape(Paths.Poly(10, -42, -62, 42, -62, 31, 0, -31, 0), Clay, LineWidth);
        pen.Panel(-49, -76, 98, 24, 9, Clay.Light(.2f), LineWidth);
    }

    /// <summary>
    /// Pennants on a string that sags between two points of the same height. None has the colour of the wall, on which it would be hard to see.
    /// </summary>
    public static void Bunting(Pen pen, float left, float right, float y, float sag, SKColor wall)
    {
        SKColor[] colors = [.. new[] { Coral, Sun, Mint, Sky, Pink, Lilac }.Where(color => MathF.Abs(color.Hue - wall.Hue) > SimilarHue)];
        // A pennant is 46 wide and gets at least 62, so neighbours keep apart; 640 across gives
        // 10. Below 62 only the string is drawn.
        var count = (int)((right - left) / 62);
        var quarter = (right - left) / 4;
        pen.Stroke(
            Choco, 3, left, y, left + quarter, y + sag * .75f, (left + right) / 2, y + sag, right - quarter, y + sag * .75f, right, y);
        for (var i = 0; i < count; i++)
        {
            var share = (i + .5f) / count;
            var color = colors[i % colors.Length];
            // The height follows a parabola, 0 at the ends and sag in the middle. At a quarter it
            // gives .75 of sag, like the string's points, so the two have to change together. The
            // lean goes from almost 17 degrees on the left to almost -17 on the right.
            pen.At(left + (right - left) * share, y + sag * 4 * share * (1 - share), (.5f - share) * 34, 1, () =>
                pen.Shape(Paths.Poly(4, -23, 0, 23, 0, 0, 50), color, 3, .6f));
        }
    }

    /// <summary>
    /// Has to be drawn before the thing that stands on (x, y), which would otherwise lie under it.
    /// </summary>
    public static void FloorShadow(Pen pen, float x, float y, float rx) => pen.Soft(Paths.Oval(x, y, rx, 13), Ink.Opacity(.25f), 7);
}
