using System.Numerics;
using Engine;

namespace Brambleway;

/// <summary>A picture and what sells it: beside each other, or below each other where two such offers share a row.</summary>
public sealed class PairOffer : Group
{
    /// <summary>Of the width, beside the words and buttons.</summary>
    private const float PictureShare = .36f;

    private readonly Element picture;
    private readonly Element sale;

    public PairOffer(Element picture, Element sale)
        : base("Offer")
    {
        this.picture = picture;
        this.sale = sale;
        Grow = 1;
        Gap = Gaps.M;
        Children = [picture, sale];
    }

    public bool IsStacked
    {
        get;
        set
        {
            if (field == value)
                return;
            field = value;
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

    private (float Picture, float Sale) Widths(float room)
    {
        var left = (room - Gap) * PictureShare;
        return (left, room - Gap - left);
    }
}
