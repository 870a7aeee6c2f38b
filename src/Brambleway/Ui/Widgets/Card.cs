using Art;
using Engine;
using SkiaSharp;

namespace Brambleway;

/// <summary>A card in a list or grid, such as an offer, a day or a costume.</summary>
public class Card : Board
{
    internal const float Lip = 8;

    public Card(string name = "Card")
        : base(name)
    {
        Pad = PadOf(Gaps.S);
        Gap = 8;
        Align = .5f;
        Color = Theme.Paper;
    }

    public SKColor Color
    {
        get;
        set
        {
            field = value;
            Show();
        }
    }

    /// <summary>Has a green ring.</summary>
    public bool IsChosen
    {
        get;
        set
        {
            field = value;
            Show();
        }
    }

    /// <summary>Has a golden frame.</summary>
    public bool IsFeatured
    {
        get;
        set
        {
            field = value;
            Pad = PadOf(value ? Gaps.M : Gaps.S);
            Show();
        }
    }

    /// <summary>A flat card with a dotted edge: the place of something that is still to be collected.</summary>
    public bool IsEmptyPlace
    {
        get;
        set
        {
            field = value;
            Show();
        }
    }

    /// <summary>The tap handler; without one, the card takes no taps.</summary>
    public Action? Clicked
    {
        get;
        init
        {
            field = value;
            Add(new HitArea()).Clicked.Subscribe(_ => Clicked?.Invoke());
        }
    }

    private static Insets PadOf(float margin) => new(margin, margin + Lip, margin, margin);

    private void Show()
    {
        var color = Color;
        var (ring, width) = IsChosen ? (Theme.Pay.Light(.2f), 7) : (Theme.Sunny, IsFeatured ? 12 : 0);
        if (IsEmptyPlace)
            SetSurface($"Card place {color}", (pen, box) => PaintPlace(pen, box, color));
        else
            SetSurface($"Card {color} {ring} {width}", (pen, box) => Paint(pen, box, color, ring, width));
    }

    private static void PaintPlace(Pen pen, SKRect box, SKColor color)
    {
        using var whole = Bodies.Round(box, 36);
        pen.Fill(whole, color);
        using var edge = Bodies.Round(box.Shrink(7), 30);
        using var line = pen.Paint(color.Shade(.9f), 5);
        line.StrokeCap = SKStrokeCap.Round;
        using var dots = SKPathEffect.CreateDash([11, 13], 0);
        line.PathEffect = dots;
        pen.Canvas.DrawPath(edge, line);
    }

    internal static void Paint(Pen pen, SKRect box, SKColor color, SKColor ringColor, float ringWidth)
    {
        pen.Slab(box, 36, color, Lip, shadow: .16f);
        if (ringWidth == 0)
            return;
        using var ring = Bodies.Round(box.Shrink(ringWidth / 2 - 2.5f), 35);
        pen.Line(ring, ringColor.Line(), ringWidth + 6);
        pen.Line(ring, ringColor, ringWidth);
    }
}
