/*
 * Furnishes the shop to the left and right of the middle when the screen is wide enough. Draw
 * calls Sides before the counter, so that the counter hides the feet of cabinet, door and plants,
 * and SidesOfCounter after it, so that parcels and rolls lie on top. Both return at once on a
 * narrow screen. Furniture has fixed coordinates from the middle of the screen; the garland's
 * height and the shades at the edges follow the screen. Shelf, Jar and the Shadow colour are
 * shared with the middle of the shop.
 */
using SkiaSharp;
using static Art.Tone;

namespace Art;

/// <content>What a wide window shows beside the middle: a cabinet of parcels on the left, the door to the store room on the right.</content>
public static partial class ShopCounter
{
    /// <summary>Half the width of a phone's screen.</summary>
    private const float Middle = 640;

    private static void Sides(Brush brush, SKRect screen)
    {
        // Testing the right edge is enough because the screen is taken to reach equally far to
        // both sides of 0.
        if (screen.Right < Middle)
            return;
        // The awning's lower tips end at screen.Top + 156, so the nails sit 12 below them.
        Garland(brush, screen.Top + 168);
        Cabinet(brush);
        Board(brush);
        Doorway(brush);
        Clock(brush, 1240, -440);
        Shelf(brush, 1480, -190);
        brush.At(1415, -250, 0, 1.3f, () => Parcels.Closed(brush, ParcelStyle.Rare));
        Jar(brush, 1545, -190, Icons.Heart);
        foreach (var x in new[] { -1660, 1660, -2200, 2200 })
            Plant(brush, x);
    }

    /// <summary>Lies on the counter. The shade at the edges leads the eye back to the parcel.</summary>
    private static void SidesOfCounter(Brush brush, SKRect screen)
    {
        if (screen.Right < Middle)
            return;
        Pile(brush);
        WrappingTable(brush);
        foreach (var side in Paths.Sides)
        {
            // Both strips are screen.Right - Middle wide. With a right edge at 1000 they cover
            // -1000 to -640 and 640 to 1000, and the order of the colours puts the dark end
            // outside.
            using var shade = Paths.Rect(side < 0 ? screen.Left : Middle, screen.Top, screen.Right - Middle, screen.Height, 0);
            var (clear, dark) = (Shadow.Opacity(0), Shadow.Opacity(.3f));
            brush.Blend(shade, isAcross: true, side < 0 ? [dark, clear] : [clear, dark]);
        }
    }

    /// <summary>One string of flags from wall to wall, held by nails.</summary>
    private static void Garland(Brush brush, float y)
    {
        // With this span the flags' colours go on from one nail to the next.
        const float span = 1000;
        // Five spans run from -2500 to 2500 and dip by 84 halfway. The loop below puts nails at
        // the four inner joints, -1500, -500, 500 and 1500.
        for (var left = -2.5f * span; left < 2.5f * span; left += span)
            brush.Bunting(84, left, y, left + span / 2, y + 84, left + span, y);
        for (var x = -1.5f * span; x <= 1.5f * span; x += span)
        {
            brush.Oval(x + 2, y + 5, 15, 15, Shadow.Opacity(.4f));
            brush.Shape(Paths.Oval(x, y, 13, 13), Sun, 4);
        }
    }

    private static void Cabinet(Brush brush)
    {
        const float left = -1130;
        const float width = 450;
        brush.Soft(Paths.Rect(left - 10, -600, width + 50, 800, 20), Shadow.Opacity(.35f), 18);
        // The body ends at y = 200, 10 below the counter's back edge at 190, so the counter drawn
        // later covers its foot.
        brush.Panel(left, -620, width, 820, 18, Wood.Light(.15f), 4);
        brush.Fill(Paths.Rect(left + 24, -590, width - 48, 790, 8), Hex("A9694C"), Hex("C98A5E"));
        foreach (var y in new[] { -382, -172, 38 })
        {
            brush.Soft(Paths.Rect(left + 24, y + 16, width - 48, 30, 0), Shadow.Opacity(.5f), 9);
            brush.Panel(left + 14, y - 4, width - 28, 26, 6, Wood.Light(.25f), 4);
        }
        brush.Panel(left - 18, -646, width + 36, 34, 12, Wood.Light(.3f), 4);
        // A parcel is drawn around its middle, so y is the board's height less about 50 times the
        // size: -382 - 50 × 1.5 = -457 for the first. Change both together, or the parcel floats
        // or sinks.
        foreach (var (x, y, size, style) in new[]
        {
            (-1035f, -458f, 1.5f, ParcelStyle.Special), (-775, -450, 1.35f, ParcelStyle.Normal), (-890, -246, 1.5f, ParcelStyle.Christmas),
            (-1030, -36, 1.5f, ParcelStyle.Rare), (-790, -38, 1.4f, ParcelStyle.Special),
        })
        {
            brush.At(x, y, 0, size, () => Parcels.Closed(brush, style));
        }
        // Jars take the board's own y, since Jar lifts itself by the 4 that the board rises above
        // it.
        Jar(brush, -900, -382, Currency.Clover);
        Jar(brush, -1050, -172, Currency.Candy);
        brush.Pot(-750, -176, 34, White, Pink);
        Jar(brush, -910, 38, Icons.Star);
        brush.Pot(-1050, -650, 42, Pink, White);
        new CastMember("Snow", Pose.Sleep, Facing.Left, -850, -646, 1.5f).Draw(brush);
    }

