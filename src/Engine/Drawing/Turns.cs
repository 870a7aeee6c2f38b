/*
 * Sorts a list in place by ascending keys computed into one reused static array, so calls must not
 * overlap.
 */
using System.Runtime.InteropServices;

namespace Engine;

/// <summary>Sorts what is drawn without allocating in every frame.</summary>
internal static class Turns
{
    private static ulong[] keys = new ulong[1024];

    public static void Sort(List<Sorted> items)
    {
        if (items.Count < 2)
            return;
        if (items.Count > keys.Length)
            keys = new ulong[items.Count * 2];
        for (var i = 0; i < items.Count; i++)
            keys[i] = items[i].Key(i);
        // Leaves out stale keys beyond the count; the sort is unstable, so equal keys may reorder
        // items.
        keys.AsSpan(0, items.Count).Sort(CollectionsMarshal.AsSpan(items));
    }
}
