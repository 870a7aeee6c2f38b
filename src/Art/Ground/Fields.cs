using SkiaSharp;
using static Art.Tone;

namespace Art;

/// <summary>Large things of the open country that can be told apart from far away.</summary>
public static class Fields
{
    public static readonly Item Lavender = Field(14, 11, Hex("86A868"), Hex("B59BDD"), [1, 2, 5, .3f, 9, 1, 13.6f, .6f, 13.2f, 4.6f, 9.2f, 5.6f, 8, 10.4f, 3.4f, 10.8f, .6f, 7]);
    public static readonly Item Wheat = Field(15, 12, Hex("B9A556"), Hex("EBD07C"), [.6f, 1.2f, 4, .3f, 7.2f, 2.6f, 8, 5.4f, 12, 5, 14.8f, 7, 14, 11, 8, 11.8f, 2.4f, 10.4f, 1.4f, 5.6f]);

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

    /// <summary>Rows that run to the lower right. The outline is given in cells; mirrored, it looks like another field.</summary>
    private static Item Field(int width, int depth, SKColor ground, SKColor crop, float[] outline) => new(width, depth, iso =>
    {
        var brush = new Brush(iso.Canvas, seed: width);
        using var soil = Paths.Blob([.. outline.Chunk(2).Select(corner => iso.Point(corner[0], corner[1])).SelectMany(at => new[] { at.X, at.Y })]);
        brush.Line(soil, ground.Opacity(.5f), 26);
        brush.Fill(soil, ground);
        brush.Inside(soil, () =>
        {
            for (var y = .4f; y < depth; y += 1)
                DrawRow(y);
        });

        void DrawRow(float y)
        {
            var (from, to) = (iso.Point(0, y), iso.Point(width, y));
            brush.Stroke(crop.Shade(.4f), 38, from.X, from.Y + 4, to.X, to.Y + 4);
            brush.Stroke(crop, 32, from.X, from.Y - 6, to.X, to.Y - 6);
            for (var x = 0f; x < width; x += .34f)
            {
                var at = iso.Point(x, y);
                brush.Oval(at.X + brush.Between(-6, 6), at.Y - brush.Between(8, 22), 8, 7, crop.Light(brush.Between(.1f, .6f)));
            }
        }
    }, Flat: true);
}
