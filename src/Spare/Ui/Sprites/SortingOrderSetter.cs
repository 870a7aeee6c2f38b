using Engine;

namespace Brambleway;

/// <summary>Forces a fixed sorting order on its object's picture.</summary>
public sealed class SortingOrderSetter(int sortingOrder) : Component
{
    protected override void FirstFrame() => Object.Get<Renderer>().Order = sortingOrder;
}
