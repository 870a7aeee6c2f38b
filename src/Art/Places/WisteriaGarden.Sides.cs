/*
 * Paints the two areas that flank the gazebo scene and supplies the moving details for them.
 * PaintSide is the entry for the still picture: after the shared morning backdrop, a negative side
 * gets the rose gate, fence, bicycle and bird bath, and the other side the pergola, hives and
 * croquet lawn. DetailsOfSides and ForegroundOfSides list the cutouts that are placed over that
 * picture, so their coordinates must agree with what the painters draw. The swing joins both
 * halves: SwingTop, SwingReach and SwayOfSwing set its place and motion, and RideSwing moves an
 * animal along with its seat.
 */
using SkiaSharp;
using static Art.Movements;
using static Art.Tone;

namespace Art;

/// <content>What a wide window shows beside the gazebo: a rose gate and a bicycle on the left, a swing under wisteria and beehives on the right.</content>
internal static partial class WisteriaGarden
{
    /// <summary>
    /// Runs from dark to light; PaintHive takes the darkest tone, index 0, for the grooves between
    /// the coils.
    /// </summary>
    private static readonly Ramp Straw = new("B9804A", "ECC27A", "FFEBB4");

    /// <summary>The beam of the pergola, from which the swing hangs.</summary>
    private const float SwingTop = -92;

    /// <summary>From its top to its seat.</summary>
    private const float SwingReach = 232;

    /// <summary>
    /// Shared by the swing cutout and RideSwing. If one of them used another movement, the rider
    /// would part from the seat.
    /// </summary>
    private static readonly Movement SwayOfSwing = Sway(5, 4.6f);

    /// <summary>
    /// The origin is the point of suspension, with y running down. The seat board starts at 309,
    /// which at the Size of .76 used in DetailsOfSides is about 235 below the beam and so close to
    /// SwingReach; change the three numbers together.
    /// </summary>
    private static readonly Cutout Swing = new("Garden swing", new(-130, -20, 130, 393), brush =>
        brush.Outlined(new(-126, -16, 126, 389), () =>
    {
        foreach (var side in Paths.Sides)
        {
            // The ropes start at -8, a little above the origin, so at scale .76 they reach y = -98
            // and meet the lower edge of the pergola beam at about -97.
            brush.Stroke(Ramp.Timber[.4f], 6, side * 92, -8, side * 96, 313);
            Brush.Along(Paths.Curve(false, side * 92, 0, side * 96, 309), 34, (x, y, _) => brush.Leaf(x, y,
                side * 70 + brush.Between(-60, 60), 26, Foliage));
        }
        // Slats of the backrest start at 239, 261 and 283. Each is 17 high, which leaves gaps of 5
        // and ends the last one at 300, above the seat.
        for (var i = 0; i < 3; i++)
            brush.Board(-100, 239 + i * 22, 200, 17, Paintwork, 6);
        brush.Panel(-82, 255, 54, 54, 12, Pink, 1.2f);
        brush.Flower(-55, 282, 11, White, 6);
        brush.Panel(30, 259, 50, 50, 12, Hex("B9E6D8"), 1.2f);
        brush.Board(-110, 309, 220, 18, Paintwork, 6);
        brush.Fill(Paths.Poly(2, -18, 301, 6, 297, 28, 303, 28, 310, 5, 305, -18, 309), White, Hex("E6DCF4"));
        brush.Stroke(Coral, 3, -18, 310, 5, 306, 28, 311);
    }));

    /// <summary>
    /// The initializer belongs to the constructor call, so Reaction is set before Outlined() runs,
    /// and the field holds what Outlined() returns.
    /// </summary>
    private static readonly Cutout Songbird = new Cutout("Songbird", new(-28, -42, 36, 6), brush => brush.Bird(Hex("8FB8F0"))) { Reaction = Reaction.Flutter }.Outlined();

