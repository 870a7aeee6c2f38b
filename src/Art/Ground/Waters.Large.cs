/*
 * Draws two large waters, a pond under a bridge and a lake with a jetty, as items whose lambdas
 * paint onto an Iso. Painting follows the order of the calls, so ground and water come first and
 * whatever stands in front of something comes after it. What lies on the water depends on
 * iso.IsWinter at the time of drawing: skate marks, or lilies and ducks, with a boat on the lake.
 * The helpers take positions in the item's own grid units and keep no state between calls.
 */
using static Art.Tone;

namespace Art;

/// <content>The waters in the middle of lots.</content>
public static partial class Waters
{
    public static readonly Item BridgedPond = new(9, 7, iso =>
    {
        iso.Box(.1f, .1f, 8.8f, 6.8f, 0, .08f, Hex("F6E3BC"), round: 3.3f);
        iso.Water(Foot.Rect(.6f, 1, 7.8f, 5, round: 2.4f), .08f, .16f, Hex("C3A783"), Lake);
        Reeds(iso, 1.3f, 1.5f);
        Reeds(iso, 2, 1.1f);
        if (iso.IsWinter)
        {
            // The marks reach at most 36.4 + 109.2 = 145.6 units, about 1.46 squares, from x = 3,
            // so they end short of the bridge's rail at x = 5.
            Skated(iso, 3, 3.6f, 1.3f);
        }
        else
        {
            foreach (var (x, y, size) in new[]
                { (2, 3.6f, .5f), (2.9f, 4.6f, .38f), (3.3f, 3.7f, .3f), (7.5f, 4, .45f), (7.6f, 2.9f, .3f) })
            {
                Lily(iso, x, y, size);
            }
            Scenery.Duck(iso, 2.6f, 2.3f, .12f, White);
            Scenery.Duck(iso, 3.4f, 1.8f, .04f, Sun);
        }
        Bridge(iso);
        Stones(
            iso, (.55f, 4.2f, .3f), (.9f, 4.9f, .22f), (8.2f, 4.6f, .34f), (7.7f, 5.4f, .24f), (8.4f, 1.7f, .22f));
        Reeds(iso, 7.2f, 6);
    });

    public static readonly Item BigLake = new(14, 10, iso =>
    {
        iso.Box(.1f, .1f, 13.8f, 9.8f, 0, .08f, Hex("FBE9C4"), round: 4.6f);
        iso.Water(Foot.Rect(.9f, .8f, 12.2f, 8.3f, round: 4), .08f, .14f, Hex("E8CFA0"), Lake);
        foreach (var (x, y) in new[] { (2.2f, 2.6f), (2.9f, 1.7f), (11.6f, 1.9f), (12.3f, 2.8f) })
            Reeds(iso, x, y);
        if (iso.IsWinter)
        {
            Skated(iso, 9.4f, 4.6f, 2.2f);
        }
        else
        {
            foreach (var (x, y, size) in new[] { (3.6f, 2.8f, .5f), (4.6f, 2.2f, .36f), (11, 3.4f, .46f), (10.2f, 2.6f, .3f) })
                Lily(iso, x, y, size);
            Scenery.Duck(iso, 6.4f, 2.6f, .12f, White);
            Scenery.Duck(iso, 7.6f, 2.2f, .06f, Sun);
            Scenery.Duck(iso, 8.3f, 2.9f, .06f, Sun);
            Boat(iso, 8, 4.6f);
        }
        Jetty(iso);
        Stones(
            iso, (.8f, 6.4f, .34f), (1.4f, 7.3f, .24f), (12.9f, 6.9f, .36f), (12.2f, 7.8f, .24f), (13.2f, 3.6f, .24f));
    });

    /// <summary>The curves that skates have left in the ice.</summary>
    private static void Skated(Iso iso, float x, float y, float radius) => iso.Lying(x, y, -.05f, () =>
    {
        for (var i = 0; i < 6; i++)
        {
            // A step of 2.4 radians, about 137.5 degrees, scatters the six centres round the
            // circle without two coinciding.
            var (sin, cos) = MathF.SinCos(i * 2.4f);
            // The factor cycles through .4, .62 and .84; a radius of 1.3 gives 52, 80.6 and 109.2.
            var size = 100 * radius * (.4f + i % 3 * .22f);
            var shift = 28 * radius;
            iso.Line(Paths.Oval(cos * shift, sin * shift, size, size * .7f), i % 2 == 0 ? White : Hex("93BEDC").Opacity(.7f), 4);
        }
    });

    /// <summary>Leads over the narrow end of the pond.</summary>
    private static void Bridge(Iso iso)
    {
        const int boards = 17;
        var wood = Hex("E3AC78");
        // This rail stands behind the boards and the one at 6.5 before them, so one is painted
        // first and the other last.
        Rail(5);
        for (var i = 0; i < boards; i++)
        {
            // Seventeen boards share a length of 6.9, a step of about .406, and each is .04
            // shorter than the step to leave a gap.
            var y = .05f + i * 6.9f / boards;
            iso.Box(5.1f, y, 1.3f, 6.9f / boards - .04f, Arch(y) - .1f, .1f, wood.Shade(i % 3 * .05f), round: .02f);
        }
        Rail(6.5f);

        // The walkway rises from .1 at y = 0 to .8 at 3.5 and falls back to .1 at 7. Boards and
        // rails both use it, so they stay together when the curve changes.
        static float Arch(float y) => .1f + .7f * MathF.Sin(y / 7 * MathF.PI);

        void Rail(float x)
        {
            // Null until the first post stands, so seven posts are joined by six lengths of rail.
            Point3? before = null;
            for (var i = 0; i <= 6; i++)
            {
                var y = .15f + i * 6.7f / 6;
                var top = new Point3(x, y, Arch(y) + .7f);
                iso.Bar((x, y, Arch(y) - .1f), top, .15f, Coral);
                if (before is { } last)
                    iso.Bar(last, top, .16f, Coral);
                before = top;
            }
        }
    }

    private static void Boat(Iso iso, float x, float y)
    {
        using var hull = Paths.Poly(70, 0, 60, 110, 0, 300, 10, 300, 110, 110, 120);
        iso.Plate(x, y, -.05f, .42f, hull, Coral);
        using var inside = Paths.Poly(55, 40, 60, 118, 16, 284, 24, 284, 96, 118, 104);
        // Its top, .3 + .075 = .375, lies just above the hull's at -.05 + .42 = .37.
        iso.Plate(x, y, .3f, .075f, inside, Hex("C98D62"));
        foreach (var seat in new[] { 1.3f, 2.2f })
            iso.Box(x + seat, y + .12f, .32f, .96f, .36f, .07f, Hex("F3CF9F"), round: .03f);
    }

    private static void Jetty(Iso iso)
    {
        foreach (var y in new[] { 4.6f, 6.4f, 8.2f })
        {
            iso.Bar((3.7f, y, 0), (3.7f, y, .75f), .17f, DarkWood);
            iso.Bar((5.1f, y, 0), (5.1f, y, .75f), .17f, DarkWood);
        }
        // The deck runs from y = 4.4 in the lake to 9.4, past the water's edge at .8 + 8.3 = 9.1,
        // and so reaches the shore.
        iso.Planks(3.6f, 4.4f, 1.6f, 5, .3f, .12f, Hex("EDBE8B"), count: 12, alongX: true);
    }
}
