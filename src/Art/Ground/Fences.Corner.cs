using SkiaSharp;
using static Art.PlotPlants;
using static Art.Tone;

namespace Art;

/// <content>Fences as the shop shows them.</content>
public static partial class Fences
{
    /// <summary>
    /// What is between the two runs, so that fences of one kind can be told apart at a glance. Those in <see cref="YardScenes"/> need none.
    /// </summary>
    private static readonly Dictionary<string, Garden> Gardens = new()
    {
        ["WoodBasic"] = new(Grass, Row(5, Daisy(White))),
        ["WhiteWood"] = new(Grass, Row(6, Tulip(Tone.Rose, Pink))),
        ["LongWhiteWood"] = new(Grass, Row(7, Tulip(Sun, Coral))),
        ["FlowerWhiteWood"] = new(Grass, Lies: SteppingStones),
        ["SnowWood"] = new(GroundSnow.InYard.Snow, Row(5, Crocus(Lilac, Sun))),
        ["TallWood"] = new(Grass, static iso => Shrubs(iso, Leaf)),
        ["Private"] = new(Grass, Row(6, Lavender)),
        ["Farm"] = new(Hex("D9AC80"), Pumpkins),
        ["WhiteFarm"] = new(Grass, Row(3, Sunflower)),
        ["WhiteLattice"] = new(Grass, static iso => Shrubs(iso, Tone.Rose)),
        ["WoodenLattice"] = new(Grass, Lies: SteppingStones),

        ["Metal"] = new(Grass, Row(5, Daisy(Sky))),
        ["Iron"] = new(Grass, Row(5, Tulip(Red))),

        ["Brick"] = new(Grass, Row(5, Daisy(Sun))),
        ["BrickNoWhite"] = new(Grass, Row(6, Tulip(Cream, Coral))),
        ["SmallBrick"] = new(Grass, Row(6, Tulip(Sun, Tone.Rose)), IsBed: true),
        ["SmallWhiteBrick"] = new(Grass, Row(7, Lavender), IsBed: true),
        ["Concrete"] = new(Grass, Lies: SteppingStones),
        ["SmallConcrete"] = new(Grass, Row(5, Daisy(White)), IsBed: true),

        ["SquareBush"] = new(Grass, Lies: SteppingStones),
        ["SquareBushLight"] = new(Grass, Row(5, Daisy(Tone.Rose)), IsBed: true),
        ["FallBush"] = new(Hex("E3CF74"), Lies: Strewn(Hex("EE8E66"), Hex("F5A860"))),
        ["RedRoseBush"] = new(Grass, Lies: Strewn(Red, Coral)),
        ["WhiteRoseBush"] = new(Grass, Lies: Strewn(Cream, White)),
        ["ChristmasLightBush"] = new(GroundSnow.InYard.Snow, Lies: Tracks),
        ["ChristmasSnowBush"] = new(GroundSnow.InYard.Snow, Row(2, SnowyFir(76))),
        ["LongBush"] = new(Grass, Row(7, Daisy(White))),
        ["LongRedRoseBush"] = new(Grass, Lies: SteppingStones),
        ["LongWhiteRoseBush"] = new(Grass, Row(7, Lavender)),
        ["YellowLongBush"] = new(Grass, Lies: SteppingStones),
        ["ChristmasLightLongBush"] = new(GroundSnow.InYard.Snow, Row(3, SnowyFir(76))),
        ["ChristmasSnowLongBush"] = new(GroundSnow.InYard.Snow, Row(5, ChristmasRose)),
    };

