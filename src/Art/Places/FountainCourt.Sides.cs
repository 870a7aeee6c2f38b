/*
 * Paints the picture for either side of a wide window and supplies the moving parts that go with
 * it. PaintSide is handed to the Place as its Side painter; it repeats the garden, paving, tubs
 * and flower bed of the middle picture and slips the side's own things between them, back to
 * front, choosing by the sign of side. Place also takes DetailsOfSides and ForegroundOfSides, and
 * lists the wheelbarrow and the watering can as cutouts at the spots where PaintGardenersCorner
 * paints them. Sprinkler ties the painted sprinkler to its flying drops. No field initializer here
 * reads a field of the class's other half, which matters because C# leaves the order between the
 * two undefined.
 */
using SkiaSharp;
using static Art.Movements;
using static Art.Tone;

namespace Art;

/// <content>
/// What a wide window shows beside the fountain: a glass house and its gardener's tools on the left, clipped animals and a painter's easel
/// on the right.
/// </content>
internal static partial class FountainCourt
{
    /// <summary>Where the lawn is watered.</summary>
    private static readonly SKPoint Sprinkler = new(-1000, 120);

    /// <summary>
    /// Painted by the method that PaintGardenersCorner also calls, so cutout and background look
    /// alike. The click bounds are tighter than the drawing bounds, which leave room for the
    /// outline and shadow.
    /// </summary>
    private static readonly Cutout Wheelbarrow = new("Wheelbarrow", new(-150, -180, 150, 24), PaintWheelbarrow)
    {
        Reaction = Reaction.Swell,
        ClickBounds = new(-100, -130, 110, 0),
    };

    /// <summary>
    /// Listed in Place with Size .95, the scale PaintGardenersCorner uses; change both together.
    /// </summary>
    private static readonly Cutout WateringCan = new("Watering can", new(-80, -100, 70, 16), PaintWateringCan)
    {
        Reaction = Reaction.Swell,
        ClickBounds = new(-60, -80, 50, 6),
    };

    /// <summary>
    /// The sprinkler gets 7 jets of 4 drops, 28 in all. The jets land from -105 to 105 beside it in
    /// steps of 35 and rise 30 or 42 in turn. The quarters i / 4f space the drops along a jet, and
    /// .37 per jet keeps neighbours out of step. Drops start 34 above the foot, just over the
    /// sprinkler's top at 33, and hide in snow because the sprinkler isn't painted in winter. The
    /// first dove stands on the painter's canvas, which spans x 630 to 772 once the easel is
    /// shifted.
    /// </summary>
    private static IEnumerable<Detail> DetailsOfSides() =>
    [
        new(SmallAnimals.Snail, -490, 430, SmallAnimals.Walk(90, 70)),
        new(Cutouts.Cloud, -1640, -560, Drift(1100, 0, 120, .6f)),
        new(Cutouts.Cloud, 480, -540, Drift(1100, 0, 120, .3f)) { Size = 1.2f },
        new(Dove, 659, 196, Sway(8, 2.1f)),
        new(Dove, -700, 436, Sway(12, 1.4f, .3f)) { Turn = -10 },
        .. Enumerable.Range(0, 7).SelectMany(jet => Enumerable.Range(0, 4).Select(i =>
            new Detail(Drop with { HidesInSnow = true }, Sprinkler.X, Sprinkler.Y - 34, Arc(-105 + jet * 35, 30 + jet % 2 * 12, 46, 1.1f, i / 4f + jet * .37f)))),
        new(Cutouts.Butterfly(Sky), -560, 330, Hover(50, .1f)),
        new(Cutouts.Butterfly(Sun), 810, 250, Hover(50, .5f)),
        new(Cutouts.Butterfly(White), 1050, 230, Hover(50, .8f)),
        new(Cutouts.Butterfly(Pink), -980, 300, Hover(40, .3f)),
    ];

