using SkiaSharp;
using static Art.Tone;

namespace Art;

/// <summary>The scenery of the small pictures in dialogs. (0, 0) is the middle of the lower edge; they reach 460 to each side.</summary>
public static class Vignettes
{
    private static readonly SKColor[] Flags = [Coral, White, Sun, Mint, Lilac];

    public static void Meadow(PosterPen pen)
    {
        Landscape(pen, Sky);
        pen.Cloud(-300, -250, 170, White);
        pen.Cloud(330, -280, 140, White);
    }

    /// <summary>A blanket with a basket, under bunting.</summary>
    public static void Picnic(PosterPen pen)
    {
        Landscape(pen, Sky);
        Bunting(pen, -424);
        using var blanket = Paths.Poly(12, -330, -92, 330, -92, 420, -8, -420, -8);
        pen.Fill(blanket, White);
        pen.Inside(blanket, () => Gingham(pen, new(-440, -92, 440, 0), 44, 21, Coral.Opacity(.45f)));
        pen.Line(blanket, Coral.Line(), 4);
    }

    /// <summary>Five stars in an arc over a meadow at sunrise.</summary>
    public static void Stars(PosterPen pen)
    {
        Landscape(pen, Orange.Light(.3f));
        for (var i = -2; i <= 2; i++)
            pen.At(i * 156, -424 + i * i * 19, i * 11, 1.5f - Math.Abs(i) * .14f, () => Icons.Star(pen));
    }

    public static void Hearts(PosterPen pen)
    {
        Landscape(pen, Pink);
        for (var i = -3; i <= 3; i++)
            pen.At(i * 124, -410 + i * i * 9, i * 9, i % 2 == 0 ? 1 : .66f, () => Icons.Heart(pen));
    }

    /// <summary>A garden that rests on a smiling cloud; its lawn is at y = -170.</summary>
    public static void CloudGarden(PosterPen pen)
    {
        pen.Band(-460, 0, Hex("6DBDF0"), Hex("CDEEFB"));
        pen.Beams(0, -170, 16, White.Opacity(.16f));
        pen.Stars(new(-440, -400, 440, -200), 12);
        pen.Cloud(-400, -40, 220, White);
        pen.Cloud(410, -70, 190, White);
        pen.Oval(0, -140, 290, 56, Grass);
        pen.Tree(-228, -160, 200, Leaf);
        pen.At(212, -222, 0, 1.5f, () => Icons.Home(pen));
        pen.Foam(0, -96, 320, 48, 96);
        foreach (var side in Paths.Sides)
        {
            pen.Oval(side * 46, -92, 8, 10, Ink);
            pen.Oval(side * 84, -72, 20, 11, Pink);
        }
        pen.Stroke(Ink, 6, -16, -76, 0, -64, 16, -76);
    }

    /// <summary>A house with a padlocked diary beside it.</summary>
    public static void Diary(PosterPen pen)
    {
        Landscape(pen, Sky);
        pen.Shadow(-220, -32, 100, 12, .2f);
        pen.At(-220, -122, 0, 2.1f, () => Icons.Home(pen));
        pen.Shadow(220, -32, 90, 12, .2f);
        pen.At(220, -122, 4, 1, () =>
        {
            pen.Panel(-70, -88, 148, 178, 14, White, 5);
            pen.Panel(-78, -92, 144, 182, 14, Lilac, 5);
            pen.At(-2, -36, 0, .56f, () => Icons.Heart(pen));
            pen.At(54, 34, 0, .8f, () => Icons.Lock(pen));
        });
    }

    /// <summary>A van in a hurry, on the left half of a road.</summary>
    public static void Road(PosterPen pen)
    {
        Meadow(pen);
        pen.Bar(0, -92, 1000, 72, 0, Sand);
        pen.Shadow(-170, -50, 140, 12, .25f);
        for (var i = 0; i < 3; i++)
            pen.Bar(-370 + i % 2 * 20, -210 + i * 46, 90, 12, 6, White);
        pen.At(-170, -156, -3, 3, () => Icons.Truck(pen));
    }

    /// <summary>A shop's counter under bunting; its top is at y = -90.</summary>
    public static void Counter(PosterPen pen)
    {
        pen.Band(-480, 0, Sun.Light(.3f), Cream);
        pen.Beams(0, -200, 16, White.Opacity(.4f));
        Bunting(pen, -444);
        pen.Bar(0, -112, 1000, 40, 0, Wood);
        pen.Bar(0, -76, 1000, 80, 0, Wood.Shade(.2f));
        pen.Bar(0, -78, 1000, 6, 0, DarkWood);
    }

    public static void Landscape(PosterPen pen, SKColor sky)
    {
        pen.Band(-560, -80, sky.Light(.2f), sky.Light(.85f));
        pen.Beams(0, -100, 18, White.Opacity(.18f));
        pen.Hill(Mint.Mix(sky, .25f), -500, -170, -300, -190, -40, -140, 240, -180, 500, -160);
        pen.Tree(-405, -110, 170, Leaf);
        pen.Tree(410, -105, 150, Pink);
        pen.Hill(Grass, -500, -105, -200, -125, 200, -118, 500, -100);
        PosterPen.Spread(new(-450, -90, 450, -10), 22, (x, y, i) =>
        {
            pen.Flat(Paths.Petals(x, y, 9, 5, .5f), i % 3 == 0 ? Pink : White);
            pen.Dot(x, y, 3, Sun);
        });
    }

    /// <summary>Crossing stripes of a colour that is partly transparent.</summary>
    public static void Gingham(Pen pen, SKRect area, float width, float height, SKColor color)
    {
        for (var x = area.Left; x < area.Right; x += 2 * width)
            pen.Rect(x, area.Top, width, area.Height, 0, color);
        for (var y = area.Top; y < area.Bottom; y += 2 * height)
            pen.Rect(area.Left, y, area.Width, height, 0, color);
    }

    /// <summary>Two swags of flags, 924 wide together, around x = 0.</summary>
    public static void Bunting(Pen pen, float top)
    {
        for (var i = 0; i < 14; i++)
        {
            var (x, y) = (i * 66 - 429, top + 26 * MathF.Abs(MathF.Sin((i + .5f) * MathF.PI / 7)));
            using var flag = Paths.Poly(4, x - 32, y, x + 32, y, x, y + 54);
            pen.Shape(flag, Flags[i % Flags.Length], 3);
        }
    }
}
