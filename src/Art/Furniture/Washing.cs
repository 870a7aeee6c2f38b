/*
 * Builds items around water and laundry as static Item values, with the seat in or on top of the
 * main vessel. Solids are stacked by written-out heights, so the parts and seat above a changed
 * part have to move with it. The pump and the fish tank add Frames, small drawings that depend on
 * a time value and repeat over the still base. Barrel, Seabed and Fish draw the parts these items
 * are put together from.
 */
using SkiaSharp;
using static Art.Tone;

namespace Art;

/// <summary>Tubs and baskets with a seat inside, and the fish tank.</summary>
public static class Washing
{
    public static readonly Item Laundry = new(2, 2, iso =>
    {
        var willow = Hex("E5B06F");
        iso.Drum(1, 1, .8f, 0, .85f, willow, taper: 1.12f);
        // The weave uses one radius, while the basket widens from .8 to .8 * 1.12, about .9. The
        // .86 lies between the two.
        Wicker.Around(iso, 1, 1, .86f, 0, .85f, willow);
        iso.Drum(1, 1, .94f, .82f, .1f, willow.Light(.3f));
        // There is no real hollow: a dark disc on the rim, ending at .92 like the rim itself,
        // stands for the opening, and the clothes are drawn over it.
        iso.Drum(1, 1, .76f, .9f, .02f, willow.Shade(.4f));
        iso.At((1, 1, .98f), () =>
        {
            iso.Shape(Paths.Fluffy(Paths.Oval(0, -8, 36, 19), 24, .4f), White, 1.2f);
            iso.Shape(Paths.Fluffy(Paths.Oval(20, -12, 17, 13), 15, .4f), Sky, 1.2f);
            iso.At(-16, -24, -14, .46f, () => Household.Shirt(iso, 0, 0, Sun));
            iso.At(10, -3, 74, .5f, () => Household.Sock(iso, 0, 0, Rose));
        });
        iso.At((.5f, 1.5f, 1.02f), () => Household.Sock(iso, 0, 0, Coral), turn: 8, scale: .5f);
    })
    { Seats = [new((1.5f, 1.5f, .92f), Pose.Lean)] };

    /// <summary>An enamel bowl under a can with a tap.</summary>
    public static readonly Item CampingSink = new(2, 2, iso =>
    {
        iso.Legs(.3f, .3f, 1.4f, 1.4f, .95f, .12f, DarkWood);
        iso.Planks(.25f, .25f, 1.5f, 1.5f, .3f, .07f, Wood, count: 4);
        iso.Planks(.12f, .12f, 1.76f, 1.76f, .92f, .12f, Wood, count: 5);
        iso.Drum(1.45f, .5f, .36f, 1.04f, 1.35f, Sky, gloss: true);
        iso.Drum(1.45f, .5f, .38f, 2.39f, .08f, White);
        iso.Ball(1.45f, .5f, 2.55f, .1f, Sun);
        // The tap runs out level from the can and then drops from 2.02 to 1.8. Its end at (.95,
        // .95) lies over the bowl, whose centre is (1, 1.2) and radius .6.
        iso.Bar((1.25f, .75f, 2.02f), (.95f, .95f, 2.02f), .13f, Sun);
        iso.Bar((.95f, .95f, 2.02f), (.95f, .95f, 1.8f), .13f, Sun);
        iso.At((1.1f, .85f, 2.02f), () => iso.KeepSnowOff(Paths.Rect(-18, -8, 36, 22, 6)));
        iso.Drum(1, 1.2f, .6f, 1.04f, .36f, White, taper: 1.12f, gloss: true);
        iso.Drum(1, 1.2f, .69f, 1.38f, .05f, Blue);
        // The water lies at the upper edge of the blue rim, 1.38 + .05 = 1.43, and the seat is
        // just above it at 1.44.
        iso.Water(Foot.Circle(1, 1.2f, .6f), 1.43f, .08f, White, Water);
        iso.OnLeft(.2f, 1.9f, 1, .7f, () =>
        {
            iso.Panel(6, 0, 52, 66, 5, Coral, 1.4f);
            iso.Rect(8, 44, 48, 8, 0, White);
        });
    })
    { Seats = [new((1.42f, 1.62f, 1.44f), Pose.Soak)] };