    /// <summary>
    /// Even places get grass and odd ones fern. A higher i sits 8 further up and sways with other
    /// timing, so that neighbours don't move together.
    /// </summary>
    private static IEnumerable<Detail> ForegroundOfSides() =>
        Place.AtSides(560, 230, (i, x) => new(
            i % 2 == 0 ? Cutouts.Grass(Ramp.Summer, Coral, Sun, Rose) : Cutouts.Fern(Ramp.Summer), x, 780 - i * 8,
            Sway(1.7f, 4 + i * .3f, i * .2f))
        {
            IsMirrored = x > 0,
            Size = 1.1f,
        });

    /// <summary>
    /// A negative side means the left picture, a positive one the right. It also multiplies x, so
    /// it has to be -1 or 1 for the positions to hold.
    /// </summary>
    private static void PaintSide(Brush brush, int side)
    {
        // The backdrop goes first, as later steps paint over it. The four painters shared with
        // Paint keep the same order there, and a change to one of them shows in the middle picture
        // too.
        PaintGarden(brush);
        // Eight clumps, at 540 to 1590 from the middle.
        for (var x = 540; x < 1640; x += 150)
            brush.Flowers(side * x, 2, 90, 24, 24, 6.5f, Sun, Coral, Lilac, White);
        // It stands on the lawn at y 136, above the paving's edge, which lies between 200 and 236.
        if (side < 0)
            brush.At(-640, 136, 0, .84f, () => PaintGlassHouse(brush));
        // Comes before the bushes, which are to overlap its edge.
        PaintPaving(brush);
        // The row sinks with the paving's far edge: y is 228 at x 560 and about 259 at the last
        // bush, x 1604.
        for (var x = 560; x < 1640; x += 58)
            brush.Bush(side * x, 228 + (x - 560) * .03f, 34, Ramp.Spring, White, Pink);
        if (side > 0)
            PaintClippedAnimals(brush);
        // The tubs follow the animals and the glass house, so they cover them where they meet.
        PaintTubs(brush);
        if (side < 0)
            PaintGardenersCorner(brush);
        else
            PaintPaintersCorner(brush);
        // Nearest to the viewer, so it is painted last.
        PaintFlowerBed(brush);
    }

    /// <summary>Oranges grow behind the glass.</summary>
    private static void PaintGlassHouse(Brush brush)
    {
        brush.Shadow(20, 0, 250, 20);
        // The bounds enclose the highest point, the finial at about -401, and must grow with the
        // drawing.
        brush.Outlined(new(-270, -430, 270, 20), () =>
        {
            // One path serves as fill, as clip for what is inside, and as frame, so these can't
            // drift apart.
            using var glass = Paths.Build(path =>
            {
                path.MoveTo(-230, 0);
                path.LineTo(-230, -190);
                path.QuadTo(-200, -300, -70, -318);
                path.QuadTo(0, -420, 70, -318);
                path.QuadTo(200, -300, 230, -190);
                path.LineTo(230, 0);
                path.Close();
            });
            brush.Fill(glass, Hex("E8FBFF"), Hex("9ADCE6"));
            // The clip lets trees, reflections and ribs run past the walls without showing
            // outside.
            brush.Inside(glass, () =>
            {
                // Height is that of the crown's middle. The trunk ends 20 below it, inside the
                // crown: for 190 it stops at -170.
                foreach (var (x, height, ramp) in new[] { (-170f, 190f, Ramp.Spring), (-96, 150, Ramp.Summer), (96, 160, Ramp.Summer),
                    (172, 200, Ramp.Spring) })
                {
                    brush.Limb(9, 6, Ramp.Bark, x, 0, x + 4, 20 - height);
                    brush.Crown(x, -height, 50, 58, ramp, 10);
                    brush.Scatter(x, -height, 38, 44, 9, (fx, fy) => brush.Shape(Paths.Oval(fx, fy, 7, 7), Orange, .8f));
                }
                // The two pale slanting bands lie over the trees, so the trees seem to be behind
                // the glass.
                brush.Fill(Paths.Poly(0, -190, 0, -60, -330, 0, -330, -130, 0), SKColors.White.Opacity(.28f));
                brush.Fill(Paths.Poly(0, 90, 0, 190, -260, 214, -240, 116, 0), SKColors.White.Opacity(.22f));
                // Eleven ribs stand upright to -190, then lean to the middle: the one at 230
                // passes 152 and ends at 46. Their tips at -390 are above the roof and get
                // clipped.
                for (var rib = -230; rib <= 230; rib += 46)
                    brush.Stroke(White, 4.5f, rib, 0, rib, -190, rib * .66f, -310, rib * .2f, -390);
                // Bars at 96, 182 and 268 above the ground.
                for (var height = 96; height < 300; height += 86)
                    brush.Stroke(White, 5, -240, -height, 240, -height);
            });
            // The darker line is 3 wider than the white one over it and so shows as a rim of 1.5
            // on either side. Both are drawn outside the clip, which would cut off their outer
            // half.
            brush.Line(glass, Ramp.Of(White)[.35f], 9);
            brush.Line(glass, White, 6);
            // The glow lies over the trees and ribs but under the door, which comes next.
            if (brush.IsWinter)
                brush.Inside(glass, () => brush.Glow(0, -150, 210, Hex("FFE3A0"), .6f));
            brush.Fill(Brush.Arch(0, 0, 46, 150), White);
            brush.Fill(Brush.Arch(0, 0, 37, 140), Hex("C9F3F0"), Hex("8AD2D2"));
            brush.Stroke(White, 5, 0, 0, 0, -140);
            foreach (var side in Paths.Sides)
            {
                // The two stone boards run from 50 to 240 on either side and leave the doorway, 46
                // to a side, open.
                brush.Board(side * 145 - 95, -26, 190, 28, Stone);
                brush.Oval(side * 6, -62, 3.5f, 3.5f, Sun);
            }
            // The roof's curve peaks halfway between its ends at -318 and its control point at
            // -420, at -369. The finial's foot at -367 therefore overlaps it a little.
            brush.At(0, -367, 0, 1, () => brush.Turned(Paths.Mirror(0, -34, 4, -24, 10, -12, 4, 0, 0, 2), Ramp.Of(Sun)));
        });
        foreach (var side in Paths.Sides)
            brush.Pot(side * 74, 10, 21, Rose, White, Coral);
    }

