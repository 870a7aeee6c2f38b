/*
 * Paints a landscape over the full area of a post, from the sky down to the details in the
 * foreground, so that a scene can then put its animals on top. Meadow, Beach and Winter begin with
 * DrawSky, and Meadow, Winter and Night share the ground line of Land; both helpers hang on
 * Horizon. Pond paints a whole Meadow and lays water over it. Meadow and Night take the season
 * from the brush, so it must be set before they are called.
 */
using SkiaSharp;
using static Art.Tone;

namespace Art;

/// <summary>Landscapes behind the animals of the <see cref="Posts"/>, each as large as a post.</summary>
internal static class Backdrops
{
    /// <summary>
    /// Moving this shifts sky, woods and land together, but the shores of Pond and Beach have fixed
    /// heights and stay behind.
    /// </summary>
    private const float Horizon = 330;

    private static readonly SKColor Haze = Hex("E6F7EE");

    public static void Meadow(Brush brush)
    {
        DrawSky(brush, Hex("8AD4F8"), Haze, smallCloud: new(300, 190));
        brush.Woods(48, Ramp.Summer.Behind(Haze, .45f), -20, Horizon, 440, Horizon - 10, 900, Horizon);
        // Without snow the lawn's ramp is used; either ramp is read at the same three positions.
        var ground = brush.Snow ?? Ramp.Lawn;
        brush.Blend(Land(), isAcross: false, ground[.95f], ground[.6f], ground[.4f]);
        brush.Tree(110, Horizon + 40, 330, Ramp.Blossom, Ramp.Bark);
        brush.Tree(790, Horizon + 30, 290, Ramp.Spring, Ramp.Bark);
        // Trees stay in winter, while tufts and flowers are left out.
        if (brush.IsWinter)
            return;
        // Dividing y by 32 makes nearer tufts larger: about 12 at y = 400 and 22 at y = 700.
        brush.Scatter(442, 580, 560, 230, 130, (x, y) => brush.Tuft(x, y, y / 32, Ramp.Lawn[brush.OneOf(.2f, .95f)]));
        brush.Flowers(442, 570, 520, 190, 46, 8, White, White, Sun, Pink);
    }

    /// <summary>Water from one side of the picture to the other, with lily pads.</summary>
    public static void Pond(Brush brush)
    {
        Meadow(brush);
        using var water = Brush.Below(Posts.Height + 20, -20, 470, 200, 425, 520, 410, 904, 450);
        // The sand is stroked before the water is filled, so only its outer half, 13 wide, remains
        // as a shore. The path runs 20 beyond the sides and the bottom, which keeps the stroke
        // there out of sight.
        brush.Line(water, Sand, 26);
        brush.Blend(water, isAcross: false, Hex("A9E8F6"), Hex("62C8EE"), Hex("48B2E6"));
        brush.Wavelets(new(0, 470, Posts.Width, Posts.Height), 46, White.Opacity(.6f));
        foreach (var (x, y, radius) in new[] { (96f, 690f, 70f), (190, 745, 48), (800, 715, 60), (120, 520, 40) })
        {
            brush.Shape(Paths.Oval(x, y, radius, radius * .4f), Leaf, 2.5f);
            // Only the pads with radii 70 and 60 carry a blossom.
            if (radius > 50)
                Flowers.Blossom(brush, x, y - 12, 20, Pink);
        }
    }

    public static void Beach(Brush brush)
    {
        DrawSky(brush, Hex("7CCDF8"), Haze, smallCloud: new(300, 190));
        // The sea spans y = 260 to 520. It covers the bottom of the sky, and the sand, whose edge
        // lies near 400, covers the bottom of the sea.
        brush.Fill(Paths.Rect(0, Horizon - 70, Posts.Width, 260, 0), Hex("4DB9EA"), Hex("9CEBE6"));
        brush.Wavelets(new(0, Horizon - 60, Posts.Width, Horizon + 60), 40, White.Opacity(.7f));
        using var sand = Brush.Below(Posts.Height + 20, -20, 400, 220, 425, 520, 395, 904, 430);
        brush.Line(sand, White, 30);
        brush.Blend(sand, isAcross: false, Hex("F3D9A4"), Hex("FDECC2"), Hex("F8DFAB"));
        brush.Scatter(442, 620, 520, 170, 70, (x, y) => brush.Oval(x, y, 4, 2.5f, Hex("E6C088")));
    }

