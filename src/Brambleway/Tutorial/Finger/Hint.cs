using System.Numerics;
using Engine;
using Vesk.Localize;

namespace Brambleway;

/// <summary>A gesture that the finger should show on an object; the area is in the object's own space.</summary>
public readonly record struct Hint(Hint.Gesture Kind, SceneObject Target, Area Area)
{
    public enum Gesture
    {
        Touch,
        Hold,
        SwipeLeft,
        SwipeRight,
        ScrollUp,
        ScrollDown,
        FiveTouches,
        ThreeTouches,
    }

    /// <summary>Replaces the general caption of the gesture.</summary>
    public Language.Id? Words { get; init; }

    /// <summary>The rest of the screen is not shaded: the player has to see it too, or a dialog has dimmed it already.</summary>
    public bool IsUnshaded { get; init; }

    /// <summary>Has no line around it: other things hide a part of the target, or may come to lie over it.</summary>
    public bool IsUnlined { get; init; }

    /// <summary>Drawn beside its target, below menus and messages.</summary>
    public bool IsBehindMenus { get; init; }

    /// <summary>Leads to the step's own target, which may still be sliding into view.</summary>
    public bool IsDetour { get; init; }

    public bool IsDrag => Kind is Gesture.SwipeLeft or Gesture.SwipeRight or Gesture.ScrollUp or Gesture.ScrollDown;

    public static Hint At(Element element, Gesture kind = Gesture.Touch) => new(kind, element, element.Area);

    /// <summary>The area as the interface camera sees it, also for things of the park.</summary>
    public Area AreaFor(Camera uiCamera, Camera mainCamera)
    {
        var area = Area.Transform(Target.ToWorld);
        return Target.Layer == Layer.World ? uiCamera.FromCamera(mainCamera, area) : area;
    }

    public Vector2 PointFor(Camera uiCamera, Camera mainCamera) => AreaFor(uiCamera, mainCamera).Middle;
}
