/*
 * Gives each added renderer a slot, an index shared by several parallel arrays, so that culling is
 * a scan over plain values. Touch queues what moved or changed; Cull measures it, tests the slots
 * against each camera, and fills one Sight per camera with renderers and outermost sorting groups.
 * Draw then walks these trees with one shared painter. Cull has to run after a camera was added
 * and before Draw, which finds the sights by the camera's index.
 */
using SkiaSharp;

namespace Engine;

/// <summary>
/// All renderers that cameras can see. What culling needs to know of them is kept in arrays: visiting tens of thousands of objects
/// that are spread over the memory would take longer than drawing. Only those that moved are measured again.
/// </summary>
internal sealed class RenderList(IWindow window, SpriteCache spriteCache)
{
    private static readonly SKColor Background = new(0xFF, 0xF6, 0xE9);

    private readonly List<Camera> cameras = [];
    private readonly List<Sight> sights = [];
    /// <summary>
    /// Slots of removed renderers, which are given out again before new ones.
    /// </summary>
    private readonly Stack<int> free = [];
    private readonly List<Sorted> touched = [];
    private readonly List<Renderer> unsized = [];
    private readonly Painter painter = new();
    private readonly Dictionary<Camera, Afterimage> afterimages = [];
    /// <summary>
    /// Null where a slot is free. The arrays below share its length and index, so Grow has to
    /// resize them all.
    /// </summary>
    private Renderer?[] renderers = new Renderer?[1024];
    private Area[] extents = new Area[1024];
    private Layer[] layers = new Layer[1024];
    private bool[] isTouched = new bool[1024];
    private bool[] hidesAfar = new bool[1024];

    /// <summary>The last frame in which a camera saw the renderer.</summary>
    private int[] seenAt = new int[1024];

    /// <summary>
    /// Slots given out so far, free ones included: the upper end of each scan. It does not fall
    /// when a renderer is removed.
    /// </summary>
    private int count;
    private int pass;
    /// <summary>
    /// Starts at 1 so that a 0 in seenAt does not pass for the last frame: the first Cull makes it
    /// 2 and compares with 1.
    /// </summary>
    private int frame = 1;
    private readonly List<Renderer> seen = [];
    private readonly List<Renderer> appeared = [];

    public Surround Surround { get; } = new();

    public IReadOnlyList<Renderer> Seen => seen;

    public void Add(Camera camera)
    {
        cameras.Add(camera);
        cameras.Sort(static (one, other) => one.Order.CompareTo(other.Order));
    }

    public void Remove(Camera camera)
    {
        cameras.Remove(camera);
        Forget(camera);
    }

    public IReadOnlyList<Camera> Cameras => cameras;

    public void Add(Renderer renderer)
    {
        if (!free.TryPop(out var slot))
            slot = count++;
        if (slot == renderers.Length)
            Grow();
        renderer.Slot = slot;
        renderers[slot] = renderer;
        Touch(renderer);
    }

    /// <summary>
    /// The renderer may remain in touched and unsized; its slot of -1 makes Measure pass over it
    /// there.
    /// </summary>
    public void Remove(Renderer renderer)
    {
        var slot = renderer.Slot;
        renderer.Slot = -1;
        renderers[slot] = null;
        // Keeps the scan in Cull from reaching the null renderer.
        extents[slot] = Area.Nothing;
        isTouched[slot] = false;
        seenAt[slot] = 0;
        free.Push(slot);
    }

    /// <summary>
    /// The renderer must have a slot. The flag keeps it from being queued twice between two
    /// measurements.
    /// </summary>
    public void Touch(Renderer renderer)
    {
        if (isTouched[renderer.Slot])
            return;
        isTouched[renderer.Slot] = true;
        touched.Add(renderer);
    }

    /// <summary>
    /// Needs no flag against duplicates: placing a group twice gives the same result.
    /// </summary>
    public void Touch(SortingGroup group) => touched.Add(group);

    /// <summary>Culls for each camera, and notifies the renderers whose visibility changed.</summary>
    public void Cull(View view)
    {
        Measure();
        frame++;
        seen.Clear();
        while (sights.Count < cameras.Count)
            sights.Add(new Sight());
        for (var i = 0; i < cameras.Count; i++)
            Cull(cameras[i], sights[i]);
        // Runs after all cameras, so a renderer that passes from one camera's sight into another's
        // is not notified. In frame 7, a 6 means that it was seen last time but not now.
        for (var i = 0; i < count; i++)
        {
            if (seenAt[i] == frame - 1)
                renderers[i]!.See(false);
        }
        foreach (var renderer in appeared)
        {
            // A handler called by See may have disabled it in the meantime.
            if (renderer.IsEnabled)
                renderer.See(true);
        }
        appeared.Clear();
    }