    /// <summary>Water from the ground into a wooden tub.</summary>
    public static readonly Item Pump = new(3, 3, iso =>
    {
        var iron = Hex("45A58C");
        iso.Drum(.85f, .85f, .7f, 0, .2f, Hex("E6D9D2"));
        iso.Drum(.85f, .85f, .3f, .2f, 1.5f, iron, gloss: true);
        // The head starts at 1.6, below the shaft's end at 1.7, so the two overlap and no seam
        // opens.
        iso.Drum(.85f, .85f, .4f, 1.6f, .5f, iron, taper: 1.1f, gloss: true);
        iso.Cone(.85f, .85f, .46f, 2.1f, .35f, iron.Light(.1f));
        iso.Ball(.85f, .85f, 2.5f, .12f, Sun);
        iso.Bar((.85f, .85f, 2.2f), (.2f, 1.9f, 2.5f), .1f, iron);
        iso.Bar((.2f, 1.9f, 2.5f), (.1f, 2, 1.7f), .1f, iron, bend: -.2f);
        iso.Ball(.1f, 2, 1.65f, .11f, Sun);
        iso.Bar((1.05f, 1.05f, 1.6f), (1.5f, 1.5f, 1.55f), .19f, iron);
        // Drawn last because the tub is nearer than the pump and has to cover its foot.
        Barrel(iso, 1.95f, 1.95f, .9f, .75f);
    })
    {
        // The stream stands still under the spout while a white drop slides down it: y is 6 at
        // time 0 and 18 at time .5. It stays within the stream, which ends at 34.
        Frames = Item.Loop(3, (iso, time) => iso.At((1.5f, 1.5f, 1.5f), () =>
        {
            iso.Stroke(Water.Light(.4f), 6, 0, 0, 1, 34);
            iso.Oval(0, 6 + 24 * time, 2, 5, SKColors.White);
        })),
        Seats = [new((2.5f, 2.5f, .76f), Pose.Lean)],
    };

    /// <summary>Cats watch it from above.</summary>
    public static readonly Item FishTank = new(3, 2, iso =>
    {
        // Cabinet, glass, lid and cushion meet at .6, 2.1 and 2.24, and the cushion ends at 2.46,
        // the seat's height.
        iso.Box(.1f, .2f, 2.8f, 1.6f, 0, .6f, Wood, round: .08f);
        iso.OnLeft(.1f, 1.8f, .6f, 2.8f, () =>
        {
            iso.Rect(10, 10, 126, 40, 6, Wood.Light(.35f));
            iso.Rect(144, 10, 126, 40, 6, Wood.Light(.35f));
            iso.Oval(124, 30, 5, 5, White);
            iso.Oval(156, 30, 5, 5, White);
        });
        iso.Box(.15f, .25f, 2.7f, 1.5f, .6f, 1.5f, Hex("8FE0F5"), round: .06f, gloss: true);
        // The two near sides get their own seabed, with widths of 100 drawing units per grid unit:
        // 2.7 becomes 270 and 1.5 becomes 150.
        iso.OnLeft(.15f, 1.75f, 2.1f, 2.7f, () => Seabed(iso, 270));
        iso.OnRight(2.85f, 1.75f, 2.1f, 1.5f, () => Seabed(iso, 150));
        iso.Box(.1f, .2f, 2.8f, 1.6f, 2.1f, .14f, White, round: .1f);
        iso.Cushion(.5f, .35f, 2, 1.3f, 2.24f, .22f, Coral);
    })
    {
        Frames = Item.Loop(4, (iso, time) => iso.OnLeft(.15f, 1.75f, 2.1f, 2.7f, () =>
        {
            // The sine is 0 at both ends of the loop, so the fish return without a jump. At time
            // .25 they stand at 80, 173 and 158, the middle one having moved the other way. The
            // bubble rises in a straight run from 100 to 20 and starts again.
            var sway = MathF.Sin(time * MathF.Tau);
            Fish(iso, 70 + 10 * sway, 52, Orange);
            Fish(iso, 185 - 12 * sway, 38, Rose);
            Fish(iso, 150 + 8 * sway, 88, Sun);
            iso.Oval(236, 100 - 80 * time, 4, 4, SKColors.White.Opacity(.8f));
        })),
        Seats = [Seat.Soft((1.65f, 1.2f, 2.46f), Pose.Sleep)],
    };

