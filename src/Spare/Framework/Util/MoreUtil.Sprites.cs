using System.Numerics;
using Engine;

namespace Vesk.Util;

public static partial class MoreUtil
{
    public static void SetSizeX(this Picture picture, float to) => picture.DrawnSize = picture.Extent.Size with { X = to };

    public static void SetSizeY(this Picture picture, float to) => picture.DrawnSize = picture.Extent.Size with { Y = to };

    public static Vector2 LeftWorldPosition(this Picture picture) => picture.Object.WorldPosition.RelateX(-HalfWidth(picture));

    public static Vector2 RightWorldPosition(this Picture picture) => picture.Object.WorldPosition.RelateX(HalfWidth(picture));

    /// <summary>In the world.</summary>
    public static Area CombineBounds(this IEnumerable<Engine.Renderer> renderers) =>
        renderers.Select(renderer => renderer.WorldExtent).Aggregate((all, bounds) => all.Union(bounds));

    /// <summary>Makes the hit area the rectangle around the renderer, which may be on another object.</summary>
    public static void Match(this HitArea collider, Engine.Renderer renderer) => Cover(collider, renderer.WorldExtent);

    /// <summary>Makes the object's hit area, added if need be, the rectangle around all that is drawn on and below it.</summary>
    public static void FitBoxCollider2DToChildrenRenderers(this SceneObject parent)
    {
        var renderers = parent.GetBelow<Engine.Renderer>().ToList();
        var bounds = renderers.Count > 0 ? renderers.CombineBounds() : Area.Around(parent.WorldPosition, default);
        Cover(parent.TryGet<HitArea>() ?? parent.Add(new HitArea()), bounds);
    }

    private static float HalfWidth(Picture picture) => picture.Extent.Width / 2 * picture.Object.Scale.X;

    private static void Cover(HitArea collider, Area bounds) =>
        collider.Shape = Array.ConvertAll(bounds.GetPoints(), corner => collider.Object.FromWorld(bounds.Middle + corner));
}
