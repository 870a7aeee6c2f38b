namespace Brambleway;

/// <summary>All distances are multiples of 12.</summary>
public static class Gaps
{
    /// <summary>Inside a card.</summary>
    public const float S = 12;

    /// <summary>Between things.</summary>
    public const float M = 24;

    /// <summary>Between groups, and beside a page.</summary>
    public const float L = 36;

    /// <summary>Inside a panel.</summary>
    public const float XL = 48;

    /// <summary>Nothing that can be tapped is smaller.</summary>
    public const float Touch = 96;
}
