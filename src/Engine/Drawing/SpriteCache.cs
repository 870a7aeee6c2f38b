using System.Collections.Concurrent;
using System.Diagnostics;
using System.Diagnostics.CodeAnalysis;
using SkiaSharp;

namespace Engine;

/// <summary>Paints each sprite once, on a worker thread, when it is first needed, and stores it in the atlas.</summary>
public sealed class SpriteCache(IWindow window) : IDisposable
{
    /// <summary>Holds the half-size copies. Far views are drawn in few calls if all that they show is in it.</summary>
    public const string SmallAlbum = "Small";

    /// <summary>The longest time that a frame spends on copying finished pictures into the atlas.</summary>
    private static readonly TimeSpan CopyTime = TimeSpan.FromMilliseconds(2);

    private static readonly TimeSpan LongestPainting = TimeSpan.FromSeconds(10);

    /// <summary>After this many frames without painting, the memory used for painting is released, and before it only when there is much.</summary>
    private const int IdleFrames = 10;

    private const int BytesWorthTidying = 24 << 20;

    /// <summary>While a park or a place is being painted, the memory would grow by more than its pictures take.</summary>
    private const int MostUntidyBytes = 64 << 20;

    /// <summary>A sprite is repainted when the required resolution differs by this factor.</summary>
    private const float Tolerance = 1.3f;

    /// <summary>The detail of small pictures, as a share of the full one: what the usual view shows.</summary>
    internal const float SmallShare = .5f;

    /// <summary>So many large pictures of the world are painted at once: each takes some 30 MB meanwhile.</summary>
    private const int MostLargeAtOnce = 3;

    private static readonly SKSamplingOptions Sharp = new(SKCubicResampler.CatmullRom);

    /// <summary>At exactly half the size, this is the mean of four pixels.</summary>
    private static readonly SKSamplingOptions Mean = new(SKFilterMode.Linear);

    private static readonly SKPaint Even = new() { IsAntialias = true };
    private static readonly SKPaint Inside = new() { BlendMode = SKBlendMode.DstIn };
    private static readonly SKPaint Below = new() { BlendMode = SKBlendMode.DstOver };

    /// <summary>Leaves cores for the main thread and the graphics driver, or the game stutters during painting.</summary>
    private static readonly TaskScheduler Workers = new ConcurrentExclusiveSchedulerPair(
        TaskScheduler.Default, Math.Max(1, Environment.ProcessorCount - 2)).ConcurrentScheduler;

    private readonly Dictionary<string, Sprite> sprites = [];

    /// <summary>Backgrounds of the interface are painted first: what lies on them is hidden until then.</summary>
    private readonly ConcurrentQueue<PaintingTask> backgrounds = new();

    /// <summary>Other pictures of the interface come next: the player has just opened something.</summary>
    private readonly ConcurrentQueue<PaintingTask> urgent = new();

    private readonly ConcurrentQueue<PaintingTask> others = new();

    /// <summary>Large pictures of the world, such as a yard's ground, before what stands there.</summary>
    private readonly ConcurrentQueue<PaintingTask> large = new();

    private readonly Lock largeGuard = new();

    /// <summary>
    /// Large pictures that are painted anew, for a window of another size. Each takes as long as a hundred small ones, and is blurred
    /// for so long at worst.
    /// </summary>
    private readonly ConcurrentQueue<PaintingTask> largeAgain = new();

    /// <summary>What nobody sees yet is painted last. A task moves up when its sprite comes into view.</summary>
    private readonly ConcurrentQueue<PaintingTask> later = new();

    private readonly ConcurrentQueue<Action> finished = new();
    private readonly Atlas atlas = new(window);

    private float worldPixels = 80;
    private int pending;
    private int busyWorkers;
    private int busyWithLarge;
    private long bytesSinceTidying;
    private long lastBusy;
    private long? worldFrame;

    public bool IsBusy => pending > 0;

