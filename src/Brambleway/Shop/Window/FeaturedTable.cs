/*
 * Lays out cards in three columns and, in landscape with more than four cards, gives the last one
 * a block of two by two cells. MeasureChildren finds the height from the highest small card, and
 * Place divides the height it gets into equal rows. Both rely on Rows and WidthIn, so they must
 * agree on the grid; in other cases the base table does all.
 */
using System.Numerics;
using Engine;

namespace Brambleway;

/// <summary>Cards in three columns. In landscape the last one, which is the most precious, is on top and four times as large.</summary>
public sealed class FeaturedTable : Table
{
    private const int Across = 3;
    private const int LargeSide = 2;

    public FeaturedTable(params IEnumerable<Element> cards)
        : base("Cards", Across)
    {
        Gap = ShopSection.CardGap;
        FillsHeight = true;
        Grow = 1;
        Children = [.. cards];
    }

    public bool IsLargeOnRight { get; init; }

    private bool HasLarge => Scene!.Stage.View.IsLandscape && Placed.Count > LargeSide * LargeSide;

    /// <summary>
    /// The large card counts as four cells, and the division rounds up: six cards take 5 + 4 = 9
    /// cells, so 3 rows; seven take 10, so 4.
    /// </summary>
    private int Rows => (Placed.Count - 1 + LargeSide * LargeSide + Across - 1) / Across;

    protected override Vector2 MeasureChildren(float room)
    {
        // Without a finite width there is no column width to measure the cards with.
        if (!HasLarge || !float.IsFinite(room))
            return base.MeasureChildren(room);
        var highest = Placed.SkipLast(1).Max(card => card.PreferredSize(WidthIn(room)).Y);
        return new(room, Rows * (highest + Gap) - Gap);
    }

    protected override Vector2 Place(Vector2 inner)
    {
        if (!HasLarge)
            return base.Place(inner);
        // Reverses the sum in MeasureChildren: 3 rows of 200 with a gap of 10 are 620 high, and
        // (620 + 10) / 3 - 10 is 200 again.
        var cell = new Vector2(WidthIn(inner.X), (inner.Y + Gap) / Rows - Gap);
        var step = cell + new Vector2(Gap);
        var first = IsLargeOnRight ? Across - LargeSide : 0;
        Place(Placed[^1], first * step.X, 0, LargeSide * step - new Vector2(Gap));
        var next = 0;
        for (var place = 0; next < Placed.Count - 1; place++)
        {
            // Place counts cells and next counts cards, so a cell under the large card is passed
            // over without using up a card. With the large one on the right, the small cards take
            // cells 0, 3, 6, 7 and so on.
            var (column, row) = (place % Across, place / Across);
            if (column < first || column >= first + LargeSide || row >= LargeSide)
                Place(Placed[next++], column * step.X, row * step.Y, cell);
        }
        return inner;
    }

    private float WidthIn(float room) => (room - (Across - 1) * Gap) / Across;
}
