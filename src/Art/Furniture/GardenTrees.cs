/*
 * Paints the garden's trees and bushes as static items, each made of a footprint and a delegate
 * that draws on an Iso when it is called. Later calls cover earlier ones, so a crown hides the top
 * of its trunk, and what must show in front of the leaves comes after them. Several items also set
 * Litter, a second delegate that strews pieces at height 0 through Fallen, which takes colour i %
 * colors.Length and turns piece i by i * 67 degrees. Blossoms in the crowns depend on IsWinter,
 * which is read while painting, so one item serves both cases.
 */
using SkiaSharp;
using static Art.Tone;

namespace Art;

/// <summary>The trees that can be bought; each has a detail that the scenery's trees lack.</summary>
public static class GardenTrees
{
    /// <summary>
    /// Five colours for the five bulbs in each row of LightLittle, so no colour repeats within a
    /// row.
    /// </summary>
    private static readonly SKColor[] Lights = [Sun, Coral, Cream, Sky, Rose];
    internal static readonly SKColor[] Petals = [Hex("FFD3E0"), Hex("FFC0D3"), Hex("FFE6EE")];

    /// <summary>With a bird on top.</summary>
    public static readonly Item Little = new(2, 2, iso =>
    {
        iso.Trunk((1, 1, 0), (1, 1, 1.3f), .2f, DarkWood);
        iso.Foliage(1, 1, 1.8f, .86f, Hex("9CDB5A"), seed: 4);
        iso.Facing((1.28f, .72f, 2.48f), () => Scenery.Bird(iso, Coral));
    });

    /// <summary>
    /// Three clumps rise from 1.55 to 2.5 and grow lighter with height. The branch ends inside the
    /// lowest clump, which therefore must be drawn after it.
    /// </summary>
    public static readonly Item FallLittle = new(2, 2, iso =>
    {
        iso.Trunk((1, 1, 0), (1, 1, 1.4f), .2f, DarkWood);
        iso.Branch((1, 1, .8f), (1.5f, .6f, 1.4f), .11f, DarkWood);
        iso.Foliage(1.45f, .7f, 1.55f, .52f, Hex("F27A4A"), seed: 2);
        iso.Foliage(.85f, 1.1f, 1.95f, .76f, Hex("FF9F45"), seed: 7);
        iso.Foliage(1.1f, .95f, 2.5f, .4f, Hex("FFC14D"), seed: 9);
    })
    { Litter = iso => iso.Strew((1, 1, 0), 62, 33, 17, i => Fallen(iso, i, Orange, Sun, Hex("E8703F"))) };

    /// <summary>Its lights wind around the crown.</summary>
    public static readonly Item LightLittle = new(2, 2, iso =>
    {
        iso.Drum(1, 1, .5f, 0, .42f, Hex("F6E3CC"), taper: 1.1f);
        // The soil's radius of .46 stays within the pot's rim, which the taper widens from .5 to
        // .55.
        iso.Drum(1, 1, .46f, .42f, .03f, Choco);
        iso.Bar((1, 1, .4f), (1, 1, 1.4f), .15f, DarkWood);
        iso.Foliage(1, 1, 2, .84f, Hex("5DB36A"), seed: 5, squash: 1.05f);
        // The middle of the crown as a flat point; it must match the foliage's centre above, or
        // the lights slide off the tree.
        var crown = iso.Point(1, 1, 2);
        // Each pair holds a row's offset from the crown's middle, negative being higher, and half
        // the width of its wire. The widest row lies nearest the middle.
        foreach (var (y, width) in new[] { (-26f, 30f), (-4, 43), (19, 38) })
        {
            iso.At(crown.X, crown.Y + y, 0, 1, () =>
                iso.Stroke(Cream.Opacity(.8f), 1.5f, -width, -5, 0, 8, width, -9));
            for (var i = -2; i <= 2; i++)
            {
                var x = crown.X + i * width * .44f;
                // Follows the sagging wire: the middle bulb hangs 9 below the row's origin, its
                // neighbours 6, and the outer two sit 3 above it.
                var drop = crown.Y + y + 9 - i * i * 3f;
                // The width shifts the first colour: 30 gives (-2 + 5 + 30) % 5 = 3, Sky, while 43
                // and 38 both start at 1, Coral.
                var color = Lights[(i + 5 + (int)width) % Lights.Length];
                iso.Shine(x, drop, 12, color, .5f);
                using var bulb = Paths.Oval(x, drop, 4.4f, 5.2f);
                iso.KeepSnowOff(bulb);
                iso.Shape(bulb, color.Light(.5f), .6f);
            }
        }
    });

