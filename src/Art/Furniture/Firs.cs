/*
 * Draws five fir trees as Items of two by two cells, painted from back to front: stand and trunk,
 * skirts and, but for WithSnow, ornaments and a crown. Skirts, Trim and Crown share the heights
 * and radii of Tier, so ornaments stay on the hems and the crown on the tip as long as all three
 * get the same x, y and size. Tinsel builds the three potted trees from colours and two drawing
 * callbacks, while the other two compose their own lambdas. Skirt draws one tier in pen units
 * around its own origin, and Skirts places and scales it.
 */
using SkiaSharp;
using static Art.Tone;

namespace Art;

/// <summary>Trees for Christmas, in skirts of needles or tinsel.</summary>
public static class Firs
{
    /// <summary>
    /// Tier's radius shrinks by .2 a step and would be .15 for a fifth tier and negative for a
    /// sixth, so raising this number further means changing that formula too.
    /// </summary>
    private const int Tiers = 4;
    private const int OrnamentsPerTier = 4;

    /// <summary>A tree in a pot is smaller.</summary>
    private const float PottedSize = .86f;

    /// <summary>
    /// There are as many colours as ornaments on a tier, so a colour returns at the same place of
    /// every hem, shifted a little by Trim's stagger.
    /// </summary>
    private static readonly SKColor[] Lights = [Sun, Coral, Cream, Sky];

    public static readonly Item WithLights = new(2, 2, iso =>
    {
        // The trunk ends at .8, above the lowest hem at .62, so its upper end is hidden by the
        // skirts drawn next.
        iso.Bar((1, 1, 0), (1, 1, .8f), .26f, DarkWood);
        Skirts(iso, 1, 1, 1, Hex("4FA46B"), snow: iso.IsWinter ? Snow : null);
        Trim(iso, 1, 1, 1, i =>
        {
            var color = Lights[i % Lights.Length];
            iso.Shape(Paths.Oval(0, 0, 5, 5.6f), color.Light(.35f), .8f);
            iso.Oval(-1.5f, -1.8f, 1.6f, 1.4f, SKColors.White);
        }, lights: Sun);
        Crown(iso, 1, 1, 1, Star);
    })
    {
        ChangesInWinter = true,
        HasSnow = false,
        Frames = Item.Loop(3, (iso, time) => Trim(iso, 1, 1, 1, i =>
        {
            // The outer Trim repeats the arguments of the still drawing, so sparkles land on the
            // ornaments. At time .4, (int)1.2 is 1 and ornaments 1, 4, 7, 10 and 13 sparkle; from
            // time 1 on none would match.
            if (i % 3 == (int)(time * 3))
                iso.Sparkle(8);
        })),
    };

    public static readonly Item WithSnow = new(2, 2, iso =>
    {
        iso.Prism(Foot.Circle(1, 1, .75f), 0, .16f, Snow, taper: .7f, soft: .4f);
        // Starts at .1, inside the mound of .16, so that no gap shows between wood and snow.
        iso.Bar((1, 1, .1f), (1, 1, .8f), .26f, DarkWood);
        Skirts(iso, 1, 1, 1, Hex("5BA98A"), snow: Snow);
        iso.At((1.5f, 1.5f, .05f), () => Scenery.Bird(iso, Red));
    })
    { HasSnow = false };

    public static readonly Item BlueTinsel = Tinsel(Hex("7DB9F2"), Hex("F3FAFF"), White, (pen, i) =>
    {
        pen.Shape(Paths.Oval(0, 0, 7.6f, 7.6f), i % 2 == 0 ? White : Lilac, 1);
        // The flake takes the opposite tone of its ball: blue on white for even numbers, white on
        // lilac for odd ones.
        pen.At(0, 0, 0, .13f, () => Motifs.Snowflake(pen, i % 2 == 0 ? Blue : White));
    }, pen => pen.At(0, -3, 0, .42f, () => Motifs.Snowflake(pen, White)));

