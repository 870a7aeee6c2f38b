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

    public static SKImage Render(SKTypeface typeface) => Finish.Render(Bounds, scale: .77f, canvas => Paint(new Brush(canvas), typeface)).Image;

    private static void Paint(Brush brush, SKTypeface typeface)
    {
        PaintPaper(brush);
        PaintPanelling(brush);
        brush.At(-825, -110, 0, 1, () => PaintPortrait(
            brush, Hex("8CCDF3"), Ramp.Spring, Guest("Goldie", Pose.Hold, Mood.Happy), Guest("Milky", Pose.Wave, Mood.Calm)));
        brush.At(825, -110, 0, 1, () => PaintPortrait(
            brush, Hex("F7B5C8"), Ramp.Blossom, Guest("Puggy", Pose.Cheer, Mood.Happy), Guest("Cheese", Pose.Sit, Mood.Calm)));
        brush.Text(typeface, "Brambleway", -825, 262, 92, White, Brambles.Berry);
        PaintShelf(brush);
        PaintAwning(brush);
    }

    private static Animal Guest(string breed, Pose pose, Mood mood) =>
        new(Breeds.Get(breed), pose, Motion: new() { Mood = mood }) { Facing = Facing.Front, Prop = pose == Pose.Hold ? Prop.Cone : default };

    /// <summary>What stands on the upper edge of the panelling.</summary>
    private static void PaintShelf(Brush brush)
    {
        const float y = RailY - 16;
        foreach (var (x, piece, lid, height) in new[]
            { (-620f, ToppingPiece.Cherry, Coral, 170f), (-530, ToppingPiece.Chocolate, Mint, 130), (1130, ToppingPiece.Cherry, Sun, 130) })
        {
            brush.At(x, y, 0, .58f, () => KitchenProps.Jar(brush, piece, lid, height));
        }
        brush.Pot(-1110, y - 10, 44, White, Pink);
        brush.Pot(550, y - 10, 44, Sun, White);
        brush.At(960, y, 0, 1.2f, () => new Animal(Breeds.Get("Snow"), Pose.Sleep).Draw(brush));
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
            var color = column % 2 == 0 ? Coral.Light(.45f) : White;
            using var flap = Paths.Rect((column - .5f) * Stripe, Bounds.Top - 80, Stripe, 220, Stripe / 2);
            brush.Fill(flap, color.Shade(.2f), color);
            brush.Line(flap, Coral.Shade(.3f), 2.5f);
        }
    }

    /// <summary>Two guests in a round frame, with a bramble along its lower edge.</summary>
    private static void PaintPortrait(Brush brush, SKColor sky, Ramp leaves, Animal left, Animal right)
    {
        using var picture = Paths.Oval(0, 0, PortraitRadius, PortraitRadius);
        brush.Line(Paths.Build(cord => cord.AddPoly([new(-110, -220), new(0, -370), new(110, -220)], close: false)), DarkWood, 5);
        brush.Shape(Paths.Oval(0, -370, 13, 13), Sun, 2.5f);
        brush.Soft(Paths.Oval(4, 16, PortraitRadius + 30, PortraitRadius + 30), DarkWood.Opacity(.3f), 12);
        brush.Shape(Paths.Fluffy(Paths.Oval(0, 0, PortraitRadius + 24, PortraitRadius + 24), 44, .36f), White, 3, .5f);
        brush.Inside(picture, () =>
        {
            brush.Blend(picture, isAcross: false, sky, sky.Light(.7f), Cream, Cream);
            brush.Cloud(70, -120, 150, 0);
            brush.Woods(30, Ramp.Summer.Behind(Cream, .35f), -250, 10, 0, 34, 250, 4);
            brush.Meadow(Brush.Below(250, -250, 56, 0, 40, 250, 56), Ramp.Lawn);
            brush.Tree(-190, 60, 290, leaves, Ramp.Bark);
            foreach (var (guest, side) in new[] { (left, -1), (right, 1) })
            {
                brush.Shadow(side * 88, 142, 74, 14);
                brush.At(side * 88, 144, 0, 1.6f, () => guest.Draw(brush));
            }
        });
        brush.Line(picture, Wood.Line(), 15);
        brush.Line(picture, Wood.Light(.2f), 9);
        brush.At(0, 0, 0, .72f, () => Brambles.Draw(brush, -350, 130, -250, 270, 0, 362, 250, 270, 350, 130));
    }
}