    /// <summary>A tub of staves between two hoops, full of water.</summary>
    internal static void Barrel(Iso iso, float x, float y, float radius, float height)
    {
        iso.Drum(x, y, radius, 0, height - .1f, Wood);
        // Dividing by the radius keeps the gap between staves equal in length on tubs of different
        // size: a radius of .9 gives about 14.4 degrees. The angles cover the side towards the
        // viewer, and the radius has to be positive.
        for (var angle = -42f; angle < 134; angle += 13 / radius)
            iso.Rope(Edge(angle, 0), Edge(angle, height - .12f), 0, 1.4f, DarkWood);
        foreach (var hoop in new[] { .2f, .68f })
        {
            // Thirteen points from -45 to 135 degrees trace a hoop at a share of the height. They
            // are then flattened into the x, y list that Stroke takes.
            var band = Enumerable.Range(0, 13).Select(i => Edge(i * 15 - 45, height * hoop));
            iso.Stroke(Sun.Shade(.1f), 5, [.. band.Select(iso.Point).SelectMany(point => new[] { point.X, point.Y })]);
        }
        // The rim starts at height - .1 and is wider than the tub by .05, so it hides the upper
        // ends of the staves.
        iso.Drum(x, y, radius + .05f, height - .1f, .1f, Wood.Light(.3f));
        iso.Water(Foot.Circle(x, y, radius * .86f), height, .12f, Wood, Water);

        Point3 Edge(float angle, float z)
        {
            // Angle 0 points along x and 90 along y. For a centre of (1.95, 1.95) and radius .9
            // that gives (2.85, 1.95) and (1.95, 2.85).
            var (sin, cos) = MathF.SinCos(angle * MathF.PI / 180);
            return (x + radius * cos, y + radius * sin, z);
        }
    }

    /// <summary>
    /// The clip keeps sand and weed 3 units inside the glass at the sides. At width 150 the last
    /// plant stands at 146, so its right part is cut off.
    /// </summary>
    private static void Seabed(Pen pen, float width) => pen.Inside(Paths.Rect(3, 0, width - 6, 149, 0), () =>
    {
        pen.Fill(Paths.Blob(0, 150, 0, 126, width * .3f, 116, width * .6f, 128, width, 118, width, 150), Sand);
        for (var x = 22f; x < width; x += 62)
        {
            pen.Stroke(Leaf, 7, x, 128, x - 8, 106, x + 6, 86, x, 62);
            pen.Stroke(Pine, 6, x + 12, 128, x + 20, 108, x + 10, 92);
        }
        pen.Stroke(SKColors.White.Opacity(.7f), 5, 6, 18, width - 6, 18);
    });

    private static void Fish(Pen pen, float x, float y, SKColor color) => pen.At(x, y, 0, 1, () =>
    {
        // The tail comes first so that the body covers its tip. The fish looks left, with x and y
        // at the middle of its body.
        pen.Fill(Paths.Poly(4, 10, 0, 32, -15, 32, 15), color.Shade(.15f));
        pen.Shape(Paths.Oval(0, 0, 21, 14), color);
        pen.Stroke(White, 5, 4, -9, 7, 0, 4, 9);
        pen.Oval(-11, -3, 3, 3.6f, Ink);
    });
}
