using SkiaSharp;
using static Art.Tone;

namespace Art;

/// <summary>The balloons over guests, and their icons, which are about 100 wide around (0, 0).</summary>
public static class BalloonArt
{
    private static readonly SKColor Rim = Hex("8A5F50");
    private static readonly SKColor Paper = Hex("FFF3E0");

    /// <summary>Its lower edge is at (0, 0) and its middle at (0, -54).</summary>
    public static void Body(Pen pen)
    {
        using var body = Paths.Rect(-56, -108, 112, 108, 48);
        pen.At(2, 6, 0, 1, () => pen.Soft(body, Hex("4B3A6B").Opacity(.35f), 4));
        pen.Fill(body, White, Paper);
        pen.Line(body, Rim, 4);
    }

    /// <summary>Drawn over the lower edge of the body, which is at (0, 0). The tip is at (0, 20).</summary>
    public static void Tail(Pen pen)
    {
        using var edge = Paths.Curve(false, -14, -.4f, -8, 6, -2, 18, 2, 18, 8, 6, 14, -.4f);
        using var fill = Paths.Poly(1, -15, -5, 15, -5, 8, 6, 1.5f, 19, -1.5f, 19, -8, 6);
        pen.Fill(fill, Paper);
        pen.Line(edge, Rim, 4);
    }

    /// <summary>Lies behind an ice cream: pale sky, on which vanilla stands out, too.</summary>
    public static void Disc(Pen pen)
    {
        using var disc = Opening();
        pen.Fill(disc, White, Sky.Light(.6f));
    }

    /// <summary>Cuts off what reaches over the balloon's edge.</summary>
    public static void Inside(Pen pen, Action draw)
    {
        using var disc = Opening();
        pen.Inside(disc, draw);
    }

    /// <summary>The upper half of the spinning order; it sits on (0, 0).</summary>
    public static Action<Pen> Cream(SKColor color) => pen =>
        Outlined(pen, () => pen.At(0, 0, 0, .5f, () => IceCream.Draw(pen, _ => { }, [color, color, color])));

    /// <summary>The lower half of the spinning order; it hangs from (0, 0).</summary>
    public static Action<Pen> Holder(Action<Pen> cone) => pen => Outlined(pen, () => pen.At(0, 0, 0, .5f, .42f, () => cone(pen)));

    /// <summary>Has room for a number: how many there are.</summary>
    public static void Counter(Pen pen) => Seal(pen, Hex("7C6BC4"));

    /// <summary>Has room for a factor: how many times as much a guest tips. Golden like the coins, so that nobody takes it for a count.</summary>
    public static void TipFactor(Pen pen) => Seal(pen, Sun);

    /// <summary>A tangled string: the guest is not content.</summary>
    public static void TwistedString(Pen pen) => pen.Stroke(
        Hex("7A6A8C"), 6, -42, 20, -20, 26, 14, 18, 30, -8, 8, -30, -24, -18, -22, 12, 8, 28, 34, 12, 22, -16, -8, -12, -12, 10, 8, 10,
        12, -12, -4, -34, -32, -26, -34, -2, -8, 2, 24, -24, 42, -22);

    public static void Bill(Pen pen)
    {
        pen.At(4, -8, -18, 1, () => Note(pen, Leaf.Shade(.12f)));
        pen.At(-2, 8, -4, 1, () => Note(pen, Leaf.Light(.25f)));
    }

    /// <summary>A brush at a fur ball.</summary>
    public static void Comb(Pen pen)
    {
        pen.At(-10, 12, 0, .8f, () => Currency.FurBall(pen));
        pen.At(14, -26, 28, 1, () =>
        {
            for (var x = -26; x <= 10; x += 7)
                pen.Stroke(Ink.Opacity(.75f), 3, x, 4, x, 12, x, 20);
            pen.Panel(8, -6, 36, 11, 5.5f, Wood, 2.6f);
            pen.Panel(-32, -10, 48, 18, 8, Coral, 2.6f);
        });
    }

    /// <summary>Stands for all dogs.</summary>
    public static void Dog(Pen pen)
    {
        pen.Shape(Paths.Blob(0, -38, 30, -28, 36, 8, 24, 36, 0, 42, -24, 36, -36, 8, -30, -28), Hex("F3C98B"), 4);
        foreach (var side in Paths.Sides)
            pen.At(side * 37, -6, side * -14, 1, () => pen.Shape(Paths.Oval(0, 0, 13, 27), DarkWood, 4));
        pen.Oval(0, 19, 18, 15, Tone.Cream);
        pen.Oval(0, 30, 6, 8, Coral);
        Face(pen, nose: 7);
    }

    /// <summary>Stands for all cats.</summary>
    public static void Cat(Pen pen)
    {
        var fur = Hex("C9C3DC");
        foreach (var side in Paths.Sides)
        {
            pen.Shape(Paths.Poly(5, side * 41, -4, side * 39, -46, side * 6, -26), fur, 4);
            pen.Fill(Paths.Poly(2, side * 34, -16, side * 33, -35, side * 18, -26), Pink);
        }
        pen.Shape(Paths.Oval(0, 5, 44, 35), fur, 4);
        pen.Oval(0, 20, 15, 11, White);
        foreach (var side in Paths.Sides)
        {
            pen.Stroke(Ink, 2, side * 28, 12, side * 38, 10, side * 50, 10);
            pen.Stroke(Ink, 2, side * 28, 19, side * 38, 20, side * 48, 24);
        }
        Face(pen, nose: 4.5f);
    }

    private static void Seal(Pen pen, SKColor color)
    {
        using var seal = Paths.Oval(0, 0, 45, 45);
        pen.Shape(seal, color, 4);
        pen.Line(Paths.Oval(0, 0, 39, 39), White.Opacity(.85f), 4);
    }

    private static void Face(Pen pen, float nose)
    {
        pen.Oval(0, 12, nose, nose * .75f, Ink);
        foreach (var side in Paths.Sides)
        {
            pen.Oval(side * 16, -2, 5, 6.5f, Ink);
            pen.Oval(side * 16 - 1.5f, -4.5f, 1.8f, 1.8f, White);
            pen.Stroke(Ink, 2.6f, 0, 15, side * 3, 22, side * 10, 21);
        }
    }

    private static void Note(Pen pen, SKColor color)
    {
        pen.Panel(-42, -24, 84, 48, 6, color, 3.2f);
        using var frame = Paths.Rect(-34, -17, 68, 34, 7);
        pen.Line(frame, White.Opacity(.6f), 2.2f);
        pen.Oval(0, 0, 15, 15, Tone.Cream);
        pen.At(0, 0, 0, .22f, () => Icons.Paw(pen, Pine));
    }

    private static SKPath Opening() => Paths.Rect(-52, -50, 104, 100, 45);

    private static void Outlined(Pen pen, Action draw) => Finish.Outlined(pen.Canvas, 1.8f, new(-70, -70, 70, 70), draw);
}