    /// <summary>A cypress.</summary>
    public static readonly Item BigNarrow = new(2, 2, iso =>
    {
        iso.Trunk((1, 1, 0), (1, 1, .8f), .28f, DarkWood);
        // The four tiers must overlap to read as one tree. With radius times squash as half the
        // height, this one reaches about 2.58 and the next begins near 1.91.
        iso.Foliage(1, 1, 1.6f, .78f, Hex("4FA873"), seed: 3, squash: 1.25f);
        iso.Foliage(1, 1, 2.9f, .66f, Hex("57B27A"), seed: 4, squash: 1.5f);
        iso.Foliage(1, 1, 4.25f, .45f, Hex("61BC82"), seed: 6, squash: 1.75f);
        iso.Foliage(1, 1, 5.2f, .2f, Hex("6CC68B"), seed: 8, squash: 2);
    });

    /// <summary>With a swing.</summary>
    public static readonly Item BigRound = new(4, 4, iso =>
    {
        iso.Trunk((2, 2, 0), (2, 2, 2.9f), .6f, DarkWood);
        iso.Branch((2, 2, 1.7f), (3.3f, 1, 2.9f), .26f, DarkWood);
        iso.Foliage(1.2f, 1.2f, 3.6f, 1.2f, Hex("5EAE4C"), seed: 1);
        iso.Foliage(3.1f, 1, 3.3f, 1.15f, Hex("66B850"), seed: 2);
        iso.Foliage(.95f, 3, 3.3f, 1.2f, Hex("66B850"), seed: 3);
        // Both ropes hang straight, with no sag, and end at .75, inside the board that spans .68
        // to .78. The board reaches .13 beyond either rope.
        foreach (var x in new[] { 2.95f, 3.75f })
            iso.Rope((x, 2, 3.2f), (x, 2, .75f), 0, 2.4f, Cream.Shade(.2f));
        iso.Box(2.82f, 1.8f, 1.06f, .42f, .68f, .1f, Coral, round: .04f);
        // The last two clumps come after the swing, so that leaves cover the upper ends of the
        // ropes.
        iso.Foliage(2, 2, 4.2f, 1.7f, Hex("72C455"), seed: 5, squash: .85f);
        iso.Foliage(2.9f, 2.3f, 3.35f, 1, Hex("6DC052"), seed: 6, squash: .8f);
    });

