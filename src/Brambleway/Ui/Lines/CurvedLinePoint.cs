using Engine;

namespace Vesk.Renderer;

/// <summary>Lets the curved line of the object above run through its own object, also when it comes later.</summary>
public sealed class CurvedLinePoint : Component
{
    protected override void FirstFrame() => Object.Parent!.Get<CurvedLineRenderer>().UpdateLinePoints();
}
