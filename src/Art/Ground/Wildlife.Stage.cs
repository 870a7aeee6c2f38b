/*
 * Draws the props of the busking stage: a string of lights, speakers, a microphone, a guitar and a
 * hat. The first three place themselves in grid units on the stage, whose floor is at z = .5.
 * Guitar and Hat draw on a Pen around its origin, so the caller must first move there with iso.At.
 */
using SkiaSharp;
using static Art.Tone;

namespace Art;

/// <content>What the buskers brought.</content>
public static partial class Wildlife
{
    private static void Lights(Iso iso)
    {
        SKColor[] bulbs = [Sun, Coral, Mint, Sky, Rose];
        var (from, to) = (new Point3(.6f, .55f, 4.1f), new Point3(7.4f, .55f, 4.1f));
        iso.Rope(from, to, .3f, 2, Hex("8A6A72"));
        // Takes the same ends and sag as the rope, or the bulbs would leave it. The five colours
        // repeat, so bulb 5 is Sun again.
        iso.Hang(from, to, .3f, 11, i => iso.Shape(Paths.Oval(0, 7, 6, 7.5f), bulbs[i % bulbs.Length].Light(.3f), .8f));
    }

    private static void Speaker(Iso iso, float x)
    {
        iso.Box(x, .9f, 1, .8f, .5f, 1.6f, Hex("8B7BA6"), round: .1f);
        // Sets the origin on the front face, at y = .9 + .8 and z = .5 + 1.6, the box's top edge.
        iso.OnLeft(x, 1.7f, 2.1f, 1, () =>
        {
            foreach (var (y, radius) in new[] { (45, 24), (108, 36) })
            {
                iso.Oval(50, y, radius, radius, Hex("6A5C85"));
                iso.Oval(50, y, radius * .6f, radius * .6f, Hex("B7A9CF"));
                iso.Oval(50, y, radius * .25f, radius * .25f, Hex("6A5C85"));
            }
        });
    }

    private static void Microphone(Iso iso, float x, float y)
    {
        iso.Drum(x, y, .3f, .5f, .07f, Hex("8A7A92"));
        // Starts at .55, inside the foot that ends at .57, so no gap shows.
        iso.Bar((x, y, .55f), (x, y, 2), .06f, Hex("A898B0"));
        iso.Ball(x, y, 2.1f, .15f, Hex("C9D3DE"));
    }

    private static void Guitar(Pen pen)
    {
        pen.Panel(-4.5f, -98, 9, 60, 2, DarkWood, 1);
        pen.Panel(-7, -110, 14, 17, 4, DarkWood.Shade(.2f), 1);
        // Painted after the neck, whose lower end at -38 it hides, since the body begins at -48.
        pen.Shape(Paths.Mirror(0, -48, 13, -44, 13, -32, 11, -26, 20, -14, 16, 1, 0, 4), Hex("F2A65A"), 1.2f);
        pen.Oval(0, -25, 6.5f, 6.5f, Choco);
        pen.Rect(-8, -9, 16, 3.5f, 1, Choco);
        pen.Stroke(Cream, 1.1f, -1.5f, -98, -1.5f, -8);
        pen.Stroke(Cream, 1.1f, 1.5f, -98, 1.5f, -8);
    }

    /// <summary>Lies upside down, with the first coins in it.</summary>
    private static void Hat(Pen pen)
    {
        pen.Shape(Paths.Blob(-18, -12, 18, -12, 14, 4, 0, 7, -14, 4), Hex("7E6BB0"), 1);
        pen.Shape(Paths.Oval(0, -12, 28, 10), Hex("9683C6"), 1);
        pen.Oval(0, -12, 18, 6, Hex("5F4F8C"));
        // The coins come last and are centred within the dark opening, which spans 18 to either
        // side.
        foreach (var (x, y) in new[] { (-7f, -12f), (6, -11), (0, -14) })
            pen.Shape(Paths.Oval(x, y, 6, 3.6f), Sun, .8f);
    }
}
