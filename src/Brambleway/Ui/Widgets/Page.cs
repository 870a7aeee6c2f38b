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

    /// <summary>A little larger than its box, so that no edge shines through.</summary>
    public static SKPath Outline(SKRect box) => Bodies.Round(box.Shrink(-8), 0);

    public static void Paint(Pen pen, SKRect box, SKColor color)
    {
        using var path = Outline(box);
        pen.Fill(path, color.Light(.25f), color);
        Pattern.Draw(pen, box, color);
    }
}