    /// <summary>Photos of happy buyers.</summary>
    private static void Board(Brush brush)
    {
        brush.Soft(Paths.Rect(-1736, -530, 380, 330, 16), Shadow.Opacity(.3f), 12);
        brush.Panel(-1740, -540, 380, 330, 16, Wood, 4);
        brush.Fill(Paths.Rect(-1718, -518, 336, 286, 6), Hex("EFC795"), Hex("E2B07C"));
        foreach (var (x, y, turn, sky, breed) in new[]
            { (-1641f, -440f, -5f, Sky, "Cheese"), (-1466, -450, 4, Pink, "Tabby"), (-1561, -310, 3, Mint, "Corgi") })
        {
            brush.At(x, y, turn, 1, () =>
            {
                brush.Soft(Paths.Rect(-54, -56, 112, 124, 4), Shadow.Opacity(.4f), 5);
                brush.Rect(-56, -62, 112, 124, 4, White);
                using var picture = Paths.Rect(-46, -52, 92, 86, 2);
                brush.Fill(picture, sky.Light(.5f), sky);
                // The animal is placed at y = 66 while the picture ends at 34, so the clip crops
                // it like a portrait.
                brush.Inside(picture, () => new CastMember(breed, Pose.Sit, Facing.Left, 0, 66, .95f).Draw(brush));
                brush.Shape(Paths.Oval(0, -60, 8, 8), Red, 2);
            });
        }
        foreach (var (x, y, color) in new[] { (-1431f, -300f, Sun), (-1676, -300, Pink) })
            brush.At(x, y, 6, 1, () => brush.Shape(Paths.Rect(-28, -28, 56, 56, 3), color, 2));
    }

    private static void Doorway(Brush brush)
    {
        // Frame and door share centre and base and differ by 34 in both other measures, which
        // leaves an even border. The base at 200 lies behind the counter.
        using var frame = Brush.Arch(900, 200, 206, 780);
        using var door = Brush.Arch(900, 200, 172, 746);
        brush.Soft(frame, Shadow.Opacity(.35f), 16);
        brush.Fill(frame, Cream, Wood.Light(.5f));
        brush.Line(frame, Wood.Line(), 4);
        brush.Fill(door, Hex("8A5560"), Hex("C98B6C"));
        brush.Inside(door, () =>
        {
            // The store room
            brush.Glow(900, -330, 300, Hex("FFE2A0"), .85f);
            foreach (var (x, y, size, style) in new[]
                { (808f, 130f, 1.7f, ParcelStyle.Rare), (800, 10, 1.3f, ParcelStyle.Unique) })
            {
                brush.At(x, y, 0, size, () => Parcels.Closed(brush, style));
            }
            // This veil dims the parcels drawn so far and sets them back in the store room. The
            // cat and the cloths come after it and keep their full colours.
            brush.Fill(door, Hex("6A3A58").Opacity(.3f));
            new CastMember("Tabby", Pose.Stand, Facing.Left, 1012, 216, 2.5f).Draw(brush);
            for (var i = 0; i < 2; i++)
            {
                // The two cloths cover 724 to 896 and 902 to 1074, which leaves a slit of 6 in the
                // middle of the door.
                using var cloth = Paths.Rect(724 + i * 178, -560, 172, 270, 16);
                brush.Shape(cloth, Coral, 4, .6f);
                brush.At(812 + i * 176, -376, 0, .62f, () => Motifs.Paw(brush, White.Opacity(.85f)));
            }
        });
        brush.Line(door, Wood.Line(), 4);
    }

