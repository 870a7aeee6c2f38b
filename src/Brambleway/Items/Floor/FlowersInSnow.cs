using Engine;

namespace Brambleway;

/// <summary>Draws the flowers of a yard's floor over its snow, which is too coarse for them.</summary>
public sealed class FlowersInSnow(YardFloor floor) : Renderer
{
    public override Area Extent => floor.Extent;

    protected override void Draw(Painter painter) => floor.DrawFlowers(painter);
}
