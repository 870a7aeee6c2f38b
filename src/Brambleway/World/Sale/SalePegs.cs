using System.Numerics;
using Engine;

namespace Brambleway;

/// <summary>Draws a few kinds of pegs at many places by turns: a park has more than a thousand.</summary>
public sealed class SalePegs(Sprite[] pegs, Vector2[] places) : Renderer
{
    public override Area Extent { get; } = places.Aggregate(Area.Nothing, (area, place) => area.Union(Area.Around(place, Vector2.One)));

    protected override void Draw(Painter painter)
    {
        var space = painter.Space;
        for (var i = 0; i < places.Length; i++)
        {
            painter.Space = Matrix3x2.CreateTranslation(places[i]) * space;
            painter.Draw(pegs[i % pegs.Length], Tint);
        }
        painter.Space = space;
    }
}
