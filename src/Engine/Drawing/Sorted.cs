namespace Engine;

/// <summary>Has a place in the draw order: by sorting layer, then order, then depth from far to near.</summary>
public abstract class Sorted : Component
{
    private const int Middle = 1 << 19;

    /// <summary>Enough for a quarter of a million things in sight.</summary>
    private const int IndexBits = 18;

    /// <summary>From 0 to 3.</summary>
    public int SortingLayer { get; set; }

    public int Order { get; set; }

    internal float WorldDepth { get; private protected set; }

    /// <summary>Ties are drawn in the order in which they were found.</summary>
    internal ulong Key(int index)
    {
        var depth = (ulong)(Math.Clamp(128 - WorldDepth, 0, 255.99f) * 65536);
        var order = (ulong)Math.Clamp(Order + Middle, 0, 2 * Middle - 1);
        return (ulong)SortingLayer << 62 | order << 42 | depth << IndexBits | (uint)index;
    }

    internal static int IndexOf(ulong key) => (int)(key & ((1 << IndexBits) - 1));
}
