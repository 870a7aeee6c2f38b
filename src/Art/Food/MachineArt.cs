/*
 * Draws the soft-ice machine as separate figures, so that the nozzle, lever, tray, face and marks
 * can be placed on their own over the casing. The casing is painted from back to front by Body,
 * Hollow, Head and Base, each of which covers edges left by the ones before. Face combines cheeks,
 * eyes and mouth, and picks their shapes by mood. Polish gives the metal parts their common shine.
 * The coordinates of the bay, its rulers and the measuring lines depend on each other, so a change
 * to one needs a look at the others.
 */
using SkiaSharp;
using static Art.Tone;

namespace Art;

/// <summary>The soft-ice machine. The casing's (0, 0) is the middle of the screen; the other parts have their own pivots.</summary>
public static class MachineArt
{
    private const float LineWidth = 5;

    private static readonly SKColor Enamel = Hex("9BE3D0");
    private static readonly SKColor Chrome = Hex("DDE3F0");
    private static readonly SKColor Bay = Hex("3F8F94");

    /// <summary>
    /// Eye and Mouth send moods without a case of their own to their default branch, so a new value
    /// gets the calm face until it is given cases there.
    /// </summary>
    public enum Mood
    {
        Calm,
        Blinking,
        Eager,
        Straining,
        Worried,
        Proud,
    }

    public static readonly Figure Casing = new(new(-440, -1000, 440, 620), pen =>
    {
        // Feet and side box come before the body and base, which cover their inner edges. Of the
        // feet, only the part from 586 to 606 stays visible.
        foreach (var side in Paths.Sides)
            pen.Panel(side * 310 - 55, 550, 110, 56, 22, Chrome.Shade(.4f), LineWidth);
        pen.Panel(350, -390, 66, 140, 28, Chrome, LineWidth);
        // The order matters: the head reaches down to -400 and hides the top of the bay at -440,
        // and the base starts at 392 and hides the bay's lower edge at 410.
        Body(pen);
        Hollow(pen);
        Head(pen);
        Base(pen);
    });

    /// <summary>Its mouth is at (0, 0).</summary>
    public static readonly Figure Nozzle = new(new(-160, -160, 160, 30), pen =>
    {
        // The lower points alternate in height, which gives the mouth its wavy edge. The collar,
        // painted next, covers the top of the spout.
        using var spout = Paths.Poly(5, -78, -70, 78, -70, 54, 8, 40, -8, 27, 12, 13, -6, 0, 14, -13, -6, -27, 12, -40, -8, -54, 8);
        Polish(pen, spout);
        Polish(pen, Paths.Rect(-140, -146, 280, 92, 34));
        foreach (var side in Paths.Sides)
            pen.Shape(Paths.Oval(side * 104, -100, 11, 11), Chrome.Shade(.4f), 3);
        pen.At(0, -100, 0, .52f, () => Icons.Heart(pen));
    });

    /// <summary>Turns around (0, 0), clockwise when it is pulled.</summary>
    public static readonly Figure Lever = new(new(-50, -270, 190, 50), pen => pen.At(0, 0, 26, 1, () =>
    {
        Polish(pen, Paths.Rect(-15, -190, 30, 200, 14));
        pen.Shape(Paths.Oval(0, 0, 36, 36), Chrome, LineWidth);
        pen.Shape(Paths.Oval(0, 0, 13, 13), Chrome.Shade(.5f));
        // The lever leans 26 degrees at rest, so the ball's centre lies at about (92, -189) from
        // the pivot. With its radius of 58 it reaches about 150 to the right and 247 up, which is
        // why the box is not even on both sides.
        pen.Shape(Paths.Oval(0, -210, 58, 58), Red, LineWidth);
        pen.At(-26, -222, 10, 1, () => pen.Oval(0, 0, 11, 19, White.Opacity(.85f)));
    }));

