using SkiaSharp;
using static Art.Tone;

namespace Art;

/// <summary>Where the things belong that the shop improves, or sells for the kitchen. They are paler than what stands in front of them.</summary>
public static class UpgradePlaces
{
    /// <summary>The height of the drawings, whose (0, 0) is the middle of their lower edge.</summary>
    private const float Height = 290;

    /// <summary>Half the width from which on things at the ends of the counter are not hidden behind a bowl.</summary>
    private const float RoomBesideBowl = 235;

    public static void Counter(Pen pen, SKRect box) => Draw(pen, box, half =>
    {
        DrawCounter(pen);
        if (half < RoomBesideBowl)
            return;
        pen.At(-half + 62, -84, 0, .6f, () => KitchenNooks.Teapot.Draw(pen));
        pen.At(half - 58, -84, 0, .62f, () => KitchenProps.Jar(pen, ToppingPiece.DogSnack, Mint, 170));
    });

    /// <summary>The counter with these things at its ends.</summary>
    public static void Counter(Pen pen, SKRect box, Figure left, Figure right) => Draw(pen, box, half =>
    {
        DrawCounter(pen);
        pen.At(-half + 62, -84, 0, .6f, () => left.Draw(pen));
        pen.At(half - 62, -84, 0, .6f, () => right.Draw(pen));
    });

    public static void Garden(Pen pen, SKRect box) => Draw(pen, box, half =>
    {
        const float horizon = -128;
        var haze = Hex("FFF6DC");
        var brush = new Brush(pen.Canvas) { Frame = new(-half - 4, -Height - 4, half + 4, 4) };
        brush.Band(-Height - 4, horizon + 10, Hex("FFD9A8"), haze);
        brush.Treeline(horizon - 10, Ramp.Blossom, haze);
        brush.Meadow(Brush.Below(10, -half - 8, horizon, half + 8, horizon), Ramp.Lawn.Behind(Cream, .2f));
        for (var x = -38 * MathF.Ceiling(half / 38); x < half + 19; x += 38)
        {
            brush.At(x, horizon, 0, 1, () =>
                brush.Shape(Paths.Poly(4, -12, 26, -12, -44, 0, -62, 12, -44, 12, 26), White, 2));
        }
        foreach (var side in Paths.Sides)
            brush.Flowers(side * (half - 50), -30, 60, 24, 14, 8, White, Lilac, Pink);
    });

    public static void Floor(Pen pen, SKRect box) => Draw(pen, box, _ => pen.At(0, -560, 0, .62f, () =>
    {
        KitchenRoom.Counter.Draw(pen);
        KitchenRoom.Shelves[0].Draw(pen);
    }));

    private static void DrawCounter(Pen pen) => pen.At(0, -112, 0, .62f, () =>
    {
        KitchenRoom.Wall.Draw(pen);
        KitchenRoom.Splashback.Draw(pen);
        KitchenRoom.Counter.Draw(pen);
    });

    private static void Draw(Pen pen, SKRect box, Action<float> draw)
    {
        var scale = box.Height / Height;
        var half = box.Width / scale / 2;
        using var frame = Paths.CardFrame(box);
        pen.Inside(frame, () => pen.At(box.MidX, box.Bottom, 0, scale, () =>
        {
            draw(half);
            pen.Fill(Paths.Rect(-half, -Height, 2 * half, Height, 0), Cream.Opacity(.22f));
            pen.At(0, -Height * .5f, 0, 1, () => pen.Glow(0, 0, Height * .62f, White, .6f));
        }));
        pen.Line(frame, Ink.Opacity(.25f), 2.5f);
    }
}
