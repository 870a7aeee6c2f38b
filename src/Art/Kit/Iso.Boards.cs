using SkiaSharp;

namespace Art;

/// <content>Boards of any outline, also hollow ones; as on the faces, 100 are a cell.</content>
public sealed partial class Iso
{
    /// <summary>An upright board: (0, 0) of its outline is at x and z on its near face, which lies at y.</summary>
    public void Board(float x, float y, float z, float thick, SKPath outline, SKColor color) =>
        Sweep(outline, p => new(x + p.X / 100, y, z - p.Y / 100), (0, -thick, 0), color);

    /// <summary>An upright board that faces x instead of y; its outline runs along y.</summary>
    public void SideBoard(float x, float y, float z, float thick, SKPath outline, SKColor color) =>
        Sweep(outline, p => new(x, y + p.X / 100, z - p.Y / 100), (-thick, 0, 0), color);

    /// <summary>A lying board: (0, 0) of its outline is at x and y.</summary>
    public void Plate(float x, float y, float z, float height, SKPath outline, SKColor color) =>
        Sweep(outline, p => new(x + p.X / 100, y + p.Y / 100, z + height), (0, 0, -height), color);

    /// <summary>Draws only what is seen through an opening of an upright board.</summary>
    public void Through(float x, float y, float z, SKPath opening, Action draw)
    {
        using var hole = Paths.Build(path => path.AddPoly(
            [.. Contours(opening).First().Select(p => Point(x + p.X / 100, y, z - p.Y / 100))], close: true));
        Inside(hole, draw);
    }

    /// <summary>Flat art that lies there but is turned to the viewer; 100 are as long as the side of a cell.</summary>
    public void Lying(float x, float y, float z, Action draw)
    {
        const float scale = .01f;
        var middle = Point(x, y, z);
        At(middle.X, middle.Y, 0, scale * Grid.Radius, scale * Grid.Radius * Grid.Flatness, draw);
    }

    /// <summary>Four legs at the corners of a rectangle.</summary>
    public void Legs(float x, float y, float width, float depth, float height, float thick, SKColor color)
    {
        foreach (var (left, back) in new[] { (x, y), (x + width, y), (x, y + depth), (x + width, y + depth) })
            Bar((left, back, 0), (left, back, height), thick, color);
    }

    private void Sweep(SKPath outline, Func<SKPoint, Point3> place, Point3 depth, SKColor color)
    {
        var contours = Contours(outline).Select(contour => contour.Select(place).ToArray()).ToArray();
        Cast([.. contours[0], .. contours[0].Select(point => point.Plus(depth))]);
        using var face = Paths.Build(path =>
        {
            path.FillType = outline.FillType;
            foreach (var contour in contours)
                path.AddPoly([.. contour.Select(Point)], close: true);
        });
        foreach (var (from, to) in contours.SelectMany(Edges).OrderBy(edge => edge.From.X + edge.From.Y + edge.From.Z))
            FillEdge(from, to, depth, color);
        var a = place(new(0, 0));
        var b = place(new(100, 0));
        var c = place(new(0, 100));
        Shape(face, color.Shade(SlopeShade(a, b, c) * .8f), depth: .7f);
        Line(face, color.Light(.75f).Opacity(.5f), 1);
    }

    private void FillEdge(Point3 from, Point3 to, Point3 depth, SKColor color)
    {
        var shade = SlopeShade(from, to, from.Plus(depth));
        using var edge = Paths.Build(path => path.AddPoly(
            [Point(from), Point(to), Point(to.Plus(depth)), Point(from.Plus(depth))], close: true));
        var tone = color.Shade(shade + .08f);
        Fill(edge, tone);
        Line(edge, tone, .8f);
    }

    private static IEnumerable<(Point3 From, Point3 To)> Edges(Point3[] contour) =>
        contour.Select((point, i) => (point, contour[(i + 1) % contour.Length]));

    private static IEnumerable<SKPoint[]> Contours(SKPath outline)
    {
        const float step = 7;
        using var measure = new SKPathMeasure(outline, forceClosed: true);
        do
        {
            var count = Math.Max(3, (int)(measure.Length / step));
            yield return [.. Enumerable.Range(0, count).Select(i => measure.GetPosition(measure.Length * i / count))];
        }
        while (measure.NextContour());
    }
}
