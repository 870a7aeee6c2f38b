using SkiaSharp;

namespace Art;

/// <summary>Draws animals with thin outlines, for views that show them several times as large as the park does.</summary>
internal sealed class CloseUpPen(SKCanvas canvas) : Pen(canvas);
