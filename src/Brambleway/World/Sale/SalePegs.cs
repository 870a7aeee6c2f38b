using System.Numerics;
using Engine;

namespace Brambleway;

/// <summary>Draws the same peg at many places: a park has more than a thousand.</summary>
public sealed class SalePegs(Sprite peg, Vector2[] places) : Renderer
{
    public override Area Extent { get; } = places.Aggregate(Area.Nothing, (area, place) => area.Union(Area.Around(place, Vector2.One)));

    protected override void Draw(Painter painter)
    {
        var space = painter.Space;
        foreach (var place in places)
        {
            painter.Space = Matrix3x2.CreateTranslation(place) * space;
            painter.Draw(peg, Tint);
        }
        painter.Space = space;
    }
}
