/*
 * Draws trees of 3 by 3 and shrubs of 2 by 2 from colour ramps, a bark colour and a seed. Tree and
 * Bush build most of them; plum, spruce and holly have lambdas of their own. Wood and shadow come
 * first, then a Brush from Plants paints the crown over them, and fruit or flowers follow.
 * InSeason picks the colours at drawing time, so one item serves both winter and the rest of the
 * year. The ramps must stay above the trees, because static fields are set in the order they are
 * written and Tree takes its ramp at once.
 */
using SkiaSharp;
using static Art.Tone;

namespace Art;

/// <summary>The full-grown trees and shrubs of the land around the yards.</summary>
public static class Woodland
{
    internal static readonly SKColor CherryBark = Hex("9A6257");

    /// <summary>
    /// The three colours run from dark through middle to light; InSeason judges a ramp by the
    /// middle one.
    /// </summary>
    private static readonly Ramp Deep = new("3A8C63", "63BB62", "C6EB7E");
    private static readonly Ramp Fresh = new("45995C", "86CB55", "E2F488");
    private static readonly Ramp Spring = new("6FA844", "A9D657", "F0F8A0");
    private static readonly Ramp Cherry = new("DB739F", "FCABC6", "FFECF0");

    private static readonly Ramp Pearl = new("DBA3BE", "FBDCE6", "FFFBF8");
    private static readonly Ramp Orchid = new("A96BB0", "DDA3DC", "F9E2F6");

    /// <summary>The crowns of trees in blossom or autumn leaves, in winter.</summary>
    private static readonly Ramp Hoar = new("8FA3C8", "C9D6EA", "FFFFFF");

    public static readonly Item Oak = Tree(Deep, DarkWood, 132, 92, seed: 1);
    public static readonly Item Lime = Tree(Fresh, DarkWood, 108, 94, seed: 2);
    public static readonly Item Maple = Tree(Spring, DarkWood, 104, 88, seed: 5);
    public static readonly Item Birch = Tree(Fresh.Behind(Growth.Sunny, .2f), Hex("FFF6EC"), 72, 106, seed: 4);

    /// <summary>
    /// Not marked as bloom, so the apples stay on in winter.
    /// </summary>
    public static readonly Item Apple = Tree(Deep.Behind(Leaf, .3f), DarkWood, 104, 86, seed: 3, DrawApple);

    /// <summary>Grows beside <see cref="Apple"/>, so that an orchard is not one tree many times.</summary>
    public static readonly Item TallApple = Tree(Fresh.Behind(Leaf, .45f), DarkWood, 90, 96, seed: 12, DrawApple);

    public static readonly Item Blossom = Tree(Cherry, CherryBark, 124, 84, seed: 6, (brush, x, y) => brush.Flower(x, y, 7.5f, White), isBloom: true)
        with
    { Litter = iso => iso.Strew((1.6f, 1.6f, 0), 110, 52, 22, i => GardenTrees.Fallen(iso, i, GardenTrees.Petals)) };

    /// <summary>Slender and upright, with large pale blossoms.</summary>
    public static readonly Item Magnolia = Tree(Pearl, CherryBark, 78, 112, seed: 9, (brush, x, y) => brush.Flower(x, y, 9, Hex("F59DC0")), isBloom: true);

    /// <summary>Its crown is three clouds on separate boughs.</summary>
    public static readonly Item Plum = new(3, 3, iso =>
    {
        iso.Trunk((1.5f, 1.5f, 0), (1.5f, 1.5f, 2.3f), .44f, CherryBark, bend: .12f);
        iso.Branch((1.5f, 1.5f, .8f), (2.5f, .5f, 2.1f), .26f, CherryBark, bend: .1f);
        iso.Branch((1.5f, 1.5f, 1), (.5f, 2.5f, 2), .24f, CherryBark, bend: -.1f);
        // The three clouds share a single shadow.
        CastCrown(iso, 1.9f);
        iso.At((1.5f, 1.5f, 2.6f), () =>
        {
            var brush = iso.Plants(seed: 8);
            // The upper cloud is last and overlaps the two side ones. Flowers are scattered right
            // after their own cloud, so a later cloud can cover them.
            foreach (var (x, y, rx, ry) in new[] { (-78f, 18f, 58f, 40f), (82, 4, 62, 42), (4, -62, 76, 54) })
            {
                brush.Crown(x, y, rx, ry, InSeason(iso, Orchid), leaf: 13);
                if (!iso.IsWinter)
                    brush.Scatter(x, y, rx * .8f, ry * .7f, 7, (fx, fy) => brush.Flower(fx, fy, 7, White));
            }
        });
    });

