/*
 * Builds the ice-cream stand as items of 5 by 3 cells, one for each skin, and the snow for its
 * roof. Stand puts the floor, back wall and machine into the item's main drawing, and the counter,
 * awning and sign into its Front, so that helpers fit in between. Both parts, like the snow, are
 * painted from back to front, so the order of calls decides what hides what. The awning's measures
 * are shared with the snow by way of OnRoof, and OnRidge is drawn by both.
 */
using SkiaSharp;
using static Art.Tone;

namespace Art;

/// <summary>The ice-cream stand in its four skins. There are three places behind its counter.</summary>
public static class Stands
{
    /// <summary>
    /// Height of the awning's lower edge, in cells. Its ridge is .55 higher, and the posts,
    /// pennants and snow are placed from here too.
    /// </summary>
    private const float Roof = 5;

    /// <summary>Where its posts stand, seen along the counter.</summary>
    private static readonly float[] Posts = [.2f, 4.8f];

    /// <summary>
    /// The skins differ in the counter's paint, the awning, the ice cream on the sign and menu, and
    /// the picture on the counter's panels.
    /// </summary>
    public static readonly Item Green = Stand(Hex("3FC1A0"), Hex("1FAE8E"), SoftServe.Mint, Clover);
    public static readonly Item Blue = Stand(Hex("6DB7F2"), Hex("3F97E6"), SoftServe.Vanilla, Drop);
    public static readonly Item Pink = Stand(Hex("FF92AE"), Hex("F8647C"), SoftServe.Strawberry, Toppings.Berry);
    public static readonly Item Purple = Stand(Hex("B097EE"), Hex("8E6BDD"), SoftServe.Blueberry, Grapes);

    /// <summary>What lies on the roof when it snows: a thick ridge with three short overhangs.</summary>
    public static readonly Item Snow = new(5, 3, Flat: true, Draw: iso =>
    {
        (float Across, float Down)[] edge =
        [
            (1, .06f), (.985f, .15f), (.93f, .17f), (.87f, .16f), (.82f, .25f), (.76f, .29f), (.7f, .24f), (.65f, .16f), (.56f, .14f),
            (.49f, .16f), (.44f, .22f), (.38f, .22f), (.33f, .15f), (.27f, .15f), (.22f, .26f), (.15f, .31f), (.09f, .25f), (.05f, .16f), (0, .15f),
            (-.015f, .06f),
        ];
        // Goes from left to right, and the edge then comes back from right to left, so that
        // together they close one outline. The sixth point has across = .4925 and lies at about x
        // = 2.46, height 5.75.
        var ridge = Enumerable.Range(0, 11).Select(i => OnRoof(iso, i * .0985f, 0, .2f + .02f * MathF.Sin(i * 1.9f))).ToArray();
        using var lip = Blanket(height: 0);
        // Both shapes have the same ridge, but the white one's lower edge is .13 higher. The strip
        // of blue left below it looks like the thickness of the snow.
        using var snow = Blanket(height: .13f);
        iso.At(0, 4, 0, 1, () => iso.Soft(lip, Hex("4F6FA8").Opacity(.5f), 2.5f));
        // Before the fill, which covers the inner half of the line.
        iso.Line(lip, Hex("8FAEDD"), 1.6f);
        iso.Fill(lip, Hex("A9C6F2"));
        iso.Fill(snow, White, Hex("EEF5FF"));

        SKPath Blanket(float height) => Paths.Blob(
            [.. ridge.Concat(edge.Select(at => OnRoof(iso, at.Across, at.Down, height))).SelectMany(point => new[] { point.X, point.Y })]);

        // What stands on the ridge is drawn again before the snow, but for the sign's ice cream, which has the colour of the skin.
        iso.Inside(Paths.Rect(-400, iso.Point(2.5f, .3f, 6.2f).Y, 800, 400, 0), () => OnRidge(iso, SoftServe.Vanilla));
    });

    /// <summary>A point over the awning, from its left end to its right one and from the ridge down to the hem.</summary>
    private static SKPoint OnRoof(Iso iso, float across, float down, float height) =>
        iso.Point(-.1f + 5.2f * across, 2.6f * down, Roof + .55f * (1 - down) + .4f * down * (1 - down) + height);

