using Engine;

namespace Vesk.Util;

// "Local" is the space of the parent; the other forms work in the world. The z of a position is its depth.
public static partial class Util
{
    public static void SetLocalScaleX(this SceneObject moved, float x) => moved.Scale = moved.Scale with { X = x };

    public static void SetLocalScaleY(this SceneObject moved, float y) => moved.Scale = moved.Scale with { Y = y };

    public static void SetAnchoredPositionX(this Element rect, float x) => rect.AnchoredPosition = rect.AnchoredPosition with { X = x };

    public static void SetAnchoredPositionY(this Element rect, float y) => rect.AnchoredPosition = rect.AnchoredPosition with { Y = y };

    public static float GetEulerZ(this SceneObject turned) => turned.Rotation + (turned.Parent?.GetEulerZ() ?? 0);

    public static void SetEulerZ(this SceneObject turned, float degrees) => turned.Rotation = degrees - (turned.Parent?.GetEulerZ() ?? 0);
}
