/*
 * Draws a stroke through a list of points, straight or curved, whole or dashed. The path is built
 * when the extent or drawing first asks for it and then kept; changing the points or the curving
 * discards it through Renew, so the next use builds it again. Points have y upwards and the path
 * has it downwards.
 */
using System.Numerics;
using SkiaSharp;

namespace Engine;

/// <summary>A line through points of its object's space.</summary>
public sealed class Line(params Vector2[] points) : Renderer
{
    private Vector2[] points = points;
    private SKPath? path;

    public IReadOnlyList<Vector2> Points
    {
        get => points;
        set
        {
            points = [.. value];
            Renew();
        }
    }

    public float Width
    {
        get;
        set
        {
            field = value;
            // The width is applied only in drawing, so the path stays valid.
            Touch();
        }
    } = .1f;

    /// <summary>The ends are half circles around the first and the last point.</summary>
    public bool HasRoundCaps { get; set; } = true;

    /// <summary>Bends smoothly through the points instead of turning at them.</summary>
    public bool IsCurved
    {
        get;
        set
        {
            field = value;
            Renew();
        }
    }

    /// <summary>The length of the dashes, and the gap after each; none draws the line whole.</summary>
    public Vector2 Dash { get; init; }

    public override Area Extent
    {
        get
        {
            var bounds = Path.Bounds;
            // Path y is negated: bounds from -3 to -1 become 1 to 3. Half the stroke lies outside
            // the path.
            return new Area(bounds.Left, -bounds.Bottom, bounds.Right, -bounds.Top).Grow(Width / 2);
        }
    }

    private SKPath Path => path ??= Build();

    public void SetPoint(int index, Vector2 point)
    {
        points[index] = point;
        Renew();
    }

    protected internal override void Draw(Painter painter)
    {
        if (points.Length > 1 && Width > 0)
            painter.Draw(Path, Tint, Width, HasRoundCaps);
    }

    protected override void Destroyed() => path?.Dispose();

    private void Renew()
    {
        path?.Dispose();
        path = null;
        Touch();
    }

    private SKPath Build()
    {
        using var builder = new SKPathBuilder();
        for (var i = 0; i < points.Length; i++)
        {
            if (i == 0)
                builder.MoveTo(At(points[0]));
            else if (IsCurved)
                builder.CubicTo(At(points[i - 1] + Slope(i - 1) / 3), At(points[i] - Slope(i) / 3), At(points[i]));
            else
                builder.LineTo(At(points[i]));
        }
        return Dash == default ? builder.Detach() : Split(builder.Detach());
    }

    private SKPath Split(SKPath whole)
    {
        using var measure = new SKPathMeasure(whole);
        using var dashes = new SKPathBuilder();
        // Fits a whole number of dashes by changing the gaps: length 10 with dash 1 and gap 0.5
        // gives 7, starting every 1.43.
        var count = MathF.Max(1, MathF.Round(measure.Length / (Dash.X + Dash.Y)));
        for (var i = 0; i < count; i++)
        {
            var start = measure.Length * i / count;
            measure.GetSegment(start, start + Dash.X, dashes, startWithMoveTo: true);
        }
        whole.Dispose();
        return dashes.Detach();
    }

    /// <summary>
    /// Half the way between both neighbours; at an end, the way to the only one.
    /// </summary>
    private Vector2 Slope(int index)
    {
        var (before, after) = (Math.Max(index - 1, 0), Math.Min(index + 1, points.Length - 1));
        return (points[after] - points[before]) / Math.Max(1, after - before);
    }

    private static SKPoint At(Vector2 point) => new(point.X, -point.Y);
}
