using SkiaSharp;

namespace Art;

/// <summary>Draws a costume alone. Small and large costumes are shown equally large, so their lines are scaled to match.</summary>
internal sealed class ShelfPen(SKCanvas canvas, float lineScale) : Pen(canvas)
{
    public float LineScale => lineScale;
}