    public static readonly Figure Tray = new(new(-250, -50, 250, 70), pen =>
    {
        pen.Shape(Paths.Rect(-232, 10, 464, 42, 18), Chrome.Shade(.35f), 4);
        pen.Shape(Paths.Poly(18, -200, -36, 200, -36, 236, 30, -236, 30), Chrome.Light(.3f), 4, depth: .5f);
        // The slots are 28 apart at the back and 32 at the front, so they spread towards the
        // viewer as the tray's sides do.
        for (var i = -6; i <= 6; i++)
            pen.Stroke(Chrome.Shade(1).Mix(Night, .2f), 9, i * 28, -19, i * 32, 13);
    });

    /// <summary>Points to the right.</summary>
    public static readonly Figure Arrow = new(new(-76, -76, 76, 84), pen =>
    {
        // A darker disc 9 lower gives the button its thickness.
        pen.Shape(Paths.Oval(0, 9, 62, 62), Coral.Shade(.6f), 4);
        pen.Shape(Paths.Oval(0, 0, 62, 60), Coral, 4);
        pen.Fill(Paths.Poly(12, -20, -34, 36, 0, -20, 34), White);
    });

    /// <summary>White, to be tinted.</summary>
    public static readonly Figure MeasuringLine = new(new(-330, -36, 330, 36), pen =>
    {
        pen.Rect(-280, -3.5f, 560, 7, 3.5f, SKColors.White);
        // The pointers overlap the ends of the bar, from 244 to 280, and reach out to 324, across
        // the rulers at 278 to 322.
        foreach (var side in Paths.Sides)
            pen.Fill(Paths.Poly(11, side * 244, 0, side * 276, -24, side * 324, -24, side * 324, 24, side * 276, 24), SKColors.White);
    });

    /// <summary>Fills the space between the lines; 100 high.</summary>
    public static readonly Figure Band = new(new(-290, -50, 290, 50), pen =>
    {
        var (edge, middle) = (SKColors.White.Opacity(.12f), SKColors.White.Opacity(.5f));
        // The fill is strongest, .5, along the upper and lower limits and fades to .12 at y = 0.
        // Both halves have the same colour there, so no seam shows.
        pen.Fill(Paths.Rect(-290, -50, 580, 50, 0), middle, edge);
        pen.Fill(Paths.Rect(-290, 0, 580, 50, 0), edge, middle);
    });

    public static readonly Figure TouchMark = new(new(-110, -110, 110, 110), pen =>
    {
        pen.Oval(0, 0, 104, 104, SKColors.White.Opacity(.4f));
        pen.Oval(0, 0, 78, 78, SKColors.White);
        pen.Line(Paths.Oval(0, 0, 78, 78), Ink.Opacity(.55f), LineWidth);
        pen.At(0, 0, 0, .95f, () => Icons.Paw(pen, Ink.Opacity(.4f)));
    });

    public static Figure FlavorScreen(Swirl swirl) =>
        new(new(-90, -90, 90, 90), pen => pen.At(0, 0, 0, 1.45f, () => swirl.Sign(pen)));

    public static Figure Face(Mood mood) => new(new(-260, -90, 260, 100), pen =>
    {
        foreach (var side in Paths.Sides)
        {
            // Scales both the size and the opacity of the cheeks; .62 * 1.3 is about .81, still
            // below full.
            var flush = mood is Mood.Straining or Mood.Worried ? 1.3f : 1;
            pen.Soft(Paths.Oval(side * 178, 36, 42 * flush, 23 * flush), Hex("FF8FA6").Opacity(.62f * flush), 8);
            // Only the straining eye is mirrored: it is drawn as the right one, an angle that
            // points to the middle, and the left one needs the reverse. The others keep a scale of
            // 1, so that the highlights fall on the same side in both eyes.
            pen.At(side * 116, -8, 0, mood == Mood.Straining ? side : 1, 1, () => Eye(pen, mood));
        }
        Mouth(pen, mood);
        if (mood is Mood.Straining or Mood.Worried)
            pen.At(206, -44, -18, 1, () => pen.Shape(Paths.Mirror(0, -32, 6, -14, 17, 8, 11, 22, 0, 25), Sky.Light(.4f), 3.5f));
    });

