using Art;
using Engine;
using Vesk.Localize;

namespace Brambleway;

/// <summary>Explains why a tile finds no room on a lawn: the lawn consists of tiles.</summary>
public static class LawnHint
{
    public static Card Build(Pin pin) => new(nameof(LawnHint))
    {
        Pin = pin,
        Width = 1076,
        Children =
        [
            new Row("Line")
            {
                Gap = Gaps.S,
                Pad = new(Gaps.S, 0),
                Children = [new Icon(Icons.Tile, 72), new Label("Words", Language.Id.LawnIsTiles.Text(), FontSize.Small + 2) { Grow = 1 }],
            },
        ],
    };
}
