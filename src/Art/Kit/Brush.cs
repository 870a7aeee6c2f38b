using System.Runtime.CompilerServices;
using SkiaSharp;
using static Art.Tone;

namespace Art;

/// <summary>
/// The pen for landscapes, seen from the front and a little from above. Its random numbers are seeded, so a place looks the same
/// at every resolution.
/// </summary>
public partial class Brush(SKCanvas canvas, int seed = 7) : Pen(canvas)
{
    /// <summary>How high a circle on the ground appears, as a share of its width.</summary>
    public const float Flatness = .38f;

    /// <summary>Snow lies on the steps of monuments and the rims of basins, but not on tables, which are smaller, nor on rugs.</summary>
    private const float BroadTop = 70;

    private const float GoldenAngle = 2.399963f;

    private Random random = new(seed);

    /// <summary>What the picture covers: bands, paving and meadows fill it.</summary>
    public SKRect Frame { get; init; } = Place.Bounds;

    public float Between(float least, float most) => least + (most - least) * random.NextSingle();

    public T OneOf<T>(params T[] choices) => choices[random.Next(choices.Length)];

    /// <summary>
    /// Draws with random numbers of its own: what crosses the edge of a place's backdrop looks the same in the picture of the side.
    /// </summary>
    public void Seeded(int seed, Action draw)
    {
        var outer = random;
        random = new(seed);
        draw();
        random = outer;
    }

    /// <summary>Draws something that reaches so far to both sides of x, alike in every picture of a place, if this one shows it.</summary>
    public void Shared(float x, float reach, Action draw)
    {
        // Close seeds would give similar numbers.
        if (x + reach > Frame.Left && x - reach < Frame.Right)
            Seeded(unchecked(((int)x + 5000) * 0x2545F491), draw);
    }

    /// <summary>Draws at even distances over the whole width of a place; see <see cref="Shared"/>.</summary>
    public void Row(float distance, float reach, Action<float> draw)
    {
        for (var x = -Place.Reach; x < Place.Reach + distance; x += distance)
        {
            var at = x;
            Shared(x, reach, () => draw(at));
        }
    }

    /// <summary>
    /// Another brush for the same canvas. The land that it draws crosses the edges of the backdrop, alike in every picture of a place.
    /// </summary>
    public Brush ForWholePlace() => new(Canvas) { Snow = Snow, Frame = Place.Whole };

    /// <summary>Draws at points spread evenly over an oval, from back to front.</summary>
    public void Scatter(float x, float y, float rx, float ry, int count, Action<float, float> draw)
    {
        var start = Between(0, MathF.Tau);
        var points = Enumerable.Range(0, count).Select(i =>
        {
            var (sin, cos) = MathF.SinCos(start + i * GoldenAngle + Between(-.35f, .35f));
            var reach = MathF.Sqrt((i + Between(0, 1)) / count);
            return new SKPoint(x + cos * reach * rx, y + sin * reach * ry);
        });
        foreach (var point in points.OrderBy(point => point.Y))
            draw(point.X, point.Y);
    }

    /// <summary>Draws at even distances along a path; the third number is the share of the way.</summary>
    public static void Along(SKPath path, float distance, Action<float, float, float> draw)
    {
        using var measure = new SKPathMeasure(path);
        var count = Math.Max(1, (int)(measure.Length / distance));
        for (var i = 0; i <= count; i++)
        {
            measure.GetPosition(measure.Length * i / count, out var point);
            draw(point.X, point.Y, (float)i / count);
        }
    }

    /// <summary>A solid thing, with an outline and, in winter, with snow on its upper edges. Its name is that of the method that draws it.</summary>
    public virtual void Outlined(SKRect bounds, Action draw, bool hasSnow = true, [CallerMemberName] string name = "") =>
        Finish.Outlined(Canvas, 1.25f, bounds, hasSnow && IsWinter ? () => Snowy(bounds, draw) : draw);

    public void Put(Cutout cutout, float x, float y, float size = 1) => At(x, y, 0, size, () => cutout.Draw(Fresh()));

    /// <summary>A piece of the park with its shadow, standing with the middle of its footprint on the point.</summary>
    public void Put(Item item, float x, float y, float size = 1.2f)
    {
        using var recording = new Recording(item);
        Put(item, x, y, size, () =>
        {
            recording.DrawShadow(Canvas);
            recording.DrawBody(Canvas);
            recording.DrawFrame(Canvas, 0);
        });
    }

    private void Put(Item item, float x, float y, float size, Action draw)
    {
        var middle = Grid.Point(item.Width / 2f, item.Depth / 2f);
        At(x - middle.X * size, y - middle.Y * size, 0, size, draw);
    }

