/*
 * Makes the Cutouts that scenes place as moving details, each drawn around (0, 0), the point it
 * turns about. Those with a single look are fields; the others come from methods that work their
 * colours into the name, since names have to be unique. Grass, Bough and Fern ask the brush for
 * the season while they are drawn and take another form in winter. Spread turns a cutout into
 * several details: x advances in even steps, while y and the phase jump by a fraction and wrap
 * round, which looks irregular but is the same each time.
 */
using SkiaSharp;
using static Art.Tone;

namespace Art;

/// <summary>Small moving things that several places share.</summary>
public static class Cutouts
{
    /// <summary>Of a snowman's brim over his foot.</summary>
    public const float HatHeight = 135;

    public static readonly Cutout Glint = new("Glint", new(-20, -20, 20, 20), brush =>
    {
        brush.Glow(0, 0, 14, White, .6f);
        brush.Sparkle(15);
    });

    public static readonly Cutout Ripple = new("Ripple", new(-64, -26, 64, 26), brush =>
    {
        brush.Ripple(0, 0, 60, .9f);
        brush.Ripple(0, 0, 38, .6f);
    })
    {
        HidesInSnow = true,
    };

    public static readonly Cutout Steam = new("Steam", new(-12, -34, 12, 4), brush =>
        brush.Soft(Brush.Tapered(2, 6, 0, 0, -4, -9, 4, -18, -1, -28), White, 1));

    public static readonly Cutout Cloud = new("Cloud", new(-100, -92, 100, 10), brush =>
        brush.Cloud(0, 0, 180, 1));

    public static readonly Cutout Birds = new("Birds", new(-50, -34, 50, 24), brush =>
    {
        foreach (var (x, y, size) in new[] { (-30f, 8f, 1f), (4, -16, .8f), (30, 4, .65f) })
        {
            brush.At(x, y, -8, size, () =>
            {
                // Both wings start at (0, 3) and thin out from 4.5 to 1 at the tip; the right one
                // is a little longer in its rise, so the bird looks less stiff.
                brush.Fill(Brush.Tapered(4.5f, 1, 0, 3, -7, -5, -17, -3), White);
                brush.Fill(Brush.Tapered(4.5f, 1, 0, 3, 7, -6, 17, -5), White);
            });
        }
    });

    /// <summary>
    /// Drawn without the hat, which is a cutout of its own so that it can be lifted.
    /// </summary>
    public static Cutout BareSnowman(SKColor scarf) =>
        new($"Snowman {scarf}", new(-84, -174, 84, 16), brush => brush.BareSnowman(scarf));

    /// <summary>He lifts it when any part of him is clicked.</summary>
    public static Cutout SnowmansHat(SKColor color) =>
        new($"Snowman's hat {color}", new(-44, -40, 44, 16), brush => brush.At(0, HatHeight, 0, 1, () => brush.SnowmansHat(color)))
        {
            // The hat is drawn 135 lower than on the snowman, which brings the brim to (0, 0). The
            // detail therefore belongs at the brim, and the click area reaches 135 down from there
            // to his foot.
            Reaction = Reaction.Lift,
            ClickBounds = new(-42, -30, 42, HatHeight),
        };

    public static Cutout Butterfly(SKColor color) =>
        new($"Butterfly {color}", new(-20, -20, 20, 20), brush => Scenery.Butterfly(brush, color)) { HidesInSnow = true, IsInsect = true };

    /// <summary>
    /// The leaf starts at -10 and is 20 long, so it turns about its middle.
    /// </summary>
    public static Cutout Leaf(Ramp ramp) =>
        new($"Leaf {ramp.Middle}", new(-14, -10, 14, 10), brush => brush.Leaf(-10, 0, 0, 20, ramp, .7f)) { HidesInSnow = true };

    public static Cutout Light(SKColor color) => new($"Light {color}", new(-32, -32, 32, 32), brush =>
    {
        brush.Glow(0, 0, 30, color, .75f);
        brush.Glow(0, 0, 8, White);
    });