    /// <summary>Two runs that meet, with a bit of garden between them.</summary>
    public static (SKImage Image, SKPoint Pivot) RenderCorner(string name, float scale)
    {
        var fence = All[name];
        var garden = Gardens[name];
        var side = fence.Depth + 2;
        var reach = side * Grid.CellWidth / 2 + 40;

        // Long fences are drawn smaller, since all pictures are shown at one width.
        var zoom = 4.5f / side;
        return Finish.Render(new(-reach, -160, reach, side * Grid.CellHeight + 60), scale * zoom, canvas =>
        {
            var pen = new Pen(canvas) { OutlineScale = 1.7f / zoom };
            using var land = LandFor(side, garden.IsBed);
            Plot.Draw(pen, land, garden.Ground);
            var middle = garden.IsBed ? side * .55f : side * .52f - .15f;
            var at = Grid.Point(middle, middle);
            var size = .5f + side / 8f;
            if (garden.Lies is { } things)
                pen.At(at.X, at.Y, 0, size, () => things(new(canvas)));
            if (garden.IsBed)
                Plant();
            var run = garden.IsBed ? side - 1 : 0;
            Plot.Put(pen, fence, run, 1, land);
            Plot.Put(pen, fence.Flip(), 1, run, land);
            if (!garden.IsBed)
                Plant();

            void Plant()
            {
                if (garden.Grows is { } plants)
                    Plot.Put(pen, new(1, 1, plants), middle - size / 2, middle - size / 2, land, size);
            }
        });
    }

    /// <summary>Three corners of a square; the fourth is cut off, since the fence is what matters.</summary>
    private static SKPath LandFor(float side, bool isBed)
    {
        const float round = 28, over = -.35f, front = .9f;
        var (near, far) = ((side + front) / 2 - side * .18f, (side + front) / 2 + side * .18f);
        SKPoint[] corners = [new(0, 0), new(side + over, 0), new(far, near), new(near, far), new(0, side + over)];
        return Plot.Outline(round, isBed ? [.. corners.Select(corner => new SKPoint(side - corner.X, side - corner.Y))] : corners);
    }

    /// <summary>Side by side for the player, every other one a little nearer.</summary>
    private static Action<Iso> Row(int count, Action<Pen, int> plant) => iso =>
    {
        const float length = 1.5f;
        foreach (var i in Enumerable.Range(0, count).OrderBy(static i => i % 2))
        {
            var (across, down) = ((i / (count - 1f) - .5f) * length, i % 2 * .3f - .15f);
            iso.At((.5f + across + down, .5f - across + down, 0), () => plant(iso, i));
        }
    };

    private static void Shrubs(Iso iso, SKColor color)
    {
        iso.Leaves(.75f, .1f, .3f, .42f, Leaf.Shade(.1f));
        iso.Leaves(.25f, .75f, .42f, .55f, color, seed: 3);
    }

    private static void Pumpkins(Iso iso)
    {
        foreach (var (x, y, size) in new[] { (1.1f, -.3f, .36f), (.1f, .3f, .5f), (1.05f, .6f, .42f) })
        {
            iso.Leaves(x - .3f, y + .1f, .12f, size * .6f, Leaf);
            iso.Ball(x, y, size * .75f, size, Orange, squash: .78f);
            iso.At((x, y, size * 1.45f), () => iso.Stroke(Pine, 6, 0, 4, 2, -6));
        }
    }

    private static void SteppingStones(Brush brush)
    {
        var growth = new Growth(brush.Canvas, 5);
        foreach (var (x, y) in new[] { (-.9f, -.6f), (-.05f, -.4f), (-.1f, .3f) })
            growth.Flagstone(x, y, .32f, Hex("EADCCB"));
    }

    private static Action<Brush> Strewn(SKColor one, SKColor other) => brush =>
        brush.Scatter(0, -2, 90, 26, 16, (x, y) => brush.Dab(x, y, brush.Between(0, 360), 17, brush.OneOf(one, other), 1.1f));

    private static void Tracks(Brush brush)
    {
        for (var i = 0; i < 6; i++)
            brush.At(-70 + i * 27, 14 - i * 4 + i % 2 * 15, 0, 1.35f, () => GroundSnow.Print(brush, default));
    }

    /// <param name="IsBed">Whether the fence is so low that it runs before the plants.</param>
    private sealed record Garden(SKColor Ground, Action<Iso>? Grows = null, Action<Brush>? Lies = null, bool IsBed = false);
}
