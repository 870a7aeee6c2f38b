using Art;
using Engine;
using Vesk.Localize;

namespace Brambleway;

/// <summary>A line of advice over the editor's panel or menu.</summary>
public sealed class EditorHint : Card
{
    private readonly Icon sign = new(Icons.Tile, 72);
    private readonly Label words = new("Words", size: FontSize.Small + 2) { Grow = 1 };

    public EditorHint(Pin pin)
        : base(nameof(EditorHint))
    {
        Pin = pin;
        Width = 1076;
        Add(new Row("Line") { Gap = Gaps.S, Pad = new(Gaps.S, 0), Children = [sign, words] });
    }

    public Action<Pen> Sign
    {
        set => sign.Sign = value;
    }

    public Language.Id Words
    {
        set => words.Text = value.Text();
    }
}
