using System.Numerics;
using Engine;

namespace Vesk.Tutorial;

/// <summary>Where a gesture is shown: at a point of the world or on an object that may move.</summary>
public readonly record struct GuidePlace(Vector2 Point, SceneObject? Target = null, bool BeChild = false)
{
    public static GuidePlace World(Vector2 point) => new(point);

    /// <summary>As a child, the guide is also clipped and hidden with the target.</summary>
    public static GuidePlace On(SceneObject target, bool beChild = false, Vector2 fixPos = default) =>
        new(fixPos, Target: target, BeChild: beChild);

    public Vector2 InWorld => Point + (Target?.WorldPosition ?? default);
}
