using Art;

namespace Brambleway;

/// <summary>A view of land that is for sale.</summary>
public sealed class YardPicture : Drawing
{
    private const float Zoom = .62f;
    private const float Radius = 26;

    public YardPicture(int ring, int kind)
        : base($"YardPicture {ring}/{kind}", (pen, box) =>
        {
            using var frame = Bodies.Round(box, Radius);
            pen.Inside(frame, () => pen.At(box.MidX, box.MidY, 0, Zoom, () => Lots.DrawView(pen.Canvas, ring, kind)));
            pen.Line(frame, Theme.Paper.Line(), 4);
        }) => Height = 430;
}
