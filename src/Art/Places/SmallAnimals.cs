/*
 * Draws the small animals as cutouts and makes the movements that carry them over the ground. Each
 * drawing goes through Animal, which outlines it, lays a shadow beneath it and gives it a hop and
 * a place under the snow; Listener takes that last trait back. Walk and Scuttle return functions
 * of time alone, so that details can share them and no state is kept.
 */
using SkiaSharp;
using static Art.Tone;

namespace Art;

/// <summary>Little ones that cross the sides of a place. They look to the right and stand on (0, 0).</summary>
internal static class SmallAnimals
{
    public static readonly Cutout Hedgehog = Animal("Hedgehog", new(-34, -40, 40, 6), brush =>
    {
        var spines = new Ramp("5F4A4C", "8F6F62", "C2A184");
        using var back = Paths.Blob(-26, -2, -28, -18, -12, -31, 8, -28, 18, -12, 14, 0);
        using var coat = Paths.Fluffy(back, 9, .5f);
        // The feet come before body and coat, which cover their upper halves.
        foreach (var x in new[] { -14, 0, 12 })
            brush.Oval(x, 0, 5, 3.4f, Sand.Shade(.25f));
        brush.Fill(Paths.Blob(8, -20, 24, -16, 36, -7, 24, 0, 8, 0), Sand);
        brush.Fill(coat, spines[.7f], spines[.1f]);
        // The remainders spread the spines without chance: x alternates between -20 and -3, while
        // y takes 14 different heights from -8 to -24. For i = 3 that is 51 % 34 = 17 and 15 % 17
        // = 15, so the dab starts at (-3, -23).
        for (var i = 0; i < 14; i++)
            brush.Dab(-20 + i * 17 % 34, -8 - i * 5 % 17, 215, 8, spines[.95f], .4f);
        brush.Oval(36, -8, 3, 2.8f, Night);
        brush.Oval(23, -12, 1.9f, 2.3f, Night);
        brush.Oval(18, -6, 3.4f, 2, Pink.Opacity(.8f));
    });

    public static readonly Cutout Mouse = Animal("Mouse with cheese", new(-46, -40, 34, 6), brush =>
    {
        var fur = new Ramp("8F869C", "BDB4C4", "E6DFE8");
        brush.Stroke(Rose, 2.6f, -14, -5, -28, -2, -36, -12, -44, -10);
        brush.Fill(Paths.Blob(-18, -2, -18, -16, -4, -22, 10, -16, 12, -2), fur[.8f], fur[.3f]);
        brush.Shape(Paths.Oval(5, -28, 7, 7.5f), fur[.5f], 1);
        brush.Oval(5.5f, -27, 4, 4.6f, Pink);
        brush.Fill(Paths.Blob(2, -22, 12, -28, 26, -16, 14, -9, 4, -12), fur[.9f], fur[.55f]);
        brush.Oval(26, -16, 2.4f, 2.2f, Rose);
        brush.Oval(16, -20, 1.9f, 2.3f, Night);
        brush.Fill(Paths.Poly(1.5f, 10, -1, 28, -1, 28, -11), Sun, Orange);
        brush.Oval(22, -4, 2, 1.7f, Orange.Shade(.15f));
    });

    public static readonly Cutout Snail = Animal("Snail", new(-30, -38, 36, 6), brush =>
    {
        brush.Fill(Paths.Blob(-28, 0, -10, -8, 12, -9, 18, -24, 28, -22, 26, -6, 16, 2, -20, 3), Sand.Light(.3f), Sand.Shade(.1f));
        foreach (var x in new[] { 20, 27 })
        {
            brush.Stroke(Sand.Shade(.1f), 2, x, -22, x + 2, -32);
            brush.Oval(x + 2, -33, 2.2f, 2.2f, Night);
        }
        brush.Shape(Paths.Oval(-4, -17, 17, 15), Coral.Light(.25f), 1);
        brush.Stroke(Coral.Shade(.3f), 2.4f, 8, -14, 2, -26, -12, -24, -14, -12, -4, -9, 0, -17, -5, -19);
    });

