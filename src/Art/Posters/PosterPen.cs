using SkiaSharp;
using static Art.Tone;

namespace Art;

/// <summary>Draws posters seen from the front, with a line as thick as that of a large animal. (0, 0) is the middle of the sheet.</summary>
public sealed class PosterPen(SKCanvas canvas) : Pen(canvas)
{
    public const float Outline = 7;

    /// <summary>Covers the tallest window. Everything that matters lies within 1000 of the middle.</summary>
    public static readonly SKRect Sheet = new(-566, -1222, 566, 1222);

    /// <summary>Fills the sheet between two heights with a gradient.</summary>
    public void Band(float top, float bottom, params SKColor[] colors)
    {
        using var paint = Paint(colors[0]);
        using var shader = SKShader.CreateLinearGradient(new(0, top), new(0, bottom), colors, SKShaderTileMode.Clamp);
        (paint.Shader, paint.IsDither) = (shader, true);
        Canvas.DrawRect(new(Sheet.Left, top, Sheet.Right, bottom), paint);
    }

    public void Sky(params SKColor[] colors) => Band(Sheet.Top, Sheet.Bottom, colors);

    public void Floor(float top, params SKColor[] colors) => Band(top, Sheet.Bottom, colors);

    /// <summary>A shaded and outlined shape. Disposes the path.</summary>
    public void Solid(SKPath path, SKColor color, Action? pattern = null)
    {
        using var owned = path;
        Shape(path, color, depth: .8f);
        if (pattern != null)
            Inside(path, pattern);
        Line(path, color.Line(), Outline);
    }

    /// <summary>A shape in one colour, without an outline. Disposes the path.</summary>
    public void Flat(SKPath path, SKColor color)
    {
        using var owned = path;
        Fill(path, color);
    }

    /// <summary>A solid rectangle, given by the middle of its upper edge.</summary>
    public void Block(float x, float top, float width, float height, float round, SKColor color, Action? pattern = null) =>
        Solid(Paths.Rect(x - width / 2, top, width, height, round), color, pattern);

    /// <summary>A flat rectangle, given by the middle of its upper edge.</summary>
    public void Bar(float x, float top, float width, float height, float round, SKColor color) =>
        Rect(x - width / 2, top, width, height, round, color);

    /// <summary>Only the border of a rectangle.</summary>
    public void Border(float x, float top, float width, float height, float round, SKColor color, float line = 5)
    {
        using var path = Paths.Rect(x - width / 2, top, width, height, round);
        Line(path, color, line);
    }

    public void Disc(float x, float y, float radius, SKColor color, Action? pattern = null) =>
        Solid(Paths.Oval(x, y, radius, radius), color, pattern);

    public void Dot(float x, float y, float radius, SKColor color) => Oval(x, y, radius, radius, color);

    /// <summary>An outlined rope, pipe or pole along a curve.</summary>
    public void Tube(SKColor color, float width, params float[] xy)
    {
        Stroke(color.Line(), width + Outline * 1.6f, xy);
        Stroke(color, width, xy);
        At(-width * .14f, -width * .14f, 0, 1, () => Stroke(color.Light(.5f), width * .25f, xy));
    }

    public void Shadow(float x, float y, float rx, float ry, float opacity = .3f)
    {
        using var path = Paths.Oval(x, y, rx, ry);
        Soft(path, Hex("40224F").Opacity(opacity), ry * .3f);
    }

    public void Beams(float x, float y, int count, SKColor color)
    {
        var half = 2400 * MathF.Tan(MathF.PI / count / 2);
        for (var i = 0; i < count; i++)
            At(x, y, i * 360f / count, 1, () => Flat(Paths.Poly(0, 0, 0, -half, -2400, half, -2400), color));
    }

    /// <summary>Draws something at points that are spread evenly but without a visible order.</summary>
    public static void Spread(SKRect area, int count, Action<float, float, int> draw)
    {
        for (var i = 0; i < count; i++)
            draw(area.Left + (.3f + i * .7549f) % 1 * area.Width, area.Top + (.6f + i * .5698f) % 1 * area.Height, i);
    }

    public void Stars(SKRect area, int count) => Spread(area, count, (x, y, i) => At(x, y, 0, 1, () =>
    {
        if (i % 3 == 0)
            Sparkle(14 + i % 4 * 5);
        else
            Dot(0, 0, 3 + i % 3, Cream.Opacity(.8f));
    }));

    /// <summary>An outlined cloud that rests on y.</summary>
    public void Cloud(float x, float y, float width) => At(x, y, 0, 1, () =>
    {
        var unit = width / 100;
        Lather(Paths.Rect(-52 * unit, -26 * unit, 104 * unit, 26 * unit, 13 * unit)
            .With(Paths.Oval(-22 * unit, -26 * unit, 17 * unit, 16 * unit))
            .With(Paths.Oval(4 * unit, -33 * unit, 22 * unit, 21 * unit))
            .With(Paths.Oval(28 * unit, -22 * unit, 15 * unit, 14 * unit)));
    });

