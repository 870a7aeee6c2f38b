using SkiaSharp;

namespace Art;

/// <summary>One rigid part of a puppet. Pieces with the same key look the same, so poses share their pictures.</summary>
public sealed record Piece(string Key, SKRect Bounds, Action<Pen> Draw)
{
    /// <summary>No part of the animal's silhouette: its shadow, a line that it holds, or something that floats around it.</summary>
    public bool IsLoose { get; init; }

    /// <summary>A letter or a note, which is never shown mirrored.</summary>
    public bool IsSymbol { get; init; }

    /// <summary>A drawing that gets an outline around its silhouette.</summary>
    public static Piece Outlined(string key, SKRect bounds, Action<Pen> draw) =>
        new(key, bounds, pen => Finish.Outlined(pen.Canvas, 1.3f, bounds, () => draw(pen)));

    public (SKImage Image, SKPoint Pivot) Render(float scale) => Finish.Render(Bounds, scale, canvas => Draw(new Pen(canvas)));
}