    /// <summary>How many sprites are requested and not painted yet.</summary>
    public int Pending => pending;

    /// <summary>Paints the picture of a name at a scale, on a worker. Tests replace it, to share pictures between games.</summary>
    public Func<string, float, DrawPicture, (SKImage Image, SKPoint Pivot)> Paint { get; set; } = static (_, scale, draw) => draw(scale);

    /// <summary>The size of the atlas above which it frees what has not been shown for a long time.</summary>
    public long MostBytes { set => atlas.MostBytes = value; }

    /// <summary>Whether hidden elements are being drawn only to request their sprites. Requests are then dropped when the atlas is full.</summary>
    public bool IsPrewarming { get; internal set; }

    internal long Frame { get; private set; }

    /// <summary>
    /// The sprite of that name. A name contains everything that changes the look. The unit is the length of one pixel of
    /// the drawing: 1 in the interface, a part of a cell in the world. Very large pictures are drawn at the finest scale
    /// that is worth their memory. Pictures that lie side by side by the hundred, such as tiles, are drawn much faster from
    /// an album of their own; they are painted at half the size for the usual view only if <paramref name="hasSmall"/> says so. A
    /// kept picture stays painted however long it is not shown. Large pictures that are shown only at times, such as those of the
    /// winter, belong to a set: they are freed together once none of them is shown or requested any more.
    /// </summary>
    public Sprite Get(
        string name,
        DrawPicture draw,
        float unit = 1,
        Layer layer = Layer.Interface,
        Area? expected = null,
        float finest = float.MaxValue,
        string album = "",
        bool hasSmall = false,
        bool isKept = false,
        string set = "")
    {
        if (!sprites.TryGetValue(name, out var sprite))
        {
            var isAlone = album == "";
            var smallAlbum = isAlone ? SmallAlbum : $"{album} small";
            var small = layer == Layer.World && finest > SmallShare && (isAlone || hasSmall)
                ? new Sprite(this, name, (layer, smallAlbum), draw, unit, expected)
                {
                    Finest = finest,
                    Share = SmallShare,
                    IsKept = isAlone && set == "",
                    Set = set,
                }
                : null;
            sprite = new Sprite(this, name, (layer, album), draw, unit, expected) { Finest = finest, Small = small, IsKept = isKept };
            sprites[name] = sprite;
            sprite.ResetExtent();
            small?.ResetExtent();
        }
        return sprite;
    }

    /// <summary>Drops an outdated sprite: the next request for that name paints it again.</summary>
    public void Forget(Sprite sprite)
    {
        if (sprites.GetValueOrDefault(sprite.Name) == sprite)
            sprites.Remove(sprite.Name);
    }

    /// <summary>
    /// To be called when the world shows another place. If memory is short, the pictures of the last one are freed at once, and not
    /// after some time as those that the player has only moved out of sight.
    /// </summary>
    public void LeavePlace() => atlas.LeavePlace(Frame);

    /// <summary>Window pixels per design unit; set by the canvases.</summary>
    internal float InterfaceScale { get; set; } = 1;

    /// <summary>Window pixels per world unit, when fully zoomed in.</summary>
    internal float WorldPixels
    {
        set => worldPixels = value;
    }

    /// <summary>Requests painting ahead of use, at the resolution of the normal view; later means after everything that is in view.</summary>
    public void Request(Sprite sprite, bool isLater = false)
    {
        var version = sprite.Small ?? sprite;
        version.Page?.LastUse = Frame;
        RequestVersion(version, isLater);
    }

    /// <summary>Requests painting if the sprite is missing, or its resolution is too low for the window.</summary>
    internal void RequestVersion(Sprite sprite, bool isLater = false)
    {
        isLater |= IsPrewarming;

        var wanted = sprite.Layer == Layer.World ? worldPixels * sprite.Unit * sprite.Share : InterfaceScale;
        var scale = MathF.Min(wanted, sprite.Finest);
        var ratio = sprite.Scale / scale;
        if (sprite.Scale > 0 && ratio is < Tolerance and > 1 / Tolerance)
        {
            if (!isLater && sprite.Postponed is { } task)
                Hurry(sprite, task);
        }
        else if (!IsPrewarming || atlas.HasRoom)
        {
            Enqueue(sprite, scale, isLater);
        }
    }

