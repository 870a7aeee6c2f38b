using Art;

namespace Brambleway;

/// <summary>An icon at a size: 96 alone, 72 on a button, 48 beside text.</summary>
public sealed class Icon : Drawing
{
    /// <summary>Above this size, outlines grow no more, or they would be thicker than those of the animals beside them.</summary>
    private const float BoldestSize = 140;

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

    /// <summary>As large as fits. A drawing with a breadth is so many times wider than high.</summary>
    public static PaintSurface Paint(Action<Pen> sign, float breadth = 1) =>
        (pen, box) =>
        {
            var size = MathF.Min(box.Width / breadth, box.Height);
            var bold = new Pen(pen.Canvas) { OutlineScale = Math.Clamp(BoldestSize / size, .5f, 1) };
            bold.At(box.MidX, box.MidY, 0, size / 100, () => sign(bold));
        };
}
