using Art;
using Engine;

namespace Brambleway;

/// <summary>A pale green plate in place of a price: the player has this already, or uses it.</summary>
public sealed class OwnedMark : Row
{
    private readonly Label label = new("Words", size: FontSize.Body + 2) { Color = Theme.Gain, Wraps = false };
    private readonly Surface surface;

    public OwnedMark()
        : base(nameof(OwnedMark))
    {
        surface = new(this);
        surface.Set(nameof(OwnedMark), static (pen, box) => pen.Slab(box, 40, Theme.Pay.Mix(Theme.Paper, .7f), lip: 3, line: 3, shadow: 0));
        IsTouchable = false;
        Gap = Gaps.S;
        Align = .5f;
        Children = [new Space { Grow = 1 }, new Icon("Owned", Check, 42), label, new Space { Grow = 1 }];
    }

    public string Words { set => label.Text = value; }

    protected override void Draw(Painter painter) => surface.Draw(painter);

    private static void Check(Pen pen)
    {
        pen.Oval(0, 0, 46, 46, Theme.Pay.Shade(.1f));
        pen.Stroke(Theme.Paper, 13, -22, 2, -6, 18, 23, -15);
    }
}