    /// <summary>
    /// Draws at the place's own coordinates rather than round zero, so it needs no brush.At. The
    /// three drums overlap by a unit or less and reach Y - 33, where the drops of DetailsOfSides
    /// take over.
    /// </summary>
    private static void PaintSprinkler(Brush brush)
    {
        brush.Shadow(Sprinkler.X, Sprinkler.Y, 24, 6);
        brush.Outlined(new(Sprinkler.X - 30, Sprinkler.Y - 44, Sprinkler.X + 30, Sprinkler.Y + 8), () =>
        {
            brush.Drum(Sprinkler.X, Sprinkler.Y, 16, 6, Ramp.Of(Blue));
            brush.Drum(Sprinkler.X, Sprinkler.Y - 6, 5, 22, Ramp.Of(Sun), 4);
            brush.Drum(Sprinkler.X, Sprinkler.Y - 27, 10, 6, Ramp.Of(Blue));
        });
    }

    /// <summary>
    /// The wheelbarrow and the can must stay at the positions and scale given in Place.Painted, or
    /// the cutouts will no longer cover what is painted here.
    /// </summary>
    private static void PaintGardenersCorner(Brush brush)
    {
        // Its drops hide in snow as well, so neither is left without the other.
        if (!brush.IsWinter)
            PaintSprinkler(brush);
        brush.At(-990, 380, 0, 1, () => PaintWheelbarrow(brush));
        brush.At(-774, 398, 0, .95f, () => PaintWateringCan(brush));
        brush.At(-620, 372, 0, .85f, () => brush.Bench(Ramp.Of(Hex("8FC3E8")), Ramp.Of(White), Coral));
        brush.Pot(-470, 330, 30, White, Rose);
    }

