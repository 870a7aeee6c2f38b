namespace Engine;

/// <summary>
/// The components that receive one per-frame callback, in the order added. One added after <see cref="Begin"/> starts with the next
/// frame; one removed is skipped at once.
/// </summary>
internal sealed class ComponentList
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

    /// <summary>Fixes the set of components for this frame.</summary>
    public void Begin()
    {
        if (gaps > 16 && gaps > members.Count / 2)
            Compact();
        Count = members.Count;
    }

    private void Compact()
    {
        members.RemoveAll(static member => member == null);
        gaps = 0;
        for (var i = 0; i < members.Count; i++)
            places[members[i]!] = i;
    }
}