    /// <summary>
    /// Only stores functions that hold on to the colours; nothing is painted until the item is
    /// drawn.
    /// </summary>
    private static Item Stand(SKColor paint, SKColor awning, SKColor cream, Action<Pen> sign) =>
        new(5, 3, iso =>
        {
            iso.Planks(0, 0, 5, 3, 0, .1f, Wood, count: 7);
            // The back posts end at Roof + .3, below the awning there, which later covers their
            // tops.
            foreach (var x in Posts)
                iso.Bar((x, .25f, 0), (x, .25f, Roof + .3f), .11f, Cream);
            Wall(iso, Hex("FFD98A"), cream);
            Machine(iso, awning);
        })
        {
            // Two beside each other, whose faces are clear of the posts, and one alone
            Seats = [new((.5f, .95f, .57f), Pose.Stand), new((2.2f, .95f, .57f), Pose.Stand), new((2.15f, .95f, .57f), Pose.Stand)],
            Front = iso =>
            {
                Counter(iso, paint, sign);
                // The front posts start at 1.25, just within the counter top, which ends at 1.29.
                // They have to follow the counter, or it would paint over their feet.
                foreach (var x in Posts)
                    iso.Bar((x, 2.55f, 1.25f), (x, 2.55f, Roof), .1f, Cream);
                Pennants(iso);
                // OnRoof repeats these corners: 5.2 wide, 2.6 deep, .55 high. Its term .4 * down *
                // (1 - down) is .1 half way down, which matches the sag. Change both together, or
                // the snow leaves the awning.
                iso.Cloth(
                    (-.1f, 0, Roof + .55f), (5.1f, 0, Roof + .55f), (5.1f, 2.6f, Roof), (-.1f, 2.6f, Roof),
                    sag: -.1f, stripes: 9, hem: .3f, awning, White);
                // After the awning, on which the sign and the bird stand.
                OnRidge(iso, cream);
                iso.Facing((.6f, 2.2f, Roof + .12f), () => iso.At(0, 0, 0, -1, 1, () => Scenery.Bird(iso, Sun)), scale: 1.15f);
            },
        };

    /// <summary>The sign and a bird.</summary>
    private static void OnRidge(Iso iso, SKColor cream)
    {
        iso.At((2.5f, .3f, 6.15f), () =>
        {
            // The skin's own flavour is the middle scoop, between two of vanilla.
            IceCream.Draw(iso, Cones.Waffle, [SoftServe.Vanilla, cream, SoftServe.Vanilla]);
            iso.At(10, -92, 0, 1.3f, () => Toppings.Cherry(iso));
        }, turn: 8, scale: .62f);
        iso.Facing((4.4f, .3f, Roof + .55f), () => Scenery.Bird(iso, Sky), scale: 1.25f);
    }

    private static void Counter(Iso iso, SKColor paint, Action<Pen> sign)
    {
        iso.Box(.1f, 1.3f, 4.8f, 1.4f, .1f, 1.05f, paint, round: .12f);
        // The front face, at y = 1.3 + 1.4. On it a cell is 100 units, so it is 480 wide.
        iso.OnLeft(.1f, 2.7f, 1.15f, 4.8f, () =>
        {
            for (var i = 0; i < 6; i++)
            {
                // Six panels of 60 with gaps of 16: the last ends at 460, which leaves 20 at both
                // ends. The picture's place, 50 + 76 * i and 54, is the panel's middle.
                iso.Rect(20 + 76 * i, 14, 60, 80, 12, i % 2 == 0 ? Cream : Coral);
                iso.At(50 + 76 * i, 54, 0, 1.5f, () =>
                {
                    if (i % 2 == 0)
                        sign(iso);
                    else
                        Toppings.Star(iso, Sun);
                });
            }
        });
        iso.Box(0, 1.2f, 5, 1.65f, 1.15f, .14f, Hex("F3C58C"), round: .1f);
        // Two tubs on either side; the space from about 1.53 to 3.35 stays free for the rack. They
        // stand at 1.29, the top of the counter: 1.15 + .14.
        foreach (var (x, cream) in new[]
        {
            (.55f, Tone.Rose), (1.22f, Choco.Light(.15f)),
            (3.66f, Sun), (4.33f, Lilac),
        })
        {
            iso.Drum(x, 2.2f, .27f, 1.29f, .3f, White, taper: 1.15f);
            iso.Ball(x, 2.2f, 1.72f, .3f, cream, squash: .85f);
            iso.Ball(x, 2.2f, 2.02f, .09f, Red);
        }
        Rack(iso);
        FlowerBox(iso);
    }

    /// <summary>Hangs on the end of the counter.</summary>
    private static void FlowerBox(Iso iso)
    {
        // Starts at x = 4.9, where the counter's body ends.
        iso.Box(4.9f, 1.45f, .28f, 1.1f, .35f, .35f, Clay, round: .04f);
        // From the back to the front, so that nearer flowers overlap those behind them.
        foreach (var (y, color) in new[] { (1.6f, Tone.Rose), (2, White), (2.4f, Sun) })
        {
            iso.Leaves(5.04f, y, .82f, .22f, Leaf);
            iso.At((5.08f, y, .92f), () => Flowers.Blossom(iso, 0, 0, 6.5f, color));
        }
    }

