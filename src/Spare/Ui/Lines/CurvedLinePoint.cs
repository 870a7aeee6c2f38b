using Engine;

namespace Vesk.Renderer;

/// <summary>A control point of its parent's curved line; it can be added at any time.</summary>
public sealed class CurvedLinePoint : Component
{
    protected override void FirstFrame() => Object.Parent!.Get<CurvedLineRenderer>().UpdateLinePoints();
}