    private static void Eye(Pen pen, Mood mood)
    {
        switch (mood)
        {
            case Mood.Blinking:
                pen.Stroke(Night, 10, -24, 4, 0, 12, 24, 4);
                break;
            case Mood.Proud:
                pen.Stroke(Night, 11, -26, 10, -14, -10, 14, -10, 26, 10);
                break;
            case Mood.Straining:
                pen.Stroke(Night, 11, 24, -22, -20, 0);
                pen.Stroke(Night, 11, 24, 20, -20, 0);
                break;
            case Mood.Worried:
                pen.Shape(Paths.Oval(0, 0, 30, 33), White, 6, depth: .2f);
                pen.Oval(0, 12, 12, 13, Night);
                break;
            // Calm and Eager. Eager enlarges the eye by a quarter, from 23 by 28 to 28.75 by 35;
            // the small lower highlight moves outwards but keeps its size.
            default:
                var size = mood == Mood.Eager ? 1.25f : 1;
                pen.Oval(0, 0, 23 * size, 28 * size, Night);
                pen.Oval(-7 * size, -10 * size, 8.5f * size, 9 * size, White);
                pen.Oval(9 * size, 11 * size, 4, 4, White.Opacity(.8f));
                break;
        }
    }

    private static void Mouth(Pen pen, Mood mood)
    {
        switch (mood)
        {
            case Mood.Straining or Mood.Worried:
                pen.Stroke(Night, 9, -42, 34, -25, 22, -8, 36, 8, 22, 25, 36, 42, 24);
                break;
            case Mood.Eager or Mood.Proud:
                var open = Paths.Mirror(0, 14, 34, 12, 28, 46, 0, 60);
                pen.Fill(open, Night);
                // The tongue reaches down to 78, past the mouth's end at 60, and is cut off by the
                // clip.
                pen.Inside(open, () => pen.Oval(0, 58, 24, 20, Rose));
                break;
            // Calm and Blinking share this mouth, so a blink changes nothing but the eyes.
            default:
                pen.Stroke(Night, 9, -36, 18, -26, 32, -10, 32, 0, 18);
                pen.Stroke(Night, 9, 36, 18, 26, 32, 10, 32, 0, 18);
                break;
        }
    }

    private static void Body(Pen pen)
    {
        using var body = Paths.Rect(-355, -700, 710, 1120, 50);
        pen.Fill(body, Enamel.Light(.15f), Enamel.Shade(.2f), 0);
        // The two strips of shine fit between the body's edge at -355 and the bay at -296.
        pen.Rect(-345, -330, 12, 420, 6, White.Opacity(.55f));
        pen.Rect(-345, 110, 12, 44, 6, White.Opacity(.55f));
        pen.Line(body, Enamel.Line(), LineWidth);
    }

    /// <summary>The bay is dark, so that every cream and the lines stand out against it.</summary>
    private static void Hollow(Pen pen)
    {
        // The clip lets back wall, floor and shadow run past the rounded opening. The outline has
        // to wait until after it, or they would cover its inner half.
        using var opening = Paths.Rect(-296, -440, 592, 850, 44);
        pen.Fill(opening, Bay.Shade(.3f), Bay.Mix(Enamel, .25f));
        pen.Inside(opening, () =>
        {
            pen.Fill(Paths.Rect(-240, -440, 480, 750, 20), Bay, Bay.Mix(Enamel, .5f));
            for (var x = -180; x <= 180; x += 60)
                pen.Rect(x - 2, -440, 4, 750, 0, White.Opacity(.08f));
            pen.Glow(0, -90, 340, Hex("E8FFF0"), .3f);
            // The floor starts at the width of the back wall and widens to 310, past the opening's
            // 296, which gives the bay its depth. It begins 4 above the wall's lower end, so no
            // gap shows.
            pen.Fill(Paths.Poly(0, -240, 306, 240, 306, 310, 410, -310, 410), Bay.Mix(Enamel, .45f), Enamel);
            pen.Soft(Paths.Rect(-320, -480, 640, 130, 0), Hex("23505E").Opacity(.55f), 24);
        });
        pen.Line(opening, Enamel.Line(), LineWidth);
        foreach (var side in Paths.Sides)
            pen.At(0, 0, 0, side, 1, () => Ruler(pen));
    }

