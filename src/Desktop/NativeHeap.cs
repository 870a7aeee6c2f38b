using System.Runtime.CompilerServices;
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

    /// <summary>The software driver collects so many bytes of commands for each pixel of the window in the busiest frames.</summary>
    private const int CommandsPerPixel = 10;

    private const int MostCommands = 20 << 20;

    /// <summary>What may be free at the end of an arena beside the commands, and how much more there has to be before it is returned.</summary>
    private const int Spare = 2 << 20;

    /// <summary>With <c>madvise</c>: provides the memory, as if it were written.</summary>
    private const int PopulateWrite = 23;

    private static delegate* unmanaged<int, int, int> setOption;
    private static delegate* unmanaged<nint, nint, int, int> advise;
    private static delegate* unmanaged<nint, int> trim;
    private static int commandBytes;

    /// <summary>
    /// Runs before everything else: once a few threads have allocated, the number of arenas can't be limited any more, and would grow to
    /// dozens. Like everything here, does nothing with another C library.
    /// </summary>
    [ModuleInitializer]
    public static void KeepNoLargeBlocks()
    {
        if (!NativeLibrary.TryLoad("libc.so.6", out var library) || !NativeLibrary.TryGetExport(library, "mallopt", out var found))
            return;
        setOption = (delegate* unmanaged<int, int, int>)found;
        advise = (delegate* unmanaged<nint, nint, int, int>)NativeLibrary.GetExport(library, "madvise");
        trim = (delegate* unmanaged<nint, int>)NativeLibrary.GetExport(library, "malloc_trim");
        _ = setOption(MmapThreshold, LargeBlock);
        _ = setOption(ArenaMax, Arenas);
    }

    /// <summary>
    /// Keeps the memory for the commands of a window with so many pixels: if it were returned, the system would zero it sixty times a second.
    /// </summary>
    public static void KeepCommands(int pixels)
    {
        if (setOption == null)
            return;
        commandBytes = Math.Min(pixels, MostCommands / CommandsPerPixel) * CommandsPerPixel;
        _ = setOption(TopPad, commandBytes + Spare);
        _ = setOption(TrimThreshold, commandBytes + 2 * Spare);
    }

    /// <summary>
    /// Returns all free memory to the system, which takes 5 ms, and lets the next frame take up to 10 ms longer. The software driver reserves
    /// a megabyte for each program that it compiles, and writes to a fifth of it: the rest takes no memory if it was returned before.
    /// </summary>
    public static void ReturnFree()
    {
        if (trim != null)
            _ = trim(0);
    }

    /// <summary>
    /// Lets the system provide the memory for the commands of the busiest frames: in such a frame, that would take as long as drawing it.
    /// To be called about once a second on the thread that draws, since what the game allocates for longer uses it up.
    /// </summary>
    public static void ProvideCommands()
    {
        const int size = LargeBlock * 15 / 16;
        if (advise == null)
            return;
        var blocks = new nint[commandBytes / size];
        for (var i = 0; i < blocks.Length; i++)
            blocks[i] = (nint)NativeMemory.Alloc(size);
        foreach (var block in blocks)
            NativeMemory.Free((void*)block);
        Task.Run(() => Array.ForEach(blocks, static block => _ = advise(block & -Environment.SystemPageSize, size, PopulateWrite)));
    }
}
