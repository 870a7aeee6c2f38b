using System.Numerics;

namespace Vesk.UI;

/// <summary>Stretches a picture with the width of the canvas, in both directions.</summary>
public sealed class ImageStretcher : WidthStretcher
{
    /// <summary>Its width and height as shares of the canvas's width; zero keeps those that it has on the widest canvas.</summary>
    public Vector2 Match { get; init; }

    /// <summary>Keeps its own size where it would have to be enlarged.</summary>
    public bool IsPixelPerfect { get; init; } = true;

    protected override Vector2 SizeFor(Vector2 full, float canvasWidth, float share)
    {
        var size = Match == default ? full * share : Match * canvasWidth;
        return IsPixelPerfect && size.X > full.X ? full : size;
    }
}