    private static void Clock(Brush brush, float x, float y) => brush.At(x, y, 0, 1, () =>
    {
        brush.Soft(Paths.Oval(4, 10, 86, 86), Shadow.Opacity(.35f), 10);
        brush.Shape(Paths.Oval(0, 0, 86, 86), Mint, 4);
        brush.Oval(0, 0, 68, 68, White);
        // Marks start 60 from the centre and run inwards, 16 long at each quarter and 8 elsewhere.
        for (var hour = 0; hour < 12; hour++)
            brush.At(0, 0, hour * 30, 1, () => brush.Rect(-3, -60, 6, hour % 3 == 0 ? 16 : 8, 3, DarkWood));
        brush.Stroke(Night, 8, 0, 0, -22, -24);
        brush.Stroke(Night, 6, 0, 0, 14, -44);
        brush.Oval(0, 0, 8, 8, Coral);
    });

    /// <summary>Stands behind the counter. Each leaf has a line as wide as those of the furniture.</summary>
    private static void Plant(Brush brush, float x)
    {
        const float rim = 130;
        const float radius = 100;
        const float flat = radius * Brush.Flatness;
        void Outlined(Action draw) => Finish.Outlined(brush.Canvas, 3.5f, new(x - 330, -210, x + 330, BackEdge + 90), draw);
        void Pot() => brush.Drum(x, 250, 84, 250 - rim, Ramp.Of(Clay), radius);

        Outlined(Pot);
        brush.Oval(x, rim, radius * .86f, flat * .8f, Hex("6B4636"));
        // Here -90 degrees points straight up. The flat, short leaves come first and the steep
        // ones overlap them; the tone grows with the slant, from .524 at -102 to .664 at -172.
        foreach (var (degrees, length) in new[]
            { (-172f, 230f), (-8, 230), (-150, 270), (-30, 270), (-126, 300), (-54, 300), (-102, 310), (-78, 290) })
        {
            Outlined(() => brush.Leaf(x, rim + 8, degrees, length, Ramp.Summer, tone: .5f + MathF.Abs(degrees + 90) * .002f, width: .9f));
        }
        // The leaves start 8 below the rim and so cover the front of the pot. This path follows
        // the near half of the rim and goes down past the base; drawing the pot again inside it
        // makes the leaves seem to rise from within.
        using var front = Paths.Build(path =>
        {
            path.MoveTo(x + radius, rim);
            path.ArcTo(new SKRect(x - radius, rim - flat, x + radius, rim + flat), 0, 180, false);
            path.LineTo(x - radius, 300);
            path.LineTo(x + radius, 300);
            path.Close();
        });
        Outlined(() => brush.Inside(front, Pot));
    }

    private static void Pile(Brush brush)
    {
        // The last parcel stands on the first, so it is drawn after it, and the first goes without
        // its bow to make room. The with expression makes a copy, so ParcelStyle.Rare keeps its
        // bow elsewhere.
        foreach (var (x, y, size, style) in new[]
            { (-1180f, 330f, 2.6f, ParcelStyle.Rare with { BowSize = 0 }), (-960, 400, 2.3f, ParcelStyle.Special), (-1175, 155, 1.9f, ParcelStyle.Christmas) })
        {
            brush.At(x, y, 0, size, () => Parcels.Closed(brush, style));
        }
    }

    /// <summary>Rolls of paper, ribbon and a cup of tea.</summary>
    private static void WrappingTable(Brush brush)
    {
        foreach (var (x, y, turn, color) in new[] { (1110f, 380f, -6f, Lilac), (1080, 436, 2, Sun), (1130, 494, -3, Mint) })
        {
            brush.At(x, y, turn, 1, () =>
            {
                brush.Soft(Paths.Rect(-180, 4, 370, 50, 24), Shadow.Opacity(.4f), 10);
                using var roll = Paths.Rect(-180, -28, 360, 56, 22);
                brush.Shape(roll, color, 4);
                brush.Inside(roll, () =>
                {
                    for (var stripe = -150; stripe < 180; stripe += 44)
                        brush.Oval(stripe, stripe % 88 == 0 ? -8 : 8, 7, 7, White.Opacity(.9f));
                });
                brush.Shape(Paths.Oval(176, 0, 13, 27), Cream, 4);
                brush.Oval(176, 0, 6, 13, DarkWood);
            });
        }
        foreach (var (x, y, color) in new[] { (830f, 400f, Coral), (898, 452, Sky) })
        {
            brush.Shadow(x + 6, y + 6, 56, 18);
            Finish.Outlined(brush.Canvas, 3.5f, new(x - 60, y - 90, x + 60, y + 40), () =>
            {
                // Built from the bottom up: a foot of 14, the ribbon of 34 on it, and a top disc
                // that starts at 46 and so overlaps the ribbon by 2.
                brush.Drum(x, y, 48, 14, Ramp.Of(Cream));
                brush.Drum(x, y - 14, 40, 34, Ramp.Of(color));
                brush.Drum(x, y - 46, 48, 12, Ramp.Of(Cream));
            });
        }
    }
}