    public void Draw(SKCanvas canvas, View view) => Draw(canvas, view, view.Window, scale: 1, Layer.All);

    /// <summary>Draws a part of the window, enlarged by the scale, and only the cameras that see one of the given layers.</summary>
    public void Draw(SKCanvas canvas, View view, SKRectI part, float scale, Layer shown)
    {
        painter.Begin(canvas, part, scale);
        canvas.Clear(Background);
        for (var i = 0; i < cameras.Count; i++)
        {
            if ((cameras[i].Layers & shown) == 0)
                continue;
            if (cameras[i].IsStill)
            {
                DrawStill(view, cameras[i], sights[i]);
                // DrawStill may have pointed the painter at the afterimage's surface.
                painter.Begin(canvas, part, scale);
                // Maps window coordinates to the enlarged part: with a left edge of 100 and a
                // scale of 2, x = 150 lands at 300 - 200 = 100.
                canvas.SetMatrix(SKMatrix.CreateScaleTranslation(scale, scale, -part.Left * scale, -part.Top * scale));
                afterimages[cameras[i]].Draw(canvas, view);
                canvas.ResetMatrix();
                continue;
            }
            // A camera that moves again gives up its picture, so that the next standstill takes a
            // new one.
            Forget(cameras[i]);
            Draw(cameras[i], sights[i]);
        }
    }

    private void Draw(Camera camera, Sight sight)
    {
        if ((camera.Layers & Layer.World) != 0)
            spriteCache.NoteWorldDrawn();
        painter.Begin(camera);
        Draw(sight.Items);
        painter.End();
    }

    /// <summary>
    /// Paints the whole window into a surface at the afterimage's own scale, unless a picture for
    /// this view is there already.
    /// </summary>
    private void DrawStill(View view, Camera camera, Sight sight)
    {
        if (!afterimages.TryGetValue(camera, out var afterimage))
            afterimages[camera] = afterimage = new(window, spriteCache);
        if (afterimage.IsTaken(view))
            return;
        using var surface = afterimage.CreateSurface(view);
        painter.Begin(surface.Canvas, view.Window, Afterimage.Share);
        Draw(camera, sight);
        afterimage.Take(surface, view);
    }

    private void Forget(Camera camera)
    {
        if (afterimages.Remove(camera, out var afterimage))
            afterimage.Dispose();
    }

    private void Measure()
    {
        // Comes before the touched ones, so that a renderer whose size has just become final is
        // measured in this same call. Going backwards, the last entry that fills a gap has been
        // checked already.
        for (var i = unsized.Count - 1; i >= 0; i--)
        {
            if (unsized[i].Slot >= 0 && !unsized[i].IsSized)
                continue;
            if (unsized[i].Slot >= 0)
                Touch(unsized[i]);
            unsized[i].AwaitsSize = false;
            unsized[i] = unsized[^1];
            unsized.RemoveAt(unsized.Count - 1);
        }
        foreach (var item in touched)
        {
            if (item is SortingGroup { IsEnabled: true } group)
                group.Place();
            // A renderer removed and added again can be queued twice; the cleared flag skips the
            // second entry.
            if (item is not Renderer { Slot: >= 0 } renderer || !isTouched[renderer.Slot])
                continue;
            isTouched[renderer.Slot] = false;
            renderer.Place();
            extents[renderer.Slot] = renderer.WorldExtent;
            layers[renderer.Slot] = renderer.Object.Layer;
            hidesAfar[renderer.Slot] = renderer.HidesAfar;
            if (renderer.IsSized || renderer.AwaitsSize)
                continue;
            renderer.AwaitsSize = true;
            unsized.Add(renderer);
        }
        touched.Clear();
    }

