using SkiaSharp;
using static Art.Tone;

namespace Art;

/// <summary>The wall, counter and awning of the kitchen. Each piece is one station wide and joins its neighbours.</summary>
public static class KitchenRoom
{
    /// <summary>Half the width of a picture: a little more than half a station, so that neighbours overlap.</summary>
    private const float Edge = 678;

    /// <summary>Half the width of what is drawn. It runs past the picture's edge, where a half-covered pixel would show as a seam.</summary>
    private const float Half = Edge + 12;

    private const float Stripe = 135;

    /// <summary>From the counter's back edge down to the floor.</summary>
    private const float FloorTop = 755;

    /// <summary>From the counter's back edge past the lower edge of the tallest screen.</summary>
    private const float FloorEnd = 1000;

    /// <summary>The upper edge of the cupboards' fronts, and the middle of the glass one.</summary>
    private const float FrontTop = 446;
    private const float GlassX = 168.75f;

    private static readonly SKColor Honey = Hex("F0BF83");
    private static readonly SKColor Cabinet = Hex("7FCDBB");
    private static readonly SKColor Boards = Hex("E3B893");

    /// <summary>The tallest screen around (0, 0).</summary>
    public static readonly Figure Wall = new(new(-700, -1300, 700, 1300), pen =>
        pen.Fill(Paths.Rect(-700, -1300, 1400, 2600, 0), Hex("FFE6CC"), Hex("FFF6E4")));

    /// <summary>Stripes with small hearts, from (0, 0) upwards; they repeat with the width of the picture.</summary>
    public static readonly Figure Wallpaper = new(new(-Stripe, -1300, Stripe, 0), pen =>
    {
        pen.Rect(-Stripe / 2, -1300, Stripe, 1300, 0, Hex("FFC9AE").Opacity(.36f));
        foreach (var side in Paths.Sides)
            pen.Rect(side * (Stripe / 2 + 12) - 2, -1300, 4, 1300, 0, Hex("FFC9AE").Opacity(.4f));
        for (var y = -1240; y < 0; y += 150)
            pen.At(0, y, 0, 1, () => pen.Fill(Paths.Mirror(0, -5, 7, -12, 14, -6, 10, 5, 0, 14), White.Opacity(.75f)));
    });

    /// <summary>Tiles above the counter, whose back edge is at (0, 0).</summary>
    public static readonly Figure Splashback = new(new(-Edge, -310, Edge, 4), pen =>
    {
        pen.Soft(Paths.Rect(-800, -286, 1600, 30, 0), Hex("C98F7A").Opacity(.25f), 7);
        pen.Rect(-Half, -270, 2 * Half, 274, 0, Hex("EBD9D0"));
        for (var row = 0; row < 3; row++)
        {
            for (var column = -5; column <= 4; column++)
            {
                var (x, y) = ((column + row % 2 * .5f) * 168.75f, -246 + row * 82);
                pen.Fill(Paths.Rect(x + 3, y + 3, 163, 76, 10), White, Hex("FBF1EA"));
                pen.Stroke(SKColors.White, 5, x + 18, y + 15, x + 64, y + 15);
            }
        }
        pen.Fill(Paths.Rect(-Half, -276, 2 * Half, 30, 0), Coral.Light(.45f), Coral);
        pen.Rect(-Half, -247, 2 * Half, 4, 0, Coral.Line().Opacity(.5f));
        pen.Fill(Paths.Rect(-Half, -60, 2 * Half, 64, 0), Hex("B9806B").Opacity(0), Hex("B9806B").Opacity(.26f));
    });

    /// <summary>The boards before the cupboards, down to the lower edge of the screen. It lies where the counter does.</summary>
    public static readonly Figure Floor = new(new(-Edge, FloorTop - 4, Edge, FloorEnd), pen =>
    {
        pen.Fill(Paths.Rect(-Half, FloorTop, 2 * Half, FloorEnd - FloorTop + 5, 0), Boards.Shade(.12f), Boards.Light(.3f));
        foreach (var (row, y) in new[] { FloorTop + 34, FloorTop + 88, FloorTop + 172 }.Index())
        {
            pen.Rect(-Half, y, 2 * Half, 3.5f, 0, Boards.Shade(.7f).Opacity(.45f));
            for (var x = -675 + row % 2 * 225; x < 675; x += 450)
                pen.Stroke(Boards.Shade(.7f).Opacity(.45f), 3.5f, x, y, x, y + 54 + row * 30);
        }
        pen.Fill(Paths.Rect(-Half, FloorTop, 2 * Half, 46, 0), Hex("6B3F2E").Opacity(.42f), Hex("6B3F2E").Opacity(0));
        pen.Rect(-Half, FloorTop - 2, 2 * Half, 4, 0, Boards.Line());
    });

