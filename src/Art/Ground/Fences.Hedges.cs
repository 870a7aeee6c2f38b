using SkiaSharp;
using static Art.Tone;

namespace Art;

/// <content>Fences that grow.</content>
public static partial class Fences
{
    /// <summary>The height by which a box lifts its hedge.</summary>
    private const float TroughHeight = .26f;

    private static readonly SKColor[] Bulbs = [Coral, Sun, Sky, Tone.Rose, Mint];

    /// <summary>Round bushes, one for two thirds of a cell; the last one is the first one of the next hedge.</summary>
    private static void Hedge(
        Iso iso, int length, SKColor leaves, Action<Pen, int>? grow = null, bool snow = false, SKColor? box = null)
    {
        var count = length * 3 / 2;
        var foot = box == null ? 0 : TroughHeight;
        if (box is { } wood)
            Trough(iso, length, wood);
        for (var i = 0; i <= count; i++)
        {
            var x = i * 2 / 3f;
            iso.Leaves(x, .5f, foot + .4f, .45f, leaves.Shade(.06f), seed: i % 3 + 3, squash: .95f);
            if (snow)
                iso.Leaves(x, .5f, foot + .74f, .37f, Hex("F4F7FF"), seed: i % 3, squash: .55f);
        }
        if (grow == null)
            return;
        for (var i = 0; i <= 2 * count; i++)
            iso.At((i / 3f, .7f, foot + (i % 2 == 0 ? .74f : .42f)), () => grow(iso, i));
    }

    /// <summary>Long hedges grow in boxes of boards.</summary>
    private static void Trough(Iso iso, int length, SKColor wood)
    {
        const float depth = .7f;
        iso.Box(-.15f, .5f - depth / 2, length + .3f, depth, 0, .4f, wood, round: .05f);
        iso.Box(-.2f, .45f - depth / 2, length + .4f, depth + .1f, .36f, .09f, wood.Light(.4f), round: .05f);
        iso.OnLeft(0, .5f + depth / 2, .36f, length, () =>
        {
            for (var x = 0; x <= 100 * length; x += 50)
                iso.Stroke(wood.Shade(.35f), 2.4f, x, 2, x, 34);
        });
    }

    /// <summary>Clipped to a block. It ends in the middle of the next cells, where it meets a hedge around the corner.</summary>
    private static void ClippedHedge(Iso iso, float height, SKColor leaves)
    {
        const float depth = .7f, end = .5f, length = 2 + 2 * end;
        iso.Box(-end, .5f - depth / 2, length, depth, 0, height, leaves, round: .14f);
        iso.OnTop(-end, .5f - depth / 2, height, length, () => Foliage(iso, 100 * length, 100 * depth, leaves.Light(.3f)));
        iso.OnLeft(-end, .5f + depth / 2, height, length, () => Foliage(iso, 100 * length, 100 * height, leaves.Shade(.12f)));
        iso.OnRight(2 + end, .5f + depth / 2, height, depth, () => Foliage(iso, 100 * depth, 100 * height, leaves.Shade(.3f)));
    }

    /// <summary>Repeats every cell, as the blocks of a hedge overlap.</summary>
    private static void Foliage(Pen pen, float width, float height, SKColor leaves)
    {
        var random = new Random(2);
        for (var i = 0; i < 14; i++)
        {
            var (column, y) = (random.Next(100), 8 + random.NextSingle() * (height - 16));
            for (var x = column + 10 - 100; x < width - 8; x += 100)
            {
                if (x > 8)
                    pen.Stroke(i % 2 == 0 ? leaves.Light(.45f) : leaves.Shade(.22f), 5, x - 5, y, x, y + 4, x + 5, y);
            }
        }
    }

    private static Item RoseHedge(int length, SKColor color, SKColor? box = null)
    {
        var height = box == null ? .8f : 1;
        return Fence(length, .7f, height, iso => Hedge(iso, length, Green, (_, _) => RoseHead(iso, color), box: box)) with { Frost = Frost.Light };
    }

    private static void RoseHead(Iso iso, SKColor color)
    {
        if (iso.IsWinter)
        {
            Flowers.Hips(iso, 9, color);
            return;
        }
        iso.Shape(Paths.Petals(0, 0, 8.4f, 5, .16f), color.Shade(.1f), .8f);
        iso.Oval(-.3f, -.5f, 4.8f, 4.4f, color.Light(.3f));
        iso.Stroke(color.Shade(.6f), .9f, -4.4f, 1, -2, -4, 3.4f, -3, 3.6f, 2, -.6f, 3, -1.8f, -.6f, 1, -1);
    }

    private static void Blossom(Iso iso, SKColor color)
    {
        if (!iso.IsWinter)
            Flowers.Blossom(iso, 0, 0, 5, color);
    }

    private static void AutumnLeaf(Pen pen, int i) => pen.At(0, 0, i * 70, 1, () =>
        pen.Fill(Paths.Blob(-7, 0, 0, -4, 7, 0, 0, 4), Hex(i % 2 == 0 ? "E9765A" : "FFD873")));

    /// <summary>A chain of lights winds around the hedge.</summary>
    private static void LitHedge(Iso iso, int length, SKColor? box = null)
    {
        Hedge(iso, length, Pine, box: box);
        var foot = box == null ? 0 : TroughHeight;
        for (var i = 0; i <= 3 * length; i++)
        {
            var color = Bulbs[i % Bulbs.Length];
            var at = new Point3(i / 3f, .7f, foot + (i % 2 == 0 ? .74f : .42f));
            var bulb = iso.Point(at.X, at.Y, at.Z);
            iso.Shine(bulb.X, bulb.Y, 15, color, .6f);
            iso.KeepSnowOff(Paths.Oval(bulb.X, bulb.Y, 5, 6));
            iso.Oval(bulb.X, bulb.Y, 5, 5.8f, color.Light(.25f));
            iso.Oval(bulb.X - 1.4f, bulb.Y - 1.6f, 1.4f, 1.7f, White);
        }
    }
}
