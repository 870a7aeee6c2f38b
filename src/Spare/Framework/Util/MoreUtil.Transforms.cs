/*
 * Changes one part of an object's placement by reading the whole vector, replacing one axis and
 * assigning the result back, so the other axis keeps its value. The Relate forms add a delta in
 * the same way. An angle in the world is the sum of the rotations up the parent chain, and the
 * methods that turn an object in the world go through SetEulerZ, which takes the parents' share
 * off again. The resets build on one another, and under a turned parent their order decides the
 * final rotation.
 */
using System.Numerics;
using Engine;

namespace Vesk.Util;

// "Local" is the space of the parent; the other forms work in the world. The z of a position is its depth.
public static partial class MoreUtil
{
    public static void SetLocalScaleX(this SceneObject moved, float x) => moved.Scale = moved.Scale with { X = x };

    public static void SetLocalScaleY(this SceneObject moved, float y) => moved.Scale = moved.Scale with { Y = y };

    public static void SetAnchoredPositionX(this Element rect, float x) => rect.AnchoredPosition = rect.AnchoredPosition with { X = x };

    public static void SetAnchoredPositionY(this Element rect, float y) => rect.AnchoredPosition = rect.AnchoredPosition with { Y = y };

    /// <summary>
    /// Recurses up to the root and adds each rotation on the way: 20 under a parent at 10 gives 30.
    /// The sum is not wrapped to 0..360.
    /// </summary>
    public static float GetEulerZ(this SceneObject turned) => turned.Rotation + (turned.Parent?.GetEulerZ() ?? 0);

    /// <summary>
    /// Rotation is relative to the parent, so the parent's world angle comes off first: 90 under a
    /// parent at 30 stores 60.
    /// </summary>
    public static void SetEulerZ(this SceneObject turned, float degrees) => turned.Rotation = degrees - (turned.Parent?.GetEulerZ() ?? 0);

    public static void SetPositionX(this SceneObject moved, float x) => moved.WorldPosition = moved.WorldPosition with { X = x };

    public static void SetPositionY(this SceneObject moved, float y) => moved.WorldPosition = moved.WorldPosition with { Y = y };

    public static void SetLocalPositionX(this SceneObject moved, float x) => moved.Position = moved.Position with { X = x };

    public static void SetLocalPositionY(this SceneObject moved, float y) => moved.Position = moved.Position with { Y = y };

    public static void RelatePositionX(this SceneObject moved, float delta) => moved.WorldPosition = moved.WorldPosition.RelateX(delta);

    public static void RelatePositionY(this SceneObject moved, float delta) => moved.WorldPosition = moved.WorldPosition.RelateY(delta);

    public static void RelateLocalPositionX(this SceneObject moved, float delta) => moved.Position = moved.Position.RelateX(delta);

    public static void RelateLocalPositionY(this SceneObject moved, float delta) => moved.Position = moved.Position.RelateY(delta);

    /// <summary>
    /// Adds to the factor rather than multiplying it: a scale of 2 with a delta of .5 becomes 2.5.
    /// </summary>
    public static void RelateLocalScaleX(this SceneObject moved, float delta) => moved.Scale = moved.Scale.RelateX(delta);

    public static void RelateLocalScaleY(this SceneObject moved, float delta) => moved.Scale = moved.Scale.RelateY(delta);

    public static void SetAnchorMinX(this Element rect, float x) => rect.AnchorMin = rect.AnchorMin with { X = x };

    public static void SetAnchorMinY(this Element rect, float y) => rect.AnchorMin = rect.AnchorMin with { Y = y };

    public static void SetAnchorMaxX(this Element rect, float x) => rect.AnchorMax = rect.AnchorMax with { X = x };

    public static void SetAnchorMaxY(this Element rect, float y) => rect.AnchorMax = rect.AnchorMax with { Y = y };

    public static void ResetAnchorMin(this Element rect) => rect.AnchorMin = new(.5f);

