using SkiaSharp;
using static Art.Tone;

namespace Art;

/// <content>Fences of stone, and one of gingerbread.</content>
public static partial class Fences
{
    private const float Thickness = .36f;

    /// <summary>Bricks below flat stones; a high wall leans on a pillar.</summary>
    private static void Wall(Iso iso, float height, SKColor brick, SKColor joint, SKColor cap)
    {
        const float stone = .48f;
        Lay(-.5f - Thickness / 2, 3 + Thickness, Thickness, height);
        for (var x = -.5f; x < 3; x += .5f)
            iso.Box(x - stone / 2, .5f - stone / 2, stone, stone, height, .12f, cap, round: .05f);
        if (height > 1)
        {
            Lay(.75f, .5f, .5f, height + .14f);
            iso.Box(.69f, .19f, .62f, .62f, height + .14f, .14f, cap, round: .05f);
        }

        void Lay(float x, float width, float depth, float top)
        {
            iso.Box(x, .5f - depth / 2, width, depth, 0, top, joint, round: 0);
            iso.OnLeft(x, .5f + depth / 2, top, width, () => LayBricks(iso, width, top, brick));
            iso.OnRight(x + width, .5f + depth / 2, top, depth, () => LayBricks(iso, depth, top, brick.Shade(.14f)));
        }
    }

    private static void LayBricks(Pen pen, float cells, float height, SKColor brick)
    {
        const int course = 17;
        const int length = 50;
        var width = cells * 100;
        pen.Inside(Paths.Rect(1, 0, width - 2, height * 100, 0), () =>
        {
            for (var row = 0; row * course < height * 100; row++)
            {
                for (var x = row % 2 * -length / 2; x < width; x += length)
                    pen.Rect(x + 2, row * course + 2, length - 4, course - 4, 3, brick.Shade((x / 25 + row) % 3 * .06f));
            }
        });
    }

    /// <summary>Concrete plates between posts, with paw prints and hanging ivy.</summary>
    private static void Plates(Iso iso)
    {
        const float height = 1.3f;
        for (var i = 0; i < 2; i++)
            Rail(iso, 2, height / 2 * i, height / 2 - .03f, Cement.Light(.25f));
        iso.OnLeft(0, .56f, height, 2, () =>
        {
            foreach (var (x, y) in new[] { (28f, 98f), (172, 34) })
            {
                iso.At(x + 2, y + 2, 12, .4f, () => Motifs.Paw(iso, White));
                iso.At(x, y, 12, .4f, () => Motifs.Paw(iso, Cement.Shade(.22f)));
            }
        });
        foreach (var x in Posts(2))
            Post(iso, x, height + .1f, Cement, .26f);
        foreach (var (x, length) in new[] { (.78f, 7), (.92f, 10), (1.08f, 8), (1.24f, 5) })
            iso.At((x, .6f, height + .02f), () => Ivy(iso, length));
    }

    private static void Ivy(Pen pen, int length)
    {
        for (var i = length; i >= 0; i--)
        {
            var side = i % 2 * 2 - 1;
            var size = 6.5f - i * .3f;
            pen.At(0, i * 5, 0, side, 1, () => pen.Fill(Paths.Blob(0, -6, size * 1.6f, -3, size, 4, 0, 3), Green.Shade(i % 3 * .12f)));
        }
    }

    private static void Kerb(Iso iso)
    {
        for (var x = -.5f; x < 3; x += .5f)
            iso.Box(x - .235f, .24f, .47f, .52f, 0, .42f, Cement.Light(.15f), round: .12f);
    }

    /// <summary>Gingerbread figures holding hands between peppermints.</summary>
    private static void Gingerbread(Iso iso)
    {
        iso.OnLeft(0, .5f, 1.25f, 2, () =>
        {
            for (var x = 0; x <= 200; x += 100)
                iso.At(x, 60, 0, 1, () => GingerbreadMan(iso));
        });
        foreach (var x in Posts(2))
        {
            iso.Cast([.. Foot.Circle(x, .5f, .16f).At(0), .. Foot.Circle(x, .5f, .16f).At(.5f)]);
            iso.At((x, .5f, .26f), () => Peppermint(iso));
        }
    }

    private static void Peppermint(Pen pen)
    {
        const float radius = 13;
        using var sweet = Paths.Oval(0, 0, radius, radius);
        pen.Fill(Paths.Oval(2.4f, 1, radius, radius), Coral.Shade(.6f));
        pen.Fill(sweet, Coral);
        pen.Inside(sweet, () =>
        {
            for (var turn = 0; turn < 360; turn += 60)
                pen.At(0, 0, turn, 1, () => pen.Fill(Paths.Blob(0, 0, 6.5f, -2.9f, 14, -2, 14, 2, 7, -.3f), White));
        });
        pen.Line(sweet, Coral.Line(), 1.2f);
        pen.KeepSnowOff(Paths.Oval(0, 3, radius, radius - 2));
    }

    private static void GingerbreadMan(Pen pen)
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
        pen.KeepSnowOff(Paths.Oval(0, -27, 25, 20));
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