    /// <summary>
    /// Tall grass that grows from below the lower edge of the screen, with flowers of the given colours. In winter it is a bank of snow.
    /// </summary>
    public static Cutout Grass(Ramp ramp, params SKColor[] flowers) =>
        new($"Grass {ramp.Middle} {string.Join(' ', flowers)}", new(-150, -230, 150, 10), brush =>
        {
            if (brush.IsWinter)
            {
                DrawBank(brush);
                return;
            }
            // Later blades stand in front, and are shorter and further up the ramp: by the last
            // one, i = 35, the height has lost 56 and the tone has gained .49.
            for (var i = 0; i < 36; i++)
            {
                var x = brush.Between(-75, 75);
                brush.Blade(x, 8, brush.Between(110, 200) - i * 1.6f, x * .45f + brush.Between(-16, 38), 13,
                    ramp[.05f + i * .014f + brush.Between(0, .2f)]);
            }
            foreach (var (i, color) in flowers.Index())
            {
                // Spreads the flowers evenly in x and unevenly in y. Three flowers get x -45, 5
                // and 55, and y -115, -162 and -129, because i * 47 % 80 gives 0, 47 and 14.
                // Without flowers the loop does not run, so nothing is divided by zero.
                var (x, y) = (-70 + 150f * (i + .5f) / flowers.Length, -115 - i * 47 % 80);
                brush.Stroke(ramp[.3f], 3.4f, x * .5f, 0, x * .7f, y * .55f, x, y);
                brush.Flower(x, y, brush.Between(15, 20), color, color == White ? 10 : 5);
            }
        })
        {
            Reaction = Reaction.Swing,
        };

    /// <summary>A leafy bough that reaches to the right from outside the screen. In winter it is white with frost, and has berries.</summary>
    public static Cutout Bough(Ramp ramp, params SKColor[] blossoms) =>
        new($"Bough {ramp.Middle} {string.Join(' ', blossoms)}", new(-60, -130, 380, 190), brush =>
        {
            Twig(brush, ramp, .2f, 0, 10, 70, 70, 150, 115);
            Twig(brush, ramp, .25f, 0, -10, 100, -50, 200, -55);
            Twig(brush, ramp, .42f, 0, 0, 150, 5, 305, 45);
            Twig(brush, ramp, .58f, 20, 0, 120, 35, 200, 85);
            // With no blossoms the count is 0, so OneOf is not asked to choose from an empty list.
            // It also means that such a bough has no berries in winter.
            brush.Scatter(160, 25, 130, 65, blossoms.Length > 0 ? 15 : 0, (x, y) =>
            {
                if (brush.IsWinter)
                    brush.Shape(Paths.Oval(x, y, 8, 8), Red, .8f);
                else
                    brush.Flower(x, y, brush.Between(11, 16), brush.OneOf(blossoms));
            });
        });

    /// <summary>A fern that grows from below the lower edge of the screen. In winter it is a bush.</summary>
    public static Cutout Fern(Ramp ramp) => new($"Fern {ramp.Middle}", new(-240, -260, 240, 30), brush =>
    {
        if (brush.IsWinter)
        {
            brush.Bush(0, 30, 150, Ramp.Fir.Behind(ramp[.3f], .3f), Red);
            return;
        }
        // Three layers from back to front, each lower than the last and further up the ramp.
        foreach (var (height, reach, tone, count) in new[] { (205f, 130f, .3f, 5), (190, 190, .46f, 6), (155, 170, .68f, 5) })
        {
            for (var i = 0; i < count; i++)
            {
                // Runs from -1 to 1: five fronds get -1, -.5, 0, .5 and 1, each moved by up to
                // .08. A count of 1 would divide by zero. Fronds at the sides are lower: 205 in
                // the middle becomes about 143 at the ends.
                var side = 2f * i / (count - 1) - 1 + brush.Between(-.08f, .08f);
                var (x, y) = (side * reach, -height * (1 - .3f * side * side) * brush.Between(.94f, 1.06f));
                DrawFrond(brush, ramp, tone, 0, 0, x * .3f, y * .62f, x * .7f, y, x, y * .9f);
            }
        }
    })
    {
        Reaction = Reaction.Swing,
    };

