using Engine;

namespace Brambleway;

/// <summary>
/// Measures of the HUD, in design units. From top to bottom: the status bar, a row of small buttons, the park, the dock.
/// </summary>
public static class HudLayout
{
    public const float Width = 1076;
    public const float StatusHeight = 124;

    /// <summary>Of the coins and clovers, with amounts of six and four digits.</summary>
    public const float PursesWidth = 560;

    /// <summary>The height of the row below the status bar.</summary>
    public const float RowHeight = 110;

    /// <summary>Pins to the row below the status bar: 0 at its left end, 1 at its right end.</summary>
    public static Pin InRow(float x) => new(x, 1, Gaps.M * (1 - 2 * x), -Gaps.M - StatusHeight - Gaps.S);

    /// <summary>Whether the window is so wide that the middle of its upper edge is free.</summary>
    public static bool IsSpreadOut(View view) => view.WindowShare.X > 2;
}
