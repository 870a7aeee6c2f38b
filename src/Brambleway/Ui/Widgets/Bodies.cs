using Art;
using SkiaSharp;

namespace Brambleway;

/// <summary>Drawing helpers for widget backgrounds: raised slabs, inset hollows and soft shadows.</summary>
public static class Bodies
{
    /// <summary>Soft shadow, lip below, face lit from above, coloured line.</summary>
    public static void Slab(
        this Pen pen, SKRect box, float radius, SKColor color, float lip = 10, float line = 4, float shadow = .22f)
    {
        using var whole = Round(box, radius);
        using var face = Round(box with { Bottom = box.Bottom - lip }, radius);
        if (shadow > 0)
            pen.Shadow(whole, shadow, 12);
        pen.Fill(whole, color.Shade(.42f));
        pen.Fill(face, color.Light(.22f), color);
        pen.Edge(face);
        pen.Line(whole, color.Line(), line);
    }

    /// <summary>Flat, for a price or a level that is not a button, or can't be one yet.</summary>
    public static void Plate(this Pen pen, SKRect box, float radius, SKColor color)
    {
        using var path = Round(box, radius);
        pen.Fill(path, color);
        pen.Line(path, color.Shade(.22f), 2.5f);
    }

    /// <summary>A highlight along the upper edge, made by offsetting the outline downwards.</summary>
    public static void Edge(this Pen pen, SKPath face) => pen.Inside(face, () =>
        pen.At(0, 5, 0, 1, () => pen.Line(face, SKColors.White.Opacity(.6f), 7)));

    /// <summary>An inset area of a panel: darker at the top, without an outline.</summary>
    public static void Hollow(this Pen pen, SKRect box, float radius, SKColor color)
    {
        using var path = Round(box, radius);
        pen.Fill(path, color);
        pen.Inside(path, () => pen.At(0, 2, 0, 1, () =>
        {
            using var paint = pen.Paint(color.Shade(.7f).Opacity(.5f), 9);
            using var blur = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 4);
            paint.MaskFilter = blur;
            pen.Canvas.DrawPath(path, paint);
        }));
    }

    public static void Shadow(this Pen pen, SKPath path, float strength, float drop) =>
        pen.At(0, drop, 0, 1, () => pen.Soft(path, Tone.Hex("5A2F48").Opacity(strength), drop * .7f));

    public static SKPath Round(SKRect box, float radius) =>
        Paths.Rect(box.Left, box.Top, box.Width, box.Height, MathF.Min(radius, MathF.Min(box.Width, box.Height) / 2));

    public static SKRect Shrink(this SKRect box, float by) =>
        new(box.Left + by, box.Top + by, box.Right - by, box.Bottom - by);
}