    public static void ResetAnchorMax(this Element rect) => rect.AnchorMax = new(.5f);

    /// <summary>
    /// Reads only the target's width and pivot, not its position: a width of 200, a target pivot of
    /// .5 and a pivot of 0 give x = 100.
    /// </summary>
    public static void ResetAnchoredXWithTarget(this Element rect, Element target, float pivot) =>
        rect.SetAnchoredPositionX(target.Width * (target.Pivot.X - pivot));

    /// <summary>An element goes to its anchor, any other object to the origin of the world.</summary>
    public static void ResetPosition(this SceneObject moved)
    {
        if (moved is Element rect)
        {
            rect.AnchoredPosition = default;
        }
        else
        {
            moved.WorldPosition = default;
            moved.WorldDepth = 0;
        }
    }

    public static void ResetLocalPosition(this SceneObject moved)
    {
        moved.Position = default;
        moved.Depth = 0;
    }

    /// <summary>
    /// Mirrors the angle in the world, not the stored one: a Rotation of 20 under a parent at 10
    /// stands at 30, and becomes -40 to stand at -30.
    /// </summary>
    public static void ToggleEulerZ(this SceneObject turned) => turned.SetEulerZ(-turned.GetEulerZ());

    public static void ToggleLocalEulerZ(this SceneObject turned) => turned.Rotation = -turned.Rotation;

    /// <summary>
    /// Upright in the world, so a parent at 30 leaves Rotation at -30, not 0.
    /// </summary>
    public static void ResetEuler(this SceneObject turned) => turned.SetEulerZ(0);

    /// <summary>Turns the object's up axis toward a point of the world.</summary>
    public static void HeadTo2D(this SceneObject turned, Vector2 targetPos) =>
        turned.SetEulerZ(360 - (targetPos - turned.WorldPosition).ClockAngle());

    /// <summary>
    /// Heads for the target's mirror image through the object: from (1, 1) with a target at (3, 1),
    /// that is (-1, 1).
    /// </summary>
    public static void TailTo2D(this SceneObject turned, Vector2 targetPos) => turned.HeadTo2D(2 * turned.WorldPosition - targetPos);

    /// <summary>The pivot lies in the space of the parent. The change in width moves the object on both axes.</summary>
    public static void SetLocalScaleAround(this SceneObject moved, Vector2 scale, Vector2 pivot)
    {
        // Must run before the new scale is stored, as it divides by the old one, whose X must not
        // be 0. With the pivot at 10, a position of 14 and a scale going from 1 to 2, the position
        // becomes 10 + 4 * 2 = 18.
        moved.Position = pivot + (moved.Position - pivot) * scale.X / moved.Scale.X;
        moved.Scale = scale;
    }

    public static void ResetLocalTransform(this SceneObject moved)
    {
        moved.ResetLocalPosition();
        moved.Rotation = 0;
        moved.Scale = Vector2.One;
    }

    public static void ResetLocalRectTransform(this Element rect)
    {
        rect.ResetLocalTransform();
        rect.ResetPosition();
        // Replaces the Rotation of 0 set by ResetLocalTransform, so under a turned parent the
        // element ends upright in the world.
        rect.ResetEuler();
    }

    /// <summary>The mean of the positions in the world.</summary>
    public static Vector2 Center2D(this IReadOnlyCollection<SceneObject> objects) =>
        objects.Aggregate(Vector2.Zero, (sum, placed) => sum + placed.WorldPosition) / objects.Count;

    /// <summary>Spaces the objects evenly around a local x.</summary>
    public static void AlignLocalCenterX(this IReadOnlyList<SceneObject>? row, float centerX, float interval)
    {
        // A null row compares as false and ends the loop at once. Dividing by 2f keeps the half
        // step for even counts: around 0 at interval 10, two objects land on -5 and 5, three on
        // -10, 0 and 10.
        for (var i = 0; i < row?.Count; i++)
            row[i].SetLocalPositionX(centerX + (i - (row.Count - 1) / 2f) * interval);
    }
}