    /// <summary>The scale along which the pointers of the measuring lines slide.</summary>
    private static void Ruler(Pen pen)
    {
        pen.Panel(278, -390, 44, 690, 20, Cream, 4, depth: .5f);
        // The 23 marks run from -356 to 260; the even ones are long, so the scale both starts and
        // ends with a long one.
        for (var i = 0; i < 23; i++)
            pen.Rect(282, -356 + i * 28, i % 2 == 0 ? 24 : 13, 5, 2.5f, Bay.Opacity(.7f));
    }

    private static void Head(Pen pen)
    {
        foreach (var side in Paths.Sides)
        {
            // The ears come before the head, which covers their lower ends.
            pen.At(side * 262, -905, side * 22, 1, () =>
            {
                pen.Shape(Paths.Poly(40, -92, 40, 0, -104, 92, 40), Enamel, LineWidth);
                pen.Shape(Paths.Poly(20, -48, 14, 0, -62, 48, 14), Pink);
            });
        }
        using var head = Paths.Poly(150, -378, -935, 378, -935, 378, -560, 378, -400, -378, -400, -378, -560);
        pen.Shape(head, Enamel, LineWidth, depth: .8f);
        pen.Stroke(White.Opacity(.7f), 18, -338, -760, -322, -838, -262, -890);
        pen.Oval(-340, -716, 9, 9, White.Opacity(.7f));
        pen.Panel(-262, -884, 524, 200, 92, Cream, 4, depth: .6f);
        Polish(pen, Paths.Rect(-226, -664, 452, 196, 44));
        // The glass leaves a frame of about 16 of the polished metal behind it.
        using var glass = Paths.Rect(-210, -649, 420, 166, 32);
        pen.Fill(glass, Hex("3A4A63"), Hex("4E6B7D"));
        pen.Inside(glass, () => pen.Fill(Paths.Poly(0, 90, -660, 150, -660, 90, -470, 30, -470), White.Opacity(.06f)));
    }

    private static void Base(Pen pen)
    {
        pen.Shape(Paths.Poly(20, -362, 392, 362, 392, 416, 550, -416, 550), Enamel.Light(.45f), LineWidth, depth: .4f);
        // This bar covers the lower edge of the base at 550 as well as the tops of the feet.
        pen.Panel(-420, 528, 840, 58, 26, Cream, LineWidth, depth: .8f);
        pen.Rect(-384, 551, 768, 12, 6, Coral.Opacity(.8f));
    }

    /// <summary>
    /// Places the shine by the shape's bounds, from 20 to 30 percent of the width: on the nozzle's
    /// collar, 280 wide from -140, that is -84 to -56. The clip fits it to the shape. The path is
    /// only read, and stays the caller's to dispose.
    /// </summary>
    private static void Polish(Pen pen, SKPath metal)
    {
        var box = metal.Bounds;
        pen.Fill(metal, Chrome.Light(.7f), Chrome.Shade(.4f), 60);
        pen.Inside(metal, () => pen.Rect(
            box.Left + box.Width * .2f, box.Top, box.Width * .1f, box.Height, 0, SKColors.White.Opacity(.6f)));
        pen.Line(metal, Chrome.Line(), 4);
    }
}
