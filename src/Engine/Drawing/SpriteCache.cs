using System.Collections.Concurrent;
using SkiaSharp;

namespace Engine;

/// <summary>
/// Has pictures drawn by worker threads when they are first seen, each once, and gathers them on the pages of the atlas.
/// </summary>
public sealed class SpriteCache(IWindow window) : IDisposable
{
    /// <summary>Pages that were not shown for long are given back when there are more than this.</summary>
    private const long MostBytes = 96 << 20;

    private const int LongUnused = 600;

    /// <summary>
    /// Pages are handed over whole, which a frame must have time for. Large in the world, since a park shows hundreds of
    /// pictures at once, and those of one page are drawn in one go.
    /// </summary>
    private static readonly (int Width, int Height) WorldPage = (2048, 2048);

    /// <summary>Small pictures, and those that have an album of their own, come to an end sooner.</summary>
    private static readonly (int Width, int Height) AlbumPage = (2048, 1024);

    private static readonly (int Width, int Height) InterfacePage = (1024, 1024);

    /// <summary>Pictures of so many pixels get a page of their own: they would leave no room for others.</summary>
    private const int LargePicture = 1 << 18;

    /// <summary>While more pictures are expected, a page waits for them so many frames.</summary>
    private const int Patience = 6;

    /// <summary>When nobody has painted for so many frames, the brushes are washed.</summary>
    private const int Rest = 10;

    /// <summary>A picture is drawn anew when the window asks for so many times more detail, or less.</summary>
    private const float Tolerance = 1.3f;

    /// <summary>The detail of small pictures, as a share of the full one: what the usual view shows.</summary>
    internal const float SmallShare = .5f;

    private static readonly SKSamplingOptions Sharp = new(SKCubicResampler.CatmullRom);
    private static readonly SKPaint Even = new() { IsAntialias = true };

    /// <summary>The window and its graphics need a part of the machine for themselves, or the park trembles while it is drawn.</summary>
    private static readonly TaskScheduler Workers = new ConcurrentExclusiveSchedulerPair(
        TaskScheduler.Default, Math.Max(1, Environment.ProcessorCount - 2)).ConcurrentScheduler;

    private readonly Dictionary<string, Sprite> sprites = [];

    /// <summary>Pictures of the interface are painted first: the player has just opened something.</summary>
    private readonly ConcurrentQueue<Action> urgent = new();

    private readonly ConcurrentQueue<Action> others = new();
    private readonly ConcurrentQueue<Action> finished = new();
    private readonly List<AtlasPage> pages = [];

    /// <summary>The page of each album that still has room.</summary>
    private readonly Dictionary<(Layer Layer, string Album), AtlasPage> open = [];

    private float worldPixels = 80;
    private float interfaceScale = 1;
    private int ordered;
    private int placedPixels;
    private long lastBusy;

    public bool IsBusy => ordered > 0 || pages.Exists(static page => page.IsChanged);

    internal long Frame { get; private set; }

    /// <summary>
    /// The sprite of that name. A name contains everything that changes the look. The unit is the length of one pixel of
    /// the drawing: 1 in the interface, a part of a cell in the world. Very large pictures are drawn at the finest scale
    /// that is worth their memory. Pictures that lie side by side by the hundred, such as tiles, are drawn much faster from
    /// an album of their own.
    /// </summary>
    public Sprite Get(
        string name,
        DrawPicture draw,
        float unit = 1,
        Layer layer = Layer.Interface,
        Area? expected = null,
        float finest = float.MaxValue,
        string album = "")
    {
        if (!sprites.TryGetValue(name, out var sprite))
        {
            var small = layer == Layer.World && album == "" && finest > SmallShare
                ? new Sprite(this, name, (layer, "Small"), draw, unit, expected) { Finest = finest, Share = SmallShare }
                : null;
            sprites[name] = sprite = new Sprite(this, name, (layer, album), draw, unit, expected) { Finest = finest, Small = small };
            sprite.Expect();
        }
        return sprite;
    }

    /// <summary>For a picture that is out of date: the next one of that name is drawn anew.</summary>
    public void Forget(Sprite sprite) => sprites.Remove(sprite.Name);

    /// <summary>Canvases tell how many pixels of the window there are for a design unit.</summary>
    internal float InterfaceScale
    {
        set => interfaceScale = value;
    }

    /// <summary>Pixels of the window for a unit of the world, at the closest look.</summary>
    internal float WorldPixels
    {
        set => worldPixels = value;
    }

    /// <summary>Has a picture drawn before it is seen, as finely as the usual view needs it.</summary>
    public void Want(Sprite sprite) => Renew(sprite.Small ?? sprite);

    /// <summary>Orders the picture if it is missing, or not as fine as the window needs it.</summary>
    internal void Renew(Sprite sprite)
    {
        var wanted = sprite.Layer == Layer.World ? worldPixels * sprite.Unit * sprite.Share : interfaceScale;
        var scale = MathF.Min(wanted, sprite.Finest);
        var ratio = sprite.Scale / scale;
        if (sprite.Scale > 0 && ratio is < Tolerance and > 1 / Tolerance)
            return;
        Order(sprite, scale);
    }

