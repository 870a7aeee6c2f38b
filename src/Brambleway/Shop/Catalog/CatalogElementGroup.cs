using Engine;

namespace Brambleway;

/// <summary>The catalog's entries of one unlock level, with how many of them the player has.</summary>
public sealed class CatalogElementGroup : Column
{
    private const int LeastColumns = 4;
    private const int MostColumns = 10;

    private readonly CatalogListElement[] elements;
    private readonly Progress ownCount = new(0, Theme.Pay, thick: 56) { Name = "OwnCount", Width = 420, Pivot = new(1, .5f) };

    public CatalogElementGroup(int requiredLevel, CatalogListElement[] elements)
        : base($"Level{requiredLevel}")
    {
        this.elements = elements;
        var heading = new Table("Heading", columns: 1)
        {
            ColumnWidth = 450,
            MostColumns = 2,
            Gap = Gaps.S,
            Children = [new Ribbon($"Lv. {requiredLevel}", Theme.Go) { Pivot = new(0, .5f) }, ownCount],
        };
        var cards = new Table("Cards", LeastColumns)
        {
            ColumnWidth = 260,
            MostColumns = MostColumns,
            Gap = Gaps.S,

            // They fill the last row, as in an album.
            Fillers = MostColumns - 1,
            Children = [.. elements.Select(element => element.Build()), .. Enumerable.Range(1, MostColumns - 1).Select(_ => new EmptyPlace(Theme.Go))],
        };
        var page = new CatalogPage(cards);
        Children = [new StickySide("Level", heading, page) { Gap = Gaps.M, SideWidth = (.1f, 300, 360) }];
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