    /// <summary>The top face hangs from (0, 0) and is 340 deep; the cupboards stand on the floor.</summary>
    public static readonly Figure Counter = new(new(-Edge, 0, Edge, FloorEnd), pen =>
    {
        Cupboards(pen);
        Floor.Draw(pen);
        pen.Fill(Paths.Rect(-Half, 0, 2 * Half, 340, 0), Honey.Shade(.16f), Honey.Light(.3f));
        foreach (var y in new[] { 62, 138, 230 })
        {
            pen.Rect(-Half, y, 2 * Half, 3.5f, 0, Honey.Shade(.6f).Opacity(.4f));
            pen.Rect(-Half, y + 3.5f, 2 * Half, 3, 0, White.Opacity(.25f));
        }
        var random = new Random(3);
        for (var i = 0; i < 16; i++)
        {
            var (x, y) = (random.Next(-650, 380), 18 + i * 20);
            var length = random.Next(120, 270);
            pen.Stroke(Honey.Shade(.5f).Opacity(.16f), 3.5f, x, y, x + length / 2, y + random.Next(-5, 6), x + length, y);
        }
        pen.Rect(-Half, 0, 2 * Half, 5, 0, Honey.Line().Opacity(.55f));
        pen.Fill(Paths.Rect(-Half, 340, 2 * Half, 62, 0), Honey, Honey.Shade(.4f));
        pen.Rect(-Half, 335, 2 * Half, 9, 0, Honey.Light(.85f));
        pen.Rect(-Half, 399, 2 * Half, 5, 0, Honey.Line());
    });

    /// <summary>What stands behind the glass of the <see cref="Counter"/>, whose place they take. Neighbours differ.</summary>
    public static readonly Figure[] Shelves =
    [
        Shelf(
            pen =>
            {
                pen.At(-58, 0, 0, .5f, () => KitchenProps.Jar(pen, ToppingPiece.Cherry, Lilac, 130));
                pen.At(50, 0, 0, .56f, () => KitchenProps.Bowls(pen, Coral.Light(.4f), Cream));
            },
            KitchenProps.SleepingMouse),
        Shelf(
            pen =>
            {
                foreach (var (i, color) in new[] { Pink, Sun, Sky }.Index())
                    pen.At(i * 70 - 76, 0, 0, 1, () => KitchenProps.Mug(pen, color));
            },
            pen =>
            {
                pen.At(-66, 0, 0, .5f, () => KitchenProps.Jar(pen, ToppingPiece.GummyBear, Sun, 140));
                pen.At(46, 0, 0, 1, () => KitchenProps.Teapot(pen));
            }),
        Shelf(
            pen =>
            {
                pen.At(-66, 0, 0, .56f, () => KitchenProps.Bowls(pen, Sky, Cream, Pink));
                pen.At(52, 0, 0, .5f, () => KitchenProps.Jar(pen, ToppingPiece.Pretzel, Coral, 130));
            },
            pen =>
            {
                pen.At(-52, 0, 0, .5f, () => KitchenProps.Jar(pen, ToppingPiece.Strawberry, Mint, 140));
                pen.At(60, 0, 0, .56f, () => KitchenProps.Bowls(pen, Sun, Lilac));
            }),
    ];

    /// <summary>Its scallops end at (0, 0), and it reaches past the upper edge of the tallest screen.</summary>
    public static readonly Figure Awning = new(new(-Edge, -310, Edge, 60), pen =>
    {
        for (var i = -6; i <= 5; i++)
            pen.Soft(Paths.Rect(i * Stripe + 8, -200, Stripe, 228, 66), Hex("B9705F").Opacity(.26f), 9);
        for (var i = -6; i <= 5; i++)
        {
            var color = i % 2 == 0 ? Coral : White;
            using var scallop = Paths.Rect(i * Stripe, -390, Stripe, 388, 66);
            pen.Fill(scallop, color.Shade(.3f), color.Light(.1f));
            pen.Inside(scallop, () =>
            {
                pen.Rect(i * Stripe, -92, Stripe, 100, 0, color.Shade(1).Opacity(.12f));
                pen.Rect(i * Stripe, -98, Stripe, 7, 0, White.Opacity(.5f));
            });
            pen.Line(scallop, Coral.Line().Opacity(.75f), 4);
        }
    });

