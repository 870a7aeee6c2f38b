/*
 * Paints a hotel room at night, from the wall and its windows to the floor, the beds and the sign.
 * Window and Bed are drawn in the coordinates of the first bed, and Backdrop repeats them at a
 * smaller scale for the other guests when the sheet is wide. Only those beds get a Nameplate here.
 * Alarm is a layer of its own that the caller places.
 */
using SkiaSharp;
using static Art.Tone;

namespace Art;

/// <summary>A hotel bed with more mattresses than it needs.</summary>
public static class NapPoster
{
    public static readonly SKColor Dusk = Hex("4B3F94");

    /// <summary>Where the beds of the other guests stand, and their size as a share of the first.</summary>
    public const float NeighbourAt = 1230;

    public const float NeighbourSize = .74f;

    /// <summary>
    /// Listed from the top of the pile down. Bed takes the number of mattresses from here, but its
    /// footboard stays where it is, so a longer list would run down behind it.
    /// </summary>
    private static readonly SKColor[] Mattresses = [Mint, Sun, Rose, Sky];

    public static void Backdrop(PosterPen pen)
    {
        pen.Sky(Hex("6E5CC0"), Hex("9C85DE"), Hex("CDB2EE"));
        pen.Repeat(120, i => pen.Bar(i * 120 + 60, -1230, 50, 1900, 0, White.Opacity(.08f)));
        Window(pen);
        pen.Beside(side => pen.At(side * NeighbourAt, -20, 0, NeighbourSize, () => Window(pen)));
        // Covers the lower ends of the wall's stripes at 670; the skirting board then hides the
        // seam at 660.
        pen.Floor(660, Hex("E9A9B8"), Hex("C77FA4"));
        pen.Strip(630, 36, Cream);
        pen.Oval(0, 850, 640, 130, Cream.Opacity(.35f));
        pen.Beside(side =>
        {
            pen.Oval(side * NeighbourAt, 820, 480, 90, Cream.Opacity(.35f));
            Lamp(pen, side * 760);
            Lamp(pen, side * 1700);
            // Keeps the feet at 800 whatever the scale: 800 * .74 is 592, and the offset adds 208.
            pen.At(side * NeighbourAt, 800 * (1 - NeighbourSize), 0, NeighbourSize, () =>
            {
                Bed(pen);
                // 620 is the middle of the cream plate on the footboard, which runs from 530 to
                // 710.
                pen.At(0, 620, 0, 1, () => Nameplate(pen, side < 0));
            });
        });
        Bed(pen);
        foreach (var side in Paths.Sides)
            pen.Tube(Sun, 6, side * 330, -1230, side * 330, -900);
        pen.Block(0, -920, 900, 250, 125, Dusk);
        pen.Border(0, -902, 864, 214, 107, Sun);
        for (var i = -2; i <= 2; i++)
            pen.At(i * 84, -672, 0, .74f, () => Icons.Star(pen));
    }

    /// <summary>An alarm clock; (0, 0) is between its feet.</summary>
    public static void Alarm(PosterPen pen)
    {
        foreach (var side in Paths.Sides)
        {
            pen.Tube(Sun, 12, side * 30, -30, side * 48, -6);
            pen.Disc(side * 48, -140, 28, Sun);
        }
        // Painted after feet and bells, so that it hides their inner ends.
        pen.Disc(0, -82, 66, Red);
        pen.Dot(0, -82, 50, White);
        pen.Stroke(Ink, 7, 0, -82, 0, -118);
        pen.Stroke(Ink, 7, 0, -82, 22, -70);
    }

