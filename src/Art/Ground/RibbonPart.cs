using SkiaSharp;

namespace Art;

/// <summary>A part of the ribbon at the gate of a new yard.</summary>
/// <param name="At">What it turns around, in pixels of the drawing from the yard's back corner.</param>
/// <param name="Bounds">From the same corner.</param>
public sealed record RibbonPart(string Name, SKPoint At, SKRect Bounds, Action<Brush> Draw)
{
    /// <summary>By how many degrees it turns clockwise until its loose end lies on the ground.</summary>
    public float Fall { get; init; }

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
