using System.Runtime.InteropServices;

namespace Desktop;

/// <summary>
/// The memory that Skia and the graphics take, beside that of .NET. Pictures are drawn on large surfaces that live for a moment;
/// left to itself, the C library of Linux keeps more than a hundred megabytes of them.
/// </summary>
internal static unsafe class NativeHeap
{
    private const int TrimThreshold = -1;
    private const int MmapThreshold = -3;

    /// <summary>Blocks of this size are given back as soon as they are free.</summary>
    private const int LargeBlock = 1 << 20;

    /// <summary>What each frame takes and gives back stays, or the system would clear the same memory sixty times a second.</summary>
    private const int FreeEnd = 2 << 20;

    private static readonly delegate* unmanaged<nint, int> Trim = (delegate* unmanaged<nint, int>)Find("malloc_trim");

    public static void KeepNoLargeBlocks()
    {
        var set = (delegate* unmanaged<int, int, int>)Find("mallopt");
        if (set == null)
            return;
        _ = set(MmapThreshold, LargeBlock);
        _ = set(TrimThreshold, FreeEnd);
    }

    /// <summary>Also the free memory between what is used.</summary>
    public static void GiveBack()
    {
        if (Trim != null)
            _ = Trim(0);
    }

    /// <summary>Null with another C library.</summary>
    private static void* Find(string function) =>
        NativeLibrary.TryLoad("libc.so.6", out var library) && NativeLibrary.TryGetExport(library, function, out var found)
            ? (void*)found
            : null;
}
