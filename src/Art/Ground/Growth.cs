/*
 * Paints plants and flat stones in small patches, built up from strokes, ovals and blobs on the
 * canvas. Callers give centres and radii in cells; these are turned into canvas units once, and
 * the single tufts, leaves and heads are then placed and sized in canvas units. Richer patches
 * call the simpler ones in order, from the tone of the ground up to the flowers. One seeded brush
 * makes the random choices, so adding or reordering calls changes what later calls paint.
 */
using SkiaSharp;
using static Art.Tone;

namespace Art;

/// <summary>Patches that are painted onto grass. Places and radii are given in cells.</summary>
public sealed class Growth(SKCanvas canvas, int seed)
{
    public static readonly SKColor Sunny = Hex("E2F28E");
    public static readonly SKColor Lush = Hex("5FB963");

    private static readonly Ramp Blades = new("58AC58", "82C95F", "D2EE92");
    private static readonly Ramp CloverLeaves = new("4FA862", "74C46C", "AEE58E");

    private readonly Brush brush = new(canvas, seed);

    /// <summary>A change of tone without an edge.</summary>
    public void Wash(float x, float y, float radius, SKColor color, float opacity)
    {
        var at = Grid.Point(x, y);
        // A circle of cells appears as an ellipse on the canvas, so its height is its width times
        // the flatness of the grid.
        brush.Wash(at.X, at.Y, radius * Grid.Radius, radius * Grid.Radius * Grid.Flatness, color, opacity);
    }

    /// <summary>Tufts of longer grass.</summary>
    public void Tufts(float x, float y, float radius, int count) =>
        Scatter(x, y, radius, count, (px, py) => Tuft(px, py, brush.Between(.8f, 1.35f)));

    public void Clover(float x, float y, float radius)
    {
        Wash(x, y, radius * 1.5f, Lush, .6f);
        Trefoils(x, y, radius);
    }

    public void Trefoils(float x, float y, float radius)
    {
        // The count follows the area, which keeps the density even: a radius of 1 gives 19
        // trefoils, .5 gives 4 and .2 gives none.
        Scatter(x, y, radius, (int)(radius * radius * 19), (px, py) => Trefoil(px, py, brush.Between(4.6f, 7)));
        Scatter(x, y, radius * .8f, (int)(radius * 3), (px, py) =>
        {
            brush.Oval(px, py - 4, 5.4f, 5, Hex("F5A3C0"));
            brush.Oval(px - 1, py - 5.5f, 3.6f, 3.2f, Hex("FFE3EC"));
        });
    }

    /// <summary>Low flowers in long grass.</summary>
    public void Blossoms(float x, float y, float radius, params SKColor[] colors)
    {
        Wash(x, y, radius * 1.5f, Lush, .45f);
        Tufts(x, y, radius * 1.1f, (int)(radius * radius * 5));
        // The 2 added keeps flowers in a patch too small for the first term: a radius of .3 gives
        // 0 + 2, a radius of 1 gives 6 + 2.
        Heads(x, y, radius, (int)(radius * radius * 6) + 2, colors);
    }

    public void Heads(float x, float y, float radius, int count, params SKColor[] colors)
    {
        Scatter(x, y, radius, count, (px, py) =>
        {
            var size = brush.Between(4.6f, 7);
            brush.Oval(px + 2, py + 1, size * 1.4f, size * .8f, Blades[0].Opacity(.4f));
            Flowers.Blossom(brush, px, py - 5, size, brush.OneOf(colors));
        });
    }

    /// <summary>Large flowers among their leaves.</summary>
    public void Bed(float x, float y, float radius, int count, params SKColor[] colors)
    {
        // Leaves go first so that the flowers cover them; reaching 8% further, they leave a green
        // rim.
        Scatter(x, y, radius * 1.08f, count * 2, (px, py) => Tuft(px, py, brush.Between(1.1f, 1.6f)));
        Scatter(x, y, radius, count, (px, py) =>
        {
            var size = brush.Between(7, 10.5f);
            brush.Oval(px + 2, py + 2, size * 1.4f, size * .9f, Blades[0].Opacity(.55f));
            Flowers.Blossom(brush, px, py - 6, size, brush.OneOf(colors));
        });
    }

    /// <summary>A flat stone, sunk into the ground.</summary>
    public void Flagstone(float x, float y, float radius, SKColor stone)
    {
        var at = Grid.Point(x, y);
        using var shape = Uneven(at.X, at.Y, radius * Grid.Radius);
        // The same outline, darkened and moved down by 3.5, must come before the stone, so that
        // only its lower rim shows.
        brush.At(1, 3.5f, 0, 1, () => brush.Fill(shape, stone.Shade(.5f)));
        brush.Fill(shape, stone.Light(.4f), stone);
    }

    /// <summary>
    /// The action gets canvas units, not cells, and must not convert them again.
    /// </summary>
    private void Scatter(float x, float y, float radius, int count, Action<float, float> draw)
    {
        var at = Grid.Point(x, y);
        brush.Scatter(at.X, at.Y, radius * Grid.Radius, radius * Grid.Radius * Grid.Flatness, count, draw);
    }

    private void Tuft(float x, float y, float size)
    {
        var tone = brush.OneOf(.12f, .25f, .35f, .95f);
        brush.Dab(x - 2, y, -128, 12 * size, Blades[tone + .12f], .55f);
        brush.Dab(x + 2, y, -56, 12 * size, Blades[tone], .55f);
        brush.Dab(x, y + 1, -94, 16 * size, Blades[tone + .05f], .45f);
    }

    private void Trefoil(float x, float y, float size)
    {
        var turn = brush.Between(0, 2);
        var tone = brush.Between(.15f, 1);
        brush.Oval(x + 1, y + 2.5f, size * 1.7f, size * 1.1f, CloverLeaves[0].Opacity(.45f));
        for (var leaf = 0; leaf < 3; leaf++)
        {
            // The leaves stand a third of a turn apart. A positive sine puts a leaf lower on the
            // canvas and takes up to .1 off its tone.
            var (sin, cos) = MathF.SinCos(turn + leaf * MathF.Tau / 3);
            brush.Oval(x + cos * size, y + sin * size * .7f, size * .88f, size * .66f, CloverLeaves[tone - sin * .1f]);
        }
    }

    private SKPath Uneven(float x, float y, float radius) => Paths.Blob([.. Enumerable.Range(0, 7).SelectMany(i =>
    {
        var (sin, cos) = MathF.SinCos(i * MathF.Tau / 7);
        var reach = radius * brush.Between(.8f, 1.12f);
        return (float[])[x + cos * reach, y + sin * reach * Grid.Flatness];
    })]);
}
