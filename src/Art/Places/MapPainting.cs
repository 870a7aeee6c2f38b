using SkiaSharp;
using static Art.Tone;

namespace Art;

/// <summary>The land of the map, without its landmarks. (0, 0) is its middle and y runs downwards.</summary>
public static class MapPainting
{
    public const float Height = 1620;

    private static readonly SKColor Haze = Hex("DDF3F0");
    private static readonly SKColor Gravel = Hex("FDEFC8");
    private static readonly SKColor GravelEdge = Hex("D9B57F");

    private static readonly float[] Stream =
    [
        -290, -450, -262, -330, -205, -262, -120, -215, 0, -150, 78, -70, 112, 25, 97, 120, 122, 210, 182, 300, 200, 400, 165, 505,
        85, 600, 42, 700, 28, 780, -30, 880,
    ];

    private static readonly float[] Trail =
    [
        600, 790, 470, 720, 320, 690, 170, 715, 42, 700, -120, 715, -300, 680, -330, 610, -180, 540, -50, 430, -220, 370, -420, 335,
        -450, 220, -320, 130, -130, 160, -10, 110, 97, 120, 210, 170, 330, 160, 490, 60, 470, -130, 290, -150, 200, -210, 290, -360,
        120, -410, 20, -470, -60, -466, -130, -452,
    ];

    /// <summary>The shores of lake and pond, with a bay where the stream leaves or enters.</summary>
    private static readonly float[][] Shores =
    [
        [
            -512, -432, -462, -478, -380, -502, -280, -496, -190, -508, -112, -482, -76, -436, -112, -392, -178, -378, -222, -352,
            -250, -318, -292, -346, -350, -362, -430, -366, -492, -392,
        ],
        [
            -236, -168, -196, -206, -130, -226, -40, -218, 40, -224, 112, -200, 142, -156, 118, -112, 92, -64, 50, -86, -10, -98,
            -90, -90, -170, -104, -222, -132,
        ],
    ];

    /// <summary>Fills a box whose lower corners lie below the screen.</summary>
    public static void Draw(Brush brush, SKRect box)
    {
        using var sheet = Paths.Rect(box.Left + 8, box.Top + 8, box.Width - 16, box.Height + 80, 60);
        brush.Inside(sheet, () => brush.At(box.MidX, box.MidY, 0, 1, () => DrawLand(brush)));
        brush.Line(sheet, Cream.Line(), 22);
        brush.Line(sheet, White, 15);
    }

    private static void DrawLand(Brush brush)
    {
        brush.At(0, -150, 0, 1, () => DrawDistance(brush));
        brush.Scatter(0, 110, 760, 700, 60, (x, y) => brush.Wash(x, y, 170, 60, Ramp.Lawn[brush.OneOf(.1f, 1)], .4f));
        foreach (var (x, y, width) in new[] { (-420f, -170f, 260f), (400, -210, 240), (-330, 400, 280), (380, 400, 260) })
            Hill(brush, x, y, width);
        brush.Scatter(0, 190, 800, 780, 640, (x, y) => brush.Tuft(x, y, brush.Between(9, 15), Ramp.Lawn[brush.OneOf(.25f, .95f)]));
        DrawWater(brush);
        DrawTrail(brush);
        DrawClearings(brush);
        DrawPlants(brush);
    }

    private static void DrawDistance(Brush brush)
    {
        brush.Fill(Paths.Rect(-570, -680, 1140, 260, 0), Hex("8FD3F7"), Hex("F0FAF0"));
        brush.Cloud(330, -560, 260, 1);
        foreach (var (x, height) in new[] { (470f, 110f), (90, 125), (-480, 150), (-200, 170) })
            brush.Mountain(x, -470, 230, height, new("6F8CD2", "97B2E4", "B9CFF2"), Haze, height > 120 ? White : null);
        using var land = Brush.Below(1000, -570, -480, -250, -465, 100, -490, 350, -505, 570, -480);
        brush.Blend(land, isAcross: false, Ramp.Lawn[.9f], Ramp.Lawn[.68f], Ramp.Lawn[.52f]);
        for (var x = -570f; x < 570; x += brush.Between(12, 30))
            brush.Fir(x, -452 + brush.Between(-10, 8), brush.Between(42, 66), Ramp.Fir.Behind(Haze, brush.Between(.2f, .45f)));
    }

    /// <summary>A lit crest that fades into the land below it.</summary>
    private static void Hill(Brush brush, float x, float y, float width) => brush.Blend(
        Brush.Below(y + 50, x - width, y + 40, x - width * .45f, y - 55, x + width * .25f, y - 65, x + width, y + 40),
        isAcross: false, Ramp.Lawn[1].Opacity(.85f), Ramp.Lawn[.8f].Opacity(0));