    /// <summary>
    /// Drawn facing left, with the eye at x = -6; IsMirrored turns it round.
    /// </summary>
    private static readonly Cutout Bee = new("Bee", new(-14, -14, 14, 12), brush =>
    {
        // The wings come first so that the body covers their roots.
        foreach (var degrees in new[] { -115, -65 })
            brush.Dab(0, -3, degrees, 10, White.Opacity(.9f), .8f);
        brush.Shape(Paths.Oval(0, 0, 8, 5.6f), Sun, 1);
        // The stripes end at 4.4 above and below the middle, inside the body's half height of 5.6,
        // so they need no clipping.
        foreach (var x in new[] { -2, 3 })
            brush.Stroke(Night, 2.2f, x, -4.4f, x + .6f, 0, x, 4.4f);
        brush.Oval(-6, -1, 1.2f, 1.4f, Night);
    })
    {
        HidesInSnow = true,
        IsInsect = true,
    };

    /// <summary>Of an animal on its seat.</summary>
    private static Shift RideSwing(double time)
    {
        // The seat is the end of a pendulum of length SwingReach, and the result is its offset
        // from rest, where sin is 0 and cos is 1. At a Turn of 5 degrees that is about (-20.2,
        // -0.9): a positive turn carries the seat to the left and slightly up.
        var (sin, cos) = MathF.SinCos(float.DegreesToRadians(SwayOfSwing(time).Turn));
        return new(-SwingReach * sin, SwingReach * (cos - 1));
    }

    /// <summary>
    /// Several places depend on the painters. The 15 racemes run from x = 456 to 820 along the
    /// pergola beam, the songbirds sit 32 to either side of the bird bath's centre at -560, and the
    /// bees fill the air round the hives at 942 and 1046. The phase that Spread hands out also
    /// decides which way a bee faces.
    /// </summary>
    private static IEnumerable<Detail> DetailsOfSides() =>
    [
        new(SmallAnimals.Hedgehog, 360, 306, SmallAnimals.Walk(230, 50)),
        new(Swing, 640, SwingTop, SwayOfSwing) { Size = .76f },
        .. Enumerable.Range(0, 15).Select(i => new Detail(Raceme, 456 + i * 26, -108 + i % 3 * 7,
            Sway(3, 3.4f, i * .17f)) { Size = .62f + i % 2 * .24f, IsMirrored = i % 3 == 0 }),
        new(Songbird, -592, 188, Sway(9, 1.5f)),
        new(Songbird, -528, 184, Sway(9, 1.9f, .4f)) { IsMirrored = true, Size = .9f },
        .. Cutouts.Spread(7, new(910, 20, 1090, 150), (x, y, phase) => new(Bee, x, y, Hover(30, phase)) { Size = .9f,
            IsMirrored = phase > .5f }),
        new(Cutouts.Butterfly(White), -800, 330, Hover(50, .3f)),
        new(Cutouts.Butterfly(Sun), 620, 330, Hover(50, .8f)),
    ];

    /// <summary>
    /// Petals start only beyond 480 on either side. For the plants, an even i gives grass and an
    /// odd one fern; the sway values change with i so that neighbours do not move in step, and
    /// those on the right are mirrored.
    /// </summary>
    private static IEnumerable<Detail> ForegroundOfSides() =>
    [
        .. Cutouts.Spread(9, new(-1500, -560, -480, -120), (x, y, phase) => new(Petal, x, y, Flutter(90, 640, 14, phase))),
        .. Cutouts.Spread(9, new(480, -560, 1500, -120), (x, y, phase) => new(Petal, x, y, Flutter(90, 640, 14, phase))),
        .. Place.AtSides(560, 230, (i, x) => new(
            i % 2 == 0 ? Cutouts.Grass(Foliage, Pink, White, Lilac) : Cutouts.Fern(Foliage), x, 785 - i * 8,
            Sway(1.7f, 4 + i * .3f, i * .2f)) { IsMirrored = x > 0, Size = 1.1f }),
    ];

