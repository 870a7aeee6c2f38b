/*
 * Draws a filled outline in place of the line. The switched-off line remains the source of points,
 * width, order and tint, which LateUpdated reads. The outline is rebuilt only when IsOutlined
 * finds a difference from the values kept in outlined, and Draw fills the last one built.
 */
using System.Numerics;
using Engine;
using SkiaSharp;
using Vesk.Util;

namespace Vesk.Renderer;

/// <summary>Replaces the drawing of its object's line with one that tapers to another width at the end.</summary>
public sealed class LineTaper(float endWidth) : Engine.Renderer
{
    private const float SegmentSize = .15f;

    private readonly SKPaint paint = new() { IsAntialias = true };
    private Line line = null!;
    private SKPath outline = new();
    private (Vector2[] Points, float Start, float End) outlined = ([], 0, 0);

    public float EndWidth { get; set; } = endWidth;

    public override Area Extent => line.Extent.Grow(EndWidth / 2);

    protected override void Created()
    {
        line = Object.Get<Line>();
        line.On = false;
        Own(paint);
    }

    protected override void LateUpdated(float seconds)
    {
        Order = line.Order;
        Tint = line.Tint;
        if (IsOutlined())
            return;

        // The points are copied, so a later change in place to the line's own list still shows up
        // in the comparison.
        outlined = ([.. line.Points], line.Width, EndWidth);
        outline.Dispose();
        outline = Outline(line.IsCurved ? LineSmoother.SmoothLine(outlined.Points, SegmentSize) : outlined.Points);
        Touch();
    }

    protected override void Draw(Painter painter)
    {
        paint.Color = Tint.WithAlpha((byte)(Tint.Alpha * painter.Opacity));
        painter.Canvas.DrawPath(outline, paint);
    }

    protected override void Destroyed() => outline.Dispose();

    private bool IsOutlined()
    {
        // Counts are compared first, so the loop never reads past the line's points.
        var isSame = (outlined.Points.Length, outlined.Start, outlined.End) == (line.Points.Count, line.Width, EndWidth);
        for (var i = 0; isSame && i < outlined.Points.Length; i++)
            isSame = outlined.Points[i] == line.Points[i];
        return isSame;
    }

    /// <summary>Up one side and down the other, with y downwards as paths have it.</summary>
    private SKPath Outline(Vector2[] points)
    {
        // Fewer than two points have no direction and give an empty path; this also keeps the
        // division in Edge from being by zero.
        using var builder = new SKPathBuilder();
        if (points.Length > 1)
            builder.AddPoly([.. points.Select((_, i) => Edge(i, 90)), .. points.Select((_, i) => Edge(i, -90)).Reverse()]);
        return builder.Detach();

        SKPoint Edge(int i, float side)
        {
            // Taken from the previous point to the next, so the edge follows a bend; an end point
            // stands in for its missing neighbour.
            var along = Util.MoreUtil.GetNormalizedDirVector(points[Math.Max(i - 1, 0)], points[Math.Min(i + 1, points.Length - 1)]);
            // From width 1 to .2, three points get 1, .6 and .2, half of it on each side.
            var edge = points[i] + along.RotateZ(side) * float.Lerp(line.Width, EndWidth, i / (points.Length - 1f)) / 2;
            return new(edge.X, -edge.Y);
        }
    }
}