    public static readonly Item Spruce = new(3, 3, iso =>
    {
        iso.Trunk((1.5f, 1.5f, 0), (1.5f, 1.5f, 1.2f), .34f, DarkWood);
        // A circle low down and a single point at 5.5 give the shadow the form of a cone.
        iso.Cast([.. Foot.Circle(1.5f, 1.5f, 1.2f).At(.6f), (1.5f, 1.5f, 5.5f)]);
        iso.At((1.5f, 1.5f, .3f), () => iso.Plants(seed: 1).Fir(0, 0, 280, InSeason(iso, Ramp.Fir.Behind(Leaf, .22f))));
    });

    /// <summary>
    /// Has no blossom colours, so Bush skips the scattering; Holly draws this same shrub beneath
    /// its berries.
    /// </summary>
    public static readonly Item Shrub = Bush(Fresh, seed: 1);
    public static readonly Item Elder = Bush(Deep, seed: 2, Hex("E6F0CB"));
    public static readonly Item Roses = Bush(Deep, seed: 3, Rose, Pink);
    public static readonly Item Hydrangea = Bush(Deep, seed: 4, Lilac, Hex("A9C8FA"));

    /// <summary>An evergreen with berries.</summary>
    public static readonly Item Holly = new(2, 2, iso =>
    {
        Shrub.Draw(iso);
        iso.At((1, 1, .45f), () =>
        {
            // Made directly and not through Plants, so the berries have no snow, and they are
            // drawn in winter too.
            var brush = new Brush(iso.Canvas, seed: 5);
            brush.Scatter(0, -2, 42, 26, 9, (x, y) =>
            {
                foreach (var (dx, dy) in new[] { (-4f, 0f), (4, 1), (0, -6) })
                {
                    // The darker oval is larger and the red one is moved up to the left, which
                    // leaves a shaded rim at the lower right.
                    brush.Oval(x + dx, y + dy, 5, 5, Red.Shade(.35f));
                    brush.Oval(x + dx - .6f, y + dy - .6f, 4, 4, Red);
                    brush.Oval(x + dx - 1.6f, y + dy - 1.8f, 1.4f, 1.4f, White);
                }
            });
        });
    });

    /// <summary>A part of a crown, for trees that are built from several.</summary>
    public static void Foliage(this Iso iso, float x, float y, float z, float radius, SKColor color, int seed, float squash = .92f)
    {
        // The shadow starts a little below the middle of the crown, but not under the ground: z =
        // .2 with radius 1 gives 0, not -.1.
        iso.Cast(Foot.Circle(x, y, radius * .95f).At(MathF.Max(0, z - radius * .3f)));
        var size = radius * Grid.Radius;
        // Builds the dark, middle and light colours from the one given.
        var ramp = new Ramp(color.Shade(.75f), color.Shade(.06f), color.Light(.75f));

        // The blossoms of a cherry show through their hoarfrost.
        var brush = iso.IsWinter && color.Red > color.Green
            ? new Brush(iso.Canvas, seed) { Snow = Ramp.Snow.Behind(color, .5f) }
            : iso.Plants(seed);
        iso.At((x, y, z), () => brush.Crown(0, 0, size, size * squash, InSeason(iso, ramp), leaf: 9 + radius * 3.5f));
    }

    /// <summary>Draws leaves; in winter snow lies on them.</summary>
    internal static Brush Plants(this Iso iso, int seed) => new(iso.Canvas, seed) { Snow = iso.IsWinter ? Ramp.Snow : null };