    /// <summary>A broad-leaved tree that stands on y.</summary>
    public void Tree(float x, float y, float height, SKColor leaves, SKColor fruit) => At(x, y, 0, 1, () =>
    {
        var unit = height / 100;
        Flat(Paths.Oval(0, 0, 26 * unit, 4 * unit), Pine.Opacity(.35f));
        Solid(Paths.Poly(8, -5 * unit, -50 * unit, 5 * unit, -50 * unit, 8 * unit, 0, -8 * unit, 0), DarkWood);
        Shrub(0, -66 * unit, 38 * unit, 34 * unit, leaves, fruit);
    });

    /// <summary>A round mass of leaves with dots of fruit or blossom.</summary>
    public void Shrub(float x, float y, float rx, float ry, SKColor leaves, SKColor fruit) => At(x, y, 0, 1, () =>
        Solid(Paths.Fluffy(Paths.Oval(0, 0, rx, ry), rx * .55f, .4f), leaves, () =>
        {
            Flat(Paths.Fluffy(Paths.Oval(-rx * .16f, -ry * .26f, rx * .76f, ry * .66f), rx * .42f, .4f), leaves.Light(.28f));
            Spread(new(-rx * .75f, -ry * .7f, rx * .75f, ry * .7f), 9, (dx, dy, _) => Dot(dx, dy, 4 + rx * .04f, fruit));
        }));

    /// <summary>A fir that stands on y.</summary>
    public void Fir(float x, float y, float height) => At(x, y, 0, 1, () =>
    {
        var unit = height / 100;
        Flat(Paths.Oval(0, 0, 28 * unit, 4 * unit), Pine.Opacity(.35f));
        Block(0, -20 * unit, 12 * unit, 20 * unit, 4, DarkWood);
        for (var tier = 0; tier < 3; tier++)
        {
            var (foot, half) = ((-14 - tier * 21) * unit, (34 - tier * 7) * unit);
            Solid(Paths.Poly(12, -half, foot, 0, foot - 46 * unit, half, foot), Pine.Light(tier * .12f));
        }
    });

    /// <summary>Land with tufts of grass, from a curve down to the bottom of the sheet.</summary>
    public void Hill(SKColor color, params float[] crest) => Solid(Brush.Below(Sheet.Bottom + 20, crest), color, () =>
        Spread(new(Sheet.Left, crest[1], Sheet.Right, Sheet.Bottom), 110, (x, y, _) =>
        {
            Stroke(color.Shade(.25f), 5, x - 5, y, x - 11, y - 14);
            Stroke(color.Shade(.25f), 5, x + 5, y, x + 9, y - 18);
        }));

    /// <summary>A snowy peak that stands on y.</summary>
    public void Mountain(float x, float y, float half, float height, SKColor color) => At(x, y, 0, 1, () =>
        Solid(Paths.Poly(40, -half, 0, 0, -height, half, 0), color, () =>
        {
            Flat(Paths.Petals(0, -height, height * .42f, 14, .16f), White);
            Flat(Paths.Poly(0, 0, -height, half, 0, half * .25f, 0), color.Shade(.4f).Opacity(.25f));
        }));

    public void Foam(float x, float y, float rx, float ry, float bump) =>
        Lather(Paths.Fluffy(Paths.Oval(x, y, rx, ry), bump, .5f, .6f));

    public void Bubble(float x, float y, float radius)
    {
        using var ball = Paths.Oval(x, y, radius, radius);
        Fill(ball, White.Opacity(.35f), Pink.Opacity(.45f));
        Line(ball, White, 3 + radius * .04f);
        Oval(x - radius * .38f, y - radius * .42f, radius * .22f, radius * .15f, White);
    }

    /// <summary>A ticket with a stub on the right; the words go 90 to the left of its middle.</summary>
    public void Ticket(SKColor paper, SKColor stub, Action<Pen> sign)
    {
        using var card = Paths.Rect(-480, -115, 960, 230, 26);
        using var notches = Paths.Build(path =>
        {
            path.AddCircle(300, -115, 24);
            path.AddCircle(300, 115, 24);
        });
        Solid(card.Op(notches, SKPathOp.Difference), paper, () => Rect(300, -120, 200, 240, 0, stub));
        for (var y = -76; y < 80; y += 28)
            Bar(300, y, 6, 14, 3, paper.Line());
        At(392, 0, 0, 1.25f, () => sign(this));
    }

    private void Lather(SKPath path)
    {
        using var owned = path;
        Fill(path, White, Hex("E2F1FF"));
        Line(path, Hex("6FA9D6"), Outline);
    }
}
