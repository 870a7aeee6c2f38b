using System.Numerics;
using Engine;

namespace Brambleway;

/// <summary>A gesture that the finger should show on an object; the offset is in the object's own space.</summary>
public readonly record struct Hint(Hint.Gesture Kind, SceneObject Target, Vector2 Offset = default)
{
    public enum Gesture
    {
        Touch,

        /// <summary>A touch without a caption, for things with a caption or a neighbour of their own.</summary>
        PlainTouch,
        Hold,
        SwipeLeft,
        SwipeRight,
        ScrollUp,
        ScrollDown,
        FiveTouches,
        ThreeTouches,
    }

    /// <summary>Points at the middle of an element, whatever its pivot.</summary>
    public static Hint At(Element element, Gesture kind = Gesture.Touch) => new(kind, element, element.Area.Middle);

    /// <summary>The point as the interface camera sees it, also for things of the park.</summary>
    public Vector2 PointFor(Camera uiCamera, Camera mainCamera)
    {
        var point = Vector2.Transform(Offset, Target.ToWorld);
        return Target.Layer == Layer.World ? uiCamera.FromCamera(mainCamera, point) : point;
    }
}
