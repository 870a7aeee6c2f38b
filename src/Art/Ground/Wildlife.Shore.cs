/*
 * Draws the drifting leaves, bridge, boat and jetty that the bench, pond and lake of this class
 * place in their scenes. The methods are private, paint straight onto the Iso at fixed or given
 * grid positions, and hold no state. Where they sit in the caller's order of calls decides what
 * they cover.
 */
using static Art.Tone;

namespace Art;

/// <content>What is in the wind and on the water.</content>
public static partial class Wildlife
{
    private static void Breeze(Iso iso)
    {
        foreach (var (x, y, z, color) in new[]
        {
            (4.6f, .9f, 2.2f, "9BD86C"), (5.4f, 1.2f, 1.7f, "F7C76A"), (5.2f, .2f, 2.5f, "86CB5F"),
            (4.4f, 1.8f, 1.5f, "86CB5F"), (5.9f, .6f, 2.1f, "9BD86C"),
        })
        {
            // Higher leaves are turned further, 30 at z = 1.5 and 50 at 2.5, so they don't all lie
            // alike.
            iso.At((x, y, z), () => iso.Fill(Paths.Blob(-7, 1, 0, -4, 8, -1, 1, 3), Hex(color)), turn: 20 * z);
        }
    }

    /// <summary>Leads over the narrow end of the pond.</summary>
    private static void Bridge(Iso iso)
    {
        const int boards = 14;
        var wood = Hex("E3AC78");
        Rail(5);
        for (var i = 0; i < boards; i++)
        {
            // Fourteen boards share 6.4, a step of about .457 less a gap of .04; the last ends at
            // 6.66.
            var y = .3f + i * 6.4f / boards;
            iso.Box(5.1f, y, 1.3f, 6.4f / boards - .04f, Arch(y) - .1f, .1f, wood.Shade(i % 3 * .05f), round: .02f);
        }
        Rail(6.5f);

        // Rises from .22 at y = .1 to .97 at 3.5 and sinks to .22 at 6.9. Subtracting .1 for the
        // boards' underside still leaves them above the ground's top at .08.
        static float Arch(float y) => .22f + .75f * MathF.Sin((y - .1f) / 6.8f * MathF.PI);

        void Rail(float x)
        {
            Point3? before = null;
            for (var i = 0; i <= 6; i++)
            {
                // Seven posts from y = .35 to 6.65, 1.05 apart.
                var y = .35f + i * 6.3f / 6;
                var top = new Point3(x, y, Arch(y) + .7f);
                iso.Bar((x, y, Arch(y) - .1f), top, .1f, Tone.White);
                if (before is { } last)
                    iso.Bar(last, top, .1f, Tone.White);
                before = top;
            }
        }
    }

    private static void Boat(Iso iso, float x, float y)
    {
        // Points are in hundredths of a grid unit, so the hull is 3 long and 1.2 wide, and the
        // seats at 1.3 and 2.2 fall inside it.
        using var hull = Paths.Poly(70, 0, 60, 110, 0, 300, 10, 300, 110, 110, 120);
        iso.Plate(x, y, -.05f, .42f, hull, Coral);
        using var inside = Paths.Poly(55, 40, 60, 118, 16, 284, 24, 284, 96, 118, 104);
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
        iso.Planks(3.6f, 4.4f, 1.6f, 5, .3f, .12f, Hex("EDBE8B"), count: 12, alongX: true);
    }
}
