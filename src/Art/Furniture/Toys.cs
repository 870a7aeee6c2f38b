/*
 * Builds toys as static Item values, made of a footprint, a base drawing, seats and, for some, a
 * Front drawing for parts that belong before the guest. Shapes paint over one another, so drawing
 * runs roughly from far (small x and y) and low to near and high. The mouse and the camera each
 * exist in two states: a private builder takes a flag and returns one item, so both states share
 * their geometry and differ where the flag is tested.
 */
using SkiaSharp;
using static Art.Tone;

namespace Art;

/// <summary>Toys, some of which change their look while in use.</summary>
public static class Toys
{
    /// <summary>
    /// Shared by the inside, the front and the seat of Box. Static fields are set in textual order
    /// and Box calls SeatAt during its own setup, so this field has to stay above it.
    /// </summary>
    private static readonly OpenBox Carton = new(.1f, .1f, 1.8f, 1.8f, .95f, Hex("DDAA72"));

    /// <summary>An open cardboard box.</summary>
    public static readonly Item Box = new(2, 2, iso =>
    {
        // The two far flaps hinge on the rim at height .95 and lean outward and up to 1.5. They
        // come before the inside, and the near flaps wait for Front.
        iso.Face(Hex("E9BC86"), (.1f, .1f, .95f), (1.9f, .1f, .95f), (1.85f, -.25f, 1.5f), (.15f, -.25f, 1.5f));
        iso.Face(Hex("E9BC86"), (.1f, .1f, .95f), (.1f, 1.9f, .95f), (-.25f, 1.85f, 1.5f), (-.25f, .15f, 1.5f));
        Carton.DrawInside(iso, Hex("A9764F"), below: .7f);
    })
    {
        Seats = [Carton.SeatAt(1.05f, 1.05f)],
        Front = iso =>
        {
            Carton.DrawFront(iso, () =>
            {
                // The tape spans 78 to 102, centred on 90, the middle of a side 1.8 wide at 100
                // drawing units per grid unit.
                iso.Rect(78, 0, 24, 95, 0, Hex("F3D9AE").Opacity(.8f));
                iso.At(42, 58, 0, .42f, () => Motifs.Paw(iso, DarkWood.Opacity(.75f)));
            }, () =>
            {
                foreach (var x in new[] { 105, 140 })
                {
                    iso.Stroke(DarkWood.Opacity(.75f), 6, x, 74, x, 40);
                    iso.Fill(Paths.Poly(2, x - 12, 44, x, 25, x + 12, 44), DarkWood.Opacity(.75f));
                }
            });
            // The near flaps start on the box's far corner plus its size (.1 + 1.8 = 1.9) and hang
            // down to .62, over the top of the printed sides. Moving or resizing Carton means
            // moving these numbers too.
            iso.Face(Hex("F0C794"), (.1f, 1.9f, .95f), (1.9f, 1.9f, .95f), (1.82f, 2.2f, .62f), (.18f, 2.2f, .62f));
            iso.Face(Hex("E9BC86"), (1.9f, .1f, .95f), (1.9f, 1.9f, .95f), (2.2f, 1.82f, .62f), (2.2f, .18f, .62f));
        },
    };

    /// <summary>A mouse with a key in its back.</summary>
    public static readonly Item Mouse = WindUpMouse(running: false);

    public static readonly Item MouseRunning = WindUpMouse(running: true);

    /// <summary>Rope poles, a house and a top platform.</summary>
    public static readonly Item CatTower = new(3, 3, iso =>
    {
        var plush = Hex("F6B7C4");
        iso.Box(.1f, .1f, 2.8f, 2.8f, 0, .18f, plush, round: .3f);
        // This pole ends at .18 + 2.9 = 3.08, inside the platform that fills 3 to 3.16, so no gap
        // shows beneath it.
        Pole(iso, 2.3f, .7f, .18f, 2.9f);
        Pole(iso, .6f, .6f, .18f, 1.8f);
        iso.Box(.3f, 1.15f, 1.55f, 1.5f, .18f, 1.25f, Cream, round: .15f);
        // The drawing starts at the top left corner of the house's near side: y is 1.15 + 1.5, the
        // height .18 + 1.25 and the width that of the house. The door at 78 is therefore about the
        // middle of 155 units.
        iso.OnLeft(.3f, 2.65f, 1.43f, 1.55f, () =>
        {
            iso.Shape(Paths.Oval(78, 66, 45, 44), plush.Shade(.2f), 1.4f);
            iso.Fill(Paths.Oval(78, 68, 37, 37), Hex("6F4A58"), Hex("9A6A70"));
            foreach (var x in new[] { 66, 90 })
                iso.Oval(x, 66, 5, 7, Sun);
        });
        iso.Prism(Foot.Rect(.2f, 1.05f, 1.75f, 1.7f, .2f), 1.4f, .2f, plush, soft: .25f);
        iso.Prism(Foot.Circle(2.15f, .85f, .8f), 3, .16f, plush, soft: .2f);
        iso.Rope((2.45f, 1.45f, 3), (2.45f, 1.45f, 2.1f), 0, 1.8f, Cream.Shade(.3f));
        iso.At((2.45f, 1.45f, 2), () => iso.Shape(Paths.Fluffy(Paths.Oval(0, 0, 8, 8), 6, .4f), Mint, 1));
    })
    {
        // Seat heights follow the platforms: the upper one ends at 3 + .16 and the lower one at
        // 1.4 + .2.
        Seats = [Seat.Soft((2.15f, .85f, 3.15f)), Seat.Soft((1.1f, 1.9f, 1.6f), Pose.Curl)],
    };

