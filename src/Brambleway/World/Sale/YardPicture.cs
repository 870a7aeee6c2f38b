using Art;

namespace Brambleway;

/// <summary>A yard as it will be once it is bought: cleared, with its grass and its fences.</summary>
public sealed class YardPicture : Drawing
{
    private const float Zoom = .37f;
    private const float Radius = 26;

    public YardPicture(Yard yard)
        : base($"YardPicture {yard.Direction}", (pen, box) =>
        {
            using var frame = Bodies.Round(box, Radius);
            pen.Inside(frame, () => pen.At(box.MidX, box.MidY + 8, 0, Zoom, () => Lots.DrawNewYard(pen.Canvas, Fences(yard))));
            pen.Line(frame, Theme.Paper.Line(), 4);
        }) => Height = 520;

    /// <summary>The back corners of the fences, in cells from the back corner of the yard.</summary>
    private static IEnumerable<(float X, float Y, bool IsFlipped)> Fences(Yard yard) => FreshYard.Fences(yard).Select(fence => (
        yard.Cells.Top + .5f - fence.Cell.y - (fence.IsFlipped ? 1 : 2),
        yard.Cells.Right + .5f - fence.Cell.x - (fence.IsFlipped ? 2 : 1),
        fence.IsFlipped));
}
