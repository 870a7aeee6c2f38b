/*
 * Lends countdown labels to pieces and keeps those in use from overlapping. Every late update
 * first sizes and places each label by itself, then sorts them and stacks them upwards.
 */
using System.Numerics;
using Engine;

namespace Brambleway;

/// <summary>The pool of delivery countdowns.</summary>
public sealed class DeliveryProgresses(Pool<DeliveryProgress> pool) : Component
{
    [Inject] private readonly PetAttacher petAttacher = null!;
    [Inject] private readonly MainCamera mainCamera = null!;

    private readonly List<DeliveryProgress> inUse = [];

    /// <summary>The countdown receives taps before anything in front of the piece.</summary>
    public DeliveryProgress Spawn(SceneObject piece)
    {
        var progress = pool.Spawn();
        progress.Object.MoveTo(piece);
        progress.Object.Depth = Selectable.TouchFrontZ;
        progress.Object.Scale = Vector2.One;
        inUse.Add(progress);
        return progress;
    }

    public void Despawn(DeliveryProgress progress)
    {
        // Leaves the list first, so that LateUpdated no longer moves a label that is back in the
        // pool.
        inUse.Remove(progress);
        pool.Despawn(progress);
    }

    /// <summary>From the front to the back, raises each countdown until it clears those before it.</summary>
    protected override void LateUpdated(float seconds)
    {
        // Must finish before the sort, because ClearFaces and Size determine RestPosition and
        // Room.
        foreach (var progress in inUse)
        {
            progress.Size = mainCamera.TextScale;
            progress.ClearFaces(petAttacher.Attached);
        }
        inUse.Sort(static (one, other) => (one.RestPosition.Y, one.RestPosition.X).CompareTo((other.RestPosition.Y, other.RestPosition.X)));
        for (var i = 0; i < inUse.Count; i++)
        {
            var place = inUse[i].RestPosition;
            // Each pass lifts the label just above one blocker, which then cannot block again, so
            // the loop ends. A blocker centred at 1 with a room .5 high gives 1.51.
            while (FindInTheWay(place, i) is { } other)
                place.Y = other.RestPosition.Y + other.Rise + other.Room.Y + .01f;
            inUse[i].Rise = place.Y - inUse[i].RestPosition.Y;
        }
    }

    private DeliveryProgress? FindInTheWay(Vector2 place, int count)
    {
        // Looks only at labels before this one, whose Rise is already final for the frame. Hidden
        // ones do not block.
        for (var i = 0; i < count; i++)
        {
            var distance = Vector2.Abs(inUse[i].RestPosition + new Vector2(0, inUse[i].Rise) - place);
            if (inUse[i].IsShown && distance.X < inUse[i].Room.X && distance.Y < inUse[i].Room.Y)
                return inUse[i];
        }
        return null;
    }
}