    /// <summary>Full of flowers that are to be planted.</summary>
    private static void PaintWheelbarrow(Brush brush)
    {
        brush.Shadow(6, 4, 110, 15);
        brush.Outlined(new(-140, -170, 140, 16), () =>
        {
            brush.Fill(Brush.Tapered(8, 8, 20, -34, 76, -50, 130, -66), Ramp.Timber[.45f]);
            brush.Rect(58, -46, 8, 48, 3, Ramp.Timber[.3f]);
            // Leaves and blossoms come before the tray, whose edge at -78 hides the lower part of
            // the crown, which reaches down to -56.
            brush.Crown(-10, -92, 76, 36, Ramp.Summer, 9);
            brush.Scatter(-10, -98, 66, 28, 24, (x, y) => brush.Blossom(x, y, brush.Between(8, 11), brush.OneOf(Coral, Sun, White, Rose)));
            using var tray = Paths.Poly(9, -98, -78, 78, -78, 54, -28, -66, -28);
            brush.Fill(tray, Mint.Light(.2f), Hex("5FB8A0"));
            brush.Stroke(White.Opacity(.7f), 4, -90, -73, 70, -73);
            // The wheel is painted after the tray to stand in front of it. Its outer edge is 23.5
            // from the hub, so it touches the ground at 3.5.
            brush.Line(Paths.Oval(-74, -20, 19, 19), Night, 9);
            brush.Oval(-74, -20, 11, 11, Stone[.8f]);
            brush.Oval(-74, -20, 4, 4, Night);
        });
    }

    private static void PaintWateringCan(Brush brush)
    {
        brush.Shadow(4, 2, 44, 9);
        brush.Outlined(new(-70, -90, 60, 8), () =>
        {
            // Handle and spout come before the can's body, which hides the ends where they join
            // it.
            using var handle = Paths.Build(path => path.AddOval(new(8, -62, 48, -12)));
            brush.Line(handle, Blue.Shade(.4f), 8);
            brush.Fill(Brush.Tapered(13, 7, -12, -16, -34, -34, -52, -58), Blue.Shade(.1f));
            brush.At(-54, -60, -38, 1, () => brush.Fill(Paths.Oval(0, 0, 14, 6), Blue.Light(.4f), Blue));
            brush.Drum(0, 0, 26, 46, Ramp.Of(Blue), 22);
        });
    }

    /// <summary>A cat, a hare, an elephant and a bear of box.</summary>
    private static void PaintClippedAnimals(Brush brush)
    {
        // Body and head are symmetrical, while the tail is added on one side only. The feet are at
        // y 0 in the four shapes, so they can share one plinth height.
        using var cat = Join(Paths.Mirror(0, -126, 26, -112, 52, -62, 62, -16, 42, 0, 0, 0), Paths.Oval(0, -160, 62, 45),
            Paths.Poly(5, -60, -164, -58, -234, -6, -196), Paths.Poly(5, 60, -164, 58, -234, 6, -196),
                Paths.Ribbon(24, 44, -14, 88, -18, 98, -56, 82, -84));
        using var hare = Join(Paths.Mirror(0, -112, 24, -98, 46, -54, 56, -14, 36, 0, 0, 0), Paths.Oval(0, -140, 52, 39),
            Paths.Ribbon(27, -20, -160, -26, -200, -46, -238), Paths.Ribbon(27, 20, -160, 26, -200, 46, -238), Paths.Oval(58, -22, 17, 16));
        // Seen from the side, hence without a mirrored body. Its legs span -44 to 98.
        using var elephant = Join(Paths.Oval(24, -96, 84, 62), Paths.Rect(-44, -70, 36, 70, 8), Paths.Rect(-2, -60, 32, 56, 8),
            Paths.Rect(62, -70, 36, 70, 8),
            Paths.Oval(-62, -132, 46, 46), Paths.Ribbon(26, -92, -122, -122, -98, -142, -126, -132, -158),
                Paths.Ribbon(9, 100, -120, 116, -96, 112, -70));
        using var bear = Join(Paths.Mirror(0, -118, 42, -106, 62, -58, 58, -14, 38, 0, 0, 0), Paths.Oval(0, -146, 46, 40),
            Paths.Oval(-36, -180, 17, 17), Paths.Oval(36, -180, 17, 17), Paths.Ribbon(30, -50, -84, -74, -62, -58, -44),
            Paths.Ribbon(30, 50, -84, 74, -62, 58, -44));
        // The shapes double as keys: the tests below compare references to tell the animals apart.
        // A null bow means none.
        foreach (var (x, y, size, shape, bow) in new (float X, float Y, float Size, SKPath Shape, SKColor? Bow)[]
        {
            (510f, 112f, .95f, hare, Sky), (695, 128, 1.12f, cat, Coral), (970, 128, .92f, elephant, null), (1300, 112, 1f, bear, Sun),
        })
        {
            brush.At(x, y, 0, size, () =>
            {
                brush.Shadow(22, 16, 100, 18);
                // The plinth's top is at -4, just above the feet at 0. The elephant's is moved 24
                // to the right and widened to 104, since its legs centre on 27.
                brush.Outlined(new(-90, -60, 150, 70), () =>
                    brush.Drum(shape == elephant ? 24 : 0, 20, shape == elephant ? 104 : 78, 24, Stone));
                brush.Snowy(new(-160, -240, 130, 40), () => Clip(brush, shape));
                // The bow sits near the chin, which is lower down on the hare and the bear than on
                // the cat.
                if (bow is { } color)
                    PaintBow(brush, shape == cat ? -122 : -106, color);
                // Only animals facing the viewer get a face; the elephant goes on to its ear and a
                // blossom at the tip of its trunk.
                if (shape != elephant)
                {
                    PaintFace(brush, shape == hare ? -142 : -160);
                    return;
                }
                // Clip shades by the bounds of what it's given, so the ear has a light and a dark
                // side of its own and stands out from the head.
                Clip(brush, Paths.Blob(-64, -164, -28, -168, -10, -132, -28, -92, -54, -100));
                brush.Blossom(-134, -174, 14, Coral);
            });
        }

        // The union drops edges inside the figure, so Clip sets leaves round the whole outline and
        // not across the joints. Aggregate has no seed and throws if there are no parts.
        static SKPath Join(params SKPath[] parts) => parts.Aggregate((whole, part) => whole.Op(part, SKPathOp.Union));
    }

