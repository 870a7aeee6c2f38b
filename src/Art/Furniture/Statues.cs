/*
 * Draws stone animals on plinths, a candy cane and a snowman. The animals are the usual coloured
 * figures, drawn into a separate layer, turned into stone by a colour matrix and then weathered.
 * The snowman's body and hat have their own methods, so they can be shown together or apart and
 * still fit. Upright pictures have their origin at the anchor point, with y downward.
 */
using SkiaSharp;
using static Art.Tone;

namespace Art;

/// <summary>Statues and other static figures.</summary>
public static class Statues
{
    private static readonly SKColor Marble = Hex("CFCBDD");
    private static readonly SKColor Sandstone = Hex("DDC5A6");
    /// <summary>
    /// The stone colours both plinth and figure. The emblem is painted directly on the plinth,
    /// outside the stone effect, so it keeps its own colour.
    /// </summary>
    public static readonly Item Dog = new(2, 2, iso => OnPlinth(iso, "Goldie", Pose.Sit, Sandstone, pen => Bone(pen, Coral)));
    public static readonly Item Cat = new(2, 2, iso => OnPlinth(iso, "Cheese", Pose.Beg, Marble, Fish));

    public static readonly Item CandyCane = new(2, 2, iso =>
    {
        iso.Prism(Foot.Circle(1, 1, .85f), 0, .22f, Firs.Snow, taper: .78f, soft: .3f);
        iso.Cast([(.9f, .9f, 0), (1.1f, 1.1f, 0), (1, 1, 3), (1.7f, .3f, 2.8f)]);
        iso.Facing((1, 1, .15f), () =>
        {
            const float thick = 25;
            using var hook = Paths.Curve(false, -18, 0, -18, -60, -18, -108, -8, -137, 16, -147, 38, -134, 44, -108);
            // A line wider by 2.4 underneath leaves an outline of 1.2 on both sides.
            iso.Line(hook, White.Line(), thick + 2.4f);
            iso.Line(hook, White, thick);
            using var measure = new SKPathMeasure(hook);
            // Steps along the curve itself, so that the stripes stay evenly spaced in the bend
            // too.
            for (var at = 10f; at < measure.Length; at += 25)
            {
                measure.GetPositionAndTangent(at, out var middle, out var along);
                // The tangent gives the angle of the stripe in degrees. On the straight part the
                // path runs up, with a tangent of (0, -1), which gives -90.
                var turn = MathF.Atan2(along.Y, along.X) * 180 / MathF.PI;
                // Scaled by half the thickness, so y from -1 to 1 reaches across the cane. The
                // stripe is one unit or 12.5 long, half of the step of 25, which makes red and
                // white equally wide.
                iso.At(middle.X, middle.Y, turn, thick / 2, () =>
                    iso.Fill(Paths.Poly(0, -.2f, -1, .8f, -1, .2f, 1, -.8f, 1), Red.Light(.1f), Red.Shade(.1f)));
            }
            iso.At(-5, 0, 0, 1, () => iso.Line(hook, SKColors.White.Opacity(.35f), 4));
            iso.At(-18, -36, 0, 1, () => Icons.Bow(iso, Hex("4FB27A"), 2));
        });
        iso.Ball(1.6f, 1.35f, .2f, .2f, Red);
        iso.Ball(1.3f, 1.65f, .16f, .15f, Sun);
    });

    public static readonly Item Snowman = new(2, 2, iso =>
    {
        DrawBareSnowman(iso);
        DrawSnowmansHat(iso);
    });

    public static readonly Item BareSnowman = new(2, 2, DrawBareSnowman);

    /// <summary>Where it is on the head of a snowman.</summary>
    public static readonly Item SnowmansHat = new(2, 2, DrawSnowmansHat);