    public static void Winter(Brush brush)
    {
        DrawSky(brush, Hex("9CC4F4"), Hex("FCEAF0"), smallCloud: new(120, 96));
        brush.Mountain(440, Horizon, 330, 170, new("6F8CD2", "97B2E4", "B9CFF2"), White, White);
        brush.Blend(Land(), isAcross: false, White, Hex("E9F0FD"), Hex("D3E0F8"));
        // A taller fir also stands lower and so looks nearer: height 180 puts its foot at 360,
        // height 270 at 375.
        foreach (var (x, height) in new[] { (40f, 250f), (150, 180), (760, 190), (850, 270) })
            brush.Fir(x, Horizon + height / 6, height, Ramp.Fir.Behind(White, .2f));
    }

    public static void Night(Brush brush)
    {
        brush.Fill(Paths.Rect(0, 0, Posts.Width, Horizon + 30, 0), Hex("45489B"), Hex("B78CCB"));
        brush.Scatter(442, 120, 520, 150, 30, (x, y) => brush.At(x, y, 0, 1, () => brush.Sparkle(brush.Between(4, 11))));
        brush.Glow(720, 120, 170, Cream, .5f);
        brush.Oval(720, 120, 54, 54, Cream);
        brush.Woods(58, new("2F4778", "3E6590", "6390AC"), -20, Horizon, 440, Horizon - 10, 900, Horizon);
        // No early return for winter here, unlike in Meadow: ground and tufts are always drawn,
        // with their colours passed through Frosted.
        brush.Blend(Land(), isAcross: false, brush.Frosted(Hex("5B93A0")), brush.Frosted(Hex("3F7A8C")));
        brush.Wash(450, 650, 480, 170, Hex("FFEFA8"), .75f);
        brush.Scatter(442, 580, 560, 230, 90, (x, y) => brush.Tuft(x, y, y / 32, brush.Frosted(Hex("7DB49C"))));
    }

    /// <summary>Shelves with ice cream, as in no other picture of the splash.</summary>
    public static void Pantry(Brush brush)
    {
        const float floor = 540;
        SKColor[] flavours = [Pink, Mint, Choco.Light(.25f), Sun, Lilac];
        brush.Fill(Paths.Rect(0, 0, Posts.Width, floor, 0), Hex("C4EBDF"), Hex("E2F6EC"));
        for (var x = 0; x < Posts.Width; x += 104)
            brush.Rect(x, 0, 52, floor, 0, White.Opacity(.4f));
        for (var shelf = 0; shelf < 2; shelf++)
        {
            var y = 190 + shelf * 180;
            brush.Rect(0, y + 20, Posts.Width, 22, 0, DarkWood.Opacity(.16f));
            // Seven cups go through five flavours and wrap around. The second shelf starts two
            // flavours on, so cups above each other differ.
            for (var i = 0; i < 7; i++)
                Cup(brush, 74 + i * 123, y, flavours[(i + shelf * 2) % flavours.Length]);
            brush.Panel(-20, y, Posts.Width + 40, 24, 6, Wood, 3);
        }
        brush.Fill(Paths.Rect(0, floor, Posts.Width, Posts.Height - floor, 0), Hex("EBC594"), Hex("D9A672"));
        for (var y = floor + 44; y < Posts.Height; y += 52)
            brush.Stroke(DarkWood.Opacity(.22f), 3, 0, y, Posts.Width, y);
        // Last, because the skirting from 514 to 548 hides the seam of wall and floor at 540.
        brush.Panel(-20, floor - 26, Posts.Width + 40, 34, 4, Cream, 3);
    }

    /// <summary>(x, y) is the middle of its foot.</summary>
    private static void Cup(Brush brush, float x, float y, SKColor flavour) => brush.At(x, y, 0, 2.1f, () =>
    {
        // The scoop is a full circle; the cup, painted after it, hides all that lies below y = -23
        // within its width.
        brush.Shape(Paths.Oval(0, -27, 16, 16), flavour, 1.5f);
        brush.Oval(-5, -34, 4, 2.5f, White.Opacity(.8f));
        brush.Shape(Paths.Poly(3, -19, -23, 19, -23, 14, 0, -14, 0), White, 1.5f);
    });

    private static void DrawSky(Brush brush, SKColor top, SKColor bottom, SKPoint smallCloud)
    {
        // The fill ends at 360, below the edge of Land at about 314 to 330, so no gap opens
        // between sky and ground.
        brush.Fill(Paths.Rect(0, 0, Posts.Width, Horizon + 30, 0), top, bottom);
        brush.Cloud(590, 130, 250, 1);
        brush.Cloud(smallCloud.X, smallCloud.Y, 150, 3);
    }

    private static SKPath Land() => Brush.Below(Posts.Height + 20, -20, Horizon, 300, Horizon - 14, 620, Horizon - 4, 904, Horizon - 16);
}