    /// <summary>Lake, pond and stream are one water between one line of sand.</summary>
    private static void DrawWater(Brush brush)
    {
        using var water = OutlineOfWater(0);
        using var sand = OutlineOfWater(15, uneven: 9);
        brush.Soft(Paths.Grow(sand, 7), Ramp.Lawn[.1f], 6);
        brush.Fill(sand, Hex("F6DFAE"));
        brush.GrassEdge(sand, 22, _ => 15, _ => Ramp.Lawn[brush.Between(.2f, .6f)]);
        brush.Line(water, Hex("E6C891"), 16);
        brush.Line(water, Hex("DDF8F4"), 8);
        brush.Fill(water, Hex("6FD0EE"), Hex("5CC3EA"));
        brush.Inside(water, () =>
        {
            brush.Soft(Paths.Shrink(water, 17), Hex("3FA6DE").Opacity(.6f), 8);
            foreach (var shore in Shores)
            {
                using var pool = Paths.Blob(shore);
                var box = pool.TightBounds;
                brush.Scatter(box.MidX, box.MidY, box.Width * .42f, box.Height * .34f, 16, (x, y) =>
                    brush.Dab(x, y, 0, brush.Between(16, 40), White.Opacity(.65f), .08f));
            }
        });
        foreach (var side in new[] { -.26f, .05f, .3f })
            DrawCurrent(brush, side);
        DrawBanks(brush);
        DrawDucks(brush);
    }

    /// <summary>The outline of all water, wider by so much on each side; an uneven stream bulges here and there.</summary>
    private static SKPath OutlineOfWater(float wider, float uneven = 0)
    {
        var outline = Brush.Band(
            110, share => 48 + 34 * share + 11 * MathF.Sin(share * 31) + wider * 2 + uneven * MathF.Sin(share * 73), Stream);
        foreach (var shore in Shores)
            outline = outline.Op(Paths.Grow(Paths.Blob(shore), wider), SKPathOp.Union);
        return outline;
    }

    /// <summary>Short strokes of light that follow the bends.</summary>
    private static void DrawCurrent(Brush brush, float side)
    {
        using var middle = Paths.Curve(false, Stream);
        using var light = brush.Paint(White.Opacity(.75f), 2.6f);
        using var dashes = SKPathEffect.CreateDash([22, 66, 10, 92, 30, 54], 40 + side * 400);
        light.PathEffect = dashes;
        brush.At(side * 62, side * 10, 0, 1, () => brush.Canvas.DrawPath(middle, light));
    }

    /// <summary>Reeds and stones on the outside of the bends.</summary>
    private static void DrawBanks(Brush brush)
    {
        foreach (var (x, y) in new[] { (-252f, -262f), (62, 40), (150, 330), (238, 372), (222, 480), (32, 610), (-42, 806) })
        {
            for (var i = 0; i < 3; i++)
                brush.Rock(x + i * 15 - 14, y + 6 + i % 2 * 7, brush.Between(6, 11), Ramp.Rock);
        }
        foreach (var (x, y) in new[] { (-160f, -270f), (142, 0), (66, 196), (248, 420), (112, 508), (96, 780), (18, 640) })
        {
            for (var i = -3; i <= 3; i++)
            {
                var (height, lean) = (brush.Between(24, 44), i * 3.4f);
                brush.Blade(x + i * 5, y + 4 - MathF.Abs(i), height, lean, 5, Ramp.Summer[brush.Between(.3f, .7f)]);
                if (i % 2 == 0)
                    brush.Stroke(Ramp.Bark[.35f], 5, x + i * 5 + lean * .7f, y - height * .8f, x + i * 5 + lean, y - height - 6);
            }
        }
    }

    private static void DrawDucks(Brush brush)
    {
        foreach (var (x, y, size) in new[] { (178f, 300f, 1.35f), (172, 346, .85f), (198, 376, .85f) })
        {
            brush.At(x, y, 0, size, () =>
            {
                brush.Stroke(White.Opacity(.85f), 2.4f, -26, 17, -15, 6, 0, 3, 15, 6, 26, 17);
                brush.Shape(Paths.Blob(-16, -6, -8, -12, 4, -11, 17, -15, 14, -1, 0, 5, -13, 3), White, 1.6f);
                brush.Shape(Paths.Oval(-9, -18, 8.5f, 8), White, 1.6f);
                brush.Fill(Paths.Poly(1.5f, -16, -19, -25, -15, -15, -13), Orange);
                brush.Oval(-11, -19, 1.7f, 2, Night);
            });
        }
    }

