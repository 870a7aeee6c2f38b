using SkiaSharp;
using static Art.Tone;

namespace Art;

/// <summary>Draws posters seen from the front, with a line as thick as that of a large animal. (0, 0) is the middle of the sheet.</summary>
/// <param name="isWide">Also paints the scenery beside the sheet, for a window wider than a phone.</param>
public sealed class PosterPen(SKCanvas canvas, bool isWide = false) : Pen(canvas)
{
    public const float Outline = 7;

    /// <summary>Covers the tallest window. Everything that matters lies within 1000 of the middle.</summary>
    public static readonly SKRect Sheet = new(-566, -1222, 566, 1222);

    /// <summary>Covers the widest window, which always shows 1000 above and below the middle.</summary>
    public static readonly SKRect WideSheet = new(-2410, -1010, 2410, 1010);

    /// <summary>How far skies, floors and walls reach to each side.</summary>
    public float Reach => isWide ? WideSheet.Right : Sheet.Right;

    /// <summary>Fills the sheet between two heights with a gradient.</summary>
    public void Band(float top, float bottom, params SKColor[] colors)
    {
        using var paint = Paint(colors[0]);
        using var shader = SKShader.CreateLinearGradient(new(0, top), new(0, bottom), colors, SKShaderTileMode.Clamp);
        paint.Shader = shader;
        paint.IsDither = true;
        Canvas.DrawRect(new(-Reach, top, Reach, bottom), paint);
    }

    public void Sky(params SKColor[] colors) => Band(Sheet.Top, Sheet.Bottom, colors);

    public void Floor(float top, params SKColor[] colors) => Band(top, Sheet.Bottom, colors);

    /// <summary>A line in one colour from edge to edge.</summary>
    public void Strip(float top, float height, SKColor color) => Rect(-Reach, top, 2 * Reach, height, 0, color);

    /// <summary>Draws at even distances from edge to edge; 0 is the middle.</summary>
    public void Repeat(float distance, Action<int> draw)
    {
        var count = (int)MathF.Ceiling(Reach / distance);
        for (var i = -count; i <= count; i++)
            draw(i);
    }

    /// <summary>Draws at points between two heights, from edge to edge, as densely on a wide sheet as on a narrow one.</summary>
    public void Sprinkle(float top, float bottom, int count, Action<float, float, int> draw) =>
        Spread(new(-Reach, top, Reach, bottom), (int)(count * Reach / Sheet.Right), draw);

    /// <summary>Draws the scenery beside the sheet, if it shows: on the left (-1) and on the right (1).</summary>
    public void Beside(Action<int> draw)
    {
        if (!isWide)
            return;
        foreach (var side in Paths.Sides)
            draw(side);
    }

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
        // Past the far corner of the widest sheet
        const float length = 3600;
        var half = length * MathF.Tan(MathF.PI / count / 2);
        for (var i = 0; i < count; i++)
            At(x, y, i * 360f / count, 1, () => Flat(Paths.Poly(0, 0, 0, -half, -length, half, -length), color));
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

    /// <summary>Scenery like that of an illustration: its (0, 0) lies on y, and the sheet reaches 400 to each side, a wide one 1700.</summary>
    public void Landscape(float y, Action<Brush> draw)
    {
        const float zoom = 1.42f;
        var frame = isWide ? new(-Reach / zoom, Place.Bounds.Top, Reach / zoom, Place.Bounds.Bottom) : Place.Bounds;
        At(0, y, 0, zoom, () => draw(new(Canvas) { Frame = frame }));
    }

    public void Foam(float x, float y, float rx, float ry, float bump)
    {
        using var foam = Paths.Fluffy(Paths.Oval(x, y, rx, ry), bump, .5f, .6f);
        Fill(foam, White, Hex("E2F1FF"));
        Line(foam, Hex("6FA9D6"), Outline);
    }

    /// <summary>Water that splashes up from (0, 0).</summary>
    public void Drops(float size = 1) => At(0, 0, 0, size, () =>
    {
        foreach (var (turn, reach, length) in new[] { (-64f, 86f, 1f), (-34, 100, 1.3f), (-4, 92, 1), (30, 104, 1.3f), (62, 84, 1) })
        {
            At(0, 0, turn, 1, () => At(0, -reach, 0, length, () =>
            {
                using var drop = Paths.Mirror(0, -20, 8, -2, 8, 10, 0, 15);
                Line(drop, Hex("4F9FD8"), 5);
                Fill(drop, White, Tone.Sky);
            }));
        }
    });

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
}
