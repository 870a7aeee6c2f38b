using SkiaSharp;
using static Art.Tone;

namespace Art;

/// <summary>The open album, and the snapshots in it.</summary>
public static class AlbumBook
{
    public static readonly SKColor Cloth = Hex("E9806E");
    public static readonly SKColor Paper = Hex("FFF4DF");

    private static readonly SKColor[] Tapes = [Pink, Mint, Sun, Sky, Lilac];

    private static readonly Pose[] Activities =
    [
        Pose.Lick, Pose.Wave, Pose.Guitar, Pose.PlayBall, Pose.Read, Pose.Dance, Pose.Nibble, Pose.Selfie, Pose.Paint, Pose.Cheer,
        Pose.Drum, Pose.Pounce, Pose.Drink, Pose.Sing, Pose.Roll, Pose.Sketch, Pose.Run,
    ];

    private static readonly (SKColor Sky, SKColor Ground, Action<Pen> Draw)[] Backdrops =
    [
        (Sky, Grass, DrawMeadow), (Water, Sand, DrawBeach), (Pink, Grass.Light(.2f), DrawBlossoms),
        (Sun, Grass.Mix(Sun, .3f), DrawPicnic), (Lilac, Mint, DrawParty),
    ];

    /// <summary>Two pages on a cloth cover, sewn in the middle; the pages begin 30 inside the box.</summary>
    public static void Draw(Pen pen, SKRect box)
    {
        using var cover = Paths.Rect(box.Left, box.Top, box.Width, box.Height, 36);
        pen.At(0, 10, 0, 1, () => pen.Soft(cover, Ink.Opacity(.3f), 10));
        pen.Fill(cover, Cloth.Light(.1f), Cloth.Shade(.1f));
        pen.Inside(cover, () =>
        {
            for (var line = 0f; line < box.Height; line += 7)
            {
                pen.Rect(box.Left, box.Top + line, box.Width, 2, 0, White.Opacity(.13f));
                pen.Rect(box.Left + line, box.Top, 2, box.Height, 0, Ink.Opacity(.08f));
            }
        });
        pen.Line(cover, Cloth.Line(), 5);
        using var stitches = pen.Paint(Cream, 3);
        stitches.PathEffect = SKPathEffect.CreateDash([14, 11], 0);
        pen.Canvas.DrawRoundRect(SKRect.Inflate(box, -12, -12), 26, 26, stitches);
        foreach (var side in Paths.Sides)
            pen.At(box.MidX, box.Top + 30, 0, side, 1, () => DrawPage(pen, box.Width / 2 - 24, box.Height - 74));
        for (var y = box.Top + 90; y < box.Bottom - 110; y += 120)
            pen.Panel(box.MidX - 3.5f, y, 7, 54, 3, Cloth, 2);
    }

    /// <summary>The place behind an animal; the number chooses it. Coordinates run from 0 to 400 across.</summary>
    public static void Backdrop(Pen pen, SKRect box, int number, float corner)
    {
        var (sky, ground, draw) = Backdrops[number % Backdrops.Length];
        using var frame = Paths.Rect(box.Left, box.Top, box.Width, box.Height, corner);
        pen.Inside(frame, () =>
        {
            pen.Fill(frame, sky.Light(.3f), sky.Light(.85f));
            pen.At(box.Left, box.Bottom, 0, box.Width / 400, () =>
            {
                pen.Fill(Paths.Fluffy(Paths.Oval(70, -262, 52, 15), 30), White.Opacity(.9f));
                pen.Fill(Paths.Fluffy(Paths.Oval(330, -228, 40, 12), 26), White.Opacity(.8f));
                pen.Oval(90, -90, 190, 62, ground.Light(.45f));
                pen.Oval(350, -90, 170, 46, ground.Light(.3f));
                pen.Fill(Paths.Rect(0, -100, 400, 100, 0), ground.Light(.2f), ground);
                draw(pen);
            });
        });
        pen.Line(frame, Ink.Opacity(.2f), 2.5f);
    }

    /// <summary>Each number has an activity of its own.</summary>
    public static Animal Model(Breed breed, int number, IReadOnlyList<Costume> costumes) =>
        new(breed, Activities[number % Activities.Length]) { Facing = number % 2 == 0 ? Facing.Left : Facing.Right, Costumes = costumes };

    /// <summary>A place for a photo: a dashed frame, four paper corners and a paw print.</summary>
    public static void Blank(Pen pen, SKRect box, int number)
    {
        var (color, frame) = (Tapes[number % Tapes.Length], SKRect.Inflate(box, -16, -16));
        pen.Rect(frame.Left, frame.Top, frame.Width, frame.Height, 12, color.Light(.6f).Opacity(.55f));
        using var dashes = pen.Paint(color.Shade(.15f), 4);
        dashes.PathEffect = SKPathEffect.CreateDash([18, 14], 0);
        pen.Canvas.DrawRoundRect(frame, 12, 12, dashes);
        foreach (var (x, y) in Paths.Sides.SelectMany(x => Paths.Sides.Select(y => (x, y))))
        {
            pen.At(box.MidX + x * (box.Width / 2 - 6), box.MidY + y * (box.Height / 2 - 6), 0, -x, -y, () =>
                pen.Shape(Paths.Poly(5, 0, 0, 74, 0, 0, 74), color, 3, .5f));
        }
        pen.At(box.MidX, box.MidY - 30, number % 3 * 14 - 14, 1, () =>
        {
            pen.Fill(Paths.Mirror(0, -8, 30, 4, 54, 44, 42, 68, 16, 66, 0, 63), color.Opacity(.8f));
            foreach (var (x, y) in new[] { (-66, -8), (-26, -50), (26, -50), (66, -8) })
                pen.Oval(x, y, 20, 26, color.Opacity(.8f));
        });
    }