    public static readonly Item PinkTinsel = Tinsel(Hex("FFA3C4"), Hex("FFF1F5"), Rose, (pen, i) =>
    {
        if (i % 2 == 0)
            pen.At(0, 8, 0, .33f, () => Icons.Bow(pen, Red, 2.6f));
        else
            pen.Shape(Paths.Oval(0, 0, 5, 5), White, .9f);
    }, pen => pen.At(0, -2, 0, .38f, () => pen.Shape(Motifs.HeartPath, Red, 3)));

    public static readonly Item GoldTinsel = Tinsel(Hex("FFCB57"), Hex("FFF3CF"), Red, (pen, i) =>
    {
        pen.Shape(Paths.Oval(0, 0, 6, 6), i % 2 == 0 ? Red : White, 1);
        pen.Oval(-2, -2, 1.8f, 1.5f, SKColors.White.Opacity(.9f));
    }, Star);

    /// <summary>
    /// Static fields are set in textual order, so the Items above must read this inside their
    /// drawing lambdas; passed to them as a direct argument it would still be the unset default.
    /// </summary>
    internal static readonly SKColor Snow = Hex("F4F8FF");

    /// <summary>Four skirts, the widest below; size 1 fills two by two cells.</summary>
    internal static void Skirts(
        Iso iso, float x, float y, float size, SKColor color, SKColor? snow = null, SKColor? glitter = null)
    {
        // From the lowest tier to the highest, so that each skirt covers the tip of the one below.
        for (var i = 0; i < Tiers; i++)
        {
            var (z, radius) = Tier(i);
            // Cast works in cells and needs the radius times size. Skirt below gets it without
            // size, since At already scales the drawing; multiplying there too would shrink it
            // twice.
            iso.Cast(Foot.Circle(x, y, radius * size).At(z * size));
            iso.At((x, y, z * size), () =>
                Skirt(iso, radius * Grid.Radius, color.Light(i * .07f), snow, glitter), scale: size);
        }
    }

    /// <summary>Draws an ornament at each place of the hems.</summary>
    internal static void Trim(Iso iso, float x, float y, float size, Action<int> ornament, SKColor? lights = null)
    {
        for (var i = 0; i < Tiers * OrnamentsPerTier; i++)
        {
            var (z, radius) = Tier(i / OrnamentsPerTier);
            // Four angles over the half-circle from 0 to pi, whose sine isn't negative, so
            // ornaments hang on the front. Even tiers start at .3 / 4 of pi, 13.5 degrees, and odd
            // ones at .7 / 4, 31.5 degrees, which staggers the rows.
            var (sin, cos) = MathF.SinCos((i % OrnamentsPerTier + .3f + i / OrnamentsPerTier % 2 * .4f) / OrnamentsPerTier * MathF.PI);
            var foot = iso.Point(x, y, z * size);
            // A little inside the hem, in pen units: Grid.Radius turns the tier's radius in cells
            // into the same measure that Skirts hands to Skirt.
            var reach = radius * Grid.Radius * size * .84f;
            // The factor .42 flattens the circle to the slanted view, and the last term lifts the
            // ornament slightly above the hem.
            var (left, top) = (foot.X + cos * reach, foot.Y + sin * reach * .42f - 5 * size);
            iso.At(left, top, 0, size, () => ornament(i));
            if (lights is { } light)
                iso.Shine(left, top, 14 * size, light, .5f);
        }
    }

    internal static void Crown(Iso iso, float x, float y, float size, Action<Pen> top)
    {
        // One unit above the foot of the top tier: (2.66 + 1) * size, so 3.66 for a tree of size
        // 1.
        var tip = iso.Point(x, y, (Tier(Tiers - 1).Z + 1) * size);
        iso.Shine(tip.X, tip.Y, 34 * size, Sun, .6f);
        iso.At(tip.X, tip.Y, 0, size, () => top(iso));
    }

