using Art;
using SkiaSharp;

namespace Brambleway;

/// <summary>The body of every window and dialog: a white frame around a plain page.</summary>
public sealed class Panel : Board
{
    private const float Lip = 14;

    public Panel(string name = "Panel")
        : base(name)
    {
        Pad = new(Gaps.XL, Gaps.XL + Lip, Gaps.XL, Gaps.XL);
        Gap = Gaps.L;
        Color = Theme.Page;
    }

    public SKColor Color
    {
        get;
        set
        {
            field = value;
            SetSurface($"Panel {value}", (pen, box) => Paint(pen, box, value));
        }
    }

    public static void Paint(Pen pen, SKRect box, SKColor color)
    {
        pen.Slab(box, 64, Theme.Paper.Mix(color, .25f), Lip, line: 5, shadow: .34f);
        var page = new SKRect(box.Left + 18, box.Top + 18, box.Right - 18, box.Bottom - 18 - Lip);
        using var path = Bodies.Round(page, 48);
        pen.Fill(path, color);
        pen.Inside(path, () => Pattern.Draw(pen, page, color));
        pen.Line(path, color.Shade(.28f), 3);
    }
}
