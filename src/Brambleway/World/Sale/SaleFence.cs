using System.Numerics;
using Engine;

namespace Brambleway;

/// <summary>Draws the same peg, or the same piece of rope, at many places: a park has more than a thousand.</summary>
public sealed class SaleFence(Sprite piece, Vector2[] feet) : Renderer
{
    /// <summary>Reaches farther from its foot than any piece.</summary>
    private static readonly Vector2 Reach = new(4);

    public override Area Extent { get; } = feet.Aggregate(Area.Nothing, static (area, foot) => area.Union(Area.Around(foot, Reach)));

    protected override void Draw(Painter painter)
    {
        var space = painter.Space;
        foreach (var foot in feet)
        {
            painter.Space = Matrix3x2.CreateTranslation(foot) * space;
            painter.Draw(piece, Tint);
        }
        painter.Space = space;
    }
}