    /// <summary>The colours of a crown, whose green is bluish in winter.</summary>
    private static Ramp InSeason(Iso iso, Ramp leaves)
    {
        if (!iso.IsWinter)
            return leaves;
        // More red than green in the middle colour marks blossom or autumn leaves: Cherry's FCABC6
        // has FC against AB and turns to Hoar. Equal values count as green.
        return leaves.Middle.Red > leaves.Middle.Green ? Hoar : leaves.Behind(Hex("7FA9CC"), .5f);
    }

    private static void DrawApple(Brush brush, float x, float y)
    {
        brush.Shape(Paths.Oval(x, y, 8, 7.5f), brush.OneOf(Red, Coral), 1);
        brush.Oval(x - 2.5f, y - 2.5f, 2, 2, White);
    }

    private static Item Tree(Ramp leaves, SKColor bark, float rx, float ry, int seed, Action<Brush, float, float>? fruit = null, bool isBloom = false) =>
        new(3, 3, iso =>
        {
            // A taller crown has its centre raised by its own half height, so its lower edge stays
            // near 1.45 whatever ry is.
            var height = 1.45f + ry / Grid.Unit;
            // Wider crowns get thicker trunks, about .55 for rx = 132 and .37 for 72. An odd seed
            // bends the trunk by .05 and an even one by -.05, so a new seed can change more than
            // the leaves.
            iso.Trunk((1.5f, 1.5f, 0), (1.5f, 1.5f, 2.6f), .16f + rx / 340, bark, bend: seed % 2 * .1f - .05f);
            iso.Branch((1.5f, 1.5f, 1), (2.2f, .9f, 2.5f), .22f, bark, bend: .1f);
            iso.Branch((1.5f, 1.5f, 1.2f), (.9f, 2.1f, 2.5f), .2f, bark, bend: -.1f);
            CastCrown(iso, rx / Grid.Radius);
            iso.At((1.5f, 1.5f, height), () =>
            {
                var brush = iso.Plants(seed);
                brush.Crown(0, 0, rx, ry, InSeason(iso, leaves), leaf: 15);
                // Blossom is left out in winter, while other fruit remains. The smaller radii, .8
                // and .7 of the crown's, keep it off the edge.
                if (fruit != null && !(isBloom && iso.IsWinter))
                    brush.Scatter(0, 0, rx * .8f, ry * .7f, 14, (x, y) => fruit(brush, x, y));
            });
        });

    /// <summary>Several lobes, so that the shadow has a leafy edge.</summary>
    private static void CastCrown(Iso iso, float radius)
    {
        iso.Cast(Foot.Circle(1.5f, 1.5f, radius * .6f).At(2.2f));
        for (var i = 0; i < 9; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 9);
            // Lobes have radii of .24, .29 and .34 of the whole. They begin at most .4 from the
            // centre, inside the core of .6, so no gap opens, and they end at .98 or less.
            iso.Cast(Foot.Circle(1.5f + cos * radius * .64f, 1.5f + sin * radius * .64f, radius * (.24f + i % 3 * .05f)).At(2.2f));
        }
    }

    private static Item Bush(Ramp leaves, int seed, params SKColor[] blossoms) => new(2, 2, iso =>
    {
        iso.Cast([.. Foot.Circle(1, 1, .8f).At(0), .. Foot.Circle(1, 1, .7f).At(.8f)]);
        iso.At((1, 1, .45f), () =>
        {
            var brush = iso.Plants(seed);
            brush.Crown(0, 0, 56, 42, InSeason(iso, leaves), leaf: 12);
            // OneOf needs a colour to choose from, so a bush without blossoms stops here, as does
            // any bush in winter.
            if (blossoms.Length > 0 && !iso.IsWinter)
                brush.Scatter(0, -4, 44, 27, 12, (x, y) => brush.Flower(x, y, brush.Between(7, 9), brush.OneOf(blossoms)));
        });
    });
}
