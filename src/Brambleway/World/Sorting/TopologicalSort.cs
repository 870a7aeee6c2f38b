namespace Brambleway;

/// <summary>Puts things into an order in which each comes after all that it hides.</summary>
internal sealed class TopologicalSort
{
    private int pass;

    /// <summary>Keeps the given order where it can. A cycle is broken at the edge that closes it.</summary>
    public void Sort(List<IsoSpriteSorting> visible, List<IsoSpriteSorting> sorted)
    {
        // Two stamps per pass: one for included, one for visited.
        pass += 2;
        foreach (var item in visible)
            item.Pass = pass;
        foreach (var item in visible)
            Visit(item, sorted);
    }

    private void Visit(IsoSpriteSorting item, List<IsoSpriteSorting> sorted)
    {
        if (item.Pass != pass)
            return;
        item.Pass = pass + 1;
        foreach (var behind in item.Dependencies)
            Visit(behind, sorted);
        sorted.Add(item);
    }
}
