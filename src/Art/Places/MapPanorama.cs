using SkiaSharp;
using static Art.Tone;

namespace Art;

/// <summary>
/// The land of the map in a landscape window. (0, 0) is its middle and y runs downwards. A wider window moves everything apart:
/// positions are those of a window of 16:9, in which x runs from -1600 to 1600. A square one has more sky above the land.
/// </summary>
public sealed partial class MapPanorama
{
    private const float Height = 1800;
    private const float UsualWidth = 3200;

    /// <summary>On a narrower land, the places would not fit side by side.</summary>
    private const float LeastWidth = 2160;
    private const float Margin = 165;

    /// <summary>How much smaller the landmarks of a narrow map are, so that grass is seen between them.</summary>
    private const float NarrowSize = .84f;

    private static readonly SKColor Haze = Hex("DDF3F0");
    private static readonly Ramp Peaks = new("6F8CD2", "97B2E4", "B9CFF2");

    /// <summary>In a window of 16:9, by the names of the places.</summary>
    public static IReadOnlyDictionary<string, MapSite> Sites { get; } = new Dictionary<string, MapSite>
    {
        ["Home"] = new(new(-1120, 640), new(430, 430)),
        ["WindBlowBench"] = new(new(-545, 725), new(400, 410)),
        ["DogStatue"] = new(new(-95, 450), new(260, 400)),
        ["Fountain"] = new(new(520, 700), new(370, 440)),
        ["Gazebo"] = new(new(1120, 620), new(370, 460)),
        ["Pond"] = new(new(650, 50), new(380, 350)) { Resident = new(40, 0) },
        ["Busking"] = new(new(1215, -75), new(440, 405)),
        ["Lake"] = new(new(-690, -90), new(430, 375)),
    };

    private readonly SKRect box;
    private readonly float scale;
    private readonly float spread;

    /// <summary>How far the land's middle lies below that of the box, in its units.</summary>
    private readonly float drop;
    private readonly bool isWinter;
    private readonly MapWater water;

    /// <param name="box">What it fills. Its corners are round.</param>
    public MapPanorama(SKRect box, bool isWinter = false)
    {
        this.box = box;
        this.isWinter = isWinter;
        scale = MathF.Min(box.Height / Height, box.Width / LeastWidth);
        drop = (box.Height / scale - Height) / 2;
        spread = box.Width / scale / UsualWidth;
        water = new(
            Spread(
                -690, -110, -330, -76, -210, -40, -60, -62, 90, -30, 230, -2, 370, -28, 520, -44, 620, 20, 570, 110, 450, 146, 340, 200,
                250, 290, 215, 400, 238, 510, 232, 610, 180, 710, 140, 800, 60, 950),
            [
                Spread(
                    -1150, -120, -1090, -196, -960, -232, -800, -222, -640, -244, -470, -226, -350, -170, -320, -100, -390, -40,
                    -520, -6, -690, 14, -880, 0, -1060, -40),
                Pond(530, -10, 540, -70, 660, -84, 780, -94, 856, -56, 872, 0, 826, 66, 740, 106, 640, 124, 540, 128, 530, 76, 552, 34),
            ]);
    }

    /// <summary>Whether the places stand close together, as in a square window.</summary>
    public bool IsNarrow => spread < .85f;

    private float Left => -box.Width / scale / 2;

    private float Top => -Height / 2 - 2 * drop;

    /// <summary>No building is cut off at the edge of a narrower window.</summary>
    private float WithinEdges(float x) => Math.Clamp(x * spread, Left + Margin, -Left - Margin);

    /// <summary>Where a landmark stands, from the middle of the box, and how large it is.</summary>
    public MapSite SiteOf(string place)
    {
        var site = Sites[place];
        var size = IsNarrow ? scale * NarrowSize : scale;
        return new(new(site.Foot.X * spread * scale, (site.Foot.Y + drop) * scale), new(site.Size.Width * size, site.Size.Height * size))
        {
            Resident = new(site.Resident.X * size, site.Resident.Y * size),
        };
    }

    /// <summary>What moves has as little colour as the far buildings, of which some are parts.</summary>
    public static (SKImage Image, SKPoint Pivot) Render(Cutout cutout, float scale) => Finish.Render(cutout.Bounds, scale, canvas =>
    {
        using var muted = new SKPaint { ColorFilter = Finish.Muted };
        canvas.SaveLayer(muted);
        cutout.Draw(new(canvas));
        canvas.Restore();
    });

    public bool Shows(Detail detail) => !isWinter || !detail.Cutout.HidesInSnow;