    /// <summary>
    /// Both branches start at 1.3, a little below the trunk's end at 1.5, which hides the joint,
    /// and each ends inside a clump of blossom.
    /// </summary>
    public static readonly Item Cherry = new(4, 4, iso =>
    {
        var blossom = Hex("FFB2CB");
        iso.Trunk((2, 2, 0), (1.9f, 2.1f, 1.5f), .46f, Woodland.CherryBark, bend: .12f);
        iso.Branch((1.9f, 2.1f, 1.3f), (1, 2.9f, 2.6f), .26f, Woodland.CherryBark, bend: -.2f);
        iso.Branch((1.9f, 2.1f, 1.3f), (3.1f, 1.2f, 2.8f), .28f, Woodland.CherryBark, bend: .2f);
        iso.Foliage(2, 1.3f, 3.6f, 1.15f, blossom.Shade(.12f), seed: 2, squash: .8f);
        iso.Foliage(3.1f, 1.1f, 3, 1.15f, blossom, seed: 3, squash: .72f);
        iso.Foliage(1, 2.9f, 2.75f, 1.2f, blossom, seed: 4, squash: .72f);
        iso.Foliage(2.1f, 2.2f, 3.7f, 1.25f, Hex("FFC3D6"), seed: 5, squash: .75f);
        // A count of 0 leaves the crown bare of single blossoms in winter. Otherwise i % 4 makes 5
        // of the 20 rose and 15 white.
        iso.Strew((2.05f, 2.05f, 3.4f), 96, 40, iso.IsWinter ? 0 : 20, i => Flowers.Blossom(iso, 0, 0, 4.6f, i % 4 == 0 ? Rose : White));
    })
    { Litter = iso => iso.Strew((2, 2, 0), 126, 64, 38, i => Fallen(iso, i, Petals)) };

    /// <summary>Leans like an old bonsai.</summary>
    public static readonly Item LittleCherry = new(2, 2, iso =>
    {
        iso.Trunk((1.2f, .8f, 0), (.95f, 1.05f, 1.5f), .22f, Woodland.CherryBark, bend: .45f);
        iso.Foliage(1.4f, .6f, 1.5f, .46f, Hex("FF9DBD"), seed: 3, squash: .7f);
        iso.Foliage(.72f, 1.25f, 1.75f, .66f, Hex("FFB2CB"), seed: 6, squash: .72f);
        iso.Foliage(1.12f, .9f, 2.25f, .5f, Hex("FFC6D8"), seed: 8, squash: .72f);
        iso.Strew((1, 1, 1.85f), 40, 25, iso.IsWinter ? 0 : 8, i => Flowers.Blossom(iso, 0, 0, 4.2f, i % 3 == 0 ? Rose : White));
    })
    { Litter = iso => iso.Strew((1.1f, 1.1f, 0), 56, 28, 13, i => Fallen(iso, i, Petals)) };

    /// <summary>Golden rain: its flowers hang down in long bunches.</summary>
    public static readonly Item YellowFlower = new(2, 2, iso =>
    {
        iso.Trunk((1, 1, 0), (1, 1, 1.9f), .22f, DarkWood, bend: .1f);
        // These bunches come before the crown, which covers their tops; the second, higher set
        // comes after it and hangs in front of the leaves.
        Bunches(iso, 2.3f, 7, length: 5);
        iso.Foliage(1, 1, 2.65f, .98f, Hex("A6CF4E"), seed: 2, squash: .66f);
        Bunches(iso, 2.6f, 5, length: 6);
    })
    { Litter = iso => iso.Strew((1, 1, 0), 50, 26, 14, i => Fallen(iso, i, Sun, Hex("FFE79A"))) };

    public static readonly Item Lemon = new(2, 2, iso =>
    {
        iso.Trunk((1, 1, 0), (1, 1, 1.6f), .26f, DarkWood);
        iso.Foliage(.6f, 1.2f, 1.95f, .66f, Hex("57AE62"), seed: 3);
        iso.Foliage(1.4f, .75f, 2, .7f, Hex("57AE62"), seed: 4);
        iso.Foliage(1, 1, 2.55f, .86f, Hex("67BF69"), seed: 5);
        // The factor 70 turns each lemon 70 degrees further than the one before, so neighbours in
        // the sequence don't lie parallel.
        iso.Strew((1, 1, 2.15f), 48, 42, 10, i => LemonFruit(iso, 1, i * 70));
        iso.At((1.55f, 1.5f, .08f), () => LemonFruit(iso, 1, 20));
        iso.At((1.2f, 1.75f, .08f), () => LemonFruit(iso, .9f, -30));
    });

