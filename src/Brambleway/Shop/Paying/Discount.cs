namespace Brambleway;

/// <summary>How a discount changes a price. Nothing that had a price becomes free.</summary>
public static class Discount
{
    /// <summary>Halves round to the even neighbour.</summary>
    public static int Rounded(int price, float discountRate) =>
        price <= 0 ? 0 : Math.Max(1, (int)MathF.Round((1 - discountRate) * price));

    /// <summary>Rounded, then cut down to a multiple of 10; a price under 10 stays as it is.</summary>
    public static int InTens(int price, float discountRate)
    {
        var rounded = Rounded(price, discountRate);
        return rounded < 10 ? rounded : rounded / 10 * 10;
    }
}
