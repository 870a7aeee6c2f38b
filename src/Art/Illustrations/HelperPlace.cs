using SkiaSharp;
using static Art.Tone;

namespace Art;

/// <summary>The park behind a part-timer in the shop, with the stand on the right. Both are a little pale, so that he or she stands out.</summary>
public sealed record HelperPlace(SKColor[] Sky, Ramp Trees, SKColor Awning, SKColor[] Flowers)
{
    /// <summary>That of the drawing, whose (0, 0) is the middle of its lower edge.</summary>
    public const float Height = 380;

    private const float Horizon = -150;

    public static readonly HelperPlace Morning = new(
        [Hex("7CCFE8"), Hex("BDEBE4"), Hex("FFF8DC")], Ramp.Spring, FrontStand.OwnAwning, [White, Sun, Pink]);

    public static readonly HelperPlace Evening = new(
        [Hex("A48BE6"), Hex("DDB9EE"), Hex("FFE3D0")], Ramp.Blossom, Hex("9A7BE0"), [White, Lilac, Pink]);

    public void Draw(Pen pen, SKRect box, Ramp? snow = null)
    {
        var scale = box.Height / Height;
        var half = box.Width / scale / 2;
        using var frame = Paths.CardFrame(box);
        pen.Inside(frame, () => pen.At(box.MidX, box.Bottom, 0, scale, () =>
        {
            var brush = new Brush(pen.Canvas) { Frame = new(-half - 4, -Height - 4, half + 4, 4), Snow = snow };
            var haze = Sky[^1];
            brush.Band(-Height - 4, Horizon + 20, Sky);
            brush.Cloud(-half * .45f, -Height + 66, 130, 1);

            // Right of the cone on the stand, if the picture is wide enough for that.
            if (half > 250)
                brush.Cloud(MathF.Max(half * .6f, 220), -Height + 44, 110, 3);
            brush.Treeline(Horizon, Trees, haze);
            if (brush.IsWinter)
            {
                brush.Band(Horizon, 4, Hex("FFFAF4"), Hex("EDF2FF"), Hex("C6D9F8"));
                WinterClearing.Fir(brush, -half + 40, Horizon + 46, 250, lights: 4);
            }
            else
            {
                brush.Meadow(Brush.Below(10, -half - 8, Horizon + 8, 0, Horizon - 2, half + 8, Horizon + 6), Ramp.Lawn.Behind(Cream, .2f));
                brush.Tree(-half + 14, Horizon + 40, 250, Trees.Behind(haze, .15f), Ramp.Bark);
            }
            brush.Snowy(new(-20, -380, 280, 20), () => new FrontStand(brush, Awning, .82f).Draw(128, -84));
            brush.Fill(Paths.Rect(-half - 4, -Height - 4, 2 * half + 8, Height + 8, 0), haze.Opacity(brush.IsWinter ? .12f : .22f));
            foreach (var side in brush.IsWinter ? [] : Paths.Sides)
                brush.Flowers(side * (half - 60), -16, 60, 14, 9, 7, Flowers);
        }));
        pen.Line(frame, Ink.Opacity(.25f), 2.5f);
    }
}
