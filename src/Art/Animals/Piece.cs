using SkiaSharp;

namespace Art;

/// <summary>One rigid part of a puppet. Pieces with the same key look the same, so poses share their pictures.</summary>
public sealed record Piece(string Key, SKRect Bounds, Action<Pen> Draw)
{
    public (SKImage Image, SKPoint Pivot) Render(float scale) => Finish.Render(Bounds, scale, canvas => Draw(new Pen(canvas)));
}
