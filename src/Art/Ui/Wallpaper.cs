using SkiaSharp;
using static Art.Tone;

namespace Art;

/// <summary>The paper beside the game, where the window has another shape. It repeats.</summary>
public static class Wallpaper
{
    private const int Side = 400;

    public static SKImage Render() => Finish.Render(new(0, 0, Side, Side), scale: 1, canvas =>
    {
        var (pen, print) = (new Pen(canvas), Hex("FAEBD5"));
        pen.Rect(0, 0, Side, Side, 0, Hex("FFF6E9"));
        foreach (var (x, y, turn) in new[] { (76f, 90f, -18f), (280, 290, 22) })
            pen.At(x, y, turn, .8f, () => Motifs.Paw(pen, print));
        pen.At(276, 84, 12, .52f, () => Motifs.Heart(pen, print));
        pen.At(84, 296, -10, .56f, () => Motifs.Star(pen, print));
    }).Image;
}
