/*
 * Makes a sheet that compares pieces in summer and winter. Page renders both pictures of each
 * piece at once, packs the pairs into rows and adds up their heights; the returned sheet keeps the
 * pictures and draws them later. The winter picture is put together from layers in RenderInPark.
 */
using Art;
using SkiaSharp;

namespace Sheets;

/// <summary>Each piece in summer and beside it under snow, which must leave free what tells it from others.</summary>
public static class SnowSheets
{
    private const int Width = 2400;
    private const int Gap = 40;
    private const int Caption = 50;

    private sealed record Pair(string Name, SKImage Summer, SKImage Winter)
    {
        /// <summary>
        /// The name counts too, at 13 for a letter, so that long captions do not run into each
        /// other.
        /// </summary>
        public int Width => Math.Max(Summer.Width + Winter.Width, Name.Length * 13);

        public int Height => Math.Max(Summer.Height, Winter.Height);
    }

    public static Sheet Page(string name, IEnumerable<KeyValuePair<string, Item>> pieces)
    {
        var rows = Rows(pieces.Select(piece => new Pair(piece.Key, piece.Value.Render(1).Image, RenderInPark(piece.Value)))).ToList();
        return new($"{name}-snow", Width, rows.Sum(Height), pen =>
        {
            pen.Canvas.Clear(GroundSnow.Snow);
            var bottom = 0;
            foreach (var row in rows)
            {
                bottom += Height(row);
                DrawRow(pen, row, bottom - Caption);
            }
        });
    }

    /// <summary>
    /// The caption lies below the pictures and the gap above them: a tallest picture of 200 gives
    /// 290, with its top at 40 and its foot at 240.
    /// </summary>
    private static int Height(List<Pair> row) => row.Max(pair => pair.Height) + Caption + Gap;

    /// <summary>In the layers of which the park puts it together.</summary>
    private static SKImage RenderInPark(Item item)
    {
        using var recording = new Recording(item);
        // The order of the list is the order of drawing: shadow at the bottom, then body and frame
        // where the piece still shows them in winter, and snow on top.
        var layers = new List<(SKImage Image, SKPoint Pivot)> { item.RenderShadowInSnow(1) };
        if (!item.IsRedrawnInWinter)
            layers.Add(recording.Render(1, recording.DrawBody));
        if (!item.IsStillInWinter)
            layers.Add(recording.Render(1, canvas => recording.DrawFrame(canvas, 0)));
        layers.Add(item.RenderSnow(1));
        // Layers differ in size and pivot; the union of their extents around the common origin is
        // large enough for them all.
        var reach = layers.Select(layer => Finish.ExtentOf(layer.Image, layer.Pivot, 1)).Aggregate(SKRect.Union);
        return Finish.Render(reach, 1, canvas =>
        {
            foreach (var (image, pivot) in layers)
                canvas.DrawImage(image, -pivot.X, -pivot.Y, SKSamplingOptions.Default);
        }).Image;
    }

    private static IEnumerable<List<Pair>> Rows(IEnumerable<Pair> pairs)
    {
        var row = new List<Pair>();
        foreach (var pair in pairs)
        {
            // Pairs of 700 fit three times: the third reaches 2 * 740 + 700 = 2180, the fourth
            // would reach 2920, past 2360.
            if (row.Sum(other => other.Width + Gap) + pair.Width > Width - Gap)
            {
                yield return row;
                row = [];
            }
            row.Add(pair);
        }
        yield return row;
    }

    private static void DrawRow(Pen pen, List<Pair> row, int foot)
    {
        var gap = (Width - row.Sum(pair => pair.Width)) / (row.Count + 1f);
        var left = gap;
        foreach (var pair in row)
        {
            var middle = left + pair.Width / 2f;
            // Centers the two pictures under a wider name: 100 + 100 in a place of 260 start 30
            // from its left.
            var start = middle - (pair.Summer.Width + pair.Winter.Width) / 2f;
            pen.Canvas.DrawImage(pair.Summer, start, foot - pair.Summer.Height, SKSamplingOptions.Default);
            pen.Canvas.DrawImage(pair.Winter, start + pair.Summer.Width, foot - pair.Winter.Height, SKSamplingOptions.Default);
            pen.Label(pair.Name, middle, foot + 30, 20);
            left += pair.Width + gap;
        }
    }
}
