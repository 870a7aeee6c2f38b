using SkiaSharp;
using static Art.Tone;

namespace Art;

/// <summary>Snow that covers the ground in one soft sheet, with melted patches.</summary>
public static class GroundSnow
{
    /// <summary>The frozen meadow, where the snow is thin.</summary>
    public static readonly SKColor Grass = Hex("B3C4E1");

    /// <summary>In the yards, which are the brightest part of the picture.</summary>
    public static readonly SKColor Snow = Hex("FDFBF8");

    internal static readonly SKColor Edge = Hex("9FB7DC");

    /// <summary>A little darker than white fur, so that every guest can be seen on it.</summary>
    internal static readonly Tones InYard = new(Hex("F0F2F9"), Lit: Hex("FFFDFA"), Shade: Hex("D4DCEE"), Hollow: Hex("E0E4F1"));

    /// <summary>On the land around the yards.</summary>
    internal static readonly Tones InPark = new(Hex("D2DFF1"), Lit: Hex("E9F0FA"), Shade: Hex("B2C7E5"), Hollow: Hex("C0D2EA"));

    /// <summary>Grass that looks out of the snow.</summary>
    internal static readonly SKColor Withered = Hex("B99F8C");

    /// <summary>The sheet is blurred and cut off at half its opacity, which rounds all its edges.</summary>
    private const float Blur = 7;

    /// <summary>
    /// Draws a sheet with its shaded edge. What the action draws becomes snow, what it erases melts. Every filter is disposed of: Skia keeps
    /// the results of those that are used twice as long as they live, up to 4 MB for a yard.
    /// </summary>
    public static void Draw(SKCanvas canvas, SKRect bounds, Action<Pen> sheet, SKColor? shaded = null)
    {
        // A steeper edge would show steps: the snow of a yard is painted coarsely.
        const float steepness = 4.5f, thickness = 5;
        using var cutOff = SKColorFilter.CreateColorMatrix(
            [1, 0, 0, 0, 0, 0, 1, 0, 0, 0, 0, 0, 1, 0, 0, 0, 0, 0, steepness, .5f - steepness / 2]);
        using var shade = SKColorFilter.CreateBlendMode(shaded ?? Edge, SKBlendMode.SrcIn);
        using var blur = SKImageFilter.CreateBlur(Blur, Blur);
        using var round = SKImageFilter.CreateColorFilter(cutOff, blur);
        using var roundShade = SKImageFilter.CreateColorFilter(shade, round);
        using var edge = SKImageFilter.CreateOffset(0, thickness, roundShade);
        using var both = SKImageFilter.CreateMerge(edge, round);
        using var paint = new SKPaint { ImageFilter = both };
        canvas.SaveLayer(bounds, paint);
        sheet(new(canvas));
        canvas.Restore();
    }

    /// <summary>Covers everything with snow, and a square of cells with small and large drifts.</summary>
    internal static void Cover(Pen pen, float left, float top, float side, int seed, Tones tones)
    {
        pen.Canvas.DrawColor(tones.Snow);
        var brush = new Brush(pen.Canvas, seed);
        foreach (var (rows, least, most) in new[] { (6, 30, 65), (4, 75, 150) })
        {
            var step = side / rows;
            for (var i = 0; i < rows * rows; i++)
            {
                var at = Grid.Point(left + (i % rows + brush.Between(.2f, .8f)) * step, top + (i / rows + brush.Between(.2f, .8f)) * step);
                var half = brush.Between(least, most);
                pen.At(at.X, at.Y, 0, 1, () => Drift(pen, half, tones));
            }
        }
    }

    /// <summary>A low wave of snow before the shade behind it. Its foot fades into the ground.</summary>
    internal static void Drift(Pen pen, float half, Tones tones)
    {
        var height = half * .2f;
        using var wave = Paths.Blob(-half, height * .5f, -half * .45f, -height * .55f, half * .1f, -height, half * .6f, -height * .3f, half, height * .5f, 0, height);
        pen.At(0, -4, 0, 1, () => pen.Fill(wave, tones.Shade, tones.Shade.Opacity(0)));
        pen.Fill(wave, tones.Lit, tones.Lit.Opacity(0));
    }

    /// <summary>Crystals that glitter here and there on a square of cells.</summary>
    public static void Sparkles(Pen pen, float left, float top, float side, int seed)
    {
        var brush = new Brush(pen.Canvas, seed);
        for (var i = 0; i < 14; i++)
        {
            var at = Grid.Point(left + brush.Between(0, side), top + brush.Between(0, side));
            brush.At(at.X, at.Y, 0, brush.Between(.8f, 1.3f), () => Sparkle(brush));
        }
    }