    /// <summary>
    /// Has the shape of an Action&lt;Pen&gt;, so it can be handed to Crown or Tinsel by name.
    /// </summary>
    internal static void Star(Pen pen) => pen.Shape(Paths.Star(15, .5f), Sun, 1.2f);

    /// <summary>
    /// The callbacks run when the Item is drawn, not when it is built. They draw around the origin
    /// that Trim or Crown has set, already scaled to PottedSize.
    /// </summary>
    private static Item Tinsel(SKColor color, SKColor glitter, SKColor pot, Action<Pen, int> ornament, Action<Pen> top) => new(2, 2, iso =>
    {
        iso.Drum(1, 1, .42f, 0, .4f, pot, taper: 1.12f);
        // Begins at .35, below the pot's rim at .4, and isn't scaled by PottedSize; the lowest hem
        // then hangs at about .53 and hides the upper end.
        iso.Bar((1, 1, .35f), (1, 1, .8f), .16f, Cream);
        Skirts(iso, 1, 1, PottedSize, color, snow: iso.IsWinter ? Snow : null, glitter: glitter);
        Trim(iso, 1, 1, PottedSize, i => ornament(iso, i));
        Crown(iso, 1, 1, PottedSize, top);
    })
    {
        ChangesInWinter = true,
        HasSnow = false,
    };

    /// <summary>
    /// Tier 0 gives (.62, .95) and tier 3 gives (2.66, .35), in cells and before scaling.
    /// </summary>
    private static (float Z, float Radius) Tier(int i) => (.62f + .68f * i, .95f - .2f * i);

    private static void Skirt(Pen pen, float width, SKColor color, SKColor? snow, SKColor? glitter)
    {
        const int bumps = 7;
        var height = 30 + width * .62f;
        using var skirt = Paths.Build(path =>
        {
            path.MoveTo(0, -height);
            // The outline runs from the tip down the right edge to Hem(0), along the bumps to the
            // left, and back up to the tip.
            path.QuadTo(width * .3f, -height * .3f, width, 0);
            for (var i = 1; i <= bumps; i++)
            {
                var (from, to) = (Hem(i - 1), Hem(i));
                // The control point lies below the middle between two hem points, which makes the
                // edge sag in a bump; the points themselves stay as notches.
                path.QuadTo((from.X + to.X) / 2, (from.Y + to.Y) / 2 + width * .2f, to.X, to.Y);
            }
            path.QuadTo(-width * .3f, -height * .3f, 0, -height);
            path.Close();
        });
        pen.Shape(skirt, color, 1);
        // Folds, glitter and snow are clipped to the skirt, so they may be drawn past its edge, as
        // the cap is, which starts at 1.1 times the height.
        pen.Inside(skirt, () =>
        {
            // The inner notches 1 to 6 get a fold that runs up and inwards; the two outer ends are
            // left out, as they lie on the edges.
            for (var i = 1; i < bumps; i++)
            {
                var (x, y) = (Hem(i).X, Hem(i).Y);
                pen.Stroke(color.Shade(.5f).Opacity(.4f), 1.6f, x, y, x * .62f, y - height * .3f);
                if (glitter is { } silver)
                    pen.Stroke(silver, 2.2f, x * .8f - 2, y - height * .22f, x * .8f + 3, y - height * .22f - 3);
            }
            if (snow is { } white)
            {
                using var cap = Paths.Blob(
                    0, -height * 1.1f, width * .42f, -height * .32f, width * .1f, -height * .12f,
                    -width * .62f, -height * .16f);
                pen.Shape(Paths.Fluffy(cap, 12, .4f), white, .8f, .5f);
            }
        });

        SKPoint Hem(int i)
        {
            // Walks the front half of a flattened circle from right to left: Hem(0) is (width, 0),
            // Hem(7) is (-width, 0), and for a width of 100 Hem(3) is about (22, 35).
            var (sin, cos) = MathF.SinCos(i * MathF.PI / bumps);
            return new(cos * width, sin * width * .36f);
        }
    }
}
