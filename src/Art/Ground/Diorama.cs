using SkiaSharp;

namespace Art;

/// <summary>Several pieces of furniture together on a small lawn, at their true sizes.</summary>
public static class Diorama
{
    private const float Margin = .35f;
    private const float Headroom = 420;

    public static (SKImage Image, SKPoint Pivot) Render(IReadOnlyList<Item> pieces, float scale)
    {
        var (side, places) = Arrange(pieces);
        var reach = (side + 1) * Grid.CellWidth / 2 + 60;
        var bounds = new SKRect(-reach, -Headroom, reach, (side + 1) * Grid.CellHeight + 30);
        return Finish.Render(bounds, scale, canvas =>
        {
            var pen = new Pen(canvas);
            DrawLawn(pen, side);
            foreach (var (piece, cell) in places.OrderBy(place => place.Cell.MidX + place.Cell.MidY))
            {
                var corner = Grid.Point(cell.Left, cell.Top);
                pen.At(corner.X, corner.Y, 0, 1, () => DrawPiece(canvas, piece));
            }
        });
    }

    /// <summary>On the smallest square that holds them with a little room; the tallest stand at the back.</summary>
    private static (int Side, List<(Item Piece, SKRectI Cell)> Places) Arrange(IReadOnlyList<Item> pieces)
    {
        var ordered = pieces.OrderByDescending(piece => piece.Width * piece.Depth + HeightOf(piece) / 20).ToArray();
        for (var side = (int)MathF.Sqrt(pieces.Sum(piece => piece.Width * piece.Depth) * 2); ; side++)
        {
            var places = new List<(Item Piece, SKRectI Cell)>();
            foreach (var piece in ordered)
            {
                if (FreeCells(side, piece, places) is { Length: > 0 } free)
                    places.Add((piece, free.MaxBy(cell => Openness(cell, places))));
            }
            if (places.Count == pieces.Count)
                return (side, places);
        }
    }

    private static float HeightOf(Item piece)
    {
        using var recording = new Recording(piece);
        var (image, pivot) = recording.Render(.2f, recording.DrawBody);
        image.Dispose();
        return pivot.Y * 5;
    }

    private static SKRectI[] FreeCells(int side, Item piece, List<(Item Piece, SKRectI Cell)> places) =>
    [
        .. Enumerable.Range(0, side * side)
            .Select(i => SKRectI.Create(i % side, i / side, piece.Width, piece.Depth))
            .Where(cell => cell.Right <= side && cell.Bottom <= side && !places.Exists(place => place.Cell.IntersectsWith(cell))),
    ];

    /// <summary>Prefers the back, and places that are far from the others as seen on the screen.</summary>
    private static float Openness(SKRectI cell, List<(Item Piece, SKRectI Cell)> places)
    {
        var nearest = places.Select(place => SKPoint.Distance(MiddleOf(place.Cell), MiddleOf(cell))).DefaultIfEmpty(0).Min();
        return MathF.Min(nearest, 170) - MiddleOf(cell).Y * .3f;
    }

    private static SKPoint MiddleOf(SKRectI cell) => Grid.Point((cell.Left + cell.Right) / 2f, (cell.Top + cell.Bottom) / 2f);

    private static void DrawLawn(Pen pen, int side)
    {
        var (near, far) = (-Margin, side + Margin);
        SKPoint[] corners = [Grid.Point(near, near), Grid.Point(far, near), Grid.Point(far, far), Grid.Point(near, far)];
        using var top = Paths.Poly(22, [.. corners.SelectMany(corner => (float[])[corner.X, corner.Y])]);
        pen.At(0, 18, 0, 1, () => pen.Shape(top, Tone.DarkWood, 4));
        pen.Shape(top, Tone.Grass.Light(.2f), 4, .3f);
    }

    private static void DrawPiece(SKCanvas canvas, Item piece)
    {
        using var recording = new Recording(piece);
        recording.DrawShadow(canvas);
        recording.DrawBody(canvas);
        recording.DrawFrame(canvas, 0);
        recording.DrawFront(canvas);
    }
}
