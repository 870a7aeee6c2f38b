using Art;
using Engine;

namespace Brambleway;

/// <summary>Green words in place of a price: the player has this already, or uses it. Flat, so that it doesn't look like a button.</summary>
public sealed class OwnedMark : Row
{
    private readonly Label label = new("Words", size: FontSize.Small + 2) { Color = Theme.Gain, Wraps = false };

    public OwnedMark()
        : base(nameof(OwnedMark))
    {
        IsTouchable = false;
        Gap = Gaps.S;
        Align = .5f;
        Children = [new Space { Grow = 1 }, new Icon("Owned", Check, 36), label, new Space { Grow = 1 }];
    }

    public string Words { set => label.Text = value; }

    private static void Check(Pen pen)
    {
        pen.Oval(0, 0, 46, 46, Theme.Pay.Shade(.1f));
        pen.Stroke(Theme.Paper, 13, -22, 2, -6, 18, 23, -15);
    }
}
