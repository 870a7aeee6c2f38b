using Art;
using Engine;
using SkiaSharp;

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
        Gap = Gaps.S;
        var cards = new Table("Cards", Columns)
        {
            Gap = Gaps.S,
            Children = [.. elements.Select(element => element.Build()), .. EmptyPlaces()],
        };
        Children =
        [
            new Row("Heading") { Children = [new Ribbon($"Lv. {requiredLevel}", Theme.Go), new Space { Grow = 1 }, ownCount] },
            new Card("Page") { Wide = true, Color = Theme.Go.Mix(Theme.Paper, .88f), Children = [cards] },
        ];
    }

    /// <summary>They fill the last row, as in an album.</summary>
    private IEnumerable<Element> EmptyPlaces() =>
        Enumerable.Range(0, (Columns - elements.Length % Columns) % Columns).Select(_ => new Drawing("Empty place", PaintEmptyPlace));

    private static void PaintEmptyPlace(Pen pen, SKRect box)
    {
        using var place = Bodies.Round(box.Shrink(4), 32);
        pen.Fill(place, Theme.Go.Opacity(.08f));
        using var line = pen.Paint(Theme.Go.Opacity(.4f), 4);
        using var dashes = SKPathEffect.CreateDash([14, 13], 0);
        line.PathEffect = dashes;
        pen.Canvas.DrawPath(place, line);
        pen.At(box.MidX, box.MidY, -12, 1.1f, () => Motifs.Paw(pen, Theme.Go.Opacity(.16f)));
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
