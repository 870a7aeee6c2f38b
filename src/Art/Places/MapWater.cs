using SkiaSharp;

namespace Art;

/// <summary>A stream of the map, and the shores of the lakes that it connects, with a bay where it leaves or enters.</summary>
internal sealed record MapWater(float[] Stream, float[][] Shores)
{
    /// <summary>How far a corner is rounded where the stream meets a lake.</summary>
    private const float Bay = 56;

    /// <summary>The outline of all water, wider by so much on each side; an uneven stream bulges here and there.</summary>
    public SKPath Outline(float wider, float uneven = 0)
    {
        var outline = Brush.Band(
            110, share => 48 + 34 * share + 11 * MathF.Sin(share * 31) + wider * 2 + uneven * MathF.Sin(share * 73), Stream);
        foreach (var shore in Shores)
            outline = outline.Op(Paths.Grow(Paths.Blob(shore), wider), SKPathOp.Union);
        return Paths.Smooth(outline, Bay);
    }
}
