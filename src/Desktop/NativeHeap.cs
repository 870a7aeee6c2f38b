using System.Runtime.InteropServices;

namespace Desktop;

/// <summary>
/// Tunes the native heap that Skia and the graphics driver use. Sprites are painted on large temporary surfaces, and by default
/// glibc keeps more than a hundred megabytes of them.
/// </summary>
internal static unsafe class NativeHeap
{
    private const int TrimThreshold = -1;
    private const int MmapThreshold = -3;
    private const int ArenaMax = -8;

    /// <summary>By default each painting worker gets an arena of its own, and leaves it half empty.</summary>
    private const int Arenas = 2;

    /// <summary>Blocks of this size are returned to the system as soon as they are freed.</summary>
    private const int LargeBlock = 1 << 20;

    /// <summary>
    /// Keeps the memory that each frame allocates and frees, up to 6 MB in a wide window, or the system would zero it sixty times a second.
    /// </summary>
    private const int FreeEnd = 8 << 20;

    private static readonly delegate* unmanaged<nint, int> Trim = (delegate* unmanaged<nint, int>)Find("malloc_trim");

    public static void KeepNoLargeBlocks()
    {
        var set = (delegate* unmanaged<int, int, int>)Find("mallopt");
        if (set == null)
            return;
        _ = set(MmapThreshold, LargeBlock);
        _ = set(TrimThreshold, FreeEnd);
        _ = set(ArenaMax, Arenas);
    }

    /// <summary>Returns free memory to the system, including gaps between live blocks, but not what the next frame takes.</summary>
    public static void GiveBack()
    {
        if (Trim != null)
            _ = Trim(FreeEnd);
    }

    /// <summary>Null with another C library.</summary>
    private static void* Find(string function) =>
        NativeLibrary.TryLoad("libc.so.6", out var library) && NativeLibrary.TryGetExport(library, function, out var found)
            ? (void*)found
            : null;
}
