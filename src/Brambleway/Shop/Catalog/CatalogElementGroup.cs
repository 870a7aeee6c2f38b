using Engine;

namespace Brambleway;

/// <summary>The catalog's entries of one unlock level, with how many of them the player has.</summary>
public sealed class CatalogElementGroup : Column
{
    private const int Columns = 4;

    private readonly CatalogListElement[] elements;
    private readonly Progress ownCount = new(0, Theme.Pay, thick: 56) { Name = "OwnCount", Width = 420 };

    public CatalogElementGroup(int requiredLevel, CatalogListElement[] elements)
        : base($"Level{requiredLevel}")
    {
        this.elements = elements;
        Gap = Gaps.M;
        Children =
        [
            new Row("Heading") { Children = [new Ribbon($"Lv. {requiredLevel}", Theme.Go), new Space { Grow = 1 }, ownCount] },
            ShopSection.Grid(Columns, elements.Select(element => element.Build())),
        ];
    }

    /// <summary>Returns how many entries are owned.</summary>
    public int Refresh()
    {
        var owned = elements.Count(element => element.Refresh() == Ownership.Own);
        (ownCount.Value, ownCount.Words) = ((float)owned / elements.Length, $"{owned}/{elements.Length}");
        return owned;
    }
}