    public static readonly Cutout Crab = Animal("Crab", new(-34, -34, 34, 6), brush =>
    {
        foreach (var side in Paths.Sides)
        {
            // The knees move out and down from leg to leg, and the feet end at y = 0, 1 and 2.
            // Body and shell are painted after this loop, to cover the roots of legs and eye
            // stalks.
            for (var leg = 0; leg < 3; leg++)
                brush.Stroke(Coral.Shade(.2f), 3, side * 10, -10, side * (20 + leg * 2), -11 + leg * 3, side * (20 + leg * 3), leg);
            brush.Stroke(Coral.Shade(.1f), 4, side * 13, -14, side * 22, -20);
            brush.Fill(Paths.Poly(2, side * 19, -19, side * 20, -31, side * 25, -25, side * 31, -29, side * 29, -18), Coral, Red);
            brush.Stroke(Coral, 2.4f, side * 5, -18, side * 5, -25);
            brush.Oval(side * 5, -27, 3.4f, 3.6f, White);
            brush.Oval(side * 5 + 1, -27, 1.7f, 2, Night);
        }
        brush.Fill(Paths.Blob(-19, -12, -10, -21, 10, -21, 19, -12, 10, -2, -10, -2), Coral.Light(.2f), Red);
        brush.Stroke(Night, 1.5f, -4, -9, 0, -7, 4, -9);
    });

    public static readonly Cutout Bunny = Listener(Animal("Bunny", new(-34, -76, 34, 6), brush =>
    {
        var fur = new Ramp("B99A92", "EBD8CC", "FFF8F0");
        brush.Oval(-24, -9, 8, 8, White);
        // An ear reaches 2 below its pivot at y = -44. The head, painted later and up to y = -51,
        // hides that end.
        foreach (var (x, turn) in new[] { (2f, -12f), (12, 6) })
        {
            brush.At(x, -44, turn, 1, () =>
            {
                brush.Shape(Paths.Oval(0, -14, 6, 16), fur[.6f], 1);
                brush.Oval(1, -13, 3, 11, Pink);
            });
        }
        brush.Fill(Paths.Blob(-24, -2, -25, -20, -8, -32, 10, -26, 14, -4, 8, 0), fur[.85f], fur[.35f]);
        brush.Fill(Paths.Oval(8, -36, 17, 15), fur[.95f], fur[.5f]);
        brush.Oval(13, -38, 2, 2.5f, Night);
        brush.Oval(24, -34, 2.2f, 1.8f, Rose);
        brush.Oval(9, -31, 4, 2.4f, Pink.Opacity(.8f));
        brush.Shape(Paths.Oval(6, -2, 9, 4), fur[.8f], .8f);
    }));

    /// <summary>One that stays where it is, also in the snow.</summary>
    public static Cutout Listener(Cutout animal) => animal with { HidesInSnow = false };

    /// <summary>To the right. It is gone for a moment before it begins anew, and never half transparent for long.</summary>
    public static Movement Walk(float distance, float seconds) => time =>
    {
        // An animal is invisible for the first and last .2 seconds of a round, which hides the
        // jump from the far end back to 0, and fully visible .4 seconds from either end: at .3
        // seconds, .3 / .2 - 1 = .5. A round must last at least .8 seconds to reach full opacity.
        const float fade = .2f;
        var since = (float)(time % seconds);
        return new(distance * since / seconds, 0, Opacity: Math.Clamp(MathF.Min(since, seconds - since) / fade - 1, 0, 1));
    };

    /// <summary>To the right and back again, with small hops.</summary>
    public static Movement Scuttle(float distance, float seconds) => time =>
    {
        // One minus the cosine runs from 0 to 2 and back, so the far end is reached at half time.
        // The hops, at most 2 high, are multiplied by the sine, which is 0 where the animal turns:
        // it stands on the ground there.
        var (sin, cos) = Math.SinCos(Math.Tau * time / seconds);
        return new(distance * (float)(1 - cos) / 2, -2 * (float)Math.Abs(sin * Math.Sin(12 * time)));
    };

    private static Cutout Animal(string name, SKRect bounds, Action<Brush> draw)
    {
        // The outline is made before the shadow is added, so no line runs around the shadow. The
        // new Draw calls the Draw of the outlined cutout held in this variable, not itself.
        var animal = new Cutout(name, bounds, draw) { Reaction = Reaction.Hop, HidesInSnow = true }.Outlined();
        return animal with
        {
            Draw = brush =>
            {
                brush.Shadow(bounds.MidX + 3, 1, bounds.Width * .42f, 4, opacity: .42f);
                animal.Draw(brush);
            },
        };
    }
}
