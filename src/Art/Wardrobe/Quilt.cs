/*
 * Covers the box with square patches laid from (0, 0), then puts craft things into the gap between
 * the controls at the upper edge. Draw gives each patch one number, from which DrawPatch takes
 * both cloth and print. The width of the gap decides which things appear, and they are placed
 * around its middle.
 */
using SkiaSharp;
using static Art.Tone;

namespace Art;

/// <summary>The patchwork bed cover on which the album lies, with things for making one along its upper edge.</summary>
public static class Quilt
{
    private const float Patch = 176;

    // What the window's purses, tabs and close button cover of the upper edge.
    private const float Purses = 680;
    /// <summary>
    /// Measured from the right edge, whereas Purses is measured from the left.
    /// </summary>
    private const float Tabs = 1130;

    private const float NarrowestThings = 300;
    private const float WidestThings = 900;

    private static readonly SKColor[] Cloths = [Mint, Mint.Light(.45f), Mint.Mix(Sky, .5f), Mint.Light(.2f), Mint.Mix(Sky, .3f).Light(.4f)];

    public static void Draw(Pen pen, SKRect box)
    {
        for (var row = 0; row * Patch < box.Height; row++)
        {
            // The number grows by 3 along a row and by 4 downwards, so with five cloths no patch
            // matches the one beside or below it. There are three prints, so a row keeps one: row
            // 1 has 4, 7, 10, all with remainder 1, the petals.
            for (var column = 0; column * Patch < box.Width; column++)
                DrawPatch(pen, column * Patch, row * Patch, column * 3 + row * 4);
        }
        // With the right edge at 2400, 590 are free and the stickers lie alone at 975. At 2800,
        // 990 are free, and they move 250 aside for tape and pencil.
        var room = box.Right - Tabs - Purses;
        if (room < NarrowestThings)
            return;
        pen.At(Purses + room / 2, 76, 0, 1, () =>
        {
            DrawStickers(pen, room > WidestThings ? 250 : 0);
            if (room < WidestThings)
                return;
            DrawTape(pen, 74, Lilac);
            DrawTape(pen, 4, Sun);
            DrawPencil(pen, -250);
        });
    }

    private static void DrawStickers(Pen pen, float x)
    {
        using var sheet = Paths.Rect(-122, -52, 244, 104, 12);
        pen.At(x, 0, -4, 1, () =>
        {
            pen.At(0, 6, 0, 1, () => pen.Soft(sheet, Ink.Opacity(.25f), 6));
            pen.Shape(sheet, White, 3, .3f);
            pen.At(-74, 0, -10, .62f, () => Icons.Heart(pen));
            pen.At(0, 0, 8, .62f, () => Icons.Star(pen));
            pen.At(74, 0, 0, .62f, () => Icons.Paw(pen));
        });
    }

    private static void DrawTape(Pen pen, float x, SKColor color)
    {
        pen.Soft(Paths.Oval(x + 3, 9, 50, 48), Ink.Opacity(.28f), 6);
        pen.Shape(Paths.Ring(x, 0, 48, 30), color, 4);
        // Reaches 2 under the inner edge of the coloured ring, so that no gap shows between them.
        pen.Shape(Paths.Ring(x, 0, 32, 25), Wood.Light(.4f), 3);
    }

    private static void DrawPencil(Pen pen, float x) => pen.At(x, 0, -9, 1, () =>
    {
        pen.Soft(Paths.Rect(-160, 2, 316, 24, 12), Ink.Opacity(.3f), 6);
        pen.Shape(Paths.Poly(3, 108, -15, 168, 0, 108, 15), Sand, 4);
        pen.Shape(Paths.Poly(2, 146, -6, 168, 0, 146, 6), Coral, 3);
        pen.Panel(-128, -15, 240, 30, 3, Coral, 4);
        pen.Rect(-124, -4, 232, 7, 3, White.Opacity(.4f));
        pen.Panel(-146, -16, 24, 32, 3, Steel, 4);
        pen.Panel(-176, -15, 34, 30, 10, Pink, 4);
    });

    private static void DrawPatch(Pen pen, float x, float y, int number)
    {
        var color = Cloths[number % Cloths.Length];
        using var cloth = Paths.Rect(x, y, Patch, Patch, 0);
        pen.Fill(cloth, color.Light(.2f), color.Shade(.05f));
        var print = color.Shade(.13f);
        for (var i = 0; i < 16; i++)
        {
            // Centres in a grid of four by four; i / 4 drops the remainder, so i = 6 lies in
            // column 2, row 1, at (110, 66) within the patch.
            var (dx, dy) = (x + Patch * (i % 4 + .5f) / 4, y + Patch * (i / 4 + .5f) / 4);
            switch (number % 3)
            {
                case 0:
                    pen.Oval(dx, dy, 7, 7, print);
                    break;
                case 1:
                    pen.Fill(Paths.Petals(dx, dy, 11, 5, .3f), print);
                    break;
                default:
                    pen.Rect(dx - Patch / 8, y, Patch / 16, Patch / 4, 0, print.Opacity(.1f));
                    break;
            }
        }
        pen.Line(cloth, color.Shade(.3f).Opacity(.6f), 3);
        using var stitches = pen.Paint(White, 3.5f);
        stitches.PathEffect = SKPathEffect.CreateDash([13, 11], 0);
        pen.Canvas.DrawRect(SKRect.Inflate(cloth.Bounds, -9, -9), stitches);
    }
}
