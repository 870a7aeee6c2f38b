/*
 * Draws three separate sheets: scenery with footprints, shadows and guests; clouds; and lots of
 * each zone. The scenery flows into rows as wide as its footprints need, while clouds and lots
 * stand on a fixed raster. Their sizes are set in Sheet.All, so more of them may need a larger
 * sheet there.
 */
using Art;
using SkiaSharp;
using static Art.Tone;

namespace Sheets;

/// <summary>Trees and stands, each over its footprint with its animals; and clouds.</summary>
public static class ScenerySheet
{
    private const int Width = 2600;

    private static readonly string[] Guests = ["Goldie", "Cheese", "Tabby", "Corgi", "Oreo"];

    public static void Draw(Pen pen)
    {
        pen.Canvas.Clear(Hex("EAF5DC"));
        var x = 0f;
        var top = 0f;
        var height = 0f;
        foreach (var (name, item) in Scenery.All)
        {
            var corner = Grid.Point(item.Width, item.Depth);
            var width = Math.Max(190, (item.Width + item.Depth) * Grid.CellWidth / 2 + 70);
            if (x + width > Width)
            {
                x = 0;
                // Moves down by the tallest piece of the row just ended, which is why the height
                // is reset only afterwards.
                top = top + height;
                height = 0;
            }
            // Large footprints get more room for what stands on them: 4 x 4 gives 300, 3 x 4 still
            // 190.
            var above = item.Width + item.Depth > 7 ? 300 : 190;
            // The footprint reaches half a cell to the left of its origin for each cell of depth;
            // 35 is half the margin of 70.
            pen.At(x + (item.Depth * Grid.CellWidth / 2) + 35, top + above, 0, 1, () => Place(pen, item));
            pen.Label($"{name}  {item.Width} x {item.Depth}", x + width / 2, top + above + corner.Y + 30);
            height = Math.Max(height, above + corner.Y + 50);
            x += width;
        }
    }

    public static void DrawClouds(Pen pen)
    {
        pen.Canvas.Clear(Hex("A5DA70"));
        for (var i = 0; i < Clouds.Count; i++)
        {
            pen.At(430 + i % 2 * 800, 260 + i / 2 * 520, 0, 1, () =>
            {
                // Drawn first so that the cloud covers its shadow where they overlap.
                pen.At(60, 200, 0, 1, () => Clouds.DrawShadow(pen, i));
                Clouds.Draw(pen, i);
            });
        }
    }

    /// <summary>A lot of each kind, from the gardens to the open country.</summary>
    public static void DrawLots(Pen pen)
    {
        const float scale = .4f;
        // Counts on across the zones, so that a new zone continues the row.
        var place = 0;
        foreach (var zone in Enum.GetValues<Lots.Zone>())
        {
            for (var lot = 0; lot < Lots.CountOf(zone); lot++, place++)
            {
                var (image, pivot) = Lots.Render(zone, lot, scale);
                using (image)
                    pen.Canvas.DrawImage(image, 440 + place % 4 * 860 - pivot.X, 40 + place / 4 * 520 - pivot.Y, SKSamplingOptions.Default);
            }
        }
    }

    private static void Place(Pen pen, Item item)
    {
        FurnishingSheets.DrawCells(pen, item);
        using var recording = new Recording(item);
        recording.DrawShadow(pen.Canvas);
        // Takes guests by seat number without starting over, so a piece may have no more than five
        // seats.
        var guests = item.Seats.Select((seat, i) => new Animal(Breeds.Get(Guests[i]), seat.Pose));
        Ground.DrawWith(pen.Canvas, item, recording, [.. guests]);
    }
}
