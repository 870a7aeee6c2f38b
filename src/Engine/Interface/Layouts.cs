namespace Engine;

/// <summary>Layouts whose content has changed; they are settled before the frame is drawn.</summary>
internal sealed class Layouts
{
    private readonly List<Layout> changed = [];

    public void Add(Layout layout) => changed.Add(layout);

    /// <summary>A settled layout may change its own size, and with it the one around it.</summary>
    public void Settle()
    {
        for (var i = 0; i < changed.Count; i++)
            changed[i].Settle();
        changed.Clear();
    }
}
