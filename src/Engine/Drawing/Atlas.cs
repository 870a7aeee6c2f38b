using SkiaSharp;

namespace Engine;

/// <summary>
/// The texture pages that hold all painted sprites. Workers reserve space on them; the main thread frees unused pages.
/// </summary>
internal sealed class Atlas(IWindow window) : IDisposable
{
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

    private readonly Lock guard = new();
    private long bytes;

    /// <summary>Above this size, pages that are not needed are freed.</summary>
    private long limit = long.MaxValue;

    /// <summary>
    /// So much the pictures may take together with the objects of the game. Around a small park, most of the land then stays in memory while
    /// the player visits the wild animals, and the objects of a large one have room, too.
    /// </summary>
    public long MostBytes { get; set; } = 184 << 20;

    public PageNeeds Needs { get; } = new();

    public bool HasRoom => bytes < Math.Min(limit, MostBytesAhead);

    /// <summary>Pictures of more pixels get a page of their own: on a shared one they would leave large gaps.</summary>
    public static bool IsLarge(Layer layer, SKSizeI picture) => picture.Width * picture.Height >= (layer == Layer.Interface ? 1 << 16 : 1 << 17);

    /// <summary>
    /// To be called when the world shows another place: if that would have no room beside the pictures of the last one, these are freed now.
    /// </summary>
    public void LeavePlace()
    {
        Needs.LeavePlace();
        FreeUnused(room: PlaceBytes);
    }

    /// <summary>A place for the sprite's cell, on a page of its album or of its own.</summary>
    public (AtlasPage Page, SKPointI Corner) Reserve(Sprite sprite, AtlasCell cell)
    {
        var album = AlbumOf(sprite, cell);
        lock (guard)
        {
            Measure();
            foreach (var page in pages)
            {
                if (album != null && page.Album == album && page.Reserve(cell, Needs.Frame) is { } corner)
                    return (page, corner);
            }
            var (width, height) = album switch
            {
                null => (0, 0),
                (Layer.World, _, _) => (WorldSide, 3 * WorldSide),
                _ => (InterfaceSide, InterfaceSide),
            };
            var added = new AtlasPage(window, width, height, cell) { Layer = sprite.Layer, Album = album };
            pages.Add(added);
            return (added, added.Reserve(cell, Needs.Frame)!.Value);
        }
    }

    /// <summary>
    /// Frees pages until the others and so many more bytes are within the limit: first those that are needed least, and of these those that
    /// have not been used for the longest time. Never blocks on a worker.
    /// </summary>
    public void FreeUnused(long room = 0)
    {
        if (!guard.TryEnter())
            return;
        try
        {
            Measure();
            foreach (var page in pages.OrderBy(Needs.Of).ThenBy(static page => page.LastUse).ToArray())
            {
                if (bytes + room > limit + PageNeeds.BytesAboveLimit(Needs.Of(page)))
                    Free(page);
            }
            if (bytes > limit)
                pages.Find(Needs.IsMostlyUnused)?.Close();
        }
        finally
        {
            guard.Exit();
        }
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
    /// Far views show all quarter-size copies of a set at once, which are drawn in one call from a shared page. Other large pictures
    /// have a page each: it needs no copying to grow, and is freed by itself.
    /// </summary>
    private static (Layer Layer, string Name, int Generation)? AlbumOf(Sprite sprite, AtlasCell cell) => sprite switch
    {
        { Share: HalfSize.QuarterShare } => (sprite.Layer, $"Far {sprite.Set}", sprite.Generation),
        _ when IsLarge(sprite.Layer, cell.Content.Size) => null,

        // The pictures of a page have the same number of levels.
        { Small: not null } => (sprite.Layer, $"Near {sprite.Album.Name}", sprite.Generation),
        _ => (sprite.Layer, sprite.Album.Name, sprite.Generation),
    };

    private void Measure()
    {
        long sum = 0;
        foreach (var page in pages)
            sum += page.Bytes;
        bytes = sum;
        limit = MostBytes - GC.GetGCMemoryInfo(GCKind.Any).HeapSizeBytes;
    }

    private void Free(AtlasPage page)
    {
        bytes -= page.Bytes;
        page.Dispose();
        pages.Remove(page);
    }
}
