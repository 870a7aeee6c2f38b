using SkiaSharp;
using static Art.Tone;

namespace Art;

/// <summary>The café's wall beside the game in a wide window. The game covers its middle, so that part is empty.</summary>
public static class Wallpaper
{
    private const float Stripe = 104;
    private const float RailY = 440;
    private const float PortraitRadius = 236;

    private static readonly SKRect Bounds = new(-1250, -704, 1250, 704);
    private static readonly SKColor Paper = Hex("FFF1DA");
    private static readonly SKColor Panelling = Hex("B5E0C8");

    public static SKImage Render() => Finish.Render(Bounds, scale: .77f, canvas => Paint(new Brush(canvas))).Image;

    private static void Paint(Brush brush)
    {
        PaintPaper(brush);
        PaintPanelling(brush);
        brush.At(-825, -40, 0, 1, () => PaintPortrait(brush, Breeds.Get("Goldie"), Breeds.Get("Milky")));
        brush.At(825, -40, 0, 1, () => PaintPortrait(brush, Breeds.Get("Cheese"), Breeds.Get("Puggy")));
        PaintAwning(brush);
    }

    private static void PaintPaper(Brush brush)
    {
        brush.Rect(Bounds.Left, Bounds.Top, Bounds.Width, Bounds.Height, 0, Paper);
        var print = Hex("F3D9B8");
        for (var column = -12; column <= 12; column++)
        {
            if (column % 2 == 0)
                brush.Rect((column - .5f) * Stripe, Bounds.Top, Stripe, Bounds.Height, 0, Hex("FCE8CB"));
            for (var row = 0; row < 6; row++)
            {
                var isPaw = (row + column) % 2 == 0;
                brush.At(column * Stripe, -520 + row * 190 + (column & 1) * 95, isPaw ? 14 : -12, .3f, () =>
                {
                    if (isPaw)
                        Motifs.Paw(brush, print);
                    else
                        brush.Fill(Icons.HeartPath, print);
                });
            }
        }
    }

    private static void PaintPanelling(Brush brush)
    {
        brush.Rect(Bounds.Left, RailY, Bounds.Width, Bounds.Bottom - RailY, 0, Panelling);
        for (var x = -12 * Stripe; x < Bounds.Right; x += 2 * Stripe)
        {
            brush.Rect(x + 20, RailY + 52, 2 * Stripe - 40, 176, 16, Panelling.Shade(.16f));
            brush.Rect(x + 25, RailY + 59, 2 * Stripe - 48, 166, 13, Panelling.Light(.25f));
        }
        brush.Rect(Bounds.Left, RailY, Bounds.Width, 24, 0, Panelling.Shade(.2f));
        brush.Panel(Bounds.Left - 20, RailY - 16, Bounds.Width + 40, 30, 0, White, 2.5f);
    }

    private static void PaintAwning(Brush brush)
    {
        brush.Soft(Paths.Rect(Bounds.Left - 40, Bounds.Top - 40, Bounds.Width + 80, 190, 0), DarkWood.Opacity(.22f), 14);
        for (var column = -12; column <= 12; column++)
        {
            var color = column % 2 == 0 ? Coral.Light(.3f) : White;
            using var flap = Paths.Rect((column - .5f) * Stripe, Bounds.Top - 80, Stripe, 220, Stripe / 2);
            brush.Fill(flap, color.Shade(.2f), color);
            brush.Line(flap, Coral.Shade(.3f), 2.5f);
        }
    }

    /// <summary>Two guests in a round frame, with a bramble along its lower edge.</summary>
    private static void PaintPortrait(Brush brush, Breed left, Breed right)
    {
        using var picture = Paths.Oval(0, 0, PortraitRadius, PortraitRadius);
        brush.Soft(Paths.Oval(4, 16, PortraitRadius + 30, PortraitRadius + 30), DarkWood.Opacity(.3f), 12);
        brush.Shape(Paths.Fluffy(Paths.Oval(0, 0, PortraitRadius + 24, PortraitRadius + 24), 44, .36f), White, 3, .5f);
        brush.Inside(picture, () =>
        {
            brush.Blend(picture, isAcross: false, Hex("8CCDF3"), Hex("D5F0F8"), Cream, Cream);
            brush.Cloud(left.Key.Length % 2 == 0 ? -60 : 70, -130, 170, 0);
            brush.Woods(30, Ramp.Summer.Behind(Cream, .35f), -250, 10, 0, 34, 250, 4);
            brush.Meadow(Brush.Below(250, -250, 56, 0, 40, 250, 56), Ramp.Lawn);
            foreach (var (breed, side) in new[] { (left, -1), (right, 1) })
            {
                var guest = new Animal(breed, side < 0 ? Pose.Hold : Pose.Wave, Motion: new() { Mood = side < 0 ? Mood.Happy : Mood.Calm })
                {
                    Facing = Facing.Front,
                    Prop = side < 0 ? Prop.Cone : default,
                };
                brush.Shadow(side * 88, 142, 74, 14);
                brush.At(side * 88, 144, 0, 1.6f, () => guest.Draw(brush));
            }
        });
        brush.Line(picture, Wood.Line(), 15);
        brush.Line(picture, Wood.Light(.2f), 9);
        brush.At(0, 0, 0, .72f, () => Brambles.Draw(brush, -350, 130, -250, 270, 0, 362, 250, 270, 350, 130));
    }
}
