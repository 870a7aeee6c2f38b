using Engine;

namespace Brambleway;

/// <summary>The catalog's entries of one unlock level, with how many of them the player has.</summary>
public sealed class CatalogElementGroup : Column
{
    private readonly CatalogListElement[] elements;
    private readonly Progress ownCount = new(0, Theme.Pay, thick: 56) { Name = "OwnCount", Width = 420 };

    public CatalogElementGroup(int requiredLevel, CatalogListElement[] elements)
        : base($"Level{requiredLevel}")
    {
        this.elements = elements;
        Gap = Gaps.M;
        Children =
        [
            new Row("Heading") { Gap = Gaps.M, Align = 0, Children = [new Ribbon($"Lv. {requiredLevel}", Theme.Go), ownCount] },
            new Table("Cards", columns: 4) { ColumnWidth = 300, MostColumns = 10, Gap = Gaps.M, Children = [.. elements.Select(element => element.Build())] },
        ];
    }

    /// <summary>Returns how many entries are owned.</summary>
    public int Refresh()
    {
        var owned = elements.Count(element => element.Refresh() == Ownership.Own);
        ownCount.Value = (float)owned / elements.Length;
        ownCount.Words = $"{owned}/{elements.Length}";
        return owned;
    }
}
