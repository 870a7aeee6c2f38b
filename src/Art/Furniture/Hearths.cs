/*
 * Draws two brick chimneys and a ring of stones, with fires that move. The lambda of an item
 * paints what stands still, while Frames calls Flames with a running time for the fire alone.
 * Bricks paints the faces of a chimney in units of 100 for a cell, so the sizes given to it repeat
 * those of the box behind. Heights are stacked by hand: where one box is changed, those above it
 * must follow.
 */
using SkiaSharp;
using static Art.Tone;

namespace Art;

/// <summary>Outdoor fireplaces and the campfire.</summary>
public static class Hearths
{
    /// <summary>
    /// A stocking takes one colour and its patch the next, round the ring, so the two differ: red
    /// with white, white with green, green with red.
    /// </summary>
    private static readonly SKColor[] Wool = [Red, White, Hex("57AE6E")];

    /// <summary>With stockings, milk and a cookie.</summary>
    public static readonly Item Christmas = new(4, 2, iso =>
    {
        var brick = Hex("FBE9E4");
        iso.Box(.1f, .2f, 3.8f, 1.7f, 0, .16f, Hex("C98A6C"), round: .05f);
        iso.Box(.35f, .25f, 3.3f, 1, .16f, 2.1f, brick, round: .04f);
        iso.OnLeft(.35f, 1.25f, 2.26f, 3.3f, () =>
        {
            Bricks(iso, 330, 210, brick);
            using var hole = Paths.Poly(12, 85, 210, 85, 100, 110, 72, 220, 72, 245, 100, 245, 210);
            iso.Fill(hole, Hex("6A4350"), Hex("A35A4A"));
            iso.Line(hole, Hex("D98A6E"), 9);
        });
        iso.OnRight(3.65f, 1.25f, 2.26f, 1, () => Bricks(iso, 100, 210, brick));
        var fire = iso.Point(2, 1.3f, .2f);
        iso.Shine(fire.X, fire.Y - 20, 78, Orange, .55f);
        iso.Bar((1.5f, 1.35f, .24f), (2.5f, 1.35f, .24f), .18f, DarkWood);
        iso.Box(.15f, .15f, 3.7f, 1.25f, 2.26f, .18f, Wood, round: .05f);
        iso.Box(1.1f, .25f, 1.8f, .9f, 2.4f, 1.3f, brick, round: .03f);
        iso.OnLeft(1.1f, 1.15f, 3.7f, 1.8f, () => Bricks(iso, 180, 130, brick));
        iso.OnRight(2.9f, 1.15f, 3.7f, .9f, () => Bricks(iso, 90, 130, brick));
        iso.Box(1.05f, .2f, 1.9f, 1, 3.7f, .16f, Firs.Snow, round: .1f);
        for (var i = 0; i < 9; i++)
        {
            iso.At((.35f + .41f * i, 1.42f, 2.4f), () =>
                iso.Shape(Paths.Fluffy(Paths.Oval(0, 0, 12, 7), 6, .5f), Hex("4FA66A").Light(i % 3 * .1f), .8f));
        }

        for (var i = 0; i < 3; i++)
            iso.At((.72f + 1.28f * i, 1.42f, 2.28f), () => Stocking(iso, Wool[i], Wool[(i + 1) % 3]));
        iso.At((.7f, .9f, 2.44f), () => Scenery.Bird(iso, Red), scale: .9f);
        // The mantel's top is at 2.26 + .18 = 2.44. The candles end at 2.84 and 2.69, and their
        // flames start just above.
        iso.Drum(3.2f, .8f, .13f, 2.44f, .4f, Red);
        iso.Flame((3.2f, .8f, 2.86f));
        iso.Drum(3.5f, 1.1f, .11f, 2.44f, .25f, White);
        iso.Flame((3.5f, 1.1f, 2.72f), .8f);
        iso.At((2, 1.17f, 3.12f), () =>
        {
            iso.Line(Paths.Oval(0, 0, 16, 18), Hex("3E9560"), 9);
            iso.Line(Paths.Oval(0, 0, 16, 18), Hex("62BB7C"), 5);
            iso.At(0, 28, 0, .5f, () => Icons.Bow(iso, Red, 2));
        });
    })
    {
        Frames = Item.Loop(4, (iso, time) => Flames(iso, (2, 1.42f, .3f), .72f, time)),
    };