    private static void DrawBareSnowman(Iso iso)
    {
        iso.Prism(Foot.Circle(1, 1, .92f), 0, .12f, Firs.Snow, taper: .85f, soft: .3f);
        // The balls overlap so the figure holds together: this one reaches 1.34, the next starts
        // at 1.08, and the head starts at 2.01, below the middle ball's top at 2.16.
        iso.Ball(1, 1, .62f, .72f, Firs.Snow);
        iso.Ball(1, 1, 1.62f, .54f, Firs.Snow);
        iso.At((1, 1, 1.35f), () =>
        {
            foreach (var side in Paths.Sides)
            {
                iso.Stroke(DarkWood, 3.4f, 26 * side, 4, 50 * side, -12);
                iso.Stroke(DarkWood, 2.6f, 42 * side, -7, 52 * side, -2);
            }
        });
        iso.Ball(1, 1, 2.45f, .44f, Firs.Snow);
        iso.Facing((1, 1, 2.45f), () =>
        {
            foreach (var side in Paths.Sides)
            {
                // Subtracting 4 moves the face off centre, with eyes at -13 and 5. The mouth is
                // centred on -4 as well, and the nose points left, so he looks that way.
                iso.Oval(9 * side - 4, -2, 2.6f, 3.3f, Night);
                iso.Oval(15 * side - 4, 6, 4.4f, 2.8f, Rose.Opacity(.6f));
            }
            iso.Shape(Paths.Poly(2, -4, 0, -25, 7, -4, 7), Orange, 1);
            iso.Stroke(Night, 1.7f, -9, 11, -4, 13.5f, 1, 11);
            iso.Shape(Paths.Blob(-25, 18, 0, 24, 24, 16, 25, 25, 0, 33, -26, 27), Red, 1.2f);
            iso.Shape(Paths.Poly(3, 9, 27, 20, 24, 25, 55, 13, 57), Red, 1.2f);
            iso.Stroke(Cream, 3, 12, 47, 23, 45);
            // The buttons belong to the body but are placed from the centre of the head, since y
            // grows downward.
            iso.Oval(-2, 48, 3, 3, Night);
            iso.Oval(-2, 62, 3, 3, Night);
        });
    }

    /// <summary>
    /// Uses the same anchor as the head, (1, 1, 2.45), so the hat drawn alone still fits the bare
    /// snowman. Change both together.
    /// </summary>
    private static void DrawSnowmansHat(Iso iso) => iso.Facing((1, 1, 2.45f), () => iso.At(4, -17, 10, 1, () =>
    {
        iso.Shape(Paths.Poly(4, -17, 0, -15, -27, 15, -27, 17, 0), Hex("6C5AA8"), 1.2f);
        iso.Rect(-16.5f, -9, 33, 7, 1, Sun);
        iso.Shape(Paths.Oval(0, 1, 27, 6), Hex("6C5AA8"), 1.2f);
    }));

    internal static void Bone(Pen pen, SKColor color)
    {
        pen.Stroke(color, 13, -22, 0, 22, 0);
        foreach (var side in Paths.Sides)
        {
            pen.Oval(26 * side, -6, 8, 7.5f, color);
            pen.Oval(26 * side, 6, 8, 7.5f, color);
        }
    }

