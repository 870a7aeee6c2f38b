/*
 * Fits one curve to the x values and one to the y values, both over the point's index, and samples
 * them between neighbours; the input points themselves are kept.
 */
using System.Numerics;
using Engine;

namespace Vesk.Renderer;

public static class LineSmoother
{
    /// <summary>The points, with more of them on a smooth curve in between, about <paramref name="segmentSize"/> apart.</summary>
    public static Vector2[] SmoothLine(IReadOnlyList<Vector2> inputPoints, float segmentSize)
    {
        var x = Curve.Through([.. inputPoints.Select((point, i) => ((float)i, point.X))]);
        var y = Curve.Through([.. inputPoints.Select((point, i) => ((float)i, point.Y))]);
        List<Vector2> smoothed = [];
        foreach (var (i, point) in inputPoints.Index())
        {
            smoothed.Add(point);
            // Rounds down: points .5 apart with a size of .15 give 3 segments, so two points are
            // added, at i + 1/3 and i + 2/3.
            var segments = i + 1 < inputPoints.Count ? (int)(Vector2.Distance(point, inputPoints[i + 1]) / segmentSize) : 0;
            for (var j = 1f; j < segments; j++)
                smoothed.Add(new(x.At(i + j / segments), y.At(i + j / segments)));
        }

        return [.. smoothed];
    }
}
