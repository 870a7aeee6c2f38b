/*
 * Turns the pointer's place in the window into the nearest cell on each update, keeps it in both
 * coordinate systems and moves its object there.
 */
using Engine;
using Vesk.Isometric;
using Vesk.Serializable;

namespace Brambleway;

/// <summary>Stands on the cell to which the mouse points.</summary>
public abstract class CellFollower : Component
{
    [Inject] private readonly Fingers fingers = null!;
    [Inject] private readonly Isometric isometric = null!;
    [Inject("MainCamera")] private readonly Camera mainCamera = null!;

    public Vector2Int WorldCell { get; private set; }

    public Vector2Int IsoCell { get; private set; }

    protected Isometric Isometric => isometric;

    /// <summary>
    /// An override has to call this first, or it works with the cells of the update before.
    /// </summary>
    protected override void Updated(float seconds)
    {
        WorldCell = isometric.GetNearWorldCell(mainCamera.WindowToWorld(fingers.Pointer));
        IsoCell = isometric.ConvertToIsometricCell(WorldCell);
        Object.WorldPosition = isometric.GetWorldCellPosition(WorldCell);
    }
}
