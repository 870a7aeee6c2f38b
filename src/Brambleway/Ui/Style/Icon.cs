using Art;

namespace Brambleway;

/// <summary>A sign at a size: 96 alone, 72 on a button, 48 beside text.</summary>
public sealed class Icon : Drawing
{
    public Icon(Action<Pen> sign, float size = 72)
        : base(LookOf(sign), size, size, Paint(sign)) => Name = "Icon";

    public Action<Pen> Sign
    {
        set => Change(LookOf(value), Paint(value));
    }

    private static string LookOf(Action<Pen> sign) => $"Icon {Surface.NumberOf(sign)}";

    private static PaintSurface Paint(Action<Pen> sign) =>
        (pen, box) => pen.At(box.MidX, box.MidY, 0, box.Width / 100, () => sign(pen));
}
