namespace Engine;

/// <summary>Its descendants are sorted and drawn as one unit; groups can be nested.</summary>
public sealed class SortingGroup : Sorted
{
    /// <summary>Below 1, the group fades as one picture, so that its members don't show through each other.</summary>
    public float Opacity { get; set; } = 1;

    internal List<Sorted> Content { get; } = [];

    internal int Pass { get; set; }

    internal SortingGroup? Outer { get; private set; }

    internal void Place()
    {
        WorldDepth = Object.WorldDepth;
        Outer = Of(Object.Parent);
    }

    internal static SortingGroup? Of(SceneObject? place)
    {
        for (; place != null; place = place.Parent)
        {
            if (place.TryGet<SortingGroup>() is { IsEnabled: true } group)
                return group;
        }
        return null;
    }

    private protected override void BecameEnabled()
    {
        Place();
        Object.Touch();
    }

    private protected override void BecameDisabled() => Object.Touch();

    internal override void ObjectMoved() => Stage.RenderList.Touch(this);
}