    /// <summary>The task also stays in the queue for later, where it is skipped.</summary>
    private void Hurry(Sprite sprite, PaintingTask task)
    {
        sprite.Postponed = null;
        QueueOf(sprite).Enqueue(task);
    }

    private ConcurrentQueue<PaintingTask> QueueOf(Sprite sprite) => sprite switch
    {
        { IsPainted: true, IsLarge: true } => largeAgain,
        { Layer: Layer.Interface, IsLarge: true } => backgrounds,
        { Layer: Layer.Interface } => urgent,
        { IsLarge: true } => large,
        _ => others,
    };

    /// <summary>A separate method, because a method that contains a closure allocates it on every call.</summary>
    private void Enqueue(Sprite sprite, float scale, bool isLater)
    {
        sprite.Scale = scale;
        pending++;
        var task = new PaintingTask(() => Draw(sprite, scale));
        sprite.Postponed = isLater ? task : null;
        (isLater ? later : QueueOf(sprite)).Enqueue(task);
        Task.Factory.StartNew(DrawNext, default, TaskCreationOptions.DenyChildAttach, Workers);
    }

    private void DrawNext()
    {
        Interlocked.Increment(ref busyWorkers);
        while (TryDequeue(out var isLimited) is { } task)
        {
            var hasRun = task.TryRun();
            if (isLimited)
                EndLarge();
            else if (hasRun)
                break;
        }
        Interlocked.Decrement(ref busyWorkers);
    }

    private PaintingTask? TryDequeue(out bool isLimited)
    {
        isLimited = false;
        if (backgrounds.TryDequeue(out var task) || urgent.TryDequeue(out task))
            return task;
        isLimited = TryBeginLarge(out task);
        return isLimited || others.TryDequeue(out task) || largeAgain.TryDequeue(out task) || later.TryDequeue(out task) ? task : null;
    }

    private bool TryBeginLarge([NotNullWhen(true)] out PaintingTask? task)
    {
        lock (largeGuard)
        {
            task = null;
            if (busyWithLarge == MostLargeAtOnce || !large.TryDequeue(out task))
                return false;
            busyWithLarge++;
            return true;
        }
    }

    /// <summary>Then its worker takes another one, since the other workers have passed over those that wait.</summary>
    private void EndLarge()
    {
        lock (largeGuard)
            busyWithLarge--;
    }

    /// <summary>Called in each frame that draws the world.</summary>
    internal void NoteWorldDrawn() => worldFrame = Frame;

    /// <summary>Puts finished pictures into the atlas, on the thread that owns the window.</summary>
    internal void AddFinished()
    {
        Frame++;
        PlaceFinished();
        if (Frame % 60 == 0)
            atlas.FreeUnused(Frame, worldFrame);
        if (IsBusy)
            lastBusy = Frame;
        if (bytesSinceTidying > (Frame >= lastBusy + IdleFrames ? BytesWorthTidying : MostUntidyBytes))
        {
            bytesSinceTidying = 0;
            window.TidyUp();
        }
    }

    /// <summary>Blocks until all requested sprites are painted: for tests and screenshots.</summary>
    public void Finish()
    {
        while (IsBusy)
        {
            Thread.Yield();
            PlaceFinished();
        }
    }

    /// <summary>Waits for pictures that are being painted: a worker that still draws while the program ends crashes it.</summary>
    public void Dispose()
    {
        backgrounds.Clear();
        urgent.Clear();
        large.Clear();
        others.Clear();
        largeAgain.Clear();
        later.Clear();
        SpinWait.SpinUntil(() => Volatile.Read(ref busyWorkers) == 0, LongestPainting);
        atlas.Dispose();
    }

