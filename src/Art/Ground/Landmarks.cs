/*
 * Defines scenery items as a footprint in cells and an action that draws them. Each action paints
 * from back to front, since later shapes cover earlier ones, so the order of the calls decides
 * what hides what. Large parts are placed in cells with a height; small details are drawn in local
 * units around such a place, where negative y points up. The actions ask whether it is winter and
 * then leave out or replace flowers, bees and mushrooms.
 */
using SkiaSharp;
using static Art.Tone;

namespace Art;

/// <summary>Landmarks in the middle of some lots, for orientation.</summary>
public static class Landmarks
{
    /// <summary>Rings of flowers around a bath for birds.</summary>
    public static readonly Item FlowerBed = new(6, 6, iso =>
    {
        // From the inside out. A fifth colour would put a ring at .95 + 4 * .46 = 2.79, beyond the
        // bed's radius of 2.66.
        SKColor[] rings = [Sun, Rose, White, Lilac];
        iso.Drum(3, 3, 2.9f, 0, .16f, Wilds.Rock);
        iso.Drum(3, 3, 2.66f, .16f, .06f, iso.IsWinter ? GroundSnow.InPark.Snow : Hex("9BCB6B"));
        // The back halves run from the outer ring inwards, then comes the bath, then the front
        // halves from the inner ring outwards, so that nearer flowers cover farther ones.
        for (var ring = rings.Length - 1; ring >= 0; ring--)
            Bloom(iso, ring, rings[ring], isFront: false);
        Bath(iso);
        for (var ring = 0; ring < rings.Length; ring++)
            Bloom(iso, ring, rings[ring], isFront: true);
    });

    /// <summary>Three straw hives among lavender.</summary>
    public static readonly Item Beehives = new(5, 3, iso =>
    {
        if (!iso.IsWinter)
        {
            iso.Put(Wilds.Lavender, (0, 0, 0));
            iso.Put(Wilds.Lavender, (3, 0, 0));
        }
        iso.Legs(.5f, 1.3f, 4, .7f, .35f, .12f, DarkWood);
        // The board rests on legs .35 high and is .1 thick, so its top is at .45, where the
        // heights in Hive begin. Change them together.
        iso.Planks(.3f, 1.1f, 4.4f, 1.1f, .35f, .1f, Wood, count: 3);
        foreach (var x in new[] { 1, 2.5f, 4 })
            Hive(iso, x, 1.65f);
        if (iso.IsWinter)
            return;
        iso.At((2.5f, 1.65f, 0), () =>
        {
            foreach (var (x, y) in new[] { (20, -86), (-34, -72), (72, -40), (-70, -34), (34, -8) })
                iso.At(x, y, 0, 1, () => Bee(iso));
        });
    });

    /// <summary>A burrow with its inhabitant looking out.</summary>
    public static readonly Item Burrow = new(5, 5, iso =>
    {
        iso.Cast(Foot.Circle(2.4f, 2.4f, 1.9f).At(0));
        iso.At((2.4f, 2.4f, 0), () =>
        {
            using var hill = Paths.Blob(
                -114, 2, -92, -36, -46, -74, 8, -84, 62, -68, 100, -28, 112, 8, 66, 38, 0, 46, -68, 36);
            iso.Shape(hill, Hex("A9E076"));
            foreach (var (x, y) in new[] { (-56, -40), (-14, -62), (38, -50), (70, -12), (-78, 6) })
                iso.Stroke(Hex("86C555"), 2.4f, x - 6, y - 6, x - 2, y, x, y - 9, x + 3, y, x + 7, y - 6);
            iso.At(6, 22, 0, 1, () => Entrance(iso));
        });
        if (iso.IsWinter)
            return;
        iso.Put(Wilds.Daisies, (.4f, 3, 0));
        Wilds.Mushroom(iso, 4.1f, 2.4f, 1.1f);
        Wilds.Mushroom(iso, 4.4f, 2.9f, .8f);
    });

    private static void Entrance(Pen pen)
    {
        pen.Shape(Paths.Blob(-38, 8, -36, -26, 0, -56, 36, -26, 38, 8, 0, 14), Hex("C99A74"), 1.2f);
        using var hole = Paths.Blob(-28, 6, -27, -22, 0, -47, 27, -22, 28, 6, 0, 10);
        pen.Fill(hole, Hex("5E4038"), Hex("7A5546"));
        // Clipping to the hole hides the parts of the animal that would reach over its rim.
        pen.Inside(hole, () => pen.At(0, 10, 0, .44f, () => new Animal(Breeds.Get("Vanilla"), Pose.Lean).Draw(pen)));
    }

    /// <summary>Half of a ring: the back one is hidden by what stands in the middle. In winter, every other ring has berries.</summary>
    private static void Bloom(Iso iso, int ring, SKColor color, bool isFront)
    {
        if (iso.IsWinter && ring % 2 == 0)
            return;
        var radius = .95f + ring * .46f;
        var count = 7 + ring * 4;
        // The half step keeps flowers off the ends of the arc, so the two halves meet without a
        // doubled flower: with 7, they stand about 26 degrees apart and the first 13 degrees from
        // the end.
        for (var i = 0; i < count; i++)
        {
            // From the right corner over the front to the left one, or over the back.
            var (sin, cos) = MathF.SinCos((i + .5f) * MathF.PI / count - MathF.PI / 4 + (isFront ? 0 : MathF.PI));
            iso.At((3 + radius * cos, 3 + radius * sin, .2f), () =>
            {
                iso.Stroke(Hex("6FB455"), 2.4f, 0, 0, 0, -7);
                if (iso.IsWinter)
                    iso.Oval(0, -9, 5, 5, Red);
                else
                    Flowers.Blossom(iso, 0, -10, 7.4f, color);
            });
        }
    }

    private static void Bath(Iso iso)
    {
        iso.Drum(3, 3, .26f, .2f, .9f, Wilds.Rock, taper: .7f);
        // The bowl starts at 1.05, slightly below the top of the pillar at .2 + .9 = 1.1, which
        // leaves no gap, and ends at 1.29, the level of the water.
        iso.Drum(3, 3, .4f, 1.05f, .24f, Wilds.Rock, taper: 1.8f);
        iso.Water(Foot.Circle(3, 3, .6f), 1.29f, .06f, Stone, Water);
        iso.At((3.2f, 2.6f, 1.3f), () => Scenery.Bird(iso, Coral));
    }

    private static void Hive(Iso iso, float x, float y)
    {
        // Flattened balls from the bottom up, at most .21 apart, so that each overlaps the one
        // below like coils of straw.
        foreach (var (z, radius) in new[] { (.45f, .52f), (.66f, .54f), (.87f, .5f), (1.08f, .4f), (1.26f, .24f) })
            iso.Ball(x, y, z + .12f, radius, Hex("F3C76F"), squash: .5f);
        iso.At((x, y + .4f, .62f), () => iso.Oval(0, 0, 6, 5, DarkWood.Shade(.4f)));
    }

    private static void Bee(Pen pen)
    {
        // The wings come first, so that the body covers their lower ends.
        pen.Oval(-1, -4, 3, 3.6f, White);
        pen.Oval(3, -4, 2.6f, 3.2f, White);
        pen.Oval(0, 0, 5, 3.8f, Sun);
        pen.Stroke(Night, 1.8f, 1, -3, 1, 3);
        pen.Oval(-4.2f, 0, 1.6f, 2, Night);
    }
}
