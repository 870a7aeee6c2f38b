using Engine;

namespace Brambleway;

/// <summary>Sets its picture's sorting order from its lower edge: lower on the screen is drawn later.</summary>
public sealed class DynamicSortingOrder(Camera targetCamera, int baseSortingOrder) : Component
{
    protected override void LateUpdated(float seconds)
    {
        var picture = Object.Get<Picture>();
        var foot = targetCamera.WorldToWindow(new(picture.WorldExtent.Left, picture.WorldExtent.Bottom));
        picture.Order = baseSortingOrder - (int)(Stage.View.WindowHeight - foot.Y);
    }
}
