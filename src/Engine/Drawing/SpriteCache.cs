using SkiaSharp;

namespace Engine;

/// <summary>Paints each sprite once, on a worker thread, when it is first needed, and stores it in the atlas.</summary>
public sealed class SpriteCache(IWindow window, int cores) : IDisposable
{
    /// <summary>Holds the half-size copies. Far views are drawn in few calls if all that they show is in it.</summary>
    public const string SmallAlbum = "Small";

    private readonly Dictionary<string, Sprite> sprites = [];

    private readonly PaintingScale scales = new();
    private readonly PaintingQueue queue = new(cores);
    private readonly FinishedPictures finished = new(window);
    private readonly Atlas atlas = new(window);
    private readonly PackedPictures packed = new();

    private int packing;

    public bool IsBusy => Pending > 0;

    /// <summary>Whether pictures of hidden elements are being painted that get no place in the atlas yet.</summary>
    public bool IsPackingAhead => Volatile.Read(ref packing) > 0;

    /// <summary>How many sprites are requested and not painted yet.</summary>
    public int Pending => finished.Pending;

    /// <summary>Paints the picture of a name at a scale, on a worker. Tests replace it, to share pictures between games.</summary>
    public Func<string, float, DrawPicture, (SKImage Image, SKPoint Pivot)> Paint { get; set; } = static (_, scale, draw) => draw(scale);

    /// <inheritdoc cref="Atlas.MostBytes"/>
    public long MostBytes { set => atlas.MostBytes = value; }

    /// <summary>
    /// Whether hidden elements are being drawn only to request their sprites. Large ones get no place in the atlas yet, and none does when it
    /// is full, but for sprites that are kept.
    /// </summary>
    public bool IsPrewarming { get => scales.IsPrewarming; internal set => scales.IsPrewarming = value; }

    /// <summary>
    /// Whether all workers may paint large pictures of the world, and what is needed later, at once. That takes much memory, of which there
    /// is enough only before the park is shown.
    /// </summary>
    public bool IsHurried { set => queue.IsHurried = value; }

    internal long Frame => atlas.Needs.Frame;

    /// <inheritdoc cref="PaintingScale.Interface"/>
    internal float InterfaceScale { get => scales.Interface; set => scales.Interface = value; }

    /// <inheritdoc cref="PaintingScale.WorldPixels"/>
    internal float WorldPixels { set => scales.WorldPixels = value; }

    /// <summary>
    /// The sprite of that name. A name contains everything that changes the look. The unit is the length of one pixel of
    /// the drawing: 1 in the interface, a part of a cell in the world. Until the sprite is painted, it has the expected extent.
    /// </summary>
    public Sprite Get(
        string name,
        DrawPicture draw,
        float unit = 1,
        Layer layer = Layer.Interface,
        Area? expected = null,
        SpriteStorage? storage = null)
    {
        if (sprites.TryGetValue(name, out var sprite))
            return sprite;
        storage ??= SpriteStorage.Usual;
        var smallest = storage.HasQuarter ? Create(storage.OfSmall!, HalfSize.QuarterShare) : null;
        var small = layer == Layer.World && storage.OfSmall is { } half ? Create(half, HalfSize.Share, smallest) : null;
        sprite = Create(storage, small: small);
        smallest?.Original = small!;

        // Where the scale is limited, the smaller version may need a finer picture than the sprite itself.
        if (!storage.HasQuarter && storage.Finest == float.MaxValue)
            small?.Original = sprite;
        return sprites[name] = sprite;

        Sprite Create(SpriteStorage place, float share = 1, Sprite? small = null) =>
            new(this, name, draw, layer, place, expected) { Unit = unit, Share = share, Small = small };
    }

    /// <summary>Whether the sprite of that name can be shown at once.</summary>
    public bool IsPainted(string name) => sprites.GetValueOrDefault(name) is { IsPainted: true };

    /// <summary>Drops an outdated sprite: the next request for that name paints it again.</summary>
    public void Forget(Sprite sprite)
    {
        sprite.Packed = null;
        if (sprites.GetValueOrDefault(sprite.Name) == sprite)
            sprites.Remove(sprite.Name);
    }

    /// <summary>
    /// From now on, pictures that are not in the atlas are painted anew when they are needed. Those of closed scenes would keep their objects
    /// alive.
    /// </summary>
    public void ForgetPacked()
    {
        packed.StartAgain();
        foreach (var sprite in sprites.Values.ToArray())
            sprite.ForgetPacked();
    }

    /// <summary>
    /// To be called when the world shows another place. If memory is short, the pictures of the last one are freed at once, and not
    /// after some time as those that the player has only moved out of sight.
    /// </summary>
    public void LeavePlace() => atlas.LeavePlace();

    /// <summary>To be called when the land changes its season: if memory is short, the pictures of the last one are freed at once.</summary>
    public void LeaveSeason() => atlas.Needs.LeaveSeason();

    /// <summary>
    /// Requests painting ahead of use, at the resolution of the normal view, or of a far one if the sprite has a version for that; later
    /// means after everything that is in view.
    /// </summary>
    public void Request(Sprite sprite, bool isLater = false) => RequestAhead(sprite.Small?.Small ?? sprite.Small ?? sprite, isLater);

    /// <summary>Requests painting ahead of use, at the resolution of the normal view in any case.</summary>
    public void RequestNear(Sprite sprite) => RequestAhead(sprite.Small ?? sprite, isLater: false);

