using System.Numerics;
using Engine;

namespace Vesk.Util;

/// <summary>Keeps its object at an offset from another one.</summary>
public sealed class Follower : Component
{
    public SceneObject? Target { get; set; }

    public Vector2 Delta { get; set; }

    /// <summary>Keeps the offset that the object has now from the target. Without a target, it stays where it is.</summary>
    public void Join(SceneObject? target)
    {
        Target = target;
        if (target != null)
            Delta = Object.WorldPosition - target.WorldPosition;
    }

    protected override void LateUpdated(float seconds)
    {
        if (Target is { Scene: not null } target)
            Object.WorldPosition = target.WorldPosition + Delta;
    }
}
