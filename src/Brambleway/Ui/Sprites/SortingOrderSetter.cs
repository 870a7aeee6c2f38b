using Engine;

namespace Brambleway;

/// <summary>Gives the picture beside it a fixed place in the order of drawing, whatever else has placed it.</summary>
public sealed class SortingOrderSetter(int sortingOrder) : Component
{
    protected override void FirstFrame() => Object.Get<Renderer>().Order = sortingOrder;
}