    public static readonly Item Camera = PhotoStage(flash: false);

    public static readonly Item CameraFlashing = PhotoStage(flash: true);

    /// <summary>
    /// Running shifts the mouse, adds dust and speed lines and makes the guest stand. The board and
    /// the mouse's body are the same in both states.
    /// </summary>
    private static Item WindUpMouse(bool running) => new(3, 2, iso =>
    {
        iso.Prism(Foot.Rect(.1f, .1f, 2.8f, 1.8f, .45f), 0, .16f, Hex("FFDC62"));
        iso.OnTop(.1f, .1f, .16f, 2.8f, () =>
        {
            for (var i = 0; i < 9; i++)
            {
                // The remainders scatter the holes without random numbers, so both states get the
                // same board. For i = 3 the hole lies at 38 + 282 % 216 = 104 and 32 + 141 % 126 =
                // 47, with size 9 + 15 % 11 = 13.
                var hole = new SKPoint(38 + i * 94 % 216, 32 + i * 47 % 126);
                var size = 9 + i * 5 % 11;
                iso.Oval(hole.X, hole.Y, size, size, Hex("E9AE3C"));
                iso.Oval(hole.X + 2, hole.Y + 2, size - 3, size - 3, Hex("F6C550"));
            }
        });
        // Both positions add up to 2.2, so the running mouse moves sideways on the screen and
        // comes no nearer to the viewer.
        var (x, y) = running ? (.75f, 1.45f) : (.95f, 1.25f);
        iso.Cast(Foot.Circle(x, y, .4f).At(0));
        iso.Facing((x, y, .18f), () =>
        {
            iso.KeepSnowOff(Paths.Oval(-8, -18, 30, 20));
            iso.KeepSnowOff(Paths.Oval(15, -36, 14, 11));
            iso.Stroke(Rose, 3.4f, 22, -5, 38, -2, 44, -14, 56, -10);
            iso.Shape(Paths.Blob(-34, -4, -20, -21, 2, -30, 22, -19, 26, -3, 0, 2), Hex("B9C4E8"), 1.3f);
            foreach (var (ear, top) in new[] { (-4f, -27f), (-17, -24) })
            {
                iso.Shape(Paths.Oval(ear, top, 8.5f, 8.5f), Hex("B9C4E8"), 1.2f);
                iso.Oval(ear - 1, top + 1, 5, 5, Pink);
            }
            iso.Oval(-22, -12, 2.3f, 2.9f, Night);
            iso.Shape(Paths.Oval(-34, -5, 3.4f, 3), Rose, .8f);
            iso.Stroke(Sun.Shade(.3f), 3, 11, -25, 15, -34);
            foreach (var side in Paths.Sides)
                iso.Line(Paths.Oval(16 + 6 * side, -39, 5, 4.5f), Sun.Shade(.15f), 3);
            // Leaves just this callback. What follows is drawn for the running mouse alone: dust
            // behind the tail on the right and speed lines before the nose on the left.
            if (!running)
                return;
            foreach (var (puff, radius) in new[] { (38f, 7f), (50, 5), (60, 3.4f) })
                iso.Shape(Paths.Oval(puff, 2, radius, radius * .8f), White, .7f, .5f);
            iso.Stroke(Cream.Shade(.2f), 2.2f, -46, -26, -40, -32);
            iso.Stroke(Cream.Shade(.2f), 2.2f, -50, -14, -43, -16);
        }, scale: 1.25f);
    })
    {
        Seats = [new((2, .85f, .17f), running ? Pose.Stand : Pose.Sit)],
    };

