using SkiaSharp;
using static Art.Tone;

namespace Art;

/// <summary>Large things of the open country that can be told apart from far away.</summary>
public static class Fields
{
    private static readonly (SKColor Ground, SKColor Crop) LavenderRows = (Hex("86A868"), Hex("B59BDD"));
    private static readonly (SKColor Ground, SKColor Crop) WheatRows = (Hex("B9AC62"), Hex("E6CF88"));
    private static readonly (SKColor Ground, SKColor Crop) CabbageRows = (Hex("A98E62"), Hex("A6D47C"));

    private static readonly (SKColor Ground, SKColor Crop) SunflowerRows = (Hex("8FA64E"), Hex("F5C84A"));
    private static readonly (SKColor Ground, SKColor Crop) MownRows = (Hex("C9BE74"), Hex("D9D088"));

    /// <summary>Each plot by its corners in cells. Rows run to the lower right, or to the lower left.</summary>
    public static readonly Item Lavender = Plots(19, 15,
        new(LavenderRows, true, .8f, 1.4f, 9, .4f, 18.2f, 1.2f, 17.8f, 7, 1.2f, 7.4f),
        new(LavenderRows, false, 1.2f, 8.2f, 10.4f, 8, 10.2f, 14.4f, 2.2f, 13.6f),
        new(MownRows, true, 11.2f, 8, 17.6f, 7.8f, 16.8f, 12.8f, 11, 14.2f));

    public static readonly Item Wheat = Plots(20, 17,
        new(WheatRows, false, .8f, 1.6f, 11.8f, .4f, 12.2f, 8.6f, 1.2f, 9),
        new(MownRows, true, 12.8f, .4f, 19, 1.4f, 19.2f, 9, 13.2f, 8.6f),
        new(CabbageRows, true, 1.2f, 9.8f, 9.2f, 9.5f, 9.4f, 16, 2.2f, 15.2f),
        new(WheatRows, true, 10, 9.5f, 19, 9.8f, 18, 15.2f, 10.2f, 16.4f));

    /// <summary>Long beds beside each other, each in another colour.</summary>
    public static readonly Item Tulips = Plots(13, 14,
        new(TulipRows("F29BB4"), true, .6f, .6f, 12.2f, .2f, 12.4f, 3, .8f, 3.4f),
        new(TulipRows("FBE9EF"), true, .8f, 4.1f, 12.4f, 3.7f, 12.2f, 6.5f, .6f, 6.9f),
        new(TulipRows("EF8276"), true, .6f, 7.6f, 12.2f, 7.2f, 12.4f, 10, .8f, 10.4f),
        new(TulipRows("FAD774"), true, .8f, 11.1f, 9.4f, 10.8f, 9.2f, 13.4f, 1, 13.8f));

    public static readonly Item Sunflowers = Plots(11, 11,
        new Plot(SunflowerRows, false, .8f, .6f, 10.2f, .4f, 10.5f, 9.8f, .5f, 10.4f));

    /// <summary>A mown meadow with bales of hay.</summary>
    public static readonly Item Hay = new(13, 12, iso =>
    {
        var brush = new Brush(iso.Canvas, seed: 3);
        Draw(iso, brush, new(MownRows, true, .8f, 1, 12.2f, .6f, 12.5f, 11, .6f, 11.4f));
        foreach (var (x, y) in new[] { (4f, 3f), (8.6f, 3.4f), (3.2f, 6.8f), (7, 6.6f), (10.4f, 7.4f), (6, 9.6f) })
        {
            iso.Cast(Foot.Circle(x, y, .8f).At(0));
            iso.Prism(Foot.Circle(x, y, .78f), 0, 1.05f, Hex("EFCB74"));
        }
    });

    /// <summary>A low hill, lit from the upper left. Its foot has no edge.</summary>
    public static readonly Item Knoll = new(8, 8, iso => iso.At((4, 4, 0), () =>
    {
        var brush = new Brush(iso.Canvas, seed: 7);
        brush.Wash(70, 40, 360, 130, Hex("2F8560"), .5f);
        using var hill = Paths.Blob(-330, 60, -250, -30, -90, -128, 60, -122, 230, -20, 330, 70, 150, 120, -150, 118);
        brush.Inside(hill, () =>
        {
            brush.Blend(hill, isAcross: false, Hex("B4DC7C"), Hex("86C76F"), Hex("70B86C").Opacity(0));
            brush.Wash(230, 20, 190, 130, Hex("3F9E68"), .45f);
            brush.Wash(-70, -70, 190, 70, Growth.Sunny, .7f);
        });
        brush.Scatter(-10, -20, 220, 70, 34, (x, y) => brush.Tuft(x, y, 15, Hex("7CC262")));
        brush.Flowers(-60, -50, 120, 34, 18, 6, White, Sun);
    }), Flat: true);

    private static (SKColor Ground, SKColor Crop) TulipRows(string color) => (Hex("7FAE68"), Hex(color));

    private static Item Plots(int width, int depth, params Plot[] plots) => new(width, depth, iso =>
    {
        var brush = new Brush(iso.Canvas, seed: width);
        foreach (var plot in plots)
            Draw(iso, brush, plot);
    }, Flat: true);

    private static void Draw(Iso iso, Brush brush, Plot plot)
    {
        using var soil = Paths.Poly(24, [.. plot.Corners.Chunk(2).Select(corner => iso.Point(corner[0], corner[1])).SelectMany(at => new[] { at.X, at.Y })]);
        const int size = 20;
        var (ground, crop) = plot.Colors;
        brush.Line(soil, ground.Opacity(.5f), 26);
        brush.Fill(soil, ground);
        brush.Inside(soil, () =>
        {
            for (var row = .4f; row < size; row += 1)
                DrawRow(row);
        });

        // Grass grows over the edge, which would look cut with a ruler.
        Brush.Along(soil, 26, (x, y, _) => brush.Tuft(x + brush.Between(-12, 12), y + brush.Between(-2, 12), brush.Between(15, 26), Hex("86C067")));

        void DrawRow(float row)
        {
            var (from, to) = (At(0, row), At(size, row));
            brush.Stroke(crop.Shade(.4f), 38, from.X, from.Y + 4, to.X, to.Y + 4);
            brush.Stroke(crop, 32, from.X, from.Y - 6, to.X, to.Y - 6);
            for (var along = 0f; along < size; along += .34f)
            {
                var at = At(along, row);
                if (soil.Contains(at.X, at.Y))
                    brush.Oval(at.X + brush.Between(-6, 6), at.Y - brush.Between(8, 22), 8, 7, crop.Light(brush.Between(.1f, .6f)));
            }
        }

        SKPoint At(float along, float row) => plot.RunsRight ? iso.Point(along, row) : iso.Point(row, along);
    }

    private sealed record Plot((SKColor Ground, SKColor Crop) Colors, bool RunsRight, params float[] Corners);
}
