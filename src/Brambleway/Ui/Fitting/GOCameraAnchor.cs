using System.Numerics;
using Engine;

namespace Vesk.UI;

/// <summary>
/// Keeps an object at a point of a camera's view, from (-1, -1) lower left to (1, 1) upper right, plus a world offset.
/// </summary>
public sealed class GOCameraAnchor(Vector2 target) : Component
{
    [Inject("UICamera")] private readonly Camera cam = null!;

    public Vector2 Target
    {
        get;
        set
        {
            field = value;
            if (IsEnabled)
                UpdatePosition();
        }
    } = target;

    public Vector2 Relation
    {
        get;
        set
        {
            field = value;
            if (IsEnabled)
                UpdatePosition();
        }
    }

    public bool AnchorOnEnable { get; init; } = true;

    /// <summary>For a camera that moves; otherwise the place changes only with the window.</summary>
    public bool AnchorOnUpdate { get; init; }

    public void UpdatePosition()
    {
        var sight = cam.Sight;
        Object.WorldPosition = sight.Middle + Target * sight.Size / 2 + Relation;
    }

    protected override void Created() => Own(Stage.View.Resized.Subscribe(_ => UpdatePosition()));

    protected override void Enabled()
    {
        if (AnchorOnEnable)
            UpdatePosition();
    }

    protected override void Updated(float seconds)
    {
        if (AnchorOnUpdate)
            UpdatePosition();
    }
}
