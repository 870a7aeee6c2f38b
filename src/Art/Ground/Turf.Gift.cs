using SkiaSharp;
using static Art.Tone;

namespace Art;

/// <content>What decorates the grass of a yard until something else covers it.</content>
public static partial class Turf
{
    private const float Middle = Lots.Side / 2f;

    /// <summary>Half the width of the gap between the fences of a side.</summary>
    private const float HalfGate = 3.1f;

    /// <summary>How far the ribbon hangs inside the yard. Fences that close the gate stand there.</summary>
    private const float GateInset = .9f;

    /// <summary>In pixels of the drawing, like the next two.</summary>
    private const float GatePostHeight = 74;

    /// <summary>From the top of a post down to the ribbon's end.</summary>
    private const float TiedDepth = 12;

    /// <summary>Over the ground.</summary>
    private const float BowHeight = 42;

    /// <summary>Of the paw in the first yard.</summary>
    private const float PawSize = 1.35f;

    private static readonly SKColor RibbonRed = Hex("E85A6B");
    private static readonly SKColor Trampled = Hex("D6D690");

    /// <summary>The path of the first yard, from the stand's first place to the entrance. Guests have worn the grass around its stones.</summary>
    public static IEnumerable<Ornament> FirstPath(bool isWinter) => Stones.Select((stone, i) =>
        new Ornament($"Stone{i}", Around(stone, StoneRadius * .8f), Reach: 100, (brush, growth) =>
        {
            if (!isWinter)
                growth.Wash(stone.X, stone.Y, 1.6f, Trampled, .8f);
            LayStone(brush, growth, stone, isWinter);
        })
        {
            Step = i + 1,
        });

    /// <summary>
    /// How a yard welcomes the player who has just bought it: a paw of flowers or in the snow, and a path that leads there from a ribbon
    /// at the gate.
    /// </summary>
    public static IEnumerable<Ornament> Gift(Gate gate, bool isWinter) => [.. isWinter ? [PrintedPaw()] : FloweringPaw(), .. PathFrom(gate, isWinter), Ribbon(gate)];

    /// <summary>The flowers of each tile are a part of their own.</summary>
    private static IEnumerable<Ornament> FloweringPaw()
    {
        const float gap = .4f;
        var rows = (int)(12 * PawSize / gap);
        return Enumerable.Range(0, rows * rows)
            .Select(i => (At: new SKPoint(Middle + (i / rows - rows / 2f) * gap, Middle + (i % rows - rows / 2f) * gap), Pad: -1))
            .Select(flower => flower with { Pad = PadAt(flower.At) })
            .Where(static flower => flower.Pad >= 0)
            .GroupBy(static flower => ((int)flower.At.X / Tiles.Size, (int)flower.At.Y / Tiles.Size))
            .Select(static tile => new Ornament($"Flowers{tile.Key}", [.. tile.Select(static flower => flower.At)], Reach: 30, (brush, _) =>
            {
                foreach (var (at, pad) in tile.OrderBy(static flower => flower.At.X + flower.At.Y))
                    PlantFlower(brush, at, pad);
            }));

        static int PadAt(SKPoint at)
        {
            var (right, down) = ((at.X - at.Y) / 2 / PawSize, ((at.X + at.Y) / 2 - Middle) / PawSize);
            return Array.FindIndex(Pads, pad => new SKPoint((right - pad.X) / pad.Width, (down - pad.Y) / pad.Depth).Length < .84f);
        }
    }

    private static void PlantFlower(Brush brush, SKPoint place, int pad)
    {
        var at = Grid.Point(place.X + brush.Between(-.08f, .08f), place.Y + brush.Between(-.08f, .08f));
        var size = brush.Between(9, 11.5f);
        brush.Oval(at.X + 2, at.Y + 3, size * 1.5f, size, Growth.Lush.Shade(.25f).Opacity(.6f));
        Flowers.Blossom(brush, at.X, at.Y - 5, size, pad == 0 ? brush.OneOf(Pink, Pink, White) : brush.OneOf(White, White, Sun));
    }

    private static Ornament PrintedPaw()
    {
        // The edges of the pads, and places inside them
        var places =
            from pad in Pads
            from share in new[] { 0, .5f, 1 }
            from place in EdgeOf((pad.X * PawSize, pad.Y * PawSize, pad.Width * PawSize * share, pad.Depth * PawSize * share), shift: 0)
            select place;
        return new("Print", [.. places], Reach: 30, static (brush, _) =>
        {
            var middle = Grid.Point(Middle, Middle);
            foreach (var pad in Pads)
                brush.At(middle.X, middle.Y, 0, PawSize, () => PrintPad(brush, pad));
        })
        {
            IsFlat = true,
        };
    }

    /// <summary>Stepping stones between tufts of flowers, or between candles in the snow.</summary>
    private static IEnumerable<Ornament> PathFrom(Gate gate, bool isWinter)
    {
        const float first = 2.2f, step = 1.25f, side = 1.7f;
        return BorderFlowers.Take(4).Select((flowers, i) =>
        {
            var along = first + i * step;
            var stone = gate.At(Middle + (i % 2 == 0 ? -.32f : .32f), along);
            SKPoint[] borders = [gate.At(Middle - side, along), gate.At(Middle + side, along)];
            return new Ornament($"{gate}/Step{i}", [.. Around(stone, StoneRadius * .8f), .. borders], Reach: 66, (brush, growth) =>
            {
                LayStone(brush, growth, stone, isWinter);
                foreach (var border in borders)
                {
                    if (isWinter)
                        Candle(brush, Grid.Point(border.X, border.Y));
                    else
                        growth.Bed(border.X, border.Y, .42f, 4, flowers);
                }
            })
            {
                Step = i + 1,
            };
        });
    }

