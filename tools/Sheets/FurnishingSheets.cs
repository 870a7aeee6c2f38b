/*
 * Cuts the catalog into families and yields several sheets for each: plain, with guests if a piece
 * has seats, flipped, and under snow. Page measures the pieces by rendering them and packs them
 * into rows, whose heights add up to the height of the sheet. The drawing itself waits until the
 * sheet's Draw is called and then uses the same rows, so layout and size agree. DrawCells also
 * serves the scenery sheet.
 */
using Art;
using SkiaSharp;
using static Art.Tone;

namespace Sheets;

/// <summary>The whole catalog of furniture, family by family: empty, with a guest on each seat, and flipped.</summary>
public static class FurnishingSheets
{
    /// <summary>Each family begins with a piece of the catalog and ends before the next one.</summary>
    private static readonly (string Family, string First)[] Families =
    [
        ("cushions", "GreenMat"), ("chairs", "GreenBarStool"), ("sofas", "Bench1"), ("beach", "BeachBed"),
        ("tables", "GreenVintageTable"), ("water", "Fountain"), ("play", "SandBox"), ("trees", "LittleTree"),
        ("flowers", "BasilTree"), ("lights", "BlackStreetLight"), ("gates", "WhiteGardenGate"),
        ("refreshments", "OrangeJuiceTable"), ("household", "Barbecue"), ("statues", "DogStatue"), ("shelters", "Box"),
        ("surprises", "Mouse"),
    ];

    private const int Width = 2400;
    private const int Gap = 30;

    private static readonly string[] Guests = ["Corgi", "Tabby", "Goldie", "Cheese", "Chou", "Marshmallow", "Sonny"];

    private sealed record Piece(string Name, Item Item, SKSizeI Size, SKPoint Pivot);

    public static IEnumerable<Sheet> Pages()
    {
        var pieces = Furnishings.All.ToList();
        // The count at the end closes the last family. The families must stand in the order of the
        // catalog and their first pieces must exist, or the ranges below would run backwards or
        // start at -1.
        int[] starts = [.. Families.Select(family => pieces.FindIndex(piece => piece.Key == family.First)), pieces.Count];
        foreach (var (i, (family, _)) in Families.Index())
        {
            var page = pieces[starts[i]..starts[i + 1]];
            yield return Page($"furniture-{family}", page, flipped: false, guests: false);
            if (page.Any(piece => piece.Value.Seats.Count > 0))
                yield return Page($"furniture-{family}-guests", page, flipped: false, guests: true);
            yield return Page($"furniture-{family}-flipped", page, flipped: true, guests: true);
            yield return SnowSheets.Page($"furniture-{family}", page);
        }
    }

    private static Sheet Page(string name, List<KeyValuePair<string, Item>> page, bool flipped, bool guests)
    {
        // Guests rise above the picture that was measured, so their rows get more room at the top.
        var headroom = guests ? 70 : 0;
        // Made into a list because the height and the drawing both go through it, and each new
        // pass would render the pieces again.
        var rows = Rows(page.Select(piece => Measure(piece.Key, flipped ? piece.Value.Flip() : piece.Value))).ToList();
        return new(name, Width, rows.Sum(Height), Draw);

        void Draw(Pen pen)
        {
            pen.Canvas.Clear(Hex("EAF5DC"));
            var bottom = 0;
            foreach (var row in rows)
            {
                bottom += Height(row);
                DrawRow(pen, row, bottom, guests);
            }
        }

        // Of the 90, 55 lie below the piece for its caption and 35 above it. A tallest piece of
        // 200 without guests gives a row of 290, with the picture from 35 to 235.
        int Height(List<Piece> row) => row.Max(piece => piece.Size.Height) + 90 + headroom;
    }

    /// <summary>
    /// Only the size and the pivot outlive the image. A long name widens the place: "Fountain"
    /// claims at least 8 * 13 + 70 = 174.
    /// </summary>
    private static Piece Measure(string name, Item item)
    {
        var (image, pivot) = item.Render(1);
        using (image)
            return new(name, item, new(Math.Max(image.Width, name.Length * 13 + 70), image.Height), pivot);
    }

    private static IEnumerable<List<Piece>> Rows(IEnumerable<Piece> pieces)
    {
        var row = new List<Piece>();
        var width = 0;
        foreach (var piece in pieces)
        {
            // The width so far includes a gap after each piece. With pieces of 800 the second
            // reaches 1630 and fits under 2340, the third would reach 2460 and opens a new row.
            if (width + piece.Size.Width > Width - 2 * Gap)
            {
                yield return row;
                // A new list, not a cleared one: the caller keeps the row it was given.
                row = [];
                width = 0;
            }
            row.Add(piece);
            width += piece.Size.Width + Gap;
        }
        yield return row;
    }

    private static void DrawRow(Pen pen, List<Piece> row, int bottom, bool guests)
    {
        // Spreads what is left evenly before, between and after the pieces: two of 800 leave 800,
        // so three gaps of about 267.
        var gap = (Width - row.Sum(piece => piece.Size.Width)) / (row.Count + 1f);
        var left = gap;
        foreach (var (name, item, size, pivot) in row)
        {
            // Adding the pivot puts the upper left corner of the measured picture at left, and its
            // lower edge 55 above the bottom of the row.
            pen.At(left + pivot.X, bottom - 55 - size.Height + pivot.Y, 0, 1, () =>
            {
                DrawCells(pen, item);
                Draw(pen, name, item, guests);
            });
            pen.Label($"{name}  {item.Width} x {item.Depth}", left + size.Width / 2f, bottom - 16, 20);
            left += size.Width + gap;
        }
    }

    private static void Draw(Pen pen, string name, Item item, bool guests)
    {
        using var recording = new Recording(item);
        recording.DrawShadow(pen.Canvas);
        Ground.DrawWith(pen.Canvas, item, recording, guests ? [.. item.Seats.Select(Guest)] : []);

        // Counting on from the length of the name varies the guests between pieces, yet gives the
        // same ones on each run: on "Bench1" the first seat gets 6, Sonny, and the second 7 % 7 =
        // 0, Corgi.
        Animal Guest(Seat seat, int i) =>
            new(Breeds.Get(name is "HamsterWheel" ? "Hamsta" : Guests[(i + name.Length) % Guests.Length]), seat.Pose);
    }

    /// <summary>The footprint, so that one sees whether a piece fills it.</summary>
    public static void DrawCells(Pen pen, Item item)
    {
        for (var i = 0; i < item.Width * item.Depth; i++)
        {
            // Runs along the width first: in a piece 2 wide, cell 3 is at (1, 1), whose even sum
            // gives the first green.
            var (x, y) = (i % item.Width, i / item.Width);
            pen.Fill(Cells(x, y, 1, 1), (x + y) % 2 == 0 ? Hex("C4E3A8") : Hex("D6ECC0"));
        }
        pen.Line(Cells(0, 0, item.Width, item.Depth), Pine, 2.6f);
    }

    private static SKPath Cells(float x, float y, float width, float depth) => Paths.Build(path => path.AddPoly(
    [
        Grid.Point(x, y), Grid.Point(x + width, y), Grid.Point(x + width, y + depth), Grid.Point(x, y + depth),
    ], close: true));
}