    /// <summary>Blocks until all requested sprites are painted: for tests and screenshots.</summary>
    public void Finish()
    {
        while (IsBusy)
        {
            Thread.Yield();
            finished.Place();
        }
    }

    /// <summary>Waits for pictures that are being painted: a worker that still draws while the program ends crashes it.</summary>
    public void Dispose()
    {
        queue.Stop();
        atlas.Dispose();
        packed.Dispose();
    }

    /// <summary>Requests painting if the sprite is missing or outdated.</summary>
    internal void RequestVersion(Sprite sprite, bool isLater = false)
    {
        isLater |= IsPrewarming;
        if (!IsOutdated(sprite))
        {
            if (!isLater)
                queue.Hurry(sprite);
        }
        else if (!IsPrewarming || sprite.IsKept || (atlas.HasRoom && !sprite.IsLarge))
        {
            Enqueue(sprite, scales.ToPaint(sprite), isLater);
        }
        else
        {
            PackAhead(sprite, scales.ToPaint(sprite));
        }
    }

    /// <inheritdoc cref="PaintingScale.IsOutdated"/>
    internal bool IsOutdated(Sprite sprite) => scales.IsOutdated(sprite);

    /// <summary>Called in each frame that draws the world.</summary>
    internal void NoteWorldDrawn() => atlas.Needs.NoteWorldDrawn();

    /// <summary>Puts finished pictures into the atlas, and frees what is not used any more; on the thread that owns the window.</summary>
    internal void BeginFrame()
    {
        atlas.Needs.NextFrame();
        finished.Place();
        if (Frame % 60 == 0)
        {
            atlas.FreeUnused();
            if (packed.IsFull)
                ForgetPacked();
        }
        finished.TidyUp();
    }

    private void RequestAhead(Sprite version, bool isLater)
    {
        version.NoteUse();
        RequestVersion(version, isLater);
    }

    /// <summary>A separate method, because a method that contains a closure allocates it on every call.</summary>
    private void Enqueue(Sprite sprite, float scale, bool isLater)
    {
        Await(sprite, scale);
        var quarter = MissingQuarterOf(sprite, scale);
        if (quarter != null)
        {
            quarter.NoteUse();
            Await(quarter, scale * HalfSize.Share);
        }
        queue.Add(sprite, DrawBoth, isLater);
        quarter?.Postponed = sprite.Postponed;

        void DrawBoth()
        {
            Draw(sprite, scale);
            if (quarter != null)
                Draw(quarter, scale * HalfSize.Share);
        }
    }

    /// <summary>Has it painted without a place in the atlas. If that fails, it is reported when the picture is needed.</summary>
    private void PackAhead(Sprite sprite, float scale)
    {
        if (sprite.PackedScale == scale || sprite.ScaleForLater == scale)
            return;
        sprite.ScaleForLater = scale;
        Interlocked.Increment(ref packing);
        queue.Add(sprite, Pack, isLater: true);

        void Pack()
        {
            try
            {
                if (sprite.ScaleForLater == scale)
                    PictureOf(sprite, scale).Image.Dispose();
            }
            catch (Exception)
            {
            }
            finally
            {
                Interlocked.Decrement(ref packing);
            }
        }
    }

    private void Await(Sprite sprite, float scale)
    {
        sprite.Scale = scale;
        sprite.Generation = scales.GenerationOf(sprite);
        finished.Expect();
    }

    /// <summary>
    /// The quarter-size copy that can be made of this half-size one, and has to be: another worker would only wait for the same painting. In a
    /// very large window, <see cref="SpriteStorage.Finest"/> limits the half-size copy, and the other one is finer than half of it.
    /// </summary>
    private Sprite? MissingQuarterOf(Sprite sprite, float scale) =>
        sprite is { Share: HalfSize.Share, Small: { } quarter } && IsOutdated(quarter) && scales.ToPaint(quarter) == scale * HalfSize.Share
            ? quarter
            : null;

    private void Draw(Sprite sprite, float scale)
    {
        // The window has changed its size again since this was requested.
        if (sprite.Scale != scale)
        {
            finished.AddNone();
            return;
        }
        try
        {
            DrawNow(sprite, scale);
        }
        catch (Exception exception)
        {
            sprite.HasFailed = true;
            finished.AddFailure(new InvalidOperationException($"Picture {sprite.Name}", exception));
        }
    }

    private void DrawNow(Sprite sprite, float scale)
    {
        var (image, pivot) = PictureOf(sprite, scale);
        if (sprite.Layer == Layer.World)
            sprite.Silhouette = Silhouette.Of(image, pivot, sprite.Unit / scale);

        // The interface shows its large pictures at the size at which they were painted, and the world has smaller copies.
        var isLarge = Atlas.IsLarge(sprite.Layer, image.Info.Size);
        var cell = new AtlasCell(image, sprite.Small != null || (isLarge && sprite.Layer == Layer.Interface) ? 1 : AtlasCell.MostLevels);
        image.Dispose();
        var (page, corner) = atlas.Reserve(sprite, cell);
        finished.Add(sprite, scale, pivot, cell, page, corner);
    }

    private (SKImage Image, SKPoint Pivot) PictureOf(Sprite sprite, float scale) =>
        Paint(sprite.Share < 1 ? $"{sprite.Name} small" : sprite.Name, scale, pixels => packed.Get(sprite, pixels));
}
