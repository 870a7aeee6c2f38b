using System.Numerics;
using Engine;

namespace Brambleway;

/// <summary>A pale background for a line about what an offer changes.</summary>
public static class FactPlate
{
    public static Well Around(params Element[] content) => new("Plate")
    {
        Tall = false,
        Pad = new(Gaps.M, 8),
        Children = [new Line { Gap = Gaps.S, Children = content }],
    };

    /// <summary>
    /// Begins with words. Where these take two lines, which are shorter than their label, what follows stays close to them, so that all
    /// is in the middle.
    /// </summary>
    private sealed class Line : Row
    {
        protected override Vector2 Place(Vector2 inner)
        {
            var content = base.Place(inner);
            var words = (Label)Placed[0];
            var isWrapped = words.TextHeight > words.ShownSize * 2;
            var spare = isWrapped ? (words.Width - words.TextWidth) / 2 : 0;
            foreach (var next in Placed.Skip(1))
                next.AnchoredPosition = next.AnchoredPosition with { X = -spare };
            return content;
        }
    }
}
