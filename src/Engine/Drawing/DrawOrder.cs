using System.Runtime.InteropServices;

namespace Engine;

/// <summary>Sorts what is drawn without allocating in every frame.</summary>
internal static class DrawOrder
{
    private static ulong[] keys = new ulong[1024];
    private static Sorted[] unsorted = new Sorted[1024];

    /// <summary>Sorts integer keys that contain the item's index: twice as fast as sorting the items.</summary>
    public static void Sort(List<Sorted> items)
    {
        if (items.Count < 2)
            return;
        if (items.Count > keys.Length)
        {
            keys = new ulong[items.Count * 2];
            unsorted = new Sorted[items.Count * 2];
        }
        var isSorted = true;
        for (var i = 0; i < items.Count; i++)
        {
            keys[i] = items[i].Key(i);
            isSorted &= i == 0 || keys[i - 1] < keys[i];
        }
        if (isSorted)
            return;
        keys.AsSpan(0, items.Count).Sort();
        items.CopyTo(unsorted);
        var sorted = CollectionsMarshal.AsSpan(items);
        for (var i = 0; i < sorted.Length; i++)
            sorted[i] = unsorted[Sorted.IndexOf(keys[i])];
        Array.Clear(unsorted, 0, items.Count);
    }
}