    /// <summary>Apart, since a method that makes a closure does so with every call.</summary>
    private void Order(Sprite sprite, float scale)
    {
        sprite.Scale = scale;
        ordered++;
        (sprite.Layer == Layer.Interface ? urgent : others).Enqueue(() => Draw(sprite, scale));
        Task.Factory.StartNew(DrawNext, default, TaskCreationOptions.DenyChildAttach, Workers);
    }

    private void DrawNext()
    {
        if (urgent.TryDequeue(out var draw) || others.TryDequeue(out draw))
            draw();
    }

    /// <summary>
    /// Puts finished pictures into the atlas, on the thread that owns the window. Handing over a page takes long, so there
    /// is one a frame.
    /// </summary>
    internal void Deliver()
    {
        Frame++;
        PlaceFinished();
        if (ordered == 0 || Frame % Patience == 0)
            LongestWaiting()?.Upload(window);
        if (Frame % 60 == 0)
            GiveBack();
        if (IsBusy)
            lastBusy = Frame;
        else if (Frame == lastBusy + Rest)
            window.TidyUp();
    }

    /// <summary>Waits for everything that has been ordered: for tests and for pictures of the screen.</summary>
    public void Finish()
    {
        while (IsBusy)
        {
            Thread.Yield();
            PlaceFinished();
            foreach (var page in pages)
            {
                if (page.IsChanged && (ordered == 0 || !page.IsOpen))
                    page.Upload(window);
            }
        }
    }

    public void Dispose()
    {
        foreach (var page in pages)
            page.Dispose();
        pages.Clear();
    }

    /// <summary>Only about one large picture at a time: the copying is done on the main thread.</summary>
    private void PlaceFinished()
    {
        for (placedPixels = 0; placedPixels < LargePicture && finished.TryDequeue(out var place);)
        {
            ordered--;
            place();
        }
    }

    private AtlasPage? LongestWaiting()
    {
        AtlasPage? longest = null;
        foreach (var page in pages)
        {
            if (page.IsChanged && (longest == null || page.GoesBefore(longest)))
                longest = page;
        }
        return longest;
    }

    private void Draw(Sprite sprite, float scale)
    {
        try
        {
            var (image, pivot) = sprite.Share < 1 ? Shrink(sprite.Painting(scale / SmallShare)) : sprite.Painting(scale);
            if (sprite.Layer == Layer.World)
                sprite.Silhouette = Silhouette.Of(image, pivot, sprite.Unit / scale);
            finished.Enqueue(() => Place(sprite, image, pivot, scale));
        }
        catch (Exception exception)
        {
            sprite.HasFailed = true;
            finished.Enqueue(() => Failures.Report(new InvalidOperationException($"Picture {sprite.Name}", exception)));
        }
    }

    /// <summary>Painted at the smaller scale, the thin outlines would be pale.</summary>
    private static (SKImage Image, SKPoint Pivot) Shrink((SKImage Image, SKPoint Pivot) full)
    {
        using var image = full.Image;
        using var surface = SKSurface.Create(new SKImageInfo(
            (int)MathF.Ceiling(image.Width * SmallShare), (int)MathF.Ceiling(image.Height * SmallShare)));
        surface.Canvas.Scale(SmallShare);
        surface.Canvas.DrawImage(image, 0, 0, Sharp, Even);
        return (surface.Snapshot(), new(full.Pivot.X * SmallShare, full.Pivot.Y * SmallShare));
    }

    private void Place(Sprite sprite, SKImage image, SKPoint pivot, float scale)
    {
        placedPixels += image.Width * image.Height;
        var isLarge = image.Width * image.Height >= LargePicture;
        var page = isLarge ? null : open.GetValueOrDefault(sprite.Album);
        if (page == null || !page.TryAdd(sprite, image, pivot, scale))
        {
            page?.Close();
            var size = isLarge ? default
                : sprite.Layer == Layer.Interface ? InterfacePage
                : sprite.Album.Name == "" ? WorldPage : AlbumPage;
            page = new AtlasPage(size, image) { IsKept = sprite.Share < 1, IsUrgent = sprite.Layer == Layer.Interface };
            page.TryAdd(sprite, image, pivot, scale);
            pages.Add(page);
            if (isLarge)
                page.Close();
            else
                open[sprite.Album] = page;
        }
        page.ChangedAt = Math.Min(page.ChangedAt, Frame);
        page.LastUse = Frame;
        image.Dispose();
    }

    private void GiveBack()
    {
        long bytes = 0;
        foreach (var page in pages)
            bytes += page.Bytes;
        for (var i = 0; i < pages.Count && bytes > MostBytes; i++)
        {
            var page = pages[i];
            if (Frame - page.LastUse < LongUnused || page.IsChanged || page.IsOpen || page.IsKept)
                continue;
            bytes -= page.Bytes;
            page.Dispose();
            pages.RemoveAt(i--);
        }
    }
}
