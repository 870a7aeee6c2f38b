using Engine;

namespace Brambleway;

/// <summary>The places of the round buttons along the two sides of the screen, in design units.</summary>
public static class HudLayout
{
    /// <summary>From the middle of the screen to a column, and to where its buttons hide.</summary>
    public const float ColumnX = 476;
    public const float HiddenX = 700;

    public const float SmallButton = 112;

    public const float FirstRow = 310;
    private const float RowHeight = 164;

    /// <summary>A row of the columns that hang below the status bar, counted from 0.</summary>
    public static Pin Row(float row) => new(.5f, 1, 0, -FirstRow - row * RowHeight);
}
