using SkiaSharp;

namespace Art;

/// <summary>
/// A part of what decorates the grass of a yard. It vanishes as a whole when something covers one of its places.
/// </summary>
/// <param name="Name">Parts of one name look the same.</param>
/// <param name="Places">In cells from the yard's back corner.</param>
/// <param name="Reach">How far it is drawn around its places, in pixels of the drawing.</param>
public sealed record Ornament(string Name, SKPoint[] Places, float Reach, Action<Brush, Growth> Draw)
{
    /// <summary>Its number on a path; 0 if it belongs to none.</summary>
    public int Step { get; init; }

    /// <summary>Whether furniture can stand on it. Then only a floor covers it.</summary>
    public bool IsFlat { get; init; }

    /// <summary>Whether it is the ribbon of a new yard, which a click cuts.</summary>
    public bool IsRibbon { get; init; }

    /// <summary>The pivot is the yard's back corner.</summary>
    public (SKImage Image, SKPoint Pivot) Render(float scale)
    {
        using var around = Paths.Build(path => path.AddPoly([.. Places.Select(static place => Grid.Point(place.X, place.Y))], close: false));
        var seed = Name.Length + (int)(Places[0].X * 31 + Places[0].Y * 17);
        return Finish.Render(SKRect.Inflate(around.Bounds, Reach, Reach), scale, canvas => Draw(new(canvas, seed), new(canvas, seed)));
    }
}
