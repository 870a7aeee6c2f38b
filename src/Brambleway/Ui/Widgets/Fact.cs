using Art;
using Engine;
using Vesk.Localize;

namespace Brambleway;

/// <summary>A list row with an icon on its left and a text.</summary>
public sealed class Fact : Row
{
    public Fact(Action<Pen> sign, Language.Id words)
        : base($"{words}")
    {
        Gap = Gaps.M;
        Pad = Gaps.S;
        Add(new Icon(sign, 96));
        Add(new Label("Words", words.Text()) { Grow = 1, Align = 0 });
    }
}
