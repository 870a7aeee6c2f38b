using SkiaSharp;

namespace Art;

/// <summary>
/// The picture of a dialog. (0, 0) is the middle of its lower edge and y runs downwards. The scenery is as wide as a
/// <see cref="Place"/>; a dialog shows about 385 to each side.
/// </summary>
public sealed record Illustration(string Name, float Height, Action<Brush> Scenery, params CastMember[] Cast)
{
    /// <summary>Units of the interface for one unit of the picture.</summary>
    public const float Zoom = 1.16f;

    /// <summary>Painted over the animals.</summary>
    public Action<Brush>? Foreground { get; init; }

    public void DrawStill(SKCanvas canvas, Ramp? snow = null)
    {
        Scenery(new(canvas) { Snow = snow });
        foreach (var member in Cast)
            member.Draw(new(canvas));
        Foreground?.Invoke(new(canvas) { Snow = snow });
    }
}
