/*
 * Builds garlands six tiles long as static items. Left, Right and Sag describe one curve, and
 * rope, hanging pieces and glow must all use the same values to stay together. Hang calls its
 * delegate once per piece with the origin on the rope, so Bulb, Bell and the flags draw downwards
 * from 0. Rope comes before the pieces that cover it.
 */
using SkiaSharp;
using static Art.Tone;

namespace Art;

/// <summary>Garlands strung between two poles.</summary>
public static class Garlands
{
    /// <summary>
    /// The drop at the middle of the rope: from 2.85 it hangs down to 2.43.
    /// </summary>
    private const float Sag = .42f;

    private static readonly SKColor[] Bright = [Sun, Coral, Mint, Sky, Rose];
    private static readonly Point3 Left = (.3f, .5f, 2.85f);
    private static readonly Point3 Right = (5.7f, .5f, 2.85f);

    public static readonly Item Lights = new(6, 1, iso =>
    {
        Poles(iso, Wood, Cream);
        iso.Rope(Left, Right, Sag, 2, Night);
        // Hang counts from 0 and the glow loop below from 1; the + 1 gives bulb and glow the same
        // colour.
        iso.Hang(Left, Right, Sag, 8, i => Bulb(iso, Bright[(i + 1) % Bright.Length]));
        for (var i = 1; i < 9; i++)
        {
            var share = i / 9f;
            // The parabola 4 * share * (1 - share) is 0 at the poles and 1 in the middle. For i =
            // 1 it is about .395, which puts the glow at a height of about 2.68. The 5.4 is
            // Right.X - Left.X and has to change with them.
            var bulb = iso.Point(Left.X + 5.4f * share, .5f, Left.Z - Sag * 4 * share * (1 - share));
            iso.Shine(bulb.X, bulb.Y + 8, 24, Bright[i % Bright.Length], .7f);
        }
    })
    {
        Frames = Item.Loop(2, (iso, time) => iso.Hang(Left, Right, Sag, 8, i =>
        {
            // While time is below .5 the even bulbs sparkle, from .5 to just below 1 the odd ones.
            if (i % 2 == (int)(time * 2))
                iso.At(0, 8, 0, 1, () => iso.Sparkle(8));
        })),
    };

    /// <summary>Flags in two rows.</summary>
    public static readonly Item Party = new(6, 1, iso =>
    {
        Poles(iso, White, Coral);
        // The lower row starts at colour 2 and the upper at 0, so flags above each other differ.
        Flags((.3f, .5f, 2.2f), (5.7f, .5f, 2.2f), 2);
        Flags(Left, Right, 0);

        void Flags(Point3 from, Point3 to, int first)
        {
            iso.Rope(from, to, Sag, 2.4f, Cream.Shade(.2f));
            iso.Hang(from, to, Sag, 9, i =>
            {
                var color = Bright[(i + first) % Bright.Length];
                iso.At(0, 0, 24, 1, () =>
                {
                    // Starts 2 units below the upper edge of the cloth, which leaves that strip
                    // out of the area kept free of snow.
                    iso.KeepSnowOff(Paths.Poly(2, -10, 0, 10, 0, -5, 25));
                    iso.Shape(Paths.Poly(2, -10, -2, 10, -2, -5, 25), color, 1);
                    iso.Oval(-1, 7, 3, 3, White.Opacity(.9f));
                });
            });
        }
    });

    /// <summary>Needles, bows and bells between two sticks of candy.</summary>
    public static readonly Item Christmas = new(6, 1, iso =>
    {
        // These must equal Left.X and Right.X, or the rope ends beside the candy.
        foreach (var x in new[] { .3f, 5.7f })
        {
            iso.Prism(Foot.Circle(x, .5f, .32f), 0, .18f, Firs.Snow, taper: .75f, soft: .3f);
            Lamps.Striped(iso, (x, .5f, .1f), (x, .5f, 2.9f), .18f);
        }
        iso.Rope(Left, Right, Sag, 17, Hex("3E9560"));
        iso.Hang(Left, Right, Sag, 32, i => iso.Shape(
            Paths.Fluffy(Paths.Oval(0, i % 2 * 3 - 1, 9, 8), 6, .5f), Hex("57AE6E").Light(i % 3 * .12f), .6f));
        iso.Hang(Left, Right, Sag, 7, i =>
        {
            // Seven pieces make bows of 0, 2, 4 and 6 and bells of 1, 3 and 5, with a bow at
            // either end.
            if (i % 2 == 0)
                iso.At(0, 15, 0, .52f, () => Icons.Bow(iso, Red, 2));
            else
                Bell(iso);
        });
        // The stars come last, to cover the ends of the thick rope.
        foreach (var end in new[] { Left, Right })
        {
            iso.At(end, () =>
            {
                iso.KeepSnowOff(Paths.Oval(0, 0, 13, 13));
                iso.Shape(Paths.Star(14, .5f), Sun, 1.2f);
            });
        }
    });

    /// <summary>
    /// Takes its places from Left and Right, so the poles follow the rope. Each bar ends at 2.9,
    /// just above the rope's end, inside the knob.
    /// </summary>
    private static void Poles(Iso iso, SKColor pole, SKColor knob)
    {
        foreach (var x in new[] { Left.X, Right.X })
        {
            iso.Drum(x, .5f, .24f, 0, .2f, pole.Shade(.3f));
            iso.Bar((x, .5f, .15f), (x, .5f, 2.9f), .09f, pole);
            iso.Ball(x, .5f, 2.95f, .12f, knob);
        }
    }

    private static void Bulb(Pen pen, SKColor color)
    {
        pen.Shape(Paths.Oval(0, 8, 6.2f, 7.8f), color.Light(.35f));
        pen.Rect(-3, -2, 6, 5, 1.5f, Night);
        pen.Oval(-2, 6, 1.8f, 2.4f, SKColors.White);
    }

    private static void Bell(Pen pen)
    {
        // The clapper comes first; the bell's body then covers all but its lowest 2 units.
        pen.Oval(0, 24, 3, 3, DarkWood);
        pen.Shape(Paths.Blob(0, 4, 7, 9, 9, 20, 12, 23, 0, 25, -12, 23, -9, 20, -7, 9), Sun, 1);
        pen.Stroke(SKColors.White.Opacity(.8f), 2, -4, 18, -3, 10);
    }
}
