namespace Engine;

/// <summary>
/// Components that take part in a step of the frame, in the order in which they came. Who comes during a frame takes
/// part from the next one on; who leaves is skipped at once.
/// </summary>
internal sealed class Roster
{
    private readonly List<Component?> members = [];
    private readonly Dictionary<Component, int> places = [];
    private int gaps;

    public int Count { get; private set; }

    public Component? this[int index] => members[index];

    public void Add(Component component)
    {
        if (places.TryAdd(component, members.Count))
            members.Add(component);
    }

    public void Remove(Component component)
    {
        if (!places.Remove(component, out var place))
            return;
        members[place] = null;
        gaps++;
    }

    /// <summary>Fixes who takes part in this frame.</summary>
    public void Begin()
    {
        if (gaps > 16 && gaps > members.Count / 2)
            Compact();
        Count = members.Count;
    }

    public void Clear()
    {
        members.Clear();
        places.Clear();
        gaps = 0;
    }

    private void Compact()
    {
        members.RemoveAll(static member => member == null);
        gaps = 0;
        for (var i = 0; i < members.Count; i++)
            places[members[i]!] = i;
    }
}
