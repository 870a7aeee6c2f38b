/*
 * Stacks potted plants from the ground up on a single cell, centred on (.5, .5). Four of them
 * start with Pot, whose height parameter decides where the plant has to begin; the urn builds its
 * own foot and bowl. Leaves are painted before the blossoms strewn over them. The blossom helpers
 * check the season themselves, so callers pass summer colours and need no winter case.
 */
using SkiaSharp;
using static Art.Tone;

namespace Art;

/// <summary>Plants in pots.</summary>
public static class Pots
{
    /// <summary>A tall urn, out of which ivy hangs.</summary>
    public static readonly Item WhiteGarden = new(1, 1, iso =>
    {
        // The parts stack without gaps: foot to .12, stem to .32, bowl from .3 to .85 and lip to
        // .95, where the ivy starts.
        iso.Drum(.5f, .5f, .3f, 0, .12f, White);
        iso.Drum(.5f, .5f, .16f, .12f, .2f, White);
        iso.Drum(.5f, .5f, .24f, .3f, .55f, White, taper: 1.7f);
        iso.Drum(.5f, .5f, .45f, .85f, .1f, White);
        iso.Leaves(.5f, .5f, 1.25f, .5f, Hex("72C06A"), seed: 3, squash: .8f);
        iso.Strew((.5f, .5f, 1.3f), 22, 17, 7, i => Hydrangea(iso, i % 2 == 0 ? Hex("9FB4F5") : Lilac));
        iso.At((.5f, .5f, .95f), () =>
        {
            foreach (var (x, length) in new[] { (-20f, 24f), (-8, 16), (15, 29) })
            {
                iso.Stroke(Pine, 1.8f, x, 0, x * 1.1f, length);
                // The odd step of 7 switches y between odd and even, which sends leaves to
                // alternate sides. A length of 24 gives four, at 3, 10, 17 and 24.
                for (var y = 3f; y <= length; y += 7)
                    iso.Oval(x * 1.05f + (y % 2 == 0 ? 3 : -3), y, 4, 3, Leaf.Shade(y * .008f));
            }
        });
    });

    /// <summary>A sprout in a pot with a face.</summary>
    public static readonly Item Little = new(1, 1, iso =>
    {
        Pot(iso, .26f, .42f, Hex("86CFEF"));
        iso.At((.5f, .5f, .2f), () =>
        {
            foreach (var side in Paths.Sides)
            {
                iso.Oval(7 * side, 7, 1.9f, 2.4f, Night);
                iso.Oval(12 * side, 11, 3, 1.8f, Tone.Rose.Opacity(.7f));
            }
            iso.Stroke(Night, 1.6f, -3, 10, 0, 12.5f, 3, 10);
        });
        // The pot's earth ends at .42 + .07 = .49, so the sprout starts just above it.
        iso.At((.5f, .5f, .52f), () =>
        {
            iso.Stroke(Leaf.Shade(.3f), 3.4f, 0, 2, 1, -8, 0, -17);
            iso.Shape(Paths.Blob(0, -16, -10, -31, -24, -30, -18, -18), Hex("9BDB5F"), 1.1f);
            iso.Shape(Paths.Blob(0, -16, 9, -34, 25, -36, 19, -21), Hex("9BDB5F"), 1.1f);
        });
    });

    /// <summary>
    /// Inside this class the name Rose means this item, so the colour has to be written Tone.Rose.
    /// Of the seven blooms, numbers 1 and 4 get the paler pink.
    /// </summary>
    public static readonly Item Rose = new(1, 1, iso =>
    {
        Pot(iso, .32f, .55f, White, band: Tone.Rose);
        iso.Leaves(.5f, .5f, 1.05f, .52f, Hex("57A85F"), seed: 5, squash: .85f);
        iso.Strew((.5f, .5f, 1.12f), 23, 21, 7, i => RoseBloom(iso, 8.6f, i % 3 == 1 ? Hex("FF9DB2") : Hex("F0566E")));
    });

    /// <summary>A lemon cypress, clipped to a point.</summary>
    public static readonly Item Wilma = new(1, 1, iso =>
    {
        Pot(iso, .3f, .5f, Clay);
        // Three clumps, each higher, narrower and more stretched than the last, make the point;
        // painting upwards lets each cover the top of the one below.
        iso.Leaves(.5f, .5f, 1, .46f, Hex("C3E04F"), seed: 2, squash: 1.05f);
        iso.Leaves(.5f, .5f, 1.6f, .34f, Hex("CBE65A"), seed: 4, squash: 1.25f);
        iso.Leaves(.5f, .5f, 2.15f, .2f, Hex("D6EE6B"), seed: 6, squash: 1.6f);
    });

