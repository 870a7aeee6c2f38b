using SkiaSharp;
using static Art.Tone;

namespace Art;

/// <summary>The honey-wood rack of the cone station. Its (0, 0) is the middle of the screen.</summary>
public static class ConeRack
{
    public const float SlotDistance = 335;

    /// <summary>How far each cone of a stack sits above the one below, before the stack is scaled.</summary>
    public const float Nesting = 74;

    public const int Stacked = 4;

    private const float LineWidth = 5;

    private static readonly SKColor Honey = Hex("E9A85C");

    /// <summary>The arched back board and the top of the box with its three holes.</summary>
    public static readonly Figure Back = new(new(-560, -640, 560, 260), pen =>
    {
        using var board = Paths.Rect(-512, -480, 1024, 680, 110).Op(Paths.Oval(0, -450, 250, 150), SKPathOp.Union);
        pen.Shape(board, Honey, LineWidth, depth: .6f);
        ConeShape[] emblems = [ConeShape.Waffle, ConeShape.Dipped, ConeShape.Cup];
        for (var i = -1; i <= 1; i++)
        {
            Niche(pen, i * SlotDistance);
            pen.At(i * SlotDistance, -335, 12, 1.08f, () => emblems[i + 1].Sign(pen));
        }
        pen.Shape(Paths.Petals(0, -512, 64, 12, .14f), Cream, 4);
        pen.At(0, -512, 0, .76f, () => Icons.Paw(pen));
        pen.Shape(Paths.Poly(14, -512, 130, 512, 130, 540, 240, -540, 240), Honey.Light(.5f), LineWidth, depth: .4f);
        for (var i = -1; i <= 1; i++)
            pen.Shape(Paths.Oval(i * SlotDistance, 192, 122, 30), Honey.Shade(1).Mix(Ink, .4f), 4);
    });

    /// <summary>Hides what reaches below the holes; it carries a plate under each.</summary>
    public static readonly Figure Front = new(new(-560, 180, 560, 530), pen =>
    {
        foreach (var side in Paths.Sides)
            pen.Panel(side * 450 - 45, 460, 90, 52, 20, Honey.Shade(.5f), LineWidth);
        var ledge = Paths.Poly(0, -524, 194, 524, 194, 536, 240, -536, 240);
        for (var i = -1; i <= 1; i++)
            ledge = ledge.Op(Paths.Oval(i * SlotDistance, 192, 122, 30), SKPathOp.Difference);
        pen.Fill(ledge, Honey.Light(.5f));
        pen.Panel(-530, 250, 1060, 232, 22, Honey, LineWidth, depth: .6f);
        for (var y = 300; y < 470; y += 52)
            pen.Stroke(Honey.Shade(.5f).Opacity(.25f), 4, -510, y, -200, y + 6, 160, y - 4, 510, y + 3);
        pen.Panel(-546, 230, 1092, 44, 18, Honey.Light(.25f), LineWidth, depth: .6f);
        for (var i = -1; i <= 1; i++)
        {
            pen.Panel(i * SlotDistance - 152, 310, 304, 116, 30, Cream, 4, depth: .5f);
            pen.Line(Paths.Rect(i * SlotDistance - 141, 321, 282, 94, 22), Coral.Opacity(.5f), 3);
        }
    });

    /// <summary>The lowest cone's mouth is at (0, 0); what would reach below the rack's top is left out.</summary>
    public static Figure Stack(ConeShape shape) => new(new(-190, -Stacked * Nesting - 20, 190, 200), pen =>
    {
        for (var i = 0; i < Stacked; i++)
            pen.At(0, -i * Nesting, 0, 1, () => Nested(pen, shape, isLowest: i == 0));
    });

    /// <summary>A cone as far as it shows above the one that it sits in.</summary>
    public static Figure Top(ConeShape shape) => new(shape.Bounds, pen => Nested(pen, shape, isLowest: false));

    private static void Nested(Pen pen, ConeShape shape, bool isLowest)
    {
        using var above = Paths.Rect(-200, -80, 400, 80 + Nesting, 0);
        using var mouth = Paths.Oval(0, Nesting, ConeShape.HalfWidth - 14, 27);
        using var visible = isLowest ? Paths.Rect(-200, -80, 400, 600, 0) : above.Op(mouth, SKPathOp.Union);
        pen.Inside(visible, () => shape.Whole(pen));
    }

    private static void Niche(Pen pen, float x)
    {
        using var niche = Paths.Rect(x - 152, -420, 304, 720, 150);
        pen.Fill(niche, Hex("FFF0D6"), Hex("F6CF9C"));
        pen.Inside(niche, () => pen.At(10, 16, 0, 1, () => pen.Line(niche, Honey.Shade(.8f).Opacity(.28f), 34)));
        pen.Line(niche, Honey.Line().Opacity(.8f), 4);
    }
}
