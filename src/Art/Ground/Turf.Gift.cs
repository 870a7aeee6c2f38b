using SkiaSharp;
using static Art.Tone;

namespace Art;

/// <content>How a yard welcomes the player who has just bought it.</content>
public static partial class Turf
{
    private const float Middle = Lots.Side / 2f;

    /// <summary>Half the width of the gap between the fences of a side.</summary>
    private const float HalfGate = 3.1f;

    /// <summary>How far the ribbon hangs inside the yard.</summary>
    private const float GateInset = 1;

    /// <summary>Of the paw in the first yard.</summary>
    private const float PawSize = 1.35f;

    private static readonly SKColor RibbonRed = Hex("E85A6B");

    /// <summary>
    /// A paw of flowers or in the snow, and a path that leads there from a ribbon at the gate, which is on the lower or the upper left
    /// of the yard. The pivot is the yard's back corner.
    /// </summary>
    public static (SKImage Image, SKPoint Pivot) RenderGift(bool isBelow, bool isWinter, float scale)
    {
        var gate = Grid.Point(Middle, isBelow ? Lots.Side : 0);
        var middle = Grid.Point(Middle, Middle);
        var bounds = SKRect.Union(
            new(middle.X - 480, middle.Y - 300, middle.X + 480, middle.Y + 300), new(gate.X - 230, gate.Y - 230, gate.X + 230, gate.Y + 150));
        return Finish.Render(bounds, scale, canvas =>
        {
            var brush = new Brush(canvas, 5);
            var growth = new Growth(canvas, 5);
            if (isWinter)
            {
                brush.At(middle.X, middle.Y, 0, PawSize, () =>
                    brush.At(-PrintShift * Grid.CellWidth, -(Origin + Middle) * Grid.CellHeight, 0, 1, () => PrintPaw(brush)));
            }
            else
            {
                PlantPaw(brush, growth);
            }
            LayPath(brush, growth, isBelow, isWinter);
            HangRibbon(brush, isBelow ? Lots.Side - GateInset : GateInset);
        });
    }

    private static void PlantPaw(Brush brush, Growth growth)
    {
        const float gap = .4f;
        growth.Wash(Middle, Middle, 7.6f, Growth.Lush, .65f);
        var rows = (int)(12 * PawSize / gap);
        for (var i = 0; i < rows * rows; i++)
        {
            var (x, y) = (Middle + (i / rows - rows / 2f) * gap, Middle + (i % rows - rows / 2f) * gap);
            var (right, down) = ((x - y) / 2 / PawSize, ((x + y) / 2 - Middle) / PawSize);
            var pad = Array.FindIndex(Pads, pad => new SKPoint((right - pad.X) / pad.Width, (down - pad.Y) / pad.Depth).Length < .84f);
            if (pad < 0)
                continue;
            var at = Grid.Point(x + brush.Between(-.08f, .08f), y + brush.Between(-.08f, .08f));
            var size = brush.Between(9, 11.5f);
            brush.Oval(at.X + 2, at.Y + 3, size * 1.5f, size, Growth.Lush.Shade(.25f).Opacity(.6f));
            Flowers.Blossom(brush, at.X, at.Y - 5, size, pad == 0 ? brush.OneOf(Pink, Pink, White) : brush.OneOf(White, White, Sun));
        }
    }

    /// <summary>Stepping stones between tufts of flowers, or between candles in the snow.</summary>
    private static void LayPath(Brush brush, Growth growth, bool isBelow, bool isWinter)
    {
        const float first = 2.2f, step = 1.25f;
        for (var i = 0; i < 4; i++)
        {
            var along = first + i * step;
            var y = isBelow ? Lots.Side - along : along;
            var x = Middle + (i % 2 == 0 ? -.32f : .32f);
            if (isWinter)
                SweepStone(brush, Grid.Point(x, y));
            else
                growth.Flagstone(x, y, .62f, Hex("E2C9AC"));
            foreach (var side in Paths.Sides)
            {
                if (isWinter)
                    Candle(brush, Grid.Point(Middle + side * 1.7f, y));
                else
                    growth.Bed(Middle + side * 1.7f, y, .42f, 4, BorderFlowers[i]);
            }
        }
    }

    private static void Candle(Brush brush, SKPoint at)
    {
        brush.Wash(at.X, at.Y, 62, 36, Hex("FFC98F"), .5f);
        brush.Oval(at.X, at.Y, 13, 8, GroundSnow.Edge.Opacity(.7f));
        brush.Panel(at.X - 8, at.Y - 22, 16, 22, 5, Hex("FFE9C2"), 1.4f);
        brush.Glow(at.X, at.Y - 30, 26, Hex("FFC94F"), .8f);
        brush.Oval(at.X, at.Y - 29, 4.5f, 7.5f, Hex("FFB648"));
        brush.Oval(at.X, at.Y - 27, 2.2f, 4, Cream);
    }

    private static void HangRibbon(Brush brush, float y)
    {
        const float height = 74;
        var (left, right, middle) = (Grid.Point(Middle - HalfGate, y), Grid.Point(Middle + HalfGate, y), Grid.Point(Middle, y));
        brush.Stroke(Hex("3A4E8C").Opacity(.16f), 9, left.X, left.Y, right.X, right.Y);
        using var ribbon = Paths.Curve(false, left.X, left.Y - height + 12, middle.X, middle.Y - height + 32, right.X, right.Y - height + 12);
        brush.Line(ribbon, RibbonRed.Shade(.35f), 15);
        brush.Line(ribbon, RibbonRed, 11.5f);
        foreach (var post in new[] { left, right })
        {
            brush.Oval(post.X + 6, post.Y, 15, 7, Hex("3A4E8C").Opacity(.22f));
            brush.Panel(post.X - 7, post.Y - height, 14, height + 2, 5, Hex("FFF6E9"), 1.6f);
            brush.Shape(Paths.Oval(post.X, post.Y - height - 5, 11, 11), Hex("FFCB5C"), 1.6f);
        }
        brush.At(middle.X, middle.Y - height + 32, 0, 1, () =>
        {
            foreach (var side in Paths.Sides)
            {
                brush.At(0, 0, 0, side, 1, () =>
                {
                    brush.Shape(Paths.Poly(2, 2, 4, 14, 46, 30, 38, 32, 50), RibbonRed.Shade(.12f), 1.6f);
                    brush.Shape(Paths.Blob(0, 0, 20, -22, 44, -18, 46, 6, 24, 14), RibbonRed, 1.6f);
                });
            }
            brush.Shape(Paths.Oval(0, 0, 10, 11), RibbonRed.Light(.2f), 1.6f);
        });
    }
}
