using System.Numerics;
using Engine;

namespace Brambleway;

/// <summary>
/// A picture with a fact about the goods, and what sells them: beside each other, or below each other where two such offers share a row.
/// </summary>
public sealed class PairOffer : Group
{
    /// <summary>Of the width, beside the words and buttons.</summary>
    private const float PictureShare = .36f;

    private readonly Element picture;
    private readonly FactTag fact;
    private readonly Element sale;

    public PairOffer(Element picture, FactTag fact, Element sale)
        : base("Offer")
    {
        this.picture = picture;
        this.fact = fact;
        this.sale = sale;
        Grow = 1;
        Gap = Gaps.M;
        Children = [picture, sale];
        picture.Add(fact);
        PlaceFact();
    }

    public bool IsStacked
    {
        get;
        set
        {
            if (field == value)
                return;
            field = value;
            PlaceFact();
            Change();
        }
    }

    protected override Vector2 MeasureChildren(float room)
    {
        if (IsStacked)
            return new(room, picture.PreferredSize(room).Y + Gaps.S + sale.PreferredSize(room).Y);
        var (left, right) = Widths(room);
        return new(room, MathF.Max(picture.PreferredSize(left).Y, sale.PreferredSize(right).Y));
    }

    protected override Vector2 Place(Vector2 inner)
    {
        if (IsStacked)
        {
            var low = sale.PreferredSize(inner.X).Y;
            Place(picture, 0, 0, new(inner.X, inner.Y - low - Gaps.S));
            Place(sale, 0, inner.Y - low, new(inner.X, low));
            return inner;
        }
        var (left, right) = Widths(inner.X);
        Place(picture, 0, 0, new(left, inner.Y));
        Place(sale, left + Gap, 0, new(right, inner.Y));
        return inner;
    }

    /// <summary>It reaches a little over the corner of the picture, unless the card ends there.</summary>
    private void PlaceFact() => fact.Pin = IsStacked ? new(1, 0, -8, 8) : new(1, 0, 4, -6);

    private (float Picture, float Sale) Widths(float room)
    {
        var left = (room - Gap) * PictureShare;
        return (left, room - Gap - left - Gaps.S);
    }
}