    private static void PaintSide(Brush brush, int side)
    {
        // The order is back to front: the backdrop, then the structures, then the beds and flowers
        // that overlap their feet. PaintMorning and PaintBeds are the same calls that Paint makes
        // for the middle, so both pictures share their scenery where they meet.
        PaintMorning(brush);
        if (side < 0)
            PaintRoseGate(brush);
        else
            PaintSwingAndHives(brush);
        PaintBeds(brush);
        // Multiplying x by side mirrors one layout onto both halves. In winter the count is 0, so
        // no fallen petals are strewn.
        brush.Scatter(side * 960, 400, 560, 240, brush.IsWinter ? 0 : 170, (x, y) => brush.Dab(x, y, brush.Between(-40, 40), 9,
            Ramp.Violet[brush.Between(.55f, 1)], 1.1f));
        Hydrangeas(brush, side * 1230, 220, 96, Ramp.Blossom, Hydrangea);
        Hydrangeas(brush, side * 1380, 260, 110, Ramp.Violet, Hydrangea);
        Hydrangeas(brush, side * 1540, 310, 120, Hydrangea, Ramp.Blossom);
        brush.Lupins(side * 1050, 410, 64, 10, 130, Ramp.Violet, Ramp.Blossom, Hydrangea);
        brush.Flowers(side * 700, 508, 120, 30, 26, 8.5f, White, Pink, Sun);
        brush.Flowers(side * 1280, 500, 190, 54, 50, 9, White, Lilac);
        Hydrangeas(brush, side * 620, 660, 100, Ramp.Blossom, Hydrangea);
        Hydrangeas(brush, side * 990, 690, 110, Ramp.Violet, Hydrangea);
        Hydrangeas(brush, side * 1330, 680, 120, Hydrangea, Ramp.Blossom);
        if (side > 0)
            brush.At(700, 430, 0, 1, () => PaintCroquet(brush));
        // Not mirrored by side: it repeats the wash at the end of Paint with the same numbers, so
        // the light agrees with the middle picture.
        brush.Wash(-300, -330, 480, 520, Hex("FFF6D8"), .26f);
    }

    private static void PaintRoseGate(Brush brush)
    {
        // Centre of the gate. Posts, arch, vine, path and the gap in the fence are measured from
        // it, but the flowers at -1085 and -905 are plain numbers and must be moved by hand.
        const float gate = -996;
        // The stones grow from 36 to 80 as they come down the picture, which makes the path
        // approach the viewer. The float suffixes in the first tuple give the array its element
        // type; the whole numbers after it are converted.
        foreach (var (x, y, radius) in new[] { (gate, 64f, 36f), (gate + 24, 112, 42), (gate - 6, 170, 48), (gate + 38, 236, 54),
            (gate + 60, 312, 60), (gate + 110, 392, 66), (gate + 130, 486, 72), (gate + 190, 590, 80) })
        {
            SteppingStone(brush, x, y, radius);
        }

        for (var x = -1640; x < -450; x += 24)
        {
            // Leaves the opening free. The pickets at -1088 to -920 are skipped, while -1112 and
            // -896, at distances of 114 and 102, are kept.
            if (MathF.Abs(x + 2 - gate) < 96)
                continue;
            brush.Board(x - 8, -52, 15, 92, Paintwork, 6);
        }
        // The rails stop 90 from the centre and the posts stand at 92 with a width of 20, so the
        // posts, painted afterwards, hide the rail ends.
        foreach (var (left, right) in new[] { (-1640f, gate - 90), (gate + 90, -452) })
        {
            brush.Board(left, -32, right - left, 9, Paintwork);
            brush.Board(left, 12, right - left, 9, Paintwork);
        }
        brush.Outlined(new(gate - 130, -300, gate + 130, 60), () =>
        {
            foreach (var side in Paths.Sides)
                Post(brush, gate + side * 92, 44, 236, 20);
            // The upper half of a circle of radius 92 whose ends lie at y = -184. The posts reach
            // up to 44 - 236 = -192, so they overlap the arch by 8 and no gap shows.
            using var arch = Paths.Build(path => path.AddArc(new(gate - 92, -276, gate + 92, -92), 180, 180));
            // The wide dark line under the narrower light one leaves an edge of 2.5 on both sides.
            brush.Line(arch, Paintwork[.1f], 17);
            brush.Line(arch, Paintwork[.9f], 12);
        });
        // One unbroken line up the left post, over the arch and down the right post. The false in
        // ArcTo keeps the arc in the same contour, and the line before it ends exactly where the
        // arc starts.
        using var vine = Paths.Build(path =>
        {
            path.MoveTo(gate - 92, 34);
            path.LineTo(gate - 92, -184);
            path.ArcTo(new SKRect(gate - 92, -276, gate + 92, -92), 180, 180, false);
            path.LineTo(gate + 92, 24);
        });
        Brush.Along(vine, 7, (x, y, _) => brush.Leaf(x + brush.Between(-13, 13), y, brush.Between(0, 360), 24, Foliage,
            brush.Between(.2f, .8f)));
        // Walks the same path as the leaves, but with a step of 21 instead of 7, and comes later
        // so that the roses lie on top.
        Brush.Along(vine, 21, (x, y, _) => FullRose(brush, x + brush.Between(-15, 15), y + brush.Between(-8, 8), brush.Between(10, 15),
            brush.OneOf(Ramp.Blossom, Ramp.Of(Pink), Ramp.Of(White))));
        brush.Flowers(-1085, 62, 46, 12, 16, 7, Pink, White);
        brush.Flowers(-905, 62, 46, 12, 16, 7, Pink, White);
        brush.Bush(-492, 62, 56, Foliage, Pink, White);
        brush.At(-690, 66, 0, 1, () => PaintBicycle(brush));
        PaintBirdBath(brush, -560, 284);
        Hydrangeas(brush, -760, 250, 56, Ramp.Violet, Ramp.Blossom);
    }