    /// <summary>It has a blue gleam, since white on snow could not be seen.</summary>
    internal static void Sparkle(Pen pen)
    {
        pen.Glow(0, 0, 15, Hex("9FBDF0"), .6f);
        pen.Sparkle(13);
    }

    /// <summary>The warm light of a lamp or fire.</summary>
    internal static void Light(Brush brush, SKPoint at, float radius)
    {
        foreach (var (share, color) in new[] { (1, Hex("FFDDB0")), (.55f, Hex("FFF0CF")) })
            brush.Wash(at.X, at.Y, radius * share, radius * share * Grid.Flatness, color, .85f);
    }

    /// <summary>Draws what lies on the ground around a place, in cells.</summary>
    internal static void OnGround(Pen pen, float x, float y, Action draw)
    {
        var at = Grid.Point(x, y);
        pen.At(new(Grid.CellWidth / 2, Grid.CellHeight / 2, -Grid.CellWidth / 2, Grid.CellHeight / 2, at.X, at.Y), draw);
    }

    /// <summary>Grass tips that look out of the snow, and the trail of an animal that has crossed a square of cells.</summary>
    public static void Traces(Pen pen, float side, int seed)
    {
        var brush = new Brush(pen.Canvas, seed + 100);
        for (var i = 0; i < 12; i++)
        {
            var at = Grid.Point(brush.Between(3, side - 3), brush.Between(3, side - 3));
            brush.Wash(at.X, at.Y, 26, 9, Edge, .35f);
            for (var blade = -2; blade <= 2; blade++)
            {
                var lean = blade * 4 + brush.Between(-2, 2);
                var height = brush.Between(13, 22);
                brush.Stroke(Withered.Light(brush.Between(0, .35f)), 3, at.X + blade * 5, at.Y, at.X + blade * 5 + lean, at.Y - height);
            }
        }
        var from = brush.Between(.3f, .7f) * side;
        var bend = brush.Between(-4, 4);
        for (var step = 0; step < 2 * side - 6; step++)
        {
            var along = 1.5f + step * .5f;
            var across = from + bend * MathF.Sin(along * .24f) + (step % 2 == 0 ? -.13f : .13f);
            var at = seed % 2 == 0 ? Grid.Point(along, across) : Grid.Point(across, along);
            Print(brush, at);
        }
    }

    /// <summary>The print of a small paw, with its toes to the back.</summary>
    internal static void Print(Brush brush, SKPoint at)
    {
        var color = Edge.Opacity(.55f);
        brush.Oval(at.X, at.Y, 6.4f, 4, color);
        foreach (var (x, y) in new[] { (-6.5f, -4.6f), (0, -6.8f), (6.5f, -4.6f) })
            brush.Oval(at.X + x, at.Y + y, 2.5f, 2, color);
    }

    /// <summary>
    /// Thins the snow of the current layer in a ragged patch with soft edges, a little wider than twice its size, so that what lies below
    /// shows.
    /// </summary>
    public static void Melt(Brush brush, SKPoint at, float size)
    {
        using var patch = Paths.Build(path =>
        {
            for (var i = 0; i < 11; i++)
            {
                var (x, y) = (brush.Between(-1, 1) * size, brush.Between(-.42f, .42f) * size);
                var radius = size * brush.Between(.1f, .42f);
                path.AddOval(new(at.X + x - radius, at.Y + y - radius * .45f, at.X + x + radius, at.Y + y + radius * .45f));
            }
        });
        using var soft = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, size * .1f);
        using var thin = new SKPaint { BlendMode = SKBlendMode.DstOut, Color = SKColors.Black.Opacity(.8f), IsAntialias = true, MaskFilter = soft };
        brush.Canvas.DrawPath(patch, thin);
    }

    /// <summary>What <see cref="Melt"/> changes at most.</summary>
    internal static SKRect ReachOfMelting(SKPoint at, float size) =>
        new(at.X - 1.75f * size, at.Y - .95f * size, at.X + 1.75f * size, at.Y + .95f * size);

    /// <summary>The colours of a sheet of snow and of the drifts on it.</summary>
    internal sealed record Tones(SKColor Snow, SKColor Lit, SKColor Shade, SKColor Hollow);
}