    /// <summary>With a rug in front of it.</summary>
    public static readonly Item Brick = new(4, 3, iso =>
    {
        var brick = Hex("E58F6C");
        iso.Plate(0, 0, 0, .05f, Paths.Petals(200, 190, 108, 20, .07f), White);
        iso.Drum(2, 1.9f, .98f, .05f, .04f, Mint);
        iso.Box(.6f, .1f, 2.8f, 1.1f, 0, 1.9f, brick, round: .04f);
        iso.OnLeft(.6f, 1.2f, 1.9f, 2.8f, () =>
        {
            Bricks(iso, 280, 190, brick);
            iso.Fill(Paths.Poly(30, 62, 190, 62, 70, 140, 40, 218, 70, 218, 190), Hex("FFE5CF"));
            // This is 16 units narrower on both sides than the shape before it, which stays
            // visible as a pale frame.
            iso.Fill(Paths.Poly(24, 78, 190, 78, 84, 140, 58, 202, 84, 202, 190), Hex("7D4658"));
        });
        iso.OnRight(3.4f, 1.2f, 1.9f, 1.1f, () => Bricks(iso, 110, 190, brick));
        iso.Box(.45f, 0, 3.1f, 1.3f, 1.9f, .16f, White, round: .05f);
        iso.Box(1.3f, .15f, 1.4f, .8f, 2.06f, 1.3f, brick, round: .04f);
        iso.OnLeft(1.3f, .95f, 3.36f, 1.4f, () => Bricks(iso, 140, 130, brick));
        iso.Box(1.2f, .08f, 1.6f, .94f, 3.36f, .14f, White, round: .04f);
        iso.Drum(.85f, .9f, .14f, 2.06f, .3f, Sky, taper: 1.2f);
        iso.At((.85f, .9f, 2.4f), () => Flowers.Blossom(iso, 0, -4, 9, Sun));
        iso.Bar((1.55f, 1.22f, .12f), (2.45f, 1.22f, .12f), .2f, DarkWood);
        iso.Shine((2, 1.25f, .5f), 80, Orange, .5f);
    })
    {
        Frames = Item.Loop(4, (iso, time) => Flames(iso, (2, 1.24f, .15f), .62f, time)),
        Seats = [new((2.4f, 2.25f, .1f), Pose.Sleep)],
    };

    public static readonly Item CampFire = new(2, 2, iso =>
    {
        iso.Shine((1, 1, 0), 85, Orange, .55f);
        // The ring is drawn in two parts by the same test in Stones, so each stone appears just
        // once: the far ones here, the near ones in Front.
        Stones(iso, inFront: false);
        iso.Bar((.45f, .8f, .12f), (1.55f, 1.2f, .2f), .2f, DarkWood);
        iso.Bar((.6f, 1.45f, .12f), (1.4f, .55f, .26f), .2f, DarkWood);
    })
    {
        Frames = Item.Loop(4, (iso, time) => Flames(iso, (1, 1, .17f), 1, time)),
        Front = iso => Stones(iso, inFront: true),
    };

    /// <summary>A fire that sways, 72 high; time runs from 0 to 1.</summary>
    private static void Flames(Iso iso, Point3 foot, float size, float time) => iso.At(foot, () =>
    {
        // The largest comes first, since the smaller ones are painted over it; the delays keep the
        // three from swaying in step.
        Flame(1, 0, Hex("FF7D4D"), Hex("FF9A3C"));
        Flame(.72f, .3f, Hex("FFB43C"), Hex("FFD34F"));
        Flame(.42f, .6f, Hex("FFF0A0"), Hex("FFFBE0"));

        void Flame(float share, float late, SKColor top, SKColor bottom)
        {
            // Time from 0 to 1 makes a whole turn, so the last shape joins the first. For the
            // outer flame the tip is at (2, -76) at time 0 and at (7, -72) at a quarter.
            var (sway, rise) = MathF.SinCos((time - late) * MathF.Tau);
            using var flame = Paths.Blob(
                0, 6, -20, 0, -24, -20, -12 + 2 * sway, -42 - 4 * rise, -10, -30, 2 + 5 * sway, -72 - 4 * rise,
                12, -40, 18 + 3 * sway, -48 + 5 * rise, 25, -20, 20, 0);
            iso.At(0, 0, 0, share, () => iso.Fill(flame, top, bottom));
        }
    }, scale: size);

    private static void Stones(Iso iso, bool inFront)
    {
        const int count = 11;
        for (var i = 0; i < count; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / count - 2.2f);
            // Larger x and y are nearer to the viewer, so sin + cos measures nearness. The
            // comparison with .4 is made before the ==; it puts stones 3 to 7 in front and the
            // other six behind.
            if (sin + cos >= .4f == inFront)
                iso.Ball(1 + .75f * cos, 1 + .75f * sin, .1f, .2f, Stone.Shade(i % 3 * .14f), squash: .8f);
        }
    }

    private static void Bricks(Pen pen, float width, float height, SKColor color)
    {
        for (var (row, y) = (0, 0f); y < height; row++, y += 21)
        {
            pen.Stroke(color.Light(.6f).Opacity(.7f), 3, 0, y, width, y);
            // Joints are 44 apart, and odd rows start at 44 instead of 22, half a brick on. The
            // last row is cut at the height: with 190 it starts at 189 and is 1 high.
            for (var x = 22f + row % 2 * 22; x < width; x += 44)
                pen.Stroke(color.Light(.6f).Opacity(.7f), 3, x, y, x, Math.Min(height, y + 21));
        }
    }

    private static void Stocking(Pen pen, SKColor color, SKColor patch)
    {
        pen.Shape(Paths.Poly(6, -8, 0, 8, 0, 8, 22, 21, 29, 17, 40, -8, 37), color, 1.2f);
        pen.Fill(Paths.Blob(12, 26, 20, 29, 17, 39, 10, 38), patch);
        pen.Shape(Paths.Rect(-11, -4, 22, 10, 5), White, 1.1f);
    }
}