    /// <summary>Along the open side, where they hide no helper.</summary>
    private static void Pennants(Iso iso)
    {
        SKColor[] colors = [Coral, Sun, Sky, Tone.Rose];
        var (from, to) = (new Point3(4.8f, 2.55f, Roof - .6f), new Point3(4.8f, .25f, Roof - .3f));
        // The rope and the pennants need the same ends and sag, or the pennants would come off the
        // rope. A further colour adds a pennant.
        iso.Rope(from, to, sag: .25f, 2, Cream);
        iso.Hang(from, to, sag: .25f, colors.Length, i => iso.Shape(Paths.Poly(2, -9, 4, 9, -5, 1, 25), colors[i]));
    }

    /// <summary>The back wall with the menu.</summary>
    private static void Wall(Iso iso, SKColor paint, SKColor cream)
    {
        // The wall's top, on which the white rail lies. It is also where the face's units start,
        // counting downward.
        const float height = 2.35f;
        iso.Box(.2f, .2f, 4.6f, .12f, .1f, height - .1f, paint, round: .03f);
        iso.Box(.12f, .16f, 4.76f, .2f, height, .1f, White, round: .03f);
        iso.OnLeft(.2f, .32f, height, 4.6f, () =>
        {
            for (var x = 38; x < 460; x += 38)
                iso.Stroke(paint.Shade(.12f), 2.5f, x, 0, x, 226);
            // Covers 172 to 434, clear of the machine, which ends at x = 1.35, or 115 in these
            // units. The three cones are 81 apart around the board's middle, 303.
            iso.Panel(172, 18, 262, 112, 12, Hex("7E6A78"), line: 0);
            iso.Line(Paths.Rect(172, 18, 262, 112, 12), Wood, 9);
            foreach (var (x, cone, turn) in new (float, Action<Pen>, SKColor)[]
                { (222, Cones.Waffle, cream), (303, Cones.Wafer, SoftServe.Strawberry), (384, Cones.Cocoa, SoftServe.Vanilla) })
            {
                iso.At(x, 74, 0, .44f, () => IceCream.Draw(iso, cone, [turn, turn]));
            }
        });
    }

    /// <summary>A small version of the kitchen's smiling machine.</summary>
    private static void Machine(Iso iso, SKColor paint)
    {
        iso.Box(.4f, .38f, .95f, .75f, .1f, 2.3f, paint.Light(.35f), round: .1f, gloss: true);
        iso.Box(.34f, .32f, 1.07f, .87f, 2.4f, .26f, Cream, round: .16f);
        // The machine's front face, 95 units wide. Eyes and cheeks are mirrored around 47, nearly
        // its middle.
        iso.OnLeft(.4f, 1.13f, 2.4f, .95f, () =>
        {
            iso.Rect(12, 12, 71, 50, 12, Cream);
            foreach (var side in Paths.Sides)
            {
                iso.Oval(47 + side * 16, 33, 4.5f, 6, Ink);
                iso.Oval(47 + side * 25, 45, 6, 4, Tone.Rose.Opacity(.6f));
            }
            iso.Stroke(Ink, 3, 41, 41, 47, 46, 53, 41);
            iso.Rect(34, 74, 27, 16, 5, Steel);
        });
    }

    /// <summary>Cones in a rack, in the middle of the counter.</summary>
    private static void Rack(Iso iso)
    {
        iso.Box(1.95f, 1.95f, 1.2f, .34f, 1.29f, .2f, Coral, round: .08f);
        for (var i = 0; i < 3; i++)
            iso.At((2.15f + .4f * i, 2.12f, 1.9f), () => Cones.Waffle(iso), scale: .24f);
        // Drawn after the cones, so that it hides their tips and they seem to stick in the rack.
        iso.Box(1.95f, 2.2f, 1.2f, .1f, 1.29f, .2f, Coral.Light(.2f), round: .03f);
    }

    /// <summary>
    /// Like the other signs it is drawn around (0, 0) and has to be small: Counter enlarges it by
    /// 1.5 and puts it on a panel of 60 by 80.
    /// </summary>
    private static void Clover(Pen pen) => pen.At(0, 0, 0, .26f, () => Currency.Clover(pen));

    private static void Drop(Pen pen)
    {
        pen.Shape(Paths.Blob(0, -13, 8, 1, 6, 10, 0, 12, -6, 10, -8, 1), Sky, 1.2f);
        pen.Stroke(SKColors.White, 2, -4, 4, -2, 8);
    }

    private static void Grapes(Pen pen)
    {
        // The stalk comes first, so that the berries cover its lower end. They stand in rows of
        // three, two and one.
        pen.Stroke(Pine, 2.6f, 0, -8, 3, -14);
        foreach (var (x, y) in new[] { (-6f, -5f), (0, -6), (6, -5), (-3, 1), (3, 1), (0, 7) })
            pen.Shape(Paths.Oval(x, y, 4.2f, 4.2f), Hex("A68BE0"), .8f);
    }
}