    /// <summary>On its own little beach.</summary>
    public static readonly Item BabyPalm = new(2, 2, iso =>
    {
        iso.Drum(1, 1, .98f, 0, .05f, Water);
        // Lies at .05, the top of the water, and is drawn before the sand so that the beach covers
        // whatever reaches under it.
        iso.Lying(1, 1, .05f, () => iso.Line(Paths.Petals(0, 0, 84, 9, .08f), White, 7));
        iso.Prism(Foot.Circle(1, 1, .76f), .05f, .13f, Hex("FFE9B8"), taper: .84f, soft: .2f);
        Trees.Palm(iso, .95f, 1.05f, 1.45f, lean: .12f, seed: 4);
        iso.Ball(1.42f, 1.25f, .2f, .13f, Choco.Light(.15f));
        iso.At((.85f, 1.5f, .14f), () => iso.Shape(Paths.Star(8, .5f), Coral, 1), turn: 15);
    });

    /// <summary>Clipped to a ball; the cuttings still lie there.</summary>
    public static readonly Item RoundBush = new(2, 2, iso =>
    {
        iso.Foliage(1, 1, .82f, .9f, Hex("6CC45A"), seed: 11, squash: .95f);
        iso.Strew((1, 1, .85f), 40, 36, iso.IsWinter ? 0 : 11, i => Flowers.Blossom(iso, 0, 0, 3.6f, i % 3 == 0 ? Sun : White));
    })
    { Litter = iso => iso.Strew((1, 1.1f, 0), 62, 32, 18, i => Fallen(iso, i, Leaf, Pine, Hex("B5E37E"))) };

    /// <summary>
    /// Draws around the pen's origin, so the caller places the fruit first. The highlight lies
    /// inside the same turn and size and moves with the skin.
    /// </summary>
    internal static void LemonFruit(Pen pen, float size, float turn) => pen.At(0, 0, turn, size, () =>
    {
        pen.Shape(
            Paths.Blob(-10, 0, -6, -4.6f, 0, -6.2f, 6, -4.6f, 10, 0, 6, 4.6f, 0, 6.2f, -6, 4.6f), Hex("FFE04F"), 1);
        pen.Oval(-2, -2.4f, 2.4f, 1.5f, SKColors.White.Opacity(.85f));
    });

    /// <summary>A leaf or a petal in one of the colours.</summary>
    internal static void Fallen(Pen pen, int i, params SKColor[] colors) => pen.At(0, 0, i * 67, 1, () =>
        pen.Fill(Paths.Blob(-6, 0, 0, -3.4f, 6, 0, 0, 3.4f), colors[i % colors.Length]));

    /// <summary>They hang around the near side of a crown, each of blossoms that end in a bud.</summary>
    private static void Bunches(Iso iso, float z, int count, int length)
    {
        // The winter test is part of the loop's condition, so in winter not a single bunch is
        // drawn.
        for (var i = 0; i < count && !iso.IsWinter; i++)
        {
            // Spreads the bunches over half an ellipse, the half step keeping them off its ends. A
            // count of 5 gives 18, 54, 90, 126 and 162 degrees, and the one at 90 hangs lowest.
            var (sin, cos) = MathF.SinCos((i + .5f) / count * MathF.PI);
            iso.At((1, 1, z), () => iso.At(cos * 50, sin * 15, 0, 1, () =>
            {
                // Runs from the tip up, so that each blossom overlaps the one below it. A length
                // of 5 gives 11 blossoms, 3 units apart.
                for (var k = length * 2; k >= 0; k--)
                {
                    // Narrows from 5 at the top, where k is 0, to 1 at the tip, where k is length
                    // * 2.
                    var width = 5 - 4 * k / (length * 2f);
                    var color = k % 3 == 0 ? Hex("FFE98F") : Sun.Shade(k * .012f);
                    // Even k moves the blossom left and odd k right, by .8 of its width, so the
                    // zigzag closes towards the tip.
                    iso.Oval(width * (k % 2 * 2 - 1) * .8f, k * 3, width, 3.6f, color);
                }
            }));
        }
    }
}