    /// <summary>A full blossom with petals in two rounds.</summary>
    private static void FullRose(Brush brush, float x, float y, float radius, Ramp ramp)
    {
        // In winter a plain red blossom stands in for the rose, and ramp is not used.
        if (brush.IsWinter)
        {
            brush.Blossom(x, y, radius, Red);
            return;
        }
        // A darker round, 8 percent larger and 1.5 lower, shows as a rim beneath the blossom. At
        // radius 10 it measures 10.8, and the inner round 6.2.
        brush.Fill(Paths.Petals(x, y + 1.5f, radius * 1.08f, 6, .2f), ramp[0].Opacity(.7f));
        brush.Fill(Paths.Petals(x, y, radius, 6, .22f), ramp[.95f], ramp[.55f]);
        brush.Fill(Paths.Petals(x, y, radius * .62f, 5, .2f), ramp[.8f], ramp[.35f]);
        brush.Stroke(ramp[.1f].Opacity(.7f), radius * .13f, x - radius * .26f, y, x, y - radius * .28f, x + radius * .24f, y, x,
            y + radius * .16f);
    }

    /// <summary>It leans on the fence, with flowers in its basket.</summary>
    private static void PaintBicycle(Brush brush)
    {
        var paint = Hex("6FC4BC");
        // The origin is on the ground between the wheels: their centres are at -38 and their
        // radius is 36, so the tyres just touch y = 0.
        brush.Shadow(6, 2, 120, 10);
        brush.Outlined(new(-130, -150, 130, 10), () =>
        {
            foreach (var x in new[] { -68, 68 })
            {
                // Each bar runs through the hub, so half a turn in steps of 30 gives six bars and
                // twelve spokes.
                for (var turn = 0; turn < 180; turn += 30)
                    brush.At(x, -38, turn, 1, () => brush.Rect(-34, -.7f, 68, 1.4f, 0, Steel));
                brush.Line(Paths.Oval(x, -38, 36, 36), Night.Light(.15f), 5);
                brush.Line(Paths.Oval(x, -38, 32, 32), Cream, 2.4f);
                brush.Shape(Paths.Oval(x, -38, 5, 5), Steel, .8f);
            }
            // Tubes of the frame as start and end points. Three of them meet at (-10, -36), where
            // the yellow disc then covers the joint.
            foreach (var (x, y, toX, toY) in new[]
                { (-68f, -38f, -10f, -36f), (-68, -38, -24, -88), (-28, -98, -10, -36), (-10, -36, 44, -84), (-24, -80, 46, -90),
                    (68, -38, 42, -106) })
            {
                brush.Stroke(paint.Shade(.1f), 6.5f, x, y, toX, toY);
            }
            brush.Shape(Paths.Oval(-10, -36, 9, 9), Sun, 1);
            brush.Fill(Paths.Blob(-50, -106, -28, -108, -8, -104, -26, -96, -46, -97), DarkWood);
            brush.Stroke(paint.Shade(.25f), 6, 42, -104, 39, -124, 28, -135, 8, -133, -2, -126);
            brush.Stroke(DarkWood, 9, 10, -133, -6, -123);
            // Leaves and blossoms come before the basket so that its front hides their lower part.
            brush.Crown(74, -116, 30, 18, Foliage, 8);
            brush.Scatter(74, -120, 26, 14, 10, (x, y) => brush.Blossom(x, y, brush.Between(6, 8), brush.OneOf(Pink, White, Lilac, Sun)));
            brush.Basket(74, -106, 26, 28);
        });
    }

