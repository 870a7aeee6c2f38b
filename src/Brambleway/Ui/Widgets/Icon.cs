using Art;

namespace Brambleway;

/// <summary>An icon at a size: 96 alone, 72 on a button, 48 beside text.</summary>
public sealed class Icon : Drawing
{
    public Icon(Action<Pen> sign, float size = 72)
        : this($"{Surface.NumberOf(sign)}", sign, size)
    {
    }

    /// <summary>For a parameterised drawing, such as a star in a grade's colour; the look is its cache key.</summary>
    public Icon(string look, Action<Pen> sign, float size = 72)
        : base($"Icon {look}", size, size, Paint(sign))
    {
    }

    public Action<Pen> Sign
    {
        set => Change($"Icon {Surface.NumberOf(value)}", Paint(value));
    }

    private static PaintSurface Paint(Action<Pen> sign) =>
        (pen, box) => pen.At(box.MidX, box.MidY, 0, box.Width / 100, () => sign(pen));
}