    private static void DrawTrail(Brush brush)
    {
        using var trail = Paths.Curve(false, Trail);
        using var water = OutlineOfWater(9);
        brush.Canvas.Save();
        brush.Canvas.ClipPath(water, SKClipOperation.Difference, antialias: true);
        using var branch = Paths.Curve(false, 290, -150, 220, -160, 160, -185, 90, -190);
        brush.Line(trail, GravelEdge, 46);
        brush.Line(branch, GravelEdge, 36);
        brush.Line(trail, Gravel, 38);
        brush.Line(branch, Gravel, 28);
        Brush.Along(trail, 26, (x, y, _) => brush.Oval(x, y, 4.5f, 3.5f, Hex("E3B983")));
        brush.Canvas.Restore();
        foreach (var (x, y, turn) in new[] { (42f, 700f, 0f), (97, 120, 10) })
        {
            brush.At(x, y, turn, 1, () =>
            {
                for (var i = -4; i < 4; i++)
                    brush.Board(i * 14, -26 + (i + .5f) * (i + .5f) * .5f, 14, 46, Ramp.Timber);
                foreach (var rail in new[] { -28, 16 })
                    brush.Stroke(Coral.Shade(.2f), 7, -58, rail + 8, 0, rail - 5, 58, rail + 8);
            });
        }
    }

    /// <summary>The trail widens around a building, and grass grows in from the edge.</summary>
    private static void DrawClearings(Brush brush)
    {
        foreach (var (name, (foot, size)) in MapLandmarks.Sites.Where(site => site.Key is not ("Lake" or "Pond")))
        {
            var (rx, y) = (size.Width * .3f + 80, foot.Y - 22);
            using var clearing = Uneven(brush, foot.X, y, rx, 72);
            brush.Soft(clearing, GravelEdge, 7);
            brush.Fill(clearing, Gravel, Hex("F8E2B0"));
            brush.Scatter(foot.X, y, rx * .85f, 58, 30, (px, py) => brush.Oval(px, py, 4, 2.6f, Hex("E9C896")));
            brush.GrassEdge(clearing, 26, _ => 15, _ => Ramp.Lawn[brush.Between(.2f, .6f)]);

            // The stand is seen from its corner, and covers more ground.
            using var shade = name == "Home"
                ? Paths.Oval(foot.X + 24, foot.Y - 18, 150, 46)
                : Paths.Oval(foot.X + 14, foot.Y + 20, size.Width * .46f, 24);
            brush.Soft(shade, Hex("7B5A78").Opacity(.38f), 9);
        }
    }

    private static SKPath Uneven(Brush brush, float x, float y, float rx, float ry) =>
        Paths.Blob([.. Enumerable.Range(0, 12).SelectMany(i =>
    {
        var (sin, cos) = MathF.SinCos(i * MathF.Tau / 12);
        var reach = brush.Between(.9f, 1.1f);
        return (float[])[x + cos * rx * reach, y + sin * ry * reach];
    })]);

    private static void DrawPlants(Brush brush)
    {
        foreach (var (x, y, height) in new[]
            { (-535f, -500f, 130f), (-20, -545, 110), (35, -530, 135), (525, -500, 140), (-500, -215, 150), (-440, -185, 115) })
        {
            brush.Fir(x, y, height, Ramp.Fir);
        }
        (float X, float Y, float Height, Ramp Leaves)[] trees =
        [
            (520, -225, 135, Ramp.Blossom), (-530, 40, 140, Ramp.Summer), (-95, 75, 110, Ramp.Blossom), (-175, 360, 130, Ramp.Maple),
            (520, 345, 140, Ramp.Summer), (480, 440, 120, Ramp.Amber), (-525, 460, 130, Ramp.Blossom),
        ];
        foreach (var (x, y, height, leaves) in trees)
            brush.Tree(x, y, height, leaves, Ramp.Bark);
        foreach (var (x, y) in new[]
            { (-385f, -250f), (375, -205), (-345, 275), (380, 300), (-85, 650), (95, 800), (-130, 800), (-520, 790), (-60, -425) })
        {
            brush.Bush(x, y, 32, Ramp.Summer, brush.OneOf(White, Pink));
            brush.Flowers(x + 48, y + 8, 30, 10, 7, 6, White, Sun, Coral);
        }
        foreach (var (x, y) in new[] { (40f, 30f), (215, 290), (135, 585), (-275, -235) })
            brush.Rock(x, y, 17, Ramp.Rock);
    }
}