    private static void PaintBirdBath(Brush brush, float x, float y)
    {
        brush.Shadow(x + 10, y + 4, 74, 14);
        brush.Outlined(new(x - 90, y - 120, x + 90, y + 24), () =>
        {
            // Stacked from the ground up. The bowl starts at y - 68, inside the stem that ends at
            // y - 82, and its rim at y - 92 is the height of the water.
            brush.Drum(x, y, 46, 12, Ramp.Sandstone);
            brush.Drum(x, y - 12, 17, 70, Ramp.Sandstone);
            brush.Drum(x, y - 68, 36, 24, Ramp.Sandstone, 80);
        });
        using var basin = Paths.Oval(x, y - 92, 68, 24);
        if (brush.IsWinter)
        {
            brush.Ice(basin, Hex("EAF6FC"), Hex("B9DDF0"), cracks: 1);
        }
        else
        {
            brush.Fill(basin, Hex("6FC4E0"), Hex("B5ECF2"));
            brush.Ripple(x - 10, y - 92, 30);
        }
        foreach (var (dx, size) in new[] { (-52f, 1f), (44, .9f) })
            brush.Tuft(x + dx, y + 12, 18 * size, Foliage[.5f]);
    }

    private static void PaintSwingAndHives(Brush brush)
    {
        // The shift to 190 and the scale of .76 put the lower edge of the beam at about -97, just
        // above SwingTop. Changing either moves the beam away from the swing.
        brush.At(640, 190, 0, .76f, () => PaintPergola(brush));
        brush.Shadow(1000, 168, 124, 14);
        brush.Outlined(new(870, 0, 1130, 180), () =>
        {
            // Legs, then plank, then hives, so that each covers the top of what bears it; the
            // hives stand at 114, just below the plank's upper edge at 112.
            foreach (var side in Paths.Sides)
                brush.Board(989 + side * 91, 122, 12, 44, Ramp.Timber);
            brush.Board(884, 112, 224, 14, Ramp.Timber);
            PaintHive(brush, 942, 114, 44);
            PaintHive(brush, 1046, 114, 40);
        });
        brush.Flowers(1000, 186, 110, 12, 26, 7, Lilac, White, Sun);
    }

