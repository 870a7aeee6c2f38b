using System.Numerics;

namespace Engine;

/// <summary>What lies under a point of the window.</summary>
internal sealed class HitTest(Stage stage)
{
    private readonly HashSet<HitArea> areas = [];
    private readonly List<Canvas> canvases = [];

    public void Add(HitArea area)
    {
        if (Canvas.Over(area.Object) == null)
            areas.Add(area);
    }

    public void Remove(HitArea area) => areas.Remove(area);

    public void Add(Canvas canvas)
    {
        canvases.Add(canvas);
        canvases.Sort(static (one, other) => other.Order.CompareTo(one.Order));
    }

    public void Remove(Canvas canvas) => canvases.Remove(canvas);

    /// <summary>Tests the cameras from front to back, and canvases before world objects.</summary>
    public (HitArea Area, Camera Camera)? Find(Vector2 pixel)
    {
        if (stage.View.IsSurround(pixel))
            return null;
        var cameras = stage.RenderList.Cameras;
        for (var i = cameras.Count - 1; i >= 0; i--)
        {
            var camera = cameras[i];
            var point = camera.WindowToWorld(pixel);
            foreach (var canvas in canvases)
            {
                if (canvas.Camera == camera && Find(canvas.Object, point) is { } found)
                    return (found, camera);
            }
            if (Nearest(camera, point) is { } nearest)
                return (nearest, camera);
        }
        return null;
    }

    /// <summary>All areas outside of canvases that a camera shows at the point, the nearest first.</summary>
    public List<HitArea> FindAll(Camera camera, Vector2 point, Layer layers)
    {
        var found = new List<HitArea>();
        foreach (var area in areas)
        {
            if ((area.Object.Layer & layers & camera.Layers) != 0 && area.Covers(point))
                found.Add(area);
        }
        found.Sort(static (one, other) => one.Object.WorldDepth.CompareTo(other.Object.WorldDepth));
        return found;
    }

    /// <summary>The areas outside of canvases that overlap another one and whose objects have one of the names.</summary>
    public void FindOverlaps(HitArea own, string[] names, List<HitArea> found)
    {
        Vector2[]? corners = null;
        foreach (var area in areas)
        {
            if (area != own && names.Contains(area.Object.Name) && Polygon.Overlap(corners ??= own.Corners(), area.Corners()))
                found.Add(area);
        }
    }

    /// <summary>Searches in reverse draw order, and skips what a parent clips away.</summary>
    private static HitArea? Find(SceneObject place, Vector2 point)
    {
        if (!place.IsActive || place is Element { IsTouchable: false })
            return null;
        if (place is Element { Clips: true } clip && !clip.Area.Contains(clip.FromWorld(point)))
            return null;
        for (var i = place.Children.Count - 1; i >= 0; i--)
        {
            if (Find(place.Children[i], point) is { } found)
                return found;
        }
        return place.TryGet<HitArea>() is { IsEnabled: true } area && area.Covers(point) ? area : null;
    }

    private HitArea? Nearest(Camera camera, Vector2 point)
    {
        HitArea? nearest = null;
        foreach (var area in areas)
        {
            if ((area.Object.Layer & camera.Layers) == 0 || !area.Covers(point))
                continue;
            if (nearest == null || area.Object.WorldDepth < nearest.Object.WorldDepth)
                nearest = area;
        }
        return nearest;
    }
}