    /// <summary>A bush in the given shape, with leaves along its edge.</summary>
    private static void Clip(Brush brush, SKPath shape)
    {
        // The box scales the light and the number of leaves, so the shape needs a width and height
        // above zero.
        var box = shape.TightBounds;
        var leaves = brush.Frosted(brush.IsWinter ? Ramp.Fir : Ramp.Spring, .7f);
        // The fill covers the inner half of this line and leaves a dark rim of 2.5.
        brush.Line(shape, Ramp.Summer[0], 5);
        brush.Fill(shape, brush.Frosted(brush.IsWinter ? Ramp.Fir : Ramp.Summer, .65f)[.5f]);
        // Edge leaves are .1 darker than the light at their place and break up the smooth outline.
        Brush.Along(shape, 5, (x, y, _) => brush.Dab(x, y, brush.Between(0, 360), 9, leaves[Light(x, y) - .1f], .9f));
        brush.Inside(shape, () =>
        {
            // One leaf for 60 square units: a box of 120 by 240 gets 480. The spread reaches .72
            // of the box's sides from its middle, beyond the edges, and the clip trims it.
            brush.Scatter(box.MidX, box.MidY, box.Width * .72f, box.Height * .72f, (int)(box.Width * box.Height / 60), (x, y) =>
            {
                // The random share keeps the shading from looking like a smooth gradient. In snow,
                // leaves lighter than .56 turn white, which puts the snow at the top left.
                var light = Light(x, y) + brush.Between(-.12f, .12f);
                brush.Dab(x, y, brush.Between(20, 160), 12, brush.Snow is { } snow && light > .56f ? snow[light + .1f] : leaves[light], .9f);
            });
            // The outline, 13 wide, is moved up and left. Inside the clip it remains mainly along
            // the right and lower edges and darkens them.
            brush.At(-9, -9, 0, 1, () => brush.Soft(Paths.Build(path => brush.Paint(White, 13).GetFillPath(shape, path)),
                Ramp.Summer[0].Opacity(.5f), 7));
        });

        // .58 in the middle, about 1 at the box's top left corner and about .16 at its bottom
        // right.
        float Light(float x, float y) => .58f - .45f * (y - box.MidY) / box.Height - .4f * (x - box.MidX) / box.Width;
    }