    /// <summary>Everything that is drawn takes the colour of a stone, with its shaded side, its grain and some moss.</summary>
    private static void Carved(Pen pen, SKColor stone, Action draw)
    {
        // Brightness is .4 * red + .16 * green, and the offset places it around the stone's
        // colour. White gives .56 - .53, slightly above the stone, and black falls .53 below it.
        // Blue gets .03 more, for a cooler tone, and alpha is unchanged.
        const float red = .4f, green = .16f, blue = 0;
        const float dark = .53f;
        using var carved = SKColorFilter.CreateColorMatrix(
        [
            red, green, blue, 0, stone.Red / 255f - dark,
            red, green, blue, 0, stone.Green / 255f - dark,
            red, green, blue, 0, stone.Blue / 255f - dark + .03f,
            0, 0, 0, 1, 0,
        ]);
        using var paint = new SKPaint { ColorFilter = carved };
        using var weathered = new SKPaint { BlendMode = SKBlendMode.SrcATop };
        var bounds = new SKRect(-90, -170, 90, 20);
        // The outer layer holds the figure alone. Without it, the weathering would also land on
        // whatever is already on the canvas.
        pen.Canvas.SaveLayer(bounds, null);
        // The colour matrix takes effect when this layer is restored, on the finished figure. The
        // draw action must restore whatever it saves, or the Restore below would close the wrong
        // layer.
        pen.Canvas.SaveLayer(bounds, paint);
        draw();
        pen.Canvas.Restore();
        // SrcATop keeps the weathering only where the figure has paint, so Weather may draw beyond
        // its outline. The two calls of Restore then close this layer and the outer one.
        pen.Canvas.SaveLayer(bounds, weathered);
        Weather(new Brush(pen.Canvas), stone);
        pen.Canvas.Restore();
        pen.Canvas.Restore();
    }

    private static void Weather(Brush brush, SKColor stone)
    {
        // The shading runs across the figure, from a thin tint of the stone to a darker and denser
        // one. Grain, a crack and moss near the feet follow on top.
        brush.Blend(Paths.Rect(-70, -170, 140, 190, 0), isAcross: true, stone.Opacity(.3f), stone.Opacity(.25f), stone.Shade(1.5f).Opacity(.6f));
        brush.Wash(-20, -108, 30, 20, White, .7f);
        brush.Scatter(0, -65, 62, 75, 90, (x, y) =>
            brush.Oval(x, y, brush.Between(1, 2), 1.2f, brush.OneOf(stone.Shade(1.2f), White).Opacity(.5f)));
        brush.Stroke(stone.Shade(1.4f), 1.6f, 22, -122, 17, -110, 23, -103, 19, -95);
        brush.Scatter(22, -3, 24, 6, 14, (x, y) => brush.Oval(x, y, 4, 2.4f, stone.Mix(Hex("7F9A6E"), brush.Between(.4f, .7f)).Opacity(.8f)));
    }

    /// <summary>A figure on a plinth with an emblem.</summary>
    private static void OnPlinth(Iso iso, string breed, Pose pose, SKColor stone, Action<Pen> emblem)
    {
        iso.Box(.15f, .15f, 1.7f, 1.7f, 0, .2f, stone, round: .06f);
        iso.Box(.3f, .3f, 1.4f, 1.4f, .2f, .6f, stone, round: .05f);
        // The face is 140 by 60 units, so (70, 31) is close to its middle. The emblem is repeated
        // on the other visible side.
        iso.OnLeft(.3f, 1.7f, .8f, 1.4f, () => iso.At(70, 31, 0, 1, () => emblem(iso)));
        iso.OnRight(1.7f, 1.7f, .8f, 1.4f, () => iso.At(70, 31, 0, 1, () => emblem(iso)));
        iso.Box(.2f, .2f, 1.6f, 1.6f, .8f, .14f, stone, round: .06f);
        iso.Cast(Foot.Circle(1, 1, .5f).At(2.4f));
        // The figure stands at .94, where the upper slab ends (.8 + .14). The breed must be a name
        // that Breeds.Get knows.
        iso.Facing((1.1f, 1.1f, .94f), () =>
        {
            iso.KeepSnowOff(Paths.Oval(0, -98, 38, 34));
            Carved(iso, stone, () => new Animal(Breeds.Get(breed), pose).Draw(iso));
        }, scale: .86f);
    }

    private static void Fish(Pen pen)
    {
        pen.Fill(Paths.Blob(-28, 0, -10, -12, 14, -5, 20, 0, 14, 5, -10, 12), Sun);
        pen.Fill(Paths.Poly(3, 15, 0, 34, -13, 29, 0, 34, 13), Sun);
        pen.Oval(-16, -2, 2.6f, 2.6f, White);
    }
}
