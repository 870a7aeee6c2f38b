using SkiaSharp;
using static Art.Interior;
using static Art.Tone;

namespace Art;

/// <summary>
/// The room in which fur is spun into yarn. The wheel, the basket and the spinner are pictures of their own. In a higher box there is
/// more of the wall and of the floor.
/// </summary>
public static class SpinningRoom
{
    public const float Width = 1052;
    public const float Height = 680;
    public const float WheelRadius = 132;

    public static readonly SKPoint Hub = new(806, 398);

    /// <summary>Where the ball lies that grows while the wheel turns.</summary>
    public static readonly SKPoint Ball = new(972, 622);

    private const float FloorEdge = 510;

    /// <summary>How much more wall than in the lowest room a large window needs.</summary>
    private const float RoomForLargeWindow = 360;

    /// <summary>Where balls of fur lie in the basket, from the lowest upwards.</summary>
    private static readonly SKPoint[] FurPlaces =
    [
        new(0, -98), new(-52, -104), new(54, -102), new(-26, -136), new(30, -140), new(-72, -150), new(74, -146), new(0, -182),
        new(-48, -200), new(46, -204), new(0, -240),
    ];

    /// <summary>How many balls lie in the basket at each fill.</summary>
    private static readonly int[] FurCounts = [0, 1, 3, 5, 8, 11];

    /// <summary>How much larger than usual everything stands in a box of this size, and how far above its lower edge.</summary>
    public static (float Scale, float Above) PlaceIn(float width, float height)
    {
        var scale = width / Width;
        return (scale, MathF.Max(0, height - Height * scale) * .3f);
    }

    public static void Draw(Pen pen, SKRect box, bool isWinter)
    {
        var (scale, above) = PlaceIn(box.Width, box.Height);
        using var frame = Paths.Rect(box.Left, box.Top, box.Width, box.Height, 40);
        pen.Inside(frame, () => pen.At(box.Left, box.Bottom - above - Height * scale, 0, scale, () =>
        {
            var (top, bottom) = ((box.Height - above) / scale - Height, Height + above / scale);
            pen.At(0, -top, 0, 1, () =>
            {
                Wall(pen, Width, FloorEdge + top, Lilac.Light(.3f));
                Bunting(pen, -20, 520, 14, 34, Lilac);
                Bunting(pen, 520, Width + 20, 14, 34, Lilac);
            });
            Floor(pen, new(0, FloorEdge, Width, bottom));
            DrawShelf(pen);
            if (top > RoomForLargeWindow)
                DrawHighWall(pen, isWinter);
            else
                pen.At(152, 216, 0, 1.08f, () => Window(pen, Pink, isWinter));
            Rug(pen, 560, 606, 400, 56, Mint);
            FloorShadow(pen, 780, 618, 170);
            DrawStand(pen);
        }));
        pen.Line(frame, White.Line(), 18);
        pen.Line(frame, White, 11);
    }

    /// <summary>Around its hub at (0, 0).</summary>
    public static void Wheel(Pen pen)
    {
        for (var turn = 0; turn < 360; turn += 45)
        {
            pen.At(0, 0, turn, 1, () =>
            {
                pen.Panel(-5, -WheelRadius + 10, 10, WheelRadius - 14, 4, Wood, 3);
                pen.Shape(Paths.Oval(0, -66, 10, 16), Wood.Light(.2f), 3);
            });
        }
        pen.Shape(Paths.Ring(0, 0, WheelRadius, WheelRadius - 27), Coral, LineWidth, .5f);
        for (var turn = 0; turn < 360; turn += 15)
            pen.At(0, 0, turn, 1, () => pen.Oval(0, 13 - WheelRadius, 4, 4, White));
        pen.Shape(Paths.Petals(0, 0, 30, 6, .2f), Sun, LineWidth);
        pen.Shape(Paths.Oval(0, 0, 10, 10), DarkWood, 3);
    }

    /// <summary>From the basket over the wheel and its spool to the ball.</summary>
    public static void Thread(Pen pen)
    {
        var (x, y) = (Hub.X, Hub.Y);
        using var fur = Paths.Curve(false, 150, 530, 240, 470, 380, 500, 560, 478, x - 96, y + 84);
        pen.Line(fur, Hex("B9A0B4"), 15);
        pen.Line(fur, White, 9);
        using var yarn = Paths.Curve(false, 946, 436, 958, 500, 946, 560, Ball.X - 4, Ball.Y - 20);
        pen.Line(yarn, Coral.Line(), 8);
        pen.Line(yarn, Coral.Light(.2f), 4.5f);
    }

