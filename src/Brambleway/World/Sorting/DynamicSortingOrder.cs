using Engine;

namespace Brambleway;

/// <summary>Draws the picture of its object the later, the lower it reaches on the screen.</summary>
public sealed class DynamicSortingOrder(Camera targetCamera, int baseSortingOrder) : Component
{
    protected override void LateUpdated(float seconds)
    {
        var picture = Object.Get<Picture>();
        var foot = targetCamera.WorldToWindow(new(picture.WorldExtent.Left, picture.WorldExtent.Bottom));
        picture.Order = baseSortingOrder - (int)(Stage.View.WindowHeight - foot.Y);
    }
}