    /// <summary>A stage before a painted sky.</summary>
    private static Item PhotoStage(bool flash) => new(3, 3, iso =>
    {
        iso.Bar((.85f, .12f, 0), (.85f, .12f, 3.3f), .09f, Wood);
        iso.Bar((2.9f, .12f, 0), (2.9f, .12f, 3.3f), .09f, Wood);
        iso.Bar((.75f, .12f, 3.25f), (3, .12f, 3.25f), .12f, Wood);
        // The cloth hangs from height 3.2, just under the crossbar, and its 300 units end .2 above
        // the ground. Its 192 units match the width of 1.92.
        iso.OnLeft(.92f, .16f, 3.2f, 1.92f, () =>
        {
            // The path serves as both the filled cloth and the clip for the rainbow and clouds,
            // and is disposed when this callback ends.
            using var cloth = Paths.Rect(0, 0, 192, 300, 4);
            iso.Fill(cloth, Hex("9ED8F5"), Hex("FFD9E4"));
            iso.Inside(cloth, () =>
            {
                // The radii shrink by 13 per colour while the line is 14 wide, so neighbouring
                // bands overlap by 1 and leave no gap.
                foreach (var (i, color) in new[] { Coral, Sun, Mint, Lilac }.Index())
                    iso.Line(Paths.Oval(96, 190, 112 - 13 * i, 120 - 13 * i), color.Light(.25f), 14);
                foreach (var (x, y, size) in new[] { (20f, 190f, 1f), (168, 196, 1.1f), (60, 42, .55f), (150, 30, .5f) })
                    iso.Fill(Paths.Fluffy(Paths.Oval(x, y, 34 * size, 16 * size), 22 * size, .45f), White);
            });
        });
        iso.Drum(1.9f, 1.1f, .75f, 0, .45f, Coral, taper: .95f);
        iso.Drum(1.9f, 1.1f, .7f, .45f, .05f, White);
    })
    {
        // The seat height is the drum's .45 plus the .05 of its white top.
        Seats = [new((1.9f, 1.1f, .5f), Pose.Beg)],
        Front = iso =>
        {
            // The three tripod legs share one upper end under the camera and spread to feet on the
            // ground. The camera stands nearer than the seat, so it belongs in Front.
            foreach (var (x, y) in new[] { (.45f, 2.1f), (1.35f, 2.2f), (.8f, 2.85f) })
                iso.Bar((.85f, 2.35f, 1.25f), (x, y, 0), .08f, Wood);
            iso.Facing((.85f, 2.35f, 1.22f), () =>
            {
                iso.Panel(-22, -36, 48, 36, 7, Hex("6FB7A8"), 1.4f);
                iso.Rect(-20, -20, 44, 7, 0, Cream);
                iso.Panel(4, -44, 16, 10, 3, Cream, 1.2f);
                iso.Shape(Paths.Oval(-9, -16, 14, 15), Steel, 1.3f);
                iso.Fill(Paths.Oval(-11, -16, 9.5f, 10.5f), Hex("7A8FD0"), Hex("4E4A7C"));
                iso.Oval(-14, -21, 3, 3, White);
                iso.Panel(-18, -52, 18, 16, 4, flash ? White : Steel, 1.2f);
            }, scale: 1.3f);
            if (!flash)
                return;
            // The point is converted to drawing coordinates once, so that the glow and the star
            // share a centre. Both come last and lie over the camera.
            var light = iso.Point(.7f, 2.5f, 2.47f);
            iso.Shine(light.X, light.Y, 85, SKColors.White, .95f);
            iso.At(light.X, light.Y, 0, 1, () =>
            {
                iso.KeepSnowOff(Paths.Oval(0, 0, 30, 30));
                iso.Shape(Paths.Star(30, .36f, points: 8), Hex("FFF6C9"));
            });
        },
    };

    private static void Pole(Iso iso, float x, float y, float z, float height)
    {
        iso.Drum(x, y, .2f, z, height, Hex("EBCB98"));
        var foot = iso.Point(x, y, z);
        // Rope rings climb in steps of 6 from the foot. The strict bound keeps the last one below
        // the top, and a pole no taller than 6 drawing units gets none.
        for (var ring = 6f; ring < height * Grid.Unit; ring += 6)
            iso.At(foot.X, foot.Y - ring, 0, 1, () => iso.Stroke(DarkWood.Opacity(.4f), 1.4f, -11, 2, 0, 8, 11, 2));
    }
}
