using SkiaSharp;
using static Art.Tone;

namespace Art;

/// <summary>The desk of the shop's helper, with a sign in the middle. It is wider than the places where it stands.</summary>
public static class ShopDesk
{
    public const float Width = 14 * Plank;

    /// <summary>From the floor to the top, over which the helper leans.</summary>
    public const float Height = 216;

    private const float TopThickness = 34;
    private const float Plank = 102;

    public static void Draw(Pen pen, SKRect box)
    {
        for (var (i, x) = (0, box.Left); x < box.Right; i++, x += Plank)
            pen.Panel(x, box.Top, Plank, Height + 30, 6, i % 2 == 0 ? Mint.Light(.25f) : Mint.Light(.45f), 3.5f);
        pen.Soft(Paths.Rect(box.Left, box.Top + TopThickness, box.Width, 18, 0), Ink.Opacity(.3f), 8);
        pen.At(box.MidX, box.Top + TopThickness + 96, 0, 1, () =>
        {
            pen.Shape(Paths.Oval(0, 0, 62, 62), Cream, 4);
            Motifs.Paw(pen, Coral);
        });
        pen.Panel(box.Left - 16, box.Top, box.Width + 32, TopThickness, 14, Wood.Light(.2f), 4);
    }
}
