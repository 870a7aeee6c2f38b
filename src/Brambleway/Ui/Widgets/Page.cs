using Art;
using SkiaSharp;

namespace Brambleway;

/// <summary>A full-screen background in one colour.</summary>
public sealed class Page : Drawing
{
    public Page(SKColor color)
        : base($"Page {color}", (pen, box) => Paint(pen, box, color))
    {
        Color = color;
        IsScenery = true;
    }

    public SKColor Color { get; }

    /// <summary>Of the awning that hangs over it.</summary>
    public SKColor AwningColor { get; init; }

    public static void Paint(Pen pen, SKRect box, SKColor color)
    {
        // A little larger, so that no edge shines through.
        using var path = Bodies.Round(box.Shrink(-8), 0);
        pen.Fill(path, color.Light(.25f), color);
        Pattern.Draw(pen, box, color);
    }
}
