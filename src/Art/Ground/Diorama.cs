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
            using var lawn = Lawn(side);
            DrawLawn(pen, lawn);
            foreach (var (piece, cell, _) in places.OrderBy(place => place.Cell.MidX + place.Cell.MidY))
            {
                var corner = Grid.Point(cell.Left, cell.Top);
                DrawPiece(pen, piece, corner, lawn);
            }
        });
    }

    /// <summary>On the smallest square that holds them with a little room; the tallest stand at the back.</summary>
    private static (int Side, List<Place> Places) Arrange(IReadOnlyList<Item> pieces)
    {
        var ordered = pieces.Select(piece => (Item: piece, Outline: Measure(piece)))
            .OrderByDescending(piece => piece.Item.Width * piece.Item.Depth - piece.Outline.Top / 20)
            .ToArray();
        for (var side = (int)MathF.Sqrt(pieces.Sum(piece => piece.Width * piece.Depth) * 2); ; side++)
        {
            var places = new List<Place>();
            foreach (var (piece, outline) in ordered)
            {
                if (FreePlaces(side, piece, outline, places) is { Length: > 0 } free)
                    places.Add(free.MaxBy(place => Openness(place, places)));
            }
            if (places.Count == pieces.Count)
                return (side, places);
        }
    }

    /// <summary>The box around a piece on the screen, measured from the back corner of its footprint.</summary>
    private static SKRect Measure(Item piece)
    {
        const float small = .2f;
        using var recording = new Recording(piece);
        var (image, pivot) = recording.Render(small, recording.DrawBody);
        using (image)
            return new(-pivot.X / small, -pivot.Y / small, (image.Width - pivot.X) / small, (image.Height - pivot.Y) / small);
    }

    private static Place[] FreePlaces(int side, Item piece, SKRect outline, List<Place> places) =>
    [
        .. Enumerable.Range(0, side * side)
            .Select(i => SKRectI.Create(i % side, i / side, piece.Width, piece.Depth))
            .Where(cell => cell.Right <= side && cell.Bottom <= side && !places.Exists(place => place.Cell.IntersectsWith(cell)))
            .Select(cell => new Place(piece, cell, SKRect.Create(outline.Location + Grid.Point(cell.Left, cell.Top), outline.Size))),
    ];

    /// <summary>Prefers the back, and places that are far from the others as seen on the screen and where nothing is hidden.</summary>
    private static float Openness(Place place, List<Place> others)
    {
        const float farEnough = 170, costOfHiding = 250;
        var middle = MiddleOf(place.Cell);
        var nearest = others.Select(other => SKPoint.Distance(MiddleOf(other.Cell), middle)).DefaultIfEmpty(0).Min();
        var hidden = others.Sum(other => Overlap(place.Outline, other.Outline));
        return MathF.Min(nearest, farEnough) - middle.Y * .3f - hidden * costOfHiding;
    }

    /// <summary>As a share of the smaller one.</summary>
    private static float Overlap(SKRect one, SKRect other)
    {
        var common = SKRect.Intersect(one, other);
        return common.Width * common.Height / MathF.Min(one.Width * one.Height, other.Width * other.Height);
    }

    private static SKPoint MiddleOf(SKRectI cell) => Grid.Point((cell.Left + cell.Right) / 2f, (cell.Top + cell.Bottom) / 2f);

    private static SKPath Lawn(int side)
    {
        var (near, far) = (-Margin, side + Margin);
        SKPoint[] corners = [Grid.Point(near, near), Grid.Point(far, near), Grid.Point(far, far), Grid.Point(near, far)];
        return Paths.Poly(22, [.. corners.SelectMany(corner => (float[])[corner.X, corner.Y])]);
    }

    private static void DrawLawn(Pen pen, SKPath lawn)
    {
        pen.At(0, 18, 0, 1, () => pen.Shape(lawn, Tone.DarkWood, 4));
        pen.Shape(lawn, Tone.Grass.Light(.2f), 4, .3f);
    }

    /// <summary>Its shadow ends at the edge of the lawn.</summary>
    private static void DrawPiece(Pen pen, Item piece, SKPoint corner, SKPath lawn)
    {
        using var recording = new Recording(piece);
        pen.Inside(lawn, () => pen.At(corner.X, corner.Y, 0, 1, () => recording.DrawShadow(pen.Canvas)));
        pen.At(corner.X, corner.Y, 0, 1, () =>
        {
            recording.DrawBody(pen.Canvas);
            recording.DrawFrame(pen.Canvas, 0);
            recording.DrawFront(pen.Canvas);
        });
    }

    /// <param name="Outline">The box around the piece on the screen.</param>
    private readonly record struct Place(Item Piece, SKRectI Cell, SKRect Outline);
}