    private static void LayStone(Brush brush, Growth growth, SKPoint at, bool isWinter)
    {
        if (isWinter)
        {
            SweepStone(brush, Grid.Point(at.X, at.Y));
            return;
        }
        growth.Flagstone(at.X + .03f, at.Y + .03f, StoneRadius * 1.1f, Hex("D2BC85"));
        growth.Flagstone(at.X, at.Y, StoneRadius, Hex("F1E2D0"));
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

    /// <summary>The parts of the ribbon at a gate, which part when it is cut: two halves, the posts and the bow.</summary>
    public static IEnumerable<RibbonPart> RibbonAt(Gate gate)
    {
        const float reach = 100;

        // In a line, the halves would look whole. Their loose ends lie inside the yard.
        var askew = gate.IsBefore ? 13 : -13;
        var (left, right) = PostsOf(gate);
        var middle = new SKPoint((left.X + right.X) / 2, (left.Y + right.Y) / 2);
        var around = SKRect.Inflate(new(left.X, MathF.Min(left.Y, right.Y), right.X, MathF.Max(left.Y, right.Y)), reach, reach);
        foreach (var (post, side) in new[] { (left, -1), (right, 1) })
        {
            // The other half is cut off by the bounds.
            var tied = new SKPoint(post.X, post.Y - GatePostHeight + TiedDepth);
            var half = side < 0 ? around with { Right = middle.X } : around with { Left = middle.X };
            yield return new($"{gate}/Half{side}", tied, half, brush => HangBand(brush, left, right))
            {
                Drop = GatePostHeight - TiedDepth,
                Turn = SlopeOf(post, middle) - SlopeOf(tied, new(middle.X, middle.Y - BowHeight)) + side * askew,
            };
        }
        yield return new($"{gate}/Posts", middle, around, brush =>
        {
            StandPost(brush, left);
            StandPost(brush, right);
        });
        var bow = new SKPoint(middle.X, middle.Y - BowHeight);
        yield return new($"{gate}/Bow", bow, around, brush => TieBow(brush, bow)) { IsBow = true };

        static float SlopeOf(SKPoint from, SKPoint to) => MathF.Atan((to.Y - from.Y) / (to.X - from.X)) * 180 / MathF.PI;
    }

    private static Ornament Ribbon(Gate gate)
    {
        const int parts = 12;
        SKPoint[] line = [.. Enumerable.Range(0, parts + 1).Select(i => gate.At(Middle + HalfGate * (2f * i / parts - 1), GateInset))];
        return new($"{gate}/Ribbon", line, Reach: 100, (brush, _) =>
        {
            var (left, right) = PostsOf(gate);
            brush.Stroke(Hex("3A4E8C").Opacity(.16f), 9, left.X, left.Y, right.X, right.Y);
            HangBand(brush, left, right);
            StandPost(brush, left);
            StandPost(brush, right);
            TieBow(brush, new((left.X + right.X) / 2, (left.Y + right.Y) / 2 - BowHeight));
        })
        {
            IsRibbon = true,
        };
    }

    private static (SKPoint Left, SKPoint Right) PostsOf(Gate gate)
    {
        var (one, other) = (gate.At(Middle - HalfGate, GateInset), gate.At(Middle + HalfGate, GateInset));
        var (left, right) = (Grid.Point(one.X, one.Y), Grid.Point(other.X, other.Y));
        return left.X < right.X ? (left, right) : (right, left);
    }

    private static void HangBand(Brush brush, SKPoint left, SKPoint right)
    {
        const float tied = GatePostHeight - TiedDepth;
        var middle = new SKPoint((left.X + right.X) / 2, (left.Y + right.Y) / 2 - BowHeight);
        using var band = Paths.Curve(false, left.X, left.Y - tied, middle.X, middle.Y, right.X, right.Y - tied);
        brush.Line(band, RibbonRed.Shade(.35f), 15);
        brush.Line(band, RibbonRed, 11.5f);
    }

    private static void StandPost(Brush brush, SKPoint post)
    {
        brush.Oval(post.X + 6, post.Y, 15, 7, Hex("3A4E8C").Opacity(.22f));
        brush.Panel(post.X - 7, post.Y - GatePostHeight, 14, GatePostHeight + 2, 5, Hex("FFF6E9"), 1.6f);
        brush.Shape(Paths.Oval(post.X, post.Y - GatePostHeight - 5, 11, 11), Hex("FFCB5C"), 1.6f);
    }

    private static void TieBow(Brush brush, SKPoint at) => brush.At(at.X, at.Y, 0, 1, () =>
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

    private static SKPoint[] Around(SKPoint middle, float radius) =>
    [
        middle, new(middle.X - radius, middle.Y), new(middle.X + radius, middle.Y), new(middle.X, middle.Y - radius), new(middle.X, middle.Y + radius),
    ];

    /// <summary>The side on which one enters a yard: one of the two before the viewer, or behind.</summary>
    public readonly record struct Gate(bool IsBefore, bool IsRight)
    {
        /// <summary>A place so many cells along that side and away from it, in cells from the yard's back corner.</summary>
        internal SKPoint At(float across, float inside)
        {
            var from = IsBefore ? Lots.Side - inside : inside;
            return IsRight ? new(from, across) : new(across, from);
        }
    }
}
