using SkiaSharp;
using static Art.Tone;

namespace Art;

/// <summary>The land of the map, without its landmarks. (0, 0) is its middle and y runs downwards.</summary>
public static class MapPainting
{
    public const float Height = 1620;

    private static readonly SKColor Haze = Hex("DDF3F0");

    private static readonly SKColor Gravel = Hex("FDEFC8");

    private static readonly float[] Stream =
        [-290, -450, -250, -300, -170, -200, 0, -150, 120, -30, 95, 120, 165, 290, 150, 460, 65, 590, 40, 710, -20, 860];

    private static readonly float[] Trail =
    [
        600, 790, 470, 720, 320, 690, 170, 715, 42, 700, -120, 715, -300, 680, -330, 610, -180, 540, -50, 430, -220, 370, -420, 335,
        -450, 220, -320, 130, -130, 160, -10, 110, 97, 120, 210, 170, 330, 160, 490, 60, 470, -130, 290, -150, 200, -210, 290, -360,
        120, -410, 20, -470, -100, -455,
    ];

    /// <summary>Where the landmarks stand and how large they are, by the names of their places.</summary>
    public static IReadOnlyDictionary<string, (SKPoint Foot, SKSize Size)> Sites { get; } = new Dictionary<string, (SKPoint, SKSize)>
    {
        ["Home"] = (new(335, 690), new(370, 370)),
        ["WindBlowBench"] = (new(-340, 680), new(340, 350)),
        ["DogStatue"] = (new(-15, 455), new(230, 350)),
        ["Fountain"] = (new(-330, 125), new(320, 380)),
        ["Gazebo"] = (new(328, 175), new(320, 400)),
        ["Pond"] = (new(-45, -125), new(380, 315)),
        ["Busking"] = (new(300, -365), new(380, 350)),
        ["Lake"] = (new(-295, -400), new(440, 345)),
    };

    /// <summary>The stand under a tree.</summary>
    public static Cutout Home { get; } = new("Home", new(-220, -340, 300, 110), brush =>
    {
        brush.Put(Woodland.Blossom, 105, -50, .72f);
        brush.Put(Stands.Green with { Seats = [] }, 0, 0, .78f);
        brush.Put(Woodland.Roses, -135, 30, .6f);
    });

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
        DrawShores(brush);
        DrawStream(brush);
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

    private static void DrawStream(Brush brush)
    {
        brush.Fill(Brush.Tapered(50, 96, Stream), Ramp.Lawn[.05f]);
        brush.Fill(Brush.Tapered(42, 84, Stream), Hex("D5F6F6"));
        brush.Fill(Brush.Tapered(34, 74, Stream), Hex("74D3F0"), Hex("4FB9E8"));
        Brush.Along(Paths.Curve(false, Stream), 30, (x, y, _) =>
            brush.Dab(x + brush.Between(-20, 2), y, 0, brush.Between(12, 24), White.Opacity(.8f), .25f));
    }

    private static void DrawTrail(Brush brush)
    {
        using var trail = Paths.Curve(false, Trail);
        using var stream = Brush.Tapered(50, 96, Stream);
        brush.Canvas.Save();
        brush.Canvas.ClipPath(stream, SKClipOperation.Difference, antialias: true);
        using var branch = Paths.Curve(false, 290, -150, 220, -160, 160, -185, 90, -190);
        brush.Line(trail, Hex("D9B57F"), 46);
        brush.Line(branch, Hex("D9B57F"), 36);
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

    /// <summary>Beaches, on which the landmarks' own waters lie.</summary>
    private static void DrawShores(Brush brush)
    {
        foreach (var (x, y, rx, ry) in new[] { (-295f, -428f, 248f, 86f), (-45, -158, 212, 84) })
        {
            using var beach = Uneven(brush, x, y, rx, ry);
            brush.Soft(Paths.Grow(beach, 14), Ramp.Lawn[.15f], 8);
            brush.Fill(beach, Gravel, Sand);
            Brush.Along(beach, 40, (px, py, _) => brush.Tuft(px, py + 4, brush.Between(12, 22), Ramp.Lawn[brush.Between(0, .4f)]));
        }
    }

    /// <summary>The trail widens around a building, and grass grows in from the edge.</summary>
    private static void DrawClearings(Brush brush)
    {
        foreach (var (foot, size) in Sites.Where(site => site.Key is not ("Lake" or "Pond")).Select(site => site.Value))
        {
            var (rx, y) = (size.Width * .3f + 80, foot.Y - 22);
            using var clearing = Uneven(brush, foot.X, y, rx, 72);
            brush.Soft(clearing, Hex("D9B57F"), 7);
            brush.Fill(clearing, Gravel, Hex("F8E2B0"));
            brush.Scatter(foot.X, y, rx * .85f, 58, 30, (px, py) => brush.Oval(px, py, 4, 2.6f, Hex("E9C896")));
            Brush.Along(clearing, 44, (px, py, _) => brush.Tuft(px, py + 4, brush.Between(10, 19), Ramp.Lawn[brush.Between(.1f, .5f)]));
        }
    }

    private static SKPath Uneven(Brush brush, float x, float y, float rx, float ry) => Paths.Blob([.. Enumerable.Range(0, 12).SelectMany(i =>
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