    private static void PaintHive(Brush brush, float x, float y, float radius)
    {
        // Right half of the outline, mirrored to the left. Only the widths follow radius; the
        // height stays 92, so the hive of 40 is slimmer than that of 44 but just as tall. The path
        // is disposed on return, after both callbacks have used it.
        using var hive = Paths.Mirror(0, -92, radius * .5f, -84, radius * .92f, -52, radius, -12, radius * .9f, 0, 0, 4);
        brush.At(x, y, 0, 1, () =>
        {
            brush.Turned(hive, Straw);
            brush.Inside(hive, () =>
            {
                // Eight coils at a distance of 12, each a dark line with a light one 4 above it.
                // The middle sags by 6, which makes the hive look round, and Inside cuts the lines
                // off at the outline.
                for (var row = 0; row < 8; row++)
                {
                    brush.Stroke(Straw[0].Opacity(.55f), 2.4f, -radius, -8 - row * 12, 0, -2 - row * 12, radius, -8 - row * 12);
                    brush.Stroke(White.Opacity(.3f), 2.4f, -radius, -12 - row * 12, 0, -6 - row * 12, radius, -12 - row * 12);
                }
            });
            brush.Fill(Brush.Arch(0, -2, 9, 20), Night);
            brush.Shape(Paths.Oval(0, -93, 7, 5), Straw[.6f], 1);
        });
    }

    /// <summary>Stands on (0, 0); the swing hangs in it.</summary>
    private static void PaintPergola(Brush brush)
    {
        brush.Shadow(10, 4, 270, 30);
        brush.Outlined(new(-290, -470, 290, 24), () =>
        {
            foreach (var x in new[] { -230, 230 })
            {
                // The rear post stands 24 further in, is thinner and has its foot 76 higher, which
                // gives depth. Its top at -406 and the front post's at -400 both end behind the
                // beams painted next.
                Post(brush, x - MathF.Sign(x) * 24, -76, 330, 15);
                Post(brush, x, 0, 400, 20);
            }
            brush.Board(-270, -424, 540, 18, Paintwork);
            for (var x = -250; x < 260; x += 46)
                brush.Board(x, -446, 12, 44, Paintwork, 4);
            brush.Board(-280, -400, 560, 22, Paintwork);
        });
        // The foliage covers the rafters from above, and wider crowns sit a little higher: a half
        // width of 110 gives y = -418.8.
        foreach (var (x, half) in new[] { (-190f, 90f), (-60, 110), (90, 100), (200, 84) })
            brush.Crown(x, -410 - half * .08f, half, 48, Foliage, 12);
        brush.Scatter(0, -424, 250, 26, 16, (x, y) => brush.Put(Raceme, x, y, brush.Between(.4f, .55f)));
    }

    private static void PaintCroquet(Brush brush)
    {
        // The lawn game is left out in winter; the places listed in Snowmen lie on the same patch
        // of grass.
        if (brush.IsWinter)
            return;
        foreach (var (x, y) in new[] { (-70f, 0f), (76, 34) })
        {
            using var hoop = Paths.Build(path => path.AddArc(new(x - 22, y - 56, x + 22, y - 12), 180, 180));
            brush.Shadow(x + 8, y, 30, 5);
            // The colour is the outer loop so that the whole dark hoop, arch and legs, is finished
            // before the white one. The other way round, dark edges would cross the white at the
            // joints.
            foreach (var (color, width) in new[] { (Paintwork[0], 8f), (White, 5) })
            {
                brush.Line(hoop, color, width);
                foreach (var side in Paths.Sides)
                    brush.Stroke(color, width, x + side * 22, y - 34, x + side * 22, y);
            }
        }
        brush.Outlined(new(-60, -40, 60, 40), () =>
        {
            brush.Stroke(Ramp.Timber[.5f], 6, -36, 24, 26, -6);
            // Turned by 62 degrees, the head stands nearly square to the handle, which rises at
            // about 26 degrees.
            brush.At(32, -9, 62, 1, () => brush.Board(-22, -9, 44, 18, Ramp.Of(Coral), 5));
        });
        foreach (var (x, y, color) in new[] { (-24f, -8f, Sky), (52, 26, Coral), (108, 8, Sun) })
        {
            brush.Shadow(x + 3, y + 8, 12, 4);
            brush.Shape(Paths.Oval(x, y, 11, 11), color, 1);
            brush.Oval(x - 4, y - 4, 3, 2.4f, White.Opacity(.9f));
        }
    }
}