    /// <summary>Fills with colours at even distances: from top to bottom, or from left to right.</summary>
    public void Blend(SKPath path, bool isAcross, params SKColor[] colors)
    {
        var box = path.TightBounds;
        var end = isAcross ? new SKPoint(box.Right, box.Top) : new SKPoint(box.Left, box.Bottom);
        using var shader = SKShader.CreateLinearGradient(box.Location, end, colors, SKShaderTileMode.Clamp);
        using var paint = new SKPaint { IsAntialias = true, IsDither = true, Shader = shader };
        Canvas.DrawPath(path, paint);
    }

    /// <summary>A band of colours over the whole width of a place.</summary>
    public void Band(float top, float bottom, params SKColor[] colors) =>
        Blend(Paths.Rect(Frame.Left, top, Frame.Width, bottom - top, 0), isAcross: false, colors);

    /// <summary>An oval of colour that fades towards its edge: light, mist or shade.</summary>
    public void Wash(float x, float y, float rx, float ry, SKColor color, float opacity) =>
        At(x, y, 0, 1, ry / rx, () => Glow(0, 0, rx, color, opacity));

    public void Shadow(float x, float y, float rx, float ry, float opacity = .26f) =>
        Soft(Paths.Oval(x, y, rx, ry), Hex("3D3F74").Opacity(opacity), MathF.Min(6, ry * .3f));

    /// <summary>A round body that stands on (x, y); the radius of its top may differ.</summary>
    public void Drum(float x, float y, float radius, float height, Ramp ramp, float? topRadius = null)
    {
        var top = topRadius ?? radius;
        using var side = Paths.Build(path =>
        {
            path.MoveTo(x + top, y - height);
            path.ArcTo(new SKRect(x - radius, y - radius * Flatness, x + radius, y + radius * Flatness), 0, 180, false);
            path.LineTo(x - top, y - height);
            path.Close();
        });
        Turned(side, ramp);
        using var lid = Paths.Oval(x, y - height, top, top * Flatness);
        var cover = radius > BroadTop && height > 5 && Snow is { } snow ? snow : ramp;
        Fill(lid, cover[.95f], cover[.72f], 30);
        Line(lid, ramp[.1f].Opacity(.5f), 1.1f);
    }

    /// <summary>Shades an outline as a round, upright body.</summary>
    public void Turned(SKPath outline, Ramp ramp)
    {
        Blend(outline, isAcross: true, ramp[.55f], ramp[.8f], ramp[.6f], ramp[.38f], ramp[.15f], ramp[.25f]);
        Line(outline, ramp[0].Opacity(.55f), 1.1f);
    }

    /// <summary>A board or block with a lit upper edge and a shaded lower one.</summary>
    public void Board(float x, float y, float width, float height, Ramp ramp, float round = 3)
    {
        using var board = Paths.Rect(x, y, width, height, round);
        var tone = Between(-.06f, .06f);
        Fill(board, ramp[.68f + tone], ramp[.42f + tone], 75);
        Inside(board, () =>
        {
            Rect(x, y, width, 2.6f, 0, ramp[.95f]);
            Rect(x, y + height - 2.6f, width, 3, 0, ramp[.2f]);
            Rect(x + width - 2.4f, y, 3, height, 0, ramp[.2f].Opacity(.7f));
        });
        Line(board, ramp[0].Opacity(.6f), 1);
    }

    /// <summary>The part of the world below a curve that runs from left to right.</summary>
    public static SKPath Below(float bottom, params float[] xy) => Paths.Build(path =>
    {
        path.AddPath(Paths.Curve(false, xy));
        path.LineTo(xy[^2], bottom);
        path.LineTo(xy[0], bottom);
        path.Close();
    });

    /// <summary>A band along a curve whose width changes from its start to its end.</summary>
    public static SKPath Tapered(float from, float to, params float[] xy) => Band(28, share => from + (to - from) * share, xy);

    /// <summary>A band along a curve, made of so many pieces; its width depends on the share of the way.</summary>
    public static SKPath Band(int pieces, Func<float, float> width, params float[] xy)
    {
        using var curve = Paths.Curve(false, xy);
        using var measure = new SKPathMeasure(curve);
        var corners = new SKPoint[2 * pieces + 2];
        for (var i = 0; i <= pieces; i++)
        {
            measure.GetPositionAndTangent(measure.Length * i / pieces, out var middle, out var along);
            var half = width((float)i / pieces) / 2;
            var across = new SKPoint(-along.Y * half, along.X * half);
            corners[i] = middle + across;
            corners[^(i + 1)] = middle - across;
        }
        return Paths.Build(path => path.AddPoly(corners, close: true));
    }
}
