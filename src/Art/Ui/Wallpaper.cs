using SkiaSharp;
using static Art.Tone;

namespace Art;

/// <summary>The café's wall beside the game in a wide window. The game covers its middle, so that part is empty.</summary>
public static class Wallpaper
{
    private const float Stripe = 104;

    /// <summary>So many stripes lie on each side of the middle one.</summary>
    private const int SideStripes = 12;

    private const float RailY = 440;
    private const float PortraitRadius = 236;

    private static readonly SKRect Bounds = new(-1250, -704, 1250, 704);
    private static readonly SKColor Paper = Hex("FFF1DA");
    private static readonly SKColor Panelling = Hex("B5E0C8");

    /// <summary>What stands on (0, 0) behind the glass of each door; the others have a carved paw. The game covers those in the middle.</summary>
    private static readonly Action<Pen>?[] Doors =
    [
        null, static pen => KitchenProps.Bowls(pen, Sky, Sun, Pink), null, static pen => KitchenProps.Jar(pen, ToppingPiece.GummyBear, Coral, 150),
        null, null, null, null,
        null, static pen => pen.At(0, -80, 0, 1.75f, () => Decorations.Mug(pen)), null, static pen => KitchenProps.Bowls(pen, Lilac, White, Coral),
    ];

    public static SKImage Render(SKTypeface typeface) => Finish.Render(Bounds, scale: .77f, canvas => Paint(new Brush(canvas), typeface)).Image;