    /// <summary>The place of a detail at a time, from the middle of the box, and its size.</summary>
    public (SKPoint Point, float Size) PlaceOf(Detail detail, Shift shift) =>
        (new((WithinEdges(detail.X) + shift.X) * scale, (detail.Y + shift.Y + drop) * scale), detail.Size * shift.Size * scale);

    public void Draw(SKCanvas canvas)
    {
        var brush = new Brush(canvas) { Frame = new(Left, Top, -Left, Height / 2) };
        var land = new MapLand(brush, isWinter);
        using var sheet = Paths.Rect(box.Left + 8, box.Top + 8, box.Width - 16, box.Height - 16, 60);
        brush.Inside(sheet, () => brush.At(box.MidX, box.MidY + drop * scale, 0, scale, () => Draw(brush, land)));
        brush.Line(sheet, Cream.Line(), 22);
        brush.Line(sheet, White, 15);
    }

    /// <summary>The pond grows no wider than in a window of 16:9, or the animal at its shore would stand in the water.</summary>
    private float[] Pond(params float[] xy)
    {
        var middle = xy.Where((_, i) => i % 2 == 0).Average();
        return [.. xy.Select((value, i) => i % 2 == 0 ? middle * spread + (value - middle) * MathF.Min(spread, 1) : value)];
    }

    private float[] Spread(params float[] xy) => [.. xy.Select((value, i) => i % 2 == 0 ? value * spread : value)];

    private void Draw(Brush brush, MapLand land)
    {
        land.InSeason(() =>
        {
            DrawDistance(brush);
            DrawLawns(brush, land);
            DrawWoods(brush);
            land.DrawWater(water);
            DrawBanks(land);
            DrawTrails(land);
            foreach (var (_, site) in Sites.Where(site => site.Key is not ("Lake" or "Pond")))
                land.DrawClearing(site with { Foot = new(site.Foot.X * spread, site.Foot.Y) });
        });

        // The filter that lays the snow would bleach walls.
        var town = new Brush(brush.Canvas) { Snow = isWinter ? Ramp.Snow : null };
        using var muted = new SKPaint { ColorFilter = Finish.Muted };
        brush.Canvas.SaveLayer(muted);
        brush.At(190 * spread, -392, 0, 1.5f, () => BenchHill.PaintVillage(town, 0, 0));
        brush.Canvas.Restore();
        land.InSeason(() => DrawThings(brush, land));
        brush.Canvas.SaveLayer(muted);
        foreach (var (x, y, draw) in FarBuildings)
            brush.At(WithinEdges(x), y, 0, 1, () => draw(town));
        brush.Canvas.Restore();
        foreach (var (x, y, draw) in IsNarrow ? Buildings : [.. Buildings, .. BuildingsBetweenPlaces])
            brush.At(WithinEdges(x), y, 0, 1, () => draw(town));
        foreach (var animal in IsNarrow ? [] : Animals)
            new CastMember(animal.Animal, animal.X * spread, animal.Y, animal.Size).Draw(brush);
    }

    private void DrawDistance(Brush brush)
    {
        brush.Band(Top, -430, Hex("6FC3F5"), Hex("A9E0FA"), Hex("F4FBEC"));
        brush.Wash(-700 * spread, -640, 620, 300, White, .5f);
        foreach (var (x, y, width, shape) in new[]
            { (-1330f, -640f, 420f, 1), (-620, -700, 300, 3), (420, -650, 380, 2), (1010, -730, 300, 0), (1500, -620, 380, 1) })
        {
            brush.Cloud(x * spread, y, width, shape);
        }

        // In the sky of a square map.
        foreach (var (x, y, width, shape) in new[] { (-1000f, -960f, 460f, 2), (1080, -1010, 400, 3) })
        {
            if (y > Top)
                brush.Cloud(x * spread, y, width, shape);
        }
        foreach (var (x, height) in new[] { (-1280f, 150f), (-640, 190), (-120, 150), (460, 200), (1000, 160), (1560, 190) })
            brush.Mountain(x * spread, -450, 420, height, Peaks.Behind(Haze, .45f), Haze);
        foreach (var (x, width, height) in new[]
        {
            (-1560f, 330f, 230f), (-1020, 300, 200), (-820, 360, 290), (-330, 300, 190), (230, 330, 250), (700, 280, 170), (1240, 360, 270),
        })
        {
            brush.Mountain(x * spread, -440, width, height, Peaks, Haze, height > 180 ? White : null);
        }
    }

