using SkiaSharp;

namespace Engine;

/// <summary>
/// The texture pages that hold all painted sprites. Workers reserve space on them; the main thread frees unused pages.
/// </summary>
internal sealed class Atlas(IWindow window) : IDisposable
{
    /// <summary>In frames.</summary>
    private const int LongUnused = 600;

    /// <summary>In frames. A window that was closed so shortly ago may well be opened again, but not a dozen of them.</summary>
    private const int BrieflyUnused = 150;

    /// <summary>Up to so much above the limit, pictures of windows that were closed a moment ago are kept.</summary>
    private const int MostBytesOfWindows = 32 << 20;

    /// <summary>
    /// Up to so much above the limit, what the last place shows from afar is kept: without it, clouds cover the home after a
    /// journey until it is back, as they do with a large park.
    /// </summary>
    private const int MostBytesOfPlaces = 20 << 20;

    /// <summary>The blinks and steps of a second need more pictures than its last frame.</summary>
    private const int FramesOfWorld = 60;

    /// <summary>
    /// A park shows hundreds of pictures at once, and those of one page are drawn in one call. Where an album has a second page,
    /// pictures of both lie over each other, and every change between them is another call. So its pages are three times as high as wide.
    /// Four copies of a lot from afar have room side by side if the window is 1080 high.
    /// </summary>
    private const int WorldSide = 2152;

    private const int InterfaceSide = 1016;

    /// <summary>Hidden menus and dialogs get a place only up to this size, so that some room is left beside a large park.</summary>
    private const int MostBytesAhead = 92 << 20;

    /// <summary>What a place of the wild animals takes in a wide window.</summary>
    private const int PlaceBytes = 32 << 20;

    private readonly List<AtlasPage> pages = [];

    /// <summary>The last frame in which the world showed the place before this one, and the season before this one.</summary>
    private long lastFrameElsewhere = -1;
    private long lastFrameOfSeason = -1;

    private readonly Lock guard = new();
    private long bytes;

    /// <summary>Above this size, pages that have not been shown for a long time are freed.</summary>
    private long limit = long.MaxValue;

    /// <summary>
    /// So much the pictures may take together with the objects of the game. Around a small park, most of the land then stays in memory while
    /// the player visits the wild animals, and the objects of a large one have room, too.
    /// </summary>
    public long MostBytes { get; set; } = 184 << 20;

    public bool HasRoom => bytes < Math.Min(limit, MostBytesAhead);

    /// <summary>
    /// To be called when the world shows another place: the pictures of the last one are no longer kept for a while. If the next one would
    /// have no room beside them, those that were just shown are freed now. Never blocks on a worker.
    /// </summary>
    public void LeavePlace(long frame, long? worldFrame)
    {
        lastFrameElsewhere = frame;
        if (!guard.TryEnter())
            return;
        try
        {
            Measure();
            Free(page => IsOfLastView(page, worldFrame), limit + MostBytesOfPlaces - PlaceBytes);
        }
        finally
        {
            guard.Exit();
        }
    }

    /// <summary>To be called when the land changes its season: the pictures of the last one are no longer kept.</summary>
    public void LeaveSeason(long frame) => lastFrameOfSeason = frame;

    /// <summary>Pictures of more pixels get a page of their own: on a shared one they would leave large gaps.</summary>
    public static bool IsLarge(Layer layer, SKImage picture) => picture.Width * picture.Height >= (layer == Layer.Interface ? 1 << 16 : 1 << 17);

    /// <summary>A place for the cell on a page of the album; without an album, on a page of its own.</summary>
    public (AtlasPage Page, SKPointI Corner) Reserve(
        Layer layer, (Layer Layer, string Name, int Generation)? album, AtlasCell cell, long frame)
    {
        lock (guard)
        {
            Measure();
            foreach (var page in pages)
            {
                if (album != null && page.Album == album && page.Reserve(cell, frame) is { } corner)
                    return (page, corner);
            }
            var (width, height) = album switch
            {
                null => (0, 0),
                (Layer.World, _, _) => (WorldSide, 3 * WorldSide),
                _ => (InterfaceSide, InterfaceSide),
            };
            var added = new AtlasPage(window, width, height, cell) { Layer = layer, Album = album };
            pages.Add(added);
            return (added, added.Reserve(cell, frame)!.Value);
        }
    }

    /// <summary>
    /// Frees single-sprite pages first: they are the quickest to repaint. Keeps what the world showed when it was last drawn: a
    /// dialog or window hides it for long, and must not leave a bare lawn when it closes. What the last place shows from afar goes last,
    /// so that the player comes home to a land that is painted. Never blocks on a worker.
    /// </summary>
    public void FreeUnused(long frame, long? worldFrame)
    {
        if (!guard.TryEnter())
            return;
        try
        {
            Measure();
            Free(static page => page.IsEmpty, most: 0);
            Free(page => page.Album == null && IsUnused(page), limit);
            Free(page => page.Album != null && IsUnused(page) && !IsOfLastPlace(page), limit);
            Free(page => page.Layer == Layer.Interface && frame - page.LastNeed >= BrieflyUnused, limit + MostBytesOfWindows);
            Free(IsOfLastPlace, limit + MostBytesOfPlaces);
            if (bytes > limit)
                pages.Find(page => IsMostlyUnused(page, frame))?.Close();
        }
        finally
        {
            guard.Exit();
        }

        // Until the world has been drawn again, all that it shows was last used before the change.
        bool IsOutdated(AtlasPage page, long lastFrame) => page.Layer == Layer.World && page.LastUse <= lastFrame && worldFrame > lastFrame;

        bool IsOfLastPlace(AtlasPage page) => IsOutdated(page, lastFrameElsewhere);

        bool IsUnused(AtlasPage page) => IsOfLastPlace(page)
            || IsOutdated(page, lastFrameOfSeason)
            || (frame - page.LastNeed >= LongUnused && !IsOfLastView(page, worldFrame));
    }

    public void Dispose()
    {
        lock (guard)
        {
            foreach (var page in pages)
                page.Dispose();
            pages.Clear();
        }
    }

    /// <summary>
    /// Whether the world showed it when it was last drawn, or would show it now: while a window hides the world, a new size of the window
    /// has its pictures requested again.
    /// </summary>
    private static bool IsOfLastView(AtlasPage page, long? worldFrame) =>
        page.Layer == Layer.World && worldFrame - page.LastUse < FramesOfWorld;

    /// <summary>The button that is always to be seen would keep the pictures of all windows with which it shares a page.</summary>
    private static bool IsMostlyUnused(AtlasPage page, long frame) =>
        page is { Layer: Layer.Interface, Album: not null, IsClosed: false, IsKept: false } && page.IsMostlyUnused(since: frame - LongUnused);

    private void Measure()
    {
        long sum = 0;
        foreach (var page in pages)
            sum += page.Bytes;
        bytes = sum;
        limit = MostBytes - GC.GetGCMemoryInfo(GCKind.Any).HeapSizeBytes;
    }

    /// <summary>Frees pages until no more than so many bytes are left, first those that have not been used for the longest time.</summary>
    private void Free(Func<AtlasPage, bool> isUnused, long most)
    {
        foreach (var page in pages.Where(isUnused).OrderBy(static page => page.LastUse).ToArray())
        {
            if (bytes <= most)
                return;
            if (page.IsKept || page.IsAwaited)
                continue;
            bytes -= page.Bytes;
            page.Dispose();
            pages.Remove(page);
        }
    }
}
