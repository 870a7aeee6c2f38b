using SkiaSharp;

namespace Brambleway;

/// <summary>An inset area that holds a picture, a list or a value.</summary>
public sealed class Well : Board
{
    public Well(string name = "Well")
        : base(name)
    {
        Pad = Gaps.S;
        Color = Theme.Hollow;
    }

    public SKColor Color
    {
        get;
        set
        {
            field = value;
            SetSurface($"Well {value}", (pen, box) => pen.Hollow(box, 26, value));
        }
    }
}
