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

    protected override void Created() => Own(Stage.View.Resized.Subscribe(_ => UpdatePosition()));

    protected override void Enabled() => UpdatePosition();

    private void UpdatePosition()
    {
        var sight = cam.Sight;
        Object.WorldPosition = sight.Middle + Target * sight.Size / 2 + Relation;
    }
}