    private static void Paint(Brush brush, SKTypeface typeface)
    {
        PaintPaper(brush);
        PaintPanelling(brush);
        brush.At(-825, -110, 0, 1, () => PaintPortrait(brush));
        brush.At(825, -120, 0, 1, () => PaintMenu(brush));
        brush.Text(typeface, "Brambleway", -825, 262, 92, White, Brambles.Berry);
        PaintShelf(brush);
        PaintAwning(brush);
    }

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
        brush.At(730, y, 0, 1.5f, () => new Animal(Breeds.Get("Cheese"), Pose.Beg) { Facing = Facing.Right }.Draw(brush));
        brush.At(960, y, 0, 1.2f, () => new Animal(Breeds.Get("Snow"), Pose.Sleep).Draw(brush));
    }

    private static void PaintPaper(Brush brush)
    {
        brush.Rect(Bounds.Left, Bounds.Top, Bounds.Width, Bounds.Height, 0, Paper);
        var print = Hex("F3D9B8");
        for (var column = -SideStripes; column <= SideStripes; column++)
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
        brush.Fill(Paths.Rect(Bounds.Left, RailY, Bounds.Width, Bounds.Bottom - RailY, 0), Panelling, Panelling.Shade(.14f));
        foreach (var (i, things) in Doors.Index())
        {
            var x = (i * 2 - SideStripes) * Stripe;
            PaintDoor(brush, new(x + 14, RailY + 42, x + 2 * Stripe - 14, RailY + 236), things);
        }
        brush.Soft(Paths.Rect(Bounds.Left, RailY, Bounds.Width, 30, 0), Pine.Shade(.4f).Opacity(.45f), 9);
        brush.Panel(Bounds.Left - 20, RailY - 16, Bounds.Width + 40, 30, 0, White, 2.5f);
    }

    /// <summary>A door of the counter, with a knob and a carved paw, or with glass before the given things.</summary>
    private static void PaintDoor(Brush brush, SKRect door, Action<Pen>? things)
    {
        brush.Soft(Paths.Rect(door.Left + 3, door.Top + 7, door.Width, door.Height, 14), Pine.Shade(.4f).Opacity(.35f), 5);
        brush.Panel(door.Left, door.Top, door.Width, door.Height, 14, Panelling.Light(.2f), 2.5f, .5f);
        using var field = Paths.Rect(door.Left + 22, door.Top + 46, door.Width - 44, door.Height - 68, 10);
        if (things == null)
        {
            brush.Fill(field, Panelling.Shade(.2f), Panelling.Light(.3f));
            brush.Inside(field, () => brush.At(0, 5, 0, 1, () => brush.Line(field, Panelling.Shade(.35f).Opacity(.5f), 5)));
            brush.At(field.Bounds.MidX, field.Bounds.MidY, 0, 1.25f, () => ServingWindow.CarvedPaw(brush, Panelling));
        }
        else
        {
            brush.Fill(field, Hex("E2B98C"), Hex("FBE3BE"));
            brush.Inside(field, () =>
            {
                brush.Rect(door.Left, field.Bounds.Bottom - 12, door.Width, 12, 0, Wood.Light(.25f));
                brush.Soft(Paths.Oval(field.Bounds.MidX, field.Bounds.Bottom - 9, 56, 6), DarkWood.Opacity(.4f), 4);
                brush.At(field.Bounds.MidX, field.Bounds.Bottom - 9, 0, .52f, () => things(brush));
                brush.Soft(Paths.Rect(door.Left, field.Bounds.Top - 14, door.Width, 24, 0), DarkWood.Opacity(.4f), 6);
                brush.Stroke(White.Opacity(.28f), 20, door.Left + 40, door.Bottom - 40, door.Left + 130, door.Top + 40);
            });
        }
        brush.Line(field, Panelling.Line().Opacity(.55f), 2);
        brush.Soft(Paths.Oval(door.MidX + 2, door.Top + 29, 12, 11), Pine.Shade(.5f).Opacity(.5f), 3);
        brush.Shape(Paths.Oval(door.MidX, door.Top + 24, 11, 11), Sun, 2.5f, .5f);
        brush.Oval(door.MidX - 4, door.Top + 20, 3, 2.5f, White);
    }

    private static void PaintAwning(Brush brush)
    {
        brush.Soft(Paths.Rect(Bounds.Left - 40, Bounds.Top - 40, Bounds.Width + 80, 190, 0), DarkWood.Opacity(.22f), 14);
        for (var column = -SideStripes; column <= SideStripes; column++)
        {
            var color = column % 2 == 0 ? Coral.Light(.45f) : White;
            using var flap = Paths.Rect((column - .5f) * Stripe, Bounds.Top - 80, Stripe, 220, Stripe / 2);
            brush.Fill(flap, color.Shade(.2f), color);
            brush.Line(flap, Coral.Shade(.3f), 2.5f);
        }
    }

    /// <summary>A blackboard with six ice creams.</summary>
    private static void PaintMenu(Brush brush)
    {
        const float width = 470, height = 450;
        using var board = Paths.Rect(-width / 2, -height / 2, width, height, 22);
        brush.Line(Paths.Build(cord => cord.AddPoly([new(-150, -height / 2), new(0, -360), new(150, -height / 2)], close: false)), DarkWood, 5);
        brush.Shape(Paths.Oval(0, -360, 13, 13), Sun, 2.5f);
        brush.At(4, 18, 0, 1, () => brush.Soft(board, DarkWood.Opacity(.4f), 12));
        brush.Fill(board, Hex("7A6580"), Hex("5F4E69"));
        (Action<Pen> Cone, SKColor[] Turns)[] menu =
        [
            (Cones.Waffle, [SoftServe.Strawberry, SoftServe.Vanilla]), (Cones.Wafer, [SoftServe.Mint, SoftServe.Mint]),
            (Cones.Cocoa, [SoftServe.Vanilla, SoftServe.Blueberry]), (Cones.Wafer, [SoftServe.Blueberry, SoftServe.Strawberry]),
            (Cones.Cocoa, [SoftServe.Vanilla, SoftServe.Vanilla]), (Cones.Waffle, [SoftServe.Vanilla, SoftServe.Mint]),
        ];
        foreach (var (i, (cone, turns)) in menu.Index())
        {
            var (x, y) = ((i % 3 - 1) * 142, i < 3 ? -112f : 78);
            brush.Glow(x, y + 10, 88, White, .16f);
            brush.At(x, y, 0, .76f, () => IceCream.Draw(brush, cone, turns));
        }
        brush.Line(board, Wood.Line(), 28);
        brush.Line(board, Wood.Light(.2f), 21);
        brush.At(0, 0, 0, .62f, () => Brambles.Draw(brush, -400, 250, -330, 370, -120, 400, 120, 400, 330, 370, 400, 250));
    }

    /// <summary>Two guests in a round frame, with a bramble along its lower edge.</summary>
    private static void PaintPortrait(Brush brush)
    {
        var sky = Hex("8CCDF3");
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
            brush.Tree(-190, 60, 290, Ramp.Spring, Ramp.Bark);
            PaintGuest(brush, -88, "Goldie", Pose.Hold, Mood.Happy, Prop.Cone);
            PaintGuest(brush, 88, "Milky", Pose.Wave, Mood.Calm);
        });
        brush.Line(picture, Wood.Line(), 15);
        brush.Line(picture, Wood.Light(.2f), 9);
        brush.At(0, 0, 0, .72f, () => Brambles.Draw(brush, -350, 130, -250, 270, 0, 362, 250, 270, 350, 130));
    }

    private static void PaintGuest(Brush brush, float x, string breed, Pose pose, Mood mood, Prop prop = default)
    {
        brush.Shadow(x, 142, 74, 14);
        var guest = new Animal(Breeds.Get(breed), pose, Motion: new(Mood: mood)) { Facing = Facing.Front, Prop = prop };
        brush.At(x, 144, 0, 1.6f, () => guest.Draw(brush));
    }
}
