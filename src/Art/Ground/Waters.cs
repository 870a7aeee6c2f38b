/*
 * Draws a small pond and the reeds, lily pads and stones that other waters reuse. The pond's
 * lambda paints ground, water, floating things and then the edge, and leaves out lilies and duck
 * in winter. Lake is shared: ponds fill their water with it, and Lily derives its shadow and notch
 * from it.
 */
using SkiaSharp;
using static Art.Tone;

namespace Art;

/// <summary>Ponds, and what grows in them and around them.</summary>
public static partial class Waters
{
    public static readonly SKColor Lake = Hex("78D0EA");

    public static readonly Item Pond = new(6, 4, iso =>
    {
        iso.Box(.1f, .1f, 5.8f, 3.8f, 0, .08f, Hex("CFE8A0"), round: 1.9f);
        iso.Water(Foot.Rect(.4f, .35f, 5.2f, 3.3f, round: 1.6f), .08f, .14f, Hex("C3A783"), Lake);
        if (!iso.IsWinter)
        {
            foreach (var (x, y, radius) in new[] { (1.7f, 2.6f, .42f), (2.5f, 3, .3f), (4.4f, 1.4f, .4f) })
                Lily(iso, x, y, radius);
            Scenery.Duck(iso, 3.2f, 1.9f, .12f, White);
        }
        Stones(iso, (.5f, 2.9f, .26f), (.9f, 3.35f, .2f), (5.3f, 2.9f, .28f), (4.8f, 3.5f, .18f), (5.5f, .9f, .2f));
        Reeds(iso, .9f, .9f);
    });

    public static void Reeds(Iso iso, float x, float y) => iso.At((x, y, 0), () => Reeds(iso));

    /// <summary>They stand on (0, 0).</summary>
    public static void Reeds(Iso iso)
    {
        // Each blade starts at .4 of its lean and bends outwards; upwards is negative y.
        foreach (var (lean, height) in new[] { (-12f, 40f), (-4, 62), (5, 50), (13, 34) })
            iso.Stroke(iso.IsWinter ? Hex("B99F8C") : Hex("7DBB62"), 2.8f, lean * .4f, 0, lean * .7f, -height * .6f, lean, -height);
        // The two brown heads sit near the tips of the blades (-4, 62) and (5, 50), so they must
        // move with them.
        iso.Stroke(Hex("A9744F"), 6, -4, -60, -4, -47);
        iso.Stroke(Hex("A9744F"), 6, 5, -49, 5, -37);
    }

    public static void Lily(Iso iso, float x, float y, float radius) => iso.Lying(x, y, 0, () =>
    {
        var size = radius * 100;
        iso.Fill(Paths.Oval(3, 5, size, size), Lake.Shade(.25f));
        iso.Shape(Paths.Oval(0, 0, size, size), Hex("8FD477"), 0);
        // A wedge in nearly the water's colour, reaching past the rim, makes the notch in the pad.
        iso.Fill(Paths.Poly(2, 0, 0, size, -size * .5f, size * 1.1f, size * .1f), Lake.Shade(.06f));
        // The limit is strict: a pad of .42 bears a flower, one of .4 does not.
        if (radius > .4f)
            Flowers.Blossom(iso, -6, -10, 17, Hex("FFB9CF"));
    });

    public static void Stones(Iso iso, params (float X, float Y, float Radius)[] stones)
    {
        // Larger stones get a stronger shade: .3 gives .09.
        foreach (var (x, y, radius) in stones)
            iso.Ball(x, y, .1f, radius, Wilds.Rock.Shade(radius * .3f), squash: .7f);
    }
}
