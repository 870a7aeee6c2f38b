using System.Numerics;
using Engine;
using Vesk.Util;

namespace Vesk.Tween;

public static class BezierTweens
{
    /// <summary>
    /// Moves to a world position along a Bézier curve. Each handle is a clockwise angle from the straight line, and a length as a
    /// share of half the distance.
    /// </summary>
    public static Engine.Tween DOBezierPath(
        this SceneObject moved,
        Vector2 to,
        float handleAAngle,
        float handleALengthRate,
        float handleBAngle,
        float handleBLengthRate,
        float duration)
    {
        var from = moved.WorldPosition;
        var half = (to - from) / 2;
        return moved.FlyTo(
            from + (half * handleALengthRate).RotateZ(handleAAngle),
            to - (half * handleBLengthRate).RotateZ(handleBAngle),
            to,
            duration);
    }
}