    /// <summary>Twigs with berries and withered grass look out of it.</summary>
    private static void DrawBank(Brush brush)
    {
        for (var i = 0; i < 7; i++)
        {
            var x = brush.Between(-80, 80);
            brush.Blade(x, 0, brush.Between(150, 200), brush.Between(-40, 50), 7, Ramp.Bark[brush.Between(.4f, .9f)]);
        }
        foreach (var (x, y) in new[] { (20f, -196f), (52, -170) })
        {
            brush.Stroke(Ramp.Bark[.2f], 4, x * .4f, -20, x * .7f, y * .6f, x, y);
            brush.Scatter(x, y + 14, 15, 22, 6, (bx, by) => brush.Shape(Paths.Oval(bx, by, 6, 6), Red, 1));
        }
        // Comes last, to bury the feet of the stalks and twigs.
        brush.Heap(0, 12, 146, 146);
    }

    /// <summary>So many details that are spread over an area without a pattern; each gets a point and a phase.</summary>
    public static IEnumerable<Detail> Spread(int count, SKRect area, Func<float, float, float, Detail> make) =>
        Enumerable.Range(0, count).Select(i =>
            make(area.Left + (i + .5f) / count * area.Width, area.Top + (i * .618f + .3f) % 1 * area.Height, i * .414f % 1));

    /// <summary>Denser than the fronds of <see cref="Brush.Fern"/>, since it is seen from near by.</summary>
    private static void DrawFrond(Brush brush, Ramp ramp, float tone, params float[] xy)
    {
        // The point before the current one, from which the direction of the frond is taken. It
        // starts at (0, 0), where Fern lets each frond begin, and is moved on only after both
        // leaflets are drawn.
        var last = SKPoint.Empty;
        Brush.Along(Paths.Curve(false, xy), 12, (x, y, share) =>
        {
            var along = MathF.Atan2(y - last.Y, x - last.X) * 180 / MathF.PI;
            // The leaflets are 10 long at the root and the tip, and longest, at 44, where share is
            // about .42, as the power of .8 shifts the peak towards the root.
            var length = 10 + 34 * MathF.Sin(MathF.PI * MathF.Pow(share, .8f));
            foreach (var side in Paths.Sides)
            {
                var degrees = along + side * (66 - 26 * share);
                // A darker dab, 3 lower and 3 longer, shows as shade under the leaflet that
                // follows.
                brush.Dab(x, y + 3, degrees, length + 3, ramp[tone - .35f], .62f);
                brush.Dab(x, y, degrees, length, ramp[tone + .14f * side + .06f], .52f);
            }
            last = new(x, y);
        });
        brush.Stroke(ramp[tone + .4f], 2.2f, xy);
    }

    private static void Twig(Brush brush, Ramp ramp, float tone, params float[] xy)
    {
        ramp = brush.Frosted(ramp, .6f);
        brush.Fill(Brush.Tapered(11, 3, xy), Ramp.Bark[tone * .6f]);
        Brush.Along(Paths.Curve(false, xy), 27, (x, y, share) =>
        {
            foreach (var side in Paths.Sides)
            {
                // The leaves are turned about a fixed 16 degrees, not about the twig's own
                // direction. The pair closes towards the tip: 78 and -46 degrees at the start, 40
                // and -8 at the end, before the random share.
                var degrees = 16 + side * (62 - 38 * share) + brush.Between(-14, 14);
                brush.Leaf(x, y, degrees, brush.Between(44, 60), ramp, tone + brush.Between(-.08f, .14f));
            }
        });
    }
}
