/*
 * Draws a chalk board and a signpost whose pictures come from shared motifs. Both paint the
 * support first and then work on an upright face, where 100 units match one unit of length, so a
 * picture needs its own centre and scale.
 */
using SkiaSharp;
using static Art.Tone;

namespace Art;

/// <summary>Signboards with pictures instead of text.</summary>
public static class Signs
{
    /// <summary>Drawn with chalk on a folding board.</summary>
    public static readonly Item IceCreamBoard = new(2, 1, iso =>
    {
        // The rear leg slopes from y .1 on the ground to .42 at the top. It comes first, as the
        // board stands in front of it.
        iso.Face(Wood.Shade(.3f), (.2f, .1f, 0), (.2f, .42f, 1.9f), (1.8f, .42f, 1.9f), (1.8f, .1f, 0));
        iso.Box(.12f, .5f, 1.76f, .16f, 0, 2.05f, Wood, round: .08f);
        iso.OnLeft(.12f, .66f, 2.05f, 1.76f, () =>
        {
            iso.Panel(14, 13, 148, 166, 8, Hex("4E8B7D"), 1.4f, .6f);
            iso.At(88, 98, 0, .72f, () => IceCream.Draw(iso, Cones.Waffle, IceCream.Marbled));
            foreach (var (x, y) in new[] { (35f, 45f), (142, 60), (36, 120) })
                iso.At(x, y, 0, 1, () => iso.Sparkle(11));
            iso.Stroke(Cream, 4, 118, 156, 130, 166, 146, 140);
            iso.At(45, 155, 0, .25f, () => Motifs.Heart(iso, Pink));
        });
    });

    /// <summary>Arrows to the ice cream, the flowers and the friends.</summary>
    public static readonly Item Directions = new(2, 1, iso =>
    {
        FlowerBeds.Tuft(iso, (.75f, .4f, 0));
        iso.Bar((1, .5f, 0), (1, .5f, 3.1f), .17f, DarkWood);
        iso.Ball(1, .5f, 3.15f, .15f, Sun);
        Arrow(2.95f, Coral, toTheRight: true, () =>
            iso.At(0, -6, 0, .3f, () => IceCream.Draw(iso, Cones.Waffle, IceCream.Marbled)));
        Arrow(2.25f, Mint, toTheRight: false, () => FlowerBeds.Daisy(iso, 0, 0, 17, White));
        Arrow(1.55f, Sun, toTheRight: true, () =>
            iso.At(0, 0, 0, .42f, () => Motifs.Paw(iso, White)));
        FlowerBeds.Tuft(iso, (1.15f, .7f, 0));

        void Arrow(float top, SKColor color, bool toTheRight, Action picture)
        {
            iso.Cast([(.2f, .6f, top), (1.8f, .6f, top), (1.8f, .6f, top - .5f), (.2f, .6f, top - .5f)]);
            // An x scale of -1 mirrors the arrow around 100, where the post stands. The picture
            // inside is mirrored once more, and -1 * -1 = 1 leaves it the right way round. Its own
            // size is up to the caller.
            iso.OnLeft(0, .62f, top, 2, () => iso.At(100, 29, 0, toTheRight ? 1 : -1, 1, () =>
            {
                iso.Shape(Paths.Poly(6, -74, -27, 66, -27, 96, 0, 66, 27, -74, 27), color, 2);
                iso.KeepSnowOff(Paths.Rect(-30, -25, 64, 50, 20));
                iso.At(4, 0, 0, toTheRight ? 1 : -1, 1, picture);
            }));
        }
    });
}
