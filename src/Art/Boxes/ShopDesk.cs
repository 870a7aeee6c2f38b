using SkiaSharp;
using static Art.Tone;

namespace Art;

/// <summary>The desk at which the shop's helper stands, with the till and a plant on it.</summary>
public static class ShopDesk
{
    /// <summary>From the floor to the top, over which the helper leans.</summary>
    public const float Height = 216;

    private const float TopThickness = 34;

    /// <summary>The box is as wide as the desk and ends on the floor.</summary>
    public static void Draw(Pen pen, SKRect box)
    {
        var top = box.Bottom - Height;
        var count = Math.Max(3, (int)MathF.Round(box.Width / 96));
        var plank = box.Width / count;
        for (var i = 0; i < count; i++)
            pen.Panel(box.Left + i * plank, top, plank, Height + 30, 6, i % 2 == 0 ? Mint.Light(.25f) : Mint.Light(.45f), 3.5f);
        pen.Soft(Paths.Rect(box.Left, top + TopThickness, box.Width, 18, 0), Ink.Opacity(.3f), 8);
        pen.At(box.MidX, top + TopThickness + 96, 0, 1, () =>
        {
            pen.Shape(Paths.Oval(0, 0, 62, 62), Cream, 4);
            Motifs.Paw(pen, Coral);
        });
        pen.Panel(box.Left - 16, top, box.Width + 32, TopThickness, 14, Wood.Light(.2f), 4);
    }

    /// <summary>Stands on (0, 0).</summary>
    public static void Register(Pen pen) => pen.At(0, 0, 0, .52f, () => Till.Body.Draw(pen));
}