    /// <summary>Sounds of sleep, drawn since they are the same in every language: "Shh" or "Zzz" around (0, 0).</summary>
    private static void Nameplate(PosterPen pen, bool isHush)
    {
        const float line = 17;
        if (!isHush)
        {
            foreach (var (x, size) in new[] { (-96f, 1.3f), (6, 1), (88, .8f) })
            {
                pen.At(x, 0, 0, size, () =>
                {
                    // Four corners in writing order. The path must stay open, or a second diagonal
                    // would cross the letter.
                    using var letter = Paths.Build(path => path.AddPoly([new(-32, -38), new(32, -38), new(-32, 38), new(32, 38)], close: false));
                    pen.Line(letter, Dusk, line);
                });
            }
            return;
        }
        pen.Stroke(Dusk, line, -62, -36, -92, -50, -122, -34, -114, -8, -78, 6, -68, 32, -98, 50, -130, 34);
        foreach (var x in (float[])[-22, 72])
        {
            pen.Stroke(Dusk, line, x, -50, x, 48);
            pen.Stroke(Dusk, line, x, 14, x + 26, -10, x + 50, 14, x + 50, 48);
        }
    }

    private static void Lamp(PosterPen pen, float x)
    {
        pen.Glow(x, 130, 330, Sun, .55f);
        pen.Shadow(x, 760, 90, 14);
        // The pole's ends lie under the foot and the shade, which are painted after it.
        pen.Tube(Sun, 12, x, 180, x, 740);
        pen.Block(x, 730, 130, 30, 15, Sun);
        pen.Solid(Paths.Poly(20, x - 60, 40, x + 60, 40, x + 110, 220, x - 110, 220), Cream, () => pen.Bar(x, 190, 260, 14, 0, Rose));
    }

    private static void Window(PosterPen pen)
    {
        pen.Block(0, -590, 760, 1000, 340, Cream);
        pen.Block(0, -560, 700, 940, 320, Hex("2F2F73"), () =>
        {
            // A band runs across the whole sheet, so it has to be painted as a pattern, which
            // Solid keeps inside the pane.
            pen.Band(-560, 380, Hex("262A68"), Hex("6A5BC4"));
            pen.Stars(new(-340, -550, 340, 0), 34);
            pen.Glow(-150, -380, 220, Sun, .5f);
            using var full = Paths.Oval(-150, -380, 104, 104);
            using var bite = Paths.Oval(-100, -412, 88, 88);
            // The smaller circle is shifted to the upper right and reaches past the edge of the
            // larger one, which leaves a crescent.
            pen.Flat(full.Op(bite, SKPathOp.Difference), Sun.Light(.4f));
            pen.Landscape(-230, brush => brush.Cloud(186, 0, 150, 3));
        });
    }

    private static void Bed(PosterPen pen)
    {
        pen.Shadow(0, 800, 520, 30, .4f);
        // The pillow ends near 100 and the top mattress starts at 70, so the pillow must come
        // first to look tucked in behind it.
        pen.At(-290, 20, -14, 1, () => pen.Block(0, -110, 280, 190, 70, White));
        // From the bottom up, as each mattress is 112 high but only 104 below the next, and the
        // upper one should overlap. The tops run from 382 to 70, shifted by 14 to the right and
        // left in turn.
        for (var i = Mattresses.Length - 1; i >= 0; i--)
        {
            var x = i % 2 * 28 - 14f;
            var top = 70f + i * 104;
            var isDotted = i % 2 == 0;
            pen.Block(x, top, 850, 112, 52, Mattresses[i], () =>
            {
                for (var at = -400; at < 440; at += 66)
                {
                    // Whole-number division picks the height of a dot: -400 gives 6 and stays up,
                    // -334 gives 5 and sits 28 lower. Abs keeps the remainder from going negative
                    // on the left half.
                    if (isDotted)
                        pen.Dot(at, top + 44 + Math.Abs(at / 66) % 2 * 28, 11, White.Opacity(.8f));
                    else
                        pen.Bar(at, top, 24, 112, 0, White.Opacity(.5f));
                }
            });
        }
        // The footboard hides the lower part of the last mattress; posts and knobs then cover its
        // sides.
        pen.Solid(Paths.Poly(40, -450, 740, -450, 500, -240, 490, 0, 440, 240, 490, 450, 500, 450, 740), Wood);
        pen.Block(0, 530, 800, 180, 40, Cream);
        foreach (var side in Paths.Sides)
        {
            pen.Block(side * 462, 430, 62, 370, 18, DarkWood.Light(.2f));
            pen.Disc(side * 462, 408, 42, Sun);
        }
    }
}