    private void DrawLawns(Brush brush, MapLand land)
    {
        var downs = Spread(
            -1640, -500, -1300, -540, -1000, -480, -700, -466, -400, -500, -100, -478, 200, -510, 520, -474, 860, -486, 1200, -530, 1640,
            -490);
        brush.Woods(26, Ramp.Summer.Behind(Haze, .5f), downs);
        using var far = Brush.Below(Height / 2, downs);
        brush.Blend(far, isAcross: false, Hex("C6EA9C"), Hex("B4E086"), Ramp.Lawn[.6f], Ramp.Lawn[.5f], Ramp.Lawn[.42f]);
        DrawFields(brush);
        brush.Scatter(0, 250, -Left, 640, (int)(130 * spread), (x, y) => brush.Wash(x, y, 190, 62, Ramp.Lawn[brush.OneOf(.1f, 1)], .4f));
        foreach (var (x, y, width) in new[]
        {
            (-1400f, -150f, 330f), (-60, -230, 360), (1000, -250, 300), (-1420, 330, 300), (-760, 330, 330), (80, 200, 260), (760, 330, 300),
            (1480, 260, 300), (-200, 760, 360), (900, 800, 340), (1500, 700, 260),
        })
        {
            land.DrawHill(x * spread, y, width);
        }
        brush.Scatter(0, 260, -Left, 720, (int)(1500 * spread), (x, y) =>
            brush.Tuft(x, y, brush.Between(9, 15), Ramp.Lawn[brush.OneOf(.25f, .95f)]));
    }

    /// <summary>Crops between hedges, below the far woods.</summary>
    private void DrawFields(Brush brush)
    {
        SKColor[] crops = [Hex("F3E596"), Hex("B4DE86"), Hex("D5EC9A"), Hex("9FD488"), Hex("F6DC8A"), Hex("CDBDF0")];
        foreach (var (middle, y) in new[] { (-1360f, -430f), (-1230, -380), (140, -420), (330, -380), (1000, -420), (1480, -400) })
        {
            for (var i = -1; i <= 1; i++)
            {
                var x = middle * spread + i * 150;
                var depth = 44 + brush.Between(0, 10);
                using var field = Paths.Poly(10, x - 80, y + i * 6, x + 70, y + i * 6 - 8, x + 84, y + depth, x - 92, y + depth + 6);
                brush.Fill(field, brush.OneOf(crops));
                brush.Inside(field, () =>
                {
                    for (var row = 1; row < 6; row++)
                        brush.Stroke(Ramp.Lawn[.1f].Opacity(.22f), 3, x - 100, y + row * 10, x, y + row * 10 - 5, x + 100, y + row * 10 - 2);
                });
                brush.Woods(9, Ramp.Summer.Behind(Haze, .2f), x - 84, y + depth + 10, x + 84, y + depth + 5);
            }
        }
    }

    private void DrawBanks(MapLand land)
    {
        foreach (var (x, y) in new[]
            { (-1120f, -50f), (-410, -6), (-150, -2), (160, 50), (390, 190), (284, 300), (176, 480), (276, 560), (110, 780), (850, 96) })
        {
            land.DrawStones(x * spread, y);
        }
        foreach (var (x, y) in new[]
        {
            (-1150f, -150f), (-980, 12), (-300, -130), (-30, -90), (300, -30), (370, 110), (180, 380), (270, 440), (235, 700),
            (60, 850), (560, 140), (840, 120),
        })
        {
            land.DrawReeds(x * spread, y);
        }
        foreach (var (x, y, size) in new[] { (238f, 330f, 1.35f), (228, 378, .85f), (240, 414, .85f), (-438, -84, 1.2f), (-388, -80, .8f) })
            land.DrawDuck(x * spread, y, size);
    }

    private void DrawTrails(MapLand land)
    {
        land.DrawTrail(
            water,
            Spread(
                -1760, 800, -1500, 740, -1300, 690, -1120, 640, -900, 700, -720, 770, -545, 735, -400, 640, -270, 520, -95, 460, 60, 540,
                230, 620, 380, 680, 520, 710, 760, 740, 960, 680, 1120, 630, 1330, 560, 1420, 440, 1340, 300, 1150, 230, 1010, 150,
                1010, 30, 1090, -40, 1190, -70, 1050, -170, 800, -200, 520, -180, 260, -130, 20, -190, -160, -220, -330, -180),
            Spread(-1120, 620, -1300, 500, -1390, 360, -1290, 230, -1320, 60, -1400, -60, -1420, -200, -1340, -320),
            Spread(260, -130, 240, -220, 160, -300, 190, -380),
            Spread(1420, 440, 1540, 420, 1700, 460));
        land.DrawBridge(234 * spread, 620, turn: 8);
        land.DrawJetty(-318 * spread, -180, turn: -10);
    }
}