    private void PlaceFinished()
    {
        var start = Stopwatch.GetTimestamp();
        while (Stopwatch.GetElapsedTime(start) < CopyTime && finished.TryDequeue(out var place))
        {
            pending--;
            place();
        }
    }

    private void Draw(Sprite sprite, float scale)
    {
        // The window has changed its size again since this was requested.
        if (sprite.Scale != scale)
        {
            finished.Enqueue(static () => { });
            return;
        }
        try
        {
            var isAlone = sprite.Album.Name == SmallAlbum;
            var (image, pivot) = sprite.Share < 1
                ? Paint($"{sprite.Name} small", scale, small => Shrink(sprite.Painting(small / SmallShare), isAlone))
                : Paint(sprite.Name, scale, sprite.Painting);
            if (sprite.Layer == Layer.World)
                sprite.Silhouette = Silhouette.Of(image, pivot, sprite.Unit / scale);

            // The interface shows its large pictures at the size at which they were painted.
            var isLarge = Atlas.IsLarge(sprite.Layer, image);
            var cell = new AtlasCell(image, isLarge && sprite.Layer == Layer.Interface ? 1 : AtlasCell.MostLevels);
            image.Dispose();
            var (page, corner) = atlas.Reserve(sprite.Layer, isLarge ? AlbumOfLarge(sprite) : sprite.Album, cell, Frame);
            finished.Enqueue(() =>
            {
                bytesSinceTidying += cell.Levels[0].ByteCount;

                // A picture that waited long must not replace one that was requested later.
                if (sprite.Page == null || sprite.Scale == scale)
                    sprite.Place(page, page.Write(sprite, cell, corner), pivot, scale);
                cell.Dispose();
            });
        }
        catch (Exception exception)
        {
            sprite.HasFailed = true;
            finished.Enqueue(() => Failures.Report(new InvalidOperationException($"Picture {sprite.Name}", exception)));
        }
    }

    /// <summary>
    /// Lots seen from afar, two of which fill the width of a page, share the pages of their set; all other large pictures have a page
    /// each.
    /// </summary>
    private static (Layer Layer, string Name)? AlbumOfLarge(Sprite sprite) =>
        sprite.Album is (Layer.World, SmallAlbum) ? (Layer.World, $"Large {SmallAlbum} {sprite.Set}") : null;

    /// <summary>
    /// Painted at the smaller scale, the thin outlines would be pale. Sharpening also brightens the edges: where pictures lie side by
    /// side, these would be seen.
    /// </summary>
    private static (SKImage Image, SKPoint Pivot) Shrink((SKImage Image, SKPoint Pivot) full, bool isAlone)
    {
        using var image = full.Image;
        using var surface = SKSurface.Create(new SKImageInfo(
            (int)MathF.Ceiling(image.Width * SmallShare), (int)MathF.Ceiling(image.Height * SmallShare)));
        surface.Canvas.Scale(SmallShare);
        using var spread = isAlone || Atlas.IsLarge(Layer.World, image) ? null : Spread(image);
        surface.Canvas.DrawImage(spread ?? image, 0, 0, Sharp, Even);
        if (!isAlone)
            surface.Canvas.DrawImage(image, 0, 0, Mean, Inside);
        return (surface.Snapshot(), new(full.Pivot.X * SmallShare, full.Pivot.Y * SmallShare));
    }

    /// <summary>The picture with the colours of its edges around it.</summary>
    private static SKImage Spread(SKImage image)
    {
        const int reach = 3;
        using var surface = SKSurface.Create(new SKImageInfo(image.Width, image.Height));
        surface.Canvas.DrawImage(image, 0, 0, default(SKSamplingOptions));
        foreach (var (x, y) in new[] { (-reach, 0), (reach, 0), (0, -reach), (0, reach) })
            surface.Canvas.DrawImage(image, x, y, default, Below);
        return surface.Snapshot();
    }
}
