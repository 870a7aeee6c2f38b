using SkiaSharp;
using static Art.Tone;

namespace Art;

/// <summary>The land of the map, without its landmarks. (0, 0) is its middle and y runs downwards.</summary>
public static class MapPainting
{
    public const float Height = 1340;

    private static readonly SKColor Haze = Hex("DDF3F0");

    private static readonly float[] Stream =
        [-330, -250, -215, -150, -185, -20, -205, 130, -130, 270, -40, 350, -60, 500, 0, 610, -30, 720];

    private static readonly float[] Trail =
    [
        420, 720, 340, 600, 230, 545, 80, 530, -58, 505, -200, 545, -370, 520, -490, 400, -470, 260, -370, 165, -203, 140, 0, 185,
            190, 225,
        370, 185, 500, 60, 490, -110, 370, -200, 190, -160, 10, -205, -150, -270, -250, -260,
    ];

    /// <summary>Where the landmarks stand, by the names of their places.</summary>
    public static IReadOnlyDictionary<string, SKPoint> Feet { get; } = new Dictionary<string, SKPoint>
    {
        ["Home"] = new(250, 550),
        ["WindBlowBench"] = new(-310, 545),
        ["DogStatue"] = new(-375, 165),
        ["Fountain"] = new(5, 205),
        ["Gazebo"] = new(365, 180),
        ["Pond"] = new(365, -215),
        ["Busking"] = new(15, -195),
        ["Lake"] = new(-360, -230),
    };

    /// <summary>The stand between two trees.</summary>
    public static Cutout Home { get; } = new("Home", new(-220, -340, 300, 110), brush =>
    {
        brush.Put(Trees.Cherry(2), -135, -40, .95f);
        brush.Put(Trees.Apple(), 135, -40, .95f);
        brush.Put(Stands.Green with { Seats = [] }, 0, 0, .78f);
        brush.Put(Wilds.Tulips, -140, 44, .8f);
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
        brush.Fill(Paths.Rect(-570, -680, 1140, 260, 0), Hex("8FD3F7"), Hex("F0FAF0"));
        brush.Cloud(330, -560, 260, 1);
        foreach (var (x, height) in new[] { (470f, 110f), (90, 125), (-480, 150), (-200, 170) })
            brush.Mountain(x, -470, 230, height, new("6F8CD2", "97B2E4", "B9CFF2"), Haze, height > 120 ? White : null);
        using var land = Brush.Below(700, -570, -480, -250, -465, 100, -490, 350, -505, 570, -480);
        brush.Blend(land, isAcross: false, Ramp.Lawn[.9f], Ramp.Lawn[.62f], Ramp.Lawn[.48f]);
        for (var x = -570f; x < 570; x += brush.Between(12, 30))
            brush.Fir(x, -452 + brush.Between(-10, 8), brush.Between(42, 66), Ramp.Fir.Behind(Haze, brush.Between(.2f, .45f)));
        brush.Scatter(0, 130, 760, 560, 50, (x, y) => brush.Wash(x, y, 150, 50, Ramp.Lawn[brush.OneOf(.1f, 1)], .4f));
        brush.Scatter(0, 200, 800, 640, 620, (x, y) => brush.Tuft(x, y, brush.Between(9, 15), Ramp.Lawn[brush.OneOf(.25f, .95f)]));
        DrawStream(brush);
        DrawTrail(brush);
        DrawPlants(brush);
    }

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
        brush.Line(trail, Hex("D9B57F"), 46);
        brush.Line(trail, Hex("FDEFC8"), 38);
        Brush.Along(trail, 26, (x, y, _) => brush.Oval(x, y, 4.5f, 3.5f, Hex("E3B983")));
        brush.Canvas.Restore();
        foreach (var (x, y, turn) in new[] { (-58f, 505f, -3f), (-202, 140, 3) })
        {
            brush.At(x, y, turn, 1, () =>
            {
                for (var i = -4; i < 4; i++)
                    brush.Board(i * 14, -26 + (i + .5f) * (i + .5f) * .5f, 14, 46, Ramp.Timber);
                foreach (var rail in new[] { -28, 16 })
                    brush.Stroke(Coral.Shade(.2f), 7, -58, rail + 8, 0, rail - 5, 58, rail + 8);
            });
        }
        foreach (var (name, foot) in Feet.Where(place => place.Key is not ("Lake" or "Pond")))
        {
            var ground = name is "WindBlowBench" or "Home" ? Ramp.Lawn.Behind(Cream, .25f) : Ramp.Sandstone;
            brush.Oval(foot.X, foot.Y - 8, 150, 60, ground[.15f]);
            brush.Oval(foot.X, foot.Y - 13, 146, 56, ground[.8f]);
        }
    }

    private static void DrawPlants(Brush brush)
    {
        foreach (var (x, y, height) in new[]
            { (-535f, -350f, 120f), (-165, -385, 105), (-120, -400, 80), (185, -385, 110), (540, -380, 120), (-530, -80, 130) })
        {
            brush.Fir(x, y, height, Ramp.Fir);
        }
        (float X, float Y, float Height, Ramp Leaves)[] trees =
        [
            (195, -270, 105, Ramp.Blossom), (-490, 60, 140, Ramp.Maple), (-265, 30, 120, Ramp.Amber), (175, 10, 135, Ramp.Blossom),
            (-115, -20, 100, Ramp.Summer), (545, 250, 120, Ramp.Summer), (40, 430, 115, Ramp.Spring), (500, 450, 140, Ramp.Summer),
            (-535, 590, 130, Ramp.Summer), (530, 620, 120, Ramp.Blossom),
        ];
        foreach (var (x, y, height, leaves) in trees)
            brush.Tree(x, y, height, leaves, Ramp.Bark);
        foreach (var (x, y) in new[]
            { (-440f, -105f), (270, -85), (180, 140), (-240, 275), (100, 640), (-150, 645), (450, 300), (-470, 650) })
        {
            brush.Bush(x, y, 32, Ramp.Summer, brush.OneOf(White, Pink));
            brush.Flowers(x + 48, y + 8, 30, 10, 7, 6, White, Sun, Coral);
        }
        foreach (var (x, y) in new[] { (-140f, 90f), (-10, 320), (-112, 420), (-255, -100) })
            brush.Rock(x, y, 17, Ramp.Rock);
    }
}
