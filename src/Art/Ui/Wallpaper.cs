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

    /// <summary>
    /// Counted from the outer edge, a door ends where the game's edge lies: near x = 470 in a window of 32:9 and near 940 in one of 26:9.
    /// </summary>
    private const float DoorWidth = Stripe * 1.5f;

    public static readonly SKRect Bounds = new(-1250, -704, 1250, 704);

    private static readonly SKColor Paper = Hex("FFF1DA");

    /// <summary>What stands on (0, 0) behind the glass of each door; the others have a carved paw. The game covers those in the middle.</summary>
    private static readonly Action<Pen>?[] Doors =
    [
        null, static pen => KitchenProps.Bowls(pen, Sky, Sun, Pink), null, static pen => KitchenProps.Jar(pen, ToppingPiece.GummyBear, Coral, 150),
        null, null, null, null, null, null, null, null,
        static pen => pen.At(0, -80, 0, 1.75f, () => Decorations.Mug(pen)), null, static pen => KitchenProps.Bowls(pen, Lilac, White, Coral), null,
    ];

    public static SKImage Render() => Finish.Render(Bounds, scale: .77f, canvas => Paint(new Brush(canvas))).Image;

    private static void Paint(Brush brush)
    {
        PaintPaper(brush);
        Furnish(brush, Hex("B5E0C8"));
        PaintAwning(brush);
    }

    /// <summary>The panelling below the paper, and what stands on it and hangs above.</summary>
    public static void Furnish(Brush brush, SKColor panelling)
    {
        PaintPanelling(brush, panelling);
        PaintShelf(brush);
    }

    /// <summary>
    /// What stands on the upper edge of the panelling and hangs above it. The game's edge lies near x = 470 in a window of 32:9 and near
    /// 940 in one of 26:9; nothing is there, or it would be cut.
    /// </summary>
    private static void PaintShelf(Brush brush)
    {
        const float y = RailY - 16;
        brush.Pot(-1165, y - 10, 44, White, Pink);
        brush.At(-1010, y, 0, .62f, () => KitchenProps.Jar(brush, ToppingPiece.Chocolate, Mint, 130));
        brush.At(-720, y, 0, .8f, () => KitchenNooks.Teapot.Draw(brush));
        brush.At(-580, y, 0, .7f, () => KitchenNooks.Books.Draw(brush));
        brush.At(720, y, 0, .8f, () => KitchenNooks.CakeStand.Draw(brush));
        brush.At(580, y, 0, .7f, () => KitchenProps.Jar(brush, ToppingPiece.GummyBear, Coral, 130));
        brush.Pot(1010, y - 10, 44, Sun, White);
        brush.At(1160, y, 0, .62f, () => KitchenProps.Jar(brush, ToppingPiece.Cherry, Sun, 130));

        brush.At(-1075, -190, 0, 1.1f, () => KitchenNooks.Clock.Draw(brush));
        brush.At(-650, -300, 0, 1.1f, () => KitchenNooks.Slate.Draw(brush));
        brush.At(650, -190, 0, 1.1f, () => KitchenNooks.Prize.Draw(brush));
        brush.At(1075, -330, 0, 1.1f, () => KitchenNooks.HangingPlant.Draw(brush));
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

    private static void PaintPanelling(Brush brush, SKColor color)
    {
        brush.Fill(Paths.Rect(Bounds.Left, RailY, Bounds.Width, Bounds.Bottom - RailY, 0), color, color.Shade(.14f));
        foreach (var (i, things) in Doors.Index())
        {
            var x = (i - Doors.Length / 2) * DoorWidth;
            PaintDoor(brush, new(x + 10, RailY + 42, x + DoorWidth - 10, RailY + 236), color, things);
        }
        brush.Soft(Paths.Rect(Bounds.Left, RailY, Bounds.Width, 30, 0), Pine.Shade(.4f).Opacity(.45f), 9);
        brush.Panel(Bounds.Left - 20, RailY - 16, Bounds.Width + 40, 30, 0, White, 2.5f);
    }

    /// <summary>A door of the counter, with a knob and a carved paw, or with glass before the given things.</summary>
    private static void PaintDoor(Brush brush, SKRect door, SKColor color, Action<Pen>? things)
    {
        brush.Soft(Paths.Rect(door.Left + 3, door.Top + 7, door.Width, door.Height, 14), Pine.Shade(.4f).Opacity(.35f), 5);
        brush.Panel(door.Left, door.Top, door.Width, door.Height, 14, color.Light(.2f), 2.5f, .5f);
        using var field = Paths.Rect(door.Left + 16, door.Top + 46, door.Width - 32, door.Height - 62, 10);
        if (things == null)
        {
            brush.Fill(field, color.Shade(.2f), color.Light(.3f));
            brush.Inside(field, () => brush.At(0, 5, 0, 1, () => brush.Line(field, color.Shade(.35f).Opacity(.5f), 5)));
            brush.At(field.Bounds.MidX, field.Bounds.MidY, 0, 1, () => ServingWindow.CarvedPaw(brush, color));
        }
        else
        {
            brush.Fill(field, Hex("E2B98C"), Hex("FBE3BE"));
            brush.Inside(field, () =>
            {
                brush.Rect(door.Left, field.Bounds.Bottom - 12, door.Width, 12, 0, Wood.Light(.25f));
                brush.Soft(Paths.Oval(field.Bounds.MidX, field.Bounds.Bottom - 9, 56, 6), DarkWood.Opacity(.4f), 4);
                brush.At(field.Bounds.MidX, field.Bounds.Bottom - 9, 0, .42f, () => things(brush));
                brush.Soft(Paths.Rect(door.Left, field.Bounds.Top - 14, door.Width, 24, 0), DarkWood.Opacity(.4f), 6);
                brush.Stroke(White.Opacity(.28f), 20, door.Left + 40, door.Bottom - 40, door.Left + 130, door.Top + 40);
            });
        }
        brush.Line(field, color.Line().Opacity(.55f), 2);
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
}