    /// <summary>The shadow of something whose foot is at (0, 0) on the counter: wide and soft, and dark where it touches.</summary>
    public static Figure Shadow(float halfWidth) => new(new(-halfWidth - 50, -80, halfWidth + 70, 80), pen =>
    {
        pen.Soft(Paths.Rect(-halfWidth + 10, -26, 2 * halfWidth + 10, 48, 24), Hex("8A4A3A").Opacity(.34f), 11);
        pen.Soft(Paths.Rect(-halfWidth, -9, 2 * halfWidth, 18, 9), Hex("6B3426").Opacity(.5f), 4);
    });

    /// <summary>Drawers and a glass front between two doors; the doors of neighbouring pieces open as a pair.</summary>
    private static void Cupboards(Pen pen)
    {
        pen.Fill(Paths.Rect(-Half, 400, 2 * Half, 520, 0), Cabinet.Shade(.15f), Cabinet);
        pen.At(-506.25f, FrontTop, 0, 1, () => Door(pen, knob: -1));
        pen.At(-168.75f, FrontTop, 0, 1, () => Drawers(pen));
        pen.At(GlassX, FrontTop, 0, 1, () => GlassFront(pen));
        pen.At(506.25f, FrontTop, 0, 1, () => Door(pen, knob: 1));
        pen.Rect(-Half, 728, 2 * Half, 30, 0, Cabinet.Shade(1));
        pen.Fill(Paths.Rect(-Half, 400, 2 * Half, 90, 0), Hex("35606B").Opacity(.42f), Hex("35606B").Opacity(0));
    }

    /// <summary>Hangs from (0, 0), like the other fronts.</summary>
    private static void Door(Pen pen, int knob)
    {
        pen.Panel(-154, 0, 308, 272, 22, Cabinet.Light(.12f), 4, depth: .4f);
        using var inset = Paths.Rect(-118, 36, 236, 200, 16);
        pen.Fill(inset, Cabinet.Shade(.14f), Cabinet);
        for (var groove = -1; groove <= 1; groove++)
            pen.Rect(groove * 59 - 2, 38, 4, 196, 0, Cabinet.Shade(.5f).Opacity(.3f));
        pen.Line(inset, Cabinet.Line().Opacity(.4f), 3.5f);
        pen.At(0, 138, 0, 1.2f, () => ServingWindow.CarvedPaw(pen, Cabinet));
        pen.Shape(Paths.Oval(knob * 135, 114, 13, 13), Cream, 3.5f);
    }

    private static void Drawers(Pen pen)
    {
        foreach (var (y, height) in new[] { (0f, 106f), (118, 154) })
        {
            pen.Panel(-154, y, 308, height, 20, Cabinet.Light(.12f), 4, depth: .4f);
            pen.Line(Paths.Rect(-132, y + 20, 264, height - 40, 12), Cabinet.Line().Opacity(.4f), 3.5f);
            pen.Panel(-44, y + height / 2 - 11, 88, 22, 11, Cream, 3.5f, depth: .6f);
        }
    }

    private static void GlassFront(Pen pen)
    {
        pen.Panel(-154, 0, 308, 272, 22, Cabinet.Light(.12f), 4, depth: .4f);
        pen.Shape(Paths.Oval(138, 114, 11, 11), Cream, 3.5f);
    }

    /// <summary>Two boards behind glass; what is drawn stands on (0, 0) of each.</summary>
    private static Figure Shelf(Action<Pen> upper, Action<Pen> lower) => new(
        new(GlassX - 126, FrontTop + 26, GlassX + 126, FrontTop + 246),
        pen => pen.At(GlassX, FrontTop, 0, 1, () =>
        {
            using var glass = Paths.Rect(-122, 30, 244, 212, 16);
            pen.Fill(glass, Hex("3F7F80"), Hex("5FA79E"));
            pen.Inside(glass, () =>
            {
                pen.At(0, 128, 0, 1, () => upper(pen));
                pen.Rect(-130, 126, 260, 12, 0, Cabinet.Light(.4f));
                pen.At(0, 242, 0, 1, () => lower(pen));
                pen.Fill(glass, Cabinet.Opacity(.3f));
                pen.Fill(Paths.Poly(0, -20, 20, 30, 20, -80, 250, -130, 250), White.Opacity(.22f));
                pen.Fill(Paths.Poly(0, 52, 20, 70, 20, -40, 250, -58, 250), White.Opacity(.22f));
            });
            pen.Line(glass, Cabinet.Line().Opacity(.7f), 4);
        }));
}