    /// <summary>Of berries.</summary>
    private static void PaintFace(Brush brush, float y)
    {
        // The highlights are shifted to the left in both eyes rather than mirrored, so that they
        // suit one light.
        foreach (var side in Paths.Sides)
        {
            brush.Oval(side * 22, y, 7, 8, Night);
            brush.Oval(side * 22 - 2, y - 3, 2.4f, 2.6f, White);
        }
        brush.Oval(0, y + 13, 6, 4.5f, Rose);
    }

    /// <summary>
    /// Band, loops and knot in this order, so that the knot covers the place where the others meet.
    /// </summary>
    private static void PaintBow(Brush brush, float y, SKColor color)
    {
        brush.Stroke(color.Shade(.2f), 9, -34, y - 4, 0, y + 4, 34, y - 4);
        foreach (var side in Paths.Sides)
            brush.Shape(Paths.Blob(0, y + 4, side * 20, y - 8, side * 26, y + 6, side * 18, y + 18), color, 1);
        brush.Shape(Paths.Oval(0, y + 4, 7, 7), color.Light(.2f), 1);
    }

    /// <summary>Somebody is painting the fountain.</summary>
    private static void PaintPaintersCorner(Brush brush)
    {
        // PaintEasel has its own fixed coordinates, and the shift moves easel, stool and palette
        // together. The dove in DetailsOfSides is placed for the shifted easel.
        brush.At(46, 0, 0, 1, () => PaintEasel(brush));
        brush.Pot(1010, 350, 38, Coral, Sun, Pink);
        brush.Pot(1078, 380, 25, White, Lilac);
        brush.Pot(950, 384, 23, Rose, White);
        brush.Pot(1196, 352, 28, Coral, White);
    }

    private static void PaintEasel(Brush brush)
    {
        brush.Shadow(660, 402, 76, 12);
        brush.Outlined(new(550, 170, 770, 420), () =>
        {
            foreach (var side in Paths.Sides)
                brush.Fill(Brush.Tapered(8, 8, 655, 200, 655 + side * 28, 300, 655 + side * 57, 400), Ramp.Timber[.5f]);
            // The ledge's top at 322 is where the canvas board ends, 206 + 116.
            brush.Board(584, 322, 142, 9, Ramp.Timber);
            brush.Board(590, 206, 130, 116, Ramp.Of(White), 3);
            using var canvas = Paths.Rect(597, 213, 116, 102, 1);
            brush.Inside(canvas, () =>
            {
                brush.Fill(canvas, Sky.Light(.3f), brush.Frosted(Hex("E8F8E0"), 1));
                brush.Fill(Brush.Below(320, 590, 276, 655, 270, 720, 278), brush.Frosted(Ramp.Lawn[.7f], 1), brush.Frosted(Ramp.Lawn[.3f], .9f));
                brush.Woods(11, Ramp.Summer, 590, 274, 655, 268, 720, 276);
                // The same basins as the real fountain, without jets. At .17 they are about 87
                // wide and fit the canvas of 116; the clip catches the rest.
                brush.At(655, 300, 0, .17f, () => DrawBasins(brush));
            });
        });
        brush.Shadow(780, 420, 36, 8);
        brush.Outlined(new(730, 330, 830, 430), () =>
        {
            foreach (var side in Paths.Sides)
                brush.Board(777 + side * 15, 384, 7, 36, Ramp.Bark);
            // The seat covers the tops of the legs, and its own top at 378 carries the palette.
            brush.Drum(780, 386, 32, 8, Ramp.Timber);
            brush.Fill(Paths.Blob(754, 378, 772, 366, 798, 368, 804, 380, 780, 388), Ramp.Timber[.95f], Ramp.Timber[.6f]);
            foreach (var (x, y, color) in new[] { (766f, 376f, Red), (778, 372, Sun), (790, 374, Blue), (794, 381, Leaf) })
                brush.Oval(x, y, 5, 3, color);
        });
    }
}
