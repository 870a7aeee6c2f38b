using SkiaSharp;
using static Art.Tone;

namespace Art;

/// <content>Fences of stone, and one of gingerbread.</content>
public static partial class Fences
{
    private const float Thickness = .36f;

    /// <summary>Bricks between pillars, with a cap on top.</summary>
    private static void Wall(Iso iso, float height, SKColor brick, SKColor joint, SKColor cap)
    {
        Pillar(0);
        iso.Box(.1f, .5f - Thickness / 2, 1.8f, Thickness, 0, height, joint, round: 0);
        iso.OnLeft(0, .5f + Thickness / 2, height, 2, () => LayBricks(iso, 200, height, brick));
        iso.Box(.1f, .46f - Thickness / 2, 1.8f, Thickness + .08f, height, .1f, cap, round: .03f);
        Pillar(2);

        void Pillar(float x)
        {
            const float size = .5f;
            var top = height + .16f;
            iso.Box(x - size / 2, .5f - size / 2, size, size, 0, top, joint, round: 0);
            iso.OnLeft(x - size / 2, .5f + size / 2, top, size, () => LayBricks(iso, 50, top, brick));
            iso.OnRight(x + size / 2, .5f + size / 2, top, size, () => LayBricks(iso, 50, top, brick.Shade(.14f)));
            iso.Box(x - .3f, .2f, .6f, .6f, top, .12f, cap, round: .05f);
        }
    }

    private static void LayBricks(Pen pen, int width, float height, SKColor brick)
    {
        const int course = 17;
        const int length = 50;
        pen.Inside(Paths.Rect(1, 0, width - 2, height * 100, 0), () =>
        {
            for (var row = 0; row * course < height * 100; row++)
            {
                for (var x = row % 2 * -length / 2; x < width; x += length)
                    pen.Rect(x + 2, row * course + 2, length - 4, course - 4, 3, brick.Shade((x / 25 + row) % 3 * .06f));
            }
        });
    }

    /// <summary>Smooth plates between posts; paws are cast into them, and ivy has found the way over.</summary>
    private static void Plates(Iso iso, float height)
    {
        for (var i = 0; i < 2; i++)
            Rail(iso, 2, height / 2 * i, height / 2 - .03f, Cement.Light(.25f));
        iso.OnLeft(0, .54f, height, 2, () =>
        {
            foreach (var (x, y) in new[] { (66f, 34f), (128, 98) })
            {
                iso.At(x + 2, y + 2, 12, .4f, () => Motifs.Paw(iso, White));
                iso.At(x, y, 12, .4f, () => Motifs.Paw(iso, Cement.Shade(.22f)));
            }
        });
        Post(iso, 0, height + .1f, Cement, .42f);
        Post(iso, 2, height + .1f, Cement, .42f);
        for (var i = 0; i < 9; i++)
            iso.Leaves(1.74f - i % 3 * .13f - i * .03f, .62f, height + .04f - i * .085f, .15f - i * .007f, Green, seed: i);
    }

    private static void Kerb(Iso iso)
    {
        for (var x = 0f; x <= 2; x += .5f)
            iso.Box(x - .235f, .24f, .47f, .52f, 0, .42f, Cement.Light(.15f), round: .12f);
    }

    /// <summary>They hold hands between gumdrops.</summary>
    private static void Gingerbread(Iso iso)
    {
        Gumdrop(0);
        iso.OnLeft(0, .5f, 1.25f, 2, () =>
        {
            iso.At(62, 60, 0, 1, () => Man(iso));
            iso.At(138, 60, 0, 1, () => Man(iso));
        });
        Gumdrop(2);

        void Gumdrop(float x)
        {
            iso.Drum(x, .5f, .33f, 0, .4f, Coral, taper: .8f, gloss: true);
            iso.Ball(x, .5f, .42f, .265f, Coral, squash: .8f);
        }
    }

    private static void Man(Pen pen)
    {
        var dough = Hex("D99A62");
        using var body = Paths.Build(path =>
        {
            path.AddOval(new(-25, -56, 25, -8));
            path.AddRoundRect(new SKRoundRect(new(-44, -12, 44, 10), 11));
            path.AddRoundRect(new SKRoundRect(new(-20, -12, 20, 36), 12));
            path.AddRoundRect(new SKRoundRect(new(-25, 20, -2, 65), 11));
            path.AddRoundRect(new SKRoundRect(new(2, 20, 25, 65), 11));
        });
        pen.At(3, 2, 0, 1, () => pen.Line(body, dough.Shade(.5f), 5));
        pen.Fill(body, dough);
        foreach (var side in Paths.Sides)
        {
            pen.Oval(side * 9, -35, 3.4f, 4, Ink);
            pen.Oval(side * 15, -25, 4.5f, 3.4f, Tone.Rose.Opacity(.7f));
            pen.Stroke(White, 4, side * 34, -8, side * 34, 6);
            pen.Stroke(White, 4, side * 6, 52, side * 21, 52);
        }
        pen.Stroke(White, 3.4f, -6, -25, 0, -21, 6, -25);
        pen.Oval(0, 2, 4.5f, 4.5f, Coral);
        pen.Oval(0, 17, 4.5f, 4.5f, Leaf);
    }
}