    /// <summary>A basil plant trimmed to a ball, with a label.</summary>
    public static readonly Item Basil = new(1, 1, iso =>
    {
        Pot(iso, .33f, .5f, Hex("F4A26B"));
        iso.Bar((.5f, .5f, .5f), (.5f, .5f, 1.2f), .1f, Hex("8FAE5A"));
        iso.Cast(Foot.Circle(.5f, .5f, .5f).At(1.3f));
        // Builds the ball from the outside in: the spread shrinks from 30 to 12 and the count from
        // 17 to 5, while each ring is lifted 3 more and lightened by another .17, as if lit from
        // above. The lambda reads the shared loop variable, so it must run before the loop
        // advances.
        for (var ring = 0; ring < 4; ring++)
        {
            iso.Strew((.5f, .5f, 1.65f), 30 - 6 * ring, 28 - 6 * ring, 17 - 4 * ring, i =>
                iso.At(0, -3 * ring, i * 47, 1, () =>
                {
                    iso.Shape(Paths.Blob(-9, 0, 0, -6.5f, 10, 0, 0, 6.5f), Hex("62BE4F").Light(ring * .17f), .7f);
                    iso.Stroke(Hex("C9EF9A").Opacity(.8f), 1, -6, 0, 6, 0);
                }));
        }
        iso.Bar((.72f, .72f, .5f), (.72f, .72f, .85f), .04f, Wood);
        iso.At((.72f, .72f, .95f), () =>
        {
            iso.Panel(-8, -6, 16, 12, 3, Cream, 1);
            iso.Fill(Paths.Blob(-5, 1, 0, -3.5f, 5, -1, 0, 3), Leaf);
        });
    });

    /// <summary>A body, a lip and earth; the plant begins at the pot's height.</summary>
    internal static void Pot(Iso iso, float radius, float height, SKColor color, SKColor? band = null)
    {
        iso.Drum(.5f, .5f, radius, 0, height, color, taper: 1.22f);
        // Without a band the stripe is skipped. Otherwise it covers 42 to 62 percent of the
        // height, so .231 to .341 on a pot of .55.
        if (band is { } stripe)
            iso.Drum(.5f, .5f, radius * 1.1f, height * .42f, height * .2f, stripe, taper: 1.05f);
        // The lip straddles the given height and the earth ends just above it: for .5 the lip runs
        // from .42 to .56 and the earth from .55 to .57. Plants placed lower than that would cover
        // the lip.
        iso.Drum(.5f, .5f, radius * 1.32f, height - .08f, .14f, color.Light(.2f));
        iso.Drum(.5f, .5f, radius * 1.08f, height + .05f, .02f, Choco);
    }

    /// <summary>
    /// Petals, stroke width and the curl in the middle are all fractions of radius, so the bloom
    /// scales as a whole. In winter hips a tenth larger replace it.
    /// </summary>
    internal static void RoseBloom(Iso iso, float radius, SKColor color)
    {
        if (iso.IsWinter)
        {
            Flowers.Hips(iso, radius * 1.1f);
            return;
        }
        iso.Shape(Paths.Fluffy(Paths.Oval(0, 0, radius, radius * .92f), radius * 1.1f, .22f), color, .9f);
        iso.Stroke(
            color.Shade(.75f).Opacity(.75f), radius * .17f,
            radius * .5f, radius * .1f, 0, radius * .5f, -radius * .5f, 0,
            -radius * .05f, -radius * .45f, radius * .28f, -radius * .1f, -radius * .05f, radius * .1f);
    }

    /// <summary>
    /// In winter a snowy tuft takes the place of the bloom, and the colour is ignored.
    /// </summary>
    private static void Hydrangea(Iso iso, SKColor color)
    {
        if (iso.IsWinter)
        {
            Flowers.SnowyTuft(iso, 10);
            return;
        }
        iso.Shape(Paths.Fluffy(Paths.Oval(0, 0, 8, 7.4f), 5, .4f), color, .8f);
        foreach (var (x, y) in new[] { (-3f, -3f), (3, -2), (0, 3) })
            iso.Oval(x, y, 1.5f, 1.3f, White);
    }
}
