using System.Runtime.InteropServices;

namespace Desktop;

/// <summary>The memory that Skia and the graphics take, beside that of .NET.</summary>
internal static unsafe class NativeHeap
{
    private const int MmapThreshold = -3;
    private const int LargeBlock = 4 << 20;

    /// <summary>
    /// Gives large blocks back as soon as they are free. Pictures are drawn on large surfaces that live for a moment; left to
    /// itself, the C library of Linux keeps more than a hundred megabytes of them.
    /// </summary>
    public static void KeepNoLargeBlocks()
    {
        if (NativeLibrary.TryLoad("libc.so.6", out var library) && NativeLibrary.TryGetExport(library, "mallopt", out var option))
            _ = ((delegate* unmanaged<int, int, int>)option)(MmapThreshold, LargeBlock);
    }
}
