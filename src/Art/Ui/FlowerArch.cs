/*
 * Paints an arched garland with a pedestal at its foot, and the views seen through it. Draw lays
 * sky, view and frame over each other; the frame can also be drawn alone over another backdrop,
 * such as that of DrawPlace, which then has to be painted first. OpeningOf supplies the same curve
 * for filling, clipping and placing the leaves, which keeps them aligned.
 */
using SkiaSharp;
using static Art.Tone;

namespace Art;

/// <summary>An arch of flowers with a sunny sky in it and a round pedestal, on which a new friend or a gift is shown.</summary>
public static class FlowerArch
{
    /// <summary>
    /// How far above the bottom of the box the pedestal has its origin; the ground in the view is
    /// laid out from the same height.
    /// </summary>
    private const float PedestalHeight = 168;

    /// <summary>From the edge of the drawing to the middle of the leaves.</summary>
    private const float Garland = 50;

    /// <summary>In winter, snow lies on the arch and the ground, and it carries berries.</summary>
    public static void Draw(Pen pen, SKRect box, bool isWinter)
    {
        var brush = new Brush(pen.Canvas) { Snow = isWinter ? Ramp.Snow : null };
        using var arch = OpeningOf(box);
        brush.Fill(arch, new(box.MidX, box.MidY), box.Width * .55f, White, Hex("FFF2C4"), Hex("9FDBF7"));
        brush.Inside(arch, () => DrawView(brush, box));
        DrawFrame(brush, box);
    }

    /// <summary>The arch and its pedestal, through which one sees what lies behind.</summary>
    public static void DrawFrame(Pen pen, SKRect box, Ramp? snow) => DrawFrame(new Brush(pen.Canvas) { Snow = snow }, box);

    /// <summary>A wild place as it is seen through the arch.</summary>
    public static void DrawPlace(Pen pen, SKRect box, Place place)
    {
        // So many units of the place fill the width of the box: a box 320 wide shows it at half
        // its size.
        const float widthInSight = 640;
        var brush = place.NewBrush(pen.Canvas);
        // As large as the whole box, not just the opening, so that the place reaches under the
        // garland and no gap shows between its leaves.
        using var arch = Brush.Arch(box.MidX, box.Bottom, box.Width / 2, box.Height);
        brush.Inside(arch, () =>
        {
            brush.At(box.MidX, box.MidY + box.Height * .22f, 0, box.Width / widthInSight, () => place.DrawStill(brush));
            brush.Glow(box.MidX, box.MidY, box.Width * .5f, Hex("FFF8DC"), .6f);
        });
    }

    private static void DrawFrame(Brush brush, SKRect box)
    {
        // Pressed to .62 of its height. The wide lower step comes first, as the upper one stands
        // on it and has to cover it.
        brush.At(box.MidX, box.Bottom - PedestalHeight, 0, 1, .62f, () => brush.Outlined(new(-292, -180, 292, 250), () =>
        {
            brush.Drum(0, 62, 276, 22, Ramp.Of(Rose));
            brush.Drum(0, 40, 252, 40, Ramp.Of(Cream));
        }));
        using var arch = OpeningOf(box);
        brush.Snowy(box, () =>
        {
            // A thick line under the leaves closes the gaps that their random turns leave.
            brush.Line(arch, brush.Frosted(Ramp.Summer)[.2f], 30);
            Brush.Along(arch, 30, (x, y, _) => DrawLeaves(brush, x, y, box));
        });
        // After the leaves, so that the blossoms lie on top, and in wider steps, 74 instead of 30.
        // Both stop 40 above the bottom of the box.
        Brush.Along(arch, 74, (x, y, _) =>
        {
            if (y < box.Bottom - 40)
                DrawBlossom(brush, x + brush.Between(-10, 10), y);
        });
    }

    private static void DrawBlossom(Brush brush, float x, float y)
    {
        if (!brush.IsWinter)
        {
            brush.Flower(x, y, brush.Between(19, 27), brush.OneOf(Rose, Pink, White, Sun));
            return;
        }
        // Three berries in place of a flower: a darker circle of radius 11 under one of 9 leaves a
        // rim of 2, and a small light spot sits at the upper left.
        foreach (var (dx, dy) in new[] { (-10, -3), (9, -6), (1, 9) })
        {
            brush.Oval(x + dx, y + dy, 11, 11, Coral.Line());
            brush.Oval(x + dx, y + dy, 9, 9, Coral);
            brush.Oval(x + dx - 3, y + dy - 3, 2.6f, 2.2f, White);
        }
    }

    /// <summary>
    /// A box of 600 x 800 gives an opening 500 wide and 750 high; its foot stays on the bottom of
    /// the box.
    /// </summary>
    private static SKPath OpeningOf(SKRect box) => Brush.Arch(box.MidX, box.Bottom, box.Width / 2 - Garland, box.Height - Garland);

    private static void DrawView(Brush brush, SKRect box)
    {
        // Fifteen rays, 24 degrees apart. Each is about 11 degrees wide, so the gaps between them
        // are slightly wider than the rays.
        for (var turn = 0; turn < 360; turn += 24)
            brush.At(box.MidX, box.MidY, turn, box.Width, () => brush.Fill(Paths.Poly(0, 0, 0, -.1f, -1, .1f, -1), White.Opacity(.35f)));
        var top = box.Bottom - PedestalHeight;
        var ground = brush.Snow ?? Ramp.Lawn;
        foreach (var side in Paths.Sides)
            brush.Crown(box.MidX + side * 320, top - 70, 130, 90, Ramp.Spring.Behind(Cream, .25f), 14);
        brush.Fill(Brush.Below(box.Bottom, box.Left, top - 30, box.MidX, top - 64, box.Right, top - 30), ground[.9f], ground[.5f]);
        brush.Flowers(box.MidX, top + 30, box.Width / 2, 50, 40, 11, White, Pink, Sun);
    }

    private static void DrawLeaves(Brush brush, float x, float y, SKRect box)
    {
        // Two leaves for each point, with random turn and shade; the check of y in the condition
        // means none near the ground.
        for (var i = 0; i < 2 && y < box.Bottom - 40; i++)
            brush.Leaf(x, y, brush.Between(0, 360), 46, Ramp.Summer, brush.Between(.45f, .85f), 1.6f);
    }
}