    private void Cull(Camera camera, Sight sight)
    {
        // A new number tells Sort that what the groups hold is from an earlier pass.
        pass++;
        sight.Items.Clear();
        var area = camera.WindowSight;
        var isFar = camera.IsFar;
        for (var i = 0; i < count; i++)
        {
            if (!extents[i].Overlaps(area) || (layers[i] & camera.Layers) == 0)
                continue;
            var renderer = renderers[i]!;
            if (seenAt[i] != frame)
            {
                if (seenAt[i] != frame - 1)
                    appeared.Add(renderer);
                seenAt[i] = frame;
                seen.Add(renderer);
            }
            // One that is hidden afar still counts as seen; it is merely not drawn.
            if (!isFar || !hidesAfar[i])
                Sort(renderer, sight);
        }
    }

    /// <summary>Adds the renderer to its sorting group, and each group to its parent, until one has been added already.</summary>
    private void Sort(Renderer renderer, Sight sight)
    {
        Sorted item = renderer;
        for (var group = renderer.Group; group != null; group = group.Outer)
        {
            // The group is already linked to its parents in this pass; going on would add it to
            // them twice.
            if (group.Pass == pass)
            {
                group.Content.Add(item);
                return;
            }
            // For two renderers in group A inside B, the first puts itself into A, A into B and B
            // into the sight; the second stops at A.
            group.Pass = pass;
            group.Content.Clear();
            group.Content.Add(item);
            item = group;
        }
        sight.Items.Add(item);
    }

    private void Draw(List<Sorted> items)
    {
        DrawOrder.Sort(items);
        foreach (var item in items)
        {
            // Masks are left out here, as they act only through the renderers that they cut.
            if (item is SortingGroup group)
                Draw(group);
            else if (item is Renderer { IsEnabled: true } and not Mask)
                TryToDraw((Renderer)item, items);
        }
    }

    private void Draw(SortingGroup group)
    {
        if (group.Opacity == 1)
        {
            Draw(group.Content);
            return;
        }
        // AreaOf returns world coordinates, so the object's own transform must not apply.
        painter.Space = painter.View;
        var opacity = painter.BeginFaded(AreaOf(group.Content).Intersect(painter.Sight), (byte)(group.Opacity * 255));
        Draw(group.Content);
        painter.EndFaded(opacity);
    }

    /// <summary>In the world. A layer needs memory for each of its pixels, so it is no larger than what is drawn into it.</summary>
    private Area AreaOf(List<Sorted> items)
    {
        var area = Area.Nothing;
        foreach (var item in items)
        {
            // Groups have no extent of their own, so their members are added up; a removed
            // renderer has no slot to look up.
            if (item is SortingGroup group)
                area = area.Union(AreaOf(group.Content));
            else if (item is Renderer { Slot: >= 0 } renderer)
                area = area.Union(extents[renderer.Slot]);
        }
        return area;
    }

    /// <summary>Reports a failure once, not in every frame.</summary>
    private void TryToDraw(Renderer renderer, List<Sorted> siblings)
    {
        try
        {
            Draw(renderer, siblings);
        }
        catch (Exception exception)
        {
            // Comes first, so that the siblings drawn next do not inherit a half-finished state. A
            // failed renderer is still tried in later frames.
            painter.Recover();
            if (!renderer.HasFailed)
                Failures.Report(new ComponentException(renderer, exception));
            renderer.HasFailed = true;
        }
    }

    private void Draw(Renderer renderer, List<Sorted> siblings)
    {
        painter.Space = renderer.Object.ToWorld * painter.View;
        if (renderer.MaskBehavior == MaskBehavior.None)
        {
            renderer.Draw(painter);
            return;
        }
        // Takes the extent in the object's space, so the space has to be set before.
        painter.BeginMasked(renderer.Extent);
        renderer.Draw(painter);
        painter.BeginMask(renderer.MaskBehavior);
        // Only masks in the same list count: those of the same group, or those outside any group.
        foreach (var sibling in siblings)
        {
            if (sibling is not Mask mask)
                continue;
            painter.Space = mask.Object.ToWorld * painter.View;
            mask.Draw(painter);
        }
        painter.EndMasked();
    }

    private void Grow()
    {
        var length = renderers.Length * 2;
        Array.Resize(ref renderers, length);
        Array.Resize(ref extents, length);
        Array.Resize(ref layers, length);
        Array.Resize(ref isTouched, length);
        Array.Resize(ref hidesAfar, length);
        Array.Resize(ref seenAt, length);
    }

    /// <summary>
    /// The top level of what one camera draws; members of groups are found through the groups.
    /// </summary>
    private sealed class Sight
    {
        public List<Sorted> Items { get; } = [];
    }
}