    public static void Tape(Pen pen, SKRect box, int number)
    {
        var (w, h) = (box.Width, box.Height);
        using var strip = Paths.Poly(1, 0, 0, w, 0, w - 6, h / 4, w, h / 2, w - 6, h * .75f, w, h, 0, h, 6, h * .75f, 0, h / 2, 6, h / 4);
        pen.Fill(strip, Tapes[number % Tapes.Length].Opacity(.88f));
        pen.Inside(strip, () =>
        {
            for (var x = 0f; x < w + 20; x += 26)
                pen.Stroke(White.Opacity(.45f), 8, x, -4, x - 20, h + 4);
        });
    }

    private static void DrawPage(Pen pen, float width, float height)
    {
        for (var leaf = 2; leaf >= 0; leaf--)
        {
            using var sheet = Paths.Rect(0, 0, width - 8 + leaf * 4, height + leaf * 7, 12);
            pen.Fill(sheet, leaf == 0 ? Paper : Sand.Light(.4f));
            pen.Line(sheet, Sand.Shade(.4f), 2);
        }
        for (var y = 40f; y < height - 20; y += 44)
        {
            for (var x = 50f; x < width - 20; x += 44)
                pen.Oval(x, y, 2.2f, 2.2f, Sand.Shade(.08f));
        }
        pen.Fill(Paths.Rect(0, 0, 56, height, 0), DarkWood.Opacity(.3f), DarkWood.Opacity(0), 0);
    }

    private static void DrawTree(Pen pen, float x, SKColor crown)
    {
        pen.Panel(x - 8, -170, 16, 86, 6, DarkWood, 2);
        pen.Shape(Paths.Fluffy(Paths.Oval(x, -196, 52, 50), 30), crown, 2);
    }

    private static void DrawFlowers(Pen pen, SKColor petals)
    {
        foreach (var (x, y) in new[] { (30, -50), (66, -22), (340, -26), (374, -60), (312, -76) })
        {
            pen.Fill(Paths.Petals(x, y, 11, 5, .35f), petals);
            pen.Oval(x, y, 3.5f, 3.5f, Sun);
        }
    }

    private static void DrawMeadow(Pen pen)
    {
        pen.Rect(0, -126, 400, 8, 0, White);
        for (var x = 8; x < 400; x += 34)
            pen.Shape(Paths.Poly(3, x, -94, x, -140, x + 9, -152, x + 18, -140, x + 18, -94), White, 1.5f, .5f);
        DrawTree(pen, 366, Leaf);
        DrawFlowers(pen, White);
    }

    private static void DrawBeach(Pen pen)
    {
        pen.Shape(Paths.Oval(346, -274, 28, 28), Sun);
        pen.Fill(Paths.Rect(0, -160, 400, 64, 0), Blue.Light(.3f), Water);
        for (var x = 0; x < 420; x += 40)
            pen.Oval(x, -96, 24, 7, White);
        pen.Shape(Paths.Poly(2, 52, -204, 52, -162, 24, -162), White, 1.5f);
        pen.Shape(Paths.Poly(3, 18, -158, 76, -158, 66, -144, 28, -144), Coral, 1.5f);
        pen.At(352, -40, 14, .4f, () => Icons.Star(pen, Coral));
    }

    private static void DrawBlossoms(Pen pen)
    {
        DrawTree(pen, 36, Pink);
        DrawTree(pen, 372, Pink.Light(.3f));
        DrawFlowers(pen, Pink);
    }

    private static void DrawPicnic(Pen pen)
    {
        DrawTree(pen, 30, Orange);
        using var cloth = Paths.Poly(6, 84, -78, 316, -78, 376, -8, 24, -8);
        pen.Fill(cloth, White);
        pen.Inside(cloth, () =>
        {
            for (var i = -4; i <= 4; i++)
            {
                pen.Stroke(Coral.Opacity(.4f), 18, 200 + i * 34, -84, 200 + i * 50, 0);
                pen.Rect(0, -72 + i * 24, 400, 11, 0, Coral.Opacity(.4f));
            }
        });
    }

    private static void DrawParty(Pen pen)
    {
        pen.At(0, -316, 0, .62f, () => Interior.Bunting(pen, -10, 660, 0, 44));
        foreach (var (x, y, color) in new[] { (38, -180, Coral), (72, -150, Sun), (362, -168, Sky) })
        {
            pen.Stroke(White, 2, x, y, x + 5, y + 50, x - 2, -70);
            pen.Shape(Paths.Oval(x, y, 21, 26), color, 2);
        }
    }
}
