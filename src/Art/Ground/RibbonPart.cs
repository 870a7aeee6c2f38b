using SkiaSharp;

namespace Art;

/// <summary>A part of the ribbon at the gate of a new yard.</summary>
/// <param name="At">What it turns around, in pixels of the drawing from the yard's back corner.</param>
/// <param name="Bounds">From the same corner.</param>
public sealed record RibbonPart(string Name, SKPoint At, SKRect Bounds, Action<Brush> Draw)
{
    /// <summary>How far a half falls until it lies on the ground, in pixels of the drawing; 0 for the other parts.</summary>
    public float Drop { get; init; }

    /// <summary>By how many degrees it turns clockwise meanwhile.</summary>
    public float Turn { get; init; }

    public bool IsBow { get; init; }

    /// <summary>The pivot is <see cref="At"/>.</summary>
    public (SKImage Image, SKPoint Pivot) Render(float scale)
    {
        var bounds = Bounds;
        bounds.Offset(-At.X, -At.Y);
        return Finish.Render(bounds, scale, canvas =>
        {
            canvas.Translate(-At.X, -At.Y);
            Draw(new(canvas));
        });
    }
}
