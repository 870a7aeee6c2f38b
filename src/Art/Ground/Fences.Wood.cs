using SkiaSharp;
using static Art.Tone;

namespace Art;

/// <content>Fences of boards, bars and lattice.</content>
public static partial class Fences
{
    /// <summary>Boards between posts; their tops may swing up towards the ends, below golden knobs.</summary>
    private static void Pickets(Iso iso, int length, float height, SKColor wood, bool pointed = false, float swing = 0)
    {
        const float width = .3f;
        foreach (var z in new[] { .2f, height - .28f })
            Rail(iso, length, z, .12f, wood.Shade(.1f));
        for (var x = -.5f; x < length + 1; x += .5f)
        {
            var top = height + swing * MathF.Cos(x / length * MathF.Tau);
            if (x % 1 != 0)
            {
                Post(iso, x, top + .1f, wood, .2f);
                if (swing > 0)
                    iso.Ball(x, .5f, top + .19f, .14f, Sun);
                continue;
            }
            iso.Box(x - width / 2, .5f, width, .1f, 0, top, wood, round: .02f);
            if (pointed)
                iso.Face(wood, (x - width / 2, .6f, top), (x, .6f, top + .18f), (x + width / 2, .6f, top));
        }
    }

    /// <summary>Tall boards with a heart-shaped hole, and daisies at the foot.</summary>
    private static void TallBoards(Iso iso)
    {
        const float height = 1.5f;
        var wood = Hex("E3B283");
        for (var x = -.5f; x < 2.5f; x += .5f)
            iso.Box(x, .46f, .5f, .12f, 0, height, wood.Shade(x % 1 == 0 ? .07f : 0), round: .02f);
        Rail(iso, 2, height, .12f, Honey.Light(.3f));
        iso.OnLeft(0, .58f, height, 2, () =>
        {
            iso.At(75, 48, 0, .42f, () => Motifs.Heart(iso, Hex("8A5B4B")));
            foreach (var (x, y) in new[] { (22f, 92f), (36, 26), (128, 108), (176, 40) })
                iso.Line(Paths.Oval(x, y, 4, 7), wood.Shade(.35f), 2.4f);
        });
        foreach (var x in Posts(2))
            Post(iso, x, height + .16f, wood, .2f);
        for (var i = 0; i < 3; i++)
        {
            iso.At((.3f + .52f * i, .78f, .02f), () =>
            {
                iso.Stroke(Green.Shade(.2f), 2.4f, -4, 0, -5, -7);
                iso.Stroke(Green.Shade(.1f), 2.4f, 4, 0, 6, -6);
                iso.Stroke(Green.Shade(.2f), 2.2f, 0, 0, 0, -9 - i % 2 * 4);
                Flowers.Blossom(iso, 0, -11 - i % 2 * 4, 4.2f, i == 1 ? Pink : White);
            });
        }
    }

    /// <summary>Ends in the middle of the next cells.</summary>
    private static void Rail(Iso iso, int length, float z, float height, SKColor color) =>
        iso.Box(-.5f, .44f, length + 1, .12f, z, height, color, round: .02f);

    private static void FlowerBoxes(Iso iso)
    {
        Pickets(iso, 2, .9f, Painted, pointed: true);
        iso.Box(.3f, .6f, 1.4f, .3f, .34f, .26f, Honey, round: .06f);
        for (var i = 0; i < 5; i++)
        {
            iso.Leaves(.42f + .29f * i, .74f, .66f, .17f, Green, seed: i);
            var color = i % 2 == 0 ? Rose(i) : Sun;
            iso.At((.42f + .29f * i, .78f, .74f), () => iso.At(0, i % 2 * 4 - 3, 0, 1, () => Blossom(iso, color)));
        }

        static SKColor Rose(int i) => i == 2 ? Coral : Pink.Shade(.1f);
    }

    private static void SnowyPickets(Iso iso)
    {
        Pickets(iso, 2, .8f, Hex("C8926B"));
        for (var x = -.5f; x < 3; x += .5f)
            iso.Ball(x, x % 1 == 0 ? .55f : .5f, x % 1 == 0 ? .84f : .94f, .2f, Hex("F4F8FF"), squash: .62f);
    }

