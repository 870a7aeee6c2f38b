using System.Numerics;
using Engine;

namespace Vesk.Util;

/// <summary>Keeps its object at an offset from another one.</summary>
public sealed class Follower : Component
{
    public SceneObject? Target { get; set; }

    public Vector2 Delta { get; set; }

    protected override void LateUpdated(float seconds)
    {
        if (Target is { Scene: not null } target)
            Object.WorldPosition = target.WorldPosition + Delta;
    }
}