    /// <summary>Stands on (0, 0); the fill goes from 0, empty, to 5.</summary>
    public static void Basket(Pen pen, int fill)
    {
        FloorShadow(pen, 0, -2, 100);
        pen.Shape(Paths.Oval(0, -92, 108, 26), DarkWood.Shade(.3f), LineWidth);
        foreach (var (index, place) in FurPlaces.Take(FurCounts[fill]).Index().Reverse())
            pen.At(place.X, place.Y, index * 50, .88f, () => Currency.FurBall(pen));
        using var body = Paths.Blob(-108, -90, -60, -74, 0, -70, 60, -74, 108, -90, 100, -40, 76, -4, 0, 3, -76, -4, -100, -40);
        pen.Shape(body, Wood);
        pen.Inside(body, () =>
        {
            for (var row = 0; row < 4; row++)
            {
                for (var x = -120 + row % 2 * 19; x < 120; x += 38)
                    pen.Panel(x, -66 + row * 18 - x * x / 900f, 32, 14, 7, Wood.Light(.35f), 2, .6f);
            }
        });
        pen.Line(body, Wood.Line(), LineWidth);
        pen.Shape(Paths.Ribbon(17, -108, -90, -60, -73, 0, -69, 60, -73, 108, -90), Sand, LineWidth);
        pen.At(0, -62, 0, .7f, () => Icons.Bow(pen, Lilac, 5));
    }

    private static void DrawShelf(Pen pen)
    {
        Shelf(pen, 770, 212, 256);
        pen.At(812, 184, 0, .74f, () => Currency.BronzeYarn(pen));
        pen.At(874, 184, 0, .74f, () => Currency.SilverYarn(pen));
        pen.At(843, 138, 0, .74f, () => Currency.GoldYarn(pen));
        Spool(pen, 940, 212, 78, Mint);
        Spool(pen, 992, 212, 58, Rose);
    }

    /// <summary>With a window above the speech balloon, and things on shelves around it.</summary>
    private static void DrawHighWall(Pen pen, bool isWinter)
    {
        pen.At(262, -152, 0, 1.66f, () => Window(pen, Pink, isWinter));
        Shelf(pen, 40, 220, 250);
        HatBox(pen, 112, 220, 116, 80, Pink);
        HatBox(pen, 112, 140, 88, 50, Sky);
        pen.At(226, 220, 0, .56f, () => Plant(pen));
        Shelf(pen, 620, -70, 380);
        Spool(pen, 668, -70, 84, Lilac);
        Spool(pen, 722, -70, 62, Coral);
        Spool(pen, 776, -70, 74, Sun);
        HatBox(pen, 892, -70, 156, 92, Mint);
    }

    /// <summary>The spool is on the far side of the wheel, so that there is room for the spinner.</summary>
    private static void DrawStand(Pen pen)
    {
        var (x, y) = (Hub.X, Hub.Y);
        pen.Shape(Paths.Ribbon(18, 922, 548, 946, 616), DarkWood, LineWidth);
        pen.Shape(Paths.Ribbon(18, 740, 560, 708, 618), DarkWood, LineWidth);
        pen.Panel(780, 600, 110, 15, 7, Wood, 3);
        pen.Stroke(Choco, 5, 796, 602, x - 8, y);
        foreach (var s in Paths.Sides)
            pen.Shape(Paths.Ribbon(19, x, y, x + 48 * s, 552), DarkWood, LineWidth);
        pen.Shape(Paths.Ribbon(16, 968, 420, 958, 544), DarkWood, LineWidth);
        pen.Shape(Paths.Ribbon(28, 712, 560, 980, 542), Wood, LineWidth);
        pen.Stroke(Cream.Line(), 3, 962, 398, x + 62, y - WheelRadius + 14);
        pen.Stroke(Cream.Line(), 3, 962, 430, x + 66, y + WheelRadius - 16);
        pen.At(926, 414, 90, 1.1f, () => Spool(pen, 0, 0, 62, Coral));
    }
}
