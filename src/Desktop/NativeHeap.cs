using System.Runtime.InteropServices;

namespace Desktop;

/// <summary>
/// Tunes the native heap that Skia and the graphics driver use. Sprites are painted on large temporary surfaces, and by default
/// glibc keeps more than a hundred megabytes of them.
/// </summary>
internal static unsafe class NativeHeap
{
    private const int TrimThreshold = -1;
    private const int TopPad = -2;
    private const int MmapThreshold = -3;
    private const int ArenaMax = -8;

    /// <summary>By default each painting worker gets an arena of its own, and leaves it half empty.</summary>
    private const int Arenas = 2;

    /// <summary>
    /// Blocks of this size are returned to the system as soon as they are freed. With a limit of a megabyte, the arenas of the painting workers
    /// would stay 30 MB larger.
    /// </summary>
    private const int LargeBlock = 128 << 10;

    /// <summary>
    /// The memory that a frame allocates and frees: the software driver collects up to 20 MB of commands. If it were returned, the system
    /// would zero it sixty times a second. For the same reason nothing calls malloc_trim: the next frame would take 10 ms longer, and it
    /// frees only a few megabytes.
    /// </summary>
    private const int KeptEnd = 20 << 20;

    /// <summary>When so much is free at the end of an arena, what exceeds <see cref="KeptEnd"/> is returned.</summary>
    private const int FreeEnd = 21 << 20;

    /// <summary>Does nothing with another C library.</summary>
    public static void KeepNoLargeBlocks()
    {
        if (!NativeLibrary.TryLoad("libc.so.6", out var library) || !NativeLibrary.TryGetExport(library, "mallopt", out var found))
            return;
        var set = (delegate* unmanaged<int, int, int>)found;
        _ = set(MmapThreshold, LargeBlock);
        _ = set(TrimThreshold, FreeEnd);
        _ = set(TopPad, KeptEnd);
        _ = set(ArenaMax, Arenas);
    }
}