    /// <summary>Overlapping boards without gaps.</summary>
    private static void Slats(Iso iso)
    {
        for (var i = 0; i < 5; i++)
            Rail(iso, 2, .08f + .32f * i, .29f, Hex("F0C898").Shade(i % 2 * .07f));
        foreach (var x in Posts(2))
            Post(iso, x, 1.75f, Hex("A07C78"), .2f);
    }

    /// <summary>Round poles through round posts.</summary>
    private static void Rails(Iso iso)
    {
        var wood = Hex("BF8A60");
        foreach (var z in new[] { .32f, .76f })
            iso.Bar((-.5f, .5f, z), (2.5f, .5f, z), .15f, wood.Light(.15f));
        foreach (var x in Posts(2))
            iso.Drum(x, .5f, .16f, 0, 1.08f, wood.Shade(.08f));
    }

    private static void Crossed(Iso iso)
    {
        foreach (var x in Posts(1))
        {
            iso.Bar((x + .1f, .5f, .2f), (x + .9f, .5f, .84f), .1f, Painted);
            iso.Bar((x + .1f, .52f, .84f), (x + .9f, .52f, .2f), .1f, Painted);
        }
        foreach (var z in new[] { .08f, .86f })
            Rail(iso, 2, z, .13f, Painted);
        foreach (var x in Posts(2))
            Post(iso, x, 1.12f, Painted, .26f);
    }

    private static void Lattice(Iso iso, SKColor wood, bool vine = false)
    {
        iso.OnLeft(-.5f, .5f, 1.2f, 3, () => iso.Inside(Paths.Rect(0, 0, 300, 106, 0), () =>
        {
            foreach (var (color, width) in new[] { (wood.Line().Opacity(.55f), 10f), (wood, 6.5f) })
            {
                for (var x = -100; x < 300; x += 25)
                {
                    iso.Stroke(color, width, x, 0, x + 106, 106);
                    iso.Stroke(color, width, x + 106, 0, x, 106);
                }
            }
        }));
        foreach (var z in new[] { .08f, 1.14f })
            Rail(iso, 2, z, .13f, wood);
        if (vine)
            Vine(iso);
        foreach (var x in Posts(2))
        {
            Post(iso, x, 1.32f, wood, .24f);
            iso.Ball(x, .5f, 1.39f, .14f, wood);
        }
    }

    private static void Vine(Iso iso)
    {
        for (var i = 0; i < 8; i++)
            iso.Leaves(.3f + .2f * i, .6f, .3f + .11f * (i % 4) + .04f * i, .17f, Green, seed: i);
        for (var i = 1; i < 8; i += 3)
            iso.At((.3f + .2f * i, .68f, .32f + .11f * (i % 4) + .04f * i), () => Flowers.Blossom(iso, 0, 0, 5, Lilac));
    }

    private static void Pipes(Iso iso)
    {
        var steel = Hex("A9C4D6");
        foreach (var z in new[] { .25f, .55f, .85f })
            iso.Bar((-.5f, .5f, z), (2.5f, .5f, z), .1f, steel.Light(.2f));
        foreach (var x in Posts(2))
        {
            iso.Drum(x, .5f, .12f, 0, 1, steel, gloss: true);
            iso.Ball(x, .5f, 1.04f, .15f, Hex("F7C86A"), squash: .8f);
        }
    }

    private static void Spears(Iso iso)
    {
        var iron = Hex("8A7D9C");
        foreach (var z in new[] { .15f, .95f })
            Rail(iso, 2, z, .07f, iron);
        for (var x = -.5f; x < 2.6f; x += .25f)
        {
            iso.Bar((x, .5f, 0), (x, .5f, 1.22f), .07f, iron);
            iso.At((x, .5f, 1.25f), () =>
            {
                using var tip = Paths.Poly(1, -4.5f, 0, 0, -10, 4.5f, 0, 0, 5);
                iso.KeepSnowOff(tip);
                iso.Fill(tip, Hex("F0C470"));
            });
        }
    }
}
